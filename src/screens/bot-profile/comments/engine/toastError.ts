/*
 * Turns an error of any kind into one toast. Status 429 or the throttle code asks for patience,
 * 403 refuses, and everything else gets the general message.
 */
import { ApiError } from '@/services/api/ApiError';
import { emitToastEvent } from '@/services/appEvents';

export function toastError(error: unknown): void {
  emitToastEvent({ message: messageFor(error) });
}

function messageFor(error: unknown): string {
  const status = error instanceof ApiError ? error.statusCode : undefined;
  if (status === 429 || ApiError.hasErrorCode(error, 'THROTTLE_REQUEST')) {
    return 'You are doing that too fast. Please wait a moment.';
  }
  return status === 403 ? "You can't do that." : 'Something went wrong. Please try again.';
}
