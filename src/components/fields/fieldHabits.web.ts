/*
 * Supplies the browser's side of the field habits, working from DOM focus, key events and the
 * on-screen keyboard's state.
 */
import type { TextStyle } from 'react-native';
import { linesFor } from '@/platform/display/scaling';
import { keyboard } from '@/platform/input/keyboard';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { theme } from '@/theme/theme';
import type { FieldHabits } from './fieldHabits';

/** Safari has ended a composition by the time it tells of the key that ended it. */
const COMPOSING_KEY_CODE = 229;

export const fieldHabits: FieldHabits = {
  keepsFocus: { onMouseDown: (event: MouseEvent) => event.preventDefault() },
  // A button matches `:focus-visible` when it was reached by keyboard, not when a mouse pressed
  // it.
  isKeyPress: () => document.activeElement?.matches('button:focus-visible') ?? false,
  typesAtOnce: globalThis.matchMedia?.('(pointer: fine)').matches && navigator.maxTouchPoints === 0,
  // An Enter that confirms a composition, as in Japanese input, must not send the text.
  isSendKey: ({ nativeEvent: event }) =>
    event instanceof KeyboardEvent &&
    event.key === 'Enter' &&
    !event.shiftKey &&
    !event.isComposing &&
    event.keyCode !== COMPOSING_KEY_CODE &&
    !keyboard.isVisible(),
  // `blurOnSubmit` counts as true when left out. The field's own blur is switched off, and
  // `keyboard.dismiss` runs instead, after the caller's submit handler.
  returnKeyOf: ({ multiline, blurOnSubmit = true, onSubmitEditing }) =>
    multiline
      ? {}
      : {
          blurOnSubmit: false,
          onSubmitEditing(event) {
            onSubmitEditing?.(event);
            if (blurOnSubmit) void keyboard.dismiss();
          },
        },
  fieldStyle: {
    ...NO_FOCUS_RING,
    caretColor: theme.colors.primary,
    scrollbarWidth: 'none',
  } as TextStyle,
  emptyFieldStyle: (linesFor(1) === 1
    ? { whiteSpace: 'nowrap', overflow: 'hidden' }
    : {}) as TextStyle,
};
