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

/**
 * Who speaks for a chat, by the bot's slug: its front screen's conversation, or what the last one has
 * left behind.
 */
const speakers = new Map<string, Lifetime<unknown>>();

/** Whoever speaks for that chat, if anybody does. */
export function speakerFor<Owner>(slug: string): Owner | undefined {
  const speaker = speakers.get(slug) as Lifetime<Owner> | undefined;
  return speaker?.current;
}

/** A conversation's life: longer than its screen's, and never longer than its account's. */
export class Lifetime<Owner> {
  private stopListening: (() => void) | null = null;
  private stopKeeping: (() => void) | null = null;
  /** Has taken over from this one. */
  private heir: Lifetime<Owner> | null = null;

  constructor(
    private readonly chat: ChatContext,
    private readonly owner: Owner,
    private readonly manner: Manner,
  ) {
    chat.whileOpen(() => {
      this.goOn();
      return () => this.endIfDone();
    });
  }

  get isSpeaking(): boolean {
    return speakers.get(this.chat.slug) === this;
  }

  /** Whoever speaks for this conversation now. */
  get current(): Owner {
    return this.last.owner;
  }

  /** Gives whoever has spoken so far, who falls silent, if that has not happened yet. */
  takeOver(): Owner | null {
    const speaker = speakers.get(this.chat.slug) as Lifetime<Owner> | undefined;
    const before = speaker ?? this.last;
    speakers.set(this.chat.slug, this);
    this.heir = null;
    if (before === this) return null;
    before.heir = this;
    before.end();
    return before.owner;
  }

  /** Also revives what had ended and waits again. */
  goOn(): void {
    const { chat, manner } = this;
    if (!chat.account.isCurrent()) return;
    speakers.set(chat.slug, this);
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
    if (isCurrent && this.isSpeaking && manner.isKept()) this.endListening();
    else this.end();
  }

  private get last(): Lifetime<Owner> {
    return this.heir?.last ?? this;
  }

  private end(): void {
    this.endListening();
    this.stopKeeping?.();
    this.stopKeeping = null;
    if (this.isSpeaking) speakers.delete(this.chat.slug);
  }

  private endListening(): void {
    this.stopListening?.();
    this.stopListening = null;
  }
}
