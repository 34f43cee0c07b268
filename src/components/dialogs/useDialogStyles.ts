import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { type DialogMotion, poseOf, styleAt } from './dialogMotion';

/** The styles by which a dialog's backdrop fades and its panel moves. */
export function useDialogStyles(
  isOpen: boolean,
  motion: DialogMotion,
  progress: SharedValue<number>,
) {
  const pose = poseOf(motion, isOpen);
  return {
    backdrop: useAnimatedStyle(() => ({ opacity: progress.get() })),
    panel: useAnimatedStyle(() => styleAt(pose, progress.get())),
  };
}
