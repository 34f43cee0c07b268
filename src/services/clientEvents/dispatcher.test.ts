/*
 * Checks when the dispatcher sends, how much it sends and what becomes of the rows, with the
 * recorder and the store taking part unmocked. The socket client and crash reporting are mocks,
 * and the app state's subscription is captured so that a test can announce changes itself. Time is
 * faked, so delays are checked to the millisecond. The dispatcher's queue, counters and timers
 * live in its module and outlast a test, which is why the hooks start it on an empty table and
 * stop it again.
 */
import { appState } from '@/platform/lifecycle/appState';
import { logError } from '@/services/crashReporting';
import { socketClient } from '@/services/socket/socketClient';
import type { ClientEventBatch } from './batch';
import { getClientEventsDb } from './database';
import {
  flushForLogout,
  getDispatcherStats,
  requestFlush,
  startClientEventsDispatcher,
  stopClientEventsDispatcher,
} from './dispatcher';
import { recordClientEvent, setClientEventsUserId } from './recorder';
import { countPending, countUserRows, deleteAll } from './store';

jest.mock('@/services/crashReporting', () => ({ logError: jest.fn() }));
jest.mock('@/services/socket/socketClient', () => ({
  socketClient: { isConnected: jest.fn(), onConnected: jest.fn(), emitWithAck: jest.fn() },
}));

const USER = '857';
const emitWithAck = jest.mocked(socketClient.emitWithAck);

/**
 * Both are filled when the dispatcher subscribes; calling them plays a new connection or a change
 * of app state.
 */
let announceConnection: () => void;
let announceAppState: (state: 'active' | 'background') => void;

/**
 * readAck takes undefined for an acceptance.
 */
const accept = async () => undefined;
/**
 * The message names none of the socket's refusals, so delivery counts it as a failure and the rows
 * have to wait.
 */
const timeOut = async () => {
  throw new Error('operation has timed out');
};
const answerAfter = (delayMs: number) => () =>
  new Promise((resolve) => setTimeout(resolve, delayMs, undefined));

/**
 * Runs pending promises and the timers due now without moving the clock.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);
const sentBatches = () => emitWithAck.mock.calls.map(([, batch]) => batch as ClientEventBatch);
const connect = (isConnected: boolean) =>
  jest.mocked(socketClient.isConnected).mockReturnValue(isConnected);

/**
 * Records events that carry their index and returns their ids in order. From the twentieth due row
 * on this requests a flush by itself, but that drain starts only once the test yields.
 */
function record(count: number): string[] {
  return Array.from(
    { length: count },
    (_, index) => recordClientEvent('screen.viewed', { index }) ?? '',
  );
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.mocked(socketClient.onConnected).mockImplementation((listener) => {
    announceConnection = listener;
    return () => undefined;
  });
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    announceAppState = listener;
    return () => undefined;
  });
  emitWithAck.mockReset().mockImplementation(accept);
  jest.mocked(logError).mockClear();
  connect(true);
  // The table is emptied before the start, which requests a flush of its own and would send
  // leftover rows. The settling below gets that flush out of the way.
  deleteAll();
  setClientEventsUserId(USER);
  startClientEventsDispatcher(() => USER);
  await settle();
});

afterEach(async () => {
  stopClientEventsDispatcher();
  // Lets slow answers arrive, the longest after 9 s. All drains share one promise chain, so an
  // emission left hanging here would block every flush of the tests that follow.
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
});

test('an accepted batch carries its events in order and leaves the queue', async () => {
  const ids = record(2);
  requestFlush('debug');
  await settle();

  expect(emitWithAck).toHaveBeenCalledWith('client:events', expect.anything(), 10_000);
  const [batch] = sentBatches();
  expect(batch?.events.map((event) => event.event_id)).toEqual(ids);
  expect(batch?.events[0]).toMatchObject({
    event_name: 'screen.viewed',
    event_type: 'behavior',
    dispatched_at: batch?.dispatched_at,
    properties: { index: 0 },
    context: { platform: 'android' },
  });
  expect(countUserRows(USER)).toBe(0);
});

// Silence about the verdict accepts, but a batch_id that is present and different fails even
// beside accepted: true.
test.each([
  ['a record without a verdict', (id: string) => ({ batch_id: id }), 'sent'],
  ['null', () => null, 'sent'],
  ['a refusal', (id: string) => ({ batch_id: id, accepted: false, reason: 'full' }), 'failed'],
  ['another batch', () => ({ batch_id: null, accepted: true }), 'failed'],
  ['a list', () => [], 'failed'],
])('an acknowledgement with %s', async (_name, answer, outcome) => {
  emitWithAck.mockImplementation(async (_event, batch) =>
    answer((batch as ClientEventBatch).batch_id),
  );
  record(1);
  requestFlush('debug');
  await settle();
  expect(countUserRows(USER)).toBe(outcome === 'sent' ? 0 : 1);
  expect(getDispatcherStats().consecutiveFailures).toBe(outcome === 'sent' ? 0 : 1);
});

