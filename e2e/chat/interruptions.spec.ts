/*
 * Checks that a chat stays correct when something comes between a request and its answer: another
 * chat, a reopening, a hidden tab, the profile page or a clearing. Where the answer must come
 * late, holdFrames is called before the request, expectAnswering waits until the backend has taken
 * the request, and the release follows after the interruption. Releasing earlier would let the
 * answer arrive in the ordinary way and the test would show nothing.
 */
import type { Page } from '@playwright/test';
import { conversationWith } from '../../backend/chat/Conversation';
import { playChat } from '../../backend/chat/seeding';
import type { Backend } from '../../backend/createBackend';
import type { User } from '../../backend/users/users';
import { expect, signedInTest as test } from '../fixtures';
import { openInRunningApp } from '../openInRunningApp';
import { expectMainTabs } from '../signIn';
import { chooseFromMenu, openChat, sendLine } from './chatPage';

const STORY = 'tenzin-above-the-clouds';
const LIGHTHOUSE = 'the-last-lighthouse';
const MEERA = 'meera-stargazer';

const continueButton = (page: Page) => page.getByRole('button', { name: 'Continue', exact: true });
const cards = (page: Page) => page.getByRole('button', { name: /^(Story|Send) suggestion/ });

/** Keeps back all that the socket sends, until the returned function is called. */
function holdFrames({ deps }: Backend): () => void {
  // The tests count on the reset to 0 also freeing frames that are already waiting, and not only
  // those sent later.
  deps.realtime.setFaults({ answerDelayMs: 60_000 });
  return () => deps.realtime.setFaults({ answerDelayMs: 0 });
}

/** Waits until the backend has begun to answer the user's first request. */
async function expectAnswering({ deps }: Backend, user: User, slug: string): Promise<void> {
  // The id is looked up once, outside the poll, so the conversation must already exist when this
  // is called. Without one, 0 is asked for on each try.
  const chatId = conversationWith(deps, user, slug)?.chat.id ?? 0;
  await expect.poll(() => deps.chats.lastAnsweredTurn(chatId)?.input).toBeTruthy();
}

test('a story goes on under another chat, and has its button and cards again', async ({
  page,
  backend,
  user,
}) => {
  await openChat(page, STORY);
  await expect(cards(page)).toHaveCount(3);
  const release = holdFrames(backend);
  await continueButton(page).tap();
  await expectAnswering(backend, user, STORY);
  await openInRunningApp(page, `/k/chat/${MEERA}`);
  // Two chats can be in the page at once, one under the other, so only the header in view tells
  // which is open.
  const name = page.getByTestId('chat_header_bot_name').filter({ visible: true });
  await expect(name).toContainText('Meera');

  release();
  const answer = page.getByText('The wind leans on you');
  // The answer has to land in the list of the covered story, which comes first in the page. Being
  // attached is enough, as it lies under the other chat.
  await expect(page.getByTestId('message_list').first().filter({ has: answer })).toBeAttached();
  // A link that follows another too closely is taken for a double tap.
  await expect(async () => {
    await openInRunningApp(page, `/k/chat/${STORY}`);
    await expect(name).toHaveText('Above the Clouds', { timeout: 1000 });
  }).toPass();
  await expect(continueButton(page)).toBeVisible();
  await expect(cards(page)).toHaveCount(3);
  // Counted inside the lists, this finds both an answer that was lost on the way back and one that
  // was added twice.
  await expect(page.getByTestId('message_list').locator(answer)).toHaveCount(1);
});

