/*
 * Checks that unsaved studio text and covers survive the loss of their page, and that they come
 * back to the right tab, person and story. A helper writes in a second page of the same browser
 * context, hides it and closes it, so whatever a later page finds must have been kept outside the
 * first one. The other half of the tests is about letting go: kept text has to vanish once it is
 * saved, discarded or given up for a newer version.
 */
import type { BrowserContext, Page } from '@playwright/test';
import { sampleUser } from '../../backend/content/sampleAccounts';
import { addWrittenDraft } from '../../backend/studio/seeding';
import { createStoryStore } from '../../backend/studio/storyStore';
import { button } from '../creator/creatorPage';
import { lookAt } from '../creator/photos';
import { expect, signedInTest as test } from '../fixtures';
import { showPage } from '../pageVisibility';
import { silencePrompts } from '../signedInState';
import { typeInto } from '../typeInto';
import { addCover, chooseGenre, coverBox } from './previewPage';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const studioTab = (page: Page) => page.getByRole('tab', { name: 'Studio' });
const isBack = (page: Page) =>
  expect(page.getByText('Your unsaved changes are back')).toBeVisible();

/** Opens the app until the system takes the page away, as it does with those in the background. */
async function inDoomedPage(context: BrowserContext, write: (page: Page) => Promise<void>) {
  const page = await context.newPage();
  await write(page);
  // The page is hidden before it is closed, since hiding is the last event it can count on.
  // Closing without the unload handlers means that nothing can be saved or asked after that.
  await showPage(page, false);
  await page.close({ runBeforeUnload: false });
}

test('a new story outlives its page, until it is saved or given up', async ({ page, context }) => {
  await inDoomedPage(context, async (first) => {
    await first.goto('/');
    await studioTab(first).click();
    await field(first, 'Story name').pressSequentially('The Salt Road');
    await field(first, 'Story Description').pressSequentially('A caravan');
  });

  await inDoomedPage(context, async (second) => {
    await second.goto('/');
    await studioTab(second).click();
    await isBack(second);
    await expect(field(second, 'Story name')).toHaveValue('The Salt Road');
    await expect(field(second, 'Story Description')).toHaveValue('A caravan');
    // Discarding has to empty the form at once in this page, and the next page must not find the
    // story either.
    await button(second, 'Back').click();
    await button(second, 'Discard and leave').click();
    await studioTab(second).click();
    await expect(field(second, 'Story name')).toHaveValue('');
  });

  // A third page, opened after the second was closed, shows that the discard was lasting.
  await page.goto('/');
  await studioTab(page).click();
  await expect(field(page, 'Story name')).toHaveValue('');
});

test('each tab keeps the new story that is written in it', async ({ page, context }) => {
  await page.goto('/');
  await inDoomedPage(context, async (first) => {
    await first.goto('/');
    await studioTab(first).click();
    await typeInto(field(first, 'Story name'), 'The Salt Road');
    // Hidden but still open while the other tab writes, so both new stories exist at the same
    // time.
    await showPage(first, false);

    await studioTab(page).click();
    await typeInto(field(page, 'Story Description'), 'A caravan');
    // The story of the hidden tab must not spill into this one.
    await expect(field(page, 'Story name')).toHaveValue('');
  });

  // Only the closed tab's story is free to be taken up. The other still belongs to a page that is
  // open, so its description must not appear here.
  const next = await context.newPage();
  await next.goto('/');
  await studioTab(next).click();
  await isBack(next);
  await expect(field(next, 'Story name')).toHaveValue('The Salt Road');
  await expect(field(next, 'Story Description')).toHaveValue('');
});

