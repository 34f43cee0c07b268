/*
 * Drives a bot's profile through a signed-in browser: the ways in and out, its text and media,
 * links to bots with little or nothing to show, and an owner's editing and deleting. The tests
 * find things by role, test id and address. The last one also works on the backend's own data, to
 * put a story there beforehand and to see that it is gone.
 */
import type { Locator, Page } from '@playwright/test';
import { addWrittenDraft } from '../../backend/studio/seeding';
import { fieldOf, openChat } from '../chat/chatPage';
import { expect, signedInTest as test } from '../fixtures';
import { openInRunningApp } from '../openInRunningApp';
import { failAnswers } from '../restFaults';
import { expectMainTabs } from '../signIn';
import { typeInto } from '../typeInto';

/**
 * Names match as a whole, so "Edit" does not also find the "Edit Story" row.
 */
const button = (within: Page | Locator, name: string) =>
  within.getByRole('button', { name, exact: true });
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });

test('a profile opens from its chat and leads to its creator, a challenge and back', async ({
  page,
}) => {
  await openChat(page, 'zoya-case-no-9');
  // Left unsent on purpose: the end of the test expects it still in the field, after the profile,
  // the creator and the challenge.
  await typeInto(fieldOf(page), 'Half a thought');
  await page.getByTestId('chat_header_bot_avatar').click();
  await expect(page).toHaveURL('/bot/zoya-case-no-9');

  // Two quick presses must open the creator only once, as a single `goBack` has to uncover the
  // profile for the next step.
  await page.getByTestId('profile_creator').dblclick();
  await expect(page).toHaveURL('/user/creator-dev');
  await page.goBack();

  await page.getByTestId('similar_bot').filter({ hasText: 'The Alibi' }).click();
  await expect(page.getByTestId('challenge_score')).toContainText('Points');
  await button(page, 'START CHALLENGE').click();
  await expect(page.getByTestId('points_score')).toHaveText('0');
  // Begun from its own chat, the challenge goes back there.
  await page.getByTestId('chat_header_bot_avatar').last().click();
  await button(page, 'START CHALLENGE').click();
  await expect(page.getByTestId('challenger_profile')).toHaveCount(0);
  // Screens further down may still be mounted with the same test id; `last` takes the one that
  // comes latest in the document.
  await page.getByTestId('chat_header_back').last().click();
  await expect(page).toHaveURL('/bot/zoya-case-no-9');

  await button(page, 'Chat now').click();
  await expect(fieldOf(page)).toHaveValue('Half a thought');
  await page.getByTestId('chat_header_back').click();
  await expectMainTabs(page);
});

test('the full profile unfolds its text and shows each kind of media', async ({ page }) => {
  await page.goto('/k/bot/the-last-lighthouse');
  const header = page.getByTestId('profile_sticky_header');
  // At the top of the page the header must be out of reach of focus and clicks; scrolling by 600
  // px brings it to life.
  await expect(header).toHaveAttribute('inert');
  await button(page, 'Show More').click();
  await expect(page.getByTestId('profile_about')).toHaveCSS('-webkit-line-clamp', 'none');
  // The view has a `scrollTo` of its own, which takes y first.
  await page.getByTestId('bot_profile').evaluate((scroller) => scroller.scroll(0, 600));
  await expect(header).not.toHaveAttribute('inert');

  // A scroll between the two halves of a press takes the press back.
  const library = button(page, 'Media Library (8)');
  // Centred beforehand because the click below does not scroll by itself.
  await library.evaluate((view) => view.scrollIntoView({ block: 'center' }));
  await library.click({ scroll: 'none' });
  const gallery = dialog(page, 'Media Library');
  // The second of four pictures, so a viewer that opened at the first one would fail here.
  await button(gallery, 'Picture: Isla').click();
  await expect(page.getByRole('img', { name: '2 of 4' })).toBeVisible();
  await expect(page.getByRole('img', { name: 'Isla', exact: true })).toBeInViewport();
  // Must close the picture viewer alone: the next steps go on in the gallery beneath it.
  await page.goBack();
  await expect(dialog(page, 'Pictures')).toBeHidden();

  await button(gallery, 'Audio: The night the light answered').click();
  // There is a "Pause" to press only if the audio began by itself. Pausing also keeps the position
  // still for the exact times below.
  await button(page, 'Pause').click();
  await expect(button(page, 'Play')).toBeVisible();
  const position = page.getByRole('slider', { name: 'Position' });
  // A click lands in the middle of the slider, so 0:19 is half the recording. The arrow key then
  // adds 5 seconds, which makes 0:24.
  await position.click();
  await expect(page.getByTestId('audio_elapsed')).toHaveText('0:19');
  await position.press('ArrowRight');
  await expect(page.getByTestId('audio_elapsed')).toHaveText('0:24');
  await button(dialog(page, 'Audio'), 'Close').click();

  await button(gallery, "Document: The keeper's log").click();
  const viewer = dialog(page, "The keeper's log");
  // The pattern is open at its end, so a query or fragment may follow the file's name.
  await expect(viewer.frameLocator('iframe').locator('object')).toHaveAttribute(
    'data',
    /^\/media\/library\/keepers-log\.pdf/,
  );
  await button(viewer, 'Close').click();

  await button(gallery, 'Video: Trailer').click();
  await expect(page.getByTestId('full_screen_video').locator('video')).toHaveAttribute(
    'src',
    /the-last-lighthouse\.mp4$/,
  );
});

test('links lead to a bare, a withdrawn and a missing bot', async ({ page }) => {
  await page.goto('/k/bot/pip-garden-robot');
  await expect(page.getByTestId('bot_profile')).toHaveText('Pip');
  await expect(button(page, 'Share')).toHaveCount(0);

  await openInRunningApp(page, '/k/bot/withdrawn-story');
  await button(page, 'Find another story').click();
  await expect(page).toHaveURL('/chat/the-last-lighthouse');

  await page.goto('/k/bot/nobody');
  await expect(page.getByText('This story is no longer available.')).toBeVisible();
  await expectMainTabs(page);
});

test('an owner edits their story, and deletes it at the second try', async ({
  page,
  backend,
  user,
}) => {
  // Written straight into the backend as live and owned by the signed-in user, so the profile
  // offers its owner's "Edit".
  const { slug } = addWrittenDraft(backend.deps, user.userId, { status: 'live' });
  const choose = async (row: string) => {
    await button(page, 'Edit').click();
    await button(dialog(page, 'Edit'), row).click();
  };
  await page.goto(`/k/bot/${slug}`);
  await choose('Edit Story');
  await expect(page).toHaveURL(`/studio/${slug}`);

  await page.goto(`/k/bot/${slug}`);
  await choose('Delete');
  // Set up only now, so that just the deletion fails. The dialog has to stay open with the
  // server's message, since the same button is pressed again after `mend`.
  const mend = await failAnswers(page, /\/delete\/$/, { status: 400, message: 'Not just now.' });
  await page.getByTestId('confirm_yes').click();
  await expect(page.getByTestId('confirm_dialog').getByText('Not just now.')).toBeVisible();
  await mend();
  await page.getByTestId('confirm_yes').click();
  await expect(page).toHaveURL('/user/me');
  // The deleted story's profile must not stay mounted beneath the user's own page.
  await expect(page.getByTestId('bot_profile')).toHaveCount(0);
  // Asks the backend itself, as the change of page alone would not prove the deletion.
  expect(backend.deps.bots.bySlug(slug)).toBeNull();
});
