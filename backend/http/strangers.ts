import type { IncomingHttpHeaders } from 'node:http';
import { isIP } from 'node:net';
import type { MiddlewareHandler } from 'hono';
import { ApiError } from './errors';

type Caller = Pick<IncomingHttpHeaders, 'host' | 'origin' | 'sec-fetch-site' | 'sec-fetch-mode'>;
export type StrangerCheck = (headers: Caller) => boolean;

/**
 * Tells the requests of other people's pages, which a browser on this machine makes as readily as
 * the app's own. Such a page either calls this address, and the Origin names the page, or lets a
 * name of its own resolve to this machine, and the Host shows that name. A script or picture that it
 * loads from here has no Origin, but the browser says that another site asks. Its links may lead here.
 */
export function createStrangerCheck(configuredHost: string): StrangerCheck {
  const ownNames = ['localhost', configuredHost.toLowerCase()];
  return ({ host = '', origin, 'sec-fetch-site': site, 'sec-fetch-mode': mode }) => {
    const name = addressIn(`http://${host}`)?.hostname.replace(/^\[|\]$/g, '') ?? '';
    if (!ownNames.includes(name) && isIP(name) === 0) return true;
    const isFromElsewhere = site === 'cross-site' || site === 'same-site';
    if (isFromElsewhere && mode !== 'navigate') return true;
    if (origin === undefined) return false;
    const page = addressIn(origin);
    return !page || page.host !== addressIn(`${page.protocol}//${host}`)?.host;
  };
}

export function refuseStrangers(isStranger: StrangerCheck): MiddlewareHandler {
  return async (c, next) => {
    if (isStranger(c.req.header())) {
      throw new ApiError(403, 'FORBIDDEN', 'This backend answers only under its own address.');
    }
    await next();
  };
}

const addressIn = (text: string) => (URL.canParse(text) ? new URL(text) : null);
