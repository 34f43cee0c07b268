import type { AnswerFrame } from '@/screens/chat/exchange/answerFrame';
import type { Arrival, SaidBatch } from '@/screens/chat/exchange/arrivals';
import type { ChatMessagePayload } from '@/screens/chat/exchange/chatSocket';
import type { ChatToastPayload } from '@/services/appEvents';
import type { ChatMessage, MessageStatus } from '@/services/chat/chatMessage';

/** A line of the user, under the id of its row. */
export interface PendingEntry {
  id: string;
  text: string;
  /** The row itself, of a line that an earlier page has said. */
  row?: ChatMessage;
}

export interface SentBatch extends SaidBatch {
  payload: ChatMessagePayload;
  /** The connection that it left on; null once that no longer speaks for it. */
  connectionId: string | null;
  isAnswered: boolean;
}

/** A request whose answer is not complete. Only batches of typed lines have an admission. */
export interface AwaitedAnswer {
  batchKey?: string;
  admissionId?: number;
}

export interface AnswerCount {
  remaining: number;
  total: number;
}

/** What one chat has said to the server, and how far the answers have come. */
export interface Waiting {
  /** Oldest first: the server answers in order. */
  awaited: readonly AwaitedAnswer[];
  /** What has left and was not seen in the history yet, in the order in which it left. */
  unseen: readonly SentBatch[];
  /** Under which ids the server has what was seen. */
  takenIds: ReadonlySet<string>;
  answer: AnswerCount | null;
  /** Shows when its answer is complete. */
  heldToast: ChatToastPayload | null;
  /** The rows that are "delivered" and not yet "read", by batch. */
  unread: readonly (readonly string[])[];
  /** Tokens refused over one connection. A refusal does not say which of these batches it means. */
  refusal: { count: number; connectionId: string | null; keys: readonly string[] } | null;
  /** A refusal may still come for a line that is not awaited any more. */
  expectsStrayRefusal: boolean;
  connectedAt: number;
  /** When, and during which connection, the history was last asked. */
  looked: { at: number; connectionId: string | null };
}

export type WaitingEvent =
  /** What an earlier page has said, and whoever went on with that. */
  | { type: 'resumed'; batches: readonly SentBatch[]; takenIds: readonly string[]; at: number }
  | { type: 'batchLeft'; batch: SentBatch; admissionId?: number }
  | { type: 'storyForwardLeft' }
  | { type: 'regenerationBegan' }
  | { type: 'frameArrived'; frame: AnswerFrame; ownSlug: string; connectionId: string | null }
  | { type: 'missedRowsCame'; count: number }
  | { type: 'connected'; at: number }
  | {
      type: 'looked';
      arrivals: ReadonlyMap<string, Arrival>;
      /** When the page was asked for, and during which connection; null once that is gone. */
      at: number;
      connectionId: string | null;
      now: number;
      /** The server's rows that the conversation has now. */
      knownIds: ReadonlySet<string>;
    }
  /** The user has deleted lines; these are left. */
  | { type: 'linesDeleted'; leftIds: ReadonlySet<string> }
  | { type: 'renewalFailed' }
  | { type: 'resendFailed'; key: string }
  | { type: 'timedOut' }
  | { type: 'closed' };

export interface ShowFrame {
  type: 'show';
  frame: AnswerFrame;
  /** It is the last frame of its answer. */
  completed: boolean;
  /** That answer was one which the chat waited for. */
  settles: boolean;
  toast: ChatToastPayload | null;
}

export type WaitingAction =
  | { type: 'claim' | 'cancel'; admissionId: number }
  | { type: 'setStatus'; ids: readonly string[]; status: MessageStatus }
  /** By the ids of rows: under which the server has them. */
  | { type: 'stored'; copies: ReadonlyMap<string, string> }
  | { type: 'renewToken' }
  /** The server has it now, so it counts for the day; without a batch, a request to go on. */
  | { type: 'count'; batch?: SentBatch }
  | { type: 'resend'; batch: SentBatch }
  | ShowFrame
  /** The answer has failed or is empty. */
  | { type: 'endEmpty'; settles: boolean }
  /** It never reached the server. */
  | { type: 'giveUp'; batch: SentBatch; settles: boolean }
  | { type: 'catchUp' };

export type Step = readonly [state: Waiting, actions: readonly WaitingAction[]];

/** Of a state in which no answer has begun. */
export const NO_ANSWER = { answer: null, heldToast: null };

export const NOTHING_AWAITED: Waiting = {
  ...NO_ANSWER,
  awaited: [],
  unseen: [],
  takenIds: new Set(),
  unread: [],
  refusal: null,
  expectsStrayRefusal: false,
  connectedAt: 0,
  looked: { at: 0, connectionId: null },
};

export function isAwaiting({ awaited }: Waiting): boolean {
  return awaited.length > 0;
}

/** Takes the step for each of the batches, one after another. */
export function forEachBatch(
  state: Waiting,
  batches: readonly SentBatch[],
  step: (state: Waiting, batch: SentBatch) => Step,
): Step {
  return batches.reduce<Step>(
    ([current, actions], batch) => {
      const [next, more] = step(current, batch);
      return [next, [...actions, ...more]];
    },
    [state, []],
  );
}

/** Changes the batch of that key, if there is one. */
export function changeBatch(
  batches: readonly SentBatch[],
  key: string | undefined,
  fields: Partial<SentBatch>,
): readonly SentBatch[] {
  return batches.map((batch) => (batch.key === key ? { ...batch, ...fields } : batch));
}

export function cancelAdmission({ admissionId }: AwaitedAnswer): WaitingAction[] {
  return admissionId === undefined ? [] : [{ type: 'cancel', admissionId }];
}
