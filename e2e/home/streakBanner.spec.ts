/*
 * Checks the streak banner on home: how it lands, what it does to the feed and to presses, and the
 * ways it leaves. Each test first sets the user's streak history or overrides the streak document
 * in the user's config, then opens home. Most presses and drags wait until the banner has come to
 * rest, because the app treats a press just after its arrival differently. One test presses in
 * just that moment on purpose. Positions are measured in the window and compared with the room
 * above a landed banner.
 */
import type { Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import { setStreakHistory } from '../../backend/streaks/streakControls';
import { AIMING_MS } from '../../src/platform/input/keepAim.web';
import { sendLine } from '../chat/chatPage';
import { expect, signedInTest as test } from '../fixtures';
import { holdAnswers } from '../restFaults';
import { expectTopTab, openHome, swipe, topTab } from './homePage';

const bannerOf = (page: Page) => page.getByTestId('streak_banner');

/** Between the window's edge and a banner that has landed. */
const topRoomOf = (page: Page) => (6 * (page.viewportSize()?.height ?? 0)) / 680;

/**
 * Polls the banner's top edge. A banner without a box gives NaN, which is less than nothing, so
 * the polling goes on. In a window 800 high the room is 6 * 800 / 680, about 7.06, and tops from
 * about 6.91 to 7.21 count as landed.
 */
async function expectLanded(page: Page): Promise<void> {
  await bannerOf(page).waitFor();
  const topOf = async () => (await bannerOf(page).boundingBox())?.y ?? Number.NaN;
  // Its spring may rest a tenth of a point short.
  await expect.poll(async () => Math.abs((await topOf()) - topRoomOf(page))).toBeLessThan(0.15);
}

/** So soon after it has come, a press is taken for one that was aimed at what it has pushed down. */
async function expectPressable(page: Page): Promise<void> {
  // Landing comes first, so that the wait is counted from the end of the movement.
  await expectLanded(page);
  // A busy machine draws fewer frames, by which this time is counted.
  await page.waitForTimeout(3 * AIMING_MS);
}

/** Notes where the feed's top edge is painted, frame by frame. */
async function watchFeedEdge(page: Page): Promise<() => Promise<number[]>> {
  // The handle keeps the array in the page, where it goes on growing while the test does other
  // things.
  const edges = await page.getByTestId('home_feed_trending').evaluateHandle((feed) => {
    const tops: number[] = [];
    // A message posted from an animation frame is handled in a task of its own after that frame's
    // callbacks, so the position read is the one the frame was drawn with. Reading it in the
    // callback itself could give a place that is still to change.
    const afterPaint = new MessageChannel();
    afterPaint.port1.onmessage = () => {
      tops.push(feed.getBoundingClientRect().top);
      requestAnimationFrame(() => afterPaint.port2.postMessage(null));
    };
    // Starts the loop, in which each message asks for the next frame and each frame posts the next
    // message.
    afterPaint.port2.postMessage(null);
    return tops;
  });
  // Each call copies the array as it is by then.
  return () => edges.jsonValue();
}

test('a nudge lands without a jump of the feed, and is scrolled away', async ({
  page,
  backend,
  user,
}) => {
  setStreakHistory(backend.deps, user.userId, 'none');
  await openHome(page);
  // Begins before the landing is awaited, so that the way down is recorded too.
  const edges = await watchFeedEdge(page);
  await expectLanded(page);
  await expect(bannerOf(page).getByRole('button')).toHaveAccessibleName(
    'Start your streak today. Earn upto 3500+ coins',
  );
  // Measured now, since the banner is gone when the height is needed.
  const { height = 0 } = (await bannerOf(page).boundingBox()) ?? {};

  // At first it stays, however far the feed is scrolled.
  await expect(async () => {
    // Swiped again and again, because an early swipe scrolls the feed but leaves the banner up.
    await swipe(page, [200, 700], [200, 600]);
    await expect(bannerOf(page)).not.toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [300] });
  await expect(bannerOf(page)).toHaveCount(0);
  // Waits for the feed to reach the window's top, so that the two checks below see the whole
  // journey.
  await expect.poll(async () => (await edges()).at(-1)).toBe(0);
  // The lowest place the edge ever had is right under the landed banner, to within half a point.
  // An overshoot or a jump further down would raise this number.
  expect(Math.max(...(await edges()))).toBeCloseTo(topRoomOf(page) + height, 0);
  expect(Math.min(...(await edges()))).toBe(0);
});

test('a press that was aimed at a tab reaches it, though the banner has just pushed it down', async ({
  page,
  backend,
  user,
}) => {
  setStreakHistory(backend.deps, user.userId, 'none');
  // Returns as soon as the document starts to arrive, or the banner might land before the script
  // below is in place.
  await page.goto('/', { waitUntil: 'commit' });
  // All in the page, so that the press comes at once.
  await topTab(page, 'stories').evaluate(async (tab) => {
    // The place where the user aimed, before the banner moves the tab.
    const { x, y, height } = tab.getBoundingClientRect();
    // Goes on frame by frame until the tab has moved down by its full height. A tab at 10 that is
    // 40 high then starts at 50 or lower, while the press lands at 30, so it no longer hits the
    // tab itself.
    while (tab.getBoundingClientRect().y < y + height) await new Promise(requestAnimationFrame);
    const [clientX, clientY] = [x + 5, y + height / 2];
    // A detail of 1 is what a real single click carries; a scripted one has 0 by default, like a
    // press by keyboard.
    const press = new MouseEvent('click', { bubbles: true, detail: 1, clientX, clientY });
    document.elementFromPoint(clientX, clientY)?.dispatchEvent(press);
  });
  await expectTopTab(page, 'stories');
});

test.describe('with one message to a day', () => {
  // No banner at the start, and a threshold of 1, so that a single message is enough.
  const streak_doc = {
    show_banner: false,
    streak_count: 1,
    streak_message_threshold: 1,
    n_streak_coins_claimable: 50,
    claim_banner_label: '{{coin}} +50 Coins waiting',
  };
  test.use({ overrides: { userConfig: { streak_doc } } });

  test('the message brings the reward, whose claim ends in flying coins', async ({
    page,
    backend,
    user,
  }) => {
    // Gives home a chat to continue, with its message two days back and so not counting for today.
    playChat(backend.deps, user, 'nani-tara', 1, new Date(Date.now() - 2 * 86_400_000));
    setStreakHistory(backend.deps, user.userId, 'earned', 1);
    await openHome(page);
    // Held once home is open: the reward has to show without a fresh config from the backend.
    await holdAnswers(page, '/v1/config/app/');
    await page.getByTestId('continue_chat_nani-tara').click();
    await sendLine(page, 'Good morning');
    await page.goBack();
    await expect(bannerOf(page)).toContainText('Day 2 Reward is ready');

    // Held until the disabled button has been seen; calling the result lets the answer go.
    const answer = await holdAnswers(page, '/v1/users/streaks/claim/');
    const claim = bannerOf(page).getByRole('button', { name: 'Claim', exact: true });
    await claim.press('Enter');
    await expect(claim).toBeDisabled();
    // The label goes away with the banner, so the watch for it starts before the answer is
    // released.
    const label = page.waitForFunction(() => document.body.textContent.includes('✓ +50 added'));
    answer();
    await label;
    await expect(bannerOf(page)).toHaveCount(0);
    const coins = page.getByTestId('flying-coin');
    // The coins are there but unseen before the button is pressed, which makes the next change the
    // start of their flight.
    await expect(coins.first()).toHaveCSS('opacity', '0');
    // Also set up before its cause, because the coins are removed at the end of the flight.
    const flight = page.waitForFunction(
      (coin) => coin?.style.opacity === '1',
      await coins.first().elementHandle(),
    );
    await page.getByRole('button', { name: 'Continue', exact: true }).click();
    await flight;
    await expect(coins).toHaveCount(0);
  });
});

test('a finger swipes the broken notice away for one visit, and a tap opens the streaks', async ({
  page,
  backend,
  user,
}) => {
  setStreakHistory(backend.deps, user.userId, 'broken');
  await openHome(page);
  await expectLanded(page);
  await swipe(page, [200, 50], [200, 10]);
  await expect(bannerOf(page)).toHaveCount(0);

  // Leaving home and coming back makes a new visit, in which the notice shows again.
  await page.getByRole('tab', { name: 'Chats' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expectPressable(page);
  await page.getByRole('button', { name: /^Start again from day 1/ }).tap();
  await expect(page).toHaveURL(/streak/i);
  await expect(bannerOf(page)).toHaveCount(0);
});

test.describe('with a mouse, under a header that stands still', () => {
  // A link that no screen answers to, so that pressing the banner has nowhere to go.
  const streak_doc = {
    show_banner: true,
    type: 'start',
    action: 'navigate',
    link: 'nowhere:at-all',
  };
  test.use({
    isMobile: false,
    hasTouch: false,
    viewport: { width: 1280, height: 800 },
    overrides: { userConfig: { streak_doc, is_home_collapsible_chrome_enabled: false } },
  });

  test('a dead link, a short drag and a slanted one leave it up; a long one does not', async ({
    page,
  }) => {
    // Drags from the middle of the window's width, 20 below its top, which lies on the landed
    // banner. The four steps give the page moves in between, not one leap.
    const dragBy = async (right: number, down: number) => {
      await page.mouse.move(640, 20);
      await page.mouse.down();
      await page.mouse.move(640 + right, 20 + down, { steps: 4 });
      await page.mouse.up();
    };
    await openHome(page);
    await expectPressable(page);
    await bannerOf(page).click();
    await dragBy(0, 22);
    // Long enough downwards at 60, but 50 to the side makes it slanted.
    await dragBy(50, 60);
    // Shows that the page below still takes presses after the failed drags.
    await page.getByTestId('home_tab_stories').click();
    await expectTopTab(page, 'stories');
    await expectLanded(page);

    await dragBy(0, 300);
    await expect(bannerOf(page)).toHaveCount(0);
    // The drag must not have marked any text on its way.
    expect(await page.evaluate(() => String(getSelection()))).toBe('');
  });
});
