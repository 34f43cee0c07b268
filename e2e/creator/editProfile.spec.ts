/*
 * Edits the user's own profile and compares the form, the profile card and the stored user. The
 * journeys cover a full save, the choice between presets and an uploaded picture, a refused save
 * and one that is answered late. Faults are set on the profile update only after the form has its
 * first values, so the loading itself stays undisturbed.
 */
import { expect, signedInTest as test } from '../fixtures';
import { failAnswers, holdAnswers } from '../restFaults';
import { typeInto } from '../typeInto';
import { button, startAt } from './creatorPage';
import { halvedPhoto, pickFile } from './photos';

const PROFILE_UPDATE = '/v1.1/users/onboarding/';
const FIRST_PRESET = '/media/avatars/avatar-1.webp';

test('name, gender, preset and bio are saved and show on the profile', async ({
  page,
  backend,
  user,
}) => {
  await startAt(page, '/k/user/me');
  await button(page, 'Edit Profile').click();
  await expect(page.getByRole('textbox', { name: 'Name' })).toHaveValue('Ishaan Mehta');
  // Nothing has been changed yet, so there is nothing to save.
  await expect(button(page, 'Save Changes')).toBeDisabled();
  await typeInto(page.getByRole('textbox', { name: 'Name' }), 'Ishaan M.');
  await page.getByRole('radio', { name: 'Other' }).click();
  await page.getByRole('radio', { name: 'Avatar 1 of' }).click();

  await button(page, 'Bio: Share something about yourself').click();
  // Two spaces and an empty line go in; one space and one line break are stored. The button below
  // shows the same bio on a single line.
  await typeInto(page.getByRole('textbox', { name: 'Bio' }), 'Night  owl.\n\nTea first.');
  await expect(page.getByText('Extra spaces and line breaks are trimmed')).toBeVisible();
  await button(page, 'Save').click();
  await expect(button(page, 'Bio: Night owl. Tea first.')).toBeVisible();

  await button(page, 'Save Changes').click();
  await expect(page.getByText('Profile updated successfully')).toBeVisible();
  await expect(page.getByTestId('creator_card')).toContainText('Ishaan M.');
  // The age was not edited, and the save must leave it as it was.
  expect(backend.deps.users.byId(user.userId)).toMatchObject({
    name: 'Ishaan M.',
    gender: 'Other',
    age: 25,
    avatar: FIRST_PRESET,
    bio: 'Night owl.\nTea first.',
  });
});

test('the old preset shows once, and can be taken back after an upload', async ({
  page,
  backend,
  user,
}) => {
  const { users } = backend.deps;
  users.update(user.userId, { avatar: FIRST_PRESET });
  const letPresetsIn = await holdAnswers(page, '/v1/users/me/detail/');
  await startAt(page, '/k/profile/edit');
  const avatars = page.getByRole('radio', { name: /^Avatar/ });
  // Until the presets arrive, the user's present avatar is the only choice. It is one of the
  // presets, so the full list has 8 entries and not 9.
  await expect(avatars).toHaveCount(1);
  letPresetsIn();
  await expect(avatars).toHaveCount(8);

  const photo = await halvedPhoto(page, { width: 200, height: 200 });
  await pickFile(button(page, 'Upload custom avatar'), photo);
  await expect(page.getByTestId('crop_view')).toBeVisible();
  await button(page, 'Save').click();
  await expect(avatars).toHaveCount(9);
  // The upload has made the list 9 long and stands first, so index 1 is the first preset, as the
  // stored avatar confirms.
  await avatars.nth(1).click();
  await button(page, 'Save Changes').click();

  await expect(page.getByText('Profile updated successfully')).toBeVisible();
  expect(users.byId(user.userId)?.avatar).toBe(FIRST_PRESET);
});

test('a refused edit stays on the screen, and is not there at an offline start', async ({
  page,
}) => {
  await startAt(page, '/k/profile/edit');
  const name = page.getByRole('textbox', { name: 'Name' });
  await expect(name).toHaveValue('Ishaan Mehta');
  await failAnswers(page, PROFILE_UPDATE);
  await typeInto(name, 'Somebody Else');
  await button(page, 'Save Changes').click();
  await expect(page.getByText('Failed to update profile.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(button(page, 'Save Changes')).toBeEnabled();

  // The next start cannot reach the server for its configuration, so the name comes from what the
  // app has kept, and the refused one must not be in it.
  await failAnswers(page, '/v1/config/app/', 'network');
  await startAt(page, page.url());
  await expect(name).toHaveValue('Ishaan Mehta');
});

test('a save that ends after the user has left closes no other screen', async ({ page }) => {
  await startAt(page, '/k/user/me');
  await button(page, 'Edit Profile').click();
  const name = page.getByRole('textbox', { name: 'Name' });
  await expect(name).toHaveValue('Ishaan Mehta');
  const answer = await holdAnswers(page, PROFILE_UPDATE);
  await typeInto(name, 'Late');
  await button(page, 'Save Changes').click();
  // The user leaves while the save is still unanswered, so a screen closed on success would now be
  // the profile.
  await page.goBack();
  await expect(name).toHaveCount(0);

  answer();
  // The new name on the card shows that the late answer has been handled; only then does the
  // heading prove that the profile stayed open.
  await expect(page.getByTestId('creator_card')).toContainText('Late');
  await expect(page.getByRole('heading', { name: 'My Profile' })).toBeVisible();
});
