/*
 * Checks the two guards against repeated taps on a clock that the tests move by hand. The first
 * guard is one gate for all callers; the second is a hook whose instances must not block each
 * other.
 */
import { renderHook } from '@testing-library/react';
import { messageNavGuard } from './messageNavGuard';
import { useDebouncedNavigation } from './useDebouncedNavigation';

/**
 * The mock prefix lets the hoisted jest.mock factory refer to this constant, which is read only
 * once the hook runs.
 */
const mockNavigation = { navigate: jest.fn() };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));

/**
 * Far from the zero at which the guard starts, so that the first tap is accepted.
 */
const START = Date.parse('2026-03-01');
const at = (ms: number) => jest.setSystemTime(START + ms);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('of a burst the first tap counts, those that were dropped do not prolong it, and a clock that was set back stops none', () => {
  const answers = [0, 500, 599, 600, 700, 1200, 1000, -5000].map((ms) => {
    at(ms);
    return messageNavGuard();
  });
  // The tap at 600 passes because exactly 600 ms is no longer inside the window. The one at 1200
  // is measured from 600, not from the dropped 700. The one at 1000 lies 200 ms before the last
  // accepted tap and is dropped, while -5000 is 6200 ms away and passes.
  expect(answers).toEqual([true, false, false, true, false, true, false, true]);
});

test('each screen drops its own repeats', () => {
  const one = renderHook(() => useDebouncedNavigation()).result.current;
  const other = renderHook(() => useDebouncedNavigation()).result.current;
  const taps = [
    [0, one, 'Main'],
    [10, other, 'Profile'],
    [599, one, 'BioEditor'],
    [600, one, 'ExplorePicks'],
    [-5000, one, 'Profile'],
  ] as const;
  for (const [ms, screen, route] of taps) {
    at(ms);
    screen.navigate(route);
  }
  // Only the tap at 599 is missing: it came 599 ms after the first of the same screen. The other
  // screen's tap at 10 went through.
  expect(mockNavigation.navigate.mock.calls.map(([route]) => route)).toEqual([
    'Main',
    'Profile',
    'ExplorePicks',
    'Profile',
  ]);
});
