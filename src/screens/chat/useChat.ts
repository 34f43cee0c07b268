/*
 * Ties a conversation object to the life of a screen and turns its stores into one model to draw
 * from. The conversation is chosen first, by slug; everything after it reads that object's stores
 * or passes on its methods. State flows one way: a method changes a store, the subscription
 * redraws the screen, and the groups are derived anew. The draft is handed on as an object without
 * being subscribed to here, so typing does not redraw the screen.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useLatest } from '@/components/lifecycle/useLatest';
import { useOwedWhileShown } from '@/components/scrolling/useOwedPage';
import type { RouteBot } from '@/navigation/routes';
import { useServerDate } from '@/platform/lifecycle/clock';
import { resolveShouldShowTimestamp } from '@/services/chat/botTypes';
import {
  useDeleteTurnGroup,
  useModerationGroup,
  useReadAloudGroup,
  useVoiceGroup,
} from './actions/useActionGroups';
import { Conversation } from './Conversation';
import { leaveChat } from './leaveChat';
import {
  isInlineLayout,
  resolveKeyboardDismissOnMessageTurn,
  resolveReplyLayout,
} from './messages/chatFlags';
import { decorateMessages } from './messages/decorateMessages';
import { isSmartReplyMode } from './replies/ChatSuggestions';

/** All that the chat screen draws and calls, grouped by concern. */
export type ChatModel = ReturnType<typeof useChat>;

interface ChatOptions {
  /** Called just before a frame's first row shows; `completed` when its answer ends with it. */
  onResponseLanded?: (completed: boolean) => void;
}

/**
 * One shared array, so that the inline layout hands out the same empty list on each render; a
 * literal in its place would look like a change to whoever compares by identity.
 */
const NO_SUGGESTIONS: readonly string[] = [];

/** Gives a screen its conversation. The composer's text is not in the result: see `useDraftText`. */
export function useChat(route: { params: { bot: RouteBot } }, options: ChatOptions = {}) {
  const conversation = useConversation(route.params.bot, options);
  const { chat, history, scene, exchange, input, regenerate, challenge } = conversation;
  const navigation = useNavigation();
  const handleBack = () => leaveChat(navigation);

  // Without a selector, a change to any field of these stores redraws the screen. A store that
  // changes with each keystroke does not belong here.
  const state = useStore(chat.store);
  const screen = useStore(conversation.screen);
  const paging = useStore(history.paging.store);
  const sceneState = useStore(scene.store);
  useOwedWhileShown(history.paging.owed);

  // Several values below are hook calls made while the object is built. They must run on each
  // render and in the same order, so no early return or condition may come before them. In the
  // groups that spread a store's state, the keys written after the spread win over keys of the
  // same name in the state.
  return {
    bot: state.bot,
    setBot: chat.setBot,
    isLoading: state.isInitializing || state.isReloading,
    initialFetchError: state.initialFetchError,
    unavailableDoc: state.unavailableDoc,
    karaokeAudioData: state.karaokeAudioData,
    chatTutorialVideoUrl: state.chatTutorialVideoUrl,
    toast: {
      showToast: screen.showToast,
      toastMessage: screen.toastMessage,
      setShowToast: screen.setShowToast,
      setToastMessage: screen.setToastMessage,
    },
    menu: { showMenu: screen.showMenu, setShowMenu: screen.setShowMenu },
    messages: {
      list: useDecoratedList(conversation),
      setMessages: chat.setMessages,
      seedGeneration: state.seedGeneration,
      showLoadingIndicator: paging.isLoadingMore,
      batchStartIndex: paging.batchStartIndex,
    },
    input: useInputGroup(conversation),
    typing: useStore(conversation.typing.store),
    flags: {
      ...sceneState,
      chatFlags: state.chatFlags,
      setShowSceneConfirmationModal: scene.setShowSceneConfirmationModal,
      handleChangeScene: scene.handleChangeScene,
      disableChatForScene: screen.disableChatForScene,
      setDisableChatForScene: screen.setDisableChatForScene,
    },
    history: {
      isLoadingMore: paging.isLoadingMore,
      hasMore: paging.hasMore,
      handleLoadMore: history.paging.handleLoadMore,
      noteVisibleRows: history.paging.noteVisibleRows,
      fetchChatHistory: history.fetchChatHistory,
      initializeChat: history.initializeChat,
      tryAgain: history.tryAgain,
    },
    socket: { handlePlayButtonPress: exchange.handlePlayButtonPress },
    regenerate: {
      ...useStore(regenerate.store),
      onRegeneratePress: regenerate.onRegeneratePress,
      resetRegenState: regenerate.resetRegenState,
    },
    deleteTurn: useDeleteTurnGroup(conversation),
    readAloud: useReadAloudGroup(conversation),
    voice: useVoiceGroup(conversation),
    moderation: useModerationGroup(conversation, handleBack),
    navigation: { handleBack },
    challenge: {
      ...useStore(challenge.store),
      handleGiveUp: challenge.handleGiveUp,
      dismissWin: challenge.dismissWin,
      dismissFail: challenge.dismissFail,
    },
    cleanup: { forceSendPendingMessages: input.forceSendPendingMessages },
  };
}

