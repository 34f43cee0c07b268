/*
 * Draws the home screen's top tabs by handing the pager's inputs to the shared TabBar, together
 * with this strip's colours, sizes and label. The inputs are spread first, so the props set here
 * win over any of the same name. A label is the route's title with, where the route has a badge, a
 * picture beside it.
 */
import { StyleSheet, View } from 'react-native';
import { RemoteSvgImage } from '@/components/images/RemoteSvgImage';
import { AfterFirstFrame } from '@/components/lifecycle/AfterFirstFrame';
import { TabBar } from '@/components/tabView/TabBar';
import type { TabLabelProps } from '@/components/tabView/TabBarItem';
import type { TabBarInputs } from '@/components/tabView/types';
import { AnimatedText } from '@/components/text/AnimatedText';
import { M, S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import type { HomeTabRoute } from './tabRoutes';

export function HomeTabStrip(inputs: TabBarInputs<HomeTabRoute>) {
  return (
    <TabBar
      {...inputs}
      renderLabel={renderLabel}
      activeColor={theme.colors.text}
      inactiveColor={theme.colors.textMuted}
      indicatorWidthRatio={0.85}
      indicatorStyle={styles.indicator}
      style={styles.strip}
      contentContainerStyle={styles.content}
      tabStyle={styles.tab}
      tabTestIDPrefix="home_tab_"
    />
  );
}

/**
 * Stands outside the component, so TabBar gets the same function at each render. A long title is
 * shrunk to fit its one line, and a null or empty badge takes up no room.
 */
function renderLabel({ route, animatedColorStyle }: TabLabelProps<HomeTabRoute>) {
  return (
    <View style={styles.label}>
      <AnimatedText
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[typographyTokens.body2Demi, animatedColorStyle]}
      >
        {route.title}
      </AnimatedText>
      {route.badge ? (
        // Holds the place, so that the tabs after it do not move when the picture arrives.
        <View style={BADGE}>
          <AfterFirstFrame>
            <RemoteSvgImage uri={route.badge} {...BADGE} />
          </AfterFirstFrame>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Serves both as the style of the holding box and as the size props of the picture, so the two
 * cannot drift apart. It is read only when a label is rendered, by which time the module has been
 * evaluated.
 */
const BADGE = { width: S(27), height: V(18) };

const styles = StyleSheet.create({
  strip: {
    backgroundColor: theme.colors.background,
    borderBottomWidth: M(1.5),
    borderBottomColor: palette.background,
  },
  content: { paddingHorizontal: S(16) },
  // The header lies over the strip's top edge, and would hide the focus ring there.
  tab: { minHeight: 43, marginTop: 5, paddingTop: 8, paddingBottom: 6, marginRight: S(28) },
  label: { flexDirection: 'row', alignItems: 'center', gap: S(6) },
  indicator: {
    height: S(3),
    backgroundColor: theme.colors.primary,
    borderTopLeftRadius: theme.borderRadius.full,
    borderTopRightRadius: theme.borderRadius.full,
  },
});
