import type { RefObject } from 'react';
import type { TextInput } from 'react-native-gesture-handler';

/** The number field of a phone offers no pasting. */
export function usePastedNumber(
  _inputRef: RefObject<TextInput | null>,
  _onPaste: (phoneNumber: string) => void,
): void {}
