import type { GestureResponderEvent } from 'react-native';

/** When a press was made, as `performance.now()` counts. A phone's events count otherwise. */
export function pressTime(_press: GestureResponderEvent): number {
  return performance.now();
}
