import { logger } from '@/platform/diagnostics/logger';

type Cleanup = () => void;

let epoch = 0;
const cleanups = new Set<Cleanup>();

/**
 * Grows by one at every sign-out. Work that awaits reads it before and compares after: a
 * difference means that its session is over and its result must be dropped.
 */
export function getAuthSessionEpoch(): number {
  return epoch;
}

export function invalidateAuthSessionEpoch(): void {
  epoch += 1;
  for (const cleanup of [...cleanups]) {
    try {
      cleanup();
    } catch (error) {
      logger.warn('[AuthSession] Cleanup failed:', error);
    }
  }
}

/** Runs `cleanup` at every sign-out until the returned function is called. */
export function subscribeAuthSessionEpoch(cleanup: Cleanup): () => void {
  cleanups.add(cleanup);
  return () => {
    cleanups.delete(cleanup);
  };
}
