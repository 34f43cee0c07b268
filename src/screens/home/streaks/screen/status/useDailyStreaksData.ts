import { useFocusEffect } from '@react-navigation/native';
import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { onNewLocalDate } from '@/platform/lifecycle/clock';
import {
  cancelStatusFetch,
  dailyStreakKeys,
  statusStateOf,
  trimStatusToFirstPage,
} from './statusCache';
import { claimableIndexOf, mergeTimeline } from './timelineItems';
import { useStreakStatusQuery } from './useStreakStatusQuery';

/** The streak's status. Whenever the screen comes into view, or a day ends, it starts from page 1. */
export function useDailyStreaksData({ onFocus }: { onFocus?: () => void } = {}) {
  const queryClient = useQueryClient();
  const {
    data,
    isPending,
    isError,
    isFetching,
    isFetchingNextPage,
    isFetchNextPageError,
    hasNextPage,
    fetchNextPage,
    refetch,
  } = useStreakStatusQuery();
  const onFocusRef = useLatest(onFocus);
  const isLoadingMoreRef = useRef(false);

  useFocusEffect(() => {
    const begin = () => {
      onFocusRef.current?.();
      return reloadFirstPage(queryClient);
    };
    let callOff = begin();
    const stopWatching = onNewLocalDate(() => {
      callOff?.();
      callOff = begin();
    });
    return () => {
      stopWatching();
      callOff?.();
    };
  });

  /** Whether a load began. It asks the cache, since the last render may be behind. */
  const loadMore = (): boolean => {
    const status = statusStateOf(queryClient);
    const canLoad = status?.fetchStatus === 'idle' && status.data?.pages.at(-1)?.hasMore;
    if (isLoadingMoreRef.current || !canLoad) return false;
    isLoadingMoreRef.current = true;
    void fetchNextPage({ cancelRefetch: false }).finally(() => {
      isLoadingMoreRef.current = false;
    });
    return true;
  };

  const items = useTimelineItems(data?.pages);
  const first = data?.pages[0];
  return {
    isLoading: isPending,
    isError: isError && !data,
    isIneligible: first?.eligible === false,
    headerLabel: first?.headerLabel ?? null,
    summary: first?.summary ?? null,
    items,
    claimableIndex: claimableIndexOf(items),
    isFetching,
    isFetchingNextPage,
    hasNextPage,
    isNextPageError: isFetchNextPageError,
    loadMore,
    refetch,
  };
}

/** A hook of its own, so that nothing but the pages decides when they are merged again. */
function useTimelineItems(pages: Parameters<typeof mergeTimeline>[0] | undefined) {
  'use memo';
  return mergeTimeline(pages ?? []);
}

/** Returns the way to call it off. A first load that is under way is left alone. */
function reloadFirstPage(queryClient: QueryClient): (() => void) | undefined {
  const status = statusStateOf(queryClient);
  if (!status?.data && status?.status !== 'error') return undefined;

  let isWanted = true;
  void cancelStatusFetch(queryClient).then(() => {
    if (!isWanted) return;
    queryClient.removeQueries({ queryKey: dailyStreakKeys.statusPages() });
    trimStatusToFirstPage(queryClient);
    void queryClient.refetchQueries({ queryKey: dailyStreakKeys.status(), exact: true });
  });
  return () => {
    isWanted = false;
  };
}
