import { baseUrl } from '@/config/buildConfig';
import { logger } from '@/platform/diagnostics/logger';
import { getItem, MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { apiService } from '@/services/api/apiService';
import { accountScope } from '@/services/session/accountScope';
import { parseRecord } from '@/values/records';

const TOKEN_LIFETIME_MS = 55 * 60_000;

/** Whom a token was granted to, and for which pages. */
interface Grant {
  uid: string;
  host: string;
}

/** The link with a sign-in for its page in the fragment; the plain link where none can be had. */
export async function resolveAuthedWebViewUrl(link: string): Promise<string> {
  if (link.includes('#') || !mayCarryToken(link)) return link;
  const account = accountScope();
  const uid = getItem(MMKV_KEYS.FIREBASE_USER_ID);
  const host = extractHost(link);
  const grant = uid && host ? { uid, host } : null;

  try {
    const cached = grant && readCachedToken(grant);
    if (cached) return withToken(link, cached);

    const answer = await apiService.getWebViewToken(link);
    account.assertCurrent();
    if (answer?.success !== true || !answer.token) {
      logger.warn('WebView auth token not granted; opening plain link');
      return link;
    }
    if (grant) writeCachedToken(answer.token, grant);
    return withToken(link, answer.token);
  } catch (error) {
    logger.warn('WebView auth token fetch failed; opening plain link', error);
    return link;
  }
}

/** Whoever is on the way could rewrite a page that comes over plain http, and read its fragment. */
function mayCarryToken(link: string): boolean {
  return /^https:\/\//i.test(link) || /^[^/]*\/\/[^/?]*/.exec(link)?.[0] === baseUrl;
}

/** As a browser reads it, for which a backslash ends the authority like a slash. */
function extractHost(link: string): string | undefined {
  const authority = /^https?:\/\/([^/?#\\]+)/i.exec(link)?.[1] ?? '';
  const hostAndPort = authority.slice(authority.lastIndexOf('@') + 1);
  return /^(?:\[.*\]|[^:]+)/.exec(hostAndPort)?.[0].toLowerCase();
}

function withToken(link: string, token: string): string {
  return `${link}#mirelo_auth=${encodeURIComponent(token)}`;
}

function readCachedToken({ uid, host }: Grant): string | null {
  const record = parseRecord(getItem(MMKV_KEYS.WEBVIEW_AUTH_TOKEN) ?? '');
  if (record?.uid !== uid || record.host !== host) return null;
  const { token, createdAt } = record;
  const isFresh = typeof createdAt === 'number' && Date.now() - createdAt < TOKEN_LIFETIME_MS;
  return isFresh && typeof token === 'string' ? token : null;
}

function writeCachedToken(token: string, grant: Grant): void {
  setItem(MMKV_KEYS.WEBVIEW_AUTH_TOKEN, JSON.stringify({ token, createdAt: Date.now(), ...grant }));
}
