/**
 * Judges an error by its name, code and message. These entries are matched as parts of the code,
 * so 'auth/network-request-failed' counts too, and they must be lowercase because describeError
 * lowers the text they are compared with.
 */
const NETWORK_CODES = [
  'unavailable',
  'network-request-failed',
  'econnrefused',
  'etimedout',
  'enotfound',
  'econnreset',
  'econnaborted',
  'network_error',
];

const NETWORK_WORDS = [
  'network',
  'timeout',
  'connection',
  'failed to fetch',
  'fetch error',
  'no internet',
  'offline',
];

/** Tells a lost connection, which keeps the session, from refused credentials, which end it. */
export function isNetworkError(error: unknown): boolean {
  const { name, code, message } = describeError(error);
  if (error instanceof TypeError && message.includes('fetch')) return true;
  if (name === 'AbortError' || name === 'TimeoutError') return true;
  return (
    NETWORK_CODES.some((part) => code.includes(part)) ||
    NETWORK_WORDS.some((word) => message.includes(word))
  );
}

function describeError(error: unknown): { name: string; code: string; message: string } {
  // Object() turns null and undefined into an empty object, which can be destructured. A thrown
  // string has none of these fields and so counts as no network error.
  const { name, code, message } = Object(error) as Record<string, unknown>;
  return {
    name: String(name ?? ''),
    code: String(code ?? '').toLowerCase(),
    message: String(message ?? '').toLowerCase(),
  };
}
