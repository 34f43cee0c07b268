/*
 * Proves that a quick second press on the same spot does nothing more than the first. A table of
 * ways is turned into one test per row: follow the link, make the presses that lead there, press
 * the doubled target twice, and compare the page's state after the first press with that after the
 * second. The page's clock is paused, so the gap between the presses is exact in page time, while
 * navigation is awaited in real time. Two separate tests cover a sheet that opens under the finger
 * and two slow presses that must both count.
 */
import type { Locator, Page } from '@playwright/test';
import { setStreakHistory } from '../../backend/streaks/streakControls';
import { addWrittenDraft } from '../../backend/studio/seeding';
import { button } from '../creator/creatorPage';
import { expect, signedInTest as test } from '../fixtures';
import { feedOf } from '../home/homePage';
import { commentsSheet, mainTab, streakPill } from './areas';

type Find = (page: Page) => Locator;

/**
 * Several elements may share a test id, and a click on a locator that matches more than one fails,
 * so this takes the first; the lookup by name below takes the last.
 */
const id = (testId: string) => (page: Page) => page.getByTestId(testId).first();
const named = (name: string) => (page: Page) => button(page, name).last();
const tab = (name: string) => (page: Page) => mainTab(page, name);

/**
 * The links begin with /k/, yet the addresses awaited later do not: /k/chat/zoya-case-no-9 would
 * fail /^.chat/, so a way passes only once the app shows its own shorter address.
 */
const HOME = '/';
const CHAT = '/k/chat/zoya-case-no-9';
const OWN_PROFILE = '/k/user/me';

const back = named('Back');
const settings = named('Profile');
const account = id('settings_row_account_settings');
const avatar = id('chat_header_bot_avatar');
const menu = id('chat_header_menu');
const guide = id('menu_item_play_guide');
const gotIt: Find = (page) => page.getByTestId('play_guide_screen').getByRole('button').last();
const drafts: Find = (page) => page.getByRole('tab', { name: /^Drafts/ });
const draft = id('creator_story');
const sorting: Find = (page) => page.getByRole('button', { name: /^Sort by/ });
const card: Find = (page) => feedOf(page, 'trending').getByRole('button', { name: /./ }).nth(2);

/** The browser's own button, or a phone's. */
const BACK_BUTTON = 'the back button';

/**
 * The back button is no element on the page, so it is a plain marker that the test tells apart
 * from the locator functions.
 */
type Doubled = Find | typeof BACK_BUTTON;

/** From a link and over some presses to the one that is doubled, which leads to an address. */
const WAYS: [name: string, link: string, before: Find[], doubled: Doubled, leadsTo: RegExp][] = [
  ['from home to a character', HOME, [], card, /^.(chat|bot|read)/],
  ['from home to the streak', HOME, [], streakPill, /^.streaks$/],
  ['from home to the settings', HOME, [], settings, /^.profile$/],
  ['from home to another tab', HOME, [], tab('Chats'), /^.chats$/],
  ['from one feed to another', HOME, [], id('home_tab_challenges'), /^.$/],
  ['to the menu of the studio', HOME, [], tab('Studio'), /^.$/],
  ['to the order of the stories', OWN_PROFILE, [], sorting, /^.user/],
  ['from another tab to a later feed', '/k/tab/novels', [tab('Chats')], tab('Home'), /^.$/],
  ['from the streak back', HOME, [streakPill], back, /^.$/],
  ['from the streak to its chat', HOME, [streakPill], id('streak_cta'), /^.$/],
  ['from a chat back', HOME, [card], id('chat_header_back'), /^.$/],
  ['from a chat to its character', CHAT, [], avatar, /^.bot/],
  ['from a character back', CHAT, [avatar], back, /^.chat/],
  ['from a character to the chat', CHAT, [avatar], named('Chat now'), /^.chat/],
  ['from a character to its creator', CHAT, [avatar], id('profile_creator'), /^.user/],
  ['from a play guide to the chat', CHAT, [menu, guide], gotIt, /^.chat/],
  ['from the settings back', HOME, [settings], back, /^.$/],
  ['from the settings to the account', HOME, [settings], account, /account-settings$/],
  ['from the account back', HOME, [settings, account], back, /^.profile$/],
  ['from the drafts to one of them', OWN_PROFILE, [drafts], draft, /^.studio/],
  ['from a draft back', OWN_PROFILE, [drafts, draft], back, /^.user/],
  ['by the back button from a character', CHAT, [avatar], BACK_BUTTON, /^.chat/],
  ['by the back button from the streak', HOME, [streakPill], BACK_BUTTON, /^.$/],
  ['by the back button from the account', HOME, [settings, account], BACK_BUTTON, /^.profile$/],
  ['by the back button out of a menu', CHAT, [menu], BACK_BUTTON, /^.chat/],
];

const GAPS = [80, 200, 380];

