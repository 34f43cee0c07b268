import type { Page } from '@playwright/test';
import { drag } from '../../bench/measure/finger';
import { expect, signedInTest as test } from '../fixtures';
import { failAnswers, holdAnswers, malformAnswers } from '../restFaults';
import { playingReels, reelAt } from './reelsPage';

const FEED = '/v1/bots/video-feed/';

// Several decoders start at once, which takes long on a busy machine.
test.slow();

const expectPlaying = (page: Page, index: number) =>
  expect.poll(() => playingReels(page), { timeout: 60_000 }).toEqual([`reel_${index}`]);

test('finger, wheel, mouse and keys turn one page each, and a tap holds it', async ({ page }) => {
  await page.goto('/k/reels');
  await expectPlaying(page, 0);

  await drag(page.getByTestId('reels'), { from: { x: 0.5, y: 0.7 }, yDistance: -550 });
  await expectPlaying(page, 1);

  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 100);
  await expectPlaying(page, 2);

  await page.mouse.down();
  await page.mouse.move(200, 100, { steps: 5 });
  await page.mouse.up();
  await expectPlaying(page, 3);
  await expect(reelAt(page, 3)).toBeInViewport({ ratio: 0.99 });
  await expect(reelAt(page, 1).locator('video')).toHaveCount(0);

  await reelAt(page, 3).getByRole('button', { name: 'Pause' }).click();
  await expect(page.getByTestId('reel_paused')).toBeVisible();
  expect(await playingReels(page)).toEqual([]);
  await page.getByTestId('reel_seek_bar').click();
  const video = reelAt(page, 3).locator('video');
  await expect.poll(() => video.evaluate((v: HTMLVideoElement) => v.currentTime)).toBeCloseTo(2, 0);

  await page.mouse.wheel(0, 100);
  await expectPlaying(page, 4);
  await expect(reelAt(page, 5)).toBeAttached();
  await page.mouse.wheel(0, -100);
  await expectPlaying(page, 3);

  const chatNow = (index: number) => reelAt(page, index).getByRole('button', { name: 'Chat now' });
  await chatNow(3).press('ArrowUp');
  await expect(chatNow(2)).toBeFocused();
});

test('a reel leads to its chat and its profile, and has no player behind them', async ({
  page,
}) => {
  await page.goto('/k/reels');
  const reel = reelAt(page, 0);
  const chatNow = reel.getByRole('button', { name: 'Chat now' });

  await reel.getByText('... more').click();
  await expect(reel.getByRole('link', { name: 'example.com/riya' })).toBeVisible();
  await chatNow.click();
  await expect(reel.getByText('... more')).toBeVisible();
  await expect(page).toHaveURL('/reels');

  await chatNow.click();
  await expect(page).toHaveURL('/chat/riya-unplugged');
  await expect(page.getByTestId('reels').locator('video')).toHaveCount(0);
  await page.goBack();
  await expectPlaying(page, 0);

  await reel.getByRole('button', { name: 'Profile of Riya Unplugged' }).click();
  await expect(page).toHaveURL('/bot/riya-unplugged');
  await expect(page.getByTestId('reels').locator('video')).toHaveCount(0);
});

test('a spinner turns while the first reels are on their way', async ({ page }) => {
  const release = await holdAnswers(page, FEED);
  const asked = page.waitForRequest((request) => request.url().includes(FEED));
  await page.goto('/k/reels');
  await asked;
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  release();
  await expect(reelAt(page, 0)).toBeVisible();
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(0);
});

test('an empty feed is asked for again, and plays on whatever its entries lack', async ({
  page,
}) => {
  const mend = await failAnswers(page, FEED);
  const refused = page.waitForResponse((response) => response.url().includes(FEED));
  await page.goto('/k/reels');
  await refused;
  await page.getByRole('tab', { name: 'Chats' }).click();
  await mend();
  await malformAnswers(page, FEED, ({ items }) => {
    const [{ value }] = items as [{ value: string }];
    return { items: [{ value }, { id: 1, value: '/media/gone.m3u8' }, { id: 1 }, null] };
  });
  await page.getByRole('tab', { name: 'Scenes' }).click();
  await expectPlaying(page, 0);

  await reelAt(page, 0).getByRole('button', { name: 'Chat now' }).click();
  await expectPlaying(page, 0);
  await expect(page.getByRole('button', { name: 'Share' })).toHaveCount(0);
  await expect(reelAt(page, 2)).toBeAttached();
});

test.describe('at the first visit', () => {
  test.use({ prompts: true });

  test('the swipe that the hint asks for turns the page', async ({ page }) => {
    await page.goto('/k/reels');
    await expectPlaying(page, 0);
    await expect(page.getByText('Swipe up')).toBeVisible();
    await drag(page.getByTestId('reels'), { from: { x: 0.5, y: 0.7 }, yDistance: -550 });
    await expectPlaying(page, 1);
    await expect(page.getByText('Swipe up')).toHaveCount(0);

    await page.reload();
    await expectPlaying(page, 0);
    await expect(page.getByText('Swipe up')).toHaveCount(0);
  });
});
