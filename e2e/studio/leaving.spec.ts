/*
 * Tests what happens to a story when its writer tries to leave the studio, first during publishing
 * and then with one step invalid. Both tests start from a seeded draft, leave through the page,
 * and compare the backend's story with what was typed. In the second, valid steps go to the
 * backend while the unfinished one stays on the device and returns with the next visit.
 */
import type { Page } from '@playwright/test';
import { addWrittenDraft } from '../../backend/studio/seeding';
import { createStoryStore } from '../../backend/studio/storyStore';
import { button, startAt } from '../creator/creatorPage';
import { expect, signedInTest as test } from '../fixtures';
import { holdAnswers } from '../restFaults';
import { typeInto } from '../typeInto';

/**
 * With a cover and a genre the draft can be published straight away.
 */
const COVERED = { cover: '/media/characters/nani-tara-cover.webp', tags: ['Drama'] };

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

test('no way leads out while a story is being published', async ({ page, backend, user }) => {
  const { id, slug } = addWrittenDraft(backend.deps, user.userId, COVERED);
  await startAt(page, `/k/studio/${slug}`);
  await typeInto(field(page, 'Story Title'), 'The Spice Road');
  // Held before the press, so publishing stays under way while both exits are tried.
  const release = await holdAnswers(page, /\/preview\/$/);
  await button(page, 'Publish').click();

  // Functions rather than promises: the second exit is tried only after the first was refused.
  for (const leave of [() => button(page, 'Back').click(), () => page.goBack()]) {
    await leave();
    await expect(page.getByText('Your story is being published…')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(field(page, 'Story Title')).toBeVisible();
  }
  release();
  await expect(page.getByRole('heading', { name: "You're live!" })).toBeVisible();
  expect(backend.deps.bots.byId(id)).toMatchObject({ status: 'live', name: 'The Spice Road' });
});

test('who leaves with one step half filled keeps what is finished', async ({
  page,
  backend,
  user,
}) => {
  const { id, slug } = addWrittenDraft(backend.deps, user.userId);
  await startAt(page, `/k/studio/${slug}`);
  await button(page, 'Prompt').click();
  await typeInto(field(page, 'Story prompt'), 'Be an ocean.');
  await button(page, 'Intro').click();
  await button(page, 'Move on anyway').click();
  await typeInto(field(page, 'Opening message'), 'Waves.');
  // The empty description breaks the limit of 1 to 150 characters. The whole step is left out with
  // it, including the valid opening "Waves."
  await typeInto(field(page, 'Short description'), '');
  await button(page, 'Back').click();

  const question = page.getByRole('dialog', { name: 'Save your changes?' });
  await expect(question).toContainText(
    'Saving leaves out the Intro step: Short description must be 1–150 characters.',
  );
  await button(page, 'Save and leave').click();
  await expect(page.getByTestId('studio-step')).toHaveCount(0);
  const bot = backend.deps.bots.byId(id);
  // The prompt has arrived, while the opening is still the seeded one. A missing bot fails here
  // too.
  expect(bot && createStoryStore(backend.deps).of(bot)).toMatchObject({
    prompt: 'Be an ocean.',
    bot: { opening: 'The caravan has lost its map, and everybody is looking at you.' },
  });

  // What the backend did not get comes back from the device, the empty field included.
  await page.goto(`/k/studio/${slug}`);
  await expect(field(page, 'Opening message')).toHaveValue('Waves.');
  await expect(field(page, 'Short description')).toHaveValue('');

  // Nothing else is unsaved now, and it can be left for later all the same.
  await typeInto(field(page, 'Opening message'), 'Waves, and a bell.');
  await button(page, 'Back').click();
  // This time the invalid step is the only change, so nothing goes to the backend, yet the new
  // words must be kept.
  await button(page, 'Save and leave').click();
  await expect(page.getByTestId('studio-step')).toHaveCount(0);
  await page.goto(`/k/studio/${slug}`);
  await expect(field(page, 'Opening message')).toHaveValue('Waves, and a bell.');
});
