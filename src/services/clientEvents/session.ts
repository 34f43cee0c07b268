import { MMKV_KEYS, storage } from '@/platform/storage/storage';
import { uuidv7, uuidv7TimestampMs } from './uuidv7';

// A session is one stretch of use. Its id carries the time at which it started.

export const SESSION_STALE_MS = 1_800_000;

let startedInThisRun = false;

/** The current session; the first use in every process run starts a new one. */
export function getSessionId(now: number = Date.now()): string {
  const stored = startedInThisRun && storage.getString(MMKV_KEYS.CLIENT_EVENTS_SESSION_ID);
  return stored || resetSession(now);
}

export function resetSession(now: number = Date.now()): string {
  const id = uuidv7(now);
  storage.set(MMKV_KEYS.CLIENT_EVENTS_SESSION_ID, id);
  touchSession(now);
  startedInThisRun = true;
  return id;
}

/** Keeps the session, or starts another one after a long time without activity. */
export function rotateSessionIfStale(now: number = Date.now()): string {
  const lastActiveAt = storage.getNumber(MMKV_KEYS.CLIENT_EVENTS_SESSION_LAST_ACTIVE_AT) || 0;
  const isStale = lastActiveAt === 0 || now - lastActiveAt > SESSION_STALE_MS;
  if (!startedInThisRun || isStale) return resetSession(now);
  touchSession(now);
  return getSessionId(now);
}

/** Records activity in the session. */
export function touchSession(now: number = Date.now()): void {
  storage.set(MMKV_KEYS.CLIENT_EVENTS_SESSION_LAST_ACTIVE_AT, now);
}

export function getSessionDurationMs(now: number = Date.now()): number {
  const startedAt = uuidv7TimestampMs(getSessionId(now));
  return startedAt > 0 ? Math.max(0, now - startedAt) : 0;
}
