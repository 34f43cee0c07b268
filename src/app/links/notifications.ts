/*
 * Ties push messages and local notifications to navigation. One object supplies the data of
 * notifications that started the app or were pressed; one hook receives messages while mounted and
 * registers the device after sign-in; another opens the chat a banner belongs to. The hooks
 * postpone their setup until interactions are over and undo it on unmount.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { CHAT_STACK_SCREENS } from '@/config/routeNames';
import { botSlugOf } from '@/navigation/botSlugOf';
import type { NotificationSource } from '@/navigation/links/linkIntake';
import { navigationRef } from '@/navigation/navigationRef';
import { useDebouncedNavigation } from '@/navigation/useDebouncedNavigation';
import type { NotificationBanner } from '@/notifications/bannerStore';
import { clearMessageCache } from '@/notifications/messageCache';
import {
  initializeNotifee,
  onMessageReceived,
  setupNotificationHandlers,
} from '@/notifications/pushIntake';
import { registerFCMToken } from '@/notifications/pushToken';
import { logger } from '@/platform/diagnostics/logger';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';
import { appState } from '@/platform/lifecycle/appState';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { pushMessaging } from '@/platform/notifications/pushMessaging';
import {
  checkNotificationPermissionState,
  NotificationPermissionState,
} from '@/services/notificationPermission/permissionState';
import { useAuthStore } from '@/services/session/authStore';

/** The links that notifications bring. */
export const notificationLinks: NotificationSource = {
  // No message, or one without data, becomes null, so the caller has a single case for "not
  // started by a push".
  getInitialPush: async () => (await pushMessaging.getInitialMessage())?.data ?? null,
  getInitialNotification: async () =>
    (await localNotifications.getInitialNotification())?.data ?? null,
  onPushOpened: (listener) =>
    pushMessaging.onOpened(({ data }) => {
      if (data) listener(data);
    }),
  onNotificationPressed: (listener) =>
    localNotifications.onForegroundEvent(({ type, notification: { data } }) => {
      // Other foreground events arrive here too and are dropped; only a press carries the wish to
      // open something.
      if (type === 'press' && data) listener(data);
    }),
  clearMessageCache,
};

/** Receives push messages while the app has a view. */
export function usePushMessages(): void {
  useEffect(() => {
    // Setup is asynchronous and may finish after unmount. By then the cleanup has already called
    // the empty stopReceiving, so handlers installed that late would never be removed; the flag
    // prevents installing them.
    let isWanted = true;
    let stopReceiving = () => {};
    const step = runAfterInteractions(() => {
      initializeNotifee()
        .then(() => {
          if (isWanted) stopReceiving = setupNotificationHandlers(receive);
        })
        .catch((error) => logger.error('Notification setup error:', error));
    });
    return () => {
      isWanted = false;
      step.cancel();
      stopReceiving();
    };
  }, []);

  const isSignedIn = useAuthStore((state) => state.isAuthenticated);
  useEffect(() => {
    // Runs again on each change to signed in. Handing cancel to React as the cleanup drops a
    // registration still waiting when the user signs out.
    if (isSignedIn) return runAfterInteractions(() => void registerAllowedDevice()).cancel;
  }, [isSignedIn]);
}

const receive: Parameters<typeof setupNotificationHandlers>[0] = (message) => {
  // The app state is read when the message arrives, not when the handlers are set up, because it
  // changes during the life of the subscription.
  onMessageReceived(message, appState.current).catch((error) =>
    logger.error('[RootNavigator] Failed to handle notification', error),
  );
};

/** Whoever signs in on a device that may show notifications gets theirs on it, unasked. */
async function registerAllowedDevice(): Promise<void> {
  const state = await checkNotificationPermissionState();
  if (state === NotificationPermissionState.GRANTED) await registerFCMToken();
}

/** Opens the chat of a banner; the chat that is open already opens afresh. */
export function useOpenBannerChat(): (banner: NotificationBanner) => void {
  const { navigate } = useDebouncedNavigation();
  return ({ slug, botId, botName, botAvatar }) => {
    // The last root route is the screen on top. Before the container is ready there is none, and
    // the press on the banner does nothing.
    const route = navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1) : null;
    if (!route) return;
    const bot = { id: botId, name: botName, slug, avatar: botAvatar };
    const params = { bot, entry_point: 'notification' };
    // Replacing gives the screen a new key and so a fresh mount, and adds no second copy to the
    // stack. Only the same slug counts: with another character's chat on top, the press navigates
    // as from any other screen.
    if (route.name === CHAT_STACK_SCREENS.MESSAGE && botSlugOf(route.params) === slug) {
      navigationRef.dispatch(StackActions.replace(CHAT_STACK_SCREENS.MESSAGE, params));
    } else {
      navigate(CHAT_STACK_SCREENS.MESSAGE, params);
    }
  };
}
