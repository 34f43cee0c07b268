import { chatLogger } from '@/platform/diagnostics/logger';
import { Timer } from '@/platform/lifecycle/Timer';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { ChatCatchUp } from '@/screens/chat/history/ChatCatchUp';
import { idsOf, removePlayButtons, withTurnButtonsOf } from '@/screens/chat/messages/turns';
import { updateLocalUserMessageStatus } from '@/screens/chat/messages/userRowChanges';
import { emitToastEvent } from '@/services/appEvents';
import { socketClient } from '@/services/socket/socketClient';
import { type AnswerAudience, AnswerReveal } from './AnswerReveal';
import { announceBatch } from './announce';
import { carriesMessages, readAnswerFrame } from './answerFrame';
import { chatSocket, ensureSocketConnected, handleReconnectAndResend } from './chatSocket';
import {
  advanceWaiting,
  batchOf,
  type Delivery,
  type EmittedBatch,
  idsOnCutConnections,
  isAwaiting,
  NOTHING_AWAITED,
  type PendingEntry,
  type WaitingAction,
  type WaitingEvent,
} from './waiting';

const WATCHDOG_MS = 60_000;
const MAX_STORY_FORWARD_COUNTER = 6;

let nextConsumerNumber = 1;

/** Carries one conversation over the socket, and does what the rules of `waiting.ts` say. */
export class ChatExchange {
  readonly responseConsumerId = `chat-response-${nextConsumerNumber++}`;
  private waiting = NOTHING_AWAITED;
  private storyForwardCounter = 0;
  private readonly watchdog = new Timer();
  private readonly reveal: AnswerReveal;
  private readonly catchUp: ChatCatchUp;

  constructor(
    private readonly chat: ChatContext,
    private readonly audience: AnswerAudience,
  ) {
    const id = this.responseConsumerId;
    this.reveal = new AnswerReveal(chat, audience);
    this.catchUp = new ChatCatchUp(chat, audience.history, () =>
      this.advance({ type: 'caughtUp' }),
    );
    chat.whileOpen(() => {
      socketClient.registerResponseConsumer(id, chat.slug, this.handleChatResponse);
      const stopWatching = audience.cycles.store.subscribe(({ isResponseGenerating }) =>
        this.watch(isResponseGenerating),
      );
      return () => {
        stopWatching();
        audience.cycles.resetResponseCycles();
        this.advance({ type: 'closed' });
        socketClient.unregisterResponseConsumer(id);
      };
    });
    chat.whileFocused(() => {
      socketClient.setResponseConsumerFocused(id, true);
      return () => socketClient.setResponseConsumerFocused(id, false);
    });
  }

  /** The caller has armed the batch's response cycle. */
  sendBatchedMessages(entries: readonly PendingEntry[]): void {
    const { chat } = this;
    chat.setMessages(removePlayButtons);
    if (entries.length === 0 || !chat.account.isCurrent()) return;

    const payload = this.payloadOf(entries);
    chatLogger.log('Sending batched messages:', payload.user_messages, chat.slug);
    const onEmitted = (admissionId?: number) => {
      if (admissionId === undefined) return;
      const connectionId = socketClient.getSocketId();
      if (chat.isOpen) this.advance({ type: 'batchLeft', admissionId, entries, connectionId });
      else chatSocket.cancelResponseAdmission(admissionId);
      announceBatch(chat, payload.user_messages);
    };
    const onRefused = () => {
      if (!chat.isOpen) return;
      chatLogger.error('Failed to queue batched messages: socket queue is full');
      this.giveUp(idsOf(entries));
    };
    if (chatSocket.sendMessageWhenConnected(payload, onEmitted, onRefused)) {
      this.wakeConnection('Socket recovery failed; batched messages remain queued');
    } else {
      onRefused();
    }
  }

  /** Asks a story to go on without a word from the user. */
  readonly handlePlayButtonPress = (): void => {
    const { chat } = this;
    const { cycles } = this.audience;
    chat.setMessages(removePlayButtons);
    this.storyForwardCounter = (this.storyForwardCounter % MAX_STORY_FORWARD_COUNTER) + 1;
    const isAccepted = chatSocket.sendMessageWhenConnected(
      {
        slug: chat.slug,
        scene_id: chat.bot.sceneId ?? '',
        user_messages: [],
        story_forward_counter: this.storyForwardCounter,
      },
      () => chat.isOpen && this.advance({ type: 'storyForwardLeft' }),
      () => cycles.settleResponseCycle(),
    );
    if (!isAccepted) return;
    cycles.armResponseCycle();
    this.wakeConnection('Socket recovery failed; story-forward remains queued');
  };

  registerSentVoiceMessage(id: string): void {
    if (!this.chat.isOpen) return;
    this.advance({ type: 'voiceLeft', id, connectionId: socketClient.getSocketId() });
  }

  /** Gives up all that is awaited or being revealed, without a word to the user. */
  abandon(): void {
    this.reveal.endRunning();
    this.audience.suggestions.dropHeldFrame();
    this.advance({ type: 'closed' });
    this.audience.cycles.resetResponseCycles();
  }

