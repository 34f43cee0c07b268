import { storageLogger } from '@/platform/diagnostics/logger';
import { documentStore } from '@/platform/storage/documentStore';

const DISMISSED = 'true';

/** `key` is one of `ASYNC_STORAGE_KEYS`. A flag that cannot be read lets the coachmark show. */
export async function isCoachmarkDismissed(key: string): Promise<boolean> {
  try {
    return (await documentStore.getItem(key)) === DISMISSED;
  } catch (error) {
    storageLogger.error('Error reading coachmark state:', error);
    return false;
  }
}

/** Never rejects: at worst the coachmark shows once more. */
export async function markCoachmarkDismissed(key: string): Promise<void> {
  try {
    await documentStore.setItem(key, DISMISSED);
  } catch (error) {
    storageLogger.error('Error setting coachmark state:', error);
  }
}
