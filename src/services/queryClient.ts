import { focusManager, onlineManager, QueryClient, replaceEqualDeep } from '@tanstack/react-query';
import { retryUpTo } from './api/retryUpTo';
import { isEffectivelyOnline, watchReachability } from './networkStatus';
import { USER_CONFIG_QUERY_KEY } from './userConfig/queryKey';

/**
 * Holds all server data that screens read. A request without a network fails and its screen says
 * so, where the cache would leave it waiting; `followLostQueries` asks for it again. What the
 * server has refused is not repeated.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode: 'always',
      retry: retryUpTo(2),
    },
    mutations: { networkMode: 'always' },
  },
});

// The streak's projection ends with the configuration object that it was made from, so even an
// equal configuration must be a new object. Its equal parts stay the same ones. Only a copy that
// stands in for a lost answer is no news.
queryClient.setQueryDefaults(USER_CONFIG_QUERY_KEY, {
  structuralSharing(cached, arrived) {
    if (cached === arrived) return cached;
    const shared = replaceEqualDeep(cached, arrived);
    return shared && shared === cached ? { ...shared } : shared;
  },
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
