/*
 * Opens the system's settings for the app, and falls back to an alert with written directions when
 * that fails.
 */
import { openAppSettings, WAY_TO_NOTIFICATIONS } from '@/platform/device/appSettings';
import { logger } from '@/platform/diagnostics/logger';
import { showSystemAlert } from '@/platform/feedback/systemAlert';
import { markSettingsOpened } from '@/services/notificationPermission/permissionState';

/** Whether the system's settings opened. Where they cannot, the user is told the way. */
export async function openNotificationSettings(): Promise<boolean> {
  logger.log('[SettingsDeepLink] Opening notification settings');
  // Marked before the attempt, so a failed opening counts too: the user is then sent there by the
  // alert.
  markSettingsOpened();
  try {
    await openAppSettings();
    return true;
  } catch (error) {
    logger.error('[SettingsDeepLink] Failed to open settings:', error);
    showManualInstructionsAlert();
    return false;
  }
}

function showManualInstructionsAlert(): void {
  showSystemAlert('Open Settings Manually', WAY_TO_NOTIFICATIONS);
}
