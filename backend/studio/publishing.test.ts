/** @jest-environment node */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { playChat } from '../chat/seeding';
import { sampleUser } from '../content/sampleAccounts';
import { type Backend, createBackend } from '../createBackend';
import type { User } from '../users/users';
import { addWrittenDraft, WRITTEN_DRAFT } from './seeding';

const JPEG = readFileSync(path.join(__dirname, '../content/media/tips/three-moves.jpg'));

let backend: Backend;
let author: User;
let reader: User;
let draft: string;
// Each test starts with its own backend and a fresh draft, because the tests rename, publish and
// delete the story. Resetting `draft` also matters to the test that points it at another story.
beforeEach(async () => {
  backend = await createBackend();
  author = sampleUser(backend.deps, 'kabir');
  reader = sampleUser(backend.deps, 'staff');
  draft = addWrittenDraft(backend.deps, author.userId).slug;
});
afterEach(() => backend.close());

/**
 * The body decides the method: an empty object still makes a POST, and without one
 * `JSON.stringify(undefined)` gives no body, as `fetch` demands of a GET. The HTTP status is not
 * checked, so tests look at `error_code` or `success` in the answer.
 */
async function call({ uid }: User, path: string, body?: object) {
  const token = backend.deps.tokens.issueIdToken(uid, { profile: {}, lifetimeSeconds: 3600 });
  const response = await fetch(backend.url + path, {
    method: body ? 'POST' : 'GET',
    headers: { Authorization: `Bearer ${token}` },
    body: JSON.stringify(body),
  });
  return response.json();
}

/**
 * Puts the picture straight into the file store, without the signed form, so that tests can choose
 * which user owns the cover.
 */
const coverOf = (user: User) => backend.deps.files.save(user.userId, 'picture', JPEG).key;
/**
 * The opening and the play guide equal those of the seeded draft, so sending this as it stands
 * leaves both texts as they were.
 */
const INTRO = {
  intro_message: WRITTEN_DRAFT.opening,
  play_guide: WRITTEN_DRAFT.playGuide,
  user_description: 'Go',
};
const chatOf = (user: User, slug: string) => call(user, `/v1.2/bots/${slug}/conversation/`);
/**
 * `change` is spread last and wins over the defaults. A field set to undefined is dropped by
 * `JSON.stringify`, which is how a test sends no cover at all. Without a `bot_status` in `change`,
 * a save asks for 'live'.
 */
const save = (slug: string, change: object, user = author) =>
  call(user, `/v1/studio/${slug}/preview/`, {
    bot_title: WRITTEN_DRAFT.name,
    target_gender: 'everyone',
    bot_genre: 'Drama',
    bot_status: 'live',
    ...change,
  });
/**
 * Reads `draft` at the moment of the call. A second call therefore still uses the slug of the
 * draft, even after the first one has given the story another.
 */
const publish = (change = {}) => save(draft, { bot_banner: coverOf(author), ...change });
const slugsIn = ({ items }: { items: { slug: string }[] }) => items.map(({ slug }) => slug);

test('a cover goes through its signed form, and can be saved more than once', async () => {
  const offer = (query: string) => call(author, `/v1/studio/bot-thumbnail/presigned-url/?${query}`);
  expect((await offer('filename=a')).error_code).toBe('MISSING_EXTENSION');
  expect((await offer('media_extension=bmp')).error_code).toBe('INVALID_EXTENSION');

  const { upload_presigned_url: form, s3_key } = await offer('media_extension=jpg');
  // The key is known before there is a file under it. Saving with it is refused until the upload
  // below has been made.
  const saveDraft = () => save(draft, { bot_status: 'draft', bot_banner: s3_key });
  expect((await saveDraft()).error_code).toBe('INVALID_PARAM');

  const body = new FormData();
  // The signed fields go in before the file, the order that S3's form uploads use, where the file
  // comes last.
  for (const [name, value] of Object.entries<string>(form.fields)) body.append(name, value);
  body.append('file', new Blob([JPEG]), 'cover.jpg');
  await fetch(form.url, { method: 'POST', body });
  await saveDraft();
  expect(await saveDraft()).toMatchObject({ bot_slug: draft, slug_changed: false });
  // This save names no cover, and the one saved before must survive it.
  await save(draft, { bot_status: 'draft' });
  expect((await call(author, `/v1/studio/${draft}/preview/`)).bot_banner).toContain(s3_key);
});

