/*
 * Drives the streaks screen through earning, claiming, scrolling back and reminders, and checks
 * where its rows stand as well as what they say. The tests seed a history in the backend before
 * the screen is opened, then act through the page. Answers are held, failed or lost on the way, to
 * catch the moments between a press and its result. Positions are polled, since the timeline may
 * still be scrolling when a step is done.
 */
import type { Locator, Page } from '@playwright/test';
import { moveStreakDayOn, setStreakHistory } from '../../backend/streaks/streakControls';
import { openChat, sendLine } from '../chat/chatPage';
import { expect, signedInTest as test } from '../fixtures';
import { failAnswers, holdAnswers } from '../restFaults';

const CLAIM = '/v1/users/streaks/claim/';

const pillOf = (page: Page) => page.getByRole('button', { name: /^Open daily streaks/ });
/**
 * The day must match exactly, or "Day 3" would also find days 30 and 31.
 */
const dayOf = (page: Page, day: number) =>
  page.getByTestId(/^streak_day_/).filter({ has: page.getByText(`Day ${day}`, { exact: true }) });
/**
 * A row that is not laid out gives NaN. No comparison with NaN holds, so a poll goes on until the
 * row has a place.
 */
const topOf = async (locator: Locator) => (await locator.boundingBox())?.y ?? Number.NaN;

/** One row of context stands above the day, right under the timeline's top gap. */
async function expectAnchoredAt(page: Page, day: number): Promise<void> {
  const top = await topOf(page.getByTestId('streak_timeline'));
  // The gap grows with the window: 16 pixels at a height of 680, and 20 at 850.
  const gap = (16 * (page.viewportSize()?.height ?? 0)) / 680;
  // Measures the row above the given day, so that row must exist: for day 7 it is day 6 that has
  // to stand at the gap. The slack of 1.5 pixels allows for rounding.
  await expect
    .poll(async () => Math.abs((await topOf(dayOf(page, day - 1))) - top - gap))
    .toBeLessThan(1.5);
}

test('a day is earned by chatting, claimed from its card, and followed by a reminder', async ({
  page,
  backend,
  user,
}) => {
  setStreakHistory(backend.deps, user.userId, 'running', 6);
  await openChat(page, 'meera-stargazer');
  for (const line of ['Hello', 'How are you?', 'Any tea?']) await sendLine(page, line);
  await expect.poll(() => backend.deps.streaks.streakOf(user.userId)?.count).toBe(7);
  await page.getByTestId('chat_header_back').click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(pillOf(page)).toHaveText('7');

  await pillOf(page).click();
  await expectAnchoredAt(page, 7);
  // The second press of a double click must neither disturb the celebration nor call for a second
  // Continue.
  await page.getByTestId('streak_day_todayClaimable').getByRole('button').dblclick();
  await expect(page.getByText('You Got')).toBeVisible();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(dayOf(page, 7)).toContainText('Claimed');
  await expect(dayOf(page, 8)).toContainText('Come back tomorrow');
  // After the claim the timeline moves on by one day, so day 7 is now the row of context.
  await expectAnchoredAt(page, 8);

  await page.getByRole('button', { name: 'Remind me tomorrow' }).click();
  await expect(page.getByRole('button', { name: 'Reminder set for tomorrow' })).toBeDisabled();
  expect(backend.deps.streaks.isReminderSet(user.userId)).toBe(true);
});

test('older days arrive without moving a row, and the hero claims from far up', async ({
  page,
  backend,
  user,
}) => {
  setStreakHistory(backend.deps, user.userId, 'earned', 30);
  // Held before the page loads, so that the loading row can be seen and the old positions measured
  // before more days come in.
  const release = await holdAnswers(page, /streaks\/\?page=2/);
  await page.goto('/k/streaks');
  await expectAnchoredAt(page, 31);

  // The wheel turns whatever lies under the pointer, so the pointer has to be over the timeline
  // first.
  await dayOf(page, 31).hover();
  await page.mouse.wheel(0, -2000);
  await page.getByLabel('Loading older days').waitFor();
  await expectAnchoredAt(page, 29);
  const place = await topOf(dayOf(page, 28));
  release();
  await dayOf(page, 27).waitFor({ state: 'attached' });
  // Day 27 is put in above day 28, which would push it down unless the scroll position is
  // corrected. It may differ by less than half a pixel.
  expect(await topOf(dayOf(page, 28))).toBeCloseTo(place, 0);

  // Older days load as the top comes near, so one long scroll would stop at the oldest row loaded
  // so far. Short ones are repeated until day 1 is in view.
  await expect(async () => {
    await page.mouse.wheel(0, -700);
    await expect(dayOf(page, 1)).toBeInViewport({ timeout: 300 });
  }).toPass({ intervals: [0] });

  await page.getByTestId('streak_cta').click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByTestId('flying-coin')).toHaveCount(5);
  await expect(dayOf(page, 32)).toContainText('Come back tomorrow');
  await expectAnchoredAt(page, 32);
});

