/** @jest-environment node */
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import Database from 'better-sqlite3';
import { SqliteMissingError } from '@/platform/database/sqlDatabase';
import * as sqlite from '@/platform/database/sqlite';
import { logError } from '@/services/crashReporting';
import { type ClientEventsConfig, getClientEventsConfig } from './config';
import {
  CLIENT_EVENTS_DB_NAME,
  closeClientEventsDb,
  type DegradeReport,
  dbFilePath,
  defaultDbDirectory,
  deleteDatabaseFile,
  getClientEventsDb,
  openDatabase,
  SCHEMA_VERSION,
} from './database';
import type { RecordedEvent } from './earlyEvents';
import {
  ackBatch,
  type ClientEventRow,
  countPending,
  countUserRows,
  deleteAll,
  deletePendingEvent,
  deleteUserRows,
  enforceCap,
  insert,
  releaseBatch,
  releaseBatchNoPenalty,
  SELECT_DUE,
  takeBatch,
} from './store';

jest.mock('@/services/crashReporting', () => ({ logError: jest.fn() }));

const T = 1_800_000_000_000;
const USER = '857';
const LEASE_MS = 20_000;

let nextId = 0;

/**
 * Stores a row that is valid by default and fails the calling test if the insert is refused. The
 * answer is the generated id, so a caller that overrides event_id would not get its own back.
 */
function add(event: Partial<RecordedEvent> = {}): string {
  nextId += 1;
  const event_id = `event-${nextId}`;
  const isStored = insert({
    event_id,
    user_id: USER,
    event_name: 'screen.viewed',
    event_type: 'behavior',
    created_at: T,
    context_json: '{}',
    props_json: '{}',
    priority: 0,
    ...event,
  });
  expect(isStored).toBe(true);
  return event_id;
}

/**
 * Leases for 20 seconds from the given time. The defaults let both priorities through and leave
 * room for all the small rows a test adds.
 */
const lease = (now = T, { events = 50, bytes = 65_536, maxPriority = 1 } = {}) =>
  takeBatch(USER, events, bytes, LEASE_MS, now, maxPriority);

const idsOf = (batch: { rows: ClientEventRow[] } | null) => batch?.rows.map((row) => row.event_id);

/**
 * Reads the row directly, whatever its state, where takeBatch would show due rows only and change
 * them.
 */
function rowOf(eventId: string): ClientEventRow | undefined {
  return getClientEventsDb()
    ?.statement('SELECT * FROM client_events WHERE event_id = ?')
    .get<ClientEventRow>(eventId);
}

beforeEach(() => {
  deleteAll();
  // This clears the calls, not the tags that reportOnce remembers. A tag can reach logError once
  // in this whole file, so a test that expects a report must be the first to fail under its tag.
  jest.mocked(logError).mockClear();
});
afterAll(closeClientEventsDb);

