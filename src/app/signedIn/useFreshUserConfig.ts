import { useEffect, useState } from 'react';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { appState } from '@/platform/appState';
import { logger } from '@/platform/logger';
import type { UserConfig } from '@/services/userConfig/types';
import { getUserConfig } from '@/services/userConfig/userConfigCache';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';

/**
 * The user configuration that shapes the tabs. It follows the query, and takes over the stored copy
 * whenever the main tabs come back to the front or the app does.
 */
export function useFreshUserConfig(focusedRoute: string | undefined, routeState: unknown) {
  const { userConfig } = useUserConfigQuery();
  const [config, setConfig] = useState<UserConfig | null>(userConfig);

  useEffect(() => setConfig(userConfig), [userConfig]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a switch between the tabs counts too
  useEffect(() => {
    if (focusedRoute !== ROOT_STACK_SCREENS.MAIN) return;
    return readStored(setConfig);
  }, [focusedRoute, routeState]);

  useEffect(() => {
    let stopReading = () => {};
    const unsubscribe = appState.subscribe((state) => {
      if (state !== 'active') return;
      logger.log('[AuthNavigator] App became active, refreshing user config');
      stopReading();
      stopReading = readStored((stored) => {
        setConfig(stored);
        logger.log('[AuthNavigator] User config refreshed on foreground');
      });
    });
    return () => {
      unsubscribe();
      stopReading();
    };
  }, []);

  return config;
}

function readStored(use: (config: UserConfig) => void): () => void {
  let isWanted = true;
  getUserConfig()
    .then((stored) => {
      if (isWanted && stored) use(stored);
    })
    .catch((error) =>
      logger.error('[AuthNavigator] Failed to refresh user config on foreground', error),
    );
  return () => {
    isWanted = false;
  };
}
