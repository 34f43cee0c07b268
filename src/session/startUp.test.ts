import { takeHandedSession } from '@/platform/identity/handedSession';
import { type IdentityUser, identityProvider } from '@/platform/identity/identityProvider';
import { MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { identify } from '@/services/analytics/analytics';
import { logError, logMessage, setUserIdentifier } from '@/services/crashReporting';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { SIGNED_OUT_STATE, useAuthStore } from '@/services/session/authStore';
import { signInPrepared } from './signIn';
import { signOut } from './signOut';
import { initialize } from './startUp';

jest.mock('@/platform/identity/identityProvider');
jest.mock('@/services/analytics/analytics', () => ({ identify: jest.fn() }));
jest.mock('@/services/crashReporting');
jest.mock('@/platform/identity/handedSession', () => ({ takeHandedSession: jest.fn(() => null) }));
jest.mock('./signIn', () => ({ signInPrepared: jest.fn() }));
jest.mock('./signOut', () => ({ signOut: jest.fn() }));

const NOW = 1_800_000_000_000;
const MINUTE = 60_000;
const getIdToken = jest.fn<Promise<string>, [boolean?]>();
const identityUser: IdentityUser = {
  uid: 'uid-1',
  displayName: 'Asha',
  email: null,
  photoUrl: null,
  phoneNumber: null,
  createdAt: 5,
  getIdToken,
};
const restoredUser = { uid: 'uid-1', name: 'As stored', email: '', createdAt: 5, lastActiveAt: 6 };
const auth = () => useAuthStore.getState();

function restore(minutesLeft: number): void {
  useAuthStore.setState({
    ...SIGNED_OUT_STATE,
    isInitialized: false,
    user: restoredUser,
    token: 'old-token',
    tokenExpiresAt: NOW + minutesLeft * MINUTE,
    isAuthenticated: true,
    authMethod: 'google',
  });
}

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  jest.clearAllMocks();
  jest.mocked(identityProvider.currentUser).mockReturnValue(identityUser);
  getIdToken.mockReset().mockResolvedValue('new-token');
});

afterEach(() => jest.useRealTimers());

test.each([
  [10, 'old-token', 10],
  [5, 'new-token', 55],
  [-1, 'new-token', 55],
])('a token with %i minutes left gives "%s"', async (minutesLeft, token, nextMinutes) => {
  restore(minutesLeft);
  setItem(MMKV_KEYS.USER_ID, '1234');

  await initialize();

  expect(auth()).toMatchObject({
    user: { uid: 'uid-1', name: 'Asha', lastActiveAt: NOW },
    token,
    tokenExpiresAt: NOW + nextMinutes * MINUTE,
    isAuthenticated: true,
    authMethod: 'google',
    isInitialized: true,
  });
  expect(identify).toHaveBeenCalledWith('uid-1', 1234);
  expect(setUserIdentifier).toHaveBeenCalledWith('uid-1', '1234');
});

test('a second start changes nothing, and a failed identification holds nothing up', async () => {
  restore(10);
  jest.mocked(identify).mockRejectedValueOnce(new Error('broken'));
  await initialize();
  const started = auth();
  jest.setSystemTime(NOW + 60 * MINUTE);
  await initialize();
  expect(auth()).toBe(started);
  expect(started).toMatchObject({ isAuthenticated: true, isInitialized: true });
});

test('offline, the restored session stays signed in', async () => {
  restore(-10);
  getIdToken.mockRejectedValue(new TypeError('Failed to fetch'));
  await initialize();
  expect(auth()).toMatchObject({
    user: restoredUser,
    token: 'old-token',
    isAuthenticated: true,
    error: null,
    isInitialized: true,
  });
  expect(logMessage).toHaveBeenCalledWith(
    'initialize_token_refresh_fallback: network error - Failed to fetch',
  );
});

test('a provider that does not answer holds the start up for 15 seconds', async () => {
  restore(-10);
  getIdToken.mockReturnValue(new Promise(() => undefined));
  const start = initialize();
  await jest.advanceTimersByTimeAsync(14_999);
  expect(auth().isInitialized).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  await start;
  expect(auth()).toMatchObject({ isAuthenticated: true, isInitialized: true });
  expect(logError).toHaveBeenCalledWith(expect.any(Error), {
    context: 'initialize_token_refresh_fallback',
    timed_out: true,
  });
});

test.each([
  ['a token', async () => 'new-token'],
  ['a failure', () => Promise.reject(new Error('lost'))],
])('%s that comes after a sign-out does not undo it', async (_name, answer) => {
  restore(-10);
  getIdToken.mockImplementation(() => {
    invalidateAuthSessionEpoch();
    useAuthStore.setState(SIGNED_OUT_STATE);
    return answer();
  });
  await initialize();
  expect(auth()).toMatchObject({ ...SIGNED_OUT_STATE, isInitialized: true });
});

const enter = () => identityUser;
const granted = async () => enter;
const unreachable = () => Promise.reject(new TypeError('Failed to fetch'));
const somebodyElse = { ...identityUser, uid: 'uid-2' };

test.each([
  ['nobody', null, granted, 0, [[enter]]],
  ['the same person', identityUser, granted, 0, [[enter]]],
  ['somebody else', somebodyElse, granted, 1, [[enter]]],
  ['the same person, but cannot be had,', identityUser, unreachable, 0, []],
  ['somebody else, but cannot be had,', somebodyElse, unreachable, 0, []],
])(
  'a session that is handed over where %s is signed in',
  async (_who, user, prepare, signOuts, signIns) => {
    restore(10);
    jest.mocked(identityProvider.currentUser).mockReturnValue(user);
    jest.mocked(identityProvider.prepareSignIn).mockImplementationOnce(prepare);
    jest.mocked(takeHandedSession).mockReturnValueOnce({ uid: 'uid-1', customToken: 'handed' });
    await initialize();
    expect(signOut).toHaveBeenCalledTimes(signOuts);
    expect(jest.mocked(signInPrepared).mock.calls).toEqual(signIns);
    expect(auth()).toMatchObject({ isAuthenticated: true, isInitialized: true });
  },
);

test('without a session on either side the start ends signed out', async () => {
  useAuthStore.setState({ ...SIGNED_OUT_STATE, isInitialized: false });
  getIdToken.mockRejectedValue(new Error('refused'));
  await initialize();
  expect(auth()).toMatchObject({ ...SIGNED_OUT_STATE, isInitialized: true });
});
