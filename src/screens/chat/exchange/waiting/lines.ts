import { idsOf } from '@/screens/chat/messages/turns';
import { isSettled, standingOf } from './lookTimes';
import {
  cancelAdmission,
  changeBatch,
  forEachBatch,
  NO_ANSWER,
  type SentBatch,
  type Step,
  type Waiting,
  type WaitingAction,
  type WaitingEvent,
} from './waiting';

/** Beyond these, what is settled need not be seen. */
const MOST_UNSEEN = 10;

export function send(state: Waiting, batch: SentBatch, admissionId?: number): Step {
  const unseen = [...state.unseen, batch];
  const isStored = (other: SentBatch) =>
    standingOf(state, other, batch.connectionId, batch.leftAt) === 'answered';
  const surplus = unseen.length > MOST_UNSEEN && unseen.find(isStored);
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

type Look = Extract<WaitingEvent, { type: 'looked' }>;

export function judge(state: Waiting, look: Look): Step {
  const { arrivals, at, connectionId } = look;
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
  const seen = state.unseen.filter(isSeen);
  const unseen = state.unseen.filter((batch) => !seen.includes(batch));
  const takenIds = new Set([...state.takenIds, ...copies.values()]);
  const isOpen = unseen.some(({ key }) => state.refusal?.keys.includes(key));
  const refusal = isOpen ? state.refusal : null;
  const looked = { at, connectionId };
  const [next, actions] = judgeAbsent({ ...state, unseen, takenIds, refusal, looked }, look);
  if (seen.length === 0) return [next, actions];
  const counts = seen.flatMap((batch) =>
    batch.isAnswered ? [] : [{ type: 'count', batch } as const],
  );
  return [next, [{ type: 'stored', copies }, ...counts, ...actions]];
}

/**
 * What a page lacks has not been sent, once it can no longer arrive. After a refused token that is
 * what was refused, and goes out again.
 */
function judgeAbsent(state: Waiting, { arrivals, at, connectionId, knownIds, now }: Look): Step {
  const { refusal, unseen } = state;
  // Until the new token has its connection, what was refused may still be on its way.
  if (connectionId === null || refusal?.connectionId === connectionId) return [state, []];
  const uncertain = unseen.filter(
    (batch) => batch.leftAt <= at && standingOf(state, batch, connectionId, at) === 'uncertain',
  );
  const mayBeRefused = ({ key }: SentBatch) => Boolean(refusal?.keys.includes(key));
  const absent = uncertain.filter(({ key }) => arrivals.get(key) === 'absent');
  const refused = absent.filter(mayBeRefused);
  const isCertain =
    refused.length > 0 && uncertain.filter(mayBeRefused).length <= (refusal?.count ?? 0);
  const hasSettled = isSettled(state, at);
  if (!hasSettled && (!isCertain || state.expectsStrayRefusal)) return [state, []];

  const gone = hasSettled ? absent : refused;
  const isStrayDue = gone.length > (isCertain ? refused.length : 0);
  const expectsStrayRefusal = state.expectsStrayRefusal || isStrayDue;
  const again = { isAnswered: false, connectionId, knownIds, leftAt: now };
  return forEachBatch({ ...state, refusal: null, expectsStrayRefusal }, gone, (current, batch) =>
    refused.includes(batch) ? sendAgain(current, { ...batch, ...again }) : giveUp(current, batch),
  );
}

export function giveUp(state: Waiting, batch: SentBatch): Step {
  const { next, actions, request } = withdraw(state, batch);
  return [next, [...actions, { type: 'giveUp', batch, settles: request !== undefined }]];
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
    unseen: changeBatch(unseen, request?.batchKey, { isAnswered: true }),
    unread: state.unread.filter((others) => !others.some((id) => ids.includes(id))),
  };
  return { next, request, actions: request ? cancelAdmission(request) : [] };
}
