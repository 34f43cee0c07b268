/*
 * Drives the shared client through a faked browser network and tab state. Mounting is what makes
 * the client listen to focus and online changes, so it surrounds each test. Teardown goes back
 * online before it unmounts, while the listener still hears the event, so that no test inherits an
 * offline client.
 */
import { QueryObserver } from '@tanstack/react-query';
import { queryClient } from './queryClient';

const setOnline = (isOnline: boolean) => {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
};

beforeEach(() => queryClient.mount());
afterEach(() => {
  setOnline(true);
  queryClient.unmount();
});

test('a request without a network fails instead of waiting, also in a hidden tab', async () => {
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  window.dispatchEvent(new Event('visibilitychange'));
  setOnline(false);
  const request = queryClient.fetchQuery({
    queryKey: ['anything'],
    queryFn: () => Promise.reject(new Error('no network')),
    retry: 1,
    retryDelay: 1,
  });
  await expect(request).rejects.toThrow('no network');
});

test('the return of the network refetches only what asked for it', async () => {
  const fetched: string[] = [];
  const observe = (name: string, refetchOnReconnect?: 'always') =>
    new QueryObserver(queryClient, {
      queryKey: [name],
      // `push` returns the new length, which serves as the query's data.
      queryFn: () => fetched.push(name),
      refetchOnReconnect,
    }).subscribe(() => undefined);
  const stops = [observe('asking', 'always'), observe('silent')];
  // Lets both first fetches finish, so that a refetch is not merged into a running one.
  await new Promise((resolve) => setTimeout(resolve));

  setOnline(false);
  setOnline(true);
  await new Promise((resolve) => setTimeout(resolve));
  // With `networkMode: 'always'`, an unset `refetchOnReconnect` defaults to no refetch, so
  // "silent" appears once.
  expect(fetched).toEqual(['asking', 'silent', 'asking']);
  for (const stop of stops) stop();
  queryClient.clear();
});
