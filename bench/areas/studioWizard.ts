/*
 * Measures the studio's wizard on a seeded draft: moving from one saved step to the next,
 * scrolling the preview, and typing into a nearly full prompt. It opens at the preview and then
 * moves by the step buttons, so each part relies on the step where the one before it ended.
 * Component names are kept, because the typing is judged by who rendered.
 */
import { addWrittenDraft } from '../../backend/studio/seeding';
import { button } from '../../e2e/creator/creatorPage';
import { openInRunningApp } from '../../e2e/openInRunningApp';
import type { Bench } from '../harness/Bench';
import { scrollSteadily } from '../measure/finger';
import { timeOfKeyPress } from '../measure/keyPress';
import { named, rendersDuring, rendersRow } from '../measure/renders';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { timeUntilShown } from '../measure/timeUntilShown';
import { medianOf, printRows } from '../report';

const SLUG = 'the-salt-road';
/** Leaves room for the keys that are measured. */
const LONG_PROMPT = 'The caravan walks on, and the dunes walk with it. '.repeat(39);

export async function run(bench: Bench): Promise<void> {
  const { page } = await bench.openApp({
    keepsNames: true,
    seed: ({ deps }, user) => void addWrittenDraft(deps, user.userId, { slug: SLUG }),
  });
  await openInRunningApp(page, `/k/studio/${SLUG}`);
  await page.getByText('Final Preview & Publish').waitFor();

  const nextStep = await medianOf(5, async () => {
    // Each round ends on the prompt step and therefore has to return to the basics first. The trip
    // back is not timed.
    await button(page, 'Basics').tap();
    await page.getByText('Story Description').waitFor();
    // The button takes no press that follows the last one at once.
    await page.waitForTimeout(400);
    return timeUntilShown(page, { text: 'Generate Prompt using AI' }, () =>
      button(page, 'Next').tap(),
    );
  });

  await button(page, 'Preview').tap();
  await page.getByText('Final Preview & Publish').waitFor();
  // The step's pictures are drawn once more when they have loaded.
  await page.waitForTimeout(1500);
  // Half a second of scrolling: 300 px at 600 px a second.
  const scrolling = await rendersDuring(page, () =>
    scrollSteadily(page.getByTestId('studio-step'), 300, 600),
  );

  await button(page, 'Prompt').tap();
  // Fills in 39 times 50 characters, 1,950 in all. `fill` also leaves the field focused, which the
  // key presses below depend on, as they name no target.
  await page.getByRole('textbox', { name: 'Story prompt' }).fill(LONG_PROMPT);
  const key = await timeOfKeyPress(page);
  // The text is exactly ten characters long, spaces included.
  const typing = await rendersDuring(page, () => page.keyboard.type('ten more k'));

  // Anchored at both ends, so that a name must match in full. The text area itself is not among
  // them: it may draw with each key, while its surroundings have a limit of zero.
  const aroundTheField = /^(StudioCreationScreen|StepArea|PromptStep|StudioFooter|Header)$/;
  printRows(`The studio's wizard, ${CPU_SLOWDOWN} × CPU slowdown`, [
    { name: 'a key in a full text area shows', value: key, unit: 'ms', atMost: 21 },
    rendersRow('ten keys, everything', typing),
    rendersRow('ten keys, the wizard and the step', named(typing, aroundTheField), 0),
    rendersRow('scrolling', scrolling, 0),
    { name: 'a saved step gives way to the next', value: nextStep, unit: 'ms', atMost: 200 },
  ]);
}
