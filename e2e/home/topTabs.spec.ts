/*
 * Checks the row of top tabs and the pages under it, moved by press, swipe, key and link. Nearly
 * every step ends in one shared check, which compares the tab's title, its selection, the page in
 * view and the place of the underline. Since that check polls, it waits out the movement and tests
 * hold no pauses of their own. Swipes and hurried taps use measured coordinates, as the tabs' own
 * presses would wait for things to settle.
 */
import type { Page } from '@playwright/test';
import { expect, signedInTest as test } from '../fixtures';
import { openInRunningApp } from '../openInRunningApp';
import { malformAnswers } from '../restFaults';
import { expectTopTab, offsetOf, openHome, swipe, topTab } from './homePage';

/**
 * All four have to agree on the same tab, as each could lag behind the others after a change.
 */
async function expectShown(page: Page, slug: string, title: string): Promise<void> {
  await expect(topTab(page, slug)).toHaveText(title);
  await expectTopTab(page, slug);
  await expect(page.getByRole('tabpanel', { name: title })).toBeInViewport({ ratio: 0.99 });
  // The underline has no role or test id; it is found as the element without a role that directly
  // follows a tab.
  const underline = page.locator('[data-testid^=home_tab_] + :not([role])');
  const middles = () =>
    Promise.all(
      [topTab(page, slug), underline].map(async (view) => {
        const box = await view.boundingBox();
        return box ? box.x + box.width / 2 : Number.NaN;
      }),
    );
  // Compares the middles of tab and underline. A missing box gives NaN, which fails the comparison
  // and keeps the polling going.
  await expect.poll(() => middles().then(([a = 0, b = 0]) => Math.abs(a - b))).toBeLessThan(1.5);
}

test('new tabs keep the chosen one, its page and its underline', async ({ page }) => {
  await openHome(page);
  await topTab(page, 'stories').click();
  await expectShown(page, 'stories', 'Stories');

  const tab = (slug: string, label: string) => ({ id: slug, slug, label });
  const [trending, novels] = [tab('trending', 'Trending right now'), tab('novels', 'Novels')];
  // The chosen tab stands second, then third, then first, so its index changes each time while its
  // slug stays. A new title each round proves that the new list is the one shown.
  for (const [title, before, after] of [
    ['Tales', [trending], [novels]],
    ['Yarns', [novels, trending], []],
    ['Sagas', [], [trending, novels]],
  ] as const) {
    const tabs = [...before, tab('stories', title), ...after];
    // Put in place before the link below makes the app ask.
    await malformAnswers(page, /^\/v1\.2\/home\/\??$/, () => ({ tabs }));
    // A link to an unknown tab makes the app ask for its tabs again.
    await openInRunningApp(page, `/k/tab/${title}`);
    await expectShown(page, 'stories', title);
  }
});

test('of two tabs that are pressed in a hurry the second one shows', async ({ page }) => {
  await openHome(page);
  // Measured before the first tap, because the second one has to follow without a search for the
  // tab.
  const { x = 0, y = 0 } = (await topTab(page, 'companions').boundingBox()) ?? {};
  await topTab(page, 'stories').tap();
  // A bare tap at a point does not wait for the page to stand still, as a locator's tap would.
  await page.touchscreen.tap(x + 10, y + 20);
  await expectShown(page, 'companions', 'Companions');
});

test('a swipe to the right on the first page does not leave the app', async ({ page }) => {
  // Leaves an entry in the history, so that a swipe taken for Back would have somewhere to go.
  await page.goto('/about');
  await openHome(page);
  // Neither a carousel nor a row takes a swipe along a title.
  const y = ((await page.getByText('New this week').boundingBox())?.y ?? 0) + 10;
  await swipe(page, [40, y], [380, y]);
  // Turning to the next page afterwards shows that home is still open and was on its first page.
  await swipe(page, [350, y], [20, y]);
  await expectShown(page, 'stories', 'Stories');
});

test('keys choose a page and scroll it', async ({ page }) => {
  await openHome(page);
  await topTab(page, 'trending').press('ArrowRight');
  await expectShown(page, 'stories', 'Stories');
  await expect(page.getByText('Fresh off the press')).toBeVisible();
  // Moves the focus from the tab into its page, so that the next key scrolls that page.
  await page.keyboard.press('Tab');
  await page.keyboard.press('PageDown');
  await expect.poll(() => offsetOf(page, 'stories')).toBeGreaterThan(300);
  // The neighbouring page must not have scrolled along.
  expect(await offsetOf(page, 'trending')).toBe(0);

  // Pressed from inside the page this time, not from the tab.
  await page.keyboard.press('ArrowRight');
  await expectShown(page, 'companions', 'Companions');
  // The second press comes without waiting for the first page turn to end.
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('ArrowRight');
  await expectShown(page, 'novels', 'Novels');
});
