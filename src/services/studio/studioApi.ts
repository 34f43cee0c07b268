import * as v from 'valibot';
import { ApiError } from '@/services/api/ApiError';
import { pathSegment } from '@/services/api/endpoints';
import { ValidationError } from '@/services/api/ValidationError';
import { createValidatedRequest, type ErrorReply } from '@/services/api/validatedRequest';
import { asRecord } from '@/values/records';
import { optionalText } from '@/values/text';
import type { StudioStepKey } from './draftFields';

export const STUDIO_API_BASE = '/v1/studio';

export class StudioValidationError extends ValidationError {
  override readonly name = 'StudioValidationError';
}

export const studioApiRequest = createValidatedRequest({
  logPrefix: 'StudioAPI',
  cancelsQuietly: true,
  toApiError,
  toValidationError: (path, schemaError) => new StudioValidationError(path, schemaError),
});

/**
 * Without a story there is only the first save, which creates one. Slugs arrive from links too:
 * this throws for one that is no path segment.
 */
export function studioStepPath(botId: string | null | undefined, step: StudioStepKey): string {
  return botId ? `${STUDIO_API_BASE}/${pathSegment(botId)}/${step}/` : `${STUDIO_API_BASE}/basics/`;
}

const deletionSchema = v.looseObject({ message: v.optional(v.string()) });

export async function deleteStory(slug: string, signal?: AbortSignal): Promise<void> {
  await studioApiRequest(`${STUDIO_API_BASE}/${pathSegment(slug)}/delete/`, {
    method: 'POST',
    responseSchema: deletionSchema,
    signal,
  });
}

/** The studio shows the server's text as it is, so a blank one counts as none. */
function toApiError({ path, status, errorCode, body }: ErrorReply): ApiError {
  const { error_message, message } = asRecord(body);
  const serverText = optionalText(error_message ?? message)?.trim() || null;
  return new ApiError(serverText ?? `Request failed for ${path}`, status, errorCode, serverText);
}
