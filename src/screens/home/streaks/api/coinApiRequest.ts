/*
 * Sets up the request function that the streak calls share, with replies checked against a schema
 * and error statuses turned into `CoinApiError`, which callers can tell by its name.
 */
import { ApiError } from '@/services/api/ApiError';
import { createValidatedRequest } from '@/services/api/validatedRequest';

/** A reply with an error status. */
export class CoinApiError extends ApiError {
  override name = 'CoinApiError';

  constructor(message: string, status: number, errorCode: unknown = null, body: unknown = null) {
    super(message, status, errorCode, null, body);
  }
}

export const coinApiRequest = createValidatedRequest({
  logPrefix: 'CoinsAPI',
  cancelsQuietly: true,
  toApiError: ({ message, status, errorCode, body }) =>
    new CoinApiError(message, status, errorCode, body),
});
