import { type NavigationAction, StackActions } from '@react-navigation/native';
import { resolveNavItems, shownTab } from '@/config/navItems';
import { MAIN_TAB_SCREENS, ROOT_STACK_SCREENS, type TabName } from '@/config/routeNames';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';

interface BackNavigation {
  canGoBack(): boolean;
  goBack(): void;
  dispatch(action: NavigationAction): void;
}

/**
 * Leaves a screen. Where a link has left nothing beneath it the main tabs take its place, so there
 * is never a second set of them and no way back to the screen that was left.
 */
export function goBackOrToTab(
  navigation: BackNavigation,
  tab: TabName = MAIN_TAB_SCREENS.HOME,
): void {
  if (navigation.canGoBack()) navigation.goBack();
  else goToTab(navigation, tab);
}

/** Returns to the main tabs that are on the stack, or puts them in the screen's place. */
export function goToTab(
  navigation: Pick<BackNavigation, 'dispatch'>,
  tab: TabName = MAIN_TAB_SCREENS.HOME,
): void {
  const screen = shownTab(tab, resolveNavItems(getCachedUserConfig()));
  navigation.dispatch(StackActions.popTo(ROOT_STACK_SCREENS.MAIN, { screen }));
}
