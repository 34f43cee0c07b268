/*
 * Drives the provider's shared values through the hook under fake timers, checking that
 * `chromeProgress` trails `progress` and that changing the writer or resetting stops a running
 * animation.
 */
import { act, renderHook } from '@testing-library/react';
import { withTiming } from 'react-native-reanimated';
import { TabBarVisibilityProvider, useTabBarVisibility } from './tabBarVisibility';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('the chrome follows the feed, keeps its place for another feed, and comes back at once', () => {
  const { result } = renderHook(useTabBarVisibility, { wrapper: TabBarVisibilityProvider });
  const { progress, chromeProgress, activeWriterIndex, setActiveWriter, resetChrome } =
    result.current;

  progress.set(0.5);
  wait(400);
  expect(chromeProgress.get()).toBe(0.5);

  // After 50 of 5000 ms the animation is still near its start, so stopping it leaves a place well
  // short of 1.
  progress.set(withTiming(1, { duration: 5000 }));
  wait(50);
  setActiveWriter(2);
  const place = progress.get();
  wait(400);
  expect(activeWriterIndex.get()).toBe(2);
  expect(progress.get()).toBe(place);
  expect(place).toBeLessThan(1);
  expect(chromeProgress.get()).toBeCloseTo(place);

  // No time passes before the check: both values must jump to 0 without the spring.
  resetChrome();
  expect([progress.get(), chromeProgress.get()]).toEqual([0, 0]);
});

test('there is no tab bar outside the main tabs', () => {
  expect(() => renderHook(useTabBarVisibility)).toThrow(
    'useTabBarVisibility must be used within a TabBarVisibilityProvider',
  );
});
