/*
 * Checks that the list keeps the current turn in view without help from the user, in several kinds
 * of chat and at two screen heights. Each way of saying something is a function in WAYS_TO_SAY,
 * and the table of chats names them in the order they are played. Lines are held back after the
 * chat opens, so a test can look at the unanswered row first, then let the answer come and look
 * again. The later tests stop the page's clock or note every frame, to see what happens between
 * two states.
 */
import type { Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import { expect, signedInTest as test } from '../fixtures';
import { typeInto } from '../typeInto';
import { fieldOf, holdBackLines, isTurnInView, openChat, sendLine, watchFrames } from './chatPage';

/** The newest row, for as long as it has no answer. */
const newLineOf = (page: Page) => page.getByTestId('message_bubble_user_0');

/**
 * The label differs by kind of chat, so both wordings are accepted.
 */
const firstChoiceOf = (page: Page) =>
  page.getByRole('button', { name: /^(Story|Send) suggestion/ }).first();

/**
 * The keys are the words used in "says" in the table below; a new way needs an entry here first.
 */
const WAYS_TO_SAY = {
  line: (page: Page) => sendLine(page, 'Tell me more'),
  film: (page: Page) => sendLine(page, 'video'),
  // A click of Playwright's would scroll the list first.
  pick: (page: Page) => firstChoiceOf(page).dispatchEvent('click'),
  async lookUpAndPick(page: Page) {
    await lookUp(page);
    await firstChoiceOf(page).dispatchEvent('click');
  },
  async lookUpAndWrite(page: Page) {
    await lookUp(page);
    await sendLine(page, 'Tell me more');
  },
  async voice(page: Page) {
    await page.getByTestId('chat_voice_record').tap();
    // Waits for at least three seconds of recording. Any time from 0:03 to 0:59 will do, so a slow
    // machine that misses 0:03 still passes.
    await expect(page.getByRole('timer')).toHaveText(/^0:(0[3-9]|[1-5]\d)$/);
    await page.getByTestId('voice_send_button').tap();
  },
};

/** Goes back a little, to read something again. */
async function lookUp(page: Page): Promise<void> {
  const list = page.getByTestId('message_list');
  const top = () => list.evaluate((box) => box.scrollTop);
  // The choices have to be there before the position is measured, as their coming can change the
  // list.
  await expect(firstChoiceOf(page)).toBeAttached();
  const topBefore = await top();
  await list.hover();
  // The wheel asks for 170 px and the check below wants more than 150: from 1000 the list must get
  // under 850.
  await page.mouse.wheel(0, -170);
  // Who goes on has seen the list move.
  await expect.poll(top).toBeLessThan(topBefore - 150);
}

async function regenerate(page: Page): Promise<void> {
  const answer = page.getByTestId(/^message_bubble_bot|^story_turn/).last();
  // A handle stays with this very element. The locator would find the new answer as soon as that
  // became the last one.
  const replaced = await answer.elementHandle();
  await page.getByRole('button', { name: 'Regenerate' }).dispatchEvent('click');
  // An element that has been removed counts as hidden too.
  await replaced?.waitForElementState('hidden');
}

test.use({ permissions: ['notifications', 'microphone'] });

// "turns" are played beforehand, and "says" lists the ways to speak, parted by spaces. A way that
// is named twice is played twice.
for (const { look, slug, turns = 0, says, regenerates = false } of [
  { look: 'a story after its long opening', slug: 'zoya-case-no-9', says: 'line line line' },
  {
    look: 'a story',
    slug: 'the-last-lighthouse',
    turns: 1,
    says: 'pick lookUpAndPick lookUpAndWrite',
    regenerates: true,
  },
  { look: 'a companion', slug: 'pip-garden-robot', says: 'film line line voice' },
  {
    look: 'a role-play',
    slug: 'captain-rook',
    says: 'line line line pick lookUpAndPick lookUpAndWrite',
    regenerates: true,
  },
  { look: 'a challenge', slug: 'professor-hoot', says: 'line line line pick voice' },
]) {
  for (const height of [844, 500]) {
    test(`${look}, ${height} high, shows each turn to a user who never scrolls`, async ({
      page,
      backend,
      user,
    }) => {
      // Triples the time limit, as one test plays up to six turns.
      test.slow();
      if (turns > 0) playChat(backend.deps, user, slug, turns);
      await page.setViewportSize({ width: 390, height });
      await openChat(page, slug);
      // Comes after the chat is open, since it changes the timers of the loaded page and a new
      // page load would undo it.
      const letLinesGo = await holdBackLines(page);
      // Does nothing until an upload is waiting; every held upload then puts its own release here.
      let upload = () => {};
      await page.route(/upload-media-file/, async (route) => {
        await new Promise<void>((resolve) => {
          upload = resolve;
        });
        await route.continue();
      });

      for (const way of says.split(' ') as (keyof typeof WAYS_TO_SAY)[]) {
        await test.step(way, async () => {
          await WAYS_TO_SAY[way](page);
          // The line must show while it has no answer yet, and this is sure because it is still
          // held back.
          await expect(newLineOf(page)).toBeInViewport({ ratio: 0.9 });
          await letLinesGo();
          await expect(async () => {
            // The upload of a voice line may begin only after a try or two, so its release is
            // called again on every try. For other lines the call has no effect.
            upload();
            // Once an answer follows, the line is no longer the newest row and loses the index 0.
            await expect(newLineOf(page)).toHaveCount(0, { timeout: 500 });
          }).toPass();
          expect(await isTurnInView(page)).toBe(true);
        });
      }
      if (!regenerates) return;
      await regenerate(page);
      await expect(newLineOf(page)).toHaveCount(0);
      expect(await isTurnInView(page)).toBe(true);
    });
  }
}

test('an answer that comes as the last choices leave is shown with its own', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 500 });
  await page.clock.install();
  await openChat(page, 'professor-hoot');
  const choice = page.getByRole('button', { name: /^Story suggestion/ }).first();
  await expect(choice).toBeAttached();
  const letLinesGo = await holdBackLines(page);
  // The first turn runs at normal speed and brings the choices whose leaving is watched below.
  await sendLine(page, 'Tell me more');
  await expect(newLineOf(page)).toBeInViewport();
  await letLinesGo();
  await expect(choice).toBeAttached();
  expect(await isTurnInView(page)).toBe(true);

  // No frame follows the one in which the choices have gone, until the answer is there.
  await page.clock.pauseAt(Date.now() + 60_000);
  await typeInto(fieldOf(page), 'And more');
  // Dispatched straight to the button, because a real click waits for the button to hold still
  // over frames that the stopped clock does not give.
  await page.getByTestId('chat_send_button').dispatchEvent('click');
  // Goes on by about one frame at a time and stops as soon as the choices have left the page. The
  // line cannot go out meanwhile, as its pause has been turned into an event.
  while ((await choice.count()) > 0) await page.clock.runFor(16);
  await letLinesGo();
  await expect(choice).toBeAttached();
  await page.clock.resume();
  expect(await isTurnInView(page)).toBe(true);
  await expect(page.getByText('And more')).toBeInViewport({ ratio: 1 });
});

