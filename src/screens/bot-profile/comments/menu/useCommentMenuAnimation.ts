/*
 * Turns the shown flag into one progress value from 0 to 1, from which the backdrop's fade and the
 * card's entry both follow.
 */
import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { styleAt } from '@/components/dialogs/dialogMotion';
import { useAnimationCleanup } from '@/components/motion/animated';

const ENTRY_SCALE = 0.86;
const DURATION_MS = 180;

export function useCommentMenuAnimation(shown: boolean) {
  const progress = useSharedValue(0);
  useAnimationCleanup(progress);
  useEffect(() => {
    // Starts from the present value, so a change midway does not jump.
    progress.set(withTiming(shown ? 1 : 0, { duration: DURATION_MS }));
  }, [shown, progress]);

  // At progress 0.5 the backdrop's 0.6 black dims by 0.3.
  const backdropStyle = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const cardStyle = useAnimatedStyle(() =>
    styleAt({ opacity: 0, scale: ENTRY_SCALE }, progress.get()),
  );
  return { backdropStyle, cardStyle };
}
