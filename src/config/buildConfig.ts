import { apiOrigin, socketOrigin } from './origins';

export const devMode: boolean = __DEV__;
export const isStaging = process.env.EXPO_PUBLIC_STAGING === 'true';
export const isProduction = !devMode && !isStaging;
export const devFlag = String(devMode);
export const nodeEnv = process.env.NODE_ENV ?? 'production';

export const REGISTER_EVENTS = true;
export const REGISTER_CRASHES = true;
export const isDynamicSplashEnabled = true;
export const ENABLE_DUMMY_HOME_WIDGETS = false;
export const WELCOME_MODAL_DEV_FORCE = false;

// Any part of the app may read these; today none does.
export const FEATURE_FLAGS = { USE_DYNAMIC_TABS: true } as const;
export const useMockHomeData = false;
export const maxRetryCount = 5;

/** Scheme and host, without a trailing slash. */
export const baseUrl = apiOrigin;
export const socketUrl = socketOrigin;

// For developer tools that change servers.
export const PROD_URL = baseUrl;
export const DEV_URL = process.env.EXPO_PUBLIC_DEV_URL ?? baseUrl;

export const appIdentifier = { android: 'com.mirelo.android', ios: 'com.mirelo.ios' } as const;

/** Addresses of this domain see the studio and debug rows of the profile. Empty: nobody does. */
export const STAFF_EMAIL_DOMAIN = process.env.EXPO_PUBLIC_STAFF_EMAIL_DOMAIN ?? 'mirelo.example';

export const MIXPANEL_PROJECT_TOKEN = process.env.EXPO_PUBLIC_MIXPANEL_PROJECT_TOKEN ?? '';
export const SINGULAR_SDK_KEY = process.env.EXPO_PUBLIC_SINGULAR_SDK_KEY ?? '';
export const SINGULAR_SDK_SECRET = process.env.EXPO_PUBLIC_SINGULAR_SDK_SECRET ?? '';
export const googleWebClientId = process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? '';
export const googleIOSClientId = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID ?? '';

/** Every build must keep both, or what earlier installs stored cannot be read. */
export const storageId = process.env.EXPO_PUBLIC_STORAGE_ID ?? 'app-companion';
export const storageEncryptionKey = process.env.EXPO_PUBLIC_STORAGE_KEY ?? '';
