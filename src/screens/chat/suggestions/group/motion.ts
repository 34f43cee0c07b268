import { V } from '@/platform/display/scaling';

export const ENTER_DURATION = 260;
export const EXIT_DURATION = 150;
/** Of those that were not picked, while the picked one is handed over. */
export const SELECTION_EXIT_DURATION = 320;
export const SELECTION_SLIDE_OFFSET = V(64);
export const ENTER_STAGGER = 70;
export const EXIT_STAGGER = 30;
export const SLIDE_OFFSET = 32;

/** Until the last of so many has left. */
export function exitDurationOf(count: number): number {
  return EXIT_DURATION + Math.max(0, count - 1) * EXIT_STAGGER;
}

// After a long render a browser's first frame is dated before the animation's start. These curves
// stay at their beginning then, where the usual ones would throw a card far out of its place.

export function easeInOut(time: number): number {
  'worklet';
  const t = Math.max(0, time);
  return t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2;
}

export function easeOutCubic(time: number): number {
  'worklet';
  return 1 - (1 - Math.max(0, time)) ** 3;
}
