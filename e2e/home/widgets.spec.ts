/*
 * Checks the widgets of a feed: carousels, rows, reels, rankings and a grid that loads page by
 * page. Most groups replace home with three tabs and put the widget into the middle one, so that a
 * swipe the widget fails to keep would turn the tab and be noticed. Gestures are made at fixed
 * points of the window, which relies on the widget being the first section of its feed. The last
 * two tests open home themselves, one with the usual tabs and one with a single tab.
 */
import type { Locator, Page } from '@playwright/test';
import type { Section } from '../../backend/home/feed';
import { REEL_BOTS } from '../../backend/home/showcase';
import { expect, signedInTest as test } from '../fixtures';
import {
  cards,
  expectTopTab,
  feedOf,
  gridOf,
  offsetOf,
  openHome,
  swipe,
  tabOf,
  topTab,
} from './homePage';

/** The sections stand in the middle tab, so that a swipe either way could turn it. */
function inMiddleTab(...sections: Section[]) {
  const other = (slug: string) => tabOf(slug, gridOf(slug, cards('Other', 2)));
  // The sixty cards below the widget make the feed long enough to scroll.
  const middle = tabOf('middle', ...sections, gridOf('rest', cards('Filler', 60)));
  // Registers the override and the hook for the describe block it is called in, so it belongs in
  // the block's body and not inside a test.
  test.use({ overrides: { home: [other('first'), middle, other('last')] } });
  test.beforeEach(async ({ page }) => {
    await openHome(page);
    await topTab(page, 'middle').click();
    // The page has to have come to rest, or the first gesture would meet a tab that is still
    // turning.
    await expect(feedOf(page, 'middle')).toBeInViewport({ ratio: 1 });
  });
}

/**
 * Keeps to one height and moves in eight steps, so the page sees a drag and not a leap.
 */
async function dragMouse(page: Page, [x, y]: [number, number], toX: number) {
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(toX, y, { steps: 8 });
  await page.mouse.up();
}

/**
 * Rounded to whole points; a target without a box gives NaN, which equals nothing.
 */
const leftOf = async (target: Locator) => Math.round((await target.boundingBox())?.x ?? Number.NaN);

const CAROUSEL = 'horizontal-feature-grid-1-row';
const BOTS = ['meera-stargazer', 'nani-tara', 'pip-garden-robot'];
/**
 * Takes the slugs of real characters in place of the made-up ones, so that a press on a card opens
 * a chat.
 */
const POSTERS = cards('Poster', 3).map((card, index) => ({ ...card, slug: BOTS[index] }));

test.describe('a looped carousel', () => {
  inMiddleTab({ slug: 'ring', type: CAROUSEL, variant: 'parallax', items: POSTERS.slice(0, 2) });

  test('follows finger, mouse and keys, and leaves the tab where it is', async ({ page }) => {
    const carousel = page.getByRole('slider');
    // Its own steps would race those of the journey.
    await page.evaluate(() => {
      Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
      document.dispatchEvent(new Event('visibilitychange'));
    });
    // Goes left, right, left by finger and mouse, then by key. The swipes cover 240 points at the
    // height of the carousel.
    const moves = [
      () => swipe(page, [320, 300], [80, 300]),
      () => swipe(page, [80, 300], [320, 300]),
      () => dragMouse(page, [320, 300], 80),
      () => carousel.press('ArrowLeft'),
    ];
    for (const move of moves) {
      const before = await carousel.getAttribute('aria-valuenow');
      await move();
      // With two cards in a ring, a step either way lands on the other card: 1 becomes 2, and 2
      // becomes 1.
      await expect(carousel).toHaveAttribute('aria-valuenow', before === '1' ? '2' : '1');
      await expectTopTab(page, 'middle');
    }

    // The value counts from 1 and the list from 0, so a value of 2 stands for the second slug.
    const chat = `/chat/${BOTS[Number(await carousel.getAttribute('aria-valuenow')) - 1]}`;
    for (const open of [() => carousel.press('Enter'), () => carousel.tap()]) {
      await expect(page).toHaveURL('/');
      // A press soon after the last one is dropped.
      await expect(async () => {
        // Presses again only while home is still shown. After a slow opening a second press would
        // look for a carousel that is no longer there.
        if (new URL(page.url()).pathname === '/') await open();
        await expect(page).toHaveURL(chat, { timeout: 700 });
      }).toPass();
      await page.goBack();
    }

    await expect(feedOf(page, 'middle')).toBeVisible();
    // Starts below the cards' middle and goes straight up, which has to scroll the feed.
    await swipe(page, [200, 500], [200, 200]);
    await expect.poll(() => offsetOf(page, 'middle')).toBeGreaterThan(100);
  });
});

