import { stripSourceFromUrl } from '@/services/links/linkSource';
import type { RouteBot } from '../routes';

/** A character of whom only a link is known; the screen that opens loads the rest. */
export interface LinkedBot extends RouteBot {
  id: number;
  name: string;
  /** What else the link's query says. */
  [parameter: string]: unknown;
}

export interface LinkedBotDetails {
  avatar?: string | null;
  queryParams?: Readonly<Record<string, string>>;
  /** The link, where the server is to learn it with the first page of the conversation. */
  deeplink?: string;
  installSource?: string;
}

/** Only the server tells these: a link could give one character the name and face of another. */
const TOLD_BY_SERVER = ['name', 'avatar', 'image', 'description', 'title', 'share_text'];

/** The query may say more of the character, but not who it is or where the link came from. */
export function createDeepLinkBot(
  slug: string,
  { avatar, queryParams = {}, deeplink, installSource }: LinkedBotDetails = {},
): LinkedBot {
  const said = Object.entries(queryParams).filter(([name]) => !TOLD_BY_SERVER.includes(name));
  return {
    id: 0,
    name: '',
    slug,
    ...(avatar !== undefined && { avatar }),
    ...Object.fromEntries(said),
    ...(deeplink && { deeplink: stripSourceFromUrl(deeplink) }),
    ...(installSource && { install_source: installSource }),
  };
}
