import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { swipe } from './home/homePage';
import { expectMainTabs, signIn } from './signIn';
import { typeInto } from './typeInto';

const press = (page: Page, name: string) => page.getByRole('button', { name }).click();
/** The steps share one button, which takes presses within 300 ms for a double tap. */
const pressNext = (page: Page) => page.getByRole('button', { name: 'Next' }).click({ delay: 350 });

test('three steps lead to the chat that a link named', async ({ page }) => {
  await page.goto('/k/chat/captain-rook');
  await signIn(page);

  await page.getByLabel('Name').pressSequentially('Ari');
  await expect(page.getByText('Ari', { exact: true })).toBeVisible();
  await pressNext(page);
  await page.getByRole('radio', { name: 'Other' }).click();
  await pressNext(page);
  await page.getByRole('radio', { name: '25 to 34' }).click();
  const request = page.waitForRequest('**/users/onboarding/');
  await pressNext(page);
  expect((await request).postDataJSON()).toMatchObject({
    full_name: 'Ari',
    gender: 'Other',
    age_lower: 25,
    age_upper: 34,
    install_source: 'deeplink',
  });

  await expect(page).toHaveURL('/chat/captain-rook');
  await page.goto('/');
  await expectMainTabs(page);
});

test('whoever skips gets in too, and is not asked again', async ({ page }) => {
  await page.goto('/');
  await signIn(page);
  const homeTabs = page.waitForResponse('**/v1.2/home/**');
  await press(page, 'Skip');
  await expectMainTabs(page);
  expect((await (await homeTabs).json()).tabs).toHaveLength(6);
  await page.reload();
  await expectMainTabs(page);
});

test('another tab stops asking for the profile once it is created', async ({ page, context }) => {
  await page.goto('/');
  await signIn(page);
  await expect(page.getByLabel('Name')).toBeVisible();
  const otherTab = await context.newPage();
  await otherTab.goto('/');
  await expect(otherTab.getByLabel('Name')).toBeVisible();

  await press(page, 'Skip');
  await expectMainTabs(page);
  await expectMainTabs(otherTab);
});

test.describe('on one page', () => {
  test.use({ overrides: { userConfig: { single_step_onboarding_enabled: true } } });

  test('the form says what is missing, and is found again as it was left', async ({ page }) => {
    await page.goto('/');
    await signIn(page);
    await typeInto(page.getByLabel('Name'), 'Ari');
    await press(page, 'GET STARTED');
    await expect(page.getByText('Please enter your age')).toBeVisible();

    await press(page, 'Add your age');
    const wheel = page.getByRole('listbox', { name: 'Age' });
    // A swipe to the right is not the browser's "back", which would close the sheet.
    await wheel.hover();
    const y = ((await wheel.boundingBox())?.y ?? 0) + 60;
    await swipe(page, [60, y], [380, y]);
    await wheel.press('ArrowDown');
    await expect(page.getByRole('option', { name: '19', selected: true })).toBeVisible();
    await press(page, 'SAVE');
    await page.getByRole('radio', { name: 'Female' }).click();

    await page.reload();
    await expect(page.getByLabel('Name')).toHaveValue('Ari');
    await expect(page.getByRole('button', { name: 'Age, 19' })).toBeVisible();
    await expect(page.getByRole('radio', { name: 'Female' })).toBeChecked();

    await press(page, 'GET STARTED');
    await expectMainTabs(page);
  });
});
