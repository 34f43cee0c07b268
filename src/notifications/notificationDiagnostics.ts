import { notificationLogger } from '@/platform/diagnostics/logger';
import {
  areConversationNotificationsSupported,
  notificationShortcut,
} from '@/platform/notifications/conversationShortcuts';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { notificationPermission } from '@/platform/notifications/notificationPermission';
import { DEFAULT_CHANNEL, displayMessagingStyleNotification } from './chatNotification';

// For the people who build the app: call these from a developer screen or a debugger.

export interface NotificationStatus {
  platform: 'android';
  hasShortcutModule: boolean;
  /** Null without the module. */
  supportsConversations: boolean | null;
  /** Whether the system answers at all. */
  isLibraryAvailable: boolean;
  /** Null when the system does not tell. */
  isPermitted: boolean | null;
  hasDefaultChannel: boolean;
}

/** What stands between the app and a notification on this device. */
export async function checkNotificationStatus(): Promise<NotificationStatus> {
  const [hasChannel, isPermitted] = await Promise.all([
    localNotifications.hasChannel(DEFAULT_CHANNEL).catch(() => null),
    notificationPermission.isGranted().catch(() => null),
  ]);
  const status: NotificationStatus = {
    platform: 'android',
    hasShortcutModule: notificationShortcut !== null,
    supportsConversations: notificationShortcut && (await areConversationNotificationsSupported()),
    isLibraryAvailable: hasChannel !== null,
    isPermitted,
    hasDefaultChannel: hasChannel === true,
  };
  notificationLogger.log('Notification status check:', status);
  return status;
}

/** Shows a chat notification as a push message would. */
export async function testNotification(): Promise<void> {
  const uri = 'app://mirelo/chat/test-user';
  const now = Date.now();
  await displayMessagingStyleNotification(
    {
      sender_identifier: 'test-user',
      sender_name: 'Test User',
      sender_avatar: '',
      messages: [
        { text: 'Hello!', timestamp: now - 10_000 },
        { text: 'This is what a chat notification looks like.', timestamp: now },
      ],
    },
    { uri, sender_identifier: 'test-user' },
  );
}
