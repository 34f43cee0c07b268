/*
 * Tests the comments on a story: posting, answering, liking, reporting and deleting, also between
 * two accounts and with answers that are held back or fail. Most tests begin with `openSheet`,
 * which returns the sheet once it has fresh comments. From there `row` finds a comment by its
 * words and `action` a button by its label, while `post` and `longPress` do the steps that several
 * tests share.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, signedInTest as test } from '../fixtures';
import { failAnswers, holdAnswers } from '../restFaults';
import { signedInState } from '../signedInState';
import { typeInto } from '../typeInto';

const LIGHTHOUSE = '/k/bot/the-last-lighthouse';
/**
 * Words from the comment itself, by which `row` finds it.
 */
const PRIYA = 'missed my stop';

const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true });
/** An action's name ends in the comment's author. */
const action = (within: Locator, label: string) => button(within, new RegExp(`^${label}(,| to) `));
const sheetOf = (page: Page) => page.getByRole('dialog', { name: 'Comments', exact: true });
/**
 * Anchored at both ends, so that `comments_list` or `comment_menu` is not taken for a comment. A
 * reply counts as a row too.
 */
const row = (within: Page | Locator, text: string) =>
  within.getByTestId(/^comment(_reply)?$/).filter({ hasText: text });

async function openSheet(page: Page, link: string): Promise<Locator> {
  await page.goto(link);
  // Listens before the click, as an answer that came before the listening began would be missed.
  // Awaiting it below keeps the refreshed list from replacing rows in the middle of a test.
  const refreshed = page.waitForResponse(/comments\/\?page=1/);
  await button(page, "What's your thoughts?").click();
  await expect(sheetOf(page).getByRole('textbox')).toBeFocused();
  await refreshed;
  return sheetOf(page);
}

/**
 * Waits for the row, not for the server: the row must appear even while the answer is held back,
 * which a test below relies on.
 */
async function post(sheet: Locator, text: string): Promise<void> {
  await sheet.getByRole('textbox').pressSequentially(text);
  await button(sheet, 'Send comment').click();
  await expect(row(sheet, text)).toBeVisible();
}

async function longPress(within: Locator | Page, text: string): Promise<void> {
  const words = row(within, text).getByText(text);
  await words.hover();
  // The button stays down until the menu shows, so the wait itself is the long press and no
  // duration is fixed here. Letting go must leave the menu open.
  await words.page().mouse.down();
  await expect(words.page().getByTestId('comment_menu')).toBeVisible();
  await words.page().mouse.up();
}

