/*
 * Turns whatever a QR sign-in step threw into a message for the user and two flags, which tell the
 * caller whether the session is over and whether to log. The tests run from top to bottom and the
 * first match wins, so their order matters where status and code point to different outcomes.
 */
import { ApiError } from '@/services/api/ApiError';

export const QR_LOGIN_MESSAGES = {
  expired: 'This QR code has expired. Refresh the page on your computer and try again.',
  alreadyUsed: 'This QR code has already been used.',
  throttled: 'Too many attempts. Try again in a minute.',
  reLogin: 'Something went wrong. Please sign in again.',
  generic: 'Something went wrong. Please try again.',
} as const;

export interface QrLoginFailure {
  message: string;
  /** The server no longer accepts this user's session. */
  reLogin: boolean;
  /** The user can do nothing about it; the log should tell. */
  logOnly: boolean;
}

export function mapQrError(error: unknown): QrLoginFailure {
  if (!(error instanceof ApiError)) return failure('generic');
  const { statusCode: status, errorCode: code } = error;

  if (status === 429 || code === 'THROTTLE_REQUEST') return failure('throttled');
  if (status === 401 || code === 'INVALID_REQUEST') return failure('reLogin', { reLogin: true });
  // Has to stay above the INVALID_TOKEN test: 409 with that code means already used, while 410
  // with it goes on to expired.
  if (status === 409) return failure('alreadyUsed');
  if (code === 'INVALID_TOKEN') return failure('expired');
  const isOurFault = code === 'INVALID_PARAM' || code === 'INVALID_APP';
  return failure('generic', { logOnly: isOurFault });
}

function failure(
  outcome: keyof typeof QR_LOGIN_MESSAGES,
  { reLogin = false, logOnly = false }: Partial<QrLoginFailure> = {},
): QrLoginFailure {
  return { message: QR_LOGIN_MESSAGES[outcome], reLogin, logOnly };
}
