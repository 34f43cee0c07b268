import { DOUBLE_TAP_MS } from '../src/platform/input/doubleTap';
import { expect, signedInTest, test } from './fixtures';
import { openInRunningApp } from './openInRunningApp';
import { createProfile, expectMainTabs, signIn } from './signIn';

/** Where a link leads: the address says which screen is in front. */
const SCREEN_LINKS = [
  ['/k/chat/captain-rook?source=notification', '/chat/captain-rook'],
  ['/k/bot/captain-rook?name=Rook', '/bot/captain-rook'],
  ['/k/scenes/captain-rook', '/scenes/captain-rook'],
  ['/k/streak', '/streaks'],
  ['/k/profile', '/profile'],
  ['/k/profile/edit', '/profile/edit'],
] as const;
const MAIN_LINKS = [
  ['/k/chats', '/chats'],
  ['/search', '/search'],
  ['/k/tab/trending', '/'],
  ['/nonsense/captain-rook', '/'],
] as const;

test('a link from before the sign-in opens afterwards, once', async ({ page, request }) => {
  await createProfile(request);
  await page.goto('/k/chat/captain-rook');
  await signIn(page);
  await expect(page).toHaveURL('/chat/captain-rook');

  await page.goto('/');
  await expectMainTabs(page);
  await expect(page).toHaveURL('/');
});

test('a link that is no first screen opens on the main tabs after the sign-in', async ({
  page,
  request,
}) => {
  await createProfile(request);
  await page.goto('/k/streaks');
  await signIn(page);
  await expect(page).toHaveURL('/streaks');
});

test('a link from before the profile opens once there is one', async ({ page }) => {
  await page.goto('/k/profile/edit');
  await signIn(page);
  await page.getByRole('button', { name: 'Skip' }).click();
  await expect(page).toHaveURL('/profile/edit');
});

signedInTest('links open from a cold start', async ({ page }) => {
  await page.goto('/');
  await expectMainTabs(page);

  for (const [link, address] of [...SCREEN_LINKS, ...MAIN_LINKS]) {
    await page.goto(link);
    await expect(page, link).toHaveURL(address);
  }
});

signedInTest(
  'links open in the running app; back leads out of them, and a reload stays',
  async ({ page }) => {
    await page.goto('/');
    await expectMainTabs(page);

    for (const [link, address] of SCREEN_LINKS) {
      await openInRunningApp(page, link);
      await expect(page, link).toHaveURL(address);
      // Sooner it would be the second half of the last press.
      await page.waitForTimeout(DOUBLE_TAP_MS);
      await page.goBack();
      await expect(page, `back from ${link}`).toHaveURL('/');
    }

    await openInRunningApp(page, '/k/bot/captain-rook');
    await expect(page).toHaveURL('/bot/captain-rook');
    await page.reload();
    await expect(page).toHaveURL('/bot/captain-rook');
  },
);

signedInTest('after a reload, back leads home once and then out', async ({ page }) => {
  await page.goto('/k/bot/captain-rook');
  await page.getByRole('button', { name: 'Chat now' }).click();
  await expect(page).toHaveURL('/chat/captain-rook');
  await page.reload();
  await page.getByTestId('message_list').waitFor({ state: 'attached' });

  await page.goBack();
  await expectMainTabs(page);
  await expect(page).toHaveURL('/');
  // Sooner, it would be the second half of a double press.
  await page.waitForTimeout(DOUBLE_TAP_MS);
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('back belongs to the app before it leaves the page', async ({ page, request }) => {
  await createProfile(request);
  await page.goto('/');
  await page.getByRole('dialog').getByText('Use another mobile number').click();
  await page.getByText('Login using another method').click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  await page.goBack();
  await expect(sheet).toBeHidden();

  await page.reload();
  await signIn(page);
  await expectMainTabs(page);
  await page.goto('/web-sign-in');
  await page.goto('/k/bot/captain-rook');
  await expect(page).toHaveURL('/bot/captain-rook');
  await page.goBack();
  await expectMainTabs(page);
  // Sooner, it would be the second half of a double press.
  await page.waitForTimeout(500);
  await page.goBack();
  await expect(page).toHaveURL('/web-sign-in');
});

test('odd links leave the app standing, and a reload keeps an odd slug', async ({
  page,
  request,
}) => {
  await createProfile(request);
  await page.goto('/');
  await signIn(page);
  await expectMainTabs(page);

  await page.goto('/k/chats?screen=/x');
  await expect(page).toHaveURL('/chats');
  await page.goto('/k/scenes/x?screen=a&screen=b');
  await expect(page).toHaveURL('/scenes/x');
  await page.goto('/k/chat/a?toString=x');
  await expect(page).toHaveURL('/chat/a');
  await openInRunningApp(page, '/k/streaks');
  await expect(page).toHaveURL('/streaks');

  await page.goto('/k/chat/a/b');
  await expect(page).toHaveURL('/chat/a%2Fb');
  await page.reload();
  await page.getByTestId('story_unavailable_state').waitFor();
  await expect(page).toHaveURL('/chat/a%2Fb');
});

/** Not the pages beside the shown top tab, which are out of reach too. */
const COVERED = '[inert]:not(:has(> [role=tabpanel]))';

test('a covered screen keeps its layout, unseen and out of reach', async ({ page, request }) => {
  await createProfile(request);
  await page.goto('/');
  await signIn(page);
  const chatsTab = page.getByRole('tab', { name: 'Chats', includeHidden: true });
  await chatsTab.waitFor();
  const outOfReach = await page.locator(COVERED).count();
  await chatsTab.click();
  const place = await chatsTab.boundingBox();
  // The tab that was left.
  await expect(page.locator(COVERED)).toHaveCount(outOfReach + 1);

  await openInRunningApp(page, '/k/streaks');
  await expect(chatsTab).toBeHidden();
  expect(await chatsTab.boundingBox()).toEqual(place);
  await chatsTab.focus();
  await expect(chatsTab).not.toBeFocused();

  await page.goBack();
  await page.getByRole('tab', { name: 'Home' }).press('Enter');
  await expect(page).toHaveURL('/');
});
