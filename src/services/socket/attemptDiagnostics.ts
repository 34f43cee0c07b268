/*
 * Gathers what happens during one socket connection attempt and turns it into flat values for
 * reports. The caller keeps one mutable record per attempt: it is stamped when the socket opens,
 * and takes errors only after `describeSocketError` has reduced them to known words, codes and
 * numbers. `getSocketFailureParams` then flattens the record into fields that a connection result
 * can carry. Such a result goes out as a breadcrumb, is shortened to one line, or explains a
 * failure that follows closely.
 */
import { recordBreadcrumb } from '@/services/diagnostics';
import { asRecord } from '@/values/records';

/** What went wrong during one connection attempt; times in milliseconds since the epoch. */
export interface SocketAttemptDiagnostics {
  /**
   * While this is null, the durations that count from it are left out of the parameters.
   */
  openStartedAt: number | null;
  /** How long it took to obtain the token. */
  tokenMs: number | null;
  /**
   * Set by the first error and then kept, whereas `lastError` is replaced by each one.
   */
  firstErrorAt: number | null;
  /**
   * Counts `connect_error` events; a plain `error` leaves it as it is.
   */
  connectErrorCount: number;
  /**
   * Like `disconnectReason`, it is only initialised and read here, so the holder of the record has
   * to update it.
   */
  reconnectAttemptCount: number;
  lastError: SocketErrorDescription | null;
  disconnectReason: string | null;
}

/** An error in a fixed vocabulary: no free text of the server or the platform gets in. */
export interface SocketErrorDescription {
  event: SocketErrorEvent;
  message: string;
  description: string | null;
  type: string | null;
  context: string | null;
  data: string | null;
}

export type SocketErrorEvent = 'error' | 'connect_error';

export interface SocketFailureParams {
  token_ms?: number;
  socket_open_ms?: number;
  time_to_first_error_ms?: number;
  connect_error_count: number;
  reconnect_attempt_count: number;
  last_error_event?: string;
  last_error_message?: string;
  last_error_description?: string;
  last_error_type?: string;
  last_error_context?: string;
  last_error_data?: string;
  disconnect_reason?: string;
}

export interface SocketConnectionResult extends Partial<SocketFailureParams> {
  attempt_id: string;
  source: string;
  started_at_ms: number;
  attempted_transports: 'websocket' | 'none';
  duration_ms: number;
  result: 'success' | 'cancelled' | 'timeout' | 'error';
  selected_transport?: string;
  error_category?: string;
}

const RECENT_FAILURE_MS = 5000;

/**
 * Written as `safeCode` normalises its input: upper case with underscores. A code that is not
 * listed is not reported.
 */
const KNOWN_ERROR_CODES: ReadonlySet<string> = new Set([
  'AUTH_FAILED',
  'AUTHENTICATION_FAILED',
  'FORBIDDEN',
  'INVALID_TOKEN',
  'JWT_EXPIRED',
  'SESSION_CONFLICT',
  'SESSION_EXPIRED',
  'SIGNATURE_EXPIRED',
  'TOKEN_EXPIRED',
  'UNAUTHORIZED',
]);

/**
 * Compared with the whole lower-case text, so a phrase with anything added to it does not match.
 */
const TRANSPORT_ERRORS: ReadonlySet<string> = new Set([
  'websocket error',
  'xhr poll error',
  'xhr post error',
  'fetch read error',
  'fetch write error',
]);

/**
 * The first match wins, and the text is already in lower case. A bare "expired" must be the entire
 * text; otherwise it needs a word such as "token" or "session" beside it, so "the offer has
 * expired" does not match.
 */
const REASONS: readonly (readonly [RegExp, string])[] = [
  [/\bunauthori[sz]ed\b/, 'unauthorized'],
  [/\binvalid (auth |authentication )?token\b/, 'invalid_token'],
  [
    /^\s*expired\s*$|(token|jwt|session|signature) (has )?expired\b|\bexpired (token|jwt|session|signature)\b/,
    'token_expired',
  ],
  [/\bauthentication (failed|failure|error|required)\b/, 'authentication_failed'],
];

/**
 * Reads the vocabulary produced below, including the form `status=401`, so a change to those
 * formats must be made here too. Ignoring case covers both upper-case codes and lower-case
 * reasons. Status 403, `FORBIDDEN` and `SESSION_CONFLICT` do not count as refusals of the token.
 */
