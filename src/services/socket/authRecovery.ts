/*
 * Keeps the socket usable when its token is refused or a refresh is asked for. Events enter
 * through advance, which stores the state computed by advanceAuthRecovery and then performs the
 * returned actions; an attempt reports its own result back as another event. Two promises serve
 * different waiters: one follows a single attempt, the other is the readiness gate, which can
 * outlast several attempts and the delays between them. Each attempt carries the lifecycleVersion
 * it began with, so its result is ignored once a disconnect has raised that number.
 */
import { appIdentifier } from '@/config/buildConfig';
import { socketLogger } from '@/platform/diagnostics/logger';
import { appState } from '@/platform/lifecycle/appState';
import { getAppVersion } from '@/services/api/requestHeaders';
import { AUTH_ERROR_CODES, useAuthStore } from '@/services/session/authStore';
import { hasUsableRefreshToken, refreshAuthToken } from '@/services/session/tokens';
import {
  type AuthRecoveryAction,
  type AuthRecoveryEvent,
  type AuthRecoveryState,
  advanceAuthRecovery,
  INITIAL_AUTH_RECOVERY,
} from './authRecoveryRules';
import { createDeferred, type Deferred } from './deferred';
import type { SocketConnection } from './socketConnection';
import {
  SocketConnectionCancelledError,
  SocketFreshTokenRequiredError,
  SocketTerminalAuthError,
  toError,
} from './socketErrors';

/** What the rest of the client does when the recovery has an outcome. */
export interface AuthRecoveryOutcomes {
  /** The server has accepted the connection that everyone waited for. */
  repaired(outcome: { notifyConnected: boolean }): void;
  abandoned(error: Error): void;
  sessionRefused(error: Error): void;
}

/** Carries out what `advanceAuthRecovery` decides: owns its state, its clock and what others await. */
export class AuthRecovery {
  private current = INITIAL_AUTH_RECOVERY;
  private authRecoveryPromise: Promise<void> = Promise.resolve();
  private authRecoveryRetryTimer: ReturnType<typeof setTimeout> | undefined;
  /** The readiness gate, while it is closed. */
  private authReadiness: Deferred | null = null;

  constructor(
    private readonly connection: SocketConnection,
    private readonly outcomes: AuthRecoveryOutcomes,
  ) {}

  get state(): AuthRecoveryState {
    return this.current;
  }

  /** What a caller who only wants a connection waits for; null when no recovery runs. */
  get running(): Promise<void> | null {
    // Between a failed attempt and its retry the policy is null, so this gives null although the
    // gate may still be closed. A repair that needs a fresh token hands out the gate, because a
    // single attempt may fail and be retried.
    const { authRecoveryPolicy } = this.current;
    if (!authRecoveryPolicy) return null;
    return authRecoveryPolicy.requiresFreshToken
      ? this.getAuthReadinessPromise()
      : this.authRecoveryPromise;
  }

  refresh({ isTokenRefused }: { isTokenRefused: boolean }): Promise<void> {
    // The terminal state sets isLoggedOut as well, so it has to be checked first or callers would
    // get the cancellation error instead.
    if (this.current.authRecoveryTerminal) return Promise.reject(new SocketTerminalAuthError());
    if (this.current.isLoggedOut) return Promise.reject(new SocketConnectionCancelledError());
    if (!isTokenRefused) {
      this.advance({ type: 'refreshRequested' });
      return this.authRecoveryPromise;
    }
    // Taken before the event so that a deferred exists for whatever action settles the gate;
    // settling without one does nothing.
    const readiness = this.getAuthReadinessPromise();
    this.advance({ type: 'tokenRefused', isAllowed: isForcedAuthRecoveryAllowed() });
    return readiness;
  }

  resume(): Promise<void> | null {
    if (!this.current.authRecoveryRequested) return null;
    const readiness = this.getAuthReadinessPromise();
    this.advance({ type: 'resumed', isAllowed: isForcedAuthRecoveryAllowed() });
    return readiness;
  }

  advance(event: AuthRecoveryEvent): void {
    const { state, actions } = advanceAuthRecovery(this.current, event);
    // Stored before any action runs, since startRecovery reads lifecycleVersion from it.
    this.current = state;
    for (const action of actions) this.perform(action);
  }

