/*
 * Loads a creator's stories page by page and joins them into one list without duplicates. Scroll
 * reports go to the lookahead, whose effect calls fetchNextPage; usePagedQuery and retry use that
 * same function, so its guard holds for all three. The latest query state is read through a ref at
 * call time, because a callback may come from an earlier render.
 */
import { keepPreviousData, useInfiniteQuery, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { usePagedQuery } from '@/components/scrolling/usePagedQuery';
import { NOT_ASKED } from '@/services/api/loadOutcome';
import type { CreatorBotFilters } from '@/services/creator/creatorApi';
import { creatorKeys } from '@/services/creator/creatorKeys';
import { type CreatorBotPage, fetchCreatorBotPage, uniqueItemsOf } from './creatorBotPages';
import { usePageLookahead } from './usePageLookahead';

export interface CreatorPagination {
  onEndReached(): void;
  /** Takes the index of the furthest story that shows. */
  onVisibleItemIndexChange(index: number): void;
  isFetchingNextPage: boolean;
  /** One that the list lacks could not be loaded: the next, or all of them. */
  isPageError: boolean;
  retry(): void;
}

/**
 * One shared array, so that the list of items keeps its identity while there is no data.
 */
const NO_PAGES: readonly CreatorBotPage[] = [];

/** A creator's stories, growing ahead of the scroll. Other filters show the old list until theirs is in. */
export function useCreatorBotsInfiniteQuery({ uuid, status, sort }: CreatorBotFilters) {
  const queryClient = useQueryClient();
  const queryKey = creatorKeys.bots(uuid, status, sort);
  const resetKey = `${uuid}|${status ?? ''}|${sort ?? ''}`;

  const list = useInfiniteQuery({
    queryKey,
    queryFn: (context) => fetchCreatorBotPage(queryClient, { uuid, status, sort }, context),
    initialPageParam: 1,
    getNextPageParam: (lastPage) => lastPage.nextPage,
    enabled: uuid !== '',
    staleTime: 0,
    refetchOnMount: 'always',
    gcTime: 300_000,
    placeholderData: keepPreviousData,
  });
  const { data, hasNextPage, isFetching, isError, isPlaceholderData } = list;
  const pages = data?.pages ?? NO_PAGES;
  const items = useUniqueItems(pages);

  const latestRef = useLatest({ list, queryKey, resetKey });
  // Holds the key of the list being extended, not a flag: a request for the old filters does not
  // block the new ones, and on ending it frees the key only if that is still its own.
  const runningKeyRef = useRef<string | null>(null);
  const fetchNextPage = async () => {
    const latest = latestRef.current;
    // Asked of the client, not of the last render, so a fetch begun since then counts too. A
    // paused fetch is not idle either.
    const isIdle = queryClient.getQueryState(latest.queryKey)?.fetchStatus === 'idle';
    if (runningKeyRef.current === latest.resetKey || !latest.list.hasNextPage || !isIdle)
      return NOT_ASKED;
    runningKeyRef.current = latest.resetKey;
    const outcome = await latest.list.fetchNextPage({ cancelRefetch: false });
    if (runningKeyRef.current === latest.resetKey) runningKeyRef.current = null;
    return outcome;
  };
  const { failure, reachEnd } = usePagedQuery({ ...list, fetchNextPage }, items.length);

  // While the pages of other filters stand in, loadedPages is 0, so they neither trigger a fetch
  // nor let a scroll raise the demand.
  const lookahead = usePageLookahead({
    resetKey,
    loadedPages: isPlaceholderData ? 0 : pages.length,
    hasNextPage,
    isFetching,
    isError,
    fetchNextPage,
  });
  const pagination: CreatorPagination = {
    onVisibleItemIndexChange: lookahead.onVisibleItemIndexChange,
    // The lookahead alone would not ask again after a failed page; reachEnd does. When both ask,
    // the guard in fetchNextPage lets one through.
    onEndReached: () => {
      lookahead.onEndReached();
      reachEnd();
    },
    isFetchingNextPage: list.isFetchingNextPage,
    isPageError: list.isFetchNextPageError || failure !== null,
    retry: () => void (failure ? list.refetch() : fetchNextPage()),
  };

  // Stays false before any page has loaded, so an empty list that is still loading is not taken
  // for a creator without stories.
  const isEmptyFirstPage = pages[0]?.currentPage === 1 && items.length === 0;
  return { items, isEmptyFirstPage, isLoading: list.isLoading, pagination };
}

/** The same list for as long as the pages are the same. */
function useUniqueItems(pages: readonly CreatorBotPage[]) {
  'use memo';
  return uniqueItemsOf(pages);
}
