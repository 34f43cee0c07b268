/*
 * Checks what happens once a profile is submitted, from the request to the route the user lands
 * on. The submission hook runs with the real caches, stores and link handling; analytics, image
 * loading and the API calls are replaced. Each test begins with a signed-in user 42 whose cached
 * configuration says that onboarding is not complete. The tests then look at the arguments sent,
 * at what the device has stored, and at the single navigation action that replaces onboarding.
 */
import { act, renderHook } from '@testing-library/react';
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { keepPendingLink, pendingLink } from '@/navigation/links/pendingLink';
import {
  getFallbackDeeplink,
  getItem,
  MMKV_KEYS,
  setFallbackDeeplink,
  setItem,
  storage,
} from '@/platform/storage/storage';
import { identify, setMixpanelUserProperties } from '@/services/analytics/analytics';
import { apiService } from '@/services/api/apiService';
import { AppEvents, appEventEmitter } from '@/services/appEvents';
import { homeApiService } from '@/services/home/homeApiService';
import { homeTabsQueryKey } from '@/services/home/homeTabsQuery';
import { queryClient } from '@/services/queryClient';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { useAuthStore } from '@/services/session/authStore';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import {
  clearUserConfig,
  getOnboardingCompleted,
  getUserConfig,
  setUserConfig,
} from '@/services/userConfig/userConfigCache';
import { fetchUserConfig } from '@/services/userConfig/userConfigQuery';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import { useOnboardingSubmission } from '../singleStep/useOnboardingSubmission';
import type { OnboardingAnswer } from './profile';

jest.mock('@/services/analytics/analytics', () => ({
  identify: jest.fn(),
  setMixpanelUserProperties: jest.fn(),
  trackEvent: jest.fn(),
}));
jest.mock('@/components/images/OptimizedImage', () => ({ preloadOptimizedImages: jest.fn() }));

/**
 * Only single methods are replaced, so each test can choose the server's answer and read the
 * arguments afterwards.
 */
const send = jest.spyOn(apiService, 'completeOnboarding');
const sync = jest.spyOn(apiService, 'syncEvents');
const homeTabs = { tabs: [{ id: 1, slug: 'trending' }] };
jest.spyOn(homeApiService, 'getHomeTabs').mockResolvedValue(homeTabs);
const dispatch = jest.fn();
const toast = jest.fn();
// Listens on the real emitter, so a toast is seen as the app would receive it.
appEventEmitter.addListener(AppEvents.ToastShow, toast);

/**
 * Holds values that no answer repeats, such as nav_items and the support email, to show that
 * merging keeps them.
 */
const cached: UserConfig = {
  user: { user_id: 42, name: 'Old', age: 30, signedup_on: '2026-01-02' },
  onboarding_completed: false,
  nav_items: ['home'],
  support: { phone: '1', email: 'help@mirelo.test' },
};
const VIDEO = 'https://media.test/tutorial.mp4';
const CHAT = 'app://mirelo/chat/ari?mood=calm';

beforeEach(async () => {
  await clearUserConfig();
  storage.clearAll();
  queryClient.clear();
  jest.clearAllMocks();
  // Clearing mocks forgets their calls but keeps their behaviour, so this one is reset as well; a
  // test that ends the session inside the request would otherwise affect those after it.
  send.mockReset().mockResolvedValue({});
  sync.mockResolvedValue({});
  setItem(MMKV_KEYS.USER_ID, '42');
  setItem(MMKV_KEYS.FIREBASE_USER_ID, 'provider-42');
  useAuthStore.setState({ isAuthenticated: true, isSigningOut: false });
  useOnboardingStore.setState({ isOnboardingComplete: false, isInitialized: true });
  // The player is a store shared by all tests, so a video opened by one must not still be open in
  // the next.
  useFloatingVideoPlayerStore.getState().reset();
  await setUserConfig(cached);
});

/** Presses "GET STARTED", or "Skip" with its overrides. */
async function submit(overrides?: { name: string; gender: string; age: number }) {
  const { result } = renderHook(() =>
    useOnboardingSubmission({ name: ' Ari ', gender: 'Other', age: 25, navigation: { dispatch } }),
  );
  // Without overrides this sends the form, whose name still has its blanks.
  await act(() => result.current.submitOnboarding(overrides));
  // Holds for a failed request as well, or the user could not press the button again.
  expect(result.current.loading).toBe(false);
}

