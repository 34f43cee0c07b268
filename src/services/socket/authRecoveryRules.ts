import type { ConnectOptions } from './socketConnection';
import {
  SocketConnectionCancelledError,
  SocketFreshTokenRequiredError,
  SocketTerminalAuthError,
} from './socketErrors';

/**
 * How the socket gets over a token that the server no longer accepts, as one state and one function.
 *
 * A refused token closes the readiness gate: queued sends wait behind it until the server has
 * accepted a connection with a newly issued token. Repairs are retried ever more slowly, start only
 * while the app is in front, and end for good once three new tokens were refused.
 */
export interface AuthRecoveryState {
  /** Raised by every disconnect, which ends all work that began before it. */
  lifecycleVersion: number;
  isLoggedOut: boolean;
  /** The recovery that runs now; a refused token makes it insist on a new one. */
  authRecoveryPolicy: AuthRecoveryPolicy | null;
  isGatePending: boolean;
  /** The socket connected behind the closed gate; subscribers hear of it when the gate opens. */
  pendingConnectNotification: boolean;
  authRecoveryAttempts: number;
  refreshedTokenRejections: number;
  /** The socket was opened by a recovery and the server has not shown yet what it thinks of it. */
  isAuthRecoveryManagerPendingValidation: boolean;
  /** The same socket carries a newly issued token. */
  isFreshAuthManagerPendingValidation: boolean;
  /** A repair is owed: put off, waiting for its retry, or asked for again while one runs. */
  authRecoveryRequested: boolean;
  isRetryScheduled: boolean;
  authRecoveryTerminal: boolean;
}

export interface AuthRecoveryPolicy {
  requiresFreshToken: boolean;
}

/** `isAllowed`: the app is in front and the user is not signing out, so a repair may start. */
export type AuthRecoveryEvent =
  | { type: 'refreshRequested' }
  | { type: 'tokenRefused'; isAllowed: boolean }
  | { type: 'resumed'; isAllowed: boolean }
  | { type: 'retryDue'; isAllowed: boolean }
  | { type: 'connecting'; options: ConnectOptions }
  | { type: 'connected' }
  | { type: 'connectionRefused'; error: Error }
  | { type: 'recovered'; lifecycleVersion: number }
  | { type: 'recoveryFailed'; lifecycleVersion: number; error: Error; isSessionRefused: boolean }
  | { type: 'disconnected' }
  | { type: 'loggedOut' }
  | { type: 'sessionBegan' };

export type AuthRecoveryAction =
  | { type: 'startRecovery'; isScheduled: boolean }
  | { type: 'scheduleRetry'; delayMs: number }
  | { type: 'cancelRetry' }
  | { type: 'openGate'; notifyConnected: boolean }
  | { type: 'rejectGate'; error: Error }
  /** Ends the recovery's connection attempt, if it still runs. */
  | { type: 'failRecoveryConnection'; error: Error }
  /** No new token could be had: what waits for the connection waits in vain. */
  | { type: 'abandonRepair'; error: Error }
  /** Only a new sign-in helps. */
  | { type: 'enterTerminal'; error: Error };

export interface AuthRecoveryStep {
  state: AuthRecoveryState;
  actions: readonly AuthRecoveryAction[];
}

const MAX_REFRESHED_TOKEN_REJECTIONS = 3;
const FIRST_RETRY_DELAY_MS = 1000;
const LONGEST_RETRY_DELAY_MS = 4000;

const NOTHING_REFUSED = {
  authRecoveryAttempts: 0,
  refreshedTokenRejections: 0,
  isAuthRecoveryManagerPendingValidation: false,
  isFreshAuthManagerPendingValidation: false,
  authRecoveryRequested: false,
  isRetryScheduled: false,
  authRecoveryTerminal: false,
} satisfies Partial<AuthRecoveryState>;

export const INITIAL_AUTH_RECOVERY: AuthRecoveryState = {
  ...NOTHING_REFUSED,
  lifecycleVersion: 0,
  isLoggedOut: false,
  authRecoveryPolicy: null,
  isGatePending: false,
  pendingConnectNotification: false,
};

