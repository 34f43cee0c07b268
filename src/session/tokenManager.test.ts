import { onlineManager } from '@tanstack/react-query';
import { SIGNED_OUT_STATE, useAuthStore } from '@/services/session/authStore';
import {
  getValidToken,
  hasUsableRefreshToken,
  installTokenRefresher,
  shouldRefreshToken,
} from '@/services/session/tokens';
import { isNetworkError } from './networkError';
import {
  dismissRefreshTrouble,
  forgetRunningRefresh,
  refreshAuthTokenAction,
  setupTokenRefreshInterval,
  tryRefreshOnce,
} from './tokenManager';

const mockGetIdToken = jest.fn<Promise<string>, [boolean]>();
const mockUser: { current: object | null } = { current: null };

jest.mock('@/platform/identity/identityProvider', () => ({
  identityProvider: { currentUser: () => mockUser.current },
}));
jest.mock('@/services/crashReporting', () => ({ logError: jest.fn() }));

const NOW = 1_800_000_000_000;
const MINUTE = 60_000;
const auth = () => useAuthStore.getState();
const networkFailure = () => Promise.reject(new TypeError('Failed to fetch'));

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  mockGetIdToken.mockReset().mockResolvedValue('new-token');
  mockUser.current = { uid: 'uid-1', getIdToken: mockGetIdToken };
  installTokenRefresher(refreshAuthTokenAction);
  useAuthStore.setState({
    ...SIGNED_OUT_STATE,
    user: { uid: 'uid-1', name: '', email: '', createdAt: 0, lastActiveAt: 0 },
    token: 'old-token',
    tokenExpiresAt: NOW + MINUTE,
    isAuthenticated: true,
  });
});

afterEach(() => {
  forgetRunningRefresh();
  onlineManager.setOnline(true);
  jest.useRealTimers();
});

test('a token counts as due for renewal five minutes before its end', () => {
  expect(shouldRefreshToken(NOW + 5 * MINUTE)).toBe(true);
  expect(shouldRefreshToken(NOW + 5 * MINUTE + 1)).toBe(false);
  expect(shouldRefreshToken(null)).toBe(true);
});

test.each([
  [new TypeError('Failed to fetch'), true],
  [Object.assign(new Error('x'), { name: 'TimeoutError' }), true],
  [{ code: 'auth/network-request-failed' }, true],
  [new Error('The Internet connection appears to be OFFLINE'), true],
  [{ code: 'auth/invalid-credential', message: 'Refused' }, false],
  [undefined, false],
])('%p is a network failure: %s', (error, expected) => {
  expect(isNetworkError(error)).toBe(expected);
});

test('callers of one session share one token request', async () => {
  const [first, second] = await Promise.all([refreshAuthTokenAction(), getValidToken()]);
  expect(first).toEqual({
    status: 'refreshed',
    token: 'new-token',
    tokenExpiresAt: NOW + 55 * MINUTE,
  });
  expect(second).toBe('new-token');
  expect(mockGetIdToken).toHaveBeenCalledTimes(1);
  expect(mockGetIdToken).toHaveBeenCalledWith(true);
});

test('without a connection it tries four times and keeps the old token while that lasts', async () => {
  mockGetIdToken.mockImplementation(networkFailure);
  const valid = getValidToken();

  for (const [waitMs, requests] of [
    [0, 1],
    [1000, 2],
    [2000, 3],
    [3999, 3],
    [1, 4],
  ] as const) {
    await jest.advanceTimersByTimeAsync(waitMs);
    expect(mockGetIdToken).toHaveBeenCalledTimes(requests);
  }

  await expect(valid).resolves.toBe('old-token');
  expect(auth().error).toMatchObject({ code: 'REFRESH_FAILED' });

  useAuthStore.setState({ tokenExpiresAt: Date.now() });
  const expired = expect(getValidToken()).rejects.toThrow('No unexpired authentication token');
  await jest.advanceTimersByTimeAsync(7000);
  await expired;
});

test('a device that knows of no network asks for no token, and has no trouble with its session', async () => {
  mockGetIdToken.mockImplementation(networkFailure);
  const begun = refreshAuthTokenAction();
  await jest.advanceTimersByTimeAsync(500);
  onlineManager.setOnline(false);
  const stop = setupTokenRefreshInterval();
  await jest.advanceTimersByTimeAsync(10 * MINUTE);
  await expect(begun).resolves.toMatchObject({ status: 'stale-fallback', token: 'old-token' });
  await expect(getValidToken()).rejects.toThrow('No unexpired authentication token');
  expect(mockGetIdToken).toHaveBeenCalledTimes(1);
  expect(auth().error).toBeNull();
  stop();
});