/** The routes that take the place of onboarding, and nothing before or after them. */
function landing() {
  // A second action would replace the routes once more, so exactly one is allowed.
  expect(dispatch).toHaveBeenCalledTimes(1);
  return dispatch.mock.calls[0]?.[0].payload.routes;
}

test('a profile is sent, and known everywhere on the device', async () => {
  const popup = { title: 'Welcome' };
  send.mockResolvedValue({
    user: { photo: 'ari.png' },
    support: { phone: '2' },
    onboarding_metadata: { popup },
    tutorial_video_url: VIDEO,
  });
  await submit();

  // The name arrives trimmed. The null stands where a waiting link would go, and here there is
  // none.
  expect(send).toHaveBeenCalledWith('Ari', 'Other', 25, null, { attachAttribution: true });
  const config = await getUserConfig();
  // Three sources meet here: name, gender and age from the form, the photo from the answer, the
  // user id and nav_items from the cache. Support is merged field by field, so the phone changes
  // from '1' to '2' and the email stays.
  expect(config).toMatchObject({
    user: { user_id: 42, name: 'Ari', gender: 'Other', age: 25, photo: 'ari.png' },
    onboarding_completed: true,
    nav_items: ['home'],
    support: { phone: '2', email: 'help@mirelo.test', whatsapp: null },
  });
  // The cache on the device and the one in memory have to agree, or a screen could still read the
  // old configuration.
  expect(queryClient.getQueryData(USER_CONFIG_QUERY_KEY)).toEqual(config);
  // The tabs are already loaded when the main screen opens.
  expect(queryClient.getQueryData(homeTabsQueryKey())).toEqual(homeTabs);
  expect(await getOnboardingCompleted()).toBe(true);
  expect(useOnboardingStore.getState().isOnboardingComplete).toBe(true);
  // Storage holds text, so the flag is the word 'true'.
  expect(getItem(MMKV_KEYS.isFirstVisit)).toBe('true');
  expect(getItem(MMKV_KEYS.WELCOME_POPUP_DATA)).toBe(JSON.stringify(popup));
  expect(identify).toHaveBeenCalledWith('provider-42', 42);
  // The gender goes to analytics in lower case, and the signup date comes from the cached user.
  expect(setMixpanelUserProperties).toHaveBeenCalledWith({
    name: 'Ari',
    age: 25,
    gender: 'other',
    mod_id: 2,
    signup_date: '2026-01-02',
  });
  expect(landing()).toEqual([{ name: 'Main' }]);
  expect(useFloatingVideoPlayerStore.getState().mode).toBe('hidden');
});

test('a skip keeps what is known of name, gender and age', async () => {
  await submit({ name: '.', gender: '', age: 0 });
  expect(send).toHaveBeenCalledWith('.', '', 0, null, { attachAttribution: true });
  // An empty gender and an age of 0 mean unknown, and '.' is no real name, so none of them
  // replaces what the cache holds.
  expect((await getUserConfig())?.user).toMatchObject({ name: 'Old', age: 30 });
});

test('a failure is said, and the user can try again', async () => {
  // Only the first request fails; the second gets the empty answer set before each test.
  send.mockRejectedValueOnce(new Error('offline'));
  await submit();
  expect(toast).toHaveBeenCalledWith({
    message: 'Failed to complete onboarding. Please try again.',
  });
  // After a failure the user stays on the form, which is what makes the second try possible.
  expect(dispatch).not.toHaveBeenCalled();
  await submit();
  expect(landing()).toEqual([{ name: 'Main' }]);
});

// The session can end while the request is under way. Whether it then succeeds or fails, the
// result belongs to a user who has left, so not even the error is shown.
test.each([
  ['answers', async () => ({})],
  ['fails', () => Promise.reject(new Error('401'))],
])('after a sign-out nothing happens when the request %s', async (_case, end) => {
  send.mockImplementation(() => {
    invalidateAuthSessionEpoch();
    return end();
  });
  await submit();
  for (const effect of [dispatch, toast, identify]) expect(effect).not.toHaveBeenCalled();
  // The cached configuration is compared as a whole, so that a partial write would show too.
  expect(await getUserConfig()).toEqual(cached);
  expect(useOnboardingStore.getState().isOnboardingComplete).toBe(false);
  expect(getItem(MMKV_KEYS.isFirstVisit)).toBeNull();
});

