/*
 * Checks the order and timing of the prompts on home, then the rating bar and the change of
 * language. Prompts are found as dialogs by their titles, and the browser's own question for
 * notifications is replaced by a counter on the page's body. Some tests sign in through the
 * screens to begin as a new user, the others start signed in. Where something might pass too
 * quickly, the wait for it is set up before the press that causes it.
 */
import type { Route } from '@playwright/test';
import { sendLine } from '../chat/chatPage';
import { expect, signedInTest, test } from '../fixtures';
import { openInRunningApp } from '../openInRunningApp';
import { expectTopTab, openHome } from './homePage';
import {
  CHALLENGE,
  leaveNotificationsOpen,
  NOTIFICATIONS,
  NOVELS,
  press,
  promptOf,
  REWARD,
  signInAs,
} from './promptsPage';

test.describe('with prompts', () => {
  test.use({ overrides: { homePrompts: true } });

  test('a new user meets each prompt alone and once, and introductions not on the first day', async ({
    page,
    backend,
  }) => {
    // Triples the time limit for this long journey.
    test.slow();
    const body = page.locator('body');
    const dialogs = page.locator('[data-dialog-window]');
    // Besides the one dialog, the counter must be unset: the browser has not been asked while a
    // prompt is still up.
    const expectAlone = async (name: string) => {
      await expect(promptOf(page, name)).toBeVisible();
      await expect(dialogs).toHaveCount(1);
      await expect(body).not.toHaveAttribute('data-asked');
    };
    await leaveNotificationsOpen(page);
    await signInAs(page, 'Noor Haddad');
    await press(page, 'Skip');

    await expectAlone('Your first chats are on us');
    await press(page, 'Claim my coins');
    await expectAlone(REWARD);
    await press(page, 'Claim +15 coins');
    const tutorial = page.locator('video[src*=tutorial]');
    await expect(tutorial).toBeInViewport();
    await expect(body).not.toHaveAttribute('data-asked');
    // Opening a chat in the running app keeps the history, so going back can show that the
    // tutorial returns when it was not closed.
    await openInRunningApp(page, '/k/chat/meera-stargazer');
    await page.getByTestId('message_list').waitFor();
    await expect(tutorial).toHaveCount(0);
    await page.goBack();
    await expect(tutorial).toBeInViewport();
    // The keyboard comes to it before the feed.
    await page.getByRole('tab', { name: 'Home' }).press('Shift+Tab');
    await expect(page.getByRole('button', { name: 'Full screen' })).toBeFocused();
    await press(page, 'Close video');
    // The browser is asked only now that the tutorial is closed.
    await expect(body).toHaveAttribute('data-asked', '1');

    // Moves the sign-up to an earlier day, after which the introductions are due. The reload makes
    // the app read it.
    backend.deps.database.exec("UPDATE users SET signed_up_on = '2026-01-01T12:00:00Z'");
    await page.reload();
    await expectAlone(NOVELS);
    await press(page, 'Start reading chat novels');
    await expectTopTab(page, 'novels');
    await expectAlone(CHALLENGE);
    // Going back closes this prompt, in place of a button of its own.
    await page.goBack();
    // The last in the order, so nothing before it has come back.
    await expectAlone(NOTIFICATIONS);
    await press(page, 'Turn on notifications');
    // The reload began the count anew on a fresh body, so 1 stands for a single question in this
    // visit.
    await expect(body).toHaveAttribute('data-asked', '1');
    await expect(dialogs).toHaveCount(0);
  });
});

