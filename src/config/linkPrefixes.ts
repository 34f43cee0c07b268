import { baseUrl } from './buildConfig';

/** The product's web host for shared links, and for the links that sign in a browser. */
export const LINK_HOST = 'mirelo.com';
export const APP_HOST = 'app.mirelo.com';
export const MAKER_DOMAIN = 'quillbrooks.com';
const SECOND_DOMAIN = 'mireloapp';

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
  `https://${LINK_HOST}/k/`,
  `https://${LINK_HOST}/`,
  `https://${APP_HOST}/k/`,
  `https://${APP_HOST}/`,
  // The backend's own address, so that every link can be tried against a local one.
  ...(baseUrl ? [`${baseUrl}/k/`, `${baseUrl}/`] : []),
];
