import { areDatabasesPrepared, whenDatabasesPrepared } from '@/platform/database/sqlite';
import type { ClientEventsConfig } from './config';
import { getClientEventsConfig } from './config';
import { type DatabaseHandle, getClientEventsDb } from './database';
import { keepEarlyEvent, type RecordedEvent, takeEarlyEvents } from './earlyEvents';
import { logClientEventsErrorOnce } from './reportOnce';
import { utf8ByteLength } from './utf8';
import { uuidv7 } from './uuidv7';

// The durable queue of client events. Every operation is synchronous and never throws: a failure
// is reported once and gives the neutral result. A browser gets its database after the first screen:
// until then the queue reads as empty, and what is written waits.

export interface ClientEventRow extends RecordedEvent {
  /** Insertion order. */
  seq: number;
  /** 0 pending, 1 leased. */
  state: number;
  /** Failed deliveries. */
  attempts: number;
  batch_id: string | null;
  /** The earliest time to send a pending row; the end of a leased row's lease. */
  next_try_at: number;
}

export interface Lease {
  batchId: string;
  rows: ClientEventRow[];
}

export function insert(event: RecordedEvent): boolean {
  if (!areDatabasesPrepared()) return keepEarlyEvent(event);
  return attempt('insert', false, (db) => {
    db.statement(
      `INSERT INTO client_events (event_id, user_id, event_name, event_type, created_at,
         context_json, props_json, priority) VALUES (?, ?, ?, ?, ?, ?, ?, ?)`,
    ).run(
      event.event_id,
      event.user_id,
      event.event_name,
      event.event_type,
      event.created_at,
      event.context_json,
      withinRowSize(event.props_json, event.context_json),
      event.priority,
    );
    return true;
  });
}

const MAX_LEASED_ROWS = 500;
const ENVELOPE_BYTES = 200;
const LEASE_CONTENTION = 'client_events: lease contention';

/**
 * Marks a batch of the user's due rows as leased until `now + leaseMs`. Rows whose lease ran out
 * are due again, so a row can be sent more than once, always with the same event id.
 */
export function takeBatch(
  userId: string,
  maxEvents: number,
  maxBytes: number,
  leaseMs: number,
  now: number,
  maxPriority = 1,
): Lease | null {
  return attempt('take_batch', null, (db) => {
    try {
      return db.transaction(() => {
        const due = selectDue(db, userId, maxEvents, now, maxPriority);
        const rows = withinByteBudget(due, maxBytes);
        return rows.length > 0 ? lease(db, rows, now, now + leaseMs) : null;
      });
    } catch (error) {
      if (error instanceof Error && error.message === LEASE_CONTENTION) return null;
      throw error;
    }
  });
}

/** Deletes the accepted batch; rows that were leased again meanwhile stay. */
export function ackBatch(batchId: string): number {
  return change('ack_batch', 'DELETE FROM client_events WHERE batch_id = ?', batchId);
}

/** Puts a failed batch back; each row waits twice as long as after its previous failure. */
export function releaseBatch(batchId: string, config: ClientEventsConfig, now: number): number {
  return change(
    'release_batch',
    `UPDATE client_events SET state = 0, attempts = attempts + 1, batch_id = NULL,
       next_try_at = ? + CAST(max(0, min(?, ? * (1 << min(attempts, 20))
         * (1 + random() % 1001 / 1000.0 * ?))) AS INTEGER)
     WHERE batch_id = ?`,
    now,
    config.backoffMaxMs,
    config.backoffBaseMs,
    config.backoffJitter,
    batchId,
  );
}

/** Puts back a batch that was never sent: due at once, no failure counted. */
export function releaseBatchNoPenalty(batchId: string, now: number): number {
  return change(
    'release_batch_no_penalty',
    'UPDATE client_events SET state = 0, batch_id = NULL, next_try_at = ? WHERE batch_id = ?',
    now,
    batchId,
  );
}

/** The user's rows that are due at `time`; counting stops at `atMost`. */
export function countPending(userId: string, time: number, atMost = Number.MAX_SAFE_INTEGER) {
  return count(
    'count_pending',
    `SELECT COUNT(*) AS n FROM
       (SELECT 1 FROM client_events WHERE user_id = ? AND next_try_at <= ? LIMIT ?)`,
    userId,
    time,
    atMost,
  );
}

export function countUserRows(userId: string): number {
  return count(
    'count_user_rows',
    'SELECT COUNT(*) AS n FROM client_events WHERE user_id = ?',
    userId,
  );
}

