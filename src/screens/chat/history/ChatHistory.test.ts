/*
 * Drives whole conversations through a ChatRig to check what the list shows after first loads,
 * paging back and returning to a chat. The rig keeps the messages the server would hold, answers
 * history requests from them and delivers socket events, so a test changes that store, triggers an
 * event, lets time pass and compares. Most paging tests end by reading back to the oldest row and
 * demanding the same texts as the store, which reveals a gap, a double or a wrong order alike.
 * Device tier matters throughout, because it decides whether pages are read ahead.
 */
import { Dimensions } from 'react-native';
import { appState } from '@/platform/lifecycle/appState';
import type { Conversation } from '@/screens/chat/Conversation';
import { ApiError } from '@/services/api/ApiError';
import { apiService } from '@/services/api/apiService';
import { persistDeviceTier } from '@/services/deviceTier';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { ChatRig, pass, rowOf, textsOf } from '@/testing/chatRig';
import { chatPrefetchCache, clearChatPrefetchCache } from './chatPrefetchCache';

// Jest hoists this call above the imports, so the modules loaded there already get the fake
// connection. The factory has to use require, since it runs before the imported names exist.
jest.mock('@/services/socket/socketConnection', () => require('@/testing/fakeSocketConnection'));

let rig: ChatRig;
beforeEach(() => {
  rig = new ChatRig();
});
afterEach(() => rig.close());

// Tests that switch to 'low' would otherwise leave that tier to the next one, and the expected
// page numbers depend on it.
beforeEach(() => persistDeviceTier('mid'));

const numbered = (name: string, count: number) =>
  Array.from({ length: count }, (_, index) => `${name} ${index}`);
const storedTexts = () => rig.stored.get('meera')?.map(({ content }) => content);
/**
 * The third argument of a history call is its page number. Pages read ahead count too, and
 * mockClear starts the record afresh.
 */
const pagesAsked = () => rig.history.mock.calls.map(([, , page]) => page);

/**
 * The 100 ms match SETTLE_MS in ChatPaging: until they are over, the load still counts as running
 * and another pull would not be a separate one.
 */
async function loadMore({ history }: Conversation): Promise<void> {
  history.paging.handleLoadMore();
  await pass(100);
}

/**
 * Twenty pulls of at most 20 rows reach 400 rows back, more than any test here stores. The check
 * on hasMore makes a larger conversation fail here instead of passing half read.
 */
async function readToTheBeginning(conversation: Conversation): Promise<void> {
  for (let pull = 0; pull < 20; pull += 1) await loadMore(conversation);
  expect(conversation.history.paging.store.getState().hasMore).toBe(false);
}

/**
 * A turn is two rows, a line and its answer, so 10 turns move the server's pages by exactly one
 * page of 20 and 7 turns by 14 rows.
 */
function talk(conversation: Conversation, turns: number): void {
  for (const line of numbered('line', turns)) {
    rig.say(conversation, line);
    rig.answer([`on ${line}`]);
  }
}

