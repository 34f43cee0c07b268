import { baseUrl } from '@/config/buildConfig';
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
    response = await fetch(`${baseUrl}/v1/identity/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { 'Content-Type': 'application/json' },
      body: body && JSON.stringify(body),
      signal,
    });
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
