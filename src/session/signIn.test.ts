/*
 * Runs the sign-ins by phone code, Google, Apple and Truecaller against mocked vendors, provider
 * and server, and reads the outcome from the auth store and the storage. Before each test the
 * mocks are given answers that let an attempt succeed, so a test replaces only the step it is
 * about. Covered are what a success stores, what a failure records, attempts that overlap or are
 * cut off by a sign-out, and waits that end by a time limit.
 */
import { googleSignIn } from '@/platform/identity/googleSignIn';
import { type IdentityUser, identityProvider } from '@/platform/identity/identityProvider';
import { type TruecallerAuth, truecallerAuth } from '@/platform/identity/truecaller';
import { getItem, MMKV_KEYS, pendingDeepLink, setItem, storage } from '@/platform/storage/storage';
import { firePostAuthAnalyticsEvents, trackEvent } from '@/services/analytics/analytics';
import { apiService } from '@/services/api/apiService';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { SIGNED_OUT_STATE, useAuthStore } from '@/services/session/authStore';
import { getLastLoginMethod } from './lastLoginMethod';
import { providerSignOutMark } from './providerSignOutMark';
import { signInWithApple, signInWithGoogle, signInWithOTP, signInWithTruecaller } from './signIn';
import { isTruecallerUsable, resetTruecallerUsableProbe } from './truecaller';

jest.mock('@/platform/identity/identityProvider');
jest.mock('@/platform/identity/googleSignIn');
jest.mock('@/platform/identity/truecaller');
// The factory replaces the whole module: apiService has just these two methods here, and a sign-in
// that calls another one would throw.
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
/**
 * The cast only narrows the type and changes nothing at run time.
 */
const truecaller = jest.mocked(truecallerAuth as TruecallerAuth);
const truecallerSignIn = truecaller.signIn;

/**
 * A provider's user with as little as possible filled in, so that a name, email or phone found
 * later must come from elsewhere unless a test passes it in details.
 */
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
/** The next request for the configuration carries the link. */
const isLinkMarked = () => storage.getBoolean('DEEP_LINK_PENDING_FOR_USER_CONFIG') === true;

/**
 * Stands for an answer that does not come. Whatever waits for it can only go on through a time
 * limit.
 */
const never = new Promise<never>(() => undefined);

/**
 * A promise that the test settles itself, to hold an attempt at one step. The executor runs at
 * once, so settle is already the real resolve when it is returned.
 */
function pending<T>() {
  let settle: (value: T) => void = () => undefined;
  const promise = new Promise<T>((resolve) => {
    settle = resolve;
  });
  return { promise, settle };
}

beforeEach(() => {
  // Puts spied functions such as Date.now back. The next line forgets recorded calls, so that call
  // counts cover one test only.
  jest.restoreAllMocks();
  jest.clearAllMocks();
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
    account: { name: 'Asha', email: 'asha@example.com', photo: 'mirelo://photo' },
  });
});

test('a phone code opens a session, stores it and forgets a failed provider sign-out', async () => {
  // Set beforehand so that the check below shows that a successful sign-in removes it.
  providerSignOutMark.set();
  pendingDeepLink('mirelo://bot/fox');
  const now = 1_800_000_000_000;
  // A fixed clock makes the expiry exact: 55 minutes are 3,300,000 ms, so the token expires at
  // 1,800,003,300,000.
  jest.spyOn(Date, 'now').mockReturnValue(now);

  await expect(signInWithOTP('9000000017', '1234')).resolves.toBe(true);

  expect(api.verifyOTP).toHaveBeenCalledWith('+919000000017', '1234', 'mirelo://bot/fox');
  // The provider's user has neither name nor phone here: the name becomes an empty string, and the
  // phone is the typed number with +91 in front.
  expect(auth()).toMatchObject({
    user: { uid: 'uid-1', name: '', phoneNumber: '+919000000017', createdAt: 1_700_000_000_000 },
    token: 'id-token',
    tokenExpiresAt: now + 55 * 60_000,
    isAuthenticated: true,
    isLoading: false,
    authMethod: 'otp',
    lastLoginAt: now,
    error: null,
  });
  expect(getItem(MMKV_KEYS.FIREBASE_USER_ID)).toBe('uid-1');
  expect(getLastLoginMethod()).toBe('phone');
  expect(providerSignOutMark.isSet()).toBe(false);
  // The link has already gone to the server with the code, so the next configuration request need
  // not carry it.
  expect(isLinkMarked()).toBe(false);

  // The entry is JSON inside JSON: the first parse gives a string, the second the object with
  // version and state. If nothing is stored, the empty string makes the parse throw and the test
  // fail.
  const stored = JSON.parse(JSON.parse(getItem('auth-storage') ?? ''));
  expect(stored).toMatchObject({ version: 0, state: { token: 'id-token', refreshToken: null } });
  // A stored null would fail too, because the key itself must be absent.
  expect(stored.state.user).not.toHaveProperty('photo');
});

