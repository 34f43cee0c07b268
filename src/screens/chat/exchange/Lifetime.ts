import type { ChatContext } from '@/screens/chat/ChatContext';
import { AppEvents, appEventEmitter } from '@/services/appEvents';

interface Manner {
  /** Begins to hear the server. Returns what ends that. */
  listen(): () => void;
  /** It waits for something, and must go on. */
  isBusy(): boolean;
  /** It waits for nothing, and has something that the chat needs when it is opened again. */
  isKept(): boolean;
  /** Its chat was deleted. */
  forget(): void;
}

/** Those whose screens have closed, by the bot's slug, until the chat is opened again. */
const left = new Map<string, Lifetime<unknown>>();

/** A conversation's life: longer than its screen's, and never longer than its account's. */
export class Lifetime<Owner> {
  private stopListening: (() => void) | null = null;
  private stopKeeping: (() => void) | null = null;

  constructor(
    private readonly chat: ChatContext,
    private readonly owner: Owner,
    private readonly manner: Manner,
  ) {
    chat.whileOpen(() => {
      this.goOn();
      return () => {
        left.set(chat.slug, this);
        this.endIfDone();
      };
    });
  }

  get isListening(): boolean {
    return this.stopListening !== null;
  }

  /** Gives what the last screen of this chat has left behind, which ends with that. */
  takeLeft(): Owner | null {
    const before = left.get(this.chat.slug) as Lifetime<Owner> | undefined;
    left.delete(this.chat.slug);
    if (!before || before === this) return null;
    before.end();
    return before.owner;
  }

  /** Also revives what was left and has begun to wait again. */
  goOn(): void {
    const { chat, manner } = this;
    if (!chat.account.isCurrent()) return;
    this.stopListening ??= manner.listen();
    if (this.stopKeeping) return;
    const stopWatching = chat.account.onLeave(() => this.end());
    const removal = appEventEmitter.addListener(AppEvents.ContinueChatRemoved, ({ botSlug }) => {
      if (botSlug !== chat.slug || chat.isOpen) return;
      manner.forget();
      this.end();
    });
    this.stopKeeping = () => {
      stopWatching();
      removal.remove();
    };
  }

  /** For after every change of what it waits for. */
  endIfDone(): void {
    const { chat, manner } = this;
    const isCurrent = chat.account.isCurrent();
    if (chat.isOpen || (isCurrent && manner.isBusy())) return;
    const isKept = isCurrent && left.get(chat.slug) === this && manner.isKept();
    if (isKept) this.endListening();
    else this.end();
  }

  private end(): void {
    this.endListening();
    this.stopKeeping?.();
    this.stopKeeping = null;
    if (left.get(this.chat.slug) === this) left.delete(this.chat.slug);
  }

  private endListening(): void {
    this.stopListening?.();
    this.stopListening = null;
  }
}
