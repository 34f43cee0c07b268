import * as v from 'valibot';
import { logger } from '@/platform/diagnostics/logger';
import { ask } from '@/platform/network/ask';
import { accountScope } from '@/services/session/accountScope';
import { asRecord } from '@/values/records';
import { optionalText } from '@/values/text';
import { ApiError, timeoutError } from './ApiError';
import { buildUrl } from './endpoints';
import { getAuthHeaders } from './requestHeaders';
import { ValidationError } from './ValidationError';

/** What one area's requests do differently from another's. */
export interface RequestClient {
  logPrefix: string;
  /** A request that its caller cancelled is logged for developers only, not as a network error. */
  cancelsQuietly?: boolean;
  /** By default an `ApiError` of the message, the status and the code. */
  toApiError?(reply: ErrorReply): ApiError;
  toValidationError?(path: string, schemaError: v.ValiError<v.GenericSchema>): Error;
}

/** A reply with an error status. */
export interface ErrorReply {
  path: string;
  status: number;
  /** The server's message, or "Request failed for <path>". */
  message: string;
  /** The first of `error_message` and `message` that holds a text. */
  serverMessage: string | null;
  errorCode: unknown;
  /** Null when it is no JSON. */
  body: unknown;
}

type Query = Readonly<Record<string, string | number | boolean>>;

export interface RequestOptions<Schema extends v.GenericSchema> {
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  query?: Query;
  /** Sent as JSON. */
  body?: unknown;
  responseSchema: Schema;
  signal?: AbortSignal;
}

const DEADLINE_MS = 15_000;

/**
 * An area's signed-in request, which answers the validated body. Unlike `apiFetch` it neither
 * repeats a 401 nor raises the session dialog. Without a response it fails with an `ApiError` of
 * status 0, after a sign-out with an `AccountLeftError`; the errors of the token and of a successful
 * body that is no JSON pass through.
 */
export function createValidatedRequest({
  logPrefix,
  cancelsQuietly = false,
  toApiError = ({ message, status, errorCode }) => new ApiError(message, status, errorCode),
  toValidationError = (path, schemaError) => new ValidationError(path, schemaError),
}: RequestClient) {
  const log = logger.withPrefix(logPrefix);

  return async function request<Schema extends v.GenericSchema>(
    path: string,
    { method = 'GET', query = {}, body, responseSchema, signal }: RequestOptions<Schema>,
  ): Promise<v.InferOutput<Schema>> {
    const account = accountScope();
    const headers = await getAuthHeaders();
    account.assertCurrent();

    const url = buildUrl(path) + queryText(query);
    const json = body === undefined ? undefined : JSON.stringify(body);
    const response = await send(url, { method, headers, body: json }, signal).catch((error) => {
      account.assertCurrent();
      if (cancelsQuietly && signal?.aborted) log.log(`Request cancelled for ${path}`);
      else log.error(`Network error for ${path}`, error);
      if (ApiError.isTimeout(error)) throw error;
      throw new ApiError((error instanceof Error && error.message) || 'Network request failed', 0);
    });

    const reply: unknown = await (response.ok
      ? response.json()
      : response.json().catch(() => null));
    account.assertCurrent();
    if (!response.ok) throw toApiError(readErrorReply(path, response.status, reply));

    const result = v.safeParse(responseSchema, reply);
    if (result.success) return result.output;
    log.error(`Validation failed for ${path}`, v.flatten(result.issues));
    throw toValidationError(path, new v.ValiError(result.issues));
  };
}

/** The deadline and the caller's signal bound the wait for the response, not for its body. */
async function send(url: string, request: RequestInit, signal?: AbortSignal): Promise<Response> {
  const control = new AbortController();
  const onCallerAbort = () => control.abort();
  const beganAt = Date.now();
  const onDeadline = () => control.abort(timeoutError(beganAt));
  const timer = setTimeout(onDeadline, DEADLINE_MS);
  if (signal?.aborted) onCallerAbort();
  else signal?.addEventListener('abort', onCallerAbort);
  try {
    return await ask(url, { ...request, signal: control.signal });
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', onCallerAbort);
  }
}

function queryText(query: Query): string {
  const pairs = Object.entries(query).map(
    ([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`,
  );
  return pairs.length > 0 ? `?${pairs.join('&')}` : '';
}

function readErrorReply(path: string, status: number, body: unknown): ErrorReply {
  const { error_message, message, error_code } = asRecord(body);
  const serverMessage = optionalText(error_message) || optionalText(message) || null;
  return {
    path,
    status,
    message: serverMessage ?? `Request failed for ${path}`,
    serverMessage,
    errorCode: error_code || null,
    body,
  };
}
