import { expect, test } from './fixtures';
import { signIn } from './signIn';

test.use({ overrides: { homePrompts: true } });

test('a new user gets the tutorial video over the first chat, and gets it once', async ({
  page,
}) => {
  await page.goto('/k/chat/captain-rook');
  await signIn(page);
  await page.getByRole('button', { name: 'Skip' }).click();

  const video = page.locator('video');
  const position = () => video.evaluate((element: HTMLVideoElement) => element.currentTime);
  await expect.poll(position).toBeGreaterThan(0.2);
  const smallWindow = await video.boundingBox();
  expect(smallWindow?.x).toBeGreaterThan(200);

  await video.click({ force: true });
  await page.getByRole('button', { name: 'Full screen' }).click();
  const screenSize = page.viewportSize();
  await expect.poll(async () => (await video.boundingBox())?.height).toBe(screenSize?.height);
  await page.goBack();
  await expect.poll(async () => (await video.boundingBox())?.height).toBe(smallWindow?.height);
  await expect(page).toHaveURL('/chat/captain-rook');
  expect(await position()).toBeGreaterThan(0.2);

  await video.hover({ force: true });
  await page.mouse.down();
  await page.mouse.move(60, 400, { steps: 8 });
  await page.mouse.up();
  await expect.poll(async () => (await video.boundingBox())?.x).toBeLessThan(30);

  await video.click({ force: true });
  await page.getByRole('button', { name: 'Close video' }).click();
  await expect(video).not.toBeInViewport();
  await page.reload();
  await expect(page.getByTestId('message_list')).toBeVisible();
  await expect(video).toHaveCount(0);
});
