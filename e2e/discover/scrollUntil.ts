import type { Locator } from '@playwright/test';
import { expect } from '../fixtures';

/** Turns the wheel over a list, through however many pages, until all of the target shows. */
export async function scrollUntil(list: Locator, target: Locator): Promise<void> {
  await list.hover();
  await expect(async () => {
    await list.page().mouse.wheel(0, 500);
    await expect(target).toBeInViewport({ ratio: 0.99, timeout: 100 });
  }).toPass({ intervals: [0] });
}
