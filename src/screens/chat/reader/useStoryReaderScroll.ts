/*
 * Keeps one `StoryReaderScroll` for the life of the component, passes it the current rows, and has
 * it follow the newest answer row whenever the suggestions store changes.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { useStorySuggestionsStore } from '../replies/storySuggestionsStore';
import type { FollowedList } from '../scroll/followedList';
import { StoryReaderScroll } from './StoryReaderScroll';
import type { TurnRow } from './turnAnchor';

export function useStoryReaderScroll(
  list: FollowedList,
  messages: readonly TurnRow[],
  isStory: boolean,
): StoryReaderScroll {
  // The constructor sees only the first `messages`; later ones arrive through `showRows`.
  const [reader] = useState(() => new StoryReaderScroll(list, messages));

  // Before the new rows report their heights.
  useLayoutEffect(() => reader.showRows(messages, isStory), [reader, messages, isStory]);

  // `reader` keeps its identity, so new messages do not run this cleanup, and the turn is released
  // only when the component goes.
  useEffect(() => {
    const unsubscribe = useStorySuggestionsStore.subscribe(() => reader.followNewestAnswerRow());
    return () => {
      unsubscribe();
      reader.releaseTurn();
    };
  }, [reader]);

  return reader;
}
