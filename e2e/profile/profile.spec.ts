import { expect, signedInTest as test } from '../fixtures';
import { holdAnswers, malformAnswers } from '../restFaults';
import { expectMainTabs } from '../signIn';
import { heading, pressBackArrow, settingsRow } from './profilePage';

test('the built-in rows lead to their screens, sheets and pages', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Profile' }).click();
  await expect(page.getByTestId('profile_card')).toContainText('Ishaan MehtaStories 0 • Chats 0');
  await expect(page.getByTestId(/^settings_row_/)).toHaveCount(13);

  await settingsRow(page, 'message_history').click();
  await expect(page.getByText('No message history yet')).toBeVisible();
  await pressBackArrow(page);

  await settingsRow(page, 'faq').click();
  await page.getByRole('button', { name: 'Are the characters real people?' }).click();
  await page.getByRole('button', { name: 'Can I start a story again?' }).click();
  await expect(page.getByText('choose Replay')).toBeVisible();
  await expect(page.getByText('an AI plays them')).toBeHidden();
  await page.goBack();

  const sheet = page.getByRole('dialog');
  await settingsRow(page, 'support').click();
  await expect(sheet).toContainText('support@example.com');
  await heading(page, 'How can we help?').click();
  await expect(sheet).toBeHidden();

  await settingsRow(page, 'join_group').click();
  await expect(sheet.getByRole('button', { name: 'Join the group' })).toBeVisible();
  await page.goBack();
  await expect(sheet).toBeHidden();

  await settingsRow(page, 'privacy').click();
  await expect(page.frameLocator('iframe').getByText('Erase All Data')).toBeVisible();
  await sheet.getByRole('button', { name: 'Close' }).click();
  await expect(sheet).toBeHidden();

  const picker = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Change profile photo' }).click();
  await picker;
  await expect(page).toHaveURL('/profile');
});

test('a screen that a link opened with nothing beneath it leads to the main tabs', async ({
  page,
}) => {
  // Only a start that finds its session stored opens a link as the first screen.
  await page.goto('/');
  await expectMainTabs(page);
  await page.goto('/k/faq');
  await expect(heading(page, 'FAQs')).toBeVisible();
  await expect(page.getByRole('tab', { includeHidden: true })).toHaveCount(0);
  await pressBackArrow(page);
  await expectMainTabs(page);

  await page.goto('/k/account');
  await expect(page.getByText('+919000000017')).toBeVisible();
  await page.goBack();
  await expectMainTabs(page);
});

test.describe('staff', () => {
  test.use({ account: 'staff' });

  test("the server's rows open the studio signed in, a page outside and the debug screen", async ({
    page,
    serverLog,
  }) => {
    const complaints: string[] = [];
    page.on('console', (line) => {
      if (/sandbox|404/.test(line.text())) complaints.push(line.text());
    });
    await malformAnswers(page, '/v1/config/app/', (config) =>
      JSON.parse(JSON.stringify(config).replace('/media/icons/spark.svg', '/about')),
    );
    await page.goto('/k/profile');
    await expect(settingsRow(page, 'edit_profile')).toHaveText('My Details');
    await expect(settingsRow(page, 'contact').locator('img')).toBeVisible();
    // In place of the picture that is none.
    await expect(settingsRow(page, 'about').locator('svg')).toHaveCount(2);

    const release = await holdAnswers(page, '/v1/users/auth/webview-token/');
    await settingsRow(page, 'studio').dblclick();
    release();
    await expect(page.frameLocator('iframe').getByRole('status')).toContainText(
      'Hello, Tara Nair!',
    );
    expect(serverLog.filter((line) => line.includes('webview-token'))).toHaveLength(1);
    expect(complaints).toEqual([]);
    await page.goBack();
    await expect(page.getByRole('dialog')).toBeHidden();

    const popup = page.context().waitForEvent('page');
    await settingsRow(page, 'site').click();
    await expect(await popup).toHaveURL('/terms-of-service');

    await settingsRow(page, 'faq').click();
    await expect(page.getByText('What is Mirelo?')).toBeVisible();
    await pressBackArrow(page);
    await settingsRow(page, 'debug').click();
    await expect(heading(page, 'Environment Variables')).toBeVisible();
  });
});
