import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { useLastingError } from '@/components/errors/useLastingError';
import { isAwaitingPage } from '@/components/scrolling/usePagedQuery';
import { logger } from '@/platform/diagnostics/logger';
import { useLocalDate } from '@/platform/lifecycle/clock';
import type { HomeTabPage } from '@/services/home/homeFormat';
import {
  cancelTabRefetch,
  homeTabDataQueryKey,
  outdateTabData,
  useTabDataQuery,
} from '@/services/home/tabDataQuery';
import { flattenSections } from './flattenSections';
import { GridPager, type PageLoadResult, SKIPPED } from './GridPager';
import { buildSections, countSectionItems, type Sections, stabilizeSections } from './tabSections';

interface TabFeedOptions {
  enabled?: boolean;
  isScrolled?: boolean;
  initialData?: HomeTabPage;
  /** The tab whose cached bots top up a continue-chat row. It is never fetched from here. */
  continueChatPrefillTabKey?: string;
}

type TabQuery = ReturnType<typeof useTabDataQuery>;

export type TabFeed = ReturnType<typeof useTabFlattenedData>;

/** One top tab as a list, and the ways to lengthen it. */
export function useTabFlattenedData(
  tabKey: string,
  { enabled = true, isScrolled, initialData, continueChatPrefillTabKey }: TabFeedOptions = {},
) {
  const queryClient = useQueryClient();
  const [grids] = useState(() => new GridPager(queryClient, tabKey));
  const query = useTabDataQuery(tabKey, { initialData, enabled, isScrolled });
  const { data, isPending, error, hasNextPage } = query;
  const { refetch: refetchTab, fetchNextPage: fetchTabPage } = query;
  useEffect(() => {
    if (isScrolled) cancelTabRefetch(queryClient, tabKey);
  }, [isScrolled, queryClient, tabKey]);
  useDailyRenewal(refetchTab, enabled && !isScrolled);
  const { data: fillFrom } = useTabDataQuery(continueChatPrefillTabKey ?? '', { enabled: false });

  const sections = useStableSections(data?.pages.length ? buildSections(data, fillFrom) : null);
  const contentItemCount = countSectionItems(sections);

  const fetchNextPage = async (): Promise<PageLoadResult> => {
    // The page would be asked for after the old ones, or end the refetch.
    if (queryClient.isFetching({ queryKey: homeTabDataQueryKey(tabKey) })) return SKIPPED;
    const { epoch } = grids;
    const result = await fetchTabPage();
    if (epoch !== grids.epoch) return SKIPPED;
    if (result.isError) return { status: 'failed', error: result.error };
    const count = result.data ? countSectionItems(buildSections(result.data, fillFrom)) : 0;
    return { status: 'success', netNewItems: Math.max(0, count - contentItemCount) };
  };

  const refetch = () => {
    logger.log(`[useTabFlattenedData] Refetching tab: ${tabKey}`);
    grids.reset();
    outdateTabData(queryClient, tabKey);
    return refetchTab();
  };

  return {
    sections,
    flattenedItems: flattenSections(sections),
    contentItemCount,
    isLoading: isPending,
    failure: useLastingError({ data, error }),
    hasNextPage,
    isFetchingNextPage: isAwaitingPage(query),
    refetch,
    fetchNextPage,
    handleGridLoadMore: grids.loadMore,
    isGridFetching: grids.isFetching,
    resetGridPagination: grids.reset,
  };
}

/** On each new date the tab is asked for anew, or later, when its reader is back at the top. */
function useDailyRenewal(refetch: TabQuery['refetch'], isAtTop: boolean): void {
  const today = useLocalDate();
  const renewedOnRef = useRef(today);
  useEffect(() => {
    if (!isAtTop || renewedOnRef.current === today) return;
    // Whoever scrolls on meanwhile ends the request.
    let isUndisturbed = true;
    void refetch({ cancelRefetch: false }).then(({ isError }) => {
      if (isUndisturbed && !isError) renewedOnRef.current = today;
    });
    return () => {
      isUndisturbed = false;
    };
  }, [isAtTop, refetch, today]);
}

/** While the cache holds nothing, the last sections stay. */
function useStableSections(next: Sections | null): Sections {
  const [last, setLast] = useState<Sections>(next ?? []);
  const sections = next ? stabilizeSections(last, next) : last;
  if (sections !== last) setLast(sections);
  return sections;
}
