import { expect, test } from './fixtures';
import { signIn } from './signIn';
import { typeInto } from './typeInto';

test('a click just beside a small button still reaches it', async ({ page }) => {
  await page.goto('/');
  await signIn(page);
  await typeInto(page.getByLabel('Name'), 'Ari');
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByRole('radio', { name: 'Other' })).toBeVisible();

  const back = page.getByRole('button', { name: 'Back' });
  const height = await back.evaluate((button) => button.clientHeight);
  await back.click({ position: { x: 10, y: height + 4 } });
  await expect(page.getByRole('textbox', { name: 'Name' })).toBeVisible();
});
