/*
 * Plays a seeded video message in the full-screen view, once through to its end and once with its
 * file held back and then refused. The second journey relies on the order of the faults: the
 * answer is held to show the progress bar, and the failure is set up before the hold is released.
 */
import { playChat } from '../../backend/chat/seeding';
import { expect, signedInTest as test } from '../fixtures';
import { failAnswers, holdAnswers } from '../restFaults';
import { openChat } from './chatPage';

const PIP = 'pip-garden-robot';
const FILM = /\.(mp4|webm)$/;

test.beforeEach(({ backend, user }) => {
  playChat(backend.deps, user, PIP, ['video']);
});

test('a video is sought by a drag, and closes at its end', async ({ page }) => {
  await openChat(page, PIP);
  await page.getByRole('button', { name: 'Play video' }).last().click();
  const modal = page.getByTestId('full_screen_video');
  // The controls hide by themselves, on a busy machine before they are reached.
  await expect(async () => {
    await modal.getByRole('button', { name: 'Show controls' }).press('Enter');
    const bar = await modal.getByTestId('video_seek_bar').boundingBox({ timeout: 2000 });
    if (!bar) throw new Error('The bar has no place');
    await page.mouse.move(bar.x + 5, bar.y + bar.height / 2);
    await page.mouse.down();
    // The pointer leaves the bar and ends 100 pixels above it, so the drag must be followed
    // outside. At 85 percent of the width the time has to read between 0:20 and 0:29.
    await page.mouse.move(bar.x + bar.width * 0.85, bar.y - 100);
    await page.mouse.up();
    await expect(modal.getByTestId('video_elapsed')).toHaveText(/0:2\d/, { timeout: 2000 });
  }).toPass({ timeout: 15_000 });
  // Nothing presses a close button here, so the view has to go by itself when the film is over.
  await expect(modal).toBeHidden();
  await expect(page.getByTestId('message_list')).toBeVisible();
});

test('a video that does not load can be left', async ({ page }) => {
  const release = await holdAnswers(page, FILM);
  await openChat(page, PIP);
  const modal = page.getByTestId('full_screen_video');
  await page.getByRole('button', { name: 'Play video' }).last().click();
  await expect(modal.getByRole('progressbar')).toBeVisible();
  await modal.getByRole('button', { name: 'Close video' }).click();
  await expect(modal).toBeHidden();

  await failAnswers(page, FILM, { status: 404 });
  release();
  await page.getByRole('button', { name: 'Play video' }).last().click();
  await expect(modal.getByTestId('video_elapsed')).toHaveText('--:--');
  await expect(modal.getByRole('progressbar')).toBeHidden();
  await modal.getByRole('button', { name: 'Start talking' }).click();
  await expect(modal).toBeHidden();
});
