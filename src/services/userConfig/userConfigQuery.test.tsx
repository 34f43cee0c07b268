/*
 * Drives the fetch of the user configuration end to end: the backend answer, the identity provider
 * and the analytics calls are faked, while the stores, both storages and the query client are
 * real. An answer first establishes the user's identity, is then merged with the stored copy and
 * saved, and only after that steers the app. Between these steps the session is checked again, so
 * several tests end it at a chosen moment and look at which writes did not happen. The last two
 * tests go through the shared query client, which they clear at their end so that no cached copy
 * reaches another test.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { configure, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { sessionReplayCalls } from '@/platform/analyticsVendors/sessionReplay';
import { documentStore } from '@/platform/storage/documentStore';
import { getItem, MMKV_KEYS, setItem, storage } from '@/platform/storage/storage';
import { identify, trackEvent } from '@/services/analytics/analytics';
import { processExternalEventsFromConfig } from '@/services/analytics/externalEvents';
import { apiService } from '@/services/api/apiService';
import { getClientEventsUserId } from '@/services/clientEvents/recorder';
import { useDailyCheckinStore } from '@/services/dailyCheckinStore';
import { queryClient } from '@/services/queryClient';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { useAuthStore } from '@/services/session/authStore';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { useChatThemeStore } from '@/theme/themeStore';
import { getCachedUserConfig } from './cachedUserConfig';
import { USER_CONFIG_QUERY_KEY } from './queryKey';
import { renewOverdueUserConfig, renewUserConfig } from './renewal';
import { clearUserConfig, getUserConfig } from './userConfigCache';
import { fetchUserConfig, useUserConfigQuery } from './userConfigQuery';
import type { UserConfig } from './userConfigSchema';

// A busy machine is slow.
configure({ asyncUtilTimeout: 30_000 });

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer to outer variables only if
 * their names begin with `mock`. The inner arrow puts off reading this one until it is called.
 */
const mockCurrentUser = jest.fn<{ uid: string } | null, []>();
jest.mock('@/platform/identity/identityProvider', () => ({
  identityProvider: { currentUser: () => mockCurrentUser() },
}));
jest.mock('@/services/analytics/analytics', () => ({ identify: jest.fn(), trackEvent: jest.fn() }));
jest.mock('@/services/analytics/externalEvents', () => ({
  processExternalEventsFromConfig: jest.fn(),
}));

const ann: UserConfig = { user: { user_id: 42, name: 'Ann', email: 'ann@mail.test' } };
const answer = jest.spyOn(apiService, 'getUserConfig');
const syncEvents = jest.spyOn(apiService, 'syncEvents');

beforeEach(async () => {
  // Clearing goes through the write queue, so a write still pending from the previous test
  // finishes before its document is removed.
  await clearUserConfig();
  storage.clearAll();
  jest.clearAllMocks();
  answer.mockReset().mockResolvedValue(ann);
  syncEvents.mockReset().mockResolvedValue({});
  mockCurrentUser.mockReturnValue({ uid: 'firebase-ann' });
  useAuthStore.setState({ isAuthenticated: true, isSigningOut: false });
  useOnboardingStore.getState().reset();
});

