import type { Page } from '@playwright/test';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Starts the app on the screen of a link. */
export async function startAt(page: Page, link: string): Promise<void> {
  await page.goto(link);
  await button(page, 'Back').last().waitFor();
}
