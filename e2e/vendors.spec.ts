/*
 * Tests what the app does with answers that concern its installation, its release in the store and
 * its launch screen. Each group sets those answers through fixture overrides, and a profile is
 * created before every test. Absence is checked only after the relevant answer has come in, since
 * nothing would be shown before it anyway.
 */
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { createProfile, expectMainTabs, signIn } from './signIn';

test.beforeEach(async ({ request }) => createProfile(request));

/** Starts the app anew, and lets it hear what the vendor has to say. */
async function restart(page: Page, vendor: 'install' | 'store-release'): Promise<void> {
  // The wait begins before the navigation, or a quick answer could be missed.
  const answer = page.waitForResponse(`**/v1/vendors/${vendor}/`);
  await page.goto('/');
  await (await answer).finished();
  await expectMainTabs(page);
}

// Overrides hold for a whole group, so each kind of link gets an unnamed group of its own.
for (const kind of ['facebookLink', 'googleLink', 'attributionLink']) {
  test.describe(() => {
    test.use({ overrides: { install: { [kind]: 'https://mirelo.com/k/chat/captain-rook' } } });

    test(`the ${kind} of an installation opens after the first sign-in, once`, async ({ page }) => {
      const answer = page.waitForResponse('**/v1/vendors/install/');
      await page.goto('/');
      await (await answer).finished();
      await signIn(page);
      await expect(page).toHaveURL('/chat/captain-rook');

      await restart(page, 'install');
      await restart(page, 'install');
      await expect(page).toHaveURL('/');
    });
  });
}

test.describe('a release in the store', () => {
  test.use({ overrides: { storeRelease: { version: '1.1.0' } } });

  test('is offered until it is installed', async ({ page }) => {
    const offer = page.getByRole('dialog', { name: 'Update available' });
    await page.goto('/');
    await signIn(page);
    await offer.getByRole('button', { name: 'No thanks' }).click();

    // Declining lasts only until the next start: after this reload the offer is back.
    await page.reload();
    await offer.getByRole('button', { name: 'Update' }).click();
    await expect(page.getByText('A new update was downloaded. Restart now?')).toBeVisible();
    // Waiting for the load starts together with the press, because the restart may load the page
    // before the click has returned.
    await Promise.all([
      page.waitForEvent('load'),
      page.getByRole('button', { name: 'Restart' }).click(),
    ]);

    await restart(page, 'store-release');
    await page.getByRole('tab', { name: 'Chats' }).click();
    await expect(offer).toBeHidden();
  });
});

test.describe('a splash campaign', () => {
  const url = '/media/characters/the-last-lighthouse-cover.webp';
  // path.join keeps the result under the content folder although the address begins with a slash;
  // path.resolve would start again from the root. The hash comes from the file, so a changed
  // picture needs no change here.
  const picture = readFileSync(path.join(__dirname, '../backend/content', url));
  const sha256 = createHash('sha256').update(picture).digest('hex');
  const DAY_MS = 86_400_000;
  // Counts from the clock of the test process, which the page's altered clock below does not
  // touch.
  const inDays = (days: number) => new Date(Date.now() + days * DAY_MS);

  test.use({
    overrides: {
      splashCampaign: {
        mode: 'replace',
        starts_at: inDays(1).toISOString(),
        ends_at: inDays(30).toISOString(),
        images: [{ url, sha256 }],
      },
    },
  });

  test('is the launch screen of the next starts, while it runs and is fresh', async ({ page }) => {
    await page.goto('/');
    // The picture must be stored before the network is cut off below.
    await page.waitForFunction(() => localStorage.getItem('dyn_splash_image_count') === '1');

    // Without its scripts the app stays on the launch screen. The picture needs no network.
    await page.route(/\.(js|webp)$/, (route) => route.abort());
    // The campaign runs from day 1 to day 30. Day 0 lies before it, and day 15 lies within it but
    // is too long after the picture was stored, so both show none. Day 2 shows one and comes last,
    // so that the picture is still there for the check after the loop.
    for (const [day, pictures] of [
      [0, 0],
      [15, 0],
      [2, 1],
    ] as const) {
      await page.clock.setSystemTime(inDays(day));
      await page.reload();
      await page.evaluate('launchPicture');
      await expect(page.locator('#launch-screen img'), `day ${day}`).toHaveCount(pictures);
    }
    await expect(page.locator('#launch-screen img')).toBeInViewport({ ratio: 1 });

    await page.unrouteAll();
    await page.reload();
    await expect(page.locator('#launch-screen')).toHaveCount(0);
  });
});
