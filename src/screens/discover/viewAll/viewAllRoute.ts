/*
 * Turns a home item into the route that its card opens, or null when no route bot can be made of
 * it. The result carries both name and params, so the caller can dispatch it as it is.
 */
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { asRouteBot } from '@/navigation/asRouteBot';
import type { CardRoute } from '@/navigation/routes';
import { SCREEN_SLUGS } from '@/services/analytics/events';
import { isChallengerBot } from '@/services/chat/botTypes';
import type { HomeItem } from '@/services/home/homeFormat';

/** A challenge that has begun goes on; every other card shows its profile first. */
export function viewAllRoute(
  item: HomeItem,
  sectionSlug: string,
  inChats: boolean,
): CardRoute | null {
  const bot = asRouteBot(item);
  if (!bot) return null;
  const { bot_type, challenge_status, images, video_url, video_thumbnail } = item;

  // Being in the chat list is enough for a challenger, even with a completed challenge.
  if (isChallengerBot(bot_type) && (inChats || challenge_status === 'active')) {
    const params = { bot, entry_point: SCREEN_SLUGS.VIEW_ALL };
    return { name: ROOT_STACK_SCREENS.MESSAGE, params };
  }
  // Null and empty strings add no key at all, but an empty images array is truthy and is passed
  // on.
  const params = {
    bot,
    source: sectionSlug,
    ...(images && { images }),
    ...(video_url && { video_url }),
    ...(video_thumbnail && { video_thumbnail }),
  };
  return { name: ROOT_STACK_SCREENS.BOT_PROFILE, params };
}
