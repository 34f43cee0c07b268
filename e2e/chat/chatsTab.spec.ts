/*
 * Checks the list of chats: how it fills, pages, searches, marks unread answers and deletes. Chats
 * come either from playChat, which writes them to the backend for a new user, or from the account
 * "asha", which already has 13. Faults and delays are put on the REST answers by pattern, and the
 * function that comes back from this lifts them again. Rows are found by the slug in their test
 * id, and a row's x position tells whether its Delete button is uncovered.
 */
import type { Locator, Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import { drag } from '../../bench/measure/finger';
import { sendChatAnswer } from '../chatAnswers';
import { expect, signedInTest as test } from '../fixtures';
import { failAnswers, holdAnswers } from '../restFaults';
import { typeInto } from '../typeInto';

const rows = (page: Page) => page.getByTestId(/^chat-row-/);
const row = (page: Page, slug: string) => page.getByTestId(`chat-row-${slug}`);
const deleteOf = (page: Page, name: string) =>
  page.getByRole('button', { name: `Delete the chat with ${name}` });

/**
 * Polls, because a row slides to its place. A row without a box gives undefined, which equals no
 * x, so the wait goes on.
 */
const expectAt = (target: Locator, x: number) =>
  expect.poll(async () => (await target.boundingBox())?.x).toBe(x);

test('a new account has no chats, and a pull finds one that was begun elsewhere', async ({
  page,
  backend,
  user,
}) => {
  await page.goto('/chats');
  const title = page.getByText('No Conversations yet');
  await title.waitFor();
  // The chat is begun after the empty list has shown, so the pull has something new to find.
  playChat(backend.deps, user, 'meera-stargazer', ['Hello']);
  await drag(title, { yDistance: 250 });
  await expect(rows(page)).toHaveText([/^Meera/]);
  await expect(page.getByPlaceholder('Search conversations')).toHaveCount(0);
});

test('beside a single chat stand characters whom the user has not met', async ({
  page,
  backend,
  user,
}) => {
  playChat(backend.deps, user, 'meera-stargazer', ['Hello']);
  await page.goto('/chats');
  await page.getByRole('heading', { name: 'Recommended for you' }).waitFor();
  // A count of 1 means that Meera stands in the list and is not recommended as well.
  await expect(page.getByRole('button', { name: /^Meera/ })).toHaveCount(1);
  await page.getByRole('button', { name: /^Kabir/ }).click();
  await expect(page).toHaveURL(/bot\/kabir-after-rain/);
  await page.goBack();
  await expect(rows(page)).toHaveText([/^Meera/]);
});

test.describe('with 13 chats', () => {
  test.use({ account: 'asha' });

  test.beforeEach(async ({ page }) => {
    await page.goto('/chats');
    await row(page, 'meera-stargazer').waitFor();
  });

  test('the list pages, and its tab leads back to the top', async ({ page }) => {
    // Scrolling down to this row makes the list load its next page, which completes the 13.
    await row(page, 'queen-of-the-monsoon-sea').scrollIntoViewIfNeeded();
    await expect(rows(page)).toHaveCount(13);
    await rows(page).last().scrollIntoViewIfNeeded();
    await expect(rows(page).first()).not.toBeInViewport();
    await page.getByRole('tab', { name: 'Chats' }).click();
    await expect(rows(page).first()).toBeInViewport({ ratio: 1 });
  });

  test('only the newest search counts, and one that finds nothing keeps the list', async ({
    page,
  }) => {
    const field = page.getByPlaceholder('Search conversations');
    const release = await holdAnswers(page, /q=pip/);
    const asked = page.waitForRequest(/q=pip/);
    await typeInto(field, 'pip');
    // The first search must have left before the second is typed, or there would be no late answer
    // to ignore.
    await asked;
    await typeInto(field, 'mabel');
    await expect(rows(page)).toHaveText([/^Mabel/]);
    // The wait begins before the release, so that the answer cannot slip by unseen. Once its body
    // is in, Mabel must still be the result.
    const answered = page.waitForResponse(/q=pip/);
    release();
    await (await answered).finished();
    await expect(rows(page)).toHaveText([/^Mabel/]);

    // The percent sign is searched for as plain text: it matches nothing, and the rows stay under
    // the notice.
    await typeInto(field, '%');
    await expect(page.getByText('No results for "%"')).toBeVisible();
    await expect(row(page, 'meera-stargazer')).toBeVisible();
    await page.getByRole('button', { name: 'Clear', exact: true }).click();
    await expect(page.getByText('No results for')).toHaveCount(0);
  });

  test('an answer leads the list and stays unread over a restart, until its chat is opened', async ({
    page,
    backend,
  }) => {
    const kabir = row(page, 'kabir-after-rain');
    const badge = kabir.getByRole('img', { name: /unread/ });
    // An answer to an app that has not connected yet is lost.
    await expect(async () => {
      // Several tries may send several answers, so the badge is matched by "unread" and not by a
      // number.
      sendChatAnswer(backend, 'Are you there?');
      await expect(badge).toBeVisible({ timeout: 1000 });
    }).toPass();
    await expect(rows(page).first()).toContainText('Are you there?');
    await page.clock.install();
    sendChatAnswer(backend, 'Hello?');
    await expect(kabir).toContainText('Hello?');
    // Fires the page's timers for the next 500 ms at once, so that work put off by up to that long
    // is started before the reload.
    await page.clock.runFor(500);
    await page.clock.resume();

    await page.reload();
    await expect(badge).toBeVisible();
    await kabir.tap();
    await expect(page).toHaveURL(/kabir-after-rain/);
    await page.goBack();
    await expect(kabir).toBeVisible();
    await expect(badge).toHaveCount(0);
  });

  test('a finger or the mouse uncovers Delete, one row at a time', async ({ page }) => {
    const [meera, kabir] = [row(page, 'meera-stargazer'), row(page, 'kabir-after-rain')];
    // A pull of 150 comes to rest at -100, so the row goes no further than its open position.
    await drag(meera, { xDistance: -150 });
    await expectAt(meera, -100);

    await kabir.hover();
    await page.mouse.down();
    // Ten steps make this a drag and not a jump. The pointer stays 40 px below the row's top while
    // it goes left.
    await page.mouse.move(40, ((await kabir.boundingBox())?.y ?? 0) + 40, { steps: 10 });
    await page.mouse.up();
    await expectAt(kabir, -100);
    await expectAt(meera, 0);
    // Letting go of the mouse at the end of a drag must not count as a click that opens the chat.
    await expect(page).toHaveURL('/chats');

    await deleteOf(page, 'Kabir').click();
    await expect(page.getByText('Kabir will forget everything. This is permanent.')).toBeVisible();
    await page.getByRole('button', { name: 'Cancel' }).click();
    await expectAt(kabir, 0);
  });

  test('the keyboard deletes a chat for good; a failure leaves it', async ({ page }) => {
    const kabir = row(page, 'kabir-after-rain');
    const confirm = page.getByTestId('confirm_yes');
    const mend = await failAnswers(page, /\/clear\//);
    await kabir.focus();
    // Tab moves the focus from the row to its Delete button, which uncovers it without a finger.
    await page.keyboard.press('Tab');
    await expectAt(kabir, -100);
    await page.keyboard.press('Enter');
    await page.getByTestId('confirm_no').press('Enter');
    await expect(confirm).toHaveCount(0);
    await expectAt(kabir, -100);
    // Enter is pressed with no new Tab, so this works only if the focus went back to Delete when
    // the dialog was cancelled. The same holds after the failed try below.
    await page.keyboard.press('Enter');
    await confirm.press('Enter');
    await expect(confirm).toHaveCount(0);
    await expectAt(kabir, -100);

    await mend();
    await page.keyboard.press('Enter');
    await confirm.press('Enter');
    // The focused row is gone, so the focus has to land on another row for the keyboard to go on
    // from there.
    await expect(row(page, 'fennick-riddle-fox')).toBeFocused();
    await expect(page.getByText('Chat deleted successfully')).toBeVisible();
    await expect(kabir).toHaveCount(0);
    // A deletion moves the later chats up by one place. Reading on to the end must still bring
    // Mabel's row.
    await rows(page).last().scrollIntoViewIfNeeded();
    await expect(row(page, 'mabel-the-ghost')).toBeAttached();
    await page.reload();
    // After a reload the list is asked for anew: 13 less the deleted one.
    await expect(rows(page)).toHaveCount(12);
    await expect(kabir).toHaveCount(0);
  });
});
