/*
 * Reports the next-day visit to analytics and to the server when the stored list of pending events
 * names it, then takes it off that list. The configuration only says when to look: each change of
 * its events or user runs the effect, and the names are read from storage. A ref holds the sending
 * to one per mount.
 */
import { useEffect, useRef } from 'react';
import { logger } from '@/platform/diagnostics/logger';
import { getItem, MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { apiService } from '@/services/api/apiService';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';

const { D1_APP_OPEN } = ANALYTICS_EVENTS;

/** Tells that the user came back on the next day, when the server waits to hear it. */
export function useD1AppOpenEvent(userConfig: UserConfig | null): void {
  const isSent = useRef(false);
  const events = userConfig?.events;
  const userId = userConfig?.user?.user_id;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another user has other events
  useEffect(() => {
    if (isSent.current || !Array.isArray(events)) return;
    // While the event is not due this stays false, so a later configuration makes the hook look
    // again.
    isSent.current = sendD1AppOpen();
  }, [events, userId]);
}

/** Whether the event was due. */
function sendD1AppOpen(): boolean {
  const pending = readPendingEvents();
  if (!pending.includes(D1_APP_OPEN)) return false;
  try {
    trackEvent(D1_APP_OPEN);
    // The promise is not awaited, so the try around it would not see a rejection; it needs a catch
    // of its own.
    apiService
      .syncEvents([D1_APP_OPEN])
      .catch((error) => logger.error('Error syncing D1_APP_OPEN event:', error));
    // The other entries keep their order: ["tutorial","d1_app_open"] becomes ["tutorial"].
    setItem(MMKV_KEYS.events, JSON.stringify(pending.filter((event) => event !== D1_APP_OPEN)));
    logger.log('D1_APP_OPEN event processed and removed from events array');
  } catch (error) {
    logger.error('Error processing D1_APP_OPEN event:', error);
  }
  // Also true after an error caught above, so a failure is not tried again during this mount.
  return true;
}

function readPendingEvents(): unknown[] {
  try {
    const events: unknown = JSON.parse(getItem(MMKV_KEYS.events) || '[]');
    // Stored JSON that is valid but no list counts as nothing pending, just like a missing item.
    return Array.isArray(events) ? events : [];
  } catch (error) {
    logger.error('Error parsing events from storage:', error);
    return [];
  }
}
