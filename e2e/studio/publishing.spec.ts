/*
 * Browser tests that take a story from draft to published, and on to being shared, renamed, played
 * by others and deleted. Each test seeds its story straight into the backend of its fixture, works
 * the page as a user would, and checks what is shown; several also read the backend's stores to
 * see what was really kept. Held or failed answers bring about the moments between a press and its
 * result, so they have to be set up before the press they are meant for.
 */
import type { Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import { sampleUser } from '../../backend/content/sampleAccounts';
import { addWrittenDraft, WRITTEN_DRAFT } from '../../backend/studio/seeding';
import { createStoryStore } from '../../backend/studio/storyStore';
import { sendLine } from '../chat/chatPage';
import { button, startAt } from '../creator/creatorPage';
import { lookAt } from '../creator/photos';
import { expect, signedInTest as test } from '../fixtures';
import { failAnswers, holdAnswers } from '../restFaults';
import { signedInState } from '../signedInState';
import { typeInto } from '../typeInto';
import { addCover, chooseGenre, coverBox } from './previewPage';

/**
 * Spread into a seeded draft, this makes it publishable without a visit to the crop screen. The
 * path is also the old value that a newly picked cover is compared with.
 */
const COVERED = { cover: '/media/characters/nani-tara-cover.webp', tags: ['Drama'] };

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const choose = (page: Page, name: RegExp) => page.getByRole('radio', { name }).click();

test('a draft gets its cover, is tried out, goes live, is shared and played', async ({
  page,
  backend,
  user,
}) => {
  const { id } = addWrittenDraft(backend.deps, user.userId);
  await startAt(page, '/k/user/me');
  await tab(page, 'Drafts, 1').click();
  await page.getByTestId('creator_story').click();
  await chooseGenre(page, 'Adventure');
  // A genre alone is not enough: publishing stays closed until the cover is there as well.
  await expect(button(page, 'Publish')).toBeDisabled();
  await addCover(page);
  await expect(button(page, 'Publish')).toBeEnabled();

  await button(page, 'Chat with your story before publishing').click();
  // Playwright refuses an assertion like this on a locator that matches several elements, so
  // last() narrows it to one.
  await expect(page.getByText(WRITTEN_DRAFT.playGuide).last()).toBeVisible();
  // A locator is looked up afresh at each use, so this one serves again for the chat that is
  // opened after publishing.
  const answer = page.getByText('I am your companion').last();
  await sendLine(page, 'Who are you?');
  await expect(answer).toBeVisible();
  await page.goBack();

  // What is chosen while the request runs is not what was published.
  const release = await holdAnswers(page, /\/preview\/$/);
  // The press has to come before the change to Private, and the answer must still be held then;
  // otherwise the choice would fall before the request or after the result.
  await button(page, 'Publish').click();
  await choose(page, /^Private/);
  release();
  // This is the heading of a public story. Had the late choice counted, it would read "Saved
  // privately".
  await expect(heading(page, "You're live!")).toBeVisible();
  // The empty object lets the destructuring run when no story is found; the tags are then
  // undefined, and the next line fails with a readable difference.
  const { slug, cover, tags } = backend.deps.bots.byId(id) ?? {};
  expect(tags).toEqual(['Adventure']);
  const { width, height, corners } = await lookAt(page, `${cover}`);
  // The photo is asked for at 1200 by 900, a ratio of about 1.33, while the stored cover has to be
  // 0.8, so an uncropped photo would fail here. closeTo allows a difference below 0.005, which
  // leaves room for sizes rounded to whole pixels.
  expect([width / height, corners]).toEqual([expect.closeTo(4 / 5), 'rbrb']);

  await button(page, 'Share your story').click();
  await expect(page.getByRole('dialog')).toContainText(`/k/chat/${slug}`);
  await page.keyboard.press('Escape');
  await button(page, 'Chat with story').click();
  await expect(answer).toBeVisible();
  await page.goBack();
  // The one draft counted at the start has moved over: Public is at 1 and Drafts is down to 0.
  await expect(tab(page, 'Public, 1')).toBeVisible();
  await expect(tab(page, 'Drafts, 0')).toBeVisible();
});

test('a publish whose answer is lost succeeds when pressed again, and old addresses still open', async ({
  page,
  context,
  backend,
  user,
}) => {
  const { slug } = addWrittenDraft(backend.deps, user.userId, COVERED);
  const otherTab = await context.newPage();
  // Both pages load the draft before it is published, so the second one later saves from a state
  // that knows nothing of the publishing. Inside the loop "tab" is a page and hides the helper of
  // that name.
  for (const tab of [page, otherTab]) {
    await tab.goto(`/k/studio/${slug}`);
    await button(tab, 'Publish').waitFor();
  }
  const publishCall = /\/preview\/$/;
  // fetch() lets the backend carry out the publish, and abort() then drops its answer. The story
  // is live while the page sees only a failed request.
  await page.route(publishCall, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await button(page, 'Publish').click();
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  // From here the calls pass untouched. The next press asks to publish a story that is already
  // live, and that has to count as success, not as an error.
  await page.unroute(publishCall);
  await button(page, 'Publish').click();
  await expect(heading(page, "You're live!")).toBeVisible();
  await button(page, 'Close').click();
  await expect(tab(page, 'Public, 1')).toBeVisible();

  await typeInto(otherTab.getByRole('textbox', { name: 'Story Title' }), 'Spice');
  await button(otherTab, 'Save Draft').click();
  // The save is what brings the stale tab up to date: its button said "Publish" when it was
  // opened.
  await expect(button(otherTab, 'Publish Changes')).toBeVisible();
  await expect(otherTab).toHaveURL(/\/studio\/spice-/);

  // This slug dates from the seeding, before the title became "Spice" and the address changed with
  // it. Both the chat and the story page still have to open under it.
  await page.goto(`/k/chat/${slug}`);
  await expect(page.getByText(WRITTEN_DRAFT.opening)).toBeVisible();
  await page.goto(`/k/bot/${slug}`);
  await expect(heading(page, 'Spice')).toBeVisible();
});

test('a cover that is still on its way is published too', async ({ page, backend, user }) => {
  const { slug, id } = addWrittenDraft(backend.deps, user.userId, COVERED);
  await startAt(page, `/k/studio/${slug}`);
  // The hold has to stand before the photo is saved, or the upload could finish first and nothing
  // would be on its way.
  const release = await holdAnswers(page, '/v1/uploads/');
  await addCover(page);
  // Shows that the upload is still running when "Publish" is pressed, which is the whole point of
  // the test.
  await expect(coverBox(page)).toHaveAttribute('aria-busy', 'true');
  await button(page, 'Publish').click();
  release();
  await expect(heading(page, "You're live!")).toBeVisible();
  // The seeded path must have given way to the new one, so publishing has waited for the upload
  // and not sent the cover it had.
  expect(backend.deps.bots.byId(id)?.cover).not.toBe(COVERED.cover);
});

test('a private story has its own look, and back leads to the own profile', async ({
  page,
  backend,
  user,
}) => {
  await page.goto(`/k/studio/${addWrittenDraft(backend.deps, user.userId, COVERED).slug}`);
  await choose(page, /^Private/);
  await button(page, 'Publish').click();
  await expect(heading(page, 'Saved privately')).toBeVisible();
  await expect(button(page, 'Start chatting')).toBeVisible();

  // The wizard was loaded directly by its address, so this test has visited no profile page that
  // the browser could return to. Going back must end there even so, with the tab of the new story
  // selected.
  await page.goBack();
  await expect(tab(page, 'Private, 1')).toHaveAttribute('aria-selected', 'true');
});

test('who is to see a story is kept with its draft, and stands beside "Publish"', async ({
  page,
  browser,
  baseURL,
  storageState,
  backend,
  user,
}) => {
  const { slug, id } = addWrittenDraft(backend.deps, user.userId);
  await startAt(page, `/k/studio/${slug}`);
  await expect(page.getByText(/^Public: /)).toBeInViewport();
  await choose(page, /^Private/);
  await button(page, 'Save Draft').click();
  // The button goes dead once nothing is left to save, so this waits for the first save to end
  // before the next changes begin.
  await expect(button(page, 'Save Draft')).toBeDisabled();
  await chooseGenre(page, 'Drama');
  await addCover(page);
  // This second save carries the genre and the cover. The choice of Private, saved before it, has
  // to survive.
  await button(page, 'Save Draft').click();
  await expect(button(page, 'Save Draft')).toBeDisabled();

  // A page made by the browser itself gets its own context: it shares the sign-in but nothing the
  // first page holds in memory. "Private" can therefore reach it only through the saved draft.
  const otherDevice = await browser.newPage({ baseURL, storageState });
  await startAt(otherDevice, `/k/studio/${slug}`);
  await expect(otherDevice.getByText(/^Private: /)).toBeInViewport();
  // Nothing is chosen on this device, so the private status checked below comes from the draft
  // alone.
  await button(otherDevice, 'Publish').click();
  await expect(heading(otherDevice, 'Saved privately')).toBeVisible();
  expect(backend.deps.bots.byId(id)?.status).toBe('private');
});

test('what was written on another step holds the story back until it can be published too', async ({
  page,
  backend,
  user,
}) => {
  const { slug, id } = addWrittenDraft(backend.deps, user.userId, COVERED);
  const prompt = page.getByRole('textbox', { name: 'Story prompt' });
  // Leaving a step with unsaved text raises a question. "Move on anyway" goes to the next step
  // without saving, and the text stays in the wizard.
  const moveOn = async (step: string) => {
    await button(page, step).click();
    await button(page, 'Move on anyway').click();
  };
  await startAt(page, `/k/studio/${slug}`);
  await button(page, 'Prompt').click();
  await typeInto(prompt, '');
  await moveOn('Preview');
  // The seeded draft is complete in the store, so it is the emptied, unsaved prompt that closes
  // the button.
  await expect(button(page, 'Publish')).toBeDisabled();
  // The reason is itself a button, and it leads back to the step where the text can be mended.
  await button(page, 'Story prompt must be 1–2000 characters').click();
  await typeInto(prompt, 'Be an ocean.');
  await moveOn('Preview');

  // Moving to the preview saved nothing, so leaving still asks about the Prompt step. Escape
  // stays, and publishing then has to take the unsaved prompt along.
  await button(page, 'Back').click();
  await expect(page.getByText("You've edited the Prompt step")).toBeVisible();
  await page.keyboard.press('Escape');
  await button(page, 'Publish').click();
  await expect(heading(page, "You're live!")).toBeVisible();
  const bot = backend.deps.bots.byId(id);
  // The guard is needed because byId gives null for an unknown story, while the store needs a
  // story to look up its prompt.
  expect(bot && createStoryStore(backend.deps).of(bot).prompt).toBe('Be an ocean.');
});

test('who has begun a story goes on with it while its author makes another of it', async ({
  page,
  browser,
  backend,
  user,
}) => {
  const { deps } = backend;
  // The later key wins, so the genre is Romance instead of the Drama in COVERED, and the author's
  // change to Action is a real one. "as const" keeps the status a literal type, not just any
  // string.
  const draft = { ...COVERED, tags: ['Romance'], status: 'live' } as const;
  const { slug, id } = addWrittenDraft(deps, sampleUser(deps, 'kabir').userId, draft);
  const earlier = sampleUser(deps, 'noor');
  playChat(deps, earlier, slug, 4);
  // Another reader's finished play supplies the script. The messages are turned round so that
  // choices[0] is the first choice made, and everything not sent by the user is left out.
  const told = deps.chats.messages(deps.chats.findOrCreate(earlier.userId, id).id, 100).reverse();
  const choices = told.flatMap(({ sender, body }) =>
    sender === 'user' ? (body.content ?? []) : [],
  );
  // Hides the outer helper of the same name: in this test choosing means pressing a story
  // suggestion, not a radio button.
  const choose = (choice: string) =>
    page
      .getByRole('button', { name: /^Story suggestion/ })
      .filter({ hasText: choice })
      .click();
  await page.goto(`/k/chat/${slug}`);
  await choose(`${choices[0]}`);
  // The second choice has to be on offer before the author steps in, so that the reader is in the
  // middle of the story when it changes.
  await expect(page.getByText(`${choices[1]}`)).toBeVisible();

  const storageState = signedInState(backend, 'kabir');
  const author = await browser.newPage({ storageState, baseURL: backend.url });
  await author.goto(`/k/studio/${slug}`);
  await chooseGenre(author, 'Action');
  await typeInto(author.getByRole('textbox', { name: 'Story Title' }), 'Spice');
  await button(author, 'Publish Changes').click();
  await expect(author.getByText('Story updated')).toBeVisible();
  await author.close();

  // The first choice is already made. Each click waits for its suggestion to appear, which keeps
  // the loop in step with the story; a suggestion from the changed story would leave it waiting
  // until the test fails.
  for (const choice of choices.slice(1)) await choose(choice);
  const position = () => deps.chats.find(user.userId, id)?.state.position;
  // The position counts the choices made, so it has to reach the length of the whole list. It is
  // polled because the store may lag behind the last click.
  await expect.poll(position).toBe(choices.length);
});

test('a reader whose story is deleted meanwhile is told so', async ({ page, backend, user }) => {
  const author = sampleUser(backend.deps, 'kabir');
  const { slug, id } = addWrittenDraft(backend.deps, author.userId, { ...COVERED, status: 'live' });
  playChat(backend.deps, user, slug, 3);
  await page.goto(`/k/chat/${slug}`);
  // Waits until the chat is loaded, since the story is to vanish under an open page and not before
  // it opens.
  await expect(page.getByRole('button', { name: /^Story suggestion/ })).toHaveCount(3);
  // Removed directly in the store, past the page, which is told only when the next line is sent.
  backend.deps.bots.remove(id);
  await sendLine(page, 'Who lost the map?');
  await expect(page.getByText('This story is no longer available')).toBeInViewport();
  // The reader's chat goes along with the story; no empty one is left behind.
  expect(backend.deps.chats.allOf(user.userId)).toEqual([]);
});

test('a published story outlasts a failed upload, is renamed, and is deleted with unsaved edits', async ({
  page,
  backend,
  user,
}) => {
  const story = addWrittenDraft(backend.deps, user.userId, { ...COVERED, status: 'live' });
  const edit = async () => {
    await button(page, 'Edit').click();
    await button(page, 'Edit Story').click();
  };
  await page.goto(`/k/bot/${story.slug}`);
  await edit();
  // The fault stays for the rest of the test, which uploads nothing more.
  await failAnswers(page, '/v1/uploads/');
  await addCover(page);
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  // The failed photo is taken back: the old cover shows again, and with it gone there is no change
  // left to publish.
  await expect(coverBox(page).locator('img')).toHaveAttribute('src', /nani-tara/);
  await expect(button(page, 'Publish Changes')).toBeDisabled();

  const title = page.getByRole('textbox', { name: 'Story Title' });
  await typeInto(title, 'Spice');
  await button(page, 'Publish Changes').click();
  await expect(page.getByText('Story updated')).toBeVisible();
  await expect(page).toHaveURL(/\/studio\/spice-/);
  await button(page, 'Back').click();
  // The story was opened under its old slug, so going back must lead to the new address and not to
  // the one first visited.
  await expect(page).toHaveURL(/\/bot\/spice-/);

  await edit();
  await typeInto(title, 'Unsaved');
  await button(page, 'Delete Story').click();
  const question = page.getByRole('dialog');
  // The first attempt is refused with status 429. The dialog has to stay open with the reason, so
  // that the same button works once the fault is lifted.
  const mend = await failAnswers(page, /\/delete\/$/, { status: 429 });
  await question.getByRole('button', { name: 'Delete' }).click();
  await expect(question.getByRole('alert')).toContainText('Too many attempts.');
  await mend();
  await question.getByRole('button', { name: 'Delete' }).click();
  // The title "Unsaved" is still unsaved here, yet it must not hold up the way out, since its
  // story is gone.
  await expect(page.getByText('No stories here yet')).toBeVisible();
  expect(backend.deps.bots.byId(story.id)).toBeNull();
});