describe('the first page', () => {
  // The 200 line breaks make a text too tall for the window at any width, which stops the
  // animation except for a challenger. Once the user has written, here with a count of 3, the
  // newest row gets neither the animation flag nor blocks.
  test.each([
    { name: 'a short opening', text: 'Hi', fields: {}, shouldAnimate: true },
    { name: 'an overlong one', text: '\n'.repeat(200), fields: {}, shouldAnimate: false },
    {
      name: "a challenger's",
      text: '\n'.repeat(200),
      fields: { bot_type: 'challenger' },
      shouldAnimate: true,
    },
    {
      name: 'one that was answered',
      text: 'Hi',
      fields: { n_user_message: 3 },
      shouldAnimate: undefined,
    },
  ])('with $name', async ({ text, fields, shouldAnimate }) => {
    jest
      .spyOn(Dimensions, 'get')
      .mockReturnValue({ width: 390, height: 844, scale: 1, fontScale: 1 });
    rig.store('meera', 'scene', 'A shore');
    rig.store('meera', 'bot', text);
    rig.pageFields = { ...fields, story_forward_enabled: true, regenerate_message_enabled: true };
    // Messages are held newest first, so the first element is the latest one.
    const [newest] = (await rig.open()).chat.messages;
    expect(newest).toMatchObject({ showPlayButton: true, showRegenerateButton: false });
    expect(newest?.shouldAnimate).toBe(shouldAnimate);
    expect(newest?.blockMessages?.length).toBe(shouldAnimate === undefined ? undefined : 2);
  });

  test('keeps what came while it was under way', async () => {
    rig.store('meera', 'bot', 'old');
    const release = rig.holdNextPage();
    const meera = await rig.open();
    rig.answer(['new']);
    await release();
    expect(textsOf(meera)).toEqual(['old', 'new']);
  });

  test('is dropped when the chat has been loaded anew', async () => {
    rig.store('meera', 'bot', 'first scene');
    const release = rig.holdNextPage();
    const { scene, chat } = await rig.open();
    jest.spyOn(apiService, 'updateNewScene').mockResolvedValue({ success: true });
    rig.stored.clear();
    rig.store('meera', 'bot', 'second scene');
    scene.setRequestedScene({ id: 2 });
    await scene.handleChangeScene();
    await release();
    expect(chat.messages.map(({ text }) => text)).toEqual(['second scene']);
    expect(rig.history.mock.lastCall?.[1]).toBe(2);
  });

  test('that failed is asked for again when the connection is back', async () => {
    rig.store('meera', 'bot', 'hello');
    rig.history.mockRejectedValue(new ApiError('Network request failed', 0));
    const meera = await rig.open();
    // Long enough for one load to use up its attempts; only then is the error recorded.
    await pass(7000);
    expect(meera.chat.store.getState().initialFetchError).not.toBeNull();

    rig.history.mockClear().mockResolvedValue(rig.page('meera'));
    for (const _time of [1, 2]) {
      rig.wire.connect();
      await pass();
    }
    // The second connection brings a look at what has been said elsewhere.
    expect([textsOf(meera), pagesAsked()]).toEqual([['hello'], [1, 1]]);
  });

  test.each([
    ['a web page', () => Promise.reject(new SyntaxError('Unexpected token <'))],
    ['null', async () => null],
    ['a page without messages', async () => ({ messages: null, has_more: false })],
  ])('that is %s has failed, and comes by itself', async (_name, answer) => {
    rig.store('meera', 'bot', 'hello');
    rig.history.mockImplementation(answer);
    const { chat } = await rig.open();
    await pass(7000);
    // Retries go on during this minute, yet the error must stay up and no loading state may flash,
    // because initializeChat clears the error only when a page has arrived.
    for (let second = 0; second < 60; second += 1) {
      expect(chat.store.getState()).toMatchObject({ messages: [], isInitializing: false });
      expect(chat.store.getState().initialFetchError).not.toBeNull();
      await pass(1000);
    }
    rig.history.mockImplementation(async () => rig.page('meera'));
    // No connection or focus event happens here, so it is the retry timer, started 2000 ms after a
    // failed load, that brings the page.
    await pass(5000);
    expect(chat.messages.map(({ text }) => text)).toEqual(['hello']);
    expect(chat.store.getState().initialFetchError).toBeNull();
  });

  test('may say that the bot is unavailable, in its body or as its error', async () => {
    rig.store('meera', 'bot', 'hidden');
    // A body with this document is settled before any rows are applied, so 'hidden' must not
    // appear although the request succeeded.
    rig.pageFields = { bot_unavailable_doc: { title: 'Gone' } };
    expect((await rig.open()).chat.store.getState()).toMatchObject({
      unavailableDoc: { title: 'Gone' },
      bot: { id: 7 },
      messages: [],
      isInitializing: false,
    });

    // An error carries no document, so the fallback title is shown, while the bot's fields are
    // taken from the error's body.
    const body = { bot: { id: 9, slug: 'pip', name: 'Pip' } };
    rig.history.mockRejectedValue(new ApiError('No', 400, 'INVALID_REQUEST', null, body));
    expect((await rig.open('pip')).chat.store.getState()).toMatchObject({
      unavailableDoc: { title: 'Story unavailable' },
      bot: { name: 'Pip' },
      isInitializing: false,
    });
  });

  test('is tried four times, and again when the chat is asked to', async () => {
    const error = new ApiError('Down', 503);
    for (let time = 0; time < 4; time += 1) rig.history.mockRejectedValueOnce(error);
    const { chat, history } = await rig.open();
    // The four one-time rejections are spent by a single load, and a fifth request would succeed.
    // The check therefore has to fall after the last attempt but before the 2000 ms retry timer
    // fires.
    await pass(7000);
    expect(chat.store.getState()).toMatchObject({
      initialFetchError: error,
      isInitializing: false,
    });
    await history.initializeChat();
    expect(chat.store.getState()).toMatchObject({ initialFetchError: null, seedGeneration: 1 });
  });
});

