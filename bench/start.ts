/*
 * Times a cold start for three cases: the app signed out, the app signed in, and an almost empty
 * app. `benchStart` builds and serves both apps, `signInOnce` captures a signed-in browser state
 * without slowdown or timing, and `measure` opens each page several times and returns its medians
 * as two table cells.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, type BrowserContextOptions, chromium } from '@playwright/test';
import { createBackend } from '../backend/createBackend';
import { createProfile, signIn } from '../e2e/signIn';
import { buildWebApp, exportApp, webBuildFolder } from '../scripts/webBuild';
import { median, printTable } from './report';

const CPU_SLOWDOWN = 4;
const RUNS = 5;
const VIEWPORT = { width: 390, height: 844 };

type UserData = BrowserContextOptions['storageState'];

/** What a start costs with nothing in the browser's cache, beside an app that shows one line. */
export async function benchStart(executablePath: string): Promise<void> {
  const emptyFolder = mkdtempSync(join(tmpdir(), 'mirelo-empty-'));
  await buildWebApp();
  await exportApp('web', emptyFolder, join(__dirname, 'emptyApp'));

  const app = await createBackend({ staticDir: webBuildFolder });
  const emptyApp = await createBackend({ staticDir: emptyFolder });
  const browser = await chromium.launch({ executablePath });
  try {
    const user = await signInOnce(browser, app.url);
    printTable(`First screen, ${CPU_SLOWDOWN} × CPU slowdown`, [
      ['', 'scripts, compressed', 'time'],
      ['sign-in screen', ...(await measure(browser, app.url, 'Terms'))],
      ['main tabs, signed in', ...(await measure(browser, app.url, 'Chats', user))],
      ['empty app of the same stack', ...(await measure(browser, emptyApp.url, 'Empty'))],
    ]);
  } finally {
    await browser.close();
    await Promise.all([app.close(), emptyApp.close()]);
    rmSync(emptyFolder, { recursive: true, force: true });
  }
}

async function signInOnce(browser: Browser, baseURL: string): Promise<UserData> {
  const context = await browser.newContext({ baseURL, viewport: VIEWPORT });
  // `context.request` shares its cookies with the pages of this context.
  await createProfile(context.request);
  const page = await context.newPage();
  await page.goto('/');
  await signIn(page);
  await page.getByRole('tab', { name: 'Chats' }).waitFor();
  // Taken only once the main tabs are up. Playwright leaves IndexedDB out unless asked for it.
  const user = await context.storageState({ indexedDB: true });
  await context.close();
  return user;
}

async function measure(
  browser: Browser,
  url: string,
  firstText: string,
  user?: UserData,
): Promise<string[]> {
  const kilobytes: number[] = [];
  const milliseconds: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    // A new context has an empty cache, so no run gains from the one before. Without `user` it is
    // signed out.
    const context = await browser.newContext({ viewport: VIEWPORT, storageState: user });
    const page = await context.newPage();
    const devTools = await context.newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });

    const start = performance.now();
    // Returns as soon as the navigation is committed; the waits below, not the load event, decide
    // when the screen is there.
    await page.goto(url, { waitUntil: 'commit' });
    await page.getByText(firstText).first().waitFor();
    // Counts the scripts loaded by the time the text is there. `encodedBodySize` is the size
    // before decompression, without headers.
    const bytes = await page.evaluate(() =>
      performance
        .getEntriesByType('resource')
        .filter((entry): entry is PerformanceResourceTiming => entry.name.endsWith('.js'))
        .reduce((sum, entry) => sum + entry.encodedBodySize, 0),
    );
    // The text may already stand beneath the launch screen, so the time runs until that is gone
    // from the document.
    await page.locator('#launch-screen').waitFor({ state: 'detached' });
    milliseconds.push(performance.now() - start);
    kilobytes.push(bytes / 1000);
    await context.close();
  }
  return [`${Math.round(median(kilobytes))} kB`, `${Math.round(median(milliseconds))} ms`];
}
