import { createStore } from 'zustand';
import { keyboard } from '@/platform/input/keyboard';
import { Timer } from '@/platform/lifecycle/Timer';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { chatSocket } from '@/screens/chat/exchange/chatSocket';
import { storedIdOf } from '@/screens/chat/history/pageJoins';
import { type ChatFlags, resolveReplyLayout } from '@/screens/chat/messages/chatFlags';
import { stagedOpeningIdOf } from '@/screens/chat/messages/intro';
import { socketClient } from '@/services/socket/socketClient';
import { SOCKET_EVENTS } from '@/services/socket/socketEvents';
import type { ResponseCycles } from './ResponseCycles';
import { type ReplyFrame, readReplyFrame } from './replyFrames';
import { type Cards, useStorySuggestionsStore } from './storySuggestionsStore';

// Loading locks the composer of a smart-reply chat, so it must end whatever the server does.
const ANSWER_LIMIT_MS = 60_000;
const REPLIES_LIMIT_MS = 20_000;

const NO_CHIPS: readonly string[] = [];

/** The first messages of some chats are picked from suggestions, not typed. */
export function isSmartReplyMode(flags: ChatFlags, smartReplyPicks: number): boolean {
  return flags.botNMessage + smartReplyPicks < flags.initialSmartReplyLimit;
}

/** Asks for suggested replies and shows them, as chips or as cards, once the bot has finished. */
export class ChatSuggestions {
  readonly store = createStore(() => ({
    messageSuggestions: NO_CHIPS,
    isLoadingSuggestions: false,
    /** None came when they were last asked for. Until some do, nobody has to pick one. */
    haveFailed: false,
    smartReplyPicks: 0,
  }));

  /** The latest frame that came while the chat was not ready for it. */
  private heldFrame: ReplyFrame | null = null;
  /** The outstanding request still has to leave, once there is a connection and the focus. */
  private isRequestUnsent = false;
  private hasPreloaded = false;
  private hasHadCards = false;
  /** The cards that the chat had when the focus went, for as long as they fit. */
  private leftCards: Cards | null = null;
  private toldOpeningId: string | undefined;
  /** The message whose replies were shown last. */
  private answeredMessageId: string | undefined;
  private readonly loadingLimit = new Timer();

  constructor(
    private readonly chat: ChatContext,
    private readonly cycles: ResponseCycles,
    private readonly isWriting: () => boolean,
  ) {
    chat.whileOpen(() => {
      const stopWatchingChat = chat.store.subscribe(() => {
        this.preload();
        this.showHeldFrame();
      });
      const stopWatchingCycles = cycles.store.subscribe(() => {
        this.showHeldFrame();
        this.askForSmartReplies();
      });
      return () => {
        stopWatchingChat();
        stopWatchingCycles();
        this.loadingLimit.stop();
      };
    });
    chat.whileFocused(() => this.listen());
  }

  get isSmartReplyMode(): boolean {
    return isSmartReplyMode(this.chat.flags, this.store.getState().smartReplyPicks);
  }

  readonly fetchSuggestions = (): void => {
    const { messageSuggestions, isLoadingSuggestions } = this.store.getState();
    if (isLoadingSuggestions || messageSuggestions.length > 0 || this.cycles.isGenerating()) return;
    this.setLoading(true);
    this.request();
  };

  readonly resetSuggestions = (): void => {
    this.leftCards = null;
    this.setChips(NO_CHIPS);
    this.setLoading(false);
    this.cycles.clearGenerationRequest();
  };

  readonly handleChatReplyGenerationResponse = (received: unknown): void => {
    const frame = readReplyFrame(received);
    if (frame.slug && frame.slug !== this.chat.slug) return;
    if (frame.isPushed || (this.cycles.canAcceptGeneration() && this.isOpeningUntold())) {
      this.heldFrame = frame;
      this.showHeldFrame();
    } else if (this.cycles.canAcceptGeneration()) {
      this.show(frame);
    } else {
      this.setLoading(false);
    }
  };

  /** The list has written out the whole opening, which nobody can answer before. */
  readonly noteOpeningTold = (): void => {
    this.toldOpeningId = stagedOpeningIdOf(this.chat.messages);
    this.showHeldFrame();
  };

  /** The user has sent one of the first messages; the next smart replies follow the bot's answer. */
  countPick(): void {
    this.store.setState(({ smartReplyPicks }) => ({ smartReplyPicks: smartReplyPicks + 1 }));
    if (this.isSmartReplyMode) this.setLoading(true);
  }

  /** However a turn has ended, a smart-reply chat cannot go on without new replies. */
  askForSmartReplies(): void {
    if (this.isSmartReplyMode && !this.cycles.isGenerating()) this.request();
  }

