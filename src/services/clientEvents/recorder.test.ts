/*
 * Follows events from the recording call down to the stored row, and checks the sessions and ids
 * that they carry. The tests write through the recorder and read back from the real store; crash
 * reporting is replaced by a mock. Before each test the clock is set to the same moment, the table
 * is emptied and the same user is set. Module state is not reset, so the current session, the ids
 * already issued and the error tags already reported carry over, and some tests pick later times
 * for that reason.
 */
import { deviceInfo } from '@/platform/device/deviceInfo';
import { MMKV_KEYS, storage } from '@/platform/storage/storage';
import { logError } from '@/services/crashReporting';
import { resetContextCache } from './context';
import {
  getClientEventsUserId,
  onClientEventRecorded,
  recordClientEvent,
  retractClientEvent,
  setClientEventsUserId,
} from './recorder';
import {
  getSessionDurationMs,
  getSessionId,
  rotateSessionIfStale,
  SESSION_STALE_MS,
} from './session';
import { countUserRows, deleteAll, takeBatch } from './store';
import { uuidv7, uuidv7TimestampMs } from './uuidv7';

jest.mock('@/services/crashReporting', () => ({ logError: jest.fn() }));

const USER = '857';
const START = 1_800_000_000_000;

/**
 * A lease of 0 ms is over as soon as it is taken, so reading the rows this way does not hide them
 * from a later call. When nothing is due, takeBatch answers null and this gives an empty list.
 */
const recorded = () => takeBatch(USER, 50, 65_536, 0, Date.now())?.rows ?? [];

beforeEach(() => {
  jest.useFakeTimers({ now: START });
  deleteAll();
  setClientEventsUserId(USER);
});
afterEach(() => {
  jest.useRealTimers();
});

test('an event is stored with its owner, type, time and circumstances', () => {
  storage.set('appVersion', '41');
  // The context is cached, so the version stored just above would not show up without this reset.
  resetContextCache();
  const id = recordClientEvent('screen.viewed', { screen_name: 'home' });

  const [row] = recorded();
  expect(row).toMatchObject({
    event_id: id,
    user_id: USER,
    event_name: 'screen.viewed',
    event_type: 'behavior',
    created_at: START,
    priority: 0,
    props_json: '{"screen_name":"home"}',
  });
  // Comparing entries instead of objects checks the order of the keys as well. The model is
  // expected only where the device reports one.
  expect(Object.entries(JSON.parse(row?.context_json ?? ''))).toEqual([
    ['app_version', '41'],
    ['platform', 'android'],
    ['os_version', deviceInfo.systemVersion],
    ...(deviceInfo.model ? [['device_model', deviceInfo.model]] : []),
    ['session_id', getSessionId()],
    ['app_state', 'foreground'],
  ]);
});

test('without a user nothing is recorded and nobody is told', () => {
  const listener = jest.fn();
  const unsubscribe = onClientEventRecorded(listener);
  // An empty id removes the stored key, and a missing key reads as the empty string.
  setClientEventsUserId('');
  expect(getClientEventsUserId()).toBe('');
  expect(recordClientEvent('screen.viewed', {})).toBeNull();
  expect(recordClientEvent('screen.viewed', {}, { userId: 'other' })).not.toBeNull();
  // The one call comes from the event with an explicit userId, which needs no stored owner.
  expect(listener).toHaveBeenCalledTimes(1);
  unsubscribe();
});

test('notification events are urgent, unless the caller says otherwise', () => {
  recordClientEvent('notification.received', {});
  // An explicit 0 must win over the default of 1, which is why the recorder falls back with ?? and
  // not with ||.
  recordClientEvent('notification.clicked', {}, { priority: 0 });
  expect(recorded().map((row) => [row.event_type, row.priority])).toEqual([
    ['telemetry', 1],
    ['telemetry', 0],
  ]);
});

test('a listener that throws disturbs neither the others nor the caller', () => {
  const listener = jest.fn();
  // The throwing listener is registered first, so a call to the second one shows that the loop
  // went on after the error.
  const unsubscribers = [
    onClientEventRecorded(() => {
      throw new Error('listener');
    }),
    onClientEventRecorded(listener),
  ];
  expect(recordClientEvent('chat.opened', {})).not.toBeNull();
  expect(listener).toHaveBeenCalledWith({
    name: 'chat.opened',
    priority: 0,
    userId: USER,
    createdAt: START,
  });
  for (const unsubscribe of unsubscribers) unsubscribe();
  recordClientEvent('chat.opened', {});
  expect(listener).toHaveBeenCalledTimes(1);
});

