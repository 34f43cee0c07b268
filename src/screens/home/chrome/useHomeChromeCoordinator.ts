import { useEffect } from 'react';
import { useTabBarVisibility } from '@/navigation/tabBarVisibility';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';

export function useIsHomeCollapsibleChromeEnabled(): boolean {
  return useUserConfigQuery().userConfig?.is_home_collapsible_chrome_enabled ?? false;
}

interface ChromeCoordination {
  collapsibleEnabled: boolean;
  /** The screen shows a skeleton or a failure in place of its tabs. */
  isRootGuardVisible: boolean;
  setIndex: (index: number) => void;
}

/** Every change of the selected top tab goes through `setTopTabIndex`, which hands it the chrome. */
export function useHomeChromeCoordinator({
  collapsibleEnabled,
  isRootGuardVisible,
  setIndex,
}: ChromeCoordination) {
  const { resetChrome, setActiveWriter } = useTabBarVisibility();

  useEffect(() => {
    if (isRootGuardVisible || !collapsibleEnabled) resetChrome();
  }, [collapsibleEnabled, isRootGuardVisible, resetChrome]);

  const setTopTabIndex = (index: number) => {
    setActiveWriter(index);
    setIndex(index);
  };

  return { resetChrome, setTopTabIndex };
}
