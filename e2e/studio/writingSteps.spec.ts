/*
 * Tests the prompt and intro steps by touch, keys and mouse: generated text, and the tip videos
 * beside it. Each test seeds a draft at the prompt step and opens the address it gets back.
 * Generation is slowed down through the backend's realtime faults, and tips are altered on their
 * way to the page, which has to be set up before the page loads. Player states are polled, since
 * playing and seeking take effect a little after the gesture.
 */
import { drag } from '../../bench/measure/finger';
import { expect, signedInTest as test } from '../fixtures';
import { typeInto } from '../typeInto';
import { addDraftAt, generateButton, playerOf, tipsHeader } from './writingSteps';

test('prompt and intro are generated, and the author is asked before their words go', async ({
  page,
  backend,
  user,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const field = (name: string) => page.getByRole('textbox', { name });
  const { realtime } = backend.deps;
  await page.goto(addDraftAt('prompt', backend, user));

  await typeInto(field('Story prompt'), 'The camel talks.');
  await generateButton(page).tap();
  await button('Keep what I wrote').tap();
  await expect(page.getByText('Overwrite your draft?')).toBeHidden();
  await expect(field('Story prompt')).toHaveValue('The camel talks.');

  // A delay of a minute keeps the generation running while the overlay, the locked field and the
  // closed "Next" are checked.
  realtime.setFaults({ answerDelayMs: 60_000 });
  await generateButton(page).tap();
  await button('Generate and overwrite').tap();
  await expect(page.getByTestId('generating_overlay')).toBeVisible();
  await expect(field('Story prompt')).not.toBeEditable();
  await expect(button('Next')).toBeDisabled();
  realtime.setFaults({ answerDelayMs: 0 });
  // The "s" flag lets the dot cross line breaks. The author's sentence has to come back within the
  // generated text, after the story's name.
  await expect(field('Story prompt')).toHaveValue(/The Salt Road.*The camel talks\./s);
  await expect(page.getByTestId('generating_overlay')).toHaveCount(0);

  const first = await field('Story prompt').inputValue();
  // The field now holds generated text and none typed since, so the new text comes without a
  // question.
  await generateButton(page).tap();
  await expect(field('Story prompt')).not.toHaveValue(first);
  await button('Next').tap();

  const caption = page.getByTestId('intro_preview_short-description');
  await expect(caption).toContainText('**A short public-facing description of the scene…**');
  // Typed by hand before generating: the caption and the opening are filled in, but this text has
  // to remain.
  await field('Play guide').pressSequentially('Water is short.');
  await expect(page.getByTestId('intro_preview_play-guide')).toContainText('Water is short.');
  // By key: the wizard may still be scrolling the field to the top, and a tap would miss.
  await generateButton(page).press('Enter');
  await expect(caption).toContainText('**The Salt Road: one choice changes everything.**');
  await expect(page.getByTestId('intro_preview_opening')).toContainText('A caravan loses');
  await expect(field('Play guide')).toHaveValue('Water is short.');
  await expect(button('Next')).toBeEnabled();
});

test('a tip video plays, mutes, pauses and is scrubbed by finger and mouse', async ({
  page,
  backend,
  user,
}) => {
  await page.goto(addDraftAt('prompt', backend, user));
  await tipsHeader(page).waitFor();
  const tips = page.getByTestId('prompt_tip_video');
  const tip = tips.first();
  const control = (name: string) => tip.getByRole('button', { name: `${name} tip video` });
  const zone = tip.getByTestId('prompt_tip_seek_zone');
  // Measured at each call, because scrolling and layout can move the zone between gestures.
  const placeOfZone = () =>
    zone.evaluate((element) => {
      const { y, width, height } = element.getBoundingClientRect();
      return { width, middle: y + height / 2 };
    });
  // Only the keys given are compared, so a caller names just the part of the player's state it
  // cares about.
  const expectPlayer = (state: Record<string, unknown>) =>
    expect.poll(() => playerOf(tip)).toMatchObject(state);

  await expectPlayer({ paused: false, muted: true });
  // Only the first tip starts by itself; the last has not been touched and stands at second 0.
  expect(await playerOf(tips.last())).toEqual({ paused: true, muted: false, second: 0 });
  await zone.scrollIntoViewIfNeeded();
  await control('Unmute').tap();
  await expectPlayer({ muted: false });
  // The pause button stays for two seconds only, which a busy machine can miss.
  await expect(async () => {
    await tip.tap({ position: { x: 20, y: 20 } });
    // The block is repeated as a whole until it passes. An earlier round may have paused the video
    // already, and its button would then be gone, so the state is asked first.
    if (!(await playerOf(tip)).paused) await control('Pause').tap({ timeout: 2000 });
    await expect(control('Play')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expectPlayer({ paused: true });

  // A tap hits the middle of the zone, which is half of the 12 seconds, so 6. The drag that
  // follows covers a quarter of the width, 3 seconds, and counts from there: 6 + 3 = 9.
  await zone.tap();
  await expectPlayer({ second: 6 });
  await drag(zone, { xDistance: (await placeOfZone()).width / 4 });
  await expectPlayer({ second: 9 });
  await expect(tip).toContainText('0:09 / 0:12');

  await zone.hover();
  await page.mouse.down();
  // The pointer goes to the left edge of the window at the height of the zone. However far past
  // the zone's start that is, the time must stop at 0.
  await page.mouse.move(0, (await placeOfZone()).middle, { steps: 8 });
  await page.mouse.up();
  await expectPlayer({ second: 0 });

  await tipsHeader(page).tap();
  await expect(tips).toHaveCount(0);
  await tipsHeader(page).tap();
  // Opening the tips again starts afresh: the video plays muted, although it was unmuted and
  // paused before.
  await expectPlayer({ paused: false, muted: true });
});

test('a malformed tip is dropped, and a video that does not load keeps its poster', async ({
  page,
  backend,
  user,
}) => {
  await page.route('**/three-moves.mp4', (route) => route.abort());
  await page.route('**/v1/studio/prerequisite/', async (route) => {
    const json = await (await route.fetch()).json();
    // Three bad entries go in front of the real ones: no object at all, a video without its
    // details, and a title without a subtitle. The count of two videos below shows that none of
    // them gets through or takes a good tip along.
    json.prompt_tips_doc.items.unshift(null, { type: 'video' }, { title: 'No subtitle' });
    await route.fulfill({ json });
  });
  await page.goto(addDraftAt('prompt', backend, user));
  await tipsHeader(page).waitFor();

  const tips = page.getByTestId('prompt_tip_video');
  await expect(tips).toHaveCount(2);
  await expect(page.getByText('Be specific.')).toBeVisible();
  await expect(page.getByText('No subtitle')).toHaveCount(0);
  // The second video loads, so its seek zone shows; this is the counterpart to the hidden zone of
  // the broken one.
  await expect(tips.last().getByTestId('prompt_tip_seek_zone')).toHaveCSS('opacity', '1');

  const broken = tips.first();
  await expect(broken.locator('img[src$="three-moves.jpg"]')).toBeVisible();
  // The video file never arrived, so the length of 0:12 has to come from the tip's own data.
  await expect(broken).toContainText('0:00 / 0:12');
  await expect(broken.getByTestId('prompt_tip_seek_zone')).toHaveCSS('opacity', '0');
});
