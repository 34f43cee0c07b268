import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { useLastingError } from '@/components/errors/useLastingError';
import { ApiError } from '@/services/api/ApiError';
import type { LoadOutcome } from './OwedPage';
import { useOwedPage } from './useOwedPage';

type Fetch = (options: { cancelRefetch: boolean }) => Promise<LoadOutcome>;
type QueryState = 'data' | 'error' | 'hasNextPage' | 'isFetchingNextPage' | 'isFetchNextPageError';

interface PagedQuery extends Pick<UseInfiniteQueryResult, QueryState> {
  fetchNextPage: Fetch;
  refetch: Fetch;
}

/**
 * `useOwedPage` for a query, whose first page too is asked for until it comes. Meanwhile `failure`
 * says why there is nothing to show. `isLoadingMore` lasts from the first request for a page to its
 * arrival, however many are lost.
 */
export function usePagedQuery(query: PagedQuery, rows: number, isShown?: boolean) {
  const { error, hasNextPage, isFetchingNextPage, isFetchNextPageError } = query;
  const failure = useLastingError(query);
  const load = failure ? query.refetch : query.fetchNextPage;
  const list = {
    rows,
    hasMore: failure !== null || hasNextPage,
    load: () => load({ cancelRefetch: false }),
  };
  return {
    failure,
    isLoadingMore: isFetchingNextPage || (isFetchNextPageError && !ApiError.isRefusal(error)),
    reachEnd: useOwedPage(list, isShown),
  };
}
