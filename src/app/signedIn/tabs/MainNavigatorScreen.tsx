import { use, useEffect } from 'react';
import { LazyLoadingScreen } from '@/app/routes/lazyScreen';
import { loadAhead } from './loadAhead';
import { MainNavigator } from './MainNavigator';
import { MainTabsContext } from './MainTabsProvider';

/** The main tabs, built anew when they are to start on another one. */
export function MainNavigatorScreen() {
  const tabs = use(MainTabsContext);
  useEffect(loadAhead, []);
  if (!tabs) return <LazyLoadingScreen />;
  return <MainNavigator key={tabs.initialRouteName} {...tabs} />;
}
