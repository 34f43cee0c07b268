import { focusManager, onlineManager, QueryClient } from '@tanstack/react-query';

/** Holds all server data that screens read. */
export const queryClient = new QueryClient();

// On phones the cache knows neither focus nor connectivity: a request without a network fails and
// its screen says so. Browsers report both by themselves, and would leave such a request waiting.
focusManager.setEventListener(() => undefined);
focusManager.setFocused(true);
onlineManager.setEventListener(() => undefined);
