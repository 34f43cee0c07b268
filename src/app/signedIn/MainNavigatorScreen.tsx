import { createContext, use } from 'react';
import { MAIN_TAB_SCREENS } from '@/config/routeNames';
import { MainNavigator } from './MainNavigator';
import type { MainTabs } from './mainTabs';

/** What the signed-in stack tells its main tabs. */
export const MainTabsContext = createContext<MainTabs>({
  navItems: [],
  initialRouteName: MAIN_TAB_SCREENS.HOME,
});

export function MainNavigatorScreen() {
  const { navItems, initialRouteName } = use(MainTabsContext);
  return (
    <MainNavigator key={initialRouteName} navItems={navItems} initialRouteName={initialRouteName} />
  );
}
