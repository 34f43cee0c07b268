import { logError } from '@/services/crashReporting';

const reportedTags = new Set<string>();

/** Reports a failure of the client events to crash reporting, once per tag and process run. */
export function logClientEventsErrorOnce(tag: string, cause: unknown): void {
  if (reportedTags.has(tag)) return;
  reportedTags.add(tag);
  try {
    const original = cause instanceof Error ? cause : new Error(String(cause));
    const error = new Error(`[clientEvents:${tag}] ${original.message}`, { cause: original });
    error.stack = original.stack;
    logError(error, { subsystem: 'client_events', tag });
  } catch {
    // A failing report must not disturb the caller, whose own failure this is about.
  }
}
