import { useSyncExternalStore } from 'react';
import { useAuthStore, useIsAuthenticated } from '@/services/session/authStore';
import { useStreakCountFromConfig } from '@/services/userConfig/streakCount';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { localDateText } from '@/values/localDate';
import { resolveHomeStreakBanner, type StreakBannerOffer } from './resolveOffer';

/** The offer of the cached configuration, which has the patches of a claim. */
export function useHomeStreakConfig(): StreakBannerOffer & { dismissalKey: string } {
  const { userConfig } = useUserConfigQuery(useIsAuthenticated());
  const identityId = useAuthStore((state) => state.user?.uid);
  const projectedCount = useStreakCountFromConfig();
  const today = useToday();

  const offer = resolveHomeStreakBanner(userConfig?.streak_doc, projectedCount, today);
  const account = userConfig?.user?.user_id ?? identityId ?? 'session';
  return { ...offer, dismissalKey: `${account}:${today}:${offer.variant}` };
}

const neverNotify = () => () => {};

/** Read anew by every render; midnight itself draws nothing. */
export function useToday(): string {
  return useSyncExternalStore(neverNotify, localDateText);
}
