/*
 * Tests the bar of main tabs in a signed-in app: switching, reloads, quick changes of mind, unread
 * counts, the way into the studio, a rating request and a side swipe. The hook opens the home page
 * and waits until Home is selected, so each test starts from there. Where something must arrive
 * from the server, the test sends it through the backend object and watches the page for the
 * effect.
 */
import type { Page } from '@playwright/test';
import { sendChatAnswer } from './chatAnswers';
import { expect, signedInTest as test } from './fixtures';
import { holdAnswers } from './restFaults';
import { storedOnDevice } from './storedOnDevice';

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
});

/**
 * The hook above may use this constant because hooks run only after the module has loaded. A
 * string name matches any part, so 'Chats' also finds a tab called "Chats, 3 unread".
 */
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });

test('the tabs switch, survive a reload, and can be left by going back', async ({ page }) => {
  const bar = page.getByRole('tablist').filter({ has: tab(page, 'Home') });
  await expect(bar.getByRole('tab')).toHaveCount(5);
  await tab(page, 'Search').click();
  // The bar gives way to the keyboard, which the search box calls up.
  await expect(bar).toBeHidden();
  await page.getByPlaceholder('Search for Characters').blur();
  await tab(page, 'Scenes').click();
  await expect(page).toHaveURL('/reels');
  await expect(tab(page, 'Scenes')).toHaveAttribute('aria-selected', 'true');
  // The server chose this tab, and its answer is still to come when the tabs are back.
  await holdAnswers(page, '/v1/config/app/');
  await page.reload();
  await expect(tab(page, 'Scenes')).toHaveAttribute('aria-selected', 'true');

  await tab(page, 'Chats').click();
  await expect(tab(page, 'Chats')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(tab(page, 'Chats')).toHaveAttribute('aria-selected', 'false');
});

test('who changes their mind twice ends where they have pressed last', async ({ page }) => {
  // The places are measured once beforehand, so the taps below follow each other without waiting
  // for a tab to settle.
  const places = await Promise.all(
    ['Chats', 'Home'].map((name) => tab(page, name).boundingBox({ timeout: 5000 })),
  );
  // The order is Chats, Home, Chats, Home, Chats, which makes Chats the last one pressed.
  for (const place of [...places, ...places, places[0]]) {
    if (place) await page.touchscreen.tap(place.x + 20, place.y + 20);
  }
  await expect(tab(page, 'Chats')).toHaveAttribute('aria-selected', 'true');
});

test('an answer from another chat is counted until it is read, also after a restart', async ({
  page,
  backend,
}) => {
  // Sending is part of what is repeated, so an answer that comes too early to be counted does not
  // fail the test. More than one may have gone out by the end.
  await expect(async () => {
    sendChatAnswer(backend);
    await expect(tab(page, /Chats, \d+ unread/)).toBeVisible({ timeout: 500 });
  }).toPass();
  // Many can come at once after a lost connection.
  for (let count = 0; count < 100; count += 1) sendChatAnswer(backend);
  // At least one answer was counted before these 100, so the number is 101 or somewhat more.
  await expect(tab(page, /Chats, 1\d\d unread/)).toBeVisible();

  // Counts are saved a moment after the last message.
  await expect
    .poll(async () => Object.values(await storedOnDevice(page)).join())
    .toMatch(/"kabir-after-rain":1\d\d/);
  await page.reload();
  await expect(tab(page, /Chats, 1\d\d unread/)).toBeVisible();
});

test.describe('with prompts', () => {
  test.use({ prompts: true });

  test('the studio introduces itself once, then opens a new story', async ({ page }) => {
    await tab(page, 'Studio').click();
    await page.getByRole('button', { name: 'Start Creating' }).click();
    await expect(page).toHaveURL(/studio/i);
    await page.goBack();

    // A press right after the last one counts as its repeat.
    await page.waitForTimeout(600);
    await tab(page, 'Studio').click();
    await expect(page).toHaveURL(/studio/i);
    await expect(page.getByRole('button', { name: 'Start Creating' })).toHaveCount(0);
  });
});

test('a user who knows the studio gets a new story at once', async ({ page }) => {
  await tab(page, 'Studio').click();
  await expect(page).toHaveURL(/studio/i);
});

test('a rating is asked for above the tab bar, and thanked for', async ({ page, backend }) => {
  const fourStars = page.getByRole('button', { name: 'Rate 4 stars' });
  // A word wider than its place breaks, and leaves the stars theirs.
  const payload = { title: 'Lieblingsgeschichtenerzählerinnenbewertung?' };
  await expect(async () => {
    backend.deps.realtime.emitToAll('global:event', { event: 'event:rating_nudge', payload });
    await expect(fourStars).toBeVisible({ timeout: 500 });
  }).toPass();
  // A ratio of 1 asks for the whole button, so a title that pushed it partly off the screen would
  // fail here.
  await expect(fourStars).toBeInViewport({ ratio: 1 });
  await fourStars.click();
  await expect(page.getByText('Thank you for the feedback!')).toBeVisible();
  await expect(fourStars).toHaveCount(0);
});

test('a swipe to the side stays in the app', async ({ page }) => {
  // Playwright's touchscreen can only tap, so the drag goes through the DevTools protocol, which
  // ties this test to Chromium.
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...xs: number[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: xs.map((x) => ({ x, y: 400 })) });
  // The finger goes down at 100 and moves in nine steps from 130 to 370. The end is sent without
  // places, as the protocol wants an empty list there.
  await touch('touchStart', 100);
  for (let x = 130; x <= 370; x += 30) await touch('touchMove', x);
  await touch('touchEnd');
  // The browser's own way back takes a moment.
  await page.waitForTimeout(700);
  await expect(tab(page, 'Home')).toBeVisible();
});
