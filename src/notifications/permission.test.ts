/*
 * Follows the notification permission from the first question to the settings, then the
 * registering of the device's push token. The platform's permission, the push service, the server
 * call and analytics are mocks, while the permission state, the request and the token code run for
 * real. What these remember between calls decides many of the answers, so the order of steps
 * inside a test matters.
 */
import { attributionCalls } from '@/platform/analyticsVendors/attribution';
import { notificationPermission } from '@/platform/notifications/notificationPermission';
import { pushMessaging } from '@/platform/notifications/pushMessaging';
import { getItem, MMKV_KEYS, removeItem, storage } from '@/platform/storage/storage';
import { trackEvent } from '@/services/analytics/analytics';
import { apiService } from '@/services/api/apiService';
import {
  checkNotificationPermissionState,
  getPermissionAskCount,
  isNotificationPermissionBlocked,
  markModalShownToday,
  markSettingsOpened,
  markSilentAskFiredThisSession,
  resetSessionDismissal,
  resolvePermissionModalAction,
  shouldEscalateToSettings,
  shouldShowNudge,
} from '@/services/notificationPermission/permissionState';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { setIsAndroidDevice } from '@/services/session/tokens';
import { requestNotificationPermission } from './permissionRequest';
import { getFCMToken, registerFCMToken } from './pushToken';

jest.mock('@/platform/notifications/notificationPermission', () => ({
  notificationPermission: {
    isRuntimePermission: true,
    isGranted: jest.fn(),
    request: jest.fn(),
    shouldShowRationale: jest.fn(),
  },
}));
jest.mock('@/platform/notifications/pushMessaging', () => ({
  pushMessaging: { getToken: jest.fn() },
}));
jest.mock('@/services/api/apiService', () => ({ apiService: { registerFCM: jest.fn() } }));
jest.mock('@/services/analytics/analytics', () => ({ trackEvent: jest.fn() }));

const permission = jest.mocked(notificationPermission);
const getToken = jest.mocked(pushMessaging.getToken);
const register = jest.mocked(apiService.registerFCM);

/**
 * Sets what the system would answer from now on. Whatever is left out returns to the default: a
 * device that asks at run time, has not granted and gives no rationale.
 */
const onDevice = (device: { asks?: boolean; granted?: boolean; rationale?: boolean }) => {
  const { asks = true, granted = false, rationale = false } = device;
  Object.assign(permission, { isRuntimePermission: asks });
  permission.isGranted.mockResolvedValue(granted);
  permission.shouldShowRationale.mockResolvedValue(rationale);
};

beforeEach(() => {
  // This forgets the calls but keeps the mocked answers, so the defaults are set again below. The
  // answer to a permission request has no default here: a test that asks sets its own.
  jest.clearAllMocks();
  storage.clearAll();
  onDevice({});
  getToken.mockResolvedValue('token');
  register.mockResolvedValue({});
});

test('the answers of a user on Android, from the first question to the settings', async () => {
  // No grant and no rationale is also what the system says after a final refusal. Here it means
  // 'not_asked' because nothing has been asked yet; further down the same answers give
  // 'denied_permanent'.
  expect(await checkNotificationPermissionState()).toBe('not_asked');
  expect(await resolvePermissionModalAction()).toBe('skip');
  expect(await shouldEscalateToSettings()).toBe(false);

  permission.request.mockResolvedValue('denied');
  expect(await requestNotificationPermission()).toBe(false);
  // After a first refusal the system advises a rationale, which is what tells a user who can be
  // asked again from one who cannot.
  onDevice({ rationale: true });
  expect(await checkNotificationPermissionState()).toBe('denied_once');
  expect(await shouldEscalateToSettings()).toBe(false);
  expect(await resolvePermissionModalAction()).toBe('show-modal');

  permission.request.mockResolvedValue('never_ask_again');
  expect(await requestNotificationPermission()).toBe(false);
  onDevice({});
  expect(await checkNotificationPermissionState()).toBe('denied_permanent');
  expect(await shouldEscalateToSettings()).toBe(true);
  // Both refusals were counted. The grant that follows also sends the token to the server, and its
  // event carries no properties.
  expect(getPermissionAskCount()).toBe(2);

  onDevice({ granted: true });
  expect(await requestNotificationPermission()).toBe(true);
  expect(await checkNotificationPermissionState()).toBe('granted');
  expect(isNotificationPermissionBlocked()).toBe(false);
  expect(register).toHaveBeenCalledWith('token');
  expect(jest.mocked(trackEvent).mock.calls.map(([, properties]) => properties)).toEqual([
    { action: 'denied', platform: 'android' },
    { action: 'denied_permanent', platform: 'android' },
    undefined,
  ]);
});

