/*
 * Tests the story wizard as a whole: beginning a draft, moving between its steps, leaving it, and
 * returning by link or reload. Much turns on unsaved text, which has to raise a question on the
 * way out and must not be lost or carried into another story. Links are opened inside the running
 * app, so a test first loads a page and waits for it, and only then navigates without a reload.
 * Held answers keep a load or a save unfinished while the page is checked.
 */
import type { Page } from '@playwright/test';
import { addWrittenDraft, WRITTEN_DRAFT } from '../../backend/studio/seeding';
import { button, startAt } from '../creator/creatorPage';
import { expect, signedInTest as test } from '../fixtures';
import { openInRunningApp } from '../openInRunningApp';
import { failAnswers, holdAnswers } from '../restFaults';
import { typeInto } from '../typeInto';
import { chooseGenre } from './previewPage';
import { generateButton } from './writingSteps';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name });
const studioTab = (page: Page) => page.getByRole('tab', { name: 'Studio' });
const previewStep = (page: Page) => page.getByText('Final Preview & Publish');

/**
 * The button's name goes on with the current choice after the colon, as in "Target gender: Male",
 * so only the label is matched. The wait at the end keeps a closing menu from catching the next
 * press.
 */
async function choose(page: Page, label: string, option: string) {
  await page.getByRole('button', { name: `${label}:` }).click();
  await page.getByRole('menuitem', { name: option, exact: true }).click();
  await expect(page.getByRole('menu')).toHaveCount(0);
}

test('a story is begun, counted, and found again after a reload', async ({
  page,
  backend,
  user,
}) => {
  await page.goto('/');
  await studioTab(page).click();
  // Two spaces are within 1–40 characters as typed, so the error shows that blanks around a name
  // do not count.
  await typeInto(field(page, 'Story name'), '  ');
  // The error that appears moves the select, which gets its press all the same.
  await choose(page, 'Story language', 'हिन्दी');
  await expect(page.getByText('Story name must be 1–40 characters')).toBeVisible();
  await typeInto(field(page, 'Story Description'), 'A caravan loses its map.');
  await choose(page, 'Target gender', 'Female');
  // The other fields are filled by now, so it is the blank name that closes the button.
  await expect(button(page, 'Next')).toBeDisabled();

  await typeInto(field(page, 'Story name'), 'नमक की सड़क');
  // A double press must still begin only one story, which the count in the store confirms at the
  // end of this part.
  await button(page, 'Next').dblclick();
  await typeInto(field(page, 'Story prompt'), 'Be a desert.');
  // A title such as "Spice" gives an address that starts with "spice-". This name has no Latin
  // letters, and the address starts with "story-" instead.
  await expect(page).toHaveURL(/\/studio\/story-\w+$/);
  await expect(page.getByRole('heading', { name: 'Create story' })).toBeVisible();
  // The next step opens only after the prompt is saved; typed text alone does not open it.
  await expect(button(page, 'Intro')).toBeDisabled();
  await button(page, 'Save Draft').click();
  await expect(button(page, 'Intro')).toBeEnabled();
  expect(backend.deps.bots.ownedBy(user.userId)).toHaveLength(1);

  await page.reload();
  await expect(page.getByRole('heading', { name: 'Edit story' })).toBeVisible();
  // The reload lands on Intro, the step after the saved prompt, and going back from there leads to
  // the Prompt step.
  await expect(field(page, 'Opening message')).toBeVisible();
  await page.goBack();
  await expect(field(page, 'Story prompt')).toHaveValue('Be a desert.');
  await button(page, 'Back').click();
  await studioTab(page).click();
  await expect(page.getByText('Continue your draft (1)')).toBeVisible();
});