describe('leasing', () => {
  test('takes important rows first, then those that wait longest, then in order of insertion', () => {
    const [late, first, second, urgent] = [add(), add(), add(), add({ priority: 1 })];
    // The limit of one row and the highest priority of 0 pass over the urgent row and pick the
    // first one inserted. Its release at T - 5 makes that its due time, later than that of the
    // rows never leased, so it moves behind them.
    const batch = takeBatch(USER, 1, 65_536, 0, T - 5, 0);
    expect(idsOf(batch)).toEqual([late]);
    releaseBatchNoPenalty(batch?.batchId ?? '', T - 5);
    add({ user_id: 'someone else' });

    expect(idsOf(lease())).toEqual([urgent, first, second, late]);
    // The other user's row is still due, but a lease takes rows of its own user only.
    expect(lease()).toBeNull();
  });

  test('stops at the first row that exceeds the byte budget, but never returns an empty batch', () => {
    // A row costs its props, its context and 200 more. For 15,000 that means 14,796 letters, 2
    // quotes, 2 for the context '{}' and the 200.
    const props = (cost: number) => JSON.stringify('x'.repeat(cost - 200 - 4));
    const huge = 15_000;
    const [first, second] = [add({ props_json: props(huge) }), add({ props_json: props(huge) })];
    const small = add();

    // The second row would bring the sum to 30,000. The small row behind it would still fit into
    // 20,000, but the batch ends at the first row that does not, so order is kept.
    expect(idsOf(lease(T, { bytes: 20_000 }))).toEqual([first]);
    // Even a budget below the cost of one row yields that row; otherwise it would block the queue
    // for good.
    expect(idsOf(lease(T, { bytes: 100 }))).toEqual([second]);
    expect(idsOf(lease())).toEqual([small]);
  });

  test('a lease that is never settled runs out, and the row goes again under another batch', () => {
    const id = add();
    const first = lease();
    // One millisecond before its end the lease still holds; at exactly T + LEASE_MS the row is due
    // again.
    expect(lease(T + LEASE_MS - 1)).toBeNull();
    expect(countPending(USER, T + LEASE_MS - 1)).toBe(0);

    const second = lease(T + LEASE_MS);
    expect(idsOf(second)).toEqual([id]);
    expect(second?.rows[0]).toEqual(rowOf(id));
    // A lease that ran out does not count as a failure, so attempts stays 0.
    expect(second?.rows[0]).toMatchObject({ attempts: 0, next_try_at: T + 2 * LEASE_MS });
    // The row now carries the id of the second batch. A late acknowledgement of the first must not
    // delete it while the second is under way.
    expect(ackBatch(first?.batchId ?? '')).toBe(0);
    expect(ackBatch(second?.batchId ?? '')).toBe(1);
    expect(countUserRows(USER)).toBe(0);
  });

  test('is served by the index', () => {
    const plan = getClientEventsDb()
      ?.statement(`EXPLAIN QUERY PLAN ${SELECT_DUE}`)
      .all<{ detail: string }>(USER, T, 1, 50)
      .map(({ detail }) => detail);
    // A covering index holds every column the query needs, so SQLite finds the due rows without
    // reading the table. A change to the query or the index that loses this fails here.
    expect(plan).toContainEqual(
      expect.stringMatching(/SEARCH .* USING COVERING INDEX idx_client_events_drain/),
    );
    expect(plan).not.toContainEqual(expect.stringMatching(/^SCAN client_events/));
  });
});

describe('a failed batch', () => {
  // The delay starts at 1,000 ms, doubles with each failure and varies by a fifth either way:
  // failure 5 gives 16,000 ms, so 12,800 to 19,200. Failure 10 would give 512,000 and even its
  // lower end of 409,600 exceeds the cap, so the wait is exactly 300,000.
  test.each([
    [1, 800, 1_200],
    [2, 1_600, 2_400],
    [5, 12_800, 19_200],
    [10, 300_000, 300_000],
    [30, 300_000, 300_000],
  ])('after failure %i waits %i to %i ms', (failures, least, most) => {
    const id = add();
    let now = T;
    for (let failure = 1; failure <= failures; failure += 1) {
      releaseBatch(lease(now)?.batchId ?? '', getClientEventsConfig(), now);
      // Moving on to the time at which the row is due is what lets the next lease find it. After
      // the last failure the clock stays, so that the delay is measured from that release.
      if (failure < failures) now = rowOf(id)?.next_try_at ?? 0;
    }
    const row = rowOf(id);
    expect(row).toMatchObject({ state: 0, attempts: failures, batch_id: null });
    const delay = (row?.next_try_at ?? 0) - now;
    expect(delay).toBeGreaterThanOrEqual(least);
    expect(delay).toBeLessThanOrEqual(most);
  });

  test('spreads the delays of its rows, each drawn by itself', () => {
    for (let index = 0; index < 50; index += 1) add();
    const config: ClientEventsConfig = { ...getClientEventsConfig(), backoffJitter: 0.5 };
    releaseBatch(lease()?.batchId ?? '', config, T);
    const delays = getClientEventsDb()
      ?.statement('SELECT DISTINCT next_try_at FROM client_events')
      .all();
    // One draw for the whole batch would leave a single distinct time, and all rows would come
    // back together.
    expect(delays?.length).toBeGreaterThan(10);
  });

  test('that was never sent is due again at once and counts no failure', () => {
    const id = add();
    releaseBatchNoPenalty(lease()?.batchId ?? '', T + 7);
    // The due time is the moment passed in, with no delay added, and attempts stays 0, so a later
    // real failure waits as a first one does.
    expect(rowOf(id)).toMatchObject({ state: 0, attempts: 0, batch_id: null, next_try_at: T + 7 });
  });
});

