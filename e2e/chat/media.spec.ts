/*
 * Checks pictures, films and sounds in a chat: their shape, the pager, that one sound gives way to
 * another, reading aloud, and how a story's turns are continued and replaced. Messages are seeded
 * first, and the media are then found by their accessible names. Whatever a test claims about
 * sound comes from listenTo, which must be called before the chat is opened, because it changes
 * the player only in pages loaded afterwards.
 */
import type { Locator, Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import { drag } from '../../bench/measure/finger';
import { expect, signedInTest as test } from '../fixtures';
import { openInRunningApp } from '../openInRunningApp';
import { openChat, openChatWith } from './chatPage';
import { listenTo } from './listening';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** What opens or plays media, which the message's own words follow in its name. */
const tile = (page: Page, name: string) => page.getByRole('button', { name });
const readAloud = (page: Page) => page.getByRole('button', { name: /^Read aloud/ });
const dots = (page: Page) => page.getByTestId('media_pager').getByRole('img', { name: / of / });
/**
 * The array has one entry, so a comparison with it also fails when a second sound plays beside the
 * named one. The position is left open.
 */
const heard = (name: string) => [expect.objectContaining({ src: expect.stringContaining(name) })];

/**
 * Any comparison with NaN is false, so a box that is not drawn fails the check instead of passing
 * as 0.
 */
const rightOf = (box: { x: number; width: number } | null) =>
  box ? box.x + box.width : Number.NaN;

/**
 * Rounding keeps fractions of a pixel out of the comparison: a box of 281.2 by 175.7 reads "281
 * wide, 1.6".
 */
async function shapeOf(view: Locator): Promise<string> {
  const box = await view.boundingBox();
  return box ? `${Math.round(box.width)} wide, ${(box.width / box.height).toFixed(1)}` : 'none';
}

test('a picture takes its own shape, and what cannot be shown a neutral one', async ({ page }) => {
  const list = await openChatWith(page, 'nani-tara', [
    { modality: 'image', media_url: '/media/pictures/airship.webp' },
    { modality: 'image', media_url: '/media/pictures/missing.webp' },
    { assets: [{ type: 'image' }] },
    { content: 'No video', assets: [{ type: 'video' }] },
    { content: 'Unknown', assets: [{ type: 'hologram' }, { url: 7 }] },
    { assets: [{ type: 'audio', duration: 'long' }] },
  ]);
  // Three of the six messages draw a picture; the one that fails to load and the one without an
  // address share the ratio 1.3. Since all() does not wait for elements, the whole reading is
  // repeated until it fits.
  const shapes = async () => Promise.all((await list.getByTestId('chat_image').all()).map(shapeOf));
  await expect.poll(shapes).toEqual(['281 wide, 1.6', '281 wide, 1.3', '281 wide, 1.3']);
  await expect(page.getByRole('button', { name: /^(Play video|Open )/ })).toHaveCount(0);

  // The duration is a word instead of a number and must show as zero. With no address to play
  // either, the button has to return to its first state after the tap.
  await expect(list.getByTestId('audio_message')).toHaveText('0:00');
  await tile(page, 'Play audio').tap();
  await expect(tile(page, 'Play audio')).toBeEnabled();
});

test('a scene’s only picture fills the card beside the narration', async ({ page }) => {
  const assets = [{ type: 'image', url: '/media/pictures/keep.webp' }];
  await openChatWith(page, 'the-last-lighthouse', [{ sender_type: 'scene', assets }]);
  // The narration's tile takes its share of the card's width, so the picture is measured only once
  // that tile stands.
  await page.getByTestId('karaoke-entry').waitFor();
  const card = await page.getByTestId('scene_card').boundingBox();
  const picture = await button(page, 'Open picture 1 of 1').boundingBox();
  // The gap between the two right edges must be positive, or the picture would stick out, and
  // below 16 pixels, or it would leave part of the card empty.
  const room = rightOf(card) - rightOf(picture);
  expect(room).toBeGreaterThan(0);
  expect(room).toBeLessThan(16);
});

test('the pager follows a finger, plays the page in view and closes on back', async ({
  page,
  backend,
  user,
}) => {
  const { sounding } = await listenTo(page);
  playChat(backend.deps, user, 'pip-garden-robot', ['album']);
  await openChat(page, 'pip-garden-robot');
  // The message shows three tiles for five items; the pager counts all five.
  await expect(page.getByRole('button', { name: / of 5, / })).toHaveCount(3);

  await tile(page, 'Open picture 3 of 5').tap();
  await expect(dots(page)).toHaveAccessibleName('3 of 5');
  expect(await sounding()).toEqual([]);
  // The finger starts near the right edge and moves 300 pixels to the left, which leads one page
  // on, from the silent picture to a film that starts by itself.
  await drag(page.getByTestId('media_pager_pages'), { from: { x: 0.9, y: 0.4 }, xDistance: -300 });
  await expect(dots(page)).toHaveAccessibleName('4 of 5');
  await expect.poll(sounding).toEqual(heard('fireflies'));

  await page.goBack();
  await expect(page.getByTestId('media_pager')).not.toBeAttached();
  expect(await sounding()).toEqual([]);
  // The pager was closed on page 4. Opening it from the first tile must start at that tile and not
  // at the page last seen.
  await tile(page, 'Open picture 1 of 5').tap();
  await expect(dots(page)).toHaveAccessibleName('1 of 5');
});

test.describe('in a wide window, with a mouse', () => {
  test.use({ viewport: { width: 1100, height: 700 }, hasTouch: false, isMobile: false });

  test('a scene’s strip opens the pager, whose pages the mouse drags', async ({ page }) => {
    const { sounding } = await listenTo(page);
    const assets = [
      { type: 'image', url: '/media/pictures/keep.webp' },
      { type: 'video', url: '/media/films/signal.mp4' },
    ];
    await openChatWith(page, 'the-last-lighthouse', [{ sender_type: 'scene', assets }]);
    await expect(page.getByTestId('karaoke-entry')).toBeVisible();

    await button(page, 'Open video 2 of 2').click();
    await expect(dots(page)).toHaveAccessibleName('2 of 2');
    await expect.poll(sounding).toEqual(heard('signal'));
    await page.mouse.move(380, 300);
    await page.mouse.down();
    // The way of 340 pixels to the right is split into steps, so that the page sees a movement and
    // not a single leap.
    await page.mouse.move(720, 300, { steps: 8 });
    await page.mouse.up();
    await expect(dots(page)).toHaveAccessibleName('1 of 2');
    await expect.poll(sounding).toEqual([]);
    const row = page.getByTestId('media_pager_pages');
    // The dots may change while the row is still moving. Only a scroll position of 0 shows that it
    // came to rest exactly on the first page.
    await expect.poll(() => row.evaluate((box) => box.scrollLeft)).toBe(0);

    await button(page, 'Close').click();
    await expect(row).not.toBeAttached();
    await button(page, 'Open video 2 of 2').click();
    await expect(dots(page)).toHaveAccessibleName('2 of 2');
    await page.keyboard.press('ArrowLeft');
    await expect(dots(page)).toHaveAccessibleName('1 of 2');
  });
});

test('one audio plays at a time, goes on where it was left, and ends when its chat is left', async ({
  page,
}) => {
  const { sounding, windTo } = await listenTo(page);
  const messages = ['kabir-rain-poem', 'kabir-recipe', 'missing'].map((name) => ({
    modality: 'audio',
    media_url: `/media/sounds/${name}.mp3`,
    duration: 21_000,
  }));
  await openChatWith(page, 'kabir-after-rain', messages);
  const rows = page.getByTestId('audio_message');
  const [poem, recipe, dead] = [rows.nth(0), rows.nth(1), rows.nth(2)];
  const play = (row: Locator) => row.getByRole('button', { name: 'Play audio' }).tap();

  await play(poem);
  await expect(poem.getByRole('button')).toHaveAccessibleName(/^Pause audio/);
  // At a sixteenth of the speed, the way from second 12 to second 20 takes 8 × 16 = 128 seconds,
  // so the pattern for 0:10 to 0:19 holds for the rest of the step.
  await windTo(12);
  await expect(poem).toHaveText(/^0:1\d$/);
  await play(recipe);
  await expect(recipe.getByRole('button')).toHaveAccessibleName(/^Pause audio/);
  expect(await sounding()).toEqual(heard('recipe'));

  // A sound whose file cannot be played still silences the one before it, and then all three rows
  // offer to play again.
  await play(dead);
  await expect(tile(page, 'Play audio')).toHaveCount(3);
  expect(await sounding()).toEqual([]);

  await play(poem);
  await expect(poem).toHaveText(/^0:1\d$/);
  expect(await sounding()).toEqual(heard('poem'));
  // The poem was left at second 12, and two other sounds were started since. A smaller number
  // would mean that it began anew.
  expect((await sounding())[0]?.second).toBeGreaterThanOrEqual(12);

  await openInRunningApp(page, '/k/chat/nani-tara');
  await expect.poll(sounding).toEqual([]);
});

test('a message is read aloud and glows, and the pill leads back to it', async ({
  page,
  backend,
  user,
}) => {
  const { sounding } = await listenTo(page);
  playChat(backend.deps, user, 'meera-stargazer', 4);
  await openChat(page, 'meera-stargazer');
  const glow = page.getByTestId('bubble_glow');
  const pill = page.getByTestId('now_playing_pill');
  // The list has its newest end at 0 and counts upwards in negative numbers, so -600 moves the
  // view towards older messages.
  const scrollAway = () =>
    page.getByTestId('message_list').evaluate((box) => box.scrollTo(0, -600));

  await readAloud(page).last().tap();
  await expect(glow).toBeInViewport();
  expect(await sounding()).toHaveLength(1);
  await page.getByRole('button', { name: 'Pause reading' }).tap();
  await expect(glow).not.toBeAttached();
  expect(await sounding()).toEqual([]);
  await expect(readAloud(page).last().getByTestId('read_aloud_ready')).toBeVisible();
  await readAloud(page).last().tap();
  await expect(glow).toBeInViewport();
  // The pill is for a message out of view, so it must be missing as long as the glowing bubble can
  // be seen.
  await expect(pill).not.toBeAttached();

  await scrollAway();
  // The view moved up to older messages, so the way back points down.
  await expect(pill.getByTestId('now_playing_down')).toBeVisible();
  await button(page, 'Scroll to the message being read aloud').tap();
  await expect(glow).toBeInViewport({ ratio: 1 });
  await expect(pill).not.toBeAttached();

  await scrollAway();
  await button(page, 'Stop reading aloud').tap();
  await expect(pill).not.toBeAttached();
  expect(await sounding()).toEqual([]);
});

test('a voice falls silent for a video, from a tile or in the pager', async ({ page }) => {
  const { sounding } = await listenTo(page);
  const film = { type: 'video', url: '/media/films/signal.mp4' };
  await openChatWith(page, 'nani-tara', [
    { assets: [film] },
    { assets: [film, { type: 'image', url: '/media/pictures/keep.webp' }] },
    { modality: 'audio', media_url: '/media/sounds/kabir-recipe.mp3' },
  ]);

  for (const name of ['Play video', 'Open video 1 of 2']) {
    await tile(page, 'Play audio').tap();
    await expect(tile(page, 'Pause audio')).toBeVisible();
    await tile(page, name).tap();
    await expect.poll(sounding).toEqual(heard('signal'));
    await page.goBack();
    // Going back ends the film, and the voice that it interrupted must not start again by itself.
    await expect.poll(sounding).toEqual([]);
  }
});

test('continue moves a story on, and regenerate replaces its turn for good', async ({
  page,
  backend,
  user,
}) => {
  playChat(backend.deps, user, 'the-last-lighthouse', 3);
  await openChat(page, 'the-last-lighthouse');
  // The locator is resolved anew at each use, so after Continue it means the turn that was just
  // added.
  const newestTurn = page.getByTestId('story_turn').last();
  const pressAndRead = async (name: string) => {
    const before = await newestTurn.innerText();
    await button(page, name).tap();
    // The text must first differ from the old one, and Regenerate must then be enabled, before the
    // turn is read. Reading earlier could return the old text or a half-written one.
    await expect(newestTurn).not.toHaveText(before, { useInnerText: true });
    await expect(button(page, 'Regenerate')).toBeEnabled();
    return newestTurn.innerText();
  };

  const first = await pressAndRead('Continue');
  const second = await pressAndRead('Regenerate');
  await expect(page.getByTestId('message_list')).not.toContainText(first, { useInnerText: true });
  // The reload throws away the page's own state, so the text found afterwards is the one that the
  // backend kept.
  await page.reload();
  await expect(newestTurn).toHaveText(second, { useInnerText: true });
});
