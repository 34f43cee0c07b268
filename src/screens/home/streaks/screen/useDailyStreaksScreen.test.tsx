/*
 * Runs the screen's hook against mocked server calls, with the app's own query client and
 * celebration store behind it. `open` renders the hook and returns actions that each let promises
 * and renders settle, so a test reads like a visit to the screen. The client and the store outlive
 * a test, so the setup empties them and gives the mocks their replies again. The cases follow
 * older pages, failed loads, and a claim from the tap to its commit, with sign-outs and unmounts
 * in between.
 */
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { runCoinFlight } from '@/components/coinFlight/coinFlight';
import { measureNodeInWindow } from '@/components/coinFlight/flightAnchors';
import { claimStreak, fetchStreakStatusPage } from '@/screens/home/streaks/api/streakCalls';
import { mapStatusPage, type StreakClaimResult } from '@/screens/home/streaks/api/streakRecords';
import { usePaymentSuccessOverlayStore } from '@/screens/home/streaks/paymentSuccessOverlayStore';
import { trackEvent } from '@/services/analytics/analytics';
import { ApiError } from '@/services/api/ApiError';
import { emitToastEvent } from '@/services/appEvents';
import { queryClient } from '@/services/queryClient';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { CLAIM_FLIGHT_FAILSAFE_MS } from './claim/launchClaimFlight';
import { stateOf } from './status/timelineItems';
import { useDailyStreaksScreen } from './useDailyStreaksScreen';

// There is no navigator here, so mounting counts as gaining focus and unmounting as losing it. The
// effect also runs again whenever it is a new function.
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => undefined) =>
    jest.requireActual('react').useEffect(effect, [effect]),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
jest.mock('@/screens/home/streaks/api/streakCalls');
jest.mock('@/services/analytics/analytics');
jest.mock('@/services/appEvents');
// The mock does nothing, so a flight that was started does not land by itself.
jest.mock('@/components/coinFlight/coinFlight', () => ({
  ...jest.requireActual('@/components/coinFlight/coinFlight'),
  runCoinFlight: jest.fn(),
}));
// No views are rendered with the hook, so the coin's place on screen has to come from a mock. Null
// means that it was not found.
jest.mock('@/components/coinFlight/flightAnchors', () => ({
  ...jest.requireActual('@/components/coinFlight/flightAnchors'),
  measureNodeInWindow: jest.fn(),
}));

/**
 * `collectScreen` makes the reply a reward. With a null `summary`, the claim leaves the cached
 * summary alone.
 */
const REWARD: StreakClaimResult = {
  coinsCredited: 25,
  streakCount: 9,
  collectScreen: {
    title: null,
    subTitle: null,
    streakCaption: null,
    ctaLabel: null,
    autoDismissDelay: null,
  },
  summary: null,
};

/** One day a page: day 8 can be claimed, days 7 and 6 lie on pages 2 and 3. */
async function statusPage(page: number) {
  // Once mapped and merged, `unlocked` shows up in the tests as `todayClaimable`.
  const day = {
    day: 9 - page,
    coins: 25,
    title: '',
    status: page === 1 ? 'unlocked' : 'claimed',
  } as const;
  return mapStatusPage(
    {
      streak_data_doc: { claimable_coins: 25, streak_count: 8 },
      streak_days_data: { page: { current_page: page, has_more: page < 3 }, items: [day] },
    },
    page,
  );
}

/**
 * Even 0 ms is of use, since the async advance lets waiting promises run and `act` flushes the
 * renders they cause.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const celebration = usePaymentSuccessOverlayStore.getState;
/**
 * The pages in the order of their requests, prefetches included.
 */
const askedPages = () => jest.mocked(fetchStreakStatusPage).mock.calls.map(([page]) => page);
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

async function open() {
  const { result, unmount } = renderHook(() => useDailyStreaksScreen('deeplink'), { wrapper });
  await pass();
  const run = async (action: () => unknown) => {
    // The action's promise is not awaited, so a claim whose reply is held back does not block the
    // test.
    act(() => void action());
    await pass();
  };
  return {
    screen: result,
    unmount,
    states: () => result.current.timeline.items.map(stateOf),
    // Row 0 is the claimable day only while page 1 is the sole page loaded, because older days go
    // in front of it.
    claim: () => run(() => result.current.timeline.onClaim(0)),
    drag: () => run(() => result.current.timeline.listProps.onScrollBeginDrag(0)),
    leaveCelebration: () => run(celebration().hide),
    run,
  };
}