test('refused credentials end the session for every waiting caller', async () => {
  mockGetIdToken.mockRejectedValue({ code: 'auth/invalid-credential' });
  const calls = await Promise.allSettled([refreshAuthTokenAction(), getValidToken()]);
  expect(calls.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect(mockGetIdToken).toHaveBeenCalledTimes(1);
  expect(auth().error).toMatchObject({ code: 'AUTH_FAILED' });
});

test.each([
  ['a sign-out', () => useAuthStore.setState(SIGNED_OUT_STATE)],
  ['a token that somebody else stored', () => useAuthStore.setState({ token: 'newer-token' })],
])('%s cancels a waiting refresh', async (_name, change) => {
  mockGetIdToken.mockImplementationOnce(networkFailure);
  const refresh = refreshAuthTokenAction();
  await jest.advanceTimersByTimeAsync(500);
  change();
  const before = auth();
  await jest.advanceTimersByTimeAsync(500);

  const result = await refresh;
  expect(result).toEqual({ status: 'stale-fallback', token: null, tokenExpiresAt: null });
  expect(hasUsableRefreshToken(result)).toBe(false);
  expect(auth()).toBe(before);
  expect(mockGetIdToken).toHaveBeenCalledTimes(1);
});

test.each([
  ['a token', async () => 'late-token'],
  ['a refusal', () => Promise.reject({ code: 'auth/invalid-credential' })],
])('%s that comes during the sign-out changes nothing', async (_name, answer) => {
  mockGetIdToken.mockImplementationOnce(() => {
    useAuthStore.setState({ isSigningOut: true });
    return answer();
  });
  await expect(refreshAuthTokenAction()).resolves.toMatchObject({ token: null });
  expect(auth()).toMatchObject({ token: 'old-token', error: null });
});

test('a session that the identity provider does not know cannot be renewed', async () => {
  mockUser.current = null;
  await expect(refreshAuthTokenAction()).resolves.toMatchObject({ token: null });
  await expect(getValidToken()).rejects.toThrow('No unexpired authentication token available');
});

test('the third background failure in a row raises a session error', async () => {
  mockGetIdToken.mockImplementation(networkFailure);
  const stop = setupTokenRefreshInterval();

  await jest.advanceTimersByTimeAsync(2 * MINUTE + 7000);
  expect(auth().error).toMatchObject({ code: 'REFRESH_FAILED' });
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(auth().error).toMatchObject({ code: 'REFRESH_CONSECUTIVE_FAILURES' });

  mockGetIdToken.mockResolvedValue('new-token');
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(auth()).toMatchObject({ token: 'new-token', error: null });

  stop();
  mockGetIdToken.mockClear();
  await jest.advanceTimersByTimeAsync(60 * MINUTE);
  expect(mockGetIdToken).not.toHaveBeenCalled();
});

test('a trouble that was dismissed is told again only after a renewal has succeeded', async () => {
  mockGetIdToken.mockImplementation(networkFailure);
  const stop = setupTokenRefreshInterval();
  await tryRefreshOnce();
  expect(auth().error).toMatchObject({ code: 'REFRESH_FAILED' });
  dismissRefreshTrouble();
  await jest.advanceTimersByTimeAsync(5.5 * MINUTE);
  expect(auth().error).toBeNull();
  stop();

  mockGetIdToken.mockResolvedValueOnce('new-token');
  await tryRefreshOnce();
  await tryRefreshOnce();
  expect(auth().error).toMatchObject({ code: 'REFRESH_FAILED' });
});

test('a renewal that outlasts the interval is waited for and counts once', async () => {
  mockGetIdToken.mockReturnValue(new Promise(() => undefined));
  const stop = setupTokenRefreshInterval();
  // Four requests of 15 seconds with 7 seconds between them, from every other tick on.
  await jest.advanceTimersByTimeAsync(4 * MINUTE + 7000);
  expect(auth().error).toMatchObject({ code: 'REFRESH_FAILED' });
  stop();
});
