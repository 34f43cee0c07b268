/*
 * Defines the paged search query for a text and the hook that runs it.
 */
import { infiniteQueryOptions, useInfiniteQuery } from '@tanstack/react-query';
import { homeApiService } from '@/services/home/homeApiService';
import { SEARCH_CACHING, searchQueryKey } from '@/services/home/suggestionsQuery';

const PAGE_SIZE = 10;

/**
 * Built on the shared search key, so an operation on that prefix also covers these entries.
 */
export const searchWithQueryKey = (q: string) => [...searchQueryKey(), 'query', q] as const;

/** Each text has an entry of its own, so a late answer never shows under another text. */
export const searchWithQueryOptions = (q: string, enabled = true) =>
  infiniteQueryOptions({
    queryKey: searchWithQueryKey(q),
    queryFn: ({ pageParam }) => homeApiService.searchWithQuery(q, pageParam, PAGE_SIZE),
    initialPageParam: 1,
    // After page 2 with more to come, the next is 3. A missing or unreadable page number falls
    // back to the page asked for; undefined ends the paging.
    getNextPageParam: ({ page }, _pages, asked) =>
      page?.has_more ? (Number(page.current_page) || asked) + 1 : undefined,
    enabled: enabled && q !== '',
    ...SEARCH_CACHING,
  });

export const useSearchWithQueryQuery = (q: string, enabled = true) =>
  useInfiniteQuery(searchWithQueryOptions(q, enabled));