test.describe('signing in again', () => {
  test.use({ account: 'asha' });

  test('what is unsaved when a session ends waits for the same person only', async ({
    page,
    backend,
    user,
  }) => {
    const { slug } = addWrittenDraft(backend.deps, user.userId);
    const other = sampleUser(backend.deps, 'kabir');
    silencePrompts(backend, other);
    const chooseAccount = async (name: string) => {
      await button(page, 'Continue with Google').click();
      await page.getByRole('button', { name }).click();
    };
    // Ends the session from the server's side. Refreshing is refused as well, so the app cannot
    // renew its session and has to show the sign-out dialog.
    const signOut = async () => {
      await page.route(/\/v1\/(config\/app|identity\/refresh|studio)\//, (route) =>
        route.fulfill({ status: 401, json: { error_message: 'Revoked' } }),
      );
      // Tokens are rejected before the connections drop. In the other order the app could
      // reconnect at once with its old token.
      backend.deps.realtime.setFaults({ rejectTokens: true });
      backend.deps.realtime.dropConnections();
      await page.getByRole('alertdialog').getByRole('button', { name: 'Sign Out' }).click();
      // Lifted again, or the next person could not sign in. Handlers that are still answering a
      // request may fail without failing the test.
      await page.unrouteAll({ behavior: 'ignoreErrors' });
      backend.deps.realtime.setFaults({ rejectTokens: false });
    };

    await page.goto(`/k/studio/${slug}`);
    await button(page, 'Prompt').click();
    await typeInto(field(page, 'Story prompt'), 'Be an ocean.');
    await signOut();

    await button(page, 'Use another mobile number').click();
    await button(page, 'Or Login using another method').click();
    await chooseAccount('Kabir Rao');
    await studioTab(page).click();
    // The second person starts with an empty form, although the first one's text is still kept on
    // this device.
    await expect(field(page, 'Story name')).toHaveValue('');
    await signOut();

    await chooseAccount('Asha Verma');
    // Waits until the sign-in is complete, since loading another page earlier could cut it off.
    await studioTab(page).waitFor();
    await page.goto(`/k/studio/${slug}`);
    await isBack(page);
    await expect(field(page, 'Story prompt')).toHaveValue('Be an ocean.');
    await button(page, 'Save Draft').click();
    // The disabled button tells that the save is done. Loading the page before that could still
    // find unsaved text.
    await expect(button(page, 'Save Draft')).toBeDisabled();
    await page.goto(`/k/studio/${slug}`);
    // Waits for the loaded step first, because a notice is also absent from a page that has not
    // finished loading.
    await expect(page.getByText('Final Preview & Publish')).toBeVisible();
    await expect(page.getByText('Your unsaved changes are back')).toHaveCount(0);
  });
});

test('a new cover outlives its page too', async ({ page, context, backend, user }) => {
  const { slug, id } = addWrittenDraft(backend.deps, user.userId);
  await inDoomedPage(context, async (first) => {
    await first.goto(`/k/studio/${slug}`);
    await chooseGenre(first, 'Adventure');
    await addCover(first);
    // Publishing is possible only once the cover has been taken in, so the page is not closed
    // halfway through.
    await expect(button(first, 'Publish')).toBeEnabled();
  });
  await page.goto(`/k/studio/${slug}`);
  await isBack(page);
  // The image is really loaded: an address alone could point to something that went away with the
  // first page.
  const { width } = await lookAt(
    page,
    `${await coverBox(page).locator('img').getAttribute('src')}`,
  );
  expect(width).toBeGreaterThan(0);
  await button(page, 'Publish').click();
  await expect(page.getByRole('heading', { name: "You're live!" })).toBeVisible();
  // The genre was chosen in the closed page too, and has to be published along with the cover.
  expect(backend.deps.bots.byId(id)).toMatchObject({ tags: ['Adventure'], status: 'live' });
});

test('kept text that is older than what another device has saved asks first', async ({
  page,
  context,
  backend,
  user,
}) => {
  const { slug } = addWrittenDraft(backend.deps, user.userId);
  const stories = createStoryStore(backend.deps);
  await inDoomedPage(context, async (first) => {
    await first.goto(`/k/studio/${slug}`);
    await button(first, 'Prompt').click();
    await typeInto(field(first, 'Story prompt'), 'Be an ocean.');
  });
  // Saved after the text was kept, which makes the kept text the older one and forces the
  // question.
  stories.update(stories.own(slug, user.userId), { prompt: 'Be a desert.' });

  await page.goto(`/k/studio/${slug}`);
  await expect(page.getByRole('dialog', { name: 'Keep which text?' })).toContainText(
    'Be a desert.',
  );
  await button(page, 'Take the newer text').click();
  await expect(field(page, 'Story prompt')).toHaveValue('Be a desert.');
  // Taking the newer text leaves nothing to save, so the older text is gone as a change too.
  await expect(button(page, 'Save Draft')).toBeDisabled();
});
