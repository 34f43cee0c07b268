import { idsOf } from '@/screens/chat/messages/turns';
import type { ChatToastPayload } from '@/services/appEvents';
import type { MessageStatus } from '@/services/chat/chatMessage';
import { type AnswerFrame, carriesMessages } from './answerFrame';

/** A line of the user, under the id of its row. */
export interface PendingEntry {
  id: string;
  text: string;
}

/** Lines that have left together and whose answer is not complete. */
export interface EmittedBatch {
  /** Tells it from the others, also when it has taken another place and with it another admission. */
  key: string;
  admissionId: number;
  entries: readonly PendingEntry[];
  /** The server has refused its token, and it waits for a new one. */
  isResending: boolean;
}

/** Rows that are "delivered" and not yet "read". */
export interface Delivery {
  ids: readonly string[];
  /** The connection that they left on; null when the server is known not to have taken them. */
  connectionId: string | null;
}

export interface AnswerCount {
  remaining: number;
  total: number;
}

/** What one chat has asked of the server, and how far the answer has come. */
export interface Waiting {
  /** Oldest first: the server answers in order. */
  batches: readonly EmittedBatch[];
  /** Voice messages and requests to continue, whose answers carry no tag. */
  untaggedReplies: number;
  answer: AnswerCount | null;
  /** Shows when its answer is complete. */
  heldToast: ChatToastPayload | null;
  deliveries: readonly Delivery[];
}

export type WaitingEvent =
  | {
      type: 'batchLeft';
      admissionId: number;
      entries: readonly PendingEntry[];
      connectionId: string | null;
    }
  | { type: 'voiceLeft'; id: string; connectionId: string | null }
  | { type: 'storyForwardLeft' }
  | { type: 'regenerationBegan' }
  | { type: 'frameArrived'; frame: AnswerFrame; ownSlug: string }
  | { type: 'resent'; key: string; connectionId: string | null }
  | { type: 'resendFailed'; key: string }
  | { type: 'caughtUp' }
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
  | { type: 'resend'; batch: EmittedBatch }
  | ShowFrame
  /** The answer has failed or is empty. */
  | { type: 'endEmpty'; settles: boolean }
  | { type: 'giveUp'; ids: readonly string[] }
  | { type: 'catchUp'; overdue: readonly Delivery[] };

type Step = readonly [state: Waiting, actions: readonly WaitingAction[]];

const NO_ANSWER = { answer: null, heldToast: null };

export const NOTHING_AWAITED: Waiting = {
  ...NO_ANSWER,
  batches: [],
  untaggedReplies: 0,
  deliveries: [],
};

export function isAwaiting({ batches, untaggedReplies }: Waiting): boolean {
  return batches.length > 0 || untaggedReplies > 0;
}

export function batchOf({ batches }: Waiting, key: string): EmittedBatch | undefined {
  return batches.find((batch) => batch.key === key);
}

