/*
 * Runs the two pure gate functions against tables of flags. The first table asks when the gate
 * opens, the second when a shut gate counts as stuck.
 */
import { type GateFlags, isBootReady, isStuckWithoutConfig } from './bootGate';

/**
 * A start that passes the gate; each row overrides only the flags it is about.
 */
const signedIn: GateFlags = {
  authInitialized: true,
  isSignedIn: true,
  isSigningOut: false,
  onboardingInitialized: true,
  onboardingLoading: false,
  onboardingComplete: true,
  isCheckingNetwork: false,
};

// After the name come the changed flags, the readiness from before a sign-out and the expected
// answer. The last two rows differ only in that earlier readiness, which alone decides between
// open and shut.
test.each<[string, Partial<GateFlags>, boolean, boolean]>([
  ['a known user', {}, false, true],
  ['the stored session is still being restored', { authInitialized: false }, false, false],
  [
    'a guest, whatever the network says',
    { isSignedIn: false, isCheckingNetwork: true },
    false,
    true,
  ],
  ['the network has not answered', { isCheckingNetwork: true }, false, false],
  ['nobody knows whether there is a profile', { onboardingComplete: null }, false, false],
  ['a user without a profile', { onboardingComplete: false }, false, true],
  [
    'a sign-out that began behind the gate',
    { isSigningOut: true, onboardingComplete: null },
    true,
    true,
  ],
  [
    'a sign-out that began before it',
    { isSigningOut: true, onboardingComplete: null },
    false,
    false,
  ],
])('opens for the right starts: %s', (_case, flags, wasReady, opens) => {
  expect(isBootReady({ ...signedIn, ...flags }, wasReady)).toBe(opens);
});

/**
 * A fetch that is over, failed and left no data, so it counts as stuck unless a row changes
 * something.
 */
const ended = { enabled: true, isFetching: false, isError: true, hasData: false };

test.each([
  ['a failed fetch', {}, {}, true],
  ['a retry is running', {}, { isFetching: true }, false],
  ['data without an answer', {}, { isError: false, hasData: true }, true],
  ['the onboarding state is being read', { onboardingLoading: true }, {}, false],
  ['a sign-out', { isSigningOut: true }, {}, false],
])('knows a start that is stuck: %s', (_case, flags, fetch, isStuck) => {
  // The unknown onboarding state matters for the row with data and no error: nothing else there
  // would make the start stuck.
  const unknown = { ...signedIn, onboardingComplete: null, ...flags };
  expect(isStuckWithoutConfig(unknown, { ...ended, ...fetch }, false)).toBe(isStuck);
});
