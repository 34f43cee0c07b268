import { useStorySuggestionsStore } from '@/screens/chat/replies/storySuggestionsStore';
import type { SuggestedReplies } from '../chatInputProps';

/** The suggestions in the message list, which the bulb fetches, puts away and brings back. */
export function useInlineReplies({ areInline, onRequest, onFetch }: SuggestedReplies) {
  const hasCards = useStorySuggestionsStore(({ suggestions }) => suggestions.length > 0);
  const dismissed = useStorySuggestionsStore((cards) => cards.dismissed);
  const setDismissed = useStorySuggestionsStore((cards) => cards.setDismissed);
  const areShown = hasCards && !dismissed;

  const toggle = () => {
    if (!areShown) onRequest?.();
    if (hasCards) setDismissed(!dismissed);
    else onFetch();
  };
  return { areShown: areInline && areShown, toggle };
}
