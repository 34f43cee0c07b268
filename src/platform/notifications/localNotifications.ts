import { Platform } from 'react-native';
import notifee, {
  AndroidImportance,
  type AndroidMessagingStyle,
  AndroidStyle,
  type Event,
  EventType,
  type Notification,
} from 'react-native-notify-kit';

export interface LocalNotification {
  /** Replaces what is shown under the same id; without one, the notification is a new one. */
  id?: string;
  channelId: string;
  data?: Readonly<Record<string, unknown>>;
  title?: string;
  body?: string;
  /** The address or the file of a picture that belongs to the content. */
  picture?: string;
  /** Shown in place of title and body: what one person wrote, oldest first. */
  conversation?: {
    groupId: string;
    personName: string;
    /** The address or the file of the person's picture. */
    icon?: string;
    messages: readonly { text: string; timestamp: number }[];
  };
}

export interface ShownNotification {
  id?: string;
  tag?: string;
  data?: Readonly<Record<string, unknown>>;
}

export interface NotificationEvent {
  type: 'press' | 'dismissed';
  notification: ShownNotification;
}

export interface NotificationChannel {
  id: string;
  name: string;
  sound?: 'default';
}

/** The notifications that the app itself shows outside its own screen. */
export interface LocalNotifications {
  /** Creates a channel of high importance: what the user can set the tone for, or switch off. */
  createChannel(channel: NotificationChannel): Promise<void>;
  hasChannel(id: string): Promise<boolean>;
  /** Rejects when the notification cannot be shown. */
  display(notification: LocalNotification): Promise<void>;
  /** Takes away all that the app shows. That is no dismissal by the user. */
  closeAll(): Promise<void>;
  /** Reports what the user does with a notification while in the app. */
  onForegroundEvent(listener: (event: NotificationEvent) => void): () => void;
  /** Takes what the user does at any other time, and needs no view to do so. */
  setBackgroundEventHandler(handler: (event: NotificationEvent) => Promise<void>): void;
  /** The notification whose press started the app. */
  getInitialNotification(): Promise<ShownNotification | null>;
}

/** Made at build time from the app's icons. */
const SMALL_ICON = 'ic_stat_name';

export const localNotifications: LocalNotifications = {
  async createChannel(channel) {
    await notifee.createChannel({ ...channel, importance: AndroidImportance.HIGH });
  },
  hasChannel: (id) => notifee.isChannelCreated(id),
  async display(notification) {
    await notifee.displayNotification(toLibraryForm(notification));
  },
  closeAll: () => notifee.cancelDisplayedNotifications(),
  onForegroundEvent: (listener) =>
    notifee.onForegroundEvent((received) => {
      const event = toEvent(received);
      if (event) listener(event);
    }),
  setBackgroundEventHandler(handler) {
    notifee.onBackgroundEvent(async (received) => {
      const event = toEvent(received);
      if (event) await handler(event);
    });
  },
  async getInitialNotification() {
    const initial = await notifee.getInitialNotification();
    return initial && toShown(initial.notification);
  },
};

function toLibraryForm(notification: LocalNotification): Notification {
  const { id, channelId, data, title, body, picture, conversation } = notification;
  const common = { channelId, smallIcon: SMALL_ICON, pressAction: { id: 'default' } };
  const texts = Object.fromEntries(
    Object.entries(data ?? {}).filter(([, value]) => typeof value === 'string'),
  ) as Record<string, string>;

  if (conversation) {
    const { groupId, personName, icon, messages } = conversation;
    const style: AndroidMessagingStyle = {
      type: AndroidStyle.MESSAGING,
      person: { name: personName, icon },
      messages: [...messages],
    };
    return {
      id,
      data: texts,
      android: { ...common, groupId, largeIcon: icon, circularLargeIcon: true, style },
      ios: { threadId: groupId },
      // Only Android draws a conversation by itself.
      ...(Platform.OS === 'ios' && {
        title: personName,
        body: messages.map(({ text }) => text).join('\n'),
      }),
    };
  }
  return {
    id,
    data: texts,
    title,
    body,
    android: picture
      ? {
          ...common,
          largeIcon: picture,
          style: { type: AndroidStyle.BIGPICTURE, picture, largeIcon: null },
        }
      : common,
    ios: picture ? { attachments: [{ url: picture, thumbnailHidden: false }] } : undefined,
  };
}

const EVENT_TYPES: Partial<Record<EventType, NotificationEvent['type']>> = {
  [EventType.PRESS]: 'press',
  [EventType.DISMISSED]: 'dismissed',
};

function toEvent({ type: libraryType, detail }: Event): NotificationEvent | null {
  const type = EVENT_TYPES[libraryType];
  return type ? { type, notification: toShown(detail.notification ?? {}) } : null;
}

function toShown({ id, data, android }: Notification): ShownNotification {
  return { id, data, tag: android?.tag };
}
