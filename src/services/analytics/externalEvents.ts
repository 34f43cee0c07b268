import { logger } from '@/platform/diagnostics/logger';
import { type EventParams, trackEvent } from './analytics';
import { getExternalEventStatus, markExternalEventFired } from './externalEventsApi';

export interface ExternalEventKey {
  provider: string;
  eventName: string;
  /** Everything after the second colon, colons included. */
  suffix: string;
}

const eventLogger = logger.withPrefix('ExternalEvents');
const keysInProgress = new Set<string>();

/** Sends an event that the server named, when the server still waits for it. Never fails. */
export async function processExternalEvent(key: string): Promise<void> {
  const parsed = parseExternalEventKey(key);
  if (!parsed) {
    eventLogger.warn('[externalEvents] Unparseable key, skipping:', key);
    return;
  }
  if (keysInProgress.has(key)) return;

  keysInProgress.add(key);
  try {
    const { status, payload } = await getExternalEventStatus(key);
    if (status !== 'pending') return;
    await fireExternalEvent(parsed, payload);
    await markExternalEventFired(key);
  } catch (error) {
    eventLogger.error('[externalEvents] gate failed for', key, error);
  } finally {
    keysInProgress.delete(key);
  }
}

/** Starts the handling of each key and waits for none. */
export function processExternalEventsFromConfig(keys?: readonly string[] | null): void {
  for (const key of keys ?? []) void processExternalEvent(key);
}

/** Reads "provider:event name" with an optional ":suffix". */
export function parseExternalEventKey(key: string): ExternalEventKey | null {
  const [provider, eventName, ...rest] = key.split(':');
  return provider && eventName ? { provider, eventName, suffix: rest.join(':') } : null;
}

export async function fireExternalEvent(
  { provider, eventName, suffix }: ExternalEventKey,
  payload?: EventParams | null,
): Promise<void> {
  if (provider !== 'mixpanel') {
    eventLogger.info('[externalEvents] Unknown provider, skipping:', provider);
    return;
  }
  trackEvent(eventName, { ...payload, variable: suffix });
}
