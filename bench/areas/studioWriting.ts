/*
 * Measures two writing steps of the studio: the prompt, with its tip videos in a folding card, and
 * the intro, with its generated texts and previews. Both use one app but a draft each, opened in
 * turn. Frames and renders are taken in separate passes, so an action often runs twice. Render
 * counts are split by component name into what may draw and what must stay still.
 */
import type { Page } from '@playwright/test';
import { openInRunningApp } from '../../e2e/openInRunningApp';
import { addDraftAt, generateButton, tipsHeader } from '../../e2e/studio/writingSteps';
import type { Bench } from '../harness/Bench';
import { drag } from '../measure/finger';
import { framesAfterTap, framesDuring, framesRow } from '../measure/frames';
import { named, rendersDuring, rendersRow } from '../measure/renders';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { printRows, type Row } from '../report';

const WATCHED_SECONDS = 4;
/** Longer than the tips take to open or close. */
const FOLDING_MS = 350;

export async function run(bench: Bench): Promise<void> {
  const { page, backend, user } = await bench.openApp({ keepsNames: true, pace: 1 });
  await openInRunningApp(page, addDraftAt('prompt', backend, user));
  const tips = await measureTips(page);
  await openInRunningApp(page, addDraftAt('intro', backend, user));
  const intro = await measureIntro(page);
  printRows(`The studio's prompt and intro, ${CPU_SLOWDOWN} × CPU slowdown`, [...tips, ...intro]);
}

async function measureTips(page: Page): Promise<Row[]> {
  // Looked up afresh at each use, so the same locator can tell when the tip goes and finds it
  // again after the card reopens.
  const tip = page.getByTestId('prompt_tip_video').first();
  const zone = tip.getByTestId('prompt_tip_seek_zone');
  await zone.scrollIntoViewIfNeeded();
  // By then the pause button has gone.
  await tip.getByText('0:03 /').waitFor();

  const watch = () => page.waitForTimeout(WATCHED_SECONDS * 1000);
  const playing = await rendersDuring(page, watch);
  const playhead = await framesDuring(page, watch);
  const scrubbing = await framesDuring(page, () => drag(zone, { xDistance: -120 }));

  await tipsHeader(page).scrollIntoViewIfNeeded();
  // A touch that follows a flick too soon only ends it, and is no press.
  await page.waitForTimeout(500);
  const closing = await framesAfterTap(tipsHeader(page), FOLDING_MS);
  // The tips must be gone before the next tap, or it would not be an opening that is measured.
  await tip.waitFor({ state: 'detached' });
  const opening = await framesAfterTap(tipsHeader(page), FOLDING_MS);
  // Closes the card a second time, now for its renders. It has just been opened again by the tap
  // above.
  const closingRenders = await rendersDuring(page, async () => {
    await tipsHeader(page).tap();
    await tip.waitFor({ state: 'detached' });
  });

  // The badge may draw five times in four seconds: a watch from just before 0:04 to 0:08 sees 4,
  // 5, 6, 7 and 8. `(?!Time)` keeps that label out of the row for the rest of the player, whose
  // limit is zero.
  return [
    framesRow('a tip video plays', playhead),
    rendersRow('its badge', named(playing, /^PromptTipTimeLabel/), WATCHED_SECONDS + 1),
    rendersRow('the rest of its player', named(playing, /^(PromptTip(?!Time)|Video)/), 0),
    framesRow('scrubbing', scrubbing),
    framesRow('the tips card closes', closing),
    framesRow('the tips card opens', opening),
    rendersRow('the closing card', named(closingRenders, /^PromptTipsAccordion/), 2),
  ];
}

async function measureIntro(page: Page): Promise<Row[]> {
  const opening = page.getByRole('textbox', { name: 'Opening message' });
  await opening.waitFor();
  // `last` matches as long as any overlay is left, so waiting for it to be detached means waiting
  // for all of them.
  const overlay = page.getByTestId('generating_overlay').last();
  const generate = async () => {
    await generateButton(page).tap();
    await overlay.waitFor();
  };
  await generate();
  const overlays = await framesDuring(page, () => overlay.waitFor({ state: 'detached' }));
  await generate();
  // The 700 ms have to end while the overlays are still up, or their removal would be counted with
  // the shimmer.
  const shimmering = await rendersDuring(page, () => page.waitForTimeout(700));
  await overlay.waitFor({ state: 'detached' });

  // Gives the field the focus that the typing needs; the pause keeps redraws caused by the fill
  // out of the counts.
  await opening.fill('The wind has turned. ');
  await page.waitForTimeout(1500);
  // At 100 ms a key the ten characters take about a second, far enough apart to draw one by one.
  // The limit of ten renders for the text areas allows one per key.
  const type = () => page.keyboard.type('ten more k', { delay: 100 });
  const typing = await rendersDuring(page, type);
  const keys = await framesDuring(page, type);

  // Matches by prefix, to take in the step, the other fields and the parts of the preview that the
  // typed message should leave alone.
  const others = /^(Intro|Prompt|Caption|PreviewChatHeader|PreviewPlayGuide|StudioCreation)/;
  return [
    framesRow('two generating overlays', overlays),
    rendersRow('while they shimmer', shimmering, 0),
    framesRow('typing the opening message', keys),
    rendersRow('ten keys, text areas', named(typing, /^StudioTextArea$/), 10),
    rendersRow('ten keys, the step and the other previews', named(typing, others), 0),
  ];
}
