/*
 * Carries a conversation over to another scene and holds the state that goes with it. The scene to
 * move to has to be in `requestedScene` before `handleChangeScene` runs, which takes it from the
 * store, reports the change, tells the server, gives the bot the new scene and has the history
 * start over.
 */
import { createStore } from 'zustand';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { apiService } from '@/services/api/apiService';
import type { MessageAsset } from '@/services/chat/chatMessage';
import { isUnavailableConversationBody } from '@/services/chat/unavailableBot';
import type { ChatHistory } from './ChatHistory';

export interface ChatScene {
  id: string | number;
  title?: string;
  description?: string;
  assets?: readonly MessageAsset[];
}

interface SceneState {
  activeScene: ChatScene | null;
  requestedScene: ChatScene | null;
  /** On until the conversation has been loaded again. */
  isChangingScene: boolean;
  showSceneConfirmationModal: boolean;
}

/** Moves a conversation to another scene of its bot. */
export class SceneChange {
  readonly store = createStore<SceneState>(() => ({
    activeScene: null,
    requestedScene: null,
    isChangingScene: false,
    showSceneConfirmationModal: false,
  }));

  constructor(
    private readonly chat: ChatContext,
    private readonly history: ChatHistory,
  ) {}

  readonly setActiveScene = (activeScene: ChatScene | null) => this.store.setState({ activeScene });

  readonly setRequestedScene = (requestedScene: ChatScene | null) =>
    this.store.setState({ requestedScene });

  readonly setShowSceneConfirmationModal = (showSceneConfirmationModal: boolean) =>
    this.store.setState({ showSceneConfirmationModal });

  /** Rejects when the server refuses; the confirmation then stays. */
  readonly handleChangeScene = async (): Promise<void> => {
    const { activeScene, requestedScene } = this.store.getState();
    trackEvent(ANALYTICS_EVENTS.SCENE_CHANGED, {
      bot_id: this.chat.botId,
      active_scene_id: activeScene?.id,
      new_scene_id: requestedScene?.id,
    });
    // With no scene requested, the event above is still tracked and the modal still closes, but
    // the server is not asked.
    if (requestedScene) await this.moveTo(requestedScene);
    this.setShowSceneConfirmationModal(false);
  };

  private async moveTo({ id, assets, title }: ChatScene): Promise<void> {
    this.store.setState({ isChangingScene: true });
    try {
      const reply = await apiService.updateNewScene(this.chat.slug, id);
      // The chat may have been closed during the request; its bot and history are then left as
      // they were, while `finally` still runs.
      if (!this.chat.isOpen) return;
      if (!isUnavailableConversationBody(reply)) {
        // `PageSource` builds its requests and cache keys from `chat.bot.sceneId`, so the bot
        // changes before the history is loaded again.
        this.chat.setBot((bot) => ({ ...bot, sceneId: id, assets, title }));
      }
      this.history.resetInitialization();
      await this.history.initializeChat();
    } finally {
      // Also reached by the early return and by a rejection, so the flag cannot stay on.
      this.store.setState({ isChangingScene: false });
    }
  }
}
