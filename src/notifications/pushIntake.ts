import { isScript } from '@/components/webView/openLink';
import { prepareDatabases } from '@/platform/database/sqlite';
import { notificationLogger } from '@/platform/diagnostics/logger';
import { appLinks } from '@/platform/links/appLinks';
import { notificationShortcut } from '@/platform/notifications/conversationShortcuts';
import {
  localNotifications,
  type NotificationEvent,
  type ShownNotification,
} from '@/platform/notifications/localNotifications';
import { PushNotConfiguredError } from '@/platform/notifications/PushNotConfiguredError';
import { type PushMessage, pushMessaging } from '@/platform/notifications/pushMessaging';
import { activeChatTracker } from '@/services/chat/activeChats';
import { logError } from '@/services/crashReporting';
import { getSlugFromChatUrl, isChatNotification } from '@/services/links/deepLink';
import { tagUrlWithSource } from '@/services/links/linkSource';
import { cleanupOldAvatars } from './avatarCache';
import {
  DEFAULT_CHANNEL,
  displayMessagingStyleNotification,
  displaySimpleNotification,
} from './chatNotification';
import { getMessagingData } from './chatPush';
import { clearDismissedState, clearMessageCache, setDismissedState } from './messageCache';
import { recordNotificationReceived } from './notificationEvents';
import { buildDeepLinkFromNotificationData } from './notificationLinks';
import { registerFCMToken } from './pushToken';

/*
 * Push messages and what the user does with notifications. Much of this runs while the app has no
 * view, so nothing here may need one.
 */

/**
 * Handles what arrives outside the app, from the first moment of a start. A message waits
 * until its events can be recorded. Resolves when the messages of a closed app are dealt with.
 */
export function registerBackgroundHandlers(): Promise<void> {
  localNotifications.setBackgroundEventHandler(handleNotificationEvent);
  return pushMessaging.setBackgroundHandler(async (message) => {
    await prepareDatabases();
    await handleBackgroundNotification(message);
  });
}

/** Answers the function that ends the subscriptions. */
export async function initializeNotifee(): Promise<() => void> {
  await localNotifications.createChannel({ id: DEFAULT_CHANNEL, name: 'Default Channel' });
  await localNotifications.createChannel({
    id: 'high-priority',
    name: 'High Priority',
    sound: 'default',
  });
  await cleanupOldAvatars();
  // The push service sets the device up when it is first asked.
  await pushMessaging.getToken().catch((error) => {
    if (!(error instanceof PushNotConfiguredError)) logError(error);
  });

  const subscriptions = [
    localNotifications.onForegroundEvent((event) => void handleNotificationEvent(event)),
    pushMessaging.onTokenRefresh((token) => void registerFCMToken(token)),
    followNativeDismissals(),
  ];
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}

function followNativeDismissals(): () => void {
  const subscription = notificationShortcut?.addListener('NotificationDeleted', ({ shortcutId }) =>
    forgetDismissedChat(shortcutId),
  );
  return () => subscription?.remove();
}

/** Reports the push messages that arrive while the user is in the app. */
export function setupNotificationHandlers(onMessage: (message: PushMessage) => void): () => void {
  return pushMessaging.onMessage(onMessage);
}

/** Rejects when the message cannot be shown. */
export async function onMessageReceived(message: PushMessage, appState: string): Promise<void> {
  const receivedAt = Date.now();
  const { messageId, sentTime, data } = message;
  if (isRepeated(messageId || `${sentTime}-${data?.uri || 'no-uri'}`)) return;
  try {
    await displayForegroundNotification(message, appState);
  } finally {
    recordReceived(message, receivedAt, appState);
  }
}

async function displayForegroundNotification(
  message: PushMessage,
  appState: string,
): Promise<void> {
  if (appState !== 'active' || checkActiveSession(message.data)) return;
  await handleNotificationDisplay(message);
}

/** Whether the user has the chat of the message open. */
function checkActiveSession(data: PushMessage['data']): boolean {
  const link = buildDeepLinkFromNotificationData(data);
  const slug = link && isChatNotification(link) ? getSlugFromChatUrl(link) : null;
  return slug !== null && activeChatTracker.isActive(slug);
}

/** Rejects when the message cannot be shown. */
export async function handleBackgroundNotification(message: PushMessage): Promise<void> {
  const receivedAt = Date.now();
  try {
    // The system shows every other message by itself.
    const chat = getMessagingData(message);
    if (chat) await displayMessagingStyleNotification(chat, message.data ?? {});
  } finally {
    recordReceived(message, receivedAt, 'background');
  }
}

export async function handleNotificationDisplay(message: PushMessage): Promise<void> {
  const chat = getMessagingData(message);
  if (chat) await displayMessagingStyleNotification(chat, message.data ?? {});
  else await displaySimpleNotification(message);
}

export async function handleNotificationEvent({
  type,
  notification,
}: NotificationEvent): Promise<void> {
  const slug = extractSlugFromNotification(notification);
  if (!slug) notificationLogger.warn(WITHOUT_SLUG[type], notification);
  if (type === 'dismissed') {
    if (slug) forgetDismissedChat(slug);
    return;
  }
  if (slug) {
    clearDismissedState(slug);
    clearMessageCache(slug);
  }
  const link = notification.data?.uri;
  if (typeof link !== 'string' || !link || isScript(link)) return;
  openSoon(tagUrlWithSource(link, 'notification'));
}

const WITHOUT_SLUG: Record<NotificationEvent['type'], string> = {
  press: 'Could not extract slug from pressed notification:',
  dismissed: 'Could not extract slug from dismissed notification:',
};

function forgetDismissedChat(slug: string): void {
  setDismissedState(slug);
  clearMessageCache(slug);
}

/** On the next turn: the system waits for the handler of the press. */
function openSoon(link: string): void {
  setTimeout(() => {
    appLinks
      .open(link)
      .catch((error) => notificationLogger.error('Error navigating to deep link:', error));
  }, 0);
}

const CHAT_ID_PREFIX = 'chat_';

function extractSlugFromNotification({ id, tag, data }: ShownNotification): string | null {
  if (tag) return tag;
  if (typeof data?.sender_identifier === 'string' && data.sender_identifier) {
    return data.sender_identifier;
  }
  return id?.startsWith(CHAT_ID_PREFIX) ? id.slice(CHAT_ID_PREFIX.length) : null;
}

function recordReceived(message: PushMessage, receivedAt: number, appState: string): void {
  try {
    recordNotificationReceived(message, receivedAt, appState);
  } catch (error) {
    notificationLogger.error('Failed to record notification.received:', error);
  }
}

const MOST_SEEN = 100;
const KEPT_SEEN = 50;

let seen = new Set<string>();

/** The push service can deliver a message twice. */
function isRepeated(key: string): boolean {
  if (seen.has(key)) return true;
  seen.add(key);
  if (seen.size > MOST_SEEN) seen = new Set([...seen].slice(-KEPT_SEEN));
  return false;
}
