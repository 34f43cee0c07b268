import { baseUrl } from '@/config/buildConfig';
import { APP_HOST, ATTRIBUTION_LINK_DOMAIN, LINK_HOST, LINK_PREFIXES } from '@/config/linkPrefixes';
import { getSlugFromChatUrl, resolveSingularDeepLink } from './deepLink';

/**
 * Whether a link that stands in a text may be followed. Anybody can write such a text, and a link into
 * the app would press its buttons: sign in another device, open the settings. So of the app's own
 * hosts only a chat can be linked, without another link inside, and a host that is written in an
 * unusual way counts as ours.
 */
export function isFollowedInText(url: string): boolean {
  const host = /^https?:\/\/([a-z0-9.-]+?)\.?(?::\d+)?(?:[/?#]|$)/i.exec(url)?.[1]?.toLowerCase();
  if (!host) return false;
  const isOurs = OWN_HOSTS.some((own) => host === own || host.endsWith(`.${own}`));
  const isWrapper = resolveSingularDeepLink(url) !== url;
  return !isOurs || (!isWrapper && getSlugFromChatUrl(url) !== null);
}

const hostIn = (address: string) => /^https?:\/\/([^/:]+)/i.exec(address)?.[1]?.toLowerCase();

const OWN_HOSTS = [LINK_HOST, APP_HOST, ATTRIBUTION_LINK_DOMAIN].concat(
  [baseUrl, ...LINK_PREFIXES].flatMap((address) => hostIn(address) ?? []),
);
