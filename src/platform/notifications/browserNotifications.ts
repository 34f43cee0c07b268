import { notificationLogger } from '@/platform/diagnostics/logger';

interface BrowserNotification {
  /** Replaces what is shown under the same tag. */
  tag: string;
  title: string;
  body?: string;
  icon?: string;
  onPress(): void;
  onDismiss?(): void;
}

interface Shown {
  notification: Notification;
  body: string;
}

const shown = new Map<string, Shown>();

/** "denied" also where the browser has no notifications. */
export function browserPermission(): NotificationPermission {
  return globalThis.Notification?.permission ?? 'denied';
}

/** Shows nothing unless the browser and its user allow it. */
export function showBrowserNotification(content: BrowserNotification): void {
  if (browserPermission() !== 'granted') return;
  const { tag, title, body = '', icon, onPress, onDismiss } = content;
  const options = { tag, body, icon, renotify: shown.get(tag)?.body !== body };
  const notification = createNotification(title, options);
  if (!notification) return;
  shown.set(tag, { notification, body });

  // One that has been replaced or pressed closes too, without having been dismissed.
  const takeAway = () => {
    const isCurrent = shown.get(tag)?.notification === notification;
    if (isCurrent) shown.delete(tag);
    return isCurrent;
  };
  notification.onclose = () => {
    if (takeAway()) onDismiss?.();
  };
  notification.onclick = () => {
    takeAway();
    notification.close();
    window.focus();
    onPress();
  };
}

/** None of them counts as dismissed. */
export function closeBrowserNotifications(): void {
  const closing = [...shown.values()];
  shown.clear();
  for (const { notification } of closing) notification.close();
}

/** Null in the browsers of some phones, which leave notifications to service workers. */
function createNotification(title: string, options: NotificationOptions): Notification | null {
  try {
    return new Notification(title, options);
  } catch (error) {
    notificationLogger.warn('This browser does not let a page show notifications:', error);
    return null;
  }
}
