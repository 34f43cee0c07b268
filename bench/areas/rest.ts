/*
 * Checks that screens which nobody touches do no work: no renders, no animation frame callbacks,
 * no playing videos. Home is measured first in an app of its own, with a still feed. A second app,
 * seeded with a chat and streaks, then visits a table of screens, going back to Home after each.
 * Every visit adds three rows to one shared list.
 */
import type { Locator, Page } from '@playwright/test';
import { fillChat } from '../../backend/chat/seeding';
import { setStreakHistory } from '../../backend/streaks/streakControls';
import { cards, gridOf, tabOf } from '../../e2e/home/homePage';
import { openInRunningApp } from '../../e2e/openInRunningApp';
import type { Bench } from '../harness/Bench';
import { rendersDuring, rendersRow } from '../measure/renders';
import { printRows, type Row } from '../report';

/** Entrances and hints have ended by then. */
const SETTLE_MS = 4000;
const REST_MS = 3000;

/**
 * An opener and a locator both take the page late, so the table below can be built before any page
 * exists.
 */
type Open = (page: Page) => Promise<unknown>;
type Locate = (page: Page) => Locator;

const link =
  (path: string): Open =>
  (page) =>
    openInRunningApp(page, `/k/${path}`);

const tab =
  (name: string): Open =>
  (page) =>
    page.getByRole('tab', { name }).tap();
const text =
  (part: string): Locate =>
  (page) =>
    page.getByText(part);
const testID =
  (id: string): Locate =>
  (page) =>
    page.getByTestId(id);

/** Each with what it shows once it has loaded. Home with its carousel and videos lies under them. */
const SCREENS: [name: string, open: Open, shows: Locate][] = [
  ['the Chats tab', tab('Chats'), text('Today')],
  ['search', tab('Search'), text('Most searched')],
  ['a companion’s chat', link('chat/meera-stargazer'), testID('message_bubble_bot_0')],
  ['a story', link('chat/captain-rook'), text('OPTION TO CHOOSE')],
  ['a novel', link('read/the-last-lighthouse'), text('The storm has taken the radio')],
  ['a bot’s profile', link('bot/captain-rook'), testID('bot_profile')],
  ['the picks', link('explore-picks'), text('Explore more')],
  ['streaks', link('streaks'), testID('streak_timeline')],
  ['the studio', tab('Studio'), text('Story name')],
  ['a creator', link('user/creator-dev'), text('Subscribe')],
  ['the profile', link('profile'), testID('profile_card')],
  ['editing it', link('profile/edit'), text('Save Changes')],
  ['the history', link('profile/message-history'), testID('history_day')],
  ['the account', link('profile/account-settings'), testID('erase_all_data')],
];

export async function run(bench: Bench): Promise<void> {
  // Replaces the feed with one grid of twelve cards, so that no carousel moves while home itself
  // is measured.
  const home = [tabOf('still', gridOf('heroes', cards('Hero', 12)))];
  const still = await bench.openApp({ keepsNames: true, overrides: { home } });
  await still.page.getByTestId('benchmark_home_ready').waitFor();
  const rows = await restRows(still.page, 'home without a carousel');
  await still.page.close();

  const { page } = await bench.openApp({
    keepsNames: true,
    seed({ deps }, user) {
      fillChat(deps, user, 'meera-stargazer', 40);
      setStreakHistory(deps, user.userId, 'claimed');
    },
  });
  await page.getByTestId('benchmark_home_ready').waitFor();
  // Each opener must lead away from Home by one history entry, because a single step back has to
  // bring the Home tab up again for the next screen.
  for (const [name, open, shows] of SCREENS) {
    await open(page);
    // Home stays mounted underneath and may hold the same text or id, hence the filter for what is
    // visible. `first` is needed where several elements match, such as the days of the history.
    await shows(page).filter({ visible: true }).first().waitFor();
    rows.push(...(await restRows(page, name)));
    await page.evaluate(() => history.back());
    await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
  }
  printRows(`At rest for ${REST_MS / 1000} s`, rows);
}

/**
 * Each call takes at least 7 s: 4 s to settle and 3 s at rest.
 */
async function restRows(page: Page, name: string): Promise<Row[]> {
  await page.waitForTimeout(SETTLE_MS);
  // The callback below fills this in. `rendersDuring` hands back its own result, so the count has
  // to leave by a variable.
  let callbacks = Number.NaN;
  const renders = await rendersDuring(page, async () => {
    callbacks = await frameCallbacksDuring(page, () => page.waitForTimeout(REST_MS));
  });
  // A single look after the rest, not a watch over it: a video that played and stopped in between
  // is not counted.
  const videos = await page.evaluate(
    () => [...document.querySelectorAll('video')].filter((video) => !video.paused).length,
  );
  return [
    rendersRow(name, renders, 0),
    { name: `${name}, frame callbacks`, value: callbacks, atMost: 0 },
    { name: `${name}, playing videos`, value: videos, atMost: 0 },
  ];
}

/**
 * Counts callbacks from a browser trace, so that nothing has to be patched into the page. The
 * timeline holds one FireAnimationFrame event for each `requestAnimationFrame` callback that runs,
 * whichever library asked for it.
 */
async function frameCallbacksDuring(page: Page, action: () => Promise<unknown>): Promise<number> {
  const browser = page.context().browser();
  if (!browser) throw new Error('The page has no browser to trace.');
  await browser.startTracing(page, { categories: ['devtools.timeline'] });
  await action();
  // The trace comes as a buffer of JSON; the template string turns it into text for the parser.
  const trace: { traceEvents: { name: string }[] } = JSON.parse(`${await browser.stopTracing()}`);
  return trace.traceEvents.filter(({ name }) => name === 'FireAnimationFrame').length;
}
