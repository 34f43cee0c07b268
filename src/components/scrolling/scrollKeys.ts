/*
 * Tells which keys and elements the browser scrolls by itself, for handlers that must leave those
 * alone.
 */
import type { Axis } from './travel';

const SCROLL_KEYS = {
  x: ['ArrowLeft', 'ArrowRight'],
  y: ['ArrowUp', 'ArrowDown', 'PageUp', 'PageDown', 'Home', 'End', ' '],
};

/** Whether the browser scrolls along `axis` for this key, where it was pressed. */
export function isScrollKey({ key, target }: Pick<KeyboardEvent, 'key' | 'target'>, axis: Axis) {
  if (!SCROLL_KEYS[axis].includes(key)) return false;
  if (!(target instanceof Element)) return true;
  // Space presses a focused button.
  if (key === ' ' && target.closest('button, [role="button"]')) return false;
  // These use the keys themselves, to move a caret or change a value.
  return !target.closest('input, textarea, select, [contenteditable], [role="slider"]');
}

export function scrollsVertically(element: Element): boolean {
  return (
    element.scrollHeight > element.clientHeight &&
    ['auto', 'scroll'].includes(getComputedStyle(element).overflowY) &&
    !element.closest('[inert]')
  );
}
