import { authLogger } from '@/platform/diagnostics/logger';
import { googleSignIn } from '@/platform/identity/googleSignIn';
import { type IdentityUser, identityProvider } from '@/platform/identity/identityProvider';
import type { TruecallerFailure, TruecallerGrant } from '@/platform/identity/truecaller';
import {
  getPendingDeepLink,
  MMKV_KEYS,
  markDeeplinkPendingForUserConfig,
  setItem,
} from '@/platform/storage/storage';
import { firePostAuthAnalyticsEvents, trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { apiService } from '@/services/api/apiService';
import { logError } from '@/services/crashReporting';
import { type AccountScope, accountScope } from '@/services/session/accountScope';
import {
  AUTH_ERROR_CODES,
  type AuthError,
  type AuthMethod,
  authError,
  useAuthStore,
} from '@/services/session/authStore';
import { withTimeoutOrThrow } from '@/services/session/timeouts';
import { ensureGoogleSignInConfigured } from './googleConfiguration';
import { datedToken, PROVIDER_TIMEOUT_MS, toAuthUser } from './identityToken';
import { setLastLoginMethod } from './lastLoginMethod';
import { providerSignOutMark } from './providerSignOutMark';
import { truecallerNativeSignIn } from './truecaller';

/*
 * One sign-in runs at a time: while the auth store is loading, a start returns at once. The Google,
 * phone-code and Apple sign-ins resolve to whether this very call signed the user in. It did not
 * when another one was running or a sign-out overtook it; a failure rejects. Every
 * wait for a server is limited, or a reply that stalls halfway would hold the turn for ever.
 */

export function signInWithGoogle(): Promise<boolean> {
  return attempt('signInWithGoogle', 'Google sign-in failed', async (scope) => {
    ensureGoogleSignInConfigured();
    await googleSignIn.hasPlayServices({ showPlayServicesUpdateDialog: true });
    const { idToken, account } = await googleSignIn.signIn();
    if (!idToken) throw new Error('No ID token received from Google');

    const isSignedIn = await startSession({
      scope,
      authMethod: 'google',
      signInToProvider: () => identityProvider.signInWithGoogle(idToken),
      known: {
        displayName: account?.name ?? null,
        email: account?.email ?? null,
        photoUrl: account?.photo ?? null,
      },
    });
    if (isSignedIn) firePostAuthAnalyticsEvents('google');
    return isSignedIn;
  });
}

/** `phoneDigits` is the national number; every number is an Indian one. */
export function signInWithOTP(phoneDigits: string, code: string): Promise<boolean> {
  return attempt('signInWithOTP', 'OTP sign-in failed', async (scope) => {
    const phoneNumber = `+91${phoneDigits}`;
    const { success, token } = await withTimeoutOrThrow(
      apiService.verifyOTP(phoneNumber, code, getPendingDeepLink()),
      PROVIDER_TIMEOUT_MS,
      'OTP verification',
    );
    if (success !== true || !token) throw new Error('OTP verification failed');

    return startSession({
      scope,
      authMethod: 'otp',
      signInToProvider: () => identityProvider.signInWithCustomToken(token),
      known: { phoneNumber },
    });
  });
}

/** Another device has let this one in, and the identity provider is ready for it. */
export function signInPrepared(enterProvider: () => IdentityUser): Promise<boolean> {
  return attempt('signInPrepared', 'Sign-in by code failed', (scope) =>
    startSession({ scope, authMethod: null, signInToProvider: async () => enterProvider() }),
  );
}

export function signInWithApple(): Promise<boolean> {
  return attempt('signInWithApple', 'Apple sign-in failed', async () => {
    throw new Error('Apple Sign-In is only available on iOS');
  });
}

export interface TruecallerResult {
  status: 'success' | 'denied' | 'error' | 'fallback';
  /** The number that Truecaller gave for a refusal or a failure. */
  errorCode?: number;
}

/** Never rejects. */
export async function signInWithTruecaller(): Promise<TruecallerResult> {
  if (useAuthStore.getState().isLoading) return { status: 'denied' };
  const scope = beginAttempt();
  trackEvent(ANALYTICS_EVENTS.TRUECALLER_MODAL_VIEWED);

  let grant: TruecallerGrant;
  try {
    grant = await truecallerNativeSignIn();
  } catch (error) {
    return endRefusedPrompt(scope, error as TruecallerFailure);
  }

  try {
    const { success, token, fallback } = await withTimeoutOrThrow(
      apiService.verifyTruecaller({ ...grant, deeplink: getPendingDeepLink() }),
      PROVIDER_TIMEOUT_MS,
      'Truecaller verification',
    );
    if (success !== true) {
      authLogger.log('[Truecaller] BE verify fell back', { success, fallback });
      trackTruecallerAction('error');
      endAttempt(scope);
      return { status: 'fallback' };
    }
    if (!token) throw new Error('Truecaller verification gave no token');

    const isSignedIn = await startSession({
      scope,
      authMethod: 'truecaller',
      signInToProvider: () => identityProvider.signInWithCustomToken(token),
    });
    if (!isSignedIn) return { status: 'error' };

    trackTruecallerAction('success');
    firePostAuthAnalyticsEvents('truecaller');
    return { status: 'success' };
  } catch (error) {
    authLogger.error('signInWithTruecaller failed', error);
    if (endAttempt(scope)) {
      leaveProvider();
      logError(error, { context: 'signInWithTruecaller' });
    }
    return { status: 'error' };
  }
}

const DENIAL_ACTIONS: Record<number, string> = {
  2: 'denied_loading',
  11: 'denied_footer',
  14: 'dismissed',
};

function endRefusedPrompt(scope: AccountScope, failure: TruecallerFailure): TruecallerResult {
  const { code, errorCode, message } = failure;
  authLogger.log('[Truecaller] native signIn failed', { code, errorCode, message });
  const isDenied = code === 'TC_DENIED';
  const action = isDenied ? (DENIAL_ACTIONS[errorCode ?? 0] ?? 'denied') : 'error';
  trackTruecallerAction(action, errorCode ?? code);
  endAttempt(scope);
  return { status: isDenied ? 'denied' : 'error', errorCode };
}

function trackTruecallerAction(action: string, errorCode?: number | string): void {
  trackEvent(ANALYTICS_EVENTS.TRUECALLER_MODAL_ACTION, {
    action,
    ...(errorCode !== undefined && { error_code: errorCode }),
  });
}

async function attempt(
  context: string,
  defaultMessage: string,
  signIn: (scope: AccountScope) => Promise<boolean>,
): Promise<boolean> {
  if (useAuthStore.getState().isLoading) return false;
  const scope = beginAttempt();
  try {
    return await signIn(scope);
  } catch (error) {
    const { code, message } = Object(error) as { code?: unknown; message?: string };
    const failure = authError(
      String(code || AUTH_ERROR_CODES.UNKNOWN_ERROR),
      message || defaultMessage,
    );
    if (!endAttempt(scope, { error: failure })) return false;
    leaveProvider();
    logError(error, { context });
    throw error;
  }
}

function beginAttempt(): AccountScope {
  useAuthStore.setState({ isLoading: true, error: null });
  return accountScope();
}

/** False when a sign-out came in between: the store is then no longer this attempt's to write. */
function endAttempt(scope: AccountScope, outcome: { error?: AuthError } = {}): boolean {
  if (!scope.isCurrent()) return false;
  useAuthStore.setState({ isLoading: false, ...outcome });
  return true;
}

/**
 * A failed attempt may have got as far as the identity provider, or get there late. Without this,
 * the next start would sign that user in unasked.
 */
function leaveProvider(): void {
  if (useAuthStore.getState().isAuthenticated) return;
  identityProvider.signOut().catch((error: unknown) => {
    authLogger.error('Failed to leave the identity provider:', error);
  });
}

interface SessionStart {
  scope: AccountScope;
  /** Null for one that the user could not choose again. */
  authMethod: AuthMethod | null;
  signInToProvider(): Promise<IdentityUser>;
  /** What the sign-in method knows better than the identity provider. */
  known?: Partial<Omit<IdentityUser, 'getIdToken'>>;
}

/** Resolves to false, with nothing written, when a sign-out came in between. */
async function startSession(start: SessionStart): Promise<boolean> {
  const { isCurrent } = start.scope;
  if (!isCurrent()) return false;
  const user = await withTimeoutOrThrow(
    start.signInToProvider(),
    PROVIDER_TIMEOUT_MS,
    'Identity provider sign-in',
  );
  if (!isCurrent()) return false;
  const idToken = await withTimeoutOrThrow(user.getIdToken(), PROVIDER_TIMEOUT_MS, 'getIdToken()');
  if (!isCurrent()) return false;

  setItem(MMKV_KEYS.FIREBASE_USER_ID, user.uid);
  if (start.authMethod) setLastLoginMethod(start.authMethod);
  providerSignOutMark.clear();
  // No request of a Google sign-in can carry the link, so the configuration request does. It leaves
  // as soon as the store tells of the session.
  if (start.authMethod === 'google' && getPendingDeepLink()) markDeeplinkPendingForUserConfig();
  useAuthStore.setState({
    user: toAuthUser({ ...user, ...start.known }),
    ...datedToken(idToken),
    isAuthenticated: true,
    isLoading: false,
    authMethod: start.authMethod,
    lastLoginAt: Date.now(),
    error: null,
  });
  return true;
}
