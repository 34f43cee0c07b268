/*
 * Drives the banner hook through coming in, leaving and claiming, under fake timers. `offer`
 * writes a document into the query cache, `mount` renders the hook over it and `run` moves the
 * clock; the tests then read the hook's latest result and its push value. Focus, scaling and the
 * claim call are mocked, while the stores and the query client are shared between tests and
 * therefore reset around each one. Most waits are sums of the settling time and the spring, since
 * a banner comes in only after a quiet second and then needs time to land.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { makeMutable } from 'react-native-reanimated';
import { looksOf } from '@/components/coinFlight/coinFlight';
import * as anchors from '@/components/coinFlight/flightAnchors';
import { useHomeModalGateStore } from '@/components/dialogs/homeModalGateStore';
import { TabBarVisibilityProvider } from '@/navigation/tabBarVisibility';
import { useNotificationBannerStore } from '@/notifications/bannerStore';
import { MMKV_KEYS, setItem } from '@/platform/storage/storage';
import * as analytics from '@/services/analytics/analytics';
import * as oneTimeEvents from '@/services/analytics/oneTimeEvents';
import { queryClient } from '@/services/queryClient';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { noteUserConfigAnswer } from '@/services/userConfig/renewal';
import * as streakCalls from '../api/streakCalls';
import type { StreakClaimResult } from '../api/streakRecords';
import { usePaymentSuccessOverlayStore } from '../paymentSuccessOverlayStore';
import { useStreakBannerSeenStore } from './dismissal/seenOffers';
import { useHomeStreakBanner } from './useHomeStreakBanner';

/**
 * Jest lifts the mock factories above the imports and lets them name an outer variable only if it
 * starts with `mock`. The arrow function reads the value at each call, so a later change takes
 * effect on the next render.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));
jest.mock('@/notifications/notificationSound');
// Sizes pass through unscaled, so they do not depend on the screen of the test environment; the
// rest of the module stays real.
jest.mock('@/platform/display/scaling', () => {
  const same = (size: number) => size;
  return { ...jest.requireActual('@/platform/display/scaling'), S: same, V: same, M: same };
});

const PUSH = 60;
/**
 * The quiet time that must pass before a banner is let in.
 */
const SETTLE = 1000;
/** Longer than the spring takes. */
const SPRING = 900;
/**
 * Waited out after landing, so that scrolling can tuck the banner.
 */
const HOLD = 2500;

const START = { type: 'start' };
const CLAIM = {
  type: 'claim',
  streak_count: 2,
  n_streak_coins_claimable: 50,
  claim_banner_label: '50 coins',
};
const REWARD: StreakClaimResult = {
  coinsCredited: 50,
  streakCount: 2,
  summary: null,
  collectScreen: {
    title: null,
    subTitle: null,
    streakCaption: null,
    ctaLabel: null,
    autoDismissDelay: null,
  },
};

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <TabBarVisibilityProvider>{children}</TabBarVisibilityProvider>
  </QueryClientProvider>
);

/** In small steps, so that what one timer draws can start the next. */
async function run(ms: number) {
  // The last step is cut to what is left, so the clock moves by exactly `ms`: 50 goes as 20, 20
  // and 10.
  for (let left = ms; left > 0; left -= 20) {
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, 20)));
  }
}

function offer(doc: object) {
  const config = { user: { user_id: 7 }, streak_doc: { show_banner: true, ...doc } };
  // Notes that an answer came today, without which the hook takes the cached copy for another
  // day's and offers nothing. It goes before the cache write, so the render that the write causes
  // already sees a current copy.
  noteUserConfigAnswer();
  act(() => void queryClient.setQueryData(USER_CONFIG_QUERY_KEY, config));
}

function mount(doc: object) {
  offer(doc);
  const scrollY = makeMutable(0);
  const { result, rerender } = renderHook(() => useHomeStreakBanner(scrollY, PUSH), { wrapper });
  // The mocked focus hook subscribes to nothing, so the change needs a render by hand.
  const focus = (isFocused: boolean) => {
    mockIsFocused = isFocused;
    rerender();
  };
  return {
    banner: result,
    focus,
    // Read through `result.current` at call time, since a value taken at mount would belong to the
    // first render.
    push: () => result.current.bannerPush.get(),
    scrollTo: (offset: number) => act(async () => scrollY.set(offset)),
    pressClaim: () => act(async () => result.current.handleClaim()),
    // The first wait lets the banner withdraw while the screen is away; the second is long enough
    // for an offer that may still show to settle and land again.
    async leaveAndReturn() {
      focus(false);
      await run(SPRING);
      focus(true);
      await run(SETTLE + SPRING);
    },
  };
}

