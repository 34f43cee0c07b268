import { authLogger } from '@/platform/diagnostics/logger';
import { getItem, MMKV_KEYS } from '@/platform/storage/storage';
import { identify } from '@/services/analytics/analytics';
import { setUserIdentifier } from '@/services/crashReporting';

/**
 * Ties analytics and crash reports to the user, with the backend's id as far as it is known. Never
 * rejects.
 */
export async function identifyUser(
  uid: string,
  userId = getItem(MMKV_KEYS.USER_ID),
): Promise<void> {
  try {
    const isIdentified = identify(uid, userId === null ? null : Number.parseInt(userId, 10));
    setUserIdentifier(uid, userId);
    await isIdentified;
  } catch (error) {
    authLogger.error('Failed to identify user during initialization', error);
  }
}
