/*
 * Checks when a chat scrolls by itself and when it leaves the reader alone: on opening, after a
 * line of their own, and when the bot goes on while they are further up. Messages are pushed
 * through the backend's realtime channel, so tests that push only once wait for the page's
 * connection first. Some tests install a fake clock before the page loads and run it forward, so
 * that scrolling on a timer gets its chance before they look.
 */
import type { Page } from '@playwright/test';
import { fillChat, playChat } from '../../backend/chat/seeding';
import type { Backend } from '../../backend/createBackend';
import { drag } from '../../bench/measure/finger';
import { expect, signedInTest as test } from '../fixtures';
import { fieldOf, openChat, sendLine, withoutFirstSuggestions } from './chatPage';

const STORY = 'noor-map-of-dunes';
const PAGE = 'The dunes go on, and so do you.\n\n'.repeat(30);

const listOf = (page: Page) => page.getByTestId('message_list');
const buttonOf = (page: Page) => page.getByRole('button', { name: 'Scroll to latest messages' });
const offsetOf = (page: Page) => listOf(page).evaluate((list) => Math.round(0 - list.scrollTop));

/** How far below the list's upper edge a text begins. */
async function depthOf(page: Page, text: string): Promise<number> {
  // The result is negative for a text that begins above the list's edge, and NaN if either box is
  // missing. NaN fails a comparison, so a polling check simply tries again.
  const line = await page.getByText(text).first().boundingBox();
  const list = await listOf(page).boundingBox();
  return line && list ? Math.round(line.y - list.y) : Number.NaN;
}

async function frameOf(page: Page, pattern: RegExp): Promise<void> {
  // Catches the next socket to open, so this has to be called before the page connects. Listening
  // later would wait for a socket that never comes.
  const socket = await page.waitForEvent('websocket');
  await socket.waitForEvent('framereceived', ({ payload }) => pattern.test(`${payload}`));
}

/**
 * Both waits start together because the socket opens while the chat loads. A message pushed before
 * the connection stands would not reach the page.
 */
async function openConnected(page: Page, slug: string): Promise<void> {
  await Promise.all([frameOf(page, /^40/), openChat(page, slug)]);
}

/** A turn of the story that is taller than the screen. */
function tell({ deps }: Backend, title: string): void {
  const message = {
    message_id: title,
    sender_type: 'bot',
    modality: 'markdown',
    content: `${title}\n\n${PAGE}`,
  };
  const data = { slug: STORY, messages: [message], n_messages: 1 };
  deps.realtime.emitToAll('chat:response', { success: true, data });
}

test('a long opening shows from its first line, and the button leads to the end', async ({
  page,
}) => {
  await page.clock.install();
  // On a slow line the suggestions overtake the page, and must not pull the list to its end.
  const suggested = frameOf(page, /chat:replyGenerationResponse/);
  // Fetches the real page at once but hands it over only after the suggestions have been received,
  // which fixes the order of the race.
  await page.route(/\/conversation\//, async (route) => {
    const response = await route.fetch();
    await suggested;
    await route.fulfill({ response });
  });
  await page.goto('/k/chat/zoya-case-no-9');
  const firstSight = await page.waitForFunction(() => {
    const list = document.querySelector('[data-testid=message_list]');
    if (!list || getComputedStyle(list).opacity === '0') return null;
    // Gives the pixels hidden above the screen. With a height of 2000, a window of 700 and
    // scrollTop at -1300 that is 0, the very top. A list that is still transparent does not count
    // as seen, so the first visible state is the one measured.
    return { aboveScreen: list.scrollHeight - list.clientHeight + list.scrollTop };
  });
  expect((await firstSight.jsonValue())?.aboveScreen).toBeLessThan(2);

  await page.clock.runFor(3000);
  await expect(page.getByRole('heading', { name: 'Case No. 9' })).toBeInViewport();
  await buttonOf(page).click();
  await expect.poll(() => offsetOf(page)).toBe(0);
  await expect(buttonOf(page)).toHaveCount(0);
});

test('a sent line brings a challenge down from anywhere', async ({ page, backend, user }) => {
  playChat(backend.deps, user, 'professor-hoot', Array(6).fill('Give me a hint'));
  await openChat(page, 'professor-hoot');
  await listOf(page).hover();
  await page.mouse.wheel(0, -600);
  await expect(buttonOf(page)).toBeVisible();

  await sendLine(page, 'Is it cheese?');
  await expect(page.getByText('Is it cheese?')).toBeInViewport();
  await expect(buttonOf(page)).toHaveCount(0);
});

const WAYS_UP: Record<string, (page: Page) => Promise<void>> = {
  finger: (page) => drag(listOf(page), { from: { x: 0.5, y: 0.2 }, yDistance: 400 }),
  async wheel(page) {
    await listOf(page).hover();
    await page.mouse.wheel(0, -400);
  },
  // Clicking near the left edge directs the keyboard to the list before PageUp is pressed.
  async keys(page) {
    await listOf(page).click({ position: { x: 4, y: 200 } });
    await page.keyboard.press('PageUp');
  },
  // Moving the focus backwards from the field makes the browser scroll each focused control into
  // view. How many steps that takes depends on the rows, so it goes on until the offset passes
  // 300.
  async tab(page) {
    await fieldOf(page).focus();
    await expect(async () => {
      await page.keyboard.press('Shift+Tab');
      expect(await offsetOf(page)).toBeGreaterThan(300);
    }).toPass({ intervals: [50] });
  },
};

for (const [way, scrollUp] of Object.entries(WAYS_UP)) {
  test(`a story leaves a reader where they scrolled by ${way}, and is read on from a turn’s top`, async ({
    page,
    backend,
    user,
  }) => {
    fillChat(backend.deps, user, STORY, 18);
    withoutFirstSuggestions(backend);
    await page.clock.install();
    await openConnected(page, STORY);
    await scrollUp(page);
    await expect(buttonOf(page)).toBeVisible();

    tell(backend, 'First page');
    await expect(page.getByText('First page')).toBeAttached();
    // Longer than a turn is ever followed.
    await page.clock.runFor(2000);
    await expect(page.getByText('First page')).not.toBeInViewport();

    await buttonOf(page).click();
    await expect.poll(() => offsetOf(page)).toBe(0);
    await expect(buttonOf(page)).toHaveCount(0);
    tell(backend, 'Second page');
    // Back at the end, the reader is taken along again, but only to the start of the new turn: its
    // first line must lie within 60 pixels of the list's upper edge.
    await expect.poll(async () => Math.abs(await depthOf(page, 'Second page'))).toBeLessThan(60);
  });
}
