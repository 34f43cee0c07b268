import { type Context, Hono } from 'hono';
import type { BackendDeps } from '../deps';
import { addressOf, isThisMachine, originOf } from '../http/caller';
import { ApiError, readJsonObject } from '../http/errors';
import type { Account } from './identityAccounts';
import { randomToken, type Vouchers } from './vouchers';
import { webSignInPage } from './webSignInPage';

const LIFETIME_MS = 3 * 60_000;

interface SignInRequest {
  /** Lets the browser that asked, and no other, take the session over. */
  watchKey: string;
  /** The code at first, and then the approval, for a browser that was cut off meanwhile. */
  expiresAt: number;
  requestedFrom: RequestedFrom;
  /** Once approved. It can be asked for again, since an answer may be lost, but it signs in only once. */
  session: { uid: string; custom_token: string } | null;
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
export function webSignInRoutes(
  { requireUser, accounts }: Pick<BackendDeps, 'requireUser' | 'accounts'>,
  customTokens: Vouchers<Account>,
): Hono {
  const requests = new Map<string, SignInRequest>();
  const app = new Hono();

  app.get('/web-sign-in', (c) => {
    forgetOldRequests(requests);
    const token = randomToken();
    const watchKey = randomToken();
    requests.set(token, {
      watchKey,
      expiresAt: Date.now() + LIFETIME_MS,
      requestedFrom: requesterOf(c),
      session: null,
    });
    c.header('Cache-Control', 'no-store');
    return c.html(webSignInPage({ link: `${originOf(c)}/login/${token}`, watchKey }));
  });

  app.get('/web-sign-in/outcome', (c) => {
    const watchKey = c.req.query('key');
    const request = [...requests.values()].find((candidate) => candidate.watchKey === watchKey);
    c.header('Cache-Control', 'no-store');
    if (!request || isExpired(request)) return c.json({ status: 'expired' });
    const { session } = request;
    return c.json(session ? { status: 'approved', session } : { status: 'pending' });
  });

  app.get('/v1/users/auth/qr/details/', requireUser, (c) => {
    const { requestedFrom } = openRequest(requests, c.req.query('token'));
    return c.json({ success: true, status: 'pending', requested_from: requestedFrom });
  });

  app.post('/v1/users/auth/qr/verify/', requireUser, async (c) => {
    const { token } = await readJsonObject(c);
    const request = openRequest(requests, token);
    const account = accounts.ofUid(c.get('user').uid);
    if (!account) throw new ApiError(401, 'SESSION_ENDED', 'This sign-in is no longer valid.');
    request.session = { uid: account.uid, custom_token: customTokens.issue(account) };
    request.expiresAt = Date.now() + LIFETIME_MS;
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
  if (request?.session) {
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