  /** The bot has said more, so what was offered no longer fits. */
  withdraw(): void {
    this.leftCards = null;
    this.answeredMessageId = undefined;
    if (!this.chat.isFocused || this.isSmartReplyMode) return;
    this.setChips(NO_CHIPS);
    useStorySuggestionsStore.getState().clear();
  }

  dropHeldFrame(): void {
    this.heldFrame = null;
  }

  private listen(): () => void {
    const event = SOCKET_EVENTS.chatReplyGenerationResponse;
    socketClient.on(event, this.handleChatReplyGenerationResponse);
    const stopWaiting = socketClient.onConnected(() => this.sendRequest());
    this.sendRequest();
    if (this.leftCards) useStorySuggestionsStore.setState(this.leftCards);
    // This chat takes neither typing nor a press on the bulb.
    else if (this.hasHadCards && this.chat.flags.disableInput) this.fetchSuggestions();
    return () => {
      socketClient.removeListener(event, this.handleChatReplyGenerationResponse);
      stopWaiting();
      this.hasHadCards ||= this.heldFrame !== null;
      this.dropHeldFrame();
      // An answer that is under way will find nobody listening.
      this.isRequestUnsent = true;
      const { suggestions, anchorMessageId, dismissed, clear } =
        useStorySuggestionsStore.getState();
      this.leftCards = suggestions.length > 0 ? { suggestions, anchorMessageId, dismissed } : null;
      clear();
    };
  }

  private preload(): void {
    if (this.hasPreloaded || !this.isSmartReplyMode) return;
    this.hasPreloaded = true;
    this.fetchSuggestions();
  }

  private request(): void {
    this.cycles.markGenerationRequested();
    this.isRequestUnsent = true;
    if (this.store.getState().isLoadingSuggestions) this.limitLoading(REPLIES_LIMIT_MS);
    this.sendRequest();
  }

  private sendRequest(): void {
    const { chat } = this;
    if (!this.isRequestUnsent || !this.cycles.canAcceptGeneration()) return;
    if (!chat.isFocused || !chatSocket.isConnected()) return;
    this.isRequestUnsent = false;
    chatSocket.generateReplies({ slug: chat.slug, scene_id: chat.bot.sceneId });
  }

  /** Before the first page has come, nobody knows whether the chat takes chips or cards. */
  private showHeldFrame(): void {
    const frame = this.heldFrame;
    const { isInitializing, isReloading } = this.chat.store.getState();
    if (!frame || isInitializing || isReloading || this.cycles.isGenerating()) return;
    if (this.isOpeningUntold()) return;
    this.heldFrame = null;
    if (!this.isOutOfDate(frame)) this.show(frame);
  }

  /** The server pushes them again whenever it is asked what the chat has become. */
  private isOutOfDate({ isPushed, anchorMessageId }: ReplyFrame): boolean {
    if (!isPushed) return false;
    const place = this.chat.messages.findIndex((row) => storedIdOf(row) === anchorMessageId);
    return place > 0 || (place === 0 && anchorMessageId === this.answeredMessageId);
  }

  private isOpeningUntold(): boolean {
    const openingId = stagedOpeningIdOf(this.chat.messages);
    return openingId !== undefined && openingId !== this.toldOpeningId;
  }

  private show({ success, texts, cards, anchorMessageId, isPushed }: ReplyFrame): void {
    // What comes unasked takes the keyboard from nobody who is in the middle of a word.
    const needsRoom = !isPushed || !this.isWriting();
    this.cycles.clearGenerationRequest();
    this.answeredMessageId = anchorMessageId;
    const layout = resolveReplyLayout(
      this.chat.flags.replyGenerationLayout,
      this.chat.bot.bot_type,
    );
    if (success && layout === 'bottom') {
      this.setChips(texts);
      if (texts.length > 0 && needsRoom) void keyboard.dismiss();
    } else if (success && cards.length > 0) {
      this.hasHadCards = true;
      if (needsRoom) void keyboard.dismiss();
      useStorySuggestionsStore.getState().setSuggestions(anchorMessageId, cards);
    }
    const hasSome = (layout === 'bottom' ? texts : cards).length > 0;
    this.store.setState({ haveFailed: !success || !hasSome });
    this.setLoading(false);
  }

  private setChips(messageSuggestions: readonly string[]): void {
    if (messageSuggestions === this.store.getState().messageSuggestions) return;
    this.store.setState({ messageSuggestions });
  }

  private setLoading(isLoadingSuggestions: boolean): void {
    if (isLoadingSuggestions === this.store.getState().isLoadingSuggestions) return;
    if (isLoadingSuggestions) this.limitLoading(ANSWER_LIMIT_MS);
    else this.loadingLimit.stop();
    this.store.setState({ isLoadingSuggestions });
  }

  private limitLoading(ms: number): void {
    this.loadingLimit.start(ms, () => {
      this.store.setState({ haveFailed: true });
      this.setLoading(false);
    });
  }
}
