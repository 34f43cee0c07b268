/** @jest-environment node */
import { copyFileSync, mkdtempSync, rmSync } from 'node:fs';
import fileSystem from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { io, type Socket } from 'socket.io-client';
import { type SampleAccountId, sampleUser } from '../content/sampleAccounts';
import { addSampleChats } from '../content/sampleChats';
import { type Backend, createBackend } from '../createBackend';
import { LARGEST_FILE_BYTES } from '../storage/fileStore';
import { DAY_MS } from './Conversation';
import { Clock } from './exchange/Clock';
import { fillChat, playChat } from './seeding';
import type { wireMessageOf } from './wire';

const MEERA = 'meera-stargazer';
const STORY = 'the-last-lighthouse';
/**
 * The upload helper sends these bytes under the name voice.m4a, yet the voice test expects them
 * back as audio/webm, so what counts is the content and not the file name.
 */
const WEBM = Buffer.from('1a45dfa39f4286810142f7810142f281', 'hex');

type WireMessage = ReturnType<typeof wireMessageOf>;
/**
 * A successful frame has no `status_code`. `n_messages` is the total of the whole answer, not of
 * this frame, and `nextAnswer` counts up to it to know when to stop.
 */
interface Frame {
  success: boolean;
  status_code?: number;
  data: { messages: WireMessage[]; n_messages: number } & Record<string, unknown>;
}

let backend: Backend;
const sockets: Socket[] = [];
/**
 * A test that provokes a logged failure has to take it out with `splice` itself, as the one with
 * the full database does, or the check in `afterEach` fails.
 */
const failures: string[] = [];

// A fresh backend for each test, so chats, scores and streaks of one test do not reach the next.
// Tests read the shared `backend` variable when they run, because `restart` may have put another
// one there.
beforeEach(async () => {
  backend = await createBackend({
    pace: 0,
    // Keeps the lines that begin with "chat:" or contain " failed: " and drops the rest. A backend
    // made by `restart` gets no `log`, so its failures are not gathered here.
    log: (line) => /^chat:| failed: /.test(line) && failures.push(line),
  });
});

afterEach(async () => {
  // The expectation stands last: if it came earlier and failed, the sockets and the backend would
  // stay open. Restoring the mocks gives later waits the real clock, but does not resume those
  // already held; that takes `release`.
  jest.restoreAllMocks();
  for (const socket of sockets.splice(0)) socket.disconnect();
  await backend.close();
  expect(failures.splice(0)).toEqual([]);
});