test('a row that is too large keeps its context and a note of its size', () => {
  const context_json = '{"app_state":"foreground"}';
  // Builds props that together with the context take the given number of UTF-8 bytes. An é is one
  // character but two bytes: 16,384 less 2 quotes and 26 bytes of context makes 8,178 of them. A
  // limit that counted characters would let both rows pass.
  const propertiesOf = (bytes: number) => `"${'é'.repeat((bytes - 2 - context_json.length) / 2)}"`;
  const fitting = add({ context_json, props_json: propertiesOf(16_384) });
  const tooLarge = add({ context_json, props_json: propertiesOf(16_386) });

  expect(rowOf(fitting)?.props_json).toBe(propertiesOf(16_384));
  expect(rowOf(tooLarge)).toMatchObject({
    context_json,
    props_json: '{"_truncated":true,"_bytes":16386}',
  });
});

test('the cap drops the least important, then oldest pending rows, and never a leased one', () => {
  const leased = add();
  lease();
  const kept = add({ priority: 1 });
  const oldest = add();
  const newest = add();

  // The leased row counts towards the cap, so four rows fit a cap of 4 and one must go for a cap
  // of 3.
  expect(enforceCap(4)).toBe(0);
  expect(enforceCap(3)).toBe(1);
  expect(rowOf(oldest)).toBeUndefined();
  // Three rows are left, but only the two pending ones can go; the table stays above the cap
  // rather than lose a row that is being sent.
  expect(enforceCap(0)).toBe(2);
  expect([kept, newest].map(rowOf)).toEqual([undefined, undefined]);
  expect(rowOf(leased)).toBeDefined();
});

test('a leased event cannot be taken back, but goes with its user', () => {
  const id = add();
  add({ user_id: 'someone else' });
  lease();
  expect(deletePendingEvent(id)).toBe(0);
  // Unlike taking back a single event, deleting a user's rows ignores leases, and it leaves other
  // users alone.
  expect(deleteUserRows(USER)).toBe(1);
  expect(countUserRows('someone else')).toBe(1);
});

test('counting can stop early', () => {
  for (let index = 0; index < 5; index += 1) add();
  expect(countPending(USER, T)).toBe(5);
  // The third argument bounds the count, so 3 here means at least three, not the total.
  expect(countPending(USER, T, 3)).toBe(3);
});

test('a refused row is reported once and stores nothing', () => {
  const event = { event_id: add(), user_id: USER, event_name: 'screen.viewed' };
  const rest = { created_at: T, context_json: '{}', props_json: '{}', priority: 0 };
  // The id is already in the table, so the unique constraint refuses the row. The insert answers
  // false instead of throwing, and the second refusal stays silent because its tag has been
  // reported.
  expect(insert({ ...event, ...rest, event_type: 'behavior' })).toBe(false);
  expect(insert({ ...event, ...rest, event_type: 'behavior' })).toBe(false);
  expect(countUserRows(USER)).toBe(1);
  expect(logError).toHaveBeenCalledTimes(1);
  expect(logError).toHaveBeenCalledWith(
    expect.objectContaining({ message: expect.stringMatching(/^\[clientEvents:insert\] UNIQUE/) }),
    { subsystem: 'client_events', tag: 'insert' },
  );
});

