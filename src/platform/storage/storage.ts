/*
 * Opens the app's key-value store and puts small typed helpers on top of it. Plain texts pass
 * through getItem and setItem, one-time flags through consumeFlag, and JSON records through
 * readRecord. The module caches nothing, so each read sees the latest write. Readers check what
 * they find and answer null, false or 0 for an entry that is absent or does not fit, which spares
 * callers from handling damaged data.
 */
import { storageEncryptionKey, storageId } from '@/config/buildConfig';
import { storageLogger } from '@/platform/diagnostics/logger';
import { localDateText } from '@/values/localDate';
import { parseRecord } from '@/values/records';
import { openKeyValueStore, type StoredValue } from './keyValueStore';

/** Small persistent state of the whole app. */
export const storage = openKeyValueStore({ id: storageId, encryptionKey: storageEncryptionKey });

/**
 * The values are the names under which entries lie in the store: changing one cuts the app off
 * from what it saved earlier, while a property name can change freely. The list is not complete,
 * as the pending link and the reload flag use constants further down.
 */
export const MMKV_KEYS = {
  userToken: 'USER_TOKEN',
  userTokenUpdatedAt: 'USER_TOKEN_UPDATED_AT',
  authItemSource: 'AUTH_ITEM_SOURCE',
  events: 'EVENTS',
  isFirstVisit: 'IS_FIRST_VISIT',
  NOTIFICATION_PERMISSION_ASKED_COUNT: 'notification_permission_asked_count',
  NOTIFICATION_NUDGE_DISMISSED_SESSION: 'notification_nudge_dismissed_session',
  NOTIFICATION_SETTINGS_OPENED: 'notification_settings_opened',
  NOTIFICATION_PERMISSION_BLOCKED: 'notification_permission_blocked',
  FIREBASE_USER_ID: 'FIREBASE_USER_ID',
  USER_ID: 'USER_ID',
  HAS_SEEN_SPLASH: 'HAS_SEEN_SPLASH',
  EVENTS_FIRED: 'EVENTS_FIRED',
  WELCOME_POPUP_DATA: 'WELCOME_POPUP_DATA',
  CHAT_NOVELS_MODAL_DISMISSED: 'CHAT_NOVELS_MODAL_DISMISSED',
  HOME_FLOATING_VIDEO_SHOWN: 'HOME_FLOATING_VIDEO_SHOWN',
  FB_DEFERRED_LINK_CONSUMED: 'fb_deferred_link_consumed',
  GOOGLE_DEFERRED_LINK_CONSUMED: 'google_deferred_link_consumed',
  GOOGLE_INSTALL_REFERRER_FETCHED: 'google_install_referrer_fetched',
  STUDIO_ENABLED: 'studio_enabled',
  NAV_ITEMS: 'nav_items',
  DEVICE_TIER: 'device_tier_v1',
  CHAT_THEME_TOOLTIP_SEEN: 'chat_theme_tooltip_seen',
  NOTIFICATION_MODAL_LAST_SHOWN_DATE: 'notification_modal_last_shown_date',
  APP_RATING_NUDGE_SUBMITTED: 'app_rating_nudge_submitted',
  APP_RATING_NUDGE_SHOWN: 'app_rating_nudge_shown',
  FALLBACK_DEEPLINK_PENDING: 'FALLBACK_DEEPLINK_PENDING',
  FCM_LAST_REGISTERED_TOKEN: 'fcm_last_registered_token',
  DAILY_CHECKIN_PENDING: 'daily_checkin_pending',
  DAILY_CHECKIN_SEEN: 'daily_checkin_seen',
  DAILY_USER_MESSAGE_COUNT: 'daily_user_message_count',
  WEBVIEW_AUTH_TOKEN: 'WEBVIEW_AUTH_TOKEN',
  SINGULAR_ATTRIBUTION: 'singular_attribution',
  SPLASH_MANIFEST_SYNCED_AT: 'splash_manifest_synced_at',
  PRE_APP_CONFIG: 'pre_app_config_v1',
  LAST_LOGIN_METHOD: 'last_login_method_v1',
  DAILY_STREAK_REMINDER_SET_DATE: 'daily_streak_reminder_set_date',
  CLIENT_EVENTS_SESSION_ID: 'client_events_session_id',
  CLIENT_EVENTS_SESSION_LAST_ACTIVE_AT: 'client_events_session_last_active_at',
  CLIENT_EVENTS_USER_ID: 'client_events_user_id',
  CLIENT_EVENTS_EARLY: 'client_events_early',
} as const;

/**
 * An absent entry gives null instead of undefined. An empty text stays an empty text, because ??
 * replaces only null and undefined.
 */
export function getItem(key: string): string | null {
  return storage.getString(key) ?? null;
}

export function setItem(key: string, value: StoredValue): void {
  storage.set(key, value);
}

export function removeItem(key: string): void {
  storage.remove(key);
}

