import { create } from 'zustand';

interface PendingHomeTab {
  /** The top tab of the home screen that a link asked for and that is not shown yet. */
  pendingTabSlug: string | null;
  /** Grows with every request, so that the end of an older one cannot drop a newer one. */
  pendingTabRequestId: number;
}

/** Where links leave a request for the home screen, which may not exist yet. */
export const useHomeTabDeepLinkStore = create<PendingHomeTab>(() => ({
  pendingTabSlug: null,
  pendingTabRequestId: 0,
}));

export function armPendingHomeTab(slug: string): void {
  useHomeTabDeepLinkStore.setState(({ pendingTabRequestId }) => ({
    pendingTabSlug: slug,
    pendingTabRequestId: pendingTabRequestId + 1,
  }));
}

export function clearPendingHomeTab(requestId: number): void {
  const { pendingTabSlug, pendingTabRequestId } = useHomeTabDeepLinkStore.getState();
  if (pendingTabSlug === null || pendingTabRequestId !== requestId) return;
  useHomeTabDeepLinkStore.setState({ pendingTabSlug: null });
}