// The changes are functions because Jest builds this table while loading, before `beforeEach` has
// made the backend that `coverOf` needs.
test.each([
  ['no cover', () => ({ bot_banner: undefined })],
  ["another user's upload", () => ({ bot_banner: coverOf(reader) })],
  ['an address for a key', () => ({ bot_banner: '/media/characters/nani-tara.webp' })],
  ['an unknown genre', () => ({ bot_genre: 'Gardening' })],
  ['no genre', () => ({ bot_genre: '' })],
  ['an unknown status', () => ({ bot_status: 'in_review' })],
  ['a blank title', () => ({ bot_title: ' ' })],
])('publishing with %s is refused and changes nothing', async (_case, change) => {
  // Taken before the call, so that a refusal which had already stored part of the change would
  // show.
  const before = backend.deps.bots.bySlug(draft);
  expect((await publish(change())).error_code).toBe('INVALID_PARAM');
  expect(backend.deps.bots.bySlug(draft)).toEqual(before);
});

test('a story without its intro cannot be published', async () => {
  // Made through the catalogue alone, so it has no intro. `publish` adds a cover, genre and title
  // that are accepted elsewhere, which leaves the intro as the reason for the refusal.
  draft = backend.deps.bots.add({ ownerId: author.userId, name: 'Bare' }).slug;
  expect((await publish()).error_code).toBe('INVALID_PARAM');
});

test('a first publish and a new title give a new slug, and the chat follows', async () => {
  // Sets the genre before the chat begins, since a genre set later can empty the author's trial of
  // a draft.
  await save(draft, { bot_status: 'draft' });
  playChat(backend.deps, author, draft, ['Tell me everything first.']);
  const { messages } = await chatOf(author, draft);

  const first = await publish();
  // Under an unchanged title the slug stays, so `first.bot_slug` is still the present one when the
  // next save renames the story.
  const same = await save(first.bot_slug, { bot_genre: 'Crime' });
  const renamed = await save(first.bot_slug, { bot_title: 'Spice' });
  expect([first, same, renamed].map((ack) => ack.slug_changed)).toEqual([true, false, true]);
  expect(renamed.bot_slug).toMatch(/^spice-/);
  expect(renamed.share_text).toContain(`/k/chat/${renamed.bot_slug}`);
  expect((await chatOf(author, renamed.bot_slug)).messages).toEqual(messages);
});

test('a publish whose answer was lost succeeds again, and gives no further slug', async () => {
  // One key serves both calls. The repeated request has to be the same as the lost one, and so
  // does its answer, `slug_changed: true` included.
  const cover = coverOf(author);
  const lost = await publish({ bot_banner: cover });
  expect(await publish({ bot_banner: cover })).toEqual(lost);
  expect(lost).toMatchObject({ bot_status: 'live', slug_changed: true });
});

test('a tab that knows the story as a draft can save, and learns of its publishing', async () => {
  const { bot_slug, bot_status } = await publish({ bot_status: 'private' });
  const intro = { intro_message: 'Rain.', user_description: 'Go' };
  expect((await call(author, `/v1/studio/${draft}/intro/`, intro)).bot_slug).toBe(bot_slug);
  // Asking for 'draft' does not take back the publishing: the answer bears the new slug and the
  // status 'private', from which the tab learns both.
  expect(await save(draft, { bot_status: 'draft' })).toMatchObject({ bot_slug, bot_status });
  expect(await call(author, `/v1/studio/${draft}/preview/`)).toMatchObject({
    bot_slug,
    intro_message: 'Rain.',
  });
});

test('subscribers hear of a story once, when it becomes public', async () => {
  const device = { pushToken: 'a-device-of-the-reader', userId: reader.userId };
  backend.deps.pushMessages.register(device, {});
  // Taking the messages also removes them, so each call returns just what has come since the last
  // one.
  const heard = () => backend.deps.pushMessages.take(device.pushToken);
  await call(reader, `/v1/users/${author.uid}/notify/`, { is_active: true });

  const { bot_slug } = await publish({ bot_status: 'private' });
  // Publishing as private tells nobody. The message waits for the first 'live', which here comes
  // with a later save.
  expect(heard()).toEqual([]);
  await save(bot_slug, { bot_status: 'live' });
  expect(heard()).toMatchObject([
    {
      data: { uri: `app://mirelo/chat/${bot_slug}` },
      notification: { title: `${author.name} has a new story`, body: WRITTEN_DRAFT.name },
    },
  ]);
  // Going private and live again must not count as becoming public a second time.
  for (const bot_status of ['live', 'private', 'live']) await save(bot_slug, { bot_status });
  expect(heard()).toEqual([]);
});

