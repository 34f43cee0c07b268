/*
 * Breaks one part of the traffic at a time and checks that the chat says so and recovers. REST
 * answers are replaced or failed by route, and suggestions are refused inside the socket. Each
 * test first sees the fault on the page, then lifts it and looks for the normal state, so a fault
 * has to be in place before the step that meets it.
 */
import type { Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import { expect, signedInTest as test } from '../fixtures';
import { failAnswers } from '../restFaults';
import { chooseFromMenu, fieldOf, openChat, sendLine } from './chatPage';

const MEERA = 'meera-stargazer';
const listOf = (page: Page) => page.getByTestId('message_list');
const panelOf = (page: Page) => page.getByTestId('smart_reply_panel');

// One body is no JSON, one is JSON without an object, and one has the right key with no list. All
// three arrive with status 200, so the status alone does not give them away.
for (const body of ['<h1>Welcome to our hotel</h1>', 'null', '{"messages":null}']) {
  test(`a history that comes as ${body} has failed to load, and comes by itself`, async ({
    page,
    backend,
    user,
  }) => {
    playChat(backend.deps, user, MEERA, 2);
    let isReadable = false;
    // The flag is read at every request, so turning it later changes the answers without a new
    // route.
    await page.route(/\/conversation\//, (route) =>
      isReadable ? route.fallback() : route.fulfill({ body }),
    );
    await page.goto(`/k/chat/${MEERA}`);
    await expect(page.getByRole('heading', { name: 'Something went wrong' })).toBeVisible({
      timeout: 20_000,
    });
    await expect(fieldOf(page)).toHaveCount(0);
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByRole('progressbar').first()).toBeVisible();
    // Turned after the click on "Try again", with no further click: the page has to ask again of
    // its own accord within the 6 s below.
    isReadable = true;
    await expect(listOf(page).getByTestId(/^message_bubble_user/)).toHaveCount(2, {
      timeout: 6000,
    });
  });
}

test('a chat that could not be cleared is there again, with what was just said', async ({
  page,
  backend,
  user,
}) => {
  playChat(backend.deps, user, MEERA, 2);
  await openChat(page, MEERA);
  const lines = listOf(page).getByTestId(/^message_bubble_user/);
  await expect(lines).toHaveCount(2);
  await sendLine(page, 'A line of my own');
  // Set after the line was written, so that the clearing fails while this line may still be on its
  // way.
  const mend = await failAnswers(page, /\/clear\//, 'network');
  await chooseFromMenu(page, 'clear_chat');
  await page.getByTestId('confirm_yes').click();
  await expect(page.getByText('Failed to clear chat')).toBeVisible();
  await expect(lines).toHaveCount(3);
  // Two seeded lines and the new one. Three read marks show that the new line was also delivered,
  // not merely put back on the screen.
  await expect(page.getByTestId('ticks_read')).toHaveCount(3);

  await mend();
  await chooseFromMenu(page, 'clear_chat');
  await page.getByTestId('confirm_yes').click();
  await expect(page.getByText('Chat cleared successfully')).toBeVisible();
  await expect(lines).toHaveCount(0);
});

test.describe('a chat that begins with picks', () => {
  /** Refuses suggestions until the returned function is called. */
  async function refuseSuggestions(page: Page): Promise<() => void> {
    let refuses = true;
    await page.routeWebSocket(/socket\.io/, (socket) => {
      const server = socket.connectToServer();
      // With a handler here frames are no longer passed on by themselves, so those that are not
      // refused must be sent to the page as they are. Frames from the page still reach the server
      // unaided.
      server.onMessage((frame) => {
        const isReply = refuses && String(frame).includes('chat:replyGenerationResponse');
        socket.send(isReply ? '42["chat:replyGenerationResponse",{"success":false}]' : frame);
      });
    });
    return () => {
      refuses = false;
    };
  }

  test('takes typed lines while there is nothing to pick, and offers to try again', async ({
    page,
  }) => {
    const mend = await refuseSuggestions(page);
    await openChat(page, 'kabir-after-rain');
    // With suggestions at hand this chat would lock the field; without any, a locked field would
    // leave the user nothing to do.
    await expect(fieldOf(page)).toBeEditable();
    await expect(page.getByTestId('chat_voice_record')).toBeEnabled();
    await sendLine(page, 'Hello');
    await expect(listOf(page).getByText('Hello', { exact: true })).toBeVisible();
    await expect(page.getByTestId('ticks_read')).toHaveCount(1);

    const tryAgain = panelOf(page).getByRole('button', { name: 'Try again' });
    await expect(tryAgain).toBeVisible();
    mend();
    await tryAgain.click();
    await expect(page.getByTestId('suggestion_chip_0')).toBeVisible();
    // Now that there is something to pick, the rule of the opening picks applies again.
    await expect(fieldOf(page)).not.toBeEditable();
  });
});
