import { useEffect, useState } from 'react';
import { useStorySuggestionsStore } from '@/screens/chat/replies/storySuggestionsStore';

/** By then the typing dots have left. */
const SETTLE_MS = 300;
/** The new answer's own suggestions come a moment after it, if they do. */
const SUGGESTIONS_MS = 2000;

/**
 * Whether the room of an answer that is replaced, and of its suggestions, is held for the next ones.
 * It is not let go under a reader who has moved the list.
 */
export function useHeldRoom(isRegenerating: boolean, isPlacedByReader?: () => boolean): boolean {
  const hasSuggestions = useStorySuggestionsStore(({ suggestions }) => suggestions.length > 0);
  const [held, setHeld] = useState<{ withSuggestions: boolean } | null>(null);
  if (isRegenerating && !held) setHeld({ withSuggestions: hasSuggestions });

  const isAwaitingMore = held?.withSuggestions === true && !hasSuggestions;
  useEffect(() => {
    if (isRegenerating || !held) return;
    const release = () => {
      if (!isPlacedByReader?.()) setHeld(null);
    };
    const timer = setInterval(release, isAwaitingMore ? SUGGESTIONS_MS : SETTLE_MS);
    return () => clearInterval(timer);
  }, [isRegenerating, held, isAwaitingMore, isPlacedByReader]);

  return held !== null;
}
