import type { TextInputKeyPressEvent, TextInputProps, TextStyle } from 'react-native';

/** What a browser must be told so that its field behaves as a phone's does. */
export interface FieldHabits {
  /** Props for a view whose presses must leave the focus, and so the keyboard, where they are. */
  keepsFocus: object;
  /** Within a press: whether it was one of a key. */
  isKeyPress(): boolean;
  /** Whether who opens a screen to write may type at once: no on-screen keyboard would come up. */
  typesAtOnce: boolean;
  /** Enter on a real keyboard. Shift and Enter, or an on-screen keyboard's, begins a new line. */
  isSendKey(event: TextInputKeyPressEvent): boolean;
  /** The return key of a field of one line puts an on-screen keyboard away, and leaves a real one its focus. */
  returnKeyOf(field: TextInputProps): TextInputProps;
  fieldStyle: TextStyle;
  /** Keeps the placeholder on one line, unless the user has enlarged it. */
  emptyFieldStyle: TextStyle;
}

export const fieldHabits: FieldHabits = {
  keepsFocus: {},
  isKeyPress: () => false,
  typesAtOnce: false,
  isSendKey: () => false,
  returnKeyOf: () => ({}),
  fieldStyle: {},
  emptyFieldStyle: {},
};
