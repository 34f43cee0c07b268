/*
 * Runs the comments hook against the real query client, with only the request layer and the toasts
 * mocked. Each request is held until a test answers or fails it by its line, so a test decides the
 * order in which overlapping changes are confirmed. The thread is then compared as one short
 * string, together with the requests still waiting and the toasts sent. Time is faked, so nothing
 * moves on until a helper advances the clock.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { ApiError } from '@/services/api/ApiError';
import { emitToastEvent } from '@/services/appEvents';
import { botKeys } from '@/services/bots/botKeys';
import { queryClient } from '@/services/queryClient';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { commentKeys } from '../commentKeys';
import { commentRowKey, formatCompactRelativeTime, type ReplyView } from '../commentView';
import type { CommentWire } from '../commentWire';
import { journalOf } from './FeedJournal';
import { type CommentsEngine, useProfileComments } from './useProfileComments';

/**
 * One request in flight: its readable line, and the two ends of the promise that the engine is
 * waiting on.
 */
interface HeldRequest {
  line: string;
  resolve(answer: unknown): void;
  reject(error: unknown): void;
}

/** Every request waits here, as "POST c1/like/", until the test answers it. */
const mockHeld: HeldRequest[] = [];

jest.mock('@/services/appEvents', () => ({ emitToastEvent: jest.fn() }));
jest.mock('@/services/api/validatedRequest', () => ({
  createValidatedRequest:
    () => (path: string, options: { method?: string; query?: { page: number }; body?: object }) =>
      new Promise((resolve, reject) => {
        const { method = 'GET', query, body = {} } = options;
        // Joins the method, the path after "/comments/", the page and the body values, leaving out
        // what is empty. A reply "hi" to b reads "POST hi b", and a new comment "one" reads "POST
        // one".
        const words = [method, path.split('/comments/')[1], query?.page, ...Object.values(body)];
        mockHeld.push({ line: words.filter(Boolean).join(' '), resolve, reject });
      }),
}));

const ME = { uuid: 'mine', user_id: 7, name: 'Asha' };
/**
 * Must match the general message in toastError word for word.
 */
const FAILED = 'Something went wrong. Please try again.';

const wire = (id: string, fields: Partial<CommentWire> = {}): CommentWire => ({
  id,
  text: id,
  user: ME,
  like_count: 0,
  reply_count: 0,
  liked: false,
  created_on: '2025-01-01T00:00:00Z',
  ...fields,
});
const pageOf = (items: CommentWire[], current_page = 1, has_more = false) => ({
  items,
  current_page,
  has_more,
  total_pages: 9,
});
/**
 * Only b claims a reply, and its list is not loaded, so it is the one row here whose replies can
 * be asked for.
 */
