/*
 * Walks a signed-in user through a chat's play guide, the paged grid behind "View all" and the
 * looping stack of picks. The tests share no page state: they open their own screen and work
 * through what is drawn, mostly by test id. Content that the backend does not hold by default is
 * given with `test.use` before a test begins, since the backend is created with it.
 */
import { drag } from '../../bench/measure/finger';
import { openChat } from '../chat/chatPage';
import { expect, signedInTest as test } from '../fixtures';
import { cards, openHome, tabOf } from '../home/homePage';
import { holdAnswers } from '../restFaults';
import { scrollUntil } from './scrollUntil';

test('the chat’s menu opens its play guide, and every way back leads to the chat', async ({
  page,
}) => {
  await openChat(page, 'zoya-case-no-9');
  const guide = page.getByTestId('play_guide_screen');
  const gotIt = () => guide.getByRole('button').last().click();
  // The guide is opened anew in each round, so a way of closing must leave the chat with its menu
  // in reach, or the next round cannot start.
  for (const close of [gotIt, () => page.goBack(), () => page.reload()]) {
    await page.getByTestId('chat_header_menu').click();
    await page.getByTestId('menu_item_play_guide').click();
    await expect(guide).toBeVisible();
    // Two asterisks in the text would mean that bold marks are shown as they are written instead
    // of being drawn.
    await expect(guide).not.toContainText('**');
    await close();
    await expect(guide).toHaveCount(0);
    await expect(page.getByTestId('chat_header_menu')).toBeVisible();
  }
});

test('a plain guide shows its title, and its own button closes it', async ({ page }) => {
  await openChat(page, 'chef-ishaan');
  await page.getByTestId('chat_header_menu').click();
  await page.getByTestId('menu_item_play_guide').click();
  const guide = page.getByTestId('play_guide_screen');
  await expect(guide).toContainText('How to survive the service');
  await guide.getByRole('button', { name: 'Yes, Chef' }).click();
  await expect(guide).toHaveCount(0);
});

test.describe('a long section', () => {
  const section = { slug: 'many', type: 'bot-grid-2x2', label: 'Many', page_size: 8 };
  test.use({ overrides: { home: [tabOf('first', { ...section, items: cards('Card', 20) })] } });

  test('is paged through under "View all", from its second page on', async ({
    page,
    serverLog,
  }) => {
    await openHome(page);
    await page.getByRole('button', { name: 'View all' }).first().click();
    const grid = page.getByTestId('view_all_grid');
    await scrollUntil(grid, grid.getByText('Card 20'));
    // Twenty cards at eight a page make pages of 8, 8 and 4. The first came with the home feed, so
    // reaching Card 20 may cost two calls, for pages 2 and 3.
    expect(serverLog.filter((line) => line.includes('/v1/home/many/items/'))).toHaveLength(2);
    // The server knows no such bot, and its answer would close the profile again.
    await holdAnswers(page, /\/profile\//);
    await grid.getByText('Card 20').click();
    await expect(page).toHaveURL(/\/bot\//);
  });
});

test('the picks loop both ways, and the one that is tapped opens', async ({ page }) => {
  await page.goto('/k/explore-picks');
  const stack = page.getByTestId('explore_picks_stack');
  await expect(stack).toHaveAttribute('aria-valuenow', '1');
  // Waits for the launch screen to leave the document, not just to turn invisible, before the
  // finger goes down.
  await page.locator('#launch-screen').waitFor({ state: 'detached' });
  await drag(stack, { from: { x: 0.1, y: 0.4 }, xDistance: 280 });
  await expect(stack).toHaveAttribute('aria-valuenow', '5');
  // The drag has gone from 1 back to 5, so the first key press crosses the same seam forwards, to
  // 1, and the second is a plain step to 2.
  for (const place of ['1', '2']) {
    await stack.press('ArrowRight');
    await expect(stack).toHaveAttribute('aria-valuenow', place);
  }
  await stack.getByText('Say hello').first().click();
  await expect(page).toHaveURL(/chat\/meera-stargazer/);
  await expect(stack).toHaveCount(0);
});

test.describe('without picks', () => {
  // A pick with nothing but a name does not count as one, so this list is as good as empty.
  const explore_picks = { picks: [{ name: 'Nobody' }] };
  test.use({ overrides: { userConfig: { onboarding_metadata: { explore_picks } } } });

  test('their link leads home', async ({ page }) => {
    await page.goto('/k/explore-picks');
    await expect(page.getByTestId('home_tab_trending')).toBeVisible();
  });
});
