import type { Page } from '@playwright/test';
import type { Sought } from '../harness/probeTypes';
import { slowedDown } from './slowdown';

/**
 * The milliseconds until something is painted within the window, on a slowed CPU and by the page's
 * own clock. They count from the action's first touch, key or `stage.show`, else from its start. The
 * action must not load the page anew.
 */
export function timeUntilShown(
  page: Page,
  sought: Sought,
  action: () => Promise<unknown>,
): Promise<number> {
  return slowedDown(page, () => timeUntilShownAtFullSpeed(page, sought, action));
}

/** The same for a goal that names no slowdown. */
export async function timeUntilShownAtFullSpeed(
  page: Page,
  sought: Sought,
  action: () => Promise<unknown>,
): Promise<number> {
  await page.evaluate((target) => window.probe.watchFor(target), sought);
  await action();
  return page.evaluate(() => window.probe.timeUntilShown());
}
