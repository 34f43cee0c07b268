import type { Page } from '@playwright/test';
import { percentile, type Row } from '../report';
import { framesDuring, framesRow } from './frames';
import { slowedDown } from './slowdown';

/** Taller than any gap that belongs to a list. */
const EMPTY_BAND_PX = 80;
const PICTURE_SCALE = 1 / 3;
const KEY_EVERY_MS = 150;

interface FrameEvent {
  name: string;
  ts: number;
  args: { layerTreeId: number; frameSeqId: number };
}

/**
 * What a person has of a list that scrolls, on a slowed CPU. The browser moves it by itself, so
 * the frames of the page's own thread are there for comparison only. `scroll` is called twice, and
 * each time goes on over rows that have not been seen: pictures would take time from the frames.
 */
export async function scrollRows(
  name: string,
  page: Page,
  scroll: () => Promise<unknown>,
): Promise<Row[]> {
  const bands = await slowedDown(page, () => emptyBandsDuring(page, scroll));
  let drawn: number[] = [];
  let keys: number[] = [];
  const shown = await shownFramesDuring(page, async () => {
    drawn = await framesDuring(page, async () => {
      keys = await keysDuring(page, scroll);
    });
  });
  const empty = bands.filter((height) => height > EMPTY_BAND_PX);
  return [
    framesRow(`${name}, shown by the browser`, shown),
    {
      name: `${name}, frames with an empty band`,
      value: empty.length,
      atMost: 0,
      note: `of ${bands.length}, up to ${Math.max(0, ...empty).toFixed()} px high`,
    },
    {
      name: `${name}, a key meanwhile, 95 %`,
      value: percentile(keys, 0.95),
      unit: 'ms',
      atMost: 100,
      note: `longest ${percentile(keys, 1).toFixed()} ms, of ${keys.length}`,
    },
    { ...framesRow(`${name}, drawn by the page`, drawn), atMost: undefined },
  ];
}

/** How long a screen of 60 Hz shows a frame. */
const TICK_MS = 1000 / 60;

/**
 * The milliseconds between the frames that reach the screen, by the screen's own ticks. Nobody sees at
 * which moment of its tick a frame was drawn, and that varies by milliseconds on an empty page too. A
 * frame that misses its tick shows at the next.
 */
async function shownFramesDuring(page: Page, action: () => Promise<unknown>): Promise<number[]> {
  const browser = page.context().browser();
  if (!browser) throw new Error('The page has no browser to trace.');
  await browser.startTracing(page, {
    categories: ['-*', 'disabled-by-default-devtools.timeline.frame'],
  });
  await action();
  const trace = JSON.parse((await browser.stopTracing()).toString()) as {
    traceEvents: FrameEvent[];
  };
  const drawn = trace.traceEvents.filter((event) => event.name === 'DrawFrame');
  const countOf = (tree: number) => drawn.filter(({ args }) => args.layerTreeId === tree).length;
  // The page's own tree; others draw the browser's window.
  const [tree] = [...new Set(drawn.map(({ args }) => args.layerTreeId))].sort(
    (a, b) => countOf(b) - countOf(a),
  );
  const ticks = new Map(
    trace.traceEvents
      .filter(({ name, args }) => name === 'BeginFrame' && args.layerTreeId === tree)
      .map(({ args, ts }) => [args.frameSeqId, ts / 1000]),
  );
  const shown = drawn
    .filter(({ args }) => args.layerTreeId === tree)
    .map(({ args, ts }) => {
      const tick = ticks.get(args.frameSeqId) ?? Number.NaN;
      return tick + Math.floor((ts / 1000 - tick) / TICK_MS) * TICK_MS;
    })
    .filter((time) => !Number.isNaN(time))
    .sort((a, b) => a - b);
  return (
    shown
      .slice(1)
      .map((time, index) => time - (shown[index] ?? Number.NaN))
      // Of two frames in one tick the later shows.
      .filter((gap) => gap > TICK_MS / 2)
  );
}

/** From each of many keys to the end of the frame that follows it. The key itself does nothing. */
async function keysDuring(page: Page, action: () => Promise<unknown>): Promise<number[]> {
  await page.evaluate(`void (window.keyTimes = [], window.noteKey = ({ timeStamp }) =>
    probe.nextPaint().then(() => keyTimes.push(performance.now() - timeStamp)),
    addEventListener('keydown', noteKey, { capture: true }))`);
  const pressed: Promise<void>[] = [];
  const presses = setInterval(() => pressed.push(page.keyboard.press('Shift')), KEY_EVERY_MS);
  await action();
  clearInterval(presses);
  await Promise.all(pressed);
  return page.evaluate<number[]>(`(removeEventListener('keydown', noteKey, { capture: true }),
    probe.nextPaint().then(() => keyTimes))`);
}

/** The tallest empty band of every frame that could be photographed, in pixels of the page. */
async function emptyBandsDuring(page: Page, action: () => Promise<unknown>): Promise<number[]> {
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  const devTools = await page.context().newCDPSession(page);
  const pictures: string[] = [];
  devTools.on('Page.screencastFrame', ({ data, sessionId }) => {
    pictures.push(data);
    void devTools.send('Page.screencastFrameAck', { sessionId });
  });
  await devTools.send('Page.startScreencast', {
    format: 'png',
    maxWidth: Math.round(width * PICTURE_SCALE),
    maxHeight: Math.round(height * PICTURE_SCALE),
  });
  await action();
  await devTools.send('Page.stopScreencast');
  await devTools.detach();
  const rows = await page.evaluate(tallestPlainBands, pictures);
  return rows.map((count) => count / PICTURE_SCALE);
}

/** In the page: how many rows of pixels follow each other in every picture without any drawing. */
async function tallestPlainBands(pictures: string[]): Promise<number[]> {
  const bands: number[] = [];
  for (const picture of pictures) {
    const image = new Image();
    image.src = `data:image/png;base64,${picture}`;
    await image.decode();
    const { width, height } = image;
    const canvas = new OffscreenCanvas(width, height).getContext('2d', {
      willReadFrequently: true,
    });
    if (!canvas) throw new Error('There is no canvas.');
    canvas.drawImage(image, 0, 0);
    // The scroll bar is at the edge.
    const margin = Math.round(width / 20);
    const { data } = canvas.getImageData(margin, 0, width - 2 * margin, height);
    const rowLength = data.length / height;
    let [tallest, band] = [0, 0];
    for (let start = 0; start < data.length; start += rowLength) {
      const row = data.subarray(start, start + rowLength);
      const isPlain = row.every((value, index) => Math.abs(value - (row[index % 4] ?? 0)) < 7);
      band = isPlain ? band + 1 : 0;
      tallest = Math.max(tallest, band);
    }
    bands.push(tallest);
  }
  return bands;
}
