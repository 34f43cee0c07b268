/*
 * Drives one card's opacity, offset and scale from three states: picked, active or leaving. One
 * effect retargets the shared values whenever an input changes, and the returned style reads them.
 * Visibility is withdrawn as soon as a card starts to leave, but granted only once its fade in has
 * finished.
 */
import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useAnimationCleanup } from '@/components/motion/animated';
import {
  ENTER_DURATION,
  ENTER_STAGGER,
  EXIT_DURATION,
  EXIT_STAGGER,
  easeInOut,
  easeOutCubic,
  SELECTION_EXIT_DURATION,
  SELECTION_SLIDE_OFFSET,
  SLIDE_OFFSET,
} from './motion';

const HIDDEN_SCALE = 0.95;

/** Slides a card in after those above it, and out before them. */
export function useStaggeredCard(
  isActive: boolean,
  index: number,
  total: number,
  onFullyVisible: ((isFullyVisible: boolean) => void) | undefined,
  isSelectionExit = false,
) {
  const opacity = useSharedValue(0);
  const x = useSharedValue(SLIDE_OFFSET);
  const y = useSharedValue(0);
  const scale = useSharedValue(HIDDEN_SCALE);
  useAnimationCleanup(opacity, x, y, scale);

  useEffect(() => {
    // Checked before isActive, so a pick wins even while the card still counts as active.
    if (isSelectionExit) {
      const sinking = { duration: SELECTION_EXIT_DURATION, easing: easeOutCubic };
      onFullyVisible?.(false);
      opacity.set(withTiming(0, sinking));
      y.set(withTiming(SELECTION_SLIDE_OFFSET, sinking));
      // Set without timing, which also stops a slide under way: the picked card moves only
      // vertically.
      x.set(0);
      scale.set(withTiming(HIDDEN_SCALE, { ...sinking, easing: easeInOut }));
    } else if (isActive) {
      const delay = index * ENTER_STAGGER;
      const entering = { duration: ENTER_DURATION, easing: easeInOut };
      // An entrance that is interrupted ends with finished false and never reports the card as
      // visible.
      const appear = withTiming(1, entering, (finished) => {
        if (finished && onFullyVisible) scheduleOnRN(onFullyVisible, true);
      });
      opacity.set(withDelay(delay, appear));
      x.set(withDelay(delay, withTiming(0, entering)));
      scale.set(withDelay(delay, withTiming(1, entering)));
      // Matters after a selection exit, which alone moves y; no stagger applies here.
      y.set(withTiming(0, entering));
    } else {
      // The last card goes first: of 3 cards, index 2 waits 0 staggers and index 0 waits 2.
      const leaveTo = (value: number) =>
        withDelay(
          (total - 1 - index) * EXIT_STAGGER,
          withTiming(value, { duration: EXIT_DURATION, easing: easeInOut }),
        );
      onFullyVisible?.(false);
      opacity.set(leaveTo(0));
      x.set(leaveTo(SLIDE_OFFSET));
      scale.set(leaveTo(HIDDEN_SCALE));
    }
  }, [isActive, isSelectionExit, index, total, onFullyVisible, opacity, x, y, scale]);

  return useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
}
