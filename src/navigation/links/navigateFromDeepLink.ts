import { CHAT_STACK_SCREENS, ROOT_STACK_SCREENS } from '@/config/routeNames';
import { parseDeepLink } from '@/services/links/deepLink';
import { messageNavGuard } from '../messageNavGuard';
import { navigationRef } from '../navigationRef';
import { createDeepLinkBot } from './linkedBot';
import { openByPath } from './linkState';
import { resolveChatEntryPoint } from './linkTargets';
import { armPendingHomeTab } from './pendingHomeTab';
import { currentLinkContext, pushedRoute } from './pushedRoute';

/** A navigator, or anything else that can bring a route to the front. */
export interface LinkNavigation {
  navigate(route: string, params?: object, options?: { pop?: boolean }): void;
}

/** "throttled": a chat was opened a moment ago. "unhandled": the link names no screen. */
export type DispatchResult = 'navigated' | 'throttled' | 'unhandled';

/** Opens a link on top of what the running app shows. */
export function navigateFromDeepLink(navigation: LinkNavigation, link: string): DispatchResult {
  const route = pushedRoute(link, parseDeepLink(link), currentLinkContext());
  if (!route) return 'unhandled';
  if (route.name === CHAT_STACK_SCREENS.MESSAGE && !messageNavGuard()) return 'throttled';
  if (route.homeTab) armPendingHomeTab(route.homeTab);
  // There is one set of tabs, which what lies on it makes way for.
  if (route.name === ROOT_STACK_SCREENS.MAIN) {
    navigation.navigate(route.name, route.params, { pop: true });
  } else {
    navigation.navigate(route.name, route.params);
  }
  return 'navigated';
}

/** Opens a link over the signed-in screens, by the rules for its path where no others know it. */
export function openInApp(link: string): void {
  if (navigateFromDeepLink(navigationRef, link) === 'unhandled') openByPath(link);
}

/** Opens the chat of the character that a link names, whatever it is for. Says whether it did. */
export function handleDeepLinkNavigation(
  navigation: LinkNavigation,
  link: string,
  avatar?: string,
): boolean {
  const { slug, queryParams } = parseDeepLink(link);
  if (!slug || !messageNavGuard()) return false;
  const { installSource } = currentLinkContext();
  navigation.navigate(CHAT_STACK_SCREENS.MESSAGE, {
    bot: createDeepLinkBot(slug, { avatar, queryParams, deeplink: link, installSource }),
    entry_point: resolveChatEntryPoint(link),
  });
  return true;
}
