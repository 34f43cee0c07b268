import { useSyncExternalStore } from 'react';
import { onMinute, useLocalDate } from '@/platform/lifecycle/clock';
import { useAuthStore, useIsAuthenticated } from '@/services/session/authStore';
import { isUserConfigOfToday } from '@/services/userConfig/renewal';
import { useStreakCountFromConfig } from '@/services/userConfig/streakCount';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { resolveHomeStreakBanner, type StreakBannerOffer } from './resolveOffer';

/**
 * The offer of the cached configuration, which has the patches of a claim. A copy of another day
 * offers nothing: its streak may be lost by now.
 */
export function useHomeStreakConfig(): StreakBannerOffer & { dismissalKey: string } {
  const { userConfig } = useUserConfigQuery(useIsAuthenticated());
  const identityId = useAuthStore((state) => state.user?.uid);
  const projectedCount = useStreakCountFromConfig();
  const today = useLocalDate();
  const isOfToday = useSyncExternalStore(onMinute, isUserConfigOfToday);

  const doc = isOfToday ? userConfig?.streak_doc : undefined;
  const offer = resolveHomeStreakBanner(doc, projectedCount, today);
  const account = userConfig?.user?.user_id ?? identityId ?? 'session';
  return { ...offer, dismissalKey: `${account}:${today}:${offer.variant}` };
}
