/*
 * Reports to analytics that a bot's profile was viewed and names the screen for the recording; a
 * change of bot, id or source reports again.
 */
import { useEffect } from 'react';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { useScreenRecording } from '@/services/analytics/screenRecording';

interface ProfileView {
  slug: string;
  id: number | string | undefined;
  /** The id to report where `id` is unknown. Its arrival reports the view once more. */
  loadedId?: number | string;
  source: string | undefined;
}

export function useProfileViewed({ slug, id, loadedId, source }: ProfileView): void {
  useScreenRecording({ screenName: ROOT_STACK_SCREENS.BOT_PROFILE });
  useEffect(() => {
    // An empty slug reports nothing. `??` keeps an `id` of 0 and turns to `loadedId` only when
    // `id` is undefined.
    if (slug) trackEvent(ANALYTICS_EVENTS.BOT_PROFILE_VIEWED, { bot_id: id ?? loadedId, source });
  }, [slug, id, loadedId, source]);
}
