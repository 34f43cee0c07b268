import { onBackPress } from '@/platform/input/backPress';
import { exitApp } from '@/platform/lifecycle/exitApp';
import { Timer } from '@/platform/lifecycle/Timer';
import { emitToastEvent } from '@/services/appEvents';

const SECOND_PRESS_MS = 2000;

/**
 * Takes back presses until the returned function is called: back to the first top tab, then out of
 * the app. `leaveTab` answers whether another tab was shown.
 */
export function takeHomeBackPresses(leaveTab: () => boolean): () => void {
  const secondPress = new Timer();
  const stopListening = onBackPress(() => {
    if (leaveTab()) return true;
    if (!exitApp) return false;
    if (secondPress.isRunning) {
      secondPress.stop();
      exitApp();
    } else {
      emitToastEvent({ message: 'Press back again to exit' });
      secondPress.start(SECOND_PRESS_MS, () => {});
    }
    return true;
  });
  return () => {
    stopListening();
    secondPress.stop();
  };
}
