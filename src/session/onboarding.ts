import { logger } from '@/platform/diagnostics/logger';
import { accountScope } from '@/services/session/accountScope';
import { useAuthStore } from '@/services/session/authStore';
import { onboardingService } from '@/services/session/onboardingService';
import { type OnboardingState, useOnboardingStore } from '@/services/session/onboardingStore';
import { getOnboardingCompleted } from '@/services/userConfig/userConfigCache';

/**
 * Finds out from what the device knows whether the signed-in account has created its profile: the
 * restored answer first, then the account's stored flag, then its cached configuration. Without an
 * answer the store stays open for the one that the configuration fetch brings. Never rejects.
 */
export async function initializeOnboarding(): Promise<void> {
  const { isInitialized, isOnboardingComplete } = useOnboardingStore.getState();
  if (isInitialized) {
    logger.log('[OnboardingStore] Already initialized, skipping');
    return;
  }
  const { isInitialized: isAuthReady, isAuthenticated } = useAuthStore.getState();
  // The sign-in listener asks again once there is a session to ask about.
  if (!isAuthReady) return;
  if (!isAuthenticated) {
    useOnboardingStore.setState({
      isInitialized: true,
      isLoading: false,
      isOnboardingComplete: null,
    });
    return;
  }

  const update = updateForSession();
  try {
    update({ isLoading: true });
    if (isOnboardingComplete !== null) {
      update({ isInitialized: true, isLoading: false });
      void syncFromAPI();
      return;
    }
    const stored = await getOnboardingCompleted();
    if (stored !== null) {
      update({
        isOnboardingComplete: stored,
        isInitialized: true,
        isLoading: false,
        lastSyncedAt: Date.now(),
      });
      void syncFromAPI();
      return;
    }
    await syncFromAPI();
    const isKnown = useOnboardingStore.getState().isOnboardingComplete !== null;
    update({ isLoading: false, isInitialized: isKnown });
  } catch (error) {
    logger.error('[OnboardingStore] Initialize failed', error);
    update({ isLoading: false, isInitialized: true });
  }
}

/**
 * Takes over what the cached configuration says; no answer there changes nothing. Never rejects.
 */
export async function syncFromAPI(): Promise<void> {
  if (!useAuthStore.getState().isAuthenticated) {
    logger.log('[OnboardingStore] Nobody is signed in, skipping sync');
    return;
  }
  const update = updateForSession();
  const status = await onboardingService.getOnboardingStatus();
  update({
    ...(status !== null && { isOnboardingComplete: status }),
    lastSyncedAt: Date.now(),
  });
}

/** Changes the store as long as nobody signs out: an answer must not reach the next account. */
function updateForSession(): (change: Partial<OnboardingState>) => void {
  return accountScope().guard((change) => useOnboardingStore.setState(change));
}
