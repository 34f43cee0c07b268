import { expect, test } from './fixtures';
import { signIn } from './signIn';

test.use({ overrides: { homePrompts: true } });

test('a new user gets the tutorial video at home, not over what they came for, and gets it once', async ({
  page,
}) => {
  await page.goto('/k/chat/captain-rook');
  await signIn(page);
  await page.getByRole('button', { name: 'Skip' }).click();
  await expect(page.getByTestId('message_list')).toBeVisible();

  const video = page.locator('video[src*=tutorial]');
  await expect(video).toHaveCount(0);
  await page.getByTestId('chat_header_back').click();
  await page.getByRole('button', { name: "Let's go" }).click();
  await page.getByRole('button', { name: 'Claim +15 coins' }).click();
  const position = () => video.evaluate((element: HTMLVideoElement) => element.currentTime);
  await expect.poll(position).toBeGreaterThan(0.2);
  const smallWindow = await video.boundingBox();
  expect(smallWindow?.x).toBeLessThan(30);

  await video.click({ force: true });
  await page.getByRole('button', { name: 'Full screen' }).click();
  const screenSize = page.viewportSize();
  await expect.poll(async () => (await video.boundingBox())?.height).toBe(screenSize?.height);
  await page.goBack();
  await expect.poll(async () => (await video.boundingBox())?.height).toBe(smallWindow?.height);
  await expect(page).toHaveURL('/');
  expect(await position()).toBeGreaterThan(0.2);

  await video.hover({ force: true });
  await page.mouse.down();
  await page.mouse.move(330, 400, { steps: 8 });
  await page.mouse.up();
  await expect.poll(async () => (await video.boundingBox())?.x).toBeGreaterThan(200);

  await video.click({ force: true });
  await page.getByRole('button', { name: 'Close video' }).click();
  await expect(video).not.toBeInViewport();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(video).toHaveCount(0);
});