test('a lost acknowledgement brings the same events again, after a delay', async () => {
  const ids = record(3);
  emitWithAck.mockImplementationOnce(timeOut);
  requestFlush('debug');
  await settle();
  // The failed rows are not due yet, so this flush finds nothing to lease and the socket is called
  // just once.
  requestFlush('debug');
  await settle();
  expect(emitWithAck).toHaveBeenCalledTimes(1);

  // The base delay of 1,000 ms may spread by 0.2, so 1,200 ms is the longest first wait.
  await jest.advanceTimersByTimeAsync(1_200);
  requestFlush('debug');
  await settle();
  const [first, second] = sentBatches();
  expect(second?.events.map((event) => event.event_id).toSorted()).toEqual(ids);
  expect(second?.batch_id).not.toBe(first?.batch_id);
  expect(countUserRows(USER)).toBe(0);
});

test.each(['not_connected', 'auth_not_ready', 'logged_out', 'terminal_auth'])(
  'the refusal "%s" of the socket client costs the events nothing',
  async (reason) => {
    record(1);
    emitWithAck.mockRejectedValueOnce(new Error(`Socket ack emission rejected: ${reason}`));
    requestFlush('debug');
    await settle();
    // Pending is 1 without any time having passed: a refusal sets no retry delay, unlike a
    // failure.
    expect(getDispatcherStats()).toMatchObject({ pending: 1, consecutiveFailures: 0, inflight: 0 });

    announceConnection();
    await settle();
    expect(countUserRows(USER)).toBe(0);
    expect(getDispatcherStats().lastFlushReason).toBe('socket_connected');
  },
);

test('every third failure halves the batches, one success restores them', async () => {
  connect(false);
  record(120);
  connect(true);
  emitWithAck.mockImplementation(timeOut);
  // Each failure delays only the rows of its own batch, so the 120 rows last for three failing
  // batches of 50, 50 and 20. The third failure lowers the limit from 50 to 25.
  for (let failure = 0; failure < 3; failure += 1) {
    requestFlush('debug');
    await settle();
  }
  expect(getDispatcherStats()).toMatchObject({ consecutiveFailures: 3, effectiveMaxEvents: 25 });

  await jest.advanceTimersByTimeAsync(1_200);
  emitWithAck.mockClear().mockImplementation(accept);
  requestFlush('debug');
  await jest.advanceTimersByTimeAsync(1_000);
  // One drain sends all three: 25 under the halved limit, then 50 as the first success restores
  // it, then the remaining 45.
  expect(sentBatches().map((batch) => batch.events.length)).toEqual([25, 50, 45]);
});

test('nothing is leased while the socket is down', async () => {
  connect(false);
  record(1);
  requestFlush('debug');
  await settle();
  expect(emitWithAck).not.toHaveBeenCalled();
  expect(countPending(USER, Date.now())).toBe(1);
});

test('a change of user ends the sending of the events of the one before', async () => {
  connect(false);
  record(60);
  connect(true);
  // The dispatcher is already running, so this start only swaps the source of the user id. The
  // batch on its way still counts as accepted and its 50 rows go, but the drain then sees another
  // user and leaves the other 10.
  emitWithAck.mockImplementationOnce(async () => startClientEventsDispatcher(() => 'another'));
  requestFlush('debug');
  await jest.advanceTimersByTimeAsync(1_000);
  expect(sentBatches().map((batch) => batch.events.length)).toEqual([50]);
  expect(countUserRows(USER)).toBe(10);
});

test('the queue is trimmed to its cap at the start and while events come in', () => {
  stopClientEventsDispatcher();
  connect(false);
  // Inserted directly, because recording them would trigger the trimming that the restart is meant
  // to show.
  getClientEventsDb()
    ?.statement(
      `INSERT INTO client_events (event_id, user_id, event_name, event_type, created_at,
         context_json, props_json)
       SELECT value, 'another', 'screen.viewed', 'behavior', 0, '{}', '{}'
       FROM json_each(?)`,
    )
    .run(JSON.stringify(Array.from({ length: 5_010 }, (_, index) => `old-${index}`)));
  startClientEventsDispatcher(() => USER);
  expect(countUserRows('another')).toBe(5_000);
  // The fiftieth record triggers the next trimming: 5,050 rows are 50 too many, and the oldest go,
  // whoever owns them.
  record(50);
  expect([countUserRows(USER), countUserRows('another')]).toEqual([50, 4_950]);
});

