/*
 * Walks from home to the chats and reloads, then reads from the backend's database which screens
 * the client has reported for this user.
 */
import { receivedClientEvents } from '../backend/realtime/clientEvents';
import { expect, signedInTest as test } from './fixtures';

test('the screens that a user sees are reported, also those from before a reload', async ({
  page,
  backend,
  user,
}) => {
  await page.goto('/');
  const chats = page.getByRole('tab', { name: 'Chats' });
  await chats.click();
  await expect(page).toHaveURL('/chats');
  // A screen counts as seen when the page has come to rest.
  await page.waitForTimeout(3000);
  await page.reload();
  await expect(chats).toHaveAttribute('aria-selected', 'true');

  const screensSeen = () =>
    receivedClientEvents(backend.deps.database, user.userId)
      .filter((event) => event.event_name === 'screen.viewed')
      .map((event) => event.properties.screen_name);
  // The reload shows the chats again, so they are expected twice, and the order counts.
  await expect.poll(screensSeen, { timeout: 40_000 }).toEqual(['home', 'chats', 'chats']);
});
