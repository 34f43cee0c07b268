import { createContext, type ReactNode, useMemo } from 'react';
import { MAIN_TAB_SCREENS } from '@/config/routeNames';
import { type MainTabs, resolveMainTabs } from './mainTabs';
import { useFreshUserConfig } from './useFreshUserConfig';

export const MainTabsContext = createContext<MainTabs>({
  navItems: [],
  initialRouteName: MAIN_TAB_SCREENS.HOME,
});

/** Tells the main tabs their shape. They hear of a new configuration only when it changes that. */
export function MainTabsProvider({
  forcedTab,
  children,
}: {
  forcedTab?: string;
  children: ReactNode;
}) {
  const { navItems, initialRouteName } = resolveMainTabs(useFreshUserConfig(), forcedTab);
  const itemList = navItems.join();
  const tabs = useMemo(
    () => ({ navItems: itemList.split(','), initialRouteName }),
    [itemList, initialRouteName],
  );
  return <MainTabsContext value={tabs}>{children}</MainTabsContext>;
}
