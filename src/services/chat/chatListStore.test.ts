/*
 * Exercises the chat list store through its public actions, with the list request answered by hand
 * and the clock under the test's control. Most tests load pages or report messages and then read
 * rows, counts and paging flags. Others end the session while work is under way and check that
 * nothing of it reaches the store or the device's storage. The store is one shared object, so
 * every test depends on the reset that runs before it.
 */
import { MMKV_KEYS, removeItem, setItem } from '@/platform/storage/storage';
import { analytics } from '@/services/analytics/analytics';
import { apiService } from '@/services/api/apiService';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import {
  loadScoreDeltaMap,
  loadUnreadCounts,
  saveUnreadCounts,
} from '@/services/userConfig/localDocuments';
import type { ChatListItem } from './chatListItems';
import { listedSlugOf, useChatListStore } from './chatListStore';

/**
 * Reads the state anew at each use, because a state object kept from earlier would not show later
 * changes.
 */
const store = () => useChatListStore.getState();
const chat = (slug: string, rest: Partial<ChatListItem> = {}): ChatListItem => ({
  id: slug,
  slug,
  name: slug,
  ...rest,
});

const slugs = () => store().chatList.map(({ slug }) => slug);
/**
 * No current_page is given, so the reader takes the number of the page that was asked for.
 */
const page = (listed: string[], has_more = false) => ({
  items: listed.map((slug) => chat(slug)),
  page: { has_more },
});

/** Answers the next request for a page when the result is called. */
function holdPage(): (body: unknown) => void {
  let answer: (body: unknown) => void = () => {};
  // The promise runs its function at once, so the real resolver is in place before it is returned.
  const body = new Promise((resolve) => {
    answer = resolve;
  });
  jest.spyOn(apiService, 'getChatList').mockReturnValueOnce(body);
  return answer;
}

/**
 * The body may be a rejected promise: resolving with it makes the request itself fail.
 */
function load(action: 'refetch' | 'fetchNextPage', body: unknown) {
  holdPage()(body);
  return store()[action]();
}

