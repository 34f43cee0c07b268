import { stripSourceFromUrl } from '@/services/links/linkSource';
import type { RouteBot } from '../routes';

/** A character of whom only a link is known; the screen that opens loads the rest. */
export interface LinkedBot extends RouteBot {
  id: number;
  name: string;
  /** What else the link's query says. */
  [parameter: string]: unknown;
}

interface LinkedBotDetails {
  avatar?: string | null;
  queryParams?: Readonly<Record<string, string>>;
  /** The link, where the server is to learn it with the first page of the conversation. */
  deeplink?: string;
  installSource?: string;
}

/** The query may overwrite what is known of the character, but not where the link came from. */
export function createDeepLinkBot(
  slug: string,
  { avatar, queryParams, deeplink, installSource }: LinkedBotDetails = {},
): LinkedBot {
  return {
    id: 0,
    name: '',
    slug,
    ...(avatar !== undefined && { avatar }),
    ...queryParams,
    ...(deeplink && { deeplink: stripSourceFromUrl(deeplink) }),
    ...(installSource && { install_source: installSource }),
  };
}
