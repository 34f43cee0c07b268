/*
 * Runs the list and detail hooks against a real QueryClient, with the API functions mocked and the
 * clock faked, and checks which pages are requested and what the cache holds afterwards. The
 * client and failingPage are set anew before each test; the mocked fetch reads failingPage at call
 * time, so a test can make a page fail or recover midway. Results are read after settle, which
 * moves the clock in steps so that chained page loads can land.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { adjustConfigBotCounts } from '@/services/creator/botCounts';
import { fetchCreatorBots, fetchCreatorDetail } from '@/services/creator/creatorApi';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { useCreatorBotsInfiniteQuery } from './useCreatorBotsInfiniteQuery';
import { useCreatorDetailQuery } from './useCreatorDetailQuery';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: () => {},
}));
jest.mock('@/components/images/OptimizedImage', () => ({ preloadOptimizedImages: jest.fn() }));
// The page size has to be part of the mock: the lookahead divides by it, and undefined would turn
// every demand into NaN.
jest.mock('@/services/creator/creatorApi', () => ({
  CREATOR_BOTS_PAGE_SIZE: 21,
  fetchCreatorBots: jest.fn(),
  fetchCreatorDetail: jest.fn(),
}));

let client: QueryClient;
let failingPage: number | null;

beforeEach(() => {
  jest.useFakeTimers();
  // Without retries a failed page shows as an error at once, not after a backoff.
  client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  failingPage = null;
  jest.mocked(fetchCreatorBots).mockReset();
  jest.mocked(fetchCreatorBots).mockImplementation(async ({ page = 1 }) => {
    if (page === failingPage) throw new Error('Down');
    // Each page repeats the last story of the one before.
    const ids = Array.from({ length: 21 }, (_, index) => (page - 1) * 20 + index);
    const items = ids.map((id) => ({ id, name: 'Story', slug: `s${id}`, status: 'live' }));
    return { items, page: { has_more: true } };
  });
});
afterEach(() => {
  client.clear();
  jest.useRealTimers();
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
const askedPages = () => jest.mocked(fetchCreatorBots).mock.calls.map(([{ page }]) => page);

/** Each round lets the effects of the one before run. */
async function settle(action: () => unknown = () => {}) {
  // The void keeps a promise from the action away from act, which would otherwise expect to be
  // awaited.
  act(() => void action());
  for (let round = 0; round < 6; round++) await act(() => jest.advanceTimersByTimeAsync(10));
}

async function openList() {
  const view = renderHook(({ sort }) => useCreatorBotsInfiniteQuery({ uuid: 'u', sort }), {
    wrapper,
    initialProps: { sort: 'latest' },
  });
  await settle();
  return view;
}

test('the list is one page ahead of the eye, and the cache one ahead of the list', async () => {
  const { result, rerender } = await openList();
  // Index 20 is still on page 1, as floor(20 / 21) + 1 is 1, so the list stays at two pages: 21 +
  // 21 stories less the shared one make 41. Page 3 has been requested but is not in the list.
  await settle(() => result.current.pagination.onVisibleItemIndexChange(20));
  expect([result.current.items.length, askedPages()]).toEqual([41, [1, 2, 3]]);

  // Index 5000 would mean page 239, but demand is capped at the two loaded pages, so just one more
  // joins the list: 41 + 20 = 61.
  await settle(() => result.current.pagination.onVisibleItemIndexChange(5000));
  expect([result.current.items.length, askedPages()]).toEqual([61, [1, 2, 3, 4]]);

  rerender({ sort: 'most-played' });
  expect(result.current.items).toHaveLength(61);
  await settle();
  expect([result.current.items.length, askedPages().slice(4)]).toEqual([41, [1, 2, 3]]);
});

test('after a failed page only the end of the list or a retry asks again, once', async () => {
  failingPage = 2;
  const { result } = await openList();
  expect(result.current.pagination.isPageError).toBe(true);
  jest.mocked(fetchCreatorBots).mockClear();

  await settle(() => result.current.pagination.onVisibleItemIndexChange(20));
  expect(askedPages()).toEqual([]);
  // The lookahead stays silent after an error, so this request comes from reachEnd.
  await settle(() => result.current.pagination.onEndReached());
  expect(askedPages()).toEqual([2]);

  failingPage = null;
  // The second call finds the first still running and asks for nothing, hence a single further 2
  // before page 3.
  await settle(() => {
    result.current.pagination.retry();
    result.current.pagination.retry();
  });
  expect([result.current.items.length, askedPages()]).toEqual([41, [2, 2, 3]]);
});

test('a detail from before a new draft does not undo its count', async () => {
  const user_doc = { uuid: 'u', name: 'Ann', n_bots: 2, n_draft_bots: 0 };
  jest.mocked(fetchCreatorDetail).mockResolvedValue({ user_doc });
  client.setQueryData(USER_CONFIG_QUERY_KEY, { user: {} });
  const counts = () => client.getQueryData<{ user: object }>(USER_CONFIG_QUERY_KEY)?.user;
  renderHook(() => useCreatorDetailQuery('me'), { wrapper });
  await settle();
  expect(counts()).toMatchObject({ n_bots: 2, n_draft_bots: 0 });

  adjustConfigBotCounts(client, { draftDelta: 1, totalDelta: 1 });
  // The new mount finds the cached detail, which is older than the adjustment, and must not write
  // its 2 and 0 over 3 and 1.
  renderHook(() => useCreatorDetailQuery('me'), { wrapper });
  await settle();
  expect(counts()).toMatchObject({ n_bots: 3, n_draft_bots: 1 });
});
