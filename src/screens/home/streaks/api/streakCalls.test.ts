/** @jest-environment node */
import { logger } from '@/platform/diagnostics/logger';
import { refusalMessage } from '@/services/api/ApiError';
import { ValidationError } from '@/services/api/ValidationError';
import { useAuthStore } from '@/services/session/authStore';
import { type RecordingServer, replyWith, startRecordingServer } from '@/testing/recordingServer';
import { claimStreak, fetchStreakStatusPage, remindStreak } from './streakCalls';

let server: RecordingServer;
// The three calls need a session, so the store gets a token that lasts another hour. Errors are
// logged into nothing because several tests fail on purpose.
beforeAll(async () => {
  server = await startRecordingServer();
  useAuthStore.setState({ token: 'token', tokenExpiresAt: Date.now() + 3_600_000 });
  jest.spyOn(logger, 'error').mockImplementation(() => {});
});
afterAll(() => server.close());

/**
 * Asks for page 2, not 1, so that a default taken from the asked page can be told from a fixed 1.
 */
function statusOf(reply: unknown) {
  server.begin(replyWith(200, reply));
  return fetchStreakStatusPage(2);
}
const itemsOf = async (...items: unknown[]) =>
  (await statusOf({ streak_days_data: { items } })).items;

test('empty replies get their defaults', async () => {
  expect(await statusOf({})).toEqual({
    eligible: true,
    headerLabel: null,
    showCoinBalance: true,
    summary: null,
    items: [],
    currentPage: 2,
    hasMore: false,
  });
  // The one empty reply set up by `statusOf` also answers the claim and the reminder below, which
  // is why their requests are counted on from this one.
  expect(server.requests[0]?.url).toBe('/v1/users/streaks/?page=2&page_size=8');
  expect(await claimStreak()).toEqual({
    coinsCredited: 0,
    streakCount: 0,
    collectScreen: null,
    summary: null,
  });
  expect(await remindStreak()).toEqual({ toastMessage: null, isReminderSet: true });
  expect(server.requests[2]).toMatchObject({ method: 'POST', body: '' });
});

test.each([
  [[]],
  [null],
  [{ eligible: null }],
  [{ streak_data_doc: null }],
  [{ streak_days_data: [] }],
])('%j is no status', (reply) => expect(statusOf(reply)).rejects.toBeInstanceOf(ValidationError));

// Wrong types are replaced, not converted: '5' becomes 0 and the label 7 becomes null, which then
// brings 'Day Streak'. An empty label is a string and stays.
test('a summary keeps empty texts and mends fields of the wrong type', async () => {
  const doc = {
    claimable_coins: '5',
    claimable_coins_label: '',
    streak_label: 7,
    cta: { action: 'dance', link: 3 },
  };
  expect((await statusOf({ streak_data_doc: doc })).summary).toEqual({
    claimableCoins: 0,
    claimableCoinsLabel: '',
    streakLabel: 'Day Streak',
    streakCount: 0,
    cta: { label: '', action: 'toast', link: null, openExternal: false, toastMessage: null },
  });
  expect((await statusOf({ streak_data_doc: { cta: [] } })).summary?.cta).toBeNull();
});

// 'frozen' fails the day schema and passes as a preview card, yet its status makes it a day again.
// Day 3 has a subtitle and so is locked for today; day 4 has an object there, which counts as
// none. For day 8 the one bad rule, 'text', empties the whole list of rules.
test('days and previews are told apart by their status', async () => {
  expect(
    await itemsOf(
      { day: 1, status: 'unlocked', coins: 25 },
      { day: 2, status: 'locked', sub_title: '' },
      { day: 3, status: 'frozen', coins: 9, sub_title: 'Soon' },
      { day: 4, status: 'frozen', coins: {}, sub_title: {} },
      { day: 7, items: [{ label: 'Rule' }, {}] },
      { day: 8, badge: {}, items: [{ label: 'Rule' }, 'text'] },
    ),
  ).toMatchObject([
    { id: 'day-1', state: 'earned', reward: { coins: 25 }, title: '' },
    { state: 'upcoming' },
    { state: 'todayLocked', reward: { coins: 9 } },
    { state: 'upcoming', reward: { coins: 0 }, subtitle: null },
    { id: 'preview-2-4-7', dayLabel: 'Day 7', rules: ['Rule', ''] },
    { dayLabel: '', rules: [] },
  ]);
  // A day that is no number fits neither schema, and one bad item drops the whole list, the good
  // day 1 included.
  expect(await itemsOf({ day: 1, status: 'claimed' }, { day: '2' })).toEqual([]);
});

test.each([
  [{ error_message: '', message: 'Too early', error_code: 'EARLY' }, 'Too early'],
  [{ error_message: 'Internal detail', error_code: 0 }, null],
  ['<h1>Bad gateway</h1>', null],
])('of the refusal %j the user reads %j', async (body, message) => {
  server.begin(replyWith(400, body));
  // The failure becomes the value here. Had the claim succeeded, its result would lack the name
  // and status expected next, so the test cannot pass by accident.
  const error = await claimStreak().catch((failure) => failure);
  expect(error).toMatchObject({ name: 'CoinApiError', statusCode: 400 });
  expect(refusalMessage(error)).toBe(message);
});
