/*
 * Fetches the details of a browser's sign-in by its token, and approves that sign-in by the same
 * token. Both calls put the reply through one lenient check: a match comes out with the schema's
 * defaults filled in, a mismatch is logged and the raw payload is handed on. Callers must
 * therefore treat the reply and its parts as possibly missing.
 */
import * as v from 'valibot';
import { logger } from '@/platform/diagnostics/logger';
import { apiFetch } from '@/services/api/apiFetch';
import { API_ENDPOINTS } from '@/services/api/endpoints';
import { postJson } from '@/services/api/requestParts';

/**
 * In a reply that passes the check, a missing key and an explicit null both come out as null.
 */
const textOrNull = v.nullish(v.string(), null);

export const qrLocationSchema = v.looseObject({
  city_name: textOrNull,
  state_name: textOrNull,
  country_name: textOrNull,
  country_code: textOrNull,
});

/** Where a browser's sign-in was asked for. */
export const requestedFromSchema = v.looseObject({
  ip: textOrNull,
  user_agent: v.nullish(v.string(), ''),
  location: v.nullish(qrLocationSchema, null),
  requested_at: v.string(),
});

export const qrDetailsResponseSchema = v.looseObject({
  success: v.optional(v.boolean(), true),
  status: v.optional(v.string(), 'pending'),
  requested_from: requestedFromSchema,
});

export const qrVerifyResponseSchema = v.looseObject({
  success: v.optional(v.boolean(), true),
  message: v.optional(v.string(), ''),
  status: v.optional(v.string(), 'approved'),
  requested_from: requestedFromSchema,
});

export type QrLocation = v.InferOutput<typeof qrLocationSchema>;
export type RequestedFrom = v.InferOutput<typeof requestedFromSchema>;

/** A reply is used even when it is not as agreed, so any part of it can be missing. */
type Received<Schema extends v.GenericSchema> = Partial<v.InferOutput<Schema>> | null;

export type QrDetails = Received<typeof qrDetailsResponseSchema>;
export type QrVerification = Received<typeof qrVerifyResponseSchema>;

export async function getQrDetails(token: string): Promise<QrDetails> {
  const path = API_ENDPOINTS.QR_LOGIN_DETAILS;
  // Encoding keeps a character such as & inside the value: the token a&b travels as token=a%26b
  // and does not start a second parameter.
  const reply = await apiFetch(`${path}?token=${encodeURIComponent(token)}`);
  return parseQrResponse(qrDetailsResponseSchema, reply, path);
}

/** Lets the browser in that shows this token. */
export async function verifyQr(token: string): Promise<QrVerification> {
  const path = API_ENDPOINTS.QR_LOGIN_VERIFY;
  const reply = await apiFetch(path, postJson({ token }));
  return parseQrResponse(qrVerifyResponseSchema, reply, path);
}

const qrLogger = logger.withPrefix('QrLoginAPI');

export function parseQrResponse<Schema extends v.GenericSchema>(
  schema: Schema,
  payload: unknown,
  path: string,
): Received<Schema> {
  const result = v.safeParse(schema, payload);
  if (result.success) return result.output;
  qrLogger.warn(
    `Response validation failed for ${path}; using raw payload`,
    v.flatten(result.issues),
  );
  // The defaults do not apply here: if requested_at is missing, the whole reply fails and an
  // absent ip stays undefined instead of becoming null.
  return payload as Received<Schema>;
}
