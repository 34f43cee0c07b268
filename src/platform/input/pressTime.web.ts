import type { GestureResponderEvent } from 'react-native';

/** When a press was made, as `performance.now()` counts. A busy page hears of it later. */
export function pressTime({ timeStamp }: GestureResponderEvent): number {
  return timeStamp;
}
