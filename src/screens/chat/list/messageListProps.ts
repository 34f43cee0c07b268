/*
 * Declares what a chat screen hands to its message list. Data and flags come in as plain values,
 * and everything the list reports goes out through optional callbacks, so a screen passes just
 * what it uses. Values that change during an animation are shared values, and questions about the
 * present moment are functions, so neither needs a render to stay current.
 */
import type { RefObject } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { InvertedListHandle, VisibleRow } from '@/components/invertedList/invertedListTypes';
import type { LongPressHandler } from '@/components/messages/messageProps';
import type { ChatBot } from '@/services/chat/chatBot';
import type { ChatMessage } from '@/services/chat/chatMessage';
import type { ChatFlags } from '../messages/chatFlags';

export type MessageListRef = RefObject<InvertedListHandle | null>;

type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

export interface MessageListProps {
  /** Newest first. */
  messages: readonly ChatMessage[];
  flatListRef: MessageListRef;
  /**
   * The type steers layout, dots and times; the name is passed on to the rows.
   */
  bot: Pick<ChatBot, 'name' | 'bot_type'>;
  chatFlags: ChatFlags;

  /** The first page is loading. */
  isLoading?: boolean;
  /** An older page is loading. */
  showLoadingIndicator?: boolean;
  /**
   * Fades the dots of an older page; absent means fully visible.
   */
  loadingOpacity?: SharedValue<number>;
  handleLoadMore?: () => void;
  onVisibleRowsChange?: (rows: readonly VisibleRow[]) => void;

  isTyping?: boolean;
  /**
   * 'instant' removes the dots without a tween. A story's dots do not read it.
   */
  typingExitMode?: 'tween' | 'instant';
  onTypingLayout?: (event: LayoutChangeEvent) => void;

  handleScroll?: ScrollHandler;
  handleScrollBeginDrag?: () => void;
  handleScrollEndDrag?: ScrollHandler;
  handleMomentumScrollEnd?: ScrollHandler;
  isNearBottom?: () => boolean;
  leastOffset?: () => number;

  handleLongPressBotMessage?: LongPressHandler;
  handleVideoPress?: (url: string) => void;
  handleRetryVoiceMessage?: (messageId: string) => void;
  handleRetryLine?: (messageId: string) => void;
  handlePlayButtonPress?: () => void;
  onReadAloudPress?: (messageId: string) => void;
  synthesizingReadAloudId?: string | null;
  onRegeneratePress?: () => void;
  isRegenerating?: boolean;
  regeneratingIds?: ReadonlySet<string>;

  showKaraoke?: boolean;
  karaokeExitProgress?: SharedValue<number>;
  /** The steps of a staged opening. */
  onFirstTypingStart?: () => void;
  onFirstBotRevealed?: () => void;
  onAllRevealed?: () => void;
  /**
   * Has no effect unless the flags also carry a `playGuideDoc`.
   */
  showPlayGuideCard?: boolean;

  onSendMessage?: (text: string) => void;
  onSuggestionSelect?: (text: string) => void;
  onSuggestionEdit?: (text: string) => void;
  isLoadingInlineSuggestions?: boolean;

  /** A turn is read from its beginning, like a page. */
  readerScrollEnabled?: boolean;
  /**
   * Called with the id of the message as well, since rows of several turns can report.
   */
  onStoryRowHeight?: (messageId: string, height: number) => void;
  /** Unseen until a long opening has been scrolled to its top. */
  contentHidden?: boolean;
  onListHeight?: (height: number) => void;
  onContentHeight?: (height: number) => void;
  /**
   * While it returns true, reaching the oldest row does not call `handleLoadMore`.
   */
  isAnchorPositioning?: () => boolean;
}