/** Wipes everything but what the sign-in screen needs for the next user. */
export function clearAll(): void {
  // Has to be read before the wipe, since the values exist nowhere else. They are copied as raw
  // text, so nothing is parsed or reformatted on the way.
  const kept = [MMKV_KEYS.PRE_APP_CONFIG, MMKV_KEYS.LAST_LOGIN_METHOD].map(
    (key) => [key, getItem(key)] as const,
  );
  storage.clearAll();
  // An entry that was absent before stays absent, while an empty text is written back.
  for (const [key, value] of kept) if (value !== null) setItem(key, value);
}

// Messages that the user sent today

/** Names the account and the local day, so that a new day or account counts from zero. */
export function getDailyAccountScope(
  userId?: string | null,
  date = localDateText(),
): string | null {
  // The || also skips empty ids. An id from the caller wins, then USER_ID, then FIREBASE_USER_ID:
  // with "7" and "abc" stored, the scope on 5 March 2024 is "7:Tue Mar 05 2024".
  const id = userId || getItem(MMKV_KEYS.USER_ID) || getItem(MMKV_KEYS.FIREBASE_USER_ID);
  return id ? `${id}:${date}` : null;
}

/**
 * No timer resets the count. A record of another day or account simply fails the comparison of
 * scopes and reads as 0, and it stays in the store until the next increment overwrites it.
 */
export function getDailyUserMessageCount(scope = getDailyAccountScope()): number {
  const record = readRecord(MMKV_KEYS.DAILY_USER_MESSAGE_COUNT);
  // Past this line the scope is a non-empty text and the record exists, because a missing record
  // has no scope that could equal it.
  if (!scope || record?.scope !== scope) return 0;
  return isPositiveInteger(record.count) ? record.count : 0;
}

export function incrementDailyUserMessageCount(sent: number): void {
  // Taken once and used for both the read and the write, so that midnight passing in between
  // cannot file yesterday's count under today.
  const scope = getDailyAccountScope();
  if (!scope || !isPositiveInteger(sent)) return;
  // With 2 stored for this scope and 3 sent, 5 is written. On a new day the first term is 0, so 3
  // is written.
  const count = getDailyUserMessageCount(scope) + sent;
  setItem(MMKV_KEYS.DAILY_USER_MESSAGE_COUNT, JSON.stringify({ scope, count }));
}

// The link that waits until the app can open it

const DEEP_LINK_PENDING = 'DEEP_LINK_PENDING';
const DEEP_LINK_PENDING_SOURCE = 'DEEP_LINK_PENDING_SOURCE';
const DEEP_LINK_INSTALL_SOURCE = 'DEEP_LINK_INSTALL_SOURCE';
/**
 * clearPendingDeepLink leaves this flag alone; apart from a full wipe, it goes when it is
 * consumed.
 */
const DEEP_LINK_PENDING_FOR_USER_CONFIG = 'DEEP_LINK_PENDING_FOR_USER_CONFIG';

/**
 * Each list is both the source of its type and the check at run time, so a new source has to be
 * added here to be accepted when it is read back.
 */
const INSTALL_SOURCES = ['facebook', 'google', 'deeplink'] as const;
const LINK_SOURCES = ['notification', 'deeplink'] as const;

export type InstallSource = (typeof INSTALL_SOURCES)[number];
export type PendingDeepLinkSource = (typeof LINK_SOURCES)[number];

/** "singular" is stored but never reported: senders then name their default source. */
export function pendingDeepLink(
  url: string,
  installSource: InstallSource | 'singular' = 'deeplink',
): void {
  storageLogger.log('pendingDeepLink', url);
  // A newer link replaces the waiting one together with its install source. The entry for the link
  // source is left as it was, since setPendingDeepLinkSource writes it separately.
  setItem(DEEP_LINK_PENDING, url);
  setItem(DEEP_LINK_INSTALL_SOURCE, installSource);
}

export function getPendingDeepLink(): string | null {
  return getItem(DEEP_LINK_PENDING);
}

/**
 * Null has two meanings here: no link is waiting, or its stored source is "singular", which is not
 * in the list.
 */
export function getPendingInstallSource(): InstallSource | null {
  return readOneOf(INSTALL_SOURCES, DEEP_LINK_INSTALL_SOURCE);
}

/**
 * The link and both of its sources go together, so that a later link cannot inherit a source from
 * this one.
 */
export function clearPendingDeepLink(): void {
  removeItem(DEEP_LINK_PENDING);
  removeItem(DEEP_LINK_PENDING_SOURCE);
  removeItem(DEEP_LINK_INSTALL_SOURCE);
}

export function setPendingDeepLinkSource(source: PendingDeepLinkSource): void {
  setItem(DEEP_LINK_PENDING_SOURCE, source);
}

export function getPendingDeepLinkSource(): PendingDeepLinkSource | null {
  return readOneOf(LINK_SOURCES, DEEP_LINK_PENDING_SOURCE);
}

/**
 * Forgets only where the link came from; the link itself keeps waiting.
 */
