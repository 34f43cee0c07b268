/*
 * Looks up a card's action by its type and runs the handler registered for it. The one registered
 * here asks for permission to send notifications, through the system dialog or, where that can no
 * longer help, the settings. Handlers log a failure and throw it on, so the caller has to handle a
 * rejected promise.
 */
import { openNotificationSettings } from '@/notifications/notificationSettings';
import { requestNotificationPermission } from '@/notifications/permissionRequest';
import { logger } from '@/platform/diagnostics/logger';
import { wait } from '@/platform/lifecycle/Timer';
import {
  checkNotificationPermissionState,
  shouldEscalateToSettings,
} from '@/services/notificationPermission/permissionState';

interface CardAction {
  type?: string;
}

type CardActionHandler = (action: CardAction, onStart?: () => void) => Promise<void>;

/** Lets the card go before anything comes up over it. */
const ASK_DELAY_MS = 300;

/**
 * A new kind of action needs an entry here. The handlers are function declarations, hoisted, and
 * so can be named before they appear.
 */
const cardActionHandlers = new Map<string | undefined, CardActionHandler>([
  ['notification_permission', askForNotifications],
]);

/** Runs what the server wants a card to do. `onStart` comes before anything is shown. */
export async function executeCardAction(action: CardAction, onStart?: () => void): Promise<void> {
  // An unknown or missing type resolves like a success, but `onStart` is not called.
  const handler = cardActionHandlers.get(action.type);
  if (!handler) {
    logger.warn(`[cardActions] No handler found for action type: ${action.type}`);
    return;
  }
  try {
    // Without `await` a rejection would slip past the `catch` below.
    await handler(action, onStart);
  } catch (error) {
    logger.error(`[cardActions] Error executing action ${action.type}:`, error);
    throw error;
  }
}

async function askForNotifications(_action: CardAction, onStart?: () => void): Promise<void> {
  try {
    logger.log('[cardActions] Handling notification permission request');
    // Asked before `onStart`: if this or the state check fails, the card has not been told to go.
    const needsSettings = await shouldEscalateToSettings();
    logger.log('[cardActions] Escalate to settings:', needsSettings);
    logger.log('[cardActions] Current permission state:', await checkNotificationPermissionState());
    onStart?.();
    logger.log('[cardActions] Waiting 300ms before requesting permission');
    await wait(ASK_DELAY_MS);

    if (needsSettings) {
      logger.log('[cardActions] Permission permanently denied - opening settings directly');
      await openNotificationSettings();
      return;
    }
    logger.log('[cardActions] Requesting permission via system dialog');
    // A refusal is an ordinary outcome: it is logged and the promise still resolves.
    const isGranted = await requestNotificationPermission();
    logger.log(
      isGranted
        ? '[cardActions] Permission granted successfully'
        : '[cardActions] Permission denied',
    );
  } catch (error) {
    logger.error('[cardActions] Failed to handle notification permission:', error);
    throw error;
  }
}
