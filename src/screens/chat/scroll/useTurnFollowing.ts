import { useEffect, useRef } from 'react';
import type { TurnRow } from '../reader/turnAnchor';
import { useStoryReaderScroll } from '../reader/useStoryReaderScroll';
import { type FollowedList, scrollToNewest, untouchedFromNow } from './followedList';
import { followTyping } from './typingFollow';
import { useIOSChatTypingFollow } from './useIOSChatTypingFollow';
import { followUserTurn } from './userTurnFollow';
import { useSuggestionFollowScheduler } from './useSuggestionFollowScheduler';

export interface TurnFollowingInputs {
  messages: readonly TurnRow[];
  /** A turn is read from its beginning, and followed only when it began near the bottom. */
  readerScrollEnabled: boolean;
  isTyping: boolean;
  keyboardDismissOnMessageTurn: boolean;
  isLoadingInlineSuggestions: boolean;
}

/** Keeps the list with a new turn, the typing and new suggestions, unless the user reads elsewhere. */
export function useTurnFollowing(list: FollowedList, inputs: TurnFollowingInputs) {
  const { messages, readerScrollEnabled, isTyping, keyboardDismissOnMessageTurn } = inputs;
  const { restsNearBottom, isReadingBack } = list.tracker;
  const reader = useStoryReaderScroll(list, messages, readerScrollEnabled);
  const suggestions = useSuggestionFollowScheduler(list, reader, inputs.isLoadingInlineSuggestions);

  const newestUserRowId = messages[0]?.isUser ? messages[0].id : undefined;
  const handledRowId = useRef(newestUserRowId);
  const followsNextTurn = useRef(false);
  /** Present while the newest row is one that is being followed. */
  const isFollowedRowUntouched = useRef<(() => boolean) | null>(null);
  const stopFollowingRow = useRef(() => {});

  useEffect(() => {
    if (newestUserRowId === undefined || newestUserRowId === handledRowId.current) return;
    handledRowId.current = newestUserRowId;
    const follows = followsNextTurn.current || !readerScrollEnabled;
    followsNextTurn.current = false;
    reader.beginTurn(follows);
    stopFollowingRow.current();
    if (!follows) return;
    isFollowedRowUntouched.current = untouchedFromNow(list);
    stopFollowingRow.current = followUserTurn(list, reader, {
      readerScrollEnabled,
      keyboardDismissOnMessageTurn,
    });
    return () => {
      isFollowedRowUntouched.current = null;
    };
  }, [list, reader, newestUserRowId, readerScrollEnabled, keyboardDismissOnMessageTurn]);
  useEffect(() => () => stopFollowingRow.current(), []);

  useEffect(() => (isTyping ? followTyping(list, reader) : undefined), [list, reader, isTyping]);

  const onTypingLayout = useIOSChatTypingFollow(list, {
    isTyping,
    keyboardDismissOnMessageTurn,
    canFollow: () =>
      !reader.isTurnActive() &&
      reader.canFollowTurn() &&
      (isFollowedRowUntouched.current?.() || restsNearBottom()),
  });

  /** Whoever picks one of the choices sees the newest end, and wants to see what comes of it. */
  const beforeSend = (isChoice = false) => {
    suggestions.cancel();
    followsNextTurn.current = isChoice || !isReadingBack();
  };

  const beforeContinue = () => {
    if (!readerScrollEnabled || isReadingBack()) return;
    reader.beginTurn(true, true);
    scrollToNewest(list);
  };

  const beforeRegenerate = () => {
    if (!isReadingBack()) reader.beginTurn(true, true);
  };

  // Suggestions that came while the list was hidden found it at its end.
  const onAnchored = (offset: number) => {
    suggestions.cancel();
    list.tracker.markScrolledAway(offset);
  };

  return {
    onAnchored,
    beforeSend,
    beforeContinue,
    beforeRegenerate,
    onResponseLanded: reader.ensureTurnIntent,
    onTypingLayout,
    onStoryRowHeight: readerScrollEnabled ? reader.reportRowHeight : undefined,
    onContentHeight: suggestions.onContentHeight,
    onBulbEngage: suggestions.onBulbEngage,
    onPanelRequest: suggestions.onPanelRequest,
  };
}
