import { useEffect, useState } from 'react';
import {
  isCoachmarkDismissed,
  markCoachmarkDismissed,
} from '@/components/coachmarks/coachmarkFlags';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { ASYNC_STORAGE_KEYS } from '@/platform/storage/documentStore';

const KEY = ASYNC_STORAGE_KEYS.autoReplyCoachmarkDismissed;
const SHOWN_MS = 8000;
const CARDS_COME_WITHIN_MS = 4000;

interface CoachmarkConditions {
  /** The bulb can be pressed, and nothing lies where the hint would. */
  mayShow: boolean;
  /** Suggestions usually come by themselves, and the hint would only flash up before them. */
  expectsCards: boolean;
}

/** Points at the bulb once for each installation. */
export function useBulbCoachmark({ mayShow, expectsCards }: CoachmarkConditions) {
  const [isShown, setIsShown] = useState(false);
  if (isShown && !mayShow) setIsShown(false);

  useEffect(() => {
    if (!mayShow) return;
    let isCurrent = true;
    const show = async () => {
      const wasDismissed = await isCoachmarkDismissed(KEY);
      if (isCurrent && !wasDismissed) setIsShown(true);
    };
    const timer = setTimeout(show, expectsCards ? CARDS_COME_WITHIN_MS : 0);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [mayShow, expectsCards]);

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
