import { REGISTER_CRASHES } from '@/config/buildConfig';
import { onUncaughtError } from './uncaughtErrors';

export interface CrashReport {
  at: number;
  error: Error;
  userId: string;
  attributes: Readonly<Record<string, unknown>>;
  /** The lines that were logged before, oldest first. */
  log: readonly string[];
}

const MAX_REPORTS = 50;
const MAX_LOG_LINES = 64;

/** What fails in the first moments of a start comes before the app has set the switch. */
let enabled = REGISTER_CRASHES;
let stopWatching: (() => void) | null = null;
let userId = '';
let attributes: Record<string, unknown> = {};
let log: string[] = [];
let reports: CrashReport[] = [];

/**
 * Stands in for a crash-reporting service: reports stay in memory, newest first, where the
 * developer screens and tests read them.
 */
export const crashReporter = {
  setCollectionEnabled(isEnabled: boolean): void {
    enabled = isEnabled;
    stopWatching?.();
    stopWatching = isEnabled ? onUncaughtError((error) => record(error, { type: 'crash' })) : null;
  },
  setAttribute(name: string, value: unknown): void {
    attributes = { ...attributes, [name]: value };
  },
  async setUserId(id: string): Promise<void> {
    userId = id;
  },
  log(line: string): void {
    log = [...log, line].slice(-MAX_LOG_LINES);
  },
  recordError(error: unknown): void {
    record(error);
  },
  /** Fails outside of any caller, where nothing catches it. */
  crash(): void {
    setTimeout(() => {
      throw new Error('Test crash');
    }, 0);
  },
  getReports: (): readonly CrashReport[] => reports,
  clearReports(): void {
    reports = [];
  },
};

function record(thrown: unknown, ownAttributes?: CrashReport['attributes']): void {
  if (!enabled) return;
  const error = thrown instanceof Error ? thrown : new Error(String(thrown));
  const report = {
    at: Date.now(),
    error,
    userId,
    attributes: { ...attributes, ...ownAttributes },
    log,
  };
  reports = [report, ...reports].slice(0, MAX_REPORTS);
}
