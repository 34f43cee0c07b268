import { onlineManager } from '@tanstack/react-query';
import { createStore } from 'zustand';
import { Timer } from '@/platform/lifecycle/Timer';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { useChatToastStore } from '@/screens/chat/chatToastStore';
import { chatSocket } from '@/screens/chat/exchange/chatSocket';
import { REGENERATION_LOST_AFTER_MS, SILENCE_MS } from '@/screens/chat/exchange/waiting/lookTimes';
import type { HistoryLook } from '@/screens/chat/history/ChatHistory';
import { getRegeneratingMessageIds } from '@/screens/chat/messages/turns';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { turnTapGuard } from './turnTapGuard';

interface RegenerateState {
  isRegenerating: boolean;
  /** The rows of the answer that is being replaced. */
  regeneratingIds: ReadonlySet<string>;
}

const IDLE: RegenerateState = { isRegenerating: false, regeneratingIds: new Set() };

/** Asks for another answer to the last turn. The exchange receives it, and tells when it is whole. */
export class ChatRegenerate {
  readonly store = createStore<RegenerateState>(() => IDLE);
  /** The rows that the new answer replaces have been removed. */
  deletionsApplied = false;
  /** When the history can tell whether the request was lost; null while there is no doubt. */
  doubtedUntil: number | null = null;
  private readonly timeout = new Timer();
  private readonly acceptsTap = turnTapGuard();

  constructor(private readonly chat: ChatContext) {
    chat.whileFocused(() => this.resetRegenState);
    chat.whileOpen(() => this.resetRegenState);
  }

  get isRunning(): boolean {
    return this.store.getState().isRegenerating;
  }

  readonly onRegeneratePress = (): void => {
    if (this.isRunning || !this.acceptsTap()) return;
    const { slug, messages } = this.chat;
    this.deletionsApplied = false;
    this.store.setState({
      isRegenerating: true,
      regeneratingIds: getRegeneratingMessageIds(messages),
    });
    // The socket notices only later that the network is gone.
    const hasLeft = onlineManager.isOnline() && chatSocket.regenerateMessage({ slug });
    trackEvent(ANALYTICS_EVENTS.MESSAGE_REGENERATED, { bot_slug: slug });
    if (hasLeft) this.armRegenTimeout();
    else this.fail();
  };

  /** Each frame of the answer starts the wait anew. */
  readonly armRegenTimeout = (): void => {
    this.doubtedUntil = null;
    this.timeout.start(SILENCE_MS, () => this.fail());
  };

  /** The request, or its answer, may have been lost with the connection before. */
  noteConnection(): void {
    if (this.isRunning) this.doubtedUntil = Date.now() + REGENERATION_LOST_AFTER_MS;
  }

  compare({ rows, at }: HistoryLook): void {
    if (this.doubtedUntil === null || at < this.doubtedUntil) return;
    const { regeneratingIds } = this.store.getState();
    if (rows.some(({ id }) => regeneratingIds.has(id))) this.fail();
    else this.resetRegenState();
  }

  readonly resetRegenState = (): void => {
    this.timeout.stop();
    this.doubtedUntil = null;
    this.deletionsApplied = false;
    this.store.setState(IDLE, true);
  };

  private fail(): void {
    this.resetRegenState();
    useChatToastStore.getState().show({ text: 'Could not regenerate. Try again.' });
  }
}