export function advanceAuthRecovery(
  state: AuthRecoveryState,
  event: AuthRecoveryEvent,
): AuthRecoveryStep {
  switch (event.type) {
    case 'refreshRequested':
      return state.authRecoveryPolicy ? stay(state) : startAuthRecovery(state, false);

    case 'tokenRefused': {
      const gated = { ...state, isGatePending: true };
      return state.authRecoveryPolicy
        ? stay(requireFreshToken(gated))
        : requestAuthRecovery(gated, event.isAllowed);
    }

    case 'resumed': {
      if (!state.authRecoveryRequested) return stay(state);
      const gated = { ...state, isGatePending: true };
      if (!event.isAllowed) return stay(gated);
      return requestAuthRecovery({ ...gated, authRecoveryRequested: false }, true);
    }

    case 'retryDue': {
      const due = { ...state, isRetryScheduled: false };
      return event.isAllowed ? startAuthRecoveryAttempt(due, true) : stay(due);
    }

    case 'connecting':
      return stay({
        ...state,
        isAuthRecoveryManagerPendingValidation: event.options.source === 'auth_recovery',
        isFreshAuthManagerPendingValidation: event.options.validateFreshAuthToken === true,
      });

    case 'connected':
      return state.isGatePending
        ? stay({ ...state, pendingConnectNotification: true })
        : resetAuthRejectionState(state);

    case 'connectionRefused':
      return rejectCurrentAuthRecoveryConnection(state, event.error);

    case 'recovered':
      return isCurrentRecovery(state, event) ? finishAuthRecovery(state) : stay(state);

    case 'recoveryFailed':
      return isCurrentRecovery(state, event)
        ? handleAuthRecoveryFailure(state, event)
        : stay(state);

    case 'disconnected':
      return step(
        {
          ...state,
          lifecycleVersion: state.lifecycleVersion + 1,
          authRecoveryPolicy: null,
          isGatePending: false,
          pendingConnectNotification: false,
          isAuthRecoveryManagerPendingValidation: false,
          isFreshAuthManagerPendingValidation: false,
          authRecoveryRequested: false,
          isRetryScheduled: false,
        },
        { type: 'cancelRetry' },
        { type: 'rejectGate', error: new SocketConnectionCancelledError() },
      );

    case 'loggedOut':
      return resetAuthRejectionState({ ...state, isLoggedOut: true });

    case 'sessionBegan':
      return state.isLoggedOut
        ? resetAuthRejectionState({ ...state, isLoggedOut: false })
        : stay(state);
  }
}

function step(state: AuthRecoveryState, ...actions: AuthRecoveryAction[]): AuthRecoveryStep {
  return { state, actions };
}

const stay = (state: AuthRecoveryState) => step(state);

function startAuthRecovery(
  state: AuthRecoveryState,
  requiresFreshToken: boolean,
  isScheduled = false,
): AuthRecoveryStep {
  return step(
    { ...state, authRecoveryPolicy: { requiresFreshToken } },
    { type: 'startRecovery', isScheduled },
  );
}

/** The running recovery must now end with a newly issued token. */
function requireFreshToken(state: AuthRecoveryState): AuthRecoveryState {
  if (state.authRecoveryPolicy?.requiresFreshToken) return state;
  return {
    ...state,
    authRecoveryPolicy: { requiresFreshToken: true },
    authRecoveryAttempts: state.authRecoveryAttempts + 1,
  };
}

function requestAuthRecovery(state: AuthRecoveryState, isAllowed: boolean): AuthRecoveryStep {
  if (!isAllowed || state.isRetryScheduled) return stay({ ...state, authRecoveryRequested: true });
  return state.authRecoveryAttempts > 0
    ? scheduleAuthRecovery(state)
    : startAuthRecoveryAttempt(state, false);
}

