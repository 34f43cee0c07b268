/*
 * Carries one batch from the store to the server and settles its rows by the answer. leaseBatch
 * claims the rows; deliver emits them, then deletes them or releases them for another try. Socket
 * errors come back as outcomes instead of being thrown, so the caller can tell from the string
 * alone whether to go on.
 */
import { logger } from '@/platform/diagnostics/logger';
import { socketClient } from '@/services/socket/socketClient';
import { SOCKET_EVENTS } from '@/services/socket/socketEvents';
import { messageOf } from '@/values/messageOf';
import { buildBatch, type ClientEventBatch, readAck, validateClientEventBatch } from './batch';
import { getClientEventsConfig } from './config';
import { logClientEventsErrorOnce } from './reportOnce';
import { ackBatch, type Lease, releaseBatch, releaseBatchNoPenalty, takeBatch } from './store';

/** "guarded": the socket refused to try, which costs the events nothing. */
export type DeliveryOutcome = 'sent' | 'guarded' | 'failed' | 'idle';

const REFUSALS = ['not_connected', 'auth_not_ready', 'logged_out', 'terminal_auth'];

/** Leases the user's next batch. */
export function leaseBatch(userId: string, maxEvents: number): Lease | null {
  const { maxBatchBytes, ackTimeoutMs, ackMode } = getClientEventsConfig();
  const maxPriority = ackMode === 'ack' ? 1 : 0;
  // With a timeout of 10 s the lease lasts 20 s, so it outlives the wait for the answer.
  return takeBatch(userId, maxEvents, maxBatchBytes, 2 * ackTimeoutMs, Date.now(), maxPriority);
}

/** Emits a leased batch and deletes it or puts it back, according to the answer. */
export async function deliver(lease: Lease): Promise<Exclude<DeliveryOutcome, 'idle'>> {
  const outcome = await emit(buildBatch(lease, Date.now()));
  if (outcome === 'sent') ackBatch(lease.batchId);
  else if (outcome === 'guarded') releaseBatchNoPenalty(lease.batchId, Date.now());
  else releaseBatch(lease.batchId, getClientEventsConfig(), Date.now());
  return outcome;
}

async function emit(batch: ClientEventBatch): Promise<Exclude<DeliveryOutcome, 'idle'>> {
  const { ackTimeoutMs, ackMode } = getClientEventsConfig();
  const problem = validateClientEventBatch(batch);
  if (problem) logClientEventsErrorOnce('batch_schema', problem);

  logger.log(`[clientEvents] emitting batch ${batch.batch_id} (${batch.events.length} events)`);
  try {
    const ack = await socketClient.emitWithAck(SOCKET_EVENTS.clientEvents, batch, ackTimeoutMs);
    if (ackMode === 'none') return 'sent';
    const verdict = readAck(ack, batch.batch_id);
    if (verdict.accepted) return 'sent';
    logClientEventsErrorOnce('ack_rejected', `batch rejected: ${verdict.reason}`);
    return 'failed';
  } catch (error) {
    const message = messageOf(error);
    // Tested before ackMode: a refused batch did not go out, so it must not count as sent even
    // where no acknowledgement is needed. The names are sought inside the message, as in "Socket
    // ack emission rejected: not_connected".
    if (REFUSALS.some((refusal) => message.includes(refusal))) return 'guarded';
    return ackMode === 'none' ? 'sent' : 'failed';
  }
}
