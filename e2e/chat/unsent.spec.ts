import type { Page } from '@playwright/test';
import { conversationWith } from '../../backend/chat/Conversation';
import type { Backend } from '../../backend/createBackend';
import type { User } from '../../backend/users/users';
import { expect, signedInTest as test } from '../fixtures';
import { fieldOf, openChat, sendLine } from './chatPage';

/** Her chat shows no ticks. */
const TARA = 'nani-tara';

const retry = (page: Page) => page.getByRole('button', { name: /^Retry sending message/ });

/** What the server has of the user's own lines, oldest first. */
function storedLines({ deps }: Backend, user: User, slug: string): (string | undefined)[] {
  const chat = conversationWith(deps, user, slug)?.chat;
  const messages = chat ? deps.chats.messages(chat.id, 100) : [];
  return messages
    .flatMap(({ sender, body }) => (sender === 'user' ? [body.content] : []))
    .reverse();
}

/** The next batch of lines is lost, though the connection seems to stand. Gives what has been lost. */
async function loseNextLines(page: Page): Promise<string[]> {
  const lost: string[] = [];
  await page.routeWebSocket(/socket\.io/, (socket) => {
    const server = socket.connectToServer();
    socket.onMessage((frame) => {
      const isDue = lost.length === 0 && String(frame).includes('chat:message');
      if (isDue) lost.push(String(frame));
      else server.send(frame);
    });
  });
  return lost;
}

test('a line that was lost says so and is sent again by one tap', async ({
  page,
  backend,
  user,
}) => {
  const lost = await loseNextLines(page);
  await openChat(page, TARA);
  await sendLine(page, 'Namaste, Nani');
  await expect.poll(() => lost).toHaveLength(1);
  backend.deps.realtime.dropConnections();
  await expect(retry(page)).toBeVisible({ timeout: 60_000 });
  await fieldOf(page).fill('Half a thought');
  await retry(page).dblclick();
  await expect(retry(page)).toHaveCount(0);
  await expect(page.getByText('Namaste, Nani', { exact: true })).toHaveCount(1);
  await expect.poll(() => storedLines(backend, user, TARA)).toEqual(['Namaste, Nani']);
  await expect(fieldOf(page)).toHaveValue('Half a thought');
});
