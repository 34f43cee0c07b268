import { chatLogger } from '@/platform/diagnostics/logger';
import { Timer } from '@/platform/lifecycle/Timer';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { ChatCatchUp } from '@/screens/chat/history/ChatCatchUp';
import type { HistoryLook } from '@/screens/chat/history/ChatHistory';
import { storedIdOf, withRowsBehind } from '@/screens/chat/history/pageJoins';
import { idsOf, removePlayButtons, withTurnButtonsOf } from '@/screens/chat/messages/turns';
import { userRow } from '@/screens/chat/messages/userRow';
import {
  asNotSent,
  updateLocalUserMessageStatus,
  withStoredIds,
} from '@/screens/chat/messages/userRowChanges';
import { emitToastEvent } from '@/services/appEvents';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { socketClient } from '@/services/socket/socketClient';
import { type AnswerAudience, AnswerReveal } from './AnswerReveal';
import { announceBatch } from './announce';
import { carriesMessages, readAnswerFrame } from './answerFrame';
import { findArrivals, reachesBehind } from './arrivals';
import { type ChatMessagePayload, chatSocket, ensureSocketConnected } from './chatSocket';
import { Lifetime } from './Lifetime';
import {
  advanceWaiting,
  isAwaiting,
  NOTHING_AWAITED,
  nextLookAt,
  type PendingEntry,
  type SentBatch,
  SILENCE_MS,
  standingOf,
  type WaitingAction,
  type WaitingEvent,
} from './waiting';

const MAX_STORY_FORWARD_COUNTER = 6;
/** After a page has brought what the socket did not, the rest of the answer may be lost too. */
const REST_OF_ANSWER_MS = 10_000;
/** Lets the frames of an answer that nobody shows come together. */
const STALE_MS = 500;

let nextConsumerNumber = 1;

/** Carries one conversation over the socket, and does what the rules of `waiting.ts` say. */
export class ChatExchange {
  readonly responseConsumerId = `chat-response-${nextConsumerNumber++}`;
  private waiting = NOTHING_AWAITED;
  private storyForwardCounter = 0;
  /** Requests to go on that wait for a connection. */
  private queuedForwards = 0;
  /** Has taken over from this one. */
  private heir: ChatExchange | null = null;
  private readonly watchdog = new Timer();
  private readonly reveal: AnswerReveal;
  private readonly catchUp: ChatCatchUp;
  private readonly life: Lifetime<ChatExchange>;

  constructor(
    private readonly chat: ChatContext,
    private readonly audience: AnswerAudience,
  ) {
    const { cycles, history } = audience;
    this.reveal = new AnswerReveal(chat, audience);
    this.catchUp = new ChatCatchUp(chat, history, {
      nextLookAt: () => nextLookAt(this.waiting, socketClient.getSocketId()),
      isEnough: (rows, { at, connectionId }) => {
        const { unseen } = this.waiting;
        const isAsked = (batch: SentBatch) =>
          standingOf(this.waiting, batch, connectionId, at) === 'uncertain';
        return reachesBehind(unseen.filter(isAsked), rows);
      },
      onLook: (look) => this.compare(look),
      onMissedRows: (count) => {
        this.advance({ type: 'missedRowsCame', count });
        if (isAwaiting(this.waiting)) this.waitFor(REST_OF_ANSWER_MS);
        else this.offerToContinue();
      },
    });
    this.life = new Lifetime<ChatExchange>(chat, this, {
      listen: () => this.listen(),
      isBusy: () => this.isBusy,
      isKept: () => this.ownRows.some((row) => row.isNotSent || row.uploadError),
      forget: () => this.abandon(),
    });
    chat.whileOpen(() => {
      const stopWatching = cycles.store.subscribe(({ isResponseGenerating }) =>
        this.watch(isResponseGenerating),
      );
      this.armCycles();
      return () => {
        stopWatching();
        cycles.resetResponseCycles();
      };
    });
    chat.whileFocused(() => {
      if (!this.life.isSpeaking) this.speakAgain();
      socketClient.setResponseConsumerFocused(this.responseConsumerId, true);
      return () => socketClient.setResponseConsumerFocused(this.responseConsumerId, false);
    });
    this.lookOnReturn();
  }