const AUTH_REFUSAL =
  /unauthorized|auth_failed|authentication_failed|invalid_token|(token|session|jwt|signature)_expired|status=401/i;

export function createSocketAttemptDiagnostics(
  openStartedAt: number | null = null,
): SocketAttemptDiagnostics {
  return {
    openStartedAt,
    tokenMs: null,
    firstErrorAt: null,
    connectErrorCount: 0,
    reconnectAttemptCount: 0,
    lastError: null,
    disconnectReason: null,
  };
}

/**
 * Call it when the token is at hand and the socket is about to open: all the time since
 * `startedAt` is booked as token time.
 */
export function markSocketOpening(diagnostics: SocketAttemptDiagnostics, startedAt: number): void {
  diagnostics.openStartedAt = Date.now();
  diagnostics.tokenMs = diagnostics.openStartedAt - startedAt;
}

export function recordSocketError(
  diagnostics: SocketAttemptDiagnostics | null,
  error: SocketErrorDescription,
): void {
  if (!diagnostics) return;
  diagnostics.firstErrorAt ??= Date.now();
  if (error.event === 'connect_error') diagnostics.connectErrorCount += 1;
  diagnostics.lastError = error;
}

export function describeSocketError(
  event: SocketErrorEvent,
  error: unknown,
): SocketErrorDescription {
  const fields = asRecord(error);
  // The first field that is present decides, even if it holds no valid status.
  const status = safeStatus(
    fields.description ?? fields.status ?? fields.statusCode ?? fields.status_code,
  );
  // An error that is a plain string serves as its own message. Without `data`, the summary is made
  // from the error's own top-level fields.
  return {
    event,
    message: safeMessage(fields.message ?? error),
    description: status === null ? null : `status=${status}`,
    type: fields.type === 'TransportError' ? fields.type : null,
    context: summarizeContext(fields.context),
    data: summarizeData(fields.data ?? fields),
  };
}

/** Whether the attempt last failed because the server did not accept the token. */
export function isAuthRefusal({ lastError }: SocketAttemptDiagnostics): boolean {
  if (!lastError) return false;
  const { message, description, context, data } = lastError;
  // The spaces keep neighbouring parts from running together into a false match.
  return AUTH_REFUSAL.test(
    [message, description, context, data].map((part) => part ?? '').join(' '),
  );
}

export function getSocketFailureParams(diagnostics: SocketAttemptDiagnostics): SocketFailureParams {
  const { openStartedAt, firstErrorAt, lastError } = diagnostics;
  // `socket_open_ms` runs up to this call, so take the parameters when the attempt ends. Counts
  // stay even at 0, while unknown values lose their key.
  return withoutNulls({
    token_ms: diagnostics.tokenMs,
    socket_open_ms: openStartedAt === null ? null : Date.now() - openStartedAt,
    time_to_first_error_ms:
      openStartedAt === null || firstErrorAt === null ? null : firstErrorAt - openStartedAt,
    connect_error_count: diagnostics.connectErrorCount,
    reconnect_attempt_count: diagnostics.reconnectAttemptCount,
    last_error_event: lastError?.event,
    last_error_message: lastError?.message,
    last_error_description: lastError?.description,
    last_error_type: lastError?.type,
    last_error_context: lastError?.context,
    last_error_data: lastError?.data,
    disconnect_reason: diagnostics.disconnectReason,
  });
}

export function reportSocketResult(result: SocketConnectionResult): void {
  if (result.result === 'success' || result.result === 'cancelled') return;
  recordBreadcrumb('socket', `result ${result.result}`, { ...result });
}

/** The last attempt, when it failed moments ago and so explains a failure that is reported now. */
export function getRecentSocketFailure(
  result: SocketConnectionResult | null,
): SocketConnectionResult | null {
  if (!result || result.result === 'success') return null;
  // An attempt that started at 4,500 and lasted 500 ms ended at 5,000: it is still recent at
  // 10,000 and no longer at 10,001.
  const endedAt = result.started_at_ms + result.duration_ms;
  return Date.now() - endedAt <= RECENT_FAILURE_MS ? result : null;
}

