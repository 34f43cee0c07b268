import { onlineManager } from '@tanstack/react-query';
import { authLogger, logger } from '@/platform/diagnostics/logger';
import { identityProvider } from '@/platform/identity/identityProvider';
import { wait } from '@/platform/lifecycle/Timer';
import { logError } from '@/services/crashReporting';
import { AUTH_ERROR_CODES, authError, useAuthStore } from '@/services/session/authStore';
import { TimeoutError } from '@/services/session/timeouts';
import { type RefreshResult, shouldRefreshToken } from '@/services/session/tokens';
import { type DatedToken, forceIdToken } from './identityToken';
import { isNetworkError } from './networkError';

/** A refresh belongs to one session and one token; a change of either makes it stale. */
interface SessionKey {
  firebaseUid: string | null;
  startingToken: string | null;
  storeUserUid: string | null;
}

interface RunningRefresh {
  key: SessionKey;
  result: Promise<RefreshResult>;
}

const MAX_RETRIES = 3;
const FIRST_RETRY_MS = 1000;
const CANCELLED: RefreshResult = { status: 'stale-fallback', token: null, tokenExpiresAt: null };

let running: RunningRefresh | null = null;
/** The user knows of the trouble, and is told of it again only after a renewal has succeeded. */
let isDismissed = false;

/**
 * Obtains a new token and stores it. Calls of the same session share the running refresh. Network
 * failures are retried with growing waits and leave the old token in place, at once while the device
 * knows of no network; any other failure rejects.
 */
export async function refreshAuthTokenAction(startingRetryCount = 0): Promise<RefreshResult> {
  const key = captureSessionKey();
  if (running && isSameSession(running.key, key) && isCurrentSession(key)) {
    authLogger.log('Token refresh already in progress, waiting for existing refresh');
    return joinRefresh(running.result);
  }

  const refresh: RunningRefresh = { key, result: attemptRefresh(key, startingRetryCount) };
  running = refresh;
  try {
    return await refresh.result;
  } finally {
    if (running === refresh) running = null;
  }
}

/** One attempt, for whoever repeats it. */
export const tryRefreshOnce = () => refreshAuthTokenAction(MAX_RETRIES);

export function dismissRefreshTrouble(): void {
  isDismissed = true;
  useAuthStore.getState().clearError();
}

/** A later refresh must not join one of the session that ends here. */
export function forgetRunningRefresh(): void {
  running = null;
  isDismissed = false;
}

async function joinRefresh(result: Promise<RefreshResult>): Promise<RefreshResult> {
  try {
    return await result;
  } catch (error) {
    if (isNetworkError(error)) return currentTokenAsFallback();
    throw error;
  }
}

async function attemptRefresh(key: SessionKey, retryCount: number): Promise<RefreshResult> {
  if (!isCurrentSession(key)) return CANCELLED;
  if (retryCount > MAX_RETRIES || !onlineManager.isOnline()) return giveUpForNow();

  let renewed: DatedToken;
  try {
    renewed = await forceIdToken();
  } catch (error) {
    if (!isCurrentSession(key)) return CANCELLED;
    return recoverFrom(error, key, retryCount);
  }
  if (!isCurrentSession(key)) return CANCELLED;
  isDismissed = false;
  useAuthStore.setState({ ...renewed, error: null });
  return { status: 'refreshed', ...renewed };
}

async function recoverFrom(
  error: unknown,
  key: SessionKey,
  retryCount: number,
): Promise<RefreshResult> {
  const timed_out = error instanceof TimeoutError;

  if (!isNetworkError(error)) {
    authLogger.error('Genuine auth error, setting error state', error);
    logError(error, {
      context: 'refreshAuthToken_authError',
      message: 'Genuine authentication failure',
      timed_out,
    });
    useAuthStore.setState({
      error: authError(AUTH_ERROR_CODES.AUTH_FAILED, 'Authentication failed, please sign in again'),
    });
    throw error;
  }

  if (retryCount >= MAX_RETRIES) {
    authLogger.log('Max retries reached, keeping existing token');
    logError(error, {
      context: 'refreshAuthToken_maxRetriesReached',
      message: 'Token refresh failed after max retries, keeping existing token',
      timed_out,
    });
    return giveUpForNow();
  }

  const nextRetryIn = FIRST_RETRY_MS * 2 ** retryCount;
  logError(error, { context: 'refreshAuthToken_networkError', retryCount, nextRetryIn, timed_out });
  await wait(nextRetryIn);
  return attemptRefresh(key, retryCount + 1);
}

