/* A short visit to each area, by the way that a user takes. Each begins and ends on the main tabs. */
import type { Locator, Page } from '@playwright/test';
import { sendLine } from '../chat/chatPage';
import { button } from '../creator/creatorPage';
import { expect } from '../fixtures';
import { expectTopTab, feedOf, IN_PLACE, topTab } from '../home/homePage';
import { playingReels } from '../reels/reelsPage';
import { typeInto } from '../typeInto';

/**
 * A tab's name may go on after a comma: "Chats" finds "Chats" and "Chats, 3 unread", but no tab
 * whose name merely begins with those letters. The name goes into the pattern unescaped, so it
 * must hold no characters that are special there.
 */
export const mainTab = (page: Page, name: string) =>
  page.getByRole('tab', { name: new RegExp(`^${name}(,|$)`) });
/**
 * Without exact, a name would also match fields that merely contain it, in any case of letters.
 */
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
export const searchBox = (page: Page) => page.getByPlaceholder('Search for Characters');
export const commentsSheet = (page: Page) =>
  page.getByRole('dialog', { name: 'Comments', exact: true });
export const streakPill = (page: Page) => page.getByRole('button', { name: /^Open daily streaks/ });

/** A press on the tab that is shown would, a moment later, lead back to the first feed. */
export async function showHome(page: Page): Promise<void> {
  const home = mainTab(page, 'Home');
  if ((await home.getAttribute('aria-selected')) !== 'true') await home.click();
}

export async function pickFromSearch(page: Page, name: string): Promise<void> {
  await mainTab(page, 'Search').click();
  await typeInto(searchBox(page), name);
  // Takes the first match, so the name should be distinct enough to lead the results.
  await page.getByTestId('search_results').getByText(name).first().click();
}

/** Ends in the chat. */
export async function findAndOpen(page: Page, name: string): Promise<void> {
  await pickFromSearch(page, name);
  // Attached is enough: a list that is still empty may have no height, and Playwright would not
  // call it visible.
  await page.getByTestId('message_list').waitFor({ state: 'attached' });
}

export const leaveChat = (page: Page) => page.getByTestId('chat_header_back').click();

/** In an open chat. */
export async function exchangeLines(page: Page, lines: string[]): Promise<void> {
  for (const line of lines) await sendLine(page, line);
  // Counts the read marks of the whole chat, so it must hold none beforehand. After two lines
  // exactly two marks are expected, and a third from an earlier visit would fail this.
  await expect(page.getByTestId('ticks_read')).toHaveCount(lines.length);
}

/** From an open chat, over the character's profile. */
export async function openComments(page: Page): Promise<Locator> {
  await page.getByTestId('chat_header_bot_avatar').click();
  await button(page, "What's your thoughts?").click();
  // The press before this should put the cursor into the field, so focus shows that the sheet is
  // ready for typing.
  await expect(commentsSheet(page).getByRole('textbox')).toBeFocused();
  return commentsSheet(page);
}

export async function postComment(sheet: Locator, text: string): Promise<void> {
  await typeInto(sheet.getByRole('textbox'), text);
  await sheet.getByRole('button', { name: 'Send comment' }).click();
  // The text must not occur in another visible comment, since two matches would make this
  // expectation fail.
  await expect(sheet.getByTestId('comment').filter({ hasText: text })).toBeVisible();
}

/** Back into the chat. */
export async function leaveComments(page: Page): Promise<void> {
  await commentsSheet(page).getByRole('button', { name: 'Close' }).click();
  await expect(commentsSheet(page)).toBeHidden();
  await button(page, 'Chat now').click();
}

export async function watchReel(page: Page): Promise<void> {
  await mainTab(page, 'Scenes').click();
  // The first video may need long to load, so this asks again for up to a minute until it is among
  // those that play.
  await expect.poll(() => playingReels(page), { timeout: 60_000 }).toContain('reel_0');
  await mainTab(page, 'Home').click();
}

/** From home. Ends in the reader. */
export async function openNovel(page: Page): Promise<void> {
  const novel = feedOf(page, 'novels').getByRole('button').first();
  await topTab(page, 'novels').scrollIntoViewIfNeeded();
  await topTab(page, 'novels').click(IN_PLACE);
  await expectTopTab(page, 'novels');
  // The feed may still be sliding in. Nearly the whole button must be in view before it is
  // pressed, and 0.99 leaves room for fractions of a pixel.
  await expect(novel).toBeInViewport({ ratio: 0.99 });
  await novel.click(IN_PLACE);
  // One letter or digit is enough to show that the text has arrived and not just an empty list.
  await expect(page.getByTestId('read_list')).toContainText(/\w/);
}

export async function readNovel(page: Page): Promise<void> {
  await showHome(page);
  await openNovel(page);
  await page.getByTestId('read_header_back').click();
}

export async function claimStreak(page: Page): Promise<void> {
  await showHome(page);
  await streakPill(page).click();
  // Needs a day that can be claimed today, so this works once for a user until another day becomes
  // claimable.
  await page.getByTestId('streak_day_todayClaimable').getByRole('button').click();
  await expect(page.getByText('You Got')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(page.getByText('Come back tomorrow').first()).toBeVisible();
  await button(page, 'Back').click();
}

/** Fills in the studio's first step, and ends on the second. */
export async function beginStory(page: Page, name: string): Promise<void> {
  await typeInto(field(page, 'Story name'), name);
  await typeInto(field(page, 'Story Description'), 'A caravan loses its map.');
  // Takes the first entry of each menu. The menu must be gone before the next round, or its
  // entries could be taken for those of the next one.
  for (const select of ['Story language:', 'Target gender:']) {
    await page.getByRole('button', { name: select }).click();
    await page.getByRole('menuitem').first().click();
    await expect(page.getByRole('menu')).toHaveCount(0);
  }
  await button(page, 'Next').click();
  await field(page, 'Story prompt').waitFor();
}
