/*
 * Shows a home section as a two-column grid that loads further pages as its end nears. The route
 * brings the first items, the section query adds pages to them, and usePagedQuery tells the view
 * of failure and loading. A press is logged and tracked first, then turned into a route by
 * viewAllRoute and dispatched.
 */
import { CommonActions } from '@react-navigation/native';
import { StatusBar, StyleSheet, View } from 'react-native';
import { CardGrid } from '@/components/cards/CardGrid';
import { LoadFailure } from '@/components/errors/LoadFailure';
import { Header } from '@/components/header/ScreenHeader';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { usePagedQuery } from '@/components/scrolling/usePagedQuery';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { messageNavGuard } from '@/navigation/messageNavGuard';
import type { ScreenProps } from '@/navigation/routes';
import { useScreenBack } from '@/navigation/useScreenBack';
import { logger } from '@/platform/diagnostics/logger';
import { S, V } from '@/platform/display/scaling';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS, SCREEN_SLUGS } from '@/services/analytics/events';
import { hasChatWith } from '@/services/chat/chatListStore';
import type { HomeItem } from '@/services/home/homeFormat';
import { useSectionItemsQuery } from '@/services/home/sectionItemsQuery';
import { globalStyles } from '@/theme/globalStyles';
import { spacing } from '@/theme/theme';
import { viewAllRoute } from './viewAllRoute';

const CELL_SIDE = S(6);

/** Every item of one home section. */
export function ViewAllScreen({ route, navigation }: ScreenProps<'ViewAll'>) {
  const { sectionSlug, sectionLabel, initialData, hasMore } = route.params;
  const goBack = useScreenBack();
  // Takes off the list's padding on both sides and the two sides of each of the two cells, then
  // halves the rest. With a column of 390, a padding of 16 and a cell side of 6, that is (390 - 32
  // - 24) / 2 = 167. It has to change together with the paddings in the styles below.
  const cardWidth = (useColumnWidth() - 2 * spacing.md - 4 * CELL_SIDE) / 2;
  const section = useSectionItemsQuery(sectionSlug, { initialData, hasMore });
  // The pages are joined in their order; without data the list is empty.
  const items = section.data?.pages.flatMap((page) => page.items) ?? [];
  const fetchNextPage: typeof section.fetchNextPage = (options) => {
    logger.log(`[ViewAllScreen] End reached, fetching next page for ${sectionSlug}`);
    return section.fetchNextPage(options);
  };
  // The logging version stands after the spread, so it replaces the query's own fetchNextPage.
  const { failure, isLoadingMore, reachEnd } = usePagedQuery(
    { ...section, fetchNextPage },
    items.length,
  );

  const open = (item: HomeItem) => {
    logger.log('[ViewAllScreen] Item pressed:', item.name);
    trackEvent(ANALYTICS_EVENTS.BOT_ITEM_CLICKED, {
      bot_id: item.id,
      screen_slug: SCREEN_SLUGS.VIEW_ALL,
      section_slug: sectionSlug,
    });
    const target = viewAllRoute(item, sectionSlug, hasChatWith(item.slug));
    // The guard is asked only for the chat, as the && stops before it for a profile. A press that
    // ends here has already been tracked.
    if (!target || (target.name === ROOT_STACK_SCREENS.MESSAGE && !messageNavGuard())) return;
    navigation.dispatch(CommonActions.navigate(target.name, target.params));
  };

  return (
    <View style={globalStyles.container}>
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <Header leftIcon="arrow-left" title={sectionLabel} showBorder={false} onLeftPress={goBack} />
      {failure ? (
        <LoadFailure onRetry={() => section.refetch()} />
      ) : (
        <CardGrid
          key={sectionSlug}
          testID="view_all_grid"
          items={items}
          cardWidth={cardWidth}
          cellStyle={styles.cell}
          contentContainerStyle={styles.content}
          isLoadingMore={isLoadingMore}
          onEndReached={reachEnd}
          onEndReachedThreshold={0.3}
          onItemPress={open}
        />
      )}
    </View>
  );
}

/**
 * CELL_SIDE is used here and in cardWidth, so that the cards fill their cells exactly.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.md, paddingTop: V(4), paddingBottom: V(24) },
  cell: { flex: 1, paddingHorizontal: CELL_SIDE, paddingBottom: V(16) },
});
