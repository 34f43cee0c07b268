import { storageLogger } from '@/platform/diagnostics/logger';

/** Runs storage work whose callers need no error: a failure is logged and gives the fallback. */
export async function guarded<T>(failure: string, fallback: T, work: () => Promise<T>): Promise<T> {
  try {
    return await work();
  } catch (error) {
    storageLogger.error(failure, error);
    return fallback;
  }
}
