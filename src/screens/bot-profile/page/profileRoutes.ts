/*
 * Builds what the bot profile hands to navigation. One function lays the loaded reply over the bot
 * that the screen was opened with; the other turns a similar bot into a route to its profile or
 * its chat. Both only return values and leave the navigating to their caller.
 */
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import type { CardRoute, RouteBot } from '@/navigation/routes';
import { SCREEN_SLUGS } from '@/services/analytics/events';
import type { SimilarBot } from '../data/botProfileViewModel';
import type { AvailableBotProfileWire } from '../data/botProfileWire';

const { BOT_PROFILE, MESSAGE } = ROOT_STACK_SCREENS;

/** The bot as its chat is given it. */
export function chatBotOf(reply: AvailableBotProfileWire | undefined, opened: RouteBot): RouteBot {
  // An empty slug in the reply falls back to the opened one, but an empty name or avatar stands,
  // since `??` gives way to null and undefined alone.
  return {
    slug: reply?.slug || opened.slug,
    name: reply?.name ?? opened.name,
    avatar: reply?.avatar ?? opened.avatar,
    image: reply?.avatar ?? opened.image,
    bot_type: opened.bot_type,
  };
}

/** A challenge that was never begun shows its mission first. */
export function similarBotRoute(item: SimilarBot): CardRoute | null {
  const { slug, title, image, bot_type, challenge_status } = item;
  // Without a slug there is nowhere to go, so callers must expect null.
  if (!slug) return null;
  const bot = { slug, name: title, avatar: image, image, bot_type };
  return bot_type === 'challenger' && challenge_status === undefined
    ? { name: BOT_PROFILE, params: { bot, source: SCREEN_SLUGS.BOT_PROFILE } }
    : { name: MESSAGE, params: { bot, entry_point: SCREEN_SLUGS.BOT_PROFILE } };
}