export function formatSocketFailure(
  message: string,
  result: Partial<SocketConnectionResult>,
): string {
  const { last_error_message, last_error_description } = result;
  const lastError = [last_error_message, last_error_description].filter(Boolean).join(': ');
  // Parts that are falsy drop out, so the description appears only along with a message.
  // `token_ms` is compared with undefined because 0 is a valid duration.
  const parts = [
    last_error_message && `last_error=${lastError}`,
    result.last_error_data && `data=${result.last_error_data}`,
    `connect_errors=${result.connect_error_count ?? 0}`,
    result.token_ms !== undefined && `token_ms=${result.token_ms}`,
    result.disconnect_reason && `disconnect=${result.disconnect_reason}`,
    result.error_category && `category=${result.error_category}`,
  ];
  return `${message} (${parts.filter(Boolean).join('; ')})`;
}

/**
 * Goes from the most exact reading to the vaguest, and every result is one of a fixed set of
 * words. Known codes come first, so "jwt expired" gives `jwt_expired` before the patterns could
 * make it `token_expired`.
 */
function safeMessage(value: unknown): string {
  if (typeof value !== 'string') return 'unknown_error';
  const code = safeCode(value);
  if (code) return code.toLowerCase();

  const text = value.toLowerCase();
  const reason = REASONS.find(([pattern]) => pattern.test(text));
  if (reason) return reason[1];
  if (TRANSPORT_ERRORS.has(text)) return text.replaceAll(' ', '_');
  // Tested before "transport", so a transport that timed out reads as a timeout.
  if (text.includes('timed out')) return 'timeout';
  return text.includes('transport') ? 'transport_error' : 'other_error';
}

function safeCode(value: unknown): string | null {
  if (typeof value !== 'string') return null;
  // Runs of spaces and hyphens become one underscore: " session-expired " gives `SESSION_EXPIRED`.
  const code = value
    .trim()
    .toUpperCase()
    .replace(/[\s-]+/g, '_');
  return KNOWN_ERROR_CODES.has(code) ? code : null;
}

function safeStatus(value: unknown): number | null {
  // Only strings are converted; a boolean or an object then fails the integer test. An empty
  // string becomes 0 and is out of range.
  const status = typeof value === 'string' ? Number(value) : value;
  const isStatus = Number.isInteger(status) && Number(status) >= 100 && Number(status) <= 599;
  return isStatus ? Number(status) : null;
}

function summarizeContext(context: unknown): string | null {
  const { status, readyState } = asRecord(context);
  // Strict comparison, so the string "4" is not accepted as a state.
  const isReadyState = [0, 1, 2, 3, 4].some((state) => state === readyState);
  return summary({ status: safeStatus(status), readyState: isReadyState ? readyState : null });
}

/**
 * Takes a record or a bare value. Each lookup ends with `data` itself, so the string "401" gives
 * `status=401`.
 */
function summarizeData(data: unknown): string | null {
  const fields = asRecord(data);
  const reason = safeMessage(fields.message ?? fields.error ?? data);
  // `code` is tried as a status too: `{ code: 401 }` gives `status=401` and no code. The two
  // catch-all reasons are dropped, as they would say nothing.
  return summary({
    status: safeStatus(
      fields.status ?? fields.statusCode ?? fields.status_code ?? fields.code ?? data,
    ),
    code: safeCode(fields.code ?? fields.error_code ?? fields.error ?? data),
    reason: reason === 'other_error' || reason === 'unknown_error' ? null : reason,
  });
}

function summary(parts: Record<string, unknown>): string | null {
  // Only null is removed, so a `readyState` of 0 is still printed. With nothing left, the empty
  // text becomes null.
  const present = Object.entries(parts).filter(([, value]) => value !== null);
  return present.map(([name, value]) => `${name}=${value}`).join(' ') || null;
}

type WithoutNulls<T> = { [K in keyof T]: Exclude<T[K], null> };

/**
 * Drops undefined as well, which is what the `lastError?.` fields give when no error was recorded.
 * The cast restores the key types that `Object.fromEntries` loses.
 */
function withoutNulls<T extends object>(record: T): WithoutNulls<T> {
  const present = Object.entries(record).filter(
    ([, value]) => value !== null && value !== undefined,
  );
  return Object.fromEntries(present) as WithoutNulls<T>;
}
