/*
 * Lists the first places of one ranking as numbered cards, the number being the position in the
 * list and not a field of the item. The pagination hook supplies the items, and a failure replaces
 * the list with a retry view. A press goes to the caller's handler if there is one; otherwise it
 * is tracked and opens the chat with the bot.
 */
import { useNavigation } from '@react-navigation/native';
import { LoadFailure } from '@/components/errors/LoadFailure';
import { CHAT_STACK_SCREENS } from '@/config/routeNames';
import { asRouteBot } from '@/navigation/asRouteBot';
import { messageNavGuard } from '@/navigation/messageNavGuard';
import type { RootNavigation } from '@/navigation/routes';
import { VerticalCard } from '@/screens/home/cards/VerticalCard';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS, SCREEN_SLUGS } from '@/services/analytics/events';
import { useChatListStore } from '@/services/chat/chatListStore';
import type { HomeItem } from '@/services/home/homeFormat';
import { spacing } from '@/theme/theme';
import { LoadingFooter } from '../LoadingFooter';
import { UprightList } from '../UprightList';
import { useHomeSectionPagination } from '../useHomeSectionPagination';
import type { ItemPress, OffsetMap } from '../widgetProps';

interface RankingTabSceneProps {
  /** Without one the list is empty. */
  slug?: string;
  /** Without it a press opens the chat. */
  onItemPress?: ItemPress;
  offsetMap?: OffsetMap;
  bottomInset?: number;
  isActive?: boolean;
}

/**
 * Used as the page size. Only page 1 is requested and no end-reached handler is passed to the
 * list, so it does not grow past that page.
 */
const PLACES = 10;

const keyOf = (item: HomeItem, index: number) => `${item.id}-${index}`;

/** The first ten of one ranking. */
export function RankingTabScene({
  slug = '',
  onItemPress,
  offsetMap,
  bottomInset = 0,
  isActive,
}: RankingTabSceneProps) {
  const navigation = useNavigation<RootNavigation>();
  // The fourth argument is false for an empty slug, which is also what a missing slug defaults to.
  const ranking = useHomeSectionPagination(slug, 1, PLACES, slug !== '', undefined, isActive);
  const { items, isLoading, failure, refetch } = ranking;
  // The fallback closes over the slug so that the tracked event can name the ranking the press
  // came from.
  const onPress = onItemPress ?? ((item: HomeItem) => openChat(navigation, item, slug));

  if (failure) return <LoadFailure onRetry={() => refetch()} />;
  return (
    <UprightList
      slug={slug}
      offsetMap={offsetMap}
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <VerticalCard item={item} itemNumber={index + 1} onPress={onPress} />
      )}
      ListFooterComponent={isLoading ? LoadingFooter : null}
      contentContainerStyle={{ paddingTop: spacing.xs, paddingBottom: bottomInset }}
    />
  );
}

/**
 * The event is sent before any check, so a press is counted even when no chat opens.
 */
function openChat(navigation: RootNavigation, item: HomeItem, rankingSlug: string): void {
  trackEvent(ANALYTICS_EVENTS.BOT_ITEM_CLICKED, {
    bot_id: item.id,
    screen_slug: SCREEN_SLUGS.HOME,
    top_tab_slug: rankingSlug,
  });
  // Reading the store through `getState` at the moment of the press avoids a subscription, so the
  // list does not render again whenever the chats change.
  const isKnown = useChatListStore.getState().chatList.some(({ slug }) => slug === item.slug);
  const bot = asRouteBot(item);
  // The bot is checked first, so the guard is not called for an item that gives no route bot.
  if (!bot || !messageNavGuard()) return;
  // Spreading false adds nothing, so `showKaraoke` is present only if the bot is not yet in the
  // chat list and its flag is exactly true.
  navigation.navigate(CHAT_STACK_SCREENS.MESSAGE, {
    bot,
    entry_point: 'home',
    ...(!isKnown && item.show_audio_flow === true && { showKaraoke: true }),
  });
}
