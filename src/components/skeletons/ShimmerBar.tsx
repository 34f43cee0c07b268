/*
 * Draws a single bar whose opacity rises and falls without end. The opacity lives in a shared
 * value that start animates and the animated style reads; usePausableRepeat decides when start
 * runs.
 */
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { usePausableRepeat } from '@/components/motion/animated';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';

/**
 * Both the first opacity and the low point of each pulse.
 */
const DIM = 0.3;
const HALF_PULSE_MS = 800;

export interface ShimmerBarProps {
  width: DimensionValue;
  height: DimensionValue;
  borderRadius?: number;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A bar that pulses while it is seen. */
export function ShimmerBar({
  width,
  height,
  borderRadius = S(4),
  backgroundColor = palette.background,
  style,
}: ShimmerBarProps) {
  const opacity = useSharedValue(DIM);
  // The first rise and fall run outside the repeat. They may start from any opacity but end at
  // DIM, so the endless part begins there.
  const start = () => {
    const rise = () => withTiming(1, { duration: HALF_PULSE_MS });
    const fall = () => withTiming(DIM, { duration: HALF_PULSE_MS });
    // Every repeat begins where the first did, which must not be where a pause left off.
    opacity.set(withSequence(rise(), fall(), withRepeat(withSequence(rise(), fall()), -1)));
  };
  usePausableRepeat(start, [opacity]);

  // Comes last in the style list, so it wins over an opacity in the caller's style.
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View
      aria-hidden
      style={[{ width, height, borderRadius, backgroundColor }, style, pulse]}
    />
  );
}
