/*
 * Measures what the event store costs on its database: recording one event compared with a plain
 * insert, and leasing a batch from a long queue. Both parts take a really recorded event as the
 * pattern for the rows they insert themselves, and both empty the table before they measure. The
 * user must be set before anything is recorded, and the table is emptied again at the end.
 */
import { getClientEventsDb } from '@/services/clientEvents/database';
import {
  startClientEventsDispatcher,
  stopClientEventsDispatcher,
} from '@/services/clientEvents/dispatcher';
import { recordClientEvent, setClientEventsUserId } from '@/services/clientEvents/recorder';
import {
  type ClientEventRow,
  deleteAll,
  releaseBatchNoPenalty,
  SELECT_DUE,
  takeBatch,
} from '@/services/clientEvents/store';
import { uuidv7 } from '@/services/clientEvents/uuidv7';
import { median, printRows } from '../../report';

// Runs as a bundle of the app's own code, see ../clientEvents.ts.

const USER = '857';
const ROUNDS = 40;
const EVENTS_PER_ROUND = 250;
const QUEUED_ROWS = 100_000;
const LEASES = 50;

/**
 * The order of the eight columns is the order in which both callers pass their values.
 */
const INSERT = `INSERT INTO client_events (event_id, user_id, event_name, event_type, created_at,
  context_json, props_json, priority) VALUES (?, ?, ?, ?, ?, ?, ?, ?)`;

export function run(): void {
  setClientEventsUserId(USER);
  benchRecording();
  benchLeasing();
  deleteAll();
}

/** Recording as it is while the user is signed in, beside the one statement that it cannot avoid. */
function benchRecording(): void {
  const insert = database().statement(INSERT);
  const sample = recordSample();
  // Read once, outside the timed loop; only the id is made anew for each row, and its making
  // counts towards the bare insert.
  const values = [sample.created_at, sample.context_json, sample.props_json, 0] as const;
  const insertOne = () =>
    insert.run(uuidv7(), USER, sample.event_name, sample.event_type, ...values);

  startClientEventsDispatcher(() => USER);
  const bare: number[] = [];
  const recording: number[] = [];
  // The two kinds take turns, so a slow spell of the machine touches both, and each starts on an
  // empty table so that neither pays for the other's rows.
  for (let round = 0; round < ROUNDS; round += 1) {
    deleteAll();
    bare.push(microsecondsEach(insertOne));
    deleteAll();
    recording.push(microsecondsEach(recordOne));
  }
  stopClientEventsDispatcher();

  const [bareCost, recordCost] = [median(bare), median(recording)];
  printRows('Recording a client event', [
    { name: 'bare prepared insert', value: bareCost, unit: 'µs' },
    { name: 'recordClientEvent', value: recordCost, unit: 'µs' },
    { name: 'the one by the other', value: recordCost / bareCost, unit: '×' },
  ]);
}

function benchLeasing(): void {
  const db = database();
  deleteAll();
  const { event_name, event_type, created_at, context_json, props_json } = recordSample();
  // One transaction for all 100,000 rows spares a commit for each of them.
  db.transaction(() => {
    const insert = db.statement(INSERT);
    for (let row = 0; row < QUEUED_ROWS; row += 1) {
      // Every fiftieth row gets priority 1, which makes 2000 of 100,000, so the selection has both
      // priorities to deal with.
      const priority = row % 50 === 0 ? 1 : 0;
      const content = [context_json, props_json, priority] as const;
      insert.run(uuidv7(), USER, event_name, event_type, created_at, ...content);
    }
  });

  const costs: number[] = [];
  for (let lease = 0; lease < LEASES; lease += 1) {
    const start = performance.now();
    const batch = takeBatch(USER, 50, 65_536, 20_000, Date.now());
    costs.push(performance.now() - start);
    // The batch goes back at once and outside the measured time, so the next lease finds the queue
    // as full as this one did. Nothing is released when no batch was given.
    if (batch) releaseBatchNoPenalty(batch.batchId, 0);
  }
  // The plan of the due query is printed beside the time, which shows whether an index or a scan
  // lies behind it.
  const plan = db
    .statement(`EXPLAIN QUERY PLAN ${SELECT_DUE}`)
    .all<{ detail: string }>(USER, Date.now(), 1, 50);
  printRows(`Leasing 50 of ${QUEUED_ROWS.toLocaleString('en')} queued events`, [
    {
      name: 'takeBatch',
      value: median(costs),
      unit: 'ms',
      note: plan.map(({ detail }) => detail).join('; '),
    },
  ]);
}

function recordOne(): void {
  recordClientEvent('screen.viewed', { screen_name: 'Message', previous_screen: 'home' });
}

function recordSample(): ClientEventRow {
  // The query names no order, so the table should hold no other events at this point.
  recordOne();
  const row = database().statement('SELECT * FROM client_events').get<ClientEventRow>();
  if (!row) throw new Error('Nothing was recorded.');
  return row;
}

function microsecondsEach(work: () => void): number {
  const start = performance.now();
  for (let event = 0; event < EVENTS_PER_ROUND; event += 1) work();
  // Milliseconds for the whole round become microseconds for one event: 5 ms for 250 events are 20
  // µs each.
  return ((performance.now() - start) * 1000) / EVENTS_PER_ROUND;
}

function database() {
  const db = getClientEventsDb();
  if (!db) throw new Error('There is no database.');
  return db;
}
