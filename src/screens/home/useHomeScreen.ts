/*
 * Assembles the home screen's state from its tabs, collapsing chrome, streak banner and routing,
 * and returns it grouped for drawing. The query's routes come first, since the root guard, the
 * banner and tab navigation depend on them. Index changes go through the chrome coordinator's
 * setTopTabIndex, and link navigation turns the stored index into the effective one. That
 * effective index then drives the scene handle, the prefetch, the back press and the pager. A
 * helper hook takes care of analytics and the work done on mount.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useHeaderMetrics } from '@/components/header/headerMetrics';
import { useLatest } from '@/components/lifecycle/useLatest';
import { useTabBarVisibility } from '@/navigation/tabBarVisibility';
import {
  useReportFullyDrawnWhenReady,
  useSplashHidden,
} from '@/platform/launchScreen/nativeSplash';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS, SCREEN_SLUGS } from '@/services/analytics/events';
import { useScreenRecording } from '@/services/analytics/screenRecording';
import { resetSessionDismissal } from '@/services/notificationPermission/permissionState';
import { useIsAuthenticated } from '@/services/session/authStore';
import { resetInitialLaunch } from '@/services/userConfig/localDocuments';
import { renewStaleUserConfig } from '@/services/userConfig/renewal';
import { resolveStreakCount } from '@/services/userConfig/streakDoc';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import type { Chrome } from './chrome/chromeBoxes';
import { chromeLayout } from './chrome/chromeLayout';
import {
  useHomeChromeCoordinator,
  useIsHomeCollapsibleChromeEnabled,
} from './chrome/useHomeChromeCoordinator';
import { useAdjacentTabPrefetch } from './feed/useAdjacentTabPrefetch';
import { usePermissionAsk } from './prompts/usePermissionAsk';
import { takeHomeBackPresses } from './routing/homeBack';
import { useHomeRouting } from './routing/useHomeRouting';
import { useBannerView } from './streaks/banner/useBannerView';
import { useHomeStreakBanner } from './streaks/banner/useHomeStreakBanner';
import { indexOfTab } from './topTabs/tabLinkRules';
import { useHomeTabDeepLinkNavigation } from './topTabs/useHomeTabDeepLinkNavigation';
import { useHomeTabHandle } from './topTabs/useHomeTabHandle';
import { useHomeTabs } from './topTabs/useHomeTabs';

export function useHomeScreen() {
  useHomeVisit();
  const { routes, initialPage, isFirstLoad, failure, query } = useHomeTabs();
  // A load that succeeds with no tabs also keeps the guard up, so code past it can count on at
  // least one route.
  const isRootGuardVisible = isFirstLoad || failure !== null || routes.length === 0;

  const isCollapsible = useIsHomeCollapsibleChromeEnabled();
  const layout = chromeLayout(useHeaderMetrics());
  const BannerView = useBannerView(useSplashHidden() && !isRootGuardVisible);
  // Needs both: the guard must be gone and the view present. The splash enters through
  // useBannerView's argument.
  const canDrawBanner = !isRootGuardVisible && BannerView !== undefined;
  const { bannerScrollY } = useTabBarVisibility();
  const banner = useHomeStreakBanner(bannerScrollY, layout.pushMax, canDrawBanner);
  // Only its motion, so that the tabs are not drawn anew with its copy or its claim.
  const { rendered, landed, enterPush, bannerPush, scrollBase, resync } = banner;
  const chrome: Chrome = {
    isCollapsible,
    layout,
    banner: { rendered, landed, enterPush, bannerPush, scrollBase, resync },
  };

  // The stored index can differ from the tab shown while a link is pending, so whatever concerns
  // the visible tab takes effectiveIndex.
  const [currentIndex, setIndex] = useState(0);
  const { resetChrome, setTopTabIndex } = useHomeChromeCoordinator({
    collapsibleEnabled: isCollapsible,
    isRootGuardVisible,
    setIndex,
  });
  // Returns resetChrome instead of calling it, which makes it the cleanup, run for instance when
  // the screen loses focus.
  useFocusEffect(() => resetChrome);
  const { effectiveIndex, handleTopTabIndexChange, handleTopTabSelect } =
    useHomeTabDeepLinkNavigation({ currentIndex, routes, setTopTabIndex, ...query });
  const { onSceneHandle, isScrolled } = useHomeTabHandle(
    routes[effectiveIndex]?.key,
    setTopTabIndex,
  );
  useAdjacentTabPrefetch(effectiveIndex, routes, initialPage !== undefined, isScrolled);

  // The result tells the caller whether the key is among the routes. An unknown key moves nothing,
  // and before the tabs have come every key is unknown.
  const selectTab = (key: string) => {
    const index = indexOfTab(routes, key);
    if (index >= 0) setTopTabIndex(index);
    return index >= 0;
  };
  const routing = useHomeRouting(selectTab);

  // Lets the back handler read the index when the press comes, not the one from when it was
  // registered.
  const shownIndexRef = useLatest(effectiveIndex);
  useFocusEffect(() =>
    takeHomeBackPresses(() => {
      // With tab 2 shown, a press goes to tab 0 and returns true; with tab 0 shown it changes
      // nothing and returns false.
      if (shownIndexRef.current === 0) return false;
      setTopTabIndex(0);
      return true;
    }),
  );
  usePermissionAsk(query.hasValidData);

  // Set by onContentReady and not set back, so a later tab change does not undo it. The report
  // waits for it and for the guard to go.
  const [hasContent, setHasContent] = useState(false);
  const isReported = useReportFullyDrawnWhenReady(!isRootGuardVisible && hasContent);

  return {
    isFirstLoad,
    failure,
    isFullyDrawn: hasContent && isReported,
    chrome,
    streak: { BannerView, banner, topInset: layout.bannerTopInset },
    routing,
    selectTab,
    tabs: {
      routes,
      index: effectiveIndex,
      initialData: initialPage,
      onIndexChange: handleTopTabIndexChange,
      onIndexSettled: handleTopTabSelect,
      onContentReady: () => setHasContent(true),
      onItemPress: routing.handleHomeItemPress,
      onViewAllPress: routing.handleViewAllPress,
      onSceneHandle,
    },
  };
}

/** What is noted once for each home screen. */
function useHomeVisit(): void {
  useScreenRecording({ screenName: SCREEN_SLUGS.HOME });
  const { userConfig, isLoadingConfig } = useUserConfigQuery(useIsAuthenticated());
  // A ref, because marking the visit as counted must not draw the screen again.
  const isCounted = useRef(false);
  useFocusEffect(renewStaleUserConfig);

  useEffect(() => {
    resetSessionDismissal();
    void resetInitialLaunch();
  }, []);

  useEffect(() => {
    // Waits for the config so that the event can carry the streak; later config changes find the
    // visit counted. An unresolved streak is sent as null.
    if (isLoadingConfig || isCounted.current) return;
    isCounted.current = true;
    trackEvent(ANALYTICS_EVENTS.HOME_SCREEN_VIEWED, {
      streak_count: resolveStreakCount(userConfig) ?? null,
    });
  }, [isLoadingConfig, userConfig]);
}
