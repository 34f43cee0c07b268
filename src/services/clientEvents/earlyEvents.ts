import { MMKV_KEYS, storage } from '@/platform/storage/storage';
import { logClientEventsErrorOnce } from './reportOnce';

// A browser gets its database after the first screen. Events from before that wait here, where they
// outlast a reload too.

const MOST_EARLY_EVENTS = 100;

/** An event as recording hands it over. */
export interface RecordedEvent {
  event_id: string;
  user_id: string;
  event_name: string;
  event_type: string;
  created_at: number;
  context_json: string;
  props_json: string;
  priority: number;
}

/** Answers false when there is no room left. */
export function keepEarlyEvent(event: RecordedEvent): boolean {
  const events = [...readEarlyEvents(), event];
  if (events.length > MOST_EARLY_EVENTS) return false;
  storage.set(MMKV_KEYS.CLIENT_EVENTS_EARLY, JSON.stringify(events));
  return true;
}

/** The oldest first; each is handed out once. */
export function takeEarlyEvents(): RecordedEvent[] {
  const events = readEarlyEvents();
  if (events.length > 0) storage.remove(MMKV_KEYS.CLIENT_EVENTS_EARLY);
  return events;
}

function readEarlyEvents(): RecordedEvent[] {
  try {
    return JSON.parse(storage.getString(MMKV_KEYS.CLIENT_EVENTS_EARLY) ?? '[]');
  } catch (error) {
    logClientEventsErrorOnce('read_early', error);
    return [];
  }
}
