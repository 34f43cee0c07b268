import { createStore } from 'zustand';
import { chatLogger } from '@/platform/diagnostics/logger';
import { showSystemToast } from '@/platform/feedback/systemToast';
import { vibrate } from '@/platform/feedback/vibration';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { listChat } from '@/screens/chat/exchange/announce';
import type { ChatHistory } from '@/screens/chat/history/ChatHistory';
import type { SceneChange } from '@/screens/chat/history/SceneChange';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS, SCREEN_SLUGS } from '@/services/analytics/events';
import { emitContinueChatRemovedEvent, emitToastEvent } from '@/services/appEvents';
import { chatApi } from '@/services/chat/chatApi';
import { useChatListStore } from '@/services/chat/chatListStore';
import { MODALITY_TYPES } from '@/services/chat/chatMessage';
import { buildLastMessage } from '@/services/chat/messagePreview';
import { isUnavailableConversationBody } from '@/services/chat/unavailableBot';
import { readWireMessages } from '@/services/chat/wireMessage';
import { ChatReport } from './ChatReport';

/** Where a bubble stands in the app's column. */
export interface MessagePosition {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface MessageOptions {
  showMessageOptionsModal: boolean;
  selectedMessageText: string;
  isSelectedMessageMarkdown: boolean;
  selectedMessageId: string | null;
  selectedMessagePosition: MessagePosition | null;
  selectedMessageFromBot: boolean;
  /** It shows the button that deletes its turn. */
  selectedMessageDeletable: boolean;
}

interface ModerationPartners {
  history: ChatHistory;
  scene: SceneChange;
  /** Keeps back the lines that have not left. Returns the function that lets them go after all. */
  holdLines(): () => void;
  /** Ends all that is under way or on offer in the conversation, without a word to the user. */
  abandonTurns(): void;
  /** The chat shows its opening again. */
  onRestarted(): void;
}

const NO_SELECTION: MessageOptions = {
  showMessageOptionsModal: false,
  selectedMessageText: '',
  isSelectedMessageMarkdown: false,
  selectedMessageId: null,
  selectedMessagePosition: null,
  selectedMessageFromBot: false,
  selectedMessageDeletable: false,
};

const LONG_PRESS_VIBRATION_MS = 20;

/** The options of a message, and the two ways to be rid of a chat: replaying it and deleting it. */
export class ChatModeration {
  readonly report: ChatReport;
  readonly store = createStore(() => ({
    ...NO_SELECTION,
    showClearChatConfirmationModal: false,
    showDeleteConfirmationModal: false,
  }));

  constructor(
    private readonly chat: ChatContext,
    private readonly partners: ModerationPartners,
  ) {
    this.report = new ChatReport(chat);
  }

  readonly handleLongPressBotMessage = (
    text?: string,
    position?: MessagePosition | null,
    fromBot = false,
    messageId?: string,
    deletable = false,
  ): void => {
    vibrate(LONG_PRESS_VIBRATION_MS);
    const pressed = this.chat.messages.find(({ id }) => id === messageId);
    this.store.setState({
      showMessageOptionsModal: true,
      selectedMessageText: text ?? '',
      isSelectedMessageMarkdown: pressed?.modality === MODALITY_TYPES.markdown,
      selectedMessageId: messageId || null,
      selectedMessagePosition: position ?? null,
      selectedMessageFromBot: fromBot,
      selectedMessageDeletable: deletable,
    });
  };

  readonly handleCloseMessageOptionsModal = (): void => this.store.setState(NO_SELECTION);

  readonly handleMessageOptionsReport = (text: string, messageId: string | null): void => {
    this.store.setState({ showMessageOptionsModal: false });
    this.report.openReportFromMessage(text, messageId);
  };

  readonly setShowClearChatConfirmationModal = (isShown: boolean): void => {
    this.store.setState({ showClearChatConfirmationModal: isShown });
  };

  readonly setShowDeleteConfirmationModal = (isShown: boolean): void => {
    this.store.setState({ showDeleteConfirmationModal: isShown });
  };

  readonly handleClearChat = (): void => this.setShowClearChatConfirmationModal(true);

  readonly handleDeleteChat = (): void => this.setShowDeleteConfirmationModal(true);

  /** Tells whether the chat was cleared. Until the server has done so, nothing is given up. */
  readonly handleConfirmClearChat = async (): Promise<boolean> => {
    const { chat, partners } = this;
    trackEvent(ANALYTICS_EVENTS.CLEAR_CHAT_ITEM_CLICKED, {
      bot_id: chat.botId,
      scene_id: partners.scene.store.getState().activeScene?.id,
    });
    this.setShowClearChatConfirmationModal(false);
    chat.store.setState({ isReloading: true });
    const letLinesGo = partners.holdLines();
    try {
      await chatApi.clearChat(chat.slug);
      chat.account.assertCurrent();
    } catch (error) {
      chatLogger.error('Error clearing chat:', error);
      chat.store.setState({ isReloading: false });
      if (!chat.account.isCurrent()) return false;
      letLinesGo();
      emitToastEvent({ message: 'Failed to clear chat' });
      return false;
    }
    await this.startOver();
    if (chat.account.isCurrent()) emitToastEvent({ message: 'Chat cleared successfully' });
    return true;
  };

  /** Leaves the chat whatever the outcome, unless the user has left it first. */
  async confirmDeleteChat(handleBack: () => void): Promise<void> {
    const { chat } = this;
    const source = SCREEN_SLUGS.CHAT;
    trackEvent(ANALYTICS_EVENTS.DELETE_CHAT_ITEM_CLICKED, { bot_id: chat.botId, source });
    this.setShowDeleteConfirmationModal(false);
    // Lines that still wait would leave as the screen closes, and bring the chat back.
    this.partners.abandonTurns();
    try {
      if (chat.slug) await this.deleteChat();
    } catch (error) {
      chatLogger.error('Failed to delete chat:', error);
      if (chat.account.isCurrent()) showSystemToast('Failed to delete chat');
    }
    if (chat.isOpen) handleBack();
  }

  /** An opening that fails to load is the first page of any chat, which comes by itself. */
  private async startOver(): Promise<void> {
    const { chat, partners } = this;
    const { history } = partners;
    chat.setMessages([]);
    history.paging.reset();
    partners.abandonTurns();
    try {
      await this.showOpening();
    } catch (error) {
      chatLogger.error('Error loading the opening:', error);
      if (!chat.isOpen) return;
      history.resetInitialization();
      void history.initializeChat();
    } finally {
      chat.store.setState({ isReloading: false });
    }
  }

  private async showOpening(): Promise<void> {
    const { chat } = this;
    const { history, onRestarted } = this.partners;
    const page = await history.fetchChatHistory(1);
    chat.account.assertCurrent();

    const newest = readWireMessages(page.messages).at(-1);
    if (newest && !isUnavailableConversationBody(page)) {
      listChat(chat, { last_message: buildLastMessage(newest), last_updated: newest.timestamp });
    }
    if (!chat.isOpen) return;
    history.reseed(page);
    onRestarted();
  }

  private async deleteChat(): Promise<void> {
    const { slug, account } = this.chat;
    await chatApi.clearChat(slug, true);
    if (!account.isCurrent()) return;
    useChatListStore.getState().removeChat(slug);
    emitContinueChatRemovedEvent({ botSlug: slug });
  }
}
