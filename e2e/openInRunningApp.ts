import type { Page } from '@playwright/test';

/** What a browser reports when its address changes without the page being loaded anew. */
export async function openInRunningApp(page: Page, link: string): Promise<void> {
  await page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, link);
}