test.describe('a banner carousel', () => {
  inMiddleTab({ slug: 'banners', type: CAROUSEL, variant: 'full', items: POSTERS });

  test('plays by itself, and offers only the card in the centre', async ({ page }) => {
    const shown = page.getByTestId('home-full-banner-carousel').getByRole('button');
    // Three posters, yet one button: the others must not be open to a press while they are at the
    // side.
    await expect(shown).toHaveCount(1);
    const first = (await shown.getAttribute('aria-label')) ?? '';
    // Nothing is pressed before this, so a new name means that the carousel moved by itself.
    await expect(shown).not.toHaveAccessibleName(first);
    // A card that is just sliding in takes no press yet.
    await expect(async () => {
      await page.mouse.click(195, 300);
      await expect(page).toHaveURL(/chat\//, { timeout: 1000 });
    }).toPass();
  });
});

test.describe('rows', () => {
  inMiddleTab(
    { slug: 'cards', type: 'horizontal-card-grid-1-row', label: 'Cards', items: cards('Card', 4) },
    {
      slug: 'columns',
      type: 'horizontal-bot-grid-3-row',
      label: 'Columns',
      items: cards('Scene', 12),
    },
  );

  test('keep every swipe, at their ends too, and their place', async ({ page }) => {
    const viewAll = page.getByRole('button', { name: 'View all' });
    const last = page.getByRole('button', { name: /Card 4/ });
    // Counts in the page and hands back the live object, from which the total is read at the end.
    const pagerMoves = await feedOf(page, 'middle').evaluateHandle((feed) => {
      const moves = { count: 0 };
      const count = ({ target }: Event) => {
        // An element that contains the feed is the feed itself or something around it, such as the
        // pager. Scrolls of the rows inside are left out.
        if (target instanceof Element && target.contains(feed)) moves.count += 1;
      };
      // Scroll events of elements do not bubble, so they are caught on their way down.
      addEventListener('scroll', count, true);
      return moves;
    });
    await expect(viewAll).toBeHidden();
    // At its start the row has nothing further to the left, so this swipe could be passed on to
    // the tabs.
    await swipe(page, [40, 280], [370, 280]);
    await swipe(page, [370, 280], [20, 280]);
    await expect(last).toBeInViewport({ ratio: 1 });
    await expect(viewAll).toBeVisible();
    // The same at the other end, where the last card is already in full view.
    await swipe(page, [370, 280], [20, 280]);
    await expectTopTab(page, 'middle');
    // The selected tab alone would not show a page that was pulled a little and sprang back.
    expect(await pagerMoves.evaluate(({ count }) => count)).toBe(0);

    // Takes the row far out of view; after the return its last card has to be in view without
    // another swipe.
    await feedOf(page, 'middle').evaluate((feed) => feed.scroll({ top: 5000 }));
    await expect(page.getByText('Filler 30', { exact: true })).toBeInViewport();
    await feedOf(page, 'middle').evaluate((feed) => feed.scroll({ top: 0 }));
    await expect(last).toBeInViewport({ ratio: 1 });
    await viewAll.click();
    await expect(feedOf(page, 'middle')).toBeHidden();
  });

  test('come to rest on a column after a mouse drag, which presses nothing', async ({ page }) => {
    // The place of the first column before the drag is where a later one has to stop. The
    // non-digit in the pattern keeps out Scene 10, 11 and 12.
    const inset = await leftOf(page.getByRole('button', { name: /Scene 1\D/ }));
    await dragMouse(page, [300, 600], 130);
    // With three rows to a column, Scene 4 and Scene 7 head the second and third columns.
    const columnStarts = [4, 7].map((first) =>
      page.getByRole('button', { name: `Scene ${first}` }),
    );
    // A drag of 170 points may settle on either of them, so one within a point of the inset is
    // enough.
    await expect
      .poll(async () =>
        (await Promise.all(columnStarts.map(leftOf))).some((x) => Math.abs(x - inset) <= 1),
      )
      .toBe(true);
    // The drag ended over a card, and letting go there must not have opened it.
    await expect(page).toHaveURL('/');
    await expectTopTab(page, 'middle');
  });
});

test.describe('a reel row', () => {
  const items = REEL_BOTS.map((slug, id) => ({
    id,
    slug,
    title: slug,
    video_url: `/media/reels/${slug}.mp4`,
  }));
  // Its video is not to be played, so the poster is what has to remain. It is put third, after the
  // two reels that the test plays.
  const broken = {
    id: 9,
    title: 'Broken',
    video_url: '/media/none.mp4',
    avatar: '/media/home/nudge.webp',
  };
  inMiddleTab({
    slug: 'reels',
    type: 'horizontal-reel-grid-1-row',
    items: [...items.slice(0, 2), broken, ...items.slice(2)],
  });

  test('plays one video at a time, and a broken one keeps its poster', async ({ page }) => {
    // Gives the positions of the videos that are really running: not paused, muted and past their
    // first moment. Others add an empty list, which flatMap drops.
    const playing = () =>
      page
        .locator('video')
        .evaluateAll((videos: HTMLVideoElement[]) =>
          videos.flatMap((video, index) =>
            !video.paused && video.muted && video.currentTime > 0 ? index : [],
          ),
        );
    await expect.poll(playing).toEqual([0]);
    await page.mouse.move(200, 300);
    // Scrolls sideways by 200, after which the second reel has to run and the first has to have
    // stopped.
    await page.mouse.wheel(200, 0);
    await expect.poll(playing).toEqual([1]);
    await expect(page.getByRole('button', { name: 'Broken' }).locator('img')).toBeVisible();
  });
});

test('rankings have tabs of their own, and their last row can be reached', async ({ page }) => {
  await openHome(page);
  await topTab(page, 'rankings').click();
  await expect(page.getByRole('tabpanel', { name: 'Most played' })).toBeInViewport({ ratio: 0.99 });
  // A swipe to the left turns the inner tabs by one, while the outer tab stays, as checked below.
  await swipe(page, [340, 500], [40, 500]);
  await expect(page.getByTestId('ranking_tab_most-loved-ranking')).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await expectTopTab(page, 'rankings');

  await page.getByRole('tab', { name: 'Rising' }).click();
  const rows = page.getByRole('tabpanel', { name: 'Rising' }).getByRole('button');
  // Brings the mouse over the list, since the wheel scrolls what lies under it.
  await rows.filter({ hasText: 'Coach Simran' }).hover();
  await page.mouse.wheel(0, 2000);
  // The press fails if something covers the row, so opening a chat proves that it can be reached.
  await rows.filter({ has: page.getByRole('img', { name: 'Rank 10' }) }).click();
  await expect(page).toHaveURL(/chat\//);
});

test.describe('a grid alone, under a fixed header', () => {
  // The nudge is an item of the grid like the cards: with the 23 heroes it makes 24 items, or
  // three pages of 8.
  const nudge = {
    id: -1,
    slug: 'notification-nudge-card',
    type: 'notification-nudge',
    action: { type: 'notification_permission' },
  };
  test.use({
    overrides: {
      userConfig: { is_home_collapsible_chrome_enabled: false },
      home: [tabOf('only', gridOf('heroes', [nudge, ...cards('Hero', 23)], 8))],
    },
  });

  test('drops its nudge card, pages by itself and ends above the bar', async ({ page }) => {
    await openHome(page);
    await page.getByRole('button', { name: 'Allow' }).click();
    await expect(page.getByText('Enable Notifications')).toBeHidden();

    const last = page.getByRole('button', { name: /Hero 23/ });
    // Each round scrolls on and looks again, because the last card comes with a later page. Until
    // then the search for its box runs out after 200 ms and the next round begins.
    await expect(async () => {
      await page.mouse.wheel(0, 3000);
      const card = await last.boundingBox({ timeout: 200 });
      const bar = await page.getByRole('tab', { name: 'Home' }).boundingBox();
      // The card's lower edge has to lie above the bar's upper one. A card without a box counts as
      // infinitely far down, and a missing bar as 0, so neither can pass by accident.
      expect((card?.y ?? Infinity) + (card?.height ?? 0)).toBeLessThan(bar?.y ?? 0);
    }).toPass({ intervals: [100] });
  });
});
