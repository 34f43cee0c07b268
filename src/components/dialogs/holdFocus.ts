import type { View } from 'react-native';

/** Phones keep their focus in the sheet by its modal accessibility. */
export function holdFocus(_sheet: View | null, _isUnasked?: boolean): () => void {
  return () => {};
}
