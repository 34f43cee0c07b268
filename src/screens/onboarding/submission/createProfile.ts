/*
 * Turns a submitted profile into a server reply, merges that reply over the cached user
 * configuration, and hands the result to the step that leaves onboarding. The merged configuration
 * feeds the device's store, the welcome popup, the analytics properties and the query cache. The
 * session is checked again after each awaited step, because the account may have changed during
 * the wait. Analytics calls are started but not awaited, so they do not hold up the way out.
 */
import { preloadWelcomeImages, resolveWelcomePopupData } from '@/components/welcome/welcomePopup';
import { pendingLink } from '@/navigation/links/pendingLink';
import { logger } from '@/platform/diagnostics/logger';
import { getItem, MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { identify, setMixpanelUserProperties, trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { logFBCompleteRegistration } from '@/services/analytics/facebookEvents';
import { apiService } from '@/services/api/apiService';
import { setUserIdentifier } from '@/services/crashReporting';
import { homeTabsQueryOptions } from '@/services/home/homeTabsQuery';
import { queryClient } from '@/services/queryClient';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import {
  getUserConfig,
  setOnboardingCompleted,
  setUserConfig,
} from '@/services/userConfig/userConfigCache';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import { leaveOnboarding, type OnboardingNavigation } from './leaveOnboarding';
import { mergeAnswer, type NewProfile, readAnswer } from './profile';

/**
 * Sends the profile, makes the device know of it, and leaves onboarding. Ends quietly once the
 * session is over; every other failure rejects, and the user can send again.
 */
export async function createProfile(
  profile: NewProfile,
  navigation: OnboardingNavigation,
  isCurrent: () => boolean,
): Promise<void> {
  // Read once, before the request, so that the link sent to the server is the same one that
  // leaveOnboarding later falls back on.
  const waitingLink = pendingLink();
  const answer = readAnswer(await sendProfile(profile, waitingLink));
  if (!isCurrent()) return;
  // A configuration that was asked for before the profile existed would take it back.
  void queryClient.cancelQueries({ queryKey: USER_CONFIG_QUERY_KEY });
  // Most new users go on to the home feed.
  void queryClient.prefetchQuery(homeTabsQueryOptions());

  // Read before setUserConfig replaces it, since mergeAnswer takes from here the fields that the
  // answer lacks.
  const cached = await getUserConfig();
  if (!isCurrent()) return;
  setItem(MMKV_KEYS.isFirstVisit, 'true');
  reportRegistration(cached);

  const config = mergeAnswer(cached, answer, profile);
  await setUserConfig(config, isCurrent);
  if (!isCurrent()) return;
  prepareWelcome(config, isRange(profile) ? 'MultiStepOnboarding' : 'Onboarding');
  reportPerson(profile, config);

  await setOnboardingCompleted(true, isCurrent);
  if (!isCurrent()) return;
  // From here on in one turn: no screen may react to the completion before the way out is taken.
  useOnboardingStore.getState().setOnboardingComplete(true);
  queryClient.setQueryData<UserConfig>(USER_CONFIG_QUERY_KEY, config);
  leaveOnboarding(navigation, { answer, config, waitingLink });
}

/**
 * The test is for undefined, so an upper bound of 0 still counts as a range.
 */
const isRange = (profile: NewProfile): profile is NewProfile & { ageUpper: number } =>
  profile.ageUpper !== undefined;

/**
 * For a range, age is the lower bound: age 25 with ageUpper 34 goes out as ageLower 25 and
 * ageUpper 34. Without ageUpper, 25 goes out as the age itself.
 */
function sendProfile(profile: NewProfile, deeplink: string | null): Promise<unknown> {
  const { name, gender, age } = profile;
  return isRange(profile)
    ? apiService.completeOnboardingMultiStep({
        fullName: name,
        gender,
        ageLower: age,
        ageUpper: profile.ageUpper,
        deeplink,
      })
    : apiService.completeOnboarding(name, gender, age, deeplink, { attachAttribution: true });
}

/**
 * Works from the cached configuration, as the merged one does not exist yet. A user_id of 7 is
 * sent as "7", and a missing configuration or id as empty text.
 */
function reportRegistration(cached: UserConfig | null): void {
  trackEvent(ANALYTICS_EVENTS.ONBOARDING_COMPLETED);
  const userId = cached?.user?.user_id;
  void logFBCompleteRegistration(getItem(MMKV_KEYS.authItemSource) ?? '', String(userId ?? ''));
}

/** The home screen greets a new user at the first visit. */
function prepareWelcome({ onboarding_metadata: metadata }: UserConfig, logTag: string): void {
  const popup = metadata?.popup;
  logger.info(`[${logTag}] Welcome popup data in mergedConfig:`, Boolean(popup));
  if (!popup) return;
  // resolveWelcomePopupData is handed nothing, so the popup is stored before it is called.
  setItem(MMKV_KEYS.WELCOME_POPUP_DATA, JSON.stringify(popup));
  preloadWelcomeImages(resolveWelcomePopupData());
}

function reportPerson(profile: NewProfile, { user }: UserConfig): void {
  const providerId = getItem(MMKV_KEYS.FIREBASE_USER_ID) ?? '';
  const storedId = getItem(MMKV_KEYS.USER_ID);
  // The id is stored as text. "1234" becomes 1234, which gives a mod_id of 4 below; without a
  // stored id both stay null.
  const userId = storedId === null ? null : Number.parseInt(storedId, 10);
  void identify(providerId, userId);
  setUserIdentifier(providerId, userId);

  const { name, gender, age } = profile;
  // Optional properties are left out instead of being sent empty. A range of 25 to 34 sends age
  // 25, age_lower 25 and age_upper 34; a single age sends neither bound.
  setMixpanelUserProperties({
    name,
    age,
    gender: gender.toLowerCase(),
    mod_id: userId === null ? null : userId % 10,
    ...(user?.signedup_on && { signup_date: user.signedup_on }),
    ...(isRange(profile) && { age_lower: age, age_upper: profile.ageUpper }),
  });
}
