/*
 * Measures a cold start up to the first screen, for signing in and for home, beside an empty app
 * that shows what the stack costs by itself. Each start gets a fresh page, whose time and loaded
 * scripts make up one cost; the costs are then boiled down to medians and to ratios against the
 * empty app. Two further rows search the exported scripts for marker texts, to tell which parts of
 * the app were loaded too early or not yet at all.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { BrowserContextOptions, Page } from '@playwright/test';
import { projectRoot } from '../../scripts/settings';
import { exportApp, scriptsFolder } from '../../scripts/webBuild';
import type { Bench } from '../harness/Bench';
import type { Sought } from '../harness/probeTypes';
import { CPU_SLOWDOWN, slowedDown } from '../measure/slowdown';
import { median, printRows, type Row } from '../report';

const ROUNDS = 7;

/** The parts that no start needs, each by a text that only its code holds. */
const LATER_PARTS = {
  chat: 'chat_message_input',
  studio: 'studio-step',
  'stream player': 'hlsMediaAttached',
  'video controls': 'floating_video',
  'animation player': '__lottie_element_',
  markdown: 'Infinite loop on byte',
};

interface Start {
  url: string;
  shows: Sought;
  /**
   * Left out for a start as a signed-out visitor.
   */
  storageState?: BrowserContextOptions['storageState'];
}

interface Cost {
  milliseconds: number;
  /** Those that were asked for until then. */
  scripts: { name: string; bytes: number }[];
}

/** What a start costs with nothing in the browser's cache, beside an app that shows one line. */
export async function run(bench: Bench): Promise<void> {
  const emptyFolder = join(projectRoot, 'dist', 'bench-empty');
  await exportApp('web', emptyFolder, join(__dirname, 'start', 'emptyApp'));
  const emptyApp = await bench.serve({ staticDir: emptyFolder });

  const { page, backend } = await bench.openApp();
  const chatRow = await chatCodeAtRest(page);
  // Carries the signed-in user over to the home starts. IndexedDB has to be asked for, as
  // Playwright leaves it out of the state by default.
  const storageState = await page.context().storageState({ indexedDB: true });
  await page.context().close();

  // By turns, so that whatever else the machine does slows all three alike.
  const empty: Cost[] = [];
  const signIn: Cost[] = [];
  const home: Cost[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    // The three must be pushed once per round each, since the ratios pair them by their position.
    empty.push(await costOf(bench, { url: emptyApp.url, shows: { text: 'Empty' } }));
    signIn.push(await costOf(bench, { url: backend.url, shows: { text: 'Terms' } }));
    home.push(await costOf(bench, { url: backend.url, shows: FIRST_CARD, storageState }));
  }

  printRows(`First screen, ${CPU_SLOWDOWN} × CPU slowdown`, [
    ...costRows('empty app of the same stack', empty),
    ...costRows('sign-in screen', signIn, 490),
    ratioRow('sign-in screen', signIn, empty, 2.7),
    ...costRows('home’s first cards', home, 800),
    ratioRow('home’s first cards', home, empty, 4.4),
    laterPartsRow(home),
    chatRow,
  ]);
}

/**
 * `run` uses this although it stands further up: by the time `run` is called, the module has been
 * evaluated to its end.
 */
const FIRST_CARD: Sought = { selector: '[data-testid=home_feed_trending] img' };

async function costOf(bench: Bench, { url, shows, storageState }: Start): Promise<Cost> {
  const page = await bench.newPage({ storageState, permissions: ['notifications'] });
  // An init script runs before the page's own scripts, so the watch is in place before anything
  // can be drawn.
  await page.addInitScript((sought) => window.probe.watchStart(sought), shows);
  // A new window first loads the browser's own files.
  await page.waitForTimeout(1000);
  const milliseconds = await slowedDown(page, async () => {
    // "commit" returns as soon as the response begins. Waiting for the load event would hold the
    // next call back until after the moment that is sought.
    await page.goto(url, { waitUntil: 'commit' });
    return page.evaluate(() => window.probe.timeUntilShown());
  });
  // Playwright sends this function to the browser as text, so its body may use nothing from this
  // module but its argument.
  const scripts = await page.evaluate(scriptsUntil, milliseconds);
  await page.context().close();
  return { milliseconds, scripts };
}

