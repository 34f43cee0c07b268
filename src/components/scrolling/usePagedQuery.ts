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
 * From the first request for a further page to its arrival, however many are lost: a spinner that
 * went in between would take the list's end, and whoever reads there, with it.
 */
export const isAwaitingPage = ({
  error,
  isFetchingNextPage,
  isFetchNextPageError,
}: Pick<PagedQuery, 'error' | 'isFetchingNextPage' | 'isFetchNextPageError'>) =>
  isFetchingNextPage || (isFetchNextPageError && !ApiError.isRefusal(error));

/**
 * `useOwedPage` for a query. `failure` says why there is nothing to show: a first page is asked for
 * again like any query.
 */
export function usePagedQuery(query: PagedQuery, rows: number, isShown?: boolean) {
  const list = {
    rows,
    hasMore: query.hasNextPage,
    load: () => query.fetchNextPage({ cancelRefetch: false }),
  };
  return {
    failure: useLastingError(query),
    isLoadingMore: isAwaitingPage(query),
    reachEnd: useOwedPage(list, isShown),
  };
}
