import { act, renderHook } from '@testing-library/react';
import { type ReachabilityState, reachability } from '@/platform/network/reachability';
import { isEffectivelyOnline, useOfflineStatus } from './networkStatus';

let answer: { resolve(state: ReachabilityState): void; reject(error: Error): void };
let change: (state: ReachabilityState) => void;
const unsubscribe = jest.fn();

const state = (isConnected: boolean | null, isInternetReachable: boolean | null = null) => ({
  isConnected,
  isInternetReachable,
});

beforeEach(() => {
  jest.spyOn(reachability, 'known').mockReturnValue(null);
  jest.spyOn(reachability, 'current').mockReturnValue(
    new Promise((resolve, reject) => {
      answer = { resolve, reject };
    }),
  );
  jest.spyOn(reachability, 'subscribe').mockImplementation((listener) => {
    change = listener;
    return unsubscribe;
  });
});

test('the device is checked once and then watched', async () => {
  const { result, unmount } = renderHook(useOfflineStatus);
  expect(result.current).toEqual({ isOffline: false, isChecking: true });
  await act(async () => answer.resolve(state(null)));
  expect(result.current).toEqual({ isOffline: true, isChecking: false });
  act(() => change(state(true, false)));
  expect(result.current).toEqual({ isOffline: false, isChecking: false });
  unmount();
  expect(unsubscribe).toHaveBeenCalled();
});

test('a change outdates the first answer', async () => {
  const { result } = renderHook(useOfflineStatus);
  act(() => change(state(false)));
  await act(async () => answer.resolve(state(true)));
  expect(result.current.isOffline).toBe(true);
});

test('a failed check ends the waiting and counts as no sign of trouble', async () => {
  const { result } = renderHook(useOfflineStatus);
  await act(async () => answer.reject(new Error('no service')));
  expect(result.current).toEqual({ isOffline: false, isChecking: false });
});

test.each([
  [state(true), true],
  [state(true, false), false],
  [state(null, true), false],
])('%j is online: %s', (current, expected) => {
  expect(isEffectivelyOnline(current)).toBe(expected);
});