describe('scrolling back', () => {
  // At 20 rows a page, 95 rows make four full pages and a fifth of 15.
  beforeEach(() => void rig.store('meera', 'bot', ...numbered('old', 95)));

  test('finds two pages read ahead, and asks for none twice', async () => {
    const meera = await rig.open();
    expect(pagesAsked()).toEqual([1, 2, 3]);
    await loadMore(meera);
    expect(meera.history.paging.store.getState().batchStartIndex).toBe(20);
    await readToTheBeginning(meera);
    expect([textsOf(meera), pagesAsked()]).toEqual([storedTexts(), [1, 2, 3, 4, 5]]);
  });

  describe.each(['mid', 'low'] as const)('on a %s device', (tier) => {
    // Take 7 turns on a low device: 40 loaded rows become 54 held, and page 3 now covers the 41st
    // to 60th newest. Its first 14 rows are already held and must be dropped, leaving 6 to add.
    test.each([1, 7, 10, 26])('has no gap and no double after %d turns', async (turns) => {
      persistDeviceTier(tier);
      const meera = await rig.open();
      await loadMore(meera);
      talk(meera, turns);
      expect(meera.chat.messages).toHaveLength(30);
      await readToTheBeginning(meera);
      expect(textsOf(meera)).toEqual(storedTexts());
    });

    test('has none after a deleted turn', async () => {
      persistDeviceTier(tier);
      const meera = await rig.open();
      await loadMore(meera);
      // The server and the list lose the same three newest rows. With 37 held, only one full page
      // counts as read, so page 2 is asked for again and yields the three rows that slid onto it.
      rig.stored.get('meera')?.splice(-3);
      meera.chat.setMessages((rows) => rows.slice(3));
      meera.history.turnDeleted();
      await readToTheBeginning(meera);
      expect(textsOf(meera)).toEqual(storedTexts());
    });
  });

  // Four pages give 80 rows. Row 30 has index 30 after the news, at or beyond the limit of 15, so
  // 81 and then 88 rows stay. Row 5 moves to index 5, so the list is cut to 30.
  test.each([
    ['stays while a reader sees its row 31', 30, [81, 88]],
    ['is cut once they are among the newest', 5, [30, 30]],
  ])('what was loaded %s, and is read on without gap or double', async (_name, row, lengths) => {
    const meera = await rig.open();
    for (const _page of [2, 3, 4]) await loadMore(meera);
    const seen = meera.chat.messages[row - 1];
    meera.history.paging.noteVisibleRows([{ id: `${seen?.id}`, index: row - 1 }]);

    rig.answer(['news']);
    const afterNews = meera.chat.messages.length;
    // A row that is taller than the screen counts as none.
    meera.history.paging.noteVisibleRows([]);
    rig.answer(numbered('more', 7));
    expect([afterNews, meera.chat.messages.length]).toEqual(lengths);
    await readToTheBeginning(meera);
    expect(textsOf(meera)).toEqual(storedTexts());
  });

  test('keeps what came and what was cut while the page was under way', async () => {
    persistDeviceTier('low');
    const meera = await rig.open();
    // Nothing is read ahead on a low device, so the page held back is page 2, asked for by the
    // pull. The 8 turns then bring 36 rows, and 6 are cut off while it is still under way.
    const release = rig.holdNextPage();
    await loadMore(meera);
    talk(meera, 8);
    await release();
    await readToTheBeginning(meera);
    expect(textsOf(meera)).toEqual(storedTexts());
  });

  test('goes on when the list reaches its new end at once, but not for a repeated call', async () => {
    const { history, chat } = await rig.open();
    history.paging.handleLoadMore();
    history.paging.handleLoadMore();
    await pass(1000);
    expect(chat.messages).toHaveLength(40);

    // The short pass lets the next page in, so the second call concerns a new end and is owed a
    // page of its own: 40 rows become 60, then 80.
    history.paging.handleLoadMore();
    await pass();
    history.paging.handleLoadMore();
    await pass(1000);
    expect(chat.messages).toHaveLength(80);
  });

  test('asks for a failed page again', async () => {
    // Without reading ahead, the rejection meets the page that the pull asks for. The page counter
    // grows only on arrival, so the next pull asks for page 2 again.
    persistDeviceTier('low');
    const meera = await rig.open();
    rig.history.mockRejectedValueOnce(new ApiError('No', 400));
    await loadMore(meera);
    expect(meera.chat.messages).toHaveLength(20);
    await loadMore(meera);
    expect([meera.chat.messages.length, pagesAsked()]).toEqual([40, [1, 2, 2]]);
  });

  test('keeps no page for the next account', async () => {
    // This one-time answer serves page 1, so the one held back is page 2, read ahead. Arriving
    // after the session has changed, it must neither enter the cache nor lead on to page 3.
    rig.history.mockImplementationOnce(async () => rig.page('meera'));
    const release = rig.holdNextPage();
    await rig.open();
    invalidateAuthSessionEpoch();
    clearChatPrefetchCache();
    await release();
    expect([chatPrefetchCache.size, pagesAsked()]).toEqual([0, [1, 2]]);
  });
});

