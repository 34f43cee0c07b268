import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { useLastingError } from '@/components/errors/useLastingError';
import { ApiError } from '@/services/api/ApiError';
import type { LoadOutcome } from '@/services/api/loadOutcome';
import { useOwedPage } from './useOwedPage';

type QueryState = 'data' | 'error' | 'hasNextPage' | 'isFetchingNextPage' | 'isFetchNextPageError';

interface PagedQuery extends Pick<UseInfiniteQueryResult, QueryState> {
  fetchNextPage(options: { cancelRefetch: boolean }): Promise<LoadOutcome>;
}

/**
 * `useOwedPage` for a query. `failure` says why there is nothing to show: a first page is asked for
 * again like any query. `isLoadingMore` lasts from the first request for a further one to its
 * arrival, however many are lost.
 */
export function usePagedQuery(query: PagedQuery, rows: number, isShown?: boolean) {
  const { error, hasNextPage, isFetchingNextPage, isFetchNextPageError } = query;
  const list = {
    rows,
    hasMore: hasNextPage,
    load: () => query.fetchNextPage({ cancelRefetch: false }),
  };
  return {
    failure: useLastingError(query),
    isLoadingMore: isFetchingNextPage || (isFetchNextPageError && !ApiError.isRefusal(error)),
    reachEnd: useOwedPage(list, isShown),
  };
}
