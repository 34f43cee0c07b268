/*
 * Goes through the app's main tasks with the keyboard alone, from signing in to publishing a
 * story. Targets are reached by pressing Tab from wherever the focus is, so the tests check both
 * that a control can be reached and that it lies near the last one used. After an action that
 * removes or replaces the focused element, they check where the focus lands, because the next Tab
 * starts from there. Setup such as seeded chats bypasses the keyboard; the steps under test do
 * not.
 */
import type { Locator } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import { setStreakHistory } from '../../backend/streaks/streakControls';
import { fieldOf, openChat } from '../chat/chatPage';
import { button } from '../creator/creatorPage';
import { halvedPhoto } from '../creator/photos';
import { expect, signedInTest, test } from '../fixtures';
import { openHome } from '../home/homePage';
import { expectMainTabs } from '../signIn';
import { coverBox } from '../studio/previewPage';
import { generateButton } from '../studio/writingSteps';
import { field, mainTab, searchBox } from './areas';

/** More stops than this between two things that one does after each other are a fault. */
const FURTHEST = 20;

/** Goes there by the tab key alone. */
async function tabTo(target: Locator): Promise<void> {
  await target.waitFor();
  // The focus is checked before each press, so a target that already has it needs none, and one
  // reached by the twentieth press still counts.
  for (let stops = 0; stops <= FURTHEST; stops += 1) {
    if (await target.evaluate((element) => element === document.activeElement)) return;
    await target.page().keyboard.press('Tab');
  }
  throw new Error(`The tab key does not reach ${target} within ${FURTHEST} stops.`);
}

/** A key that is held for a moment, as a finger does: the second of two quick ones counts for nothing. */
async function choose(target: Locator): Promise<void> {
  // A disabled button is skipped by Tab, so without this wait the search could pass it by and fail
  // while the button was about to be enabled.
  await expect(target).toBeEnabled();
  await tabTo(target);
  await target.page().keyboard.press('Enter', { delay: 50 });
}

async function write(target: Locator, text: string): Promise<void> {
  // Typing goes to whatever has the focus, so the field must have it first.
  await tabTo(target);
  await target.page().keyboard.type(text);
}

test('signing in takes no pointer', async ({ page }) => {
  await page.goto('/');
  await choose(page.getByRole('dialog').getByRole('button', { name: 'Continue' }));
  await write(page.getByLabel('Name'), 'Ari');
  await page.keyboard.press('Enter');
  for (const group of ['Other', '25 to 34']) {
    // After Next the focus would still be on that button, so finding it on the group shows that
    // the new question is there.
    await expect(page.getByRole('radiogroup')).toBeFocused();
    const option = page.getByRole('radio', { name: group });
    await tabTo(page.getByRole('radio').first());
    // In a radio group the arrow keys move the focus and the choice together. The state is read
    // before each press, so an option that is already chosen is left alone; one that cannot be
    // reached keeps this going until the test times out.
    while (!(await option.isChecked())) await page.keyboard.press('ArrowDown');
    // The steps share one button, which takes presses within 300 ms for a double tap.
    await page.waitForTimeout(350);
    await choose(button(page, 'Next'));
  }
  await expectMainTabs(page);
});

