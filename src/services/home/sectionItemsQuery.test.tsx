/*
 * Runs the hook against a mocked service to see which pages it asks for and how often it retries.
 * Each hook gets a query client of its own, so no cached section reaches the next test.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { ApiError } from '@/services/api/ApiError';
import { botItem } from '@/testing/homeFeed';
import { homeApiService } from './homeApiService';
import { useSectionItemsQuery } from './sectionItemsQuery';

const getItems = jest.spyOn(homeApiService, 'getSectionItems');
beforeEach(() => {
  jest.useFakeTimers();
  getItems.mockReset();
});
afterEach(() => jest.useRealTimers());

/**
 * Faked time lets the waits between retries pass at once; ten seconds cover both of them.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(10_000));

function open(options?: Parameters<typeof useSectionItemsQuery>[1]) {
  const client = new QueryClient();
  return renderHook(() => useSectionItemsQuery('top', options), {
    wrapper: (props) => <QueryClientProvider client={client} {...props} />,
  }).result;
}

test('items in hand are page 1, and the pages after it go by the number that the server gives', async () => {
  getItems.mockResolvedValue({ items: [], has_more: true, current_page: 7, page: 2 });
  const query = open({ initialData: [botItem(1)] });
  await settle();
  expect(getItems).not.toHaveBeenCalled();
  await act(() => query.current.fetchNextPage());
  await act(() => query.current.fetchNextPage());
  // Page 2 follows the items in hand. Its answer calls itself 7, which outranks its page of 2, so
  // 8 comes next.
  expect(getItems.mock.calls.map(([, options]) => options)).toEqual([{ page: 2 }, { page: 8 }]);
});

test.each([
  [404, 1],
  [500, 3],
])('an answer of %i is asked for %i times', async (status, times) => {
  getItems.mockRejectedValue(new ApiError('No', status));
  open();
  await settle();
  expect(getItems).toHaveBeenCalledTimes(times);
});