signedInTest.describe('with a daily reward and introductions to come', () => {
  signedInTest.use({ overrides: { homePrompts: true }, prompts: true });

  signedInTest('no prompt comes up over what the user has opened', async ({ page }) => {
    const dialogs = page.getByRole('dialog');
    // Has to come before the app loads, so that its timers run on the clock the test controls.
    await page.clock.install();
    await openHome(page);
    await promptOf(page, REWARD).waitFor();
    // The clock can only be paused at a time still ahead, hence the page's own time plus a second.
    // From here on time passes in the page only through the calls below.
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
    await press(page, 'Claim +15 coins');
    // Lets the closing run in steps of 100 ms and stops as soon as the dialog is gone, so that
    // little of the pause before the next prompt is used up.
    await expect(async () => {
      await page.clock.runFor(100);
      await expect(dialogs).toHaveCount(0, { timeout: 1 });
    }).toPass();

    await press(page, 'Language');
    await page.clock.runFor(3000);
    // The one dialog is the language choice: in three seconds nothing has joined it.
    await expect(dialogs).toHaveCount(1);
    await press(page, 'Cancel');
    // The same three seconds bring the introduction once the choice is closed, so the earlier span
    // was long enough to prove something.
    await page.clock.runFor(3000);
    await expect(promptOf(page, NOVELS)).toBeVisible();
  });

  signedInTest('the day’s reward waits until it was seen, and then is over', async ({ page }) => {
    // The backend has answered, and nobody has heard it.
    const hold = async (route: Route) => {
      // The request reaches the backend, then the page gets a failure in place of the answer. This
      // happens once, and later requests pass.
      await route.fetch();
      await route.abort();
    };
    await page.route(/\/v1\/config\/app\//, hold, { times: 1 });
    await openHome(page);
    await promptOf(page, REWARD).waitFor();
    // Listening starts before the press, or a quick answer could be missed. It is awaited before
    // the reload, which could otherwise cut the report off.
    const reported = page.waitForResponse(/\/v1\/users\/event\/sync\//);
    await press(page, 'Claim +15 coins');
    await reported;
    await promptOf(page, NOVELS).waitFor();

    await page.reload();
    // It would come first.
    await promptOf(page, CHALLENGE).waitFor();
    await expect(promptOf(page, REWARD)).toBeHidden();
  });
});

signedInTest('the first sent message raises the rating bar on home', async ({ page }) => {
  const fiveStars = page.getByRole('button', { name: 'Rate 5 stars' });
  await openHome(page);
  // Without this the bar might have been there before any message was sent.
  await expect(fiveStars).toHaveCount(0);
  await openInRunningApp(page, '/k/chat/meera-stargazer');
  await sendLine(page, 'Good evening');
  await page.goBack();
  const rating = page.waitForRequest('**/app-rating/');
  await fiveStars.click();
  expect((await rating).postDataJSON()).toEqual({ rating: 5, event: 'bot_message_nudge' });
});

signedInTest('saving a language restarts the app, which then has it marked', async ({ page }) => {
  const requested: string[] = [];
  // Listens from before the first load, so that the check at the end covers everything the page
  // asked for.
  page.on('request', (request) => requested.push(request.url()));
  await openHome(page);
  await press(page, 'Language');
  await page.getByRole('radio', { name: 'Hindi' }).click();
  // Waits for a whole new document, since the old one could still show the choice that was just
  // made.
  const restart = page.waitForEvent('load');
  await press(page, 'Save');
  await restart;
  await press(page, 'Language');
  await expect(page.getByRole('radio', { name: 'Hindi' })).toBeChecked();
  // A home without prompts loads nothing of them.
  expect(requested.filter((url) => /HomeSheets|-modal\//.test(url))).toEqual([]);
});

signedInTest('a link opened as a language restarts the app is followed', async ({ page }) => {
  await openHome(page);
  await press(page, 'Language');
  await page.getByRole('radio', { name: 'Hindi' }).click();
  // The link takes the place of the restart's own page.
  await page.route('/', () => {});
  // The route above never answers, so the restart stays under way while the link below is opened.
  const restart = page.waitForRequest('/');
  await press(page, 'Save');
  await restart;
  await page.goto('/k/chat/captain-rook');
  await expect(page.getByTestId('chat_header_bot_name')).toHaveText('Captain Rook');
});