/** Deletes the event unless it is leased. */
export function deletePendingEvent(eventId: string): number {
  return change(
    'delete_pending_event',
    'DELETE FROM client_events WHERE event_id = ? AND state = 0',
    eventId,
  );
}

export function deleteUserRows(userId: string): number {
  if (!areDatabasesPrepared()) whenDatabasesPrepared(() => deleteUserRows(userId));
  return change('delete_user_rows', 'DELETE FROM client_events WHERE user_id = ?', userId);
}

export function deleteAll(): number {
  return change('delete_all', 'DELETE FROM client_events');
}

/** Drops the least important, then oldest pending rows over the cap. Leased rows always stay. */
export function enforceCap(maxRows: number): number {
  return attempt('enforce_cap', 0, (db) => {
    const row = db.statement('SELECT COUNT(*) AS n FROM client_events').get<{ n: number }>();
    const excess = (row?.n ?? 0) - maxRows;
    if (excess <= 0) return 0;
    return db
      .statement(
        `DELETE FROM client_events WHERE seq IN
           (SELECT seq FROM client_events WHERE state = 0 ORDER BY priority, seq LIMIT ?)`,
      )
      .run(excess).changes;
  });
}

function attempt<T>(tag: string, neutral: T, work: (db: DatabaseHandle) => T): T {
  const db = areDatabasesPrepared() && getClientEventsDb();
  if (!db) return neutral;
  try {
    for (const event of takeEarlyEvents()) insert(event);
    return work(db);
  } catch (error) {
    logClientEventsErrorOnce(tag, error);
    return neutral;
  }
}

const change = (tag: string, sql: string, ...params: (string | number)[]): number =>
  attempt(tag, 0, (db) => db.statement(sql).run(...params).changes);

const count = (tag: string, sql: string, ...params: (string | number)[]): number =>
  attempt(tag, 0, (db) => db.statement(sql).get<{ n: number }>(...params)?.n ?? 0);

/** Replaces properties that would make the row too large by a note of their size. */
function withinRowSize(propsJson: string, contextJson: string): string {
  const { maxRowBytes } = getClientEventsConfig();
  const mostBytes = 3 * (propsJson.length + contextJson.length);
  if (mostBytes <= maxRowBytes) return propsJson;
  const bytes = utf8ByteLength(propsJson) + utf8ByteLength(contextJson);
  return bytes <= maxRowBytes ? propsJson : JSON.stringify({ _truncated: true, _bytes: bytes });
}

/** The inner selection reads the index alone; only the chosen rows are read from the table. */
export const SELECT_DUE = `
  SELECT * FROM client_events WHERE seq IN (
    SELECT seq FROM client_events WHERE user_id = ? AND next_try_at <= ? AND priority <= ?
    ORDER BY priority DESC, next_try_at, seq LIMIT ?)
  ORDER BY priority DESC, next_try_at, seq`;

function selectDue(
  db: DatabaseHandle,
  userId: string,
  maxEvents: number,
  now: number,
  maxPriority: number,
): ClientEventRow[] {
  const limit = Math.max(1, Math.min(maxEvents, MAX_LEASED_ROWS));
  const priorityBound = maxPriority < 1 ? maxPriority : Number.MAX_SAFE_INTEGER;
  return db.statement(SELECT_DUE).all<ClientEventRow>(userId, now, priorityBound, limit);
}

/** Stops at the first row that does not fit; the first of all goes even when it is too large. */
function withinByteBudget(rows: ClientEventRow[], maxBytes: number): ClientEventRow[] {
  let total = 0;
  const end = rows.findIndex((row, index) => {
    total += utf8ByteLength(row.context_json) + utf8ByteLength(row.props_json) + ENVELOPE_BYTES;
    return index > 0 && total > maxBytes;
  });
  return end < 0 ? rows : rows.slice(0, end);
}

function lease(db: DatabaseHandle, rows: ClientEventRow[], now: number, leaseEnd: number): Lease {
  const batchId = uuidv7(now);
  const { changes } = db
    .statement(
      `UPDATE client_events SET state = 1, batch_id = ?, next_try_at = ?
       WHERE seq IN (SELECT value FROM json_each(?)) AND next_try_at <= ?`,
    )
    .run(batchId, leaseEnd, JSON.stringify(rows.map((row) => row.seq)), now);
  if (changes !== rows.length) throw new Error(LEASE_CONTENTION);
  return {
    batchId,
    rows: rows.map((row) => ({
      ...row,
      state: 1,
      batch_id: batchId,
      next_try_at: leaseEnd,
    })),
  };
}
