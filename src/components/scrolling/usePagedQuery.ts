import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { useLastingError } from '@/components/errors/useLastingError';
import { ApiError } from '@/services/api/ApiError';
import { useOwedPage } from './useOwedPage';

type Fetch = (options: { cancelRefetch: boolean }) => Promise<unknown>;

interface PagedQuery extends Pick<UseInfiniteQueryResult, 'data' | 'error' | 'hasNextPage'> {
  fetchNextPage: Fetch;
  refetch: Fetch;
}

/**
 * `useOwedPage` for a query. Its first page too is asked for until it comes or is refused;
 * meanwhile `failure` says why there is nothing to show.
 */
export function usePagedQuery(query: PagedQuery, rows: number, isShown?: boolean) {
  const { hasNextPage, fetchNextPage, refetch } = query;
  const failure = useLastingError(query);
  const list = {
    rows,
    hasMore: failure ? isAwaited(failure) : hasNextPage,
    load: () => (failure ? refetch : fetchNextPage)({ cancelRefetch: false }),
  };
  return { failure, reachEnd: useOwedPage(list, isShown) };
}

/** A first page that failed is on its way again. */
export const isAwaited = (failure: Error | null) =>
  failure !== null && !ApiError.isRefusal(failure);
