import { baseUrl, devMode } from '@/config/buildConfig';
import { notificationLogger } from '@/platform/diagnostics/logger';
import type { PushMessage } from '@/platform/notifications/pushMessaging';
import { asRecord } from '@/values/records';
import type { NotificationData } from './notificationLinks';

export interface ChatMessage {
  text: string;
  /** Milliseconds since the epoch. */
  timestamp: number;
}

/** What a character wrote, as the server's push messages tell it. */
export interface ChatMessagingData {
  notification_type: 'chat';
  /** The slug of the character, which names its chat. */
  sender_identifier: string;
  sender_name: string;
  sender_avatar: string;
  messages: readonly ChatMessage[];
  uri?: string;
}

/**
 * Shows every push message as a chat's, for work on the look of these. Take the `false` away to turn
 * it on in developer builds.
 */
export const DEBUG_MESSAGING_NOTIFICATION: boolean = devMode && false;

/** Null for a message that is not a chat's. */
export function getMessagingData({ data, notification }: PushMessage): ChatMessagingData | null {
  if (DEBUG_MESSAGING_NOTIFICATION) return { ...DEMO_CHAT, uri: text(data?.uri) || undefined };
  if (!isMessagingNotification(data)) return null;
  const messages = parseMessages(data, notification?.body);
  if (messages.length === 0) {
    notificationLogger.warn('No messages found in notification data');
    return null;
  }
  return {
    notification_type: 'chat',
    sender_identifier: text(data.sender_identifier),
    sender_name: text(data.sender_name),
    sender_avatar: text(data.sender_avatar),
    messages,
    uri: text(data.uri) || undefined,
  };
}

function isMessagingNotification(data?: NotificationData): data is NotificationData {
  return data?.notification_type === 'chat' && Boolean(data.sender_identifier);
}

export function parseMessages(data: NotificationData, body?: string): ChatMessage[] {
  const listed = parseList(data.messages);
  if (listed.length > 0) return listed.map(parseEntry);
  if (data.message_text) {
    return [{ text: text(data.message_text), timestamp: normalizeTimestamp(data.timestamp) }];
  }
  return body ? [{ text: body, timestamp: Date.now() }] : [];
}

function parseList(messages: unknown): unknown[] {
  if (!messages) return [];
  try {
    const list: unknown = typeof messages === 'string' ? JSON.parse(messages) : messages;
    return Array.isArray(list) ? list : [];
  } catch (error) {
    notificationLogger.error('Error parsing messages array:', error);
    return [];
  }
}

function parseEntry(entry: unknown): ChatMessage {
  const fields = asRecord(entry);
  return {
    text: text(fields.text) || text(fields.message_text),
    timestamp: normalizeTimestamp(fields.timestamp),
  };
}

/** Times below this are in seconds. */
const FIRST_MILLISECOND_TIME = 10_000_000_000;

/** Senders give seconds or milliseconds; a time that cannot be read is now. */
function normalizeTimestamp(value: unknown): number {
  const time = Number(value);
  if (!time) return Date.now();
  return time < FIRST_MILLISECOND_TIME ? time * 1000 : time;
}

function text(value: unknown): string {
  return typeof value === 'string' ? value : '';
}

const startedAt = Date.now();

const DEMO_CHAT: ChatMessagingData = {
  notification_type: 'chat',
  sender_identifier: 'ysol',
  sender_name: 'Ysol',
  sender_avatar: `${baseUrl}/media/characters/meera-stargazer.webp`,
  messages: [
    { text: 'Hey!', timestamp: startedAt - 30_000 },
    { text: 'How was your day?', timestamp: startedAt - 15_000 },
    { text: 'I have a story for you.', timestamp: startedAt },
  ],
};
