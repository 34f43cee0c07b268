/*
 * Fetches the history through two hooks with the same caching rules. Replies are parsed before
 * they are cached, so readers of the cache get the parsed shape.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { apiService } from '@/services/api/apiService';
import { nextPageAfter, readDayBreakdown, readHistoryPage } from './historyFormat';

/**
 * Both keys begin with 'message-history', so that prefix alone matches the list and every day.
 */
const MESSAGE_HISTORY_LIST_KEY = ['message-history', 'list'];
const messageHistoryDateKey = (date: string) => ['message-history', 'date', date];

/** What is cached shows at once, but every chat since may have changed it. */
const CACHING = {
  staleTime: 5 * 60_000,
  gcTime: 10 * 60_000,
  retry: 1,
  refetchOnWindowFocus: false,
  refetchOnMount: 'always',
} as const;

export function useMessageHistoryList() {
  return useInfiniteQuery({
    ...CACHING,
    queryKey: MESSAGE_HISTORY_LIST_KEY,
    queryFn: async ({ pageParam }) =>
      readHistoryPage(await apiService.getMessageHistoryList(pageParam)),
    initialPageParam: 1,
    getNextPageParam: nextPageAfter,
  });
}

/**
 * Each date has its own cache entry; an empty date sends no request by itself.
 */
export function useMessageHistoryDate(date: string) {
  return useQuery({
    ...CACHING,
    queryKey: messageHistoryDateKey(date),
    queryFn: async () => readDayBreakdown(await apiService.getMessageHistoryDate(date)),
    enabled: date !== '',
  });
}
