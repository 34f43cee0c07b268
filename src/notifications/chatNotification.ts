import { notificationLogger } from '@/platform/diagnostics/logger';
import {
  resolveNotificationAvatarPath,
  showConversationNotification,
} from '@/platform/notifications/conversationShortcuts';
import { localNotifications } from '@/platform/notifications/localNotifications';
import type { PushMessage } from '@/platform/notifications/pushMessaging';
import { tagUrlWithSource } from '@/services/links/linkSource';
import { type AccountScope, accountScope } from '@/services/session/accountScope';
import { useAuthStore } from '@/services/session/authStore';
import { withTimeout } from '@/services/session/timeouts';
import { fetchAndCacheAvatar, getCachedAvatarPath } from './avatarCache';
import type { ChatMessage, ChatMessagingData } from './chatPush';
import {
  addMessagesToCache,
  getCachedMessages,
  readDismissedState,
  startNewHistory,
} from './messageCache';
import { appendNotificationIntentToUrl, type NotificationData } from './notificationLinks';

export const DEFAULT_CHANNEL = 'default';

/** How long a new notification waits for its picture. */
const FIRST_WAIT_MS = 700;
/** How much longer a picture may take and still be added. */
const SECOND_WAIT_MS = 1800;

type Chat = Omit<ChatMessagingData, 'notification_type'>;

/**
 * Shows a chat's one notification, or lets it grow by these messages. Resolves when nothing more
 * will happen to it, so that the system can let go of an app that it woke up for this. Chats are
 * private: nothing is shown or kept while nobody is signed in.
 */
export async function displayMessagingStyleNotification(
  chat: Chat,
  data: NotificationData,
): Promise<void> {
  if (!useAuthStore.getState().isAuthenticated) return;
  const account = accountScope();
  const { sender_identifier: slug } = chat;
  const { latePicture } = await inTurn(slug, () => showMessages(account, chat, data));
  const picture = latePicture && (await withTimeout(latePicture, SECOND_WAIT_MS));
  if (picture) await inTurn(slug, () => addPicture(account, chat, picture, data));
}

interface Display {
  /** The download of a picture that the notification could not wait for. */
  latePicture?: Promise<string | null>;
}

async function showMessages(
  account: AccountScope,
  chat: Chat,
  data: NotificationData,
): Promise<Display> {
  const { sender_identifier: slug, sender_name: name, sender_avatar: avatarUrl } = chat;
  const cachedPicture = await getCachedAvatarPath(avatarUrl, slug);
  if (await readDismissedState(slug)) await startNewHistory(slug);

  const incoming = chat.messages.map(({ text, timestamp }) => ({
    text,
    timestamp: timestamp || Date.now(),
    senderName: name,
    senderAvatar: cachedPicture ?? avatarUrl,
  }));
  // The module may not have let go of its mark.
  if (await readDismissedState(slug)) {
    await startNewHistory(slug);
    return {};
  }
  if (!account.isCurrent()) return {};
  const messages = await addMessagesToCache(slug, incoming);
  if (messages.length === 0) return {};

  if (cachedPicture !== null) {
    await renderMessagingNotification(account, slug, name, cachedPicture, messages, data);
    return {};
  }
  const download = fetchAndCacheAvatar(avatarUrl, slug);
  const picture = await withTimeout(download, FIRST_WAIT_MS);
  await renderMessagingNotification(account, slug, name, picture ?? null, messages, data);
  return picture === undefined ? { latePicture: download } : {};
}

/** Meanwhile the notification may have grown, or been opened or dismissed. */
async function addPicture(
  account: AccountScope,
  chat: Chat,
  picture: string,
  data: NotificationData,
): Promise<void> {
  const { sender_identifier: slug, sender_name: name } = chat;
  if (await readDismissedState(slug)) return;
  const messages = await getCachedMessages(slug);
  if (messages.length > 0)
    await renderMessagingNotification(account, slug, name, picture, messages, data);
}

async function renderMessagingNotification(
  account: AccountScope,
  slug: string,
  name: string,
  picture: string | null,
  messages: readonly ChatMessage[],
  data: NotificationData,
): Promise<void> {
  if (!account.isCurrent()) return;
  const shownMessages = messages.map(({ text, timestamp }) => ({ text, timestamp }));
  const link = appendNotificationIntentToUrl(
    tagUrlWithSource(`app://mirelo/chat/${slug}`, 'notification'),
    data,
  );
  if (await showConversationNotification(slug, name, picture || null, link, shownMessages)) return;

  const icon = (await resolveNotificationAvatarPath(picture || null)) ?? picture;
  if (!account.isCurrent()) return;
  await localNotifications.display({
    id: `chat_${slug}`,
    channelId: DEFAULT_CHANNEL,
    data: withIntentInLink(data),
    conversation: {
      groupId: slug,
      personName: name,
      icon: icon || undefined,
      messages: shownMessages,
    },
  });
}

/** Ties the press on the notification to its push, as the link of a conversation does. */
function withIntentInLink(data: NotificationData): NotificationData {
  if (typeof data.uri !== 'string') return data;
  return { ...data, uri: appendNotificationIntentToUrl(data.uri, data) };
}

/** Shows the part of a push message that is meant for the system. */
export async function displaySimpleNotification({
  notification,
  data,
}: PushMessage): Promise<void> {
  if (!notification) return;
  const { title, body, android } = notification;
  const picture = android?.imageUrl || data?.image;
  const content = { channelId: DEFAULT_CHANNEL, title, body, data };
  try {
    await localNotifications.display(
      typeof picture === 'string' && picture ? { ...content, picture } : content,
    );
  } catch (error) {
    notificationLogger.error('Failed to display notification, retrying text-only:', error);
    await localNotifications
      .display(content)
      .catch((failure) =>
        notificationLogger.error('Failed to display text-only fallback notification:', failure),
      );
  }
}

const turns = new Map<string, Promise<unknown>>();

/** Displays of one chat follow each other: each builds on what the one before has stored. */
function inTurn<T>(slug: string, work: () => Promise<T>): Promise<T> {
  const turn = (turns.get(slug) ?? Promise.resolve()).then(work, work);
  turns.set(slug, turn);
  const forget = () => {
    if (turns.get(slug) === turn) turns.delete(slug);
  };
  turn.then(forget, forget);
  return turn;
}
