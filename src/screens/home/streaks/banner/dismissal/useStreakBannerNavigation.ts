/*
 * Lets a tap on the banner open its destination and then uses the offer up. The returned
 * `navigate` compares what was current when it was drawn with what is current at the tap, and
 * marks the offer in the shared store only after `open` reports success.
 */
import { type RefObject, useRef, useState, useSyncExternalStore } from 'react';
import { useIsMounted } from '@/components/lifecycle/useIsMounted';
import { useLatest } from '@/components/lifecycle/useLatest';
import { getAuthSessionEpoch, subscribeAuthSessionEpoch } from '@/services/session/authEpoch';
import { isStreakBannerSeen, markStreakBannerSeen } from './seenOffers';

interface BannerNavigation {
  seenKey: string;
  /** Changes with where a tap leads. */
  routingKey: string;
  enabled: boolean;
  isClaimBusy: () => boolean;
}

/** Guards a tap on the banner: it counts once, and only for the offer that was drawn. */
export function useStreakBannerNavigation(inputs: BannerNavigation) {
  const { seenKey, routingKey } = inputs;
  const epoch = useSyncExternalStore(subscribeAuthSessionEpoch, getAuthSessionEpoch);
  const inputsRef = useLatest(inputs);
  const isMountedRef = useIsMounted();
  const isRunningRef = useRef(false);
  const [navigatedKey, setNavigatedKey] = useState<string | null>(null);

  /** `open` answers whether it led anywhere. If not, the banner stays. */
  const navigate = (open: () => boolean): boolean => {
    const latest = inputsRef.current;
    // The left sides are read at the tap, the right sides belong to the render that made this
    // closure. A tap that arrives after the offer, its destination or the session has changed is
    // dropped.
    const isDrawnOffer =
      latest.seenKey === seenKey &&
      latest.routingKey === routingKey &&
      getAuthSessionEpoch() === epoch;
    if (!isMountedRef.current || !latest.enabled || !isDrawnOffer) return false;
    if (latest.isClaimBusy() || isStreakBannerSeen(seenKey)) return false;
    if (!runAlone(open, isRunningRef)) return false;

    // Reached only if `open` returned true, so after a false or an exception the same offer can be
    // tapped again.
    markStreakBannerSeen(seenKey);
    setNavigatedKey(seenKey);
    return true;
  };

  return { navigate, navigationHidden: navigatedKey === seenKey };
}

/**
 * Refuses a second call made from within `open`. The `finally` frees the lock even when `open`
 * throws.
 */
function runAlone(open: () => boolean, isRunning: RefObject<boolean>): boolean {
  if (isRunning.current) return false;
  isRunning.current = true;
  try {
    return open();
  } finally {
    isRunning.current = false;
  }
}
