/*
 * Checks the recovery rules as a pure function: each test feeds a sequence of events through run
 * and looks at the resulting state and the actions asked for. No timer, socket or token refresh
 * takes part, so a retry happens only where the sequence contains retryDue. The order of events
 * matters, because a refusal counts against a new token only after a connecting event has marked
 * the connection as carrying one.
 */
import {
  type AuthRecoveryAction,
  type AuthRecoveryEvent,
  type AuthRecoveryState,
  advanceAuthRecovery,
  INITIAL_AUTH_RECOVERY,
} from './authRecoveryRules';
import { SocketFreshTokenRequiredError, SocketTerminalAuthError } from './socketErrors';

const refused = new Error('Authentication failed');
const noNewToken = new SocketFreshTokenRequiredError();

const tokenRefused: AuthRecoveryEvent = { type: 'tokenRefused', isAllowed: true };
const retryDue: AuthRecoveryEvent = { type: 'retryDue', isAllowed: true };
const connectingAnew: AuthRecoveryEvent = {
  type: 'connecting',
  options: { source: 'auth_recovery', validateFreshAuthToken: true },
};
const connectionRefused: AuthRecoveryEvent = { type: 'connectionRefused', error: refused };
const connected: AuthRecoveryEvent = { type: 'connected' };
/**
 * Version 0 matches the initial state, so this outcome counts until a disconnect raises the
 * version to 1.
 */
const recovered: AuthRecoveryEvent = { type: 'recovered', lifecycleVersion: 0 };
const failed = (error: Error, isSessionRefused = false): AuthRecoveryEvent => ({
  type: 'recoveryFailed',
  lifecycleVersion: 0,
  error,
  isSessionRefused,
});
/** What the client goes through when the server turns a new token down. */
const turnedDown = [connectingAnew, connectionRefused, tokenRefused, failed(refused)];

/**
 * Folds the events over the initial state without carrying out any action. The result holds the
 * actions of the whole run in order, while last names just those of the final event and is empty
 * when it caused none.
 */
function run(...events: AuthRecoveryEvent[]): {
  state: AuthRecoveryState;
  actions: AuthRecoveryAction[];
  last: string[];
} {
  let state = INITIAL_AUTH_RECOVERY;
  const actions: AuthRecoveryAction[] = [];
  let last: string[] = [];
  for (const event of events) {
    const step = advanceAuthRecovery(state, event);
    state = step.state;
    actions.push(...step.actions);
    last = step.actions.map(({ type }) => type);
  }
  return { state, actions, last };
}

const delays = (actions: AuthRecoveryAction[]) =>
  actions.flatMap((action) => (action.type === 'scheduleRetry' ? [action.delayMs] : []));
const count = (actions: AuthRecoveryAction[], type: AuthRecoveryAction['type']) =>
  actions.filter((action) => action.type === type).length;

test('a refused token is repaired at once, and further refusals join that repair', () => {
  const { state, actions } = run(tokenRefused, tokenRefused);
  // The list covers both events: the second finds a recovery that already requires a fresh token,
  // so it adds no action and the attempt count stays at 1.
  expect(actions).toEqual([{ type: 'startRecovery', isScheduled: false }]);
  expect(state).toMatchObject({
    authRecoveryAttempts: 1,
    isGatePending: true,
    authRecoveryPolicy: { requiresFreshToken: true },
  });
});

test('an accepted repair opens the gate, tells of the connection and forgets the past', () => {
  const { state, actions, last } = run(tokenRefused, connectingAnew, connected, recovered);
  expect(last).toContain('openGate');
  expect(actions.at(-1)).toEqual({ type: 'openGate', notifyConnected: true });
  expect(state).toEqual(INITIAL_AUTH_RECOVERY);
});