describe('coming back to a chat', () => {
  const comeBack = async ({ chat }: Conversation) => {
    chat.blur();
    chat.focus();
    await pass();
  };

  // Stores rows on the server without any socket event, so the chat can learn of them only by
  // asking.
  const sayElsewhere = (...lines: string[]) => {
    for (const line of lines) {
      rig.store('meera', 'user', line);
      rig.store('meera', 'bot', `to ${line}`);
    }
  };
  const comeToFront = () => {
    for (const [listener] of subscribe.mock.calls) listener('active');
  };
  let subscribe: jest.SpiedFunction<typeof appState.subscribe>;
  // The spy has to be in place before a chat opens, or comeToFront would find no listeners to
  // call.
  beforeEach(() => {
    subscribe = jest.spyOn(appState, 'subscribe');
  });

  test('fetches the answer that it missed, with one look for all that brings it back', async () => {
    const meera = await rig.open();
    rig.say(meera, 'hi');
    await pass();
    rig.history.mockClear();
    rig.store('meera', 'bot', 'a', 'b');
    rig.wire.connect();
    comeToFront();
    await comeBack(meera);
    expect([textsOf(meera), pagesAsked()]).toEqual([['hi', 'a', 'b'], [1]]);
    await pass(60_000);
    expect(rig.appToasts).toEqual([]);
  });

  test.each<[string, (meera: Conversation) => unknown]>([
    ['a new connection', () => rig.wire.connect()],
    ['the app comes to the front', comeToFront],
    ['the chat is uncovered', comeBack],
    ['the user writes here', ({ input }) => input.handleSend('here')],
  ])('shows what was said on another device when %s', async (_name, happens) => {
    rig.pageFields = { regenerate_message_enabled: true };
    rig.store('meera', 'bot', 'Hello');
    const meera = await rig.open();
    sayElsewhere('one', 'two');
    await happens(meera);
    await pass();
    // Empty unless the user wrote here. Their line then comes last, and the answer above it loses
    // its regenerate button.
    const own = textsOf(meera).filter((text) => text === 'here');
    expect(textsOf(meera)).toEqual(['Hello', 'one', 'to one', 'two', 'to two', ...own]);
    expect(rowOf(meera, 'to two')?.showRegenerateButton ?? false).toBe(own.length === 0);
  });

  test.each([15, 70])('has no gap after %d turns on another device', async (turns) => {
    rig.store('meera', 'bot', ...numbered('old', 50));
    const meera = await rig.open();
    sayElsewhere(...numbered('line', turns));
    // This answer arrives live while 30 or 140 missed rows lie beneath it. Holding it must not
    // count as being level with the history, or the gap below would go unnoticed.
    rig.answer(['heard here']);
    await comeBack(meera);
    expect(textsOf(meera).at(-1)).toBe('heard here');
    await readToTheBeginning(meera);
    expect(textsOf(meera)).toEqual(storedTexts());
  });

  test('shows late answers in their order, though lines were written before older ones', async () => {
    const meera = await rig.open();
    rig.say(meera, 'one');
    // Written before the first answer but sent after it, by forceSendPendingMessages; the row
    // keeps the place where it was written.
    meera.input.handleSend('two');
    rig.answer(['to one']);
    meera.input.forceSendPendingMessages();
    rig.store('meera', 'bot', 'to two');
    rig.say(meera, 'three');
    rig.store('meera', 'bot', 'to three');
    rig.wire.connect();
    await pass();
    expect(textsOf(meera)).toEqual(['one', 'two', 'to one', 'to two', 'three', 'to three']);
  });

  test('ends the typing above a whole answer that came with the history', async () => {
    const meera = await rig.open();
    rig.say(meera, 'hi');
    await pass();
    // No event ends this typing, so the answer found in the history has to do it.
    rig.wire.deliver('chat:botTypingStart', { success: true, data: { slug: 'meera' } });
    rig.store('meera', 'bot', 'hello');
    rig.wire.connect();
    await pass();
    expect([textsOf(meera), meera.typing.store.getState().isTyping]).toEqual([
      ['hi', 'hello'],
      false,
    ]);
  });

  test('has the buttons of an answer that was made anew while it was covered', async () => {
    rig.pageFields = { regenerate_message_enabled: true, read_aloud_enabled: true };
    rig.store('meera', 'user', 'hi');
    rig.store('meera', 'bot', 'old');
    const meera = await rig.open();
    meera.regenerate.onRegeneratePress();
    meera.chat.blur();
    // The replaced answer reaches the chat through the history alone, so its buttons must be
    // worked out from there.
    rig.stored.get('meera')?.pop();
    rig.store('meera', 'bot', 'new');
    meera.chat.focus();
    await pass();
    expect(textsOf(meera)).toEqual(['hi', 'new']);
    expect(rowOf(meera, 'new')).toMatchObject({
      showRegenerateButton: true,
      showReadAloudButton: true,
    });
  });

  test('does not take older messages for an answer after a deleted turn', async () => {
    rig.store('meera', 'bot', ...numbered('old', 25));
    const meera = await rig.open();
    // With three rows gone, 'old 4' and older ones slide onto the newest page. The list has never
    // shown them, but they must not land below 'hi' as if they answered it.
    rig.stored.get('meera')?.splice(-3);
    meera.chat.setMessages((rows) => rows.slice(3));
    rig.say(meera, 'hi');
    await comeBack(meera);
    expect(textsOf(meera).at(-1)).toBe('hi');
  });
});
