/*
 * Builds the controllers of one chat and wires them to each other, so that they share a single
 * ChatContext and reach their partners through callbacks. Opening the context lets the exchange
 * take over, and gaining focus puts the chat in front until focus is lost. An answer that lands is
 * passed to outside listeners and then to the typing indicator. Some partners need each other, so
 * the constructor hands over functions that look up a controller when called, not when built.
 * Clearing or deleting the chat comes back here to end what several controllers have under way.
 */
import { createStore } from 'zustand';
import type { RouteBot } from '@/navigation/routes';
import { AppEvents, appEventEmitter } from '@/services/appEvents';
import { activeChatTracker } from '@/services/chat/activeChats';
import { ChatDeleteTurn } from './actions/ChatDeleteTurn';
import { ChatModeration } from './actions/ChatModeration';
import { ChatRegenerate } from './actions/ChatRegenerate';
import { ChatVoice } from './actions/ChatVoice';
import { ChatContext } from './ChatContext';
import { ChallengeMode } from './challenge/ChallengeMode';
import { useChatToastStore } from './chatToastStore';
import { showServerToast } from './exchange/announce';
import { BotTyping } from './exchange/BotTyping';
import { ChatExchange } from './exchange/ChatExchange';
import { ChatInput } from './exchange/ChatInput';
import { tutorialVideoTrigger } from './exchange/tutorialVideo';
import { ChatHistory } from './history/ChatHistory';
import { SceneChange } from './history/SceneChange';
import { ReadAloud } from './readAloud/ReadAloud';
import { ChatSuggestions } from './replies/ChatSuggestions';
import { ResponseCycles } from './replies/ResponseCycles';
import { useStorySuggestionsStore } from './replies/storySuggestionsStore';

type LandingListener = (completed: boolean) => void;

/**
 * The controllers of one chat screen, joined. It lives outside React, since a phone freezes a
 * covered screen while its answers keep coming. Nothing starts before `chat.open()`.
 */
export class Conversation {
  readonly chat: ChatContext;
  readonly cycles = new ResponseCycles();
  readonly challenge = new ChallengeMode();
  readonly history: ChatHistory;
  readonly scene: SceneChange;
  readonly suggestions: ChatSuggestions;
  readonly typing: BotTyping;
  readonly regenerate: ChatRegenerate;
  readonly exchange: ChatExchange;
  readonly input: ChatInput;
  readonly deleteTurn: ChatDeleteTurn;
  readonly readAloud: ReadAloud;
  readonly voice: ChatVoice;
  readonly moderation: ChatModeration;
  readonly screen = createScreenStore();
  /**
   * A set holds a function once, however often it is added, and the first of its ending functions
   * to be called removes it.
   */
  private readonly landingListeners = new Set<LandingListener>();

  constructor(bot: RouteBot) {
    // Field initializers run before the constructor body, so these two exist already, while the
    // controllers without an initializer are still undefined here.
    const { cycles, challenge } = this;
    const chat = new ChatContext(bot);
    // The exchange is built further down, so it may be looked up only when the chat opens. The
    // void keeps the promise from being returned, because what such a callback returns is the
    // function that ends it.
    chat.whileOpen(() => void this.exchange.takeOver());
    // History and exchange need each other. The exchange takes the finished history, and the
    // history gets a function that finds the exchange later.
    const history = new ChatHistory(chat, bot, challenge, (look) => this.exchange.compare(look));
    const suggestions = new ChatSuggestions(chat, cycles, () => this.input.isWriting);
    this.chat = chat;
    this.history = history;
    this.suggestions = suggestions;
    this.scene = new SceneChange(chat, history);
    this.typing = new BotTyping(chat);
    this.regenerate = new ChatRegenerate(chat);
    this.exchange = new ChatExchange(chat, {
      history,
      cycles,
      suggestions,
      challenge,
      regenerate: this.regenerate,
      onResponseLanded: (completed) => {
        // Outside listeners hear of the landing before the typing indicator does. A listener may
        // remove itself during this loop without another being skipped.
        for (const listener of this.landingListeners) listener(completed);
        this.typing.notifyResponseLanded(completed);
      },
    });
    this.input = new ChatInput(chat, {
      cycles,
      suggestions,
      exchange: this.exchange,
      onLineSent: tutorialVideoTrigger(chat),
    });
    // This object stands in for the history: one deletion first informs the history, then makes
    // the exchange forget the deleted rows.
    this.deleteTurn = new ChatDeleteTurn(chat, {
      turnDeleted: () => {
        history.turnDeleted();
        this.exchange.forgetDeleted();
      },
    });
    this.readAloud = new ReadAloud(chat);
    this.voice = new ChatVoice(chat, { cycles, suggestions, exchange: this.exchange });
    this.moderation = new ChatModeration(chat, {
      history,
      scene: this.scene,
      holdLines: () => this.input.holdPendingMessages(),
      abandonTurns: () => this.abandonTurns(),
      // Replies are asked for only in smart-reply mode; in other chats the restart fetches none.
      onRestarted: () => suggestions.isSmartReplyMode && suggestions.fetchSuggestions(),
    });
    // Unlike the exchange callback above, this one returns its cleanup, so the chat leaves the
    // front when focus goes.
    chat.whileFocused(() => standInFront(chat.slug));
  }

  /** Calls back just before a frame's first row shows. Returns the function that ends it. */
  onResponseLanded(listener: LandingListener): () => void {
    this.landingListeners.add(listener);
    return () => void this.landingListeners.delete(listener);
  }

  /**
   * Moderation calls this before it deletes a chat, and after the server has cleared one. Waiting
   * lines are dropped first, so none of them can start a new turn. The typing indicator is told
   * directly, so the outside landing listeners hear nothing of it.
   */
  private abandonTurns(): void {
    this.input.discardPendingMessages();
    this.regenerate.resetRegenState();
    this.exchange.abandon();
    this.typing.notifyResponseLanded(true);
    this.readAloud.stopReadAloud();
    this.suggestions.resetSuggestions();
    // This store is shared by all conversations, so its cards would outlast this chat if they were
    // not cleared.
    useStorySuggestionsStore.getState().clear();
  }
}

/** The chat in front raises no banners, and the server's toasts are its own. */
function standInFront(slug: string): () => void {
  activeChatTracker.register(slug);
  const toasts = appEventEmitter.addListener(AppEvents.ChatToast, showServerToast);
  return () => {
    // Each step undoes one made above, except the last: a toast still on show belongs to this chat
    // and must not stay over the next screen.
    activeChatTracker.unregister(slug);
    toasts.remove();
    useChatToastStore.getState().dismiss();
  };
}

interface ScreenState {
  showToast: boolean;
  toastMessage: string;
  showMenu: boolean;
  disableChatForScene: boolean;
  setShowToast(showToast: boolean): void;
  setToastMessage(toastMessage: string): void;
  setShowMenu(showMenu: boolean): void;
  setDisableChatForScene(disableChatForScene: boolean): void;
}

/** What belongs to no controller. */
function createScreenStore() {
  // Each conversation gets a store of its own, so a menu opened in one chat does not open in
  // another that is still mounted below it.
  return createStore<ScreenState>((set) => ({
    showToast: false,
    toastMessage: '',
    showMenu: false,
    disableChatForScene: false,
    setShowToast: (showToast) => set({ showToast }),
    setToastMessage: (toastMessage) => set({ toastMessage }),
    setShowMenu: (showMenu) => set({ showMenu }),
    setDisableChatForScene: (disableChatForScene) => set({ disableChatForScene }),
  }));
}
