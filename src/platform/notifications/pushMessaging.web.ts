import { baseUrl, storageEncryptionKey } from '@/config/buildConfig';
import { notificationLogger } from '@/platform/diagnostics/logger';
import { appState } from '@/platform/lifecycle/appState';
import { openKeyValueStore } from '@/platform/storage/keyValueStore';
import { toHex } from '@/values/binaryText';
import { browserPermission, showBrowserNotification } from './browserNotifications';
import type { PushMessage, PushMessaging } from './pushMessaging';

const TOKEN_KEY = 'push_token';
const RECONNECT_AFTER_MS = 5000;

// A store of its own: the token outlives the wipe at the end of a session.
const store = openKeyValueStore({ id: 'push', encryptionKey: storageEncryptionKey });

const listeners = new Set<(message: PushMessage) => void>();
const openedListeners = new Set<(message: PushMessage) => void>();
let handleInBackground: (message: PushMessage) => Promise<void> = async () => {};
/** Ends receiving, or the wait for another page to end it. */
let connection: AbortController | null = null;

/**
 * Messages come from the app's own backend, as long as a page is open; it keeps the others for the
 * next visit. A browser gets none before its user has allowed notifications.
 */
export const pushMessaging: PushMessaging = {
  async getToken() {
    const token = store.getString(TOKEN_KEY) ?? createToken();
    connect();
    return token;
  },
  async deleteToken() {
    const token = store.getString(TOKEN_KEY);
    if (!token) return;
    store.remove(TOKEN_KEY);
    connection?.abort();
    connection = null;
    try {
      await fetch(`${baseUrl}/v1/push/messages/?token=${token}`, { method: 'DELETE' });
    } catch (error) {
      notificationLogger.warn('The push token is deleted on this device only:', error);
    }
  },
  onTokenRefresh: () => () => {},

  onMessage(listener) {
    listeners.add(listener);
    connect();
    return () => listeners.delete(listener);
  },

  async setBackgroundHandler(handler) {
    handleInBackground = handler;
    const token = store.getString(TOKEN_KEY);
    if (!token || browserPermission() !== 'granted') return;
    try {
      const answer = await fetch(`${baseUrl}/v1/push/messages/?token=${token}`);
      const { messages }: { messages: PushMessage[] } = await answer.json();
      for (const message of messages) await receiveInBackground(message);
    } catch (error) {
      notificationLogger.warn('Push messages of the last hours could not be fetched:', error);
    }
  },

  onOpened(listener) {
    openedListeners.add(listener);
    return () => openedListeners.delete(listener);
  },
  getInitialMessage: async () => null,
};

/** Whoever knows the token reads the messages, so nobody may guess it. */
function createToken(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(24));
  const token = toHex(bytes);
  store.set(TOKEN_KEY, token);
  return token;
}

/** Of several open pages one receives: each connection takes one of the few a browser allows. */
function connect(): void {
  const token = store.getString(TOKEN_KEY);
  if (connection || !token || listeners.size === 0 || browserPermission() !== 'granted') return;
  connection = new AbortController();
  const { signal } = connection;
  const receiveOn = () =>
    new Promise<void>((resolve) => {
      openStream(token, signal);
      signal.addEventListener('abort', () => resolve());
    });
  if (!navigator.locks) void receiveOn();
  // Rejects when this page stops waiting for its turn.
  else navigator.locks.request('push-messages', { signal }, receiveOn).catch(() => {});
}

function openStream(token: string, signal: AbortSignal): void {
  if (signal.aborted) return;
  const stream = new EventSource(`${baseUrl}/v1/push/stream/?token=${token}`);
  signal.addEventListener('abort', () => stream.close());
  stream.onmessage = ({ data }) => receive(JSON.parse(data));
  // The browser reconnects by itself after a lost connection, but not after an error answer.
  stream.onerror = () => {
    if (stream.readyState === EventSource.CLOSED) {
      setTimeout(() => openStream(token, signal), RECONNECT_AFTER_MS);
    }
  };
}

function receive(message: PushMessage): void {
  if (appState.current === 'active') for (const listener of [...listeners]) listener(message);
  else void receiveInBackground(message);
}

async function receiveInBackground(message: PushMessage): Promise<void> {
  if (message.notification) showSystemNotification(message, message.notification);
  try {
    await handleInBackground(message);
  } catch (error) {
    notificationLogger.error('A push message could not be handled:', error);
  }
}

/** What the system does on a phone with the part of a message that is meant for it. */
function showSystemNotification(
  message: PushMessage,
  { title = '', body, android }: NonNullable<PushMessage['notification']>,
): void {
  showBrowserNotification({
    tag: message.messageId ?? `${message.sentTime}`,
    title,
    body,
    icon: android?.imageUrl,
    onPress: () => {
      for (const listener of [...openedListeners]) listener(message);
    },
  });
}
