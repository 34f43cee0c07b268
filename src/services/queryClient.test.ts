import { queryClient } from './queryClient';

test('a request without a network fails instead of waiting, also in a hidden tab', async () => {
  queryClient.mount();
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  window.dispatchEvent(new Event('visibilitychange'));
  window.dispatchEvent(new Event('offline'));
  const request = queryClient.fetchQuery({
    queryKey: ['anything'],
    queryFn: () => Promise.reject(new Error('no network')),
    retry: 1,
    retryDelay: 1,
  });
  await expect(request).rejects.toThrow('no network');
  queryClient.unmount();
});