  private perform(action: AuthRecoveryAction): void {
    switch (action.type) {
      case 'startRecovery':
        this.startAuthRecovery(action.isScheduled);
        break;
      case 'scheduleRetry':
        // Permission is looked up when the timer fires, not when it is set, because the app may
        // leave the foreground during the delay.
        this.authRecoveryRetryTimer = setTimeout(
          () => this.advance({ type: 'retryDue', isAllowed: isForcedAuthRecoveryAllowed() }),
          action.delayMs,
        );
        break;
      case 'cancelRetry':
        clearTimeout(this.authRecoveryRetryTimer);
        break;
      case 'openGate':
        this.settleAuthReadiness(null);
        this.outcomes.repaired(action);
        break;
      case 'rejectGate':
        this.settleAuthReadiness(action.error);
        break;
      case 'failRecoveryConnection':
        this.connection.fail(action.error, 'auth_recovery');
        break;
      case 'abandonRepair':
        this.outcomes.abandoned(action.error);
        break;
      case 'enterTerminal':
        this.outcomes.sessionRefused(action.error);
        break;
    }
  }

  private getAuthReadinessPromise(): Promise<void> {
    this.authReadiness ??= createDeferred();
    return this.authReadiness.promise;
  }

  private settleAuthReadiness(error: Error | null): void {
    const readiness = this.authReadiness;
    this.authReadiness = null;
    readiness?.settle(error);
  }

  private startAuthRecovery(isScheduled: boolean): void {
    this.authRecoveryPromise = this.performAuthRecovery(this.current.lifecycleVersion);
    // The handler keeps a failure that nobody awaits, as with a retry from the timer, from
    // becoming an unhandled rejection. Callers hold the original promise and still see it reject.
    this.authRecoveryPromise.catch((error: unknown) => {
      if (!isScheduled) return;
      socketLogger.error('Scheduled socket authentication recovery failed:', error);
    });
  }

  private async performAuthRecovery(lifecycleVersion: number): Promise<void> {
    try {
      await this.recoverConnection(lifecycleVersion);
      this.advance({ type: 'recovered', lifecycleVersion });
    } catch (reason) {
      const error = toError(reason);
      socketLogger.error('Failed to refresh connection:', error);
      const isSessionRefused = useAuthStore.getState().error?.code === AUTH_ERROR_CODES.AUTH_FAILED;
      // Reported before the rethrow, so the state is already up to date when awaiting callers see
      // the error. A failure from version 0 changes nothing if a disconnect has made it 1.
      this.advance({ type: 'recoveryFailed', lifecycleVersion, error, isSessionRefused });
      throw error;
    }
  }

  private async recoverConnection(lifecycleVersion: number): Promise<void> {
    socketLogger.log('Refreshing socket connection with new token');
    const refresh = await refreshAuthToken();
    if (this.current.lifecycleVersion !== lifecycleVersion) {
      throw new SocketConnectionCancelledError();
    }
    // The server may have refused the old token only while this waited.
    const isFreshTokenRequired = this.current.authRecoveryPolicy?.requiresFreshToken === true;
    // The error type decides what follows: unless another repair was requested meanwhile, this one
    // rejects the gate instead of scheduling a retry.
    if (isFreshTokenRequired && refresh.status !== 'refreshed') {
      throw new SocketFreshTokenRequiredError();
    }
    if (!hasUsableRefreshToken(refresh)) {
      throw new Error('Socket authentication recovery has no usable token');
    }
    if (!useAuthStore.getState().isAuthenticated) {
      throw new Error('No valid token available after refresh');
    }
    // A plain refresh leaves a live socket alone. When a fresh token is required the socket is
    // replaced even if it is connected.
    if (!isFreshTokenRequired && this.connection.isConnected) {
      socketLogger.log('Existing socket recovered during token refresh');
      return;
    }

    this.connection.drop();
    socketLogger.log('Token refreshed, reconnecting socket');
    await this.connection.open(
      {
        token: refresh.token,
        appVersion: getAppVersion(),
        appIdentifier: appIdentifier.android,
      },
      { source: 'auth_recovery', validateFreshAuthToken: isFreshTokenRequired },
    );
  }
}

/** A repair may not start behind the user's back, nor while they sign out. */
function isForcedAuthRecoveryAllowed(): boolean {
  // When this is false the request is kept as authRecoveryRequested, and resume can pick it up
  // later.
  return !useAuthStore.getState().isSigningOut && appState.current === 'active';
}
