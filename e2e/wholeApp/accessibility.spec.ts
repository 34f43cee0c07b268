/*
 * Walks through the app's screens and checks them with axe and with a separate search for misnamed
 * controls. A test brings up a screen, usually waits for an element that shows it has filled, and
 * passes it to expectAccessible under a name that appears in the failure. Data that a screen needs
 * is put into the backend before the screen opens. One test turns to the search for misnamed
 * controls itself and runs it on a small page with known faults.
 */
import AxeBuilder from '@axe-core/playwright';
import type { Locator, Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import { setStreakHistory } from '../../backend/streaks/streakControls';
import { addWrittenDraft, WRITTEN_DRAFT } from '../../backend/studio/seeding';
import { openChat, sendLine } from '../chat/chatPage';
import { button } from '../creator/creatorPage';
import { expect, signedInTest, test } from '../fixtures';
import { openHome } from '../home/homePage';
import { CHALLENGE, NOVELS, press, promptOf, REWARD } from '../home/promptsPage';
import { openInRunningApp } from '../openInRunningApp';
import { settingsRow } from '../profile/profilePage';
import { reelAt } from '../reels/reelsPage';
import { signIn } from '../signIn';
import { typeInto } from '../typeInto';
import {
  commentsSheet,
  field,
  findAndOpen,
  leaveChat,
  mainTab,
  openNovel,
  searchBox,
  streakPill,
} from './areas';
import { misnamedControls } from './misnamedControls';

// Three minutes instead of Playwright's default of 30 seconds, since one test may scan many
// screens in turn.
test.setTimeout(180_000);

/**
 * Nothing critical or serious, the colours aside, and no control that a screen reader misnames. A
 * finding does not keep the next screens from theirs.
 */
async function expectAccessible(page: Page, screen: string): Promise<void> {
  const { violations } = await new AxeBuilder({ page })
    .options({ resultTypes: ['violations'] })
    .disableRules('color-contrast')
    // Without this, each check opens a second page to gather the findings of frames.
    .setLegacyMode()
    .analyze();
  // Gives one text for each faulty element, not for each rule: a rule that three elements break
  // yields three entries, each with its HTML and axe's explanation.
  const findings = violations
    .filter(({ impact }) => impact === 'critical' || impact === 'serious')
    .flatMap(({ id, nodes }) =>
      nodes.map(({ html, failureSummary }) => `${id}: ${html} ${failureSummary}`),
    );
  // Comparing with an empty list makes a failure print the findings themselves. The soft
  // expectation marks the test as failed but lets it run on.
  expect.soft([...findings, ...(await misnamedControls(page))], screen).toEqual([]);
}

test('a misnamed control is found', async ({ page }) => {
  // The label wins over the visible text, so "menu_item_share" is reported although the button
  // reads Share. The two neighbours called Play make one finding, while the third, under a heading
  // of its own, adds none.
  await page.setContent(`
    <button></button>
    <button data-testid="back">back</button>
    <button aria-label="menu_item_share">Share</button>
    <button>Play</button><button>Play</button>
    <h2>Another list</h2><button>Play</button>
  `);
  expect(await misnamedControls(page)).toEqual([
    'no name: button undefined',
    'an id for a name: button "back"',
    'an id for a name: button "menu_item_share"',
    'twice: button "Play"',
  ]);
});

test('signing in and onboarding are accessible', async ({ page }) => {
  await page.goto('/');
  await button(page, 'Use another mobile number').waitFor();
  await expectAccessible(page, 'the offered account');
  await press(page, 'Use another mobile number');
  // The dialog has to be gone first, or its controls would be scanned along with the sign-in
  // screen.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expectAccessible(page, 'sign-in');
  await press(page, 'Or Login using another method');
  await expectAccessible(page, 'the other ways to sign in');

  // Starts over from the first screen, so that signIn does not begin among the other ways to sign
  // in.
  await page.reload();
  await signIn(page);
  await typeInto(page.getByLabel('Name'), 'Ari');
  await expectAccessible(page, 'the name');
  // Each round leaves the present step with Next and answers the one that follows: "Other" belongs
  // to the step after the name, "25 to 34" to the step after that. The scan comes after the
  // choice, so it sees a selected option.
  for (const choice of ['Other', '25 to 34']) {
    await button(page, 'Next').click({ delay: 350 });
    await page.getByRole('radio', { name: choice }).click();
    await expectAccessible(page, `the step with "${choice}"`);
  }
});

signedInTest.describe('for a user with a past', () => {
  signedInTest.use({ account: 'asha' });

  signedInTest(
    'the tabs, the reader and the streaks are accessible',
    async ({ page, backend, user }) => {
      // The history is set before the app opens, and the streak screen then has a day to claim,
      // which the wait below relies on.
      setStreakHistory(backend.deps, user.userId, 'earned', 3);
      await openHome(page);
      await expectAccessible(page, 'home');
      await streakPill(page).click();
      await page.getByTestId('streak_day_todayClaimable').waitFor();
      await expectAccessible(page, 'streaks');
      await press(page, 'Back');

      await openNovel(page);
      await expectAccessible(page, 'reader');
      await page.getByTestId('read_header_back').click();
      // Until the reader is detached, its elements would still count in the scan of the novels.
      await page.getByTestId('read_list').waitFor({ state: 'detached' });
      await expectAccessible(page, 'novels');

      await mainTab(page, 'Chats').click();
      await page.getByTestId('chat-row-meera-stargazer').waitFor();
      await expectAccessible(page, 'chats');

      await mainTab(page, 'Search').click();
      await page.getByText('Recommended for you').waitFor();
      await expectAccessible(page, 'search');
      await typeInto(searchBox(page), 'the');
      // Waits for a first result, or the scan could meet an empty list.
      await page.getByTestId('search_results').getByRole('button').first().waitFor();
      await expectAccessible(page, 'search results');

      // The bar of tabs gives way to the keyboard.
      await searchBox(page).blur();
      await mainTab(page, 'Scenes').click();
      await reelAt(page, 0).getByRole('button', { name: 'Chat now' }).waitFor();
      await expectAccessible(page, 'reels');
    },
  );

  signedInTest('chats and a character’s profile are accessible', async ({ page }) => {
    await openChat(page, 'meera-stargazer');
    await page
      .getByTestId(/^message_bubble_/)
      .first()
      .waitFor();
    await expectAccessible(page, 'a chat');
    // The search below starts from the main tabs, so the chat has to be left first.
    await leaveChat(page);

    await findAndOpen(page, 'The Last Lighthouse');
    await button(page, 'Continue').waitFor();
    await expectAccessible(page, 'a story');
    await page.getByTestId('chat_header_bot_avatar').click();
    await button(page, 'Show all comments').waitFor();
    await expectAccessible(page, 'a character’s profile');
    await press(page, 'Show all comments');
    await commentsSheet(page).getByTestId('comment').first().waitFor();
    await expectAccessible(page, 'comments');
  });

  signedInTest(
    'the studio and the user’s own screens are accessible',
    async ({ page, backend, user }) => {
      // Stored in the backend before the profile opens. The draft is found again further down by
      // its name, so others in the list do not matter.
      addWrittenDraft(backend.deps, user.userId);
      await page.goto('/k/profile');
      await page.getByTestId('profile_card').waitFor();
      await expectAccessible(page, 'profile');
      await settingsRow(page, 'account_settings').click();
      await page.getByText('Erase All Data').waitFor();
      await expectAccessible(page, 'account settings');

      await openInRunningApp(page, '/k/user/me');
      await page.getByRole('tab', { name: 'Drafts' }).click();
      const draft = page.getByTestId('creator_story').filter({ hasText: WRITTEN_DRAFT.name });
      await draft.waitFor();
      await expectAccessible(page, 'creator');

      await draft.click();
      await field(page, 'Story Title').waitFor();
      await expectAccessible(page, 'Preview');
      // Each step is paired with a text field that it shows. Waiting for that field tells that the
      // step has really come up after the press.
      for (const [step, name] of [
        ['Intro', 'Opening message'],
        ['Prompt', 'Story prompt'],
        ['Basics', 'Story Description'],
      ] as const) {
        await press(page, step);
        await field(page, name).waitFor();
        // Until they play, all tip videos offer the same.
        await expect.poll(() => button(page, 'Play tip video').count()).toBeLessThan(2);
        await expectAccessible(page, step);
      }
    },
  );
});

signedInTest('the menus and dialogs of a chat are accessible', async ({ page, backend, user }) => {
  // Played in the backend before the chat opens, so that messages are there from the start, among
  // them the one that is held down later.
  playChat(backend.deps, user, 'meera-stargazer', ['Hello', 'What about the moon?']);
  await openChat(page, 'meera-stargazer');
  await page.getByTestId('chat_smart_reply_bulb').click();
  await page.getByTestId('suggestion_chip_0').waitFor();
  await expectAccessible(page, 'smart replies');

  await page.getByTestId('chat_header_menu').click();
  await expectAccessible(page, 'the chat’s menu');
  await page.getByTestId('menu_item_clear_chat').click();
  await expectAccessible(page, 'the question whether to start anew');
  // Answering no keeps the messages, which the next steps still need.
  await page.getByTestId('confirm_no').click();

  // The button is held down for half a second, because a long press opens the options.
  await page.getByTestId('message_bubble_bot_0').click({ delay: 500 });
  await page.getByTestId('message_options_menu').waitFor();
  await expectAccessible(page, 'the options of a message');
  await page.getByTestId('msg_option_report').click();
  await expectAccessible(page, 'the reasons of a report');
  await page.getByTestId('report_option_1').click();
  await page.getByTestId('report_next').click();
  await expectAccessible(page, 'the words of a report');
  // Going back closes the report. Its dialog must be gone before the next line can be written into
  // the chat.
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // Sending this line is what brings up the stars. One is pressed before the scan, so the rating
  // is checked with a choice made.
  await sendLine(page, '/rate');
  await page.getByTestId('rating_star_2').click();
  await expectAccessible(page, 'a rating');
});

signedInTest.describe('for a user with a past and a language', () => {
  signedInTest.use({ account: 'asha' });

  signedInTest('the dialogs outside of chats are accessible', async ({ page }) => {
    await openHome(page);
    await press(page, 'Language');
    await page.getByRole('radio').first().waitFor();
    await expectAccessible(page, 'the languages');
    await press(page, 'Close');
    await mainTab(page, 'Studio').click();
    await page.getByRole('menuitem', { name: /draft/ }).waitFor();
    await expectAccessible(page, 'the studio’s menu');

    await openInRunningApp(page, '/k/profile/edit');
    // Part of the name is enough here, so the number of avatars after "of" may change.
    await page.getByRole('radio', { name: 'Avatar 1 of' }).waitFor();
    await expectAccessible(page, 'the user’s details');
  });

  signedInTest('what links lead to is accessible', async ({ page }) => {
    // Pairs each link with something that is there once its screen has filled. A locator looks for
    // its element only when it is used, so all of them can be built before any of these screens is
    // open.
    const contents: Record<string, Locator> = {
      'explore-picks': page.getByTestId('explore_picks_stack'),
      'scenes/noor-map-of-dunes': page.getByTestId(/^scene_/).first(),
      'user/creator-dev': page.getByTestId('creator_story').first(),
      'profile/message-history': page.getByTestId('history_day').first(),
      faq: page.getByRole('button', { name: 'Are the characters real people?' }),
      'bot/withdrawn-story': button(page, 'Find another story'),
    };
    await openHome(page);
    // Entries come in the order in which they are written above, and each screen is opened from
    // the one before it.
    for (const [link, content] of Object.entries(contents)) {
      await openInRunningApp(page, `/k/${link}`);
      await content.waitFor();
      await expectAccessible(page, link);
    }
  });
});

signedInTest(
  'a challenge’s end and what shows media are accessible',
  async ({ page, backend, user }) => {
    // Three wrong answers lose the challenge. They are given before the chat opens, so its end is
    // waiting there.
    playChat(backend.deps, user, 'fennick-riddle-fox', ['potato', 'potato', 'potato']);
    await openChat(page, 'fennick-riddle-fox');
    await page.getByTestId('challenge_fail').waitFor();
    await expectAccessible(page, 'a lost challenge');

    playChat(backend.deps, user, 'pip-garden-robot', ['album']);
    await openChat(page, 'pip-garden-robot');
    // The pager is opened from the third of five pictures, so there are pictures on both sides of
    // it.
    await page.getByRole('button', { name: 'Open picture 3 of 5' }).click();
    await page.getByTestId('media_pager').waitFor();
    await expectAccessible(page, 'pictures over the whole screen');

    await page.goto('/k/bot/the-last-lighthouse');
    // The number in the name is that of the story's media in the backend's content, so adding or
    // removing one there means changing it here too.
    await press(page, 'Media Library (8)');
    await page.getByRole('dialog', { name: 'Media Library' }).waitFor();
    await expectAccessible(page, 'the media library');
  },
);

signedInTest.describe('with prompts', () => {
  signedInTest.use({ overrides: { homePrompts: true }, prompts: true });

  signedInTest('what comes over home by itself is accessible', async ({ page }) => {
    await openHome(page);
    // The prompts come one after another in this order. Going back closes the present one, and the
    // next round waits for the next, so a changed order would end in a timeout.
    for (const name of [REWARD, NOVELS, CHALLENGE]) {
      await promptOf(page, name).waitFor();
      await expectAccessible(page, name);
      await page.goBack();
      await expect(promptOf(page, name)).toHaveCount(0);
    }
  });
});
