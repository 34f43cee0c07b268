/*
 * Swipes through the reels tab and watches how soon each reel moves, how many video players exist
 * at once, and what playback redraws. The first reel must be playing before anything is counted.
 * The swipes then run back and forth through the sample feed, and the last count is taken after
 * leaving for the chats.
 */
import type { Page } from '@playwright/test';
import { playingReels } from '../../e2e/reels/reelsPage';
import type { Bench } from '../harness/Bench';
import { drag } from '../measure/finger';
import { rendersDuring, rendersRow } from '../measure/renders';
import { median, printRows } from '../report';

const SWIPES = 50;
/** Of the sample feed. */
const LAST_PAGE = 14;
/** The page on screen, the one before it, and the three that the best devices hold ready. */
const MOST_PLAYERS = 5;

export async function run(bench: Bench): Promise<void> {
  const { page } = await bench.openApp({ keepsNames: true });
  await page.getByRole('tab', { name: 'Scenes' }).tap();
  await untilPlaying(page, 0);
  // Lets the work of the first start pass, so that the two seconds below hold steady playback.
  await page.waitForTimeout(1000);
  const renders = await rendersDuring(page, () => page.waitForTimeout(2000));

  const starts: number[] = [];
  let players = 0;
  for (let swipe = 0, index = 0; swipe < SWIPES; swipe += 1) {
    // Turns round after each 14 swipes: 0 to 13 lead up to reel 14, 14 to 27 back to reel 0, and
    // the fiftieth ends on reel 6. The index thus stays within the feed.
    const step = Math.floor(swipe / LAST_PAGE) % 2 === 0 ? 1 : -1;
    index += step;
    // Started but not awaited: it must be watching before the finger moves, and awaiting it here
    // would hold back the swipe it waits for.
    const start = timeFromRestToMotion(page, index);
    await drag(page.getByTestId('reels'), {
      from: { x: 0.5, y: 0.4 + 0.3 * step },
      yDistance: -550 * step,
    });
    starts.push(await start);
    players = Math.max(players, await page.getByTestId('reels').locator('video').count());
  }

  // Players in the whole document less those inside the reels, taken while the reels are still on
  // screen.
  const elsewhere =
    (await page.locator('video').count()) -
    (await page.getByTestId('reels').locator('video').count());
  await page.getByRole('tab', { name: 'Chats' }).tap();
  await page.waitForURL('**/chats');
  const behind = await page.getByTestId('reels').locator('video').count();

  printRows('The reels tab', [
    { name: 'a preloaded reel moves, median', value: median(starts), unit: 'ms', atMost: 200 },
    { name: `most players in ${SWIPES} swipes`, value: players, atMost: MOST_PLAYERS },
    { name: 'players of other tabs meanwhile', value: elsewhere },
    { name: 'players behind another screen', value: behind, atMost: 0 },
    rendersRow('two seconds of playback', renders, 0),
  ]);
}

async function untilPlaying(page: Page, index: number): Promise<void> {
  while (!(await playingReels(page)).includes(`reel_${index}`)) await page.waitForTimeout(50);
}

/** From the list's last movement to the first frame in which the video's time has gone on. */
function timeFromRestToMotion(page: Page, index: number): Promise<number> {
  return page.evaluate(async (selector) => {
    const list = document.querySelector('[data-testid="reels"]');
    // Each change of the scroll offset restarts the clock, so the limit of 10 s counts from the
    // last movement. A list that stops at 1,000 ms with a video seen running at 1,060 ms gives 60;
    // a video already running while the list still moves gives about 0.
    let [offset, movedAt] = [list?.scrollTop, performance.now()];
    while (performance.now() - movedAt < 10_000) {
      await new Promise(requestAnimationFrame);
      if (list?.scrollTop !== offset) [offset, movedAt] = [list?.scrollTop, performance.now()];
      const video = document.querySelector<HTMLVideoElement>(selector);
      if (video && !video.paused && video.currentTime > 0) return performance.now() - movedAt;
    }
    throw new Error(`${selector} did not play.`);
  }, `[data-testid="reel_${index}"] video`);
}
