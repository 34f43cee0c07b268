import { baseUrl } from '@/config/buildConfig';
import { apiLogger, logger } from '@/platform/diagnostics/logger';
import { noteServerTime } from '@/platform/lifecycle/serverTime';
import { ask } from '@/platform/network/ask';
import { recordBreadcrumb, truncate } from '@/services/diagnostics';
import { accountScope } from '@/services/session/accountScope';
import { useAuthStore } from '@/services/session/authStore';
import { noteAcceptedSession, reportRefusedSession } from '@/services/session/expiryNotice';
import { type RefreshResult, refreshAuthToken } from '@/services/session/tokens';
import {
  API_FETCH_ERROR_CODES,
  API_GENERIC_ERROR_MESSAGE,
  ApiError,
  type ApiNetworkContext,
  getApiNetworkContext,
  timeoutError,
} from './ApiError';
import { buildUrl } from './endpoints';
import { getAuthHeaders, getUnauthenticatedHeaders } from './requestHeaders';

export const API_FETCH_DEFAULT_DEADLINE_MS = 15_000;

export type ApiRequest = Omit<RequestInit, 'body'> & { body?: string | FormData };

export interface ApiFetchOptions {
  /** Sign the request; false also leaves a 401 to the caller. */
  auth?: boolean;
  /** On 401, refresh the token and try once more. */
  retryOn401?: boolean;
  /** The form in which a successful body is returned; "response" leaves it unread. */
  parse?: 'json' | 'text' | 'response';
  /** How long each attempt waits for its response; null waits as long as the platform does. */
  deadlineMs?: number | null;
}

type AbortReason = 'caller' | 'timeout';

interface ServerError {
  message: string;
  code: unknown;
  body: unknown;
}

/**
 * Every REST call of the app. Throws an `ApiError` for an error status and for a request without a
 * response (`statusCode` 0), and passes on the errors of the token and of an unreadable body.
 */
export function apiFetch(
  path: string,
  request: ApiRequest | undefined,
  options: ApiFetchOptions & { parse: 'text' },
): Promise<string>;
export function apiFetch(
  path: string,
  request: ApiRequest | undefined,
  options: ApiFetchOptions & { parse: 'response' },
): Promise<Response>;
export function apiFetch<T = unknown>(
  path: string,
  request?: ApiRequest,
  options?: ApiFetchOptions & { parse?: 'json' },
): Promise<T>;
export async function apiFetch(
  path: string,
  request: ApiRequest = {},
  {
    auth = true,
    retryOn401 = true,
    parse = 'json',
    deadlineMs = API_FETCH_DEFAULT_DEADLINE_MS,
  }: ApiFetchOptions = {},
): Promise<unknown> {
  const account = accountScope();
  const attempt = async (buildHeaders: () => Promise<Headers>) => {
    const startedAt = Date.now();
    const headers = await buildHeaders();
    // Only the platform knows the boundary that belongs into the type of a form.
    if (request.body instanceof FormData) headers.delete('Content-Type');
    return fetchWithDeadline(path, { ...request, headers }, deadlineMs, Date.now() - startedAt);
  };

  let response = await attempt(async () =>
    mergeHeaders(auth ? await getAuthHeaders() : getUnauthenticatedHeaders(), request.headers),
  );

  // A request that outlives its session is neither repeated as the next user nor their problem.
  const concernsSession = () => response.status === 401 && auth && account.isCurrent();
  let isTerminal = true;

  if (concernsSession() && retryOn401) {
    apiLogger.log('Received 401, attempting token refresh and retry');
    const refresh = await refreshTokenForApiRetry();
    if (refresh.status === 'stale-fallback') {
      apiLogger.warn('Token refresh returned stale fallback; skipping 401 retry');
      isTerminal = false;
    } else {
      response = await attempt(async () => mergeHeaders(request.headers, await getAuthHeaders()));
      apiLogger.log('Retry after token refresh', { status: response.status, ok: response.ok });
    }
  }

  const call = withoutQuery(path);
  if (response.ok) {
    if (auth && account.isCurrent()) noteAcceptedSession(call);
    if (parse === 'response') return response;
    if (parse === 'text') return response.text();
    const isRead = (request.method ?? 'GET') === 'GET';
    return isRead ? readAnswer(response) : response.json();
  }

  apiLogger.log('Response not ok:', response);
  const error = await parseErrorMessage(response);
  if (concernsSession() && isTerminal) {
    apiLogger.warn('Received terminal 401, setting error state');
    reportRefusedSession(call);
  }
  throw new ApiError(error.message, response.status, error.code, null, error.body);
}

