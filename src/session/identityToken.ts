/*
 * Turns what the identity provider reports into the shapes that the session keeps: an ID token
 * with its expiry time, and a plain user record.
 */
import { type IdentityUser, identityProvider } from '@/platform/identity/identityProvider';
import type { AuthUser } from '@/services/session/authStore';
import { withTimeoutOrThrow } from '@/services/session/timeouts';
import { TOKEN_LIFETIME_MS } from '@/services/session/tokens';

export const PROVIDER_TIMEOUT_MS = 15_000;

export interface DatedToken {
  token: string;
  tokenExpiresAt: number;
}

/** A new ID token of the provider's current user. */
export async function forceIdToken(): Promise<DatedToken> {
  const user = identityProvider.currentUser();
  if (!user) throw new Error('Nobody is signed in to the identity provider');
  return datedToken(
    await withTimeoutOrThrow(user.getIdToken(true), PROVIDER_TIMEOUT_MS, 'getIdToken(true)'),
  );
}

/**
 * The expiry is counted from the device's clock at this call, not read from the token, so call it
 * as soon as the token arrives.
 */
export function datedToken(token: string): DatedToken {
  return { token, tokenExpiresAt: Date.now() + TOKEN_LIFETIME_MS };
}

/**
 * A missing name or email becomes an empty string, while a missing or empty photo or phone number
 * leaves its key out.
 */
export function toAuthUser(user: Omit<IdentityUser, 'getIdToken'>): AuthUser {
  const now = Date.now();
  return {
    uid: user.uid,
    name: user.displayName ?? '',
    email: user.email ?? '',
    ...(user.photoUrl && { photo: user.photoUrl }),
    ...(user.phoneNumber && { phoneNumber: user.phoneNumber }),
    createdAt: user.createdAt ?? now,
    lastActiveAt: now,
  };
}
