import type { Page } from '@playwright/test';

export const reelAt = (page: Page, index: number) => page.getByTestId(`reel_${index}`);

/** The test ids of the pages whose video runs. */
export function playingReels(page: Page): Promise<(string | undefined)[]> {
  return page
    .locator('video')
    .evaluateAll((videos: HTMLVideoElement[]) =>
      videos
        .filter(({ paused, currentTime }) => !paused && currentTime > 0)
        .map((video) => video.closest<HTMLElement>('[data-testid^="reel_"]')?.dataset.testid),
    );
}
