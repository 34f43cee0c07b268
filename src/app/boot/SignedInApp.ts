import { lazyScreen } from '@/app/routes/lazyScreen';
import { resolveMainTabs } from '@/app/signedIn/tabs/mainTabs';
import { MAIN_TAB_SCREENS } from '@/config/routeNames';
import { initializeAppVersion } from '@/services/api/requestHeaders';
import { homeTabsQueryOptions } from '@/services/home/homeTabsQuery';
import { resetSessionDismissal } from '@/services/notificationPermission/permissionState';
import { queryClient } from '@/services/queryClient';
import { accountScope } from '@/services/session/accountScope';
import { useAuthStore } from '@/services/session/authStore';
import { shouldRefreshToken } from '@/services/session/tokens';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { getUserConfig } from '@/services/userConfig/userConfigCache';
import { userConfigQueryOptions } from '@/services/userConfig/userConfigQuery';
import { providerSignOutMark } from '@/session/providerSignOutMark';

/** Everything behind the sign-in. A guest does without its code. */
export const SignedInApp = lazyScreen(async () => {
  const [{ SignedInStart }] = await Promise.all([
    import('../signedIn/SignedInStart'),
    restoreUserConfig(),
  ]);
  return SignedInStart;
});

/** What a signed-in start is going to need travels while the app sets itself up. */
export function preloadForRestoredSession(): void {
  if (!useAuthStore.getState().isAuthenticated) return;
  SignedInApp.preload();
  void prefetchHome();
}

/** Only with a session that needs no word from the identity provider, and a start on home. */
export async function prefetchHome(): Promise<void> {
  const account = accountScope();
  const config = await getUserConfig();
  const isSessionGood =
    account.isCurrent() &&
    !providerSignOutMark.isSet() &&
    !shouldRefreshToken(useAuthStore.getState().tokenExpiresAt);
  if (!isSessionGood || !config?.onboarding_completed) return;
  if (resolveMainTabs(config).initialRouteName !== MAIN_TAB_SCREENS.HOME) return;

  // The request tells of both, and the start would see to them only later.
  initializeAppVersion();
  resetSessionDismissal();
  await Promise.all([
    queryClient.prefetchQuery(homeTabsQueryOptions()),
    // A fetch that began with the first screen would have all its readers draw themselves again.
    queryClient.prefetchQuery(userConfigQueryOptions),
  ]);
}

/** Lets the screens begin with the configuration of the last start, until the first fetch ends. */
async function restoreUserConfig(): Promise<void> {
  const account = accountScope();
  const stored = await getUserConfig();
  if (!stored || !account.isCurrent() || getCachedUserConfig()) return;
  queryClient.setQueryData(USER_CONFIG_QUERY_KEY, stored, { updatedAt: 0 });
}
