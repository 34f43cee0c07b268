import { createStore } from 'zustand';
import { chatLogger } from '@/platform/diagnostics/logger';
import { Timer } from '@/platform/lifecycle/Timer';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { socketClient } from '@/services/socket/socketClient';
import { SOCKET_EVENTS } from '@/services/socket/socketEvents';
import { asRecord } from '@/values/records';

/** "tween" animates the indicator out; "instant" leaves its place to the answer at once. */
export type TypingExitMode = 'tween' | 'instant';

const SAFETY_MS = 60_000;
/** Bridges a stop that a start follows at once. */
const HIDE_MS = 250;
const BETWEEN_FRAMES_MS = 8000;

const listening = new Set<BotTyping>();

const SIGNALS = [SOCKET_EVENTS.chatBotTypingStart, SOCKET_EVENTS.chatBotTypingStop].map(
  (event) =>
    [
      event,
      (frame: unknown) => {
        for (const typing of listening) typing.hear(event, frame);
      },
    ] as const,
);

/** Whether the bot shows as typing. */
export class BotTyping {
  readonly store = createStore<{ isTyping: boolean; typingExitMode: TypingExitMode }>(() => ({
    isTyping: false,
    typingExitMode: 'tween',
  }));

  /** An answer has begun to show, and more of it is to come. */
  private isRevealing = false;
  private readonly safety = new Timer();
  private readonly hiding = new Timer();

  constructor(private readonly chat: ChatContext) {
    chat.whileOpen(() => {
      listening.add(this);
      for (const [event, listener] of SIGNALS) socketClient.on(event, listener);
      return () => {
        listening.delete(this);
        this.hide();
      };
    });
  }

  /** A covered chat hears them too: a stop that it missed would leave the bot typing. */
  hear(event: string, frame: unknown): void {
    chatLogger.log(event, frame);
    const { success, data } = asRecord(frame);
    if (success !== true || asRecord(data).slug !== this.chat.slug) return;
    if (event === SOCKET_EVENTS.chatBotTypingStart) this.start();
    else this.stop();
  }

  notifyResponseLanded(completed: boolean): void {
    if (completed) {
      this.store.setState({ typingExitMode: 'instant' });
      this.hide();
    } else {
      this.isRevealing = true;
      this.stop();
    }
  }

  private readonly start = (): void => {
    this.hiding.stop();
    this.store.setState({ isTyping: true, typingExitMode: 'tween' });
    this.safety.start(SAFETY_MS, () => {
      chatLogger.log('chat:botTypingTimeout', 'Typing indicator timed out');
      this.hide();
    });
  };

  private readonly stop = (): void => {
    this.safety.stop();
    this.hiding.start(this.isRevealing ? BETWEEN_FRAMES_MS : HIDE_MS, this.hide);
  };

  private readonly hide = (): void => {
    this.safety.stop();
    this.hiding.stop();
    this.isRevealing = false;
    this.store.setState({ isTyping: false });
  };
}
