import { ApiError } from '@/services/api/ApiError';

const MAX_RETRIES = 2;

/** For the pages of tabs and of sections. */
export const HOME_CACHE_TIMES = { staleTime: 180_000, gcTime: 300_000 } as const;

/** What the server has refused is not asked for again. */
export function retryUnlessRefused(failureCount: number, error: Error): boolean {
  const isRefused = error instanceof ApiError && error.statusCode >= 400 && error.statusCode < 500;
  return !isRefused && failureCount < MAX_RETRIES;
}
