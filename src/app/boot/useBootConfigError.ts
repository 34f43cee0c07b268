/*
 * Decides whether the error screen shows, and retries when the connection returns. The stuck check
 * sets a latch that outlives a retry, and a settled start clears it. While the screen shows, a
 * reconnect either fetches at once or, during a running fetch, is noted and made good afterwards.
 */
import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { reachability } from '@/platform/network/reachability';
import { type ConfigFetchFlags, type GateFlags, isStuckWithoutConfig } from './bootGate';

/**
 * Whether the boot error screen shows in place of the spinner. Once up it stays through retries;
 * while it is up, a connection that comes back fetches the configuration again.
 */
export function useBootConfigError(
  flags: GateFlags,
  fetch: ConfigFetchFlags,
  bootReady: boolean,
  refetch: () => void,
): boolean {
  const isStuck = isStuckWithoutConfig(flags, fetch, bootReady);
  const isSettled = bootReady || !flags.isSignedIn || flags.isSigningOut;
  const [isLatched, setIsLatched] = useState(false);
  // The two branches cannot chase each other: a stuck start is signed in, not signing out and not
  // ready, so it is never settled.
  if (isStuck && !isLatched) setIsLatched(true);
  else if (isLatched && isSettled) setIsLatched(false);

  const isShown = isStuck || (isLatched && !isSettled);
  useRefetchOnReconnect(isShown, fetch.isFetching, refetch);
  return isShown;
}

function useRefetchOnReconnect(active: boolean, isFetching: boolean, refetch: () => void): void {
  // Read through a ref, new values of refetch and isFetching do not renew the subscription, which
  // would forget a loss already seen.
  const latest = useLatest({ isFetching, refetch });
  const isOwed = useRef(false);

  useEffect(() => {
    if (!active) return;
    let wasLost = false;
    const unsubscribe = reachability.subscribe(({ isConnected }) => {
      if (!isConnected) {
        wasLost = true;
        return;
      }
      if (!wasLost) return;
      wasLost = false;
      if (latest.current.isFetching) isOwed.current = true;
      else latest.current.refetch();
    });
    return () => {
      unsubscribe();
      // A debt does not outlive the error screen.
      isOwed.current = false;
    };
  }, [active, latest]);

  useEffect(() => {
    if (!active || isFetching || !isOwed.current) return;
    // Cleared before the call, so one debt leads to one fetch.
    isOwed.current = false;
    latest.current.refetch();
  }, [active, isFetching, latest]);
}
