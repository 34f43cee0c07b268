import type { Locator } from '@playwright/test';
import { expect } from './fixtures';

/** Presses the field, as a person does before typing, and replaces what it holds. */
export async function typeInto(field: Locator, text: string): Promise<void> {
  await field.click();
  await expect(field).toBeFocused();
  await field.fill(text);
}
