import { focusManager, onlineManager, QueryClient } from '@tanstack/react-query';
import { isEffectivelyOnline, watchReachability } from './networkStatus';

/**
 * Holds all server data that screens read. A request without a network fails and its screen says
 * so, where the cache would leave it waiting. Only queries that ask for it are fetched again when
 * the network returns.
 */
export const queryClient = new QueryClient({
  defaultOptions: { queries: { networkMode: 'always' }, mutations: { networkMode: 'always' } },
});

// A hidden page or app goes on with its requests.
focusManager.setEventListener(() => undefined);
focusManager.setFocused(true);

onlineManager.setEventListener((setOnline) =>
  watchReachability({
    onInitial: (state) => setOnline(isEffectivelyOnline(state)),
    onChange: (state) => setOnline(isEffectivelyOnline(state)),
    onFailure: () => undefined,
  }),
);
