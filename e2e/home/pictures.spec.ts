/*
 * Checks that a picture whose request failed is replaced by a text and later appears without a
 * reload. The same test runs for each entry of a table, which says how to open the place, which
 * picture to look for and which text stands in for it. Requests for media fail from before the
 * place is opened until the test mends them.
 */
import type { Page } from '@playwright/test';
import { openChatWith } from '../chat/chatPage';
import { expect, signedInTest as test } from '../fixtures';
import { failAnswers } from '../restFaults';
import { cards, gridOf, openHome, tabOf } from './homePage';

test.use({
  account: 'asha',
  overrides: { home: [tabOf('first', gridOf('heroes', cards('Hero', 12)))] },
});

const SHIP = '/media/pictures/airship.webp';
/**
 * With no site the picture's address is a bare path; the tests below pass the base URL, which
 * makes it a full one.
 */
const sendShip = (page: Page, slug: string, site = '') =>
  openChatWith(page, slug, [
    { content: `Look: ![An airship](${site}${SHIP})`, modality: 'markdown' },
  ]);

const PLACES = [
  { place: 'a card of home', picture: 'meera-stargazer', standIn: 'H', open: openHome },
  {
    place: 'a row of the Chats tab',
    picture: 'meera-stargazer',
    standIn: 'M',
    open: (page: Page) => page.goto('/chats'),
  },
  {
    place: 'a message',
    picture: SHIP,
    standIn: 'An airship',
    open: (page: Page, site?: string) => sendShip(page, 'meera-stargazer', site),
  },
  {
    place: 'a story',
    picture: SHIP,
    standIn: 'An airship',
    open: (page: Page, site?: string) => sendShip(page, 'the-last-lighthouse', site),
  },
];

for (const { place, picture, standIn, open } of PLACES) {
  test(`a lost picture comes by itself: ${place}`, async ({ page, baseURL }) => {
    // Set before opening, so that the very first request for the picture fails too.
    const mend = await failAnswers(page, /^\/media\//, 'network');
    await open(page, baseURL);
    const substitute = page.getByText(standIn, { exact: true }).first();
    await expect(substitute).toBeVisible();
    // Requests made again during these seconds fail as well, so one early retry is not enough.
    await page.waitForTimeout(3000);

    await mend();
    // An image that has not loaded has a natural width of 0. If there is no image yet, the short
    // timeout throws and the polling below tries again.
    const isShown = () =>
      page
        .locator(`img[src*="${picture}"]`)
        .first()
        .evaluate((image: HTMLImageElement) => image.naturalWidth > 0, undefined, { timeout: 500 });
    await expect(async () => expect(await isShown()).toBe(true)).toPass({ timeout: 15_000 });
    await expect(substitute).toBeHidden();
  });
}
