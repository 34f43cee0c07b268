import { baseUrl } from '@/config/buildConfig';
import { ask } from '@/platform/network/ask';
import { isRecord } from '@/values/records';

export class IdentityError extends Error {
  override readonly name = 'IdentityError';

  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

/** Calls the identity provider: a POST with a body, else a GET. */
export async function identityRequest<T>(
  path: string,
  body?: Record<string, string>,
  signal?: AbortSignal,
): Promise<T> {
  let response: Response | undefined;
  let reply: unknown;
  try {
    const request = {
      method: body ? 'POST' : 'GET',
      headers: { 'Content-Type': 'application/json' },
      body: body && JSON.stringify(body),
      signal,
    };
    // Everything waits for a new token, and a second one does no harm.
    const changesNothing = !body || path === 'refresh';
    response = await ask(`${baseUrl}/v1/identity/${path}`, request, changesNothing);
    reply = await response.json();
  } catch {
    // Told below, like whatever something else on the way has answered.
  }
  if (!response || !isRecord(reply)) {
    throw new IdentityError('auth/network-request-failed', 'The identity provider is out of reach');
  }
  if (response.ok) return reply as T;
  throw response.status >= 500
    ? new IdentityError('auth/unavailable', 'The identity provider cannot answer now')
    : new IdentityError('auth/invalid-credential', 'The identity provider refused the credential');
}
