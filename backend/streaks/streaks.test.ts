/** @jest-environment node */
import { sampleUser } from '../content/sampleAccounts';
import { type Backend, createBackend } from '../createBackend';
import type { User } from '../users/users';
import { sendDueReminders } from './reminders';
import { daysOfPage } from './streakRules';

/**
 * One backend and one user serve all tests, so state carries over. Tests that look at the streak
 * start with setHistory, which rewrites the user's rows.
 */
let backend: Backend;
let user: User;
beforeAll(async () => {
  // Only the date stands still: no test may run over midnight.
  jest.useFakeTimers({ now: new Date(2026, 2, 28, 12), doNotFake: [...REAL_TIMERS] });
  backend = await createBackend();
  user = sampleUser(backend.deps, 'kabir');
});
afterAll(async () => {
  await backend.close();
  jest.useRealTimers();
});

/**
 * These keep running for real, so that requests to the server can finish while the date is frozen.
 * beforeAll runs after the whole file has loaded, so the list may stand below it.
 */
const REAL_TIMERS = [
  'hrtime',
  'nextTick',
  'performance',
  'queueMicrotask',
  'setImmediate',
  'clearImmediate',
  'setInterval',
  'clearInterval',
  'setTimeout',
  'clearTimeout',
] as const;

/**
 * Without a body JSON.stringify gives undefined, which fetch needs for a GET.
 */
function call(method: string, path: string, body?: object) {
  const token = backend.deps.tokens.issueIdToken(user.uid, { profile: {}, lifetimeSeconds: 3600 });
  const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
  return fetch(backend.url + path, { method, headers, body: JSON.stringify(body) });
}
const read = async (path: string) => (await call('GET', path)).json();
const post = async (path: string, body?: object) => (await call('POST', path, body)).json();
const setHistory = (history: string, days = 2) =>
  post('/v1/dev/streaks/history/', { user: user.userId, history, days });
/**
 * Moves the user's own calendar on; the frozen clock stays where it is.
 */
const nextDay = () => post('/v1/dev/streaks/next-day/', { user: 'kabir' });
const claim = () => post('/v1/users/streaks/claim/');

/**
 * Boils the banner and the screen down to six values: the banner's type or false when hidden, the
 * count, the coins offered, whether the banner has a button, the action of the screen's button,
 * and the first four rows, with a star where a row has a hint.
 */
async function standing() {
  const { streak_doc: doc } = await read('/v1/config/app/');
  const status = await read('/v1/users/streaks/');
  const rows: { status: string; sub_title?: string }[] = status.streak_days_data.items.slice(0, 4);
  return [
    doc.show_banner && doc.type,
    doc.streak_count,
    doc.n_streak_coins_claimable,
    'cta' in doc,
    status.streak_data_doc.cta.action,
    rows.map(({ status, sub_title }) => status + (sub_title ? '*' : '')).join(' '),
  ];
}

// Histories are set with 2 days. `running` has earned days 1 and 2, so day 3 offers 75 and carries
// the hint. `earned` has day 3 waiting to be claimed, which takes the hint away from day 4.
// `claimed` has nothing left today, so the banner names no coins.
test.each([
  ['none', ['start', 0, 25, false, 'navigate', 'locked* locked locked locked']],
  ['running', [false, 2, 75, false, 'navigate', 'claimed claimed locked* locked']],
  ['earned', ['claim', 3, 75, true, 'claim', 'claimed claimed unlocked locked']],
  ['unclaimed', ['claim', 2, 50, true, 'claim', 'claimed unlocked locked* locked']],
  ['claimed', [false, 3, undefined, false, 'remind', 'claimed claimed claimed locked*']],
  ['broken', ['broken', 0, 25, false, 'navigate', 'locked* locked locked locked']],
])('the documents of the history "%s"', async (history, expected) => {
  await setHistory(history);
  expect(await standing()).toEqual(expected);
});

test('a user who is not eligible has no streak and can claim nothing', async () => {
  await setHistory('ineligible');
  expect(await read('/v1/config/app/')).not.toHaveProperty('streak_doc');
  expect(await read('/v1/users/streaks/')).toEqual({ eligible: false });
  // The claim itself gives 0, and the refusal comes from requireStreak after it.
  expect(await claim()).toMatchObject({ error_code: 'NOT_ELIGIBLE' });
});

