/*
 * Drives the dispatcher hook by hand: fake timers set the clock, and a replaced
 * `appState.subscribe` collects the listeners that the tests call themselves. The hook works on
 * the real recorder, session and store, whose state outlives a single test, so `beforeEach`
 * empties the queue and resets the user first. What the hook did is then read back from those
 * modules, the recorded moves by leasing them from the queue.
 */
import { act, renderHook } from '@testing-library/react';
import { type AppStateName, appState } from '@/platform/lifecycle/appState';
import { MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { useAuthStore } from '@/services/session/authStore';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { getDispatcherStats } from './dispatcher';
import { getClientEventsUserId, setClientEventsUserId } from './recorder';
import { getSessionId, SESSION_STALE_MS } from './session';
import { deleteAll, takeBatch } from './store';
import { useClientEventsDispatcher } from './useClientEventsDispatcher';

jest.mock('@/services/userConfig/userConfigQuery', () => ({ useUserConfigQuery: jest.fn() }));
jest.mock('@/services/socket/socketClient', () => ({
  socketClient: { isConnected: () => false, onConnected: () => () => undefined },
}));

const USER = '857';
const START = 1_900_000_000_000;

/**
 * With null the configuration holds no user, so the hook has to fall back on the stored id. The id
 * is a number here, while the recorder holds it as text.
 */
const configure = (user_id: number | null) => {
  const userConfig = user_id === null ? null : { user: { user_id } };
  const query = { userConfig } as ReturnType<typeof useUserConfigQuery>;
  jest.mocked(useUserConfigQuery).mockReturnValue(query);
};

/**
 * The lease of 0 ms ends at once, so rows that are read here are due again at the same instant.
 * `takeBatch` gives null when nothing is due, hence the empty list.
 */
const moves = () =>
  (takeBatch(USER, 50, 65_536, 0, Date.now())?.rows ?? []).map(({ event_name, props_json }) => {
    const { from_state, to_state, session_duration_ms } = JSON.parse(props_json);
    return [event_name, from_state, to_state, session_duration_ms];
  });

let listeners: Set<(state: AppStateName) => void>;

beforeEach(() => {
  jest.useFakeTimers({ now: START });
  listeners = new Set();
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    listeners.add(listener);
    // Removing the listener for real lets a test see from the size of the set whether the hook has
    // unsubscribed.
    return () => listeners.delete(listener);
  });
  deleteAll();
  setClientEventsUserId(null);
  useAuthStore.setState({ isAuthenticated: true });
  configure(857);
});
afterEach(() => jest.useRealTimers());

test('events belong to the signed-in user, and to nobody after the sign-out', () => {
  // Without a configuration the stored '12' counts; once the configuration names 857, it wins over
  // the stored id, which is still there.
  configure(null);
  setItem(MMKV_KEYS.USER_ID, '12');
  const { rerender, unmount } = renderHook(useClientEventsDispatcher);
  expect(getClientEventsUserId()).toBe('12');
  expect(getDispatcherStats().lastFlushReason).toBe('dispatcher_start');

  configure(857);
  rerender();
  expect(getClientEventsUserId()).toBe(USER);

  act(() => useAuthStore.setState({ isAuthenticated: false }));
  expect(getClientEventsUserId()).toBe('');
  unmount();
  // A listener left here would go on recording moves, and a pending timer would mean that
  // something still runs after the unmount.
  expect([listeners.size, jest.getTimerCount()]).toEqual([0, 0]);
});

// Both sides of the limit are tried: the absence from 1 000 to 1 399 ms lasts 399 ms and leaves no
// event, the one from 2 399 to 2 799 ms lasts 400 ms and leaves two. The durations expected below
// are these times, counted from `START`. The step through 'inactive' leaves nothing either.
test('moves to the background and back are recorded, a brief absence is not', () => {
  const { unmount } = renderHook(useClientEventsDispatcher);
  for (const [state, stayMs] of [
    ['inactive', 500],
    ['active', 500],
    ['background', 399],
    ['active', 1_000],
    ['background', 400],
    ['active', 0],
  ] as const) {
    for (const listener of listeners) listener(state);
    jest.setSystemTime(Date.now() + stayMs);
  }
  expect(moves()).toEqual([
    ['app.state_changed', 'foreground', 'background', 2_399],
    ['app.state_changed', 'background', 'foreground', 2_799],
  ]);
  expect(getDispatcherStats().lastFlushReason).toBe('app_state_foreground');
  unmount();
});

test('a long stay in the background ends the session', () => {
  const { unmount } = renderHook(useClientEventsDispatcher);
  const session = getSessionId();
  const moveTo = (state: AppStateName) => {
    for (const listener of listeners) listener(state);
  };
  // An absence of exactly the limit keeps the session, one millisecond more replaces it. Both
  // rounds compare with the id read before the loop, which is valid because the first round must
  // not change it.
  for (const [stayMs, isSame] of [
    [SESSION_STALE_MS, true],
    [SESSION_STALE_MS + 1, false],
  ] as const) {
    // The minute in the foreground shows that an absence counts from the move to the background:
    // counted from the start, the first round would already be 60 000 ms over the limit.
    jest.setSystemTime(Date.now() + 60_000);
    moveTo('background');
    jest.setSystemTime(Date.now() + stayMs);
    moveTo('active');
    expect(getSessionId() === session).toBe(isSame);
  }
  unmount();
});
