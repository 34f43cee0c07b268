import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { useStandsAtBottom } from '@/components/layout/bottomEdge';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { MAIN_TAB_SCREENS } from '@/config/routeNames';
import { useTabBarVisibility } from '@/navigation/tabBarVisibility';
import { S } from '@/platform/display/scaling';
import { TAB_BAR_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { clamp } from '@/values/clamp';
import { SelectedTabContext } from './SeenTabIcon';
import { topBorderPath } from './topBorderPath';

interface RoundedTabBarProps extends BottomTabBarProps {
  borderRadius?: number;
  borderWidth?: number;
  borderColor?: string;
}

/** The tab bar as a sheet over the screens, which slides away with the rest of the chrome. */
export function RoundedTabBar({
  borderRadius = 16,
  borderWidth = 1.5,
  borderColor = palette.background,
  ...barProps
}: RoundedTabBarProps) {
  const { bottom } = useSafeAreaInsets();
  const { chromeProgress, resetChrome, revealChrome } = useTabBarVisibility();
  const width = useColumnWidth();
  const height = useSharedValue(0);
  useStandsAtBottom(S(TAB_BAR_HEIGHT));

  const { routes, index } = barProps.state;
  const selected = routes[index]?.name;
  const isHomeShown = selected === MAIN_TAB_SCREENS.HOME;
  useEffect(() => {
    if (!isHomeShown) resetChrome();
  }, [isHomeShown, resetChrome]);

  const slideStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: clamp(chromeProgress.get(), 0, 1) * (height.get() + bottom) }],
  }));

  return (
    <Animated.View
      style={[
        styles.bar,
        { borderTopLeftRadius: borderRadius, borderTopRightRadius: borderRadius },
        slideStyle,
      ]}
      onFocus={revealChrome}
      onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
    >
      <SelectedTabContext value={selected}>
        <BottomTabBar {...barProps} />
      </SelectedTabContext>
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
    bottom: 0,
    zIndex: 1,
    elevation: 8,
    overflow: 'hidden',
    borderCurve: 'continuous',
  },
  border: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
