/*
 * Gives the tutorial its video address and its two ways out, to the chat or home. Both exits go
 * through one function that resets the whole stack and works a single time per mount. The hardware
 * back press counts as going home.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import type { RootNavigation, RootParams, RootRoute } from '@/navigation/routes';
import { logger } from '@/platform/diagnostics/logger';
import { onBackPress } from '@/platform/input/backPress';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { fireOneTimeEvent } from '@/services/analytics/oneTimeEvents';
import { getUserConfig } from '@/services/userConfig/userConfigCache';

export function useTutorialVideo({ bot, tutorialVideoUrl }: RootParams['TutorialVideo']) {
  const navigation = useNavigation<RootNavigation>();
  // A ref changes at once, without a render, so a second call in the same moment already sees it.
  const hasLeftRef = useRef(false);

  useEffect(() => {
    useFloatingVideoPlayerStore.getState().close();
    void fireOneTimeEvent({ eventName: ANALYTICS_EVENTS.FIRST_TIME_TUTORIAL_VIEWED });
  }, []);

  const leaveFor = (route: RootRoute) => {
    if (hasLeftRef.current) return;
    hasLeftRef.current = true;
    // The new route becomes the sole entry, so going back cannot return to the tutorial.
    navigation.reset({ index: 0, routes: [route] });
  };
  const startChat = () => leaveFor({ name: ROOT_STACK_SCREENS.MESSAGE, params: { bot } });
  const goHome = () => leaveFor({ name: ROOT_STACK_SCREENS.MAIN });

  useFocusEffect(() =>
    onBackPress(() => {
      goHome();
      return true;
    }),
  );

  return { url: useTutorialUrl(tutorialVideoUrl), startChat, goHome };
}

/** The given address, else that of the stored configuration; empty while there is none. */
function useTutorialUrl(given: string): string {
  const [configured, setConfigured] = useState('');
  useEffect(() => {
    // A given address needs no lookup. If the lookup fails, the error is logged and the address
    // stays empty.
    if (given) return;
    getUserConfig()
      .then((config) => setConfigured(config?.tutorial_video_url ?? ''))
      .catch((error) => logger.error('[TutorialVideoScreen] Failed to load tutorial URL', error));
  }, [given]);
  return given || configured;
}
