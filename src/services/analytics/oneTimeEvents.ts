import { analyticsLogger } from '@/platform/diagnostics/logger';
import { getItem, MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { apiService } from '@/services/api/apiService';
import { type EventParams, trackEvent } from './analytics';

export interface OneTimeEvent {
  eventName: string;
  eventParams?: EventParams;
  /** Run just before and just after the event is tracked. */
  onBeforeTrack?: () => void;
  onAfterTrack?: () => void;
}

/**
 * Tracks an event that the server still expects from this user, at most once on this device.
 * Answers whether it was sent now, and never fails.
 */
export async function fireOneTimeEvent({
  eventName,
  eventParams,
  onBeforeTrack,
  onAfterTrack,
}: OneTimeEvent): Promise<boolean> {
  try {
    if (getFiredEvents().has(eventName)) {
      analyticsLogger.log(`One-time event ${eventName} already in fired blacklist, skipping`);
      return false;
    }
    if (!getPendingEvents().includes(eventName)) return false;

    onBeforeTrack?.();
    trackEvent(eventName, eventParams);
    onAfterTrack?.();

    setItem(MMKV_KEYS.EVENTS_FIRED, JSON.stringify([...getFiredEvents(), eventName]));
    void syncWithServer(eventName);
    setItem(MMKV_KEYS.events, JSON.stringify(without(getPendingEvents(), eventName)));
    analyticsLogger.log(`One-time event ${eventName} fired and removed`);
    return true;
  } catch (error) {
    analyticsLogger.error(`Error firing one-time event ${eventName}:`, error);
    return false;
  }
}

/** Whether the server still expects the event and this device has not fired it. */
export function hasOneTimeEvent(eventName: string): boolean {
  try {
    return !getFiredEvents().has(eventName) && getPendingEvents().includes(eventName);
  } catch {
    return false;
  }
}

export function filterFiredEvents(eventNames: string[]): string[] {
  const fired = getFiredEvents();
  return fired.size === 0 ? eventNames : eventNames.filter((name) => !fired.has(name));
}

export function getFiredEvents(): Set<string> {
  try {
    return new Set(readNames(MMKV_KEYS.EVENTS_FIRED));
  } catch {
    return new Set();
  }
}

/** A name that the server did not learn of comes back with its next list, and may fire again. */
async function syncWithServer(eventName: string): Promise<void> {
  try {
    await apiService.syncEvents([eventName]);
  } catch (error) {
    analyticsLogger.error(`Error syncing ${eventName} event:`, error);
    const remaining = without([...getFiredEvents()], eventName);
    setItem(MMKV_KEYS.EVENTS_FIRED, JSON.stringify(remaining));
  }
}

export function getPendingEvents(): string[] {
  try {
    return readNames(MMKV_KEYS.events);
  } catch (error) {
    analyticsLogger.error('Error parsing events from storage', error);
    return [];
  }
}

function readNames(key: string): string[] {
  const names: unknown = JSON.parse(getItem(key) || '[]');
  return Array.isArray(names) ? names : [];
}

const without = (names: string[], name: string) => names.filter((other) => other !== name);
