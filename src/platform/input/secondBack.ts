import { DOUBLE_TAP_MS } from './doubleTap';

/** What a back press leads to is in view within this time. */
const LONGEST_STEP_MS = 1000;
/** One step may open several screens, one inside another. */
const SAME_STEP_MS = 100;

let pressedAt = Number.NEGATIVE_INFINITY;
let steppedAt = Number.NEGATIVE_INFINITY;

/** Asked at every back press: the second half of a double one does nothing where the first has led. */
export function isSecondBack(): boolean {
  const now = performance.now();
  if (now - steppedAt < DOUBLE_TAP_MS) return true;
  pressedAt = now;
  return false;
}

/** For a screen that has come into view, and a layer that closes. Only a back press makes them wait. */
export function catchSecondBack(): void {
  const now = performance.now();
  if (now - pressedAt > LONGEST_STEP_MS) return;
  pressedAt = Number.NEGATIVE_INFINITY;
  steppedAt = now;
}

/** For what has been opened. Where no back press has led, the next one is no second half. */
export function allowBack(): void {
  if (performance.now() - steppedAt > SAME_STEP_MS) steppedAt = Number.NEGATIVE_INFINITY;
}
