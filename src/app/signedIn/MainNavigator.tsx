/*
 * Turns the configured navigation items into bottom tabs, each of which shows `PendingScreen` for
 * now.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NAV_ITEM_TO_SCREEN } from '@/config/navItems';
import { PendingScreen } from '../PendingScreen';
import type { MainTabs } from './mainTabs';

const Tab = createBottomTabNavigator();

export function MainNavigator({ navItems, initialRouteName }: MainTabs) {
  // Items without a screen vanish, and items that lead to the same screen share one tab at the
  // place of the first, since a navigator rejects duplicate names.
  const tabs = [...new Set(navItems.flatMap((item) => NAV_ITEM_TO_SCREEN.get(item) ?? []))];
  return (
    <Tab.Navigator initialRouteName={initialRouteName} screenOptions={{ headerShown: false }}>
      {tabs.map((name) => (
        <Tab.Screen key={name} name={name} component={PendingScreen} />
      ))}
    </Tab.Navigator>
  );
}
