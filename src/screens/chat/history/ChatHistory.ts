import { chatLogger } from '@/platform/diagnostics/logger';
import { Timer } from '@/platform/lifecycle/Timer';
import type { ChatContext } from '@/screens/chat/ChatContext';
import type { ChallengeMode } from '@/screens/chat/challenge/ChallengeMode';
import { idsOf } from '@/screens/chat/messages/turns';
import { withScoreDelta } from '@/screens/chat/messages/userRowChanges';
import { API_GENERIC_ERROR_MESSAGE, ApiError } from '@/services/api/ApiError';
import type { ChatBot } from '@/services/chat/chatBot';
import { listedSlugOf, useChatListStore } from '@/services/chat/chatListStore';
import type { ChatMessage } from '@/services/chat/chatMessage';
import {
  BOT_UNAVAILABLE_ERROR_CODE,
  BOT_UNAVAILABLE_FALLBACK_DOC,
  extractUnavailableBot,
  isUnavailableConversationBody,
  parseBotUnavailableDoc,
} from '@/services/chat/unavailableBot';
import { socketClient } from '@/services/socket/socketClient';
import { optionalText } from '@/values/text';
import { ChatPaging } from './ChatPaging';
import {
  botOf,
  type ConversationPage,
  flagsOf,
  karaokeAudioOf,
  openingRowsOf,
  reportOptionsOf,
  rowsOf,
} from './conversationPage';
import { type ChatOrigin, PageSource } from './PageSource';
import { replaceRows, type Stretch } from './pageJoins';

/** Each attempt has pauses of its own, which grow. */
const RETRY_MS = 2000;

/** What was read of the history, and how things stood when it was asked for. */
export interface HistoryLook extends Stretch {
  at: number;
  connectionId: string | null;
}

/** Loads the first page of a conversation and turns it into all that the chat starts with. */
export class ChatHistory {
  readonly paging: ChatPaging;
  private readonly pages: PageSource;
  private isInitialized = false;
  private isAsking = false;
  private readonly retry = new Timer();
  /** Grows with every attempt and reset; the answer to an older one is dropped. */
  private requestEpoch = 0;
  /** Grows when the conversation is loaded anew after it was cleared. */
  private restarts = 0;
  /** How often rows were deleted: a page that was asked for before still has them. */
  deletions = 0;
  private rowsWhenAsked: readonly ChatMessage[] = [];

  constructor(
    private readonly chat: ChatContext,
    origin: ChatOrigin,
    private readonly challenge: ChallengeMode,
    /** Hears of a first page before it is shown. */
    private readonly onFirstPage: (look: HistoryLook) => void,
  ) {
    this.pages = new PageSource(chat, origin);
    this.paging = new ChatPaging(chat, this.pages);
    chat.whileOpen(() => {
      this.resetInitialization();
      void this.initializeChat();
      const stopWaiting = socketClient.onConnected(() => this.retryFirstPage());
      return () => {
        stopWaiting();
        this.retry.stop();
      };
    });
    chat.whileFocused(() => void this.retryFirstPage());
  }

  /** Does nothing once a first page has been applied. A failure stays up until another attempt ends. */
  readonly initializeChat = async (): Promise<void> => {
    if (this.isInitialized || !this.chat.slug) return;
    this.isAsking = true;
    this.retry.stop();
    this.pages.forgetOtherConversations();
    // What a chat above this one has read ahead follows from an older first page.
    this.pages.forget();
    this.requestEpoch += 1;
    this.rowsWhenAsked = this.chat.messages;
    const isCurrent = this.watchEpoch();
    const asked = { at: Date.now(), connectionId: socketClient.getSocketId() };
    try {
      const page = await this.pages.load(1);
      if (!isCurrent()) return;
      this.chat.store.setState({ initialFetchError: null, unavailableDoc: null });
      if (!this.settleUnavailableResponse(page)) {
        this.onFirstPage({ ...asked, rows: rowsOf(page), reachesBeginning: !page.has_more });
        this.applyFirstPage(page);
      }
    } catch (error) {
      if (!isCurrent()) return;
      chatLogger.error('Error initializing chat:', error);
      this.recordError(error);
      if (!ApiError.isRefusal(error)) this.retry.start(RETRY_MS, () => this.retryFirstPage());
    }
    this.isAsking = false;
    this.chat.store.setState({ isInitializing: false });
  };

  /** The user asks, and is shown that it loads. */
  readonly tryAgain = (): void => {
    this.chat.store.setState({ isInitializing: true });
    void this.initializeChat();
  };

  readonly resetInitialization = (): void => {
    this.isInitialized = false;
    this.requestEpoch += 1;
    this.paging.reset();
    this.chat.store.setState({
      isInitializing: true,
      initialFetchError: null,
      unavailableDoc: null,
    });
  };

