import type { Locator } from '@playwright/test';

/** Turns the wheel over a list, through however many pages, until the target is drawn and shows. */
export async function scrollUntil(list: Locator, target: Locator): Promise<void> {
  await list.hover();
  while ((await target.count()) === 0) {
    await list.page().mouse.wheel(0, 400);
    // The list draws between two turns, so that no row is passed unseen.
    await list.evaluate(async () => {
      for (let frame = 0; frame < 3; frame += 1) await new Promise(requestAnimationFrame);
    });
  }
  await target.scrollIntoViewIfNeeded();
}