test('a claim that fails can be repeated, and one answered too late is not celebrated', async ({
  page,
  backend,
  user,
}) => {
  setStreakHistory(backend.deps, user.userId, 'unclaimed', 2);
  await page.goto('/k/streaks');
  const claim = page.getByTestId('streak_day_earned').getByRole('button');
  const mend = await failAnswers(page, CLAIM, 'network');
  await claim.click();
  await expect(page.getByText("Couldn't claim, try again")).toBeVisible();
  await mend();

  const release = await holdAnswers(page, CLAIM);
  // Repeats the press until the button is disabled, which shows that a claim is under way. Only
  // then does leaving the screen test a late answer.
  await expect(async () => {
    await claim.click({ force: true });
    await expect(claim).toBeDisabled({ timeout: 300 });
  }).toPass();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page).toHaveURL('/');
  // The wait is set up before the answer is released, or a quick answer could be missed.
  await Promise.all([page.waitForResponse(`**${CLAIM}`), release()]);

  await pillOf(page).click();
  await expect(dayOf(page, 2)).toContainText('Claimed');
  await expect(page.getByText('You Got')).toHaveCount(0);
});

test('a claim whose answer is lost is no failure', async ({ page, backend, user }) => {
  setStreakHistory(backend.deps, user.userId, 'unclaimed', 2);
  await page.goto('/k/streaks');
  await page.route(`**${CLAIM}`, async (route) => {
    // The request reaches the backend and the coins are claimed, but the page sees only a broken
    // connection.
    await route.fetch();
    await route.abort();
  });
  await page.getByTestId('streak_day_earned').getByRole('button').click();
  await expect(page.getByText('Your coins are claimed')).toBeVisible();
  await expect(dayOf(page, 2)).toContainText('Claimed');
});

test('allowing notifications in the settings sets the reminder, which opens the screen next day', async ({
  page,
  context,
  backend,
  user,
}) => {
  setStreakHistory(backend.deps, user.userId, 'claimed', 2);
  await context.clearPermissions();
  // An empty grant refuses notifications, so the browser does not ask and the app has to point to
  // its settings.
  await context.grantPermissions([]);
  // Runs before the app's own code. Each notification clicks itself, with a timeout that gives its
  // creator time to add a listener.
  await page.addInitScript(() => {
    const Real = Notification;
    window.Notification = class extends Real {
      constructor(title: string, options?: NotificationOptions) {
        super(title, options);
        setTimeout(() => this.dispatchEvent(new Event('click')));
      }
    };
  });
  await page.goto('/k/streaks');
  const settings = page.getByRole('button', { name: 'Open settings' });
  // The first press learns that the browser will not ask.
  await expect(async () => {
    await page.getByTestId('streak_cta').dispatchEvent('click');
    await expect(settings).toBeVisible({ timeout: 500 });
  }).toPass();
  await page.getByRole('button', { name: 'Not now' }).click();
  await expect(settings).toBeHidden();

  await context.grantPermissions(['notifications']);
  await expect(page.getByRole('button', { name: 'Reminder set for tomorrow' })).toBeVisible();
  // Back on home, so only the notification can bring the timeline up again.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page).toHaveURL('/');

  // The page must be registered for pushes before the day moves, or the reminder would have
  // nowhere to go.
  await expect.poll(() => backend.deps.pushMessages.devices()).toHaveLength(1);
  moveStreakDayOn(backend.deps, user.userId);
  await expect(dayOf(page, 4)).toContainText('Send 3 messages to unlock');
});
