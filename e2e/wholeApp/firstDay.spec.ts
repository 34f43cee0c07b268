/*
 * Follows a new user through one long session: signing in, reading, watching, chatting, claiming a
 * streak, playing, publishing a story and logging out. Then a second account looks for the
 * published story. The steps share one page and build on each other, so they cannot be reordered
 * freely or run alone. Console lines and the server's log are gathered all the while and checked
 * at the end, so trouble in an area counts even if its screen looked right.
 */
import type { Page } from '@playwright/test';
import { sampleUser } from '../../backend/content/sampleAccounts';
import { sendLine } from '../chat/chatPage';
import { button } from '../creator/creatorPage';
import { halvedPhoto, pickFile } from '../creator/photos';
import { expect, test } from '../fixtures';
import { press, signInAs } from '../home/promptsPage';
import { settingsRow } from '../profile/profilePage';
import { silencePrompts } from '../signedInState';
import { addCover, chooseGenre } from '../studio/previewPage';
import { generateButton } from '../studio/writingSteps';
import { typeInto } from '../typeInto';
import {
  beginStory,
  claimStreak,
  exchangeLines,
  field,
  findAndOpen,
  leaveChat,
  leaveComments,
  mainTab,
  openComments,
  pickFromSearch,
  postComment,
  readNovel,
  streakPill,
  watchReel,
} from './areas';

const STORY = 'Saffron Caravan';

test.use({ overrides: { homePrompts: true, streaksForAll: true } });
// Five minutes for the whole test, since one run passes through every step.
test.setTimeout(300_000);

/** The browser's own errors, and the app's, which it writes to the info channel. */
function errorsOf(page: Page): string[] {
  // The array is returned at once and keeps filling as the page writes, so the caller must read it
  // only when the session is over.
  const errors: string[] = [];
  page.on('console', (line) => {
    if (['error', 'info'].includes(line.type()))
      errors.push(`${line.text()} (${line.location().url})`);
  });
  return errors;
}

test('a new user’s first day leads through every area without an error', async ({
  page,
  backend,
  serverLog,
}) => {
  // Attached before the first navigation, because console lines written earlier are not delivered
  // to a later listener.
  const errors = errorsOf(page);
  // This concerns the account of the last step only; the new user's welcome is still walked
  // through.
  silencePrompts(backend, sampleUser(backend.deps, 'asha'));

  await test.step('sign in and be welcomed', async () => {
    await signInAs(page, 'Noor Haddad');
    await typeInto(page.getByLabel('Name'), 'Noor');
    for (const choice of ['Female', '25 to 34']) {
      // The steps share one button, which takes presses within 300 ms for a double tap.
      await button(page, 'Next').click({ delay: 350 });
      // The answer is chosen only after Next has left the step before: name, Next, "Female", Next,
      // "25 to 34", and the Next after the loop finishes.
      await page.getByRole('radio', { name: choice }).click();
    }
    await button(page, 'Next').click({ delay: 350 });
    await press(page, 'Claim my coins');
    await press(page, 'Claim +15 coins');
    // For a finger it would show only for a moment.
    await button(page, 'Close video').press('Enter');
  });

  await test.step('read a novel, and watch a reel', async () => {
    await readNovel(page);
    await watchReel(page);
  });

  await test.step('chat with a companion, and comment', async () => {
    await findAndOpen(page, 'Meera');
    // These lines must come before the streak step, which claims the day that they earn and
    // expects the count to be 1.
    await exchangeLines(page, ['Hello', 'How are you?', 'Any tea?']);
    await postComment(await openComments(page), 'Lovely company');
    await leaveComments(page);
    await leaveChat(page);
  });

  await test.step('claim the day that the chat has earned', async () => {
    await claimStreak(page);
    await expect(streakPill(page)).toHaveText('1');
  });

  await test.step('play a story and a challenge', async () => {
    await findAndOpen(page, 'Above the Clouds');
    await button(page, 'Continue').click();
    await expect(page.getByText('The wind leans on you')).toBeVisible();
    // Leaving the chat brings back the search that the next pick relies on.
    await leaveChat(page);

    await pickFromSearch(page, 'Fennick');
    await press(page, 'START CHALLENGE');
    await sendLine(page, 'footsteps');
    // One right answer to the challenge is worth 10 points, so the score shows that the line was
    // taken as an answer.
    await expect(page.getByTestId('points_score')).toHaveText('10');
    await leaveChat(page);
  });

  await test.step('write and publish a story', async () => {
    await mainTab(page, 'Studio').click();
    await press(page, 'Start Creating');
    await beginStory(page, STORY);
    for (const written of ['Story prompt', 'Opening message']) {
      await field(page, written).waitFor();
      await generateButton(page).click();
      // The generated text arrives some time after the press; going on earlier would leave the
      // step with an empty field.
      await expect(field(page, written)).not.toHaveValue('');
      await button(page, 'Next').click({ delay: 350 });
    }
    await chooseGenre(page, 'Adventure');
    await addCover(page);
    await press(page, 'Publish');
    await expect(page.getByRole('heading', { name: "You're live!" })).toBeVisible();
    await page.goBack();
    // The number in the tab's name is the count of public stories, which for this new account is
    // the one just published.
    await expect(page.getByRole('tab', { name: 'Public, 1' })).toBeVisible();
  });

  await test.step('change the picture, and log out', async () => {
    const photo = await halvedPhoto(page, { width: 200, height: 200 });
    await pickFile(button(page, 'Change profile photo'), photo);
    await press(page, 'Save');
    const picture = page.getByTestId('creator_card').locator('img');
    // A path on the server shows that the picture was uploaded; a local preview would have another
    // kind of address.
    await expect(picture).toHaveAttribute('src', /\/media\/files\//);
    await press(page, 'Back');
    await mainTab(page, 'Home').click();
    await press(page, 'Profile');
    await settingsRow(page, 'logout').click();
    // Logging out takes effect after this confirmation, and the next step needs the sign-in
    // screen.
    await page.getByTestId('confirm_yes').click();
  });

  await test.step('find the story from another account', async () => {
    await press(page, 'Continue with Google');
    await page.getByRole('button', { name: 'Asha Verma' }).click();
    await press(page, 'Claim +15 coins');
    // Searching as somebody else shows that the story is public, not merely listed for its author.
    await findAndOpen(page, STORY);
    await expect(page.getByTestId('chat_header_bot_name')).toHaveText(STORY);
  });

  // Compared with an empty list rather than by length, so that a failure prints the messages
  // themselves.
  expect(errors).toEqual([]);
  expect(serverLog.filter((line) => / failed: |nothing handles/.test(line))).toEqual([]);
});
