import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { typeInto } from './typeInto';

const PHONE_NUMBER = '9876543210';

test.use({
  timezoneId: 'Asia/Kolkata',
  overrides: {
    preAppConfig: {
      login_options: [
        { type: 'phone', is_primary: true },
        { type: 'google', is_primary: false },
      ],
    },
  },
});

test.beforeEach(({ page }) => page.goto('/'));

test('a phone number is all that it takes: the code is read from the message', async ({ page }) => {
  const user = signedInUser(page);
  await requestCode(page);
  expect(await user).toMatchObject({ phone: `+91${PHONE_NUMBER}` });
  await expect(page.getByText('Verify OTP')).toBeHidden();
});

test('a wrong code is refused, and the number can be changed', async ({ page, serverLog }) => {
  await page.route('**/v1/identity/text-messages', (route) => route.abort());
  await page.reload();
  await requestCode(page);
  const sentCode = () => /(\d{4}) is your Mirelo sign-in code/.exec(serverLog.join())?.[1];
  await expect.poll(sentCode).toBeDefined();
  await page
    .getByLabel('Verification code')
    .pressSequentially(sentCode() === '0000' ? '1111' : '0000');
  await expect(page.getByRole('alert')).toHaveText('Invalid OTP');

  await typeInto(page.getByLabel('Verification code'), '1');
  await expect(page.getByText('Invalid OTP')).toBeHidden();
  await page.getByText('Change').click();
  await expect(page.getByLabel('Enter your number')).toHaveValue(PHONE_NUMBER);
});

test('a keyboard on the smallest phone leaves the button in sight', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.reload();
  await typeInto(page.getByLabel('Enter your number'), PHONE_NUMBER);
  await page.setViewportSize({ width: 320, height: 310 });
  await expect(page.getByRole('button', { name: 'Continue' })).toBeInViewport({ ratio: 1 });
  await expect(page.getByLabel('Enter your number')).toBeInViewport({ ratio: 1 });
});

test('a Google account signs in', async ({ page }) => {
  const user = signedInUser(page);
  await signInWithGoogle(page, /Asha Verma.*Has a profile/);
  expect(await user).toMatchObject({ email: 'asha.verma@example.com' });
  await expect(page.getByText('Enter your Mobile number')).toBeHidden();
});

test('other tabs follow a sign-in', async ({ page, context }) => {
  const otherTab = await context.newPage();
  await otherTab.goto('/');
  await expect(otherTab.getByLabel('Enter your number')).toBeVisible();
  // Not by a code: two tabs that first open together get an inbox each, and only one is written to.
  await signInWithGoogle(page, /Noor Haddad/);
  await expect(otherTab.getByText('Create your profile')).toBeVisible();
});

async function signInWithGoogle(page: Page, account: RegExp): Promise<void> {
  await page.getByRole('button', { name: 'Or Login using another method' }).click();
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.getByRole('button', { name: account }).click();
}

async function requestCode(page: Page): Promise<void> {
  await typeInto(page.getByLabel('Enter your number'), PHONE_NUMBER);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText(`+91 ${PHONE_NUMBER}`)).toBeVisible();
}

/** Whom the server takes the app's first signed-in request to come from. */
async function signedInUser(page: Page): Promise<unknown> {
  const response = await page.waitForResponse('**/v1/config/app/**');
  return (await response.json()).user;
}

test.describe('on a small phone', () => {
  const firstLine = 'Sign in today, and you will get a welcome gift of';
  // Each piece between two coins wraps by itself, which makes the badge tall.
  const label = [firstLine, ...Array(4).fill('50 coins more on each day that you come back')].join(
    '{coin}',
  );
  test.use({
    viewport: { width: 320, height: 568 },
    overrides: {
      preAppConfig: { login_options: [{ type: 'google', is_primary: true, badge: { label } }] },
    },
  });

  test('a long badge stays below the wordmark', async ({ page }) => {
    await page.goto('/');
    await expect(async () => {
      const badge = await page.getByText(firstLine).boundingBox();
      const wordmark = await page.getByLabel('Mirelo', { exact: true }).first().boundingBox();
      expect(badge && wordmark && badge.y - wordmark.y - wordmark.height).toBeGreaterThan(0);
    }).toPass();
  });
});
