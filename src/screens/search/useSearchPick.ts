/*
 * Turns a tap on a search result into navigation. The tap is logged and tracked first, then a
 * route is picked from the item and from whether a chat with it already exists. A chat route goes
 * to the host's `openChat` if one was given, else through the debounced `navigate`. Other routes
 * take the place of an overlay when the stack holds one.
 */
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import type { MessageParams } from '@/navigation/routes';
import { useDebouncedNavigation } from '@/navigation/useDebouncedNavigation';
import { logger } from '@/platform/diagnostics/logger';
import { keyboard } from '@/platform/input/keyboard';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { hasChatWith } from '@/services/chat/chatListStore';
import type { HomeItem } from '@/services/home/homeFormat';
import { inPlaceOfOverlay, isOverlayRoute, pickRoute } from './searchRoutes';

/** What a tap on a result does. With `openChat` the host opens chats itself. */
export function useSearchPick(keyword: string, openChat?: (params: MessageParams) => void) {
  const { navigation, navigate } = useDebouncedNavigation();

  return (item: HomeItem, rank: number) => {
    logger.log('[SearchExperience] Search item pressed:', item.name, 'rank:', rank);
    trackEvent(ANALYTICS_EVENTS.SEARCH_BOT_ITEM_CLICKED, {
      keyword,
      rank,
      bot_id: Number(item.id),
    });
    const route = pickRoute(item, hasChatWith(item.slug));
    // A result without a route has been tracked as a click by now, but the keyboard stays up.
    if (!route) return;
    void keyboard.dismiss();

    if (route.name === ROOT_STACK_SCREENS.MESSAGE) {
      if (openChat) openChat(route.params);
      else navigate(route.name, route.params);
      return;
    }
    const state = navigation.getState();
    if (state.routes.some(isOverlayRoute)) navigation.dispatch(inPlaceOfOverlay(state, route));
    else navigation.navigate(route.name, route.params);
  };
}
