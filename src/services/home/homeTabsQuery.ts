/*
 * Caches the home feed's tabs document for 300 seconds under one fixed key, so whoever uses these
 * options, the hook included, shares a single entry.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import { homeApiService } from './homeApiService';

const KEPT_FOR_MS = 300_000;

export const homeTabsQueryKey = () => ['home', 'tabs'] as const;

export const homeTabsQueryOptions = () =>
  queryOptions({
    queryKey: homeTabsQueryKey(),
    queryFn: homeApiService.getHomeTabs,
    staleTime: KEPT_FOR_MS,
    gcTime: KEPT_FOR_MS,
    refetchOnWindowFocus: false,
    refetchOnReconnect: true,
  });

export const useHomeTabsQuery = () => useQuery(homeTabsQueryOptions());