describe('what starts a flush', () => {
  test('the twentieth due event', async () => {
    record(19);
    await settle();
    expect(emitWithAck).not.toHaveBeenCalled();
    record(1);
    await settle();
    expect(getDispatcherStats().lastFlushReason).toBe('count');
    expect(countUserRows(USER)).toBe(0);
  });

  test('a notification event, half a second later', async () => {
    recordClientEvent('notification.received', {});
    await jest.advanceTimersByTimeAsync(400);
    recordClientEvent('notification.clicked', {});
    // The second event does not restart the timer: 400 + 99 ms is still short of the 500 counted
    // from the first, and one more millisecond sends both.
    await jest.advanceTimersByTimeAsync(99);
    expect(emitWithAck).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(sentBatches()[0]?.events).toHaveLength(2);
    expect(getDispatcherStats().lastFlushReason).toBe('priority');
  });

  test('a timer, until the events have left; it rests while there are none', async () => {
    // The flush timer armed at the start fires after 15 s, finds no rows and is not armed again,
    // so the count taken next is that of a resting dispatcher.
    await jest.advanceTimersByTimeAsync(20_000);
    const idleTimers = jest.getTimerCount();
    emitWithAck.mockImplementationOnce(timeOut);
    record(1);
    expect(jest.getTimerCount()).toBe(idleTimers + 1);
    // The first interval meets the timeout and keeps the row, the second delivers it. The timer
    // was armed once more by then, so it takes a third interval to find the table empty and rest.
    for (const rowsLeft of [1, 0]) {
      await jest.advanceTimersByTimeAsync(15_000);
      expect(getDispatcherStats().lastFlushReason).toBe('interval');
      expect(countUserRows(USER)).toBe(rowsLeft);
    }
    await jest.advanceTimersByTimeAsync(15_000);
    expect(jest.getTimerCount()).toBe(idleTimers);
  });

  test('a stay in the background, unless it is brief', async () => {
    record(1);
    announceAppState('background');
    await jest.advanceTimersByTimeAsync(399);
    // Coming back at 399 ms cancels the timer of 400 ms; the wait after it shows that nothing was
    // merely postponed.
    announceAppState('active');
    await jest.advanceTimersByTimeAsync(400);
    expect(emitWithAck).not.toHaveBeenCalled();
    announceAppState('background');
    await jest.advanceTimersByTimeAsync(400);
    expect(getDispatcherStats().lastFlushReason).toBe('app_background');
    expect(countUserRows(USER)).toBe(0);
  });
});

test('after a stop the batch on its way settles and no other is sent', async () => {
  record(60);
  let acknowledge: (value: unknown) => void = () => undefined;
  emitWithAck.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        acknowledge = resolve;
      }),
  );
  // No flush is requested here, as the sixty records have already queued one by their count.
  await settle();
  expect(getDispatcherStats().inflight).toBeGreaterThan(0);
  // Read before the answer arrives, since the dispatcher sets it back to 0 once the batch has
  // settled.
  const inflight = getDispatcherStats().inflight;
  stopClientEventsDispatcher();
  acknowledge(undefined);
  await jest.advanceTimersByTimeAsync(1_000);
  expect(countUserRows(USER)).toBe(60 - inflight);
  expect(emitWithAck).toHaveBeenCalledTimes(1);
});

describe('the flush before a sign-out', () => {
  // Gives back a function rather than a boolean, so that a test can move the clock and ask again.
  const hasResolved = async (promise: Promise<void>) => {
    let isDone = false;
    void promise.then(() => {
      isDone = true;
    });
    await settle();
    return () => isDone;
  };

  test('waits until the events have left', async () => {
    record(3);
    const isDone = await hasResolved(flushForLogout(USER, 2_000));
    await settle();
    expect(isDone()).toBe(true);
    expect(countUserRows(USER)).toBe(0);
  });

  // The budget is clamped to between 0 and 3,000 ms. The answer takes 9 s, so it is the bound that
  // ends each wait.
  test.each([
    [10_000, 3_000],
    [2_000, 2_000],
    [-5, 0],
  ])('with a budget of %i ms gives up after %i ms', async (budget, bound) => {
    record(1);
    emitWithAck.mockImplementation(answerAfter(9_000));
    const isDone = await hasResolved(flushForLogout(USER, budget));
    if (bound > 0) {
      await jest.advanceTimersByTimeAsync(bound - 1);
      expect(isDone()).toBe(false);
      await jest.advanceTimersByTimeAsync(1);
    }
    expect(isDone()).toBe(true);
  });

  test('starts no batch after its time', async () => {
    connect(false);
    record(150);
    // Lets the flush queued by the count run out while the socket is down. Otherwise it would
    // start after the reconnection, with its own far longer budget.
    await settle();
    connect(true);
    emitWithAck.mockImplementation(answerAfter(1_500));
    void flushForLogout(USER, 2_000);
    await jest.advanceTimersByTimeAsync(10_000);
    // Batches start at 0 and 1,500 ms; the second ends at 3,000, past the deadline of 2,000, so no
    // third follows. It still settles after the flush has resolved, which makes 100 rows sent and
    // 50 left.
    expect(countUserRows(USER)).toBe(50);
  });

  test('does not wait where there is nothing to send, or no way to send it', async () => {
    expect((await hasResolved(flushForLogout(USER, 2_000)))()).toBe(true);
    connect(false);
    record(1);
    expect((await hasResolved(flushForLogout(USER, 2_000)))()).toBe(true);
    expect(countUserRows(USER)).toBe(1);
  });
});
