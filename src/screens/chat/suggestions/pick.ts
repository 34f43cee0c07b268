import type { StoryCard } from '../replies/storySuggestionsStore';

/** How long the exit of a pick takes. The list knows a pick by it. */
export const INLINE_SELECTION_DURATION = 220;

/** A tapped suggestion, and the message that its set answered then. */
export interface SuggestionCapture {
  suggestion: StoryCard;
  anchorMessageId: string | null;
}

/** Must end in one of the two. `commit` tells whether the pick still held. */
export type PrepareSelection = (id: string, commit: () => boolean, abort: () => void) => void;

/** What a pick sends and an edit puts into the composer. */
export function getSuggestionText({ title, body }: StoryCard): string {
  return body || title;
}

export function isCurrentSuggestionCapture(
  store: { suggestions: readonly StoryCard[]; anchorMessageId: string | null; dismissed: boolean },
  { suggestion, anchorMessageId }: SuggestionCapture,
): boolean {
  return (
    !store.dismissed &&
    store.anchorMessageId === anchorMessageId &&
    store.suggestions.includes(suggestion)
  );
}
