import type { APIRequestContext, Page } from '@playwright/test';
import { expect } from './fixtures';

/** The sign-in screen offers the account of this browser's Truecaller by itself. */
export async function signIn(page: Page): Promise<void> {
  await page.getByRole('dialog').getByRole('button', { name: 'Continue' }).click();
}

/** Where a sign-in with a profile leads. */
export async function expectMainTabs(page: Page): Promise<void> {
  await expect(page.getByRole('tab').first()).toBeVisible();
}

/** Lets that account have its profile already. */
export async function createProfile(request: APIRequestContext): Promise<void> {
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
