import type { APIRequestContext, Page } from '@playwright/test';
import { expect, test } from './fixtures';

/** Where a link leads: the address says which screen is in front. */
const SCREEN_LINKS = [
  ['/k/chat/captain-rook?source=notification', '/chat/captain-rook'],
  ['/k/bot/captain-rook?name=Rook', '/bot/captain-rook'],
  ['/k/scenes/captain-rook', '/scenes/captain-rook'],
  ['/k/streak', '/streaks'],
] as const;
const MAIN_LINKS = [
  ['/k/chats', '/chats'],
  ['/k/tab/trending', '/'],
  ['/nonsense/captain-rook', '/'],
] as const;

test('a link from before the sign-in opens afterwards, once', async ({ page, request }) => {
  await createProfile(request);
  await page.goto('/k/chat/captain-rook');
  await signIn(page);
  await expect(page).toHaveURL('/chat/captain-rook');

  await page.goto('/');
  await expectMainTabs(page);
  await expect(page).toHaveURL('/');
});

test('a link that is no first screen opens on the main tabs after the sign-in', async ({
  page,
  request,
}) => {
  await createProfile(request);
  await page.goto('/k/streaks');
  await signIn(page);
  await expect(page).toHaveURL('/streaks');
});

test('links open from a cold start', async ({ page, request }) => {
  await createProfile(request);
  await page.goto('/');
  await signIn(page);
  await expectMainTabs(page);

  for (const [link, address] of [...SCREEN_LINKS, ...MAIN_LINKS]) {
    await page.goto(link);
    await expect(page, link).toHaveURL(address);
  }
});

test('links open in the running app; back leads out of them, and a reload stays', async ({
  page,
  request,
}) => {
  await createProfile(request);
  await page.goto('/');
  await signIn(page);
  await expectMainTabs(page);

  for (const [link, address] of SCREEN_LINKS) {
    await openInRunningApp(page, link);
    await expect(page, link).toHaveURL(address);
    await page.goBack();
    await expect(page, `back from ${link}`).toHaveURL('/');
  }

  await openInRunningApp(page, '/k/bot/captain-rook');
  await expect(page).toHaveURL('/bot/captain-rook');
  await page.reload();
  await expect(page).toHaveURL('/bot/captain-rook');
});

/** What a browser reports when its address changes without the page being loaded anew. */
async function openInRunningApp(page: Page, link: string): Promise<void> {
  await page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, link);
}

async function expectMainTabs(page: Page): Promise<void> {
  await expect(page.getByRole('tab').first()).toBeVisible();
}

/** The sign-in screen offers the account of this browser's Truecaller by itself. */
async function signIn(page: Page): Promise<void> {
  await page.getByRole('dialog').getByRole('button', { name: 'Continue' }).click();
}

/** Lets that account have its profile already. */
async function createProfile(request: APIRequestContext): Promise<void> {
  const send = async (path: string, data: object, headers?: Record<string, string>) => {
    const answer = await request.post(path, { data, headers });
    expect(answer.ok(), path).toBe(true);
    return answer.json();
  };
  const proof = await send('/v1/identity/truecaller/consent', {});
  const { token } = await send('/v1/users/auth/truecaller/', proof);
  const { id_token } = await send('/v1/identity/sign-in', { custom_token: token });
  const profile = { full_name: 'Ishaan', gender: 'Male', age: 25 };
  await send('/v1.1/users/onboarding/', profile, { Authorization: `Bearer ${id_token}` });
}
