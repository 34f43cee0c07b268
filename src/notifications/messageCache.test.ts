/*
 * Checks how a chat's stored history grows, is trimmed and is emptied, by adding messages and
 * comparing the texts that come back. The system's clear time comes from a mock, none unless a
 * test sets one, and the clock stands still at noon until a test moves it. All tests use the same
 * chat, so storage is emptied before each.
 */
import { notificationShortcut } from '@/platform/notifications/conversationShortcuts';
import { getItem, setItem, storage } from '@/platform/storage/storage';
import {
  addMessagesToCache,
  type CachedMessage,
  clearMessageCache,
  getCachedMessages,
} from './messageCache';

jest.mock('@/platform/notifications/conversationShortcuts', () => ({
  notificationShortcut: { getNativeClearedTimestamp: jest.fn() },
}));

const getNativeClearedTimestamp = jest.mocked(notificationShortcut)
  ?.getNativeClearedTimestamp as jest.Mock;

const NOON = Date.UTC(2026, 0, 5, 12);
const at = (timestamp: number, ...texts: string[]): CachedMessage[] =>
  texts.map((text) => ({ text, timestamp, senderName: 'Kabir', senderAvatar: '' }));
const add = async (...messages: CachedMessage[]) =>
  (await addMessagesToCache('kabir', messages)).map(({ text }) => text);

beforeEach(() => {
  jest.useFakeTimers({ now: NOON });
  storage.clearAll();
  getNativeClearedTimestamp.mockResolvedValue(null);
});
afterEach(() => jest.useRealTimers());

test('a chat keeps its last five different texts', async () => {
  // The second 'two' is dropped because texts are compared, not times. Four new texts then make
  // six, and the oldest, 'one', falls out.
  await add(...at(NOON, 'one', 'two'));
  expect(await add(...at(NOON, 'two'))).toEqual(['one', 'two']);
  expect(await add(...at(NOON, 'three', 'four', 'five', 'six'))).toEqual([
    'two',
    'three',
    'four',
    'five',
    'six',
  ]);
});

test.each([
  ['1000 ms before the clear', 1000, ['late']],
  ['1001 ms before the clear', 1001, []],
])('a message written %s', async (_, before, shown) => {
  // The clear is stamped NOON. A message counts as cleared only when its time is below NOON -
  // 1000, so exactly 1000 ms earlier still passes and 1001 does not.
  clearMessageCache('kabir');
  expect(await add(...at(NOON - before, 'late'))).toEqual(shown);
});

test('what is stored right after a clear does not count', async () => {
  clearMessageCache('kabir');
  setItem('notification_messages_kabir', JSON.stringify(at(NOON, 'from before')));
  // 999 ms is still inside the one second after a clear in which the stored list is not even read.
  jest.advanceTimersByTime(999);
  expect(await getCachedMessages('kabir')).toEqual([]);
});

test('a clear by the system empties the history once, and the chat then grows again', async () => {
  await add(...at(NOON, 'old'));
  // The first add finds this time newer than any clear on record, drops 'old' and stores the time
  // as its own. Later adds see the same time, no longer newer, and keep what they find.
  getNativeClearedTimestamp.mockResolvedValue(NOON + 1000);
  jest.advanceTimersByTime(5000);
  const now = Date.now();

  expect(await add(...at(now, 'one'))).toEqual(['one']);
  expect(await add(...at(now, 'two'))).toEqual(['one', 'two']);
  expect(await add(...at(now, 'three'))).toEqual(['one', 'two', 'three']);
});

test('a damaged history is dropped', async () => {
  setItem('notification_messages_kabir', '{"broken');
  expect(await add(...at(NOON, 'one'))).toEqual(['one']);
  expect(getItem('notification_messages_kabir')).toContain('one');
});
