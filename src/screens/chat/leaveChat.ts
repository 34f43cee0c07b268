import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { CHAT_STACK_SCREENS, ROOT_STACK_SCREENS } from '@/config/routeNames';
import { consumeFallbackDeeplink } from '@/navigation/links/fallbackLink';

interface ChatNavigation {
  canGoBack(): boolean;
  getState(): { routes: readonly { name: string }[] } | undefined;
  dispatch(action: NavigationAction): void;
}

const NO_WAY_BACK: readonly unknown[] = [ROOT_STACK_SCREENS.ONBOARDING, ROOT_STACK_SCREENS.AUTH];

/** Goes below all chats that lie on each other, and never back into signing in or onboarding. */
export function leaveChat(navigation: ChatNavigation): void {
  if (consumeFallbackDeeplink(navigation)) return;
  const fromTop = (navigation.getState()?.routes ?? []).map(({ name }) => name).reverse();
  const below = fromTop.findIndex((name) => name !== CHAT_STACK_SCREENS.MESSAGE);

  if (!navigation.canGoBack() || below < 0 || NO_WAY_BACK.includes(fromTop[below])) {
    const routes = [{ name: ROOT_STACK_SCREENS.MAIN }];
    navigation.dispatch(CommonActions.reset({ index: 0, routes }));
  } else if (below > 0) {
    navigation.dispatch(StackActions.pop(below));
  }
}
