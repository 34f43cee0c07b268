/*
 * Works out how many slots a row draws, and delays a partial shrink until the surplus cards can
 * have left. Growth and a drop to zero take effect in the same render.
 */
import { useEffect, useState } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import type { StoryCard } from '@/screens/chat/replies/storySuggestionsStore';
import type { ExitCallbacks, Slot } from './groupProps';
import { exitDurationOf } from './motion';

/** A slot for each suggestion or placeholder. Surplus slots stay until they have played their exit. */
export function useSuggestionRowSlots(
  suggestions: readonly StoryCard[],
  isLoading: boolean,
  placeholderCount: number,
  callbacks: ExitCallbacks,
) {
  const activeCount = suggestions.length || (isLoading ? placeholderCount : 0);
  const [heldCount, setHeldCount] = useState(activeCount);
  const slotCount = activeCount === 0 ? 0 : Math.max(heldCount, activeCount);
  // Set during render, so React renders again with the new count before the effects run.
  if (slotCount !== heldCount) setHeldCount(slotCount);

  const latest = useLatest(callbacks);
  useEffect(() => {
    if (activeCount === slotCount) return;
    const delay = exitDurationOf(slotCount - activeCount);
    let isWaiting = true;
    const timer = setTimeout(() => {
      // Cleared before the count is set, since the resulting cleanup would otherwise report a
      // cancel. Going from 5 to 3 and then 4 within the delay does cancel, and waits anew for one
      // slot.
      isWaiting = false;
      latest.current.onPartialShrinkStart?.(delay);
      setHeldCount(activeCount);
    }, delay);
    return () => {
      clearTimeout(timer);
      if (isWaiting) latest.current.onPartialShrinkCancel?.();
    };
  }, [activeCount, slotCount, latest]);

  const slots = Array.from({ length: slotCount }, (_, index): Slot => suggestions[index] ?? null);
  return { slots, activeCount };
}
