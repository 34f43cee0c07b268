/*
 * Measures attempts to connect and gives each try of ours a promise with a time limit. Creating
 * the telemetry sends the attempt event, and finishing it sends the result event under the same
 * attempt id, with a category derived from the error and the diagnostics gathered in between.
 * Settling the promise and finishing the telemetry are separate steps, so the owner of an attempt
 * has to do both.
 */
import { socketLogger } from '@/platform/diagnostics/logger';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import {
  createSocketAttemptDiagnostics,
  getSocketFailureParams,
  isAuthRefusal,
  reportSocketResult,
  type SocketAttemptDiagnostics,
  type SocketConnectionResult,
} from './attemptDiagnostics';
import { createDeferred } from './deferred';
import { SocketConnectionCancelledError } from './socketErrors';

/** What is measured of one try to connect, whether ours or one of Socket.IO's own reconnections. */
export class AttemptTelemetry {
  /**
   * Goes into both events, so that a result can be matched to its start.
   */
  readonly params: { attempt_id: string; source: string; started_at_ms: number };
  readonly diagnostics: SocketAttemptDiagnostics;
  /** The Socket.IO client was created for this attempt. */
  transportAttempted: boolean;

  /** A reconnection of Socket.IO is open from its start, a try of ours once the token is known. */
  constructor(source: string, openStartedAt: number | null = null) {
    const startedAt = openStartedAt ?? Date.now();
    this.params = { attempt_id: createAttemptId(startedAt), source, started_at_ms: startedAt };
    this.diagnostics = createSocketAttemptDiagnostics(openStartedAt);
    // While this is false, finish reports the attempted transports as "none".
    this.transportAttempted = openStartedAt !== null;
    trackSocketEvent(ANALYTICS_EVENTS.SOCKET_CONNECTION_ATTEMPT, this.params);
  }

  /** Reports how the attempt ended. */
  finish(error: Error | null, transport: string | undefined): SocketConnectionResult {
    const outcome = outcomeOf(error);
    const result: SocketConnectionResult = {
      ...this.params,
      attempted_transports: this.transportAttempted ? 'websocket' : 'none',
      duration_ms: Math.max(0, Date.now() - this.params.started_at_ms),
      result: outcome,
      ...(transport && { selected_transport: transport }),
      ...(error && {
        error_category: this.errorCategory(outcome, error),
        ...getSocketFailureParams(this.diagnostics),
      }),
    };
    trackSocketEvent(ANALYTICS_EVENTS.SOCKET_CONNECTION_RESULT, { ...result });
    // Reached even if analytics throw, because trackSocketEvent catches that.
    reportSocketResult(result);
    return result;
  }

  /**
   * A time-out after a refused token counts as authentication. Other time-outs and cancellations
   * are their own category, and the message is searched just for plain errors.
   */
  private errorCategory(outcome: SocketConnectionResult['result'], error: Error): string {
    if (outcome === 'timeout' && isAuthRefusal(this.diagnostics)) return 'authentication';
    if (outcome !== 'error') return outcome;
    const message = error.message.toLowerCase();
    return ERROR_CATEGORIES.find(([pattern]) => pattern.test(message))?.[1] ?? 'unknown';
  }
}

/** One try of ours to connect: its promise, its time limit and what is measured of it. */
export class ConnectionAttempt {
  private readonly outcome = createDeferred();
  private connectionTimeout: ReturnType<typeof setTimeout> | undefined;

  constructor(readonly telemetry: AttemptTelemetry) {}

  get promise(): Promise<void> {
    return this.outcome.promise;
  }

  /**
   * The timer does not settle the attempt; onTimeout has to do that. Call this once, since a
   * second call would lose the handle of the first timer.
   */
  limitTime(ms: number, onTimeout: () => void): void {
    this.connectionTimeout = setTimeout(onTimeout, ms);
  }

  /**
   * Stops the timer first, so that a settled attempt cannot time out later. Repeating the call is
   * harmless, as a promise settles once.
   */
  settle(error: Error | null): void {
    clearTimeout(this.connectionTimeout);
    this.outcome.settle(error);
  }
}

/**
 * The first match wins, so the order matters: "token refresh failed: network" is authentication,
 * not transport. The patterns are in lower case because the message is lowered before the test.
 */
const ERROR_CATEGORIES: readonly (readonly [RegExp, string])[] = [
  [/reconnect failed/, 'retry_exhausted'],
  [/authentication|unauthorized|expired|token/, 'authentication'],
  [/transport|websocket|polling|network|xhr/, 'transport'],
  [/missing required|configuration/, 'configuration'],
];

/** Analytics never disturb the connection. */
export function trackSocketEvent(name: string, params?: Record<string, unknown>): void {
  try {
    trackEvent(name, params);
  } catch (error) {
    socketLogger.warn('Failed to track socket analytics:', error);
  }
}

/**
 * Cancellation is told by class, whatever its message says. A time-out is told by the words "timed
 * out", so an error worded otherwise would count as "error".
 */
function outcomeOf(error: Error | null): SocketConnectionResult['result'] {
  if (!error) return 'success';
  if (error instanceof SocketConnectionCancelledError) return 'cancelled';
  return error.message.toLowerCase().includes('timed out') ? 'timeout' : 'error';
}

function createAttemptId(startedAt: number): string {
  // A number below 2 ** 32 has at most 7 digits in base 36, so padding gives each chunk the same
  // width. A start at 1000 yields "rs-" and 28 random characters.
  const chunk = () =>
    Math.floor(Math.random() * 2 ** 32)
      .toString(36)
      .padStart(7, '0');
  return `${startedAt.toString(36)}-${chunk()}${chunk()}${chunk()}${chunk()}`;
}
