import { useEffect } from 'react';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { navigationRef } from '@/navigation/navigationRef';
import { logger } from '@/platform/diagnostics/logger';
import type { ReachabilityState } from '@/platform/network/reachability';
import { isEffectivelyOnline, watchReachability } from '@/services/networkStatus';
import { AUTH_ERROR_CODES, useAuthStore } from '@/services/session/authStore';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { recoverSocketConnectionIfNeeded } from '@/services/socket/connection';
import { SocketConnectionCancelledError } from '@/services/socket/socketErrors';
import { getOnboardingCompleted } from '@/services/userConfig/userConfigCache';

/** When the device comes back online: recovers the socket and puts the user where they belong. */
export function useNetworkStatus(): void {
  useEffect(() => {
    let wasOnline: boolean | null = null;

    return watchReachability({
      onInitial: (state) => {
        wasOnline = isEffectivelyOnline(state);
        logger.log('[useNetworkStatus] Initial network state', { isConnected: state.isConnected });
      },
      onChange: (state) => {
        const cameBack = handleNetworkChange(wasOnline, state);
        wasOnline = isEffectivelyOnline(state);
        if (cameBack) void handleOnlineTransition();
      },
      onFailure: (error) =>
        logger.error('[useNetworkStatus] Failed to fetch initial network state', error),
    });
  }, []);
}

function handleNetworkChange(wasOnline: boolean | null, state: ReachabilityState): boolean {
  const isCurrentlyOnline = isEffectivelyOnline(state);
  const wasOffline = wasOnline === false;
  const willProceed = wasOffline && isCurrentlyOnline;
  logger.log('[useNetworkStatus] Network state changed', {
    isCurrentlyOnline,
    wasOffline,
    isNowOnline: isCurrentlyOnline,
    willProceed,
  });
  return willProceed;
}

async function handleOnlineTransition(): Promise<void> {
  const { isAuthenticated, isInitialized, error, clearError } = useAuthStore.getState();
  logger.log('[useNetworkStatus] Network reconnected, checking auth/onboarding state');
  logger.log('[useNetworkStatus] Auth state', {
    isAuthenticated,
    isAuthInitialized: isInitialized,
  });
  if (!isInitialized) {
    logger.log('[useNetworkStatus] Auth not initialized, skipping navigation');
    return;
  }
  if (isAuthenticated) void recoverSocketAfterNetworkRegain();
  if (!navigationRef.isReady()) {
    logger.log('[useNetworkStatus] Navigation not ready, skipping navigation checks');
    return;
  }
  if (!isAuthenticated) {
    navigateToAuth();
    return;
  }

  if (error?.code === AUTH_ERROR_CODES.REFRESH_FAILED) clearError();
  try {
    const isAnswered = await navigateFromStoredOnboardingState();
    if (!isAnswered) navigateFromOnboardingStore();
  } catch (failure) {
    logger.error('[useNetworkStatus] Error checking onboarding status', failure);
  }
}

async function recoverSocketAfterNetworkRegain(): Promise<void> {
  try {
    await recoverSocketConnectionIfNeeded();
  } catch (error) {
    if (error instanceof SocketConnectionCancelledError) {
      logger.info('[useNetworkStatus] Socket recovery cancelled');
    } else {
      logger.error('[useNetworkStatus] Socket recovery failed', error);
    }
  }
}

function navigateToAuth(): void {
  logger.log('[useNetworkStatus] User not authenticated, navigating to login');
  resetToRoot(ROOT_STACK_SCREENS.AUTH);
}

/** False when nothing is stored for this account. */
async function navigateFromStoredOnboardingState(): Promise<boolean> {
  const onboardingCompletedFromStorage = await getOnboardingCompleted();
  logger.log('[useNetworkStatus] Checked onboarding from async storage', {
    onboardingCompletedFromStorage,
  });
  if (onboardingCompletedFromStorage === null) return false;
  if (onboardingCompletedFromStorage) {
    logger.log(
      '[useNetworkStatus] User already completed onboarding (from storage), staying on current screen',
    );
    return true;
  }
  logger.log('[useNetworkStatus] User needs onboarding (from storage), navigating to onboarding');
  resetToRoot(ROOT_STACK_SCREENS.ONBOARDING);
  return true;
}

function navigateFromOnboardingStore(): void {
  const { isOnboardingComplete, isInitialized } = useOnboardingStore.getState();
  logger.log('[useNetworkStatus] Storage returned null, checking store', {
    isOnboardingComplete,
    isOnboardingInitialized: isInitialized,
  });
  if (!isInitialized || isOnboardingComplete !== false) {
    logger.log('[useNetworkStatus] No navigation needed, user state is valid');
    return;
  }
  logger.log('[useNetworkStatus] User needs onboarding (from store), navigating to onboarding');
  resetToRoot(ROOT_STACK_SCREENS.ONBOARDING);
}

/** Whoever is there already keeps what they have typed. */
function resetToRoot(name: string): void {
  const current = navigationRef.getRootState();
  if (current?.routes[current.index]?.name === name) return;
  navigationRef.resetRoot({ index: 0, routes: [{ name }] });
}
