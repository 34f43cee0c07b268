/*
 * Checks that a failed token request answers null, and that a missing configuration, unlike other
 * failures, is not reported.
 */
import { PushNotConfiguredError } from '@/platform/notifications/PushNotConfiguredError';
import { pushMessaging } from '@/platform/notifications/pushMessaging';
import { logError } from '@/services/crashReporting';
import { getFCMToken } from './pushToken';

jest.mock('@/services/crashReporting');

test.each([
  [new PushNotConfiguredError('no configuration'), 0],
  [new Error('refused'), 1],
])('a token that is missing for "%s" files %i crash reports', async (failure, reports) => {
  jest.mocked(logError).mockClear();
  // Neither failure counts as transient, so no retry makes the test wait.
  jest.spyOn(pushMessaging, 'getToken').mockRejectedValue(failure);
  expect(await getFCMToken()).toBeNull();
  expect(logError).toHaveBeenCalledTimes(reports);
});
