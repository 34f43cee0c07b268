type Routes = readonly { key: string }[];

export interface TabSelection {
  routes: Routes;
  currentIndex: number;
}

/** A selection as it was drawn, with the key of the tab that showed. */
export interface DrawnSelection extends TabSelection {
  key: string | undefined;
}

export const indexOfTab = (routes: Routes, key: string | null | undefined) =>
  routes.findIndex((route) => route.key === key);

/** New tabs keep the selected tab by its key, unless a new index comes with them. */
export function resolveSelectedIndex(
  { routes, currentIndex }: TabSelection,
  last: DrawnSelection | null,
): number {
  const isReloaded = last !== null && routes !== last.routes && currentIndex === last.currentIndex;
  const kept = isReloaded ? indexOfTab(routes, last.key) : -1;
  return kept >= 0 ? kept : Math.max(0, Math.min(currentIndex, routes.length - 1));
}

export interface TabsQueryState {
  hasValidData: boolean;
  isLoadingTabs: boolean;
  isRefetchingTabs: boolean;
  tabsDataUpdatedAt: number;
}

/** What is known of the way of one link's request for a tab. */
export interface TabRequest {
  requestId: number;
  /** Tabs that are newer than this and lack the slug end the request. */
  baseline: number;
  /** A refetch was under way before the link came, and so says nothing about it. */
  ignoresInheritedRefetch: boolean;
  hasRefetched: boolean;
  /** The page that the pager was sent to and has yet to confirm. */
  awaitedIndex: number | null;
}

interface RequestInputs extends TabsQueryState {
  requestId: number;
  /** Of the tab that is asked for; -1 while there is none of that slug. */
  pendingIndex: number;
  currentIndex: number;
}

export function followTabRequest(
  last: TabRequest | null,
  inputs: RequestInputs,
): [TabRequest, ('select' | 'clear' | 'refetch')?] {
  const { pendingIndex, currentIndex, tabsDataUpdatedAt, isRefetchingTabs } = inputs;
  const request = trackedRequest(last, inputs);
  if (pendingIndex >= 0) {
    const requiresNativeConfirmation =
      request.awaitedIndex === pendingIndex || currentIndex !== pendingIndex;
    return requiresNativeConfirmation
      ? [{ ...request, awaitedIndex: pendingIndex }, 'select']
      : [{ ...request, awaitedIndex: null }, 'clear'];
  }
  if (!request.ignoresInheritedRefetch && tabsDataUpdatedAt > request.baseline)
    return [request, 'clear'];
  const isIdle = inputs.hasValidData && !inputs.isLoadingTabs && !isRefetchingTabs;
  return isIdle && !request.hasRefetched
    ? [{ ...request, hasRefetched: true }, 'refetch']
    : [request];
}

function trackedRequest(last: TabRequest | null, inputs: RequestInputs): TabRequest {
  const { requestId, hasValidData, isRefetchingTabs, tabsDataUpdatedAt } = inputs;
  const hasInheritedEnded = last?.ignoresInheritedRefetch && !isRefetchingTabs;
  if (last?.requestId === requestId && !hasInheritedEnded) return last;
  return {
    requestId,
    baseline: tabsDataUpdatedAt,
    ignoresInheritedRefetch: hasValidData && isRefetchingTabs,
    hasRefetched: false,
    awaitedIndex: last?.awaitedIndex ?? null,
  };
}
