/*
 * Checks the projected streak against the real query client, so that the cache decides which
 * configuration object the hook sees. Each test starts from a cached count of 4 and no projection.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { getDailyAccountScope, MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { queryClient } from '@/services/queryClient';
import { getCachedUserConfig } from './cachedUserConfig';
import { USER_CONFIG_QUERY_KEY } from './queryKey';
import { useStreakCountFromConfig, useStreakHeaderProjectionStore } from './streakCount';

const configWith = (count: number) => ({ user: { user_id: 7 }, streak_count: count });
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const watchCount = () => renderHook(useStreakCountFromConfig, { wrapper }).result;
/**
 * The source is read from the cache at the moment of projecting, as a projection fits only the
 * very object it was made from.
 */
const project = (count: number, scope = getDailyAccountScope('7') ?? '') =>
  act(() =>
    useStreakHeaderProjectionStore.getState().project(scope, count, getCachedUserConfig() ?? {}),
  );

beforeEach(() => {
  setItem(MMKV_KEYS.USER_ID, 'another');
  // A projection left by another test would cap the next one of the same account and day.
  useStreakHeaderProjectionStore.setState({ projection: null });
  queryClient.setQueryData(USER_CONFIG_QUERY_KEY, configWith(4));
});
afterAll(() => queryClient.clear());

test('a projection ends with the next fetch, even of an equal configuration', async () => {
  const shown = watchCount();
  expect(shown.current).toBe(4);
  project(5);
  expect(shown.current).toBe(5);

  const user = getCachedUserConfig()?.user;
  // The fetched content equals the cached one, yet the count has to fall back from 5 to 4.
  await act(() =>
    queryClient.fetchQuery({ queryKey: USER_CONFIG_QUERY_KEY, queryFn: () => configWith(4) }),
  );
  await waitFor(() => expect(shown.current).toBe(4));
  // The user object is still the same one, so the projection can't be tied to it; what has changed
  // is the configuration object around it.
  expect(getCachedUserConfig()?.user).toBe(user);
});

test('a projection of another day or account is ignored', () => {
  project(5, '7:yesterday');
  expect(watchCount().current).toBe(4);
});

test('a projection never lowers the count', () => {
  project(3);
  expect(watchCount().current).toBe(4);
});

test('a day that the configuration has caught up with is not projected a second time', () => {
  project(5);
  // The new object ends the first projection, and its own count has already reached 5.
  queryClient.setQueryData(USER_CONFIG_QUERY_KEY, configWith(5));
  // The scope is the same, so the store keeps the smaller of 5 and 6. With 6 the day would count
  // twice.
  project(6);
  expect(watchCount().current).toBe(5);
});
