import type { Reachability, ReachabilityState } from './reachability';

export const reachability: Reachability = {
  known: readState,
  current: async () => readState(),
  subscribe(listener) {
    const report = () => listener(readState());
    globalThis.addEventListener?.('online', report);
    globalThis.addEventListener?.('offline', report);
    return () => {
      globalThis.removeEventListener?.('online', report);
      globalThis.removeEventListener?.('offline', report);
    };
  },
};

/** A browser knows of its connection only, not of what lies behind it. */
function readState(): ReachabilityState {
  const isConnected = navigator.onLine;
  return { isConnected, isInternetReachable: isConnected ? null : false };
}
