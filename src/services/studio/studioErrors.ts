/*
 * Turns whatever a studio request throws into one sentence for the author. studioErrorToastMessage
 * prefers the server's own words; without them the error passes to studioSocketErrorMessage, which
 * handles socket failures by reason and status and hands all others to studioErrorMessage. That
 * one goes by the status and error code of an ApiError, and anything unknown ends at the generic
 * sentence.
 */
import { ApiError } from '@/services/api/ApiError';

export const STUDIO_ERROR_COPY = {
  invalidParam: 'Please check the details you entered and try again.',
  invalidBot: 'This draft is no longer available.',
  throttled: 'Too many attempts. Please wait a moment and try again.',
  missingExtension: 'Could not read that image. Try a different photo.',
  invalidExtension: 'That image type is not supported. Try a JPG, PNG or WEBP image.',
  reLogin: 'Something went wrong. Please sign in again.',
  generic: 'Something went wrong. Please try again.',
  offline: 'You appear to be offline. Reconnect and try again.',
  timedOut: 'That is taking longer than usual. Please try again.',
} as const;

/**
 * Only 'server_error' leads on to the server's text or status. 'shape_invalid' and 'cancelled'
 * both read as the generic sentence.
 */
export type StudioSocketFailure =
  'server_error' | 'shape_invalid' | 'socket_unavailable' | 'timeout' | 'cancelled';

/** A generation request that gave no text. */
export class StudioSocketError extends Error {
  override readonly name = 'StudioSocketError';
  /**
   * Absent when the failure came without a status; the lookup by status then falls back to the
   * generic sentence.
   */
  readonly statusCode?: number;
  readonly serverError?: string;

  constructor(
    readonly reason: StudioSocketFailure,
    message: string,
    extras: { statusCode?: number; serverError?: string } = {},
  ) {
    super(message);
    this.statusCode = extras.statusCode;
    this.serverError = extras.serverError;
  }
}

/** "ValueError: bad slug" leaked from the server's insides, and is not for the author. */
const EXCEPTION_DUMP = /^[A-Z]\w*: /;

/** What the author is told of any failure: the server's own words where it has some. */
export function studioErrorToastMessage(error: unknown): string {
  // Server text is used for this reason only. 'Prompt is too short' is shown as it is, while
  // 'KeyError: x' matches the dump pattern and leaves the choice to the status.
  if (error instanceof StudioSocketError && error.reason === 'server_error') {
    const text = error.serverError?.trim();
    if (text && !EXCEPTION_DUMP.test(text)) return text;
  }
  // A missing or blank server message is falsy, so || moves on to the fixed sentences.
  return (
    (error instanceof ApiError && error.serverMessage?.trim()) || studioSocketErrorMessage(error)
  );
}

/**
 * The key type includes undefined so that an error without a status can be looked up without a
 * check.
 */
const COPY_OF_SOCKET_STATUS = new Map<number | undefined, string>([
  [400, STUDIO_ERROR_COPY.invalidParam],
  [401, STUDIO_ERROR_COPY.reLogin],
  [403, STUDIO_ERROR_COPY.invalidBot],
  [404, STUDIO_ERROR_COPY.invalidBot],
  [429, STUDIO_ERROR_COPY.throttled],
]);

export function studioSocketErrorMessage(error: unknown): string {
  if (!(error instanceof StudioSocketError)) return studioErrorMessage(error);
  if (error.reason === 'socket_unavailable') return STUDIO_ERROR_COPY.offline;
  if (error.reason === 'timeout') return STUDIO_ERROR_COPY.timedOut;
  // From here on the failure is a 'server_error', the one reason for which the status is
  // consulted.
  if (error.reason !== 'server_error') return STUDIO_ERROR_COPY.generic;
  return COPY_OF_SOCKET_STATUS.get(error.statusCode) ?? STUDIO_ERROR_COPY.generic;
}

const COPY_OF_ERROR_CODE = new Map<unknown, string>([
  ['INVALID_BOT', STUDIO_ERROR_COPY.invalidBot],
  ['INVALID_PARAM', STUDIO_ERROR_COPY.invalidParam],
  ['MISSING_EXTENSION', STUDIO_ERROR_COPY.missingExtension],
  ['INVALID_EXTENSION', STUDIO_ERROR_COPY.invalidExtension],
]);

export function studioErrorMessage(error: unknown): string {
  if (!(error instanceof ApiError)) return STUDIO_ERROR_COPY.generic;
  const { statusCode, errorCode } = error;
  // Throttling is tested first because its code may come with another status: a 403 with
  // THROTTLE_REQUEST asks the author to wait and does not call the draft unavailable.
  if (statusCode === 429 || errorCode === 'THROTTLE_REQUEST') return STUDIO_ERROR_COPY.throttled;
  if (statusCode === 401) return STUDIO_ERROR_COPY.reLogin;
  if (statusCode === 403) return STUDIO_ERROR_COPY.invalidBot;
  // Reached by statuses other than 401, 403 and 429, so a 400 with INVALID_EXTENSION gets the
  // sentence about image types.
  return COPY_OF_ERROR_CODE.get(errorCode) ?? STUDIO_ERROR_COPY.generic;
}
