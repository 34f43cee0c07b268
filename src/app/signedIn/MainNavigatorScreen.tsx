import { use } from 'react';
import { MainNavigator } from './MainNavigator';
import { MainTabsContext } from './MainTabsProvider';

/** The main tabs, built anew when they are to start on another one. */
export function MainNavigatorScreen() {
  const { navItems, initialRouteName } = use(MainTabsContext);
  return (
    <MainNavigator key={initialRouteName} navItems={navItems} initialRouteName={initialRouteName} />
  );
}
