import { useEffect, useState } from 'react';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { type GateRoute, gateRoute } from '@/navigation/links/gateRoute';
import { openInApp } from '@/navigation/links/navigateFromDeepLink';
import { armPendingHomeTab } from '@/navigation/links/pendingHomeTab';
import {
  consumePendingDeepLinkSource,
  dropPendingLink,
  pendingLink,
  settleFirstState,
} from '@/navigation/links/pendingLink';
import { parseDeepLink } from '@/services/links/deepLink';
import { tagUrlWithSource } from '@/services/links/linkSource';
import { useOnboardingStore } from '@/services/session/onboardingStore';

/** Where the signed-in screens start, decided once for each time that they come. */
export function useFirstRoute(isOffline: boolean): FirstRoute {
  const [{ start, leftLink }] = useState(() => decideStart(isOffline));

  // A link that cannot come first comes second.
  useEffect(() => {
    if (leftLink) openOnTop(leftLink);
  }, [leftLink]);

  return start;
}

type FirstRoute = Omit<GateRoute, 'homeTab'>;

interface Start {
  start: FirstRoute;
  /** A link that waits for screens that are there by now, and that the start does not open. */
  leftLink?: string;
}

export function decideStart(isOffline: boolean): Start {
  const { isOnboardingComplete } = useOnboardingStore.getState();
  if (isOnboardingComplete !== true) {
    // Without a connection a profile cannot be created, but the tabs have something to show.
    const needsProfile = isOnboardingComplete === false && !isOffline;
    return { start: needsProfile ? { initialRoute: ROOT_STACK_SCREENS.ONBOARDING } : ON_MAIN };
  }
  const isLinkOpening = settleFirstState();
  const link = pendingLink();
  if (isLinkOpening || !link) return { start: ON_MAIN };

  const start = openPendingLink(link);
  return start ? { start } : { start: ON_MAIN, leftLink: link };
}

const ON_MAIN: GateRoute = { initialRoute: ROOT_STACK_SCREENS.MAIN };

function openPendingLink(link: string): FirstRoute | null {
  const parsed = parseDeepLink(link);
  if (!gateRoute(link, parsed)) return null;

  const source = consumePendingDeepLinkSource(link);
  const queryParams = { ...(source && { source }), ...parsed.queryParams };
  const { homeTab, ...start } = gateRoute(link, { ...parsed, queryParams }) ?? ON_MAIN;
  dropPendingLink();
  if (homeTab) armPendingHomeTab(homeTab);
  return start;
}

function openOnTop(link: string): void {
  const tagged = tagUrlWithSource(link, consumePendingDeepLinkSource(link) ?? 'deeplink');
  dropPendingLink();
  openInApp(tagged);
}
