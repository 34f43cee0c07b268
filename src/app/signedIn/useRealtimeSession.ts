import { useEffect } from 'react';
import { runAfterInteractions } from '@/platform/afterInteractions';
import { appState } from '@/platform/appState';
import { socketLogger } from '@/platform/logger';
import {
  initializeSocketConnection,
  recoverSocketConnectionIfNeeded,
} from '@/services/socket/connection';
import { SocketConnectionCancelledError, socketClient } from '@/services/socket/socketClient';

/** The socket lives as long as the signed-in screens: connected, kept, and closed with them. */
export function useRealtimeSession(): void {
  useEffect(() => {
    const start = runAfterInteractions(() => void initializeSocketConnection());
    return () => {
      start.cancel();
      socketClient.disconnect();
    };
  }, []);

  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state === 'active') void recoverSocketOnForeground();
      }),
    [],
  );
}

export async function recoverSocketOnForeground(): Promise<void> {
  try {
    await recoverSocketConnectionIfNeeded();
  } catch (error) {
    if (error instanceof SocketConnectionCancelledError) {
      socketLogger.info('[AuthNavigator] Foreground socket recovery cancelled');
    } else {
      socketLogger.error('[AuthNavigator] Foreground socket recovery failed', error);
    }
  }
}
