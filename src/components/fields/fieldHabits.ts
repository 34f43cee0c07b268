import type { TextInputKeyPressEvent, TextStyle } from 'react-native';

/** What a browser must be told so that its field behaves as a phone's does. */
export interface FieldHabits {
  /** Props for a view whose presses must leave the focus, and so the keyboard, where they are. */
  keepsFocus: object;
  /** Within a press: whether it was one of a key. */
  isKeyPress(): boolean;
  /** Enter on a real keyboard. Shift and Enter, or an on-screen keyboard's, begins a new line. */
  isSendKey(event: TextInputKeyPressEvent): boolean;
  fieldStyle: TextStyle;
  /** Keeps the placeholder on one line, unless the user has enlarged it. */
  emptyFieldStyle: TextStyle;
}

export const fieldHabits: FieldHabits = {
  keepsFocus: {},
  isKeyPress: () => false,
  isSendKey: () => false,
  fieldStyle: {},
  emptyFieldStyle: {},
};
