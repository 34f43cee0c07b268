import { notifyManager, onlineManager, type Query, type QueryClient } from '@tanstack/react-query';
import { appState } from '@/platform/lifecycle/appState';
import { ApiError } from './api/ApiError';

const SHORTEST_PAUSE_MS = 500;
const LONGEST_PAUSE_MS = 3000;

/**
 * What a view reads and could not be loaded is asked for again until it comes or is refused, with
 * growing pauses, and at once when the network or the user returns. No screen sees to that itself.
 */
export function followLostQueries(client: QueryClient): void {
  const queries = client.getQueryCache();
  const askForAll = () => {
    for (const query of queries.findAll()) askAgain(query);
  };
  queries.subscribe((event) => {
    if (event.type !== 'updated' || event.action.type !== 'error') return;
    const { query } = event;
    const failures = query.state.errorUpdateCount;
    const askUnlessFailedSince = () => {
      if (query.state.errorUpdateCount === failures) askAgain(query);
    };
    setTimeout(askUnlessFailedSince, pauseAfter(failures));
  });
  onlineManager.subscribe(askForAll);
  appState.subscribe(askForAll);
}

function askAgain(query: Query): void {
  const isIdle = query.state.fetchStatus === 'idle';
  if (!isIdle || !isLost(query) || !query.isActive()) return;
  if (appState.current !== 'active' || !onlineManager.isOnline()) return;

  // A query without data forgets its error with each attempt, and its view would blink.
  const { status, error } = query.state;
  notifyManager.batch(() => {
    query.fetch({ ...query.options, retry: false }).catch(() => undefined);
    query.setState({ status, error });
  });
}

/** A list that has pages keeps them, and asks for the further ones itself. */
function isLost({ state, options }: Query): boolean {
  const isPaged = 'initialPageParam' in options;
  return (
    state.status === 'error' &&
    !ApiError.isRefusal(state.error) &&
    (state.data === undefined || !isPaged)
  );
}

const pauseAfter = (failures: number) =>
  Math.min(SHORTEST_PAUSE_MS * 2 ** (failures - 1), LONGEST_PAUSE_MS);
