import { expect, signedInTest, test } from './fixtures';
import { failAnswers, holdAnswers, malformAnswers, swallowCalls } from './restFaults';
import { createProfile, signIn } from './signIn';

test('an account that could not be loaded can be asked for at once, and comes by itself', async ({
  page,
  request,
}) => {
  await createProfile(request);
  const mend = await failAnswers(page, '/v1/config/app/', { status: 503 });
  await page.goto('/');
  await signIn(page);
  await expect(page.getByText("We couldn't load your account")).toBeVisible();

  const asked = page.waitForRequest('**/v1/config/app/');
  await page.getByRole('button', { name: 'Try again' }).click();
  await asked;
  await mend();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a start that has lost its scripts begins anew', async ({ page }) => {
  const scripts = '**/entry-*.js';
  await page.route(scripts, (route) => route.abort());
  await page.goto('/');
  await page.unroute(scripts);
  await expect(page.getByText('Use another mobile number')).toBeVisible();
});

for (const script of ['entry', 'SignedInStart']) {
  signedInTest(`a start goes on soon after a silent connection: ${script}`, async ({ page }) => {
    const mend = await swallowCalls(page, new RegExp(`/${script}-\\w+\\.js$`));
    await page.goto('/', { waitUntil: 'commit' });
    await page.waitForTimeout(6000);
    await mend();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible({ timeout: 40_000 });
  });
}

signedInTest(
  'a lost connection is told above the tabs, which still switch',
  async ({ page, context }) => {
    await page.goto('/');
    const chats = page.getByRole('tab', { name: 'Chats' });
    await chats.waitFor();
    await context.setOffline(true);
    await expect(page.getByText("You're offline", { exact: true })).toBeInViewport({ ratio: 1 });
    await chats.click();
    await expect(chats).toHaveAttribute('aria-selected', 'true');
    await context.setOffline(false);
    await expect(page.getByText("You're offline", { exact: true })).not.toBeInViewport();
  },
);

signedInTest(
  'the tabs come when a slow account does, whatever stands in its lists',
  async ({ page }) => {
    await malformAnswers(page, '/v1/config/app/', (real) => ({ ...real, nav_items: 7 }));
    const release = await holdAnswers(page, '/v1/config/app/');
    const asked = page.waitForRequest('**/v1/config/app/');
    await page.goto('/');
    await asked;
    await expect(page.getByRole('tab')).toHaveCount(0);
    const answer = page.waitForResponse('**/v1/config/app/');
    release();
    expect(await (await answer).json()).toMatchObject({ nav_items: 7, onboarding_completed: true });
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  },
);
