import { appState } from '@/platform/lifecycle/appState';
import { closeBrowserNotifications, showBrowserNotification } from './browserNotifications';
import type { LocalNotifications, NotificationEvent } from './localNotifications';

const foregroundListeners = new Set<(event: NotificationEvent) => void>();
let handleInBackground: (event: NotificationEvent) => Promise<void> = async () => {};
let withoutId = 0;

/** A browser has no channels, and closes the notifications of a page together with it. */
export const localNotifications: LocalNotifications = {
  async createChannel() {},
  hasChannel: async () => false,

  async display({ id, data, title, body, picture, conversation }) {
    const report = (type: NotificationEvent['type'], isInApp: boolean) => {
      const event = { type, notification: { id, data } };
      if (!isInApp) void handleInBackground(event);
      else for (const listener of [...foregroundListeners]) listener(event);
    };
    withoutId += 1;
    showBrowserNotification({
      tag: id ?? `notification_${withoutId}`,
      title: conversation?.personName ?? title ?? '',
      body: conversation?.messages.map(({ text }) => text).join('\n') ?? body,
      icon: conversation ? conversation.icon : picture,
      onPress: () => report('press', appState.current === 'active'),
      onDismiss: () => report('dismissed', appState.current === 'active'),
    });
  },

  closeAll: async () => closeBrowserNotifications(),

  onForegroundEvent(listener) {
    foregroundListeners.add(listener);
    return () => foregroundListeners.delete(listener);
  },
  setBackgroundEventHandler(handler) {
    handleInBackground = handler;
  },
  getInitialNotification: async () => null,
};
