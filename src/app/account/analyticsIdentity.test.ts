/*
 * Checks what analytics learns about a user and when. The identity provider's listener is
 * captured, so a test reports users by hand, and fake timers hold back the step that sends the
 * profile. That gap between the two is where most cases interrupt.
 */
import { type IdentityUser, identityProvider } from '@/platform/identity/identityProvider';
import { MMKV_KEYS, removeItem, setItem } from '@/platform/storage/storage';
import {
  identify,
  setMixpanelSuperProperties,
  setMixpanelUserProperties,
} from '@/services/analytics/analytics';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { useAuthStore } from '@/services/session/authStore';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { getUserConfig } from '@/services/userConfig/userConfigCache';
import { followAnalyticsIdentity } from './analyticsIdentity';

jest.mock('@/services/analytics/analytics');
jest.mock('@/services/userConfig/userConfigCache', () => ({ getUserConfig: jest.fn() }));

const initializeOnboarding = jest.fn(async () => undefined);
let report: (user: IdentityUser | null) => void;
let stop: () => void;

/**
 * The current user is set before the report, because the code under test compares the two before
 * it sends a profile.
 */
function signIn(uid: string): void {
  const user = { uid } as IdentityUser;
  jest.spyOn(identityProvider, 'currentUser').mockReturnValue(user);
  report(user);
}

beforeEach(() => {
  // Months count from zero, so this is noon on 15 June 2026, two days after the sign-up date
  // below.
  jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) });
  jest.clearAllMocks();
  jest.spyOn(identityProvider, 'onAuthStateChanged').mockImplementation((listener) => {
    report = listener;
    return () => undefined;
  });
  jest.mocked(getUserConfig).mockResolvedValue({
    user: { user_id: 857, name: 'Asha', gender: 'Female', signedup_on: '2026-06-13T12:00:00' },
  });
  // A stored id would be sent with the first identification, where most tests expect null.
  removeItem(MMKV_KEYS.USER_ID);
  useOnboardingStore.setState({ isOnboardingComplete: true });
  useAuthStore.setState({ isSigningOut: false });
  stop = followAnalyticsIdentity({ initializeOnboarding });
});
afterEach(() => {
  // Stops first, so that the pending timer is cleared by the same fake clock that made it.
  stop();
  jest.useRealTimers();
});

test('a user is identified at once, and again with the profile', async () => {
  signIn('uid');
  // Checked before any timer runs: the first identification waits for nothing.
  expect(jest.mocked(identify).mock.calls).toEqual([['uid', null]]);

  // Advancing asynchronously also lets the promise of the profile settle.
  await jest.advanceTimersByTimeAsync(1_000);
  expect(identify).toHaveBeenLastCalledWith('uid', 857);
  // The gender arrives as "Female" and is sent in lower case, and mod_id is the last digit of 857.
  expect(setMixpanelUserProperties).toHaveBeenCalledWith({
    name: 'Asha',
    age: undefined,
    gender: 'female',
    signup_date: '2026-06-13T12:00:00',
    mod_id: 7,
  });
  expect(setMixpanelSuperProperties).toHaveBeenCalledWith({ dfs: 2 });
});

test('the stored backend id goes with the first identification', () => {
  // Stored as text, yet expected as the number 30.
  setItem(MMKV_KEYS.USER_ID, '30');
  signIn('uid');
  expect(identify).toHaveBeenCalledWith('uid', 30);
});

test('an unknown onboarding state is looked up', () => {
  useOnboardingStore.setState({ isOnboardingComplete: null, isInitialized: true });
  signIn('uid');
  expect(initializeOnboarding).toHaveBeenCalledTimes(1);
  // The mocked lookup sets nothing, so the false is the one written before it was called.
  expect(useOnboardingStore.getState().isInitialized).toBe(false);
});

test.each([
  ['a sign-out', () => invalidateAuthSessionEpoch()],
  ['a report of nobody', () => report(null)],
  ['the end of the listener', () => stop()],
  ['the begin of a sign-out', () => useAuthStore.setState({ isSigningOut: true })],
  ['a change of user', () => jest.mocked(identityProvider.currentUser).mockReturnValue(null)],
  [
    'a sign-out while the profile is read',
    () =>
      jest.mocked(getUserConfig).mockImplementationOnce(async () => {
        // The epoch changes inside the read, so the check before it passes and only the one after
        // it can stop the profile.
        invalidateAuthSessionEpoch();
        return { user: { user_id: 857 } };
      }),
  ],
])('after %s the profile is not sent', async (_name, interrupt) => {
  signIn('uid');
  interrupt();
  await jest.advanceTimersByTimeAsync(1_000);
  expect(setMixpanelUserProperties).not.toHaveBeenCalled();
});

test('of two users in quick succession only the second gets a profile', async () => {
  signIn('first');
  signIn('second');
  await jest.advanceTimersByTimeAsync(1_000);
  // The second report cancels the first user's pending profile, so 857 is never tied to "first".
  expect(jest.mocked(identify).mock.calls).toEqual([
    ['first', null],
    ['second', null],
    ['second', 857],
  ]);
});
