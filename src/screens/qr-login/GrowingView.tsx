import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useAnimationCleanup } from '@/components/motion/animated';

const GROWTH = { duration: 260, easing: Easing.out(Easing.cubic) };

/** Takes the height of its content, and glides to the next one instead of jumping. */
export function GrowingView({ children }: { children: ReactNode }) {
  // 0 until the content has been laid out.
  const height = useSharedValue(0);
  useAnimationCleanup(height);
  const style = useAnimatedStyle(() => (height.get() > 0 ? { height: height.get() } : {}));

  const follow = (next: number) => {
    if (next > 0) height.set(height.get() > 0 ? withTiming(next, GROWTH) : next);
  };

  return (
    <Animated.View style={[{ overflow: 'hidden' }, style]}>
      <View onLayout={({ nativeEvent: { layout } }) => follow(layout.height)}>{children}</View>
    </Animated.View>
  );
}
