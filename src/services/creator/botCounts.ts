import type { QueryClient } from '@tanstack/react-query';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import type { UserConfig, UserConfigUser } from '@/services/userConfig/userConfigSchema';
import type { CreatorDetail } from './creatorRecords';

let lastLocalCountAdjustAt = 0;

/** A creator detail that was received before this time knows nothing of the adjustment. */
export const getLastLocalCountAdjustAt = () => lastLocalCountAdjustAt;

/** Counts a story that was just made or published, before the server tells of it. */
export function adjustConfigBotCounts(
  queryClient: QueryClient,
  { draftDelta = 0, totalDelta = 0 }: { draftDelta?: number; totalDelta?: number },
): void {
  changeCounts(queryClient, (user) => {
    const drafts = user.n_draft_bots ?? 0;
    const total = user.n_bots ?? 0;
    const n_draft_bots = Math.max(0, drafts + draftDelta);
    const n_bots = Math.max(0, total + totalDelta);
    if (n_draft_bots === drafts && n_bots === total) return null;
    lastLocalCountAdjustAt = Date.now();
    return { n_draft_bots, n_bots };
  });
}

/** The profile card and the studio menu read their counts from the user configuration. */
export function syncSelfStatsToUserConfig(queryClient: QueryClient, detail: CreatorDetail): void {
  if (!detail.isSelf) return;
  const draftTag = detail.botTags.find(({ slug }) => slug === 'draft');
  const draftsOfTag = draftTag && (draftTag.count ?? 0);

  changeCounts(queryClient, (user) => {
    const { nBots: n_bots, nPlays: n_plays } = detail;
    const n_draft_bots = detail.nDraftBots ?? draftsOfTag ?? user.n_draft_bots;
    const isSame =
      user.n_bots === n_bots && user.n_plays === n_plays && user.n_draft_bots === n_draft_bots;
    return isSame ? null : { n_bots, n_plays, n_draft_bots };
  });
}

function changeCounts(
  queryClient: QueryClient,
  changeOf: (user: UserConfigUser) => UserConfigUser | null,
): void {
  const config = queryClient.getQueryData<UserConfig | null>(USER_CONFIG_QUERY_KEY);
  const change = config?.user && changeOf(config.user);
  if (!change) return;
  queryClient.setQueryData(USER_CONFIG_QUERY_KEY, {
    ...config,
    user: { ...config.user, ...change },
  });
}
