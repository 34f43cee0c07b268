/*
 * Sends the user's lines over the shared socket and follows each batch until it is answered, given
 * up or abandoned. Socket frames, history pages, send results and timeouts all become events for
 * `advance`, which replaces the `waiting` state and then performs the actions returned with it.
 * History looks through `catchUp` fill in what the socket missed, and `keep` stores what is still
 * open so that `resume` can go on with it. Several exchanges may exist for one chat, so callbacks
 * that can come late go through `life.current` instead of `this`.
 */
import { chatLogger } from '@/platform/diagnostics/logger';
import { Timer } from '@/platform/lifecycle/Timer';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { ChatCatchUp } from '@/screens/chat/history/ChatCatchUp';
import type { HistoryLook } from '@/screens/chat/history/ChatHistory';
import { replaceRows } from '@/screens/chat/history/pageJoins';
import { idsOf, removePlayButtons, withOfferedButtons } from '@/screens/chat/messages/turns';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { type KeptChat, keepLines } from '@/services/chat/keptLines';
import { socketClient } from '@/services/socket/socketClient';
import { type AnswerAudience, AnswerReveal } from './AnswerReveal';
import { announceBatch } from './announce';
import { carriesMessages, readAnswerFrame } from './answerFrame';
import { findArrivals, reachesBehind, type Standing } from './arrivals';
import { type ChatMessagePayload, chatSocket, ensureSocketConnected } from './chatSocket';
import { batchesOfKept, keptChatOf, unsentRowsOf, waitingLinesOf } from './keptChat';
import { Lifetime } from './Lifetime';
import { lookOnReturn } from './lookOnReturn';
import { StoryForward } from './StoryForward';
import { confirmEarnedDay, countForDay } from './sentCount';
import { UserLines } from './UserLines';
import { advanceWaiting } from './waiting/advanceWaiting';
import {
  nextLookAt,
  REST_OF_ANSWER_MS,
  SILENCE_MS,
  STALE_ANSWER_MS,
  standingOf,
} from './waiting/lookTimes';
import {
  isAwaiting,
  NOTHING_AWAITED,
  type PendingEntry,
  type SentBatch,
  type WaitingAction,
  type WaitingEvent,
} from './waiting/waiting';

/**
 * Shared by all exchanges in the module, so two of them for the same chat register as, say,
 * `chat-response-1` and `chat-response-2`, and one can unregister without removing the other.
 */
let nextConsumerNumber = 1;

/**
 * Carries one conversation over the socket. What its events mean is decided in `waiting/`; here it
 * sends, hears, and does what was decided.
 */
export class ChatExchange {
  readonly responseConsumerId = `chat-response-${nextConsumerNumber++}`;
  /**
   * Replaced as a whole, in `advance` and `takeOver`, and not changed in place here.
   */
  private waiting = NOTHING_AWAITED;
  private readonly silence = new Timer();
  private readonly lines: UserLines;
  private readonly storyForward: StoryForward;
  private readonly reveal: AnswerReveal;
  private readonly catchUp: ChatCatchUp;
  private readonly life: Lifetime<ChatExchange>;

