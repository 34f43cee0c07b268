import { googleSignIn } from '@/platform/googleSignIn';
import { type IdentityUser, identityProvider } from '@/platform/identityProvider';
import { getItem, MMKV_KEYS, pendingDeepLink, storage } from '@/platform/storage';
import { type TruecallerAuth, truecallerAuth } from '@/platform/truecaller';
import { firePostAuthAnalyticsEvents, trackEvent } from '@/services/analytics/analytics';
import { apiService } from '@/services/api/apiService';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { SIGNED_OUT_STATE, useAuthStore } from '@/services/session/authStore';
import { getLastLoginMethod } from './lastLoginMethod';
import { providerSignOutMark } from './providerSignOutMark';
import { signInWithApple, signInWithGoogle, signInWithOTP, signInWithTruecaller } from './signIn';

jest.mock('@/platform/identityProvider');
jest.mock('@/platform/googleSignIn');
jest.mock('@/platform/truecaller');
jest.mock('@/services/api/apiService', () => ({
  apiService: { verifyOTP: jest.fn(), verifyTruecaller: jest.fn() },
}));
jest.mock('@/services/crashReporting');
jest.mock('@/services/analytics/analytics', () => ({
  trackEvent: jest.fn(),
  firePostAuthAnalyticsEvents: jest.fn(),
}));

const provider = jest.mocked(identityProvider);
const google = jest.mocked(googleSignIn);
const api = jest.mocked(apiService);
const truecallerSignIn = jest.mocked(truecallerAuth as TruecallerAuth).signIn;

const identityUser = (details: Partial<IdentityUser> = {}): IdentityUser => ({
  uid: 'uid-1',
  displayName: null,
  email: null,
  photoUrl: null,
  phoneNumber: null,
  createdAt: 1_700_000_000_000,
  getIdToken: async () => 'id-token',
  ...details,
});

const auth = () => useAuthStore.getState();

function pending<T>() {
  let settle: (value: T) => void = () => undefined;
  const promise = new Promise<T>((resolve) => {
    settle = resolve;
  });
  return { promise, settle };
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'info').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  storage.clearAll();
  useAuthStore.setState(SIGNED_OUT_STATE);
  provider.signOut.mockResolvedValue();
  provider.signInWithCustomToken.mockResolvedValue(identityUser());
  provider.signInWithGoogle.mockResolvedValue(identityUser({ phoneNumber: '+911' }));
  api.verifyOTP.mockResolvedValue({ success: true, token: 'custom-token' });
  api.verifyTruecaller.mockResolvedValue({ success: true, token: 'custom-token' });
  truecallerSignIn.mockResolvedValue({ authorizationCode: 'a', codeVerifier: 'v' });
  google.signIn.mockResolvedValue({
    idToken: 'google-token',
    account: { name: 'Asha', email: 'asha@example.com', photo: null },
  });
});

test('a phone code opens a session, stores it and forgets a failed provider sign-out', async () => {
  providerSignOutMark.set();
  pendingDeepLink('mirelo://bot/fox');

  await expect(signInWithOTP('9000000017', '1234')).resolves.toBe(true);

  expect(api.verifyOTP).toHaveBeenCalledWith('+919000000017', '1234', 'mirelo://bot/fox');
  expect(auth()).toMatchObject({
    user: { uid: 'uid-1', name: '', phoneNumber: '+919000000017', createdAt: 1_700_000_000_000 },
    token: 'id-token',
    isAuthenticated: true,
    isLoading: false,
    authMethod: 'otp',
    error: null,
  });
  expect(Number(auth().tokenExpiresAt) - Date.now()).toBeCloseTo(55 * 60_000, -3);
  expect(getItem(MMKV_KEYS.FIREBASE_USER_ID)).toBe('uid-1');
  expect(getLastLoginMethod()).toBe('phone');
  expect(providerSignOutMark.isSet()).toBe(false);

  const stored = JSON.parse(JSON.parse(getItem('auth-storage') ?? ''));
  expect(stored).toMatchObject({ version: 0, state: { token: 'id-token', refreshToken: null } });
  expect(stored.state.user).not.toHaveProperty('photo');
});

test('Google describes the person, and the next configuration request carries the link', async () => {
  pendingDeepLink('mirelo://bot/fox');
  const isLinkMarked = () => storage.getBoolean('DEEP_LINK_PENDING_FOR_USER_CONFIG');
  // The configuration is requested as soon as the store tells of the session.
  const markedAtStart: unknown[] = [];
  const unsubscribe = useAuthStore.subscribe(({ isAuthenticated }) => {
    if (isAuthenticated) markedAtStart.push(isLinkMarked());
  });

  await signInWithGoogle();
  unsubscribe();

  expect(auth().user).toMatchObject({
    name: 'Asha',
    email: 'asha@example.com',
    phoneNumber: '+911',
  });
  expect(markedAtStart).toEqual([true]);
  expect(isLinkMarked()).toBe(true);
  expect(firePostAuthAnalyticsEvents).toHaveBeenCalledWith('google');
});

