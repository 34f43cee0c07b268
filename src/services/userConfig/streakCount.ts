import { create } from 'zustand';
import { useLocalDate } from '@/platform/lifecycle/clock';
import { getDailyAccountScope } from '@/platform/storage/storage';
import { useIsAuthenticated } from '@/services/session/authStore';
import { resolveStreakCount } from './streakDoc';
import { useUserConfigQuery } from './userConfigQuery';
import type { UserConfig } from './userConfigSchema';

/** The streak that today's messages have just earned, before the server's next configuration. */
interface StreakHeaderProjection {
  /** The account and day that it was made for. */
  scope: string;
  count: number;
  /** The very configuration object that it was made from; a newer one knows better. */
  source: UserConfig;
}

interface StreakHeaderProjectionState {
  projection: StreakHeaderProjection | null;
  project(scope: string, count: number, source: UserConfig): void;
}

export const useStreakHeaderProjectionStore = create<StreakHeaderProjectionState>((set) => ({
  projection: null,
  // A day adds one at most: the new source may already hold the day that was projected before.
  project: (scope, count, source) =>
    set(({ projection: held }) => ({
      projection: {
        scope,
        source,
        count: held?.scope === scope ? Math.min(held.count, count) : count,
      },
    })),
}));

/** The streak to show: what the configuration says, or the projection while it still fits. */
export function useStreakCountFromConfig(): number | undefined {
  const { userConfig } = useUserConfigQuery(useIsAuthenticated());
  const projection = useStreakHeaderProjectionStore((state) => state.projection);
  const today = useLocalDate();
  const configured = resolveStreakCount(userConfig);

  const isFitting =
    projection !== null &&
    projection.source === userConfig &&
    projection.scope === getDailyAccountScope(userConfig.user?.user_id?.toString(), today);
  return isFitting ? Math.max(configured ?? 0, projection.count) : configured;
}
