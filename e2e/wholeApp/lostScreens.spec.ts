import type { Locator, Page } from '@playwright/test';
import { setStreakHistory } from '../../backend/streaks/streakControls';
import { button } from '../creator/creatorPage';
import { halvedPhoto, pickFile } from '../creator/photos';
import { expect, signedInTest as test } from '../fixtures';
import { feedOf, openHome, topTab } from '../home/homePage';
import { openInRunningApp } from '../openInRunningApp';
import { playingReels, reelAt } from '../reels/reelsPage';
import { failAnswers, malformAnswers, swallowCalls } from '../restFaults';
import { typeInto } from '../typeInto';
import { mainTab, searchBox } from './areas';

interface MainScreen {
  name: string;
  /** What it shows comes from these. */
  calls: RegExp;
  /** A link, or the way from home. */
  open: string | ((page: Page) => Promise<unknown>);
  content(page: Page): Locator;
}

const SCREENS: MainScreen[] = [
  {
    name: 'home',
    calls: /\/v1.2\/home\//,
    open: (page) => page.reload(),
    content: (page) => feedOf(page, 'trending').getByRole('button').first(),
  },
  {
    name: 'a tab of home',
    calls: /\/v1.2\/home\/\?.*novels/,
    open: (page) => topTab(page, 'novels').click(),
    content: (page) => feedOf(page, 'novels').getByText('Just published'),
  },
  {
    name: 'a ranking',
    calls: /-ranking\/items/,
    open: (page) => topTab(page, 'rankings').click(),
    content: (page) =>
      page.getByRole('tabpanel', { name: 'Most played' }).getByText('Meera', { exact: true }),
  },
  {
    name: 'a novel',
    calls: /\/novel\//,
    open: '/k/read/the-last-lighthouse',
    content: (page) => page.getByTestId('read_list'),
  },
  {
    name: 'chats',
    calls: /\/chat-list\//,
    open: (page) => mainTab(page, 'Chats').click(),
    content: (page) => page.getByTestId('chat-row-meera-stargazer'),
  },
  {
    name: 'a search among the chats',
    calls: /\/chat-list\/\?q=/,
    async open(page) {
      await mainTab(page, 'Chats').click();
      await typeInto(page.getByPlaceholder('Search conversations'), 'mabel');
    },
    content: (page) =>
      page
        .getByTestId(/^chat-row-/)
        .first()
        .filter({ hasText: 'Mabel' }),
  },
  {
    name: 'search',
    calls: /\/search\//,
    open: (page) => mainTab(page, 'Search').click(),
    content: (page) => page.getByText('Recommended for you'),
  },
  {
    name: 'search results',
    calls: /\/search\/\?/,
    async open(page) {
      await mainTab(page, 'Search').click();
      await typeInto(searchBox(page), 'the');
    },
    content: (page) => page.getByTestId('search_results').getByRole('button').first(),
  },
  {
    name: 'reels',
    calls: /\/video-feed\//,
    open: (page) => mainTab(page, 'Scenes').click(),
    content: (page) => page.getByRole('button', { name: 'Chat now' }).first(),
  },
  {
    name: 'a character’s profile',
    calls: /\/profile\/|\/comments\//,
    open: '/k/bot/the-last-lighthouse',
    content: (page) => page.getByRole('button', { name: 'Show all comments' }),
  },
  {
    name: 'a character’s scenes',
    calls: /\/scenes\//,
    open: '/k/scenes/noor-map-of-dunes',
    content: (page) => page.getByTestId(/^scene_/).first(),
  },
  {
    name: 'a creator',
    calls: /\/users\/[^/]+\/(detail|bots)\//,
    open: '/k/user/creator-dev',
    content: (page) => page.getByTestId('creator_story').first(),
  },
  {
    name: 'the daily streak',
    calls: /\/users\/streaks\//,
    open: '/k/streaks',
    content: (page) => page.getByTestId(/^streak_day_/).first(),
  },
  {
    name: 'the message history',
    calls: /\/message-history\//,
    open: '/k/profile/message-history',
    content: (page) => page.getByTestId('history_day').first(),
  },
  {
    name: 'a day of the message history',
    calls: /\/message-history\/\?date/,
    async open(page) {
      await openInRunningApp(page, '/k/profile/message-history');
      await page.getByTestId('history_day').first().click();
    },
    content: (page) => page.getByTestId('history_total'),
  },
  {
    name: 'a new story',
    calls: /\/prerequisite\//,
    async open(page) {
      await mainTab(page, 'Studio').click();
      await page.getByRole('menuitem', { name: /^Create a new story/ }).click();
    },
    content: (page) => page.getByPlaceholder('E.g. The Last Train to Shimla'),
  },
];

test.setTimeout(120_000);
test.use({ account: 'asha' });

for (const { name, calls, open, content } of SCREENS) {
  test(`what was lost on its way comes by itself: ${name}`, async ({ page, backend, user }) => {
    setStreakHistory(backend.deps, user.userId, 'earned', 3);
    await openHome(page);
    const mend = await failAnswers(page, calls, 'network');
    const lost = page.waitForEvent('requestfailed', (request) => calls.test(request.url()));
    await (typeof open === 'string' ? openInRunningApp(page, open) : open(page));
    await lost;
    // By then it says so, and the pauses between its attempts have grown.
    await page.waitForTimeout(8000);
    await expect(content(page)).toHaveCount(0);
    // Something on the way answers in the server's place, and that is no empty list either.
    const removeStranger = await malformAnswers(page, calls, () => null);
    const answered = page.waitForResponse(calls);
    await mend();
    await answered;
    await removeStranger();
    await expect(content(page)).toBeVisible({ timeout: 6000 });
  });
}

