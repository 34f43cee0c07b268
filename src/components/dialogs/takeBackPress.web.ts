/*
 * Sends both back presses and the Escape key to one callback, sharing a single key listener among
 * the takers.
 */
import { onBackPress } from '@/platform/input/backPress';

const takers: (() => void)[] = [];

/** The latest taker gets them. */
export function takeBackPress(onBack: () => void): () => void {
  const stopTakingBack = onBackPress(() => {
    onBack();
    return true;
  });
  if (takers.length === 0) addEventListener('keydown', pressEscape);
  takers.push(onBack);
  return () => {
    stopTakingBack();
    takers.splice(takers.indexOf(onBack), 1);
    if (takers.length === 0) removeEventListener('keydown', pressEscape);
  };
}

function pressEscape(event: KeyboardEvent) {
  // A key press that another handler has already prevented is left alone.
  if (event.key === 'Escape' && !event.defaultPrevented) takers.at(-1)?.();
}
