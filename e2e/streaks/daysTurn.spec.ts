/*
 * Plays several days of a streak in one open page and compares the screens with the backend's own
 * streak after each change. The backend's day and the browser's clock are moved by hand: together
 * for a normal night, apart to set device and backend at odds. The helper class sends messages,
 * waits until the backend has counted them, and only then lets the tests read the streak. Its
 * methods begin on home and end there, so they can be chained in any order that the streak allows.
 */
import type { Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import type { Backend } from '../../backend/createBackend';
import {
  moveStreakDayOn,
  type StreakHistory,
  setStreakHistory,
} from '../../backend/streaks/streakControls';
import { summaryDocument } from '../../backend/streaks/streakDocuments';
import { unlockedCoins } from '../../backend/streaks/streakRules';
import type { User } from '../../backend/users/users';
import { AIMING_MS } from '../../src/platform/input/keepAim.web';
import { sendLine } from '../chat/chatPage';
import { expect, signedInTest as test } from '../fixtures';
import { openHome } from '../home/homePage';

const bannerOf = (page: Page) => page.getByTestId('streak_banner');
const pillOf = (page: Page) => page.getByRole('button', { name: /^Open daily streaks/ });

/** One app that is never loaded anew, whose device and backend go through the same days. */
class Days {
  /**
   * Messages sent by the page and messages counted by the backend. They must be equal before the
   * streak is read.
   */
  private said = 0;
  private heard = 0;

  constructor(
    readonly page: Page,
    private readonly backend: Backend,
    private readonly user: User,
  ) {
    const { streaks } = backend.deps;
    const { countMessages } = streaks;
    // Counting is wrapped, not replaced: the streak is updated first and heard grows after it, so
    // a poll that sees the new number also finds the new streak.
    streaks.countMessages = (userId, messages) => {
      countMessages(userId, messages);
      this.heard += messages;
    };
  }

  /**
   * Looked up at each use, because chats, claims and nights change it.
   */
  get streak() {
    const streak = this.backend.deps.streaks.streakOf(this.user.userId);
    if (!streak) throw new Error('The user has no streak.');
    return streak;
  }

  /** The device sleeps through the night. */
  async sleep(): Promise<void> {
    // The backend moves first, so whatever the page asks for when its clock jumps is answered for
    // the new day. Moving only one of the two would leave them a day apart.
    moveStreakDayOn(this.backend.deps, this.user.userId);
    await this.page.clock.fastForward('24:00:00');
  }

  /** Three messages earn the day. */
  async chat(lines = ['Good morning', 'Did you sleep?', 'Tell me a story']): Promise<void> {
    const { page } = this;
    await page.getByTestId('continue_chat_nani-tara').click();
    // Nobody is back on home within a double tap, which opens a chat once.
    await page.clock.runFor(600);
    for (const line of lines) await sendLine(page, line);
    await page.getByTestId('chat_header_back').click();
    this.said += lines.length;
    // The page shows a line before this is sure to hold. After a first chat of three lines both
    // numbers are 3, and after a second both are 6.
    await expect.poll(() => this.heard).toBe(this.said);
  }

  /**
   * Expects one claim to take all the coins that wait, so nothing may be left unlocked afterwards.
   */
  async claimOnHome(coins: number): Promise<void> {
    const { page } = this;
    await bannerOf(page).getByRole('button', { name: 'Claim', exact: true }).click();
    await expect(page.getByLabel(`You Got ${coins} Coins`)).toBeVisible();
    await page.getByRole('button', { name: 'Continue', exact: true }).click();
    expect(this.streak.unlocked).toEqual([]);
  }

  async expectAllTrue(): Promise<void> {
    await this.expectHomeTrue();
    await this.expectScreenTrue();
  }

  async expectScreenTrue(): Promise<void> {
    const { page, streak } = this;
    await pillOf(page).click();
    await expect(page.getByTestId('streak_hero_count')).toHaveText(String(streak.count));
    const { claimable_coins } = summaryDocument(streak, false);
    await expect(page.getByTestId('streak_hero_coins')).toHaveText(String(claimable_coins));
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(page).toHaveURL('/');
  }

  /** Home's flame and banner say what the backend says. */
  async expectHomeTrue(): Promise<void> {
    const { page, streak } = this;
    await expect(pillOf(page)).toHaveText(String(streak.count));
    // A waiting reward goes before the count: the call to start again is expected only when the
    // count is 0 and nothing can be claimed. A running streak without a reward has no banner at
    // all.
    if (streak.unlocked.length > 0) {
      await expect(bannerOf(page)).toContainText(`Day ${streak.count} Reward is ready`);
      await expect(bannerOf(page)).toContainText(`+${unlockedCoins(streak)} Coins waiting`);
    } else if (streak.count === 0) {
      await expect(bannerOf(page)).toContainText('Start again from day 1');
    } else {
      await expect(bannerOf(page)).toHaveCount(0);
    }
    // Who presses as the banner arrives has aimed at what stood in its place.
    await page.clock.runFor(3 * AIMING_MS);
  }
}

/** The user has claimed four days, or today's as well. */
async function begin(page: Page, backend: Backend, user: User, history: StreakHistory) {
  // Two days back, in milliseconds. The earlier chat gives home the card through which chat()
  // enters.
  playChat(backend.deps, user, 'nani-tara', 1, new Date(Date.now() - 2 * 86_400_000));
  setStreakHistory(backend.deps, user.userId, history, 4);
  // The clock must be in place before the app loads, or timers set while loading would run on real
  // time.
  await page.clock.install();
  await openHome(page);
  return new Days(page, backend, user);
}

test('through days that are earned, claimed and missed, home and screen say what the backend says', async ({
  page,
  backend,
  user,
}) => {
  test.slow();
  const days = await begin(page, backend, user, 'running');
  await days.expectAllTrue();
  await days.chat();
  await days.expectHomeTrue();
  await days.claimOnHome(150);
  await days.expectAllTrue();

  await days.sleep();
  await days.expectAllTrue();
  await days.chat();
  await days.expectAllTrue();

  // Yesterday's coins still wait while today's are earned.
  await days.sleep();
  await days.expectAllTrue();
  await days.chat();
  await days.expectHomeTrue();
  // Day 6 was earned yesterday and day 7 today, and one claim pays for both: 500 coins.
  await days.claimOnHome(200 + 300);
  await days.expectAllTrue();

  // The first night opens day 8, and the second passes with day 8 unearned, which breaks the
  // streak. The next chat therefore earns day 1 and its 25 coins.
  await days.sleep();
  await days.sleep();
  expect(days.streak.isBroken).toBe(true);
  await days.expectAllTrue();
  await days.chat();
  await days.expectHomeTrue();
  await days.claimOnHome(25);
  await days.expectAllTrue();
});

test('a device in another time zone promises nothing that the backend does not give', async ({
  page,
  backend,
  user,
}) => {
  test.slow();
  const days = await begin(page, backend, user, 'claimed');

  // There the device has another date than before, whatever the hour.
  const timezoneId = new Date().getUTCHours() < 10 ? 'Etc/GMT+12' : 'Pacific/Kiritimati';
  // Etc/GMT+12 is twelve hours behind UTC, despite its sign, and Kiritimati fourteen ahead. At
  // 09:00 UTC the first still has yesterday, and at 10:00 UTC the second already has tomorrow. An
  // open page changes its zone only through Chromium's own protocol.
  const device = await page.context().newCDPSession(page);
  await device.send('Emulation.setTimezoneOverride', { timezoneId });
  await page.clock.runFor('01:05');
  await days.chat();
  await days.expectHomeTrue();

  // The backend's next day begins in the middle of the device's.
  moveStreakDayOn(backend.deps, user.userId);
  // Ten minutes pass on the device while the backend goes a whole day on.
  await page.clock.fastForward('10:00');
  for (const line of ['Hello', 'Still there?', 'Good night']) {
    // One line at a time, so that home is also compared after one and two messages, when the day
    // is not yet earned.
    await days.chat([line]);
    await days.expectHomeTrue();
  }
  await days.claimOnHome(200);
  await days.expectAllTrue();
});

test('the streaks screen that stays open overnight begins the new day', async ({
  page,
  backend,
  user,
}) => {
  const days = await begin(page, backend, user, 'claimed');
  await pillOf(page).click();
  await page.getByRole('button', { name: 'Remind me tomorrow' }).click();
  await expect(page.getByRole('button', { name: 'Reminder set for tomorrow' })).toBeDisabled();
  // The page is not loaded again: the open screen itself has to drop yesterday's reminder and
  // offer day 6.
  await days.sleep();
  await expect(page.getByRole('button', { name: 'Chat to unlock day 6' })).toBeEnabled();
  await expect(page.getByText('Send 3 messages to unlock')).toBeVisible();
});
