import type { Locator } from '@playwright/test';
import type { Bench } from '../harness/Bench';
import { type Drag, drag, holdAndMove } from '../measure/finger';
import { framesDuring, framesRow } from '../measure/frames';
import { rendersDuring, rendersRow } from '../measure/renders';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { printRows, type Row } from '../report';

const RUNS = 6;

/** A sheet or a page has come to rest this long after the finger has left it. */
const REST_MS = 500;

/** The shared components under a moving finger, in the gallery. */
export async function run(bench: Bench): Promise<void> {
  const { page, show } = await bench.openStage('gallery');
  await show({});

  await page.getByTestId('gallery_tab_sheets').click();
  await page.getByRole('button', { name: 'Draggable, opens expanded' }).click();
  const handle = page.getByRole('slider', { name: 'Comments sheet handle' });
  const sheet = await measure('bottom sheet drag', handle, (turn) => ({
    yDistance: turn % 2 === 0 ? 140 : -140,
  }));
  await page.keyboard.press('Escape');

  await page.getByTestId('gallery_tab_tabs').click();
  // Its upper half is a row of pages of its own.
  const tabs = await measure('tab swipe', page.getByRole('tabpanel', { name: 'Tabs' }), () => ({
    from: { x: 0.9, y: 0.25 },
    xDistance: -250,
  }));

  printRows(`Under a moving finger, ${CPU_SLOWDOWN} × CPU slowdown`, [...sheet, ...tabs]);
}

async function measure(
  name: string,
  target: Locator,
  move: (turn: number) => Drag,
): Promise<Row[]> {
  const page = target.page();
  const rest = () => page.waitForTimeout(REST_MS);
  await rest();

  let lift = async () => {};
  const renders = await rendersDuring(page, async () => {
    lift = await holdAndMove(target, move(0));
  });
  await lift();
  await rest();

  const frames = await framesDuring(page, async () => {
    for (let turn = 1; turn <= RUNS; turn += 1) {
      await drag(target, move(turn));
      await rest();
    }
  });
  return [framesRow(name, frames), rendersRow(name, renders, 0)];
}
