/*
 * Decides what is loaded when the reader nears the end of a tab and what a pull does. Grids that
 * still have pages are served first, together; the tab's next page comes after them. Each load
 * passes through a guard that counts what it really added, and the outcome goes back to
 * `useOwedPage`, which holds the `reachEnd` given to the list. A refresh, or a shrinking of the
 * content, resets the guard.
 */
import { onlineManager } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { useOwedPage } from '@/components/scrolling/useOwedPage';
import { logger } from '@/platform/diagnostics/logger';
import { type LoadOutcome, NOT_ASKED } from '@/services/api/loadOutcome';
import { emitToastEvent } from '@/services/appEvents';
import { GRID_TYPES, isSectionPaginating } from '../feed/flattenSections';
import type { PageLoadResult } from '../feed/GridPager';
import type { Sections } from '../feed/tabSections';
import { usePaginationRunawayGuard } from '../feed/usePaginationRunawayGuard';
import type { TabFeed } from '../feed/useTabFlattenedData';

const REFRESH_FAILED = "Couldn't refresh. Please try again.";

/**
 * The length test comes first because `every` is true for an empty list.
 */
export const isSingleGrid = (sections: Sections) =>
  sections.length === 1 && sections.every(({ type }) => GRID_TYPES.has(type));

/** What the end of a tab's list and a pull on it ask for: the grids' pages first, then the tab's. */
export function useScenePaging(tabKey: string, feed: TabFeed, isActive = true) {
  const { isExhausted, beginPagination, recordSuccessfulPage, reset } = usePaginationRunawayGuard();
  const { sections, contentItemCount, resetGridPagination, refetch } = feed;
  const feedRef = useLatest(feed);
  const lastItemCount = useRef(0);

  // Takes a function instead of promises, so that nothing is requested when the guard refuses. The
  // epoch goes back to the guard with the count of the same load.
  const loadGuarded = async (load: () => Promise<PageLoadResult>[]): Promise<LoadOutcome> => {
    const epoch = beginPagination();
    if (epoch === null) return NOT_ASKED;
    const results = await Promise.all(load());
    // One number per successful load. If two grids add 4 and 0, the list is [4, 0] and 4 is
    // recorded; a lone [0] is recorded as well, and that is how the guard learns of fruitless
    // pages.
    const added = results.flatMap((result) =>
      result.status === 'success' ? result.netNewItems : [],
    );
    if (added.length > 0)
      recordSuccessfulPage(
        added.reduce((sum, count) => sum + count),
        epoch,
      );
    // One failure decides the outcome even if other grids succeeded; their items are recorded
    // already.
    const failed = results.find((result) => result.status === 'failed');
    return failed ?? (added.length > 0 ? {} : NOT_ASKED);
  };

  const loadMore = async (): Promise<LoadOutcome> => {
    const tab = feedRef.current;
    const grids = tab.sections.filter(isSectionPaginating);
    // `loadMore` reads the feed through the ref, so a call that comes late sees the sections as
    // they are then.
    if (grids.length === 0) return loadGuarded(() => [tab.fetchNextPage()]);
    if (tab.isGridFetching()) return NOT_ASKED;
    return loadGuarded(() => grids.map(({ slug }) => tab.handleGridLoadMore(slug)));
  };

  // A lone grid pages by itself, so the tab's own next page is left out of account for it.
  const hasFurtherPages =
    sections.some(isSectionPaginating) || (feed.hasNextPage && !isSingleGrid(sections));
  const list = {
    rows: feed.flattenedItems.length,
    hasMore: hasFurtherPages && !isExhausted,
    load: loadMore,
  };
  const reachEnd = useOwedPage(list, isActive);

  // Fewer items than before, say 5 after 40, means the content was replaced, and earlier page
  // counts no longer fit it. Growth resets nothing. The count is stored after the comparison, or
  // there would be nothing to compare with.
  useEffect(() => {
    if (contentItemCount < lastItemCount.current) {
      reset();
      resetGridPagination();
    }
    lastItemCount.current = contentItemCount;
  }, [contentItemCount, reset, resetGridPagination]);

  const refresh = async () => {
    logger.log(`[TabScene] Refreshing ${tabKey}`);
    // Comes before the refetch, so that paging is open again even when the refetch fails.
    reset();
    const { isRefetchError } = await refetch();
    // Without a network the app says so already.
    if (isRefetchError && onlineManager.isOnline()) emitToastEvent({ message: REFRESH_FAILED });
  };

  return { isExhausted, reachEnd, refresh };
}
