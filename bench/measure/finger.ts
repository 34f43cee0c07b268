import type { Locator } from '@playwright/test';

const STEPS = 20;

export interface Drag {
  /** Where the finger goes down, as shares of the target's size. Its middle by default. */
  from?: { x: number; y: number };
  xDistance?: number;
  yDistance?: number;
}

/** Puts a finger on the target and moves it, a step in each frame. Returns how to lift it. */
export async function holdAndMove(
  target: Locator,
  { from = { x: 0.5, y: 0.5 }, xDistance = 0, yDistance = 0 }: Drag,
): Promise<() => Promise<void>> {
  const box = await target.boundingBox();
  if (!box) throw new Error('There is nothing to move.');
  const devTools = await target.page().context().newCDPSession(target.page());
  const [x, y] = [box.x + box.width * from.x, box.y + box.height * from.y];
  const touch = (type: 'touchStart' | 'touchMove', share: number) =>
    devTools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: x + xDistance * share, y: y + yDistance * share }],
    });

  await touch('touchStart', 0);
  for (let step = 1; step <= STEPS; step += 1) await touch('touchMove', step / STEPS);
  return async () => {
    await devTools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
}

export async function drag(target: Locator, move: Drag): Promise<void> {
  const lift = await holdAndMove(target, move);
  await lift();
}

/**
 * Finds the target, and returns how to tap it there. A locator's own tap searches the page and tries
 * what lies under the finger, which would take time from what is measured.
 */
export async function tapOn(target: Locator): Promise<() => Promise<void>> {
  await target.scrollIntoViewIfNeeded();
  const box = await target.boundingBox();
  if (!box) throw new Error('There is nothing to tap.');
  const { touchscreen } = target.page();
  return () => touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
}

/** Scrolls at a steady number of pixels a second; a positive distance goes down the page. */
export async function scrollSteadily(
  target: Locator,
  distance: number,
  speed: number,
): Promise<void> {
  const box = await target.boundingBox();
  if (!box) throw new Error('There is nothing to scroll.');
  const devTools = await target.page().context().newCDPSession(target.page());
  await devTools.send('Input.synthesizeScrollGesture', {
    x: box.x + box.width / 2,
    y: box.y + box.height / 2,
    yDistance: -distance,
    speed,
    // A finger would leave the screen on a long way.
    gestureSourceType: 'mouse',
  });
}
