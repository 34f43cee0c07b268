/*
 * Drives a signed-in page at desktop size with a mouse and no touch, and checks what such a
 * visitor gets without extra clicks: focus in the message field, a list that follows wheel and
 * keys, and a surrounding picture that is fetched late. Most checks poll, since focus, scrolling
 * and requests settle after the input that causes them.
 */
import { fieldOf, openChat } from '../chat/chatPage';
import { expect, signedInTest as test } from '../fixtures';
import { offsetOf, openHome } from '../home/homePage';
import { holdAnswers } from '../restFaults';

test.use({
  viewport: { width: 1920, height: 1080 },
  deviceScaleFactor: 1,
  hasTouch: false,
  isMobile: false,
});

test('who opens a chat types at once', async ({ page }) => {
  await openChat(page, 'meera-stargazer');
  await expect(fieldOf(page)).toBeFocused();
  await page.keyboard.type('Hello');
  await expect(fieldOf(page)).toHaveValue('Hello');
});

test('who chooses by mouse how a story goes on types on at once', async ({ page }) => {
  await openChat(page, 'the-last-lighthouse');
  await page.getByRole('button', { name: 'Story suggestion A' }).click();
  await expect(fieldOf(page)).toBeFocused();
});

test('wheel and keys scroll the list in front, wherever the mouse is', async ({ page }) => {
  await openHome(page);
  const offset = () => offsetOf(page, 'trending');
  await page.keyboard.press('PageDown');
  await expect.poll(offset).toBeGreaterThan(500);
  await page.keyboard.press('Home');
  await expect.poll(offset).toBe(0);

  await page.mouse.move(100, 500);
  await page.mouse.wheel(0, 300);
  // The Home key has brought the list back to 0, so one wheel step of 300 must end at exactly 300.
  await expect.poll(offset).toBe(300);
});

test('the picture around the column waits for the app, and for room', async ({ page }) => {
  let asked = 0;
  page.on('request', (request) => {
    if (request.url().endsWith('/ground.webp')) asked += 1;
  });
  // With these answers held back the app cannot start, so the launch screen stays and the first
  // count is taken before any app code runs.
  const release = await holdAnswers(page, /\/entry-/);
  await page.goto('/', { waitUntil: 'commit' });
  await expect(page.locator('#launch-screen svg')).toBeInViewport({ ratio: 1 });
  expect(asked).toBe(0);

  // Narrowed before the release, so the app starts without room: the count stays 0 until the
  // window is widened, then becomes 1.
  await page.setViewportSize({ width: 599, height: 1080 });
  release();
  await page.getByTestId('benchmark_home_ready').waitFor();
  await page.locator('#launch-screen').waitFor({ state: 'detached' });
  expect(asked).toBe(0);
  await page.setViewportSize({ width: 1920, height: 1080 });
  await expect.poll(() => asked).toBe(1);
});
