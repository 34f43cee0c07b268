/*
 * Checks how the chat behaves when a soft keyboard takes part of the window. The browser has no
 * such keyboard here, so a script in the page watches the focus and asks the test process to
 * shrink or restore the viewport. Tests therefore open and close it just by focusing and blurring
 * the field, and wait for the window's height before they go on, as the resize happens
 * asynchronously.
 */
import type { Page } from '@playwright/test';
import { playChat } from '../../backend/chat/seeding';
import { expect, signedInTest as test } from '../fixtures';
import { typeInto } from '../typeInto';
import { fieldOf, isTurnInView, openChat, watchFrames } from './chatPage';

declare global {
  interface Window {
    showKeyboard(isShown: boolean): void;
  }
}

const WINDOW = { width: 390, height: 844 };
const WITH_KEYBOARD = { width: 390, height: 500 };

const listOf = (page: Page) => page.getByTestId('message_list');
const choicesOf = (page: Page) => page.getByRole('button', { name: /^(Story|Send) suggestion/ });
const offsetOf = (page: Page) => listOf(page).evaluate((list) => Math.round(0 - list.scrollTop));
const windowHeight = (page: Page) => page.evaluate(() => innerHeight);

/** As on a phone, the keyboard takes its part of the window for as long as a field has the focus. */
test.beforeEach(async ({ page }) => {
  // A page cannot resize its own viewport, so this function carries the call out to Playwright. It
  // must exist before the script below first calls it.
  await page.exposeFunction('showKeyboard', (isShown: boolean) =>
    page.setViewportSize(isShown ? WITH_KEYBOARD : WINDOW),
  );
  await page.addInitScript(() => {
    let isShown = false;
    const follow = () => {
      const isWriting = document.activeElement?.matches('input, textarea') ?? false;
      // Focus events that leave the answer unchanged cause no resize.
      if (isWriting === isShown) return;
      isShown = isWriting;
      window.showKeyboard(isShown);
    };
    // When the focus moves between two fields, focusout comes first, with no field active for a
    // moment. Looking only after both events keeps the keyboard from closing and reopening.
    for (const name of ['focusin', 'focusout']) addEventListener(name, () => setTimeout(follow));
  });
});

test('an answer shows its end and its choices as the keyboard closes', async ({
  page,
  backend,
  user,
}) => {
  const slug = 'captain-rook';
  playChat(backend.deps, user, slug, 4);
  await openChat(page, slug);
  await expect(choicesOf(page).first()).toBeInViewport();
  // Whoever is in the middle of a line keeps the keyboard as choices come.
  await typeInto(fieldOf(page), 'Aye');
  await expect.poll(() => windowHeight(page)).toBe(WITH_KEYBOARD.height);

  const answer = { message_id: 'answer', sender_type: 'bot', content: 'More! '.repeat(100) };
  const suggestions = ['North', 'South'].map((body) => ({ title: '', body }));
  const tell = (event: string, data: object) =>
    backend.deps.realtime.emitToAll(event, { success: true, data: { slug, ...data } });
  tell('chat:response', { messages: [answer], n_messages: 1 });
  await expect(page.getByText('More!')).toBeAttached();
  tell('chat:replyGenerationResponse', { suggestions });
  await expect(choicesOf(page)).toHaveCount(2);
  await isTurnInView(page);
  // With the small window the last choice is not fully shown. This makes the check after the blur
  // meaningful, since closing the keyboard is what brings it into view.
  await expect(choicesOf(page).last()).not.toBeInViewport({ ratio: 0.9 });

  await fieldOf(page).blur();
  await expect.poll(() => windowHeight(page)).toBe(WINDOW.height);
  await expect(choicesOf(page).last()).toBeInViewport({ ratio: 0.9 });
  await expect(page.getByText('More!')).toBeInViewport({ ratio: 0.9 });
});

test('neither the keyboard nor a growing field moves who reads far up', async ({
  page,
  backend,
  user,
}) => {
  playChat(backend.deps, user, 'captain-rook', 8);
  await openChat(page, 'captain-rook');
  await listOf(page).hover();
  await page.mouse.wheel(0, -900);
  await expect.poll(() => offsetOf(page)).toBe(900);
  const read = page.getByTestId(/^message_bubble/).and(page.locator(':visible'));
  // Starts before the field is touched, so opening the keyboard, the growing field and closing are
  // all in one recording.
  const frames = await watchFrames(listOf(page), read.nth(3));

  await fieldOf(page).click();
  await expect.poll(() => windowHeight(page)).toBe(WITH_KEYBOARD.height);
  // Inserts the text in one go without key events, so the line breaks cannot act as presses of
  // Enter.
  await page.keyboard.insertText('One\nTwo\nThree');
  await expect
    .poll(() => fieldOf(page).evaluate((field) => field.clientHeight))
    .toBeGreaterThan(50);
  await fieldOf(page).blur();
  await expect.poll(() => windowHeight(page)).toBe(WINDOW.height);
  await isTurnInView(page);
  const tops = (await frames()).map(({ top }) => top);
  expect(Math.max(...tops) - Math.min(...tops)).toBeLessThan(1.1);
});

test('the pen beside a choice leads into the field', async ({ page, backend, user }) => {
  playChat(backend.deps, user, 'captain-rook', 3);
  await openChat(page, 'captain-rook');
  await page
    .getByRole('button', { name: /^Edit suggestion/ })
    .first()
    .tap();
  await expect(fieldOf(page)).toBeFocused();
  await page.keyboard.type(' Aye!');
  // A character other than a space must stand before the typed words, so the suggestion was put
  // into the field and the caret stood at its end.
  await expect(fieldOf(page)).toHaveValue(/\S Aye!$/);
});
