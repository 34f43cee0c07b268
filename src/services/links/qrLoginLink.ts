import { baseUrl } from '@/config/buildConfig';
import { LINK_HOST } from '@/config/linkPrefixes';

export type QrLoginLink =
  { kind: 'valid'; token: string } | { kind: 'invalid' } | { kind: 'not-applicable' };

/** Tells whether a link asks to sign in a browser, and for which request. */
export function validateQrLoginLink(url: string): QrLoginLink {
  const address = parseHttpUrl(url);
  if (!address || !SIGN_IN_HOSTS.has(address.host) || !address.path.startsWith('/login')) {
    return { kind: 'not-applicable' };
  }
  const [, token] = address.path.match(/^\/login\/([A-Za-z0-9._~-]+)\/?$/) ?? [];
  return token ? { kind: 'valid', token } : { kind: 'invalid' };
}

interface HttpAddress {
  /** In lower case, without user and port. */
  host: string;
  path: string;
}

function parseHttpUrl(url: string): HttpAddress | null {
  const match = url.trim().match(/^https?:\/\/([^/?#]*)([^?#]*)/i);
  if (!match) return null;
  const [, authority = '', path] = match;
  const [host = ''] = authority.slice(authority.lastIndexOf('@') + 1).split(':');
  return { host: host.toLowerCase(), path: path || '/' };
}

const SIGN_IN_HOSTS: ReadonlySet<string | undefined> = new Set([
  LINK_HOST,
  parseHttpUrl(baseUrl)?.host,
]);
