/*
 * Shows a hint once it is known not to have been dismissed, and stores it as dismissed as soon as
 * it shows.
 */
import { useEffect, useState } from 'react';
import {
  isCoachmarkDismissed,
  markCoachmarkDismissed,
} from '@/components/coachmarks/coachmarkFlags';
import { ASYNC_STORAGE_KEYS } from '@/platform/storage/documentStore';

const KEY = ASYNC_STORAGE_KEYS.scenefeedCoachmarkDismissed;

/** The hint shows on one visit, whether or not the user answers it. */
export function useReelsCoachmark() {
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    let isMounted = true;
    const loadCoachmarkState = async () => {
      // The storage answers late. If the screen has gone by then, nothing is marked, and the hint
      // stays due for another visit.
      if ((await isCoachmarkDismissed(KEY)) || !isMounted) return;
      setShown(true);
      await markCoachmarkDismissed(KEY);
    };
    void loadCoachmarkState();
    return () => {
      isMounted = false;
    };
  }, []);

  const hide = () => setShown(false);
  const dismiss = () => {
    hide();
    void markCoachmarkDismissed(KEY);
  };
  return { isShown, hide, dismiss };
}
