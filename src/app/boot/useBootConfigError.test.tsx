/*
 * Walks one mounted hook through a failed fetch, a retry with a flickering connection, and a gate
 * that opens. The reachability subscription is replaced so that the test can report connection
 * changes itself.
 */
import { act, renderHook } from '@testing-library/react';
import { type ReachabilityState, reachability } from '@/platform/network/reachability';
import type { GateFlags } from './bootGate';
import { useBootConfigError } from './useBootConfigError';

const flags: GateFlags = {
  authInitialized: true,
  isSignedIn: true,
  isSigningOut: false,
  onboardingInitialized: false,
  onboardingLoading: false,
  onboardingComplete: null,
  isCheckingNetwork: false,
};

test('the error stays up through retries, and a connection that returns fetches once', () => {
  let report: (state: ReachabilityState) => void = () => {};
  jest.spyOn(reachability, 'subscribe').mockImplementation((listener) => {
    report = listener;
    return () => {};
  });
  const connection = (isConnected: boolean) =>
    act(() => report({ isConnected, isInternetReachable: isConnected }));
  const refetch = jest.fn();
  // The error flag is the opposite of isFetching, so during a retry only the latch in the hook can
  // keep the result true.
  const { result, rerender } = renderHook(
    ({ isFetching, bootReady }) =>
      useBootConfigError(
        flags,
        { enabled: true, isFetching, isError: !isFetching, hasData: false },
        bootReady,
        refetch,
      ),
    { initialProps: { isFetching: false, bootReady: false } },
  );
  expect(result.current).toBe(true);

  // A first report of being connected is no return, since no loss came before it.
  connection(true);
  expect(refetch).not.toHaveBeenCalled();

  rerender({ isFetching: true, bootReady: false });
  expect(result.current).toBe(true);
  // Two losses and two returns during one running fetch leave a single debt, which is paid when
  // that fetch ends.
  connection(false);
  connection(true);
  connection(false);
  connection(true);
  expect(refetch).not.toHaveBeenCalled();

  rerender({ isFetching: false, bootReady: false });
  expect(refetch).toHaveBeenCalledTimes(1);

  rerender({ isFetching: false, bootReady: true });
  expect(result.current).toBe(false);
});
