/*
 * Works out during render which tab is in force and lets two effects bring the stored index into
 * line. A slug from the link store that matches a route wins; otherwise the index is resolved from
 * the current one and the selection last drawn. The second effect hands the state of the request
 * and the query to followTabRequest and carries out the action that comes back. The pager's two
 * callbacks then hold the asked tab and end the request.
 */
import { useEffect, useRef, useState } from 'react';
import { clearPendingHomeTab, useHomeTabDeepLinkStore } from '@/navigation/links/pendingHomeTab';
import {
  type DrawnSelection,
  followTabRequest,
  indexOfTab,
  resolveSelectedIndex,
  type TabRequest,
  type TabSelection,
  type TabsQueryState,
} from './tabLinkRules';

interface TabNavigationInputs extends TabSelection, TabsQueryState {
  refetchTabs: () => unknown;
  setTopTabIndex: (index: number) => void;
}

/** Which top tab shows: the one that a link asks for until the pager rests there, else the selected one. */
export function useHomeTabDeepLinkNavigation({
  currentIndex,
  routes,
  tabsDataUpdatedAt,
  hasValidData,
  isLoadingTabs,
  isRefetchingTabs,
  refetchTabs,
  setTopTabIndex,
}: TabNavigationInputs) {
  const { pendingTabSlug, pendingTabRequestId: requestId } = useHomeTabDeepLinkStore();
  const [lastDrawn, setLastDrawn] = useState<DrawnSelection | null>(null);
  const request = useRef<TabRequest | null>(null);

  // A slug may be pending while pendingIndex is negative, since the routes need not hold it;
  // followTabRequest still gets its say then.
  const isPending = pendingTabSlug !== null;
  const pendingIndex = indexOfTab(routes, pendingTabSlug);
  const effectiveIndex =
    pendingIndex >= 0 ? pendingIndex : resolveSelectedIndex({ routes, currentIndex }, lastDrawn);

  useEffect(() => {
    setLastDrawn({ routes, currentIndex, key: routes[effectiveIndex]?.key });
    // This correction stays out while a link's tab is in the routes, so that the effects do not
    // pull the index two ways.
    if (pendingIndex < 0 && routes.length > 0 && currentIndex !== effectiveIndex)
      setTopTabIndex(effectiveIndex);
  }, [routes, currentIndex, effectiveIndex, pendingIndex, setTopTabIndex]);

  useEffect(() => {
    if (!isPending) {
      request.current = null;
      return;
    }
    const [next, action] = followTabRequest(request.current, {
      requestId,
      pendingIndex,
      currentIndex,
      hasValidData,
      isLoadingTabs,
      isRefetchingTabs,
      tabsDataUpdatedAt,
    });
    request.current = next;
    if (action === 'select') setTopTabIndex(pendingIndex);
    if (action === 'clear') clearPendingHomeTab(requestId);
    if (action === 'refetch') refetchTabs();
  }, [
    isPending,
    requestId,
    pendingIndex,
    currentIndex,
    hasValidData,
    isLoadingTabs,
    isRefetchingTabs,
    tabsDataUpdatedAt,
    refetchTabs,
    setTopTabIndex,
  ]);

  // With tab 3 pending, a report of tab 1 from the pager still sets 3.
  const handleTopTabIndexChange = (index: number) =>
    setTopTabIndex(pendingIndex >= 0 ? pendingIndex : index);

  const handleTopTabSelect = (index: number) => {
    // Settling on another tab leaves the request open.
    if (pendingIndex < 0 || index !== pendingIndex) return;
    setTopTabIndex(index);
    request.current = null;
    clearPendingHomeTab(requestId);
  };

  return { effectiveIndex, handleTopTabIndexChange, handleTopTabSelect };
}
