import { networkLogger } from '@/platform/diagnostics/logger';
import { reachability } from '@/platform/network/reachability';

let stopListening: (() => void) | null = null;

/** Logs the device's connectivity now and at every change. */
export function initializeNetworkState(): void {
  reachability
    .current()
    .then(({ isConnected }) => networkLogger.log('Initial network status:', isConnected))
    .catch((error) => networkLogger.warn('Initial network status is unknown:', error));

  stopListening ??= reachability.subscribe(({ isConnected }) =>
    networkLogger.log('Network status changed:', isConnected),
  );
}

/** For a host that outlives the app, which itself listens to its end. */
export function cleanupNetworkState(): void {
  if (!stopListening) return;
  stopListening();
  stopListening = null;
  networkLogger.log('Network state monitoring cleaned up');
}
