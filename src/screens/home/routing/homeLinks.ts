/*
 * Sorts links by their text alone, without opening them, for the routing of the home screen.
 */
import { baseUrl } from '@/config/buildConfig';
import { APP_HOST, LINK_HOST, MAKER_DOMAIN } from '@/config/linkPrefixes';

const OWN_HOSTS: readonly string[] = [LINK_HOST, APP_HOST, MAKER_DOMAIN];

/**
 * The slug ends at the next slash, question mark or hash, and keeps its case.
 */
export const tabSlugOfLink = (link: string) => /^app:\/\/mirelo\/tab\/([^/?#]+)/i.exec(link)?.[1];

export const chatSlugOfLink = (link: string) => /^app:\/\/mirelo\/chat\/([^/?#]+)/i.exec(link)?.[1];

export const isViewAllLink = (link: string) => /^app:\/\/mirelo\/viewall\//i.test(link);

export const isStreaksLink = (link: string) =>
  /^app:\/\/mirelo\/streaks?\/?(?:[?#].*)?$/is.test(link);

/** Whether a link is meant for a screen of the app. The backend's other addresses are web pages. */
export function isAppLink(link: string): boolean {
  const lower = link.toLowerCase();
  // Takes everything up to the path, including a port or user part, so only an exact host matches.
  const host = /^https?:\/\/([^/?#]*)/.exec(lower)?.[1];
  if (host === undefined) return /^(?:app|quillbrooks):\/\//.test(lower);
  return OWN_HOSTS.includes(host) || lower.startsWith(`${baseUrl.toLowerCase()}/k/`);
}
