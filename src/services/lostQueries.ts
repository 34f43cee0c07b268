import { notifyManager, onlineManager, type Query, QueryClient } from '@tanstack/react-query';
import { appState } from '@/platform/lifecycle/appState';
import { ApiError } from './api/ApiError';

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: { isShown?: () => boolean };
  }
}

const SHORTEST_PAUSE_MS = 500;
const LONGEST_PAUSE_MS = 3000;

/**
 * What a view reads and could not be loaded is asked for again until it comes or is refused, with
 * growing pauses, and at once when the network or the user returns. No screen sees to that itself.
 */
export function followLostQueries(client: QueryClient): void {
  const askForAll = () => askForLostQueries(client);
  client.getQueryCache().subscribe((event) => {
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

/** For whatever makes an answer likely, or brings a view to the front. */
export function askForLostQueries(client: QueryClient): void {
  for (const query of client.getQueryCache().findAll()) askAgain(query);
}

/** The same cache for a view that can be covered: meanwhile nothing is asked for on its behalf. */
export function clientOfView(client: QueryClient, isShown: () => boolean): QueryClient {
  const { queries, ...others } = client.getDefaultOptions();
  const own = new QueryClient({
    queryCache: client.getQueryCache(),
    mutationCache: client.getMutationCache(),
    defaultOptions: { ...others, queries: { ...queries, meta: { isShown } } },
  });
  own.getQueryDefaults = (queryKey) => client.getQueryDefaults(queryKey);
  return own;
}

function askAgain(query: Query): void {
  const isIdle = query.state.fetchStatus === 'idle';
  if (!isIdle || !isLost(query) || !query.isActive() || !isSeen(query)) return;
  if (appState.current !== 'active' || !onlineManager.isOnline()) return;

  // A query without data forgets its error with each attempt, and its view would blink.
  const { status, error } = query.state;
  notifyManager.batch(() => {
    query.fetch({ ...query.options, retry: false }).catch(() => undefined);
    query.setState({ status, error });
  });
}

const isSeen = ({ observers }: Query) =>
  observers.some(({ options }) => options.meta?.isShown?.() !== false);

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
