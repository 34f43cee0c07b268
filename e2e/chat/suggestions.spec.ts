/*
 * Drives the inline reply choices of a chat from both ends: the backend emits sets of suggestions
 * over the realtime channel, and the page is watched for what it shows, writes and sends. Apart
 * from the story's opening, the journeys seed a history with playChat and then call
 * openWithChoices, which brings a known set onto the screen. From there they pick, edit, replace
 * or leave the choices, and look at the user's new bubble, the field and the group.
 */
import type { Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import type { Backend } from '../../backend/createBackend';
import { expect, signedInTest as test } from '../fixtures';
import { typeInto } from '../typeInto';
import {
  fieldOf,
  holdBackLines,
  isTurnInView,
  openChat,
  withoutFirstSuggestions,
} from './chatPage';

const groupOf = (page: Page) => page.getByTestId('inline_suggestions');
/**
 * The pattern leaves out the "Edit suggestion" buttons, which would otherwise add to every count
 * of choices.
 */
const choicesOf = (page: Page) => page.getByRole('button', { name: /^(Story|Send) suggestion/ });
const newBubbleOf = (page: Page) => page.getByTestId('message_bubble_user_0');

/** The character's own first set would race the socket and the page, so the journey brings its own. */
async function openWithChoices(page: Page, backend: Backend, slug: string, bodies: string[]) {
  withoutFirstSuggestions(backend);
  await openChat(page, slug);
  // One push could go out before the page listens, so a probe is pushed anew in each attempt until
  // its single choice shows. Only then is the real set sent, once.
  await expect(async () => {
    push(backend, slug, ['Ready?']);
    await expect(choicesOf(page)).toHaveCount(1, { timeout: 1000 });
  }).toPass();
  push(backend, slug, bodies);
  await expect(choicesOf(page)).toHaveCount(bodies.length);
  // Hovering waits until the last choice has stopped moving, so a journey starts from a settled
  // list.
  await choicesOf(page).last().hover();
}

function push({ deps }: Backend, slug: string, bodies: string[]): void {
  const suggestions = bodies.map((body) => ({ title: '', body }));
  deps.realtime.emitToAll('chat:replyGenerationResponse', {
    success: true,
    data: { slug, suggestions },
  });
}

/**
 * In the page: presses the last choice, and notes where the newest row stands from just before the
 * press, frame by frame, until the list has been at rest for a while.
 */
async function rowPlacesThroughPick(): Promise<number[]> {
  // Playwright sends this function to the page as source text, so it can use only the page's
  // globals and what it declares itself. A helper from the module would be undefined here.
  const list = document.querySelector('[data-testid=message_list]');
  const row = list?.querySelector(':scope > * > * > :nth-last-child(2)');
  const choice = Array.from(
    list?.querySelectorAll<HTMLElement>('[id^=inline-reply-source]') ?? [],
  ).at(-1);
  if (!list || !row || !choice) throw new Error('There is nothing to pick.');
  const places: number[] = [];
  const note = () => places.push(Math.round(row.getBoundingClientRect().top));
  const isBusy = () =>
    list.scrollTop !== 0 ||
    document.querySelector('[data-testid=inline_suggestions], [inert] + [inert]');
  const rest = async (isWaiting: () => unknown) => {
    // Rest means 20 frames in a row in which nothing is waited for and the last two places are
    // equal. One moved pixel or one busy frame starts the count again: after 19 calm frames, a
    // change from 412 to 413 sets calm back to 0.
    for (
      let calm = 0;
      calm < 20;
      calm = isWaiting() || places.at(-1) !== places.at(-2) ? 0 : calm + 1
    ) {
      await new Promise(requestAnimationFrame);
      note();
    }
  };

  await rest(() => false);
  // Only the last place before the press is kept, so places[0] is the baseline and places[1]
  // belongs to the first frame after the click.
  places.splice(0, places.length - 1);
  choice.click();
  await rest(isBusy);
  return places;
}

for (const slug of ['noor-map-of-dunes', 'captain-rook', 'professor-hoot', 'chef-ishaan']) {
  test(`with ${slug} a pick is one message, and the rows only move down into the room it leaves`, async ({
    page,
    backend,
    user,
  }) => {
    playChat(backend.deps, user, slug, 2);
    await openWithChoices(page, backend, slug, ['North', 'South', 'The long way round']);
    const letLineGo = await holdBackLines(page);

    const places = await page.evaluate(rowPlacesThroughPick);
    // slice(1) shifts the index by one, so places[frame] is the place before: 500, 501, 520 give
    // the steps 1 and 19.
    const steps = places.slice(1).map((place, frame) => place - (places[frame] ?? place));
    // A browser scrolls by whole pixels.
    expect(steps[0], 'the frame of the pick').toBeLessThanOrEqual(1);
    // The top of a row grows downwards, so a negative step is a move up, and no more than one
    // pixel of that is let pass.
    expect(Math.min(...steps)).toBeGreaterThanOrEqual(-1);
    expect(places.at(-1)).toBeGreaterThan(places[0] ?? 0);
    await expect(newBubbleOf(page)).toBeInViewport({ ratio: 0.9 });
    // The text may stand in the new bubble only, and no longer in a choice as well.
    await expect(page.getByText('The long way round')).toHaveCount(1);

    await letLineGo();
    await expect(choicesOf(page).first()).toBeAttached();
  });
}

test('a story offers its choices when it has told its opening', async ({ page }) => {
  await openChat(page, 'the-last-lighthouse');
  await choicesOf(page).first().waitFor();
  expect(await page.getByText('Do we answer?').count()).toBe(1);
});

test('choices stand where they stood before a visit to the profile', async ({
  page,
  backend,
  user,
}) => {
  playChat(backend.deps, user, 'noor-map-of-dunes', 2);
  await openWithChoices(page, backend, 'noor-map-of-dunes', ['North', 'South']);
  await isTurnInView(page);
  const place = await choicesOf(page).last().boundingBox();
  await page.getByTestId('chat_header_bot_avatar').click();
  await expect(choicesOf(page)).toHaveCount(0);
  await page.goBack();
  await expect.poll(() => choicesOf(page).last().boundingBox()).toEqual(place);
});

test('a row is edited in the composer, and the bulb asks for others and puts them away', async ({
  page,
  backend,
  user,
}) => {
  playChat(backend.deps, user, 'captain-rook', 3);
  await openWithChoices(page, backend, 'captain-rook', ['The anchor.', 'The cook.']);
  await expect(groupOf(page)).toContainText('OPTION TO CHOOSE');
  await page.getByRole('button', { name: 'Edit suggestion: The cook.' }).click();
  await expect(fieldOf(page)).toHaveValue('The cook.');
  // Editing only puts the text into the field: the group hides and no bubble comes, unlike the
  // direct pick at the end.
  await expect(groupOf(page)).toBeHidden();
  await expect(newBubbleOf(page)).toHaveCount(0);

  await fieldOf(page).clear();
  const bulb = page.getByTestId('chat_smart_reply_bulb');
  await bulb.click();
  await expect(choicesOf(page).last()).toBeInViewport();
  await bulb.click();
  await expect(groupOf(page)).toBeHidden();
  await bulb.click();
  await choicesOf(page).first().click();
  // This text is in neither of the two pushed suggestions, so the bulb has brought another set.
  await expect(newBubbleOf(page)).toContainText('The piano.');
});

test('who is in the middle of a word goes on typing when choices come', async ({
  page,
  backend,
  user,
}) => {
  const slug = 'noor-map-of-dunes';
  playChat(backend.deps, user, slug, 2);
  await openWithChoices(page, backend, slug, ['North']);
  await typeInto(fieldOf(page), 'Where is ');
  push(backend, slug, ['South', 'West']);
  await expect(choicesOf(page)).toHaveCount(2);
  // The keyboard types into whatever has the focus, so the rest of the sentence arrives only if
  // the new set took neither the focus nor the text.
  await page.keyboard.type('the well?');
  await expect(fieldOf(page)).toHaveValue('Where is the well?');
});

test('a very long suggestion wraps, and a blank one clears the set and sends nothing', async ({
  page,
  backend,
  user,
}) => {
  const slug = 'noor-map-of-dunes';
  playChat(backend.deps, user, slug, 2);
  // A word of 150 letters has no space to break at, so it must be broken inside. The blank body
  // comes last, which makes it the choice that last() presses below.
  await openWithChoices(page, backend, slug, ['w'.repeat(150), '']);
  const word = await page.getByText('wwww').boundingBox();
  expect(word?.width).toBeLessThan(320);
  expect(word?.height).toBeGreaterThan(60);

  await choicesOf(page).last().click();
  await expect(groupOf(page)).toBeHidden();
  await expect(newBubbleOf(page)).toHaveCount(0);

  // The new set has the ids of the last one.
  push(backend, slug, ['North', 'South', 'West']);
  // The blank choice stood at index 1 too, so a pick remembered by its id alone would swallow this
  // one.
  await choicesOf(page).nth(1).click();
  await expect(newBubbleOf(page)).toContainText('South');
});
