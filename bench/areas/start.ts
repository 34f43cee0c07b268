import { join } from 'node:path';
import type { BrowserContextOptions } from '@playwright/test';
import { projectRoot } from '../../scripts/settings';
import { exportApp } from '../../scripts/webBuild';
import type { Bench } from '../harness/Bench';
import { CPU_SLOWDOWN, slowedDown } from '../measure/slowdown';
import { median, printRows, type Row } from '../report';

const RUNS = 5;
const SIGN_IN_KILOBYTES = 490;

interface Start {
  name: string;
  url: string;
  firstText: string;
  storageState?: BrowserContextOptions['storageState'];
  kilobytesAtMost?: number;
}

/** What a start costs with nothing in the browser's cache, beside an app that shows one line. */
export async function run(bench: Bench): Promise<void> {
  const emptyFolder = join(projectRoot, 'dist', 'bench-empty');
  await exportApp('web', emptyFolder, join(__dirname, 'start', 'emptyApp'));
  const emptyApp = await bench.serve({ staticDir: emptyFolder });

  const { page, backend } = await bench.openApp();
  const storageState = await page.context().storageState({ indexedDB: true });
  await page.context().close();

  const starts: Start[] = [
    {
      name: 'sign-in screen',
      url: backend.url,
      firstText: 'Terms',
      kilobytesAtMost: SIGN_IN_KILOBYTES,
    },
    { name: 'main tabs, signed in', url: backend.url, firstText: 'Chats', storageState },
    { name: 'empty app of the same stack', url: emptyApp.url, firstText: 'Empty' },
  ];
  const rows: Row[] = [];
  for (const start of starts) rows.push(...(await measure(bench, start)));
  printRows(`First screen, ${CPU_SLOWDOWN} × CPU slowdown`, rows);
}

async function measure(bench: Bench, start: Start): Promise<Row[]> {
  const kilobytes: number[] = [];
  const milliseconds: number[] = [];
  for (let turn = 0; turn < RUNS; turn += 1) {
    const page = await bench.newPage({ storageState: start.storageState });
    await slowedDown(page, async () => {
      const begin = performance.now();
      await page.goto(start.url, { waitUntil: 'commit' });
      await page.getByText(start.firstText).first().waitFor();
      kilobytes.push((await page.evaluate(scriptBytes)) / 1000);
      await page.locator('#launch-screen').waitFor({ state: 'detached' });
      milliseconds.push(performance.now() - begin);
    });
    await page.context().close();
  }
  return [
    {
      name: `${start.name}, compressed scripts`,
      value: median(kilobytes),
      unit: 'kB',
      atMost: start.kilobytesAtMost,
    },
    { name: `${start.name}, time`, value: median(milliseconds), unit: 'ms' },
  ];
}

function scriptBytes(): number {
  return performance
    .getEntriesByType('resource')
    .filter((entry): entry is PerformanceResourceTiming => entry.name.endsWith('.js'))
    .reduce((sum, entry) => sum + entry.encodedBodySize, 0);
}
