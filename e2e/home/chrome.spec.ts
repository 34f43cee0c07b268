/*
 * Checks how the home header and the bottom bar slide away while the feed scrolls, and when they
 * come back. The measure is the share of the header above the window, from 0 for fully shown to 1
 * for gone, and it is polled because the header moves over time. Finger, wheel, keys and focus are
 * tried in turn, and the last test turns the behaviour off by a setting.
 */
import type { Page } from '@playwright/test';
import { expect, signedInTest as test } from '../fixtures';
import { cards, feedOf, gridOf, offsetOf, openHome, swipe, tabOf, topTab } from './homePage';

const heroes = gridOf('heroes', cards('Hero', 40));
const home = [
  tabOf('first', heroes, gridOf('sidekicks', cards('Sidekick', 2))),
  tabOf('second', heroes),
];
test.use({ overrides: { home } });

/** The share of the header that is above the window. */
async function collapseOf(page: Page): Promise<number> {
  // A header that is not drawn has no box and counts as fully shown, by way of the defaults.
  const { y = 0, height = 1 } = (await page.getByTestId('home_header').boundingBox()) ?? {};
  // A header 100 high at y = -50 gives 0.5. At y = 0 the minus sign yields -0, which `toBe(0)`
  // does not accept; adding 0 makes it a plain 0.
  return Math.round((-y / height) * 100) / 100 + 0;
}

const expectCollapse = (page: Page, share: number) =>
  expect.poll(() => collapseOf(page)).toBe(share);

test('the header and the bottom bar give way to a finger, and return for another tab', async ({
  page,
}) => {
  await openHome(page);
  const homeTab = page.getByRole('tab', { name: 'Home' });
  await swipe(page, [200, 700], [200, 300]);
  await expectCollapse(page, 1);
  await expect(homeTab).not.toBeInViewport();
  await topTab(page, 'second').click();
  await expectCollapse(page, 0);
  await expect(homeTab).toBeInViewport();
});

test('it does not rest half-way when the end of the feed moves by itself', async ({ page }) => {
  await openHome(page);
  await page.context().setOffline(true);
  const ribbon = page.getByText("You're offline", { exact: true });
  await expect(ribbon).toBeInViewport();
  // One pixel of slack, since `scrollTop` can be a fraction while the two heights are rounded.
  const atEnd = () =>
    feedOf(page, 'first').evaluate(
      (feed) => feed.scrollTop >= feed.scrollHeight - feed.clientHeight - 1,
    );
  while (!(await atEnd())) await swipe(page, [200, 700], [200, 100]);
  await expectCollapse(page, 1);
  const end = await offsetOf(page, 'first');

  await page.context().setOffline(false);
  await expect(ribbon).not.toBeInViewport();
  // The ribbon's going moves the feed's end up without any finger, which is the movement that this
  // test is about.
  await expect.poll(() => offsetOf(page, 'first')).toBeLessThan(end);
  // Polling would accept a 0 or 1 that is merely passed on the way, so the header gets time to
  // settle and is then measured once.
  await page.waitForTimeout(500);
  expect([0, 1]).toContain(await collapseOf(page));
});

test.describe('with a mouse', () => {
  test.use({ isMobile: false, hasTouch: false, viewport: { width: 1280, height: 800 } });

  test('wheel and keys never leave it half-way', async ({ page }) => {
    await openHome(page);
    await page.mouse.move(640, 500);
    await page.mouse.wheel(0, 50);
    await expectCollapse(page, 1);
    await page.mouse.wheel(0, 500);
    // 50 and 500 add up to 550: the sliding header takes nothing away from what the wheel scrolls.
    await expect.poll(() => offsetOf(page, 'first')).toBe(550);
    await page.mouse.wheel(0, -50);
    await expectCollapse(page, 0);
    // `press` focuses the card first, so the key scrolls the feed and not some other part of the
    // page.
    await feedOf(page, 'first')
      .getByRole('button', { name: /Hero 5/ })
      .press('PageDown');
    await expectCollapse(page, 1);

    const homeTab = page.getByRole('tab', { name: 'Home' });
    // Focus on a tab that has slid out of the window must bring it back, or a keyboard user would
    // not see where they are.
    await homeTab.focus();
    await expectCollapse(page, 0);
    await expect(homeTab).toBeInViewport();
  });
});

test.describe('switched off', () => {
  // This value replaces the outer `overrides` as a whole, so `home` has to be given again.
  test.use({ overrides: { home, userConfig: { is_home_collapsible_chrome_enabled: false } } });

  test('it stands still', async ({ page }) => {
    await openHome(page);
    await swipe(page, [200, 700], [200, 300]);
    // Proves that the swipe did scroll the feed; without it a header standing still would say
    // nothing.
    await expect.poll(() => offsetOf(page, 'first')).toBeGreaterThan(300);
    expect(await collapseOf(page)).toBe(0);
    await expect(page.getByRole('tab', { name: 'Home' })).toBeInViewport();
  });
});