/** One conversation for each slug, open while the screen stands and focused when the screen is. */
function useConversation(bot: RouteBot, { onResponseLanded }: ChatOptions): Conversation {
  // The initializer is a function so that a conversation is built once, not on each render and
  // then thrown away.
  const [conversation, setConversation] = useState(() => new Conversation(bot));
  // Setting state during render makes React run the component again before it commits, so a screen
  // going from 'meera' to 'pip' never shows the old chat under the new slug. The new conversation
  // must report the slug it was given, or this would repeat without end. A changed `bot` with the
  // same slug keeps the conversation.
  if (conversation.chat.slug !== bot.slug) setConversation(new Conversation(bot));
  const { chat } = conversation;
  // Holds the newest callback in a ref, so a caller may pass a new function on each render without
  // causing a new subscription.
  const onLanded = useLatest(onResponseLanded);

  // What the subscription returns serves as the effect's cleanup. Effects run in the order they
  // are written, so the listener is in place before the chat opens below.
  useEffect(
    () => conversation.onResponseLanded((completed) => onLanded.current?.(completed)),
    [conversation, onLanded],
  );
  // Depends on the chat alone: when the slug changes, React closes the old chat before it opens
  // the new one.
  useEffect(() => {
    chat.open();
    return () => chat.close();
  }, [chat]);
  // Focus is apart from being open: a screen covered by another in the stack stays mounted, so its
  // chat stays open but is blurred.
  useFocusEffect(() => {
    chat.focus();
    return () => chat.blur();
  });
  return conversation;
}

function useDecoratedList({ chat }: Conversation) {
  const messages = useStore(chat.store, (state) => state.messages);
  const computeTimestamps = useStore(chat.store, ({ chatFlags, bot }) =>
    resolveShouldShowTimestamp(chatFlags.showTimestamp, bot.bot_type),
  );
  // The decorated list is derived while rendering and is not written back to the store. The day
  // comes from the server's date, not straight from the device's clock.
  return decorateMessages(messages, { computeTimestamps, today: useServerDate() });
}

function useInputGroup({ chat, input, suggestions, cycles }: Conversation) {
  const flags = useStore(chat.store, (state) => state.chatFlags);
  const botType = useStore(chat.store, (state) => state.bot.bot_type);
  const { messageSuggestions, isLoadingSuggestions, haveFailed, smartReplyPicks } = useStore(
    suggestions.store,
  );
  const { isResponseGenerating } = useStore(cycles.store);
  // Both the flag and the bot's type decide the layout, so a change of either can move the
  // suggestions in or out of the list.
  const isInline = isInlineLayout(resolveReplyLayout(flags.replyGenerationLayout, botType));
  const isAutoReplyLimitActive = flags.initialSmartReplyLimit > 0;

  // Inline suggestions are withheld from this group, and their loading is told under a name of its
  // own. While loading inline with a limit of 0, only `isLoadingInlineSuggestions` is true; with a
  // limit of 5, only `isGeneratingReplyWithLimit` is. Outside the inline layout,
  // `isLoadingSuggestions` is true in both cases, and a limit of 5 adds
  // `isGeneratingReplyWithLimit`.
  return {
    draft: input.draft,
    onChange: input.handleInputChange,
    onSend: input.handleSend,
    onRetry: input.handleRetry,
    onSuggestionSelect: input.handleSuggestionSelect,
    fetchSuggestions: suggestions.fetchSuggestions,
    resetSuggestions: suggestions.resetSuggestions,
    noteOpeningTold: suggestions.noteOpeningTold,
    isSmartReplyMode: isSmartReplyMode(flags, smartReplyPicks),
    haveSuggestionsFailed: haveFailed,
    isFirstSmartReply: flags.botNMessage === 0 && smartReplyPicks === 0,
    areSuggestionsInline: isInline,
    suggestions: isInline ? NO_SUGGESTIONS : messageSuggestions,
    isLoadingSuggestions: !isInline && isLoadingSuggestions,
    isLoadingInlineSuggestions: isInline && !isAutoReplyLimitActive && isLoadingSuggestions,
    isGeneratingReplyWithLimit: isAutoReplyLimitActive && isLoadingSuggestions,
    keyboardDismissOnMessageTurn: resolveKeyboardDismissOnMessageTurn(
      flags.keyboardDismissOnMessageTurn,
      botType,
    ),
    isResponseGenerating,
  };
}
