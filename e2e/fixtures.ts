import { test as base, expect } from '@playwright/test';
import { type Backend, createBackend } from '../backend/createBackend';
import { webBuildFolder } from '../scripts/webBuild';

export { expect };

/** Every journey runs the built app against a backend of its own. */
export const test = base.extend<{ backend: Backend }>({
  // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the pattern
  backend: async ({}, use) => {
    const backend = await createBackend({ staticDir: webBuildFolder });
    await use(backend);
    await backend.close();
  },
  baseURL: async ({ backend }, use) => use(backend.url),
});
