import { notificationLogger } from '@/platform/diagnostics/logger';
import { notificationPermission } from '@/platform/notifications/notificationPermission';
import { getItem, MMKV_KEYS, removeItem, setItem, storage } from '@/platform/storage/storage';
import { localDateText } from '@/values/localDate';

/*
 * What is known of the user's answers to the question for notifications, without asking it. Every
 * place that asks shares these rules.
 */

export const NotificationPermissionState = {
  /** The check failed. */
  UNKNOWN: 'unknown',
  NOT_ASKED: 'not_asked',
  GRANTED: 'granted',
  /** The system's dialog can still be shown. */
  DENIED_ONCE: 'denied_once',
  /** Only the system's settings can change it. */
  DENIED_PERMANENT: 'denied_permanent',
  /** Counts as granted. */
  PROVISIONAL: 'provisional',
} as const;

export type NotificationPermissionState =
  (typeof NotificationPermissionState)[keyof typeof NotificationPermissionState];

const { UNKNOWN, NOT_ASKED, GRANTED, DENIED_ONCE, DENIED_PERMANENT, PROVISIONAL } =
  NotificationPermissionState;

export async function checkNotificationPermissionState(): Promise<NotificationPermissionState> {
  try {
    if (await notificationPermission.isGranted()) return GRANTED;
    if (await shouldShowNotificationRationale()) return DENIED_ONCE;
    return hasRefused() ? DENIED_PERMANENT : NOT_ASKED;
  } catch (error) {
    notificationLogger.error('[PermissionState] Error checking permission state:', error);
    return UNKNOWN;
  }
}

/** For reports of a state that comes from outside. */
export function getPermissionStateString(state: unknown): NotificationPermissionState {
  return Object.values(NotificationPermissionState).find((known) => known === state) ?? UNKNOWN;
}

/** The modal that explains notifications comes once a day, and never on top of a first question. */
export async function resolvePermissionModalAction(): Promise<'skip' | 'show-modal'> {
  const state = await checkNotificationPermissionState();
  const isDenied = state === DENIED_ONCE || state === DENIED_PERMANENT;
  if (!isDenied || hasSilentAskFiredThisSession()) return 'skip';
  return getModalLastShownDate() === localDateText() ? 'skip' : 'show-modal';
}

/** Whether the system would not show its dialog any more, so that its settings have to open. */
export async function shouldEscalateToSettings(): Promise<boolean> {
  if (!supportsRuntimeNotificationPermission()) return getPermissionAskCount() > 0;
  if (await notificationPermission.isGranted()) return false;
  return !(await shouldShowNotificationRationale()) && hasRefused();
}

/** Whether the home feed may carry a card that asks for notifications. */
export function shouldShowNudge(state: NotificationPermissionState): boolean {
  if (state === GRANTED || state === PROVISIONAL) return false;
  if (storage.getBoolean(MMKV_KEYS.NOTIFICATION_NUDGE_DISMISSED_SESSION)) return false;
  return state === DENIED_ONCE || state === DENIED_PERMANENT;
}

export function supportsRuntimeNotificationPermission(): boolean {
  return notificationPermission.isRuntimePermission;
}

export async function shouldShowNotificationRationale(): Promise<boolean> {
  if (!supportsRuntimeNotificationPermission()) return false;
  try {
    return await notificationPermission.shouldShowRationale();
  } catch (error) {
    notificationLogger.warn(
      '[PermissionState] shouldShowRequestPermissionRationale unavailable:',
      error,
    );
    return false;
  }
}

function hasRefused(): boolean {
  return getPermissionAskCount() > 0 || isNotificationPermissionBlocked();
}

export function getPermissionAskCount(): number {
  return storage.getNumber(MMKV_KEYS.NOTIFICATION_PERMISSION_ASKED_COUNT) ?? 0;
}

export function incrementPermissionAskCount(): void {
  const count = getPermissionAskCount() + 1;
  setItem(MMKV_KEYS.NOTIFICATION_PERMISSION_ASKED_COUNT, count);
  notificationLogger.log(`[PermissionState] Permission ask count: ${count}`);
}

export function isNotificationPermissionBlocked(): boolean {
  return storage.getBoolean(MMKV_KEYS.NOTIFICATION_PERMISSION_BLOCKED) === true;
}

export function markNotificationPermissionBlocked(): void {
  setItem(MMKV_KEYS.NOTIFICATION_PERMISSION_BLOCKED, true);
}

export function clearNotificationPermissionBlocked(): void {
  removeItem(MMKV_KEYS.NOTIFICATION_PERMISSION_BLOCKED);
}

/** Hides the card until the home screen opens again. */
export function dismissNudgeForSession(): void {
  setItem(MMKV_KEYS.NOTIFICATION_NUDGE_DISMISSED_SESSION, true);
  notificationLogger.log('[PermissionState] Nudge dismissed for this session');
}

export function resetSessionDismissal(): void {
  removeItem(MMKV_KEYS.NOTIFICATION_NUDGE_DISMISSED_SESSION);
}

export function markSettingsOpened(): void {
  setItem(MMKV_KEYS.NOTIFICATION_SETTINGS_OPENED, true);
  dismissNudgeForSession();
}

export function getModalLastShownDate(): string | null {
  return getItem(MMKV_KEYS.NOTIFICATION_MODAL_LAST_SHOWN_DATE);
}

export function markModalShownToday(): void {
  setItem(MMKV_KEYS.NOTIFICATION_MODAL_LAST_SHOWN_DATE, localDateText());
}

let hasSilentAskFired = false;

/** Whether this run has already asked by itself, on the first visit of the home screen. */
export function hasSilentAskFiredThisSession(): boolean {
  return hasSilentAskFired;
}

export function markSilentAskFiredThisSession(): void {
  hasSilentAskFired = true;
}
