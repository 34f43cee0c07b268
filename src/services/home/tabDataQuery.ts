import {
  type InfiniteData,
  infiniteQueryOptions,
  type QueryClient,
  replaceEqualDeep,
  useInfiniteQuery,
} from '@tanstack/react-query';
import { logger } from '@/platform/diagnostics/logger';
import { retryUpTo } from '@/services/api/retryUpTo';
import { homeApiService } from './homeApiService';
import type { HomeTabPage } from './homeFormat';
import { HOME_CACHE_TIMES } from './homeQueryRules';
import { keepAppendedItems } from './lengthenedSections';
import { parseTabKey } from './tabKey';

export type TabData = InfiniteData<HomeTabPage>;

/**
 * Results of `editTabData`, which share all that is unchanged already. The cache's own sharing
 * compares by position, and would copy every section that an edit has moved.
 */
const edits = new WeakSet<object>();

/** Data that the reader has asked to be replaced. */
const outdated = new WeakSet<object>();

export const homeTabDataQueryKey = (tabKey: string) =>
  ['home-tab', parseTabKey(tabKey).tabSlug] as const;

interface TabDataOptions {
  /** The page that came with the tabs. A tab that starts from it never goes stale. */
  initialData?: HomeTabPage;
  enabled?: boolean;
  /** The reader stands further down, where a new first page would move what they see: it waits. */
  isScrolled?: boolean;
}

export function useTabDataQuery(
  tabKey: string,
  { initialData, enabled = true, isScrolled = false }: TabDataOptions = {},
) {
  return useInfiniteQuery({
    ...tabDataQueryOptions(tabKey),
    enabled: ({ state }) => enabled && !(isScrolled && state.data),
    initialData: initialData && asFirstPage(initialData),
    staleTime: initialData ? Number.POSITIVE_INFINITY : HOME_CACHE_TIMES.staleTime,
    refetchOnMount: !initialData,
    refetchOnReconnect: ({ state }) => (state.status === 'error' ? 'always' : !initialData),
  });
}

export function prefetchTabData(queryClient: QueryClient, tabKey: string): Promise<void> {
  return queryClient.prefetchInfiniteQuery(tabDataQueryOptions(tabKey));
}

/** Undefined while the tab holds no pages. */
export function readTabData(queryClient: QueryClient, tabKey: string): TabData | undefined {
  const data = queryClient.getQueryData<TabData>(homeTabDataQueryKey(tabKey));
  return data?.pages.length ? data : undefined;
}

/** Gives a tab that holds no pages its first one. */
export function seedTabData(queryClient: QueryClient, tabKey: string, page: HomeTabPage): void {
  if (readTabData(queryClient, tabKey)) return;
  queryClient.setQueryData(homeTabDataQueryKey(tabKey), asFirstPage(page));
}

/** The next refetch brings the tab as the server has it, without what was appended since. */
export function outdateTabData(queryClient: QueryClient, tabKey: string): void {
  const data = readTabData(queryClient, tabKey);
  if (data) outdated.add(data);
}

/** Ends a refetch that the reader has not asked for. */
export function cancelTabRefetch(queryClient: QueryClient, tabKey: string): void {
  void queryClient.cancelQueries({
    queryKey: homeTabDataQueryKey(tabKey),
    predicate: ({ state: { data, fetchMeta } }) =>
      data instanceof Object && !outdated.has(data) && !fetchMeta?.fetchMore,
  });
}

/** An edit that returns its input writes nothing: a write makes a tab fresh and clears its error. */
export function editTabData(
  queryClient: QueryClient,
  tabKey: string,
  edit: (data: TabData) => TabData,
): void {
  const data = readTabData(queryClient, tabKey);
  const edited = data && edit(data);
  if (!edited || edited === data) return;
  edits.add(edited);
  queryClient.setQueryData(homeTabDataQueryKey(tabKey), edited);
}

function shareTabData(held: TabData | undefined, next: TabData): TabData {
  if (!held || edits.has(next)) return next;
  if (outdated.has(held)) return replaceEqualDeep(held, next);
  return replaceEqualDeep(held, {
    ...next,
    pages: [...keepAppendedItems(held.pages, next.pages)],
  });
}

const asFirstPage = (page: HomeTabPage) => ({ pages: [page], pageParams: [1] });

function tabDataQueryOptions(tabKey: string) {
  const { tabSlug } = parseTabKey(tabKey);
  return infiniteQueryOptions({
    queryKey: homeTabDataQueryKey(tabKey),
    queryFn({ pageParam: page }) {
      logger.log(`[useTabDataQuery] Fetching tab data for: ${tabSlug}, page: ${page}`);
      return homeApiService.getTabData(tabSlug, { page });
    },
    initialPageParam: 1,
    getNextPageParam: (last, pages) =>
      last.has_more === true ? (last.page ?? pages.length) + 1 : undefined,
    structuralSharing: (held, next) => shareTabData(held as TabData, next as TabData),
    retry: retryUpTo(2),
    refetchOnWindowFocus: false,
    ...HOME_CACHE_TIMES,
  });
}
