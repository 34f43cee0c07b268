import type { Page } from '@playwright/test';
import { REEL_BOTS } from '../../backend/home/showcase';
import { expect, signedInTest as test } from '../fixtures';
import { openHome, tabOf } from '../home/homePage';
import { failAnswers } from '../restFaults';

const items = REEL_BOTS.map((slug, id) => ({
  id,
  slug,
  title: slug,
  video_url: `/media/reels/${slug}.mp4`,
}));
test.use({
  overrides: {
    home: [tabOf('first', { slug: 'reels', type: 'horizontal-reel-grid-1-row', items })],
  },
});

const PLACES = [
  { place: 'home', open: openHome },
  { place: 'the scenes', open: (page: Page) => page.goto('/k/reels') },
];

for (const { place, open } of PLACES) {
  test(`a lost video comes by itself: ${place}`, async ({ page }) => {
    const videos = /^\/media\/reels\/.*\.(mp4|m3u8|ts|m4s)$/;
    const mend = await failAnswers(page, videos, 'network');
    const lost = page.waitForEvent('requestfailed', (request) => videos.test(pathOf(request)));
    await open(page);
    await lost;
    // Past what a player tries by itself.
    await page.waitForTimeout(8000);
    await mend();
    const isPlaying = () =>
      page
        .locator('video')
        .evaluateAll((all: HTMLVideoElement[]) =>
          all.some(({ paused, currentTime }) => !paused && currentTime > 0),
        );
    await expect.poll(isPlaying, { timeout: 30_000 }).toBe(true);
  });
}

const pathOf = (request: { url(): string }) => new URL(request.url()).pathname;
