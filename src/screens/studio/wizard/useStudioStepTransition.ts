import { useLayoutEffect, useRef, useState } from 'react';
import {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useAnimationCleanup } from '@/components/motion/animated';
import { S } from '@/platform/display/scaling';
import { keyboard } from '@/platform/input/keyboard';
import { stepAt } from '../draft/stepRules';

const SLIDE = S(12);
const EXIT_MS = 40;
const ENTRY_MS = 60;

/** The displayed step follows the draft's: the old form slides out, then the new one in. */
export function useStudioStepTransition(stepIndex: number) {
  const [index, setIndex] = useState(stepIndex);
  const isReduced = useReducedMotion();
  const opacity = useSharedValue(1);
  const shift = useSharedValue(0);
  useAnimationCleanup(opacity, shift);
  /** The step that is being left, and which way. */
  const moveRef = useRef<{ from: number; direction: number }>(null);
  const hasAuthorMovedRef = useRef(false);

  useLayoutEffect(() => {
    const move = moveRef.current;
    moveRef.current = null;
    if (move && !isReduced) {
      // A move that was taken back returns from where it stands.
      if (move.from !== index) {
        opacity.set(0);
        shift.set(move.direction * SLIDE);
      }
      comeToRest(opacity, shift);
    }
    if (stepIndex === index) return;

    void keyboard.dismiss();
    const direction = Math.sign(stepIndex - index);
    moveRef.current = { from: index, direction };
    if (isReduced || !hasAuthorMovedRef.current) {
      setIndex(stepIndex);
      return;
    }
    shift.set(
      withTiming(-direction * SLIDE, { duration: EXIT_MS, easing: Easing.in(Easing.cubic) }),
    );
    opacity.set(
      withTiming(0, { duration: EXIT_MS }, (isFinished) => {
        if (isFinished) scheduleOnRN(setIndex, stepIndex);
      }),
    );
  }, [stepIndex, index, isReduced, opacity, shift]);

  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: shift.get() }],
  }));

  return {
    step: stepAt(index),
    index,
    isSettled: index === stepIndex,
    style,
    /** Until the author has moved by hand, a step is shown without the exit of the one before. */
    onAuthorNavigate: () => {
      hasAuthorMovedRef.current = true;
    },
  };
}

function comeToRest(opacity: SharedValue<number>, shift: SharedValue<number>): void {
  opacity.set(withTiming(1, { duration: ENTRY_MS }));
  shift.set(withTiming(0, { duration: ENTRY_MS, easing: Easing.out(Easing.cubic) }));
}
