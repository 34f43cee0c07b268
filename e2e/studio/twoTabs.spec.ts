/*
 * Tests one story that is open in two tabs of the same browser context. Both tabs load the same
 * draft before either saves, so the second save starts from an outdated copy. Changes to different
 * fields have to be joined, while two texts for one field have to be put to the author. The store
 * is read along the way, because a tab may show text that was never saved.
 */
import type { Page } from '@playwright/test';
import { addWrittenDraft, WRITTEN_DRAFT } from '../../backend/studio/seeding';
import { createStoryStore } from '../../backend/studio/storyStore';
import { button } from '../creator/creatorPage';
import { expect, signedInTest as test } from '../fixtures';
import { showPage } from '../pageVisibility';
import { typeInto } from '../typeInto';

/**
 * Without "exact", Playwright would also accept a name that merely contains this one, in any case.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

async function openOn(page: Page, slug: string, step: 'Basics' | 'Prompt' | 'Intro') {
  await page.goto(`/k/studio/${slug}`);
  await button(page, step).click();
}

/**
 * Returns only when the button is disabled again, the sign that the save is through. The tests
 * rely on this order: the other tab must save second.
 */
async function save(page: Page) {
  await button(page, 'Save Draft').click();
  await expect(button(page, 'Save Draft')).toBeDisabled();
}

test('a save takes back nothing that another tab has saved', async ({
  page,
  context,
  backend,
  user,
}) => {
  const { slug, id } = addWrittenDraft(backend.deps, user.userId);
  const stories = createStoryStore(backend.deps);
  const other = await context.newPage();
  for (const tab of [page, other]) await openOn(tab, slug, 'Intro');

  await typeInto(field(page, 'Opening message'), 'The sea has lost its map.');
  await save(page);
  await typeInto(field(other, 'Short description'), 'Find the sea');
  await save(other);
  // This tab never typed the opening. It arrives with the save, and the tab's older copy must not
  // overwrite it in the store.
  await expect(field(other, 'Opening message')).toHaveValue('The sea has lost its map.');
  expect(backend.deps.bots.byId(id)).toMatchObject({
    opening: 'The sea has lost its map.',
    tagline: 'Find the sea',
  });

  // The first tab is still behind.
  await showPage(page, false);
  // Hiding and showing the page again plays a return to the tab, and this is what makes it fetch
  // the newer description.
  await showPage(page, true);
  await expect(field(page, 'Short description')).toHaveValue('Find the sea');
  await expect(field(page, 'Play guide')).toHaveValue(WRITTEN_DRAFT.playGuide);
  expect(stories.own(slug, user.userId).playGuide).toBe(WRITTEN_DRAFT.playGuide);
});

test('the author chooses between two texts of their own, and neither wins unasked', async ({
  page,
  context,
  backend,
  user,
}) => {
  const { slug } = addWrittenDraft(backend.deps, user.userId);
  // A function, so that each call reads the store anew, as the poll further down needs.
  const storedPrompt = () => createStoryStore(backend.deps).own(slug, user.userId).prompt;
  const other = await context.newPage();
  for (const tab of [page, other]) await openOn(tab, slug, 'Prompt');
  const question = other.getByRole('dialog', { name: 'Keep which text?' });

  await typeInto(field(page, 'Story prompt'), 'Be an ocean.');
  await save(page);
  await typeInto(field(other, 'Story prompt'), 'Be a desert.');
  // save() would not do here: it waits for a disabled button, but this press opens the question
  // instead of saving.
  await button(other, 'Save Draft').click();
  await expect(question).toContainText('Be an ocean.');
  // Escape decides nothing: the store keeps the first tab's text, this tab keeps its own, and the
  // next save asks again.
  await other.keyboard.press('Escape');
  await expect(question).toBeHidden();
  expect(storedPrompt()).toBe('Be an ocean.');
  await expect(field(other, 'Story prompt')).toHaveValue('Be a desert.');

  await button(other, 'Save Draft').click();
  await button(other, 'Keep what is written here').click();
  await expect.poll(storedPrompt).toBe('Be a desert.');

  // Now the first tab is behind. It last saved "Be an ocean." while the store holds "Be a
  // desert.", so saving on the way out meets the same question. Taking the newer text drops "Be a
  // lake." and still completes the leaving.
  await typeInto(field(page, 'Story prompt'), 'Be a lake.');
  await button(page, 'Back').click();
  await button(page, 'Save and leave').click();
  await button(page, 'Take the newer text').click();
  await expect(page.getByTestId('studio-step')).toHaveCount(0);
  expect(storedPrompt()).toBe('Be a desert.');
});
