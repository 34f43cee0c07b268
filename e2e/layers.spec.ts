import { expect, test } from './fixtures';

for (const reducedMotion of ['no-preference', 'reduce'] as const) {
  test(`back and Escape close a dialog and give the focus back (motion: ${reducedMotion})`, async ({
    page,
  }) => {
    await page.emulateMedia({ reducedMotion });
    await page.goto('/');
    await expect(page.getByRole('dialog').getByText('Use another mobile number')).toBeVisible();
    await page.keyboard.press('Escape');
    const address = page.url();

    const opener = page.getByRole('button', { name: 'Or Login using another method' });
    const sheet = page.getByRole('dialog', { name: 'Login methods' });
    await opener.click();
    await expect(sheet).toBeFocused();
    await sheet.getByRole('button', { name: 'Continue with Google' }).click();
    const accounts = page.locator('dialog');
    await expect(accounts).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(accounts).toBeHidden();
    await page.keyboard.press('Escape');
    await expect(sheet).toBeHidden();
    await expect(page.getByRole('textbox')).toBeFocused();

    // A page in the frame that tries to take the whole tab with it.
    await page.route('**/terms-of-service*', (route) =>
      route.fulfill({
        contentType: 'text/html',
        body: `<button onclick="try { top.location = '/away' } catch { this.remove() }">Leave</button>`,
      }),
    );
    const link = page.getByRole('link', { name: /terms/i });
    const terms = page.getByRole('dialog');
    await link.press('Enter');
    await expect(terms).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(terms).toBeHidden();
    await expect(link).toBeFocused();

    await link.press('Enter');
    const leave = page.frameLocator('iframe').getByText('Leave');
    await leave.click();
    await expect(leave).toBeHidden();
    await page.evaluate(() => history.back());
    await expect(terms).toBeHidden();
    await expect(page).toHaveURL(address);
  });
}

test('the browser itself moves a sheet, however busy the page is', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Use another mobile number' }).click();
  const slides = await page.evaluateHandle(() => {
    const seen: unknown[] = [];
    addEventListener('transitionrun', ({ propertyName, target }) => {
      const isPanel = target instanceof Element && target.matches('[aria-modal] > *');
      if (isPanel && propertyName === 'transform') seen.push(target);
    });
    return seen;
  });
  const countSlides = () => slides.evaluate((seen) => seen.length);

  await page.getByRole('button', { name: 'Or Login using another method' }).click();
  await expect.poll(countSlides).toBe(1);
  // One that has not moved yet has no way back.
  const method = page.getByRole('button', { name: 'Continue with Google' });
  await expect(method).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Escape');
  await expect.poll(countSlides).toBe(2);
});

test('the place of a click that closes a dialog at once stays covered for a second click', async ({
  page,
}) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.clock.install();
  await page.goto('/');
  await page.getByRole('button', { name: 'Use another mobile number' }).click();
  await page.getByRole('link', { name: /terms/i }).click();
  const close = page.getByRole('dialog').getByRole('button', { name: 'Close' });
  await close.hover();
  const { x = 0, y = 0 } = (await close.boundingBox()) ?? {};
  const reachesScreen = (down: number) =>
    page.evaluate(({ x, y }) => document.elementFromPoint(x, y)?.closest('#root') != null, {
      x: x + 8,
      y: y + down,
    });

  await page.clock.pauseAt(Date.now() + 60_000);
  await close.click({ position: { x: 8, y: 8 } });
  for (let frame = 0; frame < 12; frame += 1) await page.clock.runFor(16);
  await expect(page.locator('[data-dialog-window]')).toHaveCount(0);
  expect([await reachesScreen(8), await reachesScreen(100)]).toEqual([false, true]);
  await page.clock.runFor(210);
  expect(await reachesScreen(8)).toBe(true);
});

test('a key that is held down closes a page, and does not open it again', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Use another mobile number' }).click();
  await page.getByRole('link', { name: /terms/i }).press('Enter');
  const terms = page.getByRole('dialog');
  await terms.getByRole('button', { name: 'Close' }).focus();
  for (let repeat = 0; repeat < 5; repeat += 1) {
    await page.keyboard.down('Enter');
    await page.waitForTimeout(100);
  }
  await page.keyboard.up('Enter');
  await expect(terms).toBeHidden();
});
