import { type AnswerFrame, carriesMessages } from '@/screens/chat/exchange/answerFrame';
import {
  type AnswerCount,
  cancelAdmission,
  changeBatch,
  NO_ANSWER,
  NOTHING_AWAITED,
  type Step,
  type Waiting,
  type WaitingEvent,
} from './waiting';

/** What a frame means depends on what is awaited. */
export function receive(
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
    // A request to go on with a story may be what was refused, and the lines still be on their way.
    const isOfLines =
      !frame.isRegeneration && state.awaited.every(({ batchKey }) => batchKey !== undefined);
    const count = (state.refusal?.count ?? 0) + Number(isOfLines);
    const refusal = { count, connectionId, keys: state.unseen.map(({ key }) => key) };
    const isRenewing = state.refusal?.connectionId === connectionId;
    return [{ ...state, refusal }, isRenewing ? [] : [{ type: 'renewToken' }]];
  }
  if (frame.isRegeneration) {
    return [{ ...state, ...NO_ANSWER }, [{ type: 'endEmpty', settles: false }]];
  }
  const { next, actions, settles, answered, counts } = settle(state);
  const end = { type: 'endEmpty', settles } as const;
  if (frame.success) return [{ ...next, ...NO_ANSWER }, [...actions, ...counts, end]];
  // Nobody knows whether the server has kept what it failed to answer, but the history, at once.
  const doubted = { isAnswered: false, connectionId: null };
  const unseen = changeBatch(next.unseen, answered, doubted);
  const { looked } = NOTHING_AWAITED;
  return [{ ...next, ...NO_ANSWER, unseen, looked }, [...actions, end]];
}

/** Rows that came with a page, in place of the frames of the answer that is under way. */
export function countMissed(state: Waiting, count: number): Step {
  if (!state.answer) return [state, []];
  const remaining = state.answer.remaining - count;
  if (remaining > 0) return [{ ...state, answer: { ...state.answer, remaining } }, []];
  const { next, actions, settles, counts } = settle(state);
  return [{ ...next, ...NO_ANSWER }, [...actions, ...counts, { type: 'endEmpty', settles }]];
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

function receiveMessages(state: Waiting, frame: AnswerFrame): Step {
  const counted = processResponseBatch(state.answer, frame.messages.length, frame.nMessages);
  const { completed } = counted;
  const toast = frame.toast ?? state.heldToast;
  const read = frame.isRegeneration ? undefined : state.unread.at(-1);
  const ended = completed && !frame.isRegeneration ? settle(state) : null;
  const counts = ended?.counts ?? (completed ? [{ type: 'count' } as const] : []);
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
      ...counts,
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

/**
 * Takes what an ended answer belongs to off the list. The admission is cancelled, not only given
 * back: should the socket client have counted otherwise, it would capture the next answer.
 */
function settle(state: Waiting) {
  const [request, ...awaited] = state.awaited;
  const batch = state.unseen.find(({ key }) => key === request?.batchKey);
  const unseen = changeBatch(state.unseen, request?.batchKey, { isAnswered: true });
  // What the history has shown by then was counted with that.
  const isCounted = !request || (request.batchKey !== undefined && (!batch || batch.isAnswered));
  return {
    next: { ...state, awaited, unseen },
    actions: request ? cancelAdmission(request) : [],
    settles: request !== undefined,
    answered: request?.batchKey,
    counts: isCounted ? [] : [{ type: 'count', batch } as const],
  };
}
