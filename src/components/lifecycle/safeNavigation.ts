/*
 * The functions here guard one call each in the same order: an unmounted view is refused first,
 * then a missing navigator, then, except for a reset, one that cannot act yet; a `try` around it
 * all catches what the call throws. Without a `mountedRef` the first check is skipped. Only
 * `safeNavigate` tells its caller how it went.
 */
import type { RefObject } from 'react';
import { logger } from '@/platform/diagnostics/logger';

// Navigation for work that may outlive its view. A refusal or failure is logged, never thrown.

type MountedRef = RefObject<boolean>;

/**
 * Both probes are optional, so that an object with neither can be told apart as not ready. Their
 * presence is tested; they are not called.
 */
export interface Navigator {
  navigate(...destination: never): void;
  canGoBack?(): boolean;
  getState?(): unknown;
}

/** Whether the navigator was asked. */
export function safeNavigate<Name extends keyof ReactNavigation.RootParamList>(
  navigation: Navigator | null | undefined,
  route: Name,
  params?: ReactNavigation.RootParamList[Name],
  mountedRef?: MountedRef,
): boolean {
  try {
    if (mountedRef && !mountedRef.current) {
      logger.warn(`Prevented navigation to ${route} - component unmounted`);
    } else if (!navigation) {
      logger.error(`Cannot navigate to ${route} - navigation object is null`);
    } else if (!navigation.canGoBack && !navigation.getState) {
      logger.warn(`Navigation not ready for ${route}`);
    } else {
      // The cast is needed because `navigate` is declared with `never` parameters, which lets
      // navigators of differing signatures fit. True means that the call returned, not that the
      // screen has changed.
      navigation.navigate(...([route, params] as never));
      return true;
    }
  } catch (error) {
    logger.error(`Failed to navigate to ${route}:`, error);
  }
  return false;
}

export function safeGoBack(
  navigation: { canGoBack(): boolean; goBack(): void } | null | undefined,
  mountedRef?: MountedRef,
): void {
  try {
    if (mountedRef && !mountedRef.current) logger.warn('Prevented goBack - component unmounted');
    else if (!navigation) logger.error('Cannot go back - navigation object is null');
    else if (!navigation.canGoBack()) logger.warn('Cannot go back - no screens in stack');
    else navigation.goBack();
  } catch (error) {
    logger.error('Failed to go back:', error);
  }
}

/** For a screen that replaces the whole stack. The last of the routes comes to the front. */
export function safeReset<Route>(
  navigation: { reset(state: { index: number; routes: Route[] }): void } | null | undefined,
  routes: Route[],
  mountedRef?: MountedRef,
): void {
  // The index counts from 0, so three routes give 2.
  try {
    if (mountedRef && !mountedRef.current) logger.warn('Prevented reset - component unmounted');
    else if (!navigation) logger.error('Cannot reset - navigation object is null');
    else navigation.reset({ index: routes.length - 1, routes });
  } catch (error) {
    logger.error('Failed to reset navigation:', error);
  }
}
