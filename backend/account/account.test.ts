/** @jest-environment node */
import { io } from 'socket.io-client';
import { conversationWith } from '../chat/Conversation';
import { playChat } from '../chat/seeding';
import { SAMPLE_ACCOUNTS, type SampleAccountId, sampleUser } from '../content/sampleAccounts';
import { type Backend, createBackend } from '../createBackend';
import { markFired } from '../realtime/clientEvents';
import { tablesOutOfReach } from './userRows';

/**
 * Each test gets a backend of its own. The helpers below read this variable when they are called,
 * so use them inside a test or a hook, not while the tests are being declared.
 */
let backend: Backend;
beforeEach(async () => {
  backend = await createBackend();
});
afterEach(() => backend.close());

const HISTORY = '/v1/users/message-history/';
const DELETION = '/v1/users/account-deletion/';

/**
 * Puts the HTTP status beside the fields of the JSON body, so one matcher can check both. The body
 * is spread last, so a `status` field of its own would win. An answer that is not JSON makes the
 * call reject.
 */
async function callWith(token: string, method: string, path: string, body?: object) {
  const headers = { Authorization: `Bearer ${token}` };
  const response = await fetch(backend.url + path, { method, headers, body: JSON.stringify(body) });
  return { status: response.status, ...(await response.json()) };
}

/**
 * Takes the token straight from the issuer, without a sign-in request. `call` holds on to that
 * token, so it goes on sending it after the account is gone.
 */
function signedIn(id: SampleAccountId) {
  const user = sampleUser(backend.deps, id);
  const token = backend.deps.tokens.issueIdToken(user.uid);
  const call = (method: string, path: string, body?: object) => callWith(token, method, path, body);
  return { user, token, call };
}

/**
 * Counts the rows of each table by name. The names are read from the schema at call time, so
 * tables that a test has just created are counted too.
 */
function rowCounts(): Record<string, unknown> {
  const { database } = backend.deps;
  const tables = database.prepare(`SELECT name FROM sqlite_schema WHERE type = 'table'`).pluck();
  const countOf = (table: unknown) =>
    database.prepare(`SELECT count(*) FROM ${table}`).pluck().get();
  // SQLite keeps its AUTOINCREMENT counters in this table, and they stay when the counted rows are
  // deleted. Comparing them would report a difference where no user data is left.
  const { sqlite_sequence: _, ...counts } = Object.fromEntries(
    tables.all().map((table) => [table, countOf(table)]),
  );
  return counts;
}