test('Google describes the person, and the next configuration request carries the link', async () => {
  pendingDeepLink('mirelo://bot/fox');
  // The configuration is requested as soon as the store tells of the session.
  const markedAtStart: unknown[] = [];
  // The store calls its listeners during the change, so this records whether the link was marked
  // at that very moment. A check after the sign-in could not show the order.
  const unsubscribe = useAuthStore.subscribe(({ isAuthenticated }) => {
    if (isAuthenticated) markedAtStart.push(isLinkMarked());
  });

  await signInWithGoogle();
  unsubscribe();

  // The provider's user has only the phone number, so name, email and photo must come from the
  // Google account.
  expect(auth().user).toMatchObject({
    name: 'Asha',
    email: 'asha@example.com',
    photo: 'mirelo://photo',
    phoneNumber: '+911',
  });
  // A single entry also shows that the store told of the session only once.
  expect(markedAtStart).toEqual([true]);
  expect(isLinkMarked()).toBe(true);
  expect(firePostAuthAnalyticsEvents).toHaveBeenCalledWith('google');
});

test('a last sign-in method that this version does not know counts as none', () => {
  setItem(MMKV_KEYS.LAST_LOGIN_METHOD, 'email');
  expect(getLastLoginMethod()).toBeNull();
});

describe('a failed attempt', () => {
  test.each([
    [
      'no Google account chosen',
      () => {
        // Choosing no account resolves with nulls instead of rejecting, so the sign-in itself has
        // to turn it into a failure.
        google.signIn.mockResolvedValue({ idToken: null, account: null });
        return signInWithGoogle();
      },
      { code: 'UNKNOWN_ERROR', message: 'No ID token received from Google' },
    ],
    [
      'a code of the failure itself',
      () => {
        // The rejection is a plain object with a code and no message: the code is kept, and the
        // message falls back to a general one.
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
    // Any reason will do here; the exact code and message are checked in the store.
    await expect(signIn()).rejects.toBeTruthy();
    expect(auth()).toMatchObject({ isAuthenticated: false, isLoading: false, error });
  });

  test('leaves the provider, so that the next start does not sign in unasked', async () => {
    // The provider has signed in by the time the token fails, so its session would remain if the
    // attempt did not sign it out.
    provider.signInWithCustomToken.mockResolvedValue(
      identityUser({ getIdToken: () => Promise.reject(new Error('lost')) }),
    );
    await expect(signInWithOTP('1', '2')).rejects.toThrow('lost');
    expect(provider.signOut).toHaveBeenCalled();
  });

  test.each([
    ['sign-in', () => never],
    ['token', async () => identityUser({ getIdToken: () => never })],
  ])('ends by itself when the %s of the provider does not come', async (_name, answer) => {
    // Has to come before the sign-in, so that the time limit is set on the fake clock.
    jest.useFakeTimers();
    provider.signInWithCustomToken.mockImplementation(answer);
    // The expectation is attached before the clock moves; otherwise the rejection would come while
    // nothing handles it.
    const failure = expect(signInWithOTP('1', '2')).rejects.toThrow('timed out after 15000ms');
    // The async variant also lets promise callbacks run, which the attempt needs to get past the
    // code check to the step that hangs.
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
    // Not awaited: this attempt stays at the code check while the others are started.
    const first = signInWithOTP('1', '1234');

    await expect(signInWithOTP('1', '1235')).resolves.toBe(false);
    await expect(signInWithGoogle()).resolves.toBe(false);
    await expect(signInWithApple()).resolves.toBe(false);
    // Truecaller answers with a result object instead of a boolean, so its refusal to start reads
    // as denied.
    await expect(signInWithTruecaller()).resolves.toEqual({ status: 'denied' });
    expect(api.verifyOTP).toHaveBeenCalledTimes(1);
    // The prompt was not opened either, or its view would have been tracked.
    expect(trackEvent).not.toHaveBeenCalled();

    verification.settle({ success: true, token: 'custom-token' });
    await expect(first).resolves.toBe(true);
    // The starts that were turned away have left no error behind.
    expect(auth()).toMatchObject({ isAuthenticated: true, error: null });
  });

  // What a sign-out does to a running attempt: the session epoch becomes invalid and the store is
  // signed out.
  const leave = () => {
    invalidateAuthSessionEpoch();
    useAuthStore.setState(SIGNED_OUT_STATE);
  };
  // Returns a function, so that the mock is installed inside the test, after beforeEach. The
  // sign-out then happens while the server's answer is on its way.
  const verifyWith = (answer: object) => () => {
    api.verifyOTP.mockImplementationOnce(async () => {
      leave();
      return answer;
    });
  };
  // The number says how often the provider is asked to sign in: 0 when the sign-out comes during
  // the code check, 1 when it comes later.
  test.each([
    ['the code is checked', 0, verifyWith({ success: true, token: 'custom-token' })],
    ['the code is refused', 0, verifyWith({ success: false })],
    [
      'the provider signs in',
      1,
      () =>
        provider.signInWithCustomToken.mockImplementationOnce(async () => {
          leave();
          return identityUser();
        }),
    ],
    [
      'the token is on its way',
      1,
      () =>
        provider.signInWithCustomToken.mockResolvedValueOnce(
          identityUser({
            // The token still arrives after the sign-out, and late-token must not reach the store.
            getIdToken: async () => {
              leave();
              return 'late-token';
            },
          }),
        ),
    ],
  ])('a sign-out while %s leaves nothing of the attempt', async (_name, providerSignIns, begin) => {
    begin();
    // Even a refused code resolves to false here instead of rejecting, because the attempt was
    // already over.
    await expect(signInWithOTP('1', '1234')).resolves.toBe(false);
    expect(auth()).toMatchObject(SIGNED_OUT_STATE);
    // The user id and the last method are stored apart from the auth state, so each is checked by
    // itself.
    expect(getItem(MMKV_KEYS.FIREBASE_USER_ID)).toBeNull();
    expect(getLastLoginMethod()).toBeNull();
    expect(provider.signInWithCustomToken).toHaveBeenCalledTimes(providerSignIns);
  });

  test('a failure leaves the session that another has opened', async () => {
    const verification = pending<object>();
    api.verifyOTP.mockReturnValueOnce(verification.promise);
    const attempt = signInWithOTP('1', '1234');
    // Another session opens while the code is still being checked. The failure must neither close
    // it in the store nor sign out the provider.
    useAuthStore.setState({ isAuthenticated: true, token: 'of-another' });

    verification.settle({ success: false });

    await expect(attempt).rejects.toThrow();
    expect(auth()).toMatchObject({ isAuthenticated: true, token: 'of-another' });
    expect(provider.signOut).not.toHaveBeenCalled();
  });
});

describe('Truecaller', () => {
  // Of the two denials with a number, 14 is tracked as dismissed and 7 as denied, but the result
  // is denied for both. Without a number the code is tracked instead, and a code other than
  // TC_DENIED is an error.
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
    // A refused prompt is no failure to show, so no error is recorded, unlike with a refused phone
    // code.
    expect(auth()).toMatchObject({ isLoading: false, error: null });
  });

  test('the phone is asked once whether it can, until the probe is reset', async () => {
    // Two answers are queued, a failure and then true. Both early calls give false from one
    // question, so a failed probe counts as not usable and is remembered; true is reached only
    // after the reset.
    truecaller.isUsable.mockRejectedValueOnce(new Error('broken')).mockResolvedValueOnce(true);
    await expect(Promise.all([isTruecallerUsable(), isTruecallerUsable()])).resolves.toEqual([
      false,
      false,
    ]);
    expect(truecaller.isUsable).toHaveBeenCalledTimes(1);
    resetTruecallerUsableProbe();
    await expect(isTruecallerUsable()).resolves.toBe(true);
  });

  test('an accepted prompt signs in', async () => {
    await expect(signInWithTruecaller()).resolves.toEqual({ status: 'success' });
    expect(auth()).toMatchObject({ isAuthenticated: true, authMethod: 'truecaller' });
    // Compares the complete list, so a further event or another order would fail.
    expect(jest.mocked(trackEvent).mock.calls).toEqual([
      ['truecaller_modal_viewed'],
      ['truecaller_modal_action', { action: 'success' }],
    ]);
    expect(firePostAuthAnalyticsEvents).toHaveBeenCalledWith('truecaller');
  });

  test.each([
    ['no answer', () => Promise.reject(new Error('lost'))],
    ['an answer without a token', async () => ({ success: true })],
  ])('%s from the server ends the attempt and leaves the provider', async (_name, answer) => {
    api.verifyTruecaller.mockImplementation(answer);
    // Truecaller reports a failed verification in its result: the promise resolves, and the store
    // keeps no error.
    await expect(signInWithTruecaller()).resolves.toEqual({ status: 'error' });
    expect(auth()).toMatchObject({ isLoading: false, isAuthenticated: false, error: null });
    expect(provider.signOut).toHaveBeenCalled();
  });

  test('falls back when the server does not know the caller', async () => {
    api.verifyTruecaller.mockResolvedValue({ success: false, fallback: true });
    // An unknown caller gets a result of its own, so that it can be told apart from an error.
    await expect(signInWithTruecaller()).resolves.toEqual({ status: 'fallback' });
    expect(auth()).toMatchObject({ isLoading: false, isAuthenticated: false, error: null });
  });
});

// The attempt is not awaited below. The one with a code rejects at its time limit, and the catch
// keeps that from being an unhandled rejection; Truecaller resolves with a result.
test.each([
  ['a code', () => signInWithOTP('9876543210', '1234').catch(() => false)],
  ['Truecaller', signInWithTruecaller],
])('a verification of %s that stalls frees the next attempt', async (_, signIn) => {
  jest.useFakeTimers();
  api.verifyOTP.mockReturnValue(never);
  api.verifyTruecaller.mockReturnValue(never);
  void signIn();
  // Stops 1 ms short of 15,000: the attempt must still be loading here and be over one step later,
  // which pins the limit exactly.
  await jest.advanceTimersByTimeAsync(14_999);
  const wasLoading = auth().isLoading;
  await jest.advanceTimersByTimeAsync(1);
  // The real clock returns before the expectation, so a failure there does not leave later tests
  // with fake timers.
  jest.useRealTimers();
  expect([wasLoading, auth().isLoading]).toEqual([true, false]);
});
