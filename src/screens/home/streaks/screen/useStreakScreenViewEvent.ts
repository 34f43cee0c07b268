/*
 * Reports a view of the streak screen to analytics as soon as the first load has ended.
 */
import { useEffect, useRef } from 'react';
import type { StreakCtaAction } from '@/screens/home/streaks/api/streakWire';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';

interface ScreenView {
  /** The first load has ended, well or not. */
  isResolved: boolean;
  source: string | null;
  /**
   * A load that ended without a summary gives null here, and the event is still sent.
   */
  streakCount: number | null;
  ctaAction: StreakCtaAction | null;
}

/** Once for each opening of the screen. */
export function useStreakScreenViewEvent({
  isResolved,
  source,
  streakCount,
  ctaAction,
}: ScreenView) {
  // A ref rather than state, so that setting it causes no render; a later change of count or
  // action finds it true and sends nothing.
  const isSentRef = useRef(false);
  useEffect(() => {
    if (!isResolved || isSentRef.current) return;
    isSentRef.current = true;
    trackEvent(ANALYTICS_EVENTS.DAILY_STREAK_SCREEN_VIEWED, {
      source,
      streak_count: streakCount,
      cta_action: ctaAction,
    });
  }, [isResolved, source, streakCount, ctaAction]);
}
