/*
 * Changes the profile photo through the file picker and the crop view, and then checks the picture
 * that the profile card really shows. The test photos have two halves, so the corners that lookAt
 * reports tell how the result is turned and which part was cut out. The last journey goes through
 * the ways to fail and ends at the backend, where no avatar may have been stored.
 */
import type { Page } from '@playwright/test';
import { expect, signedInTest as test } from '../fixtures';
import { failAnswers } from '../restFaults';
import { button, startAt } from './creatorPage';
import { halvedPhoto, lookAt, pickFile } from './photos';

const badgeOf = (page: Page) => button(page, 'Change profile photo');

async function shownAvatar(page: Page) {
  const picture = page.getByTestId('creator_card').locator('img');
  // The uploaded file's address has to be in place before it is read, or the picture shown earlier
  // would be measured.
  await expect(picture).toHaveAttribute('src', /\/media\/files\//);
  return lookAt(page, (await picture.getAttribute('src')) ?? '');
}

test('a photo with a rotation tag becomes an upright avatar, also under the real uuid', async ({
  page,
  user,
}) => {
  await startAt(page, `/k/user/${user.uid}`);
  await expect(page.getByRole('heading', { name: 'My Profile' })).toBeVisible();
  const photo = await halvedPhoto(page, { width: 1600, height: 1200 }, { isTurned: true });
  await pickFile(badgeOf(page), photo);
  await expect(page.getByTestId('crop_view')).toBeVisible();
  await button(page, 'Save').click();

  // The 1600 by 1200 photo comes out as a square of 800, and two unlike pairs of corners show that
  // both halves are in it, the right way up.
  expect(await shownAvatar(page)).toEqual({ width: 800, height: 800, corners: 'rrbb' });
});

test('the crop is what the wheel and a drag have put into the window', async ({ page }) => {
  await startAt(page, '/k/user/me');
  await pickFile(badgeOf(page), await halvedPhoto(page, { width: 900, height: 600 }));
  const stage = page.getByTestId('crop_view');
  const picture = page.getByRole('img', { name: 'Photo to crop' });
  const widthOnScreen = async () => (await picture.boundingBox())?.width ?? 0;
  await stage.hover({ position: { x: 20, y: 300 } });
  await expect(picture).toBeVisible();
  const width = await widthOnScreen();
  await page.mouse.wheel(0, -800);
  await expect.poll(widthOnScreen).toBeGreaterThan(1.5 * width);

  // Each drag pulls the enlarged picture to the left, from 380 towards 5. After three of them the
  // window lies over one half only, so all four corners are alike.
  for (let drags = 0; drags < 3; drags++) {
    await stage.hover({ position: { x: 380, y: 300 } });
    await page.mouse.down();
    await page.mouse.move(5, 400, { steps: 8 });
    await page.mouse.up();
  }
  await button(page, 'Save').click();

  expect(await shownAvatar(page)).toMatchObject({ corners: 'bbbb' });
});

test('a bad file, a crop that is left and a refused upload change nothing', async ({
  page,
  backend,
  user,
}) => {
  await startAt(page, '/k/user/me');
  const buffer = Buffer.from('Dear diary');
  await pickFile(badgeOf(page), { name: 'notes.txt', mimeType: 'text/plain', buffer });
  await expect(page.getByText('Could not add that image')).toBeVisible();

  const photo = await halvedPhoto(page, { width: 200, height: 200 });
  await pickFile(badgeOf(page), photo);
  await expect(page.getByTestId('crop_view')).toBeVisible();
  // The crop view has its own step in the history, so going back closes it and stays on the
  // profile.
  await page.goBack();
  await expect(page.getByTestId('crop_view')).toHaveCount(0);

  await failAnswers(page, '/v1/uploads/', { status: 403 });
  await pickFile(badgeOf(page), photo);
  await expect(page.getByTestId('crop_view')).toBeVisible();
  await button(page, 'Save').click();
  await expect(page.getByText('Could not update your photo. Please try again.')).toBeVisible();
  // The badge must be usable again after the refusal, or the user could not try another photo.
  await expect(badgeOf(page)).toBeEnabled();
  expect(backend.deps.users.byId(user.userId)?.avatar).toBeNull();
});
