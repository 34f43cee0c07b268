import { expect, signedInTest as test } from '../fixtures';
import { failAnswers } from '../restFaults';
import { pressBackArrow } from './profilePage';

test.use({ account: 'staff' });

test('a day opens its characters, and explains its total', async ({ page }) => {
  await page.goto('/k/profile/message-history');
  await page.getByTestId('history_day').filter({ hasText: '15 Messages sent' }).click();
  await expect(page.getByTestId('history_total')).toHaveText('15');
  await expect(page.getByTestId('history_character')).toHaveCount(5);
  await expect(page.getByTestId('history_character').last()).toContainText('1 Message sent');

  await page.getByRole('button', { name: 'About this total' }).click();
  await expect(page.getByRole('tooltip')).toContainText('Total message sent');
  await expect(page.getByRole('tooltip')).toBeHidden();

  await pressBackArrow(page);
  await page
    .getByTestId('history_day')
    .filter({ hasNot: page.locator('img') })
    .click();
  await expect(page.getByText('No character breakdown available')).toBeVisible();
  await expect(page.getByTestId('history_total')).toHaveText('2');
});

test('a refused list can be asked for again, and pages as it is scrolled', async ({ page }) => {
  const mend = await failAnswers(page, /message-history\/\?page=1/, { status: 404 });
  await page.goto('/k/profile/message-history');
  await page.getByText('Failed to load message history').waitFor();
  await mend();
  await page.getByText('Tap to retry').click();
  await page.getByTestId('history_day').first().waitFor();

  let lastPage: { items: unknown[] } | undefined;
  page.on('response', async (response) => {
    if (response.url().includes('message-history/?page=3')) lastPage = await response.json();
  });
  await expect
    .poll(async () => {
      await page.mouse.move(200, 400);
      await page.mouse.wheel(0, 2000);
      return lastPage?.items.length;
    })
    .toBe(5);
});
