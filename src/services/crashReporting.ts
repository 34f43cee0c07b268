import { REGISTER_CRASHES } from '@/config/buildConfig';
import { crashReporter } from '@/platform/diagnostics/crashReporter';
import { crashLogger } from '@/platform/diagnostics/logger';

/** Switches collection on or off, as the build says. */
export function initializeCrashlytics(): void {
  crashReporter.setCollectionEnabled(REGISTER_CRASHES);
}

/** Reports an error that the app has handled. Never throws. */
export function logError(error: unknown, attributes: Record<string, unknown> = {}): void {
  crashLogger.log('[Crashlytics]: Error Call: ', error, attributes);
  if (!REGISTER_CRASHES) return;
  try {
    crashReporter.setAttribute('type', 'manual');
    for (const [name, value] of Object.entries(attributes)) {
      crashReporter.setAttribute(name, String(value));
    }
    crashReporter.recordError(error);
  } catch (failure) {
    crashLogger.error('[Crashlytics]: Failed to report an error', failure);
  }
}

/** Adds a line to the log that goes with later reports. */
export function logMessage(message: string): void {
  crashLogger.log('[Crashlytics]: Log Message Call: ', message);
  if (REGISTER_CRASHES) crashReporter.log(message);
}

/** Ties later reports to the user: the identity provider's id and the backend's. */
export function setUserIdentifier(
  identityUserId: string,
  backendUserId?: string | number | null,
): void {
  crashLogger.log('[Crashlytics]: Set User Identifier Call: ', identityUserId, backendUserId);
  if (!REGISTER_CRASHES) return;
  attempt(
    () => crashReporter.setAttribute('user_id', String(backendUserId ?? '')),
    '[Crashlytics]: Failed to set user_id attribute',
  );
  attempt(
    () => crashReporter.setUserId(identityUserId),
    '[Crashlytics]: Failed to set user identifier',
  );
}

/** For facts that help to read a report. */
export function setCustomAttributes(attributes: Record<string, unknown>): void {
  if (!REGISTER_CRASHES) return;
  for (const [name, value] of Object.entries(attributes)) crashReporter.setAttribute(name, value);
}

/** For developers: crashes the app, to see a report arrive. */
export function testCrash(): void {
  if (REGISTER_CRASHES) crashReporter.crash();
}

async function attempt(action: () => void | Promise<void>, failureMessage: string): Promise<void> {
  try {
    await action();
  } catch (error) {
    crashLogger.error(failureMessage, error);
  }
}
