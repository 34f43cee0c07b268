/*
 * Measures how evenly frames follow one another while a finger drags a bottom sheet and swipes
 * between tabs. `benchMotion` exports the gallery build, serves it and starts a browser;
 * `moveThings` opens it as a phone-sized touch page, and its `measure` repeats a move and
 * condenses the recordings into one table row. The recorder lives in the page as `window.motion`,
 * so `record` starts, stops and reads it through `evaluate` strings, while the touches themselves
 * go in through the DevTools protocol. Each target has to be opened before it is measured, and the
 * throttling holds only during the moves.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, type CDPSession, chromium, type Locator, type Page } from '@playwright/test';
import { createBackend } from '../backend/createBackend';
import { projectRoot } from '../scripts/settings';
import { exportApp } from '../scripts/webBuild';
import { median, printTable } from './report';

const CPU_SLOWDOWN = 4;
/**
 * Even, so that the sheet is dragged down as often as up.
 */
const RUNS = 6;
const STEPS = 20;

/** A sheet or a page has come to rest this long after the finger has left it. */
const REST_MS = 500;

interface Motion {
  /** Milliseconds between frames, until everything is at rest. */
  frames: number[];
  /** How often React drew something while the finger was down. */
  renders: number;
}

/** Set up in the page before the app: React reports each drawing to the developer tools' hook. */
const RECORDER = `
  const motion = (window.motion = {
    frames: [],
    renders: 0,
    rendersUnderFinger: 0,
    isRecording: false,
    start() {
      Object.assign(motion, { frames: [], renders: 0, rendersUnderFinger: 0, isRecording: true });
      let last;
      const countFrame = (now) => {
        if (!motion.isRecording) return;
        if (last) motion.frames.push(now - last);
        last = now;
        requestAnimationFrame(countFrame);
      };
      requestAnimationFrame(countFrame);
    },
  });
  addEventListener('touchend', () => { motion.rendersUnderFinger = motion.renders; }, true);
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    renderers: new Map(),
    supportsFiber: true,
    inject: () => 1,
    onScheduleFiberRoot() {},
    onCommitFiberRoot: () => { motion.renders += 1; },
    onCommitFiberUnmount() {},
  };
`;

/** Frame times under a moving finger, in the gallery that only a developer build has. */
export async function benchMotion(executablePath: string): Promise<void> {
  const staticDir = mkdtempSync(join(tmpdir(), 'mirelo-gallery-'));
  try {
    await exportApp('web', staticDir, projectRoot, '--dev');
    const backend = await createBackend({ staticDir });
    const browser = await chromium.launch({ executablePath });
    try {
      await moveThings(browser, new URL('/dev/gallery', backend.url).href);
    } finally {
      await browser.close();
      await backend.close();
    }
  } finally {
    // Runs last, once nothing serves the folder any more, and also when the export fails. With
    // `force` a folder that is already gone raises no error.
    rmSync(staticDir, { recursive: true, force: true });
  }
}

