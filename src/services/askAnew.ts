import { onlineManager } from '@tanstack/react-query';
import { wait } from '@/platform/lifecycle/Timer';
import { queryClient } from './queryClient';

const PATIENCE_MS = 3000;

/**
 * Before what could not be drawn is drawn again: the data may be why. What no view reads any more is
 * forgotten, so that its screen loads it; what others read as well is asked for here.
 */
export async function askAnew(): Promise<void> {
  // Without a network there is nothing better than what is there.
  if (!onlineManager.isOnline()) return;
  queryClient.removeQueries({ predicate: (query) => query.getObserversCount() === 0 });
  await Promise.race([queryClient.invalidateQueries(), wait(PATIENCE_MS)]);
}
