/*
 * Drives the paging hook with a mocked section service, fake timers and a new query client for
 * each mount. The helpers from mount report the end of the list, let ten seconds pass and read the
 * ids. An id tells where its item came from: 'seed' was brought along, a number is the page that
 * was asked for.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { ApiError } from '@/services/api/ApiError';
import { homeApiService } from '@/services/home/homeApiService';
import { useHomeSectionPagination } from './useHomeSectionPagination';

const ask = jest.spyOn(homeApiService, 'getSectionItems');
const SEED = { items: [{ id: 'seed' }], hasMore: true };

beforeEach(() => {
  jest.useFakeTimers();
  // Pages 1 and 2 promise more; for page 3 the test 3 < 3 is false, which ends the list.
  ask.mockReset().mockImplementation(async (_, { page = 1 } = {}) => ({
    items: [{ id: page }],
    has_more: page < 3,
  }));
});
afterEach(() => jest.useRealTimers());

function mount(firstPage: number) {
  const client = new QueryClient();
  const { result } = renderHook(() => useHomeSectionPagination('s', firstPage, 20, true, SEED), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    ),
  });
  const pass = () => act(() => jest.advanceTimersByTimeAsync(10_000));
  // Reports the end twice before time moves on, so a request made for both reports would show in
  // the call count.
  const reachEnd = () => {
    result.current.handleEndReached();
    result.current.handleEndReached();
    return pass();
  };
  return { pass, reachEnd, ids: () => result.current.items.map(({ id }) => id) };
}

test('shows its seed without a request, and asks once for each further page', async () => {
  const { pass, reachEnd, ids } = mount(1);
  await pass();
  expect([ids(), ask.mock.calls]).toEqual([['seed'], []]);
  // The third round comes after page 3 and must add no request.
  for (let times = 0; times < 3; times += 1) await reachEnd();
  expect(ids()).toEqual(['seed', 2, 3]);
  expect(ask).toHaveBeenCalledTimes(2);
});

test('a later first page ignores the seed', async () => {
  const { pass, reachEnd, ids } = mount(2);
  await pass();
  await reachEnd();
  expect(ids()).toEqual([2, 3]);
});

test.each([404, 500])('after a %i it keeps its items, and asks again by itself', async (status) => {
  ask.mockRejectedValueOnce(new ApiError('Refused', status));
  const { pass, reachEnd, ids } = mount(1);
  const arrived = reachEnd();
  expect(ids()).toEqual(['seed']);
  await arrived;
  await pass();
  expect(ids()).toEqual(['seed', 2]);
});
