import { useEffect } from 'react';
import { appState } from '@/platform/lifecycle/appState';
import { followNewestDraft } from './saving/newestDraft';

/** Shows what has been saved elsewhere when the author comes back to this tab or device. */
export function useFollowedDraft(isOpen: boolean): void {
  useEffect(() => {
    if (!isOpen) return;
    return appState.subscribe((state) => {
      // If this fails, the next save learns of it all the same.
      if (state === 'active') void followNewestDraft().catch(() => null);
    });
  }, [isOpen]);
}
