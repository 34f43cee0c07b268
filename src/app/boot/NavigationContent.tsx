/*
 * Picks what the app draws at start: a loading screen, a boot error screen, the signed-in app or
 * the signed-out navigator. The session and onboarding stores and the network check supply the
 * flags, and the gate turns them into one yes or no. The state of the configuration query goes
 * with the flags to the error hook and to diagnostics. While the gate is shut the error hook
 * chooses between spinner and error screen; once it opens, the signed-in flag picks the navigator.
 */
import { useEffect, useState } from 'react';
import { followAnalyticsIdentity } from '@/app/account/analyticsIdentity';
import { AfterFirstFrame } from '@/components/lifecycle/AfterFirstFrame';
import { LoadingScreen } from '@/components/loader/LoadingScreen';
import { Toast } from '@/components/toast/Toast';
import { nativeSplash } from '@/platform/launchScreen/nativeSplash';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';
import { useOfflineStatus } from '@/services/networkStatus';
import { useAuthStore } from '@/services/session/authStore';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { socketClient } from '@/services/socket/socketClient';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { initializeOnboarding } from '@/session/onboarding';
import { UnAuthNavigator } from '../signedOut/UnAuthNavigator';
import { BootErrorScreen } from './BootErrorScreen';
import { type GateFlags, isBootReady, isOnboardingReady } from './bootGate';
import { OfflineRibbon } from './OfflineRibbon';
import { SignedInApp } from './SignedInApp';
import { useBootConfigError } from './useBootConfigError';
import { useBootDiagnostics } from './useBootDiagnostics';

/** Holds the app's screens back until it is known which one comes first. */
export function NavigationContent() {
  useEffect(() => followAnalyticsIdentity({ initializeOnboarding }), []);
  // The outer arrow does nothing on mount and hands React the inner one as cleanup, so the socket
  // closes only when this component goes away.
  useEffect(() => () => socketClient.disconnect(), []);

  const { isOffline, isChecking } = useOfflineStatus();
  const flags = useGateFlags(isChecking);
  const bootReady = useBootReady(flags);

  const isConfigWanted = flags.authInitialized && flags.isSignedIn;
  const { userConfig, isLoadingConfig, isFetchingConfig, isError, error, refetch } =
    useUserConfigQuery(isConfigWanted);
  const fetch = {
    enabled: isConfigWanted,
    isFetching: isFetchingConfig,
    isError,
    hasData: userConfig !== null,
  };
  // The button on the error screen and the reconnect logic in useBootConfigError both use this one
  // function.
  const retry = () => void refetch();
  useBootDiagnostics({ flags, fetch, isOffline, bootReady, error });
  const isStuck = useBootConfigError(flags, fetch, bootReady, retry);

  if (!bootReady) {
    return isStuck ? (
      <BootErrorScreen isRetrying={isLoadingConfig} onRetry={retry} />
    ) : (
      <LoadingScreen />
    );
  }
  return (
    <>
      {flags.isSignedIn ? <SignedInApp isOffline={isOffline} /> : <SignedOutStart />}
      <AfterFirstFrame isInSight={isOffline}>
        {() => <OfflineRibbon isVisible={isOffline} />}
      </AfterFirstFrame>
      {/* A link can lead to what is gone, and the first screen says so at once. */}
      <Toast />
    </>
  );
}

/** The rest of the app follows while the user signs in. */
function SignedOutStart() {
  // Two waits in a row: first the native splash has to be gone, then running interactions have to
  // end, so loading the signed-in code does not compete with the first screen.
  useEffect(() => nativeSplash.onHidden(() => void runAfterInteractions(SignedInApp.preload)), []);
  return <UnAuthNavigator />;
}

function useGateFlags(isCheckingNetwork: boolean): GateFlags {
  const authInitialized = useAuthStore((state) => state.isInitialized);
  const isSignedIn = useAuthStore((state) => state.isAuthenticated);
  const isSigningOut = useAuthStore((state) => state.isSigningOut);
  const onboardingInitialized = useOnboardingStore((state) => state.isInitialized);
  const onboardingLoading = useOnboardingStore((state) => state.isLoading);
  const onboardingComplete = useOnboardingStore((state) => state.isOnboardingComplete);
  return {
    authInitialized,
    isSignedIn,
    isSigningOut,
    onboardingInitialized,
    onboardingLoading,
    onboardingComplete,
    isCheckingNetwork,
  };
}

/**
 * Remembers the last readiness seen outside a sign-out. If the user was ready and the sign-out
 * then sets onboardingComplete to null, isReady turns false but wasReady stays true, and the gate
 * stays open.
 */
function useBootReady(flags: GateFlags): boolean {
  const isReady = isOnboardingReady(flags);
  const [wasReady, setWasReady] = useState(false);
  // Setting state during render makes React render again before it draws the children. The
  // inequality ends that loop, and an effect in its place would let one render through with the
  // old value.
  if (!flags.isSigningOut && wasReady !== isReady) setWasReady(isReady);
  return isBootReady(flags, wasReady);
}
