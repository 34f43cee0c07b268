import type { Page } from '@playwright/test';

/** The user puts the app away, or looks at it again. */
export async function showPage(page: Page, isShown: boolean): Promise<void> {
  await page.evaluate(
    (value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    isShown ? 'visible' : 'hidden',
  );
}
