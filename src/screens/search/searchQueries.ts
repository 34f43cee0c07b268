import {
  infiniteQueryOptions,
  queryOptions,
  useInfiniteQuery,
  useQuery,
} from '@tanstack/react-query';
import { homeApiService } from '@/services/home/homeApiService';

const PAGE_SIZE = 10;
const CACHING = {
  staleTime: 300_000,
  gcTime: 300_000,
  refetchOnWindowFocus: false,
  refetchOnReconnect: true,
} as const;

export const searchQueryKey = () => ['home', 'search'] as const;

export const searchWithQueryKey = (q: string) => [...searchQueryKey(), 'query', q] as const;

/** What search shows while its box is blank. */
export const searchQueryOptions = (enabled = true) =>
  queryOptions({
    queryKey: searchQueryKey(),
    queryFn: () => homeApiService.getSearchResults(),
    enabled,
    ...CACHING,
  });

/** Each text has an entry of its own, so a late answer never shows under another text. */
export const searchWithQueryOptions = (q: string, enabled = true) =>
  infiniteQueryOptions({
    queryKey: searchWithQueryKey(q),
    queryFn: ({ pageParam }) => homeApiService.searchWithQuery(q, pageParam, PAGE_SIZE),
    initialPageParam: 1,
    getNextPageParam: ({ page }, _pages, asked) =>
      page?.has_more ? (Number(page.current_page) || asked) + 1 : undefined,
    enabled: enabled && q !== '',
    ...CACHING,
  });

export const useSearchQuery = (enabled = true) => useQuery(searchQueryOptions(enabled));

export const useSearchWithQueryQuery = (q: string, enabled = true) =>
  useInfiniteQuery(searchWithQueryOptions(q, enabled));