signedInTest.describe('without a pointer', () => {
  signedInTest.use({ account: 'asha' });

  signedInTest('one chats with a companion', async ({ page }) => {
    await openHome(page);
    await tabTo(mainTab(page, 'Search'));
    // The main tabs form one row: an arrow moves the focus to the neighbour, and Space then opens
    // it.
    await page.keyboard.press('ArrowRight');
    await expect(mainTab(page, 'Chats')).toBeFocused();
    await page.keyboard.press('Space');
    await choose(page.getByTestId('chat-row-meera-stargazer'));
    await write(fieldOf(page), 'Is anybody there?');
    await choose(page.getByTestId('chat_send_button'));
    // Sending must give the focus back to the field, so that the next line can be typed without
    // tabbing back.
    await expect(fieldOf(page)).toBeFocused();
    await expect(page.getByTestId('ticks_read').last()).toBeVisible();
  });

  signedInTest('the return key sends in a chat that a link has opened', async ({ page }) => {
    await openChat(page, 'meera-stargazer');
    await write(fieldOf(page), 'Hello');
    // With Shift the key adds a line break; alone it sends. One message with both words on
    // separate lines proves both.
    await page.keyboard.press('Shift+Enter');
    await page.keyboard.type('there');
    await page.keyboard.press('Enter');
    await expect(page.getByTestId('message_list').getByText('Hello\nthere')).toBeVisible();
    await expect(fieldOf(page)).toHaveValue('');
  });

  signedInTest('one goes on in the field after a smart reply', async ({ page }) => {
    await openChat(page, 'meera-stargazer');
    await choose(button(page, 'Smart Reply'));
    await choose(page.getByTestId('suggestion_chip_0'));
    await expect(fieldOf(page)).toBeFocused();
  });

  signedInTest('one plays a story to its end', async ({ page, backend, user }) => {
    // Seeded before home is opened, so that the chat already has its row in the list of chats.
    playChat(backend.deps, user, 'the-drowned-bell', 6);
    await openHome(page);
    await choose(mainTab(page, 'Chats'));
    await choose(page.getByTestId('chat-row-the-drowned-bell'));
    const list = page.getByTestId('message_list');
    const choice = (text: string) => list.getByRole('button').filter({ hasText: text });
    await choose(choice('Ask every house'));
    // The next choice comes with the answer to the first, so it is awaited before the focus is
    // judged.
    await choice('take the other end').waitFor();
    await expect(fieldOf(page)).toBeFocused();
    await choose(choice('take the other end'));
    await expect(list.getByText('these are the cousins')).toBeVisible();
  });

  signedInTest(
    'one goes through a row of cards, each of which comes wholly into view',
    async ({ page }) => {
      await openHome(page);
      const cards = page.getByTestId(/^continue_chat_/);
      await tabTo(cards.first());
      // From card 0 the focus goes to 1, back to 0, and stays at 0 on another press to the left:
      // the row does not wrap round.
      for (const [key, card] of [
        ['ArrowRight', 1],
        ['ArrowLeft', 0],
        ['ArrowLeft', 0],
      ] as const) {
        await page.keyboard.press(key);
        await expect(cards.nth(card)).toBeFocused();
      }
      for (let card = 0; card < 7; card += 1) {
        // Checks whatever has the focus, not a card by its number, so seven stops in a row must be
        // cards with nothing else between them.
        await expect(page.locator(':focus')).toHaveAttribute('data-testid', /^continue_chat_/);
        // Slightly below 1, to allow for fractions of a pixel at the edges.
        await expect(page.locator(':focus')).toBeInViewport({ ratio: 0.99 });
        await page.keyboard.press('Tab');
      }
    },
  );

  signedInTest(
    'one claims a day, and closes what celebrates it',
    async ({ page, backend, user }) => {
      setStreakHistory(backend.deps, user.userId, 'earned', 3);
      await page.goto('/k/streaks');
      await choose(page.getByTestId('streak_cta'));
      await expect(page.getByRole('dialog', { name: /^You Got/ })).toBeFocused();
      await page.keyboard.press('Escape');
      await expect(page.getByRole('dialog')).toHaveCount(0);
      // The dialog took the focus and is now gone; it must pass to a control on the page instead
      // of getting lost.
      await expect(button(page, 'Remind me tomorrow')).toBeFocused();
    },
  );

  signedInTest('one finds a character', async ({ page }) => {
    await openHome(page);
    await choose(mainTab(page, 'Search'));
    // It takes the focus by itself.
    await expect(searchBox(page)).toBeFocused();
    await page.keyboard.type('Fennick');
    await choose(
      page
        .getByTestId('search_results')
        .getByRole('button', { name: /Fennick/ })
        .first(),
    );
    // Passing takes two things: the result has opened a chat, and its field is within the allowed
    // number of stops.
    await tabTo(fieldOf(page));
  });

  signedInTest('one gets from a profile to the chat', async ({ page }) => {
    await page.goto('/k/bot/the-last-lighthouse');
    await choose(button(page, 'Chat now'));
    await tabTo(fieldOf(page));
  });

  signedInTest('one writes and publishes a story', async ({ page }) => {
    await openHome(page);
    await choose(mainTab(page, 'Studio'));
    // Choosing the studio's tab opens a menu, in which the arrow picks an entry and Enter opens
    // it.
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('Enter');
    await write(field(page, 'Story name'), 'The Salt Road');
    await write(field(page, 'Story Description'), 'A caravan loses its map.');
    for (const select of ['Story language:', 'Target gender:']) {
      await choose(page.getByRole('button', { name: select }));
      await page.keyboard.press('ArrowDown');
      await page.keyboard.press('Enter');
      // The menu must be gone before tabbing on, or the keys would still go to it.
      await expect(page.getByRole('menu')).toHaveCount(0);
    }
    await choose(button(page, 'Next'));
    for (const written of ['Story prompt', 'Opening message']) {
      await choose(generateButton(page));
      await expect(field(page, written)).not.toHaveValue('');
      await choose(button(page, 'Next'));
    }
    // Awaited before the press that opens the chooser; a listener added afterwards could miss the
    // event.
    const chooser = page.waitForEvent('filechooser');
    await choose(coverBox(page));
    await (await chooser).setFiles(await halvedPhoto(page, { width: 1200, height: 900 }));
    await choose(button(page, 'Save'));
    await expect(button(page, 'Change cover image')).toBeFocused();
    await choose(page.getByRole('button', { name: /^Genre:/ }));
    // No arrow is needed here: Enter takes the entry that has the focus when the menu opens.
    await page.keyboard.press('Enter');
    await choose(button(page, 'Publish'));
    await expect(page.getByRole('heading', { name: "You're live!" })).toBeVisible();
  });
});

signedInTest(
  'after playing a challenge again the focus is still somewhere',
  async ({ page, backend, user }) => {
    // Three wrong answers are played beforehand, so the chat opens on its failed ending.
    playChat(backend.deps, user, 'fennick-riddle-fox', ['potato', 'potato', 'potato']);
    await openChat(page, 'fennick-riddle-fox');
    const ending = page.getByTestId('challenge_fail');
    await choose(ending.getByRole('button', { name: 'Play Again' }));
    await expect(ending).toBeHidden();
    // When a focused button disappears, the browser falls back to the body, which :focus does not
    // match, so this fails if nobody has taken the focus over.
    await expect(page.locator(':focus')).toBeVisible();
  },
);
