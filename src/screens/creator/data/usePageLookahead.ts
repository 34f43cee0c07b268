/*
 * Decides when a paged list needs its next page, from how far the user has scrolled. Scroll
 * reports raise a page count in state; an effect compares it with the loaded pages and calls
 * fetchNextPage, and runs again as each page lands.
 */
import { useEffect, useState } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { CREATOR_BOTS_PAGE_SIZE } from '@/services/creator/creatorApi';

interface ListState {
  loadedPages: number;
  hasNextPage: boolean;
  isFetching: boolean;
  isError: boolean;
}

interface PageLookaheadOptions extends ListState {
  /** Names the list: under another name the user has seen only its first page. */
  resetKey: string;
  fetchNextPage: () => void;
}

const LOOKAHEAD_PAGES = 1;

/** Keeps one page more in a list than the furthest that the user has seen. */
export function usePageLookahead(options: PageLookaheadOptions) {
  const { resetKey, loadedPages, hasNextPage, isFetching, isError, fetchNextPage } = options;
  const latestRef = useLatest(options);
  const [demandedPages, setDemandedPages] = useState(1);
  const [demandedKey, setDemandedKey] = useState(resetKey);
  // Reset during render, so no effect sees the new list with the old demand. A demand of 5 carried
  // over would load six pages at once.
  if (demandedKey !== resetKey) {
    setDemandedKey(resetKey);
    setDemandedPages(1);
  }

  useEffect(() => {
    const list = { loadedPages, demandedPages, hasNextPage, isFetching, isError };
    if (shouldFetchLookaheadPage(list)) fetchNextPage();
  }, [loadedPages, demandedPages, hasNextPage, isFetching, isError, fetchNextPage]);

  const demand = (pages: number) => {
    const requested = Math.min(pages, latestRef.current.loadedPages);
    // Demand only grows within one list; scrolling back up does not lower it.
    setDemandedPages((current) => Math.max(current, requested));
  };

  return {
    onVisibleItemIndexChange: (index: number) =>
      demand(pagesVisibleThrough(index, CREATOR_BOTS_PAGE_SIZE)),
    onEndReached: () => demand(latestRef.current.loadedPages),
  };
}

function shouldFetchLookaheadPage(list: ListState & { demandedPages: number }): boolean {
  // The error check prevents a loop: the end of a failed fetch reruns the effect, which would ask
  // again straight away.
  if (!list.hasNextPage || list.isFetching || list.isError || list.loadedPages < 1) return false;
  return list.loadedPages < list.demandedPages + LOOKAHEAD_PAGES;
}

function pagesVisibleThrough(index: number, pageSize: number): number {
  // With 21 to a page, indexes 0 to 20 give 1 and 21 gives 2; a negative index also gives 1.
  return Math.max(1, Math.floor(index / pageSize) + 1);
}
