/*
 * Keeps one process-wide set of offer keys that only grows. Components follow the set through a
 * hook, while event handlers mark and ask through plain functions that read the store directly. A
 * further hook marks the current offer when its screen lacks the focus.
 */
import { useEffect } from 'react';
import { create } from 'zustand';
import { useLatest } from '@/components/lifecycle/useLatest';
import type { StreakBannerVariant } from '../offer/variants';

interface SeenOffers {
  seen: ReadonlySet<string>;
  markSeen(key: string): void;
}

/** The offers that do not show again in this process. Their keys name the account and the day. */
export const useStreakBannerSeenStore = create<SeenOffers>((set) => ({
  seen: new Set(),
  // A known key returns the same state, so nothing is drawn again. A new key gets a fresh `Set`,
  // since subscribers compare by reference.
  markSeen: (key) =>
    set((state) => (state.seen.has(key) ? state : { seen: new Set(state.seen).add(key) })),
}));

export function streakBannerSeenKey(identity: string, rewardKey: string | null): string {
  return `${identity}:${rewardKey ?? ''}`;
}

export function markStreakBannerSeen(key: string): void {
  useStreakBannerSeenStore.getState().markSeen(key);
}

export function isStreakBannerSeen(key: string): boolean {
  return useStreakBannerSeenStore.getState().seen.has(key);
}

export function useStreakBannerSeenSet(): ReadonlySet<string> {
  return useStreakBannerSeenStore((state) => state.seen);
}

interface Leaving {
  offerKey: string;
  variant: StreakBannerVariant;
  focused: boolean;
  enabled: boolean;
}

export function useMarkStreakBannerSeenOnBlur({ offerKey, variant, focused, enabled }: Leaving) {
  const keyRef = useLatest(enabled && variant !== 'none' ? offerKey : null);

  // Runs on a change of focus, not of offer; the ref supplies the key that is current by then, and
  // null marks nothing.
  useEffect(() => {
    if (!focused && keyRef.current !== null) markStreakBannerSeen(keyRef.current);
  }, [focused, keyRef]);
}
