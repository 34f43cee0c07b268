import { createStore } from 'zustand';
import type { ApiError } from '@/services/api/ApiError';
import type { ChatBot } from '@/services/chat/chatBot';
import type { ChatMessage } from '@/services/chat/chatMessage';
import type { BotUnavailableDoc } from '@/services/chat/unavailableBot';
import { accountScope } from '@/services/session/accountScope';
import { type ChatFlags, defaultChatFlags } from './messages/chatFlags';

type Rows = readonly ChatMessage[];
type Update<Value> = Value | ((current: Value) => Value);

/** Starts something and may return what ends it, as an effect does. */
type Setup = () => (() => void) | undefined;

/** A story's narration, with the file that times its words. */
export interface KaraokeAudioData {
  audioUrl: string;
  audioSrtUrl: string;
  audioDuration: number;
  audioDescription: string;
  audioSkippable: boolean;
}

/** What the controllers of a conversation share. Each keeps the rest in a store of its own. */
export interface ConversationState {
  bot: ChatBot;
  chatFlags: ChatFlags;
  /** Newest first, without labels of time. */
  messages: Rows;
  /** Grows whenever the history replaces the whole list. */
  seedGeneration: number;
  /** The attempt to load the first page has not ended. */
  isInitializing: boolean;
  /** The chat is being cleared and loaded again. */
  isReloading: boolean;
  initialFetchError: ApiError | null;
  unavailableDoc: BotUnavailableDoc | null;
  reportOptions: readonly string[];
  karaokeAudioData: KaraokeAudioData | null;
  chatTutorialVideoUrl: string | null;
}

/** What every controller of one chat screen is given: the shared state, and the screen's life. */
export class ChatContext {
  readonly store;
  /** Never changes: another bot is another conversation. */
  readonly slug: string;
  readonly account = accountScope();
  private readonly opening = new Phase();
  private readonly focusing = new Phase();

  constructor(bot: ChatBot) {
    this.slug = bot.slug;
    this.store = createStore<ConversationState>(() => ({
      bot,
      chatFlags: defaultChatFlags,
      messages: [],
      seedGeneration: 0,
      isInitializing: true,
      isReloading: false,
      initialFetchError: null,
      unavailableDoc: null,
      reportOptions: [],
      karaokeAudioData: null,
      chatTutorialVideoUrl: null,
    }));
  }

  get bot(): ChatBot {
    return this.store.getState().bot;
  }

  /** Openers that know no id pass 0. */
  get botId(): number | undefined {
    return this.bot.id || undefined;
  }

  get flags(): ChatFlags {
    return this.store.getState().chatFlags;
  }

  get messages(): Rows {
    return this.store.getState().messages;
  }

  /** False from the moment at which a sign-out begins, though the screen may still stand. */
  get isOpen(): boolean {
    return this.opening.isOn && this.account.isCurrent();
  }

  get isFocused(): boolean {
    return this.focusing.isOn;
  }

  readonly setBot = (update: Update<ChatBot>): void => {
    this.store.setState({ bot: typeof update === 'function' ? update(this.bot) : update });
  };

  /** Tells nobody when the list stays the same. */
  readonly setMessages = (update: Update<Rows>): void => {
    const messages = typeof update === 'function' ? update(this.messages) : update;
    if (messages !== this.messages) this.store.setState({ messages });
  };

  readonly seedMessages = (messages: Rows): void => {
    this.store.setState(({ seedGeneration }) => ({ messages, seedGeneration: seedGeneration + 1 }));
  };

  /** For a controller's constructor: runs when the screen opens, and is undone when it closes. */
  whileOpen(setup: Setup): void {
    this.opening.add(setup);
  }

  /** Likewise, each time that the screen gains and loses the focus. */
  whileFocused(setup: Setup): void {
    this.focusing.add(setup);
  }

  open(): void {
    this.opening.begin();
  }

  focus(): void {
    if (this.isOpen) this.focusing.begin();
  }

  blur(): void {
    this.focusing.end();
  }

  close(): void {
    this.blur();
    this.opening.end();
  }
}

class Phase {
  isOn = false;
  private readonly setups: Setup[] = [];
  private cleanups: ReturnType<Setup>[] = [];

  add(setup: Setup): void {
    this.setups.push(setup);
  }

  begin(): void {
    if (this.isOn) return;
    this.isOn = true;
    this.cleanups = this.setups.map((setup) => setup());
  }

  end(): void {
    this.isOn = false;
    for (const cleanup of this.cleanups.splice(0)) cleanup?.();
  }
}
