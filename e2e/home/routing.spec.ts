/*
 * Checks how addresses, cards and the Back key lead through home, and when the browser is asked
 * for notifications. The tests on cards replace the feed with one card of each kind and a second
 * tab for one of them to lead to. Each card is pressed by its name, and the address, the frame or
 * the chosen tab tells where it went.
 */
import { expect, signedInTest as test } from '../fixtures';
import { cards, expectTopTab, gridOf, IN_PLACE, openHome, tabOf, topTab } from './homePage';
import { leaveNotificationsOpen } from './promptsPage';

test('a link selects its top tab, and back returns to the first', async ({ page }) => {
  await page.goto('/k/tab/challenges');
  await expectTopTab(page, 'challenges');
  await expect(page.getByRole('tabpanel', { name: 'Challenges' })).toBeInViewport({ ratio: 0.99 });
  await topTab(page, 'novels').click();
  await expectTopTab(page, 'novels');
  // The way went from challenges to novels, yet back leads to trending and not to challenges.
  await page.goBack();
  await expectTopTab(page, 'trending');
});

test.describe('cards of every kind', () => {
  // The first two differ by their creator and bot type and have a slug to open; the last two have
  // no slug and are told by their link.
  const items = [
    { id: 1, slug: 'the-last-lighthouse', name: 'A novel', creator: { name: 'Asha' } },
    { id: 2, slug: 'professor-hoot', name: 'A challenge', bot_type: 'challenger' },
    { id: -1, name: 'A page', link: 'https://example.com/page' },
    { id: -2, name: 'A tab', link: 'app://mirelo/tab/second' },
  ];
  test.use({
    overrides: {
      home: [
        tabOf('first', gridOf('kinds', items)),
        tabOf('second', gridOf('rivals', cards('Rival', 2))),
      ],
    },
  });

  test('each opens its own screen', async ({ page }) => {
    // Answered here, so that the test does not depend on the network.
    await page.route('https://example.com/page', (route) =>
      route.fulfill({ contentType: 'text/html', body: 'Welcome' }),
    );
    await openHome(page);
    for (const [name, address] of [
      ['A novel', /read\/the-last-lighthouse/],
      ['A challenge', /professor-hoot/],
    ] as const) {
      await page.getByText(name).click(IN_PLACE);
      await expect(page).toHaveURL(address);
      // Neither kind may fall back to the plain chat screen, whose address would match.
      await expect(page).not.toHaveURL(/chat/);
      await page.goBack();
      // Sooner, what follows would be the second half of a double press.
      await page.waitForTimeout(500);
    }
    await page.getByText('A page').click(IN_PLACE);
    await expect(page.frameLocator('iframe').getByText('Welcome')).toBeVisible();
    await page.keyboard.press('Escape');
    // The frame has to be gone before the next press, or it could lie over the card.
    await expect(page.locator('iframe')).not.toBeAttached();
    await page.getByText('A tab').click(IN_PLACE);
    await expectTopTab(page, 'second');
  });
});

test('notifications are asked for once the feed is there', async ({ page }) => {
  // The replacement is put into documents that load afterwards, so it has to precede opening home.
  await leaveNotificationsOpen(page);
  await openHome(page);
  await expect(page.locator('body')).toHaveAttribute('data-asked', '1');
});
