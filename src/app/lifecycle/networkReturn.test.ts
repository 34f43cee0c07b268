import { renderHook } from '@testing-library/react';
import { navigationRef } from '@/navigation/navigationRef';
import { type ReachabilityState, reachability } from '@/platform/network/reachability';
import { AUTH_ERROR_CODES, authError, useAuthStore } from '@/services/session/authStore';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { recoverSocketConnectionIfNeeded } from '@/services/socket/connection';
import { getOnboardingCompleted } from '@/services/userConfig/userConfigCache';
import { useNetworkStatus } from './networkReturn';

jest.mock('@/services/analytics/analytics', () => ({ trackEvent: jest.fn() }));
jest.mock('@/services/socket/connection', () => ({
  recoverSocketConnectionIfNeeded: jest.fn(async () => {}),
}));
jest.mock('@/services/userConfig/userConfigCache', () => ({ getOnboardingCompleted: jest.fn() }));
jest.mock('@/navigation/navigationRef', () => ({
  navigationRef: { isReady: jest.fn(), getRootState: jest.fn(), resetRoot: jest.fn() },
}));

const online = { isConnected: true, isInternetReachable: null };
const offline = { isConnected: false, isInternetReachable: false };

let change: (state: ReachabilityState) => void;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(reachability, 'current').mockResolvedValue(online);
  jest.spyOn(reachability, 'subscribe').mockImplementation((listener) => {
    change = listener;
    return () => {};
  });
  jest.mocked(navigationRef.isReady).mockReturnValue(true);
  useAuthStore.setState({ isAuthenticated: true, isInitialized: true, error: null });
  useOnboardingStore.setState({ isInitialized: true, isOnboardingComplete: null });
  renderHook(useNetworkStatus);
});

const showing = (name: string) =>
  jest.mocked(navigationRef.getRootState).mockReturnValue({
    index: 1,
    routes: [{ name: 'Main' }, { name }],
  } as ReturnType<typeof navigationRef.getRootState>);

async function returnOnline(): Promise<string | undefined> {
  change(offline);
  change(online);
  await new Promise((resolve) => setTimeout(resolve));
  const [state] = jest.mocked(navigationRef.resetRoot).mock.calls[0] ?? [];
  return state?.routes[0]?.name;
}

describe('a signed-in user', () => {
  test.each([
    ['is sent to an open onboarding', false, null, 'Onboarding'],
    ['stays once it is complete', true, false, undefined],
    ['is sent there by the store when nothing is cached', null, false, 'Onboarding'],
    ['stays while nothing is known', null, null, undefined],
  ])('%s', async (_case, cached, inStore, expected) => {
    showing('Message');
    jest.mocked(getOnboardingCompleted).mockResolvedValue(cached);
    useOnboardingStore.setState({ isOnboardingComplete: inStore });
    expect(await returnOnline()).toBe(expected);
    expect(recoverSocketConnectionIfNeeded).toHaveBeenCalledTimes(1);
  });

  test('loses the error of a refresh that failed for want of a network', async () => {
    useAuthStore.setState({ error: authError(AUTH_ERROR_CODES.REFRESH_FAILED, 'No connection') });
    await returnOnline();
    expect(useAuthStore.getState().error).toBeNull();
  });

  test('gets only the socket back while the navigation is not ready', async () => {
    jest.mocked(navigationRef.isReady).mockReturnValue(false);
    jest.mocked(getOnboardingCompleted).mockResolvedValue(false);
    expect(await returnOnline()).toBeUndefined();
    expect(recoverSocketConnectionIfNeeded).toHaveBeenCalledTimes(1);
  });
});

test('whoever is signing in or filling in the profile already is left alone', async () => {
  useAuthStore.setState({ isAuthenticated: false });
  showing('Main');
  expect(await returnOnline()).toBe('Auth');

  jest.mocked(navigationRef.resetRoot).mockClear();
  showing('Auth');
  expect(await returnOnline()).toBeUndefined();

  useAuthStore.setState({ isAuthenticated: true });
  jest.mocked(getOnboardingCompleted).mockResolvedValue(false);
  showing('Onboarding');
  expect(await returnOnline()).toBeUndefined();
});

test('an app that starts offline counts the first connection as a return', async () => {
  jest.mocked(reachability.current).mockResolvedValue(offline);
  renderHook(useNetworkStatus);
  change(online);
  expect(recoverSocketConnectionIfNeeded).not.toHaveBeenCalled();

  renderHook(useNetworkStatus);
  await new Promise((resolve) => setTimeout(resolve));
  change(online);
  expect(recoverSocketConnectionIfNeeded).toHaveBeenCalledTimes(1);
});

test('nothing happens before the session is restored or without an offline time', async () => {
  useAuthStore.setState({ isInitialized: false });
  await returnOnline();
  useAuthStore.setState({ isInitialized: true });
  change(online);
  expect(recoverSocketConnectionIfNeeded).not.toHaveBeenCalled();
  expect(navigationRef.resetRoot).not.toHaveBeenCalled();
});
