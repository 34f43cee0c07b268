import { useEffect, useState } from 'react';
import { useStorySuggestionsStore } from '@/screens/chat/replies/storySuggestionsStore';

/** By then the typing dots have left. */
const SETTLE_MS = 300;
/** The new answer's own suggestions come a moment after it, if they do. */
const SUGGESTIONS_MS = 2000;

/** Whether the room of an answer that is replaced, and of its suggestions, is held for the next ones. */
export function useHeldRoom(isRegenerating: boolean): boolean {
  const hasSuggestions = useStorySuggestionsStore(({ suggestions }) => suggestions.length > 0);
  const [held, setHeld] = useState<{ withSuggestions: boolean } | null>(null);
  if (isRegenerating && !held) setHeld({ withSuggestions: hasSuggestions });

  const isAwaitingMore = held?.withSuggestions === true && !hasSuggestions;
  useEffect(() => {
    if (isRegenerating || !held) return;
    const timer = setTimeout(() => setHeld(null), isAwaitingMore ? SUGGESTIONS_MS : SETTLE_MS);
    return () => clearTimeout(timer);
  }, [isRegenerating, held, isAwaitingMore]);

  return held !== null;
}
