import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

/** `null` stands for "unknown". */
export interface ReachabilityState {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

export interface Reachability {
  /** What needs no asking. */
  known(): ReachabilityState | null;
  current(): Promise<ReachabilityState>;
  /** Returns the function that ends the subscription. */
  subscribe(listener: (state: ReachabilityState) => void): () => void;
}

export const reachability: Reachability = {
  known: () => null,
  current: async () => toState(await getNetworkStateAsync()),
  subscribe(listener) {
    const subscription = addNetworkStateListener((state) => listener(toState(state)));
    return () => subscription.remove();
  },
};

function toState({ isConnected, isInternetReachable }: NetworkState): ReachabilityState {
  return {
    isConnected: isConnected ?? null,
    isInternetReachable: isInternetReachable ?? null,
  };
}
