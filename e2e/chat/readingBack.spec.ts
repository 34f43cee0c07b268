/*
 * Checks that a reader who has scrolled up in a chat keeps their place while messages,
 * suggestions, pictures or a new window size change the list around them. Most tests bring the
 * list to a known offset, start recording the position of one row frame by frame, cause the
 * change, and then require that the row hardly moved in the whole recording. Recording has to
 * begin after the last deliberate scroll, which would otherwise count as a jump. Offsets are
 * measured from the newest end of the list, where they are 0, and grow on the way up.
 */
import type { Locator, Page } from '@playwright/test';
import { fillChat, playChat } from '../../backend/chat/seeding';
import type { Backend } from '../../backend/createBackend';
import { holdAndMove } from '../../bench/measure/finger';
import { expect, signedInTest as test } from '../fixtures';
import { holdAnswers } from '../restFaults';
import {
  holdBackLines,
  isTurnInView,
  openChat,
  openChatWith,
  sendLine,
  watchFrames,
  withoutFirstSuggestions,
} from './chatPage';

const STORY = 'the-last-lighthouse';
const ROWS = 130;

const buttonOf = (page: Page) => page.getByRole('button', { name: 'Scroll to latest messages' });
/**
 * The list scrolls from its newest end, so scrollTop is 0 there and negative above: -900 gives
 * 900. Subtracting from 0 instead of negating avoids -0, which toBe(0) would refuse.
 */
const offsetOf = (list: Locator) => list.evaluate((box) => Math.round(0 - box.scrollTop));
const heightOf = (list: Locator) => list.evaluate((box) => box.scrollHeight);
/** Line 0 is the oldest. */
const lineAt = (page: Page, line: number) => page.getByText(`Line ${line}.`, { exact: true });

// Suggestions that came by themselves would change the height of the list and blur what a test
// causes on purpose.
test.beforeEach(({ backend }) => withoutFirstSuggestions(backend));

async function openFarUp(page: Page): Promise<Locator> {
  const lines = Array.from({ length: ROWS }, (_, index) => ({
    content: `Line ${index}.${'\n'.repeat(4)}`,
  }));
  const list = await openChatWith(page, STORY, lines, { has_more: false });
  await expect(lineAt(page, ROWS - 1)).toBeInViewport();
  await list.hover();
  await expect(async () => {
    await page.mouse.wheel(0, -(await heightOf(list)));
    await expect(lineAt(page, 0)).toBeInViewport({ timeout: 20 });
  }).toPass({ intervals: [20] });
  return list;
}

/** Shows a line in the middle, and moves the list a little as its reader. */
async function read(page: Page, list: Locator, line: number): Promise<void> {
  await expect(async () => {
    const [rowsHeight, height] = [await heightOf(list), ROWS];
    await list.evaluate((box, top) => box.scrollTo(0, top), (-rowsHeight * (ROWS - line)) / height);
    await lineAt(page, line).evaluate((text) => text.scrollIntoView({ block: 'center' }));
  }).toPass({ intervals: [50] });
  const before = await offsetOf(list);
  await list.hover();
  // A wheel turn reaches the list as a reader's own scrolling, which the scripted jumps above do
  // not. Twenty pixels up must add exactly 20 to the offset, so this also proves that the list has
  // settled.
  await page.mouse.wheel(0, -20);
  await expect.poll(() => offsetOf(list)).toBe(before + 20);
}

type Frames = Awaited<ReturnType<typeof watchFrames>>;

async function expectStill(page: Page, frames: Frames): Promise<void> {
  // Longer than anything glides.
  await page.waitForTimeout(400);
  // Compares the extremes of all recorded frames, not just first and last, so a jump that is
  // corrected at once still fails. Tops of 300 and 301 pass, 300 and 302 do not.
  const tops = (await frames()).map(({ top }) => top);
  expect(Math.max(...tops) - Math.min(...tops)).toBeLessThan(1.1);
}

/**
 * Pushes one bot message to the page as if the server had answered. The text doubles as the
 * message id, so a test should use each text once. The content repeats it with an exclamation
 * mark, which is what tests search for.
 */
function say({ deps }: Backend, text: string, slug = STORY): void {
  const messages = [{ message_id: text, sender_type: 'bot', content: `${text}! `.repeat(40) }];
  const data = { slug, messages, n_messages: 1 };
  deps.realtime.emitToAll('chat:response', { success: true, data });
}

