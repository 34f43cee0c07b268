import type { StoryReaderScroll } from '../reader/StoryReaderScroll';
import { type FollowedList, isSuggestionExiting, scrollToNewest } from './followedList';

/** When the dots have appeared, and when they have their full height. */
const ATTEMPTS_MS = [80, 500];

/** Shows the bot's typing to a user who is near the bottom. Returns the way to call it off. */
export function followTyping(list: FollowedList, reader: StoryReaderScroll): () => void {
  const { getScrollAwayVersion, restsNearBottom } = list.tracker;
  const showDots = () => (reader.isStory ? reader.showTurn() : scrollToNewest(list));
  const versionAtStart = getScrollAwayVersion();

  const follow = () => {
    if (reader.isTurnActive() || isSuggestionExiting()) return;
    const hasStayed = getScrollAwayVersion() === versionAtStart && restsNearBottom();
    if (hasStayed && reader.canFollowTurn()) showDots();
  };

  const timers = ATTEMPTS_MS.map((delay) => setTimeout(follow, delay));
  return () => timers.forEach(clearTimeout);
}
