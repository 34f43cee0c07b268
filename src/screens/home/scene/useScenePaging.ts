import { useEffect, useRef } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { logger } from '@/platform/diagnostics/logger';
import { GRID_TYPES, isSectionPaginating } from '../feed/flattenSections';
import type { PageLoadResult } from '../feed/GridPager';
import type { Sections } from '../feed/tabSections';
import { usePaginationRunawayGuard } from '../feed/usePaginationRunawayGuard';
import type { TabFeed } from '../feed/useTabFlattenedData';

const FAILED = { status: 'failed' } as const;

export const isSingleGrid = (sections: Sections) =>
  sections.length === 1 && sections.every(({ type }) => GRID_TYPES.has(type));

/** What the end of a tab's list and a pull on it ask for: the grids' pages first, then the tab's. */
export function useScenePaging(tabKey: string, feed: TabFeed) {
  const { isExhausted, emptyPages, beginPagination, recordSuccessfulPage, reset } =
    usePaginationRunawayGuard();
  const { contentItemCount, resetGridPagination, refetch } = feed;
  const feedRef = useLatest(feed);
  const isTabPageInFlight = useRef(false);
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
    if (grids.length > 0) {
      if (tab.isGridFetching()) return;
      return loadGuarded(() => grids.map(({ slug }) => tab.handleGridLoadMore(slug)));
    }
    const isBusy = isTabPageInFlight.current || tab.isFetchingNextPage;
    if (isSingleGrid(tab.sections) || isBusy || tab.isError || !tab.hasNextPage) return;
    isTabPageInFlight.current = true;
    await loadGuarded(() => [tab.fetchNextPage()]);
    isTabPageInFlight.current = false;
  };

  // A page that adds nothing leaves the list as it is, which then does not report its end again.
  const loadMoreRef = useLatest(loadMore);
  useEffect(() => {
    if (emptyPages > 0) void loadMoreRef.current();
  }, [emptyPages, loadMoreRef]);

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
    refetch();
  };

  return { isExhausted, loadMore, refresh };
}
