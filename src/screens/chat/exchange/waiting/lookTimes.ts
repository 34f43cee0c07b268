import type { Standing } from '@/screens/chat/exchange/arrivals';
import { type SentBatch, SILENCE_MS, type Waiting } from './waiting';

/** How long after a new connection a line may still arrive over the old one. */
const SETTLING_MS = 3000;
const LOOK_AGAIN_MS = 5000;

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