for (const { place, line, isCut } of [
  { place: '100 rows back', line: ROWS - 100, isCut: false },
  { place: '31 rows back', line: ROWS - 31, isCut: false },
  { place: 'back among the newest rows, where the list is cut', line: ROWS - 8, isCut: true },
]) {
  test(`nothing that arrives moves a reader ${place}`, async ({ page, backend }) => {
    const list = await openFarUp(page);
    await read(page, list, line);
    const heightBefore = await heightOf(list);
    const frames = await watchFrames(list, lineAt(page, line));

    const arrivals = ['One', 'Two', 'Three'].map((text) => async () => say(backend, text));
    for (const arrive of [...arrivals, () => sendLine(page, 'Mine')]) {
      const height = await heightOf(list);
      await arrive();
      // Waits for any change, not for growth, because a cut can make the list shorter. It also
      // keeps the arrivals apart, so that each one is laid out before the next.
      await expect.poll(() => heightOf(list)).not.toBe(height);
    }
    await expectStill(page, frames);
    expect((await heightOf(list)) < heightBefore).toBe(isCut);
  });
}

test('nor does a turn whose suggestions come with its answer', async ({ page, backend, user }) => {
  fillChat(backend.deps, user, 'captain-rook', 20);
  await openChat(page, 'captain-rook');
  const list = page.getByTestId('message_list');
  await list.hover();
  await page.mouse.wheel(0, -900);
  await expect.poll(() => offsetOf(list)).toBe(900);
  const read = page.getByTestId(/^message_bubble_/).filter({ visible: true });
  const frames = await watchFrames(list, read.nth(8));
  const choice = page.getByRole('button', { name: /^Send suggestion/ }).first();
  // The second line takes away the choices that the first one's answer brought.
  for (const line of ['Mine', 'Mine, too']) {
    await sendLine(page, line);
    // Seeing the choices gone first matters in the second round, when those of the first answer
    // would satisfy the next check too early.
    await expect(choice).not.toBeAttached();
    await expect(choice).toBeAttached();
  }
  await expectStill(page, frames);
});

for (const slug of [STORY, 'captain-rook']) {
  test(`an answer to ${slug} leaves a finger alone that is on its way up, and is shown to who is back`, async ({
    page,
    backend,
    user,
  }) => {
    playChat(backend.deps, user, slug, 5);
    await openChat(page, slug);
    const letLinesGo = await holdBackLines(page);
    const list = page.getByTestId('message_list');
    // The newest bubble has the number 0, so this one exists only while the reader's own line is
    // the last. Once an answer arrives the locator finds nothing, which is how the test notices
    // it.
    const answered = page.getByTestId('message_bubble_user_0');
    const say = async (line: string) => {
      await sendLine(page, line);
      await expect(answered).toBeInViewport();
      await isTurnInView(page);
    };

    await say('Mine');
    // The finger stays on the screen until lift() is called. The answer is let through in between,
    // so the recording covers both its arrival and the release.
    const lift = await holdAndMove(list, { from: { x: 0.5, y: 0.2 }, yDistance: 350 });
    await expect.poll(() => offsetOf(list)).toBeGreaterThan(300);
    const rows = page.getByTestId(/^message_bubble|^story_turn/);
    const frames = await watchFrames(list, rows.nth((await rows.count()) - 4));
    await letLinesGo();
    await expect(answered).toHaveCount(0);
    await isTurnInView(page);
    await lift();
    await expectStill(page, frames);

    await list.hover();
    // Far more than the distance left, so the list stops at its newest end.
    await page.mouse.wheel(0, 5000);
    await expect.poll(() => offsetOf(list)).toBe(0);
    await say('Mine, too');
    await list.hover();
    await page.mouse.wheel(0, -350);
    await expect.poll(() => offsetOf(list)).toBeGreaterThan(300);
    await isTurnInView(page);
    await page.mouse.wheel(0, 5000);
    await expect.poll(() => offsetOf(list)).toBe(0);
    await isTurnInView(page);
    // The reader went up and came back before this answer, so it must now be followed, and the
    // last row has to be in view.
    await letLinesGo();
    await expect(answered).toHaveCount(0);
    await isTurnInView(page);
    await expect(rows.last()).toBeInViewport();
  });
}

