import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { getIndicatorGeometry, type TabGeometry } from './indicatorGeometry';

interface IndicatorLook {
  /** The indicator's width as a share of the tab's. */
  ratio: number;
  style?: StyleProp<ViewStyle>;
}

interface TabIndicatorProps extends IndicatorLook {
  position: SharedValue<number>;
  geometry: SharedValue<readonly (TabGeometry | null)[]>;
}

/** The underline that slides and stretches between the tabs. */
export const TabIndicator = memo(({ position, geometry, ratio, style }: TabIndicatorProps) => {
  const placement = useAnimatedStyle(() => {
    const box = getIndicatorGeometry(position.get(), geometry.get(), ratio);
    return {
      opacity: box ? 1 : 0,
      width: box?.width ?? 0,
      transform: [{ translateX: box?.translateX ?? 0 }],
    };
  });
  return <Animated.View style={[styles.indicator, style, placement]} />;
});

/** The same underline inside the chosen tab, for the first frame: the tabs are measured after it. */
export function FirstTabIndicator({ ratio, style }: IndicatorLook) {
  const placement = { left: `${50 * (1 - ratio)}%`, width: `${100 * ratio}%` } as const;
  return <View style={[styles.indicator, style, placement]} />;
}

const styles = StyleSheet.create({
  indicator: { position: 'absolute', left: 0, bottom: 0, pointerEvents: 'none' },
});
