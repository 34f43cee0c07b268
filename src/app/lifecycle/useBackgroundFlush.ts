import { useEffect } from 'react';
import { flushStandardEvents } from '@/platform/analyticsVendors/appEvents';
import { appState } from '@/platform/lifecycle/appState';
import { flushAnalytics } from '@/services/analytics/analytics';
import { withTimeout } from '@/services/session/timeouts';

const FLUSH_LIMIT_MS = 1500;

/** Sends what analytics has collected when the user leaves the app. Nothing waits for it. */
export function useBackgroundFlush(): void {
  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state !== 'background') return;
        withTimeout(flushAnalytics(), FLUSH_LIMIT_MS).catch(() => {});
        flushStandardEvents();
      }),
    [],
  );
}
