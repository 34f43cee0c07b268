import { idsOf } from '@/screens/chat/messages/turns';
import type { ChatToastPayload } from '@/services/appEvents';
import type { MessageStatus } from '@/services/chat/chatMessage';
import { type AnswerFrame, carriesMessages } from './answerFrame';
import type { Arrival, SaidBatch, Standing } from './arrivals';
import type { ChatMessagePayload } from './chatSocket';

/** A line of the user, under the id of its row. */
export interface PendingEntry {
  id: string;
  text: string;
}

export interface SentBatch extends SaidBatch {
  payload: ChatMessagePayload;
  leftAt: number;
  /** The connection that it left on; null once that no longer speaks for it. */
  connectionId: string | null;
  isAnswered: boolean;
}

/** A request whose answer is not complete. Only batches of typed lines have an admission. */
interface AwaitedAnswer {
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
  /** Tokens refused over one connection. A refusal does not say which batch it means. */
  refusal: { count: number; connectionId: string | null } | null;
  connectedAt: number;
  /** When, and during which connection, the history was last asked. */
  looked: { at: number; connectionId: string | null };
}

export type WaitingEvent =
  | { type: 'batchLeft'; batch: SentBatch; admissionId?: number }
  | { type: 'storyForwardLeft' }
  | { type: 'regenerationBegan' }
  | { type: 'frameArrived'; frame: AnswerFrame; ownSlug: string; connectionId: string | null }
  | { type: 'missedRowsCame'; count: number }
  | { type: 'connected'; at: number }
  | {
      type: 'looked';
      arrivals: ReadonlyMap<string, Arrival>;
      /** When and over which connection the page was asked for. */
      at: number;
      connectionId: string | null;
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
  | { type: 'resend'; batch: SentBatch }
  | ShowFrame
  /** The answer has failed or is empty. */
  | { type: 'endEmpty'; settles: boolean }
  /** It never reached the server. */
  | { type: 'giveUp'; batch: SentBatch; settles: boolean }
  | { type: 'catchUp' };

type Step = readonly [state: Waiting, actions: readonly WaitingAction[]];

/** An answer that takes longer has been lost. */
export const SILENCE_MS = 60_000;
/** How long after a new connection a line may still arrive over the old one. */
const SETTLING_MS = 3000;
const LOOK_AGAIN_MS = 5000;
/** Beyond these, what is settled need not be seen. */
const MOST_UNSEEN = 10;

const NO_ANSWER = { answer: null, heldToast: null };

export const NOTHING_AWAITED: Waiting = {
  ...NO_ANSWER,
  awaited: [],
  unseen: [],
  takenIds: new Set(),
  unread: [],
  refusal: null,
  connectedAt: 0,
  looked: { at: 0, connectionId: null },
};

export function isAwaiting({ awaited }: Waiting): boolean {
  return awaited.length > 0;
}

export function standingOf(
  { connectedAt }: Waiting,
  { connectionId, isAnswered, leftAt }: SentBatch,
  liveConnectionId: string | null,
  now: number,
): Standing {
  if (connectionId === null || connectionId !== liveConnectionId) return 'uncertain';
  // A new connection still brings the answers to older lines.
  if (isAnswered && leftAt - connectedAt >= SILENCE_MS) return 'answered';
  return now - leftAt < SILENCE_MS ? 'onItsWay' : 'uncertain';
}

/** When the history can next tell what has become of a line; null while there is nothing to ask. */
export function nextLookAt(state: Waiting, connectionId: string | null): number | null {
  if (connectionId === null) return null;
  const { looked, connectedAt, refusal } = state;
  const settledAt = connectedAt + SETTLING_MS;
  const times = state.unseen.map((batch) => {
    if (batch.connectionId === connectionId) {
      const silentAt = batch.leftAt + SILENCE_MS;
      if (standingOf(state, batch, connectionId, silentAt) === 'answered') return Infinity;
      return looked.at < silentAt ? silentAt : looked.at + LOOK_AGAIN_MS;
    }
    if (looked.connectionId !== connectionId) return connectedAt;
    if (refusal?.connectionId === connectionId) return Infinity;
    return looked.at < settledAt ? settledAt : looked.at + LOOK_AGAIN_MS;
  });
  const next = Math.min(...times);
  return Number.isFinite(next) ? next : null;
}

export function advanceWaiting(state: Waiting, event: WaitingEvent): Step {
  switch (event.type) {
    case 'batchLeft':
      return send(beginRequest(state), event.batch, event.admissionId);
    case 'storyForwardLeft':
      return [{ ...beginRequest(state), awaited: [...state.awaited, {}] }, []];
    case 'regenerationBegan':
      return [beginRequest(state), []];
    case 'frameArrived':
      return receive(state, event);
    case 'missedRowsCame':
      return countMissed(state, event.count);
    case 'connected':
      return [{ ...state, connectedAt: event.at }, []];
    case 'looked':
      return judge(state, event);
    case 'linesDeleted': {
      const isLeft = ({ lines }: SentBatch) => lines.some(({ id }) => event.leftIds.has(id));
      return [{ ...state, unseen: state.unseen.filter(isLeft) }, []];
    }
    case 'renewalFailed': {
      const refused = state.unseen.filter(({ isAnswered }) => !isAnswered);
      const isCertain = refused.length <= (state.refusal?.count ?? 0);
      return all({ ...state, refusal: null }, isCertain ? refused : [], giveUp);
    }
    case 'resendFailed':
      return all(
        state,
        state.unseen.filter(({ key }) => key === event.key),
        giveUp,
      );
    case 'timedOut':
      return [
        { ...state, ...NO_ANSWER, awaited: [], refusal: null },
        [...state.awaited.flatMap(cancel), { type: 'catchUp' }],
      ];
    case 'closed':
      return [NOTHING_AWAITED, state.awaited.flatMap(cancel)];
  }
}

/** A frame that announces no total is a whole answer. */
export function processResponseBatch(
  count: AnswerCount | null,
  frameCount: number,
  nMessages?: number,
): { batch: AnswerCount | null; completed: boolean } {
  const announced = nMessages !== undefined && nMessages > 0 ? nMessages : frameCount;
  if (!count && announced <= 0) return { batch: null, completed: false };
  const remaining = (count?.remaining ?? announced) - frameCount;
  if (remaining <= 0) return { batch: null, completed: true };
  return { batch: { remaining, total: count?.total ?? announced }, completed: false };
}

/** A chat that is opened in the middle of an answer counts only its tail, and never reaches 0. */
function beginRequest(state: Waiting): Waiting {
  return isAwaiting(state) ? state : { ...state, ...NO_ANSWER };
}

function send(state: Waiting, batch: SentBatch, admissionId?: number): Step {
  const unseen = [...state.unseen, batch];
  const isSettled = (other: SentBatch) =>
    standingOf(state, other, batch.connectionId, batch.leftAt) === 'answered';
  const surplus = unseen.length > MOST_UNSEEN && unseen.find(isSettled);
  const ids = idsOf(batch.lines);
  return [
    {
      ...state,
      awaited: [...state.awaited, { batchKey: batch.key, admissionId }],
      unseen: unseen.filter((other) => other !== surplus),
      unread: [...state.unread, ids],
    },
    [
      ...(admissionId === undefined ? [] : [{ type: 'claim', admissionId } as const]),
      { type: 'setStatus', ids, status: 'delivered' },
    ],
  ];
}

function receive(
  state: Waiting,
  { frame, ownSlug, connectionId }: Extract<WaitingEvent, { type: 'frameArrived' }>,
): Step {
  const { admissionId } = frame;
  const isClaimed =
    admissionId !== undefined && state.awaited.some((other) => other.admissionId === admissionId);
  if (!isClaimed && frame.slug !== ownSlug) return [state, []];
  if (carriesMessages(frame)) return receiveMessages(state, frame);

  if (frame.isUnauthorized) {
    if (state.unseen.length === 0) return [state, []];
    const refusal = { count: (state.refusal?.count ?? 0) + 1, connectionId };
    const isRenewing = state.refusal?.connectionId === connectionId;
    return [{ ...state, refusal }, isRenewing ? [] : [{ type: 'renewToken' }]];
  }
  if (frame.isRegeneration) {
    return [{ ...state, ...NO_ANSWER }, [{ type: 'endEmpty', settles: false }]];
  }
  const { next, actions, settles, answered } = settle(state);
  // Nobody knows whether the server has kept what it failed to answer.
  const doubted = { isAnswered: false, connectionId: null };
  const unseen = frame.success ? next.unseen : change(next.unseen, answered, doubted);
  return [{ ...next, ...NO_ANSWER, unseen }, [...actions, { type: 'endEmpty', settles }]];
}

function receiveMessages(state: Waiting, frame: AnswerFrame): Step {
  const counted = processResponseBatch(state.answer, frame.messages.length, frame.nMessages);
  const { completed } = counted;
  const toast = frame.toast ?? state.heldToast;
  const read = frame.isRegeneration ? undefined : state.unread.at(-1);
  const ended = completed && !frame.isRegeneration ? settle(state) : null;
  return [
    {
      ...(ended?.next ?? state),
      answer: counted.batch,
      heldToast: completed ? null : toast,
      unread: state.unread.filter((ids) => ids !== read),
    },
    [
      ...(read ? [{ type: 'setStatus', ids: read, status: 'read' } as const] : []),
      ...(ended?.actions ?? []),
      {
        type: 'show',
        frame,
        completed,
        settles: ended?.settles ?? false,
        toast: completed && !frame.isRegeneration ? toast : null,
      },
    ],
  ];
}

/** Rows that came with a page, in place of the frames of the answer that is under way. */
function countMissed(state: Waiting, count: number): Step {
  if (!state.answer) return [state, []];
  const remaining = state.answer.remaining - count;
  if (remaining > 0) return [{ ...state, answer: { ...state.answer, remaining } }, []];
  const { next, actions, settles } = settle(state);
  return [{ ...next, ...NO_ANSWER }, [...actions, { type: 'endEmpty', settles }]];
}

/**
 * What a page lacks has not been sent, once it can no longer arrive. After a refused token that is
 * what was refused, and goes out again.
 */
function judge(
  state: Waiting,
  { arrivals, at, connectionId, knownIds }: Extract<WaitingEvent, { type: 'looked' }>,
): Step {
  const copies = new Map<string, string>();
  const isSeen = (batch: SentBatch) => {
    const arrival = arrivals.get(batch.key);
    // Before it had left, an older line with the same words was there.
    if (typeof arrival !== 'object' || batch.leftAt > at) return false;
    for (const [index, copy] of arrival.entries()) {
      const line = batch.lines[index];
      if (line) copies.set(line.id, copy);
    }
    return true;
  };
  const unseen = state.unseen.filter((batch) => !isSeen(batch));
  const takenIds = new Set([...state.takenIds, ...copies.values()]);
  const next = { ...state, unseen, takenIds, looked: { at, connectionId } };
  const stored: WaitingAction[] = copies.size > 0 ? [{ type: 'stored', copies }] : [];

  const { refusal } = state;
  // Until the new token has its connection, what was refused may still be on its way.
  if (connectionId === null || refusal?.connectionId === connectionId) return [next, stored];
  const absent = unseen.filter(
    (batch) =>
      arrivals.get(batch.key) === 'absent' &&
      batch.leftAt <= at &&
      standingOf(state, batch, connectionId, at) === 'uncertain',
  );
  const isSettled = at - state.connectedAt >= SETTLING_MS;
  const isJustRefused = refusal && absent.length > 0 && absent.length <= refusal.count;
  if (!isSettled && !isJustRefused) return [next, stored];

  const resend = (current: Waiting, batch: SentBatch) =>
    sendAgain(current, { ...batch, isAnswered: false, connectionId, knownIds, leftAt: at });
  const [judged, actions] = all({ ...next, refusal: null }, absent, refusal ? resend : giveUp);
  return [judged, [...stored, ...actions]];
}

/** Its rows become the latest to have left. The answer still has the admission of the first sending. */
function sendAgain(state: Waiting, batch: SentBatch): Step {
  const { next, actions, request } = withdraw(state, batch);
  const admissionId = request?.batchKey === batch.key ? request.admissionId : undefined;
  const [sent, sending] = send(next, batch);
  const awaited = [...next.awaited, { batchKey: batch.key, admissionId }];
  const isKept = (action: WaitingAction) =>
    action.type !== 'cancel' || action.admissionId !== admissionId;
  return [{ ...sent, awaited }, [...actions.filter(isKept), ...sending, { type: 'resend', batch }]];
}

function giveUp(state: Waiting, batch: SentBatch): Step {
  const { next, actions, request } = withdraw(state, batch);
  return [next, [...actions, { type: 'giveUp', batch, settles: request !== undefined }]];
}

/** Where an answer was taken for that of a batch which never arrived, it was the next one's. */
function withdraw(state: Waiting, batch: SentBatch) {
  const request =
    state.awaited.find(({ batchKey }) => batchKey === batch.key) ??
    (batch.isAnswered ? state.awaited[0] : undefined);
  const unseen = state.unseen.filter(({ key }) => key !== batch.key);
  const ids = idsOf(batch.lines);
  const next: Waiting = {
    ...state,
    ...(request && request === state.awaited[0] && !batch.isAnswered ? NO_ANSWER : {}),
    awaited: state.awaited.filter((other) => other !== request),
    unseen: change(unseen, request?.batchKey, { isAnswered: true }),
    unread: state.unread.filter((others) => !others.some((id) => ids.includes(id))),
  };
  return { next, request, actions: request ? cancel(request) : [] };
}

/**
 * Takes what an ended answer belongs to off the list. The admission is cancelled, not only given
 * back: should the socket client have counted otherwise, it would capture the next answer.
 */
function settle(state: Waiting) {
  const [request, ...awaited] = state.awaited;
  const unseen = change(state.unseen, request?.batchKey, { isAnswered: true });
  return {
    next: { ...state, awaited, unseen },
    actions: request ? cancel(request) : [],
    settles: request !== undefined,
    answered: request?.batchKey,
  };
}

function all(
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

function change(
  batches: readonly SentBatch[],
  key: string | undefined,
  fields: Partial<SentBatch>,
): readonly SentBatch[] {
  return batches.map((batch) => (batch.key === key ? { ...batch, ...fields } : batch));
}

function cancel({ admissionId }: AwaitedAnswer): WaitingAction[] {
  return admissionId === undefined ? [] : [{ type: 'cancel', admissionId }];
}