for (const [index, [name, link, before, doubled, leadsTo]] of WAYS.entries()) {
  // The gaps rotate over the rows: row 0 gets 80, row 1 gets 200, row 2 gets 380 and row 3 gets 80
  // again. Inserting a row therefore changes the gap, and the test name, of the rows after it.
  const gap = GAPS[index % GAPS.length] ?? 0;

  test(`two taps ${gap} ms apart make one step ${name}`, async ({ page, backend, user }) => {
    // Seeded for every way, though few need it, and before the page loads, so that the streak and
    // the draft are there to be pressed.
    setStreakHistory(backend.deps, user.userId, 'running', 4);
    addWrittenDraft(backend.deps, user.userId);
    // Must come before the page is opened, or its timers would run on the real clock and could not
    // be paused.
    await page.clock.install();
    await page.goto(link);
    for (const find of before) await find(page).click();
    // The place is measured once, before the first press, so both taps land on the same spot even
    // if the first has put something else there.
    const press = doubled === BACK_BUTTON ? () => goBack(page) : await tapAt(doubled(page));

    // The clock stands, so that the screen is there for the second tap however busy the machine is.
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 10_000);
    await press();
    // The dot stands for the leading slash, so /^.$/ matches "/" and no longer path. Where the
    // address does not change, as between two feeds, this passes at once.
    await expect.poll(() => new URL(page.url()).pathname).toMatch(leadsTo);
    // Real time, not page time: it lets the new screen render even where the address check had
    // nothing to wait for.
    await page.waitForTimeout(500);
    const afterOne = await whereabouts(page);
    // Fires the page's timers up to the gap, so that for the page the second press comes that many
    // milliseconds after the first.
    await page.clock.runFor(gap);
    await press();
    // Gives a second step that was only delayed the time to show before the states are compared.
    await page.clock.runFor(1000);
    expect(await whereabouts(page)).toEqual(afterOne);
  });
}

/** The page's clock stands meanwhile. */
async function goBack(page: Page): Promise<void> {
  // This call returns before the browser has moved, hence the real wait after it.
  await page.evaluate(() => history.back());
  await page.waitForTimeout(300);
}

/** Taps the place where the target lies now, whatever lies there later. */
async function tapAt(target: Locator): Promise<() => Promise<void>> {
  // A trial run scrolls the target into view and waits until it can be clicked, but does not
  // click, so the box below is measured where a tap can reach it.
  await target.click({ trial: true });
  const box = await target.boundingBox();
  if (!box) throw new Error('There is nothing to tap');
  return () => target.page().touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
}

/**
 * The path alone is not enough: the feeds of home share "/", and a sheet or menu may open without
 * changing it. The selected feed, the sheets in front, an open menu and a focused text field are
 * compared too.
 */
const whereabouts = (page: Page) =>
  page.evaluate(() => ({
    address: location.pathname,
    feed: document.querySelector('[data-testid^=home_tab_][aria-selected=true]')?.textContent,
    sheets: [...document.querySelectorAll('[aria-modal]:not([inert])')].map((sheet) =>
      sheet.getAttribute('aria-label'),
    ),
    isMenuOpen: document.querySelector('[role=menu], [aria-label="Close studio menu"]') !== null,
    isTyping: document.activeElement?.matches('input, textarea'),
  }));

test('what a sheet brings under the finger that has opened it takes no second tap', async ({
  page,
}) => {
  await page.clock.install();
  await page.goto('/k/bot/meera-stargazer');
  const opener = named('Show all comments')(page);
  const press = await tapAt(opener);
  const { x = 0, y = 0, width = 0, height = 0 } = (await opener.boundingBox()) ?? {};
  // The same centre that the prepared tap uses: a box at x 20 with width 100 gives 70.
  const finger = [x + width / 2, y + height / 2] as const;
  const reachesSheet = () =>
    page.evaluate(
      (at) => document.elementFromPoint(...at)?.closest('[aria-modal]') != null,
      finger,
    );

  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 10_000);
  await press();
  // Waits only until the comment is in the document, since with the clock paused the sheet may not
  // have come into view yet.
  await commentsSheet(page).getByTestId('comment').first().waitFor({ state: 'attached' });
  // The sheet must still be out of the finger's reach 300 ms after the tap, and within it at 500
  // ms, so the block on a second tap also has an end.
  await page.clock.runFor(300);
  expect(await reachesSheet()).toBe(false);
  await page.clock.runFor(200);
  expect(await reachesSheet()).toBe(true);
});

test('two slow presses of the back button make two steps', async ({ page }) => {
  await page.goto(CHAT);
  await avatar(page).click();
  await named('Chat now')(page).waitFor();
  await page.goBack();
  await expect(page).toHaveURL(/.chat/);
  // The counterpart to the paused tests: with 500 ms of real time between them, both presses must
  // count. The second leads to home, although this test entered by a link to the chat.
  await page.waitForTimeout(500);
  await page.goBack();
  await expect(page).toHaveURL('/');
});
