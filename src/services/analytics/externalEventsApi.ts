import * as v from 'valibot';
import { logger } from '@/platform/diagnostics/logger';
import { ApiError } from '@/services/api/ApiError';
import { getAuthHeaders } from '@/services/api/apiFetch';
import { buildUrl } from '@/services/api/endpoints';
import { ValidationError } from '@/services/api/ValidationError';

export const EXTERNAL_SYNC_PATH = '/v1/users/event/external-sync/';

export const getStatusResponseSchema = v.looseObject({
  event: v.string(),
  status: v.string(),
  payload: v.nullish(v.record(v.string(), v.unknown())),
  created_on: v.nullish(v.string()),
});

export const markFiredResponseSchema = v.looseObject({
  event: v.string(),
  status: v.string(),
});

/** Whether the server still waits for the event, and what is to be sent with it. */
export const getExternalEventStatus = (key: string, signal?: AbortSignal) =>
  externalEventsApiRequest(EXTERNAL_SYNC_PATH, {
    query: { event: key },
    responseSchema: getStatusResponseSchema,
    signal,
  });

export const markExternalEventFired = (key: string) =>
  externalEventsApiRequest(EXTERNAL_SYNC_PATH, {
    method: 'POST',
    body: { event: key },
    responseSchema: markFiredResponseSchema,
  });

interface RequestOptions<Schema extends v.GenericSchema> {
  method?: 'GET' | 'POST';
  query?: Record<string, string | number | boolean>;
  body?: unknown;
  responseSchema: Schema;
  signal?: AbortSignal;
}

const DEADLINE_MS = 15_000;
const requestLogger = logger.withPrefix('ExternalEventsAPI');

/** A signed-in request with a deadline; answers the validated body. */
export async function externalEventsApiRequest<Schema extends v.GenericSchema>(
  path: string,
  { method = 'GET', query = {}, body, responseSchema, signal }: RequestOptions<Schema>,
): Promise<v.InferOutput<Schema>> {
  const headers = await getAuthHeaders();
  const control = new AbortController();
  const abort = () => control.abort();
  const timer = setTimeout(abort, DEADLINE_MS);
  if (signal?.aborted) abort();
  else signal?.addEventListener('abort', abort);

  try {
    const response = await send(path, buildUrl(path) + queryText(query), {
      method,
      headers,
      body: body === undefined ? undefined : JSON.stringify(body),
      signal: control.signal,
    });
    if (!response.ok) throw await toApiError(path, response);
    return validate(path, responseSchema, await response.json());
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
  }
}

async function send(path: string, url: string, request: RequestInit): Promise<Response> {
  try {
    return await fetch(url, request);
  } catch (error) {
    requestLogger.error(`Network error for ${path}`);
    throw new ApiError((error instanceof Error && error.message) || 'Network request failed', 0);
  }
}

function queryText(query: Record<string, string | number | boolean>): string {
  const pairs = Object.entries(query).map(
    ([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`,
  );
  return pairs.length > 0 ? `?${pairs.join('&')}` : '';
}

function validate<Schema extends v.GenericSchema>(
  path: string,
  schema: Schema,
  body: unknown,
): v.InferOutput<Schema> {
  const result = v.safeParse(schema, body);
  if (result.success) return result.output;
  requestLogger.error(`Validation failed for ${path}`, v.flatten(result.issues));
  throw new ValidationError(path, new v.ValiError(result.issues));
}

async function toApiError(path: string, response: Response): Promise<ApiError> {
  const body: unknown = await response.json().catch(() => null);
  const { error_message, message, error_code } = (body ?? {}) as Record<string, unknown>;
  const text = error_message || message || `Request failed for ${path}`;
  return new ApiError(String(text), response.status, error_code ?? null);
}
