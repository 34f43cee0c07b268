/*
 * Posts the streak reminder and remembers the local date on which it was set. Only a positive
 * reply for the account that asked writes the date; readers compare it with today's, so the mark
 * lapses at local midnight without being cleared.
 */
import { getItem, MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { remindStreak } from '@/screens/home/streaks/api/streakCalls';
import { refusalMessage } from '@/services/api/ApiError';
import { emitToastEvent } from '@/services/appEvents';
import { NotificationPermissionState } from '@/services/notificationPermission/permissionState';
import { accountScope } from '@/services/session/accountScope';
import { localDateText } from '@/values/localDate';

/** Whether the reminder is set now. A failure is told to the user; it never rejects. */
export async function postStreakReminder(account = accountScope()): Promise<boolean> {
  // A caller may have taken the scope before a long wait of its own, so it can be out of date
  // already.
  if (!account.isCurrent()) return false;
  const { isReminderSet, toastMessage } = await remindStreak().catch((error) => ({
    isReminderSet: false,
    toastMessage: refusalMessage(error),
  }));
  // Asked again, as the account may have changed during the call: the reply is then neither stored
  // nor shown.
  if (!account.isCurrent()) return false;

  if (isReminderSet) markStreakReminderSetToday();
  else emitToastEvent({ message: toastMessage || "Couldn't set reminder, try again" });
  return isReminderSet;
}

/** The local date on which a reminder was last set. */
export function lastStreakReminderDate(): string | null {
  return getItem(MMKV_KEYS.DAILY_STREAK_REMINDER_SET_DATE);
}

export function isStreakReminderSetToday(): boolean {
  // With no date stored, null equals no date text, and the answer is false.
  return lastStreakReminderDate() === localDateText();
}

export function markStreakReminderSetToday(): void {
  setItem(MMKV_KEYS.DAILY_STREAK_REMINDER_SET_DATE, localDateText());
}

/**
 * Provisional counts as well: iOS delivers such notifications, only quietly.
 */
export function isNotificationPermitted(state: NotificationPermissionState): boolean {
  const { GRANTED, PROVISIONAL } = NotificationPermissionState;
  return state === GRANTED || state === PROVISIONAL;
}
