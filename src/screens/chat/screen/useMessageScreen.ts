/*
 * Assembles the model that a chat screen draws from. It loads the conversation with its scrolling,
 * then feeds parts of that one chat object to the hooks for exits, play guide, turns, rating,
 * karaoke, challenge and video. The order follows the data: the turns need the play guide's hide,
 * the handlers need the rating's setter and ref, and the back handler needs the handlers and the
 * karaoke. An unavailable bot changes the flags, the exits, the rating and the preview mark. The
 * full-screen video state lives here because the handlers write it, while the back handler and the
 * track control read it.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useIsScreenShown } from '@/components/dialogs/useLayer';
import { CHAT_STACK_SCREENS } from '@/config/routeNames';
import type { MessageParams } from '@/navigation/routes';
import { useMessageScreenBackHandler } from '@/navigation/useMessageScreenBackHandler';
import { useScreenRecording } from '@/services/analytics/screenRecording';
import { useTrackGivesWay } from '@/services/audio/useTrackGivesWay';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { useChallengeControls } from '../challenge/useChallengeControls';
import { useChallengeIntro } from '../challenge/useChallengeIntro';
import { DEFAULT_CHAT_PLACEHOLDER } from '../composer/barRules';
import { useKaraoke } from '../karaoke/useKaraoke';
import type { ChatFlags } from '../messages/chatFlags';
import { useChatScrolling } from '../scroll/useChatScrolling';
import { useChat } from '../useChat';
import { useChatExits } from './useChatExits';
import { useIsAtRest } from './useIsAtRest';
import { useMessageScreenHandlers } from './useMessageScreenHandlers';
import { usePlayGuideCard } from './usePlayGuideCard';
import { useRatingPrompt } from './useRatingPrompt';
import { useTurnActions } from './useTurnActions';

/** All that the header, the body and the overlays of a chat draw and call. */
export type MessageScreenModel = ReturnType<typeof useMessageScreen>;

/** The conversation, and around it what only its screen needs. */
export function useMessageScreen(route: { params: MessageParams }) {
  const { params } = route;
  const { chat, scrolling } = useScrolledChat(route);
  const { bot, isLoading } = chat;
  const messages = chat.messages.list;
  const isBotUnavailable = chat.unavailableDoc !== null;
  // The play guide and the returned model go by these adjusted flags; chat.flags itself stays as
  // it was.
  const chatFlags = effectiveFlags(chat.flags.chatFlags, isBotUnavailable);
  const { userConfig } = useUserConfigQuery();
  useScreenRecording({ screenName: CHAT_STACK_SCREENS.MESSAGE });

  const { handleBack, goHome } = useChatExits(isBotUnavailable, chat.navigation.handleBack);
  const playGuide = usePlayGuideCard(chatFlags, messages);
  const inputRef = useRef<TextInput>(null);
  const turns = useTurnActions(chat, scrolling, playGuide.hide, inputRef);
  // chat.input supplies the draft and the generating flag, so the sheet stays back until the field
  // has been empty and the answer complete for 2000 ms.
  const rating = useRatingPrompt(bot.id, !isBotUnavailable, useIsAtRest(chat.input));
  const karaoke = useKaraoke({
    opensAtOnce: params.showKaraoke === true,
    audio: chat.karaokeAudioData,
    isLoading,
    setShowMenu: chat.menu.setShowMenu,
  });

  const { isActive, challengeStatus } = chat.challenge;
  const challengeIntro = useChallengeIntro({ isActive, challengeStatus, isLoading, messages });
  // A restart gets playGuide.reset, which clears both of the card's flags, so the card can show
  // again for the new opening.
  const challenge = useChallengeControls({
    bot,
    challenge: chat.challenge,
    clearChat: chat.moderation.handleConfirmClearChat,
    onRestart: playGuide.reset,
    goHome,
  });

  const [showFullScreenVideo, setShowFullScreenVideo] = useState(false);
  const [selectedVideoUrl, setSelectedVideoUrl] = useState('');
  // The hook has to stand first in this condition. Behind the && it would be skipped whenever
  // neither video nor karaoke shows, and the order of hooks would change between renders.
  useTrackGivesWay(useIsScreenShown() && (showFullScreenVideo || karaoke.showKaraoke));
  // The flags are spread first, so an entry named below wins over a flag of the same name. For the
  // tutorial, the chat's own URL comes first and the user config's is used only when that is null
  // or undefined.
  const handlers = useMessageScreenHandlers({
    ...chat.flags,
    bot,
    messages,
    setShowRatingModal: rating.setShowRatingModal,
    ratingEventNameRef: rating.ratingEventNameRef,
    setShowFullScreenVideo,
    setSelectedVideoUrl,
    // Goes through onChange, so the draft takes the text as it would take typing. Without a
    // mounted field the text is still written and just the focus is left out.
    writeInField(text) {
      chat.input.onChange(text);
      inputRef.current?.focus();
    },
    tutorialVideoUrl: chat.chatTutorialVideoUrl ?? userConfig?.tutorial_video_url,
  });

  // The view that shows the suggestions reports in through the returned setter; the value itself
  // is read here by the back handler.
  const [areSuggestionsVisible, setAreSuggestionsVisible] = useState(false);
  const [shouldCloseSuggestions, setShouldCloseSuggestions] = useState(0);
  useMessageScreenBackHandler({
    handleBack,
    showFullScreenVideo,
    handleCloseFullScreenVideo: handlers.handleCloseFullScreenVideo,
    areSuggestionsVisible,
    isSmartReplyMode: chat.input.isSmartReplyMode,
    setShouldCloseSuggestions,
    isKaraokeTileDismissibleOnBack: karaoke.animatedExitOnBack,
    dismissKaraokeFromTile: karaoke.requestExit,
  });

  return {
    chat,
    chatFlags,
    inputRef,
    userConfig,
    isBotUnavailable,
    isPreview: !isBotUnavailable && (params.preview === true || bot.bot_status === 'draft'),
    handleBack,
    goHome,
    handlers,
    turns,
    scrolling,
    playGuide,
    karaoke,
    challenge,
    challengeIntro,
    showRatingModal: rating.showRatingModal,
    showFullScreenVideo,
    selectedVideoUrl,
    shouldCloseSuggestions,
    setAreSuggestionsVisible,
  };
}

/** The scrolling goes by the conversation, which in turn tells it of every answer that lands. */
function useScrolledChat(route: { params: MessageParams }) {
  // Breaks a circle: useChat wants its callback before the scrolling exists, and the scrolling is
  // built from the chat. The ref is empty until the first commit, and an answer that landed before
  // then would be passed over by the optional call.
  const onLanded = useRef<(completed: boolean) => void>(null);
  const chat = useChat(route, { onResponseLanded: (completed) => onLanded.current?.(completed) });
  const scrolling = useChatScrolling(chat);
  // Without a dependency list the ref is filled again after each render, so it holds the current
  // callback, and React empties it on unmount.
  useImperativeHandle(onLanded, () => scrolling.following.onResponseLanded);
  return { chat, scrolling };
}

/** Nobody writes to an unavailable bot, whose field shows the usual placeholder. */
function effectiveFlags(chatFlags: ChatFlags, isBotUnavailable: boolean): ChatFlags {
  // An available bot gets the same object back, so its identity is kept; otherwise a copy is
  // changed and the shared flags are left alone.
  return isBotUnavailable
    ? { ...chatFlags, disableInput: true, placeholderText: DEFAULT_CHAT_PLACEHOLDER }
    : chatFlags;
}