/** Whatever can be read here is an object or a list. Anything else came from something on the way. */
async function readAnswer(response: Response): Promise<unknown> {
  const body: unknown = await response.json();
  if (body !== null && typeof body === 'object') return body;
  throw new ApiError(API_GENERIC_ERROR_MESSAGE, response.status);
}

const withoutQuery = (path: string) => path.replace(/\?.*$/s, '');

function mergeHeaders(base: HeadersInit | undefined, overlay: HeadersInit | undefined): Headers {
  const merged = new Headers(base);
  new Headers(overlay).forEach((value, name) => {
    merged.set(name, value);
  });
  return merged;
}

async function fetchWithDeadline(
  path: string,
  request: RequestInit,
  deadlineMs: number | null,
  authMs: number,
): Promise<Response> {
  const startedAt = Date.now();
  const control = new AbortController();
  let reason: AbortReason | null = null;
  const abort = (why: AbortReason) => {
    if (reason) return;
    reason = why;
    control.abort();
  };

  const onCallerAbort = () => abort('caller');
  if (request.signal?.aborted) onCallerAbort();
  else request.signal?.addEventListener('abort', onCallerAbort);
  const timer =
    deadlineMs === null ? undefined : setTimeout(() => abort('timeout'), Math.max(0, deadlineMs));

  try {
    const response = await ask(buildUrl(path), { ...request, signal: control.signal });
    noteServerTime(response.headers.get('Date'));
    return response;
  } catch (nativeError) {
    const error = toApiFetchNetworkError(nativeError, reason, startedAt, {
      host: baseUrl.replace(/^.*?:\/\//, '').replace(/\/.*/s, ''),
      path: withoutQuery(path),
      elapsedMs: Date.now() - startedAt,
      authMs,
      deadlineMs,
      nativeError: describeNativeError(nativeError),
    });
    if (error.errorCode !== API_FETCH_ERROR_CODES.ABORTED) {
      recordBreadcrumb('http', error.message, getApiNetworkContext(error));
    }
    throw error;
  } finally {
    clearTimeout(timer);
    request.signal?.removeEventListener('abort', onCallerAbort);
  }
}

function toApiFetchNetworkError(
  error: unknown,
  reason: AbortReason | null,
  startedAt: number,
  network: ApiNetworkContext,
): ApiError {
  if (reason === 'caller') {
    return new ApiError('Request aborted', 0, API_FETCH_ERROR_CODES.ABORTED, null, null, network);
  }
  if (reason === 'timeout') return timeoutError(startedAt, network);
  // People read this message. Browsers word a lost connection for developers, as a TypeError.
  const isWorded = error instanceof Error && error.message && !(error instanceof TypeError);
  const message = isWorded ? error.message : 'Network request failed';
  return new ApiError(message, 0, null, null, null, network);
}

function describeNativeError(error: unknown): string {
  return truncate(error instanceof Error ? `${error.name}: ${error.message}` : String(error));
}

async function refreshTokenForApiRetry(): Promise<RefreshResult> {
  try {
    return await refreshAuthToken();
  } catch (error) {
    apiLogger.error('Token refresh failed:', error);
    throw useAuthStore.getState().error ? new Error('Unauthorized') : error;
  }
}

async function parseErrorMessage(response: Response): Promise<ServerError> {
  const text = await response.text().catch(() => '');
  let body: unknown;
  try {
    body = JSON.parse(text);
  } catch {
    // Something on the way answered with a web page, which is nothing to show as a message.
    const isReadable = text !== '' && !/^\s*</.test(text);
    return { message: isReadable ? text : API_GENERIC_ERROR_MESSAGE, code: null, body: null };
  }

  logger.log('parse error message', body);
  if (typeof body === 'string') {
    return { message: body || API_GENERIC_ERROR_MESSAGE, code: null, body };
  }
  const { error_message: message, error_code: code = null } = (body ?? {}) as {
    error_message?: unknown;
    error_code?: unknown;
  };
  return {
    message: typeof message === 'string' && message ? message : API_GENERIC_ERROR_MESSAGE,
    code,
    body,
  };
}