// The same 'denied' is read differently where there is no run-time question. On an older Android
// it stays a plain refusal and no question is counted; on iOS it is final at once and counts as
// one.
test.each([
  ['an older Android', true, { asks: false }, 'denied', 0],
  ['iOS', false, { asks: false }, 'denied_permanent', 1],
])('a refusal on %s', async (_, isAndroid, device, action, askCount) => {
  setIsAndroidDevice(isAndroid);
  onDevice(device);
  permission.request.mockResolvedValue('denied');
  expect(await requestNotificationPermission()).toBe(false);
  expect(trackEvent).toHaveBeenCalledWith(
    'notification_permission_change',
    expect.objectContaining({ action }),
  );
  expect(getPermissionAskCount()).toBe(askCount);
});

// A request that fails is reported as an error and not as a refusal, and it does not use up a
// question.
test('a question that cannot be asked', async () => {
  permission.request.mockRejectedValue(new Error('no activity'));
  expect(await requestNotificationPermission()).toBe(false);
  expect(trackEvent).toHaveBeenCalledWith('notification_permission_change', {
    action: 'error',
    platform: 'android',
  });
  expect(getPermissionAskCount()).toBe(0);
});

// Opening the settings hides the card only until the session's dismissal is reset. A user who was
// never asked does not get the card at all.
test('the card in the feed stays away after the settings were opened', () => {
  expect(shouldShowNudge('denied_permanent')).toBe(true);
  expect(shouldShowNudge('not_asked')).toBe(false);
  markSettingsOpened();
  expect(shouldShowNudge('denied_permanent')).toBe(false);
  resetSessionDismissal();
  expect(shouldShowNudge('denied_permanent')).toBe(true);
});

test('the modal comes back the next day', async () => {
  // Two minutes lie between the two checks, but midnight does too: the limit goes by the local
  // calendar day, not by 24 hours.
  jest.useFakeTimers({ now: new Date(2026, 0, 5, 23, 59) });
  onDevice({ rationale: true });
  markModalShownToday();
  expect(await resolvePermissionModalAction()).toBe('skip');
  jest.setSystemTime(new Date(2026, 0, 6, 0, 1));
  expect(await resolvePermissionModalAction()).toBe('show-modal');
  jest.useRealTimers();
});

// The first check shows that this device would get the modal, so the 'skip' after it can only come
// from the mark.
test('a run that has asked by itself does not ask by a modal too', async () => {
  onDevice({ rationale: true });
  expect(await resolvePermissionModalAction()).toBe('show-modal');
  markSilentAskFiredThisSession();
  expect(await resolvePermissionModalAction()).toBe('skip');
});

describe('registering a device', () => {
  test('sends a token once, and again for the next user', async () => {
    attributionCalls.clear();
    expect(await registerFCMToken()).toBe(true);
    expect(await registerFCMToken()).toBe(true);
    expect(register).toHaveBeenCalledTimes(1);
    // The second call succeeds without going to the server, yet attribution has two entries.
    expect(attributionCalls.entries()).toHaveLength(2);

    // Without the stored token the same token counts as new, which is how the next user's
    // registration gets sent.
    removeItem(MMKV_KEYS.FCM_LAST_REGISTERED_TOKEN);
    await registerFCMToken();
    expect(register).toHaveBeenCalledTimes(2);
  });

  test('is tried again after a failure', async () => {
    register.mockRejectedValueOnce(new Error('offline'));
    expect(await registerFCMToken()).toBe(false);
    expect(await registerFCMToken()).toBe(true);
  });

  test('does not count for the next user when this one leaves meanwhile', async () => {
    // The session ends while the request is on its way. Although the server accepted the token,
    // the result is false and nothing is stored, so the next user's device is not taken for
    // registered.
    register.mockImplementation(async () => invalidateAuthSessionEpoch());
    expect(await registerFCMToken()).toBe(false);
    expect(getItem(MMKV_KEYS.FCM_LAST_REGISTERED_TOKEN)).toBeNull();
  });
});

describe('a push service that gives no token', () => {
  // The pauses between attempts run on fake timers, so the six seconds below pass at once.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each([
    ['is asked three times while it is busy', { code: 'SERVICE_NOT_AVAILABLE' }, 3],
    ['is asked once when asking again is no use', { code: 'messaging/unregistered' }, 1],
  ])('%s', async (_, failure, attempts) => {
    getToken.mockRejectedValue(Object.assign(new Error(), failure));
    // Not awaited yet: the retries wait for timers that only move on the next line.
    const token = getFCMToken();
    await jest.advanceTimersByTimeAsync(6000);
    expect(await token).toBeNull();
    expect(getToken).toHaveBeenCalledTimes(attempts);
  });
});
