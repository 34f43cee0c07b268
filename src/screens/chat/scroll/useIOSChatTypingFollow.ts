import { useLayoutEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { useLatest } from '@/components/lifecycle/useLatest';
import { Frame } from '@/platform/lifecycle/Frame';
import {
  afterKeyboard,
  type FollowedList,
  isSuggestionExiting,
  scrollToNewest,
  untouchedFromNow,
} from './followedList';

interface TypingFollowInputs {
  isTyping: boolean;
  keyboardDismissOnMessageTurn: boolean;
  canFollow: () => boolean;
}

/**
 * On iOS a list that keeps its place leaves new dots below the fold. Gives the request to show them,
 * for when they are laid out: it acts once each time the bot types, and nowhere else at all.
 */
export function useIOSChatTypingFollow(list: FollowedList, inputs: TypingFollowInputs): () => void {
  const latest = useLatest(inputs);
  const armed = useRef<(() => void) | null>(null);

  useLayoutEffect(() => {
    if (Platform.OS !== 'ios' || !inputs.isTyping) return;
    const isUntouched = untouchedFromNow(list);
    const frame = new Frame();
    const follow = () => {
      if (!isSuggestionExiting() && isUntouched() && latest.current.canFollow()) {
        scrollToNewest(list);
      }
    };

    let stopWaiting = () => {};
    armed.current = () => {
      armed.current = null;
      if (isSuggestionExiting()) return;
      const { keyboardDismissOnMessageTurn } = latest.current;
      stopWaiting = afterKeyboard(keyboardDismissOnMessageTurn, () => frame.request(follow));
    };
    return () => {
      armed.current = null;
      stopWaiting();
      frame.cancel();
    };
  }, [list, inputs.isTyping, latest]);

  return () => armed.current?.();
}
