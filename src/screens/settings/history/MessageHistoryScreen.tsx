/*
 * Lists the days with messages, page after page, and closes with a card for the earliest loaded
 * one when no page is left. One query feeds both the title and the list. Its pages are joined into
 * one array, and the paging helper gets the query and the array's length and answers with the
 * failure, the loading state and the handler for the list's end.
 */
import { FlashList } from '@shopify/flash-list';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/errors/LoadFailure';
import { WaitingBubble } from '@/components/icons/WaitingBubble';
import { useDrawDistance } from '@/components/scrolling/useDrawDistance';
import { usePagedQuery } from '@/components/scrolling/usePagedQuery';
import { MessageHistoryListSkeleton } from '@/components/skeletons/MessageHistorySkeletons';
import { SettingsPage } from '@/screens/settings/SettingsPage';
import { spacing, theme } from '@/theme/theme';
import { EmptyNotice } from './EmptyNotice';
import { FirstDay } from './FirstDay';
import type { HistoryDay } from './historyFormat';
import { useMessageHistoryList } from './historyQueries';
import { DayCard } from './historyRows';

export function MessageHistoryScreen() {
  const history = useMessageHistoryList();
  // Taken from the first page only. The built-in title shows until that page is there, and also if
  // its own title is missing or empty.
  const title = history.data?.pages[0]?.ui_text?.screen_title || 'Message History';
  return (
    <SettingsPage title={title}>
      <Days history={history} />
    </SettingsPage>
  );
}

/**
 * Gets the query from the screen instead of calling the hook again, so title and list draw on the
 * same result.
 */
function Days({ history }: { history: ReturnType<typeof useMessageHistoryList> }) {
  const { data, isLoading, refetch } = history;
  const days = data?.pages.flatMap(({ items }) => items) ?? [];
  const drawDistance = useDrawDistance();
  const { failure, isLoadingMore, reachEnd } = usePagedQuery(history, days.length);

  if (failure) {
    return <LoadFailure message="Failed to load message history" onRetry={() => refetch()} />;
  }
  // Has to come before the check for an empty list: there are no days yet during the first load,
  // and the page would claim that there is no history.
  if (isLoading) return <MessageHistoryListSkeleton />;
  // This is merely the last day loaded so far. The footer shows it as the beginning only once
  // `hasNextPage` is false.
  const firstDay = days.at(-1);
  if (!firstDay) {
    return (
      <View style={styles.empty}>
        <WaitingBubble />
        <EmptyNotice message="No message history yet" />
      </View>
    );
  }
  return (
    <FlashList
      testID="history_days"
      data={days}
      keyExtractor={dateOf}
      renderItem={renderDay}
      onEndReached={reachEnd}
      onEndReachedThreshold={0.3}
      drawDistance={drawDistance}
      ListFooterComponent={
        <>
          {isLoadingMore && <NextPageIndicator />}
          {!history.hasNextPage && <FirstDay day={firstDay} />}
        </>
      }
      maintainVisibleContentPosition={SHOWS_NEW_DAYS}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    />
  );
}

/** The list would otherwise keep a day that arrives at its top out of sight. */
const SHOWS_NEW_DAYS = { disabled: true };

/**
 * The date is the key, so it must not occur twice in the list. Both functions stand outside the
 * component to stay the same from one render to the next.
 */
const dateOf = ({ date }: HistoryDay) => date;
const renderDay = ({ item }: { item: HistoryDay }) => <DayCard day={item} />;

function NextPageIndicator() {
  return (
    <ActivityIndicator
      accessibilityLabel="Loading"
      size="small"
      color={theme.colors.primary}
      style={styles.footer}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.md },
  empty: { alignItems: 'center', paddingTop: spacing.xxxl },
  footer: { paddingVertical: spacing.md },
});
