/*
 * Turns presses on the home screen into navigation. An item press is reported, resolved to a
 * target and sent to a chat, reader, profile or link. Links from items, sections and banners share
 * one path through openLink, which hands app links back to followAppLink and web pages to the
 * state kept here. Screens such as search, the profile and the streaks are opened on the parent
 * navigator instead of the home screen's own.
 */
import { useState } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { openLink } from '@/components/webView/openLink';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { navigateFromDeepLink } from '@/navigation/links/navigateFromDeepLink';
import type { MessageParams, RootNavigation, RouteBot } from '@/navigation/routes';
import { useDebouncedNavigation } from '@/navigation/useDebouncedNavigation';
import { logger } from '@/platform/diagnostics/logger';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS, SCREEN_SLUGS, STREAK_SOURCES } from '@/services/analytics/events';
import type { HomeItem } from '@/services/home/homeFormat';
import { useLanguageStore } from '../language/languageStore';
import type { ViewAllPress } from '../widgets/widgetProps';
import {
  chatSlugOfLink,
  isAppLink,
  isStreaksLink,
  isViewAllLink,
  tabSlugOfLink,
} from './homeLinks';
import { type ItemPressContext, itemClickParameters, resolveItemTarget } from './itemRoute';

const { MESSAGE, READ, BOT_PROFILE, VIEW_ALL, PROFILE, SEARCH_OVERLAY, DAILY_STREAKS } =
  ROOT_STACK_SCREENS;

export type HomeRouting = ReturnType<typeof useHomeRouting>;

interface BannerTarget {
  action?: string | null;
  link?: string | null;
  openExternal?: boolean;
}

/**
 * Where the home screen's presses lead. The handlers keep their identity. `selectTab` answers
 * whether there is such a top tab.
 */
export function useHomeRouting(selectTab: (key: string) => boolean) {
  const { navigation, navigate } = useDebouncedNavigation();
  // Read at the time of the press, so a handler made in an earlier render still uses the current
  // selectTab.
  const selectTabRef = useLatest(selectTab);
  // The address of the page to show in the web view; null while none is open.
  const [webViewUrl, setWebViewUrl] = useState<string | null>(null);
  // Looked up at each use, and undefined where there is no parent; the optional calls then do
  // nothing.
  const root = () => navigation.getParent<RootNavigation | undefined>();

  const openChat = (params: MessageParams) =>
    navigate(MESSAGE, { ...params, entry_point: SCREEN_SLUGS.HOME });

  // Goes from the special to the general: tabs, then the pressed bot's own chat, then other app
  // links. A link to an unknown tab is still consumed and goes no further, and only a link that is
  // not the app's is reported as unhandled.
  const followAppLink = (link: string, bot?: RouteBot) => {
    const tabSlug = tabSlugOfLink(link);
    if (tabSlug) return selectTabRef.current(tabSlug) ? 'navigated' : 'consumed';
    // When the link names the very bot that was pressed, the chat opens with the bot already at
    // hand and skips the general deep link route.
    if (bot && chatSlugOfLink(link) === bot.slug) {
      openChat({ bot });
      return 'consumed';
    }
    if (!isAppLink(link)) return 'unhandled';
    return navigateFromDeepLink(navigation, link) === 'navigated' ? 'navigated' : 'consumed';
  };

  const openHomeLink = (link: string, bot?: RouteBot, openExternal?: boolean) =>
    openLink(link, {
      openExternal,
      openUnknownSchemes: false,
      onWebView: setWebViewUrl,
      // The bot is bound here, because openLink passes on only the address.
      onDeepLink: (url) => followAppLink(url, bot),
    });

  const handleHomeItemPress = (item: HomeItem, context: ItemPressContext = {}) => {
    // Reported before the target is known, so a press that opens nothing is counted too.
    trackEvent(ANALYTICS_EVENTS.BOT_ITEM_CLICKED, itemClickParameters(item, context));
    const target = resolveItemTarget(item, context);
    if (!target) return;
    if (target.kind === 'link') {
      openHomeLink(target.link, target.bot, target.openExternal);
      return;
    }
    logger.log('[HomeScreenWithTabs] Item pressed:', item.name, context);
    // The kind only selects the screen and is kept out of the route's parameters; a chat still
    // receives the bot and, if set, showKaraoke.
    const { kind, ...params } = target;
    if (kind === 'chat') openChat(params);
    else if (kind === 'reader') navigation.navigate(READ, params);
    else navigation.navigate(BOT_PROFILE, { ...params, source: SCREEN_SLUGS.HOME });
  };

  const handleViewAllPress: ViewAllPress = (request) => {
    const { sectionLabel, link } = request;
    logger.log('[HomeScreenWithTabs] View All pressed:', sectionLabel, link);
    // A section without a link, or with a view-all link, opens the list screen with the whole
    // request; any other link is followed like an item's.
    if (!link || isViewAllLink(link)) root()?.navigate(VIEW_ALL, request);
    else openHomeLink(link, undefined, request.open_external);
  };

  const openDailyStreaks = (
    source: typeof STREAK_SOURCES.HOME_BANNER | typeof STREAK_SOURCES.HOME_HEADER_PILL,
  ) => {
    // Without a parent navigator nothing opens, and the answer is false.
    root()?.navigate(DAILY_STREAKS, { source });
    return root() !== undefined;
  };

  /** Whether the press on the streak banner led anywhere. */
  const openBannerTarget = ({ action, link, openExternal }: BannerTarget) =>
    action !== 'navigate' || !link || isStreaksLink(link)
      ? openDailyStreaks(STREAK_SOURCES.HOME_BANNER)
      : openHomeLink(link, undefined, openExternal);

  const headerPresses = {
    onLanguagePress: useLanguageStore((state) => state.openModal),
    onProfilePress: () => root()?.navigate(PROFILE),
    onSearchPress: () => {
      trackEvent(ANALYTICS_EVENTS.HOME_SEARCH_ICON_CLICKED, {});
      root()?.navigate(SEARCH_OVERLAY);
    },
    onDailyStreaksPress: () => openDailyStreaks(STREAK_SOURCES.HOME_HEADER_PILL),
  };

  return {
    handleHomeItemPress,
    handleViewAllPress,
    openBannerTarget,
    headerPresses,
    webViewUrl,
    closeWebView: () => setWebViewUrl(null),
  };
}
