import { useEffect, useState } from 'react';
import {
  Easing,
  type EasingFunction,
  type SharedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useAnimationCleanup } from '@/components/motion/animated';

interface OpenMotion {
  openMs: number;
  closeMs: number;
  openEasing?: EasingFunction;
  closeEasing?: EasingFunction;
}

const SOFT = Easing.inOut(Easing.quad);

/**
 * Runs from 0 (closed) to 1 (open) and back, turning round where it stands. What it moves belongs
 * in the tree while `isRendered` is true: until a closing has run to its end.
 */
export function useOpenProgress(
  isOpen: boolean,
  { openMs, closeMs, openEasing = SOFT, closeEasing = SOFT }: OpenMotion,
): { isRendered: boolean; progress: SharedValue<number> } {
  const [isLeaving, setIsLeaving] = useState(isOpen);
  const progress = useSharedValue(isOpen ? 1 : 0);
  useAnimationCleanup(progress);

  useEffect(() => {
    if (isOpen) {
      setIsLeaving(true);
      progress.set(withTiming(1, { duration: openMs, easing: openEasing }));
      return;
    }
    progress.set(
      withTiming(0, { duration: closeMs, easing: closeEasing }, (isFinished) => {
        if (isFinished) scheduleOnRN(setIsLeaving, false);
      }),
    );
  }, [isOpen, openMs, closeMs, openEasing, closeEasing, progress]);

  return { isRendered: isOpen || isLeaving, progress };
}
