/*
 * Builds the middleware that lets a call pass only with a valid ID token, and leaves the user of
 * its claims in the context for the handlers behind it.
 */
import { createMiddleware } from 'hono/factory';
import type { SignedIn } from '../deps';
import { bearerToken, type Tokens } from '../identity/tokens';
import type { Users } from '../users/users';
import { ApiError } from './errors';

export function createRequireUser(tokens: Tokens, users: Users) {
  return createMiddleware<SignedIn>(async (c, next) => {
    const token = bearerToken(c.req.header('authorization'));
    const claims = token ? tokens.verifyIdToken(token) : null;
    // A missing token and a refused one get the same answer.
    if (!claims) throw new ApiError(401, 'UNAUTHORIZED', 'Authentication required');
    c.set('user', users.ofClaims(claims));
    await next();
  });
}
