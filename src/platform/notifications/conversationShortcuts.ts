import { requireOptionalNativeModule } from 'expo';
import { nativeAnswer } from '@/platform/device/nativeAnswer';
import { notificationLogger } from '@/platform/diagnostics/logger';

export interface ConversationMessage {
  text: string;
  timestamp: number;
}

/** Android's conversations need a native module. A build without it shows plain notifications. */
interface NotificationShortcutModule {
  isSupported(): Promise<boolean>;
  showConversationNotification(
    shortcutId: string,
    personName: string,
    avatarPath: string | null,
    deepLink: string,
    messages: readonly ConversationMessage[],
  ): Promise<unknown>;
  resolveNotificationAvatarPath(path: string | null): Promise<string | null>;
  /** When it last cleared the chat's notification, in milliseconds since the epoch. */
  getNativeClearedTimestamp(shortcutId: string): Promise<number | null>;
  /** Whether the user has dismissed the chat's notification since the last reset. */
  wasNotificationDismissed(shortcutId: string): Promise<boolean>;
  clearDismissedState(shortcutId: string): Promise<void>;
  createOrUpdateShortcut(...shortcut: ShortcutArguments): Promise<unknown>;
  removeShortcut(shortcutId: string): Promise<boolean>;
  addListener(
    event: 'NotificationDeleted',
    listener: (event: { shortcutId: string }) => void,
  ): { remove(): void };
}

type ShortcutArguments = [
  shortcutId: string,
  personName: string,
  avatarPath: string | null,
  deepLink: string,
];

/** Its calls can fail; the functions below never do. */
export const notificationShortcut =
  requireOptionalNativeModule<NotificationShortcutModule>('NotificationShortcut');

/** Shows or updates a chat's one notification. Nothing in the result means that it is not shown. */
export async function showConversationNotification(
  shortcutId: string,
  personName: string,
  avatarPath: string | null,
  deepLink: string,
  messages: readonly ConversationMessage[],
): Promise<unknown> {
  if (!notificationShortcut) {
    notificationLogger.warn('NotificationShortcut native module not available');
    return null;
  }
  try {
    if (!(await notificationShortcut.isSupported())) {
      notificationLogger.log('Conversation notifications not supported (requires Android 11+)');
      return null;
    }
    notificationLogger.log('Showing conversation notification:', {
      shortcutId,
      personName,
      avatarPath,
      deepLink,
      messageCount: messages.length,
    });
    return await notificationShortcut.showConversationNotification(
      shortcutId,
      personName,
      avatarPath,
      deepLink,
      messages,
    );
  } catch (error) {
    notificationLogger.error('Failed to show conversation notification:', error);
    return null;
  }
}

/** The picture in a form that a notification's large icon takes. */
export async function resolveNotificationAvatarPath(path: string | null): Promise<string | null> {
  try {
    return (await notificationShortcut?.resolveNotificationAvatarPath(path)) ?? null;
  } catch (error) {
    notificationLogger.error('Failed to resolve notification avatar:', error);
    return null;
  }
}

export async function areConversationNotificationsSupported(): Promise<boolean> {
  return (await nativeAnswer(() => notificationShortcut?.isSupported())) ?? false;
}

// The next two are for whoever wants a shortcut without a notification.

export async function createConversationShortcut(...shortcut: ShortcutArguments): Promise<unknown> {
  try {
    if (!(await notificationShortcut?.isSupported())) return null;
    return (await notificationShortcut?.createOrUpdateShortcut(...shortcut)) ?? null;
  } catch (error) {
    notificationLogger.error('Failed to create conversation shortcut:', error);
    return null;
  }
}

export async function removeConversationShortcut(shortcutId: string): Promise<boolean> {
  try {
    return (await notificationShortcut?.removeShortcut(shortcutId)) ?? false;
  } catch (error) {
    notificationLogger.error('Failed to remove conversation shortcut:', error);
    return false;
  }
}