test('a connection that is refused as soon as it stands repairs nothing', () => {
  const { state, last } = run(
    tokenRefused,
    connectingAnew,
    connected,
    connectionRefused,
    tokenRefused,
    recovered,
  );
  // The refusal after connected cleared the pending validation, which is how recovered can tell
  // that the gate must stay closed.
  expect(last).toEqual(['scheduleRetry']);
  expect(state).toMatchObject({ isGatePending: true, refreshedTokenRejections: 1 });
});

test('three new tokens turned down in a row end in the terminal state', () => {
  // Each round adds one rejection. The first retry waits 1000 ms after attempt 1, the second 1000
  // * 2 = 2000 ms after attempt 2, and two rejections are still below the limit of 3.
  const twice = run(tokenRefused, ...turnedDown, retryDue, ...turnedDown, retryDue);
  expect(delays(twice.actions)).toEqual([1000, 2000]);
  expect(twice.state.authRecoveryTerminal).toBe(false);

  const { state, actions } = run(
    tokenRefused,
    ...turnedDown,
    retryDue,
    ...turnedDown,
    retryDue,
    connectingAnew,
    connectionRefused,
  );
  expect(state).toMatchObject({ authRecoveryTerminal: true, isLoggedOut: true });
  expect(actions.at(-1)).toEqual({ type: 'enterTerminal', error: new SocketTerminalAuthError() });
});

test('connections that time out are retried without end, at most four seconds apart', () => {
  // No connectionRefused occurs here, so the rejection count stays 0 and just the delay grows: the
  // fourth would be 1000 * 2 ** 3 = 8000 ms and is capped at 4000.
  const timedOut = [connectingAnew, failed(new Error('Socket connection timed out')), retryDue];
  const { state, actions } = run(tokenRefused, ...timedOut, ...timedOut, ...timedOut, ...timedOut);
  expect(delays(actions)).toEqual([1000, 2000, 4000, 4000]);
  expect(state.authRecoveryTerminal).toBe(false);
});

test('in the background nothing starts until the app resumes', () => {
  const away = run({ type: 'tokenRefused', isAllowed: false });
  expect(away.actions).toEqual([]);
  expect(away.state).toMatchObject({ authRecoveryRequested: true, isGatePending: true });

  const back = run(
    { type: 'tokenRefused', isAllowed: false },
    { type: 'resumed', isAllowed: false },
    { type: 'resumed', isAllowed: true },
  );
  expect(back.last).toEqual(['startRecovery']);

  // The retry that falls due in the background clears its timer flag but starts no attempt. The
  // count is still 1 on resuming, so the same 1000 ms are scheduled again.
  const retryWhileAway = run(
    tokenRefused,
    ...turnedDown,
    { type: 'retryDue', isAllowed: false },
    { type: 'resumed', isAllowed: true },
  );
  expect(delays(retryWhileAway.actions)).toEqual([1000, 1000]);
});

test('a repair without a new token fails what waits, unless another refusal asked again', () => {
  expect(run(tokenRefused, failed(noNewToken)).last).toEqual(['rejectGate', 'abandonRepair']);
  const asked = run(tokenRefused, connectingAnew, connectionRefused, failed(noNewToken));
  expect(asked.last).toEqual(['scheduleRetry']);
});

test('the identity provider refusing the refresh is terminal', () => {
  expect(run(tokenRefused, failed(refused, true)).last).toContain('enterTerminal');
});

