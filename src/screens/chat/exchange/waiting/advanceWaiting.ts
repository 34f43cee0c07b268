/*
 * Takes one event in a chat's exchange with its server and returns the next state with the actions
 * it calls for. Nothing is carried out here, and the given state is never changed. Requests join
 * the end of `awaited`, and answers are later settled from its front.
 */
import { countMissed, receive } from './answers';
import { giveUp, judge, send } from './lines';
import {
  cancelAdmission,
  forEachBatch,
  isAwaiting,
  NO_ANSWER,
  NOTHING_AWAITED,
  type SentBatch,
  type Step,
  type Waiting,
  type WaitingEvent,
} from './waiting';

export function advanceWaiting(state: Waiting, event: WaitingEvent): Step {
  switch (event.type) {
    case 'resumed': {
      const unseen = [...event.batches, ...state.unseen];
      const takenIds = new Set([...event.takenIds, ...state.takenIds]);
      // Their connection ended just now: what it still carries may arrive.
      return [{ ...state, unseen, takenIds, connectedAt: event.at }, []];
    }
    case 'batchLeft':
      return send(beginRequest(state), event.batch, event.admissionId);
    case 'storyForwardLeft':
      // The empty entry holds the request's place in the queue, so its answer is not settled
      // against a later batch.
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
      // With two unanswered batches and one refusal nobody knows which was meant, so neither is
      // given up; with two refusals both are.
      const isCertain = refused.length <= (state.refusal?.count ?? 0);
      return forEachBatch({ ...state, refusal: null }, isCertain ? refused : [], giveUp);
    }
    case 'resendFailed':
      return forEachBatch(
        state,
        state.unseen.filter(({ key }) => key === event.key),
        giveUp,
      );
    case 'timedOut':
      // `unseen` stays, so a later look can still judge those batches.
      return [
        { ...state, ...NO_ANSWER, awaited: [], refusal: null },
        [...state.awaited.flatMap(cancelAdmission), { type: 'catchUp' }],
      ];
    case 'closed':
      return [NOTHING_AWAITED, state.awaited.flatMap(cancelAdmission)];
  }
}

/** A chat that is opened in the middle of an answer counts only its tail, and never reaches 0. */
function beginRequest(state: Waiting): Waiting {
  // After the last 3 frames of 5 a count of 2 is left, which would swallow frames of the next
  // answer.
  return isAwaiting(state) ? state : { ...state, ...NO_ANSWER };
}