beforeEach(async () => {
  jest.useFakeTimers();
  store().reset();
  // Lets work that the reset has started settle before a test writes counts of its own.
  await jest.advanceTimersByTimeAsync(0);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('what the last start left joins what arrived meanwhile', async () => {
  await saveUnreadCounts({ meera: 2, rook: 7, pip: 1 });
  store().incrementUnreadCount('meera', 5);
  store().incrementUnreadCount('rook', 5);
  await store().hydrate();
  // The larger count wins for each chat and the two are not added: 2 and 5 give 5, 7 and 5 give 7.
  expect(store().unreadCounts).toEqual({ meera: 5, rook: 7, pip: 1 });
});

test('what is read while the user signs out does not reach the next one', async () => {
  await saveUnreadCounts({ meera: 2 });
  const reading = store().hydrate();
  // The session ends after the read has begun and before its result is used, the moment at which
  // old counts could slip in.
  invalidateAuthSessionEpoch();
  await reading;
  expect(store().unreadCounts).toEqual({});
});

test('a new message moves its chat to the front and keeps what it does not tell', () => {
  const avatar = 'https://pictures.test/meera.webp';
  store().updateChatList(chat('meera', { avatar, last_updated: '2026-01-02T10:00:00Z' }));
  store().updateChatList(chat('rook'));
  store().incrementUnreadCount('meera', 2);
  // This message carries an earlier time than the row, so the row moves to the front with the new
  // text but keeps 2 January. Its name and avatar stay as well.
  store().updateChatList(
    chat('meera', { name: 'Other', last_message: 'Hi', last_updated: '2026-01-01T10:00:00Z' }),
  );
  expect(store().chatList).toEqual([
    chat('meera', {
      avatar,
      last_message: 'Hi',
      last_updated: '2026-01-02T10:00:00Z',
      unreadCount: 2,
    }),
    chat('rook', { unreadCount: 0 }),
  ]);
});

test('a chat that was opened by a former slug stays one chat', () => {
  store().updateChatList(chat('new-name', { id: 7 }));
  // No row has this slug, so the row is found by id 7 and keeps its present slug.
  store().updateChatList(chat('old-name', { id: 7, last_message: 'Hi' }));
  expect(store().chatList).toMatchObject([{ slug: 'new-name', last_message: 'Hi' }]);
  expect(['old-name', 'other'].map((slug) => listedSlugOf({ id: 7, slug }))).toEqual([
    'new-name',
    'new-name',
  ]);
  // An id of 0 stands for an unknown bot and matches no row, so the given slug comes back.
  expect(listedSlugOf({ id: 0, slug: 'other' })).toBe('other');
});

test('a burst of messages is saved once, and never for a user who has left', async () => {
  for (let count = 0; count < 10; count += 1) store().incrementUnreadCount('meera', 1);
  await jest.advanceTimersByTimeAsync(500);
  expect(await loadUnreadCounts()).toEqual({ meera: 10 });

  store().incrementUnreadCount('meera', 1);
  // The reset comes while the save of the eleventh message is still due. The second that follows
  // would let it run if it had not been called off.
  store().reset();
  await jest.advanceTimersByTimeAsync(1000);
  expect(await loadUnreadCounts()).toEqual({});
});

// Without further pages the first one is the whole list, so a count whose chat is not on it is
// dropped. With more to come, "gone" may be on a later page and keeps its 2.
test.each([
  [false, { meera: 1 }],
  [true, { meera: 1, gone: 2 }],
])('a first page with has_more %s leaves the counts %j', async (hasMore, counts) => {
  store().incrementUnreadCount('meera', 1);
  store().incrementUnreadCount('gone', 2);
  await load('refetch', page(['meera'], hasMore));
  expect(store().unreadCounts).toEqual(counts);
  expect(store().chatList).toEqual([chat('meera', { unreadCount: 1 })]);
});

test('a page keeps only what can be drawn, each chat once', async () => {
  const odd = { slug: 'pip', name: {}, last_message: [], language: ['en'] };
  await load('refetch', {
    items: [null, { name: 'No slug' }, odd, odd],
    page: { has_more: 'yes' },
  });
  // The name that is no string becomes empty, the unusable message is left out, and the language,
  // which the schema does not name, passes through. Only a true has_more counts, so "yes" means no
  // further page.
  expect(store().chatList).toEqual([{ slug: 'pip', name: '', language: ['en'], unreadCount: 0 }]);
  expect(store().hasMore).toBe(false);
});

test('a first page that failed is missing until it comes, and leaves the rows that have news', async () => {
  store().updateChatList(chat('meera'));
  await load('refetch', Promise.reject(new Error('offline')));
  expect(store()).toMatchObject({ isLoading: false, isError: true });
  const answer = holdPage();
  const again = store().refetch();
  // The error stays up during the new attempt and goes only when a page has arrived.
  expect(store()).toMatchObject({ isLoading: true, isError: true });
  expect(slugs()).toEqual(['meera']);
  answer(page(['pip', 'meera']));
  await again;
  expect(store()).toMatchObject({ isLoading: false, isError: false });
  // The loaded page sets the order, so the row that was there alone now comes second.
  expect(slugs()).toEqual(['pip', 'meera']);
});

test('a failed next page is asked for again, and adds only new chats', async () => {
  await load('refetch', page(['a', 'b'], true));
  await load('fetchNextPage', Promise.reject(new Error('offline')));
  await load('fetchNextPage', page(['b', 'c']));
  // The failure did not move the list on, so page 2 is asked for twice and page 1 is not loaded
  // again.
  expect(jest.mocked(apiService.getChatList).mock.calls).toEqual([[1], [2], [2]]);
  expect(slugs()).toEqual(['a', 'b', 'c']);
  expect(store()).toMatchObject({ currentPage: 2, hasMore: false, isError: false });
});

test('the chat that a deletion moves up into a loaded page is not skipped', async () => {
  await load('refetch', page(['a', 'b'], true));
  store().removeChat('a');
  // With "a" gone, the server's first page becomes b and c. Asking for page 2 now would miss c, so
  // page 1 is read once more and only c is new.
  await load('fetchNextPage', page(['b', 'c'], true));
  await load('fetchNextPage', page(['d']));
  expect(jest.mocked(apiService.getChatList).mock.calls).toEqual([[1], [1], [2]]);
  expect(slugs()).toEqual(['b', 'c', 'd']);
});

test('a next page is dropped when the list was loaded anew meanwhile', async () => {
  await load('refetch', page(['a'], true));
  const answer = holdPage();
  // Must come before the second refetch, since the answers are handed out in the order of the
  // calls: this request takes the held one.
  const next = store().fetchNextPage();
  await load('refetch', page(['z'], true));
  answer(page(['b']));
  await next;
  expect(slugs()).toEqual(['z']);
  // The late page changes neither the number nor has_more, and the flag of its request is down as
  // well.
  expect(store()).toMatchObject({ currentPage: 1, hasMore: true, isFetchingNextPage: false });
});

test('nothing of a user who leaves reaches the next: no page under way, no score', async () => {
  store().setScoreDelta(7, -5);
  expect(await loadScoreDeltaMap()).toEqual({ 7: { delta: -5 } });
  const answer = holdPage();
  const first = store().refetch();
  invalidateAuthSessionEpoch();
  store().reset();
  // The answer arrives after the session has ended and the store was reset, so the whole state has
  // to equal the initial one.
  answer(page(['private']));
  await first;
  expect(store()).toEqual(useChatListStore.getInitialState());
  expect(await loadScoreDeltaMap()).toEqual({});
});

// Three messages carry the total over a threshold: 3 to 6 passes 5, 23 to 26 passes 25, and 48 to
// 51 passes 50. A milestone fires only if it is on the stored list, and a bare string in place of
// a list counts as none. Only the one of 25 also asks for a rating of the bot.
test.each([
  [3, ['user_first_5_message_sent'], ['user_first_5_message_sent'], null],
  [3, [], [], null],
  [23, ['user_first_25_message_sent'], ['user_first_25_message_sent'], 7],
  [23, 'user_first_25_message_sent', [], null],
  [48, ['user_first_50_message_sent'], ['user_first_50_message_sent'], null],
])('three messages after %d, with %j wanted, fire %j', (sent, wanted, fired, promptedBot) => {
  const track = jest.spyOn(analytics, 'trackEvent');
  jest.spyOn(apiService, 'syncEvents').mockResolvedValue(undefined);
  // Cases share milestone names, so the stored record of fired ones must not carry over from the
  // case before.
  removeItem(MMKV_KEYS.EVENTS_FIRED);
  setItem(MMKV_KEYS.events, JSON.stringify(wanted));
  store().setInitialTotalMessages(7, sent);
  for (let count = 0; count < 3; count += 1) store().incrementTotalMessages(7);

  const milestones = track.mock.calls.filter(([name]) => name.startsWith('user_first'));
  expect(milestones).toEqual(fired.map((name) => [name, { bot_id: 7 }]));
  expect(store().ratingPromptBotId).toBe(promptedBot);
});
