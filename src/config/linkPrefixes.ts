import { baseUrl } from './buildConfig';
import { pageOrigin } from './origins';

/** The product's web host for shared links, and for the links that sign in a browser. */
export const LINK_HOST = 'mirelo.com';
export const APP_HOST = 'app.mirelo.com';
export const MAKER_DOMAIN = 'quillbrooks.com';
const SECOND_DOMAIN = 'mireloapp';

/** Scheme and host of the links that users share. */
const SHORT_LINK_BASE =
  process.env.EXPO_PUBLIC_SHORT_LINK_BASE || (pageOrigin ?? `https://${LINK_HOST}`);

export const sharedChatLink = (slug: string) => `${SHORT_LINK_BASE}/k/chat/${slug}`;

/** The short links of the attribution vendor, which wrap a link of ours. */
export const ATTRIBUTION_LINK_DOMAIN = 'sng.link';

export const INTERNAL_SCHEME = 'app://';
export const PRODUCT_WORD = 'mirelo';

/** What the links that open the app begin with. A longer prefix comes before its own beginning. */
export const LINK_PREFIXES: readonly string[] = [
  `quillbrooks://${PRODUCT_WORD}/`,
  `http://${MAKER_DOMAIN}/`,
  `https://${MAKER_DOMAIN}/`,
  `${INTERNAL_SCHEME}${PRODUCT_WORD}/`,
  `http://${SECOND_DOMAIN}.com/`,
  `https://${SECOND_DOMAIN}.org/`,
  `${SHORT_LINK_BASE}/k/`,
  `https://${LINK_HOST}/k/`,
  `https://${LINK_HOST}/`,
  `https://${APP_HOST}/k/`,
  `https://${APP_HOST}/`,
  // The backend's own address, so that every link can be tried against a local one.
  ...(baseUrl ? [`${baseUrl}/k/`, `${baseUrl}/`] : []),
];
