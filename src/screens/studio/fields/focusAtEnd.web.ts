/*
 * The browser's counterparts, held to the phones' types.
 */
import type * as onPhones from './focusAtEnd';

export const focusAtEnd: typeof onPhones.focusAtEnd = (input, length) => {
  // Covers null too, since null is an instance of nothing.
  if (!(input instanceof HTMLTextAreaElement)) return;
  input.focus();
  input.setSelectionRange(length, length);
};

export const leavesFocus: typeof onPhones.leavesFocus = {
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
};
