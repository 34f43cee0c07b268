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

/** Shows nothing unless the user has allowed notifications. */
export function showBrowserNotification(content: BrowserNotification): void {
  if (browserPermission() !== 'granted') return;
  const { tag, title, body = '', icon, onPress, onDismiss } = content;
  const options = { tag, body, icon, renotify: shown.get(tag)?.body !== body };
  const notification = new Notification(title, options);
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