describe('deleting an account', () => {
  // A new table that shows up here needs a column such as user_id, or ON DELETE CASCADE on its
  // references. Only one that holds nothing of any user may join the list.
  test('reaches every table', () => {
    // The order matters to `toEqual`: `columnsOf` sorts by table name, so a new entry goes in its
    // alphabetical place.
    expect(tablesOutOfReach(backend.deps.database)).toEqual([
      'deleted_users',
      // These two go by the identity provider's id, and the next with its device.
      'identity_accounts',
      'identity_refresh_tokens',
      'push_messages',
      'settings',
    ]);
  });

  test('a table that it would miss or stumble over is found out', () => {
    const { database } = backend.deps;
    // The name `writer` does not match the pattern for user columns, so `diaries` is missed.
    // `stickers` is found by its `user_id`, but its reference to `bots` has no delete action, so
    // another user's sticker could block deleting a bot.
    database.exec(`
      CREATE TABLE diaries (writer INTEGER);
      CREATE TABLE stickers (user_id INTEGER, bot_id INTEGER REFERENCES bots (id))`);
    expect(tablesOutOfReach(database)).toEqual(expect.arrayContaining(['diaries', 'stickers']));
  });

  test('leaves the database as it was before the user came, tables that it never heard of too', async () => {
    const { deps } = backend;
    // Covers three ways for a row to go: `albums` by its column name, `album_pages` by a cascade
    // from `albums`, and `friends` by a cascade from `users`. Asha's album has to survive.
    deps.database.exec(`
      CREATE TABLE albums (id INTEGER PRIMARY KEY, author_id INTEGER);
      CREATE TABLE album_pages (album INTEGER REFERENCES albums (id) ON DELETE CASCADE);
      CREATE TABLE friends (friend INTEGER REFERENCES users (user_id) ON DELETE CASCADE);
      INSERT INTO albums VALUES (1, ${sampleUser(deps, 'asha').userId})`);
    // Taken after the new tables and Asha's album, which belong to the baseline, and before the
    // first use of 'ishaan', so that whatever this user brings counts as a difference.
    const before = rowCounts();

    const { user, call } = signedIn('ishaan');
    const { userId } = user;
    deps.database.exec(`
      INSERT INTO albums VALUES (2, ${userId});
      INSERT INTO album_pages VALUES (2);
      INSERT INTO friends VALUES (${userId})`);
    playChat(deps, user, 'meera-stargazer', 2);
    const story = deps.bots.add({ ownerId: userId, name: 'Mine', status: 'live' });
    // This chat is Asha's, so Ishaan's user id would not find it. It has to go because the bot in
    // it is his.
    playChat(deps, sampleUser(deps, 'asha'), story.slug, ['Hello']);
    deps.files.reserve(userId, 'picture');
    deps.accounts.issueRefreshToken(user.uid);
    deps.pushMessages.register({ pushToken: 'phone', userId }, {});
    deps.pushMessages.send('phone', { messageId: '1', sentTime: 0, data: { text: 'Hello' } });
    markFired(deps.database, userId, 'd1_app_open');
    await call('POST', '/v1/users/language/', { language: 'hi' });
    // The link must be of this server, since another would be refused and leave no token row to
    // delete.
    await call('POST', '/v1/users/auth/webview-token/', { required_link: backend.url });

    expect(await call('DELETE', DELETION)).toMatchObject({ status: 200 });
    // The one trace that remains is a row that marks the account as deleted.
    expect(rowCounts()).toEqual({ ...before, deleted_users: 1 });
  });

  test('its tokens are refused from then on, and the same person begins anew', async () => {
    const { user, token, call } = signedIn('asha');
    const refreshToken = backend.deps.accounts.issueRefreshToken(user.uid);
    // Without reconnection, a refused handshake is reported once and not tried again behind the
    // test's back.
    const socket = io(backend.url, {
      auth: { Authorization: `Bearer ${token}` },
      transports: ['websocket'],
      reconnection: false,
    });
    // Listens from the moment it is called, so call it before control returns to the event loop,
    // or the event may have passed.
    const next = (event: string) => new Promise<unknown>((resolve) => socket.once(event, resolve));
    await next('connect');

    await call('DELETE', DELETION);

    expect(await call('GET', '/v1/config/app/')).toMatchObject({ status: 401 });
    expect(
      await call('POST', '/v1/identity/refresh', { refresh_token: refreshToken }),
    ).toMatchObject({ status: 401 });
    // This connection was accepted before the deletion and is still open, so the refusal has to
    // come with the message. Connecting again below tests the handshake instead.
    socket.emit('chat:message', { slug: 'meera-stargazer' });
    expect(await next('error')).toMatchObject({ status: 401 });
    socket.disconnect().connect();
    expect(await next('connect_error')).toMatchObject({ data: { status: 401 } });
    socket.disconnect();
    expect(backend.deps.accounts.signIn(SAMPLE_ACCOUNTS.asha.identity).isNew).toBe(true);
  });
});

test("erasing removes the user's chats and history, and nobody else's", async () => {
  const [staff, asha] = [signedIn('staff'), signedIn('asha')];
  const others = await asha.call('GET', HISTORY);

  await staff.call('POST', '/v1/users/clear-history/');

  expect(await staff.call('GET', HISTORY)).toMatchObject({ status: 200, items: [] });
  expect(await staff.call('GET', '/v1.2/users/chat-list/')).toMatchObject({ items: [] });
  expect(await asha.call('GET', HISTORY)).toEqual(others);
});

test('who erases their chats and reads on is no further player', async () => {
  const { call } = signedIn('asha');
  const story = backend.deps.bots.add({
    ownerId: signedIn('staff').user.userId,
    name: 'Mine',
    status: 'live',
  });
  const read = () => call('GET', `/v1.2/bots/${story.slug}/conversation/`);
  await read();
  await call('POST', '/v1/users/clear-history/');
  await read();
  // The second read starts a new chat after the erasure, yet the same person still counts once.
  expect(backend.deps.bots.byId(story.id)?.plays).toBe(1);
});

