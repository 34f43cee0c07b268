import { keyboard } from '@/platform/input/keyboard';
import { withTimeout } from '@/services/session/timeouts';

const LONGEST_HIDING_MS = 750;

/** Closes the keyboard and waits until it is gone, so that the next screen starts at full height. */
export async function dismissKeyboardBeforeNavigation(): Promise<void> {
  // A keyboard that will not close is no reason to stay.
  await withTimeout(keyboard.dismiss(), LONGEST_HIDING_MS).catch(() => {});
}
