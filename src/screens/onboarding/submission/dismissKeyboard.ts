import { Keyboard } from 'react-native';
import { withTimeout } from '@/services/session/timeouts';

const LONGEST_HIDING_MS = 750;

/** Closes the keyboard and waits until it is gone, so that the next screen starts at full height. */
export async function dismissKeyboardBeforeNavigation(): Promise<void> {
  const hidden = Keyboard.isVisible() ? nextHiding() : undefined;
  Keyboard.dismiss();
  if (hidden) await withTimeout(hidden, LONGEST_HIDING_MS);
}

function nextHiding(): Promise<void> {
  return new Promise((resolve) => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => {
      subscription.remove();
      resolve();
    });
  });
}
