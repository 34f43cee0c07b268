import { Frame } from '@/platform/lifecycle/Frame';
import { Timer } from '@/platform/lifecycle/Timer';
import type { StoryReaderScroll } from '../reader/StoryReaderScroll';
import { afterInlineSuggestionExit } from '../replies/storySuggestionsStore';
import {
  afterKeyboard,
  type FollowedList,
  isSuggestionExiting,
  scrollToNewest,
  untouchedFromNow,
} from './followedList';

/** By then the new row has its height. */
const SECOND_SCROLL_MS = 200;

interface UserTurn {
  readerScrollEnabled: boolean;
  keyboardDismissOnMessageTurn: boolean;
}

/** Brings the user's new row into view. Returns the way to call it off. */
export function followUserTurn(
  list: FollowedList,
  reader: StoryReaderScroll,
  { readerScrollEnabled, keyboardDismissOnMessageTurn }: UserTurn,
): () => void {
  const isUntouched = untouchedFromNow(list);
  const wasExiting = isSuggestionExiting();
  const frame = new Frame();
  const secondScroll = new Timer();

  const scroll = () => {
    if (!readerScrollEnabled) {
      // The last answer may have stopped the way down, which would still count as under way.
      list.tracker.clearScrollTimeout();
      list.tracker.scrollToBottom(list.flatListRef);
      // An answer may have been quicker than the suggestions that were leaving.
      if (reader.holdsTurn()) reader.showTurn();
      return;
    }
    if (reader.isAnswered() || !isUntouched()) return;
    scrollToNewest(list);
    if (wasExiting) return;
    secondScroll.start(SECOND_SCROLL_MS, () => {
      if (!reader.isAnswered() && isUntouched()) scrollToNewest(list);
    });
  };

  let stopAwaitingExit = () => {};
  const stopAwaitingKeyboard = afterKeyboard(keyboardDismissOnMessageTurn, () => {
    stopAwaitingExit = afterInlineSuggestionExit(() => frame.request(scroll));
  });

  return () => {
    stopAwaitingKeyboard();
    stopAwaitingExit();
    frame.cancel();
    secondScroll.stop();
  };
}