test('properties that are no JSON are reported once and lose only their own event', () => {
  const circular: Record<string, unknown> = {};
  // JSON.stringify throws on a cycle before anything is inserted. Both failures share the tag
  // 'record', which is reported once per process run, so an earlier failure under that tag would
  // break the count below.
  circular.self = circular;
  expect(recordClientEvent('chat.opened', circular)).toBeNull();
  expect(recordClientEvent('chat.opened', circular)).toBeNull();
  expect(logError).toHaveBeenCalledTimes(1);
  expect(countUserRows(USER)).toBe(0);
});

test('an event can be taken back until it is on its way', () => {
  const pending = recordClientEvent('chat.opened', {}) ?? '';
  expect(retractClientEvent(pending)).toBe(true);
  expect(retractClientEvent(pending)).toBe(false);

  const leased = recordClientEvent('chat.opened', {}) ?? '';
  // Leasing the row for 20 seconds puts it on its way, and from then on deletePendingEvent leaves
  // it alone.
  takeBatch(USER, 50, 65_536, 20_000, Date.now());
  expect(retractClientEvent(leased)).toBe(false);
});

describe('a session', () => {
  test('begins anew with every start of the app, however recent the stored one is', () => {
    const ids = [getSessionId()];
    for (const readId of ['getSessionId', 'rotateSessionIfStale']) {
      // Each isolated copy of the module starts with startedInThisRun false, as a new process
      // does. Both ways in must then start a session of their own, which makes three different ids
      // with the first.
      jest.isolateModules(() => ids.push(require('./session')[readId]()));
    }
    expect(new Set(ids).size).toBe(3);
  });

  test('ends after half an hour without activity', () => {
    const id = rotateSessionIfStale(START);
    // A gap of exactly SESSION_STALE_MS still keeps the session, and the call counts as activity.
    // The next gap is 1,800,001 ms, one more than allowed.
    expect(rotateSessionIfStale(START + SESSION_STALE_MS)).toBe(id);
    expect(rotateSessionIfStale(START + 2 * SESSION_STALE_MS + 1)).not.toBe(id);
  });

  test('is kept alive by what happens in the foreground only', () => {
    const lastActiveAt = () => storage.getNumber(MMKV_KEYS.CLIENT_EVENTS_SESSION_LAST_ACTIVE_AT);
    recordClientEvent('screen.viewed', {}, { appState: 'active' });
    jest.setSystemTime(START + 5_000);
    recordClientEvent('notification.received', {}, { appState: 'inactive' });
    // The 'inactive' event came 5 seconds later but counts as background, so it did not move the
    // time of last activity.
    expect(lastActiveAt()).toBe(START);
    recordClientEvent('screen.viewed', {}, { appState: 'active' });
    expect(lastActiveAt()).toBe(START + 5_000);
    const states = recorded().map((row) => JSON.parse(row.context_json).app_state);
    // The notification comes first although it was recorded second, because its priority of 1 puts
    // it ahead of the screen views.
    expect(states).toEqual(['background', 'foreground', 'foreground']);
  });

  test('knows how long it has lasted', () => {
    // This lies beyond the ids issued by the tests above. Ids do not go back in time, so a session
    // started at an earlier moment could carry a later timestamp than its start.
    jest.setSystemTime(START + 60_000_000);
    rotateSessionIfStale();
    expect(getSessionDurationMs(Date.now() + 1_234)).toBe(1_234);
    // A clock that stepped back before the start gives 0, not a negative duration.
    expect(getSessionDurationMs(Date.now() - 1_234)).toBe(0);
  });
});

describe('ids', () => {
  // Later than every time used above, so that the counter within the millisecond begins at 0 here.
  const LATER = START + 100_000_000;

  test('rise strictly, also within a millisecond and when the clock steps back', () => {
    const ids = [uuidv7(LATER), uuidv7(LATER), uuidv7(LATER - 1_000)];
    // Three hex digits count 4,096 ids in one millisecond, 000 to fff. The 4,097th finds the
    // counter full and takes the next millisecond, hence the single LATER + 1 below. The id asked
    // for at LATER - 1,000 stays at LATER and simply counts on as 7002.
    for (let made = ids.length; made < 4_097; made += 1) ids.push(uuidv7(LATER));
    expect(ids.slice(0, 3).map((id) => id.slice(14, 18))).toEqual(['7000', '7001', '7002']);
    expect(ids.toSorted()).toEqual(ids);
    expect(ids.map(uuidv7TimestampMs)).toEqual([...Array(4_096).fill(LATER), LATER + 1]);
  });

  test('have the form of a UUID version 7, and tell their time', () => {
    // The previous test has already used LATER + 1, so only a later time comes back unchanged.
    const id = uuidv7(LATER + 10);
    expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-7[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
    expect(uuidv7TimestampMs(id)).toBe(LATER + 10);
    // Upper case is not accepted as an id, and 0 stands for no readable time.
    expect(uuidv7TimestampMs(id.toUpperCase())).toBe(0);
  });
});