/**
 * Lists the scripts requested before the given time, counted from the start of the navigation. If
 * the first screen shows at 800 ms, a script requested at 900 ms is left out. `encodedBodySize` is
 * the size before decompression.
 */
function scriptsUntil(time: number): Cost['scripts'] {
  return performance
    .getEntriesByType('resource')
    .filter((entry): entry is PerformanceResourceTiming => entry.name.endsWith('.js'))
    .filter(({ startTime }) => startTime < time)
    .map(({ name, encodedBodySize }) => ({ name, bytes: encodedBodySize }));
}

function costRows(name: string, costs: Cost[], kilobytesAtMost?: number): Row[] {
  // Adds up the scripts of each start before the median is taken: 300,000 and 190,000 bytes make
  // one value of 490 kB.
  const bytes = costs.map(({ scripts }) => scripts.reduce((sum, one) => sum + one.bytes, 0));
  return [
    {
      name: `${name}, compressed scripts`,
      value: median(bytes) / 1000,
      unit: 'kB',
      atMost: kilobytesAtMost,
    },
    { name: `${name}, time`, value: median(costs.map((cost) => cost.milliseconds)), unit: 'ms' },
  ];
}

/**
 * Divides within a round and takes the median afterwards, so that a slow spell of the machine
 * weighs on both sides. With home at 1,200 ms and the empty app at 300 ms, the round gives 4.
 */
function ratioRow(name: string, costs: Cost[], empty: Cost[], atMost: number): Row {
  const ratios = costs.map(
    ({ milliseconds }, round) => milliseconds / (empty[round]?.milliseconds ?? Number.NaN),
  );
  return {
    name: `${name}, against the empty app`,
    value: median(ratios),
    unit: '×',
    atMost,
    note: `from ${Math.min(...ratios).toFixed(1)} to ${Math.max(...ratios).toFixed(1)}`,
  };
}

function laterPartsRow(costs: Cost[]): Row {
  // Scripts from all the rounds go into one list, so a part counts even if a single start loaded
  // it. Names are cut to the file name, as one side holds URLs and the other files on disk.
  const loaded = costs.flatMap(({ scripts }) => scripts.map(({ name }) => basename(name)));
  const parts = Object.entries(LATER_PARTS)
    .filter(([, text]) => scriptsWith(text).some((file) => loaded.includes(file)))
    .map(([part]) => part);
  return {
    name: 'chat, studio, players and markdown in that start',
    value: parts.length,
    atMost: 0,
    note: parts.join(', '),
  };
}

/** Nothing is touched meanwhile. */
async function chatCodeAtRest(page: Page): Promise<Row> {
  await page.getByTestId('benchmark_home_ready').waitFor();
  await page.waitForTimeout(5000);
  // With a limit beyond any start time, the same function lists every script recorded so far.
  const scripts = await page.evaluate(scriptsUntil, Number.MAX_VALUE);
  const loaded = scripts.map(({ name }) => basename(name));
  // The reverse of the check on the first screen: the chat's code must stay out of the start, yet
  // be there after a few idle seconds.
  const missing = scriptsWith(LATER_PARTS.chat).filter((file) => !loaded.includes(file));
  return {
    name: 'scripts of the chat missing after 5 s on home',
    value: missing.length,
    atMost: 0,
  };
}

function scriptsWith(text: string): string[] {
  const files = readdirSync(scriptsFolder).filter(
    (file) => file.endsWith('.js') && readFileSync(join(scriptsFolder, file)).includes(text),
  );
  // Without the error, a marker that has vanished from the code would match no file, and its part
  // would count as never loaded.
  if (files.length === 0) throw new Error(`No script holds "${text}" any more.`);
  return files;
}
