import type { Page } from '@playwright/test';
import { expect, signedInTest as test } from '../fixtures';
import { failAnswers, holdAnswers } from '../restFaults';
import { storedOnDevice } from '../storedOnDevice';
import { openInProfileStack, settingsRow } from './profilePage';

test.use({ account: 'asha' });

const confirm = (page: Page) => page.getByTestId('confirm_yes').click();

/** The sign-in screen, also after a restart, and none of the marks that the user left in both stores. */
async function expectNothingLeft(page: Page): Promise<void> {
  const signInScreen = page.getByText('Use another mobile number');
  const marks = async () =>
    Object.keys(await storedOnDevice(page)).filter((key) =>
      /USER_|userConfig|tooltip_seen|COACHMARK|nav_items/.test(key),
    );
  await expect(signInScreen).toBeVisible();
  await expect.poll(marks).toEqual([]);
  await page.reload();
  await expect(signInScreen).toBeVisible();
}

test('logging out leaves nothing of the user on the device', async ({ page, backend, user }) => {
  await page.goto('/k/profile');
  await settingsRow(page, 'logout').click();
  await confirm(page);
  await expectNothingLeft(page);
  expect(backend.deps.chats.allOf(user.userId)).not.toEqual([]);
});

test('erasing can be tried again after a failure, and takes the chats along', async ({
  page,
  backend,
  user,
}) => {
  const mend = await failAnswers(page, '/v1/users/clear-history/');
  await page.goto('/k/profile');
  await settingsRow(page, 'account_settings').click();
  const erase = page.getByRole('button', { name: 'Erase All Data' });
  await erase.click();
  await confirm(page);
  await expect(page.getByText('Failed to erase data. Please try again.')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();

  await mend();
  await erase.click();
  await confirm(page);
  await expectNothingLeft(page);
  expect(backend.deps.chats.allOf(user.userId)).toEqual([]);
});

test('a deletion cannot be cancelled while it runs, and ends the account', async ({
  page,
  backend,
  user,
}) => {
  const release = await holdAnswers(page, '/v1/users/account-deletion/');
  await page.goto('/k/profile');
  await openInProfileStack(page, 'DeleteAccount');
  await page.getByRole('button', { name: 'Delete my account' }).click();
  await confirm(page);
  await expect(page.getByTestId('confirm_no')).toBeDisabled();
  await expect(page.getByTestId('confirm_yes')).toBeDisabled();

  release();
  await expectNothingLeft(page);
  expect(backend.deps.users.byId(user.userId)).toBeNull();
});