export function clearPendingDeepLinkSource(): void {
  removeItem(DEEP_LINK_PENDING_SOURCE);
}

/** The next request for the user configuration carries the pending link. */
export function markDeeplinkPendingForUserConfig(): void {
  setItem(DEEP_LINK_PENDING_FOR_USER_CONFIG, true);
}

export function consumeDeeplinkPendingForUserConfig(): boolean {
  return consumeFlag(DEEP_LINK_PENDING_FOR_USER_CONFIG);
}

// A link to open once its screen can be reached

export function setFallbackDeeplink(url: string): void {
  storageLogger.log('setFallbackDeeplink', url);
  // A single slot apart from the pending link: a second call replaces the first, and clearing one
  // kind of link does not affect the other.
  setItem(MMKV_KEYS.FALLBACK_DEEPLINK_PENDING, url);
}

export function getFallbackDeeplink(): string | null {
  return getItem(MMKV_KEYS.FALLBACK_DEEPLINK_PENDING);
}

export function clearFallbackDeeplink(): void {
  removeItem(MMKV_KEYS.FALLBACK_DEEPLINK_PENDING);
}

// A restart that the app itself asked for

const IS_JS_RELOAD = 'IS_JS_RELOAD';

/**
 * The mark has to be in the store, because a reload of the JavaScript loses the variables of every
 * module.
 */
export function markAsJsReload(): void {
  setItem(IS_JS_RELOAD, true);
}

export function consumeJsReloadFlag(): boolean {
  return consumeFlag(IS_JS_RELOAD);
}

// Links that came with the installation and were handled already

export function markFBDeferredLinkConsumed(link: string): void {
  // Only the last link is remembered. After "a" and then "b", "a" counts as not consumed again.
  setItem(MMKV_KEYS.FB_DEFERRED_LINK_CONSUMED, link);
}

export function isFBDeferredLinkConsumed(link: string): boolean {
  return getItem(MMKV_KEYS.FB_DEFERRED_LINK_CONSUMED) === link;
}

/** For developers who try the same link again, as is the one for Google's. */
export function clearFBDeferredLinkConsumed(): void {
  removeItem(MMKV_KEYS.FB_DEFERRED_LINK_CONSUMED);
}

export function markGoogleDeferredLinkConsumed(link: string): void {
  setItem(MMKV_KEYS.GOOGLE_DEFERRED_LINK_CONSUMED, link);
}

export function isGoogleDeferredLinkConsumed(link: string): boolean {
  return getItem(MMKV_KEYS.GOOGLE_DEFERRED_LINK_CONSUMED) === link;
}

export function clearGoogleDeferredLinkConsumed(): void {
  removeItem(MMKV_KEYS.GOOGLE_DEFERRED_LINK_CONSUMED);
}

export function markInstallReferrerFetched(): void {
  setItem(MMKV_KEYS.GOOGLE_INSTALL_REFERRER_FETCHED, true);
}

export function isInstallReferrerFetched(): boolean {
  // The comparison turns an absent entry into false.
  return storage.getBoolean(MMKV_KEYS.GOOGLE_INSTALL_REFERRER_FETCHED) === true;
}

// What attribution found out about the installation

export function setSingularAttribution(attribution: Record<string, unknown>): void {
  try {
    // JSON.stringify runs before setItem, so when it throws, for instance on a cycle, the earlier
    // attribution stays in place and the caller sees no error.
    setItem(MMKV_KEYS.SINGULAR_ATTRIBUTION, JSON.stringify(attribution));
  } catch (error) {
    storageLogger.log('setSingularAttribution failed', error);
  }
}

export function getSingularAttribution(): Record<string, unknown> | null {
  return readRecord(MMKV_KEYS.SINGULAR_ATTRIBUTION);
}

export function clearSingularAttribution(): void {
  removeItem(MMKV_KEYS.SINGULAR_ATTRIBUTION);
}

/**
 * Answers true once per mark: the entry is removed before the function returns, so a second call
 * finds nothing. Without a mark it writes nothing.
 */
function consumeFlag(key: string): boolean {
  if (storage.getBoolean(key) !== true) return false;
  removeItem(key);
  return true;
}

function readOneOf<T extends string>(allowed: readonly T[], key: string): T | null {
  const text = getItem(key);
  // Returning the element found in the list, not the stored text, gives the narrow type without a
  // cast.
  return allowed.find((value) => value === text) ?? null;
}

/**
 * Null stands for an absent entry, for broken JSON such as "{" and for JSON that is no plain
 * record, such as "[1]" or "3".
 */
function readRecord(key: string): Record<string, unknown> | null {
  return parseRecord(getItem(key) ?? '');
}

function isPositiveInteger(value: unknown): value is number {
  // Number.isSafeInteger is false for anything but a number, so the text "4" fails before Number
  // could convert it. Fractions, NaN and zero fail as well.
  return Number.isSafeInteger(value) && Number(value) > 0;
}
