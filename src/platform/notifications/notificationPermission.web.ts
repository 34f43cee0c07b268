import { notificationLogger } from '@/platform/diagnostics/logger';
import { MMKV_KEYS, storage } from '@/platform/storage/storage';
import { browserPermission } from './browserNotifications';
import type { NotificationPermission } from './notificationPermission';

export const notificationPermission: NotificationPermission = {
  isRuntimePermission: true,
  isGranted: async () => browserPermission() === 'granted',

  async request() {
    const answer = (await globalThis.Notification?.requestPermission()) ?? 'denied';
    if (answer === 'granted') return 'granted';
    return answer === 'denied' ? 'never_ask_again' : 'denied';
  },

  /** A dialog that was only closed may come again, and leaves no trace in the browser. */
  shouldShowRationale: async () =>
    browserPermission() === 'default' &&
    (storage.getNumber(MMKV_KEYS.NOTIFICATION_PERMISSION_ASKED_COUNT) ?? 0) > 0,

  onChange(listener) {
    const listening = new AbortController();
    navigator.permissions
      ?.query({ name: 'notifications' })
      .then((status) => status.addEventListener('change', listener, { signal: listening.signal }))
      .catch((error) => notificationLogger.warn('The permission cannot be watched:', error));
    return () => listening.abort();
  },
};