export function advanceWaiting(state: Waiting, event: WaitingEvent): Step {
  switch (event.type) {
    case 'batchLeft': {
      const { admissionId, entries, connectionId } = event;
      const key = idsOf(entries).join();
      const batches = [...state.batches, { key, admissionId, entries, isResending: false }];
      const delivery = { ids: idsOf(entries), connectionId };
      const [next, actions] = deliver({ ...beginRequest(state), batches }, delivery);
      return [next, [{ type: 'claim', admissionId }, ...actions]];
    }
    case 'voiceLeft':
      return deliver(awaitUntagged(state), { ids: [event.id], connectionId: event.connectionId });
    case 'storyForwardLeft':
      return [awaitUntagged(state), []];
    case 'regenerationBegan':
      return [beginRequest(state), []];
    case 'frameArrived':
      return receive(state, event.frame, event.ownSlug);
    case 'resent': {
      const batch = batchOf(state, event.key);
      return [batch ? resendBatch(state, batch, false, event.connectionId) : state, []];
    }
    case 'resendFailed':
      return giveUp(state, event.key);
    case 'caughtUp':
      return [{ ...state, deliveries: [] }, []];
    case 'timedOut': {
      const catchUp = { type: 'catchUp', overdue: state.deliveries } as const;
      return [NOTHING_AWAITED, [...state.batches.map(cancel), catchUp]];
    }
    case 'closed':
      return [NOTHING_AWAITED, state.batches.map(cancel)];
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

/** Emissions are not acknowledged, so what left on a connection that is gone may be lost. */
export function idsOnCutConnections(
  deliveries: readonly Delivery[],
  liveConnectionId: string | null,
): string[] {
  return deliveries
    .filter(({ connectionId }) => connectionId === null || connectionId !== liveConnectionId)
    .flatMap(({ ids }) => ids);
}

/** A chat that is opened in the middle of an answer counts only its tail, and never reaches 0. */
function beginRequest(state: Waiting): Waiting {
  return isAwaiting(state) ? state : { ...state, ...NO_ANSWER };
}

function awaitUntagged(state: Waiting): Waiting {
  return { ...beginRequest(state), untaggedReplies: state.untaggedReplies + 1 };
}

function deliver(state: Waiting, delivery: Delivery): Step {
  return [
    { ...state, deliveries: [...state.deliveries, delivery] },
    [{ type: 'setStatus', ids: delivery.ids, status: 'delivered' }],
  ];
}

function receive(state: Waiting, frame: AnswerFrame, ownSlug: string): Step {
  const [first] = state.batches;
  const batch = first && first.admissionId === frame.admissionId ? first : undefined;
  const isOurs = batch !== undefined || frame.slug === ownSlug;
  if (!isOurs) return [state, []];
  if (carriesMessages(frame)) return receiveMessages(state, frame, batch);

  if (frame.isUnauthorized) {
    if (!batch || batch.isResending) return [state, []];
    // The answer to an earlier request may have marked these rows as read.
    const unread = { type: 'setStatus', ids: idsOf(batch.entries), status: 'delivered' } as const;
    const next = withFirstLast(resendBatch(state, batch, true, null));
    return [next, [unread, { type: 'resend', batch }]];
  }
  const isExpected = batch || (frame.admissionId === undefined && (!first || frame.isRegeneration));
  if (!isExpected) return [state, []];
  const { next, actions, settles } = settle(state, frame, batch);
  return [{ ...next, ...NO_ANSWER }, [...actions, { type: 'endEmpty', settles }]];
}

function receiveMessages(state: Waiting, frame: AnswerFrame, batch?: EmittedBatch): Step {
  const counted = processResponseBatch(state.answer, frame.messages.length, frame.nMessages);
  const { completed } = counted;
  const toast = frame.toast ?? state.heldToast;
  const read = frame.isRegeneration ? undefined : answerableDeliveries(state, batch).at(-1);
  const { next, actions, settles } = completed ? settle(state, frame, batch) : unsettled(state);
  return [
    {
      ...next,
      answer: counted.batch,
      heldToast: completed ? null : toast,
      deliveries: state.deliveries.filter((delivery) => delivery !== read),
    },
    [
      ...(read ? [{ type: 'setStatus', ids: read.ids, status: 'read' } as const] : []),
      ...actions,
      {
        type: 'show',
        frame,
        completed,
        settles,
        toast: completed && !frame.isRegeneration ? toast : null,
      },
    ],
  ];
}

interface Settlement {
  next: Waiting;
  actions: readonly WaitingAction[];
  settles: boolean;
}

/**
 * Takes what an ended answer belongs to off the list. The admission is cancelled, not only given
 * back: should the socket client have counted otherwise, it would capture the next answer.
 */
function settle(state: Waiting, frame: AnswerFrame, batch?: EmittedBatch): Settlement {
  if (batch) return { next: without(state, batch), actions: [cancel(batch)], settles: true };
  if (frame.isRegeneration || state.untaggedReplies === 0) return unsettled(state);
  const next = { ...state, untaggedReplies: state.untaggedReplies - 1 };
  return { next, actions: [], settles: true };
}

function unsettled(state: Waiting): Settlement {
  return { next: state, actions: [], settles: false };
}

/** Its rows become the latest to have left. */
function resendBatch(
  state: Waiting,
  batch: EmittedBatch,
  isResending: boolean,
  connectionId: string | null,
): Waiting {
  return {
    ...state,
    batches: state.batches.map((other) => (other === batch ? { ...batch, isResending } : other)),
    deliveries: [...otherDeliveries(state, batch), { ids: idsOf(batch.entries), connectionId }],
  };
}

/**
 * A refused batch is answered after those that have left since. Frames are tagged with the oldest
 * admission, so the admissions keep their order and the batches move along them.
 */
function withFirstLast(state: Waiting): Waiting {
  const batches = state.batches.map((place, index, all) => ({
    ...(all[(index + 1) % all.length] ?? place),
    admissionId: place.admissionId,
  }));
  return { ...state, batches };
}

/** The answer to one batch says nothing of another that still waits for its new token. */
function answerableDeliveries(state: Waiting, answered?: EmittedBatch): readonly Delivery[] {
  const refused = state.batches.filter((batch) => batch.isResending && batch !== answered);
  return otherDeliveries(state, ...refused);
}

/** A batch that was settled meanwhile has had its answer, and stays as it is. */
function giveUp(state: Waiting, key: string): Step {
  const batch = batchOf(state, key);
  if (!batch) return [state, []];
  const answer = batch === state.batches[0] ? NO_ANSWER : {};
  return [
    { ...without(state, batch), ...answer, deliveries: otherDeliveries(state, batch) },
    [cancel(batch), { type: 'giveUp', ids: idsOf(batch.entries) }],
  ];
}

function without(state: Waiting, batch: EmittedBatch): Waiting {
  return { ...state, batches: state.batches.filter((other) => other !== batch) };
}

function otherDeliveries({ deliveries }: Waiting, ...batches: EmittedBatch[]): Delivery[] {
  const entries = batches.flatMap((batch) => batch.entries);
  return deliveries.filter(({ ids }) => !entries.some(({ id }) => ids.includes(id)));
}

function cancel({ admissionId }: EmittedBatch): WaitingAction {
  return { type: 'cancel', admissionId };
}
