/*
 * Turns the tabs held by a section's first item into routes and shows a ranked list for each under
 * a tab strip. The chosen index is the only state kept here; the routes are derived anew on each
 * render, so the index is clamped to them before use. Each scene loads by its route's slug, while
 * presses are reported under the route's separate press slug. The remaining props go to the scenes
 * untouched.
 */
import { useState } from 'react';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { TabBar } from '@/components/tabView/TabBar';
import type { TabLabelProps } from '@/components/tabView/TabBarItem';
import { TabView } from '@/components/tabView/TabView';
import type { TabBarInputs } from '@/components/tabView/types';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import type { OffsetMap } from '../widgetProps';
import { RankingTabScene } from './RankingTabScene';
import { type RankingRoute, rankingRoutesOf } from './rankingRoutes';

interface RankingTabsProps {
  /** The section's items, of which the first holds the tabs. */
  item?: readonly HomeItem[];
  /**
   * The second argument is the route's press slug, which lacks a trailing "-ranking".
   */
  onItemPress?: (item: HomeItem, sectionSlug?: string) => void;
  offsetMap?: OffsetMap;
  bottomInset?: number;
  isActive?: boolean;
}

/**
 * Three tabs stay fixed; from four on the strip scrolls.
 */
const MOST_TABS_WITHOUT_SCROLLING = 3;

/** Several ranked lists under a strip of their own. It fills its parent. */
export function RankingTabs({ item, onItemPress, ...list }: RankingTabsProps) {
  const styles = useStyles();
  const width = useColumnWidth();
  const [chosen, setChosen] = useState(0);
  // A missing item list, an empty one or a first item without tabs all lead to an empty array of
  // routes.
  const routes = rankingRoutesOf(item?.[0]?.tabs);

  // The two slugs differ on purpose: a tab with the slug "anime-ranking" loads its list by that
  // name, but a press in it is reported as "anime".
  const renderScene = ({ route }: { route: RankingRoute }) => (
    <RankingTabScene
      slug={route.slug}
      {...list}
      onItemPress={(pressed) => onItemPress?.(pressed, route.pressSlug)}
    />
  );

  // This return has to stay below the hooks, whose order must not vary between renders. It also
  // keeps the clamped index from becoming -1.
  if (routes.length === 0) return <Text style={styles.empty}>No tabs available</Text>;
  // If tab 3 was chosen and only two routes remain, the index passed on is 1. The stored choice is
  // left alone, so it applies again should the tabs come back.
  return (
    <TabView
      navigationState={{ index: Math.min(chosen, routes.length - 1), routes }}
      onIndexChange={setChosen}
      renderScene={renderScene}
      renderTabBar={(inputs) => <Strip {...inputs} />}
      initialLayout={{ width }}
      lazy
      lazyPreloadDistance={1}
    />
  );
}

/**
 * A component of its own, because it calls hooks, which the `renderTabBar` callback could not do
 * itself.
 */
function Strip(inputs: TabBarInputs<RankingRoute>) {
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <TabBar
      {...inputs}
      scrollEnabled={inputs.navigationState.routes.length > MOST_TABS_WITHOUT_SCROLLING}
      renderLabel={(label) => <TabLabel {...label} />}
      activeColor={colors.text}
      inactiveColor={colors.textSecondary}
      style={styles.strip}
      contentContainerStyle={styles.tabs}
      tabStyle={styles.tab}
      indicatorStyle={styles.indicator}
      tabTestIDPrefix="ranking_tab_"
    />
  );
}

/**
 * The colour stands last in the style array so that it wins over the label styles; focus itself
 * changes only the weight.
 */
function TabLabel({ route, focused, color }: TabLabelProps<RankingRoute>) {
  const styles = useStyles();
  return (
    <Text numberOfLines={1} style={[styles.label, focused && styles.focusedLabel, { color }]}>
      {route.title}
    </Text>
  );
}

/**
 * `flexShrink: 0` on the strip keeps its height when the parent is short of room, so the scenes
 * give way instead.
 */
const useStyles = themedStyles(({ colors, spacing, typography: { fontSize, fontWeight } }) => ({
  empty: { padding: spacing.md, textAlign: 'center', color: colors.textSecondary },
  strip: {
    flexShrink: 0,
    backgroundColor: colors.background,
    borderBottomWidth: 1,
    borderColor: colors.border,
  },
  tabs: { paddingHorizontal: spacing.sm },
  tab: { paddingHorizontal: 10 },
  indicator: { height: S(3), borderRadius: S(2), backgroundColor: colors.primary },
  label: { fontSize: fontSize.md },
  focusedLabel: { fontWeight: fontWeight.semibold },
}));