test('no recording outlives the erasure or its chat, whether it was sent or not', async () => {
  const [staff, asha] = [signedIn('staff'), signedIn('asha')];
  const { bots, chats, database, files } = backend.deps;
  const recordings = () =>
    database.prepare(`SELECT count(*) FROM files WHERE kind = 'sound'`).pluck().get();
  // Saves a sound without sending it. `send` puts such a sound into a message, so the two give
  // both kinds of recording.
  const record = () => files.save(asha.user.userId, 'sound', Buffer.from('OggS')).key;
  const send = (slug: string) => {
    const conversation = conversationWith(backend.deps, asha.user, slug);
    conversation?.receive({ kind: 'voice', key: record(), durationMs: 1 });
  };
  const { slug } = bots.add({ ownerId: staff.user.userId, name: 'Mine', status: 'live' });
  // The recording is Asha's, but the chat is with a bot of the staff account. Deleting that
  // account removes the chat, and the recording has to go with it.
  send(slug);
  await staff.call('DELETE', DELETION);
  expect(recordings()).toBe(0);

  record();
  send('meera-stargazer');
  expect(chats.allOf(asha.user.userId)).not.toEqual([]);
  await asha.call('POST', '/v1/users/clear-history/');
  expect(recordings()).toBe(0);
});

test('the history counts what the user sent, by day and by character', async () => {
  const { user, call } = signedIn('ishaan');
  // Months count from 0, so 2 is March. The first two chats are twenty minutes apart but on either
  // side of midnight, in local time as in the query.
  playChat(backend.deps, user, 'kabir-after-rain', 1, new Date(2025, 2, 4, 23, 50));
  playChat(backend.deps, user, 'meera-stargazer', 1, new Date(2025, 2, 5, 0, 10));
  playChat(backend.deps, user, 'kabir-after-rain', 3, new Date(2025, 2, 5, 12));

  // March 5 has 1 + 3 = 4 messages with two bots. There are two days in all, so page 1 of size 1
  // has more and page 2 has not.
  expect(await call('GET', `${HISTORY}?page=1&page_size=1`)).toMatchObject({
    items: [{ date: '2025-03-05', total_count: 4, bot_avatars: { length: 2 } }],
    page_data: { current_page: 1, has_more: true },
  });
  expect(await call('GET', `${HISTORY}?page=2&page_size=1`)).toMatchObject({
    items: [{ date: '2025-03-04', total_count: 1 }],
    page_data: { current_page: 2, has_more: false },
  });
  expect(await call('GET', `${HISTORY}?date=2025-03-05`)).toMatchObject({
    total_count: 4,
    bots: [{ name: expect.stringContaining('Kabir'), message_count: 3 }, { message_count: 1 }],
  });
  expect(await call('GET', `${HISTORY}?date=soon`)).toMatchObject({ status: 400 });
});

test('a web-view token is for our own pages, and is no key to the API', async () => {
  const { call, token: idToken } = signedIn('staff');
  const ask = (link: unknown) =>
    call('POST', '/v1/users/auth/webview-token/', { required_link: link });
  const { host } = new URL(backend.url);
  // The second link looks as if it led to our host, but URL parsing reads the backslash as a
  // slash, which makes example.com the host. 'studio' has no origin, and 7 is not a string.
  for (const link of ['https://example.com/', `http://example.com\\@${host}/`, 'studio', 7]) {
    expect(await ask(link)).toEqual({ status: 200, success: false });
  }

  const { token } = await ask(`${backend.url}/web-studio`);
  // The two kinds of token must not stand in for each other, so each is also tried where the other
  // belongs.
  expect(await callWith(token, 'GET', '/web-studio/visitor')).toMatchObject({ name: 'Tara Nair' });
  expect(await callWith(token, 'GET', HISTORY)).toMatchObject({ status: 401 });
  expect(await callWith(idToken, 'GET', '/web-studio/visitor')).toMatchObject({ status: 401 });
});
