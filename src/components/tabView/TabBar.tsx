/*
 * Draws the tabs in a horizontal scroller, with an indicator that slides under them as `position`
 * changes. The tabs report their boxes through `onItemLayout`; these come back as `geometry` for
 * the indicator and through `getTabGeometry` for the effect that centres the current tab. A press
 * goes out through `jumpTo`, and the choice returns as a new index in `navigationState`. While
 * `geometryRevision` is 0, the current tab draws an underline of its own, since the sliding one
 * stays transparent until it has boxes to follow.
 */
import { useEffect, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { Scroller } from '@/components/scrolling/Scroller';
import { isDoubleTap } from '@/platform/input/doubleTap';
import { getStripScrollTarget, type TabGeometry } from './indicatorGeometry';
import { type RenderLabel, TabBarItem } from './TabBarItem';
import { FirstTabIndicator, TabIndicator } from './TabIndicator';
import { tabKeys } from './tabKeys';
import type { TabBarInputs, TabRoute } from './types';
import { useTabPlaces } from './useTabPlaces';

/**
 * `layout` is left out because it is the size of the page area; the bar measures its own strip.
 */
interface TabBarProps<R extends TabRoute> extends Omit<TabBarInputs<R>, 'layout'> {
  renderLabel?: RenderLabel<R>;
  activeColor?: string;
  inactiveColor?: string;
  /** The indicator's width as a share of the tab's. */
  indicatorWidthRatio?: number;
  /** When false, the tabs share the strip's width equally. */
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  tabTestIDPrefix?: string;
}

/** A row of tabs with an underline, which scrolls to keep the current tab in its middle. */
export function TabBar<R extends TabRoute>({
  navigationState: { index: currentIndex, routes },
  position,
  jumpTo,
  geometry,
  getTabGeometry,
  onItemLayout,
  geometryRevision,
  renderLabel,
  activeColor = 'white',
  inactiveColor = 'gray',
  indicatorWidthRatio = 1,
  scrollEnabled = true,
  style,
  contentContainerStyle,
  tabStyle,
  indicatorStyle,
  tabTestIDPrefix = 'tab_',
}: TabBarProps<R>) {
  const stripRef = useRef<ScrollView>(null);
  // A width of 0 means not yet measured, and the effect below waits for both widths.
  const [stripWidth, setStripWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  // Holds the box last scrolled to. Without it, a revision caused by some other tab would scroll
  // the strip back after the user had moved it.
  const lastCentred = useRef<TabGeometry & { key: string }>(null);
  // Undefined when the index points at no route, as with an empty list; the effect then does
  // nothing.
  const focusedKey = routes[currentIndex]?.key;
  useTabPlaces(stripRef, routes, onItemLayout);
  const lastPress = useRef<GestureResponderEvent>(null);
  const press = (key: string, event: GestureResponderEvent) => {
    // The strip moves the pressed tab, so the second half of a double tap lands on its neighbour.
    if (lastPress.current && isDoubleTap(lastPress.current, event)) return;
    // An ignored tap is not stored, so a third quick tap is still compared with the first.
    lastPress.current = event;
    jumpTo(key);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new revision may bring the missing box
  useEffect(() => {
    // Content that fits the strip has nowhere to scroll.
    if (focusedKey === undefined || stripWidth <= 0 || contentWidth <= stripWidth) return;
    const box = getTabGeometry(focusedKey);
    const last = lastCentred.current;
    // A missing box is no failure: the effect runs again with the next revision. Boxes are
    // compared by their numbers, so an equal box in a new object does not scroll again.
    if (!box || (last?.key === focusedKey && last.x === box.x && last.width === box.width)) return;
    lastCentred.current = { key: focusedKey, ...box };
    // A tab at 400 that is 80 wide, in a strip of 300 with 1000 of content, gives 400 + 40 - 150 =
    // 290. The result stays between 0 and 1000 - 300 = 700.
    const x = getStripScrollTarget(box, stripWidth, contentWidth);
    stripRef.current?.scrollTo({ x, y: 0, animated: true });
  }, [focusedKey, contentWidth, stripWidth, geometryRevision, getTabGeometry]);

  // With `scrollEnabled` false, the content grows to the strip's width and the tabs divide it:
  // four tabs in 400 points get 100 each. `tabStyle` comes later in the list and can override
  // that.
  return (
    <Scroller
      ref={stripRef}
      role="tablist"
      horizontal
      bounces={false}
      overScrollMode="never"
      nestedScrollEnabled
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      scrollEnabled={scrollEnabled}
      style={[styles.strip, style]}
      contentContainerStyle={[
        styles.content,
        !scrollEnabled && styles.filledContent,
        contentContainerStyle,
      ]}
      onLayout={({ nativeEvent }) => setStripWidth(nativeEvent.layout.width)}
      onContentSizeChange={setContentWidth}
      {...tabKeys(routes, currentIndex, jumpTo)}
    >
      {routes.map((route, index) => (
        <TabBarItem
          key={route.key}
          route={route}
          index={index}
          focused={index === currentIndex}
          position={position}
          activeColor={activeColor}
          inactiveColor={inactiveColor}
          testID={`${tabTestIDPrefix}${route.key}`}
          style={scrollEnabled ? tabStyle : [styles.equalTab, tabStyle]}
          onPress={press}
          onLayout={onItemLayout}
          renderLabel={renderLabel}
        >
          {index === currentIndex && geometryRevision === 0 && (
            <FirstTabIndicator ratio={indicatorWidthRatio} style={indicatorStyle} />
          )}
        </TabBarItem>
      ))}
      <TabIndicator
        position={position}
        geometry={geometry}
        ratio={indicatorWidthRatio}
        style={indicatorStyle}
      />
    </Scroller>
  );
}

/**
 * The content is the box in which the absolute indicator is placed, so the indicator shares the
 * coordinates of the tab boxes and scrolls along with them.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  content: { position: 'relative' },
  filledContent: { flexGrow: 1 },
  equalTab: { flex: 1 },
});
