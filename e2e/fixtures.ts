import { test as base, expect } from '@playwright/test';
import type { ConfigOverrides } from '../backend/config/config';
import { type SampleAccountId, sampleUser } from '../backend/content/sampleAccounts';
import { type Backend, createBackend } from '../backend/createBackend';
import type { User } from '../backend/users/users';
import { webBuildFolder } from '../scripts/webBuild';
import { QUIET_HOME, signedInState, silencePrompts } from './signedInState';

export { expect };

interface Journey {
  backend: Backend;
  overrides: ConfigOverrides | undefined;
  /** How fast characters type: 0, at once, unless a journey says `test.use({ pace: 1 })`. */
  pace: number;
  /** The lines that the backend has written so far. */
  serverLog: string[];
}

/** Every journey runs the built app against a backend of its own. */
export const test = base.extend<Journey>({
  /** What a journey's backend configures differently: `test.use({ overrides: … })`. */
  overrides: [undefined, { option: true }],
  pace: [0, { option: true }],
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from the pattern
  serverLog: async ({}, use) => use([]),
  backend: async ({ overrides, pace, serverLog }, use) => {
    const backend = await createBackend({
      staticDir: webBuildFolder,
      overrides: { ...QUIET_HOME, ...overrides },
      pace,
      log: (line) => serverLog.push(line),
    });
    await use(backend);
    await backend.close();
  },
  baseURL: async ({ backend }, use) => use(backend.url),
  /** No journey may leave an error behind that nobody caught. */
  page: async ({ page }, use) => {
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    await use(page);
    // A request that the journey has intercepted may still be under way when it ends.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    expect(errors).toEqual([]);
  },
});

interface SignedIn {
  /** Who is signed in: `test.use({ account: 'asha' })`. */
  account: SampleAccountId;
  /** Lets introductions show as they do to a new user. */
  prompts: boolean;
  user: User;
}

/**
 * The first page that such a journey opens finds a user signed in, with a profile and without
 * prompts. Until then the journey can seed `backend.deps` for `user`.
 */
export const signedInTest = test.extend<SignedIn>({
  account: ['ishaan', { option: true }],
  prompts: [false, { option: true }],
  user: async ({ backend, account }, use) => use(sampleUser(backend.deps, account)),
  storageState: async ({ backend, account, user, prompts }, use) => {
    if (!prompts) silencePrompts(backend, user);
    await use(signedInState(backend, account, prompts));
  },
});
