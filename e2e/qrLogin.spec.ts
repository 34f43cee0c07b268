import type { Browser, BrowserContextOptions, Page } from '@playwright/test';
import { expect, signedInTest, test } from './fixtures';
import { signedInState } from './signedInState';
import { createProfile, expectMainTabs, signIn } from './signIn';

const FIREFOX = 'Mozilla/5.0 (X11; Linux x86_64; rv:127.0) Gecko/20100101 Firefox/127.0';

test('a code that was read before the sign-in lets the computer in afterwards, once', async ({
  page,
  request,
  browser,
  baseURL,
}) => {
  await createProfile(request);
  const { computer, link } = await openCode(browser, baseURL);

  await page.goto(link);
  await signIn(page);
  const sheet = sheetOf(page);
  await expect(sheet.getByText('on Linux', { exact: true })).toBeVisible();
  await expect(sheet.getByText('Bengaluru, Karnataka · Just now').first()).toBeVisible();

  await sheet.getByRole('button', { name: 'Approve' }).click();
  await expect(sheet.getByRole('heading', { name: "You're signed in" })).toBeVisible();
  await expect(sheet).toContainText('Firefox on Linux is now signed in to +919000000017.');
  await expectMainTabs(computer);
  await expect(computer).toHaveURL('/');
  await sheet.getByRole('button', { name: 'Done' }).click();
  await expect(sheet).toBeHidden();

  await page.goto(link);
  await expect(sheet).toContainText('This QR code has already been used.');
});

signedInTest('a computer that is denied stays out', async ({ page, browser, baseURL }) => {
  await page.goto('/');
  await expectMainTabs(page);
  const { computer, link } = await openCode(browser, baseURL);

  await page.goto(link);
  const sheet = sheetOf(page);
  await sheet.getByRole('button', { name: 'Deny' }).click();
  await expect(sheet).toBeHidden();

  const outcome = await computer.waitForResponse('**/web-sign-in/outcome*');
  expect(await outcome.json()).toEqual({ status: 'pending' });
  await expect(computer.getByRole('img', { name: 'Sign-in code' })).toBeVisible();
});

signedInTest(
  'a browser that remembers an ended session of the same person is let in anew',
  async ({ page, browser, baseURL, backend, account }) => {
    const remembered = signedInState(backend, account);
    await page.goto('/');
    await expectMainTabs(page);
    backend.deps.database.exec('DELETE FROM identity_refresh_tokens');

    const { computer, link } = await openCode(browser, baseURL, remembered);
    await page.goto(link);
    await sheetOf(page).getByRole('button', { name: 'Approve' }).click();
    await expectMainTabs(computer);
  },
);

const sheetOf = (page: Page) => page.getByRole('dialog').filter({ hasText: /sign/i });

/** Another browser asks to be signed in; the link is what its code holds. */
async function openCode(
  browser: Browser,
  baseURL: string | undefined,
  storageState?: BrowserContextOptions['storageState'],
): Promise<{ computer: Page; link: string }> {
  const context = await browser.newContext({ baseURL, storageState, userAgent: FIREFOX });
  const computer = await context.newPage();
  await computer.goto('/web-sign-in');
  const link = await computer
    .getByRole('link', { name: "Open the code's link" })
    .getAttribute('href');
  return { computer, link: link ?? '' };
}
