/*
 * Fetches a creator's bots page by page, staying one page ahead of the list. A page read ahead
 * waits in the query cache, is taken out when the list asks for it, and starts the read of the
 * page after it. Starting again at page 1 drops what was read ahead.
 */
import { type QueryClient, queryOptions } from '@tanstack/react-query';
import { preloadOptimizedImages } from '@/components/images/OptimizedImage';
import { type CreatorBotFilters, fetchCreatorBots } from '@/services/creator/creatorApi';
import { creatorKeys } from '@/services/creator/creatorKeys';
import { type CreatorBotItem, mapWireToCreatorBotItem } from '@/services/creator/creatorRecords';
import { creatorCardAvatarUri } from '../grid/toGridCardItem';

export interface CreatorBotPage {
  items: CreatorBotItem[];
  hasMore: boolean;
  currentPage: number;
  nextPage?: number;
}

const PAGE_KEPT_MS = 300_000;

/**
 * Loads a page for the list and reads the next one ahead into a cache entry of its own, where it
 * waits until the list asks for it. A first page always begins afresh.
 */
export async function fetchCreatorBotPage(
  queryClient: QueryClient,
  filters: CreatorBotFilters,
  { pageParam, signal }: { pageParam: number; signal: AbortSignal },
): Promise<CreatorBotPage> {
  const entry = pageEntry(filters, pageParam);
  // The key without a page number is a prefix of each page's key, so this clears them all.
  // Otherwise an old page 2 could follow a fresh page 1.
  if (pageParam === 1) {
    const queryKey = creatorKeys.botPages(filters.uuid, filters.status, filters.sort);
    await queryClient.cancelQueries({ queryKey });
    queryClient.removeQueries({ queryKey });
  }
  // `fetchQuery` returns a waiting page, joins a read still under way, or starts one.
  const page = await (pageParam === 1
    ? fetchPage(filters, 1, signal)
    : queryClient.fetchQuery(entry));
  // An abandoned request leaves its entry in the cache and reads nothing further ahead.
  if (signal.aborted) return page;

  queryClient.removeQueries({ queryKey: entry.queryKey });
  // `prefetchQuery` swallows its errors, so a failed read ahead surfaces only if it fails again
  // when the list asks for that page.
  if (page.nextPage) void queryClient.prefetchQuery(pageEntry(filters, page.nextPage));
  return page;
}

/** The bots of all pages; one that has slid onto a later page keeps its first place. */
export function uniqueItemsOf(pages: readonly CreatorBotPage[]): CreatorBotItem[] {
  const seen = new Set<CreatorBotItem['id']>();
  // `add` returns the set, which is truthy, so a new id is marked and kept in one step: ids 1, 2
  // and 2, 3 give 1, 2, 3.
  return pages.flatMap(({ items }) => items).filter(({ id }) => !seen.has(id) && seen.add(id));
}

function pageEntry(filters: CreatorBotFilters, page: number) {
  return queryOptions({
    queryKey: [...creatorKeys.botPages(filters.uuid, filters.status, filters.sort), page],
    queryFn: ({ signal }) => fetchPage(filters, page, signal),
    staleTime: PAGE_KEPT_MS,
    gcTime: PAGE_KEPT_MS,
    retry: false,
  });
}

async function fetchPage(
  filters: CreatorBotFilters,
  page: number,
  signal: AbortSignal,
): Promise<CreatorBotPage> {
  const reply = await fetchCreatorBots({ ...filters, page }, signal);
  const items = reply.items.map(mapWireToCreatorBotItem);
  const { has_more: hasMore, current_page: currentPage = page } = reply.page;
  // Later pages are read before they are shown, which leaves time to load their pictures at low
  // priority.
  if (page > 1 && !signal.aborted) preloadOptimizedImages(collectPreloadUris(items), 'low');
  // Without `current_page` in the reply, the requested number stands in: page 2 with more to come
  // gives 3.
  return { items, hasMore, currentPage, nextPage: hasMore ? currentPage + 1 : undefined };
}

function collectPreloadUris(items: readonly CreatorBotItem[]): string[] {
  return items.flatMap(({ avatar }) => creatorCardAvatarUri(avatar) ?? []);
}