test('a chat that is reopened before its answer shows it once, and the next one too', async ({
  page,
  backend,
  user,
}) => {
  await openChat(page, MEERA);
  const release = holdFrames(backend);
  await sendLine(page, '/frames');
  await page.getByTestId('chat_header_back').tap();
  await expectMainTabs(page);
  await expectAnswering(backend, user, MEERA);
  await openInRunningApp(page, `/k/chat/${MEERA}`);
  const parts = page.getByTestId('message_list').getByText(/ of five\./);
  // The socket's frames are still held here, so these five parts must come with the messages that
  // the reopened chat loads. After the release the same parts arrive by socket and must not be
  // added again, which the last count checks.
  await expect(parts).toHaveCount(5);

  release();
  await expect(page.getByText('All five are here')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Regenerate' })).toBeVisible();
  await sendLine(page, '/401');
  await expect(page.getByText('Your line came a second time')).toHaveCount(1);
  await expect(parts).toHaveCount(5);
});

test('a tab shows what was said in another when it is shown again, and before it answers', async ({
  page,
  backend,
  user,
}) => {
  await openChat(page, MEERA);
  const show = (state: 'hidden' | 'visible') =>
    page.evaluate((value) => {
      // An own property hides the read-only one of the prototype. It must be configurable, because
      // the second call defines it again with another value and would otherwise throw.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await show('hidden');
  playChat(backend.deps, user, MEERA, ['Said elsewhere']);
  await show('visible');
  await expect(page.getByText('Said elsewhere')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Regenerate' })).toHaveCount(1);

  // The tab stays visible this time, so no change of visibility can prompt a reload. The page has
  // to find the foreign line while it sends its own, and to place it before its own.
  playChat(backend.deps, user, MEERA, ['Also elsewhere']);
  await sendLine(page, 'Said here');
  await expect(page.getByText('Also elsewhere')).toBeAttached();
  const lines = page.getByTestId(/^message_bubble_user/);
  await expect(lines).toContainText(['Said elsewhere', 'Also elsewhere', 'Said here']);
});

test('an answer that came while its profile was open has its choices afterwards', async ({
  page,
  backend,
  user,
}) => {
  let offers = 0;
  // The listener is set before the chat is opened, since the event comes only when a socket is
  // created.
  page.on('websocket', (socket) =>
    socket.on('framereceived', ({ payload }) => {
      if (String(payload).includes('chat:replyGenerationResponse')) offers += 1;
    }),
  );
  await openChat(page, 'captain-rook');
  await expect(cards(page)).toHaveCount(3);
  const release = holdFrames(backend);
  await sendLine(page, 'Tell me more');
  await expectAnswering(backend, user, 'captain-rook');
  await page.getByTestId('chat_header_bot_name').tap();
  await expect(page).toHaveURL(/\/bot\//);
  // Opening the chat may already have raised the count. Taking it again here, with the frames
  // held, means that only an offer arriving after the release satisfies the poll, while the
  // profile still covers the chat.
  const offersBefore = offers;
  release();
  await expect.poll(() => offers).toBeGreaterThan(offersBefore);
  await page.goBack();
  await expect(cards(page)).toHaveCount(3);
});

test.describe('while a story is typing', () => {
  test.use({ pace: 2 });

  test('a replay ends with the opening, which can be continued', async ({
    page,
    backend,
    user,
  }) => {
    const frames: string[] = [];
    page.on('websocket', (socket) =>
      socket.on('framereceived', ({ payload }) => frames.push(String(payload))),
    );
    await openChat(page, LIGHTHOUSE);
    await continueButton(page).tap();
    await expectAnswering(backend, user, LIGHTHOUSE);
    await chooseFromMenu(page, 'clear_chat');
    await page.getByTestId('confirm_yes').click();
    await expect(page.getByText('Chat cleared successfully')).toBeVisible();
    // The quotes are part of the search: they keep a longer event name that begins alike from
    // matching.
    await expect.poll(() => frames.join()).toContain('"chat:response"');
    await expect(cards(page)).toHaveCount(3);
    await expect(continueButton(page)).toBeVisible();
    // Checked last, once the cards and the button are back, so that a leftover of the cleared
    // answer has had time to show up.
    await expect(page.getByText('The brass handle')).toHaveCount(0);
  });
});
