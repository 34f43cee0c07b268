/*
 * Loads the notification sound once, on import, for playing on demand.
 */
import notificationSound from '@/assets/sounds/notification.wav';
import { loadSound } from '@/platform/audio/soundPlayer';

const sound = loadSound(notificationSound);

export function playNotificationSound(): void {
  sound.play();
}
