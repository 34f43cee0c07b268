import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { createBackend } from '../backend/createBackend';
import { buildWebApp, exportApp, webBuildFolder } from '../scripts/webBuild';
import { median, printTable } from './report';

const CPU_SLOWDOWN = 4;
const RUNS = 5;

interface Start {
  scriptKilobytes: number;
  milliseconds: number;
}

/** What a first visit costs, beside an app of the same stack that shows one line of text. */
export async function benchStart(executablePath: string): Promise<void> {
  const emptyFolder = mkdtempSync(join(tmpdir(), 'mirelo-empty-'));
  await buildWebApp();
  await exportApp('web', emptyFolder, join(__dirname, 'emptyApp'));

  const browser = await chromium.launch({ executablePath });
  try {
    const app = await measure(browser, webBuildFolder, (page) =>
      page.getByText('Terms').first().waitFor(),
    );
    const empty = await measure(browser, emptyFolder, (page) => page.getByText('Empty').waitFor());
    printTable(`First screen, first visit, ${CPU_SLOWDOWN} × CPU slowdown`, [
      ['', 'scripts, compressed', 'time'],
      ['sign-in screen', `${app.scriptKilobytes} kB`, `${app.milliseconds} ms`],
      ['empty app of the same stack', `${empty.scriptKilobytes} kB`, `${empty.milliseconds} ms`],
    ]);
  } finally {
    await browser.close();
    rmSync(emptyFolder, { recursive: true, force: true });
  }
}

async function measure(
  browser: Browser,
  staticDir: string,
  firstScreen: (page: Page) => Promise<void>,
): Promise<Start> {
  const backend = await createBackend({ staticDir });
  const starts: Start[] = [];
  try {
    for (let run = 0; run < RUNS; run += 1) {
      starts.push(await openOnce(browser, backend.url, firstScreen));
    }
  } finally {
    await backend.close();
  }
  return {
    scriptKilobytes: median(starts.map((start) => start.scriptKilobytes)),
    milliseconds: median(starts.map((start) => start.milliseconds)),
  };
}

async function openOnce(
  browser: Browser,
  url: string,
  firstScreen: (page: Page) => Promise<void>,
): Promise<Start> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });

  const start = performance.now();
  await page.goto(url, { waitUntil: 'commit' });
  await firstScreen(page);
  const milliseconds = Math.round(performance.now() - start);
  const bytes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry): entry is PerformanceResourceTiming => entry.name.endsWith('.js'))
      .reduce((sum, entry) => sum + entry.encodedBodySize, 0),
  );
  await context.close();
  return { scriptKilobytes: Math.round(bytes / 1000), milliseconds };
}
