import { ApiError } from '@/services/api/ApiError';

const MAX_RETRIES = 2;

/** For the pages of tabs and of sections. */
export const HOME_CACHE_TIMES = { staleTime: 180_000, gcTime: 300_000 } as const;

/** What the server has refused is not asked for again. */
export function retryUnlessRefused(failureCount: number, error: Error): boolean {
  return !ApiError.isRefusal(error) && failureCount < MAX_RETRIES;
}
