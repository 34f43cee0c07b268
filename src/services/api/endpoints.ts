import { baseUrl } from '@/config/buildConfig';

export const buildUrl = (path: string) => baseUrl + path;

export const API_ENDPOINTS = {
  HOME: '/v1/home/',
  USER_CONFIG: '/v1/config/app/',
  VERIFY_OTP: '/v1/users/auth/verify-otp/',
  VERIFY_TRUECALLER: '/v1/users/auth/truecaller/',
  WEBVIEW_TOKEN: '/v1/users/auth/webview-token/',
  SEND_OTP: '/v1/users/auth/send-otp/',
  REGISTER_FCM: '/v1/users/register-fcm/',
  ONBOARDING: '/v1.1/users/onboarding/',
  CHAT_HISTORY: '/v1.2/bots/:slug/conversation/',
  BOT_COMMENTS: '/v1/bots/:slug/comments/',
  BOT_SCENES: '/v1/bots/:slug/scenes/',
  BOT_PROFILE: '/v1/bots/:slug/profile/',
  REPORT_BOT: '/v1.1/bots/:slug/report/',
  RATING_BOT: '/v1/bots/:slug/user-rating/',
  USER_RATING: '/v1/users/app-rating/',
  CHAT_LIST: '/v1.2/users/chat-list/',
  CLEAR_CHAT: '/v1.1/bots/:slug/clear/',
  DELETE_TURN: '/v1/bots/:slug/delete-turn/',
  REGISTER_EVENTS: '/v1/users/register-events/',
  SYNC_EVENTS: '/v1/users/event/sync/',
  SET_LANGUAGE: '/v1/users/language/',
  DELETE_ACCOUNT: '/v1/users/account-deletion/',
  CLEAR_HISTORY: '/v1/users/clear-history/',
  UPLOAD_MEDIA_FILE: '/v1/bots/upload-media-file/',
  REEL_FEED: '/v1/bots/video-feed/',
  NOVEL_READ: '/v1/read/:slug/novel/',
  MESSAGE_HISTORY: '/v1/users/message-history/',
  STREAKS: '/v1/users/streaks/',
  STREAK_CLAIM: '/v1/users/streaks/claim/',
  STREAK_REMIND: '/v1/users/streaks/remind/',
  QR_LOGIN_DETAILS: '/v1/users/auth/qr/details/',
  QR_LOGIN_VERIFY: '/v1/users/auth/qr/verify/',
} as const;

/**
 * Puts a bot's slug into a path as exactly one segment. Slugs arrive from outside links too, and
 * must not be able to lead a signed-in request to another endpoint.
 */
export function botPath(endpoint: string, slug: string): string {
  const segment = pathSegment(slug);
  return endpoint.replace(':slug', () => segment);
}

/** One encoded path segment. Throws for a text that cannot be one. */
export function pathSegment(text: string): string {
  // URL parsers resolve "." and ".." even when they are encoded.
  if (text === '' || text === '.' || text === '..') {
    throw new Error(`Not usable in a request path: "${text}"`);
  }
  return encodeURIComponent(text);
}
