/*
 * Checks with fake timers when the launch screen is let go: once the answer arrives, or after four
 * seconds without one.
 */
import { act, renderHook } from '@testing-library/react';
import { firstViewReady } from '@/platform/launchScreen/firstView';
import { usePreAppConfigStore } from '@/session/preAppConfig';
import { useCoveredUntilKnown } from './useCoveredUntilKnown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The async form lets promise callbacks run between timers, without which `uncover` would lag
 * behind.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test.each([
  ['waits for the ways to sign in', 1200, 1200],
  ['does not wait for ever', 60_000, 4000],
])('a first start %s', async (_how, answerMs, coveredMs) => {
  usePreAppConfigStore.setState({ isLoading: true });
  setTimeout(() => usePreAppConfigStore.setState({ isLoading: false }), answerMs);
  renderHook(useCoveredUntilKnown);
  const uncover = jest.fn();
  void firstViewReady().then(uncover);
  // Stops one millisecond short and then takes the last one, which pins the moment: 1199 and 1200,
  // or 3999 and 4000.
  await pass(coveredMs - 1);
  expect(uncover).not.toHaveBeenCalled();
  await pass(1);
  expect(uncover).toHaveBeenCalledTimes(1);
});