test('readers go on under the slug by which they opened the story', async () => {
  const { bot_slug: old } = await publish();
  playChat(backend.deps, reader, old, ['Tell me everything first.']);
  const before = await chatOf(reader, old);
  const { bot_slug } = await save(old, { bot_title: 'Spice' });

  // The old slug is kept in the answer, so an app that has the chat open under it goes on with the
  // address it knows. The messages are those from before the new title.
  expect(await chatOf(reader, old)).toMatchObject({
    bot: { slug: old },
    messages: before.messages,
  });
  expect(await call(reader, `/v1/bots/${old}/profile/`)).toMatchObject({
    slug: old,
    name: 'Spice',
  });
  expect((await call(reader, `/v1/bots/${old}/comments/`, { text: 'Sand!' })).error_code).toBe(
    undefined,
  );
  // The comment was posted under the old slug and is read under the new one: both lead to the same
  // story.
  expect((await call(reader, `/v1/bots/${bot_slug}/comments/`)).items).toHaveLength(1);
  // Lists give the present slug, unlike a chat that is opened by the old one.
  expect(slugsIn(await call(reader, '/v1.2/users/chat-list/'))).toContain(bot_slug);
});

test('a title from the first step gets its slug when the changes are published', async () => {
  const { bot_slug } = await publish();
  const basics = { bot_description: 'Sand', bot_language: 'english', target_gender: 'Male' };
  // The new title arrives with the first step, and the publish only repeats it. The slug must
  // change all the same.
  await call(author, `/v1/studio/${bot_slug}/basics/`, { ...basics, bot_title: 'The Salt' });
  const renamed = await save(bot_slug, { bot_title: 'The Salt' });
  // `\w+` matches no hyphen, so a slug such as the-salt-road-x1, formed from the seeded title,
  // would fail here.
  expect(renamed.bot_slug).toMatch(/^the-salt-\w+$/);
});

test.each([
  ['draft', false],
  ['private', false],
  ['live', true],
])('a %s story opens for its author, and for others: %s', async (bot_status, isPublic) => {
  const { bot_slug: slug, share_text } = await publish({ bot_status });
  expect(await chatOf(author, slug)).toMatchObject({
    bot: { bot_status },
    messages: [{ content: WRITTEN_DRAFT.opening }],
    play_guide_doc: { content: { description: WRITTEN_DRAFT.playGuide } },
  });

  // Four places where a stranger could notice the story: the share text, the chat, the search and
  // the author's page. They must agree, so a live story gives four times true and the others four
  // times false.
  const seen = [
    share_text !== undefined,
    (await chatOf(reader, slug)).success,
    slugsIn(await call(reader, '/v1/bots/search/?q=salt+road')).includes(slug),
    slugsIn(await call(reader, `/v1/users/${author.uid}/bots/`)).includes(slug),
  ];
  expect(seen).toEqual(seen.map(() => isPublic));
});

// The last column tells whether the trial begins anew. That depends on whether readers would get
// another story, not on whether something was saved: 'Fantasy' as the first genre changes nothing
// in the telling, 'Comedy' does.
test.each([
  ['the same intro', 'intro', {}, false],
  ['a changed opening', 'intro', { intro_message: 'Rain.' }, true],
  ['a changed play guide', 'intro', { play_guide: 'Run.' }, true],
  ['a first genre like none', 'preview', { bot_genre: 'Fantasy' }, false],
  ['a first genre that changes the story', 'preview', { bot_genre: 'Comedy' }, true],
  ['a prompt that names who goes along', 'prompt', { bot_prompt: 'You are Nisha.' }, true],
])("after %s, the author's trial of a draft is what readers get", async (_, step, body, isAnew) => {
  playChat(backend.deps, author, draft, 2);
  const { messages } = await chatOf(author, draft);
  if (step === 'preview') await save(draft, { bot_status: 'draft', ...body });
  else await call(author, `/v1/studio/${draft}/${step}/`, { ...INTRO, ...body });
  // A chat that begins anew holds just the opening message. Otherwise the messages of the two
  // played turns are still there.
  expect((await chatOf(author, draft)).messages).toHaveLength(isAnew ? 1 : messages.length);
});

