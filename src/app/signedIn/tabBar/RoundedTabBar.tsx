/*
 * Draws the row of tab buttons with a curved line along its top edge, and turns presses into
 * navigation. The navigator's state says which routes exist and which is selected, and TAB_LOOKS
 * gives the label and drawing of each. A press is first sent out as an event that a listener may
 * stop, and only then becomes a navigate action. The sliding follows a shared value, so it needs
 * no render of the buttons.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { useStandsAtBottom } from '@/components/layout/bottomEdge';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { rowKeys } from '@/components/scrolling/rowKeys';
import { MAIN_TAB_SCREENS } from '@/config/routeNames';
import { useTabBarVisibility } from '@/navigation/tabBarVisibility';
import { S } from '@/platform/display/scaling';
import { TAB_BAR_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { clamp } from '@/values/clamp';
import { ChatsTabButton, TabButton } from './TabButton';
import { TAB_LOOKS } from './tabIcons';
import { topBorderPath } from './topBorderPath';

interface RoundedTabBarProps extends BottomTabBarProps {
  /**
   * Used for the bar's own corners and for the drawn line, which have to match.
   */
  borderRadius?: number;
  borderWidth?: number;
  borderColor?: string;
}

type TabRoute = BottomTabBarProps['state']['routes'][number];

/**
 * Without the bottom inset, which the slide adds for itself.
 */
const BAR_HEIGHT = S(TAB_BAR_HEIGHT);

/** The tab bar as a sheet over the screens, which slides away with the rest of the chrome. */
export function RoundedTabBar({
  borderRadius = 16,
  borderWidth = 1.5,
  borderColor = palette.background,
  state: { key: navigatorKey, routes, index },
  descriptors,
  navigation,
  insets: { left, right },
}: RoundedTabBarProps) {
  const { bottom } = useSafeAreaInsets();
  const { chromeProgress, resetChrome, revealChrome } = useTabBarVisibility();
  const width = useColumnWidth();
  useStandsAtBottom(BAR_HEIGHT);

  // Undefined if the index points at no route, which is why the reads below are guarded.
  const shown = routes[index];
  const selected = shown?.name;
  // A screen's own: it hides the bar while the keyboard is up.
  const ownStyle = shown && (descriptors[shown.key]?.options.tabBarStyle as StyleProp<ViewStyle>);
  const isHomeShown = selected === MAIN_TAB_SCREENS.HOME;
  // Follows the flag and not the tab's name: going from Home to Chats runs the reset, going on
  // from Chats to Search does not. It also runs on a mount that starts on another tab.
  useEffect(() => {
    if (!isHomeShown) resetChrome();
  }, [isHomeShown, resetChrome]);

  // At 0 the bar is in place, at 1 it is moved down by its height and the inset. With a height of
  // 60 and an inset of 20, 0.5 moves it by 40. The clamp keeps a value below 0 from lifting the
  // bar off the bottom edge.
  const slideStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: clamp(chromeProgress.get(), 0, 1) * (BAR_HEIGHT + bottom) }],
  }));

  const press = ({ key, name, params }: TabRoute) => {
    // Sent for the selected tab too, so that listeners hear of a second press on it.
    const press = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    // A listener that prevented the default has dealt with the press itself, as the studio's tab
    // does.
    if (name === selected || press.defaultPrevented) return;
    // The target addresses the action to this tab navigator, not to whichever one has the focus.
    navigation.dispatch({ ...CommonActions.navigate(name, params), target: navigatorKey });
  };

  // The larger side inset pads both sides, so the buttons stay centred: 44 and 0 give 44 on each.
  // The focus handler is for the keyboard, which can reach a button while the bar is slid away.
  return (
    <Animated.View
      style={[
        styles.bar,
        { borderTopLeftRadius: borderRadius, borderTopRightRadius: borderRadius },
        slideStyle,
      ]}
      onFocus={revealChrome}
    >
      <View
        role="tablist"
        {...rowKeys}
        style={[styles.tabs, { paddingHorizontal: Math.max(left, right) }, ownStyle]}
      >
        {routes.map((route) => {
          const look = TAB_LOOKS[route.name];
          // A route without a look stays in the navigator but gets no button.
          if (!look) return null;
          // Chats has its own button because its spoken label includes the unread count.
          const Button = route.name === MAIN_TAB_SCREENS.CHATS ? ChatsTabButton : TabButton;
          return (
            <Button
              key={route.key}
              {...look}
              isSelected={route.name === selected}
              onPress={() => press(route)}
            />
          );
        })}
      </View>
      <View style={styles.border}>
        <Svg aria-hidden width={width} height={borderRadius + borderWidth}>
          <Path
            d={topBorderPath(width, borderRadius, borderWidth)}
            fill="none"
            stroke={borderColor}
            strokeWidth={borderWidth}
          />
        </Svg>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    // On a screen whose points are no whole pixels, the feed would show below it, a pixel high.
    bottom: -1,
    paddingBottom: 1,
    backgroundColor: theme.colors.background,
    zIndex: 1,
    elevation: 8,
    overflow: 'hidden',
    borderCurve: 'continuous',
  },
  tabs: {
    flexDirection: 'row',
    height: BAR_HEIGHT,
    backgroundColor: theme.colors.background,
  },
  border: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
