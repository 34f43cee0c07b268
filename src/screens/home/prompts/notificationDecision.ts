import { logger } from '@/platform/diagnostics/logger';
import {
  markModalShownToday,
  resolvePermissionModalAction,
} from '@/services/notificationPermission/permissionState';

const TIME_LIMIT_MS = 3000;

/**
 * Decides whether the user is asked for notifications today, and answers once: with no, if the check
 * fails or takes too long. Returns how to call it off.
 */
export function decideOnNotifications(onDecided: (shouldAsk: boolean) => void): () => void {
  let isRunning = true;
  const limit = setTimeout(() => end(false), TIME_LIMIT_MS);

  function stop() {
    isRunning = false;
    clearTimeout(limit);
  }

  function end(shouldAsk: boolean) {
    if (!isRunning) return;
    if (shouldAsk) markModalShownToday();
    stop();
    onDecided(shouldAsk);
  }

  resolvePermissionModalAction()
    .then((action) => end(action === 'show-modal'))
    .catch((error) => {
      logger.warn('[HomeModals] Notification modal resolve failed:', error);
      end(false);
    });
  return stop;
}
