/*
 * Turns one emit and the later frame that answers it into a promise. A request is refused at once
 * if the channel is not open or another is pending; otherwise it is stored, a timer starts, and
 * the event is sent. A matching frame, the time-out, a failed send or the closing of the channel
 * then settles it. The pending slot decides who may still answer, and it is mirrored in the draft
 * store's generating flag.
 */
import type * as v from 'valibot';
import { logger } from '@/platform/diagnostics/logger';
import { socketClient } from '@/services/socket/socketClient';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { StudioSocketError } from '@/services/studio/studioErrors';
import { DEFAULT_STUDIO_SOCKET_TIMEOUT_MS, handleStudioSocketFrame } from '../api/socketFrame';

export interface StudioSocketRequest<Schema extends v.GenericSchema> {
  emitEvent: string;
  payload: object;
  /** Of the reply's data. */
  schema: Schema;
  /** Frames carry no request id: this and the event's name are all that ties a reply to us. */
  matchSlug: string;
  timeoutMs?: number;
}

interface PendingRequest {
  take(frame: unknown): void;
  fail(error: StudioSocketError): void;
}

const log = logger.withPrefix('StudioSocket');

/** Asks over the socket and waits for the reply on one event, one request at a time. */
export class StudioSocketChannel {
  private pending: PendingRequest | null = null;
  private isOpen = false;

  constructor(private readonly responseEvent: string) {}

  /** Listens until the returned function is called, which cancels what is pending. */
  open(): () => void {
    this.isOpen = true;
    socketClient.on(this.responseEvent, this.receive);
    // The listener is removed by identity, which works because receive is one arrow function for
    // the life of the channel.
    return () => {
      this.isOpen = false;
      this.pending?.fail(cancelled());
      socketClient.removeListener(this.responseEvent, this.receive);
    };
  }

  /**
   * An arrow property, so callers may take it off the channel and call it without losing the
   * instance.
   */
  readonly request = <Schema extends v.GenericSchema>(
    request: StudioSocketRequest<Schema>,
  ): Promise<v.InferOutput<Schema>> => {
    // Nobody would hear the reply, and the wizard would stay locked until the time-out.
    if (!this.isOpen) return Promise.reject(cancelled());
    if (this.pending) {
      return Promise.reject(unavailable(`A ${this.responseEvent} request is already in flight`));
    }

    return new Promise((resolve, reject) => {
      const { emitEvent, payload } = request;
      const { fail } = this.awaitReply(request, resolve, reject);
      log.log(`emitting ${emitEvent}`, payload);
      // A send can fail through this callback, through the returned false, or both. Whichever
      // comes second does nothing, because the first has already emptied the slot.
      const isAccepted = socketClient.emitWhenConnected(emitEvent, payload, undefined, (error) =>
        fail(unavailable(error.message)),
      );
      if (!isAccepted) fail(unavailable(`Socket refused to send ${emitEvent}`));
    });
  };

  private awaitReply<Schema extends v.GenericSchema>(
    request: StudioSocketRequest<Schema>,
    resolve: (value: v.InferOutput<Schema>) => void,
    reject: (error: StudioSocketError) => void,
  ): PendingRequest {
    const { responseEvent } = this;
    const { timeoutMs = DEFAULT_STUDIO_SOCKET_TIMEOUT_MS } = request;
    // The callback names an entry that is declared further down. That works because a timer cannot
    // fire before this method has returned.
    const timer = setTimeout(() => {
      pending.fail(new StudioSocketError('timeout', `Generation timed out after ${timeoutMs}ms`));
    }, timeoutMs);

    /** Only the first end counts, so a late one leaves a newer request alone. */
    const settle = (answerCaller: () => void) => {
      // The slot is emptied before the caller is answered, so a handler that asks again at once is
      // not refused as already in flight.
      if (this.pending !== pending) return;
      clearTimeout(timer);
      this.setPending(null);
      answerCaller();
    };

    const pending: PendingRequest = {
      fail: (error) => settle(() => reject(error)),
      take(frame) {
        // An ignored frame leaves both the entry and its timer as they are, so the wait goes on
        // for the rest of the original time-out.
        const decision = handleStudioSocketFrame(frame, { ...request, responseEvent });
        if (decision.type === 'ignore') {
          log.log(`ignored ${responseEvent} — frame did not match in-flight request`);
        } else if (decision.type === 'resolve') {
          log.log(`resolved ${responseEvent}`, decision.value);
          settle(() => resolve(decision.value));
        } else {
          const { reason, statusCode, serverError } = decision.error;
          log.log(`rejected ${responseEvent}`, { reason, statusCode, serverError });
          pending.fail(decision.error);
        }
      },
    };
    // This has to come before the emit. An entry that is not in the slot cannot settle, so a
    // failure reported during the emit would be lost and the promise would stay open.
    this.setPending(pending);
    return pending;
  }

  private readonly receive = (frame: unknown) => {
    log.log(`received ${this.responseEvent}`, frame);
    if (this.pending) this.pending.take(frame);
    else log.log(`ignored ${this.responseEvent} — no in-flight request`);
  };

  /**
   * The slot and the store's flag change together here; setting the field directly would leave the
   * flag behind.
   */
  private setPending(pending: PendingRequest | null): void {
    this.pending = pending;
    useStudioDraftStore.getState().setGenerating(pending !== null);
  }
}

const cancelled = () => new StudioSocketError('cancelled', 'Generation cancelled');
const unavailable = (message: string) => new StudioSocketError('socket_unavailable', message);
