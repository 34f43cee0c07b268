import type { Page } from '@playwright/test';

export const settingsRow = (page: Page, id: string) => page.getByTestId(`settings_row_${id}`);

export const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true });

export const pressBackArrow = (page: Page) =>
  page.getByRole('button', { name: 'Back', exact: true }).click();

/** For a screen that no row and no link opens. The profile screen must be in front. */
export function openInProfileStack(page: Page, screen: string): Promise<void> {
  interface Fiber {
    return: Fiber | null;
    memoizedProps?: { navigation?: { navigate(route: string, params: object): void } };
  }
  return page.getByTestId('profile_card').evaluate((card, name) => {
    let fiber: Fiber | null = Object.entries(card).find(([key]) =>
      key.startsWith('__reactFiber'),
    )?.[1];
    while (fiber && !fiber.memoizedProps?.navigation) fiber = fiber.return;
    fiber?.memoizedProps?.navigation?.navigate('ProfileStack', { screen: name });
  }, screen);
}
