import { notificationLogger } from '@/platform/diagnostics/logger';
import { notificationShortcut } from '@/platform/notifications/conversationShortcuts';
import { getItem, removeItem, setItem, storage } from '@/platform/storage/storage';
import { accountScope } from '@/services/session/accountScope';

/*
 * What a chat's notification has collected so far. The conversations module handles its notifications
 * while no script runs, so it remembers dismissals and clears too.
 */

export interface CachedMessage {
  text: string;
  /** Milliseconds since the epoch. */
  timestamp: number;
  senderName: string;
  senderAvatar: string;
}

const KEPT_MESSAGES = 5;
/** Clocks of sender and device differ a little. */
const CLOCK_TOLERANCE_MS = 1000;
const JUST_CLEARED_MS = 1000;

const messagesKey = (slug: string) => `notification_messages_${slug}`;
const clearedKey = (slug: string) => `notification_cleared_${slug}`;
const dismissedKey = (slug: string) => `notification_dismissed_${slug}`;

/** Oldest first. */
export async function getCachedMessages(slug: string): Promise<CachedMessage[]> {
  try {
    const clearedAt = getClearTime(slug);
    if (clearedAt !== null && Date.now() - clearedAt < JUST_CLEARED_MS) return [];

    const nativeClearedAt = await getNativeClearTime(slug);
    if (nativeClearedAt !== null && nativeClearedAt > (clearedAt ?? 0)) {
      removeItem(messagesKey(slug));
      setItem(clearedKey(slug), String(nativeClearedAt));
      return [];
    }

    const stored = getItem(messagesKey(slug));
    if (!stored) return [];
    const messages: CachedMessage[] = JSON.parse(stored);
    // The module's time would count as a new clear as soon as ours is gone.
    if (nativeClearedAt === null && clearedAt !== null) removeItem(clearedKey(slug));
    return messages;
  } catch (error) {
    notificationLogger.error('Error getting cached messages:', error);
    return [];
  }
}

/** Answers what the notification is to show: nothing when all of it was cleared before. */
export async function addMessagesToCache(
  slug: string,
  incoming: readonly CachedMessage[],
): Promise<readonly CachedMessage[]> {
  const account = accountScope();
  try {
    const clearTimes = [getClearTime(slug), await getNativeClearTime(slug)];
    if (clearTimes.some((clearedAt) => isOlderThanClear(incoming, clearedAt))) return [];

    const existing = await getCachedMessages(slug);
    if (!account.isCurrent()) return [];
    const merged = mergeMessages(existing, incoming);
    if (merged !== existing) setItem(messagesKey(slug), JSON.stringify(merged));
    return merged;
  } catch (error) {
    notificationLogger.error('Error adding messages to cache:', error);
    return incoming;
  }
}

/** The same list when nothing is new. */
function mergeMessages(
  existing: readonly CachedMessage[],
  incoming: readonly CachedMessage[],
): readonly CachedMessage[] {
  const known = new Set(existing.map(({ text }) => text));
  const added = incoming.filter(({ text }) => !known.has(text));
  return added.length > 0 ? [...existing, ...added].slice(-KEPT_MESSAGES) : existing;
}

/** A display that only makes room for new messages leaves no time behind. */
export function clearMessageCache(slug: string, setTimestamp = true): void {
  try {
    removeItem(messagesKey(slug));
    if (setTimestamp) setItem(clearedKey(slug), String(Date.now()));
  } catch (error) {
    notificationLogger.error('Error clearing message cache:', error);
  }
}

export function setDismissedState(slug: string): void {
  try {
    setItem(dismissedKey(slug), true);
  } catch (error) {
    notificationLogger.error('Error setting dismissed state:', error);
  }
}

export function clearDismissedState(slug: string): void {
  try {
    removeItem(dismissedKey(slug));
  } catch (error) {
    notificationLogger.error('Error clearing dismissed state:', error);
  }
}

/** Whether the user has dismissed the chat's notification, with or without a running script. */
export async function readDismissedState(slug: string): Promise<boolean> {
  if (getDismissedState(slug)) return true;
  try {
    return (await notificationShortcut?.wasNotificationDismissed(slug)) ?? false;
  } catch (error) {
    notificationLogger.error('Error reading native dismissed state:', error);
    return false;
  }
}

/** The next message begins a new history. */
export async function startNewHistory(slug: string): Promise<void> {
  clearMessageCache(slug, false);
  clearDismissedState(slug);
  try {
    await notificationShortcut?.clearDismissedState(slug);
  } catch (error) {
    notificationLogger.error('Error clearing native dismissed state:', error);
  }
}

function getDismissedState(slug: string): boolean {
  try {
    return storage.getBoolean(dismissedKey(slug)) === true;
  } catch (error) {
    notificationLogger.error('Error reading dismissed state:', error);
    return false;
  }
}

function getClearTime(slug: string): number | null {
  const time = Number(getItem(clearedKey(slug)) || Number.NaN);
  return Number.isFinite(time) ? time : null;
}

async function getNativeClearTime(slug: string): Promise<number | null> {
  try {
    return (await notificationShortcut?.getNativeClearedTimestamp(slug)) ?? null;
  } catch (error) {
    notificationLogger.error('Error getting native clear time:', error);
    return null;
  }
}

function isOlderThanClear(messages: readonly CachedMessage[], clearedAt: number | null): boolean {
  if (clearedAt === null) return false;
  return messages.every(({ timestamp }) => timestamp < clearedAt - CLOCK_TOLERANCE_MS);
}
