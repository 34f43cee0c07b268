import { recordClientEvent } from '@/services/clientEvents/recorder';
import {
  type NotificationData,
  parseNotificationIntentFromData,
  parseNotificationIntentFromUrl,
} from './notificationLinks';

/**
 * The road by which an opened notification reached the app: the system's link event, the press
 * event of a notification that the app shows, or any other.
 */
export type ClickOrigin = 'linking' | 'local-press' | 'other';

interface Click {
  at: number;
  origin: ClickOrigin;
}

/** One tap can arrive by two roads at nearly the same moment. */
const SAME_TAP_MS = 1500;
const KEPT_KEYS = 100;
const KEPT_CLICKS = 100;

const recentClicks = new Map<string, readonly Click[]>();

/** Records that the user opened a notification: once for a tap that arrives by two roads. */
export function recordNotificationClicked(link: string, origin: ClickOrigin = 'other'): void {
  const { intentId } = parseNotificationIntentFromUrl(link);
  const key = intentId ?? link;
  const now = Date.now();
  const recent = (recentClicks.get(key) ?? []).filter(({ at }) => now - at < SAME_TAP_MS);

  const [first, ...others] = recent;
  if (origin !== 'other' && first && first.origin !== origin) {
    if (others.length > 0) recentClicks.set(key, others);
    else recentClicks.delete(key);
    return;
  }

  const isRecorded = recordClientEvent('notification.clicked', {
    ...(intentId && { intent_id: intentId }),
    action: 'open',
  });
  if (!isRecorded || origin === 'other') return;

  recentClicks.delete(key);
  recentClicks.set(key, [...recent, { at: now, origin }].slice(-KEPT_CLICKS));
  const [oldest] = recentClicks.keys();
  if (recentClicks.size > KEPT_KEYS && oldest !== undefined) recentClicks.delete(oldest);
}

/** Records that a push arrived; one that does not say when it was sent is left out. */
export function recordNotificationReceived(
  push: { data?: NotificationData; sentTime?: number },
  receivedAt: number,
  appState: string,
): void {
  if (!push.sentTime) return;
  const { intentId } = parseNotificationIntentFromData(push.data);
  recordClientEvent(
    'notification.received',
    {
      ...(intentId && { intent_id: intentId }),
      sent_at: push.sentTime,
      received_at: receivedAt,
    },
    { appState },
  );
}
