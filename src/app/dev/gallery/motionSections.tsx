/*
 * Lets tabs, bottom sheets and toasts be tried by hand, in three sections that fill the page. The
 * tab section keeps a list of routes that its buttons change while the tab views are mounted, and
 * each tab view keeps its own selected index. The sheet section mounts a sheet for each entry of a
 * table of shapes and opens at most one, by name. Toasts are not drawn here: the buttons only emit
 * events for them.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { BottomSheetOverlay } from '@/components/bottomSheet/BottomSheetOverlay';
import { useBottomSheetSnapContext } from '@/components/bottomSheet/snapContext';
import { Button } from '@/components/controls/Button';
import { TabBar } from '@/components/tabView/TabBar';
import { TabView } from '@/components/tabView/TabView';
import type { TabBarInputs, TabRoute } from '@/components/tabView/types';
import { Text } from '@/components/text/Text';
import { emitToastEvent } from '@/services/appEvents';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import { spacing, theme } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';
import type { GallerySection } from './section';

export const motionSections: GallerySection[] = [
  { title: 'Tabs', Content: Tabs, fills: true },
  { title: 'Sheets', Content: Sheets, fills: true },
  { title: 'Toast', Content: Toasts, fills: true },
];

const genres = ['Romance', 'Adventure', 'Mystery', 'Comedy', 'Science fiction', 'Horror', 'School'];
/**
 * The key is taken from the first title and stays as it is when the title grows, so "Romance +" is
 * still the route "romance".
 */
const genreRoutes = genres.map((title) => ({ key: title.toLowerCase(), title }));

/** A strip that scrolls, and below it one whose tabs share the width. */
function Tabs() {
  const [routes, setRoutes] = useState(genreRoutes);
  // Only the route that stands first at that moment grows, by " +" at each press: "Romance",
  // "Romance +", "Romance + +". After "Last to front" it is another route's turn. The changed
  // route is a new object, and the shared genreRoutes stay untouched.
  const lengthen = () =>
    setRoutes(
      routes.map((route, index) => (index === 0 ? { ...route, title: `${route.title} +` } : route)),
    );
  return (
    <View style={styles.fill}>
      <View style={styles.changes}>
        <Button title="Longer title" style={styles.fill} onPress={lengthen} />
        <Button
          title="Last to front"
          style={styles.fill}
          onPress={() => setRoutes([...routes.slice(-1), ...routes.slice(0, -1)])}
        />
      </View>
      <SampleTabs routes={routes} scrollEnabled testIDPrefix="genre_" />
      <SampleTabs routes={genreRoutes.slice(0, 3)} scrollEnabled={false} testIDPrefix="fixed_" />
    </View>
  );
}

interface SampleTabsProps {
  routes: TabRoute[];
  scrollEnabled: boolean;
  testIDPrefix: string;
}

/**
 * The index is a position and not a key. When the parent reorders the routes, the same number
 * points to another route: with index 0, moving "School" to the front puts it in the place of
 * "Romance", unless TabView reports a new index through onIndexChange. The two strips on the page
 * do not share a selection.
 */
function SampleTabs({ routes, scrollEnabled, testIDPrefix }: SampleTabsProps) {
  const [index, setIndex] = useState(0);
  const navigationState = { index, routes };
  const { colors } = useTheme();
  const themed = useThemedStyles();
  return (
    <TabView
      navigationState={navigationState}
      onIndexChange={setIndex}
      renderScene={renderLines}
      renderTabBar={(inputs: TabBarInputs<TabRoute>) => (
        <TabBar
          {...inputs}
          scrollEnabled={scrollEnabled}
          activeColor={colors.text}
          inactiveColor={colors.textSecondary}
          indicatorWidthRatio={0.85}
          indicatorStyle={[styles.indicator, themed.indicator]}
          tabStyle={scrollEnabled && styles.tab}
          tabTestIDPrefix={testIDPrefix}
        />
      )}
      lazy
      lazyPreloadDistance={1}
    />
  );
}

/**
 * Standing outside the component, this function keeps one identity however often SampleTabs
 * renders.
 */
const renderLines = ({ route }: { route: TabRoute }) => <Lines title={route.title} />;