const SEED = [wire('a'), wire('b', { reply_count: 1 }), wire('c')];

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(emitToastEvent).mockClear();
  mockHeld.length = 0;
  // The viewer is the author of the wire rows, which gives new rows the name Asha and makes them
  // the viewer's own.
  queryClient.setQueryData(USER_CONFIG_QUERY_KEY, { user: ME });
});
afterEach(() => {
  // The query client is shared by all tests, so the session is ended and the cache emptied before
  // the next one seeds its own feed.
  invalidateAuthSessionEpoch();
  queryClient.clear();
  jest.useRealTimers();
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
/**
 * One millisecond of fake time lets promise callbacks and due timers run inside act, so the hook
 * has rendered the result before the test looks.
 */
const flush = () => act(() => jest.advanceTimersByTimeAsync(1));
const waiting = () => mockHeld.map(({ line }) => line);
const toasts = () => jest.mocked(emitToastEvent).mock.calls.map(([{ message }]) => message);

function take(line: string): HeldRequest {
  const index = waiting().indexOf(line);
  // The guard matters: splice with an index of -1 would take the last request instead of none.
  // Taking a request out also lets the same line be awaited again later.
  const [request] = index < 0 ? [] : mockHeld.splice(index, 1);
  if (!request) throw new Error(`"${line}" was not sent, but: ${waiting().join(', ')}`);
  return request;
}
async function answer(line: string, reply: unknown = { message: '' }) {
  take(line).resolve(reply);
  await flush();
}
/**
 * The default error has status 500, which leads to the general message.
 */
async function fail(line: string, error: unknown = new ApiError('Down', 500)) {
  take(line).reject(error);
  await flush();
}

/**
 * Two calls with the same slug share one cached feed, as two visits to the same bot would.
 */
function open(options: Parameters<typeof useProfileComments>[1] = {}, slug = 'bot') {
  const { result, unmount } = renderHook(
    () => useProfileComments(slug, { seed: SEED, ...options }),
    { wrapper },
  );
  // A count of zero is left out, so a plain "a" means not liked and no likes.
  const describe = ({ body, liked, likes }: ReplyView) =>
    `${body}${liked ? '♥' : ''}${likes || ''}`;
  return {
    unmount,
    // A function, because result.current changes with each render.
    now: () => result.current,
    firstId: () => result.current.comments[0]?.id ?? '',
    // All calls within one action use the engine of a single render, as quick taps before a redraw
    // do.
    async run(action: (engine: CommentsEngine) => unknown) {
      act(() => void action(result.current));
      await flush();
    },
    /** Such as "a♥1 b(2: r1 r2) c". */
    shown: () =>
      result.current.comments
        .map((comment) => {
          // Without loaded replies the brackets are left out, so b shows as plain "b" although its
          // count is 1.
          const replies = comment.replies?.map((reply) => ` ${describe(reply)}`).join('') ?? '';
          return describe(comment) + (replies && `(${comment.replyCount}:${replies})`);
        })
        .join(' '),
  };
}

describe('posting', () => {
  // The blank text is not sent and " one " goes out trimmed. Both posts are in flight at once,
  // each put on top, which gives "two one".
  test('a comment shows at once, and keeps its row and place whatever is confirmed first', async () => {
    const thread = open();
    await thread.run((engine) => ['  ', ' one ', 'two'].map(engine.addComment));
    expect(waiting()).toEqual(['POST one', 'POST two']);
    const [first] = thread.now().comments;
    expect(first).toMatchObject({ name: 'Asha', isOwner: true });
    expect(formatCompactRelativeTime(first?.createdOn ?? '')).toBe('now');
    // Taken while the ids are still temporary, to be compared once the server has replaced them.
    const keys = thread.now().comments.map(commentRowKey);

    await answer('POST two', { comment: wire('2', { text: 'two' }) });
    expect(thread.shown()).toBe('two one a b c');
    await answer('POST one', { comment: wire('1', { text: 'one' }) });
    expect(thread.now().comments.map(({ id }) => id)).toEqual(['2', '1', 'a', 'b', 'c']);
    expect(thread.now().comments.map(commentRowKey)).toEqual(keys);
    expect(toasts()).toEqual([]);
  });

  // The first case has status 400, so the throttle code alone must lead to the waiting message.
  // The last one is no ApiError at all.
  test.each([
    [
      new ApiError('', 400, 'THROTTLE_REQUEST'),
      'You are doing that too fast. Please wait a moment.',
    ],
    [new ApiError('', 429), 'You are doing that too fast. Please wait a moment.'],
    [new ApiError('', 403), "You can't do that."],
    [new SyntaxError('No JSON'), FAILED],
  ])('a refused reply goes with its count, and the user is told (%#)', async (error, message) => {
    const thread = open();
    await thread.run((engine) => engine.addReply('b', 'hi'));
    expect(thread.shown()).toBe('a b(2: hi) c');
    await fail('POST hi b', error);
    // The count goes from 1 to 2 and back to 1, and the list is undefined again as before the
    // reply.
    expect(thread.now().comments[1]).toMatchObject({ replyCount: 1, replies: undefined });
    expect(toasts()).toEqual([message]);
  });

  // When the server leaves the field out the badge stays; when it says false the server wins.
  test.each([
    [undefined, true],
    [false, false],
  ])('a verified creator with is_verified %s from the server: %s', async (is_verified, shown) => {
    const thread = open({ viewerIsVerifiedCreator: true });
    await thread.run((engine) => engine.addComment('x'));
    expect(thread.now().comments[0]?.isVerified).toBe(true);
    await answer('POST x', { comment: wire('x', { user: { ...ME, is_verified } }) });
    expect(thread.now().comments[0]?.isVerified).toBe(shown);
  });

  // Row z exists neither as a comment nor as a reply of b, so there is nothing to toggle.
  test('without a slug nothing is sent, nor for a like on an unknown row', async () => {
    await open({}, '').run((engine) => [engine.addComment('x'), engine.deleteComment('a')]);
    await open().run((engine) => [engine.toggleLike('z'), engine.toggleReplyLike('b', 'z')]);
    expect(waiting()).toEqual([]);
  });
});

describe('an unconfirmed row', () => {
  // The like and the early reply wait for the post, then go out under x. The temporary id goes on
  // working after that: the late reply and the deletion still use it, yet their requests name x.
  test('is liked, answered and deleted under the id that the server gives it', async () => {
    const thread = open();
    await thread.run((engine) => engine.addComment('x'));
    const temp = thread.firstId();
    await thread.run((engine) => [engine.toggleLike(temp), engine.addReply(temp, 'early')]);
    expect(waiting()).toEqual(['POST x']);

    await answer('POST x', { comment: wire('x') });
    expect(thread.shown()).toBe('x♥1(1: early) a b c');
    await answer('POST x/like/', { liked: true, like_count: 1 });
    await answer('POST early x', { comment: wire('early') });

    await thread.run((engine) => engine.addReply(temp, 'late'));
    await answer('POST late x', { comment: wire('late') });
    expect(thread.shown()).toBe('x♥1(2: early late) a b c');
    await thread.run((engine) => engine.deleteComment(temp));
    await answer('DELETE x/');
    expect(thread.shown()).toBe('a b c');
  });

  // The like, the reply and the deletion depend on a row that never came to exist, so none of them
  // is sent and only the failed post is told.
  test('that fails drops what was done to it, with one message', async () => {
    const thread = open();
    await thread.run((engine) => engine.addComment('x'));
    const temp = thread.firstId();
    await thread.run((engine) => [
      engine.toggleLike(temp),
      engine.addReply(temp, 'y'),
      engine.deleteComment(temp),
    ]);
    await fail('POST x');
    expect([thread.shown(), waiting(), toasts()]).toEqual(['a b c', [], [FAILED]]);
  });
});

describe('changes that overlap', () => {
  // Deleting b and reporting a hide both rows at once. The failed deletion brings b back while a
  // stays hidden, and the failed report then returns a to the front, without its heart because
  // that like failed too.
  test('each failure takes back its own change only, and rows return to their places', async () => {
    const thread = open();
    await thread.run((engine) => [
      engine.toggleLike('a'),
      engine.deleteComment('b'),
      engine.reportComment('a', 'rude'),
      engine.toggleLike('c'),
    ]);
    await answer('POST c/like/', { liked: true, like_count: 5 });
    await fail('POST a/like/');
    await fail('DELETE b/');
    expect(thread.shown()).toBe('b c♥5');
    await fail('POST a/report/ rude');
    expect(thread.shown()).toBe('a b c♥5');
    expect(toasts()).toEqual([FAILED, FAILED, FAILED]);
  });

  // The second toggle waits for the first. When the server answers liked with 8, the waiting
  // unlike is still counted on top, which shows 7 and no heart; the last answer then sets 9.
  test('the likes of one row go out in turn, and the heart does not flicker', async () => {
    const thread = open();
    await thread.run((engine) => [engine.toggleLike('a'), engine.toggleLike('a')]);
    expect(waiting()).toEqual(['POST a/like/']);
    await answer('POST a/like/', { liked: true, like_count: 8 });
    expect(thread.shown()).toBe('a7 b c');
    await answer('POST a/like/', { liked: false, like_count: 9 });
    expect(thread.shown()).toBe('a9 b c');
  });

  // The failed like leaves the server at not liked, which is what the second tap wanted. Sending
  // that toggle would turn the like on.
  test('taking back a like that fails sends no second toggle', async () => {
    const thread = open();
    await thread.run((engine) => [engine.toggleLike('a'), engine.toggleLike('a')]);
    await fail('POST a/like/');
    expect([thread.shown(), waiting()]).toEqual(['a b c', []]);
  });

  // The second screen passes another seed, but the feed already in the cache is what it shows.
  // Comment a returns because its deletion failed, while both replies of b are gone, so no
  // brackets are left.
  test('they finish after the screen has gone, and the next screen sees the result', async () => {
    const first = open({ seed: [wire('a'), wire('b', { replies: [wire('r'), wire('s')] })] });
    await first.run((engine) => [
      engine.deleteComment('a'),
      engine.deleteReply('b', 'r'),
      engine.reportReply('b', 's', 'rude'),
    ]);
    first.unmount();
    const second = open();
    await fail('DELETE a/');
    await answer('DELETE r/');
    await answer('POST s/report/ rude');
    expect(second.shown()).toBe('a b');
    expect(toasts()).toEqual([FAILED, 'Reply deleted', 'Reply reported']);
  });

  // The answers arrive after the session has ended. The waiting like must not go out, the failed
  // deletion must not show a toast, and neither may create the feed again.
  test('after a sign-out nothing is sent, stored or shown', async () => {
    const thread = open();
    await thread.run((engine) => engine.addComment('x'));
    await thread.run((engine) => [engine.toggleLike(thread.firstId()), engine.deleteComment('a')]);
    thread.unmount();
    invalidateAuthSessionEpoch();
    queryClient.clear();
    await answer('POST x', { comment: wire('x') });
    await fail('DELETE a/');
    expect([waiting(), toasts()]).toEqual([[], []]);
    expect(queryClient.getQueryData(commentKeys.feed('bot'))).toBeUndefined();
  });

  test('untouched rows and the actions stay the same objects', async () => {
    const thread = open();
    const { comments, toggleLike } = thread.now();
    await thread.run((engine) => [engine.addComment('x'), engine.toggleLike('a')]);
    await answer('POST x', { comment: wire('x') });
    // Gives each view's former index: x is new and a was changed, hence -1 twice, while b and c
    // are the very objects from before.
    expect(thread.now().comments.map((view) => comments.indexOf(view))).toEqual([-1, -1, 1, 2]);
    expect(thread.now().toggleLike).toBe(toggleLike);
  });
});

describe('fetching', () => {
  // Two calls in a row share one request, and c, which is on both pages, keeps its first place.
  // Page 2 says that nothing follows, so the last call sends nothing.
  test('pages are asked for once, list a comment once, and end with has_more', async () => {
    const thread = open({ hasMore: true });
    await thread.run((engine) => [engine.loadMore(), engine.loadMore()]);
    expect([waiting(), thread.now().isLoadingMore]).toEqual([['GET 2'], true]);
    await answer('GET 2', pageOf([wire('c'), wire('d')], 2));
    await thread.run((engine) => engine.loadMore());
    expect([thread.shown(), waiting()]).toEqual(['a b c d', []]);
  });

  // The first answer for page 2 comes while the post is open and is not used. The page is asked
  // for again once the post is confirmed, and only then does d appear.
  test('a next page does not wipe a comment posted meanwhile', async () => {
    const thread = open({ hasMore: true });
    await thread.run((engine) => engine.loadMore());
    await thread.run((engine) => engine.addComment('x'));
    await answer('GET 2', pageOf([wire('d')], 2));
    expect([thread.shown(), waiting()]).toEqual(['x a b c', ['POST x']]);
    await answer('POST x', { comment: wire('x') });
    await answer('GET 2', pageOf([wire('c'), wire('d')], 2));
    expect(thread.shown()).toBe('x a b c d');
  });

  // The fetch waits for the deletion, then asks for page 1 again beside page 2. In b, c, d the
  // last row already held is c, so only d is put before e. The removal is then used up, and the
  // next load asks for page 3 alone.
  test('the next page after a removal brings the comment that moved up', async () => {
    const thread = open({ hasMore: true });
    await thread.run((engine) => [engine.deleteComment('a'), engine.loadMore()]);
    await answer('DELETE a/');
    await answer('GET 1', pageOf([wire('b'), wire('c'), wire('d')], 1, true));
    await answer('GET 2', pageOf([wire('e')], 2, true));
    expect(thread.shown()).toBe('b c d e');
    await thread.run((engine) => engine.loadMore());
    expect(waiting()).toEqual(['GET 3']);
  });

  // The refresh starts while page 3 is on its way. That page's e is never shown, two refreshes
  // make one request, and the load asked for with them sends nothing. The new first page has no
  // successor, so paging ends there.
  test('a refresh is shared, cuts to the first page and ends the paging', async () => {
    const thread = open({ hasMore: true });
    await thread.run((engine) => engine.loadMore());
    await answer('GET 2', pageOf([wire('d')], 2, true));
    await thread.run((engine) => engine.loadMore());
    await thread.run((engine) => [engine.refetch(), engine.refetch(), engine.loadMore()]);
    await answer('GET 3', pageOf([wire('e')], 3));
    expect([thread.shown(), waiting()]).toEqual(['a b c', ['GET 1']]);
    await answer('GET 1', pageOf([wire('z')]));
    expect([thread.shown(), waiting()]).toEqual(['z', []]);
  });

  // The first refresh answer lacks the new rows and is not used; the feed is asked for again after
  // both posts are confirmed. The second answer sends only a count for a, so its reply r and the
  // key of x must come from the feed held before.
  test('a refresh keeps what was posted during it, with its row key and replies', async () => {
    const thread = open();
    await thread.run((engine) => engine.refetch());
    await thread.run((engine) => [engine.addComment('x'), engine.addReply('a', 'r')]);
    const key = thread.firstId();
    await answer('GET 1', pageOf(SEED));
    expect(thread.shown()).toBe('x a(1: r) b c');

    await answer('POST x', { comment: wire('x') });
    await answer('POST r a', { comment: wire('r') });
    await answer('GET 1', pageOf([wire('z'), wire('x'), wire('a', { reply_count: 1 })]));
    expect(thread.shown()).toBe('z x a(1: r)');
    expect(thread.now().comments[1]?.clientKey).toBe(key);
  });

  test('a refresh that keeps failing says so once, and its promise resolves', async () => {
    const thread = open();
    const settled = jest.fn();
    await thread.run((engine) => engine.refetch().then(settled));
    // Each round fails one attempt and waits long enough for the next to start. Three failures
    // give a single toast, and the promise resolves instead of rejecting.
    for (let attempt = 0; attempt < 3; attempt++) {
      await fail('GET 1');
      await act(() => jest.advanceTimersByTimeAsync(5000));
    }
    expect([thread.shown(), toasts(), settled.mock.calls.length]).toEqual(['a b c', [FAILED], 1]);
  });

  // Comment a has no replies to load, and the double call for b sends one request. An answer that
  // comes while "mine" is being posted is dropped and asked for again. Then "mine" stays first as
  // the held row, "theirs" follows, and the count remains 2.
  test('replies load once, and one that is being sent shows once', async () => {
    const thread = open();
    await thread.run((engine) => ['a', 'b', 'b'].map(engine.loadReplies));
    expect([...thread.now().repliesLoadingIds]).toEqual(['b']);
    await thread.run((engine) => engine.addReply('b', 'mine'));
    const replies = pageOf([wire('theirs'), wire('mine')]);
    await answer('GET b/replies/ 1', replies);
    expect(thread.shown()).toBe('a b(2: mine) c');

    await answer('POST mine b', { comment: wire('mine') });
    await answer('GET b/replies/ 1', replies);
    expect(thread.shown()).toBe('a b(2: mine theirs) c');
    await thread.run((engine) => engine.loadReplies('b'));
    expect([waiting(), thread.now().repliesLoadingIds.size]).toEqual([[], 0]);
  });

  test('replies that fail can be asked for again, and a next page does not wipe them', async () => {
    const thread = open({ hasMore: true });
    await thread.run((engine) => [engine.loadMore(), engine.loadReplies('b')]);
    await fail('GET b/replies/ 1');
    expect(toasts()).toEqual([FAILED]);
    await thread.run((engine) => engine.loadReplies('b'));
    await answer('GET b/replies/ 1', pageOf([wire('r')]));
    // A loop, because page 2 may have to be fetched more than once when the replies change the
    // feed meanwhile.
    while (waiting().length > 0) await answer('GET 2', pageOf([wire('d')], 2));
    expect(thread.shown()).toBe('a b(1: r) c d');
  });
});

// The profile holds a short list that stays at three items, so adding x pushes c out while the
// label rises from 9 to 10. Removing x and b leaves only a, and the label goes down to 8.
test('the cached profile gains a new comment and loses a deleted or reported one', async () => {
  const key = botKeys.profile('bot');
  queryClient.setQueryData(key, { comments: { items: SEED, label: 'Comments (9)' } });
  const expectProfile = (ids: string[], count: number) =>
    expect(queryClient.getQueryData(key)).toMatchObject({
      comments: { items: ids.map((id) => ({ id })), label: `Comments (${count})` },
    });
  const thread = open();

  await thread.run((engine) => engine.addComment('x'));
  await answer('POST x', { comment: wire('x') });
  expectProfile(['x', 'a', 'b'], 10);
  await thread.run((engine) => [engine.deleteComment('x'), engine.reportComment('b', 'b')]);
  await answer('DELETE x/');
  await answer('POST b/report/ b');
  expectProfile(['a'], 8);
  expect(toasts()).toEqual(['Comment deleted', 'Comment reported']);
});

// An hour passes in three states: with the screen open, with the like unanswered after the screen
// has gone, and with nothing left to do. The same journal must survive the first two, and only
// after the third is a new one made.
test('a thread that was left is remembered until its last change is answered and its feed is gone', async () => {
  const anHour = () => act(() => jest.advanceTimersByTimeAsync(3_600_000));
  const thread = open();
  const journal = journalOf('bot');
  await anHour();
  await thread.run((engine) => engine.toggleLike('a'));
  thread.unmount();
  await anHour();
  expect(journalOf('bot')).toBe(journal);

  await answer('POST a/like/', { liked: true, like_count: 1 });
  await anHour();
  expect(journalOf('bot')).not.toBe(journal);
});
