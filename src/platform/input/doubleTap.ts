import type { GestureResponderEvent } from 'react-native';

/** The second tap of a double tap comes at most so long after the first. */
export const DOUBLE_TAP_MS = 400;

/** How far from the first it may stray. */
export const DOUBLE_TAP_REACH = 24;

/** Whether two presses are the halves of a double tap. Keys press nowhere. */
export function isDoubleTap(first: GestureResponderEvent, second: GestureResponderEvent): boolean {
  const [one, other] = [first.nativeEvent, second.nativeEvent];
  const distance = Math.hypot(other.pageX - one.pageX, other.pageY - one.pageY);
  return second.timeStamp - first.timeStamp < DOUBLE_TAP_MS && distance < DOUBLE_TAP_REACH;
}