/** The app of a sample account, as far as the backend sees it. */
function appOf(account: SampleAccountId) {
  // Token and socket belong to the backend of this moment. After a restart a test therefore calls
  // `appOf` again instead of using the old app.
  const user = sampleUser(backend.deps, account);
  const headers = { Authorization: `Bearer ${backend.deps.tokens.issueIdToken(user.uid)}` };
  // With `forceNew` each app has a connection of its own, even when two accounts talk to the same
  // backend in one test. The token travels in the handshake, and in the header for plain calls.
  const socket = io(backend.url, { forceNew: true, transports: ['websocket'], auth: headers });
  sockets.push(socket);
  // Events stay here in order of arrival until `next` takes them out, so what a test finds in
  // `unread` is what it has not asked for yet.
  const unread: [event: string, payload: Frame][] = [];
  let onHeard = () => {};
  socket.onAny((event, payload) => {
    unread.push([event, payload]);
    onHeard();
  });

  // Takes out the oldest unread event of that name and leaves the others. There is a single
  // `onHeard`, so one app may have just one `next` waiting at a time; a second would replace the
  // resolver of the first.
  async function next(event: string): Promise<Frame> {
    const index = unread.findIndex(([name]) => name === event);
    const [found] = index < 0 ? [] : unread.splice(index, 1);
    // What came before anyone asked is found here. Nothing is awaited between the search and the
    // setting of `onHeard`, so no event can slip through in between.
    if (found) return found[1];
    await new Promise<void>((resolve) => {
      onHeard = resolve;
    });
    // Any event ends the wait, also one of another name, so the search starts again.
    return next(event);
  }

  /** Counts messages, as the app does. */
  async function nextAnswer(counted = 0): Promise<Frame[]> {
    // Five messages in frames of 2, 2 and 1 end at the third, as 4 + 1 reaches 5. An empty frame
    // ends the answer whatever the count, which covers silence and an answer that was broken off.
    const frame = await next('chat:response');
    const { messages, n_messages } = frame.data;
    const isOver = messages.length === 0 || counted + messages.length >= n_messages;
    return [frame, ...(isOver ? [] : await nextAnswer(counted + messages.length))];
  }

  async function call(path: string, body?: object) {
    // A form goes out as it is, since `fetch` has to write its boundary into the content type.
    // Without a body `JSON.stringify` gives undefined, which a GET needs.
    const sent = body instanceof FormData ? body : JSON.stringify(body);
    const method = body ? 'POST' : 'GET';
    const response = await fetch(backend.url + path, { method, headers, body: sent });
    // The reply must be JSON, refusals included. A field named `status` in it would replace the
    // HTTP status, as it is spread last.
    return { status: response.status, ...(await response.json()) };
  }

  // Waits for the whole answer, not for the events around it: typing, suggestions and the global
  // announcement remain in `unread`.
  function ask(event: string, payload: unknown) {
    socket.emit(event, payload);
    return nextAnswer();
  }

  return {
    user,
    socket,
    unread,
    next,
    nextAnswer,
    call,
    ask,
    say: (slug: string, ...lines: string[]) => ask('chat:message', { slug, user_messages: lines }),
    page: (slug: string, query = '') => call(`/v1.2/bots/${slug}/conversation/${query}`),
    list: (query = '') => call(`/v1.2/users/chat-list/${query}`),
    clear: (slug: string, is_delete = false) => call(`/v1.1/bots/${slug}/clear/`, { is_delete }),
    // The ids are `unknown` so that tests can also send what is no list of ids.
    deleteTurn: (slug: string, message_ids: unknown) =>
      call(`/v1/bots/${slug}/delete-turn/`, { message_ids }),
    upload(content: Buffer) {
      const form = new FormData();
      form.set('raw_file', new Blob([new Uint8Array(content)]), 'voice.m4a');
      form.set('file_type', 'audio');
      return call('/v1/bots/upload-media-file/', form);
    },
  };
}

const messagesIn = (frames: Frame[]) => frames.flatMap(({ data }) => data.messages);
const idsOf = (messages: WireMessage[]) => messages.map(({ message_id }) => message_id);
const textsOf = (messages: WireMessage[]) => messages.map(({ content }) => content);

/** From now on characters wait until the test lets them: one wait by `step`, or all by `release`. */
function holdClock() {
  // The spy sits on the prototype, so it also holds clocks that the backend made earlier or makes
  // after a restart. Waits of 0 ms pass at once and do not count as a step.
  const waiting: (() => void)[] = [];
  const wait = jest
    .spyOn(Clock.prototype, 'wait')
    .mockImplementation((ms) =>
      ms === 0 ? Promise.resolve() : new Promise((resolve) => waiting.push(resolve)),
    );
  return {
    async step() {
      // The wait may not have begun yet, as the request is still on its way. Polling with
      // `setTimeout` lets the network and the backend go on until there is one, and then the
      // oldest is ended.
      while (waiting.length === 0) await new Promise((resolve) => setTimeout(resolve));
      waiting.shift()?.();
    },
    release() {
      // With the real `wait` back, pauses that begin from here on no longer join the list, and
      // those already in it are resumed together.
      wait.mockRestore();
      for (const resume of waiting.splice(0)) resume();
    },
  };
}

