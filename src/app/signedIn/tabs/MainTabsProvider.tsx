import { createContext, type ReactNode, useMemo } from 'react';
import { useFreshUserConfig } from '@/app/signedIn/useFreshUserConfig';
import type { TabName } from '@/config/routeNames';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { type MainTabs, resolveMainTabs } from './mainTabs';

/** Null while nobody knows the tabs: right after the first sign-in on a device. */
export const MainTabsContext = createContext<MainTabs | null>(null);

/** Tells the main tabs their shape. They hear of a new configuration only when it changes that. */
export function MainTabsProvider({
  forcedTab,
  children,
}: {
  forcedTab?: TabName;
  children: ReactNode;
}) {
  const config = useFreshUserConfig();
  const { isLoadingConfig } = useUserConfigQuery();
  const isKnown = config !== null || !isLoadingConfig;

  const { navItems, initialRouteName } = resolveMainTabs(config, forcedTab);
  const itemList = navItems.join();
  const tabs = useMemo(
    () => (isKnown ? { navItems: itemList.split(','), initialRouteName } : null),
    [isKnown, itemList, initialRouteName],
  );
  return <MainTabsContext value={tabs}>{children}</MainTabsContext>;
}
