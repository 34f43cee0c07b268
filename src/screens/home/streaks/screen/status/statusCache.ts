/*
 * Names the query keys of the streak status and holds the edits made to its cached pages. The keys
 * are nested, so a call on the root key reaches both the status and the older pages' own queries,
 * while an `exact` call touches the status alone. Edits share one path: read the cache, let a
 * callback build new data, and write only if it returned some. A claim's reply is applied in a
 * fixed order of cancel, patch and refetch.
 */
import type { InfiniteData, QueryClient } from '@tanstack/react-query';
import type {
  StreakClaimResult,
  StreakStatusPage,
  StreakSummary,
} from '@/screens/home/streaks/api/streakRecords';
import { accountScope } from '@/services/session/accountScope';
import { isCollectable } from './timelineItems';

export const dailyStreakKeys = {
  all: ['dailyStreaks'] as const,
  status: () => [...dailyStreakKeys.all, 'status'] as const,
  statusPages: () => [...dailyStreakKeys.status(), 'page'] as const,
  statusPage: (page: number) => [...dailyStreakKeys.statusPages(), page] as const,
};

export type StreakStatusData = InfiniteData<StreakStatusPage, number>;

export function statusStateOf(queryClient: QueryClient) {
  return queryClient.getQueryState<StreakStatusData>(dailyStreakKeys.status());
}

/** Leaves the older pages' own queries running. */
export function cancelStatusFetch(queryClient: QueryClient): Promise<void> {
  return queryClient.cancelQueries({ queryKey: dailyStreakKeys.status(), exact: true });
}

/** Whether there was anything to trim. */
export function trimStatusToFirstPage(queryClient: QueryClient): boolean {
  // `pages` and `pageParams` run in parallel, so both are cut: params [1, 2, 3] become [1].
  return editStatus(queryClient, ({ pages, pageParams }) =>
    pages.length > 1 ? { pages: pages.slice(0, 1), pageParams: pageParams.slice(0, 1) } : null,
  );
}

/** Brings the status up to a claim's reply. An owner that `commitsLater` marks the days itself. */
export async function applyClaimReply(
  queryClient: QueryClient,
  { summary, collectScreen }: StreakClaimResult,
  commitsLater = () => false,
): Promise<void> {
  // Taken before the wait below, so that the check after it can tell whether the account changed
  // meanwhile.
  const account = accountScope();
  // A fetch that is still running would overwrite the patch.
  await queryClient.cancelQueries({ queryKey: dailyStreakKeys.all });
  if (!account.isCurrent()) return;
  if (summary) patchStatusSummary(queryClient, summary);
  // The summary is patched by now, but the owner takes over the row and the refetch, which could
  // otherwise show the day as claimed too early.
  if (collectScreen && commitsLater()) return;
  if (collectScreen) patchStatusRowClaimed(queryClient);
  void refetchStreak(queryClient);
}

export function refetchStreak(queryClient: QueryClient): Promise<void> {
  return queryClient.invalidateQueries({ queryKey: dailyStreakKeys.all });
}

function patchStatusSummary(queryClient: QueryClient, summary: StreakSummary): void {
  editStatus(queryClient, (data) => ({
    ...data,
    pages: data.pages.map((page, index) => (index === 0 ? { ...page, summary } : page)),
  }));
}

export function patchStatusRowClaimed(queryClient: QueryClient): void {
  const hasCoins = (page: StreakStatusPage) => page.items.some(isCollectable);
  const claimed = (page: StreakStatusPage): StreakStatusPage => ({
    ...page,
    items: page.items.map((item) =>
      item.kind === 'day' && isCollectable(item) ? { ...item, state: 'claimed' } : item,
    ),
  });
  // Pages without a collectable day keep their identity, and if there is none at all, null avoids
  // a write.
  editStatus(queryClient, (data) =>
    data.pages.some(hasCoins)
      ? { ...data, pages: data.pages.map((page) => (hasCoins(page) ? claimed(page) : page)) }
      : null,
  );
}

function editStatus(
  queryClient: QueryClient,
  edit: (data: StreakStatusData) => StreakStatusData | null,
): boolean {
  const data = statusStateOf(queryClient)?.data;
  const edited = data && edit(data);
  if (edited) queryClient.setQueryData(dailyStreakKeys.status(), edited);
  return Boolean(edited);
}