describe('the file', () => {
  const file = dbFilePath(CLIENT_EVENTS_DB_NAME);

  test('survives a restart, with its rows', () => {
    const id = add();
    closeClientEventsDb();
    // Closing is not final: the next call that needs the database opens the file again.
    expect(idsOf(lease())).toEqual([id]);
    const version = getClientEventsDb()?.statement('PRAGMA user_version').get();
    expect(version).toEqual({ user_version: SCHEMA_VERSION });
  });

  test('that is damaged is made anew', () => {
    closeClientEventsDb();
    deleteDatabaseFile(CLIENT_EVENTS_DB_NAME);
    mkdirSync(defaultDbDirectory() ?? '', { recursive: true });
    // These are 10,000 bytes of plain text, which SQLite does not recognise as a database.
    writeFileSync(file, 'no database at all. '.repeat(500));

    add();
    expect(countUserRows(USER)).toBe(1);
    expect(logError).not.toHaveBeenCalled();
  });

  test('that another connection has locked is left alone and opened later', () => {
    const id = add();
    closeClientEventsDb();
    const other = new Database(file);
    // The exclusive transaction keeps the lock until this connection closes.
    other.pragma('locking_mode = EXCLUSIVE');
    other.exec('BEGIN EXCLUSIVE');

    expect(countUserRows(USER)).toBe(0);
    // A lock must not be mistaken for damage, since making the file anew would destroy the waiting
    // rows.
    expect(existsSync(file)).toBe(true);
    expect(logError).toHaveBeenCalledWith(
      expect.objectContaining({ message: expect.stringContaining('database is locked') }),
      expect.objectContaining({ tag: 'db_open' }),
    );

    other.close();
    // The failed attempt was not remembered, so this call opens the file and finds the row intact.
    expect(idsOf(lease())).toEqual([id]);
  });

  test('keeps its old form when a change to it fails', () => {
    const reports: DegradeReport[] = [];
    const open = (statement: string) =>
      openDatabase({
        name: 'notes.db',
        directory: `${defaultDbDirectory()}/notes`,
        migrations: [
          { version: 1, statements: ['CREATE TABLE notes (text TEXT)'] },
          { version: 2, statements: ['ALTER TABLE notes ADD COLUMN at INTEGER', statement] },
        ],
        onDegrade: (report) => reports.push(report),
      });

    expect(open('no SQL')).toBeNull();
    expect(reports).toMatchObject([{ reason: 'migration_failure', name: 'notes.db' }]);
    const database = open('CREATE INDEX notes_at ON notes (at)');
    expect(database?.statement('PRAGMA user_version').get()).toEqual({ user_version: 2 });
    database?.close();
  });

  test('is not asked for again where there is no database engine', () => {
    closeClientEventsDb();
    const open = jest.spyOn(sqlite, 'openDatabase').mockImplementation(() => {
      throw new SqliteMissingError('no engine');
    });
    // Each call answers as an empty queue would. The missing engine is remembered after the first
    // attempt, hence a single open for three calls.
    expect([countUserRows(USER), lease(), deleteAll()]).toEqual([0, null, 0]);
    expect(open).toHaveBeenCalledTimes(1);
    open.mockRestore();
    // Closing also forgets that the engine was missing, so the next test can open the database
    // again.
    closeClientEventsDb();
  });
});

test('what is written before a browser has its database is done afterwards, in order', () => {
  const waiting: (() => void)[] = [];
  const prepared = jest.spyOn(sqlite, 'areDatabasesPrepared').mockReturnValue(false);
  // Collects the postponed work so that the test decides when the databases become ready.
  const when = jest
    .spyOn(sqlite, 'whenDatabasesPrepared')
    .mockImplementation((work) => void waiting.push(work));
  add({ user_id: 'deleted' });
  add();
  // This deletion has to run after the insert above; if the order were reversed, the row of the
  // deleted user would remain.
  deleteUserRows('deleted');
  expect(countUserRows(USER)).toBe(0);

  // The real functions must be back before the work runs, or it would still find the databases not
  // ready.
  prepared.mockRestore();
  when.mockRestore();
  for (const work of waiting) work();
  expect([countUserRows(USER), countUserRows('deleted')]).toEqual([1, 0]);
});
