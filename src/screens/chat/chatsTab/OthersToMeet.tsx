/*
 * Suggests characters below a short chat list. It takes the first suitable section of the home
 * suggestions, drops those already among the chats, and opens a profile when a card is pressed.
 */
import { useNavigation } from '@react-navigation/native';
import { RecommendedSection } from '@/components/cards/RecommendedSection';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { asRouteBot } from '@/navigation/asRouteBot';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS, SCREEN_SLUGS } from '@/services/analytics/events';
import type { ChatListItem } from '@/services/chat/chatListItems';
import type { HomeItem } from '@/services/home/homeFormat';
import { itemsOf, recordsIn } from '@/services/home/sentSections';
import { type SuggestedSection, useSuggestionsQuery } from '@/services/home/suggestionsQuery';
import { optionalText } from '@/values/text';

const MAX_CARDS = 4;

/** Fills the room that a few chats leave with characters whom the user has not talked to. */
export function OthersToMeet({ chats }: { chats: readonly ChatListItem[] }) {
  const navigation = useNavigation();
  const { data } = useSuggestionsQuery();
  const section = recordsIn<SuggestedSection>(data?.sections).find(
    ({ type }) => type !== 'marquee',
  );
  // Nothing is drawn before the suggestions have arrived, or when they hold nothing but marquee
  // sections.
  if (!section) return null;

  const known = new Set(chats.map(({ slug }) => slug));
  // Known characters go before the cut to MAX_CARDS. Of six items with the first two known, the
  // other four are shown, where cutting first would leave two.
  const others = itemsOf(section).filter(({ slug }) => slug && !known.has(slug));
  const open = (item: HomeItem) => {
    const bot = asRouteBot(item);
    // An item that gives no route bot is neither tracked nor opened.
    if (!bot) return;
    trackEvent(ANALYTICS_EVENTS.BOT_ITEM_CLICKED, {
      bot_id: bot.id,
      screen_slug: SCREEN_SLUGS.CHATLIST,
    });
    navigation.navigate(ROOT_STACK_SCREENS.BOT_PROFILE, { bot, source: SCREEN_SLUGS.CHATLIST });
  };

  return (
    <RecommendedSection
      label={optionalText(section.label)}
      items={others.slice(0, MAX_CARDS)}
      cardAspectRatio={section.card_aspect_ratio}
      onItemPress={open}
    />
  );
}
