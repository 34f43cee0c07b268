import { logger } from '@/platform/diagnostics/logger';
import { type AccountScope, accountScope } from '@/services/session/accountScope';
import { type EventParams, trackEvent } from './analytics';
import { getExternalEventStatus, markExternalEventFired } from './externalEventsApi';

export interface ExternalEventKey {
  provider: string;
  eventName: string;
  /** Everything after the second colon, colons included. */
  suffix: string;
}

const eventLogger = logger.withPrefix('ExternalEvents');
/** Whose each key is: the next account may have the same one to handle. */
const keysInProgress = new Map<string, AccountScope>();

/** Sends an event that the server named, when the server still waits for it. Never fails. */
export async function processExternalEvent(key: string): Promise<void> {
  const parsed = parseExternalEventKey(key);
  if (!parsed) {
    eventLogger.warn('[externalEvents] Unparseable key, skipping:', key);
    return;
  }
  if (keysInProgress.get(key)?.isCurrent()) return;

  const account = accountScope();
  keysInProgress.set(key, account);
  try {
    const { status, payload } = await getExternalEventStatus(key);
    if (status !== 'pending' || !account.isCurrent()) return;
    await fireExternalEvent(parsed, payload);
    if (account.isCurrent()) await markExternalEventFired(key);
  } catch (error) {
    if (account.isCurrent()) eventLogger.error('[externalEvents] gate failed for', key, error);
  } finally {
    if (keysInProgress.get(key) === account) keysInProgress.delete(key);
  }
}

/** Starts the handling of each key and waits for none. The list is as the server sent it. */
export function processExternalEventsFromConfig(keys: unknown): void {
  if (!Array.isArray(keys)) return;
  for (const key of keys) if (typeof key === 'string') void processExternalEvent(key);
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
