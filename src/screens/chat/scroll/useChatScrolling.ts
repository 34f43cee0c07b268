/*
 * Joins what moves a chat's message list: the tracker of its scroll state, the following of turns
 * and the reader's anchor for a long opening. The last two share one list object, made of the
 * list's ref and the tracker, so they work from the same scroll state. Height reports from the
 * list come in here and are passed on to the parts that need them. The button and the chip that
 * float over the list are derived from the same state.
 */
import { useFocusEffect } from '@react-navigation/native';
import { createRef, useEffect, useState } from 'react';
import type { InvertedListHandle } from '@/components/invertedList/invertedListTypes';
import { useMessageScreenScroll } from '@/components/scrollToBottom/useMessageScreenScroll';
import { isChallengerBot, isRolePlayBot, isStoryBot } from '@/services/chat/botTypes';
import { isLongOpening } from '../reader/opening';
import { useIntroReaderAnchor } from '../reader/useIntroReaderAnchor';
import type { ChatModel } from '../useChat';
import { useTurnFollowing } from './useTurnFollowing';

/** All that moves the message list, and the two controls that float over it. */
export function useChatScrolling(chat: ChatModel) {
  const { list: messages, seedGeneration } = chat.messages;
  const { chatFlags } = chat.flags;
  const { isTyping } = chat.typing;
  const { isLoading } = chat;
  const botType = chat.bot.bot_type;
  const readerScrollEnabled = isStoryBot(botType) || isRolePlayBot(botType);

  const { tracker, showScrollToBottom } = useMessageScreenScroll();
  // Built once and kept in state, so the ref and the object stay the same for as long as the chat
  // is mounted.
  const [list] = useState(() => ({ flatListRef: createRef<InvertedListHandle>(), tracker }));
  const { flatListRef } = list;
  // The function is returned, not called: it is the effect's cleanup and drops a pending scroll
  // when the screen loses focus.
  useFocusEffect(() => tracker.clearScrollTimeout);
  // The spinner has taken the list's place.
  useEffect(() => {
    if (isLoading) tracker.resetScroll();
  }, [isLoading, tracker]);

  const following = useTurnFollowing(list, {
    messages,
    readerScrollEnabled,
    isTyping,
    keyboardDismissOnMessageTurn: chat.input.keyboardDismissOnMessageTurn,
    isLoadingInlineSuggestions: chat.input.isLoadingInlineSuggestions,
  });
  const { onContentHeight: followSuggestions } = following;

  // All four must hold. While older messages remain to be loaded, the rows at hand may not reach
  // back to the opening, so its length cannot be judged.
  const isAnchored =
    !isLoading &&
    !isChallengerBot(botType) &&
    !chat.history.hasMore &&
    isLongOpening(messages, chatFlags);
  const anchor = useIntroReaderAnchor(list, {
    enabled: isAnchored,
    armToken: seedGeneration,
    onAnchored: following.onAnchored,
  });
  const { disarmChip, reportContentHeight, reportListHeight } = anchor;

  // At the bottom nothing is left to continue to. The chip is disarmed and not merely hidden, so
  // scrolling up again does not bring it back by itself.
  useEffect(() => {
    if (!showScrollToBottom) disarmChip();
  }, [showScrollToBottom, disarmChip]);
  useEffect(() => {
    if (isTyping) disarmChip();
  }, [isTyping, disarmChip]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for every new number of rows
  useEffect(() => disarmChip(), [messages.length, disarmChip]);

  const scrollToBottom = () => tracker.scrollToBottom(flatListRef);
  // The tracker is told that the reader now places the list before the scroll to the row begins.
  const showRow = (index: number) => {
    tracker.leaveToReader();
    flatListRef.current?.scrollToIndex({ index, animated: true, viewPosition: 0 });
  };
  const onContinueReadingPress = () => {
    disarmChip();
    scrollToBottom();
  };
  // The tracker takes the height first, because the anchor works with the same tracker.
  const onListHeight = (height: number) => {
    tracker.noteHeight(height);
    reportListHeight(height);
  };
  // The anchor hears of the new height before any follow-up that waits for the content to grow.
  const onContentHeight = (height: number) => {
    reportContentHeight(height);
    followSuggestions();
  };

  // The chip needs the flag, an armed anchor and a list away from its bottom. The content stays
  // hidden until the anchor reports it revealed.
  return {
    following,
    showScrollToBottom,
    scrollToBottom,
    isPlacedByReader: tracker.isPlacedByReader,
    showRow,
    showContinueReadingChip:
      chatFlags.showContinueReadingNudge && anchor.isChipArmed && showScrollToBottom,
    onContinueReadingPress,
    disarmChip,
    listProps: {
      flatListRef,
      readerScrollEnabled,
      contentHidden: !anchor.isRevealed,
      isAnchorPositioning: anchor.isPositioning,
      onListHeight,
      onContentHeight,
      onStoryRowHeight: following.onStoryRowHeight,
      onTypingLayout: following.onTypingLayout,
      handleScroll: tracker.handleScroll,
      handleScrollBeginDrag: tracker.handleScrollBeginDrag,
      handleScrollEndDrag: tracker.handleScrollEndDrag,
      handleMomentumScrollEnd: tracker.handleMomentumScrollEnd,
      isNearBottom: tracker.restsNearBottom,
      leastOffset: tracker.leastOffset,
    },
  };
}
