import type { Page } from '@playwright/test';

export const NOVELS = 'Introducing Chat Novels';
export const CHALLENGE = 'Can you win the Challenge?';
export const REWARD = 'Daily reward';
export const NOTIFICATIONS = 'Don’t miss your messages';

export const promptOf = (page: Page, name: string) => page.getByRole('dialog', { name });
export const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).click();

/** Opens the app, and chooses a sample account by its name. */
export async function signInAs(page: Page, name: string): Promise<void> {
  await page.goto('/');
  await chooseAccount(page, name);
}

/** From the sign-in screen as it first shows. */
export async function chooseAccount(page: Page, name: string): Promise<void> {
  await press(page, 'Use another mobile number');
  await press(page, 'Or Login using another method');
  await press(page, 'Continue with Google');
  await page.getByRole('button', { name }).click();
}

/** The browser's question for notifications is only ever closed; the page's body counts them. */
export function leaveNotificationsOpen(page: Page) {
  return page.addInitScript(() => {
    Object.defineProperty(Notification, 'permission', { value: 'default' });
    Notification.requestPermission = async () => {
      document.body.dataset.asked = String(Number(document.body.dataset.asked ?? 0) + 1);
      return 'default';
    };
  });
}
