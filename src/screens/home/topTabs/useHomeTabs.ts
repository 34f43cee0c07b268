import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useLastingError } from '@/components/errors/useLastingError';
import { useHomeTabsQuery } from '@/services/home/homeTabsQuery';
import { seedTabData } from '@/services/home/tabDataQuery';
import { useOfflineStatus } from '@/services/networkStatus';
import { isNetworkFailure } from '../feed/isNetworkFailure';
import { followChats } from '../feed/liveEdits';
import { initialPageOf, tabRoutesOf } from './tabRoutes';

/** The server's top tabs. They are asked for until they come, and their cached feeds follow the chats. */
export function useHomeTabs() {
  const queryClient = useQueryClient();
  const {
    data,
    error,
    isLoading,
    isFetching,
    isRefetching,
    dataUpdatedAt,
    errorUpdatedAt,
    refetch,
  } = useHomeTabsQuery();
  const { isOffline } = useOfflineStatus();
  const hasValidData = data !== undefined;
  const routes = tabRoutesOf(data);
  const firstKey = routes[0]?.key;
  const initialPage = initialPageOf(data, firstKey);

  const failure = useLastingError({ data, error });
  const isFirstLoad = isLoading && !failure;
  const hasFailed = !isFirstLoad && !hasValidData;
  const failureText = failure ? String(failure) : 'Failed to load data';

  // biome-ignore lint/correctness/useExhaustiveDependencies: each failure starts the next attempt
  useEffect(() => {
    if (hasFailed && !isFetching && !isOffline) void refetch();
  }, [hasFailed, isFetching, isOffline, errorUpdatedAt, refetch]);

  useEffect(() => {
    if (firstKey && initialPage) seedTabData(queryClient, firstKey, initialPage);
  }, [firstKey, initialPage, queryClient]);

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
      ? { isOffline: isOffline || isNetworkFailure(failureText), text: failureText }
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