async function mountLanded(doc: object) {
  const home = mount(doc);
  await run(SETTLE + SPRING);
  return home;
}

beforeEach(() => {
  // Noon is far from midnight, so the day changes only in the tests that set the clock themselves.
  jest.useFakeTimers({ now: new Date(2026, 4, 4, 12) });
  mockIsFocused = true;
  setItem(MMKV_KEYS.DEVICE_TIER, 'high');
  useStreakBannerSeenStore.setState({ seen: new Set() });
  useNotificationBannerStore.getState().clear();
  useHomeModalGateStore.getState().setHomeActive(false);
});

afterEach(() => {
  // Clears queries and mutations alike. A claim left unanswered would otherwise still count as
  // under way and hold the next test's offer in place.
  queryClient.clear();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('coming in', () => {
  test('it waits for a whole quiet second, and a later modal does not take it away', async () => {
    const setModal = (isUp: boolean) =>
      act(() => useHomeModalGateStore.getState().setHomeActive(isUp));
    const notice = { slug: 'a', botId: 1, botName: 'A', botAvatar: '', lastMessage: 'Hi' };
    setModal(true);
    const { banner } = mount(START);
    await run(1500);
    setModal(false);
    await run(900);
    // The 900 ms before this fall short of a second, and the notice throws them away. Once it is
    // cleared the count starts from zero: 980 ms are still too few, and the next 20 complete the
    // second.
    act(() => useNotificationBannerStore.getState().show(notice));
    await run(1500);
    act(() => useNotificationBannerStore.getState().clear());
    await run(980);
    expect(banner.current.rendered).toBe(false);
    await run(20);
    expect(banner.current.rendered).toBe(true);
    setModal(true);
    await run(SPRING);
    expect(banner.current).toMatchObject({ rendered: true, landed: true });
  });

  test('scrolling tucks it only after the hold, from where the list then stood', async () => {
    const { push, scrollTo } = await mountLanded(START);
    await scrollTo(200);
    expect(push()).toBe(PUSH);
    await run(HOLD);
    // The list stood at 200 when the hold ended, so 230 tucks 30 and leaves a push of 30.
    await scrollTo(230);
    expect(push()).toBe(PUSH - 30);
    await scrollTo(100);
    // Scrolling back to 100 moved the starting point along, so 110 tucks only 10 and leaves 50,
    // although the list is far above where it stood before.
    await scrollTo(110);
    expect(push()).toBe(PUSH - 10);
  });

  test('at rest it asks for no frames', async () => {
    await mountLanded(START);
    await run(HOLD);
    const frames = jest.spyOn(globalThis, 'requestAnimationFrame');
    await run(200);
    expect(frames).not.toHaveBeenCalled();
  });

  test('a weak device gets no elastic lag and no fade', async () => {
    setItem(MMKV_KEYS.DEVICE_TIER, 'low');
    const { banner, push } = mount(START);
    // Looks in the middle of the spring, where a lagging or fading banner would differ from the
    // plain push; at rest the two could agree anyway.
    await run(SETTLE + 100);
    expect(push()).toBeGreaterThan(0);
    expect(banner.current.bannerVisual.get()).toBe(push());
    expect(banner.current.contentStyle).toBeUndefined();
  });

  test('it retracts with its old copy to take the new, and is counted once', async () => {
    const fired = jest.spyOn(oneTimeEvents, 'fireOneTimeEvent');
    const { banner, push } = await mountLanded(START);
    offer(CLAIM);
    // By now the banner is more than halfway out, and it must still carry the nudge's title,
    // because new copy is taken only once it has withdrawn.
    await run(200);
    expect(push()).toBeLessThan(PUSH / 2);
    expect(banner.current.presentation.config.title).toBe('Start your streak today');
    // One spring to leave and one to come back.
    await run(2 * SPRING);
    expect(push()).toBe(PUSH);
    expect(banner.current.presentation.config.title).toBe('Day 2 Reward is ready');
    // Brings the nudge in a second time, which must not send its event again.
    offer(START);
    await run(2 * SPRING);
    expect(fired.mock.calls).toEqual([[{ eventName: 'first_time_start_streak_banner_viewed' }]]);
  });
});

describe('leaving', () => {
  // Leaving marks an offer as seen only if it was up long enough: 400 ms are too short, so it
  // returns, while 900 ms suffice and it stays away.
  test.each([
    [400, true],
    [SPRING, false],
  ])('left %i ms after it came, it comes again: %s', async (ms, comesAgain) => {
    const { banner, focus } = mount(START);
    await run(SETTLE + ms);
    focus(false);
    focus(true);
    await run(SETTLE + SPRING);
    expect(banner.current.rendered).toBe(comesAgain);
  });

  test('what was seen yesterday shows again, but only by the word of a new day', async () => {
    const { banner, leaveAndReturn } = await mountLanded(START);
    await leaveAndReturn();
    // The new day changes the key under which the offer was seen, but the cached document is still
    // yesterday's and offers nothing. Only the fresh answer below brings the banner back.
    jest.setSystemTime(new Date(2026, 4, 5, 0, 1));
    await leaveAndReturn();
    expect(banner.current.rendered).toBe(false);
    offer(START);
    await run(SETTLE + SPRING);
    expect(banner.current.rendered).toBe(true);
  });

  test('a swipe lasts only until the screen is left', async () => {
    const { banner, leaveAndReturn } = await mountLanded(START);
    // A swipe is kept in the hook's own state, which is cleared when focus is lost, and not among
    // the seen offers.
    act(() => banner.current.dismiss());
    await run(SETTLE + SPRING);
    expect(banner.current.rendered).toBe(false);
    await leaveAndReturn();
    expect(banner.current.rendered).toBe(true);
  });

  test('half a second scrolled away ends it, less does not', async () => {
    const { banner, scrollTo } = await mountLanded(START);
    await run(HOLD);
    await scrollTo(PUSH);
    await run(400);
    // Five points of the banner come back into view, which starts the half second afresh;
    // otherwise the stretches of 400 ms would add up and end it before the check. After the last
    // scroll, 400 ms leave it in place and 400 + 140 = 540 ms end it.
    await scrollTo(PUSH - 5);
    await run(400);
    await scrollTo(PUSH);
    await run(400);
    expect(banner.current.rendered).toBe(true);
    await run(140);
    expect(banner.current.rendered).toBe(false);
  });

  test('the time that the document gives ends it for good', async () => {
    const { banner, leaveAndReturn } = mount({ ...START, auto_dismiss_trigger_time: 3000 });
    await run(SETTLE + 3000);
    expect(banner.current.variant).toBe('nudge');
    // The nudge still stood 3000 ms after the quiet second; these 200 ms take it past its limit.
    // It then counts as seen, so unlike a swiped banner it does not come back with the screen.
    await run(200);
    await leaveAndReturn();
    expect(banner.current.rendered).toBe(false);
  });

  test('only a tap that leads somewhere, for the offer as it is drawn, takes it away', async () => {
    const { banner } = await mountLanded(START);
    const tap = (navigate: typeof banner.current.navigate, open = () => true) =>
      act(async () => navigate(open));
    // Handlers are kept from earlier renders on purpose: this one belongs to the offer without a
    // link, the next to the session before its epoch changed. Both must refuse.
    const ofOldLink = banner.current.navigate;
    offer({ ...START, link: 'https://a.test' });
    await run(20);
    const ofOldSession = banner.current.navigate;
    act(invalidateAuthSessionEpoch);
    expect(await tap(ofOldLink)).toBe(false);
    expect(await tap(ofOldSession)).toBe(false);
    // The handler is current here, but the opener reports that it led nowhere, so the banner must
    // stay.
    expect(await tap(banner.current.navigate, () => false)).toBe(false);
    expect(banner.current.navigationHidden).toBe(false);

    const { navigate } = banner.current;
    // The inner press comes while the outer one is still opening and must be refused; its negated
    // `false` is what lets the outer press succeed.
    expect(await tap(navigate, () => !navigate(() => true))).toBe(true);
    expect(banner.current.navigationHidden).toBe(true);
    expect(await tap(navigate)).toBe(false);
  });
});

describe('claiming', () => {
  const closeCelebration = () => act(async () => usePaymentSuccessOverlayStore.getState().hide());
  let claimStreak: jest.SpyInstance;

  beforeEach(() => {
    claimStreak = jest.spyOn(streakCalls, 'claimStreak').mockResolvedValue(REWARD);
    // Every measured node gets this one rectangle, so the coin flight has places to work with
    // although nothing is laid out.
    const layer = { x: 0, y: 0, width: 390, height: 844 };
    jest.spyOn(anchors, 'measureNodeInWindow').mockResolvedValue(layer);
  });

  test('the label shows, the banner leaves until a further reward, and the coins wait', async () => {
    const tracked = jest.spyOn(analytics, 'trackEvent');
    const { banner, pressClaim, push } = await mountLanded(CLAIM);
    const coinOpacity = () => banner.current.flight.coins.map(looksOf)[0]?.opacity;
    await pressClaim();
    await run(1100);
    // Pressed while the success label is up: no second event may be tracked, and the banner must
    // not have started to leave.
    await pressClaim();
    expect(tracked.mock.calls).toEqual([
      ['claim_button_clicked', { source: 'home_banner', streak_count: 2 }],
    ]);
    expect(push()).toBe(PUSH);
    expect(banner.current.presentation).toMatchObject({
      claimed: true,
      config: { title: 'Day 2 Reward is ready', successLabel: '✓ +50 added' },
    });

    // By 1300 ms after the claim the label's time is over, and the spring then carries the banner
    // out. The coins exist already but stay invisible until the celebration closes.
    await run(200 + SPRING);
    expect(banner.current.rendered).toBe(false);
    expect(coinOpacity()).toBe(0);
    await closeCelebration();
    expect(coinOpacity()).toBe(1);

    // A new object with the same day and count has the same reward key, so it stays hidden. A
    // count of 3 makes a new key and shows.
    offer({ ...CLAIM });
    await run(SETTLE + SPRING);
    expect(banner.current.rendered).toBe(false);
    expect(banner.current.flight.coins).toEqual([]);
    offer({ ...CLAIM, streak_count: 3 });
    await run(SETTLE + SPRING);
    expect(banner.current.rendered).toBe(true);
  });

  test('a claim that midnight overtakes ends as it began', async () => {
    let answer = (_reward: StreakClaimResult) => {};
    // Keeps the promise's `resolve`, so that the test chooses when the server answers.
    claimStreak.mockReturnValue(new Promise((resolve) => (answer = resolve)));
    const { banner, pressClaim } = await mountLanded(CLAIM);
    await pressClaim();
    jest.setSystemTime(new Date(2026, 4, 5));
    // A little over a minute, so that the clock's minute tick notices the new day. The cached
    // document is outdated by then, yet the offer under claim must stay as it was pressed.
    await run(61_000);
    expect(banner.current).toMatchObject({ variant: 'claim', presentation: { pending: true } });
    await act(async () => answer(REWARD));
    await run(20);
    expect(banner.current.presentation.config.successLabel).toBe('✓ +50 added');
  });

  test('after a failure the next press counts at once', async () => {
    claimStreak.mockRejectedValue(new Error('offline'));
    const { pressClaim } = await mountLanded(CLAIM);
    // Presses only 20 ms apart must all reach the server, since a failed claim does not start the
    // spacing that the next test checks.
    for (const _attempt of [1, 2, 3]) {
      await pressClaim();
      await run(20);
    }
    expect(claimStreak).toHaveBeenCalledTimes(3);
  });

  test('with nothing to claim the count is taken, the offer stays, and presses are spaced', async () => {
    // An answer without a collect screen means that nothing was there to claim.
    claimStreak.mockResolvedValue({ ...REWARD, collectScreen: null });
    const { banner, pressClaim } = await mountLanded(CLAIM);
    await pressClaim();
    await run(700);
    await pressClaim();
    expect(claimStreak).toHaveBeenCalledTimes(1);
    // `offer` sets no count at this level of the configuration, so the 2 can only come from the
    // answer.
    expect(getCachedUserConfig()?.streak_count).toBe(2);
    expect(banner.current).toMatchObject({ variant: 'claim', presentation: { claimed: false } });
  });

  test('a claim under way is neither swiped nor timed away', async () => {
    // Never settles, so the claim stays under way. About 900 ms of the 1500 have gone by when it
    // is pressed, and the 2000 that follow run well past the limit.
    claimStreak.mockReturnValue(new Promise(() => {}));
    const { banner, pressClaim } = await mountLanded({ ...CLAIM, auto_dismiss_trigger_time: 1500 });
    await pressClaim();
    await run(2000);
    act(() => banner.current.dismiss());
    expect(banner.current).toMatchObject({ variant: 'claim', presentation: { pending: true } });
  });

  test.each([
    ['the screen was left', (focus: (is: boolean) => void) => focus(false)],
    ['the user signed out', () => act(invalidateAuthSessionEpoch)],
  ])('no coins fly when %s', async (_name, leave) => {
    const { banner, pressClaim, focus } = await mountLanded(CLAIM);
    await pressClaim();
    await run(20);
    // Taken before leaving, so the check looks at the very coins that were waiting, whatever the
    // hook holds afterwards.
    const { coins } = banner.current.flight;
    leave(focus);
    await closeCelebration();
    expect(coins.map((coin) => looksOf(coin).opacity)).toEqual([0, 0, 0, 0, 0]);
  });
});