test('what was asked on a connection that died with its network comes soon after', async ({
  page,
}) => {
  const visits: [open: () => Promise<unknown>, content: Locator][] = [
    [() => mainTab(page, 'Chats').click(), page.getByTestId('chat-row-meera-stargazer')],
    [() => mainTab(page, 'Search').click(), page.getByText('Recommended for you')],
    [
      () => openInRunningApp(page, '/k/chat/captain-rook'),
      page.getByTestId('message_list').getByText(/\w/).first(),
    ],
  ];
  await openHome(page);
  for (const [open, content] of visits) {
    const returnNetwork = await swallowCalls(page, /^\/v\d/);
    await open();
    await page.waitForTimeout(5000);
    await expect(content).toBeHidden();
    await returnNetwork();
    await expect(content).toBeVisible({ timeout: 6000 });
  }
});

test('so do pictures and videos that were asked for on such a connection', async ({ page }) => {
  const returnNetwork = await swallowCalls(page, /^\/media\//);
  await openHome(page);
  const card = feedOf(page, 'trending').getByRole('button').locator('img').first();
  const isDrawn = () => card.evaluate((image: HTMLImageElement) => image.naturalWidth > 0);
  await page.waitForTimeout(8000);
  expect(await isDrawn()).toBe(false);
  await returnNetwork();
  await expect.poll(isDrawn, { timeout: 12_000 }).toBe(true);

  const returnAgain = await swallowCalls(page, /^\/media\/reels\//);
  await mainTab(page, 'Scenes').click();
  await expect(reelAt(page, 0)).toBeVisible();
  await page.waitForTimeout(8000);
  expect(await playingReels(page)).toEqual([]);
  await returnAgain();
  await expect.poll(() => playingReels(page), { timeout: 12_000 }).toEqual(['reel_0']);
});

test('a screen whose code is lost can be left, and locks no button behind it', async ({ page }) => {
  await openHome(page);
  await openInRunningApp(page, '/k/user/me');
  const photo = await halvedPhoto(page, { width: 90, height: 60 });
  const badge = button(page, 'Change profile photo');
  await badge.waitFor();

  const mend = await failAnswers(page, /\.js$/, 'network');
  await pickFile(badge, photo);
  await expect(badge).toHaveCount(0);
  await button(page, 'Back').waitFor();
  await button(page, 'Back').click();
  await expect(badge).toBeEnabled();
  await mend();
  await pickFile(badge, photo);
  await expect(page.getByTestId('crop_view')).toBeVisible();
});

test('a screen whose code was asked for on a silent connection comes by itself', async ({
  page,
}) => {
  await openHome(page);
  const mend = await swallowCalls(page, /\/BotProfileScreen-\w+\.js$/);
  await openInRunningApp(page, '/k/bot/the-last-lighthouse');
  await button(page, 'Tap to retry').waitFor();
  await mend();
  await expect(button(page, 'Show all comments')).toBeVisible();
});

test('a tab whose code is lost with the network says so, and comes with it', async ({
  page,
  context,
}) => {
  const mend = await failAnswers(page, /ChatListScreen.*\.js$/, 'network');
  await openHome(page);
  await context.setOffline(true);
  await mainTab(page, 'Chats').click();
  await expect(page.getByRole('heading', { name: "You're Offline" })).toBeVisible();
  await mend();
  await context.setOffline(false);
  await expect(page.getByTestId('chat-row-meera-stargazer')).toBeVisible({ timeout: 5000 });
});

test('what a covered screen lacks is asked for when it is shown again', async ({ page }) => {
  await openHome(page);
  const calls = /\/search\//;
  const mend = await failAnswers(page, calls, 'network');
  await mainTab(page, 'Search').click();
  await expect(page.getByText('Failed to load search results')).toBeVisible();
  await searchBox(page).blur();
  await mainTab(page, 'Chats').click();
  await expect(page.getByTestId('chat-row-meera-stargazer')).toBeVisible();
  // What was under way may still fail.
  await page.waitForTimeout(1000);
  const asked: string[] = [];
  page.on('request', (request) => calls.test(request.url()) && asked.push(request.url()));
  await page.waitForTimeout(7000);
  expect(asked).toEqual([]);
  await mend();
  await mainTab(page, 'Search').click();
  await expect(page.getByText('Recommended for you')).toBeVisible({ timeout: 5000 });
});

test('what does not exist is said at once', async ({ page }) => {
  await openHome(page);
  const refused = page.waitForResponse((response) => response.status() === 404);
  await openInRunningApp(page, '/k/user/creator-nobody');
  await refused;
  await expect(page.getByText("Couldn't load this profile.")).toBeVisible({ timeout: 2000 });
});

test('a token that grows old without a network is no trouble', async ({ page, context }) => {
  await page.clock.install();
  await openHome(page);
  await context.setOffline(true);
  await expect(page.getByText("You're offline", { exact: true })).toBeInViewport();
  await page.clock.fastForward('02:00:00');
  await mainTab(page, 'Chats').click();
  await page.clock.runFor(30_000);
  await expect(page.getByRole('heading', { name: "You're Offline" })).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await context.setOffline(false);
  await expect(page.getByTestId('chat-row-meera-stargazer')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('trouble with the session is over soon after the server answers again', async ({ page }) => {
  await page.clock.install();
  await openHome(page);
  const mend = await failAnswers(page, /^\/v1/, 'network');
  await page.clock.fastForward('00:54:00');
  const trouble = page.getByRole('alertdialog', { name: 'Connection Issue' });
  await expect(trouble).toBeVisible({ timeout: 20_000 });
  await mend();
  await expect(trouble).toHaveCount(0, { timeout: 5500 });
});
