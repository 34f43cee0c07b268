/*
 * Measures the streak banner as it comes in, as it tucks away under a scrolling feed, and as coins
 * fly after a claim. Each scenario opens its own app with a seeded streak history and closes the
 * page when done. Frames and renders come from separate passes over the same movement. Render
 * counts are narrowed by component name to the banner and its surroundings, which is why the apps
 * keep their names.
 */
import type { Page } from '@playwright/test';
import { type StreakHistory, setStreakHistory } from '../../backend/streaks/streakControls';
import { feedOf } from '../../e2e/home/homePage';
import type { Bench } from '../harness/Bench';
import { drag, scrollSteadily } from '../measure/finger';
import { framesDuring, framesRow } from '../measure/frames';
import { rendersDuring, rendersRow } from '../measure/renders';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { printRows, type Row } from '../report';

const SPRING_MS = 900;
const HOLD_MS = 2500;
const FLIGHT_MS = 1000;
/** The screen and the layer, once, if the coins are gone before the count ends. */
const REMOVAL_RENDERS = 2;

const bannerOf = (page: Page) => page.getByTestId('streak_banner');

export async function run(bench: Bench): Promise<void> {
  // The awaits in this array run from top to bottom, so the scenarios never share the machine.
  printRows(`The streak banner, ${CPU_SLOWDOWN} × CPU slowdown`, [
    ...(await entranceAndTuck(bench)),
    framesRow('the coins fly', await duringFlight(bench, framesDuring)),
    rendersRow(
      'the coins fly',
      ofBanner(await duringFlight(bench, rendersDuring)),
      REMOVAL_RENDERS,
    ),
  ]);
}

async function openWith(bench: Bench, history: StreakHistory): Promise<Page> {
  const { page } = await bench.openApp({
    keepsNames: true,
    seed: ({ deps }, { userId }) => setStreakHistory(deps, userId, history),
  });
  await bannerOf(page).waitFor();
  // Waits out the entrance, so that callers get a banner at rest.
  await page.waitForTimeout(SPRING_MS);
  return page;
}

async function entranceAndTuck(bench: Bench): Promise<Row[]> {
  const page = await openWith(bench, 'none');

  // A swiped banner comes again with the next visit, by when the feed has long been drawn.
  await drag(bannerOf(page), { yDistance: 60 });
  await page.getByRole('tab', { name: 'Chats' }).click();
  await page.waitForTimeout(SPRING_MS);
  await page.getByRole('tab', { name: 'Home' }).click();
  // Keeps the frames of the tab change out of the entrance.
  await page.waitForTimeout(600);
  const entrance = await framesDuring(page, async () => {
    await bannerOf(page).waitFor();
    await page.waitForTimeout(SPRING_MS);
  });

  // Never quite away, which would dismiss it.
  await page.waitForTimeout(HOLD_MS);
  const tuckAndShow = async () => {
    // 25 px at 60 px a second take about 0.4 s, so the four moves last some 1.7 s. They add up to
    // zero, which lets the second pass start from the same offset as the first.
    for (const distance of [25, -25, 25, -25]) {
      await scrollSteadily(feedOf(page, 'trending'), distance, 60);
    }
  };
  const tuckFrames = await framesDuring(page, tuckAndShow);
  const tuckRenders = await rendersDuring(page, tuckAndShow);
  await page.close();

  return [
    framesRow('it comes in', entrance),
    framesRow('it tucks and shows', tuckFrames),
    rendersRow('it tucks and shows', ofBanner(tuckRenders), 0),
  ];
}

/**
 * Claims the reward and hands the flight to the given measure, whose result type passes through.
 * The claim uses up the earned streak, so each measure needs a call of its own with a newly seeded
 * app.
 */
async function duringFlight<Result>(
  bench: Bench,
  measure: (page: Page, action: () => Promise<unknown>) => Promise<Result>,
): Promise<Result> {
  const page = await openWith(bench, 'earned');
  await bannerOf(page).getByRole('button', { name: 'Claim', exact: true }).click();
  // The banner has to be gone before "Continue" is pressed, after which the flight is watched for
  // a second.
  await bannerOf(page).waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  const result = await measure(page, () => page.waitForTimeout(FLIGHT_MS));
  await page.close();
  return result;
}

/** The feed's carousel moves on by itself meanwhile. */
function ofBanner<Render extends { name: string }>(renders: Render[]): Render[] {
  // Matches the start of a name, so `StreakBanner` also takes in components whose longer names
  // begin with it. Without `keepsNames` the pattern could find nothing, and the rows would show
  // zero.
  return renders.filter(({ name }) => /^(HomeScreen|StreakBanner|CoinFlight|Flying)/.test(name));
}
