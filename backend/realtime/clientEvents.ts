/*
 * Stores what a user's app reports, in two tables that are keyed by user. Batches of events come
 * over the socket, are checked against a schema and saved in one transaction before they are
 * acknowledged, so a batch that is sent again only raises a counter. One-time and external events
 * come over HTTP and share the second table, where a row means fired and no row means pending. The
 * tables are created before the batch statement is prepared, since SQLite cannot prepare a
 * statement for a table that does not exist.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import type { BackendDeps } from '../deps';
import { invalidParameter, readJsonObject } from '../http/errors';
import type { Database } from '../storage/database';

const record = v.record(v.string(), v.unknown());

/**
 * Counts UTF-16 units, as string length does, and limits the names in batches as well as the keys
 * that come over HTTP.
 */
const LONGEST_EVENT = 200;
const name = v.pipe(v.string(), v.nonEmpty(), v.maxLength(LONGEST_EVENT));

/**
 * Keys that are not listed are dropped from the output without an error, while one bad event fails
 * the whole batch.
 */
const batchSchema = v.object({
  batch_id: name,
  dispatched_at: v.number(),
  events: v.array(
    v.object({
      event_id: v.pipe(v.string(), v.uuid()),
      event_name: name,
      event_type: v.pipe(v.string(), v.maxLength(LONGEST_EVENT)),
      created_at: v.pipe(v.number(), v.integer()),
      context: record,
      properties: record,
    }),
  ),
});

export interface ReceivedClientEvent {
  event_id: string;
  event_name: string;
  event_type: string;
  created_at: number;
  context: Record<string, unknown>;
  properties: Record<string, unknown>;
  /** The batch that brought it first. */
  batch_id: string;
  /** How often it came: an app sends again what it saw no acknowledgement for. */
  deliveries: number;
}

/** The app's own events over the socket, and the milestones that a user reports only once. */
export function clientEventRoutes({ database, realtime, requireUser }: BackendDeps): Hono {
  createTables(database);
  const saveBatch = createBatchSaver(database);

  realtime.onClientEvent('client:events', (payload, { user }) => {
    // Parsing without a throw matters: a handler that throws leaves the event unanswered, whereas
    // a malformed batch gets a reason back.
    const batch = v.safeParse(batchSchema, payload);
    if (!batch.success) return { accepted: false, reason: 'invalid_batch' };
    // Has to finish before the acknowledgement is returned. If saving throws, the app gets none
    // and can send the batch again.
    saveBatch(user.userId, batch.output);
    return { batch_id: batch.output.batch_id, accepted: true };
  });

  const app = new Hono();

  /** What arrived from the caller's devices, for developers and journeys. */
  app.get('/v1/users/event/received/', requireUser, (c) =>
    c.json({ events: receivedClientEvents(database, c.get('user').userId) }),
  );

  app.post('/v1/users/event/sync/', requireUser, async (c) => {
    const { events } = await readJsonObject(c);
    // All names are checked before the first is stored, so a list with one bad name changes
    // nothing. An empty list passes and marks nothing.
    if (!Array.isArray(events) || !events.every(isEventName)) {
      throw invalidParameter('events must be a list of event names.');
    }
    for (const name of events) markFired(database, c.get('user').userId, name);
    return c.json({ success: true, events });
  });

  app.get('/v1/users/event/external-sync/', requireUser, (c) => {
    const key = readKey(c.req.query('event'));
    const isFired = firedEvents(database, c.get('user').userId).has(key);
    return c.json({ event: key, status: isFired ? 'fired' : 'pending', payload: null });
  });

  app.post('/v1/users/event/external-sync/', requireUser, async (c) => {
    const key = readKey((await readJsonObject(c)).event);
    markFired(database, c.get('user').userId, key);
    return c.json({ event: key, status: 'fired' });
  });

  return app;
}

/** The user's client events in the order in which they arrived. */
export function receivedClientEvents(database: Database, userId: number): ReceivedClientEvent[] {
  // A repeated event updates its row in place and keeps its rowid, so it stays where it first
  // arrived.
  const rows = database
    .prepare(
      `SELECT event_id, event_name, event_type, created_at, context, properties, batch_id,
         deliveries
       FROM client_events WHERE user_id = ? ORDER BY rowid`,
    )
    .all(userId) as (Omit<ReceivedClientEvent, 'context' | 'properties'> & {
    /**
     * Both columns hold JSON text, which is parsed below before the rows match the exported type.
     */
    context: string;
    properties: string;
  })[];
  return rows.map((row) => ({
    ...row,
    context: JSON.parse(row.context),
    properties: JSON.parse(row.properties),
  }));
}

/** Names of one-time events and keys of external events that the user's devices have fired. */
export function firedEvents(database: Database, userId: number): Set<string> {
  // Plucking makes each row the bare event string instead of an object with one field.
  const names = database
    .prepare('SELECT event FROM fired_events WHERE user_id = ?')
    .pluck()
    .all(userId) as string[];
  return new Set(names);
}

function createTables(database: Database): void {
  // The primary keys do the work of telling repeats apart. They begin with the user, so the same
  // event_id from two users makes two rows.
  database.exec(`
    CREATE TABLE IF NOT EXISTS client_events (
      user_id INTEGER NOT NULL,
      event_id TEXT NOT NULL,
      event_name TEXT NOT NULL,
      event_type TEXT NOT NULL,
      created_at INTEGER NOT NULL,
      context TEXT NOT NULL,
      properties TEXT NOT NULL,
      batch_id TEXT NOT NULL,
      deliveries INTEGER NOT NULL DEFAULT 1,
      PRIMARY KEY (user_id, event_id)
    ) STRICT;
    CREATE TABLE IF NOT EXISTS fired_events (
      user_id INTEGER NOT NULL,
      event TEXT NOT NULL,
      PRIMARY KEY (user_id, event)
    ) STRICT`);
}

function createBatchSaver(database: Database) {
  // A conflict changes nothing but the counter: the content and batch_id of the first arrival
  // stay, even if the repeat differs.
  const insert = database.prepare(`
    INSERT INTO client_events (user_id, event_id, event_name, event_type, created_at, context,
      properties, batch_id) VALUES (?, ?, ?, ?, ?, ?, ?, ?)
    ON CONFLICT DO UPDATE SET deliveries = deliveries + 1`);

  // All events of a batch are saved or none. An event that stands twice in one new batch is stored
  // once with deliveries at 2.
  return database.transaction((userId: number, batch: v.InferOutput<typeof batchSchema>) => {
    for (const event of batch.events) {
      insert.run(
        userId,
        event.event_id,
        event.event_name,
        event.event_type,
        event.created_at,
        JSON.stringify(event.context),
        JSON.stringify(event.properties),
        batch.batch_id,
      );
    }
  });
}

/**
 * Marking an event again does nothing, so callers need not check first.
 */
export function markFired(database: Database, userId: number, event: string): void {
  database
    .prepare('INSERT INTO fired_events (user_id, event) VALUES (?, ?) ON CONFLICT DO NOTHING')
    .run(userId, event);
}

/**
 * Accepts strings of 1 to 200 units; a missing query parameter is undefined and fails the first
 * test.
 */
export const isEventName = (value: unknown): value is string =>
  typeof value === 'string' && value !== '' && value.length <= LONGEST_EVENT;

function readKey(value: unknown): string {
  if (!isEventName(value)) throw invalidParameter('event must be the key of an event.');
  return value;
}
