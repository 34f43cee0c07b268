import { useEffect, useState } from 'react';
import {
  isCoachmarkDismissed,
  markCoachmarkDismissed,
} from '@/components/coachmarks/coachmarkFlags';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { ASYNC_STORAGE_KEYS } from '@/platform/storage/documentStore';

const KEY = ASYNC_STORAGE_KEYS.autoReplyCoachmarkDismissed;
const SHOWN_MS = 8000;

/** Points at the bulb once for each installation, when it can first be pressed. */
export function useBulbCoachmark(mayShow: boolean) {
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    if (!mayShow) return;
    let isCurrent = true;
    void isCoachmarkDismissed(KEY).then((wasDismissed) => {
      if (isCurrent && !wasDismissed) setIsShown(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [mayShow]);

  useTimeout(isShown ? SHOWN_MS : null, () => dismissForGood(setIsShown));

  const dismiss = () => {
    if (isShown) dismissForGood(setIsShown);
  };

  return { isShown, dismiss };
}

function dismissForGood(setIsShown: (isShown: boolean) => void): void {
  setIsShown(false);
  void markCoachmarkDismissed(KEY);
}
