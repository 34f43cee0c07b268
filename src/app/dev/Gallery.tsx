/*
 * Shows the component samples as a tabbed page, one tab for each section gathered from the gallery
 * modules. The sections are turned into routes once, when the module loads, and each route carries
 * its section along. The page holds the selected index and hands it to the tab view, which reports
 * changes back; the strip draws the titles and the scene draws the section's content. A button in
 * the header switches the theme mode, so that samples can be seen in light and dark without
 * leaving the page. The toast is mounted beside the tabs, outside any one scene.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { TabBar } from '@/components/tabView/TabBar';
import { TabView } from '@/components/tabView/TabView';
import type { TabBarInputs, TabRoute } from '@/components/tabView/types';
import { AnimatedText } from '@/components/text/AnimatedText';
import { Text } from '@/components/text/Text';
import { Toast } from '@/components/toast/Toast';
import { useTheme } from '@/theme/ThemeProvider';
import { spacing, theme } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { useThemeMode } from '@/theme/themeStore';
import { typographyTokens } from '@/theme/typography';
import { cardSections } from './gallery/cardSections';
import { chatModalSections } from './gallery/chatModalSections';
import { composerSections } from './gallery/composerSections';
import { coreSections } from './gallery/coreSections';
import { drawingSections } from './gallery/drawingSections';
import { homePromptSections } from './gallery/homePromptSections';
import { layerSections } from './gallery/layerSections';
import { mediaSections } from './gallery/mediaSections';
import { messageSections } from './gallery/messageSections';
import { motionSections } from './gallery/motionSections';
import { overlaySections } from './gallery/overlaySections';
import { profileSections } from './gallery/profileSections';
import { publishSections } from './gallery/publishSections';
import { scrollingSections } from './gallery/scrollingSections';
import type { GallerySection } from './gallery/section';
import { storyFlowSections } from './gallery/storyFlowSections';
import { streakBannerSections } from './gallery/streakBannerSections';
import { suggestionSections } from './gallery/suggestionSections';

/**
 * The extra field lets renderScene go from a route straight to its content without a second lookup
 * by key.
 */
interface SectionRoute extends TabRoute {
  section: GallerySection;
}

/**
 * The order of the spreads is the order of the tabs. Keys come from titles, so 'Rank numerals'
 * becomes 'rank_numerals'. Titles must therefore differ by more than letter case, or a space
 * against an underscore, because two routes with the same key could not be told apart.
 */
const routes: SectionRoute[] = [
  ...coreSections,
  ...drawingSections,
  ...messageSections,
  ...suggestionSections,
  ...composerSections,
  ...motionSections,
  ...scrollingSections,
  ...overlaySections,
  ...mediaSections,
  ...storyFlowSections,
  ...cardSections,
  ...profileSections,
  ...publishSections,
  ...streakBannerSections,
  ...homePromptSections,
  ...layerSections,
  ...chatModalSections,
].map((section) => ({
  key: section.title.toLowerCase().replaceAll(' ', '_'),
  title: section.title,
  section,
}));

/** Every shared component in its states, for the people who build the app. */
export function Gallery() {
  const [index, setIndex] = useState(0);
  // The tab view is controlled: it shows the tab that index names, and a swipe or press takes
  // effect through setIndex. The routes array is the same object on every render.
  const navigationState = { index, routes };
  const { top } = useSafeAreaInsets();
  const { colors } = useTheme();
  const styles = useStyles();
  // The button's label and icon name the mode it leads to, not the present one: in dark mode it
  // shows a sun and reads 'Show in light'.
  const { mode, toggle } = useThemeMode();

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.header}>
        <Text role="heading" style={typographyTokens.heading1}>
          Components
        </Text>
        <Pressable
          aria-label={mode === 'dark' ? 'Show in light' : 'Show in dark'}
          hitSlop={12}
          onPress={toggle}
        >
          <Icon
            name={mode === 'dark' ? 'white-balance-sunny' : 'moon'}
            size={theme.iconSizes[24]}
            color={colors.text}
          />
        </Pressable>
      </View>
      <TabView
        navigationState={navigationState}
        onIndexChange={setIndex}
        renderScene={({ route }) => <Section {...route.section} />}
        renderTabBar={(inputs) => <SectionStrip {...inputs} />}
        lazy
      />
      <Toast />
    </View>
  );
}

/**
 * The inputs from TabView are spread first, so the props written after them win where both give a
 * value. The label must keep animatedColorStyle last, since it carries the colour that moves
 * between activeColor and inactiveColor.
 */
function SectionStrip(inputs: TabBarInputs<SectionRoute>) {
  const { colors } = useTheme();
  const styles = useStyles();
  return (
    <TabBar
      {...inputs}
      renderLabel={({ route, animatedColorStyle }) => (
        <AnimatedText style={[typographyTokens.body1Strong, animatedColorStyle]}>
          {route.title}
        </AnimatedText>
      )}
      activeColor={colors.text}
      inactiveColor={colors.textSecondary}
      contentContainerStyle={styles.strip}
      indicatorStyle={styles.indicator}
      tabTestIDPrefix="gallery_tab_"
    />
  );
}

/**
 * A section with fills gets the whole scene and does its own layout and scrolling, which avoids
 * nesting a scrolling sample in another scroll view. The others share this padded ScrollView. The
 * staysDark backdrop belongs to the scrolling branch alone, so a filling section has to paint its
 * own.
 */
function Section({ Content, fills, staysDark }: GallerySection) {
  const styles = useStyles();
  if (fills) return <Content />;
  return (
    <ScrollView
      style={[styles.fill, staysDark && styles.dark]}
      contentContainerStyle={styles.section}
    >
      <Content />
    </ScrollView>
  );
}

/**
 * Most colours come from the current theme and follow the toggle. The dark style reads the
 * imported theme object instead, so it does not depend on the colors passed in here.
 */
const useStyles = themedStyles(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.background },
  fill: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.md,
    paddingTop: spacing.md,
  },
  strip: { gap: spacing.lg, paddingHorizontal: spacing.md },
  indicator: {
    height: 3,
    borderTopLeftRadius: 3,
    borderTopRightRadius: 3,
    backgroundColor: colors.primary,
  },
  dark: { backgroundColor: theme.colors.background },
  section: { paddingVertical: spacing.md },
}));