function Lines({ title }: { title: string }) {
  const themed = useThemedStyles();
  return (
    <ScrollView style={styles.fill} contentContainerStyle={styles.column}>
      {Array.from({ length: 20 }, (_, line) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines never move
          key={line}
          style={[styles.line, themed.line]}
        >
          <Text style={typographyTokens.body1}>
            {title} {line + 1}
          </Text>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The keys serve as button titles, as accessibility labels and as the values of the open state, so
 * they must differ from each other. The values are spread into BottomSheetOverlay as props; what a
 * shape leaves out falls to that component's own defaults.
 */
const sheetShapes = {
  'Full screen': {},
  'Draggable, opens collapsed': { enableInteractiveSnapPoints: true, showCloseButton: false },
  'Draggable, opens expanded': {
    enableInteractiveSnapPoints: true,
    openExpanded: true,
    showCloseButton: false,
  },
  'As tall as its content': { wrapContent: true, showCloseButton: false },
  'Without a grabber': { wrapContent: true, showCloseButton: false, showGrabber: false },
};

type SheetShape = keyof typeof sheetShapes;
/**
 * Object.keys is typed as string[], hence the cast. It gives the names in the order of the table,
 * which is also the order of the buttons.
 */
const shapeNames = Object.keys(sheetShapes) as SheetShape[];

function Sheets() {
  // Holds the name of the one open sheet, or null when all are closed. As there is a single value,
  // two sheets can't be visible together.
  const [open, setOpen] = useState<SheetShape | null>(null);
  const close = () => setOpen(null);
  return (
    <View style={styles.fill}>
      <View style={styles.column}>
        {shapeNames.map((shape) => (
          <Button key={shape} title={shape} style={styles.button} onPress={() => setOpen(shape)} />
        ))}
      </View>
      {shapeNames.map((shape) => (
        <BottomSheetOverlay
          key={shape}
          {...sheetShapes[shape]}
          visible={open === shape}
          aria-label={shape}
          onClose={close}
        >
          {'wrapContent' in sheetShapes[shape] ? <Question onAnswer={close} /> : <Story />}
        </BottomSheetOverlay>
      ))}
    </View>
  );
}

function Question({ onAnswer }: { onAnswer: () => void }) {
  return (
    <View style={styles.question}>
      <Text style={[typographyTokens.heading2, styles.light]}>Leave this story?</Text>
      <Text style={[typographyTokens.body1, styles.light]}>You can come back to it later.</Text>
      <Button title="Leave" style={styles.button} onPress={onAnswer} />
    </View>
  );
}

/** Its footer stays at the bottom of the screen wherever the sheet is dragged. */
function Story() {
  // Without a snap context, Story leaves out the footer and adds space at the top for the close
  // button. The two draggable shapes hide that button.
  const snap = useBottomSheetSnapContext();
  // The hook runs with or without a snap context, as the order of hooks may not change between
  // renders. The footer is lifted by as much as the sheet has sunk, but by no more than
  // collapsedOffset. With an offset of 300, a sheet at 200 lifts it by 200; at 400 the lift stays
  // 300, and the footer goes down with the sheet for the last 100.
  const footerStyle = useAnimatedStyle(() => {
    const sunk = snap ? Math.min(snap.translateY.get(), snap.collapsedOffset) : 0;
    return { transform: [{ translateY: -sunk }] };
  });
  return (
    <View style={[styles.fill, !snap && styles.belowCloseButton]}>
      <ScrollView style={styles.fill} contentContainerStyle={styles.column}>
        {genres.map((genre) => (
          <Text key={genre} style={[typographyTokens.para1, styles.light]}>
            {genre}: it was late when the last guest knocked, and nobody in the house remembered
            having invited anyone.
          </Text>
        ))}
      </ScrollView>
      {snap && (
        <Animated.View style={[styles.footer, footerStyle]}>
          <Button title="Expand" style={styles.button} onPress={snap.expand} />
        </Animated.View>
      )}
    </View>
  );
}

function Toasts() {
  // The text names the time it stays, so it has to agree with the durationMs of 3000 below. The
  // short message passes no duration.
  const long = 'This message is longer, needs two lines and stays for three seconds.';
  return (
    <View style={styles.column}>
      <Button
        title="Short message"
        style={styles.button}
        onPress={() => emitToastEvent({ message: 'Saved' })}
      />
      <Button
        title="Long message"
        style={styles.button}
        onPress={() => emitToastEvent({ message: long, durationMs: 3000 })}
      />
    </View>
  );
}

const useThemedStyles = themedStyles(({ colors }) => ({
  indicator: { backgroundColor: colors.primary },
  line: { backgroundColor: colors.surface },
}));

const styles = StyleSheet.create({
  changes: { flexDirection: 'row', gap: spacing.sm, padding: spacing.sm },
  fill: { flex: 1 },
  column: { gap: spacing.sm, padding: spacing.md },
  tab: { paddingHorizontal: spacing.md },
  indicator: { height: 3, borderRadius: 2 },
  line: { padding: spacing.md, borderRadius: theme.borderRadius.md },
  button: { marginBottom: 0 },
  question: { gap: spacing.md, padding: spacing.md, paddingBottom: spacing.xl },
  light: { color: palette.white },
  belowCloseButton: { paddingTop: spacing.xxl },
  footer: { padding: spacing.md, backgroundColor: theme.colors.background },
});
