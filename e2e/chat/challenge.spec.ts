/*
 * Plays scored chats through the page and checks how they end: won, lost at the lowest score, out
 * of messages, or given up. playChat puts earlier turns into the backend before the chat is
 * opened, so a test types at most the one line that decides it. expectScore then reads the number
 * and the colour of its bar together.
 */
import type { Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import { expect, signedInTest as test } from '../fixtures';
import { expectMainTabs } from '../signIn';
import { chooseFromMenu, openChat, sendLine } from './chatPage';

const FENNICK = 'fennick-riddle-fox';
const GREEN = 'rgb(6, 194, 112)';
const RED = 'rgb(229, 39, 43)';

async function expectScore(page: Page, score: number, color: string): Promise<void> {
  await expect(page.getByTestId('points_score')).toHaveText(String(score));
  await expect(page.getByTestId('points_fill')).toHaveCSS('background-color', color);
}

test('a challenge is won, and played again', async ({ page, backend, user }) => {
  // Two right answers at 10 points each open the page at 20, and "shadow" brings the 30 that wins.
  playChat(backend.deps, user, FENNICK, ['footsteps', 'echo']);
  await openChat(page, FENNICK);
  await expectScore(page, 20, GREEN);
  await sendLine(page, 'shadow');

  const dialog = page.getByTestId('challenge_win');
  await expect(dialog).toContainText('30 reached. You won the challenge!');
  // The second click may meet a dialog that is already closing. The replay must still stand at 0
  // with the dialog gone.
  await dialog.getByRole('button', { name: 'Play Again' }).dblclick();
  await expect(dialog).toBeHidden();
  await expectScore(page, 0, GREEN);
});

test('a loss at the minimum leaves its footer, and a replay is green', async ({
  page,
  backend,
  user,
}) => {
  // Three misses at -5 each give -15.
  playChat(backend.deps, user, FENNICK, ['potato', 'potato', 'potato']);
  await openChat(page, FENNICK);
  await expect(page.getByTestId('challenge_fail')).toContainText('You scored -15/30 Points.');
  await page.goBack();
  await expect(page.getByTestId('challenge_ended_footer')).toBeVisible();
  await expectScore(page, -15, RED);
  await chooseFromMenu(page, 'clear_chat');
  await page.getByTestId('confirm_yes').click();
  await expectScore(page, 0, GREEN);
});

test('the last message loses a challenge', async ({ page, backend, user }) => {
  // Nine lines are spent beforehand, so the one sent below is the tenth and leaves 0.
  playChat(backend.deps, user, 'professor-hoot', Array(9).fill('potato'));
  await openChat(page, 'professor-hoot');
  await sendLine(page, 'potato');
  await expect(page.getByTestId('challenge_fail')).toContainText('0 messages left.');
});

test('after giving up, only the buttons close the dialog', async ({ page }) => {
  await openChat(page, 'chef-ishaan');
  // The strip takes the pill's place once the opening's first line has shown.
  await expect(page.getByTestId('points_strip')).toBeVisible();
  await chooseFromMenu(page, 'give_up');
  await page.getByRole('button', { name: 'Yes, Give Up' }).click();

  const dialog = page.getByTestId('challenge_fail');
  await expect(dialog).toContainText('12 messages left.');
  // Escape and a long press near the top edge must both leave the dialog open, or Go Home could
  // not be found in it.
  await page.keyboard.press('Escape');
  await page.mouse.click(195, 40, { delay: 350 });
  await dialog.getByRole('button', { name: 'Go Home' }).click();
  await expectMainTabs(page);
});
