import { test as base, expect } from '@playwright/test';
import type { ConfigOverrides } from '../backend/config/config';
import { type Backend, createBackend } from '../backend/createBackend';
import { webBuildFolder } from '../scripts/webBuild';

export { expect };

/** Every journey runs the built app against a backend of its own. */
export const test = base.extend<{ backend: Backend; overrides: ConfigOverrides | undefined }>({
  /** What a journey's backend configures differently: `test.use({ overrides: … })`. */
  overrides: [undefined, { option: true }],
  backend: async ({ overrides }, use) => {
    const backend = await createBackend({ staticDir: webBuildFolder, overrides });
    await use(backend);
    await backend.close();
  },
  baseURL: async ({ backend }, use) => use(backend.url),
  /** No journey may leave an error behind that nobody caught. */
  page: async ({ page }, use) => {
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    await use(page);
    expect(errors).toEqual([]);
  },
});
