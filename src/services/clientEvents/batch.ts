/*
 * Turns the rows of a lease into the payload that goes over the socket, and the server's answer to
 * it into a verdict. The envelopes keep the order of the rows and share the batch's dispatch time,
 * while created_at stays the row's own. JSON columns that cannot be read are replaced by defaults,
 * so that one bad row does not hold back its batch.
 */
import { isRecord, parseRecord } from '@/values/records';
import type { ClientEventRow, Lease } from './store';

/** What "client:events" carries. */
export interface ClientEventBatch {
  batch_id: string;
  dispatched_at: number;
  events: ClientEventEnvelope[];
}

export interface ClientEventEnvelope {
  event_id: string;
  event_name: string;
  event_type: string;
  created_at: number;
  dispatched_at: number;
  context: Record<string, unknown>;
  properties: Record<string, unknown>;
}

export type AckVerdict = { accepted: true } | { accepted: false; reason: string };

const UNREADABLE_CONTEXT = {
  app_version: '',
  platform: '',
  os_version: '',
  app_state: 'background',
};

export function buildBatch({ batchId, rows }: Lease, dispatchedAt: number): ClientEventBatch {
  return {
    batch_id: batchId,
    dispatched_at: dispatchedAt,
    events: rows.map((row) => toEnvelope(row, dispatchedAt)),
  };
}

/** A description of what is wrong with an outgoing batch, or null. No rule is defined so far. */
export function validateClientEventBatch(_batch: ClientEventBatch): string | null {
  return null;
}

/** Reads the server's acknowledgement; no value at all accepts the batch. */
export function readAck(ack: unknown, batchId: string): AckVerdict {
  if (ack === undefined || ack === null) return { accepted: true };
  if (!isRecord(ack)) return { accepted: false, reason: 'malformed_ack' };
  // A missing batch_id is let through, but one that is there must match: { batch_id: null,
  // accepted: true } is a mismatch despite its flag.
  if ('batch_id' in ack && ack.batch_id !== batchId) {
    return { accepted: false, reason: 'batch_id_mismatch' };
  }
  // Only a literal false refuses, so a record without the field accepts.
  if (ack.accepted !== false) return { accepted: true };
  return { accepted: false, reason: ack.reason ? String(ack.reason) : 'accepted_false' };
}

function toEnvelope(row: ClientEventRow, dispatchedAt: number): ClientEventEnvelope {
  return {
    event_id: row.event_id,
    event_name: row.event_name,
    event_type: row.event_type,
    created_at: row.created_at,
    dispatched_at: dispatchedAt,
    context: parseRecord(row.context_json) ?? UNREADABLE_CONTEXT,
    properties: parseRecord(row.props_json) ?? {},
  };
}
