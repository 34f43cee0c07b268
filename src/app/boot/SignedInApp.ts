import { lazyScreen } from '@/app/routes/lazyScreen';
import { queryClient } from '@/services/queryClient';
import { accountScope } from '@/services/session/accountScope';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { getUserConfig } from '@/services/userConfig/userConfigCache';

/** Everything behind the sign-in. A guest does without its code. */
export const SignedInApp = lazyScreen(async () => {
  const [{ SignedInStart }] = await Promise.all([
    import('../signedIn/SignedInStart'),
    restoreUserConfig(),
  ]);
  return SignedInStart;
});

/** Lets the screens begin with the configuration of the last start, until the first fetch ends. */
async function restoreUserConfig(): Promise<void> {
  const account = accountScope();
  const stored = await getUserConfig();
  if (!stored || !account.isCurrent() || getCachedUserConfig()) return;
  queryClient.setQueryData(USER_CONFIG_QUERY_KEY, stored, { updatedAt: 0 });
}
