import { expect, test } from './fixtures';
import { createProfile, signIn } from './signIn';

test.beforeEach(async ({ request }) => createProfile(request));

test('an account that could not be loaded is asked for again', async ({ page }) => {
  const configuration = '**/v1/config/app/';
  await page.route(configuration, (route) => route.fulfill({ status: 503, json: {} }));
  await page.goto('/');
  await signIn(page);
  await expect(page.getByText("We couldn't load your account")).toBeVisible();

  await page.unroute(configuration);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a lost connection is told above the tabs, which still switch', async ({ page, context }) => {
  await page.goto('/');
  await signIn(page);
  const chats = page.getByRole('tab', { name: 'Chats' });
  await chats.waitFor();
  await context.setOffline(true);
  await expect(page.getByText("You're offline")).toBeInViewport({ ratio: 1 });
  await chats.click();
  await expect(chats).toHaveAttribute('aria-selected', 'true');
  await context.setOffline(false);
  await expect(page.getByText("You're offline")).not.toBeInViewport();
});
