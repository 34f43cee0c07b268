/*
 * Feeds a section's list from one infinite query and flattens its pages into items. A seed becomes
 * the query's first page when paging starts at 1, so the list can show before anything is asked
 * for. Loading further pages is left to usePagedQuery, which gets the query, the item count and
 * whether the list shows; handleEndReached passes the list's signal on to it and logs how things
 * stood.
 */
import { useInfiniteQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { usePagedQuery } from '@/components/scrolling/usePagedQuery';
import { apiLogger, logger } from '@/platform/diagnostics/logger';
import { Timer } from '@/platform/lifecycle/Timer';
import { retryUpTo } from '@/services/api/retryUpTo';
import { homeApiService } from '@/services/home/homeApiService';
import type { HomeItem, SectionItemsPage } from '@/services/home/homeFormat';
import { HOME_CACHE_TIMES } from '@/services/home/homeQueryRules';

/** The first page, where the section has brought it along. */
interface Seed {
  items: readonly HomeItem[];
  hasMore: boolean;
}

const LOG = '[useHomeSectionPagination]';
const RE_ENTRY_MS = 100;

/** Loads a section's items page by page. One that does not show waits with what it was not given. */
export function useHomeSectionPagination(
  sectionSlug: string,
  initialPageParam = 1,
  pageSize = 20,
  enabled = true,
  initial?: Seed,
  isShown = true,
) {
  const query = useInfiniteQuery({
    queryKey: ['home-section-pagination', sectionSlug],
    queryFn: ({ pageParam }) =>
      homeApiService.getSectionItems(sectionSlug, { page: pageParam, pageSize }),
    initialPageParam,
    initialData: initialPageParam === 1 ? seedPages(initial, pageSize) : undefined,
    // Counts on from the first page asked for: started at 2 with one page loaded, 1 + 2 gives page
    // 3. Undefined is the query's sign for the end and makes hasNextPage false.
    getNextPageParam: (last, pages) =>
      last.has_more ? pages.length + initialPageParam : undefined,
    enabled: enabled || initial?.hasMore === true,
    retry: retryUpTo(2),
    refetchOnWindowFocus: false,
    refetchOnReconnect: true,
    ...HOME_CACHE_TIMES,
  });
  const { data, isFetching, isFetchingNextPage, hasNextPage, refetch } = query;
  const items = data?.pages.flatMap((page) => page.items) ?? [];
  const { failure, isLoadingMore, reachEnd } = usePagedQuery(query, items.length, isShown);
  // The lazy initial state keeps one timer across renders; it is stopped on unmount.
  const [reEntry] = useState(() => new Timer());
  useEffect(() => () => reEntry.stop(), [reEntry]);

  const handleEndReached = () => {
    const isHandlingEndReach = reEntry.isRunning;
    logger.info(`${LOG} handleEndReached`, {
      isHandlingEndReach,
      isFetchingNextPage,
      hasNextPage,
      sectionSlug,
    });
    // Runs on every call, ahead of the checks below, which choose the log line and whether the 100
    // ms window starts.
    reachEnd();
    if (isHandlingEndReach) return apiLogger.log(`${LOG} Already handling end reach`);
    if (isFetchingNextPage) return apiLogger.log(`${LOG} Already loading more`);
    if (!hasNextPage) return apiLogger.log(`${LOG} No more items to load`);
    apiLogger.log(`${LOG} Fetching next page for ${sectionSlug}`);
    reEntry.start(RE_ENTRY_MS, () => {});
  };

  return { items, isLoading: isFetching, isLoadingMore, failure, refetch, handleEndReached };
}

function seedPages(seed: Seed | undefined, pageSize: number) {
  // An empty seed counts as none. Given as initial data, it would pass for a loaded first page.
  if (!seed?.items.length) return undefined;
  const first: SectionItemsPage = {
    items: seed.items,
    has_more: seed.hasMore,
    page: 1,
    page_size: pageSize,
  };
  return { pages: [first], pageParams: [1] };
}
