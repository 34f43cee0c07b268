/*
 * Visits creator profiles, those of others and the user's own, and checks their story list, the
 * subscription, the confirmation sheet and the recovery from bad answers. Most steps follow one
 * pattern: a fault or a hold is put on a request, the screen is checked while the answer is out,
 * and then the answer is let in or mended. startAt loads the app anew, while openInRunningApp
 * changes the route without that, which matters where old state could be carried over.
 */
import type { Page } from '@playwright/test';
import { expect, signedInTest as test } from '../fixtures';
import { openInRunningApp } from '../openInRunningApp';
import { failAnswers, holdAnswers, malformAnswers } from '../restFaults';
import { withoutDeadlines } from '../wholeApp/traffic';
import { button, startAt } from './creatorPage';

const INKWELL = '/k/user/creator-inkwell';

const story = (page: Page, name: string) =>
  page.getByTestId('creator_story').filter({ hasText: name });

async function scrollUntil(page: Page, isThere: () => Promise<void>): Promise<void> {
  // Each attempt scrolls once more and then looks, so isThere needs a short timeout of its own. A
  // long one would hold up the next turn of the wheel.
  await expect(async () => {
    await page.getByTestId('creator_grid').hover();
    await page.mouse.wheel(0, 1500);
    await isThere();
  }).toPass({ intervals: [100] });
}

test('a long list is read to its end with each page asked for once, and sorted', async ({
  page,
}) => {
  await withoutDeadlines(page);
  const asked: (string | null)[] = [];
  // The listener is set before the app starts, or the request for the first page would be missed.
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.endsWith('/bots/')) asked.push(searchParams.get('page'));
  });
  await startAt(page, INKWELL);
  await expect(page.getByRole('img', { name: 'Verified' })).toBeVisible();
  await scrollUntil(page, () =>
    expect(story(page, 'Our First Story')).toBeVisible({ timeout: 50 }),
  );
  // Order and number both count: a page asked for twice would give '1', '2', '2' and fail.
  expect(asked).toEqual(['1', '2', '3', '4']);

  await button(page, 'Sort by Latest').click();
  await page.getByRole('menuitem', { name: 'Most Played' }).click();
  await expect(button(page, 'Sort by Most Played')).toBeVisible();
  await expect(story(page, 'The Last Lighthouse')).toBeInViewport();
});

test('subscribing asks first, shows at once, and falls back when refused', async ({ page }) => {
  await startAt(page, INKWELL);
  await button(page, 'Subscribe').click();
  const sheet = page.getByRole('dialog', { name: 'Subscribe to Inkwell House?' });
  await sheet.getByRole('button', { name: 'Subscribe' }).click();
  await expect(button(page, 'Subscribed')).toBeEnabled();
  // Loading the page anew drops what the screen only assumed, so "Subscribed" must now come from
  // the server.
  await startAt(page, page.url());

  await failAnswers(page, /\/notify\/$/);
  // Holding the refusal back makes the time in between visible: the button already reads
  // "Subscribe" but is disabled, and it falls back only after refuse().
  const refuse = await holdAnswers(page, /\/notify\/$/);
  await button(page, 'Subscribed').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Unsubscribe' }).click();
  await expect(button(page, 'Subscribe')).toBeDisabled();
  refuse();
  await expect(page.getByText('Subscribed', { exact: true })).toBeVisible();
});

test('a sheet that was closed under a finger can be held and let go of again', async ({ page }) => {
  await startAt(page, INKWELL);
  const sheet = page.getByRole('dialog', { name: 'Subscribe to Inkwell House?' });
  const confirm = sheet.getByRole('button', { name: 'Subscribe' });
  const finger = await page.context().newCDPSession(page);
  // touchEnd is sent without places, since no finger is left on the screen then.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ys: number[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: ys.map((y) => ({ x: 60, y })) });
  const open = async () => {
    await button(page, 'Subscribe').click();
    await expect(confirm).toBeInViewport({ ratio: 1 });
    const { y = 0 } = (await sheet.getByText('Subscribe to').boundingBox()) ?? {};
    await page.waitForTimeout(400);
    return y;
  };
  const pull = async (y: number) => {
    await touch('touchStart', y);
    // Six moves of 10 pixels: a finger put down at 300 ends at 360.
    for (let step = 1; step <= 6; step += 1) await touch('touchMove', y + 10 * step);
  };

  await pull(await open());
  // The sheet closes while the finger is still down, so the touch ends only after it is hidden.
  // The second round shows that this unfinished pull leaves nothing behind.
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await touch('touchEnd');

  const rest = await open();
  await pull(rest);
  // The finger rests before it lifts, so the short pull does not end as a flick, and the sheet has
  // to come back to its full height.
  await page.waitForTimeout(100);
  await touch('touchEnd');
  await expect(confirm).toBeInViewport({ ratio: 1 });
});

test('another creator on the same route starts afresh', async ({ page }) => {
  await startAt(page, INKWELL);
  await expect(page.getByTestId('creator_story').first()).toBeVisible();
  // With the stories held back, the skeleton can be seen, and any story on the screen would be one
  // of the creator before.
  const letStoriesIn = await holdAnswers(page, '/v1/users/creator-newcomer/bots/');
  await openInRunningApp(page, '/k/user/creator-newcomer');
  await expect(page.getByTestId('creator_skeleton')).toBeVisible();
  await expect(page.getByTestId('creator_story')).toHaveCount(0);
  letStoriesIn();
  await expect(page.getByRole('heading', { name: 'Stories (0)' })).toBeVisible();
  await expect(page.getByText('No stories here yet')).toBeVisible();
});

test('a profile that cannot be read says so, can be asked for at once, and comes by itself', async ({
  page,
}) => {
  // The clock is replaced before the app loads, so that the pauses between its tries can be
  // skipped below.
  await page.clock.install();
  const mend = await malformAnswers(page, '/v1/users/creator-nameless/detail/', () => ({}));
  await startAt(page, '/k/user/creator-nameless');
  // The query tries twice more, with pauses.
  await expect(async () => {
    await page.clock.fastForward(4000);
    await expect(page.getByText("Couldn't load this profile.")).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [100] });
  const asked = page.waitForResponse('**/creator-nameless/detail/');
  await button(page, 'Try again').click();
  await asked;
  // Nothing is pressed after the mending, so the card has to come from a query that the app makes
  // by itself.
  await mend();
  await expect(page.getByTestId('creator_card')).toContainText('Mirelo User');
});

test.describe('the own profile', () => {
  test.use({ account: 'staff' });

  test('lists stories by status, and opens a draft in the studio', async ({ page }) => {
    await startAt(page, '/k/user/me');
    await expect(page.getByRole('tab', { name: 'Public, 4' })).toBeVisible();
    // The number in the tab's name and the stories in the list must agree.
    await expect(page.getByTestId('creator_story')).toHaveCount(4);
    await expect(button(page, 'Create')).toBeVisible();

    await page.getByRole('tab', { name: 'Drafts, 2' }).click();
    await story(page, 'The Singing Well').click();
    await expect(page).toHaveURL('/studio/the-singing-well');
  });
});
