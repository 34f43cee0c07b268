import { S, windowWidth } from '@/platform/display/scaling';
import { clamp } from '@/values/clamp';

export const HERO_RATIO = 0.8;
export const HERO_HEIGHT = windowWidth / HERO_RATIO;
/** How far the page's body lies over the hero before it is scrolled. */
export const BODY_OVERLAP = S(24);
/** The hero's buttons are gone this far after the reveal has begun. */
export const CONTROLS_FADE = S(24);

const REVEAL_LENGTH = S(64);
const TOUCH_BAND = S(12);

/** The scroll offsets between which the sticky header fades in. It ends as the body reaches it. */
export function revealRange(headerHeight: number) {
  const revealEnd = HERO_HEIGHT - headerHeight - BODY_OVERLAP;
  return { revealStart: revealEnd - REVEAL_LENGTH, revealEnd };
}

/** From 0 at `start` to 1 at `end`. */
export function progressBetween(y: number, start: number, end: number): number {
  'worklet';
  return clamp((y - start) / (end - start), 0, 1);
}

/** Within a band round the start nothing changes, so that a hovering offset does not flicker. */
export function headerTakesTouches(y: number, revealStart: number, tookThem: boolean): boolean {
  'worklet';
  return tookThem ? y >= revealStart - TOUCH_BAND : y > revealStart + TOUCH_BAND;
}
