/*
 * Turns a request for notifications into a yes or no and updates the ask count, the blocked mark
 * and the analytics on the way. A permission that is held already skips the dialog and the event
 * and goes straight to registering the device. Otherwise the platform decides how to ask, and the
 * outcome is tracked before the device is registered.
 */
import { logger } from '@/platform/diagnostics/logger';
import { notificationPermission } from '@/platform/notifications/notificationPermission';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { logError } from '@/services/crashReporting';
import {
  clearNotificationPermissionBlocked,
  incrementPermissionAskCount,
  markNotificationPermissionBlocked,
  supportsRuntimeNotificationPermission,
} from '@/services/notificationPermission/permissionState';
import { getIsAndroidDevice } from '@/services/session/tokens';
import { registerFCMToken } from './pushToken';

type Platform = 'android' | 'ios';
type Outcome = 'granted' | 'denied' | 'denied_permanent' | 'error';

/**
 * Asks the user for notifications unless they are allowed already, and has this device registered
 * when they are; answers whether they are. Never rejects.
 */
export async function requestNotificationPermission(): Promise<boolean> {
  // Only an explicit false means iOS; an unknown device counts as Android.
  const platform = getIsAndroidDevice() === false ? 'ios' : 'android';
  try {
    if (await notificationPermission.isGranted()) {
      // A mark left by an earlier refusal no longer holds.
      clearNotificationPermissionBlocked();
      await registerFCMToken();
      return true;
    }
    const outcome = await ask(platform);
    const isGranted = outcome === 'granted';
    if (isGranted && platform === 'android') clearNotificationPermissionBlocked();
    trackOutcome(outcome, platform);
    // The answer is not used: a grant stays true even when registering fails.
    if (isGranted) await registerFCMToken();
    return isGranted;
  } catch (error) {
    logger.error('Error requesting notification permission:', error);
    return false;
  }
}

async function ask(platform: Platform): Promise<Outcome> {
  if (platform === 'ios') {
    // On iOS the first answer other than a grant is final, and no blocked mark is set.
    if ((await notificationPermission.request()) === 'granted') return 'granted';
    incrementPermissionAskCount();
    return 'denied_permanent';
  }
  if (supportsRuntimeNotificationPermission()) return askOnAndroid();
  // Without a dialog nobody has refused anything.
  return (await notificationPermission.request()) === 'granted' ? 'granted' : 'denied';
}

async function askOnAndroid(): Promise<Outcome> {
  try {
    const answer = await notificationPermission.request();
    if (answer === 'granted') return 'granted';
    // Both kinds of refusal count as an ask, a grant does not.
    incrementPermissionAskCount();
    if (answer === 'denied') return 'denied';
    markNotificationPermissionBlocked();
    return 'denied_permanent';
  } catch (error) {
    // Caught here, a failure becomes an outcome and is still tracked; on the other paths it skips
    // the tracking and reaches the caller's catch.
    logError(error);
    logger.error('Error requesting notification permission:', error);
    return 'error';
  }
}

function trackOutcome(action: Outcome, platform: Platform): void {
  trackEvent(ANALYTICS_EVENTS.NOTIFICATION_PERMISSION_CHANGE, { action, platform });
}
