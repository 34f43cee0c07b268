import { ApiError } from '@/services/api/ApiError';

/** The server's code for a bot that no longer exists or may not be shown. */
export const INVALID_BOT_ERROR_CODE = 'INVALID_BOT';

export function isInvalidBotError(error: unknown): error is ApiError {
  return ApiError.hasErrorCode(error, INVALID_BOT_ERROR_CODE);
}
