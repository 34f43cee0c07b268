import { useEffect, useLayoutEffect } from 'react';
import { useAttribution } from '@/app/links/attribution';
import { MIXPANEL_PROJECT_TOKEN } from '@/config/buildConfig';
import { mixpanelAnalytics } from '@/platform/analyticsVendors/productAnalytics';
import { logger } from '@/platform/diagnostics/logger';
import { nativeSplash } from '@/platform/launchScreen/nativeSplash';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';
import { onMinute } from '@/platform/lifecycle/clock';
import { wait } from '@/platform/lifecycle/Timer';
import { clearFallbackDeeplink } from '@/platform/storage/storage';
import { initializeAppVersion } from '@/services/api/requestHeaders';
import { initializeCrashlytics } from '@/services/crashReporting';
import { useAuthStore } from '@/services/session/authStore';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { logSplashState, syncSplashCampaign } from '@/services/splashCampaign/splashCampaign';
import { setInitialLaunch } from '@/services/userConfig/localDocuments';
import { renewOverdueUserConfig } from '@/services/userConfig/renewal';
import { initializeOnboarding } from '@/session/onboarding';
import { configAtFirst, hasConfirmedPreAppConfig } from '@/session/preAppConfig';
import { initialize as initializeAuth } from '@/session/startUp';
import { setupTokenRefreshInterval } from '@/session/tokenManager';
import { initializeNetworkState } from './networkStateLog';

// Loaded at once, so that the developers' list begins with the first request.
if (__DEV__) {
  const { startRequestInspector }: typeof import('@/platform/network/requestInspector') =
    require('@/platform/network/requestInspector');
  startRequestInspector();
}

/** How long a start with a picture of its own keeps showing it. */
const PICTURE_SHOWN_MS = 500;

/** The steps that start the app, each once; what the first screen does not need waits for it. */
export function useStartUp(): void {
  // Before the first frame, so that this already shows the app.
  useLayoutEffect(() => {
    let isWanted = true;
    void showLaunchPicture().then(() => {
      if (isWanted) void nativeSplash.hide();
    });
    return () => {
      isWanted = false;
    };
  }, []);

  useEffect(() => {
    void logSplashState();
    initializeNetworkState();
    const stopTokenRefresh = setupTokenRefreshInterval();
    const stopRenewing = onMinute(renewOverdueUserConfig);
    const initialization = runAfterInteractions(() => void initializeStores());
    return () => {
      stopTokenRefresh();
      stopRenewing();
      initialization.cancel();
    };
  }, []);

  useAttribution();
}

async function showLaunchPicture(): Promise<void> {
  if (await hasLaunchPicture()) await wait(PICTURE_SHOWN_MS);
}

async function hasLaunchPicture(): Promise<boolean> {
  const picked = await nativeSplash.getPickedSplash();
  if (picked) return picked.source === 'remote' || picked.index >= 0;
  const index = await nativeSplash.getPickedIndex();
  return index !== null && index >= 0;
}

async function initializeStores(): Promise<void> {
  initializeCrashlytics();
  await initializeAuth().catch((error) => logger.error('[App] Auth initialization error:', error));

  const { isAuthenticated } = useAuthStore.getState();
  try {
    await Promise.all([
      isAuthenticated && hasConfirmedPreAppConfig ? undefined : configAtFirst(),
      initializeOnboarding(),
      initializeAppVersion(),
    ]);
  } catch (error) {
    logger.error('[App] Store initialization error:', error);
  }

  if (useOnboardingStore.getState().isOnboardingComplete) clearFallbackDeeplink();
  void setInitialLaunch(true);
  void mixpanelAnalytics.initialize(MIXPANEL_PROJECT_TOKEN);
  void syncSplashCampaign();
}
