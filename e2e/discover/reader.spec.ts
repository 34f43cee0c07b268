/*
 * Reads novels in the browser from the opening line to the footer, and follows the ways out of
 * them: sharing, a video, the chat and the way home. The first test is one long journey in which
 * each step starts where the last one ended, so its order matters. The second replaces the novel
 * in the server's answer by a minimal one, to see what the footer does without the optional
 * fields.
 */
import { expect, signedInTest as test } from '../fixtures';
import { malformAnswers } from '../restFaults';
import { scrollUntil } from './scrollUntil';

test('a novel is read from a former slug to its end, and leads into the chat', async ({ page }) => {
  await page.goto('/k/read/the-lighthouse');
  const list = page.getByTestId('read_list');
  const opening = list.getByText('The storm has taken the radio and the last boat.');
  await list.waitFor();
  await expect(opening).toBeInViewport();
  // The browser reports a computed colour, so it is compared in its rgb form.
  await expect(list.getByText('Isla', { exact: true }).first()).toHaveCSS(
    'color',
    'rgb(245, 205, 114)',
  );

  await page.getByTestId('read_header_menu').click();
  await page.getByTestId('read_menu_item_share').click();
  await expect(page.getByText(/Read The Last Lighthouse on Mirelo/)).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();

  const play = page.getByRole('button', { name: 'Play video' });
  // The list draws its rows as they come near, so the button may not exist until the wheel has
  // turned far enough.
  await scrollUntil(list, play);
  await play.click();
  await expect(page.getByRole('dialog', { name: 'Video' })).toBeVisible();
  // Going back closes the video alone; the novel stays open beneath it and is read on from there.
  await page.goBack();
  await expect(page.getByRole('dialog', { name: 'Video' })).toHaveCount(0);

  const start = page.getByRole('button', { name: 'Climb the tower yourself' });
  await scrollUntil(list, start);
  await expect(page.getByText('Location : Kochi')).toBeVisible();
  await start.click();
  await expect(page).toHaveURL(/chat\/the-last-lighthouse/);
  await page.getByTestId('chat_header_back').click();

  await page.getByRole('button', { name: 'Scroll to latest messages' }).click();
  // The same locator as at the start: it finds the opening line once the list has returned to it.
  await expect(opening).toBeInViewport();
  await page.getByTestId('read_header_back').click();
  await expect(page.getByTestId('home_tab_trending')).toBeVisible();
});

test('a bare novel ends in its own chat, whatever its link says', async ({ page }) => {
  const novel = { id: 1, name: 'The Moon Rabbit', slug: 'the-moon-rabbit' };
  await malformAnswers(page, /\/novel\//, (real) => ({ ...real, novel }));
  // The link names another bot and a creator. Neither may win: the button below carries the
  // novel's own name and opens the chat of its own slug.
  await page.goto('/k/read/the-moon-rabbit?bot_link=app://mirelo/chat/lord-vesper&creator=x');
  const start = page.getByRole('button', { name: 'Chat with The Moon Rabbit' });
  await scrollUntil(page.getByTestId('read_list'), start);
  await expect(page.getByTestId('read_footer')).toContainText('🎉 Story Complete');
  await expect(page.getByTestId('read_footer')).not.toContainText(/Views|Creator/);
  await start.click();
  await expect(page).toHaveURL(/chat\/the-moon-rabbit/);
});
