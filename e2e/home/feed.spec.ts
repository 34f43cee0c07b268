/*
 * Follows the home feed through paging, leaving and returning, renewal, and failing or unsound
 * answers. Most tests compare a card's place or the scroll offset before and after an event,
 * because the feed must not move under the reader. Others list the requests that the app makes, or
 * change the server's answers for a while and then mend them. Where hours or retry waits have to
 * pass, the page's clock is replaced before the app opens and is moved on by hand.
 */
import type { Page } from '@playwright/test';
import type { Backend } from '../../backend/createBackend';
import { DOUBLE_TAP_MS } from '../../src/platform/input/doubleTap';
import { sendChatAnswer } from '../chatAnswers';
import { expect, signedInTest as test } from '../fixtures';
import { showPage } from '../pageVisibility';
import { failAnswers, holdAnswers, malformAnswers } from '../restFaults';
import { withoutDeadlines } from '../wholeApp/traffic';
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

/**
 * Matches the call for the tabs as a whole, with or without a bare "?", but none with parameters,
 * such as "?tab=second".
 */
const TABS_CALL = /^\/v1\.2\/home\/\??$/;

/** The pages of tabs and sections that the app asks for from now on. */
function watchPages(page: Page): string[] {
  const asked: string[] = [];
  page.on('request', (request) => {
    const { pathname, search } = new URL(request.url());
    // Keeps path and query together and in order of sending, so a test can compare page numbers,
    // doubles and sequence at once.
    if (/^\/v1(\.2)?\/home\//.test(pathname)) asked.push(pathname + search);
  });
  return asked;
}

test('the first tab pages to its closing lines, and a second press on Home leads back', async ({
  page,
}) => {
  await withoutDeadlines(page);
  const asked = watchPages(page);
  await openHome(page);
  // Each try scrolls 2000 further and looks only briefly, so the feed keeps moving until the last
  // page has been drawn.
  await expect(async () => {
    await feedOf(page, 'trending').evaluate((feed) => feed.scrollBy(0, 2000));
    await expect(page.getByText('You live.')).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [0] });
  // An exact list: each page is asked for once and in order. Page 1 is missing because the app had
  // it before the scrolling. Calls for other tabs are filtered out, as they are not the matter
  // here.
  expect(asked.filter((call) => /trending|explore/.test(call))).toEqual([
    '/v1.2/home/?tab=trending&page=2',
    ...[2, 3, 4].map((number) => `/v1/home/explore/items/?page=${number}&page_size=12`),
  ]);

  const home = page.getByRole('tab', { name: 'Home' });
  // Home does two things: on the first tab it scrolls to the top, and from another tab it leads to
  // the first.
  await home.press('Enter');
  await expect.poll(() => offsetOf(page, 'trending')).toBe(0);
  await topTab(page, 'companions').click();
  await expectTopTab(page, 'companions');
  await home.click();
  await expectTopTab(page, 'trending');
});

test.describe('a long second tab', () => {
  // The cards keep their own names but share the slug of a bot that exists, so whichever is tapped
  // opens a real chat.
  const rivals = cards('Rival', 60).map((card) => ({ ...card, slug: 'nani-tara' }));
  const home = [
    tabOf('first', gridOf('heroes', cards('Hero', 6))),
    tabOf('second', gridOf('rivals', rivals, 8)),
  ];
  test.use({ overrides: { home } });

  test('stands where it stood after four minutes in a chat, and is up to date at its top', async ({
    page,
  }) => {
    // The clock has to be in place before the app loads, or the app's timers would run on real
    // time.
    await page.clock.install();
    await openHome(page);
    await topTab(page, 'second').click();
    const card = feedOf(page, 'second').getByText('Rival 19', { exact: true });
    await expect(async () => {
      await feedOf(page, 'second').evaluate((feed) => feed.scrollBy(0, 300));
      await expect(card).toBeInViewport({ timeout: 200 });
    }).toPass({ intervals: [0] });
    const offset = await offsetOf(page, 'second');

    await card.click();
    await expect(page.getByTestId('chat_header_bot_name')).toBeVisible();
    await page.clock.fastForward(240_000);
    const news = cards('Newcomer', 3);
    // From here on the server has other cards for this tab. Had the app put a fresh first page in
    // place of the old one, Rival 19 would be gone and the offset would differ.
    await malformAnswers(page, /tab=second/, (real) => ({
      ...real,
      sections: [gridOf('rivals', [...news, ...rivals.slice(0, 5)])],
    }));
    await page.goBack();
    // Long enough for a first page that takes the place of the old one.
    await page.waitForTimeout(1000);
    await expect(card).toBeInViewport();
    expect(await offsetOf(page, 'second')).toBe(offset);

    await topTab(page, 'first').click();
    await expect(page.getByText('Hero 1')).toBeInViewport({ ratio: 1 });
    // Sooner it would be the second half of a double tap.
    await page.waitForTimeout(DOUBLE_TAP_MS);
    await topTab(page, 'second').click();
    await page.waitForTimeout(1000);
    await expect(card).toBeInViewport();

    // Only at the top may the new page take over, since nobody loses their place there.
    await feedOf(page, 'second').evaluate((feed) => feed.scrollTo(0, 0));
    await expect(feedOf(page, 'second').getByText('Newcomer 1', { exact: true })).toBeInViewport();
  });
});

test.describe('two plain tabs', () => {
  // The way out of a chat that does not exist builds the tabs anew.
  const heroes = cards('Hero', 200).map((card) => ({ ...card, slug: 'nani-tara' }));
  const home = [
    tabOf('first', gridOf('heroes', heroes, 30)),
    tabOf('second', gridOf('rivals', cards('Rival', 6))),
  ];
  test.use({ overrides: { home } });

  test('the feed stands where it stood after a chat and another tab', async ({ page }) => {
    await openHome(page);
    await feedOf(page, 'first').evaluate((feed) => feed.scrollBy(0, 900));
    const card = feedOf(page, 'first').getByText('Hero 9', { exact: true });
    await expect(card).toBeInViewport();
    // Watching begins after the feed has loaded, so the empty list at the end means that neither
    // the chat, the way back nor the change of tab fetched anything for home.
    const asked = watchPages(page);

    await card.click();
    await expect(page).toHaveURL('/chat/nani-tara');
    await expect(page.getByTestId('chat_header_bot_name')).toBeVisible();
    await page.goBack();
    await topTab(page, 'second').click();
    await expect(page.getByText('Rival 1')).toBeInViewport({ ratio: 1 });
    // A finger going right, from x = 60 to 350, uncovers the tab on the left.
    await swipe(page, [60, 400], [350, 400]);
    await expectTopTab(page, 'first');
    await expect(card).toBeInViewport();
    expect(await offsetOf(page, 'first')).toBe(900);
    expect(asked).toEqual([]);
  });

  test('a new day renews the first tab at its top, and moves nobody further down', async ({
    page,
  }) => {
    await page.clock.install();
    await openHome(page);
    const feed = feedOf(page, 'first');
    const isNews = (name: string) => expect(feed.getByText(name, { exact: true })).toBeInViewport();
    // The page is hidden before the clock jumps and shown after it, so the app meets the new day
    // on its return.
    const sleepOvernight = async () => {
      await showPage(page, false);
      await page.clock.fastForward('24:00:00');
      await showPage(page, true);
    };
    const mend = await malformAnswers(page, /tab=first/, (real) => ({
      ...real,
      sections: [gridOf('news', cards('Newcomer', 40))],
    }));
    await sleepOvernight();
    await isNews('Newcomer 1');

    // The server now answers with the heroes again. So in the second night "Newcomer" marks what
    // was kept and "Hero" what was renewed.
    await mend();
    await feed.evaluate((list) => list.scrollBy(0, 900));
    await isNews('Newcomer 9');
    await sleepOvernight();
    // Long enough for a first page that takes the place of the old one.
    await page.waitForTimeout(1000);
    await isNews('Newcomer 9');
    // The renewal was put off, not dropped: it shows as soon as the reader is back at the top.
    await feed.evaluate((list) => list.scrollTo(0, 0));
    await isNews('Hero 1');
  });

  // Sends an answer from the backend and looks for the unread count on the Chats tab, repeating
  // both until it shows. One that is sent too early may go unseen, so several can be sent, and
  // callers must not rely on an exact count.
  async function receiveAnswer(page: Page, backend: Backend): Promise<void> {
    await expect(async () => {
      sendChatAnswer(backend);
      await expect(page.getByRole('tab', { name: /Chats, \d+ unread/ })).toBeVisible({
        timeout: 500,
      });
    }).toPass();
  }

  test('a row of chats that an answer opens above moves nobody further down', async ({
    page,
    backend,
  }) => {
    await openHome(page);
    await feedOf(page, 'first').evaluate((feed) => feed.scrollBy(0, 900));
    const card = feedOf(page, 'first').getByText('Hero 9', { exact: true });
    await expect(card).toBeInViewport();
    const place = await card.boundingBox();
    await receiveAnswer(page, backend);
    // The new row lies above the card, so the offset has to grow by as much as the row pushes
    // down. That the card itself kept its place is checked next, to within half a pixel.
    await expect.poll(() => offsetOf(page, 'first')).toBeGreaterThan(900);
    expect((await card.boundingBox())?.y).toBeCloseTo(place?.y ?? 0, 0);
  });

  test('an answer opens a row of chats in sight, topped up from the second tab', async ({
    page,
    backend,
  }) => {
    await openHome(page);
    await receiveAnswer(page, backend);
    const chats = page.getByTestId(/^continue_chat_/);
    // The list fixes number and order: the chat with the new answer comes first, then two cards
    // from the second tab fill the row. The digits are open because the number of unread answers
    // can vary.
    await expect(chats).toHaveText([/^K\d+Kabir$/, 'Rival 1', 'Rival 2']);
    await chats.first().click();
    await expect(page).toHaveURL('/chat/kabir-after-rain');
  });

  test('a refused tab offers a retry, a lost one comes by itself, and a failed pull takes nothing', async ({
    page,
  }) => {
    const refusal = { status: 404, code: 'MOVED', message: 'Moved away' };
    const mend = await failAnswers(page, /tab=second/, refusal);
    await openHome(page);
    await topTab(page, 'second').click();
    await expect(page.getByText('Moved away')).toBeVisible();
    await mend();
    // The refusal is lifted before the network failure takes its place, so the retry meets the
    // second kind of error alone.
    const mendNetwork = await failAnswers(page, /tab=second/, 'network');
    await page.getByRole('button', { name: 'Tap to retry' }).click();
    await expect(page.getByRole('heading', { name: "You're Offline" })).toBeVisible();
    // Nothing is pressed after this: a tab lost to the network has to load by itself once the
    // network answers.
    await mendNetwork();
    const card = feedOf(page, 'second').getByText('Rival 1', { exact: true });
    await expect(card).toBeInViewport();

    await failAnswers(page, /tab=second/, refusal);
    // The wait is set up before the pull, so that the refusal cannot arrive unnoticed. Checking
    // the screen before it came would prove nothing.
    const refused = page.waitForResponse((response) => response.status() === 404);
    await swipe(page, [200, 250], [200, 600]);
    await refused;
    await expect(page.getByText("Couldn't refresh. Please try again.")).toBeVisible();
    // A failed refresh is told in a passing notice; the full error with its message would have
    // taken the place of the cards.
    await expect(page.getByText('Moved away')).toHaveCount(0);
    await expect(card).toBeInViewport();
  });
});

test('while the tabs keep failing the error stays, until they come', async ({ page }) => {
  await page.clock.install();
  const mend = await failAnswers(page, TABS_CALL, { message: 'Out of order' });
  await page.goto('/');
  const failure = page.getByText('Failed to load data');
  // Each poll moves the page's clock on by four seconds and then asks whether it is done. The
  // app's waits between tries thus pass quickly, while the real pause of 100 ms leaves requests
  // time to finish.
  const skipWaits = (isDone: () => Promise<boolean>) =>
    expect.poll(() => page.clock.fastForward(4000).then(isDone), { intervals: [100] }).toBe(true);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await skipWaits(() => failure.isVisible());

  const asked = watchPages(page);
  await mend();
  // The calls would succeed now but are held, which keeps the app in the middle of a retry.
  const release = await holdAnswers(page, TABS_CALL);
  // `asked` was started after the failure showed, so an entry means that a new try is under way;
  // the error must still stand then.
  await skipWaits(async () => asked.length > 0);
  await expect(failure).toBeVisible();
  release();
  await expectTopTab(page, 'trending');
});

test('what is no record is left out and the rest draws', async ({ page }) => {
  // Mixes entries that are no records, a tab with a number for its id and no label, a card with
  // only a name, a ratio of zero and a section of an unknown type.
  await malformAnswers(page, TABS_CALL, () => ({
    tabs: [null, { id: 7 }],
    items: [
      null,
      { ...gridOf('heroes', [null, { name: 'Nobody' }, 3]), card_aspect_ratio: 0 },
      { type: 'new', items: [{}] },
    ],
  }));
  await openHome(page);
  // The number 7 serves as the id "7", and a tab without a label is called "Tab".
  await expect(topTab(page, '7')).toHaveText('Tab');
  // This card has no slug and so nowhere to lead: it is drawn, but a tap leaves the address as it
  // was.
  await page.getByText('Nobody').click();
  await expect(page).toHaveURL('/');
});
