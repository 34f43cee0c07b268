import { asRecord, isRecord } from '@/values/records';

/** A connection or recovery was superseded: by a disconnect, a sign-out or a newer socket. */
export class SocketConnectionCancelledError extends Error {
  override readonly name = 'SocketConnectionCancelledError';

  constructor() {
    super('Socket connection cancelled');
  }
}

/** The server keeps refusing this session; only a new sign-in helps. */
export class SocketTerminalAuthError extends Error {
  override readonly name = 'SocketTerminalAuthError';

  constructor() {
    super('Socket authentication recovery exhausted');
  }
}

/** The server refused the token and no newer one could be had. */
export class SocketFreshTokenRequiredError extends Error {
  override readonly name = 'SocketFreshTokenRequiredError';

  constructor() {
    super('Socket authentication recovery did not refresh the token');
  }
}

const AUTH_ERROR_PATTERNS = [
  /\bauthentication (failed|failure|error|required)\b/i,
  /\bunauthori[sz]ed\b/i,
  /\binvalid (auth |authentication )?token\b/i,
  /\b(token|jwt|session|credential|signature) (has )?expired\b/i,
  /\bexpired (auth |authentication )?(token|jwt|session|credential)s?\b/i,
  /^(expired|401)$/i,
];

/** Whether an error of any form says that the server did not accept the token. */
export function isSocketAuthError(error: unknown): boolean {
  const candidates = errorFields(error);
  if (isRecord(error)) candidates.push(error.data, ...errorFields(error.data));
  return candidates.some(isAuthSign);
}

function errorFields(value: unknown): unknown[] {
  if (!isRecord(value)) return [value];
  return [
    value.message,
    value.error,
    value.error_message,
    value.status,
    value.statusCode,
    value.status_code,
    value.code,
  ];
}

function isAuthSign(value: unknown): boolean {
  if (value === 401) return true;
  if (typeof value !== 'string') return false;
  const text = value.trim().replace(/[_-]+/g, ' ');
  return AUTH_ERROR_PATTERNS.some((pattern) => pattern.test(text));
}

/** Servers also send errors as records or bare texts. */
export function toError(value: unknown): Error {
  if (value instanceof Error) return value;
  const { message } = asRecord(value);
  return new Error(typeof message === 'string' ? message : String(value));
}
