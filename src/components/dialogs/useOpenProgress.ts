import { useEffect, useState } from 'react';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useAnimationCleanup } from '@/components/motion/animated';
import { type DialogMotion, SOFT } from './dialogMotion';

/**
 * Runs from 0 (closed) to 1 (open) and back, turning round where it stands. What it moves belongs
 * in the tree while `isRendered` is true: until a closing has run to its end.
 */
export function useOpenProgress(
  isOpen: boolean,
  { openMs, closeMs, openEasing = SOFT, closeEasing = SOFT }: DialogMotion,
  startsAt: 0 | 1 = 0,
): { isRendered: boolean; progress: SharedValue<number> } {
  const [isHeld, setIsHeld] = useState(isOpen);
  if (isOpen && !isHeld) setIsHeld(true);
  if (!isOpen && isHeld && closeMs === 0) setIsHeld(false);
  const progress = useSharedValue<number>(startsAt);
  useAnimationCleanup(progress);

  useEffect(() => {
    if (!isHeld) {
      progress.set(0);
    } else if (isOpen) {
      progress.set(withTiming(1, { duration: openMs, easing: openEasing }));
    } else {
      progress.set(
        withTiming(0, { duration: closeMs, easing: closeEasing }, (isFinished) => {
          if (isFinished) scheduleOnRN(setIsHeld, false);
        }),
      );
    }
  }, [isOpen, isHeld, openMs, closeMs, openEasing, closeEasing, progress]);

  return { isRendered: isHeld, progress };
}
