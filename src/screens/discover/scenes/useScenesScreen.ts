/*
 * Gathers what the scene list needs: the query's result, a bot completed from it, and the actions
 * for back, retry and opening a scene. It also reports the profile view, once for each mount.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { CHAT_STACK_SCREENS } from '@/config/routeNames';
import type { RootNavigation, RouteBot } from '@/navigation/routes';
import { useScreenBack } from '@/navigation/useScreenBack';
import { botInScene } from '@/screens/discover/botInScene';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS, SCREEN_SLUGS } from '@/services/analytics/events';
import { useScreenRecording } from '@/services/analytics/screenRecording';
import { type BotScene, useBotScenesQuery } from '@/services/bots/botScenesQuery';

export function useScenesScreen(routeBot: RouteBot) {
  const navigation = useNavigation<RootNavigation>();
  const { data, isLoading, error, refetch } = useBotScenesQuery(routeBot.slug, true);
  const goBack = useScreenBack();
  useScreenRecording({ screenName: CHAT_STACK_SCREENS.SCENES });

  // A link knows only the slug.
  const bot: RouteBot = {
    ...routeBot,
    id: routeBot.id || data?.bot_doc?.id,
    name: routeBot.name || data?.bot_doc?.name,
    avatar: routeBot.avatar || data?.bot_doc?.avatar,
  };

  // A ref remembers the report without causing a render. With an id from the route the view is
  // reported at once. Without one it waits until loading ends, and is then reported even if no id
  // was found.
  const isViewTrackedRef = useRef(false);
  useEffect(() => {
    if (isViewTrackedRef.current || (!bot.id && isLoading)) return;
    isViewTrackedRef.current = true;
    trackEvent(ANALYTICS_EVENTS.BOT_PROFILE_VIEWED, { bot_id: bot.id, source: 'scenes_screen' });
  }, [bot.id, isLoading]);

  const openScene = (scene: BotScene) => {
    // The second tap of two meets a screen that is leaving.
    if (!navigation.isFocused()) return;
    trackEvent(ANALYTICS_EVENTS.BOT_ITEM_CLICKED, {
      bot_id: bot.id,
      screen_slug: SCREEN_SLUGS.BOT_PROFILE,
      section_slug: undefined,
      top_tab_slug: undefined,
    });
    // `replace` takes this screen off the stack, so going back from the chat does not return to
    // the scenes.
    navigation.replace(CHAT_STACK_SCREENS.MESSAGE, {
      entry_point: SCREEN_SLUGS.BOT_PROFILE,
      bot: botInScene(bot, scene.id),
    });
  };

  // An error counts as a failure only while there is no data, so a failed refetch leaves the
  // loaded scenes on show.
  return {
    bot,
    data,
    isLoading,
    failure: data ? null : error,
    retry: () => void refetch(),
    goBack,
    openScene,
  };
}
