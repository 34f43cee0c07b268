import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** A refusal that the app can read: status, code and a sentence; `details` joins the body. */
export class ApiError extends Error {
  override readonly name = 'ApiError';

  constructor(
    readonly status: ContentfulStatusCode,
    readonly code: string,
    message: string,
    readonly details: Record<string, unknown> = {},
  ) {
    super(message);
  }
}

export const invalidParameter = (message: string) => new ApiError(400, 'INVALID_PARAM', message);

export function errorResponse(c: Context, error: ApiError): Response {
  return c.json(
    { ...error.details, success: false, error_code: error.code, error_message: error.message },
    error.status,
  );
}

/** Reads a JSON object body; anything else is the caller's mistake, never a server error. */
export async function readJsonObject(c: Context): Promise<Record<string, unknown>> {
  const body: unknown = await c.req.json().catch(() => undefined);
  if (typeof body !== 'object' || body === null || Array.isArray(body)) {
    throw invalidParameter('The request needs a JSON object as its body.');
  }
  return body as Record<string, unknown>;
}

/** Reads the fields and files of a form; one that is broken is the caller's mistake too. */
export function readForm(c: Context): Promise<Record<string, string | File>> {
  return c.req.parseBody().catch(() => {
    throw invalidParameter('The form in the request cannot be read.');
  });
}