test('a configuration asked for before the profile existed does not take it back', async () => {
  // The promise hands out its resolve function at once, so by the time it is called below, answer
  // is the real one and the test decides when the old configuration arrives.
  let answer = (_config: UserConfig) => {};
  jest.spyOn(apiService, 'getUserConfig').mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  // Starts before the profile is sent and is still open when it is done. The catch turns the
  // cancellation into a word that can be compared.
  const fetching = queryClient
    .fetchQuery({ queryKey: USER_CONFIG_QUERY_KEY, queryFn: fetchUserConfig })
    .catch(() => 'cancelled');
  await submit();
  // The late answer still says that onboarding is not complete; if it were taken, the user would
  // be sent back to the form.
  answer(cached);
  expect(await fetching).toBe('cancelled');
  // Gives effects that are still pending the chance to do harm before the checks.
  await act(async () => {});

  expect((await getUserConfig())?.onboarding_completed).toBe(true);
  expect(useOnboardingStore.getState().isOnboardingComplete).toBe(true);
  expect(queryClient.getQueryData(USER_CONFIG_QUERY_KEY)).toMatchObject({
    onboarding_completed: true,
  });
});

test('a waiting link is sent along and then opened, with where it came from', async () => {
  keepPendingLink(CHAT, 'notification');
  // An older fallback waits as well, to show that it is cleared and does not win over the pending
  // link.
  setFallbackDeeplink('app://mirelo/chat/old');
  await submit();
  // The fourth argument of the request is the link.
  expect(send.mock.calls[0]?.[3]).toBe(CHAT);
  // The slug comes from the path and the mood from the query of the link. It carries neither id
  // nor name, so these are 0 and empty, and the source it was kept with appears as entry_point.
  expect(landing()).toEqual([
    {
      name: 'Message',
      params: {
        entry_point: 'notification',
        bot: {
          id: 0,
          name: '',
          slug: 'ari',
          avatar: 'ari',
          mood: 'calm',
          source: 'notification',
          deeplink: CHAT,
        },
      },
    },
  ]);
  // Both are used up, so the link can't open a second time.
  expect([pendingLink(), getFallbackDeeplink()]).toEqual([null, null]);
});

// The last column is the fallback that remains: the server sends the same one in both cases, but
// it stays armed only for the 'Read' route, and for 'CreatorProfile' none is kept.
test.each([
  ['app://mirelo/read/ari', 'Read', 'app://mirelo/chat/ari'],
  ['app://mirelo/user/9', 'CreatorProfile', null],
])("the server's redirection to %s wins over a waiting link", async (redirection, route, armed) => {
  keepPendingLink(CHAT, 'deeplink');
  send.mockResolvedValue({
    redirected_deeplink: redirection,
    fallback_deeplink: 'app://mirelo/chat/ari',
  });
  await submit();
  // The last route is the one the user sees; others may lie beneath it.
  expect(landing().at(-1).name).toBe(route);
  expect([pendingLink(), getFallbackDeeplink()]).toEqual([null, armed]);
});

const HOME = 'app://mirelo/home';

// Each row gives what the server adds to the video, the first route expected and the state of the
// player. The first two rows follow the waiting chat link, the last two a redirection to home.
// Only the full-screen flag brings the video up: before a chat as a screen of its own, over home
// in the player.
test.each<[string, OnboardingAnswer, string, object]>([
  ['at home, and not beside a chat', {}, 'Message', { mode: 'hidden' }],
  ['before a chat', { full_screen_tutorial_flow: true }, 'TutorialVideo', { mode: 'hidden' }],
  ['nowhere else', { redirected_deeplink: HOME }, 'Main', { mode: 'hidden' }],
  [
    'full screen over another target',
    { redirected_deeplink: HOME, full_screen_tutorial_flow: true },
    'Main',
    { mode: 'fullscreen', source: 'home', openedDirectlyFullscreen: false },
  ],
])('a new user sees the tutorial video %s', async (_case, answer, route, player) => {
  setItem(MMKV_KEYS.events, JSON.stringify(['first_time_tutorial_viewed']));
  keepPendingLink(CHAT, 'deeplink');
  // The row's answer is spread over the video address, and satisfies checks the result against the
  // type without widening it.
  send.mockResolvedValue({ tutorial_video_url: VIDEO, ...answer } satisfies OnboardingAnswer);
  await submit();
  expect(landing()[0].name).toBe(route);
  expect(useFloatingVideoPlayerStore.getState()).toMatchObject(player);
  // The tutorial screen gets the chat's data along with the video, so that the chat the link asked
  // for is not lost.
  if (route === 'TutorialVideo') {
    expect(landing()[0].params).toMatchObject({
      tutorialVideoUrl: VIDEO,
      bot: { slug: 'ari', avatar: 'ari', mood: 'calm', deeplink: CHAT },
    });
  }
});
