import { MMKV_KEYS, storage } from '@/platform/storage/storage';
import { buildContext, normalizeAppState } from './context';
import { CLIENT_EVENT_TYPES, type ClientEventName } from './eventTypes';
import { logClientEventsErrorOnce } from './reportOnce';
import { getSessionId, touchSession } from './session';
import { deletePendingEvent, insert } from './store';
import { uuidv7 } from './uuidv7';

export interface RecordOptions {
  /** Events of priority 1 are sent first, and soon. Notification events have it by default. */
  priority?: number;
  userId?: string;
  appState?: string;
}

export interface RecordedEventNotice {
  name: ClientEventName;
  priority: number;
  userId: string;
  createdAt: number;
}

type Listener = (event: RecordedEventNotice) => void;

let listeners: readonly Listener[] = [];

/**
 * Writes an event to the local queue, from which it is sent later. Answers its id, or null when
 * nothing was stored. Never throws.
 */
export function recordClientEvent(
  name: ClientEventName,
  properties: Record<string, unknown>,
  options: RecordOptions = {},
): string | null {
  try {
    const createdAt = Date.now();
    const priority = options.priority ?? (name.startsWith('notification.') ? 1 : 0);
    const userId = options.userId ?? getClientEventsUserId();
    if (!userId) return null;

    getSessionId(createdAt);
    if (normalizeAppState(options.appState) === 'foreground') touchSession(createdAt);

    const eventId = uuidv7(createdAt);
    const isStored = insert({
      event_id: eventId,
      user_id: userId,
      event_name: name,
      event_type: CLIENT_EVENT_TYPES[name],
      created_at: createdAt,
      context_json: JSON.stringify(buildContext(options.appState)),
      props_json: JSON.stringify(properties),
      priority,
    });
    if (!isStored) return null;

    notifyListeners({ name, priority, userId, createdAt });
    return eventId;
  } catch (error) {
    logClientEventsErrorOnce('record', error);
    return null;
  }
}

/** Takes an event back. Answers false once it is on its way to the server. */
export function retractClientEvent(eventId: string): boolean {
  return deletePendingEvent(eventId) > 0;
}

/** Tells the listener about every stored event until the returned function is called. */
export function onClientEventRecorded(listener: Listener): () => void {
  listeners = [...listeners, listener];
  return () => {
    const index = listeners.indexOf(listener);
    listeners = listeners.filter((_, position) => position !== index);
  };
}

/** The user who owns new events; empty when nobody does, and then nothing is recorded. */
export function getClientEventsUserId(): string {
  return storage.getString(MMKV_KEYS.CLIENT_EVENTS_USER_ID) ?? '';
}

export function setClientEventsUserId(userId: string | null): void {
  try {
    if (userId) storage.set(MMKV_KEYS.CLIENT_EVENTS_USER_ID, userId);
    else storage.remove(MMKV_KEYS.CLIENT_EVENTS_USER_ID);
  } catch (error) {
    logClientEventsErrorOnce('set_user_id', error);
  }
}

function notifyListeners(event: RecordedEventNotice): void {
  for (const listener of listeners) {
    try {
      listener(event);
    } catch {
      // The event is stored; whoever listens must not undo that for the one who recorded it.
    }
  }
}
