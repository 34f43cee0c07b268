/*
 * Supplies one breathing value and turns it into an opacity, so that glows sharing the value stay
 * in step.
 */
import {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { usePausableRepeat } from '@/components/motion/animated';

const RIM_GLOW_MIN_OPACITY = 0.1;
const AT_REST = 0.25;
const BREATH = { duration: 400, easing: Easing.inOut(Easing.quad) };

/** Breathes between 0 and 1 while it is enabled. */
export function useRimGlowProgress({ enabled }: { enabled: boolean }): SharedValue<number> {
  const progress = useSharedValue(AT_REST);
  usePausableRepeat(() => {
    if (!enabled) return progress.set(withTiming(AT_REST, { duration: 250 }));
    // The repeat swings back to where it began; from the resting 0.25 it would never dim fully.
    progress.set(0);
    progress.set(withRepeat(withTiming(1, BREATH), -1, true));
  }, [progress]);
  return progress;
}

/** Glows of the two phases take turns. */
export function useRimGlowOpacity(progress: SharedValue<number>, phase: 0 | 1 = 0) {
  return useAnimatedStyle(() => {
    // At rest, phase 0 has opacity 0.1 + 0.9 × 0.25 = 0.325 and phase 1 has 0.775.
    const level = phase === 0 ? progress.get() : 1 - progress.get();
    return { opacity: RIM_GLOW_MIN_OPACITY + (1 - RIM_GLOW_MIN_OPACITY) * level };
  });
}
