import type { Locator, Page } from '@playwright/test';
import { addWrittenDraft } from '../../backend/studio/seeding';
import { chooseFromMenu, fieldOf, openChat, sendLine } from '../chat/chatPage';
import { button, startAt } from '../creator/creatorPage';
import { expect, signedInTest, test } from '../fixtures';
import { openHome } from '../home/homePage';
import { signIn } from '../signIn';
import { commentsSheet, field, mainTab, searchBox } from './areas';

/** A finger presses the field twice, and types after each press. */
async function writeTwice(input: Locator, words = ['Ab', 'cd']): Promise<void> {
  const before = (await input.inputValue()).length;
  let length = before;
  for (const word of words) {
    // Soon after another tap on the same place, it would mark a word, which the typing would replace.
    await input.page().waitForTimeout(600);
    await input.tap();
    await input.page().keyboard.type(word, { delay: 20 });
    length += word.length;
    await expect.poll(async () => (await input.inputValue()).length, `${input}`).toBe(length);
  }
}

const press = (page: Page, name: string) => button(page, name).tap();

test('every field of the sign-in takes a finger', async ({ page }) => {
  // Without a message, the code is not read from it.
  await page.route('**/v1/identity/text-messages', (route) => route.abort());
  await page.goto('/');
  await press(page, 'Use another mobile number');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await writeTwice(page.getByLabel('Enter your number'), ['98765', '43210']);
  await press(page, 'Continue');
  await writeTwice(page.getByLabel('Verification code'), ['1', '2']);

  await page.reload();
  await signIn(page);
  await writeTwice(field(page, 'Name'));
});

test.describe('on one page', () => {
  test.use({ overrides: { userConfig: { single_step_onboarding_enabled: true } } });

  test('the name of a new profile takes a finger', async ({ page }) => {
    await page.goto('/');
    await signIn(page);
    await writeTwice(field(page, 'Name'));
  });
});

signedInTest('every field of a chat and its sheets takes a finger', async ({ page }) => {
  await openChat(page, 'meera-stargazer');
  await writeTwice(fieldOf(page));

  await chooseFromMenu(page, 'report');
  await page.getByTestId('report_option_1').tap();
  await page.getByTestId('report_next').tap();
  await writeTwice(page.getByTestId('report_description_input'));
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await sendLine(page, '/rate');
  await page.getByTestId('rating_star_2').tap();
  await page.getByRole('checkbox', { name: 'Other' }).tap();
  await writeTwice(page.getByTestId('rating_other_input'));
});

signedInTest.describe('for a user with chats', () => {
  signedInTest.use({ account: 'asha' });

  signedInTest('every field of the other screens takes a finger', async ({ page }) => {
    await openHome(page);
    await mainTab(page, 'Search').tap();
    await writeTwice(searchBox(page));
    await searchBox(page).blur();
    await mainTab(page, 'Chats').tap();
    await writeTwice(page.getByPlaceholder('Search conversations'));

    await startAt(page, '/k/bot/the-last-lighthouse');
    await press(page, "What's your thoughts?");
    await writeTwice(commentsSheet(page).getByRole('textbox'));

    await startAt(page, '/k/profile/edit');
    await writeTwice(field(page, 'Name'));
    await page.getByRole('button', { name: /^Bio:/ }).tap();
    await writeTwice(field(page, 'Bio'));
  });
});

signedInTest('every field of the studio takes a finger', async ({ page, backend, user }) => {
  const draft = addWrittenDraft(backend.deps, user.userId);
  await startAt(page, `/k/studio/${draft.slug}`);
  await writeTwice(field(page, 'Story Title'));
  for (const [step, names] of Object.entries(STUDIO_FIELDS)) {
    await press(page, step);
    await page
      .getByRole('button', { name: /move on/i })
      .first()
      .tap();
    for (const name of names) await writeTwice(field(page, name));
  }
});

const STUDIO_FIELDS = {
  Intro: ['Opening message', 'Short description', 'Play guide'],
  Prompt: ['Story prompt'],
  Basics: ['Story name', 'Story Description'],
};
