/*
 * Checks how stored user data opens as form fields, and that a save does nothing more once the
 * session has ended. The API and the configuration writer are mocked; the query client is the
 * app's shared one, so it is emptied after each test.
 */
import { apiService } from '@/services/api/apiService';
import { queryClient } from '@/services/queryClient';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import { setUserConfig } from '@/services/userConfig/userConfigCache';
import { differsFrom, fieldsOf } from './profileFields';
import { saveProfile } from './saveProfile';

jest.mock('@/services/api/apiService', () => ({ apiService: { completeOnboarding: jest.fn() } }));
jest.mock('@/services/userConfig/userConfigCache', () => ({ setUserConfig: jest.fn() }));

afterEach(() => queryClient.clear());

test.each([
  ['M', 'Male'],
  [' female ', 'Female'],
  ['o', 'Other'],
  ['unknown', null],
])('the stored gender %j opens as %j, which is no change', (gender, shown) => {
  // An age of 0 counts as not given and opens as null. The comparison passes the stored user
  // through fieldsOf too, so tidying up "M" is not an edit.
  const user = { gender, age: 0, photo: 'photo.jpg' };
  expect(fieldsOf(user)).toMatchObject({ gender: shown, age: null, avatar: 'photo.jpg' });
  expect(differsFrom(user, fieldsOf(user), null)).toBe(false);
});

test('whoever has skipped the question for a name finds the field empty', () => {
  expect(fieldsOf({ name: '.' }).name).toBe('');
});

test('a save that ends after a sign-out brings nothing of the old user back', async () => {
  // The session ends while the request is under way, so the first check after it throws and
  // saveProfile answers null.
  jest.mocked(apiService.completeOnboarding).mockImplementation(async () => {
    invalidateAuthSessionEpoch();
    return {};
  });
  const user = { name: 'Ann' };
  expect(await saveProfile({ user }, fieldsOf(user))).toBeNull();
  expect(getCachedUserConfig()).toBeNull();
  expect(setUserConfig).not.toHaveBeenCalled();
});
