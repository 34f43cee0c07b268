import { appIdentifier, baseUrl } from './buildConfig';

export const APP_LINKS = {
  PLAY_STORE: `https://play.google.com/store/apps/details?id=${appIdentifier.android}`,
  APP_STORE: '',
} as const;

/** The site of the maker; the backend serves its pages unless a deployment has its own. */
const site = process.env.EXPO_PUBLIC_SITE_URL ?? baseUrl;

/** Asks a page for its dark theme and tells it that it is shown inside the app. */
const IN_APP = 'useDarkTheme=true&openSource=in-app';

export const EXTERNAL_LINKS = {
  PRIVACY_POLICY: `${site}/privacy-policy?${IN_APP}`,
  TERMS_OF_SERVICE: `${site}/terms-of-service?${IN_APP}`,
  REFUND_POLICY: `${site}/refund-policy?${IN_APP}`,
  APPLE_EULA: 'https://www.apple.com/legal/internet-services/itunes/dev/stdeula/',
  WHATSAPP_SUPPORT: `https://wa.me/${process.env.EXPO_PUBLIC_SUPPORT_PHONE ?? '15555550100'}`,
  EMAIL_SUPPORT: `mailto:${process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@mirelo.example'}`,
  FAQ: `${site}/faq`,
  CONTACT_US: `${site}/contact`,
  ABOUT_US: `${site}/about`,
} as const;

/** Not "/studio", which in a browser is the app's own address. */
export const WEB_STUDIO_LINK = process.env.EXPO_PUBLIC_WEB_STUDIO_URL ?? `${baseUrl}/web-studio`;

/** A page that shows the PDF named by its query. The backend's shows its own media only. */
export const DOCUMENT_VIEWER_LINK =
  process.env.EXPO_PUBLIC_DOCUMENT_VIEWER_URL ?? `${baseUrl}/document-viewer`;
