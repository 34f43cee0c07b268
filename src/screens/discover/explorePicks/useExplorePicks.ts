/*
 * Reads the picks from the user's configuration and supplies the actions that leave the screen.
 * Opening a pick, or having none to show, clears the stored fallback link, while exploreMore tries
 * to follow that link before it goes home.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { MAIN_TAB_SCREENS, ROOT_STACK_SCREENS } from '@/config/routeNames';
import { consumeFallbackDeeplink } from '@/navigation/links/fallbackLink';
import { messageNavGuard } from '@/navigation/messageNavGuard';
import type { RootRoute } from '@/navigation/routes';
import { clearFallbackDeeplink } from '@/platform/storage/storage';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS, SCREEN_SLUGS } from '@/services/analytics/events';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { type ExplorePick, readExplorePicks } from './explorePicks';

const HOME: RootRoute = {
  name: ROOT_STACK_SCREENS.MAIN,
  params: { screen: MAIN_TAB_SCREENS.HOME },
};

const resetTo = (route: RootRoute) => CommonActions.reset({ index: 0, routes: [route] });

/** Every way out replaces the whole stack: there is no way back to the picks. */
export function useExplorePicks() {
  const navigation = useNavigation();
  const { userConfig } = useUserConfigQuery();
  const { heading, cta_label, picks } = readExplorePicks(
    userConfig?.onboarding_metadata?.explore_picks,
  );
  const count = picks.length;

  // Depends on the count because picks is a new array on each render; with picks as the
  // dependency, the view event would be sent again and again.
  useEffect(() => {
    if (count > 0) {
      trackEvent(ANALYTICS_EVENTS.EXPLORE_PICKS_SCREEN_VIEWED, {});
      return;
    }
    clearFallbackDeeplink();
    navigation.dispatch(resetTo(HOME));
  }, [count, navigation]);

  const openPick = (bot: ExplorePick) => {
    // Asked first, so a refusal leaves the fallback link and the navigation stack as they were and
    // sends no event.
    if (!messageNavGuard()) return;
    clearFallbackDeeplink();
    const place = SCREEN_SLUGS.EXPLORE_PICKS;
    trackEvent(ANALYTICS_EVENTS.BOT_ITEM_CLICKED, { bot_id: bot.id, screen_slug: place });
    // The showKaraoke key is present only when show_audio_flow is true, since spreading false or
    // undefined adds nothing.
    const params = { bot, entry_point: place, ...(bot.show_audio_flow && { showKaraoke: true }) };
    navigation.dispatch(resetTo({ name: ROOT_STACK_SCREENS.MESSAGE, params }));
  };

  const exploreMore = () => {
    trackEvent(ANALYTICS_EVENTS.EXPLORE_PICKS_CTA_CLICKED, {});
    if (!consumeFallbackDeeplink(navigation)) navigation.dispatch(resetTo(HOME));
  };

  return { heading, ctaLabel: cta_label, picks, openPick, exploreMore };
}