  /** One direct request. Of a first page it takes what does not belong to the rows. */
  readonly fetchChatHistory = async (pageNumber: number): Promise<ConversationPage> => {
    if (pageNumber !== 1) return this.pages.request(pageNumber);

    const isCurrent = this.watchEpoch();
    this.restarts += 1;
    this.rowsWhenAsked = this.chat.messages;
    this.paging.reset();
    const page = await this.pages.request(1);
    if (isCurrent() && !this.settleUnavailableResponse(page)) this.challenge.initFromHistory(page);
    return page;
  };

  /** Shows the first page of a chat that was cleared. The chat keeps its flags. */
  reseed(page: ConversationPage): void {
    const before = idsOf(this.rowsWhenAsked);
    this.chat.setMessages((rows) => rows.filter(({ id }) => !before.includes(id)));
    if (isUnavailableConversationBody(page)) {
      this.seed([], false);
      return;
    }
    const storyForwardEnabled = page.story_forward_enabled ?? this.chat.flags.storyForwardEnabled;
    const flags = { ...flagsOf(page), storyForwardEnabled: Boolean(storyForwardEnabled) };
    chatLogger.log('updatedFlags', flags);
    this.seed(openingRowsOf(page, flags), Boolean(page.has_more));
  }

  get isLoaded(): boolean {
    return this.isInitialized;
  }

  turnDeleted(): void {
    this.deletions += 1;
    this.paging.pagesHaveMoved();
  }

  /** What the newest page says of the conversation besides its rows, when the chat has missed some. */
  noteProgress(page: ConversationPage): void {
    const { storyForwardEnabled } = flagsOf(page);
    this.chat.store.setState(({ chatFlags }) => ({
      chatFlags: { ...chatFlags, storyForwardEnabled },
    }));
    this.challenge.updateFromResponse(page);
  }

  /** True for a body that says the bot is unavailable, which the chat then shows. */
  settleUnavailableResponse(body: ConversationPage): boolean {
    const unavailableDoc = parseBotUnavailableDoc(body.bot_unavailable_doc);
    if (!unavailableDoc) return false;
    this.chat.store.setState({ unavailableDoc, bot: this.botWith(botOf(body)) });
    return true;
  }

  /** The result tells whether what the server has said so far still belongs into the list. */
  watchConversation(): () => boolean {
    const { restarts } = this;
    const isCurrent = this.watchEpoch();
    return () => isCurrent() && restarts === this.restarts;
  }

  /** A chat that could not be loaded tries again: by itself, with the network and when it is shown. */
  private retryFirstPage(): void {
    const { unavailableDoc } = this.chat.store.getState();
    if (this.isAsking || unavailableDoc || !this.chat.isFocused) return;
    void this.initializeChat();
  }

  private watchEpoch(): () => boolean {
    const epoch = this.requestEpoch;
    return () => epoch === this.requestEpoch && this.chat.isOpen;
  }

  private applyFirstPage(page: ConversationPage): void {
    const chatFlags = flagsOf(page);
    chatLogger.log('flags', chatFlags);
    this.chat.store.setState((state) => ({
      chatFlags,
      bot: this.botWith(botOf(page)),
      reportOptions: reportOptionsOf(page) ?? state.reportOptions,
      chatTutorialVideoUrl: optionalText(page.tutorial_video_url) || null,
      karaokeAudioData: karaokeAudioOf(page) ?? state.karaokeAudioData,
    }));

    const chatList = useChatListStore.getState();
    const botId = this.chat.botId ?? 0;
    const rows = openingRowsOf(page, chatFlags);
    const delta = chatList.scoreDeltaByBotId[botId]?.delta;
    this.seed(delta ? withScoreDelta(rows, delta) : rows, Boolean(page.has_more));
    this.challenge.initFromHistory(page);
    chatList.setInitialTotalMessages(botId, chatFlags.botNMessage);
    chatList.clearUnreadCount(listedSlugOf({ id: botId, slug: this.chat.slug }));
    this.isInitialized = true;
  }

  private seed(rows: readonly ChatMessage[], hasMore: boolean): void {
    this.chat.seedMessages(replaceRows(this.chat.messages, this.rowsWhenAsked, rows));
    this.paging.startBehind(1, hasMore);
  }

  private recordError(error: unknown): void {
    const isUnavailable = ApiError.hasErrorCode(error, BOT_UNAVAILABLE_ERROR_CODE);
    this.chat.store.setState({
      initialFetchError:
        error instanceof ApiError ? error : new ApiError(API_GENERIC_ERROR_MESSAGE, 0),
      unavailableDoc: isUnavailable ? { ...BOT_UNAVAILABLE_FALLBACK_DOC } : null,
      bot: this.botWith(isUnavailable ? extractUnavailableBot(error.body) : undefined),
    });
  }

  private botWith(fields: Partial<ChatBot> | undefined): ChatBot {
    return fields ? { ...this.chat.bot, ...fields } : this.chat.bot;
  }
}
