import { useEffect } from 'react';
import { handleGlobalResponse } from '@/app/chatAnswers';
import { runAfterInteractions } from '@/platform/afterInteractions';
import { appState } from '@/platform/appState';
import { logger } from '@/platform/logger';
import {
  initializeSocketConnection,
  recoverSocketConnectionIfNeeded,
} from '@/services/socket/connection';
import { SocketConnectionCancelledError, socketClient } from '@/services/socket/socketClient';
import { SOCKET_EVENTS } from '@/services/socket/socketEvents';

/** The socket lives as long as the signed-in screens: connected, kept, and closed with them. */
export function useRealtimeSession(): void {
  useEffect(() => {
    const { globalMessageResponse } = SOCKET_EVENTS;
    socketClient.on(globalMessageResponse, handleGlobalResponse);
    return () => socketClient.removeListener(globalMessageResponse, handleGlobalResponse);
  }, []);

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
      logger.info('[AuthNavigator] Foreground socket recovery cancelled');
    } else {
      logger.error('[AuthNavigator] Foreground socket recovery failed', error);
    }
  }
}
