/*
 * Measures how long the banner stays on screen and acts on it: marking an offer as read,
 * dismissing it by itself and reporting the first view. All three rest on `useOnScreenFor`, which
 * wants one unbroken stretch and begins again for another offer.
 */
import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { Timer } from '@/platform/lifecycle/Timer';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { fireOneTimeEvent } from '@/services/analytics/oneTimeEvents';
import type { OnScreenSource } from '../motion/onScreen';

export const SEEN_DWELL_MS = 500;

/** Whether this offer has been on screen long enough to count as read. */
export function useStreakBannerDwell(onScreen: OnScreenSource, offerKey: string): boolean {
  const [dweltKey, setDweltKey] = useState<string | null>(null);
  // Forgets the old offer during the render. Without this, going from offer A to B and back to A
  // would count A as read at once.
  if (dweltKey !== null && dweltKey !== offerKey) setDweltKey(null);
  useOnScreenFor(onScreen, SEEN_DWELL_MS, offerKey, () => setDweltKey(offerKey));
  return dweltKey === offerKey;
}

interface AutoDismissal {
  autoDismissMs: number | null;
  armed: boolean;
  offerKey: string;
  onScreen: OnScreenSource;
  dismiss: () => void;
}

export function useStreakBannerAutoDismiss({
  autoDismissMs,
  armed,
  offerKey,
  onScreen,
  dismiss,
}: AutoDismissal): void {
  // A null time keeps the timer off, both when the banner is not armed and when the offer has no
  // delay.
  useOnScreenFor(onScreen, armed ? autoDismissMs : null, offerKey, dismiss);
}

export function useStartStreakImpression(enabled: boolean, onScreen: OnScreenSource): void {
  // The banner may leave and return, and each return makes the callback due again, so the ref lets
  // only the first through for this mount.
  const hasFired = useRef(false);

  useOnScreenFor(onScreen, enabled ? 0 : null, null, () => {
    if (hasFired.current) return;
    hasFired.current = true;
    void fireOneTimeEvent({ eventName: ANALYTICS_EVENTS.FIRST_TIME_START_STREAK_BANNER_VIEWED });
  });
}

/** Calls back once the banner has been on screen so long in one stretch; never for a null time. */
function useOnScreenFor(
  onScreen: OnScreenSource,
  durationMs: number | null,
  offerKey: string | null,
  onDue: () => void,
): void {
  // The newest callback is read when the time is up, so a new function on each render does not
  // restart the wait.
  const onDueRef = useLatest(onDue);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each offer has its own time
  useEffect(() => {
    if (durationMs === null) return;
    const timer = new Timer();
    // Leaving the screen drops the time so far: 300 ms, a gap and another 300 ms do not make up a
    // 500 ms stretch.
    const follow = (isOnScreen: boolean) =>
      isOnScreen ? timer.start(durationMs, () => onDueRef.current()) : timer.stop();

    // A banner already on screen starts its time here, without waiting for a change.
    follow(onScreen.isOnScreen());
    const unsubscribe = onScreen.subscribe(follow);
    return () => {
      unsubscribe();
      timer.stop();
    };
  }, [onScreen, durationMs, offerKey, onDueRef]);
}
