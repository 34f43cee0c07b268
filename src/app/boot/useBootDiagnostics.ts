/*
 * Sends two kinds of report to crash reporting. One effect times each configuration fetch and
 * reports it when it ends in an error or without data; the other looks once, a fixed time after
 * mount, whether the gate is still shut. Both add the same gate and error properties, taken from a
 * ref that holds the latest state.
 */
import { useEffect, useRef } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { ApiError, getApiNetworkContext } from '@/services/api/ApiError';
import { logError } from '@/services/crashReporting';
import { getUserConfig } from '@/services/userConfig/userConfigCache';
import { messageOf } from '@/values/messageOf';
import type { ConfigFetchFlags, GateFlags } from './bootGate';

/**
 * The name of the event below spells out the same 15 seconds, so the two have to change together.
 */
const STUCK_AFTER_MS = 15_000;

interface BootState {
  flags: GateFlags;
  fetch: ConfigFetchFlags;
  isOffline: boolean;
  bootReady: boolean;
  error: unknown;
}

/** Tells crash reporting why a start is stuck: a fetch without a result, a gate that stays shut. */
export function useBootDiagnostics(state: BootState): void {
  const latest = useLatest(state);
  const fetchStartedAt = useRef<number | null>(null);

  const { enabled, isFetching, isError, hasData } = state.fetch;
  useEffect(() => {
    if (isFetching) {
      // The effect can run again during the same fetch, for instance when the error changes, and
      // the first start time has to survive that.
      fetchStartedAt.current ??= Date.now();
      return;
    }
    const startedAt = fetchStartedAt.current;
    // Emptied before the checks, so later runs of the effect find null and one fetch gives at most
    // one report. A start noted at 1,000 and an end at 1,700 give 700 ms.
    fetchStartedAt.current = null;
    // Data together with an error is still reported: a failed refresh counts even when older data
    // is there.
    if (startedAt === null || !enabled || (hasData && !isError)) return;
    const name = isError ? 'user_config_query_error' : 'user_config_query_null_data';
    void reportFailedFetch(name, Date.now() - startedAt, state.error, latest);
  }, [enabled, isFetching, isError, hasData, state.error, latest]);

  // The state is read through the ref when the timer fires. As a dependency it would restart the
  // 15 seconds with each render.
  useEffect(() => {
    const timer = setTimeout(() => {
      if (latest.current.bootReady) return;
      logError(new Error('boot_gate_unresolved_15s'), {
        elapsed_ms: STUCK_AFTER_MS,
        ...errorProperties(latest.current.error),
        ...gateProperties(latest.current),
      });
    }, STUCK_AFTER_MS);
    return () => clearTimeout(timer);
  }, [latest]);
}

async function reportFailedFetch(
  name: string,
  elapsedMs: number,
  error: unknown,
  latest: { current: BootState },
): Promise<void> {
  // A failed read counts as no cached configuration, so that it does not cost the report itself.
  const cached = await getUserConfig().catch(() => null);
  logError(new Error(name), {
    elapsed_ms: elapsedMs,
    had_cached_config: cached !== null,
    ...errorProperties(error),
    ...gateProperties(latest.current),
  });
}

/**
 * The onboarding answer has three values, and as a string null stays distinct from false.
 */
function gateProperties({ flags, fetch, isOffline, bootReady }: BootState) {
  return {
    gate_auth_initialized: flags.authInitialized,
    gate_authenticated: flags.isSignedIn,
    gate_onboarding_initialized: flags.onboardingInitialized,
    gate_onboarding_loading: flags.onboardingLoading,
    gate_onboarding_complete: String(flags.onboardingComplete),
    gate_checking_network: flags.isCheckingNetwork,
    gate_offline: isOffline,
    gate_boot_ready: bootReady,
    config_enabled: fetch.enabled,
    config_fetching: fetch.isFetching,
    config_error: fetch.isError,
    config_has_data: fetch.hasData,
  };
}

/**
 * Without an error there is nothing to add, and an empty object spreads to nothing. For an
 * ApiError the message is spread last, so it wins over a network property of the same name.
 */
function errorProperties(error: unknown) {
  if (error === null || error === undefined) return {};
  const message = { error_message: messageOf(error) };
  if (!(error instanceof ApiError)) return message;
  return {
    api_status: error.statusCode,
    api_error_code: error.errorCode ?? 'null',
    ...getApiNetworkContext(error),
    ...message,
  };
}
