import { useEffect, useState } from 'react';
import { networkLogger } from '@/platform/diagnostics/logger';
import { type ReachabilityState, reachability } from '@/platform/network/reachability';

export interface OfflineStatus {
  isOffline: boolean;
  /** Until the device has answered for the first time. */
  isChecking: boolean;
}

/** Whether the device reports no connection at all. A state that it does not know counts as none. */
export function useOfflineStatus(): OfflineStatus {
  const [isOffline, setIsOffline] = useState(() => {
    const state = reachability.known();
    return state && !state.isConnected;
  });

  useEffect(() => {
    const report =
      (label: string) =>
      ({ isConnected }: ReachabilityState) => {
        networkLogger.log(label, isConnected);
        setIsOffline(!isConnected);
      };
    return watchReachability({
      onInitial: report('Network status:'),
      onChange: report('Network status changed:'),
      onFailure: (error) => {
        networkLogger.error('Failed to fetch the network status', error);
        setIsOffline(false);
      },
    });
  }, []);
  return { isOffline: isOffline ?? false, isChecking: isOffline === null };
}

/** Whether requests can be expected to get through; unknown reachability is given a try. */
export function isEffectivelyOnline({ isConnected, isInternetReachable }: ReachabilityState) {
  return isConnected === true && isInternetReachable !== false;
}

interface ReachabilityWatcher {
  /** The state at the start, unless a change came first. */
  onInitial(state: ReachabilityState): void;
  onChange(state: ReachabilityState): void;
  /** The state at the start could not be read; changes still arrive. */
  onFailure(error: unknown): void;
}

/** Returns the function that ends it. */
export function watchReachability(watcher: ReachabilityWatcher): () => void {
  let awaitsInitial = true;
  const unsubscribe = reachability.subscribe((state) => {
    awaitsInitial = false;
    watcher.onChange(state);
  });
  reachability.current().then(
    (state) => awaitsInitial && watcher.onInitial(state),
    (error: unknown) => awaitsInitial && watcher.onFailure(error),
  );
  return () => {
    awaitsInitial = false;
    unsubscribe();
  };
}
