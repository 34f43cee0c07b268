/*
 * Drives the menu, the message options, and the report and rating sheets of a chat in a real
 * browser, with a backend that the test process can reach directly. A test may seed turns or push
 * a realtime event through that backend, then acts on the page, and several finish by reading the
 * rows that arrived in the database. Screen checks retry until they hold, while database checks
 * that follow no visible change are polled. The tests of the last group swap the touch screen for
 * a mouse in a wide window.
 */
import type { Locator, Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import type { Backend } from '../../backend/createBackend';
import { expect, signedInTest as test } from '../fixtures';
import { failAnswers } from '../restFaults';
import { expectMainTabs } from '../signIn';
import { chooseFromMenu, openChat, sendLine } from './chatPage';

const MEERA = 'meera-stargazer';

/**
 * Reads the whole table, so matching the result against a list of one object also proves that
 * nothing else was stored. A table name cannot be a bound SQL parameter, hence the interpolation,
 * which the union type limits to two names.
 */
const rowsOf = ({ deps }: Backend, table: 'bot_reports' | 'bot_ratings') =>
  deps.database.prepare(`SELECT * FROM ${table}`).all();

/** Held for longer than a double tap takes, whose second half a backdrop ignores. */
const pressBackdrop = (page: Page, testID: string) =>
  page.getByTestId(testID).click({ position: { x: 20, y: 20 }, delay: 350 });

/**
 * Follows the order of the document, oldest first, so last() is the newest bubble. The number in a
 * test id runs the other way: message_bubble_bot_0 is the newest.
 */
const bubblesOf = (page: Page, who: 'user' | 'bot') =>
  page.getByTestId(new RegExp(`^message_bubble_${who}_`));

/**
 * Keeps the button down until the options appear instead of for a fixed time, so it follows
 * whatever delay the app uses. The release then happens with the menu already open.
 */
async function longPress(page: Page, bubble: Locator): Promise<void> {
  // The middle of a short text may lie under its time.
  const text = bubble.getByText(/\w/).first();
  await text.hover({ position: { x: 5, y: 5 } });
  await page.mouse.down();
  await expect(page.getByTestId('message_options_menu')).toBeVisible();
  await page.mouse.up();
}

test('the menu shares, replays once on a double tap, and deletes', async ({
  page,
  backend,
  user,
}) => {
  playChat(backend.deps, user, MEERA, ['A line of my own']);
  const clears: unknown[] = [];
  // Listens before the chat opens, so that no clearing request can slip by uncounted.
  page.on('request', (request) => {
    if (request.url().includes('/clear/')) clears.push(request.postData());
  });
  await openChat(page, MEERA);

  await page.getByTestId('chat_header_menu').click();
  await expect(page.getByTestId('chat_menu')).toBeVisible();
  // Going back has to close only the menu: the next step opens it again in the same chat.
  await page.goBack();
  await expect(page.getByTestId('chat_menu')).toBeHidden();
  await chooseFromMenu(page, 'share');
  await expect(page.getByRole('dialog', { name: 'Share Mirelo' })).toContainText('Meera');
  await page.keyboard.press('Escape');

  await chooseFromMenu(page, 'clear_chat');
  await page.getByTestId('confirm_yes').dblclick();
  await expect(page.getByText('Chat cleared successfully')).toBeVisible();
  await expect(page.getByText('A line of my own')).toHaveCount(0);
  // Two quick clicks on the confirmation must send one request. The count is taken after the
  // success message, when the first request has been answered.
  expect(clears).toHaveLength(1);

  await chooseFromMenu(page, 'delete_chat');
  await expect(page.getByText('Meera will forget everything.')).toBeVisible();
  await page.getByTestId('confirm_yes').click();
  await expectMainTabs(page);
  // Deleting the chat goes through a clearing request as well, which takes the count from 1 to 2.
  expect(clears).toHaveLength(2);
});

test('a long press copies, reports and deletes a message', async ({ page, backend, user }) => {
  playChat(backend.deps, user, MEERA, ['First', 'Second']);
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await openChat(page, MEERA);

  await longPress(page, bubblesOf(page, 'user').last());
  await page.getByTestId('msg_option_copy').click();
  // Writing to the clipboard is asynchronous, so a single read could still find the old content.
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe('Second');

  await longPress(page, bubblesOf(page, 'bot').first());
  // Kept now because the preview goes with the menu, and the stored report is later compared with
  // this text.
  const text = await page.getByTestId('message_options_preview_text').innerText();
  // The oldest bot bubble offers no deletion, unlike the newest one further down. The preview has
  // been read by now, so the option is not merely late.
  await expect(page.getByTestId('msg_option_delete_turn')).toHaveCount(0);
  await page.getByTestId('msg_option_report').click();
  await page.getByTestId('report_option_1').click();
  await page.getByTestId('report_next').click();
  await expect(page.getByTestId('report_description_input')).toBeFocused();
  await page.keyboard.type('Too nosy');

  // Requests to the report address fail until mend() is called. The sheet has to survive the
  // failure with its choice and its comment, since the second press sends them without any new
  // input.
  const mend = await failAnswers(page, /\/report\//);
  await page.getByTestId('report_submit').click();
  await expect(page.getByText('Failed to report bot')).toBeVisible();
  await mend();
  // Held, since a press within 600 ms of the last one is dropped.
  await page.getByTestId('report_submit').click({ delay: 650 });
  await expect(page.getByTestId('report_sheet')).toBeHidden();
  expect(rowsOf(backend, 'bot_reports')).toMatchObject([
    { report_text: expect.stringContaining(`user_comment: Too nosy\n\nmessage_text: ${text}`) },
  ]);

  await longPress(page, page.getByTestId('message_bubble_bot_0'));
  await page.getByTestId('msg_option_delete_turn').click();
  await page.getByTestId('confirm_yes').click();
  await expect(page.getByText(/^Second/)).toHaveCount(0);
});

test('the finger that opened the options presses nothing when it is lifted', async ({
  page,
  backend,
  user,
}) => {
  // Enough to bring the newest bubble down to where the backdrop will be.
  playChat(backend.deps, user, MEERA, 6);
  await openChat(page, MEERA);
  const bubble = page.getByTestId('message_bubble_bot_0').getByText(/\w/).first();
  await bubble.scrollIntoViewIfNeeded();
  const box = await bubble.boundingBox();
  if (!box) throw new Error('The bubble has no place');
  const screen = await page.context().newCDPSession(page);
  const touchPoints = [{ x: box.x + box.width / 2, y: box.y + box.height / 2 }];

  // A capturing listener on the window hears the click before handlers deeper in the page can stop
  // it. Passed as a string, the script needs no type for the extra window property.
  await page.evaluate("addEventListener('click', () => (window.wasClicked = true), true)");
  // Start and end are sent separately through the DevTools protocol, because a Playwright tap
  // would lift the finger at once.
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await expect(page.getByTestId('message_options_menu')).toBeVisible();
  // Held for longer than a double tap takes, which the backdrop would ignore anyway.
  await page.waitForTimeout(400);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  // The browser makes the click out of the lifted touch a little later. Without this wait, the
  // check below could pass before the click had a chance to close anything.
  await page.waitForFunction('window.wasClicked');
  await expect(page.getByRole('dialog', { name: 'Message actions' })).toHaveJSProperty(
    'inert',
    false,
  );
});

test.describe('with a mouse in a wide window', () => {
  test.use({ viewport: { width: 1200, height: 800 }, hasTouch: false, isMobile: false });

  test('a click beside the message options closes them', async ({ page }) => {
    await openChat(page, MEERA);
    await longPress(page, page.getByTestId('message_bubble_bot_0'));
    const menu = page.getByTestId('message_options_menu');
    const box = await menu.boundingBox();
    if (!box) throw new Error('The menu has no place');
    // Aims 60 pixels to the right of the menu at half its height: a menu at x 400 with a width of
    // 200 is passed at x 660.
    await page.mouse.click(box.x + box.width + 60, box.y + box.height / 2, { delay: 350 });
    await expect(menu).toBeHidden();
  });

  test('the backdrop first ends the typing, and then sends the reason', async ({
    page,
    backend,
  }) => {
    await openChat(page, 'nani-tara');
    await chooseFromMenu(page, 'report');
    const reason = await page.getByTestId('report_option_0').innerText();
    expect(reason).not.toBe('Inappropriate content');
    await page.getByTestId('report_option_0').click();
    await page.getByTestId('report_next').click();
    const field = page.getByTestId('report_description_input');
    await expect(field).toBeFocused();

    await pressBackdrop(page, 'report_sheet_backdrop');
    await expect(field).not.toBeFocused();
    // A trial click runs the checks for a click without pressing, which proves that the field is
    // still there and uncovered, so the first press did not close the sheet.
    await field.click({ trial: true });
    await pressBackdrop(page, 'report_sheet_backdrop');
    await expect
      .poll(() => rowsOf(backend, 'bot_reports'))
      .toMatchObject([{ report_text: expect.stringContaining(`Reported: ${reason}`) }]);
  });

  test('a rating that the server asks for waits for the open menu', async ({
    page,
    backend,
    user,
  }) => {
    const question = page.getByText('How did Meera feel to you?');
    await openChat(page, MEERA);
    await page.getByTestId('chat_header_menu').click();
    await expect(page.getByTestId('chat_menu')).toBeVisible();
    const event = 'event:episode_rating_popup';
    backend.deps.realtime.emitToUser(user.uid, 'global:event', { event, payload: {} });
    // Nothing visible marks the arrival of the event, and a check for a hidden question would pass
    // at once. The pause gives a wrong popup time to show.
    await page.waitForTimeout(1000);
    await expect(question).toBeHidden();
    await page.keyboard.press('Escape');
    // No second event is sent, so the first one must have been kept until the menu closed.
    await expect(question).toBeVisible();
  });

  test('a rating leaves with its own words after the thanks', async ({ page, backend }) => {
    await openChat(page, MEERA);
    await sendLine(page, '/rate');
    const question = page.getByText('How did Meera feel to you?');
    await page.getByTestId('rating_star_2').click();
    await page.getByRole('checkbox', { name: 'Other' }).click();
    await expect(page.getByTestId('rating_other_input')).toBeFocused();
    // The question makes way while the words are being typed. The press on the backdrop then only
    // ends the typing, brings the question back and keeps the words for the submit button.
    await expect(question).toBeHidden();
    await page.keyboard.type('More comets');
    await pressBackdrop(page, 'rating_sheet_backdrop');
    await expect(question).toBeVisible();

    await page.getByTestId('rating_submit').click();
    await expect(page.getByText('Damn! Did I do something wrong?')).toBeVisible();
    await expect
      .poll(() => rowsOf(backend, 'bot_ratings'))
      .toMatchObject([{ rating: 2, selected_chip: 'Other', message: 'Other: More comets' }]);
  });
});
