/*
 * Checks the overlay that lights up the words of a narration while it plays, entered from the home
 * page or from the tile in the chat. The colour of single words tells how far the playing has
 * come, so the tests wait for a certain word to light up before they skip, go back or look at the
 * focus. Further tests take away the sound, the words or the permission to play, and see what
 * remains usable.
 */
import type { Page } from '@playwright/test';
import { expect, signedInTest as test } from '../fixtures';
import { gridOf, openHome, tabOf } from '../home/homePage';
import { failAnswers, malformAnswers } from '../restFaults';
import { expectMainTabs } from '../signIn';
import { fieldOf, openChat } from './chatPage';

/**
 * Both colours are written as rgb because toHaveCSS compares computed styles, which browsers
 * report in that form.
 */
const LIT = 'rgb(241, 241, 241)';
const UNLIT = 'rgb(83, 84, 84)';
const WORD_LIST = /narration\.json/;

const overlayOf = (page: Page) => page.getByTestId('karaoke_overlay');
/**
 * The pattern drops pieces that are only white space, so that nth(5) is the sixth piece with
 * visible text.
 */
const wordsOf = (page: Page) =>
  page.getByTestId('karaoke_text').locator('[aria-hidden=true]').getByText(/\S/);

const STORIES = [
  { id: 1, slug: 'the-last-lighthouse', name: 'Long', show_audio_flow: true },
  { id: 2, slug: 'ember-and-the-dragon', name: 'Short', show_audio_flow: true },
];
// The home page gets a single tab with these two tiles, so that an exact name finds one story.
test.use({ overrides: { home: [tabOf('first', gridOf('stories', STORIES))] } });

async function openFromHome(page: Page, name: string): Promise<void> {
  await openHome(page);
  await page.getByText(name, { exact: true }).click();
}

test('a narration without skip plays to its end, and leaves into the chat', async ({ page }) => {
  await openFromHome(page, 'Short');
  await page.getByRole('button', { name: 'Mute' }).click();
  await expect(page.getByRole('button', { name: 'Skip' })).toHaveCount(0);
  await expect(wordsOf(page).nth(5)).toHaveCSS('color', LIT);
  // The narration runs in real time up to its end, hence the long wait.
  await expect(overlayOf(page)).toBeHidden({ timeout: 30_000 });
  await expect(page.getByTestId('chat_header_bot_name')).toBeVisible();
});

test.describe('on a computer', () => {
  test.use({ hasTouch: false, isMobile: false });

  test('a narration has the keys until it ends, and then the message field', async ({ page }) => {
    await openFromHome(page, 'Short');
    // The field is in the page before the focus is looked at. The check below thus shows that it
    // did not take the focus from the overlay when it was added.
    await expect(fieldOf(page)).toBeAttached();
    await expect(wordsOf(page).nth(5)).toHaveCSS('color', LIT);
    await expect(overlayOf(page)).toBeFocused();
    await expect(overlayOf(page)).toBeHidden({ timeout: 30_000 });
    await expect(fieldOf(page)).toBeFocused();
  });
});

test('a narration that the browser refuses starts muted; back closes the menu first', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype;
    // Acts like a browser that forbids sound without a gesture: an audible start is rejected with
    // NotAllowedError, while a muted one reaches the real method. That method needs the element as
    // its receiver, hence the call.
    HTMLMediaElement.prototype.play = function () {
      return this.muted ? play.call(this) : Promise.reject(new DOMException('', 'NotAllowedError'));
    };
  });
  await openFromHome(page, 'Long');
  await expect(page.getByRole('button', { name: 'Unmute' })).toBeVisible();
  await expect(wordsOf(page).nth(4)).toHaveCSS('color', LIT);
  // A last word that is still unlit shows that the words follow the playing and are not all lit
  // from the start.
  await expect(wordsOf(page).last()).toHaveCSS('color', UNLIT);

  await overlayOf(page).getByRole('button', { name: 'More options' }).click();
  await expect(page.getByTestId('chat_menu')).toBeVisible();
  // Back may take away the menu but not the overlay: the next click looks for its button inside
  // the overlay and would fail if that had gone too.
  await page.goBack();
  await expect(page.getByTestId('chat_menu')).toBeHidden();
  await overlayOf(page).getByRole('button', { name: 'Go back' }).click();
  await expectMainTabs(page);
});

test('whoever skips a narration by key goes on from there', async ({ page }) => {
  await openFromHome(page, 'Long');
  await expect(wordsOf(page).nth(3)).toHaveCSS('color', LIT);
  await page.getByRole('button', { name: 'Skip' }).press('Enter');
  await expect(overlayOf(page)).toBeHidden();
  // When a focused button is removed, the focus falls back to the body, which :focus does not
  // match. So this demands that the focus was moved to something in view.
  await expect(page.locator(':focus')).toBeVisible();
});

/**
 * Each entry breaks one thing that the overlay needs: the sound file, the content of the word
 * list, or the address of that list in an otherwise real answer. It has to be applied before the
 * page asks for it.
 */
const FAULTS: Record<string, (page: Page) => Promise<unknown>> = {
  'lost audio': (page) => failAnswers(page, /narration\.mp3/, { status: 404 }),
  'no words': (page) => malformAnswers(page, WORD_LIST, () => []),
  'no address of words': (page) =>
    malformAnswers(page, /\/conversation\//, (real) => ({ ...real, audio_srt_url: '' })),
};

for (const [fault, make] of Object.entries(FAULTS)) {
  test(`a narration with ${fault} does not bar the chat`, async ({ page }) => {
    await make(page);
    await openFromHome(page, 'Long');
    await expect(page.getByTestId('message_list')).toBeAttached();
    await expect(overlayOf(page)).toBeHidden();
  });
}

test('the tile plays the narration, and both skip and back return to the chat', async ({
  page,
}) => {
  await openChat(page, 'the-last-lighthouse');
  // Both ways out run in the same page, so the second round also shows that the tile still works
  // after a skip.
  for (const leave of [
    () => page.getByRole('button', { name: 'Skip' }).click(),
    () => page.goBack(),
  ]) {
    await page.getByTestId('karaoke-entry').click();
    await expect(wordsOf(page).nth(3)).toHaveCSS('color', LIT);
    await leave();
    await expect(overlayOf(page)).toBeHidden();
  }
  await expect(page.getByTestId('karaoke-entry')).toBeVisible();
});