test('whoever plays a story plays it to its end, whatever its author changes meanwhile', async () => {
  const { bot_slug: slug } = await publish({ bot_genre: 'Romance' });
  const asTold = async (user: User) =>
    (await chatOf(user, `${slug}`)).messages.map(({ content }: { content: string }) => content);
  const guideFor = async (user: User) =>
    (await chatOf(user, `${slug}`)).play_guide_doc.content.description;
  // This user plays all 8 turns before anything changes and so gives the yardstick. The other
  // reader plays 2 before and 6 after, and must be told the same.
  const early = sampleUser(backend.deps, 'asha');
  playChat(backend.deps, early, slug, 8);
  playChat(backend.deps, reader, slug, 2);

  await save(slug, { bot_genre: 'Action', bot_title: 'Spice' });
  await call(author, `/v1/studio/${slug}/prompt/`, { bot_prompt: 'You are Bolt, a talking dog.' });
  const intro = { intro_message: '"Run!" says Bolt.', play_guide: 'Run.', user_description: 'Go' };
  await call(author, `/v1/studio/${slug}/intro/`, intro);
  playChat(backend.deps, reader, slug, 6);
  expect(await asTold(reader)).toEqual(await asTold(early));
  expect(await guideFor(reader)).toBe(WRITTEN_DRAFT.playGuide);

  // Clearing the chat ends the hold on the old version: the next turns come from the story as it
  // is now.
  await call(reader, `/v1.1/bots/${slug}/clear/`, {});
  playChat(backend.deps, reader, slug, 2);
  expect(await guideFor(reader)).toBe('Run.');
  // The opening accounts for the first "says Bolt", so the second has to come from a later
  // message. The `s` flag lets the dots run across line breaks.
  expect((await asTold(reader)).join()).toMatch(/^"Run!" says Bolt.*says Bolt/s);
});

test('a chat that is older than what chats keep of their story goes on where it is', async () => {
  const { bot_slug: slug } = await publish({ bot_genre: 'Romance' });
  const { chats, bots } = backend.deps;
  playChat(backend.deps, reader, slug, 3);
  const chat = chats.findOrCreate(reader.userId, bots.bySlug(slug)?.id ?? 0);
  // Makes the chat look like one saved without `drawn`. The spread builds a new object, so `chat`
  // itself keeps the original value for the comparison at the end.
  chats.save({ ...chat, state: { ...chat.state, drawn: undefined } });
  const turn = chats.lastAnsweredTurn(chat.id);
  if (!turn?.stateBefore) throw new Error('Nothing was played.');
  // The state before the last turn loses `drawn` too, since deleting that turn takes the chat back
  // to it.
  chats.saveTurn({ ...turn, stateBefore: { ...turn.stateBefore, drawn: undefined } });

  const { messages } = await chatOf(reader, slug);
  await save(slug, { bot_genre: 'Action' });
  const last = { message_ids: [messages.at(-1).message_id] };
  expect((await call(reader, `/v1/bots/${slug}/delete-turn/`, last)).success).toBe(true);
  playChat(backend.deps, reader, slug, 6);
  const { state } = chats.findOrCreate(reader.userId, chat.botId);
  // Three turns played, one deleted and six more give position 8. `drawn` must be that of the
  // 'Romance' version, although the genre has changed in between.
  expect(state).toMatchObject({ position: 8, drawn: chat.state.drawn });
});

test('only its author changes or deletes a story, whose chats and cover go with it', async () => {
  const key = coverOf(author);
  const { bot_slug: slug } = await publish({ bot_banner: key });
  // The reader opens the story first, so that its deletion has a chat to take along.
  await chatOf(reader, slug);
  const remove = (user: User) => call(user, `/v1/studio/${slug}/delete/`, {});
  expect((await save(slug, {}, reader)).error_code).toBe('INVALID_BOT');
  expect((await remove(reader)).error_code).toBe('INVALID_BOT');

  await remove(author);
  // A deleted story gets the same code as a foreign one, so the answer does not reveal which of
  // them it was.
  expect((await remove(author)).error_code).toBe('INVALID_BOT');
  expect(slugsIn(await call(reader, '/v1.2/users/chat-list/'))).not.toContain(slug);
  expect(backend.deps.files.find(key)).toBeNull();
});
