/** For the pages of tabs and of sections. */
export const HOME_CACHE_TIMES = { staleTime: 180_000, gcTime: 300_000 } as const;
