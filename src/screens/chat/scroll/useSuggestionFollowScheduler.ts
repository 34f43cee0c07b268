/*
 * Ties one SuggestionFollow to the suggestion store while the component is mounted: it hears when
 * suggestions become visible, lets go of the bulb once none are visible or loading, and is
 * cancelled on unmount.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { StoryReaderScroll } from '../reader/StoryReaderScroll';
import { useStorySuggestionsStore } from '../replies/storySuggestionsStore';
import type { FollowedList } from './followedList';
import { SuggestionFollow } from './SuggestionFollow';

export function useSuggestionFollowScheduler(
  list: FollowedList,
  reader: StoryReaderScroll,
  isLoadingInlineSuggestions: boolean,
): SuggestionFollow {
  const [follow] = useState(() => new SuggestionFollow(list, reader));
  // The store holds the suggestions of the chat in front.
  const isFocused = useIsFocused();
  const areVisible = useStorySuggestionsStore(
    ({ suggestions, dismissed }) => isFocused && suggestions.length > 0 && !dismissed,
  );
  // Starts with the first render's value, so suggestions already visible at mount do not count as
  // newly shown.
  const wereVisible = useRef(areVisible);

  // Before the list is painted with them: its rows then move once.
  useLayoutEffect(() => {
    if (areVisible && !wereVisible.current) follow.onSuggestionsShown();
    wereVisible.current = areVisible;
    // While loading, the bulb stays engaged for the suggestions still to come.
    if (!areVisible && !isLoadingInlineSuggestions) follow.releaseBulb();
  }, [follow, areVisible, isLoadingInlineSuggestions]);

  useEffect(() => () => follow.cancel(), [follow]);

  return follow;
}
