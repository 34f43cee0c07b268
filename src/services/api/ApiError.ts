import { isSilentSince } from '@/platform/network/ask';
import { compactProps } from '@/services/diagnostics';
import { messageOf } from '@/values/messageOf';

export const API_GENERIC_ERROR_MESSAGE = 'Request failed';

export const API_FETCH_ERROR_CODES = {
  ABORTED: 'REQUEST_ABORTED',
  TIMEOUT: 'REQUEST_TIMEOUT',
} as const;

/** What is known about an attempt that got no response. */
export interface ApiNetworkContext {
  host: string;
  /** Without the query string, which can carry personal data. */
  path: string;
  elapsedMs: number;
  /** The part of the time before the request that went into its headers, token refresh included. */
  authMs: number;
  deadlineMs: number | null;
  nativeError: string;
}

export class ApiError extends Error {
  override name = 'ApiError';

  constructor(
    message: string,
    /** The HTTP status, or 0 when no response arrived. */
    readonly statusCode: number,
    /** The server's code as it sent it, one of `API_FETCH_ERROR_CODES`, or null. */
    readonly errorCode: unknown = null,
    readonly serverMessage: string | null = null,
    readonly body: unknown = null,
    readonly network: ApiNetworkContext | null = null,
  ) {
    super(message);
  }

  static hasErrorCode(error: unknown, code: string): error is ApiError {
    return error instanceof ApiError && error.errorCode === code;
  }

  /** The server has answered, and another attempt would end alike. */
  static isRefusal(error: unknown): error is ApiError {
    return error instanceof ApiError && error.statusCode >= 400 && error.statusCode < 500;
  }

  static isTimeout(error: unknown): boolean {
    return ApiError.hasErrorCode(error, API_FETCH_ERROR_CODES.TIMEOUT);
  }
}

/** A call that had no answer in its time, like every other one meanwhile: nothing gets through. */
class SilenceError extends ApiError {}

export function timeoutError(beganAt: number, network: ApiNetworkContext | null = null): ApiError {
  const Timeout = isSilentSince(beganAt) ? SilenceError : ApiError;
  return new Timeout('Request timed out', 0, API_FETCH_ERROR_CODES.TIMEOUT, null, null, network);
}

/** Whether a call failed because nothing gets through, not even the request for a new token. */
export function isNetworkFailure(error: unknown): boolean {
  return error instanceof SilenceError || NETWORK_FAILURE.test(messageOf(error));
}

const NETWORK_FAILURE =
  /network request failed|failed to fetch|network ?error|no unexpired authentication token/i;

/**
 * What the server tells the user. Only a refusal that it gave a code has words meant for people: any
 * other failure speaks to developers, and the screen says it in its own way.
 */
export function refusalMessage(error: unknown): string | null {
  const isAnswer = error instanceof ApiError && error.statusCode > 0;
  return isAnswer && error.errorCode ? error.message || null : null;
}

/** The network context of an error as properties for reports; empty for any other error. */
export function getApiNetworkContext(error: unknown): Record<string, unknown> {
  if (!(error instanceof ApiError) || !error.network) return {};

  const { host, path, elapsedMs, authMs, deadlineMs, nativeError } = error.network;
  return compactProps({
    http_host: host,
    http_path: path,
    http_elapsed_ms: elapsedMs,
    http_auth_ms: authMs,
    http_deadline_ms: deadlineMs ?? 'none',
    http_native_error: nativeError,
  });
}
