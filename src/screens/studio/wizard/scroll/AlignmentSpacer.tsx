import { View } from 'react-native';

/** Ends a form that is too short to scroll its last fields into place. */
export function AlignmentSpacer({ height }: { height: number }) {
  return height > 0 ? <View style={{ height, pointerEvents: 'none' }} /> : null;
}
