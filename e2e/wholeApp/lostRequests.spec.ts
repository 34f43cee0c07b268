import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Locator, Page } from '@playwright/test';
import { fillChat, playChat } from '../../backend/chat/seeding';
import type { ConfigOverrides } from '../../backend/config/config';
import type { SampleAccountId } from '../../backend/content/sampleAccounts';
import { projectRoot } from '../../scripts/settings';
import { withoutFirstSuggestions } from '../chat/chatPage';
import { expect, signedInTest as test } from '../fixtures';
import { cards, feedOf, gridOf, openHome, tabOf } from '../home/homePage';
import { playingReels } from '../reels/reelsPage';
import { failAnswers } from '../restFaults';
import { typeInto } from '../typeInto';
import { commentsSheet, mainTab, searchBox } from './areas';

interface PagedList {
  /** The file that draws it. */
  drawnBy: string;
  /** What asks for its further pages. */
  calls: RegExp;
  /** Ends with the first page on the screen. */
  open(page: Page): Promise<Locator>;
  account?: SampleAccountId;
  overrides?: ConfigOverrides;
}

const HEROES = gridOf('heroes', cards('Hero', 60), 20);

const LISTS: PagedList[] = [
  {
    drawnBy: 'home/scene/TabScene.tsx',
    calls: /\/home\/heroes\/items/,
    overrides: {
      home: [tabOf('first', HEROES), tabOf('second', gridOf('rivals', cards('Rival', 60), 20))],
    },
    async open(page) {
      await openHome(page);
      return feedOf(page, 'first');
    },
  },
  {
    drawnBy: 'home/widgets/grids/GridWidget.tsx',
    calls: /\/home\/heroes\/items/,
    overrides: {
      userConfig: { is_home_collapsible_chrome_enabled: false },
      home: [tabOf('only', HEROES)],
    },
    async open(page) {
      await openHome(page);
      return page.getByTestId('home_grid');
    },
  },
  {
    drawnBy: 'discover/viewAll/ViewAllScreen.tsx',
    calls: /\/home\/many\/items/,
    overrides: {
      home: [tabOf('first', { ...gridOf('many', cards('Card', 80), 20), type: 'bot-grid-2x2' })],
    },
    async open(page) {
      await openHome(page);
      await page.getByRole('button', { name: 'View all' }).first().click();
      return page.getByTestId('view_all_grid');
    },
  },
  {
    drawnBy: 'reels/ReelsScreen.tsx',
    calls: /\/video-feed\//,
    async open(page) {
      await openHome(page);
      await mainTab(page, 'Scenes').click();
      await expect.poll(() => playingReels(page), { timeout: 30_000 }).toContain('reel_0');
      return page.getByTestId('reels');
    },
  },
  {
    drawnBy: 'search/results/SearchQueryResultsView.tsx',
    calls: /\/bots\/search\/\?q/,
    async open(page) {
      await openHome(page);
      await mainTab(page, 'Search').click();
      await typeInto(searchBox(page), 'e');
      return page.getByTestId('search_results');
    },
  },
  {
    drawnBy: 'reader/ReadMessageList.tsx',
    calls: /\/novel\//,
    async open(page) {
      await page.goto('/k/read/the-last-lighthouse');
      return page.getByTestId('read_list');
    },
  },
  {
    drawnBy: 'creator/grid/CreatorBotGrid.tsx',
    calls: /\/creator-inkwell\/bots\//,
    async open(page) {
      await page.goto('/k/user/creator-inkwell');
      return page.getByTestId('creator_grid');
    },
  },
  {
    drawnBy: 'settings/history/MessageHistoryScreen.tsx',
    calls: /\/message-history\//,
    account: 'staff',
    async open(page) {
      await page.goto('/k/profile/message-history');
      return page.getByTestId('history_days');
    },
  },
  {
    drawnBy: 'bot-profile/comments/sheet/CommentsSheet.tsx',
    calls: /\/comments\/\?page/,
    async open(page) {
      await page.goto('/k/bot/the-last-lighthouse');
      const refreshed = page.waitForResponse(/comments\/\?page=1/);
      await page.getByRole('button', { name: 'Show all comments' }).click();
      await refreshed;
      return commentsSheet(page).getByTestId('comments_list');
    },
  },
  {
    drawnBy: 'chat/chatsTab/ChatListScreen.tsx',
    calls: /\/chat-list\//,
    async open(page) {
      await openHome(page);
      await mainTab(page, 'Chats').click();
      return page.getByTestId('chat-list');
    },
  },
  {
    drawnBy: 'chat/list/MessageList.tsx',
    calls: /\/conversation\//,
    async open(page) {
      await page.goto('/k/chat/captain-rook');
      return page.getByTestId('message_list');
    },
  },
];

const scrollOn = (list: Locator) =>
  list.evaluate((element) => {
    const isReversed = getComputedStyle(element).flexDirection === 'column-reverse';
    element.scrollBy(0, isReversed ? -2000 : 2000);
  });

/** A chat's offsets count down from 0. */
const measure = (list: Locator) =>
  list.evaluate(({ scrollTop, scrollHeight, clientHeight }) => ({
    scrollTop,
    scrollHeight,
    left: scrollHeight - clientHeight - Math.abs(scrollTop),
  }));

test('every list that loads on is among them', () => {
  const screens = join(projectRoot, 'src', 'screens');
  const files = readdirSync(screens, { recursive: true, encoding: 'utf8' });
  const lists = files.filter(
    (file) =>
      /(?<!\.test)\.tsx$/.test(file) &&
      /\bon(End|Start)Reached=/.test(readFileSync(join(screens, file), 'utf8')),
  );
  expect(LISTS.map(({ drawnBy }) => drawnBy).sort()).toEqual(lists.sort());
});

test.describe.configure({ timeout: 90_000 });

for (const { drawnBy, calls, open, account = 'ishaan', overrides } of LISTS) {
  test.describe(drawnBy, () => {
    test.use({ account, overrides });

    test('a lost page comes by itself, at its place', async ({ page, backend, user }) => {
      withoutFirstSuggestions(backend);
      for (const { slug } of backend.deps.bots.listed({ text: '' }).slice(0, 30)) {
        playChat(backend.deps, user, slug, 1);
      }
      fillChat(backend.deps, user, 'captain-rook', 120);
      const list = await open(page);
      await list.getByText(/\w/).first().waitFor();
      const mend = await failAnswers(page, calls, 'network');
      let lost = 0;
      page.on('requestfailed', (request) => {
        if (calls.test(request.url())) lost += 1;
      });
      const reachEnd = () =>
        expect(async () => {
          await scrollOn(list);
          expect(lost).toBeGreaterThan(0);
          expect((await measure(list)).left).toBeLessThan(2);
        }).toPass({ intervals: [200], timeout: 20_000 });
      await reachEnd();
      // Longer than a query tries by itself. What was read ahead may still have come meanwhile.
      await page.waitForTimeout(9000);
      await reachEnd();
      const before = await measure(list);
      await mend();
      await expect
        .poll(async () => (await measure(list)).scrollHeight, { timeout: 8000 })
        .toBeGreaterThan(before.scrollHeight + 300);
      expect((await measure(list)).scrollTop).toBe(before.scrollTop);
    });
  });
}
