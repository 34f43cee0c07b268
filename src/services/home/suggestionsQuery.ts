import { queryOptions, useQuery } from '@tanstack/react-query';
import { homeApiService } from './homeApiService';

export interface SuggestedSection {
  /** "marquee" is a row of names; all others are cards. */
  type?: string;
  label?: unknown;
  items?: unknown;
  /** Of the cards: width ÷ height. */
  card_aspect_ratio?: number;
}

export const searchQueryKey = () => ['home', 'search'] as const;

export const SEARCH_CACHING = {
  staleTime: 300_000,
  gcTime: 300_000,
  refetchOnWindowFocus: false,
  refetchOnReconnect: true,
} as const;

/** What the server suggests to somebody who has not searched for anything. */
export const useSuggestionsQuery = () =>
  useQuery(
    queryOptions({
      queryKey: searchQueryKey(),
      queryFn: () => homeApiService.getSearchResults(),
      ...SEARCH_CACHING,
    }),
  );
