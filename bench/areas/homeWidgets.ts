/*
 * Measures home's carousels and the scrolling of its first tab, on one page. Two carousels are
 * dragged on their own tabs, then a third tab is opened and left alone to see whether the hidden
 * ones go on drawing. That idle check has to follow the drags, since by then both carousels have
 * been on the screen. After each change of tab a pause lets the page settle.
 */
import type { Page } from '@playwright/test';
import type { Bench } from '../harness/Bench';
import { drag, holdAndMove, scrollSteadily } from '../measure/finger';
import { framesDuring, framesRow } from '../measure/frames';
import { rendersDuring, rendersRow } from '../measure/renders';
import { scrollRows } from '../measure/scrolling';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { printRows, type Row } from '../report';

const SWIPE = { from: { x: 0.85, y: 0.5 }, xDistance: -240 };
/** Longer than a card rests and slides. */
const AUTOPLAY_STEP_MS = 5500;
const SETTLE_MS = 900;

export async function run(bench: Bench): Promise<void> {
  const { page } = await bench.openApp({ keepsNames: true, account: 'asha' });
  const banner = await dragRows(page, 'the banner carousel', 'home-full-banner-carousel');

  await page.getByTestId('home_tab_stories').click();
  await page.waitForTimeout(SETTLE_MS);
  const looped = await dragRows(page, 'the parallax carousel', 'home-feature-carousel');

  await page.getByTestId('home_tab_companions').click();
  await page.waitForTimeout(SETTLE_MS);
  const unseen = await rendersDuring(page, () => page.waitForTimeout(AUTOPLAY_STEP_MS));

  await page.getByTestId('home_tab_trending').click();
  await page.waitForTimeout(SETTLE_MS);
  const scrolling = await scrollRows('scrolling through the first tab', page, () =>
    scrollSteadily(page.getByTestId('home_feed_trending'), 4500, 2000),
  );

  printRows(`Home's widgets, ${CPU_SLOWDOWN} × CPU slowdown`, [
    ...banner,
    ...looped,
    rendersRow(
      'carousels on other tabs',
      unseen.filter(({ name }) => name.includes('Carousel')),
      0,
    ),
    ...scrolling,
  ]);
}

/**
 * Frames and renders come from separate gestures. The frames cover three whole drags with their
 * settling, the renders only a finger that moves and stays down.
 */
async function dragRows(page: Page, name: string, testId: string): Promise<Row[]> {
  const carousel = page.getByTestId(testId).first();
  const frames = await framesDuring(page, async () => {
    for (let times = 0; times < 3; times += 1) {
      await drag(carousel, SWIPE);
      await page.waitForTimeout(SETTLE_MS);
    }
  });
  // The end of the last settle draws the carousel once.
  await page.waitForTimeout(SETTLE_MS);
  // The callback fills this in with the function that lifts the finger. It is called after the
  // recording has ended, so the draw at the end of the settling isn't counted as part of the drag.
  let lift = async () => {};
  const renders = await rendersDuring(page, async () => {
    lift = await holdAndMove(carousel, SWIPE);
  });
  await lift();
  // The limit of 39 stands after the spread, so it replaces any that framesRow has set.
  return [
    { ...framesRow(`dragging ${name}`, frames), atMost: 39 },
    rendersRow(`dragging ${name}`, renders, 0),
  ];
}