  constructor(
    private readonly chat: ChatContext,
    private readonly audience: AnswerAudience,
  ) {
    const { cycles, history, regenerate } = audience;
    this.lines = new UserLines(chat, history.paging);
    this.storyForward = new StoryForward(chat, cycles);
    this.reveal = new AnswerReveal(chat, audience);
    this.catchUp = new ChatCatchUp(chat, history, {
      nextLookAt: () => {
        const { doubtedUntil } = regenerate;
        const forLines = nextLookAt(this.waiting, socketClient.getSocketId());
        // The earlier of the two times wins. With lines due at 5000 and a doubt until 3000 the
        // result is 3000; without a doubt it is 5000; without lines it is whatever the doubt says,
        // possibly nothing.
        return forLines === null ? doubtedUntil : Math.min(forLines, doubtedUntil ?? forLines);
      },
      // Just the batches still uncertain at the look's own time and connection decide how far back
      // the pages must reach.
      isEnough: (rows, { at, connectionId }) =>
        reachesBehind(this.unseenOf('uncertain', connectionId, at), rows),
      onLook: (look) => {
        this.compare(look);
        regenerate.compare(look);
      },
      // With no answers found, this does no more than offer the buttons.
      onCaughtUp: (answers) => {
        if (answers > 0) {
          audience.suggestions.withdraw();
          audience.onResponseLanded(true);
          this.advance({ type: 'missedRowsCame', count: answers });
          // This must follow `advance`, which may itself start the silence timer with
          // `SILENCE_MS`; the wait for the rest of the answer has to be set last.
          if (isAwaiting(this.waiting)) this.endAfter(REST_OF_ANSWER_MS);
        }
        this.offerButtons();
      },
    });
    this.life = new Lifetime<ChatExchange>(chat, this, {
      listen: () => this.listen(),
      isBusy: () => this.isBusy,
      isKept: () => this.lines.haveFailed,
      forget: () => this.abandon(),
    });
    chat.whileOpen(() => {
      const stopWatching = cycles.store.subscribe(({ isResponseGenerating }) => {
        this.watchSilence(isResponseGenerating);
        // The bot answers to what was said on other devices too.
        if (isResponseGenerating) this.catchUp.lookAnew();
      });
      // Closing resets the cycles but leaves `waiting` alone, so a chat opened with answers still
      // awaited has to arm them again.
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
    lookOnReturn(chat, () => this.catchUp.lookAnew());
    // Compares the arrays by identity, so a store change that leaves the messages alone does not
    // write the kept lines again.
    chat.store.subscribe(({ messages }, before) => {
      if (messages !== before.messages) this.keep();
    });
  }

  /** Goes on where the chat was left. It must run before anything else that the opening starts. */
  takeOver(): void {
    const before = this.life.takeOver();
    if (!before) return;
    // The earlier exchange's cycles are cleared because its awaited answers now belong here, and
    // `armCycles` arms them on this side.
    before.audience.cycles.resetResponseCycles();
    this.waiting = before.waiting;
    this.storyForward.queued = before.storyForward.queued;
    this.audience.history.paging.takeOver(before.audience.history.paging.heldRows);
  }

  /** Goes on with what the page before this one has left, or a tab that was closed. */
  resume(kept: KeptChat): void {
    const { chat, audience } = this;
    const unsent = unsentRowsOf(kept);
    this.life.goOn();
    if (unsent.length > 0) {
      const { isLoaded } = audience.history;
      chat.setMessages((rows) =>
        isLoaded ? replaceRows(unsent, unsent, rows) : [...unsent, ...rows],
      );
      // A first page that was asked for before would take them for newer than itself.
      if (chat.isOpen) void audience.history.initializeChat();
    }
    // The batches that had already left are restored before the unsent lines go out, so the new
    // batch joins a state that knows the older ones.
    const { takenIds } = kept;
    this.advance({ type: 'resumed', batches: batchesOfKept(kept), takenIds, at: Date.now() });
    const waiting = waitingLinesOf(unsent);
    if (waiting.length === 0) return;
    // One cycle for the whole batch, not one for each line: three waiting lines go out as a single
    // payload with three `user_messages`.
    audience.cycles.armResponseCycle();
    this.sendBatchedMessages(waiting);
  }

  /** The caller has armed the batch's response cycle. */
  sendBatchedMessages(entries: readonly PendingEntry[]): void {
    const { chat } = this;
    // Stands before the check for an empty batch, so the buttons go even when there is nothing to
    // send.
    chat.setMessages(removePlayButtons);
    if (entries.length === 0 || !chat.account.isCurrent()) return;

    const texts = entries.map(({ text }) => text);
    const payload = { user_messages: texts, slug: chat.slug, scene_id: chat.bot.sceneId };
    chatLogger.log('Sending batched messages:', texts, chat.slug);
    // The batch may leave the queue long after this call, when the chat was closed or opened anew,
    // so the exchange current at that time records it.
    const onEmitted = (admissionId?: number) => {
      this.life.current.noteSent(entries, payload, admissionId);
      announceBatch(chat, texts);
    };
    const onRefused = () => {
      chatLogger.error('Failed to queue batched messages: socket queue is full');
      this.life.current.giveUp(entries);
    };
    // A refusal can be told by the return value or later through the callback; both end in
    // `giveUp`. An accepted batch may still be waiting for a connection, hence the wake-up.
    if (chatSocket.sendMessageWhenConnected(payload, onEmitted, onRefused)) {
      this.wakeConnection('Socket recovery failed; batched messages remain queued');
    } else {
      onRefused();
    }
  }

  readonly handlePlayButtonPress = (): void => {
    const isAccepted = this.storyForward.ask((hasLeft) =>
      this.life.current.noteStoryForward(hasLeft),
    );
    if (isAccepted) this.wakeConnection('Socket recovery failed; story-forward remains queued');
  };

  /**
   * Nothing is sent here. The voice message enters the waiting state under its row's id, with
   * empty text and no admission id.
   */
  registerSentVoiceMessage(id: string, payload: ChatMessagePayload): void {
    this.life.current.noteSent([{ id, text: '' }], payload);
  }

  /** For what goes on when the chat was left, and perhaps opened again. */
  changeOwnRow(id: string, change: Partial<ChatMessage>): void {
    const { chat, life } = this.life.current;
    chat.setMessages((rows) => rows.map((row) => (row.id === id ? { ...row, ...change } : row)));
    // The changed row may have been the last thing that kept an exchange busy after its chat was
    // left.
    life.endIfDone();
  }

  /** What the user has deleted is not missing from the history. */
  forgetDeleted(): void {
    this.advance({ type: 'linesDeleted', leftIds: this.lines.heldIds });
  }

  /** Gives up all that is awaited or being revealed, without a word to the user. */
  abandon(): void {
    // Queued messages are withdrawn first, so that none leaves after the state is closed. The
    // story-forward count is cleared before `advance`, because `isBusy` reads it and `advance`
    // finishes by asking whether this exchange is done.
    chatSocket.withdrawMessages(this.chat.slug);
    this.storyForward.queued = 0;
    this.reveal.endRunning();
    this.audience.suggestions.dropHeldFrame();
    this.advance({ type: 'closed' });
    this.audience.cycles.resetResponseCycles();
    this.lines.forget();
  }

  readonly handleChatResponse = (received: unknown): void => {
    chatLogger.log('chat response', received);
    // The rest of an answer in the conversation that is being cleared.
    if (this.chat.store.getState().isReloading && !isAwaiting(this.waiting)) return;
    const frame = readAnswerFrame(received);
    // An empty frame may end a turn that was cleared away, long after the new opening has come.
    if (carriesMessages(frame)) this.chat.setMessages(removePlayButtons);
    if (frame.isRegeneration && carriesMessages(frame)) {
      // An unwanted regeneration frame does not reach the waiting state; a look at the history is
      // planned instead.
      if (!this.reveal.isWanted(frame)) {
        this.catchUp.lookIn(STALE_ANSWER_MS);
        return;
      }
      // Goes ahead of `frameArrived`, so the state knows of the regeneration before it judges the
      // frame.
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
    // Batches are judged by the time and connection at which the page was asked for, not by the
    // present ones.
    const { unseen, takenIds } = this.waiting;
    const arrivals = findArrivals(unseen, { rows, reachesBeginning, takenIds }, (batch) =>
      standingOf(this.waiting, batch, connectionId, at),
    );
    // If the socket has reconnected since the page was asked for, `connectionId` is passed as
    // null, so the old connection is not mistaken for the present one. `at` belongs to the look,
    // `now` to this moment.
    this.advance({
      type: 'looked',
      arrivals,
      at,
      connectionId: connectionId === socketClient.getSocketId() ? connectionId : null,
      knownIds: this.lines.knownIds,
      now: Date.now(),
    });
  }

  private listen(): () => void {
    const { chat, responseConsumerId: id } = this;
    socketClient.registerResponseConsumer(id, chat.slug, this.handleChatResponse);
    // Admissions taken over from another exchange were claimed under its consumer id and must be
    // claimed again under this one. Answers without an admission id have nothing to claim.
    for (const { admissionId } of this.waiting.awaited) {
      if (admissionId !== undefined) chatSocket.claimResponseAdmission(admissionId, id);
    }
    // Lets a first connection with nothing awaited pass without a look, while later reconnections
    // of a focused chat do cause one.
    let hasBeenConnected = socketClient.isConnected();
    const stopWaiting = socketClient.onConnected(() => {
      this.audience.regenerate.noteConnection();
      this.advance({ type: 'connected', at: Date.now() });
      // Something may have been said or answered meanwhile, here or on another device.
      if (chat.isFocused && (hasBeenConnected || isAwaiting(this.waiting))) this.catchUp.lookAnew();
      hasBeenConnected = true;
    });
    this.catchUp.start();
    return () => {
      stopWaiting();
      this.catchUp.stop();
      this.silence.stop();
      socketClient.unregisterResponseConsumer(id);
    };
  }

  /** The same chat was opened above this one, and has closed. */
  private speakAgain(): void {
    // The state must be taken over before the cycles are armed, since `armCycles` counts the
    // awaited answers in it.
    this.takeOver();
    this.life.goOn();
    this.armCycles();
    this.catchUp.lookIn(0);
  }

  private armCycles(): void {
    // Two awaited answers arm two cycles, none arms nothing. It adds to what is armed already and
    // resets nothing.
    for (const _answer of this.waiting.awaited) this.audience.cycles.armResponseCycle();
  }

  private noteSent(
    lines: readonly PendingEntry[],
    payload: ChatMessagePayload,
    admissionId?: number,
  ): void {
    if (!this.chat.account.isCurrent()) return;
    this.life.goOn();
    // The key joins the row ids, so lines `a` and `b` give `a,b`; `resend` reports a failure by
    // it. Known ids, time and connection are those of the moment of leaving, which later looks are
    // measured against.
    const batch: SentBatch = {
      key: idsOf(lines).join(),
      lines,
      payload,
      isVoice: payload.s3_key !== undefined,
      knownIds: this.lines.knownIds,
      leftAt: Date.now(),
      connectionId: socketClient.getSocketId(),
      isAnswered: false,
    };
    this.advance({ type: 'batchLeft', batch, admissionId });
  }

  private noteStoryForward(hasLeft: boolean): void {
    // The request is no longer queued whether it left or failed. A failed one will bring no
    // answer, so its cycle is settled here.
    this.storyForward.queued -= 1;
    if (!hasLeft) this.audience.cycles.settleResponseCycle();
    else if (this.chat.account.isCurrent()) this.advance({ type: 'storyForwardLeft' });
  }

  private advance(event: WaitingEvent): void {
    const [waiting, actions] = advanceWaiting(this.waiting, event);
    // Stored before any action runs, because an action can call `advance` again at once, as a
    // resend that fails immediately does, and that call must start from the new state.
    this.waiting = waiting;
    // Just a batch that left or an answer to show restarts a running timer. Other events, such as
    // a reconnection, do not prolong the wait.
    const isSignOfLife = event.type === 'batchLeft' || actions.some(({ type }) => type === 'show');
    this.watchSilence(isSignOfLife);
    for (const action of actions) this.perform(action);
    if (!isAwaiting(waiting)) confirmEarnedDay(this.chat.slug);
    // These steps read the fields, not the local result, so they come after the actions and see
    // what those have changed.
    this.catchUp.plan();
    this.keep();
    this.life.endIfDone();
  }

  private keep(): void {
    const { chat, waiting, audience } = this;
    // The lines are kept under the slug, so a covered exchange would overwrite what the one
    // speaking for the chat has written.
    if (!this.life.isSpeaking || !chat.account.isCurrent()) return;
    const [id, at] = [socketClient.getSocketId(), Date.now()];
    const isCertain = (batch: SentBatch) => standingOf(waiting, batch, id, at) === 'answered';
    const { heldRows } = audience.history.paging;
    keepLines(chat.slug, keptChatOf(chat.bot, heldRows, waiting, isCertain));
  }

  private perform(action: WaitingAction): void {
    const { chat, audience, lines } = this;
    switch (action.type) {
      case 'claim':
        chatSocket.claimResponseAdmission(action.admissionId, this.responseConsumerId);
        break;
      case 'cancel':
        chatSocket.cancelResponseAdmission(action.admissionId);
        break;
      case 'setStatus':
        lines.setStatus(action.ids, action.status);
        break;
      case 'stored':
        lines.nameStored(action.copies);
        break;
      case 'renewToken':
        // The renewal is not waited for. Its failure returns as an event to whichever exchange is
        // current by then.
        chatSocket.refreshAfterAuthRejection().catch((error: unknown) => {
          chatLogger.error('Failed to reconnect:', error);
          this.life.current.advance({ type: 'renewalFailed' });
        });
        break;
      case 'count':
        countForDay(chat.slug, action.batch?.payload);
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
        // The buttons are offered after the look has finished, so they are judged against the rows
        // it brought.
        void this.catchUp.look().then(() => this.offerButtons());
        break;
    }
  }

  private resend({ key, lines, payload }: SentBatch): void {
    // The status is set before sending, so a failure reported at once comes after it and is not
    // overwritten by `delivered`.
    this.lines.bringBack(lines, 'delivered');
    const fail = () => this.life.current.advance({ type: 'resendFailed', key });
    if (!chatSocket.resendMessageAfterAuthRecovery(payload, fail)) fail();
  }

  /** A turn whose end did not come over the socket, or whose request was lost, is left without them. */
  private offerButtons(): void {
    const { chat } = this;
    if (!chat.isOpen || this.audience.cycles.isGenerating()) return;
    chat.setMessages((rows) => withOfferedButtons(rows, chat.flags));
  }

  private giveUp(lines: readonly PendingEntry[], settles = true): void {
    if (!this.chat.account.isCurrent()) return;
    // The cycle was armed before the batch was sent, so a refused batch settles it by default; a
    // `giveUp` action says for itself whether to.
    if (settles) this.audience.cycles.settleResponseCycle();
    this.lines.giveUp(lines);
  }

  /** Keeps the timer running exactly while anything is awaited. */
  private watchSilence(restart: boolean): void {
    // A running cycle counts even with nothing awaited, so the timer covers that too. Without
    // `restart`, a deadline already set stays as it is.
    if (!isAwaiting(this.waiting) && !this.audience.cycles.isGenerating()) {
      this.silence.stop();
    } else if (restart || !this.silence.isRunning) {
      this.endAfter(SILENCE_MS);
    }
  }

  private endAfter(ms: number): void {
    const { cycles, suggestions } = this.audience;
    this.silence.start(ms, () => {
      suggestions.dropHeldFrame();
      // The actions of `timedOut` may settle cycles themselves, so the reset follows them and
      // clears what is left.
      this.advance({ type: 'timedOut' });
      cycles.resetResponseCycles();
    });
  }

  private get isBusy(): boolean {
    const { awaited, unseen } = this.waiting;
    // An unseen batch already known to be answered does not keep the exchange busy. With three
    // unseen and two of them answered, 2 < 3 holds and it is still busy.
    const stored = this.unseenOf('answered', socketClient.getSocketId(), Date.now());
    return (
      awaited.length > 0 ||
      this.storyForward.queued > 0 ||
      stored.length < unseen.length ||
      this.lines.areWaiting
    );
  }

  /**
   * Time and connection are parameters because a look is judged by its own moment, while `isBusy`
   * asks about the present.
   */
  private unseenOf(standing: Standing, connectionId: string | null, at: number): SentBatch[] {
    const { waiting } = this;
    return waiting.unseen.filter(
      (batch) => standingOf(waiting, batch, connectionId, at) === standing,
    );
  }

  private wakeConnection(warning: string): void {
    // A failure is just logged, and the lines are not given up here. Whether the chat is open is
    // asked through a function, so the answer is current whenever it is needed.
    ensureSocketConnected(() => this.chat.isOpen).catch((error: unknown) =>
      chatLogger.warn(warning, error),
    );
  }
}
