import { onBackPress } from '@/platform/input/backPress';

/** Takes every back press until the returned function is called; in browsers the Escape key too. */
export function takeBackPress(onBack: () => void): () => void {
  return onBackPress(() => {
    onBack();
    return true;
  });
}
