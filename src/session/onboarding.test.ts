/*
 * Runs initializeOnboarding against the real stores and the configuration cache, with user 42
 * signed in before each test. The cases follow the order in which answers are sought, then the
 * moments when none may be taken over: before the session is restored and after a sign-out. The
 * last one covers a failing write to storage.
 */
import { MMKV_KEYS, setItem, storage } from '@/platform/storage/storage';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { useAuthStore } from '@/services/session/authStore';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import {
  clearUserConfig,
  setOnboardingCompleted,
  setUserConfig,
} from '@/services/userConfig/userConfigCache';
import { initializeOnboarding } from './onboarding';

const state = () => useOnboardingStore.getState();
const cacheConfig = (onboarding_completed?: boolean) =>
  setUserConfig({ user: { user_id: 42 }, onboarding_completed });
/**
 * A timer fires after the promise callbacks already queued, which gives the sync that
 * initializeOnboarding starts without awaiting time to finish.
 */
const allStepsDone = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(async () => {
  await clearUserConfig();
  setItem(MMKV_KEYS.USER_ID, '42');
  useAuthStore.setState({ isInitialized: true, isAuthenticated: true });
  // Without this, isInitialized from the test before would make initializeOnboarding return at
  // once.
  state().reset();
});

test('a restored answer serves at once; the cached configuration corrects it', async () => {
  await cacheConfig(false);
  useOnboardingStore.setState({ isOnboardingComplete: true });
  void initializeOnboarding();
  // Nothing was awaited yet: a restored answer is put in force before the first asynchronous step.
  expect(state()).toMatchObject({ isOnboardingComplete: true, isInitialized: true });
  await allStepsDone();
  expect(state()).toMatchObject({ isOnboardingComplete: false, isLoading: false });
});

// A stored false is an answer like true; only null passes the question on to the next source.
test.each([
  ["the account's flag", () => setOnboardingCompleted(false), false, true],
  ['the cached configuration', () => cacheConfig(true), true, true],
  ['nobody, so that the gate waits for the server', () => cacheConfig(), null, false],
])('else %s answers', async (_source, prepare, isOnboardingComplete, isInitialized) => {
  await prepare();
  await initializeOnboarding();
  expect(state()).toMatchObject({ isOnboardingComplete, isInitialized, isLoading: false });
});

test('a call before the session is restored leaves the question open', async () => {
  await cacheConfig(true);
  useAuthStore.setState({ isInitialized: false, isAuthenticated: false });
  await initializeOnboarding();
  expect(state().isInitialized).toBe(false);
  useAuthStore.setState({ isInitialized: true, isAuthenticated: true });
  await initializeOnboarding();
  expect(state().isOnboardingComplete).toBe(true);
});

// The call is already waiting for the stored flag when the epoch moves on, so its guarded updates
// must be dropped, though the flag says true.
test('an answer that arrives after a sign-out is not for the next account', async () => {
  await setOnboardingCompleted(true);
  const running = initializeOnboarding();
  invalidateAuthSessionEpoch();
  state().reset();
  await running;
  await allStepsDone();
  expect(state()).toMatchObject({ isOnboardingComplete: null, isInitialized: false });
});

test('a store that cannot be written keeps its answer for this run', () => {
  // Only the next write fails; the state in memory must change all the same.
  jest.spyOn(storage, 'set').mockImplementationOnce(() => {
    throw new Error('disk full');
  });
  state().setOnboardingComplete(true);
  expect(state().isOnboardingComplete).toBe(true);
});