test('the rows take the room of the choices while these still fade', async ({
  page,
  backend,
  user,
}) => {
  playChat(backend.deps, user, 'professor-hoot', 4);
  await page.clock.install();
  await openChat(page, 'professor-hoot');
  const choice = page.getByRole('button', { name: /^Story suggestion/ }).first();
  await expect(choice).toBeInViewport();
  await typeInto(fieldOf(page), 'Is it cheese?');
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.getByTestId('chat_send_button').dispatchEvent('click');
  // Two frames: enough for the choices to begin to leave, and too few for them to be gone.
  await page.clock.runFor(32);

  // A clock that stands still stops the cards, but no row on its way.
  const list = page.getByTestId('message_list');
  // The gap between the foot of the line and the foot of the list. A list from 100 to 700 and a
  // line from 640 to 680 give 20. Without a box it is NaN, which is not below 40, so the poll goes
  // on.
  const belowLine = async () => {
    const [line, edges] = [await newLineOf(page).boundingBox(), await list.boundingBox()];
    return line && edges ? edges.y + edges.height - line.y - line.height : Number.NaN;
  };
  await expect.poll(belowLine).toBeLessThan(40);
  // The choices are still in the page, so the line did not wait for them to go.
  await expect(choice).toBeAttached();
});

test.describe('at a human pace', () => {
  test.use({ pace: 0.4 });

  for (const height of [844, 500]) {
    test(`a new answer takes the room of the one it replaces, ${height} high`, async ({
      page,
      backend,
      user,
    }) => {
      playChat(backend.deps, user, 'captain-rook', 3);
      await page.setViewportSize({ width: 390, height });
      await openChat(page, 'captain-rook');
      const choice = page.getByRole('button', { name: /^Send suggestion/ }).first();
      await expect(choice).toBeInViewport();
      expect(await isTurnInView(page)).toBe(true);

      const asked = page.getByTestId(/^message_bubble_user/).last();
      // Begins before the answer is replaced, so that the first frames of the change are noted as
      // well.
      const frames = await watchFrames(page.getByTestId('message_list'), asked);
      await regenerate(page);
      // The old choices go and new ones come into view, which marks the end of the new answer.
      await expect(choice).toHaveCount(0);
      await expect(choice).toBeInViewport();
      expect(await isTurnInView(page)).toBe(true);

      // This answer is longer than the last one, so the line above it may only rise.
      const tops = (await frames()).map(({ top }) => top);
      // How far each frame stands below the highest place reached so far. Tops of 500, 480, 481
      // and 470 give 0, 0, 1 and 0.
      const falls = tops.map((top, frame) => top - Math.min(...tops.slice(0, frame + 1)));
      // Less than 2 px is let pass as rounding; a line that sank by 5 px and came back would fail.
      expect(Math.max(...falls)).toBeLessThan(2);
    });
  }
});
