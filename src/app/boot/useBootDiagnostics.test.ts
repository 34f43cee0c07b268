/*
 * Drives the diagnostics hook with fake time and reads what it hands to the mocked logError. It
 * covers a fetch that ends with an error, one that ends with or without data, and a gate that
 * never opens.
 */
import { act, renderHook } from '@testing-library/react';
import { ApiError } from '@/services/api/ApiError';
import { logError } from '@/services/crashReporting';
import { useBootDiagnostics } from './useBootDiagnostics';

jest.mock('@/services/crashReporting');
// An empty cache is what makes had_cached_config false in the report.
jest.mock('@/services/userConfig/userConfigCache', () => ({ getUserConfig: async () => null }));

/**
 * The fetch already runs at mount, so the hook notes its start time in the first effect.
 */
const start = {
  flags: {
    authInitialized: true,
    isSignedIn: true,
    isSigningOut: false,
    onboardingInitialized: true,
    onboardingLoading: false,
    onboardingComplete: null,
    isCheckingNetwork: false,
  },
  fetch: { enabled: true, isFetching: true, isError: false, hasData: false },
  isOffline: false,
  bootReady: false,
  error: null as unknown,
};

const watch = () => renderHook(useBootDiagnostics, { initialProps: start });
/**
 * The async variant also lets promises settle, which the failure report needs because it awaits
 * the cached configuration first.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const reports = () =>
  jest
    .mocked(logError)
    .mock.calls.map(([error, details]) => [(error as Error).message, details] as const);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('a fetch that fails is reported once, with its reason and its time', async () => {
  const { rerender } = watch();
  await pass(700);
  const failed = {
    ...start,
    fetch: { ...start.fetch, isFetching: false, isError: true },
    error: new ApiError('Busy', 503),
  };
  rerender(failed);
  // Going offline is no dependency of the fetch effect, so no second report follows. The first one
  // still says offline, because it reads the gate state after its await.
  rerender({ ...failed, isOffline: true });
  await pass(0);
  expect(reports()).toEqual([
    [
      'user_config_query_error',
      expect.objectContaining({
        elapsed_ms: 700,
        had_cached_config: false,
        api_status: 503,
        api_error_code: 'null',
        error_message: 'Busy',
        gate_onboarding_complete: 'null',
        gate_offline: true,
      }),
    ],
  ]);
});

test.each([
  ['without data is reported', false, ['user_config_query_null_data']],
  ['with data is not', true, []],
])('a fetch that ends %s', async (_name, hasData, expected) => {
  const { rerender } = watch();
  // With the gate open, the timer that fires within these 20 seconds stays silent, and only the
  // fetch can report.
  rerender({ ...start, bootReady: true, fetch: { ...start.fetch, isFetching: false, hasData } });
  await pass(20_000);
  expect(reports().map(([name]) => name)).toEqual(expected);
});

test('a gate that stays shut is reported after 15 seconds, once', async () => {
  watch();
  await pass(14_999);
  expect(reports()).toEqual([]);
  // By now 74,999 ms have passed, room for four more periods of 15 seconds, yet the timer fires
  // once per mount.
  await pass(60_000);
  expect(reports()).toEqual([
    ['boot_gate_unresolved_15s', expect.objectContaining({ gate_boot_ready: false })],
  ]);
});
