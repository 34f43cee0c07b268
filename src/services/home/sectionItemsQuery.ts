/*
 * Loads a section page by page, starting either from the items already on screen or from the
 * server. Those items become page 1 in the cache, and each reply then decides through its own
 * number and has_more what is asked for next.
 */
import { useInfiniteQuery } from '@tanstack/react-query';
import { logger } from '@/platform/diagnostics/logger';
import { retryUpTo } from '@/services/api/retryUpTo';
import { homeApiService } from './homeApiService';
import type { HomeItem, SectionItemsPage } from './homeFormat';
import { HOME_CACHE_TIMES } from './homeQueryRules';

export const homeSectionItemsQueryKey = (sectionSlug: string) =>
  ['home-section', sectionSlug] as const;

interface SectionItemsOptions {
  /** The items that the section shows already: its first page. */
  initialData?: readonly HomeItem[];
  /**
   * Counts only beside a non-empty `initialData`; otherwise the first reply tells.
   */
  hasMore?: boolean;
  enabled?: boolean;
}

/** The whole of a section, page by page. */
export function useSectionItemsQuery(
  sectionSlug: string,
  { initialData: items = [], hasMore = true, enabled = true }: SectionItemsOptions = {},
) {
  const first: SectionItemsPage = { items, has_more: hasMore, page: 1, page_size: items.length };
  // An empty list is no first page: the query then starts without data and asks for page 1.
  const hasFirst = items.length > 0;
  return useInfiniteQuery({
    queryKey: homeSectionItemsQueryKey(sectionSlug),
    queryFn: ({ pageParam }) => fetchPage(sectionSlug, pageParam),
    initialData: hasFirst ? { pages: [first], pageParams: [1] } : undefined,
    initialPageParam: hasFirst ? 2 : 1,
    getNextPageParam: (last, pages) =>
      last.has_more === true ? pageNumberOf(last, pages.length) + 1 : undefined,
    enabled,
    retry: retryUpTo(2),
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
    refetchOnMount: false,
    ...HOME_CACHE_TIMES,
  });
}

/**
 * Only null and undefined fall through, so a page numbered 0 is taken as it is.
 */
export const pageNumberOf = (reply: SectionItemsPage, fallback: number): number =>
  reply.current_page ?? reply.page ?? fallback;

async function fetchPage(sectionSlug: string, page: number): Promise<SectionItemsPage> {
  logger.log(`[useSectionItemsQuery] Fetching section items for: ${sectionSlug}, page: ${page}`);
  const reply = await homeApiService.getSectionItems(sectionSlug, { page });
  // Stamps the reply with its number, or with the one asked for: a reply to page 2 without numbers
  // leads on to page 3.
  return { ...reply, page: pageNumberOf(reply, page) };
}
