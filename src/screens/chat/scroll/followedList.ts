import type { ScrollTracker } from '@/components/scrollToBottom/ScrollTracker';
import { keyboard } from '@/platform/input/keyboard';
import type { MessageListRef } from '../list/messageListProps';
import { useStorySuggestionsStore } from '../replies/storySuggestionsStore';

/** What every follower works with: the list, and what the user has done to it. */
export interface FollowedList {
  flatListRef: MessageListRef;
  tracker: ScrollTracker;
}

export function scrollToNewest({ flatListRef, tracker }: FollowedList, animated = true): void {
  tracker.takeBack();
  flatListRef.current?.scrollToOffset({ offset: 0, animated });
}

/** Gives the question whether the user has left the list alone since now. */
export function untouchedFromNow({ tracker }: FollowedList): () => boolean {
  const version = tracker.getUserScrollGestureVersion();
  return () => tracker.getUserScrollGestureVersion() === version;
}

/** While a picked suggestion leaves, the list holds its own place. */
export function isSuggestionExiting(): boolean {
  return useStorySuggestionsStore.getState().isExiting;
}

/** Runs the action when a keyboard that is being dismissed has gone. Returns the way to call it off. */
export function afterKeyboard(isBeingDismissed: boolean, action: () => void): () => void {
  if (!isBeingDismissed || !keyboard.isVisible()) {
    action();
    return () => {};
  }
  const stop = keyboard.addListener('keyboardDidHide', () => {
    stop();
    action();
  });
  return stop;
}
