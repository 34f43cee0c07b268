import { queryOptions, useQuery } from '@tanstack/react-query';
import { resolveNavItems } from '@/config/navItems';
import { initializeScreenRecording } from '@/platform/analyticsVendors/sessionReplay';
import { identityProvider } from '@/platform/identity/identityProvider';
import { MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { identify } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { processExternalEventsFromConfig } from '@/services/analytics/externalEvents';
import { filterFiredEvents, fireOneTimeEvent } from '@/services/analytics/oneTimeEvents';
import { apiService } from '@/services/api/apiService';
import { getClientEventsUserId, setClientEventsUserId } from '@/services/clientEvents/recorder';
import { resetSession } from '@/services/clientEvents/session';
import { receiveCheckin, useDailyCheckinStore } from '@/services/dailyCheckinStore';
import { type AccountScope, accountScope } from '@/services/session/accountScope';
import { useAuthStore } from '@/services/session/authStore';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { useChatThemeStore } from '@/theme/themeStore';
import { localDateText } from '@/values/localDate';
import { getCachedUserConfig } from './cachedUserConfig';
import { USER_CONFIG_QUERY_KEY } from './queryKey';
import { noteUserConfigAnswer } from './renewal';
import { getUserConfig, setUserConfig } from './userConfigCache';
import { readUserConfig, type UserConfig } from './userConfigSchema';

interface UserConfigSession {
  account: AccountScope;
  firebaseUid: string | null;
}

const STALE_AFTER_MS = 5 * 60_000;
const DROPPED_AFTER_MS = 10 * 60_000;

export const userConfigQueryOptions = queryOptions({
  queryKey: USER_CONFIG_QUERY_KEY,
  queryFn: fetchUserConfig,
  staleTime: STALE_AFTER_MS,
  gcTime: DROPPED_AFTER_MS,
  retry: 2,
});

/**
 * The user configuration as screens read it. Only a reader that passes true starts a fetch; the
 * others follow the cached copy.
 */
export function useUserConfigQuery(enabled?: boolean) {
  const query = useQuery({
    ...userConfigQueryOptions,
    enabled: Boolean(enabled),
    refetchOnWindowFocus: false,
    // Not only when stale: a stored copy that stood in while offline counts as fresh.
    refetchOnReconnect: 'always',
  });
  const userConfig = query.data ?? null;

  // Getters, since a screen is drawn again for every field of the query that was read for it.
  return {
    userConfig,
    onboardingComplete: userConfig?.onboarding_completed ?? null,
    get isLoadingConfig() {
      return query.isLoading;
    },
    get isFetchingConfig() {
      return query.isFetching;
    },
    get isError() {
      return query.isError;
    },
    get error() {
      return query.error;
    },
    refetch: query.refetch,
  };
}

/**
 * Fetches the configuration and brings everything that it steers up to date. Without an answer the
 * copy in force stays, or the user's stored one stands in. Null when the session ended or the fetch was cancelled meanwhile:
 * then nothing was changed.
 */
export async function fetchUserConfig({
  signal,
}: {
  signal?: AbortSignal;
} = {}): Promise<UserConfig | null> {
  const session = captureUserConfigSession();
  const isCurrent = () => !signal?.aborted && isUserConfigSessionCurrent(session);
  if (!isCurrent()) return null;
  const askedOn = localDateText();

  try {
    const document = await apiService.getUserConfig();
    if (!isCurrent() || !document) return null;
    const answer = readUserConfig(document);
    adoptIdentity(answer, session.firebaseUid);

    const cached = await getUserConfig();
    if (!isCurrent()) return null;
    const config = keepProfileEdits(answer, cached);
    await setUserConfig(config, isCurrent);
    if (!isCurrent()) return null;

    applyUserConfig(config);
    noteUserConfigAnswer(askedOn);
    return config;
  } catch (error) {
    if (!isCurrent()) return null;
    // The stored copy lacks what was changed since, such as a claim.
    const cached = getCachedUserConfig() ?? (await getUserConfig());
    if (!isCurrent()) return null;
    if (!cached) throw error;
    applyChatTheme(cached);
    return cached;
  }
}

function captureUserConfigSession(): UserConfigSession {
  return {
    account: accountScope(),
    firebaseUid: identityProvider.currentUser()?.uid ?? null,
  };
}

function isUserConfigSessionCurrent({ account, firebaseUid }: UserConfigSession): boolean {
  const { isAuthenticated, isSigningOut } = useAuthStore.getState();
  return (
    isAuthenticated &&
    !isSigningOut &&
    account.isCurrent() &&
    (identityProvider.currentUser()?.uid ?? null) === firebaseUid
  );
}

/** Tells storage, analytics and client events which backend user this is. */
function adoptIdentity({ user }: UserConfig, firebaseUid: string | null): void {
  if (!user?.user_id) return;
  const userId = String(user.user_id);

  if (firebaseUid) void identify(firebaseUid, Number.parseInt(userId, 10));
  setItem(MMKV_KEYS.USER_ID, userId);
  if (getClientEventsUserId() !== userId) {
    setClientEventsUserId(userId);
    resetSession();
  }
}

/** A name or e-mail address that the server does not echo yet survives the refetch. */
function keepProfileEdits(config: UserConfig, cached: UserConfig | null): UserConfig {
  if (!cached?.user) return config;
  const { user } = config;
  return {
    ...config,
    user: {
      ...user,
      name: user?.name || cached.user.name || null,
      email: user?.email || cached.user.email || user?.email,
    },
  };
}

function applyUserConfig(config: UserConfig): void {
  if (config.is_coins_flow_enabled !== true) useDailyCheckinStore.getState().dismiss();
  else if (config.daily_checkin_doc) receiveCheckin(config.daily_checkin_doc);

  applyChatTheme(config);

  // Link routing reads these two while no configuration is at hand.
  setItem(MMKV_KEYS.STUDIO_ENABLED, config.studio_doc ? '1' : '0');
  setItem(MMKV_KEYS.NAV_ITEMS, resolveNavItems(config).join(','));

  if (config.events) {
    setItem(MMKV_KEYS.events, JSON.stringify(filterFiredEvents(config.events)));
    void fireOneTimeEvent({ eventName: ANALYTICS_EVENTS.FIRST_AUTH_COMPLETED });
  }
  processExternalEventsFromConfig(config.external_events);
  if (config.screen_recording) {
    void initializeScreenRecording(config.screen_recording, config.user?.user_id?.toString());
  }

  applyOnboardingState(config);
}

function applyChatTheme({ default_chat_theme: theme }: UserConfig): void {
  const isKnown = theme === 'light' || theme === 'dark';
  useChatThemeStore.getState().setDefaultChatTheme(isKnown ? theme : null);
}

function applyOnboardingState({ onboarding_completed: completed }: UserConfig): void {
  if (completed === undefined) return;
  const { isOnboardingComplete, isInitialized, setOnboardingComplete } =
    useOnboardingStore.getState();
  if (isOnboardingComplete !== Boolean(completed)) setOnboardingComplete(Boolean(completed));
  if (!isInitialized) useOnboardingStore.setState({ isInitialized: true });
}
