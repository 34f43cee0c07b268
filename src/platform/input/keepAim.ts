import type { View } from 'react-native';

/** Phones press whatever lies under the finger. */
export function keepAim(_strip: View | null): (() => void) | undefined {
  return undefined;
}
