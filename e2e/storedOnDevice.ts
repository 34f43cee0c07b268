import type { Page } from '@playwright/test';
import { builtStorageKey } from '../scripts/settings';
import { createStoreCipher } from '../src/platform/storage/storeCipher';

/** What the app's key-value stores hold by now. In local storage even the keys are sealed. */
export async function storedOnDevice(page: Page): Promise<Record<string, unknown>> {
  const { open } = createStoreCipher(builtStorageKey());
  const sealed = await page.evaluate(() => Object.values<string>(localStorage));
  return Object.fromEntries(sealed.map(open).filter((entry) => entry !== undefined));
}
