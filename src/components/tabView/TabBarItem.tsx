/*
 * Draws one tab: a pressable with a label, followed by any children the bar puts inside it. The
 * label's colour is worked out in an animated style from the shared `position`, so a swipe
 * recolours it without rendering the tab again. Presses and layouts go up to the bar together with
 * the route's key.
 */
import { memo, type ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { AnimatedText } from '@/components/text/AnimatedText';
import { FontFamily } from '@/theme/typography';
import { labelFocusProgress } from './pagerMath';
import { tabStop } from './tabKeys';
import type { TabRoute } from './types';

export interface TabLabelProps<R extends TabRoute> {
  route: R;
  focused: boolean;
  /**
   * Switches at once when `focused` changes; a label that should fade during a swipe needs
   * `animatedColorStyle` instead.
   */
  color: string;
  /** Carries the label's colour while it follows the page position. */
  animatedColorStyle: ReturnType<typeof useAnimatedStyle<{ color: string }>>;
}

/**
 * Called as a plain function while the tab renders, so hooks used in it would count as the tab's
 * own.
 */
export type RenderLabel<R extends TabRoute> = (label: TabLabelProps<R>) => ReactNode;

interface TabBarItemProps<R extends TabRoute> {
  route: R;
  index: number;
  focused: boolean;
  position: SharedValue<number>;
  activeColor: string;
  inactiveColor: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  onPress: (key: string, event: GestureResponderEvent) => void;
  /**
   * `x` is measured from the tab's parent, which in the bar is the scrolled content and not the
   * visible strip.
   */
  onLayout: (key: string, x: number, width: number) => void;
  renderLabel?: RenderLabel<R>;
  children?: ReactNode;
}

function Item<R extends TabRoute>({
  route,
  index,
  focused,
  position,
  activeColor,
  inactiveColor,
  testID,
  style,
  onPress,
  onLayout,
  renderLabel,
  children,
}: TabBarItemProps<R>) {
  // At position 1.25, tab 1 has progress 0.75 and tab 2 has 0.25, so one label fades as the other
  // lights up. A tab a whole page or more away has the inactive colour.
  const animatedColorStyle = useAnimatedStyle(() => ({
    color: interpolateColor(
      labelFocusProgress(position.get(), index),
      [0, 1],
      [inactiveColor, activeColor],
    ),
  }));

  // The title stays the accessible name even when `renderLabel` draws no text.
  return (
    <Pressable
      role="tab"
      aria-label={route.title}
      aria-selected={focused}
      {...tabStop(focused)}
      testID={testID}
      style={[styles.tab, style]}
      onPress={(event) => onPress(route.key, event)}
      onLayout={({ nativeEvent: { layout } }) => onLayout(route.key, layout.x, layout.width)}
    >
      {renderLabel ? (
        renderLabel({
          route,
          focused,
          color: focused ? activeColor : inactiveColor,
          animatedColorStyle,
        })
      ) : (
        <AnimatedText numberOfLines={1} style={[styles.label, animatedColorStyle]}>
          {route.title}
        </AnimatedText>
      )}
      {children}
    </Pressable>
  );
}

/**
 * `memo` drops the type parameter, and the cast brings it back. Tabs without the first underline
 * get `false` as children, which compares equal from one render to the next.
 */
export const TabBarItem = memo(Item) as typeof Item;

const styles = StyleSheet.create({
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    // Inside the tab: the strip would cut the focus ring off.
    outlineOffset: -2,
    paddingVertical: 10,
    paddingHorizontal: 0,
  },
  label: { fontFamily: FontFamily.basierCircle.medium },
});
