import type { Standing } from '@/screens/chat/exchange/arrivals';
import type { SentBatch, Waiting } from './waiting';

// These decide together when something was lost, and stand here to be weighed against each other.

/** An answer that takes longer has been lost. */
export const SILENCE_MS = 60_000;
/** After a page has brought what the socket did not, the rest of the answer may be lost too. */
export const REST_OF_ANSWER_MS = 10_000;
/** Likewise another answer that was asked for, so long after a new connection. */
export const REGENERATION_LOST_AFTER_MS = 10_000;
/** How long after a new connection a line may still arrive over the old one. */
const SETTLING_MS = 3000;
/** Lines take much the same time to the server, give or take this, and those of a batch the same. */
export const SAME_MOMENT_MS = 3000;

/** The history has told nothing yet. */
const LOOK_AGAIN_MS = 5000;
/** It could not be read. */
export const RETRY_LOOK_MS = 5000;
/** Lets the frames of an answer that nobody shows come together. */
export const STALE_ANSWER_MS = 500;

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

/** No line is still on its way over an older connection. */
export function isSettled({ connectedAt }: Waiting, at: number): boolean {
  return at - connectedAt >= SETTLING_MS;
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
