import { expect, signedInTest as test } from './fixtures';
import { addDraftAt } from './studio/writingSteps';

test('a pasted text that is too long is cut, and says so', async ({ page, backend, user }) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.goto(addDraftAt('prompt', backend, user));
  const prompt = page.getByRole('textbox', { name: 'Story prompt' });
  const notice = page.getByText('Shortened to 2000 characters');
  const paste = async (length: number) => {
    await page.evaluate((text) => navigator.clipboard.writeText(text), 'x'.repeat(length));
    await prompt.click();
    await page.keyboard.press('ControlOrMeta+A');
    await page.keyboard.press('ControlOrMeta+V');
  };
  await paste(2000);
  await expect(page.getByText('2000/2000')).toBeVisible();
  await expect(notice).toHaveCount(0);

  await paste(2001);
  await expect(notice).toBeVisible();
  await expect(prompt).toHaveValue('x'.repeat(2000));
});
