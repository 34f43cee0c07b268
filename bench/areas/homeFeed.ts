/*
 * Measures home in two separate apps: how soon the first tab's feed follows the main tabs, and how
 * a feed of 600 cards behaves. For the first, a script put into the page marks both moments, holds
 * back the home calls until the main tabs are painted, and leaves other feed requests unanswered.
 * The second swaps in its own home content, checks the collapsing header on a short tab, scrolls
 * the long one and ends with a chat answer arriving live. Each step there leaves the page in the
 * state that the next one needs.
 */
import type { Page } from '@playwright/test';
import { sendChatAnswer } from '../../e2e/chatAnswers';
import { cards, feedOf, gridOf, tabOf, topTab } from '../../e2e/home/homePage';
import { type Bench, DRAWN_AHEAD_MS } from '../harness/Bench';
import { scrollSteadily } from '../measure/finger';
import { framesDuring, framesRow } from '../measure/frames';
import { rendersDuring, rendersRow } from '../measure/renders';
import { scrollRows } from '../measure/scrolling';
import { CPU_SLOWDOWN, slowedDown } from '../measure/slowdown';
import { printRows, type Row } from '../report';

/**
 * Matches both /v1/home/ and /v1.2/home/. It serves twice: to count calls out here, and as source
 * text pasted into the page's script below.
 */
const HOME_CALLS = /\/v1(\.2)?\/home\//;

export async function run(bench: Bench): Promise<void> {
  printRows(`Home, ${CPU_SLOWDOWN} × CPU slowdown`, [
    ...(await firstTab(bench)),
    ...(await longFeed(bench)),
  ]);
}

async function firstTab(bench: Bench): Promise<Row[]> {
  const { page } = await bench.openApp();
  // An init script runs only in documents loaded after this call, so it takes effect with the
  // reload further down.
  await page.addInitScript(markFirstTab);
  // Whatever else the first tab needed would keep it from being drawn.
  await page.route(/home\/\?tab=|\/items\//, () => {});
  // Only finished requests are counted. Those that the route above leaves hanging never finish, so
  // they don't add to the number.
  const calls: string[] = [];
  page.on(
    'requestfinished',
    (request) => HOME_CALLS.test(request.url()) && calls.push(request.url()),
  );
  const time = await slowedDown(page, async () => {
    await page.reload();
    await page.waitForFunction(() => performance.getEntriesByName('feed').length > 0);
    // The tabs mark is sure to exist by now, because the feed's call waits for it.
    return page.evaluate(() => performance.measure('first tab', 'tabs', 'feed').duration);
  });
  await page.close();
  return [
    { name: 'the first tab shows after the main tabs', value: time, unit: 'ms', atMost: 750 },
    { name: 'answers that it waits for', value: calls.length, atMost: 1 },
  ];
}

/**
 * Runs in the page, before the app. A restored session asks for home so early that the feed comes
 * with the main tabs. The goal is for the other starts, so the call waits until those are painted.
 */
const markFirstTab = `{
  const painted = (name, selector) => new Promise((resolve) => {
    const watch = new MutationObserver(() => {
      if (!document.querySelector(selector)) return;
      watch.disconnect();
      probe.nextPaint().then(() => resolve(performance.mark(name)));
    });
    watch.observe(document, { childList: true, subtree: true });
  });
  const mainTabs = painted('tabs', '[role=tab][aria-label=Home]');
  painted('feed', '[data-testid=home_feed_trending] img');

  const send = fetch;
  globalThis.fetch = async (url, options) => {
    if (${HOME_CALLS}.test(url)) await mainTabs;
    return send(url, options);
  };
}`;

async function longFeed(bench: Bench): Promise<Row[]> {
  const chats = {
    slug: 'chats',
    type: 'continue-chat-circular',
    label: 'Chats',
    items: cards('Friend', 3),
  };
  const home = [
    tabOf('long', chats, gridOf('heroes', cards('Hero', 600))),
    tabOf('short', gridOf('sages', cards('Sage', 10))),
  ];
  const { page, backend } = await bench.openApp({ keepsNames: true, overrides: { home } });
  const feed = feedOf(page, 'long');
  await page.getByTestId('benchmark_home_ready').waitFor();

  // This tab's list soon holds all its rows: what is drawn after that is the header's.
  await topTab(page, 'short').tap();
  await page.waitForTimeout(DRAWN_AHEAD_MS);
  const collapseAndOpen = async (list = feedOf(page, 'short')) => {
    // The four moves add up to 0, so the list ends where it began and the same pass can be
    // repeated. Each takes half a second: 80 px at 160 px a second.
    for (const distance of [80, -80, 80, -80]) await scrollSteadily(list, distance, 160);
  };
  // At its top the list keeps its place in another way, and draws itself anew for that.
  await scrollSteadily(feedOf(page, 'short'), 150, 300);
  // A first pass that nothing records takes the work that is done only once. After it, renders,
  // layouts and frames get a pass each, so that no probe's own cost shows in another's figure.
  await collapseAndOpen();
  const chromeRenders = await rendersDuring(page, collapseAndOpen);
  const layouts = await layoutsDuring(page, collapseAndOpen);
  const chromeFrames = await framesDuring(page, collapseAndOpen);

  await topTab(page, 'long').tap();
  await page.waitForTimeout(DRAWN_AHEAD_MS);
  const scrolling = await scrollRows('600 cards scroll 2,000 px a second', page, () =>
    scrollSteadily(feed, 6000, 2000),
  );
  // Counted right after 6,000 px of scrolling. Without recycling or a window of rows, the number
  // would head for all 600.
  const mounted = await feed.getByText(/^Hero \d+$/).count();

  // Last, since the answer's banner comes and goes afterwards.
  await page.reload();
  await page.getByTestId('benchmark_home_ready').waitFor();
  // The feed is a locator, which looks its element up again on each use, so it still works after
  // the reload.
  await collapseAndOpen(feed);
  const edit = await rendersDuring(page, async () => {
    sendChatAnswer(backend);
    await page.getByTestId('continue_chat_kabir-after-rain').waitFor();
  });

  return [
    ...scrolling,
    { name: 'cards that are mounted', value: mounted, atMost: 39 },
    rendersRow(
      'grid rows at a live edit',
      edit.filter(({ name }) => /^GridRow/.test(name)),
      0,
    ),
    framesRow('the header collapses and opens', chromeFrames),
    rendersRow('the header collapses and opens', chromeRenders, 0),
    { name: 'the header collapses and opens, layouts', value: layouts, atMost: 0 },
  ];
}

/**
 * The browser's layout count only rises, so the difference is what the action caused: 120 before
 * and 123 after would give 3.
 */
async function layoutsDuring(page: Page, action: () => Promise<unknown>): Promise<number> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Performance.enable');
  const count = async () => {
    const { metrics } = await devTools.send('Performance.getMetrics');
    // If the metric were absent, NaN would carry through the subtraction, where a 0 would look
    // like a perfect result.
    return metrics.find(({ name }) => name === 'LayoutCount')?.value ?? Number.NaN;
  };
  const before = await count();
  await action();
  return (await count()) - before;
}
