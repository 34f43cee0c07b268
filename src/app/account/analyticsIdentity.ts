/*
 * Follows sign-in reports and passes the user on to analytics in two steps, first by uid and later
 * with the profile. Between the steps the user may change or leave, so each report gets its own
 * isCurrent check, which is asked again after every wait. The counter and the pending profile are
 * shared by all reports of one call.
 */
import { logger } from '@/platform/diagnostics/logger';
import { identityProvider } from '@/platform/identity/identityProvider';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';
import { getAdvertisingId } from '@/services/advertisingId';
import {
  setMixpanelSuperProperties,
  setMixpanelUserProperties,
} from '@/services/analytics/analytics';
import { accountScope } from '@/services/session/accountScope';
import { useAuthStore } from '@/services/session/authStore';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { daysFromSignup } from '@/services/userConfig/daysFromSignup';
import { getUserConfig } from '@/services/userConfig/userConfigCache';
import type { UserConfigUser } from '@/services/userConfig/userConfigSchema';
import { identifyUser } from '@/session/identifyUser';

interface AnalyticsIdentityOptions {
  /** Finds out whether the signed-in user has created a profile. */
  initializeOnboarding(): Promise<void>;
}

const ADVERTISING_ID_DELAY_MS = 500;

/**
 * Ties analytics and crash reports to whoever the identity provider reports: at once with the ids
 * at hand, and once the screen has settled with the cached profile. Returns the function that ends
 * it.
 */
export function followAnalyticsIdentity({
  initializeOnboarding,
}: AnalyticsIdentityOptions): () => void {
  // Grows with every report, also one of nobody, and when following ends. With two quick sign-ins
  // the first holds 1 while this is 2, so the first is out of date.
  let latestReport = 0;
  let pendingProfile: { cancel(): void } | null = null;

  const unsubscribe = identityProvider.onAuthStateChanged(async (user) => {
    pendingProfile?.cancel();
    pendingProfile = null;
    latestReport += 1;
    if (!user) return;

    const report = latestReport;
    const account = accountScope();
    const isCurrent = () =>
      report === latestReport &&
      account.isCurrent() &&
      identityProvider.currentUser()?.uid === user.uid &&
      !useAuthStore.getState().isSigningOut;

    void identifyUser(user.uid);
    // Null means not known yet; true and false both skip the lookup.
    if (useOnboardingStore.getState().isOnboardingComplete === null) {
      await syncOnboarding(initializeOnboarding);
    }
    // Another report may have come in during the lookup, and its pending profile must not be
    // overwritten by this older one.
    if (!isCurrent()) return;
    pendingProfile = runAfterInteractions(() => void sendProfile(user.uid, isCurrent));
  });

  // Read early; the push registration, which sends it, asks again.
  const advertisingIdTimer = setTimeout(getAdvertisingId, ADVERTISING_ID_DELAY_MS);

  return () => {
    // Unsubscribing does not stop a listener that is still waiting; the raised counter does.
    latestReport += 1;
    unsubscribe();
    pendingProfile?.cancel();
    clearTimeout(advertisingIdTimer);
  };
}

/**
 * A failed lookup is only logged, so the profile is still sent.
 */
async function syncOnboarding(initializeOnboarding: () => Promise<void>): Promise<void> {
  try {
    useOnboardingStore.setState({ isInitialized: false });
    await initializeOnboarding();
  } catch (error) {
    logger.error('[NavigationContent] Failed to sync onboarding status', error);
  }
}

async function sendProfile(uid: string, isCurrent: () => boolean): Promise<void> {
  if (!isCurrent()) return;
  const user = (await getUserConfig())?.user;
  // Reading the profile takes time, hence the second check. Without a backend id nothing more is
  // sent.
  if (!isCurrent() || !user?.user_id) return;

  void identifyUser(uid, String(user.user_id));
  setMixpanelUserProperties(profileProperties(user, user.user_id));
  const dfs = daysFromSignup(user.signedup_on);
  // Compared with null because 0 days is a valid value that must be sent.
  if (dfs !== null) setMixpanelSuperProperties({ dfs });
}

function profileProperties(
  { name, age, gender, signedup_on }: UserConfigUser,
  userId: number,
): Record<string, unknown> {
  // A missing sign-up date leaves its key out altogether. For user 857 mod_id is 7.
  return {
    name,
    age,
    gender: gender?.toLowerCase(),
    ...(signedup_on && { signup_date: signedup_on }),
    mod_id: userId % 10,
  };
}
