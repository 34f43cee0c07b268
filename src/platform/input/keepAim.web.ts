import type { View } from 'react-native';
import { catchSecondClick } from './secondClick';

/** The motion itself, and the time that a finger needs from aim to touch. */
export const AIMING_MS = 700;
/** Nothing moves between two frames, however late the next one is: a slow phone gets more time. */
const MOST_PER_FRAME_MS = 50;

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
    aimedAt.dispatchEvent(new MouseEvent('click', click));
    catchSecondClick();
  };
  const end = () => {
    cancelAnimationFrame(frame);
    removeEventListener('click', redirect, true);
  };
  let left = AIMING_MS;
  let last = performance.now();
  let frame = requestAnimationFrame(function countDown(now) {
    left -= Math.min(now - last, MOST_PER_FRAME_MS);
    last = now;
    if (left > 0) frame = requestAnimationFrame(countDown);
    else end();
  });
  addEventListener('click', redirect, true);
  return end;
}
