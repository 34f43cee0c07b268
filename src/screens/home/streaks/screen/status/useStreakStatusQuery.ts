/*
 * Loads the streak status as an infinite query that starts at page 1 and grows by older pages.
 * Page 1 is fetched directly and passes its summary on to the user configuration, while later
 * pages go through queries of their own. Once a page is in, the next one is prefetched, so that a
 * later load finds it cached or joins its request.
 */
import { type QueryClient, queryOptions, useInfiniteQuery } from '@tanstack/react-query';
import { fetchStreakStatusPage } from '@/screens/home/streaks/api/streakCalls';
import type { StreakStatusPage } from '@/screens/home/streaks/api/streakRecords';
import { takeStatusSummary } from '@/screens/home/streaks/configPatches';
import { dailyStreakKeys } from './statusCache';

const STALE_AFTER_MS = 30_000;
const KEPT_MS = 300_000;

export function useStreakStatusQuery() {
  return useInfiniteQuery({
    queryKey: dailyStreakKeys.status(),
    queryFn: ({ client, pageParam, signal }) => loadPage(client, pageParam, signal),
    initialPageParam: 1,
    getNextPageParam: nextPageAfter,
    staleTime: STALE_AFTER_MS,
    gcTime: KEPT_MS,
  });
}

/** After a sign-out the request rejects, so no count reaches the next user's configuration. */
async function loadPage(client: QueryClient, number: number, signal: AbortSignal) {
  const page = await (number === 1
    ? fetchStreakStatusPage(1, signal)
    : client.fetchQuery(statusPageOptions(number)));
  // A load that was cancelled must neither change the configuration nor start another prefetch.
  if (signal.aborted) return page;

  if (number === 1 && page.summary) takeStatusSummary(client, page.summary);
  prefetchNextStatusPage(client, page);
  return page;
}

function prefetchNextStatusPage(client: QueryClient, page: StreakStatusPage): void {
  const next = nextPageAfter(page);
  if (next !== undefined) void client.prefetchQuery(statusPageOptions(next));
}

/** An older page has a query of its own, so that loading it can join or reuse its prefetch. */
function statusPageOptions(page: number) {
  return queryOptions({
    queryKey: dailyStreakKeys.statusPage(page),
    // This signal belongs to the page's own query, so cancelling the status alone does not abort
    // the request.
    queryFn: ({ signal }) => fetchStreakStatusPage(page, signal),
    staleTime: KEPT_MS,
    gcTime: KEPT_MS,
    retry: false,
  });
}

function nextPageAfter({ hasMore, currentPage }: StreakStatusPage): number | undefined {
  return hasMore ? currentPage + 1 : undefined;
}
