import { useEffect, useRef } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { useOwedPage } from '@/components/scrolling/useOwedPage';
import { logger } from '@/platform/diagnostics/logger';
import { ApiError } from '@/services/api/ApiError';
import { GRID_TYPES, isSectionPaginating } from '../feed/flattenSections';
import type { PageLoadResult } from '../feed/GridPager';
import type { Sections } from '../feed/tabSections';
import { usePaginationRunawayGuard } from '../feed/usePaginationRunawayGuard';
import type { TabFeed } from '../feed/useTabFlattenedData';

const FAILED = { status: 'failed' } as const;

export const isSingleGrid = (sections: Sections) =>
  sections.length === 1 && sections.every(({ type }) => GRID_TYPES.has(type));

/**
 * What the end of a tab's list and a pull on it ask for: the grids' pages first, then the tab's. A
 * tab that could not be loaded is asked for until it comes.
 */
export function useScenePaging(tabKey: string, feed: TabFeed, isActive = true) {
  const { isExhausted, beginPagination, recordSuccessfulPage, reset } = usePaginationRunawayGuard();
  const { sections, failure, contentItemCount, resetGridPagination, refetch } = feed;
  const feedRef = useLatest(feed);
  const lastItemCount = useRef(0);

  const loadGuarded = async (load: () => Promise<PageLoadResult>[]) => {
    const epoch = beginPagination();
    if (epoch === null) return;
    const results = await Promise.all(load().map((page) => page.catch(() => FAILED)));
    const added = results.flatMap((result) =>
      result.status === 'success' ? result.netNewItems : [],
    );
    if (added.length > 0)
      recordSuccessfulPage(
        added.reduce((sum, count) => sum + count),
        epoch,
      );
  };

  const loadMore = async () => {
    const tab = feedRef.current;
    const grids = tab.sections.filter(isSectionPaginating);
    if (tab.failure) await tab.refetch();
    else if (grids.length === 0) await loadGuarded(() => [tab.fetchNextPage()]);
    else if (!tab.isGridFetching())
      await loadGuarded(() => grids.map(({ slug }) => tab.handleGridLoadMore(slug)));
  };

  const hasFurtherPages =
    sections.some(isSectionPaginating) || (feed.hasNextPage && !isSingleGrid(sections));
  const list = {
    rows: feed.flattenedItems.length,
    hasMore: failure ? !ApiError.isRefusal(failure) : hasFurtherPages && !isExhausted,
    load: loadMore,
  };
  const reachEnd = useOwedPage(list, isActive);

  useEffect(() => {
    if (contentItemCount < lastItemCount.current) {
      reset();
      resetGridPagination();
    }
    lastItemCount.current = contentItemCount;
  }, [contentItemCount, reset, resetGridPagination]);

  const refresh = () => {
    logger.log(`[TabScene] Refreshing ${tabKey}`);
    reset();
    void refetch();
  };

  return { isExhausted, reachEnd, refresh };
}