test('every way out of an unsaved step asks, and what was saved is there on return', async ({
  page,
  backend,
  user,
}) => {
  const { slug } = addWrittenDraft(backend.deps, user.userId);
  const prompt = field(page, 'Story prompt');
  await page.goto('/');
  await studioTab(page).waitFor();
  await openInRunningApp(page, `/k/studio/${slug}`);
  await button(page, 'Prompt').click();
  await typeInto(prompt, '');
  await button(page, 'Basics').click();
  // The emptied prompt is unsaved, so even a move within the wizard asks. "Keep editing" has to
  // leave the step as it was.
  await sheet(page, 'Move on without saving?').getByText('Keep editing').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await typeInto(prompt, 'Be an ocean.');
  // The browser's own way back is caught too, and Escape cancels the leaving.
  await page.goBack();
  await expect(sheet(page, 'Save this step?')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // A link elsewhere would remove the wizard.
  await openInRunningApp(page, '/k/chats');
  // The save behind "Save and leave" fails first. The wizard must then stay with its question,
  // since leaving would lose the text.
  const mend = await failAnswers(page, /\/prompt\/$/, { status: 429 });
  await button(page, 'Save and leave').click();
  await expect(page.getByText('Too many attempts.')).toBeVisible();
  await mend();
  // Held, since the button takes no press that follows the last one at once.
  await button(page, 'Save and leave').click({ delay: 300 });
  await expect(page).toHaveURL('/chats');
  await expect(page.getByTestId('studio-step')).toHaveCount(0);

  await openInRunningApp(page, `/k/studio/${slug}`);
  // All steps of this draft are filled, so it opens at the preview and the prompt has to be looked
  // up by hand.
  await expect(previewStep(page)).toBeVisible();
  await button(page, 'Prompt').click();
  await expect(prompt).toHaveValue('Be an ocean.');
});

test('the browser asks before unsaved text is lost, but not when another tab signs out', async ({
  page,
  context,
}) => {
  const questions: string[] = [];
  // Once a listener is set, each dialog has to be answered, or the page hangs. Dismissing a
  // "beforeunload" question means staying on the page.
  page.on('dialog', (question) => {
    questions.push(question.type());
    void question.dismiss();
  });
  await page.goto('/');
  await studioTab(page).click();
  await field(page, 'Story name').pressSequentially('Salt');
  // Reloaded from inside the page, because page.reload() would wait for a navigation that the
  // dismissed question calls off.
  await page.evaluate(() => location.reload());
  await expect.poll(() => questions).toEqual(['beforeunload']);
  await expect(field(page, 'Story name')).toHaveValue('Salt');

  const otherTab = await context.newPage();
  await otherTab.goto('/');
  await studioTab(otherTab).waitFor();
  await otherTab.evaluate(() => {
    // Storage events reach the other tabs, not the one that makes the change. Removing key by key
    // raises one event with each key's name, where clear() would raise a single event with a null
    // key.
    for (const key of Object.keys(localStorage)) localStorage.removeItem(key);
  });
  await expect(field(page, 'Story name')).toBeHidden();
  // Still the one question from the reload: the first tab gives up its unsaved name without
  // asking.
  expect(questions).toHaveLength(1);
});

test('a link returns to the one wizard, which asks first, and a foreign story sends home', async ({
  page,
  backend,
  user,
}) => {
  const first = addWrittenDraft(backend.deps, user.userId);
  const second = addWrittenDraft(backend.deps, user.userId, { name: 'The Spice Road' });
  await startAt(page, `/k/studio/${first.slug}`);
  await button(page, 'Chat with your story before publishing').click();
  await expect(page.getByText(WRITTEN_DRAFT.opening)).toBeVisible();

  // Holding this answer keeps the second story loading, so the loading state and the closed "Next"
  // can be checked before release() lets it through.
  const release = await holdAnswers(page, /\/preview\/$/);
  await openInRunningApp(page, `/k/studio/${second.slug}`);
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await expect(button(page, 'Next')).toBeDisabled();
  release();
  await expect(field(page, 'Story Title')).toHaveValue('The Spice Road');
  // One step list means that the link has reused the open wizard and not laid a second one over
  // it.
  await expect(page.getByTestId('studio-step')).toHaveCount(1);

  await typeInto(field(page, 'Story Title'), 'Unsaved');
  // Without a slug the address stands for a new story, so after the discard the name has to be
  // empty, with nothing left over from the second story.
  await openInRunningApp(page, '/k/studio/');
  await button(page, 'Discard and leave').click();
  await expect(field(page, 'Story name')).toHaveValue('');
  await expect(page.getByTestId('studio-step')).toHaveCount(1);

  await openInRunningApp(page, '/k/studio/the-last-lighthouse');
  await expect(page.getByText('This story is no longer available.')).toBeVisible();
  await expect(studioTab(page)).toBeVisible();
  // The refused address does not stay in the address bar.
  await expect(page).toHaveURL('/');
});

test('a text area follows its text, and a menu scrolls into view without adding room', async ({
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto('/');
  await studioTab(page).click();
  const description = field(page, 'Story Description');
  const height = () => description.evaluate((area) => area.clientHeight);
  const empty = await height();
  // Twelve line breaks make thirteen lines, which have to be more than twice as high as the empty
  // field.
  await typeInto(description, 'line\n'.repeat(12));
  expect(await height()).toBeGreaterThan(empty * 2);
  await typeInto(description, 'line');
  // The area has to shrink as well: one line is exactly as high as none.
  expect(await height()).toBe(empty);

  // Home puts the caret before "line". The press on the counter has to move it to the end, since
  // "s" would otherwise give "sline".
  await description.press('Home');
  await page.getByText('4/200').click();
  await page.keyboard.type('s');
  await expect(description).toHaveValue('lines');

  // A menu that took part in the layout of the list would raise its scroll height, so this must be
  // the same open and closed.
  const room = () => page.getByTestId('studio-step').evaluate((list) => list.scrollHeight);
  const closed = await room();
  await page.getByRole('button', { name: 'Target gender:' }).press('Enter');
  await expect(page.getByRole('menuitem').last()).toBeInViewport({ ratio: 1 });
  expect(await room()).toBe(closed);

  // The menu is worked by keys alone, and the focus has to return to the button, whose name now
  // carries the choice.
  for (const key of ['ArrowDown', 'ArrowUp', 'Enter']) await page.keyboard.press(key);
  await expect(button(page, 'Target gender: Male')).toBeFocused();
});

test('a question about the wizard brings it out from under the preview chat', async ({
  page,
  backend,
  user,
}) => {
  const { slug } = addWrittenDraft(backend.deps, user.userId);
  await page.goto('/');
  await studioTab(page).waitFor();
  await openInRunningApp(page, `/k/studio/${slug}`);
  // The genre is left unsaved on purpose: it is what makes the link below raise a question while
  // the chat covers the wizard.
  await chooseGenre(page, 'Adventure');
  await button(page, 'Chat with your story before publishing').click();
  await expect(page.getByText(WRITTEN_DRAFT.opening)).toBeVisible();
  await openInRunningApp(page, '/k/chats');
  await button(page, 'Close').last().click();
  await expect(previewStep(page)).toBeVisible();
});

test('a question about one story does not stand over another', async ({ page, backend, user }) => {
  const first = addWrittenDraft(backend.deps, user.userId);
  const second = addWrittenDraft(backend.deps, user.userId, { name: 'The Spice Road' });
  const question = sheet(page, 'Overwrite your draft?');
  await startAt(page, `/k/studio/${first.slug}`);
  await button(page, 'Prompt').click();
  // The seeded prompt would be overwritten, so generating asks first. The question is left open
  // while a link changes the story beneath it.
  await generateButton(page).click();
  await expect(question).toBeVisible();
  await openInRunningApp(page, `/k/studio/${second.slug}`);
  await expect(field(page, 'Story Title')).toHaveValue('The Spice Road');
  await expect(question).toBeHidden();
});

test('a question goes with its reason', async ({ page, backend, user }) => {
  const { slug } = addWrittenDraft(backend.deps, user.userId);
  await page.goto('/');
  await studioTab(page).waitFor();
  await openInRunningApp(page, `/k/studio/${slug}`);
  await button(page, 'Prompt').click();
  await typeInto(field(page, 'Story prompt'), 'Be a forest.');
  // With the save held, the new prompt counts as unsaved and "Back" asks. Once the answer arrives
  // nothing is at stake, so the wizard has to close without a press on the question.
  const release = await holdAnswers(page, /\/prompt\/$/);
  await button(page, 'Save Draft').click();
  await button(page, 'Back').click();
  await expect(sheet(page, 'Leave without saving?')).toBeVisible();
  release();
  await expect(page.getByTestId('studio-step')).toHaveCount(0);
});