  readonly handleChatResponse = (received: unknown): void => {
    chatLogger.log('chat response', received);
    // The rest of an answer in the conversation that is being cleared.
    if (this.chat.store.getState().isReloading && !isAwaiting(this.waiting)) return;
    const frame = readAnswerFrame(received);
    // An empty frame may end a turn that was cleared away, long after the new opening has come.
    if (carriesMessages(frame)) this.chat.setMessages(removePlayButtons);
    if (frame.isRegeneration && carriesMessages(frame)) {
      if (!this.reveal.isWanted(frame)) return;
      if (!this.audience.regenerate.deletionsApplied) this.advance({ type: 'regenerationBegan' });
    }
    this.advance({ type: 'frameArrived', frame, ownSlug: this.chat.slug });
  };

  private advance(event: WaitingEvent): void {
    const [waiting, actions] = advanceWaiting(this.waiting, event);
    this.waiting = waiting;
    const isSignOfLife =
      event.type === 'batchLeft' ||
      event.type === 'voiceLeft' ||
      actions.some(({ type }) => type === 'show');
    this.watch(isSignOfLife);
    for (const action of actions) this.perform(action);
  }

  private perform(action: WaitingAction): void {
    switch (action.type) {
      case 'claim':
        chatSocket.claimResponseAdmission(action.admissionId, this.responseConsumerId);
        break;
      case 'cancel':
        chatSocket.cancelResponseAdmission(action.admissionId);
        break;
      case 'setStatus':
        this.chat.setMessages((rows) =>
          updateLocalUserMessageStatus(rows, action.ids, action.status),
        );
        break;
      case 'resend':
        void this.resend(action.batch);
        break;
      case 'show':
        this.reveal.show(action).catch((error: unknown) => {
          chatLogger.error('Failed to show an answer:', error);
        });
        break;
      case 'endEmpty':
        if (action.settles) this.audience.cycles.settleResponseCycle();
        this.audience.onResponseLanded(true);
        break;
      case 'giveUp':
        this.giveUp(action.ids);
        break;
      case 'catchUp':
        void this.lookForLostAnswer(action.overdue);
        break;
    }
  }

  /** Keeps the watchdog running exactly while anything is awaited. */
  private watch(restart: boolean): void {
    const { cycles, suggestions } = this.audience;
    if (!isAwaiting(this.waiting) && !cycles.isGenerating()) {
      this.watchdog.stop();
    } else if (restart || !this.watchdog.isRunning) {
      this.watchdog.start(WATCHDOG_MS, () => {
        suggestions.dropHeldFrame();
        this.advance({ type: 'timedOut' });
        cycles.resetResponseCycles();
      });
    }
  }

  private async resend({ key, entries }: EmittedBatch): Promise<void> {
    const fail = (error: unknown) => {
      chatLogger.error('Failed to reconnect:', error);
      if (this.chat.isOpen) this.advance({ type: 'resendFailed', key });
    };
    await handleReconnectAndResend(entries, () => {
      if (!this.chat.isOpen || !batchOf(this.waiting, key)) return false;
      if (!chatSocket.resendMessageAfterAuthRecovery(this.payloadOf(entries), fail)) return false;
      this.advance({ type: 'resent', key, connectionId: socketClient.getSocketId() });
      return true;
    }).catch(fail);
  }

  /** Lines have no id, so none is sent twice on a guess: the user is told and decides. */
  private async lookForLostAnswer(overdue: readonly Delivery[]): Promise<void> {
    const { chat } = this;
    const known = new Set(idsOf(this.audience.history.paging.heldRows));
    await this.catchUp.run();
    if (!chat.isOpen) return;
    this.offerToContinue();
    if (chat.messages.some(({ id, fromBot }) => fromBot && !known.has(id))) return;

    const cut = idsOnCutConnections(overdue, socketClient.getSocketId());
    const lost = chat.messages.filter(
      ({ id, status }) => status === 'delivered' && cut.includes(id),
    );
    if (lost.length > 0) this.markNotSent(idsOf(lost));
  }

  /** Some stories have no other way to go on, and the button went with the request. */
  private offerToContinue(): void {
    const { chat } = this;
    if (!chat.flags.storyForwardEnabled || this.audience.cycles.isGenerating()) return;
    const [newest] = chat.messages;
    if (newest?.fromBot) {
      chat.setMessages((rows) => withTurnButtonsOf(rows, { ...newest, showPlayButton: true }));
    }
  }

  private giveUp(ids: readonly string[]): void {
    this.audience.cycles.settleResponseCycle();
    this.markNotSent(ids);
  }

  private markNotSent(ids: readonly string[]): void {
    this.chat.setMessages((rows) => updateLocalUserMessageStatus(rows, ids, 'sent'));
    emitToastEvent({ message: 'Message not sent. Please try again.' });
  }

  private wakeConnection(warning: string): void {
    ensureSocketConnected(() => this.chat.isOpen).catch((error: unknown) =>
      chatLogger.warn(warning, error),
    );
  }

  private payloadOf(entries: readonly PendingEntry[]) {
    const { slug, bot } = this.chat;
    return { user_messages: entries.map(({ text }) => text), slug, scene_id: bot.sceneId };
  }
}
