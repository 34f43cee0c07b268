import notificationSound from '@/assets/sounds/notification.wav';
import { loadSound } from '@/platform/soundPlayer';

const sound = loadSound(notificationSound);

export function playNotificationSound(): void {
  sound.play();
}