for (const { look, slug, isCrowded } of [
  { look: 'a story', slug: STORY, isCrowded: false },
  { look: 'a role-play', slug: 'captain-rook', isCrowded: true },
  { look: 'a challenge', slug: 'professor-hoot', isCrowded: true },
]) {
  test(`a reader just above the choices of ${look} stays there when these go and others come`, async ({
    page,
    backend,
    user,
  }) => {
    playChat(backend.deps, user, slug, 5);
    await openChat(page, slug);
    const list = page.getByTestId('message_list');
    const choices = page.getByRole('button', { name: /^(Story|Send) suggestion/ });
    const offer = (...bodies: string[]) => {
      const data = { slug, suggestions: bodies.map((body) => ({ title: '', body })) };
      backend.deps.realtime.emitToAll('chat:replyGenerationResponse', { success: true, data });
    };
    // An event sent before the page listens is lost, so the offer is repeated until its three
    // choices appear.
    await expect(async () => {
      offer('North', 'South', 'West');
      await expect(choices).toHaveCount(3, { timeout: 1000 });
    }).toPass();
    // The rows glide into place as choices come.
    await isTurnInView(page);
    const newest = page.getByTestId(/^message_bubble|^story_turn/).last();
    await list.hover();
    await page.mouse.wheel(0, -130);
    await expect.poll(() => offsetOf(list)).toBe(130);
    const frames = await watchFrames(list, newest);
    for (const text of ['One', 'Two']) {
      say(backend, text, slug);
      await expect(page.getByText(`${text}!`)).toBeAttached();
      await expect(choices).toHaveCount(0);
      // In the story the choices only go. In the other two looks a single new one replaces them,
      // so the space under the reader changes twice per message.
      if (isCrowded) offer(text);
      await expect(choices).toHaveCount(isCrowded ? 1 : 0);
      // Longer than a drag counts after its end.
      await page.waitForTimeout(1500);
    }
    await expectStill(page, frames);

    // No room is left over for whoever comes back.
    await page.mouse.wheel(0, 1000);
    const belowRows = () =>
      list.evaluate((box) => {
        // Measures the gap between the lower edge of the list and that of its last row. If the
        // selector finds no row, the missing edge counts as 0 and the gap comes out far too large
        // to pass.
        const end = box.querySelector(':scope > * > * > :last-child')?.getBoundingClientRect();
        return box.getBoundingClientRect().bottom - (end?.bottom ?? 0);
      });
    await expect.poll(belowRows).toBeCloseTo(0, 0);
  });
}

test('a device that is turned there and back shows the same lines', async ({ page }) => {
  const lines = Array.from({ length: 40 }, (_, line) => ({
    content: `Line ${line}. ${'It is a long way to the lighthouse. '.repeat(2 + (line % 7))}`,
  }));
  const list = await openChatWith(page, STORY, lines);
  await list.hover();
  await page.mouse.wheel(0, -1500);
  await expect.poll(() => offsetOf(list)).toBe(1500);
  const rows = page.getByTestId(/^message_bubble/);
  const tops = () => rows.evaluateAll((all) => all.map((row) => row.getBoundingClientRect().top));
  const topsBefore = await tops();

  await page.setViewportSize({ width: 844, height: 390 });
  // Makes sure that the list has reacted to the wide window before it is turned back. Otherwise
  // both changes might merge and nothing would be tested.
  await expect.poll(() => offsetOf(list)).not.toBe(1500);
  await page.setViewportSize({ width: 390, height: 844 });
  await expect.poll(tops).toEqual(topsBefore);
});

test('a tall picture that loads before a reader’s eyes moves no row', async ({ page, baseURL }) => {
  const url = '/media/pictures/clock-tower.webp';
  // The request is held from before the chat opens, so the list is first laid out without the
  // picture's data.
  const sendPicture = await holdAnswers(page, url);
  const lines = Array.from({ length: 20 }, (_, index) => ({ content: `Line ${index}.` }));
  const picture = { assets: [{ type: 'image', url: `${baseURL}${url}` }] };
  const list = await openChatWith(page, STORY, [{ content: 'First' }, picture, ...lines]);
  await list.hover();
  const frame = page.getByTestId('chat_image');
  // Rows that are not drawn yet end the way up early.
  await expect(async () => {
    await page.mouse.wheel(0, -5000);
    await expect(frame).toBeInViewport({ ratio: 1, timeout: 500 });
  }).toPass();

  const frames = await watchFrames(list, lineAt(page, 0));
  sendPicture();
  const heightNow = () =>
    frame.locator('img').evaluate((img: HTMLImageElement) => img.naturalHeight);
  // The natural height is 0 until the picture has loaded. Without this wait the recording could
  // end before the picture arrived.
  await expect.poll(heightNow).toBeGreaterThan(0);
  await expectStill(page, frames);
});

test('the way back from far up crosses no empty screen', async ({ page }) => {
  const list = await openFarUp(page);
  const devTools = await page.context().newCDPSession(page);
  // Runs the page's scripts at a quarter of their speed, so that rows drawn too late on the way
  // down show up as frames with few bubbles.
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await list.hover();
  await page.mouse.wheel(0, 20);
  // The newest row must not exist at the start, or the way back would not have to draw it.
  await expect(lineAt(page, ROWS - 1)).not.toBeAttached();
  const frames = await watchFrames(list, lineAt(page, 0));
  await buttonOf(page).click();
  await expect.poll(() => offsetOf(list)).toBe(0);
  expect(Math.min(...(await frames()).map(({ bubbles }) => bubbles))).toBeGreaterThan(2);
});
