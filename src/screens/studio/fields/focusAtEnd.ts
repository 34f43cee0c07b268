import type { TextInput } from 'react-native';

export function focusAtEnd(input: TextInput | null, length: number): void {
  input?.focus();
  input?.setSelection(length, length);
}

/** For a view whose press must not take the focus from a field, as it would in a browser. */
export const leavesFocus: object = {};
