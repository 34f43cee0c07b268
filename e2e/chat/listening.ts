import type { Page } from '@playwright/test';

declare global {
  interface Window {
    startedPlayers: Set<HTMLMediaElement>;
  }
}

/**
 * Hears what the pages that are opened afterwards play. Everything plays at a sixteenth of its speed,
 * so that nothing ends by itself on a slow machine.
 */
export async function listenTo(page: Page) {
  await page.addInitScript(() => {
    window.startedPlayers = new Set();
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      window.startedPlayers.add(this);
      this.playbackRate = 1 / 16;
      return play.call(this);
    };
  });

  return {
    /** The addresses that can be heard now, each with its whole second. */
    sounding: () =>
      page.evaluate(() =>
        [...window.startedPlayers]
          .filter(({ paused, muted, error }) => !paused && !muted && !error)
          .map(({ src, currentTime }) => ({ src, second: Math.floor(currentTime) })),
      ),
    windTo: (second: number) =>
      page.evaluate((to) => {
        for (const player of window.startedPlayers) if (!player.paused) player.currentTime = to;
      }, second),
  };
}
