/*
 * Connects the suggestions store to one of two layouts and carries out what a tap asks for. A pick
 * is held in `pending` and commits either at once or when `onPrepareSelection` calls back, and a
 * store subscription drops it if its suggestion stops being current in between. Committing reports
 * the exit, sends the text and clears the store, in that order. An edit skips the waiting and
 * hands its text over directly.
 */
import { useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useLatest } from '@/components/lifecycle/useLatest';
import {
  type StoryCard,
  selectStorySuggestions,
  useStorySuggestionsStore,
} from '../replies/storySuggestionsStore';
import type { ExitCallbacks, ExitFlags } from './group/groupProps';
import {
  getSuggestionText,
  INLINE_SELECTION_DURATION,
  isCurrentSuggestionCapture,
  type PrepareSelection,
  type SuggestionCapture,
} from './pick';
import { StoryMessageSuggestions } from './StoryMessageSuggestions';
import { StorySuggestions } from './StorySuggestions';

const NONE: readonly StoryCard[] = [];
/**
 * Handlers read the store at the time they run, since a commit may come long after the render that
 * made it.
 */
const { getState: storeNow } = useStorySuggestionsStore;

export interface InlineSuggestionsPanelProps extends ExitCallbacks, ExitFlags {
  isStory: boolean;
  isMessageLayout: boolean;
  heading: string;
  isLoading?: boolean;
  onPrepareSelection?: PrepareSelection;
  /** The pick that waited for the host no longer holds. */
  onCancelSelection?: () => void;
  onSuggestionSelect?: (text: string) => void;
  /** Serves a pick when there is no `onSuggestionSelect`. */
  onSendMessage?: (text: string) => void;
  onSuggestionEdit?: (text: string) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** The stored suggestions below the newest message, and what a tap on one does. */
export function InlineSuggestionsPanel({
  isStory,
  isMessageLayout,
  heading,
  onPrepareSelection,
  onCancelSelection,
  onSuggestionSelect,
  onSendMessage,
  onSuggestionEdit,
  onLayout,
  ...group
}: InlineSuggestionsPanelProps) {
  const stored = useStorySuggestionsStore(selectStorySuggestions);
  const dismissed = useStorySuggestionsStore((store) => store.dismissed);
  const [selectedId, setSelectedId] = useState<string | null>(null);
  // A new set may have the ids of the last one.
  if (selectedId !== null && stored.length > 0) setSelectedId(null);

  /** The one pick that is under way. Once it commits, no suggestion is left to pick. */
  const pending = useRef<SuggestionCapture | null>(null);
  // A delayed commit thus calls the callbacks of the newest render, and the subscription below
  // need not be renewed when they change.
  const latest = useLatest({
    send: onSuggestionSelect ?? onSendMessage,
    onExitStart: group.onExitStart,
    onCancelSelection,
  });

  useEffect(
    () =>
      useStorySuggestionsStore.subscribe((store) => {
        // A commit empties `pending` before it clears the store, so its own clearing does not
        // count as a cancellation here.
        if (!pending.current || isCurrentSuggestionCapture(store, pending.current)) return;
        pending.current = null;
        latest.current.onCancelSelection?.();
      }),
    [latest],
  );

  const onSelect = (suggestion: StoryCard) => {
    const capture = { suggestion, anchorMessageId: storeNow().anchorMessageId };
    // A second tap is ignored while a pick waits, and so is a tap on a row that is still visible
    // but whose set has left the store.
    if (pending.current || !isCurrentSuggestionCapture(storeNow(), capture)) return;
    const release = () => {
      pending.current = null;
    };
    const commit = () => {
      release();
      // Checked again because the set may have changed during the wait. A second call also ends
      // here, as the first one cleared the store; false tells the caller that nothing was sent.
      if (!isCurrentSuggestionCapture(storeNow(), capture)) return false;
      latest.current.onExitStart?.(0, INLINE_SELECTION_DURATION);
      setSelectedId(suggestion.id);
      latest.current.send?.(getSuggestionText(suggestion));
      storeNow().clear();
      return true;
    };

    // This has to come before the commit, which may run at once and release the pick. Set
    // afterwards, `pending` would stay filled and block later taps.
    pending.current = capture;
    if (onPrepareSelection) onPrepareSelection(suggestion.id, commit, release);
    else commit();
  };

  const onEdit = (suggestion: StoryCard) => {
    onSuggestionEdit?.(getSuggestionText(suggestion));
    storeNow().clear();
  };

  // A dismissal hides the cards but leaves them stored. `NONE` is one shared array, so the list
  // keeps its identity between renders while dismissed.
  const shared = {
    ...group,
    suggestions: dismissed ? NONE : stored,
    selectedSuggestionId: selectedId,
    onSelect,
  };
  return (
    <View collapsable={false} onLayout={onLayout}>
      {isMessageLayout ? (
        <StoryMessageSuggestions
          {...shared}
          heading={heading}
          placeholderRowCount={isStory ? 3 : 2}
          onEdit={onEdit}
        />
      ) : (
        <StorySuggestions {...shared} />
      )}
    </View>
  );
}
