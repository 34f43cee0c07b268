import type { CDPSession, Page } from '@playwright/test';
import type { Backend } from '../../backend/createBackend';
import { openInRunningApp } from '../../e2e/openInRunningApp';
import type { Bench } from '../harness/Bench';
import { medianOf, printRows, type Row } from '../report';

const VISITS = 50;
const FIRST_VISITS = 5;

/** Less than one in a hundred: the engine's own tables grow in steps. */
const HEAP_NOISE_KILOBYTES = 200;

interface Holdings {
  heapKilobytes: number;
  listeners: number;
  timers: number;
  nodes: number;
}

declare global {
  var runningTimers: Set<number>;
}

export async function run(bench: Bench): Promise<void> {
  printRows(`After ${VISITS} visits, more than after the first ${FIRST_VISITS}`, [
    ...(await growthOf(bench, 'chats', '/k/chat/', 'message_list')),
    ...(await growthOf(bench, 'profiles', '/k/bot/', 'bot_profile')),
  ]);
}

async function growthOf(bench: Bench, name: string, link: string, testID: string): Promise<Row[]> {
  const { page, backend } = await bench.openApp();
  await page.clock.install();
  await page.addInitScript(countTimers);
  await page.addInitScript(claimLayoutEventShape);
  await page.reload();
  await page.getByTestId('benchmark_home_ready').waitFor();
  const devTools = await page.context().newCDPSession(page);

  async function visit(slugs: string[]): Promise<Holdings> {
    for (const slug of slugs) {
      await openInRunningApp(page, link + slug);
      await untilCount(page, testID, 1);
      await page.waitForTimeout(300);
      await page.evaluate(() => history.back());
      await untilCount(page, testID, 0);
      // Lets the browser's history come to rest before the next link.
      await page.waitForTimeout(300);
    }
    return holdingsOf(page, devTools);
  }

  const slugs = botSlugs(backend);
  const before = await visit(slugs.slice(0, FIRST_VISITS));
  const after = await visit(slugs.slice(FIRST_VISITS));
  await page.context().close();

  const row = (label: string, key: keyof Holdings, atMost = 0, unit?: string): Row => ({
    name: `${name}, ${label}`,
    value: after[key] - before[key],
    unit,
    atMost,
    note: `from ${Math.round(before[key])}`,
  });
  return [
    row('heap', 'heapKilobytes', HEAP_NOISE_KILOBYTES, 'kB'),
    row('listeners', 'listeners'),
    row('timers', 'timers'),
    row('page nodes', 'nodes'),
  ];
}

/** Where the catalogue ends, it begins anew. */
function botSlugs({ deps }: Backend): string[] {
  const slugs = deps.bots.listed().map(({ slug }) => slug);
  return Array.from({ length: VISITS }, (_, visit) => slugs[visit % slugs.length] ?? '');
}

/** Waiting for a locator would hold on to its element. */
async function untilCount(page: Page, testID: string, count: number): Promise<void> {
  await page.waitForFunction(
    ([id, wanted]) => document.querySelectorAll(`[data-testid="${id}"]`).length === wanted,
    [testID, count],
  );
}

async function holdingsOf(page: Page, devTools: CDPSession): Promise<Holdings> {
  // What is cached for a while is no leak.
  for (const time of ['00:10', '30:00', '00:10']) {
    await page.waitForTimeout(1500);
    await page.clock.fastForward(time);
  }
  await page.waitForTimeout(1500);
  for (let pass = 0; pass < 3; pass += 1) await devTools.send('HeapProfiler.collectGarbage');
  const { nodes, jsEventListeners } = await devTools.send('Memory.getDOMCounters');
  // The carousel has no timer while it turns, so one look may count one too few.
  const timers = await medianOf(9, async () => {
    await page.waitForTimeout(500);
    return page.evaluate(() => runningTimers.size);
  });
  return {
    heapKilobytes: (await heapBytes(devTools)) / 1000,
    listeners: jsEventListeners,
    timers,
    nodes,
  };
}

interface HeapSnapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } };
  /** The fields of one object after those of the other. */
  nodes: number[];
  strings: string[];
}

/**
 * The app's objects and buffers. Compiled code grows as the engine optimises what runs often, and the
 * browser's own records grow because it is being watched.
 */
async function heapBytes(devTools: CDPSession): Promise<number> {
  const chunks: string[] = [];
  const keep = ({ chunk }: { chunk: string }) => chunks.push(chunk);
  devTools.on('HeapProfiler.addHeapSnapshotChunk', keep);
  await devTools.send('HeapProfiler.takeHeapSnapshot');
  devTools.off('HeapProfiler.addHeapSnapshotChunk', keep);

  const { snapshot, nodes, strings }: HeapSnapshot = JSON.parse(chunks.join(''));
  const {
    node_fields: fields,
    node_types: [types],
  } = snapshot.meta;
  const read = (node: number, field: string) => nodes[node + fields.indexOf(field)] ?? 0;
  let bytes = 0;
  for (let node = 0; node < nodes.length; node += fields.length) {
    const type = types[read(node, 'type')];
    const isBuffer = strings[read(node, 'name')] === 'system / JSArrayBufferData';
    if (isBuffer || (type !== 'code' && type !== 'native')) bytes += read(node, 'self_size');
  }
  return bytes;
}

/** Runs in the page, before the app. */
const countTimers = `{
  const running = (globalThis.runningTimers = new Set());
  for (const kind of ['Timeout', 'Interval']) {
    const set = globalThis['set' + kind];
    const clear = globalThis['clear' + kind];
    globalThis['set' + kind] = (work, delay, ...values) => {
      const id = set(() => {
        if (kind === 'Timeout') running.delete(id);
        work(...values);
      }, delay);
      running.add(id);
      return id;
    };
    globalThis['clear' + kind] = (id) => {
      running.delete(id);
      clear(id);
    };
  }
}`;

/**
 * A layout event reads its `target` through a getter. The engine keeps the first such getter as part
 * of the event's shape, and with it one element and its whole screen: whichever comes first after a
 * collection. This one is first for good, and holds nothing.
 */
const claimLayoutEventShape = `globalThis.firstLayoutEvent = Object.defineProperty(
  { layout: {} }, 'target', { enumerable: true, get: () => null },
)`;