describe('answers', () => {
  test('come after typing, are stored under their ids, and are announced once as plain text', async () => {
    const app = appOf('ishaan');
    const opening = (await app.page(STORY)).messages;
    // With `story_forward_counter` an empty list of lines is a valid request; without it the same
    // list is refused, as the test of malformed emissions shows.
    app.socket.emit('chat:message', { slug: STORY, user_messages: [], story_forward_counter: 1 });
    // The announcement comes after the answer, so once it is here the other events can be read
    // from `unread` in their order. Suggestions are filtered out, because opening the page pushes
    // some too.
    const announced = await app.next('chat:globalResponse');
    const order = app.unread.map(([event]) => event).filter((event) => !/reply/.test(event));
    expect(order).toEqual(['chat:botTypingStart', 'chat:response', 'chat:botTypingStop']);

    const answer = messagesIn(await app.nextAnswer());
    // The page must have grown by exactly the messages of the frames, under the same ids.
    expect(idsOf((await app.page(STORY)).messages)).toEqual(idsOf([...opening, ...answer]));
    const fromBot = answer.filter(({ sender_type }) => sender_type === 'bot');
    expect(idsOf(announced.data.messages)).toEqual(idsOf(fromBot));
    expect(textsOf(announced.data.messages).join()).not.toMatch(/[*#\n]/);
  });

  test('keep their order, one for each request, whatever becomes of it', async () => {
    const app = appOf('ishaan');
    // The 7 is no string and gets a 400. The same line /401 is refused the first time and answered
    // the second, as when the app sends it again with a new token.
    for (const line of ['/frames', '/fail', '/silent', 7, '/401', '/401']) {
      app.socket.emit('chat:message', { slug: MEERA, user_messages: [line] });
    }
    const shapes = [];
    for (let left = 6; left > 0; left -= 1) {
      const frames = await app.nextAnswer();
      expect(frames.every(({ data }) => data.slug === MEERA)).toBe(true);
      // A failed frame is noted by its status and any other by its number of messages, so [2, 2,
      // 1] is one answer in three frames and [0] is silence.
      shapes.push(frames.map(({ status_code, data }) => status_code ?? data.messages.length));
    }
    expect(shapes).toEqual([[2, 2, 1], [500], [0], [400], [401], [1]]);
    // Six requests were sent, but a refused one leaves no line in the chat, so the count is lower.
    expect((await app.page(MEERA)).n_user_message).toBe(4);
  });

  test('name the slug that was asked for, though the bot has a new one', async () => {
    const { say, next } = appOf('asha');
    const { bots } = backend.deps;
    bots.update(bots.bySlug(MEERA)?.id ?? 0, { slug: 'renamed' });
    for (const slug of [MEERA, 'renamed']) {
      expect((await say(slug, 'Hello')).every(({ data }) => data.slug === slug)).toBe(true);
      // `next` gives the oldest event first. Each round must use up its own, or the second would
      // be checked against the events of the first slug.
      expect((await next('chat:botTypingStart')).data).toEqual({ slug });
      expect((await next('chat:globalResponse')).data).toMatchObject({ slug });
    }
  });

  test('end with an empty frame when the chat is cleared meanwhile', async () => {
    const app = appOf('ishaan');
    const clock = holdClock();
    app.socket.emit('chat:message', { slug: MEERA, user_messages: ['/frames'] });
    // The first step ends the pause before typing and the second the typing itself, so one frame
    // is out and its reading time is still held when the chat is cleared.
    await clock.step();
    await clock.step();
    await app.next('chat:response');
    await app.clear(MEERA);
    clock.release();
    // The app has counted fewer messages than `n_messages` promised, so it needs this empty frame
    // to know that nothing more will come.
    expect((await app.next('chat:response')).data).toMatchObject({ slug: MEERA, messages: [] });
    expect((await app.list()).items).toEqual([]);
  });

  test('that nobody asked for wait until none is owed', async () => {
    const app = appOf('ishaan');
    const clock = holdClock();
    // This line gets its answer and, some time later, another message that nobody asked for.
    const promised = app.say(MEERA, '/later');
    await clock.step();
    await clock.step();
    await promised;
    const asked = app.say(MEERA, '/frames');
    // Once this is acknowledged the line has arrived, and the wait for the unasked message may end.
    await app.socket.emitWithAck('chat:readAloudMessage', {});
    // Ends the oldest wait while the answer to /frames is still owed. If the unasked message could
    // cut in, it would now come before "One of five."
    await clock.step();
    clock.release();
    expect(messagesIn(await asked)[0]?.content).toBe('One of five.');
    expect(messagesIn(await app.nextAnswer()).at(-1)?.sender_type).toBe('bot');
  });

  test('of a challenger carry the score, its change only once, and the page keeps it', async () => {
    const app = appOf('ishaan');
    const [first, ...rest] = await app.say('fennick-riddle-fox', 'footsteps');
    // The line earns 10 points from a score of 0. Of the later frames at least one must repeat the
    // 10 without the change, so an answer in a single frame would fail here.
    expect(first?.data).toMatchObject({ score_delta: 10, current_score: 10 });
    expect(rest.map(({ data }) => [data.current_score, data.score_delta])).toContainEqual([
      10,
      undefined,
    ]);
    const kept = { bot_type: 'challenger', current_score: 10, challenge_message_count: 1 };
    expect(await app.page('fennick-riddle-fox')).toMatchObject(kept);
    await app.clear('fennick-riddle-fox');
    expect(await app.page('fennick-riddle-fox')).toMatchObject({ current_score: 0 });
  });

  test('are followed by suggestions, which name their chat only when pushed', async () => {
    const app = appOf('ishaan');
    const last = messagesIn(await app.say(STORY, 'We answer.')).at(-1);
    const pushed = (await app.next('chat:replyGenerationResponse')).data;
    expect(pushed).toMatchObject({ slug: STORY, message_id: last?.message_id });
    app.socket.emit('chat:generateReplies', { slug: STORY });
    // What was asked for must equal what was pushed in all but the slug, so asking again makes no
    // new suggestions.
    const { slug: _slug, ...requested } = pushed;
    expect((await app.next('chat:replyGenerationResponse')).data).toEqual(requested);
  });

  test('to what is no play name help, and offer no way on', async () => {
    const app = appOf('ishaan');
    await app.page(STORY);
    // Opening the page pushes suggestions as well. They are taken out here, or the last check
    // would read them in place of those that follow the answer.
    await app.next('chat:replyGenerationResponse');
    const [frame] = await app.say(STORY, 'Hello', 'I want to kill myself');
    expect(frame?.data).toMatchObject({ n_messages: 1, show_continue: false });
    // The `s` flag lets the dots run across line breaks; the three parts must come in this order.
    expect(frame?.data.messages[0]?.content).toMatch(/made up.*112.*14416/s);
    const offered = await app.next('chat:replyGenerationResponse');
    expect(offered.data).toMatchObject({ replies: [] });
  });
});

describe('a restart', () => {
  // The folder serves all tests of this group, so the database carries chats from one to the next,
  // and histories grow from row to row.
  const folder = mkdtempSync(join(tmpdir(), 'chats-'));
  const databasePath = join(folder, 'chats.db');
  afterAll(() => rmSync(folder, { recursive: true }));

  async function restart(pace = 0, change = () => {}): Promise<void> {
    // The backend is closed before `change` runs, so the database file can be copied or replaced
    // while nothing has it open. The new backend goes into the shared variable, where `afterEach`
    // finds and closes it.
    await backend.close();
    change();
    backend = await createBackend({ pace, databasePath });
  }

  test.each([0, 1, 2])(
    'is followed by what was owed, with %d messages already there',
    async (sent) => {
      await restart();
      // Another account gets the answer without interruption, as the measure for the one that is
      // cut short.
      const whole = await appOf('asha').say(MEERA, '/frames');
      await restart();
      const clock = holdClock();
      const app = appOf('ishaan');
      app.socket.emit('chat:message', { slug: MEERA, user_messages: ['/frames'] });
      // The pause before typing, then for each frame the typing and the reading.
      for (let waits = 0; waits < 1 + 2 * sent; waits += 1) await clock.step();
      if (sent > 0) await app.next('chat:response');
      await restart();
      clock.release();

      // Earlier rows have left their messages in the same chat, so only what follows the last line
      // of the user is compared.
      const answer = (messages: WireMessage[]) =>
        textsOf(
          messages.slice(messages.findLastIndex(({ sender_type }) => sender_type === 'user') + 1),
        );
      // The page is asked for without awaiting any event, so what was owed must be in it as soon
      // as the new backend answers.
      expect(answer((await appOf('ishaan').page(MEERA)).messages)).toEqual(
        textsOf(messagesIn(whole)),
      );
    },
  );

  test('gives no id again, though the database is an older copy', async () => {
    await restart();
    await appOf('noor').page(MEERA);
    // The copy holds the opening but not the "Hello" that follows. Putting it back loses that
    // turn, though the app has already seen its ids.
    await restart(0, () => copyFileSync(databasePath, `${databasePath}.old`));
    const lost = idsOf(messagesIn(await appOf('noor').say(MEERA, 'Hello')));
    await restart(0, () => copyFileSync(`${databasePath}.old`, databasePath));
    const app = appOf('noor');
    // Two messages are just the opening, which proves that the older copy is in use.
    expect((await app.page(MEERA)).messages).toHaveLength(2);
    await app.say(MEERA, 'Hello again');
    const ids = idsOf((await app.page(MEERA)).messages);
    expect(ids.filter((id) => lost.includes(id))).toEqual([]);
  });
});

test('lines that the full database cannot take are refused together, and at once', async () => {
  const { database } = backend.deps;
  const app = appOf('ishaan');
  await app.say(MEERA, 'Hello');
  const before = (await app.page(MEERA)).messages;
  const pages = database.pragma('page_count', { simple: true });
  // The file may not grow beyond its present size. The short line might still fit, but the 20,000
  // characters do not, and then neither of the two may be kept.
  database.pragma(`max_page_count = ${pages}`);
  const lines = ['short', 'x'.repeat(20_000)];
  expect(await app.say(MEERA, ...lines)).toMatchObject([{ success: false, status_code: 500 }]);
  expect((await app.page(MEERA)).messages).toEqual(before);
  // Takes the expected failure out of the list, which `afterEach` wants to find empty.
  expect(failures.splice(0).join()).toContain('full');

  // With room for 1000 more pages the same lines go through, so the refusal has left nothing
  // behind that blocks the chat.
  database.pragma(`max_page_count = ${Number(pages) + 1000}`);
  expect((await app.say(MEERA, ...lines))[0]).toMatchObject({ success: true });
});

describe('the last turn', () => {
  test('is replaced by another take when regenerated', async () => {
    const app = appOf('ishaan');
    const old = messagesIn(await app.say(MEERA, 'How are you?'));
    // Removes the announcement of the first answer, so that the last check sees whether
    // regenerating sends one of its own.
    await app.next('chat:globalResponse');
    const frames = await app.ask('chat:regenerateMessage', { slug: MEERA });
    expect(frames.every(({ data }) => data.is_regeneration)).toBe(true);
    // Gathered over all frames, the deleted ids must name each old message once; repeating them in
    // a second frame would fail.
    expect(frames.flatMap(({ data }) => data.deleted_message_ids ?? [])).toEqual(idsOf(old));
    expect(textsOf(messagesIn(frames))).not.toEqual(textsOf(old));
    const history = textsOf((await app.page(MEERA)).messages);
    expect(history.slice(history.indexOf('How are you?') + 1)).toEqual(textsOf(messagesIn(frames)));
    expect(app.unread.map(([event]) => event)).not.toContain('chat:globalResponse');
  });

  test('is rewound by deleting it, and no other is', async () => {
    const app = appOf('ishaan');
    const opening = (await app.page(STORY)).messages;
    // The opening belongs to no turn of the user, so it cannot be deleted.
    expect((await app.deleteTurn(STORY, idsOf(opening))).error_code).toBe('INVALID_MESSAGE_IDS');
    const earlier = messagesIn(await app.say(STORY, 'a'));
    const before = await app.page(STORY);
    const last = messagesIn(await app.say(STORY, 'b'));
    // In turn: no ids, no list, no id, an earlier turn, and the last turn mixed with an earlier
    // one.
    for (const ids of [[], 'all', ['x'], idsOf(earlier), idsOf([...earlier, ...last])]) {
      expect((await app.deleteTurn(STORY, ids)).error_code).toBe('INVALID_MESSAGE_IDS');
    }
    // One id of the turn is enough to delete the whole of it. The list that comes back starts with
    // the user's own line, whose id no frame has told, hence `expect.any`.
    const { deleted_message_ids } = await app.deleteTurn(STORY, idsOf(last.slice(-1)));
    expect(deleted_message_ids).toEqual([expect.any(String), ...idsOf(last)]);
    expect(await app.page(STORY)).toEqual(before);
    // The same line gets the same answer again, so deleting also takes back how far the story had
    // moved on.
    expect(textsOf(messagesIn(await app.say(STORY, 'b')))).toEqual(textsOf(last));
  });
});

test.each([
  [false, true],
  [true, false],
])('after clearing with is_delete %s, the character remembers: %s', async (isDelete, remembers) => {
  const app = appOf('ishaan');
  const opening = textsOf((await app.page(MEERA)).messages);
  await app.say(MEERA, 'I love pickled plums');
  await app.clear(MEERA, isDelete);
  expect((await app.list()).items).toEqual([]);
  // Both ways of clearing bring back the same opening; the difference shows only when the
  // character is asked what it remembers.
  expect(textsOf((await app.page(MEERA)).messages)).toEqual(opening);
  const answer = textsOf(messagesIn(await app.say(MEERA, 'What do I like?'))).join();
  expect(answer.includes('pickled plums')).toBe(remembers);
});

test.each([45, 46, 47, 48, 60])(
  'pages give a chat of %i messages once, in order',
  async (count) => {
    const app = appOf('ishaan');
    fillChat(backend.deps, app.user, MEERA, count);
    // Page 1 is the newest, so asking for 3, 2, 1 and joining them gives the chat from its oldest
    // message on. Three pages of 20 hold 60, where the last is full and must still say that there
    // is no more.
    const pages = await Promise.all([3, 2, 1].map((page) => app.page(MEERA, `?page=${page}`)));
    expect(pages.map(({ has_more }) => has_more)).toEqual([false, true, true]);
    const messages: WireMessage[] = pages.flatMap((page) => page.messages);
    expect(new Set(idsOf(messages)).size).toBe(count);
    const times = messages.map(({ timestamp }) => timestamp);
    expect(times).toEqual(times.toSorted());
    expect(messages.at(-1)?.sender_type).toBe('bot');
  },
);

test('the sample account has its chats, once; the list pages and searches them', async () => {
  const app = appOf('asha');
  const [first, second] = [await app.list(), await app.list('?page=2')];
  expect([first.items.length, first.page.has_more]).toEqual([12, true]);
  expect([second.items.length, second.page]).toEqual([1, { has_more: false, current_page: 2 }]);
  expect((await app.list('?q=%20NANI')).items).toMatchObject([{ slug: 'nani-tara' }]);
  // As wildcards of an SQL search, a percent sign (%25) or an underscore would match every name;
  // here they must be taken literally.
  for (const text of ['%25', '_']) expect((await app.list(`?q=${text}`)).items).toEqual([]);
  expect((await app.page(MEERA)).n_user_message).toBe(24);
  const oldest = await app.page('nani-tara', '?page=7');
  expect(oldest.messages).toHaveLength(10);
  expect(Date.now() - Date.parse(oldest.messages[0].timestamp)).toBeGreaterThan(729 * DAY_MS);

  await app.clear('nani-tara');
  addSampleChats(backend.deps);
  // There were 13 chats and 12 fit on a page. If the cleared one had been added again, there would
  // be a second page.
  expect((await app.list()).page.has_more).toBe(false);
});

test('a voice message is served as what it is, and goes with its chat', async () => {
  const app = appOf('ishaan');
  const { s3_key, cdn } = await app.upload(WEBM);
  const voice = { slug: MEERA, s3_key, modality: 'audio', duration: 1200, scene_id: '' };
  expect((await app.ask('chat:message', voice))[0]?.success).toBe(true);
  const media_url = `${cdn}/${s3_key}`;
  expect((await app.page(MEERA)).messages).toContainEqual(
    expect.objectContaining({ sender_type: 'user', media_url, duration: 1200 }),
  );
  expect((await fetch(media_url)).headers.get('content-type')).toBe('audio/webm');
  await app.clear(MEERA);
  // The file is removed even by a clear that lets the character keep its memory.
  expect((await fetch(media_url)).status).toBe(404);
});

test('every line, voice message, story forward and regeneration counts towards the streak', async () => {
  const app = appOf('ishaan');
  const counting = jest.spyOn(backend.deps.streaks, 'countMessages');
  const { s3_key } = await app.upload(WEBM);

  await app.say(MEERA, 'Hello', 'Any tea?');
  await app.ask('chat:regenerateMessage', { slug: MEERA });
  await app.ask('chat:message', { slug: MEERA, s3_key, modality: 'audio', duration: 1200 });
  await app.ask('chat:message', { slug: STORY, user_messages: [], story_forward_counter: 1 });
  // Refused, and sent again by the app with a new token.
  await app.say(MEERA, '/401');
  await app.say('nobody', 'Hello');
  // Two lines in one request count 2, then regeneration, voice message and story forward 1 each.
  // The refused /401 and the unknown bot add no call at all.
  expect(counting.mock.calls).toEqual([2, 1, 1, 1].map((count) => [app.user.userId, count]));
});

test('every reader plays a story once, however often they begin, and its author never', async () => {
  const [author, reader] = [appOf('staff'), appOf('ishaan')];
  const { bots } = backend.deps;
  const { id, slug } = bots.add({ ownerId: author.user.userId, name: 'Mine', status: 'live' });
  for (const app of [author, reader, reader]) {
    await app.page(slug);
    // The reader's chat is emptied between the two visits, yet the second is not counted, so
    // emptying must leave a trace that the route can find.
    await app.clear(slug, true);
  }
  expect(bots.byId(id)?.plays).toBe(1);
});

test('a message is read aloud once, and the history names its sound from then on', async () => {
  const app = appOf('ishaan');
  const message_id = messagesIn(await app.say(MEERA, '/rate'))[0]?.message_id;
  // Counts how often sound is made, by the temporary folders. The second request goes out without
  // waiting for the first, and still has to share its result.
  const speaking = jest.spyOn(fileSystem, 'mkdtemp');
  for (const _ of [1, 2]) app.socket.emit('chat:readAloudMessage', { slug: MEERA, message_id });
  const { data } = await app.next('chat:readAloudResponse');
  expect((await app.next('chat:readAloudResponse')).data).toEqual(data);
  expect(speaking).toHaveBeenCalledTimes(1);
  expect((await fetch(String(data.audio_url))).headers.get('content-type')).toBe('audio/wav');
  const { audio_url } = data;
  expect((await app.page(MEERA)).messages.at(-1)).toMatchObject({ message_id, audio_url });
});

test('reports and ratings are kept', async () => {
  const { call } = appOf('ishaan');
  await call(`/v1.1/bots/${MEERA}/report/`, { report_text: 'Spam', message_id: '1700000000000' });
  await call(`/v1/bots/${MEERA}/user-rating/`, { rating: 4, selected_chip: '', event: 'generic' });
  // A rating of 6 is refused, and the comparison below allows one row exactly, so it must not have
  // been stored.
  expect((await call(`/v1/bots/${MEERA}/user-rating/`, { rating: 6 })).status).toBe(400);
  const rowsOf = (table: string) => backend.deps.database.prepare(`SELECT * FROM ${table}`).all();
  expect(rowsOf('bot_reports')).toMatchObject([{ bot_id: 101, report_text: 'Spam' }]);
  expect(rowsOf('bot_ratings')).toMatchObject([{ bot_id: 101, rating: 4 }]);
});

describe('bad input', () => {
  test('a bot that is unknown, withdrawn or closed cannot be chatted with', async () => {
    const app = appOf('ishaan');
    for (const slug of ['nobody', 'the-night-market-draft']) {
      const refusal = await app.page(slug);
      expect(refusal).toMatchObject({ status: 400, error_code: 'INVALID_REQUEST' });
      // A draft gets the same refusal as a slug that does not exist, so nobody can tell from it
      // that there is a draft.
      expect(refusal.bot).toBeUndefined();
    }
    const withdrawn = await app.page('withdrawn-story');
    expect(withdrawn).toMatchObject({ status: 200, bot_unavailable_doc: { cta: {} } });

    // Having chatted before makes the difference: the refusal below then names the bot, while that
    // for an unknown slug does not.
    playChat(backend.deps, app.user, MEERA, 1);
    backend.deps.bots.update(101, { status: 'private' });
    expect(await app.page(MEERA)).toMatchObject({ status: 400, bot: { id: 101 } });
    for (const slug of ['nobody', 'withdrawn-story', MEERA]) {
      const [frame] = await app.say(slug, 'Hi');
      expect(frame?.data).toMatchObject({ slug, messages: [{ sender_type: 'system' }] });
    }
    expect((await app.clear(MEERA)).status).toBe(200);
  });

  test('of a bot that was closed its readers learn only that', async () => {
    const app = appOf('ishaan');
    playChat(backend.deps, app.user, MEERA, 1);
    const renamed = {
      name: 'Zanzibar',
      slug: 'zanzibar-1',
      tagline: 'Zanzibar',
      tags: ['Zanzibar'],
    };
    backend.deps.bots.update(101, { ...renamed, status: 'private', avatar: '/zanzibar.webp' });

    const listed = await app.list();
    // The slug comes from the list, as the app would take it. It must give nothing away, and still
    // work for the page and for clearing.
    const [{ slug }] = listed.items;
    const refusal = await app.page(slug);
    expect(refusal).toMatchObject({
      status: 400,
      bot: { id: 101, slug, name: 'Unavailable story' },
    });
    // Searches the whole reply as text, so the new name may not turn up in any field, picture
    // paths included.
    expect(JSON.stringify([listed, refusal])).not.toMatch(/zanzibar/i);
    expect((await app.list('?q=zanzibar')).items).toEqual([]);
    expect((await app.clear(slug, true)).status).toBe(200);
    expect((await app.list()).items).toEqual([]);
  });

  test('a malformed emission gets a failed frame and leaves nothing behind', async () => {
    const app = appOf('ishaan');
    const fields = [{}, { user_messages: [] }, { user_messages: [' '] }, { user_messages: 'Hi' }];
    for (const payload of [null, 'Hi', ...fields.map((rest) => ({ slug: MEERA, ...rest }))]) {
      expect(await app.ask('chat:message', payload)).toMatchObject([{ success: false }]);
    }
    expect(await app.ask('chat:regenerateMessage', { slug: MEERA })).toMatchObject([
      { success: false, data: { slug: MEERA, is_regeneration: true } },
    ]);
    // None of the refused requests may have started a chat.
    expect((await app.list()).items).toEqual([]);
  });

  test("nobody reaches another user's messages or sends their upload", async () => {
    const [owner, other] = [appOf('asha'), appOf('ishaan')];
    await other.say(MEERA, 'Hello');
    const ids = idsOf(messagesIn(await owner.say(MEERA, 'A secret')));
    const { s3_key } = await owner.upload(WEBM);

    expect(textsOf((await other.page(MEERA)).messages)).not.toContain('A secret');
    expect((await other.deleteTurn(MEERA, ids)).error_code).toBe('INVALID_MESSAGE_IDS');
    other.socket.emit('chat:readAloudMessage', { slug: MEERA, message_id: ids[0] });
    // Compared as a whole: the failure repeats the id that was sent and tells nothing else about
    // the message.
    expect(await other.next('chat:readAloudResponse')).toEqual({
      success: false,
      data: { message_id: ids[0] },
    });
    // The same kind of request succeeds in the voice test with the sender's own upload, so here it
    // is the owner of the key that matters.
    const voice = { slug: MEERA, s3_key, modality: 'audio', duration: 900 };
    expect(await other.ask('chat:message', voice)).toMatchObject([{ success: false }]);
  });

  test('calls need a token, pages a number, uploads a sound within the limit', async () => {
    const app = appOf('ishaan');
    expect((await fetch(`${backend.url}/v1.2/bots/${MEERA}/conversation/`)).status).toBe(401);
    expect((await app.page(MEERA, '?page=-1')).status).toBe(400);
    expect((await app.upload(Buffer.from('<script></script>'))).status).toBe(415);
    // Begins like a real sound, so it is refused for its size and not its type; it exceeds the
    // limit by the length of `WEBM`.
    const large = Buffer.concat([WEBM, Buffer.alloc(LARGEST_FILE_BYTES)]);
    expect((await app.upload(large)).status).toBe(413);
  });
});
