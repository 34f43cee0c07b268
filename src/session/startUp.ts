import { authLogger } from '@/platform/diagnostics/logger';
import { takeHandedSession } from '@/platform/identity/handedSession';
import { type IdentityUser, identityProvider } from '@/platform/identity/identityProvider';
import { logError, logMessage } from '@/services/crashReporting';
import { accountScope } from '@/services/session/accountScope';
import { useAuthStore } from '@/services/session/authStore';
import { TimeoutError, withTimeoutOrThrow } from '@/services/session/timeouts';
import { shouldRefreshToken } from '@/services/session/tokens';
import { identifyUser } from './identifyUser';
import { type DatedToken, forceIdToken, PROVIDER_TIMEOUT_MS, toAuthUser } from './identityToken';
import { isNetworkError } from './networkError';
import { providerSignOutMark } from './providerSignOutMark';
import { signInPrepared } from './signIn';
import { signOut } from './signOut';

let running: Promise<void> | undefined;

/**
 * Brings the restored session and the identity provider's own memory together, once per run. A
 * session that cannot be renewed just then stays signed in. Never rejects.
 */
export async function initialize(): Promise<void> {
  if (useAuthStore.getState().isInitialized) return;
  running ??= reconcile();
  await running;
  running = undefined;
}

async function reconcile(): Promise<void> {
  try {
    const handed = await prepareHandedSession();
    const user = identityProvider.currentUser();
    const isReplaced = user !== null && handed !== null && handed.uid !== user.uid;
    if (providerSignOutMark.isSet() || isReplaced) {
      await signOut();
    } else if (user && !handed) {
      void identifyUser(user.uid);
      await restoreSession(user);
      return;
    }
    if (handed) await signInPrepared(handed.enterProvider);
  } catch (error) {
    logError(error, { context: 'initialize' });
  } finally {
    useAuthStore.setState({ isInitialized: true });
  }
}

interface PreparedSession {
  uid: string;
  enterProvider: () => IdentityUser;
}

/**
 * The remembered session may have ended, so the handed one goes before it, also for the same person.
 * Where that cannot be had, nothing has been given up for it.
 */
async function prepareHandedSession(): Promise<PreparedSession | null> {
  const handed = takeHandedSession();
  if (!handed) return null;
  try {
    const enterProvider = await withTimeoutOrThrow(
      identityProvider.prepareSignIn(handed.customToken),
      PROVIDER_TIMEOUT_MS,
      'Handed sign-in',
    );
    return { uid: handed.uid, enterProvider };
  } catch (error) {
    logError(error, { context: 'initialize_handed_session' });
    return null;
  }
}

async function restoreSession(user: IdentityUser): Promise<void> {
  const account = accountScope();
  let token: DatedToken;
  try {
    token = storedToken() ?? (await forceIdToken());
  } catch (error) {
    if (account.isCurrent()) keepRestoredSession(error);
    return;
  }
  if (!account.isCurrent()) return;
  useAuthStore.setState({ user: toAuthUser(user), ...token, isAuthenticated: true, error: null });
}

function storedToken(): DatedToken | null {
  const { token, tokenExpiresAt } = useAuthStore.getState();
  if (!token || !tokenExpiresAt || shouldRefreshToken(tokenExpiresAt)) return null;
  return { token, tokenExpiresAt };
}

function keepRestoredSession(error: unknown): void {
  const timed_out = error instanceof TimeoutError;
  const { user, token } = useAuthStore.getState();
  if (!user || !token) {
    authLogger.error('Session restoration failed during initialization', error);
    logError(error, { context: 'initialize_session_restore', timed_out });
    return;
  }

  authLogger.log('Token refresh failed during init, using persisted session', error);
  const context = 'initialize_token_refresh_fallback';
  if (isNetworkError(error) && !timed_out) {
    logMessage(`${context}: network error - ${(error as Error).message}`);
  } else {
    logError(error, { context, timed_out });
  }
  useAuthStore.setState({ isAuthenticated: true, error: null });
}
