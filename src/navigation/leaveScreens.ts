import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { consumeFallbackDeeplink } from './links/fallbackLink';

export interface LeavingNavigation {
  canGoBack(): boolean;
  getState(): { routes: readonly { name: string }[] } | undefined;
  dispatch(action: NavigationAction): void;
}

const NO_WAY_BACK: readonly string[] = [ROOT_STACK_SCREENS.ONBOARDING, ROOT_STACK_SCREENS.AUTH];

/**
 * Closes the topmost screens, for those that onboarding can end in: the link that it left comes
 * first, and the way never leads back into signing in or onboarding.
 */
export function leaveScreens(navigation: LeavingNavigation, count = 1): void {
  if (consumeFallbackDeeplink(navigation)) return;
  const below = navigation.getState()?.routes.at(-1 - count);

  if (!navigation.canGoBack() || !below || NO_WAY_BACK.includes(below.name)) {
    const routes = [{ name: ROOT_STACK_SCREENS.MAIN }];
    navigation.dispatch(CommonActions.reset({ index: 0, routes }));
  } else if (count > 0) {
    navigation.dispatch(StackActions.pop(count));
  }
}
