/*
 * Turns the tabs query into routes, a first page, a failure to show and the query flags that link
 * navigation needs. The first page is seeded into the cache under the first route's key, and
 * followChats is given the keys of the current routes.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useLastingError } from '@/components/errors/useLastingError';
import { isNetworkFailure, refusalMessage } from '@/services/api/ApiError';
import { useHomeTabsQuery } from '@/services/home/homeTabsQuery';
import { seedTabData } from '@/services/home/tabDataQuery';
import { useOfflineStatus } from '@/services/networkStatus';
import { followChats } from '../feed/liveEdits';
import { initialPageOf, tabRoutesOf } from './tabRoutes';

/** The server's top tabs. They are asked for until they come, and their cached feeds follow the chats. */
export function useHomeTabs() {
  const queryClient = useQueryClient();
  const { data, error, isLoading, isRefetching, dataUpdatedAt, refetch } = useHomeTabsQuery();
  const { isOffline } = useOfflineStatus();
  const hasValidData = data !== undefined;
  const routes = tabRoutesOf(data);
  const firstKey = routes[0]?.key;
  const initialPage = initialPageOf(data, firstKey);

  const failure = useLastingError({ data, error });
  // A failure that is still held keeps this false even while a new load runs, so without data the
  // failure stays in the result during a retry.
  const isFirstLoad = isLoading && !failure;
  const hasFailed = !isFirstLoad && !hasValidData;

  useEffect(() => {
    if (firstKey && initialPage) seedTabData(queryClient, firstKey, initialPage);
  }, [firstKey, initialPage, queryClient]);

  // What followChats returns becomes the effect's cleanup, run before the keys are followed anew
  // and on unmount.
  useEffect(
    () =>
      followChats(
        queryClient,
        routes.map(({ key }) => key),
      ),
    [routes, queryClient],
  );

  return {
    routes,
    initialPage,
    isFirstLoad,
    failure: hasFailed
      ? {
          isOffline: isOffline || isNetworkFailure(failure),
          message: refusalMessage(failure) ?? 'Failed to load data',
          retry: () => void refetch(),
        }
      : null,
    query: {
      hasValidData,
      isLoadingTabs: isLoading,
      isRefetchingTabs: isRefetching,
      tabsDataUpdatedAt: dataUpdatedAt,
      refetchTabs: refetch,
    },
  };
}