describe('a plain refresh', () => {
  const refresh: AuthRecoveryEvent = { type: 'refreshRequested' };

  test('becomes a repair when its connection is refused', () => {
    // The running attempt is tightened to require a fresh token and counted as attempt 1, so no
    // second startRecovery is issued.
    const { state, actions } = run(refresh, connectingAnew, connectionRefused, tokenRefused);
    expect(state).toMatchObject({ authRecoveryAttempts: 1, isGatePending: true });
    expect(count(actions, 'startRecovery')).toBe(1);
    expect(delays(run(refresh, ...turnedDown).actions)).toEqual([1000]);
  });

  test('that fails is not tried again', () => {
    expect(run(refresh, failed(refused)).actions).toHaveLength(1);
  });

  const waiting = [tokenRefused, ...turnedDown, refresh];

  test('with a new connection opens the gate of an earlier repair', () => {
    const { state, last } = run(...waiting, connectingAnew, connected, recovered);
    expect(last).toEqual(['cancelRetry', 'openGate']);
    expect(state).toEqual(INITIAL_AUTH_RECOVERY);
  });

  test('that keeps the socket leaves the owed repair and its timer alone', () => {
    // Without a connecting event nothing awaits validation, so the repair is still owed; its timer
    // is already set and no second one is added.
    const { state, last } = run(...waiting, recovered);
    expect(last).toEqual([]);
    expect(state).toMatchObject({
      isGatePending: true,
      isRetryScheduled: true,
      authRecoveryRequested: true,
    });
  });

  test('takes over the repair whose time comes meanwhile', () => {
    // The two starts are the first repair and the plain refresh; the due retry just makes that
    // refresh insist on a fresh token.
    const { state, actions } = run(...waiting, retryDue);
    expect(count(actions, 'startRecovery')).toBe(2);
    expect(state.authRecoveryPolicy).toEqual({ requiresFreshToken: true });
  });
});

test('a disconnect ends the repair for all who wait and ignores its late outcome', () => {
  // The failure carries version 0 against a state at 1 and adds no action. Attempts stay at 1, so
  // a later refusal would be scheduled with a delay rather than started at once.
  const { state, actions } = run(tokenRefused, { type: 'disconnected' }, failed(refused));
  expect(actions.map(({ type }) => type)).toEqual(['startRecovery', 'cancelRetry', 'rejectGate']);
  expect(state).toMatchObject({
    lifecycleVersion: 1,
    isGatePending: false,
    authRecoveryAttempts: 1,
  });
});

const putOff: AuthRecoveryEvent = { type: 'tokenRefused', isAllowed: false };
const connecting: AuthRecoveryEvent = { type: 'connecting', options: {} };

test.each<[string, AuthRecoveryEvent[], Partial<AuthRecoveryState>]>([
  [
    'a session that goes on keeps its repair',
    [tokenRefused, ...turnedDown, { type: 'sessionBegan' }],
    { isRetryScheduled: true, refreshedTokenRejections: 1 },
  ],
  [
    'an ordinary connection that is refused counts against no new token',
    [connecting, connectionRefused],
    INITIAL_AUTH_RECOVERY,
  ],
  [
    'nor does one with the old token',
    [{ type: 'connecting', options: { source: 'auth_recovery' } }, connectionRefused],
    { refreshedTokenRejections: 0 },
  ],
  [
    'a disconnect leaves nothing owed',
    [putOff, { type: 'disconnected' }],
    { authRecoveryRequested: false, isGatePending: false },
  ],
  [
    'an accepted connection forgets what was refused before it',
    [tokenRefused, ...turnedDown, { type: 'disconnected' }, connecting, connected],
    { authRecoveryAttempts: 0, refreshedTokenRejections: 0 },
  ],
])('%s', (_case, events, expected) => {
  // Fields that a row leaves out are not compared; the row that expects INITIAL_AUTH_RECOVERY
  // therefore checks the entire state.
  expect(run(...events).state).toMatchObject(expected);
});

test('only a new session leaves the terminal state', () => {
  // The const assertion keeps the type field a literal, so that the array can be spread into run.
  // The disconnect is there to show that it does not clear the terminal flag.
  const terminal = [tokenRefused, failed(refused, true), { type: 'disconnected' } as const];
  expect(run(...terminal).state.authRecoveryTerminal).toBe(true);
  expect(run(...terminal, { type: 'sessionBegan' }).state).toMatchObject({
    authRecoveryTerminal: false,
    isLoggedOut: false,
    authRecoveryAttempts: 0,
  });
});
