import type { StoryCard } from '@/screens/chat/replies/storySuggestionsStore';

/** Null is a placeholder. */
export type Slot = StoryCard | null;

/** What the group tells the list, which moves its rows accordingly. */
export interface ExitCallbacks {
  /** With a duration of 0 when the group begins to leave, with a height of 0 when it is removed. */
  onExitStart?: (height: number, duration: number) => void;
  onExitFinish?: (cancelled: boolean) => void;
  /** Surplus slots are about to be removed. */
  onPartialShrinkStart?: (duration: number) => void;
  onPartialShrinkCancel?: () => void;
  /** The group's height may be about to change; the page still shows the old one. */
  onBeforeResize?: () => void;
}

export interface ExitFlags {
  /** An exit is first reported and held, and after a pick the others sink away. */
  preserveSelectionExit?: boolean;
  /** The host has captured the picked one, which stays drawn. */
  preservePickedSource?: boolean;
  /** The emptied group is still on screen. */
  deferSelectionExit?: boolean;
  /** The rows take the group's room while it still fades. */
  yieldsRoom?: boolean;
}

export interface SuggestionsProps extends ExitCallbacks, ExitFlags {
  suggestions: readonly StoryCard[];
  selectedSuggestionId?: string | null;
  /** Placeholders stand in while there are no suggestions. */
  isLoading?: boolean;
  onSelect: (suggestion: StoryCard) => void;
}

/** What one card or row is told. */
export interface SlotProps {
  suggestion: Slot;
  index: number;
  total: number;
  isVisible: boolean;
  isSelected: boolean;
  isPicked: boolean;
  isSelectionExit: boolean;
  onSelect: (suggestion: StoryCard) => void;
}
