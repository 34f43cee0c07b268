/*
 * Shows the answer to one query as a grid of cards that loads further pages as its end is reached.
 * A failure gives a retry, and an empty answer falls back to the suggested sections under a
 * notice. `useViewedEvent` runs before any of these returns, so empty answers are reported as
 * well.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardGrid } from '@/components/cards/CardGrid';
import { columnStyles, useCardWidth } from '@/components/cards/cardColumns';
import { usePagedQuery } from '@/components/scrolling/usePagedQuery';
import { announce } from '@/platform/feedback/announce';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { itemsOf } from '@/services/home/sentSections';
import { spacing } from '@/theme/theme';
import { useSearchWithQueryQuery } from '../searchQueries';
import { DefaultSearchView, type DefaultSearchViewProps } from './DefaultSearchView';
import { SearchFailure, SearchNotice } from './SearchNotice';
import { SearchQuerySkeletonLoader } from './searchSkeletons';

interface SearchQueryResultsViewProps extends DefaultSearchViewProps {
  /** Trimmed, and not empty. */
  query: string;
}

export function SearchQueryResultsView({ query, ...list }: SearchQueryResultsViewProps) {
  // Read from `list` without being removed from it, so the fallback view still receives both.
  const { onItemPress, bottomInset = 0 } = list;
  const search = useSearchWithQueryQuery(query);
  const { data, isLoading, refetch } = search;
  const cardWidth = useCardWidth();
  // The pages are flattened into one list, so the index, and with it the rank, runs on across
  // pages.
  const items = data?.pages.flatMap(itemsOf) ?? [];
  const { failure, isLoadingMore, reachEnd } = usePagedQuery(search, items.length);
  // Until there is data the keyword is null, so neither a pending search nor one that failed
  // without data is reported.
  useViewedEvent(data ? query : null, items.length === 0);

  // Tested before the empty case, since a failed search also has no items and would otherwise
  // claim that nothing was found.
  if (failure) return <SearchFailure onRetry={() => refetch()} />;
  if (!isLoading && items.length === 0) {
    const notice = <SearchNotice isLeadIn text={`No results found for "${query}"`} />;
    return <DefaultSearchView {...list} notice={notice} />;
  }

  return (
    <>
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <SearchQuerySkeletonLoader numberOfRows={3} />
        </View>
      )}
      {/* Measured while it waits for the answer, which then has only its cards to draw. */}
      <CardGrid
        testID={isLoading ? undefined : 'search_results'}
        items={items}
        cardWidth={cardWidth}
        aspectRatio={data?.pages[0]?.card_aspect_ratio}
        cellStyle={columnStyles.cell}
        contentContainerStyle={{
          ...columnStyles.grid,
          paddingTop: spacing.sm,
          paddingBottom: spacing.lg + bottomInset,
        }}
        isLoadingMore={isLoadingMore}
        onEndReached={reachEnd}
        onEndReachedThreshold={0.5}
        onItemPress={(item, index) => onItemPress(item, index + 1)}
      />
    </>
  );
}

/** Tells of each answer once. The keyword is null while none is shown. */
function useViewedEvent(keyword: string | null, empty: boolean): void {
  // The last keyword reported by this mounted view. It stops a repeat when `empty` changes later
  // for the same text; a remount starts afresh, so returning to a text reports it again.
  const reported = useRef<string>(null);
  useEffect(() => {
    if (keyword === null || keyword === reported.current) return;
    reported.current = keyword;
    // Only answers with results are announced here. An empty one brings its own notice, which has
    // the status role.
    if (!empty) announce(`Results for "${keyword}"`);
    trackEvent(ANALYTICS_EVENTS.SEARCH_RESULT_SCREEN_VIEWED, { empty, keyword });
  }, [keyword, empty]);
}
