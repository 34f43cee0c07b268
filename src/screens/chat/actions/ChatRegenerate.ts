import { createStore } from 'zustand';
import { Timer } from '@/platform/lifecycle/Timer';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { useChatToastStore } from '@/screens/chat/chatToastStore';
import { chatSocket } from '@/screens/chat/exchange/chatSocket';
import { getRegeneratingMessageIds } from '@/screens/chat/messages/turns';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { turnTapGuard } from './turnTapGuard';

const SILENCE_LIMIT_MS = 60_000;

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
    const hasLeft = chatSocket.regenerateMessage({ slug });
    trackEvent(ANALYTICS_EVENTS.MESSAGE_REGENERATED, { bot_slug: slug });
    if (hasLeft) this.armRegenTimeout();
    else this.fail();
  };

  /** Each frame of the answer starts the wait anew. */
  readonly armRegenTimeout = (): void => {
    this.timeout.start(SILENCE_LIMIT_MS, () => this.fail());
  };

  readonly resetRegenState = (): void => {
    this.timeout.stop();
    this.deletionsApplied = false;
    this.store.setState(IDLE, true);
  };

  private fail(): void {
    this.resetRegenState();
    useChatToastStore.getState().show({ text: 'Could not regenerate. Try again.' });
  }
}