test('what one account posts, another sees, answers, likes and reports', async ({
  page,
  backend,
  browser,
}) => {
  const link = '/k/bot/nani-tara';
  const mine = await openSheet(page, link);
  await expect(mine.getByText('Be the first to comment here')).toBeVisible();
  // `post` looks for the text with its tags, so this passes only if the markup is shown as plain
  // words.
  await post(mine, '<b>Lovely</b>');
  await expect(mine.getByRole('heading')).toHaveText('Comments (1)');

  // A page opened from the browser gets a context of its own, so the two accounts share no
  // cookies.
  const other = await browser.newPage({ storageState: signedInState(backend, 'kabir') });
  const theirs = await openSheet(other, link);
  await action(row(theirs, 'Lovely'), 'Like, 0').click();
  await action(theirs, 'Reply').click();
  await expect(theirs.getByText('Replying to Ishaan Mehta')).toBeVisible();
  await post(theirs, 'Agreed');
  await longPress(theirs, 'Lovely');
  await other.getByTestId('comment_menu_report').click();
  await expect(other.getByText('Comment reported')).toBeVisible();
  // For the account that reported it, the comment goes together with its reply, which leaves the
  // list empty. The first account still has both.
  await expect(theirs.getByText('No comment yet')).toBeVisible();
  await other.close();

  // Opening the sheet loads the comments again, so it is closed and reopened until the other
  // account's reply is there. The short timeout inside ends a vain attempt early enough for
  // another.
  await expect(async () => {
    await button(mine, 'Close').click();
    await expect(mine).toBeHidden();
    await button(page, 'Show all comments').click();
    await expect(action(mine, 'View 1 Reply')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await expect(action(mine, 'Like, 1')).toBeVisible();
  await action(mine, 'View 1 Reply').click();
  await expect(row(mine, 'Agreed')).toContainText('Kabir Rao');
  await longPress(mine, 'Lovely');
  await page.getByTestId('comment_menu_delete').click();
  await expect(page.getByText('Comment deleted')).toBeVisible();
  // Sought in the whole page, as the profile behind the sheet shows comments too.
  await expect(row(page, 'Lovely')).toHaveCount(0);
});

test('a long thread is read to its end, and an author opens', async ({ page }) => {
  const sheet = await openSheet(page, LIGHTHOUSE);
  await action(sheet, 'View 14 Replies').click();
  // The first press brings ten of the 14 replies.
  await expect(sheet.getByTestId('comment_reply')).toHaveCount(10);

  // The opened replies have moved this row without the list's knowing.
  const moved = row(sheet, 'do NOT go down');
  await action(moved, 'Reply').click();
  const list = sheet.getByTestId('comments_list');
  // NaN, for a view without a box, is close to nothing, so the poll below goes on.
  const topOf = async (view: Locator) => (await view.boundingBox())?.y ?? Number.NaN;
  // Polled because the list may still be scrolling. A precision of -0.5 allows a difference below
  // 10^0.5 / 2, about 1.6 px.
  await expect.poll(async () => (await topOf(moved)) - (await topOf(list))).toBeCloseTo(0, -0.5);

  // Turns the wheel again and again, as the list can grow while it is read. The 50 ms keep a turn
  // that has not reached the end from holding up the next.
  await expect(async () => {
    await list.hover();
    await page.mouse.wheel(0, 1500);
    await expect(row(sheet, 'First light!')).toBeInViewport({ timeout: 50 });
  }).toPass({ intervals: [100] });
  await button(row(sheet, 'Back for the winter'), 'Anaya Iyer').click();
  await expect(page.getByText('Slow evenings, warm drinks')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Show all comments')).toBeVisible();
  await expect(sheet).toBeHidden();
});

test('a slow post can be liked at once, and a refused like is taken back', async ({ page }) => {
  const sheet = await openSheet(page, LIGHTHOUSE);
  // The pattern ends right after `comments/`, so it holds the post but neither a page of comments,
  // which has a query, nor a like, whose address goes on.
  const release = await holdAnswers(page, /comments\/$/);
  await post(sheet, 'Held back');
  await action(row(sheet, 'Held back'), 'Like, 0').click();
  await expect(page.getByTestId('heart_burst')).toBeVisible();
  // The address needs the comment's number, so the like given during the wait can go out only
  // after the post is answered. The listener has to stand before `release` sets that off.
  const liked = page.waitForResponse(/comments\/\d+\/like/);
  release();
  expect(await (await liked).json()).toEqual({ liked: true, like_count: 1 });

  await failAnswers(page, /like/, { status: 403 });
  await action(row(sheet, PRIYA), 'Like, 42').click();
  await expect(page.getByText("You can't do that.")).toBeVisible();
  // The count is back at 42 after the refusal, while the earlier like below must survive it.
  await expect(action(sheet, 'Like, 42')).toBeVisible();
  await expect(action(sheet, 'Unlike, 1')).toBeVisible();
  await expect(page.getByTestId('heart_burst')).toHaveCount(0);
});

test('what could not be posted returns to the composer, to whom it was said', async ({ page }) => {
  const sheet = await openSheet(page, LIGHTHOUSE);
  const field = sheet.getByRole('textbox');
  const mend = await failAnswers(page, /comments\/$/, 'network');
  await typeInto(field, 'Into the void');
  await button(sheet, 'Send comment').click();
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  await expect(field).toHaveValue('Into the void');
  await field.clear();

  await action(row(sheet, PRIYA), 'Reply').click();
  await typeInto(field, 'Me too');
  await button(sheet, 'Send comment').click();
  await expect(field).toHaveValue('Me too');
  // The person being answered has to come back along with the text, or a second try would post a
  // plain comment.
  await expect(sheet.getByText('Replying to Priya')).toBeVisible();

  await mend();
  await button(sheet, 'Send comment').click();
  // The test id tells that the second try went out as a reply.
  await expect(row(sheet, 'Me too').last()).toHaveAttribute('data-testid', 'comment_reply');
  await expect(field).toHaveValue('');
});

test.describe('in a wide and tall window', () => {
  // Tall enough for the first page of comments to leave room. Nothing scrolls in this test, so the
  // list has to fetch the next page by itself.
  test.use({ viewport: { width: 1280, height: 1800 }, hasTouch: false, isMobile: false });

  test('the menu lies at its row, and a first page that fits is not the last', async ({ page }) => {
    async function expectMenuAtRow(within: Page | Locator) {
      await longPress(within, PRIYA);
      const [pressed, spotlight, card] = await Promise.all(
        [
          row(within, PRIYA).first(),
          ...['spotlight', 'menu'].map((id) => page.getByTestId(`comment_${id}`)),
        ].map((view) => view.boundingBox()),
      );
      // A precision of 0 allows less than half a pixel. The card is held only to the row's left
      // edge, not to its height.
      expect(spotlight?.x).toBeCloseTo(pressed?.x ?? 0, 0);
      expect(spotlight?.y).toBeCloseTo(pressed?.y ?? 0, 0);
      expect(card?.x).toBeCloseTo(pressed?.x ?? 0, 0);
    }

    await page.goto(LIGHTHOUSE);
    await expectMenuAtRow(page);
    await page.keyboard.press('Escape');
    await expect(page.getByTestId('comment_menu')).toBeHidden();

    await button(page, 'Show all comments').click();
    await expect(row(sheetOf(page), 'ginger chai')).toBeVisible();
    await expectMenuAtRow(sheetOf(page));
    // The pointer still lies where `longPress` left it. A press there must close the menu and
    // leave the sheet open.
    await page.mouse.down();
    await page.mouse.up();
    await expect(page.getByTestId('comment_menu')).toBeHidden();
    await expect(sheetOf(page)).toBeVisible();

    // The same by keyboard: Enter on the comment opens the menu with its first choice in focus,
    // and a second Enter reports.
    await row(sheetOf(page), PRIYA).getByRole('article').press('Enter');
    await expect(page.getByRole('menuitem', { name: 'Report' })).toBeFocused();
    await page.keyboard.press('Enter');
    await expect(page.getByText('Comment reported')).toBeVisible();
    await expect(row(sheetOf(page), PRIYA)).toHaveCount(0);
    // The reported row is gone, yet the focus must stay within the sheet for the keyboard to go on
    // from.
    await expect(sheetOf(page).locator(':focus')).toHaveCount(1);
  });
});