async function moveThings(browser: Browser, galleryUrl: string): Promise<void> {
  const page = await browser.newPage({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
  });
  // Has to precede `goto`: React looks for the hook when its renderer loads, so one put in later
  // would leave the count of renders at 0.
  await page.addInitScript({ content: RECORDER });
  await page.goto(galleryUrl);
  const devTools = await page.context().newCDPSession(page);
  // The pause lets the sheet or tab that was just opened settle, so that its own animation is not
  // in the first recording. Lifting the slowdown afterwards lets the clicks between two
  // measurements run at full speed.
  const measure = async (target: Locator, moves: Move[]) => {
    await page.waitForTimeout(REST_MS);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
    const motions: Motion[] = [];
    // One after another, since all moves share the page's single recorder and its `start` wipes
    // what the last one left.
    for (const move of moves) motions.push(await record(page, devTools, target, move));
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    return describe(motions);
  };

  await page.getByTestId('gallery_tab_sheets').click();
  await page.getByRole('button', { name: 'Draggable, opens expanded' }).click();
  // Even runs pull the sheet 140 px down and odd ones push it 140 px up, so each second drag takes
  // back the one before and the next again has room to move.
  const sheetDrag = await measure(
    page.getByRole('slider', { name: 'Comments sheet handle' }),
    repeat((run) => ({ from: { x: 0.5, y: 0.5 }, yDistance: run % 2 === 0 ? 140 : -140 })),
  );
  await page.keyboard.press('Escape');

  await page.getByTestId('gallery_tab_tabs').click();
  const tabSwipe = await measure(
    // Its upper half is a row of pages of its own.
    page.getByRole('tabpanel', { name: 'Tabs' }),
    repeat(() => ({ from: { x: 0.9, y: 0.25 }, xDistance: -250 })),
  );

  printTable(`Frames under a moving finger, ${CPU_SLOWDOWN} × CPU slowdown`, [
    ['', 'median', '95 % within', 'longest', 'React renders under the finger'],
    ['bottom sheet drag', ...sheetDrag],
    ['tab swipe', ...tabSwipe],
  ]);
}

interface Move {
  /** Where the finger goes down, as shares of the target's size. */
  from: { x: number; y: number };
  /**
   * CSS pixels with a sign: positive goes right, or down for `yDistance`. One left out counts as
   * 0.
   */
  xDistance?: number;
  yDistance?: number;
}

const repeat = (move: (run: number) => Move) => Array.from({ length: RUNS }, (_, run) => move(run));

async function record(
  page: Page,
  devTools: CDPSession,
  target: Locator,
  { from, ...distance }: Move,
): Promise<Motion> {
  // Read anew for each move, as the last may have left the target elsewhere. It is null for a
  // target that is not visible.
  const box = await target.boundingBox();
  if (!box) throw new Error('There is nothing to move.');
  await page.evaluate('motion.start()');
  await drag(devTools, box.x + box.width * from.x, box.y + box.height * from.y, distance);
  // Frames are still recorded during this wait, so the settling after the finger has gone counts
  // as well. The renders do not: the page copied their number at `touchend`.
  await page.waitForTimeout(REST_MS);
  await page.evaluate('motion.isRecording = false');
  const frames = await page.evaluate<number[]>('motion.frames');
  const renders = await page.evaluate<number>('motion.rendersUnderFinger');
  return { frames, renders };
}

async function drag(
  devTools: CDPSession,
  x: number,
  y: number,
  { xDistance = 0, yDistance = 0 }: Omit<Move, 'from'>,
): Promise<void> {
  // `share` is the part of the way covered so far. With a `yDistance` of 140 and 20 steps the
  // finger moves 7 px a step, so step 5 has the share 0.25 and lies 35 px below the start.
  const touch = (type: 'touchStart' | 'touchMove', share: number) =>
    devTools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: x + xDistance * share, y: y + yDistance * share }],
    });
  await touch('touchStart', 0);
  for (let step = 1; step <= STEPS; step += 1) await touch('touchMove', step / STEPS);
  // The protocol wants no touch points at the end of a touch. This event also makes the page's
  // listener fix the number of renders under the finger.
  await devTools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/**
 * Pools the frames of all runs before ranking them, so a single bad run shows in the longest time.
 * The renders are a sum over the runs, not a mean.
 */
function describe(motions: Motion[]): string[] {
  const frames = motions.flatMap((motion) => motion.frames).sort((a, b) => a - b);
  const renders = motions.reduce((sum, motion) => sum + motion.renders, 0);
  // With 200 sorted frames this is index 190, the 191st shortest. Without frames it is NaN.
  const within95 = frames[Math.floor(frames.length * 0.95)] ?? Number.NaN;
  const times = [median(frames), within95, Math.max(...frames)];
  return [...times.map((time) => `${time.toFixed(1)} ms`), String(renders)];
}