test('the third message earns the day, and a day without them ends the streak', async () => {
  await setHistory('none');
  const countAfter = (messages: number) => {
    backend.deps.streaks.countMessages(user.userId, messages);
    return backend.deps.streaks.streakOf(user.userId)?.count;
  };
  // The day's messages add up to 2, 3 and 8, and 3 are needed.
  expect([countAfter(2), countAfter(1), countAfter(5)]).toEqual([0, 1, 1]);
  await nextDay();
  // Two messages do not earn the second day, but yesterday still holds the streak at 1.
  expect(countAfter(2)).toBe(1);
  await nextDay();
  // The coins of the day that was earned are still there.
  expect((await standing()).slice(0, 3)).toEqual(['claim', 0, 25]);
  expect(await claim()).toMatchObject({ n_coins_credited: 25 });
  // With the coins gone, the earned day that remains in the history makes this `broken` and not
  // `start`.
  expect((await standing()).slice(0, 2)).toEqual(['broken', 0]);
});

test('every unlocked day is credited once, however many claims arrive', async () => {
  await setHistory('unclaimed');
  // Earns day 3, so its 75 coins wait beside the 50 of day 2.
  backend.deps.streaks.countMessages(user.userId, 3);
  const replies = await Promise.all([claim(), claim(), claim()]);
  // The claims may be served in any order, so the amounts are sorted before they are compared.
  expect(replies.map((reply) => reply.n_coins_credited).sort()).toEqual([0, 0, 50 + 75]);
  expect(replies.filter((reply) => reply.collect_screen)).toHaveLength(1);
  expect(replies.map((reply) => reply.streak_count)).toEqual([3, 3, 3]);
});

test('a reminder becomes one push on the next day', async () => {
  const { pushMessages } = backend.deps;
  pushMessages.register({ pushToken: 'phone', userId: user.userId }, {});
  await setHistory('claimed');
  await post('/v1/users/streaks/remind/');
  await post('/v1/users/streaks/remind/');
  expect((await standing())[4]).toBe('toast');
  // The reminder is for tomorrow, so nothing is due yet.
  expect(backend.deps.streaks.takeDueReminders()).toEqual([]);

  // Both requests wrote the same date to one row. The first move sends the reminder and clears it,
  // and the second finds none.
  await nextDay();
  await nextDay();
  expect(pushMessages.take('phone')).toMatchObject([{ data: { uri: 'app://mirelo/streaks' } }]);
});

test('a reminder tells who has earned the day of their coins, and who has them, of nothing', async () => {
  const { pushMessages, streaks } = backend.deps;
  pushMessages.register({ pushToken: 'phone', userId: user.userId }, {});
  const remindedWith = async (history: string) => {
    await setHistory(history);
    // This has to follow setHistory, which clears reminders. Moving the date back makes it due
    // without starting a new day, so today's messages still count.
    streaks.setReminder(user.userId);
    // The reminder of yesterday, sent later than this day's messages.
    backend.deps.database.exec('UPDATE streak_users SET reminder_date = reminder_date - 1');
    sendDueReminders(backend.deps, user.userId);
    return pushMessages.take('phone').map(({ notification }) => notification?.body);
  };
  expect(await remindedWith('running')).toEqual(['Send 3 messages today to unlock your coins.']);
  expect(await remindedWith('earned')).toEqual(['Your 75 coins are waiting for you.']);
  // The reminder is taken all the same, but reminderFor has nothing to say and no push goes out.
  expect(await remindedWith('claimed')).toEqual([]);
});

test.each([1, 4, 5, 12, 13, 31])('the pages of day %i hold each day once', (today) => {
  // Later pages are older, so going from 6 down to 1 gives rising days. For day 13, page 1 holds
  // 10 to 16, page 2 holds 2 to 9, page 3 holds day 1, and the rest are empty.
  const days = [6, 5, 4, 3, 2, 1].flatMap((page) => daysOfPage(today, page, 8));
  expect(days).toEqual(days.map((_, index) => index + 1));
  expect(daysOfPage(today, 1, 8)).toContain(today);
});

test.each(['page=0', 'page=x', 'page_size=-1', 'page_size=101'])('%s is refused', async (query) => {
  expect((await call('GET', `/v1/users/streaks/?${query}`)).status).toBe(400);
});