test('a fresh configuration is stored and steers the app', async () => {
  const config: UserConfig = {
    ...ann,
    onboarding_completed: false,
    nav_items: ['home', 'home', 'reels'],
    studio_doc: {},
    default_chat_theme: 'light',
    events: ['first_auth_completed', 'tutorial'],
    external_events: ['mixpanel:purchase'],
    screen_recording: { allowed_screens: ['home'] },
    is_coins_flow_enabled: true,
    daily_checkin_doc: { title: 'Coins!' },
  };
  answer.mockResolvedValue(config);
  // The recorder does not know user 42 yet, so adopting the id must also replace this session id;
  // otherwise two users' events would share one session.
  setItem(MMKV_KEYS.CLIENT_EVENTS_SESSION_ID, 'session of the user before');
  expect(await fetchUserConfig()).toEqual(config);

  expect(await getUserConfig()).toEqual(config);
  expect(identify).toHaveBeenCalledWith('firebase-ann', 42);
  expect(getItem(MMKV_KEYS.USER_ID)).toBe('42');
  expect(getClientEventsUserId()).toBe('42');
  expect(getItem(MMKV_KEYS.CLIENT_EVENTS_SESSION_ID)).not.toContain('before');
  expect(getItem(MMKV_KEYS.NAV_ITEMS)).toBe('home,reels');
  // An empty `studio_doc` is enough to enable the studio, because only its presence counts.
  expect(getItem(MMKV_KEYS.STUDIO_ENABLED)).toBe('1');
  expect(trackEvent).toHaveBeenCalledWith('first_auth_completed', undefined);
  // The list is stored before the one-time event fires, and firing takes `first_auth_completed`
  // out of it, which leaves `tutorial` still to come.
  expect(getItem(MMKV_KEYS.events)).toBe('["tutorial"]');
  expect(processExternalEventsFromConfig).toHaveBeenCalledWith(config.external_events);
  expect(sessionReplayCalls.entries()).toEqual([
    { call: 'initialize', args: [config.screen_recording, '42'] },
  ]);
  expect(useChatThemeStore.getState().defaultChatTheme).toBe('light');
  expect(useDailyCheckinStore.getState()).toMatchObject({ pending: true, title: 'Coins!' });
  expect(useOnboardingStore.getState()).toMatchObject({
    isOnboardingComplete: false,
    isInitialized: true,
  });
});

test('a configuration that says nothing leaves the defaults', async () => {
  await fetchUserConfig();
  expect(useOnboardingStore.getState().isOnboardingComplete).toBeNull();
  expect(useChatThemeStore.getState().defaultChatTheme).toBeNull();
  expect(getItem(MMKV_KEYS.NAV_ITEMS)).toBe('home,search,chats');
  expect(getItem(MMKV_KEYS.STUDIO_ENABLED)).toBe('0');
});

test('the daily check-in follows the coin flow', async () => {
  const { arm } = useDailyCheckinStore.getState();
  arm({ title: 'Coins!' });
  // The flow is enabled but the answer has no check-in document, so the check-in armed above must
  // stay pending. The next answer lacks the flag, which dismisses it.
  answer.mockResolvedValue({ ...ann, is_coins_flow_enabled: true });
  await fetchUserConfig();
  expect(useDailyCheckinStore.getState().pending).toBe(true);

  answer.mockResolvedValue(ann);
  await fetchUserConfig();
  expect(useDailyCheckinStore.getState()).toMatchObject({ pending: false, title: undefined });
  expect(getItem(MMKV_KEYS.DAILY_CHECKIN_PENDING)).toBeNull();
});

test('a profile edit that the server does not echo yet survives', async () => {
  await fetchUserConfig();
  // The answer brings a new age but neither name nor e-mail address. Those two are filled in from
  // the stored copy, which can be read because the answer's user id was adopted before.
  answer.mockResolvedValue({ user: { user_id: 42, age: 20 } });
  const merged = { user: { ...ann.user, age: 20 } };
  expect(await fetchUserConfig()).toEqual(merged);
  expect(await getUserConfig()).toEqual(merged);
});

test.each<[name: string, end: (request: AbortController) => void]>([
  ['signed out', () => invalidateAuthSessionEpoch()],
  ['is signing out', () => useAuthStore.setState({ isSigningOut: true })],
  ['is not signed in', () => useAuthStore.setState({ isAuthenticated: false })],
  ['is somebody else by now', () => mockCurrentUser.mockReturnValue({ uid: 'firebase-bob' })],
  ['no longer wants it', (request) => request.abort()],
])('an answer for a user who %s changes nothing', async (_case, endSession) => {
  const request = new AbortController();
  // The session ends while the request is running, so the check at the start passes and the one
  // right after the answer has to stop everything, including the adoption of the user id.
  answer.mockImplementation(async () => {
    endSession(request);
    return ann;
  });
  expect(await fetchUserConfig(request)).toBeNull();
  expect(identify).not.toHaveBeenCalled();
  expect(storage.getAllKeys()).not.toContain(MMKV_KEYS.USER_ID);
});

