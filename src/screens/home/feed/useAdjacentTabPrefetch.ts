import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { logger } from '@/platform/diagnostics/logger';
import { prefetchTabData } from '@/services/home/tabDataQuery';

/**
 * Loads the tab that a swipe leads to, unless its reader stands further down and would be moved, and
 * once the second tab, which tops up the first.
 */
export function useAdjacentTabPrefetch(
  activeIndex: number,
  routes: readonly { key: string }[],
  hasInitialData: boolean,
  isScrolled: (key: string) => boolean,
): void {
  const queryClient = useQueryClient();
  const hasAskedForSecond = useRef(false);

  useEffect(() => {
    const next = routes[activeIndex + 1];
    if (!next || isScrolled(next.key)) return;
    logger.log(`[useAdjacentTabPrefetch] Prefetching tab ${activeIndex + 1}: ${next.key}`);
    void prefetchTabData(queryClient, next.key);
  }, [activeIndex, routes, queryClient, isScrolled]);

  useEffect(() => {
    const second = routes[1];
    if (!hasInitialData || !second || hasAskedForSecond.current) return;
    hasAskedForSecond.current = true;
    logger.log(`[useAdjacentTabPrefetch] Initial prefetch for tab 1: ${second.key}`);
    void prefetchTabData(queryClient, second.key);
  }, [hasInitialData, routes, queryClient]);
}
