import { join } from 'node:path';
import { type Browser, type BrowserContextOptions, chromium, type Page } from '@playwright/test';
import { buildSync } from 'esbuild';
import { type SampleAccountId, sampleUser } from '../../backend/content/sampleAccounts';
import { type Backend, type BackendOptions, createBackend } from '../../backend/createBackend';
import type { User } from '../../backend/users/users';
import { QUIET_HOME, signedInState, silencePrompts } from '../../e2e/signedInState';
import { CHROMIUM_MISSING, FAKE_MICROPHONE, findChromium } from '../../scripts/chromium';
import { buildWebApp } from '../../scripts/webBuild';

const PHONE = { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true };

/** The lists that are open then hold their rows in advance, and draw no more by themselves. */
export const DRAWN_AHEAD_MS = 2500;

interface AppOptions extends Pick<BackendOptions, 'overrides' | 'pace'> {
  /** Opens the release code with its names left in, which `rendersDuring` needs to tell them. */
  keepsNames?: boolean;
  account?: SampleAccountId;
  /** Fills the backend before the app starts. */
  seed?: (backend: Backend, user: User) => unknown;
}

export interface Stage<Props> {
  page: Page;
  /** Serves the sample pictures, under `/media`. */
  backend: Backend;
  /**
   * Draws the stage with these props, which must be plain data. What equals the previous props keeps
   * its identity, as it would in the app. With null the stage is cleared.
   */
  show(props: Props | null): Promise<void>;
}

/** What an area measures in. Everything starts when it is first asked for, and ends with the area. */
export class Bench {
  private browser?: Browser;
  private readonly backends: Backend[] = [];

  /** The built app at its main tabs, signed in to a backend of its own, as journeys have it. */
  async openApp({
    keepsNames = false,
    account = 'ishaan',
    overrides,
    pace = 0,
    seed,
  }: AppOptions = {}) {
    const staticDir = await buildWebApp(keepsNames ? { name: 'bench-app', keepsNames } : undefined);
    const backend = await this.serve({ staticDir, overrides, pace });
    const user = sampleUser(backend.deps, account);
    silencePrompts(backend, user);
    await seed?.(backend, user);
    const page = await this.newPage({
      baseURL: backend.url,
      storageState: signedInState(backend, account),
      permissions: ['notifications'],
    });
    await page.goto('/');
    await page.getByRole('tab').first().waitFor();
    await page.locator('#launch-screen').waitFor({ state: 'detached' });
    await page.waitForTimeout(DRAWN_AHEAD_MS);
    return { page, backend, user };
  }

  /** The `Stage` that `stages/<name>.tsx` exports, alone under the app's providers. */
  async openStage<Props extends object>(name: string): Promise<Stage<Props>> {
    const staticDir = await buildWebApp({
      name: 'bench-stages',
      keepsNames: true,
      entry: 'bench/harness/stageEntry.tsx',
      sources: ['bench/harness', 'bench/stages'],
    });
    const backend = await this.serve({ staticDir });
    const page = await this.newPage({ baseURL: backend.url });
    await page.goto(`/?stage=${name}`);
    await page.waitForFunction('window.showStage');
    const show = (props: Props | null) =>
      page.evaluate((json) => window.showStage(json), JSON.stringify(props));
    return { page, backend, show };
  }

  async serve(options: BackendOptions): Promise<Backend> {
    const overrides = { ...QUIET_HOME, ...options.overrides };
    const backend = await createBackend({ ...options, overrides });
    this.backends.push(backend);
    return backend;
  }

  /** An empty page of a phone's size with a storage of its own, ready for the ways of `measure`. */
  async newPage(options: BrowserContextOptions = {}): Promise<Page> {
    this.browser ??= await launch();
    const context = await this.browser.newContext({ ...PHONE, ...options });
    const probe = buildSync({
      entryPoints: [join(__dirname, 'probe.ts')],
      bundle: true,
      write: false,
    });
    await context.addInitScript({ content: probe.outputFiles[0]?.text });
    const page = await context.newPage();
    page.on('pageerror', (error) => {
      console.error('The page failed while it was measured.', error);
      process.exitCode = 1;
    });
    return page;
  }

  async close(): Promise<void> {
    await this.browser?.close();
    await Promise.all(this.backends.map((backend) => backend.close()));
  }
}

function launch(): Promise<Browser> {
  const executablePath = findChromium();
  if (!executablePath) throw new Error(CHROMIUM_MISSING);
  return chromium.launch({ executablePath, args: [FAKE_MICROPHONE] });
}