function holdClaim() {
  let answer = () => {};
  jest.mocked(claimStreak).mockReturnValue(
    new Promise((resolve) => {
      answer = () => resolve(REWARD);
    }),
  );
  // The promise's executor has already run, so this is the function that resolves it and not the
  // empty one.
  return answer;
}

// React Query delivers its notifications through a timer by default, which fake timers would hold
// back. A microtask needs no advance of the clock.
beforeAll(() => notifyManager.setScheduler((notify) => void Promise.resolve().then(notify)));
beforeEach(() => {
  jest.useFakeTimers();
  // Also wipes the replies set by the previous test, so it has to come before the defaults below.
  jest.resetAllMocks();
  jest.mocked(fetchStreakStatusPage).mockImplementation(statusPage);
  jest.mocked(claimStreak).mockResolvedValue(REWARD);
  jest.mocked(measureNodeInWindow).mockResolvedValue({ x: 0, y: 0, width: 10, height: 10 });
  queryClient.clear();
  // A count of 1 differs from the 8 of page 1 and the 9 of a claim, so the tests can tell which of
  // them was written.
  queryClient.setQueryData(USER_CONFIG_QUERY_KEY, { streak_count: 1 });
  celebration().hide();
});
afterEach(() => jest.useRealTimers());

describe('the status', () => {
  test('older days come from the prefetch, and a return starts again from page 1', async () => {
    const first = await open();
    expect(getCachedUserConfig()?.streak_count).toBe(8);
    await first.drag();
    expect(first.states()).toEqual(['claimed', 'todayClaimable']);
    // Two pages are shown but three were asked for: page 1 prefetched page 2, and showing page 2
    // prefetched page 3.
    expect(askedPages()).toEqual([1, 2, 3]);
    first.unmount();

    expect((await open()).states()).toEqual(['todayClaimable']);
    // The return drops the older pages' queries, so page 2 is prefetched from the server again and
    // not reused.
    expect(askedPages()).toEqual([1, 2, 3, 1, 2]);
  });

  test('a failed older page keeps the days, and is loaded again by a tap only', async () => {
    jest
      .mocked(fetchStreakStatusPage)
      .mockImplementation((page) =>
        page === 1 ? statusPage(1) : Promise.reject(new Error('down')),
      );
    const { screen, drag, states, run } = await open();
    await drag();
    await pass(10_000);
    expect(screen.current.pageLoader.isError).toBe(true);
    // Page 1 is still there, so the screen as a whole does not count as failed.
    expect(screen.current.data.isError).toBe(false);

    jest.mocked(fetchStreakStatusPage).mockImplementation(statusPage);
    // The server answers again by now, so it is the earlier error that keeps this drag from
    // loading.
    await drag();
    expect(states()).toHaveLength(1);
    await run(screen.current.pageLoader.onRetry);
    expect(states()).toHaveLength(2);
    expect(screen.current.pageLoader.isError).toBe(false);
  });

  test('a failed first load is reported as a view, once', async () => {
    jest.mocked(fetchStreakStatusPage).mockRejectedValue(new Error('down'));
    const { screen, run } = await open();
    await pass(10_000);
    expect(screen.current.data.isError).toBe(true);
    jest.mocked(fetchStreakStatusPage).mockImplementation(statusPage);
    await run(screen.current.data.refetch);
    // The one event has a null count, as no summary was there, and the later success adds no
    // second event.
    expect(jest.mocked(trackEvent).mock.calls).toEqual([
      ['daily_streak_screen_viewed', { source: 'deeplink', streak_count: null, cta_action: null }],
    ]);
  });
});

