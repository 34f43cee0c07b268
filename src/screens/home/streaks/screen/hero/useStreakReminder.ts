/*
 * Takes a reminder from the press through the permission to the server. remindWhen is the one
 * path: it admits a single run, awaits the permission check it is given, posts, and reads the
 * stored date again. A press runs it with obtainPermission, which may ask the system or open the
 * settings sheet; a return from the settings, or the sheet's dismissal, runs it with
 * wasAllowedInSettings.
 */
import { useEffect, useRef, useState } from 'react';
import { useHomeModalGateStore } from '@/components/dialogs/homeModalGateStore';
import { useLatest } from '@/components/lifecycle/useLatest';
import { requestNotificationPermission } from '@/notifications/permissionRequest';
import { registerFCMToken } from '@/notifications/pushToken';
import { notificationLogger } from '@/platform/diagnostics/logger';
import { appState } from '@/platform/lifecycle/appState';
import { useLocalDate } from '@/platform/lifecycle/clock';
import { notificationPermission } from '@/platform/notifications/notificationPermission';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import {
  checkNotificationPermissionState,
  markModalShownToday,
  shouldEscalateToSettings,
} from '@/services/notificationPermission/permissionState';
import { accountScope } from '@/services/session/accountScope';
import {
  isNotificationPermitted,
  isStreakReminderSetToday,
  lastStreakReminderDate,
  postStreakReminder,
} from './streakReminder';

/** "Remind me tomorrow": gets the permission for notifications, then tells the server. */
export function useStreakReminder({ streakCount = null }: { streakCount?: number | null } = {}) {
  // Kept as a date, not a flag, so isReminderSet turns false by itself when the local day changes.
  const [reminderDate, setReminderDate] = useState(lastStreakReminderDate);
  const isReminderSet = reminderDate === useLocalDate();
  const [isPermissionModalVisible, setIsPermissionModalVisible] = useState(false);
  // Outlasts the sheet: dismissing it leaves this true until a return from the settings ends the
  // wait.
  const [isAwaitingSettings, setIsAwaitingSettings] = useState(false);
  const isRunningRef = useRef(false);
  useHomeModalGate(isPermissionModalVisible);

  const remindWhen = async (isAllowed: () => Promise<boolean>) => {
    if (isRunningRef.current || isStreakReminderSetToday()) return;
    isRunningRef.current = true;
    // Taken before the permission check, which may wait long for the user; a post for an account
    // that has since changed is then given up.
    const account = accountScope();
    // Without the catch a rejected check would leave the flag set and block the later requests of
    // this mount.
    if (await isAllowed().catch(warn)) await postStreakReminder(account);
    isRunningRef.current = false;
    setReminderDate(lastStreakReminderDate());
  };

  // obtainPermission answers false after this, so the run ends without a post and a later retry
  // does the work.
  const sendToSettings = () => {
    setIsAwaitingSettings(true);
    markModalShownToday();
    setIsPermissionModalVisible(true);
  };

  const requestRemind = () =>
    remindWhen(() => {
      // Tracked inside the callback, so a press that remindWhen turns away is not counted.
      trackEvent(ANALYTICS_EVENTS.REMIND_ME_TOMORROW_CLICKED, { streak_count: streakCount });
      return obtainPermission(sendToSettings);
    });

  // Lets the effect call the newest closure without subscribing again at each render.
  const retryRef = useLatest(() => void remindWhen(wasAllowedInSettings));
  useEffect(() => {
    if (!isAwaitingSettings) return;
    return onReturnFromSettings(() => {
      // The first return ends the wait even if the permission is still missing; another press
      // starts it anew.
      setIsAwaitingSettings(false);
      retryRef.current();
    });
  }, [isAwaitingSettings, retryRef]);

  const dismissPermissionModal = () => {
    setIsPermissionModalVisible(false);
    // The permission may have come without a return being noticed. If it hasn't, nothing is posted
    // and the wait goes on.
    if (isAwaitingSettings) retryRef.current();
  };

  return { requestRemind, isReminderSet, isPermissionModalVisible, dismissPermissionModal };
}

async function obtainPermission(sendToSettings: () => void): Promise<boolean> {
  if (await isPermitted()) return true;
  if (await shouldEscalateToSettings()) {
    sendToSettings();
    return false;
  }
  // Shut while the system asks, and opened in finally so that a rejection can't leave it shut.
  setHomeModalGate(true);
  return requestNotificationPermission().finally(() => setHomeModalGate(false));
}

/**
 * Never asks and never opens the sheet, so a return without the permission ends quietly.
 */
async function wasAllowedInSettings(): Promise<boolean> {
  if (!(await isPermitted())) return false;
  // Nothing else has told the server of this device yet, and the reminder would go nowhere.
  void registerFCMToken();
  return true;
}

async function isPermitted(): Promise<boolean> {
  return isNotificationPermitted(await checkNotificationPermissionState());
}

/** A browser's settings lie beside the page, which never leaves the front for them. */
function onReturnFromSettings(listener: () => void): () => void {
  const stopState = appState.subscribe((state) => state === 'active' && listener());
  const stopPermission = notificationPermission.onChange?.(listener);
  return () => {
    stopState();
    stopPermission?.();
  };
}

/**
 * One shared flag, not a count: the last call decides. obtainPermission therefore takes either the
 * sheet or the system's request, not both.
 */
function setHomeModalGate(isActive: boolean): void {
  useHomeModalGateStore.getState().setExternalActive(isActive);
}

/** Keeps the prompts of the home screen beneath back. */
function useHomeModalGate(isActive: boolean): void {
  // The cleanup also runs on unmount, so leaving with the sheet open doesn't keep the gate shut.
  useEffect(() => {
    if (!isActive) return;
    setHomeModalGate(true);
    return () => setHomeModalGate(false);
  }, [isActive]);
}

/**
 * Returns false so that, as a catch handler, it turns a failed check into "not allowed".
 */
function warn(error: unknown): false {
  notificationLogger.warn('[StreakReminder] Permission check failed:', error);
  return false;
}
