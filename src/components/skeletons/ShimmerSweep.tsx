import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { usePausableRepeat } from '@/components/motion/animated';
import { gradientBackground } from '@/components/surfaces/gradientBackground';

const SWEEP_MS = 1200;

/** Runs to and fro between 0 and 1; sweeps that share it move in step. */
export function useShimmerSweep(): SharedValue<number> {
  const progress = useSharedValue(0);
  const start = () => {
    const sweep = withTiming(1, { duration: SWEEP_MS, easing: Easing.inOut(Easing.ease) });
    // A repeat swings back to where it began, which must not be where a pause left off.
    progress.set(0);
    progress.set(withRepeat(sweep, -1, true));
  };
  usePausableRepeat(start, [progress]);
  return progress;
}

/** A soft light that crosses its parent, which clips it. */
export function ShimmerSweep({ progress }: { progress: SharedValue<number> }) {
  const width = useSharedValue(0);
  const position = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.get(), [0, 1], [-width.get(), width.get()]) }],
  }));

  return (
    <Animated.View
      pointerEvents="none"
      onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
      style={[StyleSheet.absoluteFill, styles.light, position]}
    />
  );
}

const styles = StyleSheet.create({
  light: gradientBackground(
    'linear-gradient(to right, rgba(61,61,61,0), rgba(140,140,140,0.35) 50%, rgba(61,61,61,0))',
  ),
});