describe('a failed attempt', () => {
  test.each([
    [
      'no Google account chosen',
      () => {
        google.signIn.mockResolvedValue({ idToken: null, account: null });
        return signInWithGoogle();
      },
      { code: 'UNKNOWN_ERROR', message: 'No ID token received from Google' },
    ],
    [
      'a code of the failure itself',
      () => {
        google.hasPlayServices.mockRejectedValueOnce({ code: 'PLAY_SERVICES_MISSING' });
        return signInWithGoogle();
      },
      { code: 'PLAY_SERVICES_MISSING', message: 'Google sign-in failed' },
    ],
    [
      'a refused phone code',
      () => {
        api.verifyOTP.mockResolvedValue({ success: false });
        return signInWithOTP('1', '2');
      },
      { code: 'UNKNOWN_ERROR', message: 'OTP verification failed' },
    ],
    [
      'Apple',
      signInWithApple,
      { code: 'UNKNOWN_ERROR', message: 'Apple Sign-In is only available on iOS' },
    ],
  ])('%s rejects and is recorded', async (_name, signIn, error) => {
    await expect(signIn()).rejects.toBeTruthy();
    expect(auth()).toMatchObject({ isAuthenticated: false, isLoading: false, error });
  });

  test('leaves the provider, so that the next start does not sign in unasked', async () => {
    provider.signInWithCustomToken.mockResolvedValue(
      identityUser({ getIdToken: () => Promise.reject(new Error('lost')) }),
    );
    await expect(signInWithOTP('1', '2')).rejects.toThrow('lost');
    expect(provider.signOut).toHaveBeenCalled();
  });

  test('ends by itself when the provider does not answer', async () => {
    jest.useFakeTimers();
    provider.signInWithCustomToken.mockReturnValue(new Promise(() => undefined));
    const failure = expect(signInWithOTP('1', '2')).rejects.toThrow('timed out after 15000ms');
    await jest.advanceTimersByTimeAsync(15_000);
    await failure;
    expect(auth().isLoading).toBe(false);
    jest.useRealTimers();
  });
});

describe('one attempt at a time', () => {
  test('a start during another one does nothing and does not look like a success', async () => {
    const verification = pending<object>();
    api.verifyOTP.mockReturnValueOnce(verification.promise);
    const first = signInWithOTP('1', '1234');

    await expect(signInWithOTP('1', '1235')).resolves.toBe(false);
    await expect(signInWithGoogle()).resolves.toBe(false);
    await expect(signInWithApple()).resolves.toBe(false);
    await expect(signInWithTruecaller()).resolves.toEqual({ status: 'denied' });
    expect(api.verifyOTP).toHaveBeenCalledTimes(1);
    expect(trackEvent).not.toHaveBeenCalled();

    verification.settle({ success: true, token: 'custom-token' });
    await expect(first).resolves.toBe(true);
    expect(auth()).toMatchObject({ isAuthenticated: true, error: null });
  });

  test.each([
    ['succeeds', { success: true, token: 'custom-token' }],
    ['fails', { success: false }],
  ])('an attempt that %s after a sign-out writes nothing', async (_name, answer) => {
    const verification = pending<object>();
    api.verifyOTP.mockReturnValueOnce(verification.promise);
    const attempt = signInWithOTP('1', '1234');
    invalidateAuthSessionEpoch();
    useAuthStore.setState(SIGNED_OUT_STATE);
    const before = auth();

    verification.settle(answer);

    await expect(attempt).resolves.toBe(false);
    expect(auth()).toEqual(before);
    expect(getLastLoginMethod()).toBeNull();
  });

  test('a failure leaves the session that another has opened', async () => {
    const verification = pending<object>();
    api.verifyOTP.mockReturnValueOnce(verification.promise);
    const attempt = signInWithOTP('1', '1234');
    useAuthStore.setState({ isAuthenticated: true, token: 'of-another' });

    verification.settle({ success: false });

    await expect(attempt).rejects.toThrow();
    expect(auth()).toMatchObject({ isAuthenticated: true, token: 'of-another' });
    expect(provider.signOut).not.toHaveBeenCalled();
  });
});

describe('Truecaller', () => {
  test.each([
    [{ code: 'TC_DENIED', errorCode: 14 }, 'dismissed', 14, { status: 'denied', errorCode: 14 }],
    [{ code: 'TC_DENIED', errorCode: 7 }, 'denied', 7, { status: 'denied', errorCode: 7 }],
    [{ code: 'TC_DENIED' }, 'denied', 'TC_DENIED', { status: 'denied' }],
    [{ code: 'X' }, 'error', 'X', { status: 'error' }],
  ])('a refused prompt %j is the action "%s"', async (failure, action, error_code, result) => {
    truecallerSignIn.mockRejectedValue(failure);
    await expect(signInWithTruecaller()).resolves.toEqual(result);
    expect(trackEvent).toHaveBeenLastCalledWith('truecaller_modal_action', {
      action,
      error_code,
    });
    expect(auth()).toMatchObject({ isLoading: false, error: null });
  });

  test('falls back when the server does not know the caller', async () => {
    api.verifyTruecaller.mockResolvedValue({ success: false, fallback: true });
    await expect(signInWithTruecaller()).resolves.toEqual({ status: 'fallback' });
    expect(auth()).toMatchObject({ isLoading: false, isAuthenticated: false, error: null });
  });
});
