/*
 * Checks that only the store's own package name counts as a store install, and that a failing
 * lookup gives false instead of rejecting.
 */
import { getInstallerPackageName } from 'react-native-device-info';
import { InAppReview } from './storeReview';

test.each([
  ['the store', async () => 'com.android.vending', true],
  ['another installer', async () => 'com.android.packageinstaller', false],
  ['an installer that cannot be read', () => Promise.reject(new Error('No package')), false],
])('an install by %s', async (_, installer, isFromStore) => {
  jest.mocked(getInstallerPackageName).mockImplementation(installer);
  expect(await InAppReview.isInstalledFromPlayStore()).toBe(isFromStore);
});