  /** Goes on where the chat was left. It must run before anything else that the opening starts. */
  takeOver(): void {
    const before = this.life.takeOver();
    this.heir = null;
    if (!before) return;
    before.heir = this;
    before.audience.cycles.resetResponseCycles();
    this.waiting = before.waiting;
    this.queuedForwards = before.queuedForwards;
    // Its older pages follow from what it has read itself.
    const rows = withRowsBehind(before.audience.history.paging.heldRows, this.chat.messages);
    this.chat.setMessages(rows);
  }

  /** The caller has armed the batch's response cycle. */
  sendBatchedMessages(entries: readonly PendingEntry[]): void {
    const { chat } = this;
    chat.setMessages(removePlayButtons);
    if (entries.length === 0 || !chat.account.isCurrent()) return;

    const texts = entries.map(({ text }) => text);
    const payload = { user_messages: texts, slug: chat.slug, scene_id: chat.bot.sceneId };
    chatLogger.log('Sending batched messages:', texts, chat.slug);
    const onEmitted = (admissionId?: number) => {
      this.current.noteSent(entries, payload, admissionId);
      announceBatch(chat, texts);
    };
    const onRefused = () => {
      chatLogger.error('Failed to queue batched messages: socket queue is full');
      this.current.giveUp(entries);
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
    this.queuedForwards += 1;
    const isAccepted = chatSocket.sendMessageWhenConnected(
      {
        slug: chat.slug,
        scene_id: chat.bot.sceneId ?? '',
        user_messages: [],
        story_forward_counter: this.storyForwardCounter,
      },
      () => this.current.noteStoryForward({ hasLeft: true }),
      () => this.current.noteStoryForward({ hasLeft: false }),
    );
    if (!isAccepted) {
      this.queuedForwards -= 1;
      return;
    }
    cycles.armResponseCycle();
    this.wakeConnection('Socket recovery failed; story-forward remains queued');
  };

  registerSentVoiceMessage(id: string, payload: ChatMessagePayload): void {
    this.current.noteSent([{ id, text: '' }], payload);
  }

  /** For what goes on when the chat was left, and perhaps opened again. */
  changeOwnRow(id: string, change: Partial<ChatMessage>): void {
    const { chat } = this.current;
    chat.setMessages((rows) => rows.map((row) => (row.id === id ? { ...row, ...change } : row)));
    this.current.life.endIfDone();
  }

  /** What the user has deleted is not missing from the history. */
  forgetDeleted(): void {
    const leftIds = new Set(idsOf(this.audience.history.paging.heldRows));
    this.advance({ type: 'linesDeleted', leftIds });
  }

  /** Gives up all that is awaited or being revealed, without a word to the user. */
  abandon(): void {
    chatSocket.withdrawMessages(this.chat.slug);
    this.queuedForwards = 0;
    this.reveal.endRunning();
    this.audience.suggestions.dropHeldFrame();
    this.advance({ type: 'closed' });
    this.audience.cycles.resetResponseCycles();
    this.chat.setMessages((rows) => rows.filter(({ storedAs }) => storedAs !== null));
  }

  readonly handleChatResponse = (received: unknown): void => {
    chatLogger.log('chat response', received);
    // The rest of an answer in the conversation that is being cleared.
    if (this.chat.store.getState().isReloading && !isAwaiting(this.waiting)) return;
    const frame = readAnswerFrame(received);
    // An empty frame may end a turn that was cleared away, long after the new opening has come.
    if (carriesMessages(frame)) this.chat.setMessages(removePlayButtons);
    if (frame.isRegeneration && carriesMessages(frame)) {
      if (!this.reveal.isWanted(frame)) {
        this.catchUp.lookIn(STALE_MS);
        return;
      }
      if (!this.audience.regenerate.deletionsApplied) this.advance({ type: 'regenerationBegan' });
    }
    const { slug } = this.chat;
    const connectionId = socketClient.getSocketId();
    this.advance({ type: 'frameArrived', frame, ownSlug: slug, connectionId });
  };

  /** Asks a page what has become of the lines, before it is shown. */
  compare({ rows, reachesBeginning, at, connectionId }: HistoryLook): void {
    // A covered chat may be loaded while the same one above it speaks for both.
    if (!this.life.isSpeaking) return;
    const { unseen, takenIds } = this.waiting;
    const arrivals = findArrivals(unseen, { rows, reachesBeginning, takenIds }, (batch) =>
      standingOf(this.waiting, batch, connectionId, at),
    );
    this.advance({ type: 'looked', arrivals, at, connectionId, knownIds: this.knownIds });
  }

  /** The same chat was opened above this one, and has closed. */
  private speakAgain(): void {
    this.takeOver();
    this.life.goOn();
    this.armCycles();
    this.catchUp.lookIn(0);
  }

  private armCycles(): void {
    for (const _answer of this.waiting.awaited) this.audience.cycles.armResponseCycle();
  }

  /** Whoever speaks for this conversation now. */
  private get current(): ChatExchange {
    return this.heir?.current ?? this;
  }

  private get knownIds(): ReadonlySet<string> {
    const held = this.audience.history.paging.heldRows;
    return new Set(held.filter(({ storedAs }) => storedAs !== null).map(storedIdOf));
  }

  private noteSent(
    lines: readonly PendingEntry[],
    payload: ChatMessagePayload,
    admissionId?: number,
  ): void {
    if (!this.chat.account.isCurrent()) return;
    this.life.goOn();
    const batch: SentBatch = {
      key: idsOf(lines).join(),
      lines,
      payload,
      isVoice: payload.s3_key !== undefined,
      knownIds: this.knownIds,
      leftAt: Date.now(),
      connectionId: socketClient.getSocketId(),
      isAnswered: false,
    };
    this.advance({ type: 'batchLeft', batch, admissionId });
  }

  private noteStoryForward({ hasLeft }: { hasLeft: boolean }): void {
    this.queuedForwards -= 1;
    if (!hasLeft) this.audience.cycles.settleResponseCycle();
    else if (this.chat.account.isCurrent()) this.advance({ type: 'storyForwardLeft' });
  }

  private advance(event: WaitingEvent): void {
    const [waiting, actions] = advanceWaiting(this.waiting, event);
    this.waiting = waiting;
    const isSignOfLife = event.type === 'batchLeft' || actions.some(({ type }) => type === 'show');
    this.watch(isSignOfLife);
    for (const action of actions) this.perform(action);
    this.catchUp.plan();
    this.life.endIfDone();
  }

  private perform(action: WaitingAction): void {
    const { chat, audience } = this;
    const { paging } = audience.history;
    switch (action.type) {
      case 'claim':
        chatSocket.claimResponseAdmission(action.admissionId, this.responseConsumerId);
        break;
      case 'cancel':
        chatSocket.cancelResponseAdmission(action.admissionId);
        break;
      case 'setStatus':
        paging.changeRows((rows) => updateLocalUserMessageStatus(rows, action.ids, action.status));
        break;
      case 'stored':
        this.nameStoredLines(action.copies);
        break;
      case 'renewToken':
        chatSocket.refreshAfterAuthRejection().catch((error: unknown) => {
          chatLogger.error('Failed to reconnect:', error);
          this.current.advance({ type: 'renewalFailed' });
        });
        break;
      case 'resend':
        this.resend(action.batch);
        break;
      case 'show':
        // Other parts of the app tell of the answers in a chat that was left.
        if (!chat.isOpen) break;
        this.reveal.show(action).catch((error: unknown) => {
          chatLogger.error('Failed to show an answer:', error);
        });
        break;
      case 'endEmpty':
        if (action.settles) audience.cycles.settleResponseCycle();
        audience.onResponseLanded(true);
        break;
      case 'giveUp':
        this.giveUp(action.batch.lines, action.settles);
        break;
      case 'catchUp':
        void this.catchUp.look().then(() => this.offerToContinue());
        break;
    }
  }

  /** Where the list lacks a line, because it reaches less far back, its copy stands for it. */
  private nameStoredLines(copies: ReadonlyMap<string, string>): void {
    const { paging } = this.audience.history;
    const heldIds = new Set(idsOf(paging.heldRows));
    const held = new Map([...copies].filter(([id]) => heldIds.has(id)));
    paging.changeRows((rows) => withStoredIds(rows, held));
  }

  private resend({ key, payload }: SentBatch): void {
    const fail = () => this.current.advance({ type: 'resendFailed', key });
    if (!chatSocket.resendMessageAfterAuthRecovery(payload, fail)) fail();
  }

  /** Keeps the watchdog running exactly while anything is awaited. */
  private watch(restart: boolean): void {
    if (!isAwaiting(this.waiting) && !this.audience.cycles.isGenerating()) {
      this.watchdog.stop();
    } else if (restart || !this.watchdog.isRunning) {
      this.waitFor(SILENCE_MS);
    }
  }

  private waitFor(ms: number): void {
    const { cycles, suggestions } = this.audience;
    this.watchdog.start(ms, () => {
      suggestions.dropHeldFrame();
      this.advance({ type: 'timedOut' });
      cycles.resetResponseCycles();
    });
  }

  private lookOnReturn(): void {
    const { chat } = this;
    const { regenerate } = this.audience;
    let isReturn = false;
    let isStale = false;
    chat.whileFocused(() => {
      if (isReturn && (isStale || chat.messages[0]?.isUser)) void this.catchUp.look();
      isReturn = true;
      isStale = false;
      return undefined;
    });
    chat.whileOpen(() =>
      regenerate.store.subscribe(({ isRegenerating }) => {
        // Covering the chat gives a regeneration up, and the server goes on with it.
        if (!isRegenerating && !chat.isFocused) isStale = true;
      }),
    );
  }

  /** Some stories have no other way to go on, and the button went with the request. */
  private offerToContinue(): void {
    const { chat } = this;
    if (!chat.isOpen || !chat.flags.storyForwardEnabled || this.audience.cycles.isGenerating()) {
      return;
    }
    const [newest] = chat.messages;
    if (newest?.fromBot) {
      chat.setMessages((rows) => withTurnButtonsOf(rows, { ...newest, showPlayButton: true }));
    }
  }

  private giveUp(lines: readonly PendingEntry[], settles = true): void {
    const { chat } = this;
    const { cycles, history } = this.audience;
    if (!chat.account.isCurrent()) return;
    if (settles) cycles.settleResponseCycle();
    // A first page may have taken a line for an older one.
    const held = new Set(idsOf(history.paging.heldRows));
    const gone = lines.filter(({ id, text }) => text && !held.has(id));
    const rows = gone.map(({ id, text }) => ({ ...userRow(text), id })).reverse();
    if (rows.length > 0) chat.setMessages((others) => [...rows, ...others]);
    history.paging.changeRows((others) => asNotSent(others, idsOf(lines)));
    const whose = chat.isFocused || !chat.bot.name ? '' : ` to ${chat.bot.name}`;
    emitToastEvent({ message: `Message${whose} not sent. Please try again.` });
  }

  private listen(): () => void {
    const { chat, responseConsumerId: id } = this;
    socketClient.registerResponseConsumer(id, chat.slug, this.handleChatResponse);
    for (const { admissionId } of this.waiting.awaited) {
      if (admissionId !== undefined) chatSocket.claimResponseAdmission(admissionId, id);
    }
    const stopWaiting = socketClient.onConnected(() => {
      this.advance({ type: 'connected', at: Date.now() });
      // Something may have been said or answered over the connection that is gone.
      const hasAsked =
        isAwaiting(this.waiting) ||
        this.audience.regenerate.isRunning ||
        chat.messages.some(({ storedAs }) => storedAs !== undefined);
      if (chat.isOpen && hasAsked) void this.catchUp.look();
    });
    this.catchUp.start();
    return () => {
      stopWaiting();
      this.catchUp.stop();
      this.watchdog.stop();
      socketClient.unregisterResponseConsumer(id);
    };
  }

  /** The user's lines that no page has shown. */
  private get ownRows(): readonly ChatMessage[] {
    return this.audience.history.paging.heldRows.filter(({ storedAs }) => storedAs === null);
  }

  private get isBusy(): boolean {
    const { awaited, unseen } = this.waiting;
    const connectionId = socketClient.getSocketId();
    return (
      awaited.length > 0 ||
      this.queuedForwards > 0 ||
      unseen.some(
        (batch) => standingOf(this.waiting, batch, connectionId, Date.now()) !== 'answered',
      ) ||
      this.ownRows.some((row) => row.status === 'sent' && !row.isNotSent && !row.uploadError)
    );
  }

  private wakeConnection(warning: string): void {
    ensureSocketConnected(() => this.chat.isOpen).catch((error: unknown) =>
      chatLogger.warn(warning, error),
    );
  }
}
