import type { Locator } from '@playwright/test';
import { expect } from './fixtures';

/**
 * Presses the field, as a person does before typing, and replaces what it holds. A screen that has just
 * come up takes no presses for a moment, and then one presses again.
 */
export async function typeInto(field: Locator, text: string): Promise<void> {
  await expect(async () => {
    await field.click();
    await expect(field).toBeFocused({ timeout: 1000 });
  }).toPass({ timeout: 10_000 });
  await field.fill(text);
}
