/*
 * Builds feeds for tests to give to the backend, and finds and moves the parts of home in the
 * browser. Cards go into a grid section, sections into a tab, and a list of such tabs is what the
 * specs pass as their home override. The other helpers take a Playwright page and find tabs and
 * feeds by the slug that the tab was given.
 */
import type { Page } from '@playwright/test';
import type { Section, Tab } from '../../backend/home/feed';
import { expect } from '../fixtures';

/**
 * Given out in turn: the sixth card has the first picture again.
 */
const PICTURES = ['meera-stargazer', 'captain-rook', 'nani-tara', 'professor-hoot', 'chef-ishaan'];

/** So many cards, named "<name> 1" and on. */
export const cards = (name: string, count: number) =>
  Array.from({ length: count }, (_, index) => ({
    id: 1000 + index,
    slug: `${name.toLowerCase()}-${index + 1}`,
    name: `${name} ${index + 1}`,
    avatar: `/media/characters/${PICTURES[index % PICTURES.length]}.webp`,
    tags: [{ label: 'Adventure' }, { label: 'Comedy' }],
    message_count: 1200 * (index + 1),
  }));

export const gridOf = (slug: string, items: readonly unknown[], pageSize?: number): Section => ({
  slug,
  type: 'vertical-bot-grid-2-col',
  label: `All ${slug}`,
  page_size: pageSize,
  items,
});

/**
 * All sections land on one page of the tab, whatever their number.
 */
export const tabOf = (slug: string, ...sections: Section[]): Tab => ({
  slug,
  label: slug,
  pages: [sections],
});

/** For a press on a page of the pager: one that has to wait scrolls about, and may turn the page. */
export const IN_PLACE = { scroll: 'none' } as const;

export const topTab = (page: Page, slug: string) => page.getByTestId(`home_tab_${slug}`);
export const feedOf = (page: Page, slug: string) => page.getByTestId(`home_feed_${slug}`);
export const offsetOf = (page: Page, slug: string) =>
  feedOf(page, slug).evaluate((feed) => feed.scrollTop);

export const expectTopTab = (page: Page, slug: string) =>
  expect(topTab(page, slug)).toHaveAttribute('aria-selected', 'true');

/**
 * Returns when the ready mark is visible and the launch screen has left the document, so a test
 * can press at once.
 */
export async function openHome(page: Page): Promise<void> {
  await page.goto('/');
  await page.getByTestId('benchmark_home_ready').waitFor();
  await page.locator('#launch-screen').waitFor({ state: 'detached' });
}

/** Puts a finger down at the first point, moves it to the second and lifts it. */
export async function swipe(page: Page, [x, y]: [number, number], [toX, toY]: [number, number]) {
  // Raw touch events go through the DevTools protocol, which ties this to Chromium.
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', share: number) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: x + (toX - x) * share, y: y + (toY - y) * share }],
    });
  await touch('touchStart', 0);
  // Ten even moves: from 700 to 600 the finger passes 690, 680 and so on.
  for (let step = 1; step <= 10; step += 1) await touch('touchMove', step / 10);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}
