/*
 * Checks which texts reach the server and which are reported as viewed, by rendering one text
 * after another against a single query client.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react';
import { trackEvent } from '@/services/analytics/analytics';
import { homeApiService } from '@/services/home/homeApiService';
import { SearchResultsView } from './SearchResultsView';

jest.mock('@/services/analytics/analytics', () => ({ trackEvent: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a text is reported when its answer shows, a cached one too, a failed one never', async () => {
  // An answer without fields counts as empty, which is why `empty: true` is expected in each
  // event.
  const search = jest.spyOn(homeApiService, 'searchWithQuery').mockImplementation(async (text) => {
    if (text === 'fails') throw new Error('offline');
    return {};
  });
  // Without this, the query library would retry with growing delays, and the failure would not
  // show within the 1 ms step.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const { rerender } = render(null);
  const show = async (text: string) => {
    rerender(
      <QueryClientProvider client={client}>
        <SearchResultsView searchText={text} onItemPress={() => {}} />
      </QueryClientProvider>,
    );
    await act(() => jest.advanceTimersByTimeAsync(1));
  };

  // The padded " a " trims to the query already shown, so it adds no request and no event. The
  // second "a" comes from the cache: an event, but no request.
  for (const text of ['a', ' a ', 'b', 'a', 'fails']) await show(text);

  expect(screen.getByRole('status').textContent).toBe('Failed to load search results');
  expect(search.mock.calls.map(([text]) => text)).toEqual(['a', 'b', 'fails']);
  expect(jest.mocked(trackEvent).mock.calls).toEqual(
    ['a', 'b', 'a'].map((keyword) => ['search_result_screen_viewed', { empty: true, keyword }]),
  );
});
