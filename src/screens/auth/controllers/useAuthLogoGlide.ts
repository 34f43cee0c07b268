import type { View } from 'react-native';
import {
  Easing,
  measure,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';
import { useAnimationCleanup } from '@/components/motion/animated';

const GLIDE_EASING = Easing.inOut(Easing.cubic);

/**
 * Carries the logo to the top of the content while that changes: a copy takes the place of the logo
 * in the content, moves, and gives way once both it and the new content have arrived.
 */
export function useAuthLogoGlide() {
  /** The content, from whose top edge the copy is moved. */
  const containerRef = useAnimatedRef<View>();
  const inFlowRef = useAnimatedRef<View>();
  const glideY = useSharedValue(0);
  /** The copy's opacity; the logo in the content is hidden to the same degree. */
  const standIn = useSharedValue(0);
  const landed = useSharedValue(false);
  const settled = useSharedValue(false);
  useAnimationCleanup(glideY, standIn);

  const glideToTop = (duration: number) => {
    scheduleOnUI(() => {
      'worklet';
      if (standIn.get() === 0) {
        const container = measure(containerRef);
        const source = measure(inFlowRef);
        if (!container || !source) return;
        glideY.set(source.pageY - container.pageY);
      }
      standIn.set(1);
      landed.set(false);
      settled.set(false);
      glideY.set(
        withTiming(0, { duration, easing: GLIDE_EASING }, (finished) => {
          if (!finished) return;
          landed.set(true);
          if (settled.get()) standIn.set(0);
        }),
      );
    });
  };

  const release = (duration: number) => {
    scheduleOnUI(() => {
      'worklet';
      if (standIn.get() === 0) return;
      // Stops where it is.
      glideY.set(glideY.get());
      landed.set(false);
      standIn.set(withTiming(0, { duration }));
    });
  };

  const markContentSettled = () => {
    'worklet';
    settled.set(true);
    if (landed.get()) standIn.set(0);
  };

  const inFlowStyle = useAnimatedStyle(() => ({ opacity: 1 - standIn.get() }));
  const glideStyle = useAnimatedStyle(() => ({
    opacity: standIn.get(),
    transform: [{ translateY: glideY.get() }],
  }));

  return {
    containerRef,
    inFlowRef,
    inFlowStyle,
    glideStyle,
    glideToTop,
    release,
    markContentSettled,
  };
}
