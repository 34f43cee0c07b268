import { notificationLogger } from '@/platform/diagnostics/logger';
import { addQueryPair, decodeValue } from '@/services/links/linkQuery';
import { asRecord } from '@/values/records';

/** The data fields of a push message or of a notification that the app shows. */
export type NotificationData = Readonly<Record<string, unknown>>;

/** Names the push that a notification or its link goes back to. */
export interface NotificationIntent {
  intentId?: string;
}

/** The link that a notification opens. */
export function buildDeepLinkFromNotificationData(data: unknown): string | null {
  const uri = fieldOf(data, 'uri');
  if (uri) return uri;
  notificationLogger.warn('No URI in notification data');
  return null;
}

export function parseNotificationIntentFromData(data: unknown): NotificationIntent {
  const intentId = fieldOf(data, 'intent_id');
  return intentId ? { intentId } : {};
}

export function parseNotificationIntentFromUrl(url: string): NotificationIntent {
  const [, value] = url.match(/[?&]intent_id=([^&#]+)/) ?? [];
  return value ? { intentId: decodeValue(value) ?? value } : {};
}

/** Lets the click on a notification be tied to its push. */
export function appendNotificationIntentToUrl(url: string, data: unknown): string {
  const { intentId } = parseNotificationIntentFromData(data);
  if (!url || !intentId || /[?&]intent_id=/.test(url)) return url;
  return addQueryPair(url, `intent_id=${encodeURIComponent(intentId)}`);
}

function fieldOf(data: unknown, name: string): string | undefined {
  const value = asRecord(data)[name];
  return typeof value === 'string' && value ? value : undefined;
}
