import { attribution } from '@/platform/analyticsVendors/attribution';
import { authLogger, logger } from '@/platform/diagnostics/logger';
import { wait } from '@/platform/lifecycle/Timer';
import { PushNotConfiguredError } from '@/platform/notifications/PushNotConfiguredError';
import { pushMessaging } from '@/platform/notifications/pushMessaging';
import { getItem, MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { apiService } from '@/services/api/apiService';
import { logError } from '@/services/crashReporting';
import { accountScope } from '@/services/session/accountScope';

const ATTEMPTS = 3;
const BACK_OFF_MS = 1000;

/**
 * Has the backend send the signed-in user's messages to this device; answers whether it does. A
 * token that it knows already is not sent again. Never rejects.
 */
export async function registerFCMToken(newToken?: string): Promise<boolean> {
  const token = newToken || (await getFCMToken());
  if (!token) return false;
  if (getItem(MMKV_KEYS.FCM_LAST_REGISTERED_TOKEN) === token) {
    setSingularUninstallToken(token);
    return true;
  }

  const account = accountScope();
  try {
    await apiService.registerFCM(token);
  } catch (error) {
    logger.warn('Failed to register FCM token:', error);
    return false;
  }
  // The device is registered for a user who has left: the next one has to register it again.
  if (!account.isCurrent()) return false;
  setItem(MMKV_KEYS.FCM_LAST_REGISTERED_TOKEN, token);
  trackEvent(ANALYTICS_EVENTS.FCM_TOKEN_REGISTERED);
  setSingularUninstallToken(token);
  return true;
}

/** Asks again while the push service is only busy or out of reach. Never rejects. */
export async function getFCMToken(attempts = ATTEMPTS): Promise<string | null> {
  for (let attempt = 1; attempt <= attempts; attempt += 1) {
    authLogger.log(`Getting FCM token (attempt ${attempt}/${attempts})`);
    try {
      const token = await pushMessaging.getToken();
      if (!token) throw new Error('No FCM token returned');
      authLogger.log('FCM token obtained successfully');
      return token;
    } catch (error) {
      if (error instanceof PushNotConfiguredError) return null;
      const { code, isTransient } = describeFailure(error);
      if (attempt === attempts || !isTransient) {
        authLogger.error(`FCM token retrieval failed after ${attempt} attempts:`, error);
        logError(error, {
          context: 'getFCMToken',
          attempts: String(attempt),
          errorCode: code,
        });
        return null;
      }
      const delay = 2 ** attempt * BACK_OFF_MS;
      authLogger.log(`FCM token retrieval failed (${code}), retrying in ${delay}ms...`);
      await wait(delay);
    }
  }
  return null;
}

const BUSY = 'SERVICE_NOT_AVAILABLE';
const TRANSIENT_CODES = [BUSY, 'NETWORK_ERROR', 'TIMEOUT', 'messaging/unknown'];

function describeFailure(error: unknown): { code: string; isTransient: boolean } {
  const { code = '', message = '' } = (error ?? {}) as { code?: unknown; message?: unknown };
  const codeText = String(code);
  const isTransient =
    TRANSIENT_CODES.some((marker) => codeText.includes(marker)) || String(message).includes(BUSY);
  return { code: codeText, isTransient };
}

/** Lets the attribution vendor notice that the app was removed. */
export function setSingularUninstallToken(token: string): void {
  try {
    attribution.setUninstallToken(token);
  } catch (error) {
    logger.warn('Failed to set Singular uninstall token:', error);
  }
}
