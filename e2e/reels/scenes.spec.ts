import { expect, signedInTest as test } from '../fixtures';
import { openInRunningApp } from '../openInRunningApp';
import { failAnswers } from '../restFaults';
import { expectMainTabs } from '../signIn';

// Each journey starts the app, and a video or a chat after it.
test.slow();

test('a scene starts its chat, which takes the place of the list', async ({ page }) => {
  await page.goto('/k/scenes/captain-rook');
  await page.getByText('No scenes available.').waitFor();
  await page.getByText('... more').click();
  await expect(page.getByText('show less')).toBeVisible();

  await openInRunningApp(page, '/k/scenes/noor-map-of-dunes');
  await expect(page.getByTestId('scene_7')).toContainText(/1[12] min ago/);
  await expect(page.getByText('... more')).toBeVisible();

  await page.getByTestId('scene_6').getByRole('button', { name: 'Play' }).click();
  await expect(page).toHaveURL('/chat/noor-map-of-dunes');
  await expect(page.getByText('Night fell, and it is still there.')).toBeVisible();
  await expect(page.getByTestId('scene_6')).toHaveCount(0);
});

test('the tutorial ends in the chat', async ({ page }) => {
  await page.goto('/k/tutorial/captain-rook');
  const video = page.locator('video');
  await page.waitForFunction(() => document.querySelector('video')?.currentTime);
  await video.evaluate((v: HTMLVideoElement) => {
    v.currentTime = v.duration - 0.2;
  });
  await expect(page).toHaveURL('/chat/captain-rook');
});

test('closing the tutorial leads home, and one that fails can be skipped', async ({ page }) => {
  await page.goto('/k/tutorial/captain-rook');
  await page.getByRole('button', { name: 'Close video' }).click();
  await expectMainTabs(page);

  await failAnswers(page, '/media/tutorial.mp4', 'network');
  await page.goto('/k/tutorial/captain-rook');
  await expect(page.getByText('Unable to load the tutorial video.')).toBeVisible();
  await page.getByRole('button', { name: 'Skip' }).click();
  await expect(page).toHaveURL('/chat/captain-rook');
});
