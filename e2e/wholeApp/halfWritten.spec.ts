/*
 * Checks that unfinished text survives both leaving its screen and losing the page, for a chat
 * message, a reply to a comment and a bio. Each test types the same half sentence, unloads the
 * app, opens the place again and expects the words. The message and bio tests also finish the
 * text, to see that a sent or saved draft does not linger.
 */
import type { Page } from '@playwright/test';
import { fieldOf, openChat, sendLine } from '../chat/chatPage';
import { button, startAt } from '../creator/creatorPage';
import { expect, signedInTest as test } from '../fixtures';
import { expectMainTabs } from '../signIn';
import { typeInto } from '../typeInto';

const HALF = 'What I have always wanted to say is';

/** Leaves the page without a word, as the system does with apps in the background. */
const killPage = (page: Page) => page.goto('about:blank');

test('a message is there again when its chat is opened, until it is sent', async ({ page }) => {
  await openChat(page, 'meera-stargazer');
  await typeInto(fieldOf(page), HALF);
  await page.goBack();
  await expectMainTabs(page);
  // Going back leaves the app running, so its memory could still hold the text. Unloading the page
  // rules that out.
  await killPage(page);
  await openChat(page, 'pip-garden-robot');
  // A draft belongs to its chat: the words typed for one companion must not turn up with another.
  await expect(fieldOf(page)).toHaveValue('');
  await openChat(page, 'meera-stargazer');
  await expect(fieldOf(page)).toHaveValue(HALF);
  await sendLine(page, `${HALF}: thank you`);
  // The page is unloaded after sending too, so an old draft that was cleared only on screen would
  // come back here.
  await killPage(page);
  await openChat(page, 'meera-stargazer');
  await expect(fieldOf(page)).toHaveValue('');
});

test('a reply outlives its sheet and its page, with the comment that it answers', async ({
  page,
}) => {
  const sheet = page.getByRole('dialog', { name: 'Comments', exact: true });
  const openSheet = () => button(page, "What's your thoughts?").click();
  // Words without their target would be posted as a new comment, so both are checked, after
  // closing the sheet and again after losing the page.
  const expectHalf = async () => {
    await expect(sheet.getByRole('textbox')).toHaveValue(HALF);
    await expect(sheet.getByText('Replying to Priya')).toBeVisible();
  };
  await page.goto('/k/bot/the-last-lighthouse');
  await openSheet();
  await sheet
    .getByRole('button', { name: /^Reply to Priya/ })
    .first()
    .click();
  await typeInto(sheet.getByRole('textbox'), HALF);
  await button(page, 'Close').click();
  // Waits for the sheet to go, so that the next check sees it opened anew and not still closing.
  await expect(sheet).toBeHidden();
  await openSheet();
  await expectHalf();

  await killPage(page);
  await page.goto('/k/bot/the-last-lighthouse');
  await openSheet();
  await expectHalf();
});

test('a bio is there again until it is saved', async ({ page }) => {
  const bio = page.getByRole('textbox', { name: 'Bio' });
  const openBio = async () => {
    await startAt(page, '/k/profile/edit');
    await page.getByRole('button', { name: /^Bio: / }).click();
  };
  await openBio();
  await typeInto(bio, HALF);
  await killPage(page);
  await openBio();
  await expect(bio).toHaveValue(HALF);
  await button(page, 'Save').click();
  await expect(button(page, `Bio: ${HALF}`)).toBeVisible();
  await page.getByRole('button', { name: /^Bio: / }).click();
  await expect(bio).toHaveValue(HALF);
  // The field now equals the saved bio, so there is nothing to save; a leftover draft that
  // differed would enable the button.
  await expect(button(page, 'Save')).toBeDisabled();
});
