/*
 * Checks that prefetchHome requests home and the configuration together or not at all. Each row
 * changes one condition of a usual start, and spies on the two API services count the requests.
 */
import { apiService } from '@/services/api/apiService';
import { homeApiService } from '@/services/home/homeApiService';
import { queryClient } from '@/services/queryClient';
import { useAuthStore } from '@/services/session/authStore';
import { getUserConfig } from '@/services/userConfig/userConfigCache';
import { providerSignOutMark } from '@/session/providerSignOutMark';
import { prefetchHome } from './SignedInApp';

jest.mock('@/services/userConfig/userConfigCache');

/**
 * This token has 50 minutes left, against one second in the renewal row.
 */
const USUAL = { tokenLifeMs: 3_000_000, isSigningOut: false, config: {} };

afterEach(() => {
  // Data left in the cache by one row could still count as fresh, and prefetchQuery would then
  // skip the request that the next row counts.
  queryClient.clear();
  jest.restoreAllMocks();
});

test.each([
  ['a usual start', {}, 1],
  ['a token that has to be renewed', { tokenLifeMs: 1000 }, 0],
  ['a sign-out that the last run left unfinished', { isSigningOut: true }, 0],
  ['an account without a profile', { config: { onboarding_completed: false } }, 0],
  ['a start on another tab', { config: { default_navigation_path: 'chats' } }, 0],
])('home is asked for ahead of its screen only when that is safe: %s', async (_, change, calls) => {
  // The spread is shallow, so a row's config replaces the empty one whole; the completed
  // onboarding is added below, where a row can still override it.
  const { tokenLifeMs, isSigningOut, config } = { ...USUAL, ...change };
  useAuthStore.setState({ isAuthenticated: true, tokenExpiresAt: Date.now() + tokenLifeMs });
  jest.spyOn(providerSignOutMark, 'isSet').mockReturnValue(isSigningOut);
  jest.mocked(getUserConfig).mockResolvedValue({ onboarding_completed: true, ...config });
  const getHomeTabs = jest.spyOn(homeApiService, 'getHomeTabs').mockResolvedValue({ tabs: [] });
  const askForConfig = jest.spyOn(apiService, 'getUserConfig').mockResolvedValue({});

  await prefetchHome();
  expect(getHomeTabs).toHaveBeenCalledTimes(calls);
  expect(askForConfig).toHaveBeenCalledTimes(calls);
});
