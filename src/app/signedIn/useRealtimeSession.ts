/*
 * Ties the socket to the life of the signed-in screens through separate effects, each with its own
 * cleanup. The handler for global answers is registered first, and the connection starts once
 * interactions have finished. After that, a return to the foreground and a check every minute both
 * lead to recoverSocketOnForeground, and each new connection lets lost pictures be tried again.
 */
import { useEffect } from 'react';
import { handleGlobalResponse } from '@/app/realtime/chatAnswers';
import { lostPictures } from '@/components/images/LostPictures';
import { logger } from '@/platform/diagnostics/logger';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';
import { appState } from '@/platform/lifecycle/appState';
import { useAuthStore } from '@/services/session/authStore';
import { shouldRefreshToken } from '@/services/session/tokens';
import {
  initializeSocketConnection,
  recoverSocketConnectionIfNeeded,
} from '@/services/socket/connection';
import { socketClient } from '@/services/socket/socketClient';
import { SocketConnectionCancelledError } from '@/services/socket/socketErrors';
import { SOCKET_EVENTS } from '@/services/socket/socketEvents';

/** Socket.IO gives up after a minute or two, and a start without a valid token never connects. */
const CHECK_INTERVAL_MS = 60_000;

/** The socket lives as long as the signed-in screens: connected, kept, and closed with them. */
export function useRealtimeSession(): void {
  useEffect(() => {
    const { globalMessageResponse } = SOCKET_EVENTS;
    socketClient.on(globalMessageResponse, handleGlobalResponse);
    // Removal needs the very function that was registered, so the handler is passed by name and
    // not wrapped.
    return () => socketClient.removeListener(globalMessageResponse, handleGlobalResponse);
  }, []);

  useEffect(() => {
    const start = runAfterInteractions(() => void initializeSocketConnection());
    return () => {
      // Cancelling covers a start that has not run yet, and disconnecting covers one that has;
      // without the first, a socket could open after sign-out.
      start.cancel();
      socketClient.disconnect();
    };
  }, []);

  useEffect(() => socketClient.onConnected(lostPictures.tryNow), []);

  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state === 'active') void recoverSocketOnForeground();
      }),
    [],
  );

  useEffect(() => {
    const timer = setInterval(() => {
      // Reading the store at each tick gives the current expiry without rendering again or
      // restarting the interval.
      const { tokenExpiresAt } = useAuthStore.getState();
      // A token that is due is renewed first, by its own timer.
      if (appState.current !== 'active' || shouldRefreshToken(tokenExpiresAt)) return;
      void recoverSocketOnForeground();
    }, CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, []);
}

/**
 * Failures end here in the log, which lets the callers above drop the promise with void. A
 * cancelled connection is logged as information only, and anything else as an error.
 */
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
