/*
 * Checks the dismissal flags against a working store and a failing one. The store is emptied
 * before each test and the spies are undone after it, so neither a flag nor a failure leaks into
 * the next.
 */
import { ASYNC_STORAGE_KEYS, documentStore } from '@/platform/storage/documentStore';
import { isCoachmarkDismissed, markCoachmarkDismissed } from './coachmarkFlags';

const key = ASYNC_STORAGE_KEYS.scenefeedCoachmarkDismissed;

beforeEach(() => documentStore.clear());
afterEach(() => jest.restoreAllMocks());

test('only a mark dismisses a coachmark, and only its own', async () => {
  // Only the exact lower-case string counts as a mark.
  await documentStore.setItem(key, 'TRUE');
  expect(await isCoachmarkDismissed(key)).toBe(false);
  await markCoachmarkDismissed(key);
  expect(await isCoachmarkDismissed(key)).toBe(true);
  expect(await isCoachmarkDismissed(ASYNC_STORAGE_KEYS.autoReplyCoachmarkDismissed)).toBe(false);
});

test('with a failing store the coachmark shows, and nobody gets an error', async () => {
  jest.spyOn(documentStore, 'getItem').mockRejectedValue(new Error('locked'));
  jest.spyOn(documentStore, 'setItem').mockRejectedValue(new Error('full'));
  await expect(markCoachmarkDismissed(key)).resolves.toBeUndefined();
  expect(await isCoachmarkDismissed(key)).toBe(false);
});
