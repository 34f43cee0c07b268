/*
 * Times a plain list of 2,000 one-line rows on a stage of its own, as a yardstick for fuller
 * lists. One page serves three measurements: opening, changing one line, and scrolling. Their
 * order matters, since the last opening leaves the list mounted for the other two.
 */
import type { Bench } from '../harness/Bench';
import { scrollSteadily } from '../measure/finger';
import { rendersDuring, rendersRow } from '../measure/renders';
import { scrollRows } from '../measure/scrolling';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { timeUntilShown } from '../measure/timeUntilShown';
import { medianOf, printRows } from '../report';
import type { PlainListProps } from '../stages/plainList';

const lines = Array.from({ length: 2000 }, (_, index) => ({
  id: `${index}`,
  text: `Line ${index}.`,
}));

/** What this machine takes for a list of bare lines: the floor under the figures of real lists. */
export async function run(bench: Bench): Promise<void> {
  const { page, show } = await bench.openStage<PlainListProps>('plainList');

  const opening = await medianOf(5, async () => {
    await show(null);
    await page.getByTestId('list').waitFor({ state: 'detached' });
    return timeUntilShown(page, { text: 'Line 0.' }, () => show({ lines }));
  });
  // `with` copies the array but keeps the other 1,999 objects, so one row alone has new data under
  // its old id.
  const renders = await rendersDuring(page, () =>
    show({ lines: lines.with(3, { id: '3', text: 'Changed.' }) }),
  );
  const redrawn = renders.filter(({ name, isMount }) => name === 'Line' && !isMount);
  const scrolling = await scrollRows('scrolling 2,000 px a second', page, () =>
    scrollSteadily(page.getByTestId('list'), 4000, 2000),
  );

  printRows(`A plain list of 2,000 lines, ${CPU_SLOWDOWN} × CPU slowdown`, [
    { name: 'its first lines show', value: opening, unit: 'ms' },
    rendersRow('one line changes', redrawn, 1),
    ...scrolling,
  ]);
}