/** Without a network the app says so already, and there is no trouble with the session. */
function giveUpForNow(): RefreshResult {
  const { error } = useAuthStore.getState();
  const isSaid = error?.code === AUTH_ERROR_CODES.REFRESH_CONSECUTIVE_FAILURES;
  if (onlineManager.isOnline() && !isSaid) {
    tellOfTrouble(
      AUTH_ERROR_CODES.REFRESH_FAILED,
      'Unable to refresh token, please check your connection',
    );
  }
  return currentTokenAsFallback();
}

function tellOfTrouble(code: string, message: string): void {
  if (!isDismissed) useAuthStore.setState({ error: authError(code, message) });
}

function currentTokenAsFallback(): RefreshResult {
  const { token, tokenExpiresAt } = useAuthStore.getState();
  return { status: 'stale-fallback', token, tokenExpiresAt };
}

function captureSessionKey(): SessionKey {
  const { token, user } = useAuthStore.getState();
  return {
    firebaseUid: identityProvider.currentUser()?.uid ?? null,
    startingToken: token,
    storeUserUid: user?.uid ?? null,
  };
}

function isSameSession(a: SessionKey, b: SessionKey): boolean {
  return (
    a.firebaseUid === b.firebaseUid &&
    a.startingToken === b.startingToken &&
    a.storeUserUid === b.storeUserUid
  );
}

/** A session without a user at either side is never current. */
function isCurrentSession(key: SessionKey): boolean {
  const { isAuthenticated, isSigningOut } = useAuthStore.getState();
  return (
    isAuthenticated &&
    !isSigningOut &&
    key.firebaseUid !== null &&
    key.storeUserUid !== null &&
    isSameSession(key, captureSessionKey())
  );
}

const REFRESH_INTERVAL_MS = 60_000;
const FAILURES_UNTIL_ERROR = 3;

/** Renews the token in the background before requests have to wait for it. Returns the stop. */
export function setupTokenRefreshInterval(): () => void {
  let failureCount = 0;
  let isRunning = false;
  let isStopped = false;

  const renewWhenDue = async () => {
    const { isAuthenticated, tokenExpiresAt, user } = useAuthStore.getState();
    if (!isAuthenticated || !shouldRefreshToken(tokenExpiresAt) || !onlineManager.isOnline()) {
      failureCount = 0;
      return;
    }
    if (isRunning) return;

    isRunning = true;
    const outcome = await refreshAuthTokenAction().catch((error: unknown) => ({ error }));
    isRunning = false;

    const now = useAuthStore.getState();
    const isMoot =
      isStopped ||
      !now.isAuthenticated ||
      !onlineManager.isOnline() ||
      now.user?.uid !== user?.uid ||
      !shouldRefreshToken(now.tokenExpiresAt);
    if (isMoot) {
      failureCount = 0;
      return;
    }
    if ('error' in outcome) {
      failureCount += 1;
      reportFailure(outcome.error, failureCount);
      return;
    }
    failureCount = nextRefreshFailureCount(failureCount, outcome);
    if (outcome.status === 'stale-fallback') {
      reportFailure(new Error('Automatic token refresh returned a stale fallback'), failureCount);
    }
  };

  const timer = setInterval(renewWhenDue, REFRESH_INTERVAL_MS);
  return () => {
    isStopped = true;
    clearInterval(timer);
  };
}

export function nextRefreshFailureCount(count: number, result: RefreshResult): number {
  return result.status === 'refreshed' ? 0 : count + 1;
}

function reportFailure(error: unknown, consecutiveFailures: number): void {
  const isLasting = consecutiveFailures >= FAILURES_UNTIL_ERROR;
  logger.info('[tokenManager] Auto token refresh failed:', error, {
    consecutiveFailures,
    willLogout: isLasting,
  });
  if (!isLasting) return;

  const message = 'Token refresh failed multiple times, setting error state';
  logger.error(`[tokenManager] ${message}`);
  logError(error, { context: 'tokenManager_refreshAuthToken', message });
  tellOfTrouble(
    AUTH_ERROR_CODES.REFRESH_CONSECUTIVE_FAILURES,
    'Unable to refresh token after multiple attempts',
  );
}
