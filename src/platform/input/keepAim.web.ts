import type { View } from 'react-native';

/** The motion itself, and the time that a finger needs from aim to touch. */
export const AIMING_MS = 700;

/**
 * For a strip that is about to be pushed down with all above it: for a moment, the next click there
 * presses what it was aimed at, not what has come in its place. Returns how to end this early.
 */
export function keepAim(strip: View | null): (() => void) | undefined {
  if (!(strip instanceof HTMLElement)) return undefined;
  const { top, bottom } = strip.getBoundingClientRect();

  const redirect = (click: MouseEvent) => {
    const { clientX, clientY, detail, target } = click;
    const isByPointer = detail > 0;
    if (!isByPointer) return;
    end();
    const movedBy = strip.getBoundingClientRect().top - top;
    const aimedAt = document.elementFromPoint(clientX, clientY + movedBy);
    if (clientY >= bottom || !aimedAt || aimedAt === target) return;
    click.preventDefault();
    click.stopImmediatePropagation();
    // An icon has no `click()`.
    aimedAt.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }));
  };
  const end = () => {
    clearTimeout(timer);
    removeEventListener('click', redirect, true);
  };
  const timer = setTimeout(end, AIMING_MS);
  addEventListener('click', redirect, true);
  return end;
}
