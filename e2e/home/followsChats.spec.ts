/*
 * Checks that home takes over what happens in a chat without fetching its first pages anew. Both
 * tests seed chats through the backend, open home and only then hold the answers for those pages,
 * so what changes afterwards comes from the app itself. One wins a challenge and looks at its card
 * and at the order of the chats, the other deletes a chat from the row.
 */
import { playChat } from '../../backend/chat/seeding';
import { chooseFromMenu, sendLine } from '../chat/chatPage';
import { expect, signedInTest as test } from '../fixtures';
import { holdAnswers } from '../restFaults';
import { feedOf, openHome, topTab } from './homePage';

const FENNICK = 'fennick-riddle-fox';
/** Once these are held, a change can only be the app's own edit. */
const FIRST_PAGES = /home\/\?(tab=(trending|challenges)&page=1|$)/;

test('a won challenge changes its card and leads the chats', async ({ page, backend, user }) => {
  // An hour back, so that Nani Tara leads at first and the change of order can be seen.
  playChat(backend.deps, user, FENNICK, ['footsteps', 'echo'], new Date(Date.now() - 3_600_000));
  playChat(backend.deps, user, 'nani-tara', 1);
  await openHome(page);
  const firstChat = page.getByTestId(/^continue_chat_/).first();
  await expect(firstChat).toContainText('Nani Tara');

  await topTab(page, 'challenges').click();
  const card = feedOf(page, 'challenges').getByRole('button', { name: /Fennick.*Points/ });
  await feedOf(page, 'challenges').evaluate((feed) => feed.scrollBy(0, 500));
  await expect(card).toContainText(/20 Points • \d+ Msg left.*CONTINUE/);
  await holdAnswers(page, FIRST_PAGES);

  await card.click();
  await sendLine(page, 'shadow');
  await page.getByTestId('challenge_win').getByRole('button', { name: 'Go Home' }).click();
  await expect(card).toContainText(/30 Points • \d+ Messages.*Play Again/);
  await expect(firstChat).toContainText('Fennick');
});

test('a deleted chat leaves the row', async ({ page, backend, user }) => {
  for (const slug of [FENNICK, 'nani-tara']) playChat(backend.deps, user, slug, 1);
  await openHome(page);
  await holdAnswers(page, FIRST_PAGES);
  const deleted = page.getByTestId('continue_chat_nani-tara');
  await deleted.click();
  await chooseFromMenu(page, 'delete_chat');
  await page.getByTestId('confirm_yes').click();
  // Awaited first, since a row that is missing altogether would also hold none of the deleted
  // chat.
  await expect(page.getByTestId(`continue_chat_${FENNICK}`)).toBeVisible();
  await expect(deleted).toHaveCount(0);
});