describe('a claim', () => {
  test('takes no second tap, loads no older days, and is committed by the failsafe', async () => {
    const { screen, claim, drag, leaveCelebration, states } = await open();
    await claim();
    expect(celebration().coinInfo?.coins).toBe(25);
    expect(getCachedUserConfig()?.streak_count).toBe(9);
    // The click is reported with the count before the claim, although the configuration already
    // says 9.
    expect(trackEvent).toHaveBeenLastCalledWith('claim_button_clicked', {
      source: 'streak_screen_card',
      streak_count: 8,
    });

    await leaveCelebration();
    // Longer than the 600 ms after which a claim without a reward can be repeated, yet the next
    // tap is refused while the commit is pending.
    await pass(700);
    await claim();
    await drag();
    expect(runCoinFlight).toHaveBeenCalledTimes(1);
    expect(screen.current.timeline.isCommitPending).toBe(true);
    // The day is not marked in the data until the commit, and the single entry shows that the drag
    // loaded nothing.
    expect(states()).toEqual(['todayClaimable']);

    // The mocked server would still call day 8 unlocked, so the refetch after the commit is left
    // unanswered and the patched state can be read.
    jest.mocked(fetchStreakStatusPage).mockReturnValue(new Promise(() => {}));
    await pass(CLAIM_FLIGHT_FAILSAFE_MS);
    await claim();
    expect(states()).toEqual(['claimed']);
    expect(screen.current.flight.flightSourceIndex).toBeNull();
    expect(claimStreak).toHaveBeenCalledTimes(1);
  });

  test('whose coin cannot be found is committed at once', async () => {
    jest.mocked(measureNodeInWindow).mockResolvedValue(null);
    const { screen, run, leaveCelebration } = await open();
    await run(screen.current.hero.claim);
    expect(trackEvent).toHaveBeenLastCalledWith('claim_button_clicked', {
      source: 'streak_screen_header',
      streak_count: 8,
    });
    await leaveCelebration();
    await pass(100);
    expect(runCoinFlight).not.toHaveBeenCalled();
    // With no flight to wait for, the lock is already lifted, long before the failsafe would be
    // due.
    expect(screen.current.hero.isClaimLocked).toBe(false);
  });

  // The last number counts the loads of page 1, the opening included: the 409 adds none, while the
  // other two replies cause one more.
  test.each([
    [() => Promise.reject(new ApiError('Too early', 409, 'EARLY')), 'Too early', 1],
    [() => Promise.reject(new ApiError('Aborted', 0)), "Couldn't claim, try again", 2],
    [async () => ({ ...REWARD, collectScreen: null }), 'Nothing to claim right now', 2],
  ])(
    'without a reward (%#) says why, and can be repeated after 600 ms',
    async (reply, message, loads) => {
      jest.mocked(claimStreak).mockImplementation(reply);
      const { claim } = await open();
      await claim();
      await pass(599);
      await claim();
      // One toast after two taps, so the tap at 599 ms was ignored without a word.
      expect(jest.mocked(emitToastEvent).mock.calls).toEqual([[{ message }]]);
      expect(askedPages().filter((page) => page === 1)).toHaveLength(loads);
      await pass(1);
      await claim();
      expect(claimStreak).toHaveBeenCalledTimes(2);
    },
  );

  // Leaving the screen still lets the new count of 9 into the configuration, whereas after a
  // sign-out it stays at the 8 from page 1.
  test.each([
    ['the screen was left', false, 9],
    ['a sign-out', true, 8],
  ])('answered after %s is not celebrated', async (_name, signsOut, count) => {
    const answer = holdClaim();
    const { claim, unmount } = await open();
    await claim();
    // The screen stays mounted here, so only the change of session can hold the celebration back.
    if (signsOut) invalidateAuthSessionEpoch();
    else unmount();
    answer();
    await pass();
    expect(celebration().visible).toBe(false);
    expect(getCachedUserConfig()?.streak_count).toBe(count);
  });

  test('answered after the screen was opened anew has its days fetched again', async () => {
    const answer = holdClaim();
    const { claim, unmount } = await open();
    await claim();
    unmount();
    await open();
    // Forgets the requests of both openings, so a page 1 seen below was asked for after the
    // claim's answer.
    jest.mocked(fetchStreakStatusPage).mockClear();
    answer();
    await pass();
    expect(askedPages()).toContain(1);
  });

  test('starts no flight when a sign-out closes its celebration', async () => {
    const { screen, claim, leaveCelebration } = await open();
    await claim();
    // The celebration is already open at this point, and closing it is what would otherwise lead
    // to the flight.
    invalidateAuthSessionEpoch();
    await leaveCelebration();
    expect(screen.current.flight.flightSourceIndex).toBeNull();
  });

  test('takes its celebration along when the screen goes', async () => {
    const { claim, unmount } = await open();
    await claim();
    unmount();
    // The store lives outside the React tree, so it would stay visible if the unmount did not hide
    // it.
    expect(celebration().visible).toBe(false);
  });
});
