import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { deepLinkLogger } from '@/platform/diagnostics/logger';
import { clearFallbackDeeplink, getFallbackDeeplink } from '@/platform/storage/storage';
import { parseDeepLink } from '@/services/links/deepLink';
import { type DeepLinkTarget, fallbackRoutes } from './fallbackTarget';
import { armPendingHomeTab } from './pendingHomeTab';

interface ResettableNavigation {
  dispatch(action: NavigationAction): void;
}

/** Shows a link's target in the place of everything that was open. */
export function navigateToDeepLinkTarget(
  navigation: ResettableNavigation,
  target: DeepLinkTarget,
): void {
  const { routes, homeTab } = fallbackRoutes(target);
  if (homeTab) armPendingHomeTab(homeTab);
  navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
}

/**
 * For a screen that the user leaves: opens the link that onboarding left for this moment, once.
 * Without one the screen goes back as usual.
 */
export function consumeFallbackDeeplink(navigation: ResettableNavigation): boolean {
  const deepLinkUrl = getFallbackDeeplink();
  if (!deepLinkUrl) return false;
  clearFallbackDeeplink();
  try {
    const { screen, slug, queryParams } = parseDeepLink(deepLinkUrl);
    if (!screen && !slug) return false;
    navigateToDeepLinkTarget(navigation, { screen, slug, queryParams, deepLinkUrl });
    return true;
  } catch (error) {
    deepLinkLogger.error('consumeFallbackDeeplink: failed to navigate to fallback', error);
    return false;
  }
}
