/** @jest-environment node */
import { io, type Socket } from 'socket.io-client';
import { sampleUser } from '../content/sampleAccounts';
import { type Backend, createBackend } from '../createBackend';
import { createStoryStore } from './storyStore';

const PROMPT = 'chat:ugcGeneratePrompt';
const INTRO = 'chat:ugcGenerateIntroDetails';

let backend: Backend;
let socket: Socket;

beforeAll(async () => {
  backend = await createBackend({ pace: 0 });
  const { uid } = sampleUser(backend.deps, 'kabir');
  const Authorization = `Bearer ${backend.deps.tokens.issueIdToken(uid)}`;
  socket = io(backend.url, { auth: { Authorization }, transports: ['websocket'] });
});
afterAll(async () => {
  socket.close();
  await backend.close();
});

/**
 * The listener is added in the same tick as the emit, so the answer cannot be missed. Answers are
 * told apart by event name alone, so a test must await one question before it asks the next of
 * that kind.
 */
function ask(event: string, payload: unknown) {
  socket.emit(event, payload);
  return new Promise<{ data: Record<string, string> }>((resolve) =>
    socket.once(`${event}Response`, resolve),
  );
}

/**
 * The description has no full stop, though the tests look for one: the ghostwriter adds it. A new
 * story also means a new ghostwriter, whose attempts start at zero.
 */
function addStory(account: 'kabir' | 'staff', language = 'english'): string {
  const { userId } = sampleUser(backend.deps, account);
  const notes = { description: 'A caravan loses its map', language };
  return createStoryStore(backend.deps).add(userId, 'The Salt Road', notes).bot.slug;
}

test.each([
  ['english', 'the reader'],
  ['hindi', 'पाठक'],
  ['hinglish', 'Tum'],
])(
  'a second prompt in %s is another, and keeps the words of the author',
  async (language, word) => {
    const slug = addStory('kabir', language);
    const first = (await ask(PROMPT, { slug, bot_prompt_input: 'The camel talks.' })).data
      .bot_prompt;
    // The first result goes back in as the input, so its generated sentences must be recognised
    // and replaced while the author's own stays.
    const second = (await ask(PROMPT, { slug, bot_prompt_input: first })).data.bot_prompt;

    expect(second).not.toBe(first);
    for (const prompt of [first, second]) {
      expect(prompt).toContain(word);
      for (const once of ['The Salt Road', 'A caravan loses its map.', 'The camel talks.']) {
        // Splitting gives two pieces when the text occurs exactly once.
        expect(prompt?.split(once)).toHaveLength(2);
      }
    }
  },
);

test('changed words, another title and another description do not pile up old texts', async () => {
  const stories = createStoryStore(backend.deps);
  const slug = addStory('kabir');
  const generate = async (bot_prompt_input: string) =>
    (await ask(PROMPT, { slug, bot_prompt_input })).data.bot_prompt ?? '';
  const first = await generate('The camel talks.');
  // The changed tone sentence still shares enough words with the known one to count as a tone, and
  // is kept as the author's choice.
  const second = await generate(first.replace('warm and tense', 'warm and funny'));
  const story = stories.own(slug, sampleUser(backend.deps, 'kabir').userId);
  stories.update(story, { description: 'A ship loses its way', bot: { name: 'The Sea' } });
  const third = await generate(second.replace('never decide', 'do not decide'));

  expect(third).toMatch(
    /^Tell "The Sea" as .*hour\. A ship loses its way\.\n\nThe camel talks\.\n/,
  );
  expect(third.match(/Keep the tone.*/g)).toEqual(['Keep the tone warm and funny.']);
  for (const old of ['The Salt Road', 'caravan', 'decide for them'])
    expect(third).not.toContain(old);
});

test('an intro is written from the slug alone, or around the inputs', async () => {
  const slug = addStory('kabir');
  expect(await ask(INTRO, { slug })).toEqual({
    success: true,
    slug,
    data: {
      slug,
      intro_message: expect.stringContaining('A caravan loses its map.'),
      short_description: expect.stringContaining('The Salt Road'),
    },
  });

  const inputs = {
    play_guide_input: 'Water is short. Trust nobody.',
    user_description_input: 'Sand',
  };
  // With no opening given, the first sentence of the guide stands in for it between asterisks, and
  // 'Sand' gets a full stop before the hook follows.
  const { data } = await ask(INTRO, { slug, ...inputs });
  expect(data.intro_message).toContain('*Water is short.*');
  expect(data.short_description).toMatch(/^Sand\. /);
});

test('what the author wrote stays whole, and texts end where a phrase does', async () => {
  const slug = addStory('kabir');
  // For 1900 this repeats 'sand ' 379 times, which is 1895 characters, and adds the 5 of 'dune.'.
  // The length must be a multiple of 5.
  const long = (length: number) => `${'sand '.repeat(length / 5 - 1)}dune.`;
  const [prompt, opening] = [long(1900), long(450)];
  // Ending in 'dunes' instead of 'dune.', the text fills the limit of 150 characters without a
  // full stop, so there is no room to add one.
  const description = long(150).replace('.', 's');
  const written = await ask(PROMPT, { slug, bot_prompt_input: prompt });
  expect(written.data.bot_prompt).toMatch(/^You narrate .*\n\n(sand )+dune\.$/);

  const input = { intro_message_input: opening, user_description_input: description };
  // The scene takes 26 characters, the gap 2 and the opening 450. That makes 478 of 500, and the
  // greeting no longer fits.
  expect((await ask(INTRO, { slug, ...input })).data).toMatchObject({
    intro_message: `*A caravan loses its map.*\n\n${opening}`,
    short_description: description,
  });
});

test.each([PROMPT, INTRO])('%s refuses foreign stories and what it cannot read', async (event) => {
  for (const slug of [addStory('staff'), 'nothing']) {
    expect(await ask(event, { slug })).toMatchObject({ success: false, slug, status_code: 403 });
  }
  // One payload serves both events: each schema refuses the number in its own field and ignores
  // the other field.
  const numbers = { slug: addStory('kabir'), bot_prompt_input: 7, play_guide_input: 7 };
  for (const payload of [null, { slug: 7 }, numbers]) {
    expect(await ask(event, payload)).toMatchObject({ success: false, status_code: 400 });
  }
});
