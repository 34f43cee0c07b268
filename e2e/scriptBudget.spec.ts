import { expect, test } from './fixtures';

const SIGN_IN_BUDGET_BYTES = 490_000;

test('the sign-in screen makes do with its budget of compressed script', async ({ page }) => {
  // It follows in the background, sooner or later. The sign-in screen must not need it.
  await page.route('**/SignedInStart-*.js', (route) => route.abort());
  await page.goto('/');
  await expect(page.getByText('Terms').first()).toBeVisible();
  await expect(page.locator('#launch-screen')).toHaveCount(0);

  const bytes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry): entry is PerformanceResourceTiming => entry.name.endsWith('.js'))
      .reduce((sum, entry) => sum + entry.encodedBodySize, 0),
  );
  expect(bytes).toBeGreaterThan(0);
  expect(bytes).toBeLessThanOrEqual(SIGN_IN_BUDGET_BYTES);
});
