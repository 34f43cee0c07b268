import type { Locator, Page } from '@playwright/test';
import { expect, signedInTest as test } from '../fixtures';
import { cards, feedOf, gridOf, openHome, tabOf, topTab } from '../home/homePage';
import { playingReels } from '../reels/reelsPage';
import { failAnswers } from '../restFaults';
import { mainTab } from './areas';

interface PagedList {
  /** The file that draws it. */
  drawnBy: string;
  /** What asks for its further pages. */
  calls: RegExp;
  /** Ends with the first page on the screen. */
  open(page: Page): Promise<Locator>;
}

const LISTS: PagedList[] = [
  {
    drawnBy: 'home/scene/SceneList.tsx',
    calls: /\/home\/heroes\/items/,
    async open(page) {
      await openHome(page);
      return feedOf(page, 'first');
    },
  },
  {
    drawnBy: 'reels/ReelsScreen.tsx',
    calls: /\/video-feed\//,
    async open(page) {
      await openHome(page);
      await mainTab(page, 'Scenes').click();
      await expect.poll(() => playingReels(page), { timeout: 30_000 }).toContain('reel_0');
      return page.getByTestId('reels');
    },
  },
  {
    drawnBy: 'discover/viewAll/ViewAllScreen.tsx',
    calls: /\/home\/many\/items/,
    async open(page) {
      await openHome(page);
      await topTab(page, 'third').click();
      await page.getByRole('button', { name: 'View all' }).first().click();
      return page.getByTestId('view_all_grid');
    },
  },
];

test.use({
  overrides: {
    home: [
      tabOf('first', gridOf('heroes', cards('Hero', 60), 20)),
      tabOf('second', gridOf('rivals', cards('Rival', 60), 20)),
      tabOf('third', { ...gridOf('many', cards('Card', 80), 20), type: 'bot-grid-2x2' }),
    ],
  },
});

const measure = (list: Locator) =>
  list.evaluate(({ scrollTop, scrollHeight }) => ({ scrollTop, scrollHeight }));

for (const { drawnBy, calls, open } of LISTS) {
  test(`a lost page comes by itself, at its place: ${drawnBy}`, async ({ page }) => {
    const list = await open(page);
    const mend = await failAnswers(page, calls, 'network');
    let lost = 0;
    page.on('requestfailed', (request) => {
      if (calls.test(request.url())) lost += 1;
    });
    await expect(async () => {
      await list.evaluate((element) => element.scrollBy(0, 2000));
      expect(lost).toBeGreaterThan(0);
    }).toPass({ intervals: [200], timeout: 10_000 });
    await page.waitForTimeout(4000);
    const before = await measure(list);
    await mend();
    await expect
      .poll(async () => (await measure(list)).scrollHeight, { timeout: 6000 })
      .toBeGreaterThan(before.scrollHeight + 300);
    expect((await measure(list)).scrollTop).toBe(before.scrollTop);
  });
}
