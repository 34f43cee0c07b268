/** @jest-environment node */
import { sampleUser } from '../content/sampleAccounts';
import { type Backend, createBackend } from '../createBackend';
import type { User } from '../users/users';

/**
 * The title has outer spaces, while the first test expects the preview to return 'The Salt Road'
 * without them, so saving has to trim.
 */
const BASICS = {
  bot_title: ' The Salt Road ',
  bot_description: 'A caravan loses its map.',
  bot_language: 'english',
  target_gender: 'Female',
};
const INTRO = { intro_message: 'Sand.', play_guide: '', user_description: 'Find the way' };

let backend: Backend;
let author: User;
let stranger: User;
beforeAll(async () => {
  backend = await createBackend();
  author = sampleUser(backend.deps, 'kabir');
  stranger = sampleUser(backend.deps, 'staff');
});
afterAll(() => backend.close());

/**
 * Without a body this is a GET, and JSON.stringify(undefined) leaves the body undefined. The HTTP
 * status is merged into the parsed answer, so one toMatchObject can check both.
 */
async function call({ uid }: User, path: string, body?: object) {
  const token = backend.deps.tokens.issueIdToken(uid, { profile: {}, lifetimeSeconds: 3600 });
  const response = await fetch(`${backend.url}/v1/${path}/`, {
    method: body ? 'POST' : 'GET',
    headers: { Authorization: `Bearer ${token}` },
    body: JSON.stringify(body),
  });
  return { httpStatus: response.status, ...(await response.json()) };
}

/**
 * With unchanged basics this may return the slug of an earlier test's draft, because a repeated
 * first save finds a draft that has gone no further. A test that needs a story apart passes a
 * title of its own.
 */
const mint = async (change = {}): Promise<string> =>
  (await call(author, 'studio/basics', { ...BASICS, ...change })).bot_slug;

test('a draft is counted, grows step by step and keeps its slug', async () => {
  const readUser = async () => (await call(author, 'config/app')).user;
  // The tests share one backend, so the counts are compared with those read before the mint, not
  // with fixed numbers.
  const before = await readUser();
  const slug = await mint();
  const read = () => call(author, `studio/${slug}/preview`);
  expect(await read()).toMatchObject({
    status: 'draft',
    bot_title: 'The Salt Road',
    bot_banner: '',
    bot_prompt: '',
    steps_completed: { basics: true, prompt: false, intro: false },
  });

  await call(author, `studio/${slug}/prompt`, { bot_prompt: 'Be a desert.' });
  await call(author, `studio/${slug}/intro`, INTRO);
  await call(author, `studio/${slug}/basics`, { ...BASICS, bot_title: 'The Spice Road' });
  expect(await read()).toMatchObject({
    ...BASICS,
    ...INTRO,
    bot_slug: slug,
    bot_title: 'The Spice Road',
    bot_prompt: 'Be a desert.',
    steps_completed: { basics: true, prompt: true, intro: true },
  });
  expect(await readUser()).toMatchObject({
    n_bots: before.n_bots + 1,
    n_draft_bots: before.n_draft_bots + 1,
  });
});

test('a save that is not based on the newest texts is refused, and changes nothing', async () => {
  const slug = await mint({ bot_title: 'Two tabs' });
  const read = () => call(author, `studio/${slug}/preview`);
  // When the revision is left out, JSON.stringify drops the key, so the last save of this test
  // arrives without one and is accepted.
  const save = (bot_prompt: string, revision?: string) =>
    call(author, `studio/${slug}/prompt`, { bot_prompt, revision });
  const { revision } = await read();
  const first = await save('Be a desert.', revision);
  // A save answers with the revision that a fresh read would give, so a client can chain saves
  // without reading in between.
  expect(first.revision).toBe((await read()).revision);

  expect(await save('Be an ocean.', revision)).toMatchObject({
    httpStatus: 409,
    error_code: 'OUTDATED_DRAFT',
  });
  expect((await read()).bot_prompt).toBe('Be a desert.');
  expect(await save('Be an ocean.', first.revision)).toMatchObject({ httpStatus: 200 });
  expect(await save('Be a lake.')).toMatchObject({ httpStatus: 200 });
});

test('a first save that is repeated after a lost answer makes no second draft', async () => {
  const basics = { bot_title: 'Lost in the post' };
  const slug = await mint(basics);
  expect(await mint(basics)).toBe(slug);
  // Once a prompt is saved, the draft is more than its first save, so the same basics now begin
  // another story.
  await call(author, `studio/${slug}/prompt`, { bot_prompt: 'Be a letter.' });
  expect(await mint(basics)).not.toBe(slug);
});

test.each(['नमक की सड़क', 'Captain Rook', '..'])(
  '%s gets an ASCII slug of its own',
  async (title) => {
    const slug = await mint({ bot_title: title });
    expect(slug).toMatch(/^[a-z0-9-]+$/);
    expect(backend.deps.bots.bySlug(slug)?.ownerId).toBe(author.userId);
  },
);

test('foreign, deleted and unknown stories are refused alike', async () => {
  const foreign = await mint();
  // This story belonged to the stranger who asks, so its refusal comes from the deletion and not
  // from a wrong owner.
  const deleted = backend.deps.bots.add({ ownerId: stranger.userId, name: 'Gone' });
  backend.deps.bots.remove(deleted.id);

  for (const slug of [foreign, deleted.slug, 'the-last-lighthouse', 'nothing']) {
    for (const [step, body] of [
      ['preview', undefined],
      ['basics', BASICS],
      ['prompt', { bot_prompt: 'Mine now.' }],
      ['intro', INTRO],
    ] as const) {
      // The same status and code in these cases keep the answer from telling whether a slug
      // exists.
      expect(await call(stranger, `studio/${slug}/${step}`, body)).toMatchObject({
        httpStatus: 403,
        error_code: 'INVALID_BOT',
      });
    }
  }
});

// The texts of 41 and 1001 characters are one over their limits of 40 and 1000, and the three
// spaces are empty once trimmed.
test.each([
  ['basics', { ...BASICS, bot_title: '   ' }],
  ['basics', { ...BASICS, bot_title: 'x'.repeat(41) }],
  ['basics', { ...BASICS, bot_language: 'latin' }],
  ['prompt', { bot_prompt: 7 }],
  ['intro', { ...INTRO, play_guide: 'x'.repeat(1001) }],
])('a %s save beyond the limits changes nothing (%#)', async (step, body) => {
  const slug = await mint();
  const before = await call(author, `studio/${slug}/preview`);
  expect((await call(author, `studio/${slug}/${step}`, body)).error_code).toBe('INVALID_PARAM');
  // The preview includes the revision, so comparing whole answers also shows a partial save.
  expect(await call(author, `studio/${slug}/preview`)).toEqual(before);
});
