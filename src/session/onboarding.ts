import { logger } from '@/platform/logger';
import { useAuthStore } from '@/services/session/authStore';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { getOnboardingCompleted, getUserConfig } from '@/services/userConfig/userConfigCache';

/**
 * Finds out from what the device knows whether the signed-in account has created its profile: the
 * restored answer first, then the account's stored flag, then its cached configuration. Without an
 * answer the store stays open for the one that the configuration fetch brings. Never rejects.
 */
export async function initializeOnboarding(): Promise<void> {
  const store = useOnboardingStore;
  if (store.getState().isInitialized) {
    logger.log('[OnboardingStore] Already initialized, skipping');
    return;
  }
  const { isInitialized: isAuthReady, isAuthenticated } = useAuthStore.getState();
  // The sign-in listener asks again once there is a session to ask about.
  if (!isAuthReady) return;
  if (!isAuthenticated) {
    store.setState({ isInitialized: true, isLoading: false, isOnboardingComplete: null });
    return;
  }

  try {
    store.setState({ isLoading: true });
    if (store.getState().isOnboardingComplete !== null) {
      store.setState({ isInitialized: true, isLoading: false });
      void syncOnboardingFromCache();
      return;
    }
    const stored = await getOnboardingCompleted();
    if (stored !== null) {
      store.setState({
        isOnboardingComplete: stored,
        isInitialized: true,
        isLoading: false,
        lastSyncedAt: Date.now(),
      });
      void syncOnboardingFromCache();
      return;
    }
    await syncOnboardingFromCache();
    const isKnown = store.getState().isOnboardingComplete !== null;
    store.setState({ isLoading: false, isInitialized: isKnown });
  } catch (error) {
    logger.error('[OnboardingStore] Initialize failed', error);
    store.setState({ isLoading: false, isInitialized: true });
  }
}

/** Takes over what the cached configuration says; no answer there changes nothing. */
export async function syncOnboardingFromCache(): Promise<void> {
  if (!useAuthStore.getState().isAuthenticated) return;
  const completed = (await getUserConfig())?.onboarding_completed;
  useOnboardingStore.setState({
    ...(typeof completed === 'boolean' && { isOnboardingComplete: completed }),
    lastSyncedAt: Date.now(),
  });
}