test('a sign-out while the configuration is stored keeps it from steering the app', async () => {
  // The session ends inside the write, later than in the cases above: the user id is already
  // adopted by then. The navigation items are written only when the configuration is applied, so
  // their absence shows that this step was skipped.
  const write = jest.spyOn(documentStore, 'setItem').mockImplementation(async () => {
    invalidateAuthSessionEpoch();
  });
  expect(await fetchUserConfig()).toBeNull();
  write.mockRestore();
  expect(storage.getAllKeys()).not.toContain(MMKV_KEYS.NAV_ITEMS);
});

test('without an answer the stored copy of the same user stands in', async () => {
  answer.mockResolvedValue({ ...ann, default_chat_theme: 'dark', onboarding_completed: true });
  const stored = await fetchUserConfig();
  // Both stores are emptied to show what a stored copy brings back: it sets the chat theme again
  // but leaves the onboarding state alone.
  useChatThemeStore.getState().setDefaultChatTheme(null);
  useOnboardingStore.getState().reset();

  answer.mockRejectedValue(new Error('offline'));
  expect(await fetchUserConfig()).toEqual(stored);
  expect(useChatThemeStore.getState().defaultChatTheme).toBe('dark');
  expect(useOnboardingStore.getState().isOnboardingComplete).toBeNull();

  // The stored copy belongs to 42, so for user 43 there is nothing to stand in and the request's
  // own error comes through.
  storage.set(MMKV_KEYS.USER_ID, '43');
  await expect(fetchUserConfig()).rejects.toThrow('offline');
});

test('screens follow the one copy, which only an enabled reader fetches', async () => {
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  const reader = renderHook(() => useUserConfigQuery(), { wrapper });
  expect(reader.result.current).toMatchObject({ userConfig: null, isFetchingConfig: false });
  expect(answer).not.toHaveBeenCalled();

  renderHook(() => useUserConfigQuery(true), { wrapper });
  await waitFor(() => expect(reader.result.current.userConfig).toEqual(ann));
  // The copy is younger than the five minutes for which it counts as fresh, so another enabled
  // reader shares it without a second request.
  renderHook(() => useUserConfigQuery(true), { wrapper });
  expect(answer).toHaveBeenCalledTimes(1);

  // Also a fresh copy is fetched again when the network returns: it may be the stored one.
  const connection = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  window.dispatchEvent(new Event('offline'));
  connection.mockRestore();
  window.dispatchEvent(new Event('online'));
  await waitFor(() => expect(answer).toHaveBeenCalledTimes(2));
  queryClient.clear();
});

test('a lost answer takes back nothing that was changed, and is owed', async () => {
  useAuthStore.setState({ isAuthenticated: true });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  const reader = renderHook(() => useUserConfigQuery(true), { wrapper });
  await waitFor(() => expect(reader.result.current.userConfig).toEqual(ann));
  // Changes only the cached copy, as a claim would; the stored one still has no `streak_count`.
  // Falling back to the stored copy after the failed request below would therefore undo the
  // change.
  queryClient.setQueryData(USER_CONFIG_QUERY_KEY, { ...ann, streak_count: 6 });
  const claimed = getCachedUserConfig();

  answer.mockRejectedValueOnce(new Error('offline'));
  renewUserConfig();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(getCachedUserConfig()).toBe(claimed);

  answer.mockResolvedValue({ ...ann, streak_count: 7 });
  // The failed request returned a copy without noting an answer, so the renewal is still owed and
  // this call fetches. Once an answer has been noted, the same call further down has nothing to
  // do.
  renewOverdueUserConfig();
  await waitFor(() => expect(reader.result.current.userConfig?.streak_count).toBe(7));
  answer.mockClear();
  renewOverdueUserConfig();
  expect(answer).not.toHaveBeenCalled();
  queryClient.clear();
});
