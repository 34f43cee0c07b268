import { create } from 'zustand';

export const CARD_LABELS = ['A', 'B', 'C'] as const;

export interface StoryCard {
  id: string;
  label: (typeof CARD_LABELS)[number];
  /** Empty on a card that was made from a plain reply. */
  title: string;
  body: string;
}

export interface Cards {
  suggestions: readonly StoryCard[];
  /** The message that the cards answer. */
  anchorMessageId: string | null;
  /** The user has put the cards away. */
  dismissed: boolean;
}

interface StorySuggestionsState extends Cards {
  /** The cards' exit animation is running. */
  isExiting: boolean;
  setSuggestions(anchorMessageId: string, suggestions: readonly StoryCard[]): void;
  clear(): void;
  setDismissed(dismissed: boolean): void;
  setExiting(isExiting: boolean): void;
  /** Forgets the cards of a user who leaves, and an exit that will never end. */
  reset(): void;
}

const NO_CARDS: Cards = { suggestions: [], anchorMessageId: null, dismissed: false };

/** The replies that the focused chat offers inside its message list. */
export const useStorySuggestionsStore = create<StorySuggestionsState>((set) => ({
  ...NO_CARDS,
  isExiting: false,
  setSuggestions: (anchorMessageId, suggestions) =>
    set({ anchorMessageId, suggestions, dismissed: false }),
  clear: () => set(NO_CARDS),
  setDismissed: (dismissed) => set({ dismissed }),
  setExiting: (isExiting) => set({ isExiting }),
  reset: () => set({ ...NO_CARDS, isExiting: false }),
}));

export const selectStorySuggestions = (state: StorySuggestionsState) => state.suggestions;

const { setSuggestions, clear } = useStorySuggestionsStore.getState();
const actions = { setSuggestions, clear };

/** For views that only change the cards. Always the same record, as a selector's result has to be. */
export const selectStorySuggestionsActions = () => actions;

/** Runs the action once no exit animation is running. Returns the function that calls it off. */
export function afterInlineSuggestionExit(action: () => void): () => void {
  if (!useStorySuggestionsStore.getState().isExiting) {
    action();
    return () => {};
  }
  const unsubscribe = useStorySuggestionsStore.subscribe(({ isExiting }) => {
    if (isExiting) return;
    unsubscribe();
    action();
  });
  return unsubscribe;
}
