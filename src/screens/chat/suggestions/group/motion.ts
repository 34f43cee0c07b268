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
