/*
 * Keeps the configuration for the tabs in local state that has two sources. A new object from the
 * query replaces it during render, and the stored copy replaces it after navigation or on return
 * to the foreground. Whichever came last is returned.
 */
import { useEffect, useState } from 'react';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { navigationRef } from '@/navigation/navigationRef';
import { logger } from '@/platform/diagnostics/logger';
import { appState } from '@/platform/lifecycle/appState';
import { getUserConfig } from '@/services/userConfig/userConfigCache';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';

/**
 * The user configuration that shapes the tabs. It follows the query, and takes over the stored copy
 * on every move among the main tabs or back to them, and when the app returns to the foreground.
 */
export function useFreshUserConfig(): UserConfig | null {
  const { userConfig } = useUserConfigQuery();
  const [config, setConfig] = useState(userConfig);
  const [followed, setFollowed] = useState(userConfig);
  // The query's value is compared with the one last followed, not with config: otherwise a stored
  // copy would be overwritten on the next render. Setting state while rendering makes React render
  // again at once, and the updated followed value ends the loop.
  if (userConfig !== followed) {
    setFollowed(userConfig);
    setConfig(userConfig);
  }

  useEffect(() => {
    let isMounted = true;
    const takeStored = async () => {
      const stored = await getUserConfig();
      // The read may finish after unmounting, and an empty store must not wipe the configuration
      // in use.
      if (isMounted && stored) setConfig(stored);
      return stored !== null;
    };

    const stopFollowing = navigationRef.addListener('state', () => {
      const root = navigationRef.getRootState();
      // The listener hears moves anywhere in the navigation tree; only those that end with the
      // main tabs on top of the root stack cause a read.
      if (root?.routes[root.index]?.name === ROOT_STACK_SCREENS.MAIN) void takeStored();
    });
    const stopWatching = appState.subscribe(async (state) => {
      if (state !== 'active') return;
      logger.log('[AuthNavigator] App became active, refreshing user config');
      try {
        if (await takeStored()) {
          logger.log('[AuthNavigator] User config refreshed on foreground');
        }
      } catch (error) {
        logger.error('[AuthNavigator] Failed to refresh user config on foreground', error);
      }
    });
    return () => {
      isMounted = false;
      stopFollowing();
      stopWatching();
    };
  }, []);

  return config;
}
