/*
 * Checks how one-time events are fired, with tracking and the server call mocked and both name
 * lists read back from storage. Each test starts with two pending names and no fired list. A fired
 * name moves from the pending list to the fired one, and leaves that again if the server call
 * fails.
 */
import { getItem, MMKV_KEYS, removeItem, setItem } from '@/platform/storage/storage';
import { apiService } from '@/services/api/apiService';
import { trackEvent } from './analytics';
import { filterFiredEvents, fireOneTimeEvent, hasOneTimeEvent } from './oneTimeEvents';

jest.mock('./analytics', () => ({ trackEvent: jest.fn() }));
jest.mock('@/services/api/apiService', () => ({ apiService: { syncEvents: jest.fn() } }));

const NAME = 'first_time_tutorial_viewed';
const syncEvents = jest.mocked(apiService.syncEvents);
/**
 * A key without a value gives null, which tells a missing list from a stored empty one.
 */
const stored = (key: string) => JSON.parse(getItem(key) ?? 'null');

beforeEach(() => {
  jest.clearAllMocks();
  // Set for each test because clearing mocks keeps their implementations, and one test makes this
  // call reject.
  syncEvents.mockResolvedValue({});
  removeItem(MMKV_KEYS.EVENTS_FIRED);
  setItem(MMKV_KEYS.events, JSON.stringify([NAME, 'd1_app_open']));
});

test('an expected event is tracked once, between its callbacks, and reported', async () => {
  const order: string[] = [];
  // The mock writes into the same array as the callbacks, so one comparison covers the order of
  // all three.
  jest.mocked(trackEvent).mockImplementation((name) => void order.push(name));
  const request = {
    eventName: NAME,
    eventParams: { bot_id: 7 },
    onBeforeTrack: () => order.push('before'),
    onAfterTrack: () => order.push('after'),
  };
  expect(hasOneTimeEvent(NAME)).toBe(true);
  expect(await fireOneTimeEvent(request)).toBe(true);
  expect(stored(MMKV_KEYS.events)).toEqual(['d1_app_open']);
  // A list that the server made before it learnt of the event.
  setItem(MMKV_KEYS.events, JSON.stringify([NAME]));
  // The name is pending again at this point, so only the fired list can hold the event back.
  expect(await fireOneTimeEvent(request)).toBe(false);

  expect(order).toEqual(['before', NAME, 'after']);
  expect(trackEvent).toHaveBeenCalledWith(NAME, { bot_id: 7 });
  expect(syncEvents).toHaveBeenCalledWith([NAME]);
  expect(stored(MMKV_KEYS.EVENTS_FIRED)).toEqual([NAME]);
  expect(hasOneTimeEvent(NAME)).toBe(false);
  expect(filterFiredEvents([NAME, 'other'])).toEqual(['other']);
});

test('an event that the server did not learn of can come back with its next list', async () => {
  syncEvents.mockRejectedValue(new Error('offline'));
  expect(await fireOneTimeEvent({ eventName: NAME })).toBe(true);
  // The event is answered without waiting for the server call. This extra microtask lets the
  // rejection be handled, which takes the name off the fired list.
  await Promise.resolve();
  expect(stored(MMKV_KEYS.EVENTS_FIRED)).toEqual([]);
  // The name does not return to the pending list by itself; that takes a new list from the server.
  expect(stored(MMKV_KEYS.events)).toEqual(['d1_app_open']);
});

test.each([
  ['no list', null],
  ['a damaged list', '["first_time'],
  ['a list without the event', '[]'],
])('with %s nothing is sent', async (_name, list) => {
  if (list === null) removeItem(MMKV_KEYS.events);
  else setItem(MMKV_KEYS.events, list);
  const onBeforeTrack = jest.fn();
  // All three cases come down to an empty pending list: a missing value is read as '[]', and the
  // parse error of the damaged one is caught in getPendingEvents.
  expect(hasOneTimeEvent(NAME)).toBe(false);
  expect(await fireOneTimeEvent({ eventName: NAME, onBeforeTrack })).toBe(false);
  expect(onBeforeTrack).not.toHaveBeenCalled();
  expect(trackEvent).not.toHaveBeenCalled();
});