function startAuthRecoveryAttempt(
  state: AuthRecoveryState,
  isScheduled: boolean,
): AuthRecoveryStep {
  const started = { ...state, authRecoveryRequested: false };
  // Two recoveries at once would close each other's sockets.
  if (state.authRecoveryPolicy) return stay(requireFreshToken(started));
  const counted = { ...started, authRecoveryAttempts: state.authRecoveryAttempts + 1 };
  return startAuthRecovery(counted, true, isScheduled);
}

function scheduleAuthRecovery(state: AuthRecoveryState): AuthRecoveryStep {
  const owed = { ...state, authRecoveryRequested: true, isRetryScheduled: true };
  if (state.isRetryScheduled) return stay(owed);
  const doublings = Math.max(0, state.authRecoveryAttempts - 1);
  const delayMs = Math.min(FIRST_RETRY_DELAY_MS * 2 ** doublings, LONGEST_RETRY_DELAY_MS);
  return step(owed, { type: 'scheduleRetry', delayMs });
}

function resetAuthRejectionState(state: AuthRecoveryState): AuthRecoveryStep {
  return step({ ...state, ...NOTHING_REFUSED }, { type: 'cancelRetry' });
}

function rejectCurrentAuthRecoveryConnection(
  state: AuthRecoveryState,
  error: Error,
): AuthRecoveryStep {
  if (!state.isAuthRecoveryManagerPendingValidation) return stay(state);
  const refreshedTokenRejections =
    state.refreshedTokenRejections + (state.isFreshAuthManagerPendingValidation ? 1 : 0);
  const refused = {
    ...state,
    refreshedTokenRejections,
    isAuthRecoveryManagerPendingValidation: false,
    isFreshAuthManagerPendingValidation: false,
  };
  if (refreshedTokenRejections >= MAX_REFRESHED_TOKEN_REJECTIONS)
    return enterTerminalAuthRecovery(refused);
  return step(
    { ...refused, authRecoveryRequested: true },
    { type: 'failRecoveryConnection', error },
  );
}

function isCurrentRecovery(
  state: AuthRecoveryState,
  { lifecycleVersion }: { lifecycleVersion: number },
) {
  return state.authRecoveryPolicy !== null && state.lifecycleVersion === lifecycleVersion;
}

function finishAuthRecovery(state: AuthRecoveryState): AuthRecoveryStep {
  const finished = { ...state, authRecoveryPolicy: null };
  // The recovery kept the old socket, or its new one was refused right after it had connected.
  const isRepairOwed = state.isGatePending && !state.isAuthRecoveryManagerPendingValidation;
  if (isRepairOwed) return scheduleAuthRecovery(finished);

  const reset = resetAuthRejectionState(finished);
  if (!state.isGatePending) return reset;
  return step(
    { ...reset.state, isGatePending: false, pendingConnectNotification: false },
    ...reset.actions,
    { type: 'openGate', notifyConnected: state.pendingConnectNotification },
  );
}

function handleAuthRecoveryFailure(
  state: AuthRecoveryState,
  { error, isSessionRefused }: { error: Error; isSessionRefused: boolean },
): AuthRecoveryStep {
  const finished = { ...state, authRecoveryPolicy: null };
  if (!state.authRecoveryPolicy?.requiresFreshToken) return stay(finished);

  if (isSessionRefused) return enterTerminalAuthRecovery(finished);
  if (state.authRecoveryRequested || !(error instanceof SocketFreshTokenRequiredError)) {
    return scheduleAuthRecovery(finished);
  }
  return step(
    { ...finished, isGatePending: false, pendingConnectNotification: false },
    { type: 'rejectGate', error },
    { type: 'abandonRepair', error },
  );
}

function enterTerminalAuthRecovery(state: AuthRecoveryState): AuthRecoveryStep {
  const error = new SocketTerminalAuthError();
  return step(
    {
      ...state,
      authRecoveryTerminal: true,
      isLoggedOut: true,
      isGatePending: false,
      pendingConnectNotification: false,
      authRecoveryRequested: false,
      isRetryScheduled: false,
    },
    { type: 'cancelRetry' },
    { type: 'rejectGate', error },
    { type: 'enterTerminal', error },
  );
}
