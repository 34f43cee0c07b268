/*
 * Puts the dispatcher's figures, the stored row counts and the socket state into one snapshot,
 * which a hook reads again every second.
 */
import { getDispatcherStats } from '@/services/clientEvents/dispatcher';
import { getClientEventsUserId, recordClientEvent } from '@/services/clientEvents/recorder';
import { countPending, countUserRows } from '@/services/clientEvents/store';
import { socketClient } from '@/services/socket/socketClient';
import { useRefreshed } from './useRefreshed';

export type ClientEventStats = ReturnType<typeof readStats>;

/** The queue of client events as it is now; the user's counts are null while there is no user. */
export function readStats() {
  const userId = getClientEventsUserId();
  return {
    ...getDispatcherStats(),
    totalRows: userId ? countUserRows(userId) : null,
    pendingNow: userId ? countPending(userId, Date.now()) : null,
    socketConnected: socketClient.isConnected(),
    userId,
  };
}

/**
 * `readStats` is passed as it is because the refresh timer restarts whenever it gets a different
 * function, as an inline one would be on each render.
 */
export const useDebugStats = () => useRefreshed(readStats);

/**
 * Keeps 6 characters in front and 4 at the end once an id is longer than 12: 'abcdefghijklm'
 * becomes 'abcdef…jklm'.
 */
export function truncateId(id: string | undefined): string {
  if (!id) return '(none)';
  return id.length > 12 ? `${id.slice(0, 6)}…${id.slice(-4)}` : id;
}

export function recordTestEvent(): void {
  recordClientEvent('screen.viewed', { screen_name: 'debug_test', previous_screen: 'debug' });
}
