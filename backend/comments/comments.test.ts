/** @jest-environment node */
import { type SampleAccountId, sampleUser } from '../content/sampleAccounts';
import { type Backend, createBackend } from '../createBackend';

/**
 * The tests expect to find only their own comments under EMPTY, so each one starts a new backend.
 */
let backend: Backend;
beforeEach(async () => {
  backend = await createBackend();
});
// Puts back the real clock that the throttling test replaces. Returning the promise makes Jest
// wait until the backend is closed.
afterEach(() => {
  jest.restoreAllMocks();
  return backend.close();
});

const EMPTY = 'pip-garden-robot';

/**
 * Acts as one account on the comments of one bot. `post` answers the new id and `list` the items,
 * so both are for calls that should succeed; `call` keeps the status for those that may be
 * refused.
 */
function threadAs(account: SampleAccountId, slug = EMPTY) {
  const token = backend.deps.tokens.issueIdToken(sampleUser(backend.deps, account).uid);
  const call = async (method: string, path: string, body?: object) => {
    const response = await fetch(`${backend.url}/v1/bots/${slug}/comments/${path}`, {
      method,
      headers: { Authorization: `Bearer ${token}` },
      body: JSON.stringify(body),
    });
    // Each answer is parsed as JSON, refusals and deletions included.
    return { status: response.status, ...(await response.json()) };
  };
  const post = async (text: string, parent_id?: string): Promise<string> =>
    (await call('POST', '', { text, parent_id })).comment.id;
  return { call, post, list: async (path = '') => (await call('GET', path)).items };
}

test('the long thread comes in pages, the newest first and each comment once', async () => {
  const { call } = threadAs('asha', 'the-last-lighthouse');
  const pages = await Promise.all([1, 2, 3, 4].map((page) => call('GET', `?page=${page}`)));
  const items: { id: string; created_on: string }[] = pages.flatMap((page) => page.items);

  expect(pages.map((page) => page.has_more)).toEqual([true, true, true, false]);
  // Counts distinct ids, so a comment that came twice cannot make up for one that was missed.
  expect(new Set(items.map(({ id }) => id)).size).toBe(33);
  const times = items.map((item) => item.created_on);
  // The times sort correctly as text because they are ISO 8601. `toSorted` copies, which leaves
  // the received order intact for the comparison.
  expect(times).toEqual(times.toSorted().reverse());
});

test('others see a comment with its replies and likes, and a like is its giver’s own', async () => {
  const [asha, kabir] = [threadAs('asha'), threadAs('kabir')];
  // The spaces around the text are there to be trimmed: the lists below expect `Lovely`.
  const id = await asha.post('  Lovely  ');
  await kabir.post('First', id);
  await asha.post('Second', id);
  expect(await kabir.call('POST', `${id}/like/`)).toMatchObject({ liked: true, like_count: 1 });

  const shared = { text: 'Lovely', reply_count: 2, like_count: 1, user: { name: 'Asha Verma' } };
  expect(await kabir.list()).toMatchObject([{ ...shared, liked: true, is_report_enabled: true }]);
  // The author sees the same count of one like, but not as her own, and cannot report her own
  // comment.
  expect(await asha.list()).toMatchObject([{ ...shared, liked: false, is_report_enabled: false }]);
  expect(await asha.list(`${id}/replies/`)).toMatchObject([{ text: 'First' }, { text: 'Second' }]);
  // The same call a second time takes the like back.
  expect(await kabir.call('POST', `${id}/like/`)).toMatchObject({ liked: false, like_count: 0 });
});

test('only the author deletes, and a report hides a row from its reporter alone', async () => {
  const [asha, kabir] = [threadAs('asha'), threadAs('kabir')];
  const id = await asha.post('Hello');
  const reply = await asha.post('Rude', id);
  expect((await kabir.call('DELETE', `${id}/`)).status).toBe(403);
  expect((await asha.call('POST', `${id}/report/`, { report_text: 'Hello' })).status).toBe(403);

  await kabir.call('POST', `${reply}/report/`, { report_text: 'Rude' });
  // The count follows the viewer: the reported reply is gone for kabir, while asha still has it.
  expect(await kabir.list()).toMatchObject([{ reply_count: 0 }]);
  expect(await asha.list()).toMatchObject([{ reply_count: 1 }]);

  await asha.call('DELETE', `${id}/`);
  expect(await kabir.list()).toEqual([]);
  // The reply was never deleted itself; it went with its parent.
  expect((await asha.call('POST', `${reply}/like/`)).status).toBe(404);
});

test('a sixth post within ten seconds is throttled, for that user and for that long', async () => {
  // Freezes the clock, so that the posts share one instant however slowly the test runs.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  const asha = threadAs('asha');
  for (const text of 'abcde') await asha.post(text);
  const again = () => asha.call('POST', '', { text: 'f' });

  expect(await again()).toMatchObject({ status: 429, error_code: 'THROTTLE_REQUEST' });
  expect((await threadAs('kabir').call('POST', '', { text: 'g' })).status).toBe(201);
  // `Date.now()` still gives the frozen time here, so the clock moves by exactly 10,000 ms. The
  // limit keeps posts younger than that, and at exactly that age all five are dropped.
  clock.mockReturnValue(Date.now() + 10_000);
  expect((await again()).status).toBe(201);
});

test('what may not be posted or reached is refused', async () => {
  const asha = threadAs('asha');
  const id = await asha.post('Hello');
  const reply = await asha.post('Again', id);
  const secret = backend.deps.bots.add({ ownerId: 999, name: 'Secret', status: 'private' });

  const refusals = await Promise.all([
    threadAs('asha', 'the-alibi').call('POST', '', { text: 'Hello' }),
    asha.call('POST', '', { text: '  ' }),
    asha.call('POST', '', { text: 'Deeper', parent_id: reply }),
    asha.call('POST', '', { text: 'Early', parent_id: 'temp-c-1' }),
    threadAs('asha', 'nani-tara').call('DELETE', `${id}/`),
    threadAs('asha', secret.slug).call('GET', ''),
  ]);
  // `Promise.all` keeps the order of the requests. In turn: a bot that takes no comment from her,
  // a blank text, a reply to a reply, an unknown parent, a comment sought under another bot, and
  // someone else's private bot.
  expect(refusals.map(({ status }) => status)).toEqual([403, 400, 400, 404, 404, 404]);
});

test.each(['', ' \n ', '\u3164\u200B\n\n\u2800', '\uFE0F\u034F'])(
  'a comment of %j is refused',
  async (text) => {
    expect(await threadAs('asha').call('POST', '', { text })).toMatchObject({ status: 400 });
  },
);
