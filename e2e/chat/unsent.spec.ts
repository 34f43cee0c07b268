/*
 * Follows chat lines that did not reach the server: whether they can be sent again, outlast a
 * reload or a closed tab, arrive once and in order, and count for the streak. WebSocket routes in
 * the page cause the loss, and they are set before the app opens its socket, because a route does
 * not touch a socket that is already open. The result is read on both sides, from the bubbles on
 * the screen and from storedLines, which asks the backend.
 */
import type { Page } from '@playwright/test';
import { conversationWith } from '../../backend/chat/Conversation';
import { playChat } from '../../backend/chat/seeding';
import type { Backend } from '../../backend/createBackend';
import { setStreakHistory } from '../../backend/streaks/streakControls';
import type { User } from '../../backend/users/users';
import { expect, signedInTest as test } from '../fixtures';
import { openHome } from '../home/homePage';
import { expectMainTabs } from '../signIn';
import { typeInto } from '../typeInto';
import { fieldOf, openChat, sendLine } from './chatPage';

/** Her chat shows no ticks. */
const TARA = 'nani-tara';
const PIP = 'pip-garden-robot';
const LINES = ['On the train', 'No signal here', 'Talk later'];
/** On a busy machine, what the app waits for by itself takes long. */
const IN_TIME = { timeout: 60_000 };

const retry = (page: Page) => page.getByRole('button', { name: /^Retry sending message/ });
const ownLines = (page: Page) =>
  page.getByTestId('message_list').getByTestId(/^message_bubble_user/);

/** What the server has of the user's own lines, oldest first. */
function storedLines({ deps }: Backend, user: User, slug: string): (string | undefined)[] {
  // Without a conversation the result is an empty list and no error, so a test can poll before the
  // first line has arrived.
  const chat = conversationWith(deps, user, slug)?.chat;
  const messages = chat ? deps.chats.messages(chat.id, 100) : [];
  return messages
    .flatMap(({ sender, body }) => (sender === 'user' ? [body.content] : []))
    .reverse();
}

/** The next batch of lines is lost, though the connection seems to stand. Gives what has been lost. */
async function loseNextLines(page: Page): Promise<string[]> {
  const lost: string[] = [];
  // Once onMessage is set, Playwright no longer passes the page's frames on by itself, so each one
  // that is not lost has to be sent by hand. Frames from the server still reach the page.
  await page.routeWebSocket(/socket\.io/, (socket) => {
    const server = socket.connectToServer();
    socket.onMessage((frame) => {
      // Only the first frame with a chat message is kept back; later ones pass, so a retry can
      // succeed. The array is returned empty and filled afterwards, which is why callers poll it.
      const isDue = lost.length === 0 && String(frame).includes('chat:message');
      if (isDue) lost.push(String(frame));
      else server.send(frame);
    });
  });
  return lost;
}

test('a line that was lost says so after a reload, and is sent again by one tap', async ({
  page,
  backend,
  user,
}) => {
  const lost = await loseNextLines(page);
  await openChat(page, TARA);
  await sendLine(page, 'Namaste, Nani');
  await expect.poll(() => lost).toHaveLength(1);
  // The next page asks the history what has become of it, and the one after that knows.
  for (const _page of [1, 2]) {
    await page.reload();
    await expect(retry(page)).toBeVisible(IN_TIME);
  }

  await typeInto(fieldOf(page), 'Half a thought');
  // The second press of the double click must not send the line twice, and the draft in the field
  // must survive the retry.
  await retry(page).dblclick();
  await expect(retry(page)).toHaveCount(0);
  await expect(ownLines(page)).toHaveText([/Namaste, Nani/]);
  await expect.poll(() => storedLines(backend, user, TARA)).toEqual(['Namaste, Nani']);
  await expect(fieldOf(page)).toHaveValue('Half a thought');
});

test('lines that wait for the network outlast their tab, and go out once though their chat stays closed', async ({
  page,
  context,
  backend,
  user,
}) => {
  const first = await context.newPage();
  let isCut = false;
  await first.routeWebSocket(/socket\.io/, (socket) => {
    if (isCut) void socket.close();
    else socket.connectToServer();
  });
  await openChat(first, PIP);
  // The flag is read for each new socket, so it has to be set before the connections drop.
  // Otherwise a quick reconnect could still get through.
  isCut = true;
  backend.deps.realtime.dropConnections();
  for (const line of LINES) await sendLine(first, line);

  await page.goto('/');
  await expectMainTabs(page);
  // While the first tab lives, the lines are its own.
  await page.waitForTimeout(3000);
  expect(storedLines(backend, user, PIP)).toEqual([]);
  await first.close();
  await expect.poll(() => storedLines(backend, user, PIP), IN_TIME).toEqual(LINES);
  await openChat(page, PIP);
  await expect(ownLines(page)).toHaveText(LINES.map((line) => new RegExp(line)));
  // Opening the chat must not send the lines a second time.
  expect(storedLines(backend, user, PIP)).toEqual(LINES);
});

test('lines that never arrived earn no day of the streak', async ({ page, backend, user }) => {
  playChat(backend.deps, user, TARA, 1);
  setStreakHistory(backend.deps, user.userId, 'running', 4);
  const lost = await loseNextLines(page);
  await openHome(page);
  const streak = (days: number) =>
    page.getByRole('button', { name: `Open daily streaks, ${days} day streak` });
  const say = async () => {
    await page.getByTestId(`continue_chat_${TARA}`).click();
    for (const line of LINES) await sendLine(page, line);
  };
  await say();
  await expect.poll(() => lost).toHaveLength(1);
  await page.getByTestId('chat_header_back').click();
  await expect(streak(4)).toBeVisible();

  await say();
  // The seeded history may hold lines of the user too, so only the presence of these is checked,
  // not their order or number.
  await expect.poll(() => storedLines(backend, user, TARA)).toEqual(expect.arrayContaining(LINES));
  await page.getByTestId('chat_header_back').click();
  await expect(streak(5)).toBeVisible();
});
