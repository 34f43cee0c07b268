import { randomBytes } from 'node:crypto';
import { type Context, Hono } from 'hono';
import type { BackendDeps } from '../deps';
import { addressOf, isThisMachine, originOf } from '../http/caller';
import { ApiError, readJsonObject } from '../http/errors';
import { webSignInPage } from './webSignInPage';

const LIFETIME_MS = 3 * 60_000;

interface SignInRequest {
  /** Lets the browser that asked, and no other, learn the outcome. */
  watchKey: string;
  expiresAt: number;
  requestedFrom: RequestedFrom;
  approvedBy: string | null;
}

interface RequestedFrom {
  ip: string | null;
  user_agent: string;
  location: typeof SAMPLE_LOCATION | null;
  requested_at: string;
}

/** This machine is on no map, so a place stands in for it. */
const SAMPLE_LOCATION = {
  city_name: 'Bengaluru',
  state_name: 'Karnataka',
  country_name: 'India',
  country_code: 'IN',
};

/** A browser shows a code, a signed-in phone opens its link and approves the browser's sign-in. */
export function webSignInRoutes({ requireUser }: Pick<BackendDeps, 'requireUser'>): Hono {
  const requests = new Map<string, SignInRequest>();
  const app = new Hono();

  app.get('/web-sign-in', (c) => {
    forgetOldRequests(requests);
    const token = randomBytes(24).toString('base64url');
    const watchKey = randomBytes(24).toString('base64url');
    requests.set(token, {
      watchKey,
      expiresAt: Date.now() + LIFETIME_MS,
      requestedFrom: requesterOf(c),
      approvedBy: null,
    });
    c.header('Cache-Control', 'no-store');
    return c.html(webSignInPage({ link: `${originOf(c)}/login/${token}`, watchKey }));
  });

  app.get('/web-sign-in/outcome', (c) => {
    const watchKey = c.req.query('key');
    const request = [...requests.values()].find((candidate) => candidate.watchKey === watchKey);
    if (request?.approvedBy) return c.json({ status: 'approved', name: request.approvedBy });
    return c.json({ status: request && !isExpired(request) ? 'pending' : 'expired' });
  });

  app.get('/v1/users/auth/qr/details/', requireUser, (c) => {
    const { requestedFrom } = openRequest(requests, c.req.query('token'));
    return c.json({ success: true, status: 'pending', requested_from: requestedFrom });
  });

  app.post('/v1/users/auth/qr/verify/', requireUser, async (c) => {
    const { token } = await readJsonObject(c);
    const request = openRequest(requests, token);
    const user = c.get('user');
    request.approvedBy = user.name ?? user.email ?? user.phone ?? 'Somebody';
    return c.json({
      success: true,
      status: 'approved',
      message: 'The browser is signed in.',
      requested_from: request.requestedFrom,
    });
  });

  return app;
}

function openRequest(requests: Map<string, SignInRequest>, token: unknown): SignInRequest {
  const request = typeof token === 'string' ? requests.get(token) : undefined;
  if (request?.approvedBy) {
    throw new ApiError(409, 'INVALID_TOKEN', 'This code has already been used.');
  }
  if (!request || isExpired(request)) {
    throw new ApiError(410, 'INVALID_TOKEN', 'This code has expired.');
  }
  return request;
}

function isExpired({ expiresAt }: SignInRequest): boolean {
  return expiresAt <= Date.now();
}

/** Used and expired codes are remembered for a while, so that a late scan learns why it failed. */
function forgetOldRequests(requests: Map<string, SignInRequest>): void {
  for (const [token, { expiresAt }] of requests) {
    if (expiresAt + 10 * LIFETIME_MS <= Date.now()) requests.delete(token);
  }
}

function requesterOf(c: Context): RequestedFrom {
  return {
    ip: addressOf(c),
    user_agent: c.req.header('user-agent') ?? '',
    location: isThisMachine(c) ? SAMPLE_LOCATION : null,
    requested_at: new Date().toISOString(),
  };
}
