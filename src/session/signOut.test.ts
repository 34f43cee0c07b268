import { googleSignIn } from '@/platform/identity/googleSignIn';
import { identityProvider } from '@/platform/identity/identityProvider';
import { ASYNC_STORAGE_KEYS, documentStore } from '@/platform/storage/documentStore';
import { clearAll, getItem, MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { reset as resetAnalytics, trackEvent } from '@/services/analytics/analytics';
import { singularUnsetCustomUserId } from '@/services/analytics/singularAnalytics';
import { flushForLogout } from '@/services/clientEvents/dispatcher';
import { getClientEventsUserId, setClientEventsUserId } from '@/services/clientEvents/recorder';
import { resetSession } from '@/services/clientEvents/session';
import { deleteUserRows } from '@/services/clientEvents/store';
import { logError, setUserIdentifier } from '@/services/crashReporting';
import { queryClient } from '@/services/queryClient';
import { getAuthSessionEpoch } from '@/services/session/authEpoch';
import { SIGNED_OUT_STATE, useAuthStore } from '@/services/session/authStore';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { socketClient } from '@/services/socket/socketClient';
import { usePreAppConfigStore } from './preAppConfig';
import { providerSignOutMark } from './providerSignOutMark';
import { addSignOutStep, signOut } from './signOut';
import { initialize } from './startUp';

jest.mock('@/platform/identity/identityProvider');
jest.mock('@/platform/identity/googleSignIn');
jest.mock('@/services/analytics/analytics', () => ({
  trackEvent: jest.fn(),
  identify: jest.fn(),
  reset: jest.fn(),
}));
jest.mock('@/services/analytics/screenViews', () => ({ resetScreenViewTracking: jest.fn() }));
jest.mock('@/services/analytics/singularAnalytics');
jest.mock('@/services/api/apiFetch', () => ({ apiFetch: jest.fn() }));
jest.mock('@/services/clientEvents/config', () => ({
  getClientEventsConfig: () => ({ logoutFlushTimeoutMs: 2000 }),
}));
jest.mock('@/services/clientEvents/dispatcher', () => ({ flushForLogout: jest.fn() }));
jest.mock('@/services/clientEvents/recorder', () => ({
  getClientEventsUserId: jest.fn(),
  setClientEventsUserId: jest.fn(),
}));
jest.mock('@/services/clientEvents/session', () => ({ resetSession: jest.fn() }));
jest.mock('@/services/clientEvents/store', () => ({ deleteUserRows: jest.fn() }));
jest.mock('@/services/crashReporting');
jest.mock('@/services/socket/socketClient', () => ({ socketClient: { handleLogout: jest.fn() } }));

const provider = jest.mocked(identityProvider);
const auth = () => useAuthStore.getState();
const reportedContexts = () =>
  jest.mocked(logError).mock.calls.map(([, attributes]) => attributes?.context);

const beginSession = () =>
  useAuthStore.setState({
    ...SIGNED_OUT_STATE,
    isInitialized: false,
    user: { uid: 'uid-1', name: 'Asha', email: '', createdAt: 0, lastActiveAt: 0 },
    token: 'token',
    tokenExpiresAt: Date.now() + 3_000_000,
    isAuthenticated: true,
    authMethod: 'otp',
    lastLoginAt: 1,
  });

beforeEach(() => {
  jest.clearAllMocks();
  provider.signOut.mockResolvedValue();
  jest.mocked(getClientEventsUserId).mockReturnValue('77');
  jest.mocked(flushForLogout).mockResolvedValue(undefined);
  clearAll();
  providerSignOutMark.clear();
  beginSession();
});

test('nothing of the user is left, and what the next sign-in needs stays', async () => {
  const personal = [
    MMKV_KEYS.USER_ID,
    MMKV_KEYS.FIREBASE_USER_ID,
    MMKV_KEYS.FCM_LAST_REGISTERED_TOKEN,
    MMKV_KEYS.DAILY_CHECKIN_PENDING,
    'notification_messages_fox',
    'notification_cleared_fox',
    'notification_dismissed_fox',
  ];
  const kept = [MMKV_KEYS.LAST_LOGIN_METHOD, MMKV_KEYS.PRE_APP_CONFIG, 'notification_avatar_index'];
  for (const key of [...personal, ...kept]) setItem(key, '"x"');
  const documents = Object.values(ASYNC_STORAGE_KEYS).filter((key) =>
    /UNREAD|SCORE|PROGRESS/.test(key),
  );
  for (const key of ['userConfig', ...documents]) await documentStore.setItem(key, '{}');
  useOnboardingStore.getState().setOnboardingComplete(true);
  queryClient.setQueryData(['home'], 'of this user');
  const epoch = getAuthSessionEpoch();

  await signOut();

  expect(personal.map(getItem)).toEqual(personal.map(() => null));
  expect(kept.map(getItem)).toEqual(kept.map(() => '"x"'));
  for (const key of ['userConfig', ...documents]) {
    await expect(documentStore.getItem(key)).resolves.toBeNull();
  }
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  expect(useOnboardingStore.getState().isOnboardingComplete).toBeNull();
  expect(getAuthSessionEpoch()).toBe(epoch + 1);
  expect(auth()).toMatchObject(SIGNED_OUT_STATE);
  expect(JSON.parse(JSON.parse(getItem('auth-storage') ?? '')).state).toMatchObject({
    user: null,
    token: null,
    isAuthenticated: false,
  });
  expect(reportedContexts()).toEqual([]);
});

test('analytics forget the user, after the event that tells of the sign-out', async () => {
  await signOut();
  const [logout = Number.NaN] = jest.mocked(trackEvent).mock.invocationCallOrder;
  expect(jest.mocked(resetAnalytics).mock.invocationCallOrder[0]).toBeGreaterThan(logout);
});

test('the steps come in their order, and a second call runs none of them', async () => {
  const order: string[] = [];
  const note =
    (name: string) =>
    (..._: unknown[]): undefined => {
      order.push(`${name}${auth().isSigningOut ? '' : ' (flag down)'}`);
    };
  addSignOutStep('begin', note('area: begin'));
  addSignOutStep('clear', note('area: clear'));
  addSignOutStep('end', note('area: end'));
  jest.mocked(flushForLogout).mockImplementation(async () => note('flush')());
  jest.mocked(deleteUserRows).mockImplementation(() => {
    note('purge')();
    return 1;
  });
  jest.mocked(setUserIdentifier).mockImplementation(note('crash reports'));
  jest.mocked(setClientEventsUserId).mockImplementation(note('client events'));
  jest.mocked(resetSession).mockImplementation(() => {
    note('client events session')();
    return 'next-session';
  });
  jest.mocked(socketClient.handleLogout).mockImplementation(note('socket'));
  jest.mocked(trackEvent).mockImplementation(note('analytics'));
  jest.mocked(singularUnsetCustomUserId).mockImplementation(note('attribution'));
  jest
    .spyOn(usePreAppConfigStore.getState(), 'fetchConfig')
    .mockImplementation(async () => note('pre-app configuration')());
  provider.signOut.mockImplementation(async () => note('provider')());

  await Promise.all([signOut({ purgeClientEvents: true }), signOut()]);

  expect(order).toEqual([
    'crash reports (flag down)',
    'area: begin (flag down)',
    'flush',
    'purge',
    'client events',
    'client events session',
    'socket',
    'analytics',
    'attribution',
    'area: clear',
    'pre-app configuration',
    'provider',
    'area: end (flag down)',
  ]);
  expect(flushForLogout).toHaveBeenCalledWith('77', 2000);
  expect(setUserIdentifier).toHaveBeenCalledWith('', null);
});

test.each([
  ['a Google session', 1, 'google', true],
  ['a Google session that Google has forgotten', 0, 'google', false],
  ['a phone-code session', 0, 'otp', true],
] as const)('%s signs out of Google %i times', async (_name, signOuts, authMethod, hasAccount) => {
  const account = { name: 'Asha', email: null, photo: null };
  jest.mocked(googleSignIn.currentAccount).mockReturnValue(hasAccount ? account : null);
  useAuthStore.setState({ authMethod });
  await signOut();
  expect(googleSignIn.signOut).toHaveBeenCalledTimes(signOuts);
});

test.each([
  ['the recorder', '77', '88', [['77', 2000]]],
  ['the stored id', '', '88', [['88', 2000]]],
  ['nobody', '', '', []],
])('last events are sent for the user that %s names', async (_name, recorded, stored, flushes) => {
  jest.mocked(getClientEventsUserId).mockReturnValue(recorded);
  if (stored) setItem(MMKV_KEYS.USER_ID, stored);
  await signOut();
  expect(jest.mocked(flushForLogout).mock.calls).toEqual(flushes);
  expect(deleteUserRows).not.toHaveBeenCalled();
  expect(setClientEventsUserId).toHaveBeenCalledWith(null);
});

test('every failure is reported with its step and stops nothing', async () => {
  const fail = () => {
    throw new Error('broken');
  };
  jest.mocked(flushForLogout).mockRejectedValue(new Error('broken'));
  jest.mocked(socketClient.handleLogout).mockImplementation(fail);
  jest.mocked(trackEvent).mockImplementation(fail);
  provider.signOut.mockRejectedValue(new Error('broken'));

  await signOut();

  expect(reportedContexts()).toEqual([
    'signOut_clientEvents',
    'signOut_socket',
    'signOut_analytics',
    'signOut_firebase',
  ]);
  expect(setClientEventsUserId).toHaveBeenCalledWith(null);
  expect(auth()).toMatchObject(SIGNED_OUT_STATE);
});

test('a start after a failed provider sign-out stays signed out, even past a wipe', async () => {
  provider.signOut.mockRejectedValueOnce(new Error('broken'));
  await signOut();
  clearAll();
  provider.currentUser.mockReturnValue({
    uid: 'uid-1',
    displayName: null,
    email: null,
    photoUrl: null,
    phoneNumber: null,
    createdAt: null,
    getIdToken: async () => 'token',
  });

  provider.signOut.mockRejectedValueOnce(new Error('still broken'));
  await initialize();
  expect(auth()).toMatchObject({ ...SIGNED_OUT_STATE, isInitialized: true });
  expect(providerSignOutMark.isSet()).toBe(true);

  useAuthStore.setState({ isInitialized: false });
  await initialize();
  expect(auth()).toMatchObject({ ...SIGNED_OUT_STATE, isInitialized: true });
  expect(providerSignOutMark.isSet()).toBe(false);
});
