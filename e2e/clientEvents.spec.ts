import { receivedClientEvents } from '../backend/realtime/clientEvents';
import { expect, test } from './fixtures';
import { createProfile, signIn } from './signIn';

test('the screens that a user sees are reported, also those from before a reload', async ({
  page,
  request,
  backend,
}) => {
  await createProfile(request);
  await page.goto('/');
  await signIn(page);
  const chats = page.getByRole('tab', { name: 'Chats' });
  await chats.click();
  await expect(page).toHaveURL('/chats');
  await page.reload();
  await expect(chats).toHaveAttribute('aria-selected', 'true');

  const { user_id } = backend.deps.database.prepare('SELECT user_id FROM users').get() as {
    user_id: number;
  };
  const screensSeen = () =>
    receivedClientEvents(backend.deps.database, user_id)
      .filter((event) => event.event_name === 'screen.viewed')
      .map((event) => event.properties.screen_name);
  await expect.poll(screensSeen, { timeout: 40_000 }).toEqual(['home', 'chats', 'chats']);
});
