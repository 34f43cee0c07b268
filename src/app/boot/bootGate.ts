/** What decides whether the app's navigators may show. */
export interface GateFlags {
  authInitialized: boolean;
  isSignedIn: boolean;
  isSigningOut: boolean;
  onboardingInitialized: boolean;
  onboardingLoading: boolean;
  /** Null while nobody knows. */
  onboardingComplete: boolean | null;
  isCheckingNetwork: boolean;
}

export function isOnboardingReady(flags: GateFlags): boolean {
  return (
    flags.onboardingInitialized &&
    !flags.onboardingLoading &&
    flags.onboardingComplete !== null &&
    !flags.isCheckingNetwork
  );
}

/**
 * A sign-out resets the onboarding state while the signed-in screens still show: meanwhile the
 * readiness from before it counts.
 */
export function isBootReady(flags: GateFlags, wasReadyBeforeSignOut: boolean): boolean {
  if (!flags.authInitialized) return false;
  if (!flags.isSignedIn) return true;
  return isOnboardingReady(flags) || (flags.isSigningOut && wasReadyBeforeSignOut);
}

/** The configuration fetch that the gate waits for. */
export interface ConfigFetchFlags {
  enabled: boolean;
  isFetching: boolean;
  isError: boolean;
  hasData: boolean;
}

/** Whether a signed-in start is stuck: its fetch ended and the gate still has no answer. */
export function isStuckWithoutConfig(
  flags: GateFlags,
  fetch: ConfigFetchFlags,
  bootReady: boolean,
): boolean {
  if (!flags.isSignedIn || flags.isSigningOut || bootReady || flags.onboardingLoading) return false;
  if (!fetch.enabled || fetch.isFetching) return false;
  return fetch.isError || !fetch.hasData || flags.onboardingComplete === null;
}
