/*
 * Decides what a pressed feed item opens and what is reported about the press, without doing
 * either. Both functions work from the item and its place in the feed, and the order of the checks
 * settles items that fit several cases.
 */
import { asRouteBot } from '@/navigation/asRouteBot';
import type { RouteBot } from '@/navigation/routes';
import { SCREEN_SLUGS } from '@/services/analytics/events';
import type { HomeItem, HomeWidgetType } from '@/services/home/homeFormat';
import { isContinueChatType } from '../feed/continueChatItems';

/** Where in the feed a pressed item stands. */
export interface ItemPressContext {
  sectionSlug?: string;
  sectionType?: HomeWidgetType;
  tabSlug?: string;
}

export type ItemTarget =
  | { kind: 'link'; link: string; bot?: RouteBot; openExternal?: boolean }
  | { kind: 'chat'; bot: RouteBot; showKaraoke?: true }
  | { kind: 'reader' | 'profile'; bot: RouteBot };

/** What a press on an item opens; null for nothing. */
export function resolveItemTarget(
  item: HomeItem,
  { sectionType }: ItemPressContext,
): ItemTarget | null {
  const { link } = item;
  // Turns null into undefined, which the target type expects.
  const openExternal = item.open_external ?? undefined;
  if (sectionType === 'image-banner') {
    return link && item.action === 'navigate' ? { kind: 'link', link, openExternal } : null;
  }
  const bot = asRouteBot(item);
  // A link wins over everything below, even for an item that makes no bot; a creator or challenge
  // is then not looked at.
  if (link) return { kind: 'link', link, bot, openExternal };
  if (!bot || sectionType === 'dynamic-image-grid') return null;

  // An empty creator object counts as none.
  if (Object.keys(item.creator ?? {}).length > 0) return { kind: 'reader', bot };
  if (item.bot_type === 'challenger')
    return { kind: item.challenge_status ? 'chat' : 'profile', bot };
  // Tests for the presence of the fields, not their values: a text of null still marks the chat as
  // under way and so leaves out the karaoke.
  const isUnderWay =
    isContinueChatType(sectionType) || 'progress_percentage' in item || 'text' in item;
  return {
    kind: 'chat',
    bot,
    ...(!isUnderWay && item.show_audio_flow === true && { showKaraoke: true }),
  };
}

/** The parameters of "bot_item_clicked". */
export function itemClickParameters(
  item: HomeItem,
  { sectionSlug, sectionType, tabSlug }: ItemPressContext,
) {
  // Pictures report their link even when it is undefined, and never an id; other items report the
  // id, and a link only if they have one.
  const isPicture = sectionType === 'dynamic-image-grid' || sectionType === 'image-banner';
  return {
    screen_slug: SCREEN_SLUGS.HOME,
    section_slug: sectionSlug,
    top_tab_slug: tabSlug,
    widget_type: sectionType,
    ...(!isPicture && { bot_id: item.id }),
    ...((isPicture || item.link) && { link: item.link }),
  };
}
