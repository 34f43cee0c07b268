/*
 * Checks with fake timers that the shared sweep covers its full range again after the app has been
 * away.
 */
import { act, renderHook } from '@testing-library/react';
import { appState } from '@/platform/lifecycle/appState';
import { useShimmerSweep } from './ShimmerSweep';

const run = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it('sweeps the whole way again after a stay in the background', async () => {
  jest.useFakeTimers();
  const subscribe = jest.spyOn(appState, 'subscribe');
  const { result } = renderHook(useShimmerSweep);
  await run(800);
  expect(result.current.get()).toBeGreaterThan(0.5);

  // Plays the app's leaving and return to every listener that the hook has subscribed.
  for (const [listener] of subscribe.mock.calls) {
    listener('background');
    listener('active');
  }
  // One sweep lasts 1200 ms, so the value is near 1 after the first and back near 0 after the
  // second.
  await run(1200);
  expect(result.current.get()).toBeGreaterThan(0.95);
  await run(1200);
  expect(result.current.get()).toBeLessThan(0.05);
});
