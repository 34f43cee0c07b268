import { act, renderHook } from '@testing-library/react';
import { mixpanelAnalytics } from '@/platform/analyticsVendors/productAnalytics';
import { nativeSplash, type PickedSplash } from '@/platform/launchScreen/nativeSplash';
import { useAuthStore } from '@/services/session/authStore';
import { syncSplashCampaign } from '@/services/splashCampaign/splashCampaign';
import { initializeOnboarding } from '@/session/onboarding';
import { initialize } from '@/session/startUp';
import { useStartUp } from './startUp';

let mockIsConfirmed = false;

jest.mock('@/session/startUp', () => ({ initialize: jest.fn(async () => {}) }));
jest.mock('@/session/onboarding', () => ({ initializeOnboarding: jest.fn(async () => {}) }));
jest.mock('@/session/tokenManager', () => ({ setupTokenRefreshInterval: () => () => {} }));
jest.mock('@/services/splashCampaign/splashCampaign');
jest.mock('@/session/preAppConfig', () => ({
  get hasConfirmedPreAppConfig() {
    return mockIsConfirmed;
  },
  configAtFirst: () => mockConfigAtFirst(),
}));
const mockConfigAtFirst = jest.fn(async () => {});

const hide = jest.spyOn(nativeSplash, 'hide').mockResolvedValue();
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockIsConfirmed = true;
});
afterEach(() => jest.useRealTimers());

test.each<[PickedSplash | null, number | null, number]>([
  [{ index: 2, source: 'bundled' }, null, 500],
  [{ index: -1, source: 'remote' }, null, 500],
  [{ index: -1, source: 'bundled' }, 3, 0],
  [null, 0, 500],
  [null, -1, 0],
  [null, null, 0],
])('a launch picture %j, or the one numbered %s, stays for %d ms', async (picked, index, ms) => {
  jest.spyOn(nativeSplash, 'getPickedSplash').mockResolvedValue(picked);
  jest.spyOn(nativeSplash, 'getPickedIndex').mockResolvedValue(index);
  renderHook(useStartUp);
  if (ms > 0) await pass(ms - 1);
  expect(hide).not.toHaveBeenCalled();
  await pass(1);
  expect(hide).toHaveBeenCalledTimes(1);
});

test.each([
  ['a guest', false, true, 1],
  ['a user whose device knows it', true, true, 0],
  ['a user whose device does not', true, false, 1],
])('%s fetches the sign-in configuration: %s, %s, %d', async (_who, isSignedIn, known, times) => {
  mockIsConfirmed = known;
  // The stored session counts once it has been restored.
  jest.mocked(initialize).mockImplementationOnce(async () => {
    useAuthStore.setState({ isAuthenticated: isSignedIn });
  });
  useAuthStore.setState({ isAuthenticated: !isSignedIn });
  renderHook(useStartUp);
  await pass(100);
  expect(mockConfigAtFirst).toHaveBeenCalledTimes(times);
});

test('a step that fails does not stop the start', async () => {
  const startAnalytics = jest.spyOn(mixpanelAnalytics, 'initialize');
  jest.mocked(initialize).mockRejectedValueOnce(new Error('no session'));
  jest.mocked(initializeOnboarding).mockRejectedValueOnce(new Error('no profile'));
  renderHook(useStartUp);
  await pass(100);
  expect(startAnalytics).toHaveBeenCalledTimes(1);
  expect(syncSplashCampaign).toHaveBeenCalledTimes(1);
});
