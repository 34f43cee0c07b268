/*
 * Gives the chat screen its callbacks for ratings, videos, scene dialogs, navigation, sharing and
 * the message field. They read the inputs through one shared ref at the moment of the call, so a
 * handler built on an early render still acts on the present bot, messages and setters. The
 * screen's state stays with the caller and is changed through the setters among the inputs.
 * hasTutorialVideo is the exception: it is computed from the current render's inputs, because the
 * view draws by it.
 */
import { useNavigation } from '@react-navigation/native';
import type { RefObject } from 'react';
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { useLatest } from '@/components/lifecycle/useLatest';
import { CHAT_STACK_SCREENS } from '@/config/routeNames';
import type { RootNavigation } from '@/navigation/routes';
import { saveRating, sendRating } from '@/screens/chat/actions/rating';
import { shareBot } from '@/screens/chat/actions/shareBot';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS, SCREEN_SLUGS } from '@/services/analytics/events';
import { emitToastEvent } from '@/services/appEvents';
import type { ChatBot } from '@/services/chat/chatBot';
import { useChatListStore } from '@/services/chat/chatListStore';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { pickSceneVideo } from './sceneVideo';

/**
 * A scene may be absent or have no id; the analytics events then carry undefined for it.
 */
type Scene = { id?: string | number } | null | undefined;

interface Inputs {
  bot: ChatBot | null | undefined;
  messages: readonly ChatMessage[];
  activeScene: Scene;
  requestedScene: Scene;
  /**
   * Decides here only whether logSceneModalViewed sends its event.
   */
  showSceneConfirmationModal: boolean;
  setShowSceneConfirmationModal(isShown: boolean): void;
  handleChangeScene(): void;
  setShowRatingModal(isShown: boolean): void;
  /** The name of the server's last request for a rating. */
  ratingEventNameRef: RefObject<string>;
  setShowFullScreenVideo(isShown: boolean): void;
  setSelectedVideoUrl(url: string): void;
  setDisableChatForScene(isDisabled: boolean): void;
  writeInField(text: string): void;
  tutorialVideoUrl: string | null | undefined;
}

/** What the chat screen's buttons and modals do. Each handler keeps its identity. */
export function useMessageScreenHandlers(inputs: Inputs) {
  const navigation = useNavigation<RootNavigation>();
  // Only the ref and the navigation go in. Passing a value out of inputs would tie the handlers to
  // one render and cost them their identity.
  const handlers = createHandlers(useLatest(inputs), navigation);
  return { ...handlers, hasTutorialVideo: Boolean(inputs.tutorialVideoUrl) };
}

function createHandlers(latest: RefObject<Inputs>, navigation: RootNavigation) {
  // The event name sits in a ref inside the ref, so it is the one in force when the user rates,
  // not when the handler was made.
  function ratingOf(rating: number, chips: readonly string[] = [], otherText?: string | null) {
    return { rating, chips, otherText, eventName: latest.current.ratingEventNameRef.current };
  }

  function sceneParams() {
    const { bot, activeScene } = latest.current;
    return { bot_id: bot?.id, scene_id: activeScene?.id };
  }

  // Hiding the sheet is not enough: a prompt left in the chat list store could raise it again.
  function handleRatingDismiss(): void {
    latest.current.setShowRatingModal(false);
    useChatListStore.getState().clearRatingPrompt();
  }

  function handleVideoPress(url: string): void {
    latest.current.setSelectedVideoUrl(url);
    latest.current.setShowFullScreenVideo(true);
  }

  // Undoes handleVideoPress and also lets the user write again if a scene had disabled the chat.
  // It serves as handleStartTalking too.
  function handleCloseFullScreenVideo(): void {
    latest.current.setShowFullScreenVideo(false);
    latest.current.setSelectedVideoUrl('');
    latest.current.setDisableChatForScene(false);
  }

  // Navigating keeps the chat beneath the profile, so going back returns to it; replacing takes
  // the chat's place in the stack. Without a bot nothing happens.
  function openBotProfile(how: 'navigate' | 'replace'): void {
    const { bot } = latest.current;
    if (!bot) return;
    const params = { bot, source: SCREEN_SLUGS.CHATLIST };
    if (how === 'replace') navigation.replace(CHAT_STACK_SCREENS.BOT_PROFILE, params);
    else navigation.navigate(CHAT_STACK_SCREENS.BOT_PROFILE, params);
  }

  const closeSceneModal = () => latest.current.setShowSceneConfirmationModal(false);
  const showToast = (message: string) => emitToastEvent({ message });

  return {
    // The sheet closes before the save starts, so the user does not wait for the request. The
    // parameters are typed from ratingOf, which keeps the two signatures in step.
    handleRatingSave(...given: Parameters<typeof ratingOf>): Promise<void> {
      handleRatingDismiss();
      return saveRating(latest.current.bot, ratingOf(...given));
    },
    handleRatingDismiss,
    // Sends what was given and leaves the sheet as it is; closing it is a separate call to
    // handleRatingDismiss.
    handleRatingDismissWithData(...given: Parameters<typeof ratingOf>): void {
      sendRating(latest.current.bot?.slug, ratingOf(...given));
    },

    handleVideoPress,
    handleCloseFullScreenVideo,
    handleStartTalking: handleCloseFullScreenVideo,
    // The event is tracked even when no message holds a scene video; in that case nothing opens.
    handlePlaySceneVideo(): void {
      trackEvent(ANALYTICS_EVENTS.SCENE_INTRO_PLAYED, sceneParams());
      const url = pickSceneVideo(latest.current.messages);
      if (url) handleVideoPress(url);
    },
    // Opens in the floating player's store, not in this screen's own full-screen state, so
    // handleCloseFullScreenVideo does not close it.
    handleOpenSharedVideoFullscreen(): void {
      const url = latest.current.tutorialVideoUrl;
      if (url) useFloatingVideoPlayerStore.getState().openFullscreen({ url, source: 'chat' });
    },

    // May be called while the modal is hidden; the event then stays unsent.
    logSceneModalViewed(): void {
      const { showSceneConfirmationModal, bot, activeScene, requestedScene } = latest.current;
      if (!showSceneConfirmationModal) return;
      trackEvent(ANALYTICS_EVENTS.SCENE_POPUP_VIEWED, {
        bot_id: bot?.id,
        active_scene_id: activeScene?.id,
        new_scene_id: requestedScene?.id,
      });
    },
    handleCloseSceneModal: closeSceneModal,
    handleSceneModalContinue: closeSceneModal,
    // The wrapper looks handleChangeScene up at each call. Handing out the function itself would
    // freeze the first render's version.
    handleSceneModalChangeScene: () => latest.current.handleChangeScene(),

    navigateToScenes: () => openBotProfile('navigate'),
    handleBotProfilePress: () => openBotProfile('navigate'),
    handleMessageItemBotProfilePress: () => openBotProfile('replace'),

    handleShareBot(): void {
      const { bot } = latest.current;
      if (!bot) return;
      trackEvent(ANALYTICS_EVENTS.CHAT_SCREEN_SHARE_CLICKED, sceneParams());
      shareBot(bot);
    },
    // Text of nothing but spaces is ignored, while other text is written as it came, with its
    // outer spaces.
    handleSuggestionEdit(text: string): void {
      if (text.trim()) latest.current.writeInField(text);
    },
    handleShowToast: showToast,
    handleMessageOptionsToast: showToast,
  };
}
