import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  type Notification,
  registerTaskAsync,
  unregisterForNotificationsAsync,
} from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { notificationLogger } from '@/platform/diagnostics/logger';
import { appState } from '@/platform/lifecycle/appState';
import { messageOf } from '@/values/messageOf';
import { PushNotConfiguredError } from './PushNotConfiguredError';

export interface PushMessage {
  messageId?: string;
  /** Milliseconds since the epoch. */
  sentTime?: number;
  data?: Readonly<Record<string, unknown>>;
  /** What the system shows by itself while the user is not in the app. */
  notification?: { title?: string; body?: string; android?: { imageUrl?: string } };
}

type Unsubscribe = () => void;

export interface PushMessaging {
  /** Names this installation to those who send to it. */
  getToken(): Promise<string>;
  /** What is sent to the name that this installation has had reaches nobody any more. Never rejects. */
  deleteToken(): Promise<void>;
  onTokenRefresh(listener: (token: string) => void): Unsubscribe;
  /** Reports what arrives while the user is in the app. */
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  /**
   * Takes what arrives at any other time, and needs no view to do so. Resolves when the messages that
   * waited for the app to start are dealt with.
   */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): Promise<void>;
  /** Reports the tap on what the system showed while the app was in the background. */
  onOpened(listener: (message: PushMessage) => void): Unsubscribe;
  /** The message whose tap started the app. */
  getInitialMessage(): Promise<PushMessage | null>;
}

const BACKGROUND_TASK = 'push-messages';
/** What Android and iOS name as missing; the failure has no code of its own. */
const MISSING_CONFIGURATION = /googleServicesFile|aps-environment/;

/** A new token is asked for only when the old one is gone. */
let deletion = Promise.resolve();

/** The phone's own push service. Its build needs the service's configuration file. */
export const pushMessaging: PushMessaging = {
  async getToken() {
    await deletion;
    try {
      return String((await getDevicePushTokenAsync()).data);
    } catch (error) {
      const message = messageOf(error);
      throw MISSING_CONFIGURATION.test(message) ? new PushNotConfiguredError(message) : error;
    }
  },

  deleteToken() {
    deletion = unregisterForNotificationsAsync().catch((error) =>
      notificationLogger.warn('The push token could not be deleted:', error),
    );
    return deletion;
  },

  onTokenRefresh(listener) {
    const subscription = addPushTokenListener(({ data }) => listener(String(data)));
    return () => subscription.remove();
  },

  onMessage(listener) {
    const subscription = addNotificationReceivedListener((notification) => {
      const message = pushedMessage(notification);
      if (message && appState.current === 'active') listener(message);
    });
    return () => subscription.remove();
  },

  async setBackgroundHandler(handler) {
    defineTask<RemoteMessage>(BACKGROUND_TASK, async ({ data }) => {
      const isTap = 'actionIdentifier' in data;
      if (!isTap && appState.current !== 'active') await handler(toPushMessage(data));
    });
    registerTaskAsync(BACKGROUND_TASK).catch((error) =>
      notificationLogger.error('Push messages cannot reach the closed app:', error),
    );
  },

  onOpened(listener) {
    const subscription = addNotificationResponseReceivedListener(({ notification }) => {
      const message = pushedMessage(notification);
      if (message) listener(message);
    });
    return () => subscription.remove();
  },

  async getInitialMessage() {
    const response = getLastNotificationResponse();
    return response ? pushedMessage(response.notification) : null;
  },
};

interface RemoteMessage {
  messageId?: string | null;
  sentTime?: number;
  data?: Record<string, unknown>;
  notification?: { title?: string | null; body?: string | null; imageUrl?: string | null } | null;
}

/** Null for a notification that the app itself has shown. */
function pushedMessage({ date, request }: Notification): PushMessage | null {
  const { trigger, content, identifier } = request;
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return null;
  if ('remoteMessage' in trigger && trigger.remoteMessage) {
    return toPushMessage(trigger.remoteMessage);
  }
  const data = 'payload' in trigger ? trigger.payload : undefined;
  return toPushMessage({ messageId: identifier, sentTime: date, data, notification: content });
}

function toPushMessage({ messageId, sentTime, data, notification }: RemoteMessage): PushMessage {
  return {
    messageId: messageId ?? undefined,
    sentTime,
    data,
    notification: notification
      ? {
          title: notification.title ?? undefined,
          body: notification.body ?? undefined,
          android: { imageUrl: notification.imageUrl ?? undefined },
        }
      : undefined,
  };
}
