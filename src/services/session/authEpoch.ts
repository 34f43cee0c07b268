import { logger } from '@/platform/diagnostics/logger';

type Cleanup = () => void;

let epoch = 0;
const cleanups = new Set<Cleanup>();

/** Grows by one at every sign-out. Waiting work does not compare it: it takes an `accountScope`. */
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
