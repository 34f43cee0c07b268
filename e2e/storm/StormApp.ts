import { copyFileSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser, BrowserContext, Page } from '@playwright/test';
import { createBackend } from '../../backend/createBackend';
import { Piece } from './Piece';
import { StormBackend } from './StormBackend';
import { Wire } from './Wire';

declare global {
  interface Window {
    tellUnsent(isNew: boolean): void;
    passTime(ms: number): Promise<void>;
  }
}

/** Plays pieces one after another. Only the browser's cache outlasts one. */
export class StormApp {
  private readonly folder = mkdtempSync(join(tmpdir(), 'mirelo-storm-'));
  private readonly freshDatabase = join(this.folder, 'fresh.db');
  private readonly wire = new Wire(() => this.backend?.port ?? 0);
  private backend: StormBackend | null = null;
  private piece: Piece | null = null;
  private url = '';

  private constructor(private readonly context: BrowserContext) {}

  static async open(browser: Browser): Promise<StormApp> {
    const app = new StormApp(
      await browser.newContext({
        viewport: { width: 390, height: 844 },
        hasTouch: true,
        isMobile: true,
        permissions: ['notifications'],
        // The engine is tried, not the looks: frames of a few points cost next to nothing.
        deviceScaleFactor: 0.1,
        reducedMotion: 'reduce',
      }),
    );
    app.url = `http://localhost:${await app.wire.open()}`;
    await (await createBackend({ databasePath: app.freshDatabase })).close();
    await app.context.exposeFunction('tellUnsent', (isNew: boolean) =>
      app.piece?.hearNotice(isNew),
    );
    await app.context.addInitScript({ path: join(__dirname, 'movableClock.js') });
    await app.context.addInitScript(watchNotices);
    return app;
  }

  async play(steps: readonly string[]): Promise<Piece> {
    const { context, url, wire } = this;
    const databasePath = join(this.folder, 'storm.db');
    copyFileSync(this.freshDatabase, databasePath);
    const backend = new StormBackend(databasePath);
    this.backend = backend;
    await backend.start();
    backend.signedIn('kabir', url);
    await context.setStorageState(backend.signedIn('noor', url));
    const piece = await Piece.begin(() => this.openPage(backend), backend, wire);
    this.piece = piece;
    try {
      for (const step of steps) await piece.perform(step);
      await piece.judge();
      return piece;
    } finally {
      await piece.end();
      await backend.close();
    }
  }

  private async openPage({ aheadMs }: StormBackend): Promise<Page> {
    const page = await this.context.newPage();
    // After many lines a rating is asked for, and after faults the app may tell of them.
    const connectionIssue = page.getByRole('alertdialog', { name: /^Connection Issue/ });
    for (const dismiss of [
      page.getByTestId('rating_dismiss'),
      connectionIssue.getByRole('button', { name: 'Dismiss' }),
    ]) {
      // Either may go by itself, or with the page.
      await page.addLocatorHandler(dismiss, () => dismiss.click({ timeout: 2000 }).catch(() => {}));
    }
    // A page that is loaded again keeps the time of the one before.
    await page.goto(`${this.url}/favicon.ico`);
    await page.evaluate((ahead) => {
      window.name = ahead;
    }, String(aheadMs));
    await page.goto(this.url);
    await page.getByRole('tab').first().waitFor();
    return page;
  }

  async close(): Promise<void> {
    await this.context.close();
    this.wire.close();
    rmSync(this.folder, { recursive: true });
  }
}

/** Runs in the page. A notice counts as told until it is gone. */
function watchNotices() {
  let last = '';
  new MutationObserver(() => {
    const told = [...document.querySelectorAll('[role=alert], [role=status]')]
      .map(({ textContent }) => textContent ?? '')
      .filter((text) => /(not|n[’']t)( be)? sent/i.test(text))
      .join();
    if (told !== last) window.tellUnsent(told.length > last.length);
    last = told;
  }).observe(document, { subtree: true, childList: true, characterData: true });
}
