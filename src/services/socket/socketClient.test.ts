/** @jest-environment node */
import { type AddressInfo, createServer, type Socket } from 'node:net';
import { Server, type ServerOptions } from 'socket.io';
import { appState } from '@/platform/lifecycle/appState';
import { trackEvent } from '@/services/analytics/analytics';
import { AUTH_ERROR_CODES, authError, useAuthStore } from '@/services/session/authStore';
import { installTokenRefresher, type RefreshResult } from '@/services/session/tokens';
import { type Backend, createBackend } from '../../../backend/createBackend';
import {
  initializeSocketConnection,
  recoverSocketConnectionIfNeeded,
  refreshSocketConnection,
} from './connection';
import { socketClient } from './socketClient';
import { SocketConnectionCancelledError } from './socketErrors';

/**
 * Holds the address of the server of the running test. The mocked config reads it through a getter
 * on each access, because every test starts a server with its own address. A plain property would
 * keep the value from the moment the factory ran. The `mock` prefix is what lets a hoisted
 * `jest.mock` factory refer to an outer variable.
 */
let mockSocketUrl = '';
jest.mock('@/config/buildConfig', () => ({
  ...jest.requireActual('@/config/buildConfig'),
  // Stands after the spread so that it replaces the real `socketUrl`; the other settings stay as
  // they are.
  get socketUrl() {
    return mockSocketUrl;
  },
}));
jest.mock('@/services/analytics/analytics', () => ({ trackEvent: jest.fn() }));

const UID = 'uid-asha';
const AN_HOUR = 3_600_000;

let backend: Backend;
let received: unknown[];
let refreshes: number;

beforeEach(async () => {
  jest.mocked(trackEvent).mockClear();

  backend = await createBackend();
  mockSocketUrl = backend.url;
  received = [];
  // Records the payloads of 'note' in order of arrival. What the handler returns goes back as the
  // acknowledgement, so `emitWithAck('note', 'ack', …)` resolves with `{ got: 'ack' }`.
  backend.deps.realtime.onClientEvent('note', (payload) => {
    received.push(payload);
    return { got: payload };
  });

  refreshes = 0;
  signIn();
  // Counts the renewals the client asks for. The `signIn` calls that tests make themselves bypass
  // the refresher and do not count.
  installTokenRefresher(async () => {
    refreshes += 1;
    return signIn();
  });
  // `socketClient` is one instance for all tests, and the cleanup after each one logs it out.
  // Without a new session `connect` would reject with `SocketConnectionCancelledError`.
  socketClient.beginAuthenticatedSession();
});

// The real clock comes back first, so that nothing in the cleanup waits on a stopped one. The
// logout drops the connection, the queue and the event listeners before the backend closes. It
// does not clear `onConnected` subscribers; tests must unsubscribe those themselves.
afterEach(async () => {
  jest.useRealTimers();
  socketClient.handleLogout();
  jest.restoreAllMocks();
  await backend.close();
});

/**
 * The store expects the token to last an hour, whatever `lifetimeSeconds` says. After `signIn(10)`
 * the token itself runs out in ten seconds while the client still takes it for good. The return
 * value has the shape that a token refresher must deliver.
 */
function signIn(lifetimeSeconds?: number): RefreshResult {
  const token = backend.deps.tokens.issueIdToken(UID, { lifetimeSeconds });
  const tokenExpiresAt = Date.now() + AN_HOUR;
  useAuthStore.setState({ isAuthenticated: true, token, tokenExpiresAt, error: null });
  return { status: 'refreshed', token, tokenExpiresAt };
}

const connect = () => socketClient.connect(useAuthStore.getState().token ?? '', '33', 'com.app');

/**
 * Waits for the next connection, not the present one: `onConnected` does not call back for a
 * connection that is already open. Call it before the step that reconnects.
 */
const connected = () =>
  new Promise<void>((resolve) => {
    const unsubscribe = socketClient.onConnected(() => {
      unsubscribe();
      resolve();
    });
  });

/**
 * Looks once per turn of the event loop, through `setImmediate`, which `stopClock` leaves real; so
 * it works while the clock stands still. It has no limit of its own: a condition that stays false
 * ends in Jest's test timeout.
 */
async function until(condition: () => boolean): Promise<void> {
  do await new Promise((resolve) => setImmediate(resolve));
  while (!condition());
}

/** The clock stands still until the test moves it; the network goes on. */
const stopClock = () =>
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });

const results = () =>
  jest
    .mocked(trackEvent)
    .mock.calls.filter(([name]) => name === 'socket_connection_result')
    .map(([, params]) => params as Record<string, unknown>);

test('an answer follows the app to its next connection, but not into the next sign-in', async () => {
  let answer = (_text: string) => {};
  // Keeps the client object of the first connection. Both later answers are sent through it,
  // although that connection is closed by then.
  backend.deps.realtime.onClientEvent('ask', (_payload, client) => {
    answer = (text) => client.emit('answer', text);
  });
  const answers: unknown[] = [];
  const reconnectAndAnswer = async (text: string) => {
    // Registers anew each time because a logout clears the listeners. Otherwise the second answer
    // would stay unheard for that reason alone, and the test would prove nothing.
    socketClient.on('answer', (payload) => answers.push(payload));
    await connect();
    answer(text);
    // Serves as a fence: the acknowledgement is sent after the answer, so once it is here, an
    // answer meant for this connection has arrived too. Other tests end with such a 'note' to show
    // that nothing more came.
    await socketClient.emitWithAck('note', {}, AN_HOUR);
  };
  await connect();
  await socketClient.emitWithAck('ask', {}, AN_HOUR);

  socketClient.disconnect();
  await reconnectAndAnswer('same sign-in');
  // Unlike `disconnect`, a logout also ends the app session on the connection, and with it the
  // claim to answers still on their way.
  socketClient.handleLogout();
  socketClient.beginAuthenticatedSession();
  await reconnectAndAnswer('next sign-in');
  expect(answers).toEqual(['same sign-in']);
});

test('everyone who asks shares one connection, and listeners outlive it', async () => {
  stopClock();
  const events: unknown[] = [];
  // An event has one listener, so the second registration takes the place of this one and
  // 'replaced' must not show up.
  socketClient.on('greeting', () => events.push('replaced'));
  socketClient.on('greeting', (payload) => events.push(payload));

  const attempt = connect();
  expect(connect()).toBe(attempt);
  await attempt;
  const id = socketClient.getSocketId();
  await connect();
  expect(socketClient.getSocketId()).toBe(id);
  expect(results()).toEqual([
    expect.objectContaining({
      result: 'success',
      source: 'direct',
      attempted_transports: 'websocket',
      selected_transport: 'websocket',
    }),
  ]);

  const reconnected = connected();
  backend.deps.realtime.dropConnections();
  // The client must notice the loss before the clock moves, since only then is there a
  // reconnection timer to advance. The 1500 ms have to cover its whole delay, as nothing moves the
  // clock again.
  await until(() => !socketClient.isConnected());
  jest.advanceTimersByTime(1500);
  await reconnected;
  backend.deps.realtime.emitToUser(UID, 'greeting', 'hello');
  await until(() => events.length > 0);
  expect(events).toEqual(['hello']);
  expect(results()[1]).toMatchObject({ result: 'success', source: 'reconnect' });
});

test('a listener stays until its owner removes it or the user signs out', async () => {
  const heard: unknown[] = [];
  const listener = (payload: unknown) => heard.push(payload);
  const push = async (payload: unknown) => {
    // The two events take different paths: 'greeting' has an ordinary listener, while chat answers
    // go through a response consumer. Both must obey the same rules.
    for (const event of ['greeting', 'chat:response']) {
      backend.deps.realtime.emitToUser(UID, event, payload);
    }
    await socketClient.emitWithAck('note', 'after it', AN_HOUR);
  };
  await connect();
  for (const event of ['greeting', 'chat:response']) socketClient.on(event, listener);
  // A callback that is not the registered one removes nothing, so the first push is still heard
  // once per event: `[1, 1]`.
  socketClient.removeListener('greeting', () => {});
  await push(1);
  for (const event of ['greeting', 'chat:response']) socketClient.removeListener(event, listener);
  await refreshSocketConnection();
  await push(2);
  expect(heard).toEqual([1, 1]);

  for (const event of ['greeting', 'chat:response']) socketClient.on(event, listener);
  socketClient.handleLogout();
  await expect(connect()).rejects.toThrow(SocketConnectionCancelledError);
  // Opens a session as well as a connection, or the `emitWithAck` in the next push would be
  // refused. The listeners set before the logout must not hear that push.
  await initializeSocketConnection();
  await push(3);
  expect(heard).toEqual([1, 1]);
});

test('a callback that fails disturbs nobody else', async () => {
  const fail = () => {
    throw new Error('broken screen');
  };
  // Subscribed before `connected()`, so it is called first; if its error escaped, the later
  // subscriber would not be told. The same callback also fails as the completion of the first
  // emission, and the second must still leave.
  const unsubscribe = socketClient.onConnected(fail);
  socketClient.emitWhenConnected('note', 1, fail);
  socketClient.emitWhenConnected('note', 2);
  const told = connected();
  await connect();
  await told;
  await until(() => received.length === 2);
  unsubscribe();
});

test('what waits for the connection leaves once: resends first, each in its order', async () => {
  const told: unknown[] = [];
  socketClient.emitWhenConnected('note', 1, () => told.push(received.length));
  socketClient.emitWhenConnected('note', 2);
  socketClient.emitAuthRetryWhenConnected('note', 'again');
  socketClient.emit('note', 'lost');
  await expect(socketClient.emitWithAck('note', 'ack', AN_HOUR)).rejects.toThrow(
    'Socket ack emission rejected: not_connected',
  );

  await connect();
  expect(told).toHaveLength(1);
  await expect(socketClient.emitWithAck('note', 'ack', AN_HOUR)).resolves.toEqual({ got: 'ack' });
  // 'again' was queued last but goes to the front, ahead of 1 and 2. 'lost' is absent because
  // `emit` does not queue, and the first 'ack' was refused for want of a connection.
  expect(received).toEqual(['again', 1, 2, 'ack']);
});

test('what cannot be sent at all holds up nothing else', async () => {
  const rejected = jest.fn();
  // A BigInt cannot be written as JSON, so sending it throws a `TypeError`. The flush takes it out
  // of the queue, tells its sender and goes on with 'next'.
  socketClient.emitWhenConnected('note', 1n, undefined, rejected);
  socketClient.emitWhenConnected('note', 'next');
  await connect();
  await until(() => received.length > 0);
  expect(received).toEqual(['next']);
  expect(rejected).toHaveBeenCalledWith(expect.any(TypeError));
});

test('the queue has room for 49 emissions and one resend more', () => {
  // Nothing is connected, so every call tries to queue: 49 get in and 11 are refused. The first
  // resend finds 49 waiting, below its limit of 50; the second finds 50.
  const accepted = Array.from({ length: 60 }, () => socketClient.emitWhenConnected('note', 0));
  expect(accepted.filter(Boolean)).toHaveLength(49);
  expect(socketClient.emitAuthRetryWhenConnected('note', 0)).toBe(true);
  expect(socketClient.emitAuthRetryWhenConnected('note', 0)).toBe(false);
});

test('every answer reaches the conversation that asked', async () => {
  backend.deps.realtime.onClientEvent('chat:message', (payload, client) => {
    const { slug } = payload as { slug: string };
    client.emit('chat:response', { success: true, data: { slug, messages: [{}] } });
  });
  const answers: string[] = [];
  for (const slug of ['ann', 'bob']) {
    socketClient.registerResponseConsumer(slug, slug, () => answers.push(slug));
    // Both messages leave in one flush, so two answers are awaited at once. Claiming the admission
    // in the completion callback, which runs right after the sending, binds each answer to its
    // consumer before it can arrive.
    socketClient.emitWhenConnected('chat:message', { slug, user_messages: ['Hi'] }, (id) =>
      socketClient.claimResponseAdmission(id ?? 0, slug),
    );
  }
  await connect();
  await until(() => answers.length === 2);
  expect(answers).toEqual(['ann', 'bob']);
});

test('an emission after a sleep waits for the reconnection instead of getting lost', async () => {
  stopClock();
  await connect();
  // Moves the date without firing timers, as a sleeping device would. The token still has half an
  // hour left, so no renewal gets mixed in.
  jest.setSystemTime(Date.now() + AN_HOUR / 2);
  const emitted = jest.fn();
  // True with no callback means that the emission was queued: the connection still looked open but
  // was no longer used.
  expect(socketClient.emitWhenConnected('note', 'after the sleep', emitted)).toBe(true);
  expect(emitted).not.toHaveBeenCalled();

  await until(() => !socketClient.isConnected());
  jest.advanceTimersByTime(1500);
  await until(() => emitted.mock.calls.length > 0);
  await socketClient.emitWithAck('note', 'last', AN_HOUR);
  expect(received).toEqual(['after the sleep', 'last']);
});

describe('a server of another kind', () => {
  let server: Server;

  const listen = (options: Partial<ServerOptions> = {}) => {
    // Port 0 lets the system pick a free one, which is then read back for the client.
    server = new Server(0, options);
    mockSocketUrl = `http://localhost:${(server.httpServer.address() as AddressInfo).port}`;
  };
  afterEach(() => server.close());

  test('is asked again with a new token when it ends the connection', async () => {
    listen();
    const credentials: unknown[] = [];
    server.on('connection', ({ handshake }) => credentials.push(handshake.auth));
    const asSent = () => ({
      Authorization: `Bearer ${useAuthStore.getState().token}`,
      'app-version': '33',
      'app-identifier': 'com.mirelo.android',
      'app-session': expect.any(String),
    });

    // Must be taken before the server hangs up, because `asSent` reads the token that is in the
    // store at that moment. The second entry is taken after the renewal.
    const expected = [asSent()];
    // The store holds a newer token than the one passed here, and the server must see the one from
    // the store.
    await socketClient.connect('outdated', '33', 'com.mirelo.android');
    // The client gets the reason 'io server disconnect', after which socket.io does not reconnect
    // by itself. `handleDisconnected` starts a repair with a renewed token instead.
    server.disconnectSockets();
    await until(() => credentials.length === 2);
    expected.push(asSent());
    expect(refreshes).toBe(1);
    expect(credentials).toEqual(expected);

    socketClient.disconnect();
    await until(() => server.sockets.sockets.size === 0);
  });

  test('is reached by polling where no WebSocket gets through', async () => {
    listen({ transports: ['polling'] });
    await connect();
    // Exactly one result: falling back to polling belongs to the same attempt and is not reported
    // as a failure first.
    expect(results()).toMatchObject([{ result: 'success', selected_transport: 'polling' }]);
  });
});

test.each([
  ['an attempt', () => connect(), 'renewed'],
  ['an attempt', () => connect(), 'refused'],
  ['a recovery', () => socketClient.refreshConnection(), 'renewed'],
] as const)(
  '%s that was given up before its token was %s leaves the next one alone',
  async (_case, begin, outcome) => {
    let settle = () => {};
    const answered = new Promise<void>((resolve) => {
      settle = resolve;
    });
    installTokenRefresher(async () => {
      await answered;
      if (outcome === 'refused') throw new Error('refused');
      return signIn();
    });
    // Without a known expiry the client asks the refresher, which holds back its answer until
    // `settle` is called.
    useAuthStore.setState({ tokenExpiresAt: null });
    // Turns the rejection into a value at once, so that it does not count as unhandled before it
    // is awaited further down.
    const givenUp = begin().catch((error: unknown) => error);
    socketClient.disconnect();

    // Gives the next attempt a token with a known expiry, so it does not depend on the refresher
    // that is still hanging. The late answer then arrives while this attempt is under way.
    signIn();
    const connections = jest.fn();
    const unsubscribe = socketClient.onConnected(connections);
    const attempt = connect();
    settle();
    expect(await givenUp).toBeInstanceOf(SocketConnectionCancelledError);
    await attempt;
    await socketClient.emitWithAck('note', 'last', AN_HOUR);
    expect(connections).toHaveBeenCalledTimes(1);
    unsubscribe();
  },
);

test('a refresh leaves a good connection in place, and whoever connects meanwhile waits for it', async () => {
  await connect();
  const id = socketClient.getSocketId();
  const refresh = socketClient.refreshConnection('chat');
  expect(socketClient.refreshConnection('connectivity')).toBe(refresh);
  // While a recovery runs, `ensureConnected` returns its promise and does not look at its own
  // arguments.
  expect(socketClient.ensureConnected('', '33', 'com.app')).toBe(refresh);
  await refresh;
  expect(socketClient.getSocketId()).toBe(id);

  const repair = socketClient.refreshConnection('auth_rejection');
  expect(socketClient.ensureConnected('', '33', 'com.app')).toBe(repair);
  await repair;
  expect(socketClient.getSocketId()).not.toBe(id);
});

test('a token that expires on the open connection is renewed behind the scenes', async () => {
  stopClock();
  signIn(10);
  await connect();
  const reconnected = connected();
  jest.advanceTimersByTime(10_000);
  // The refusal of the expired token starts the repair without any call from the test. Until it is
  // done, `emitWhenConnected` queues and `emitWithAck` refuses.
  await until(() => refreshes === 1);
  expect(socketClient.emitWhenConnected('note', 'during the repair')).toBe(true);
  // Joins the running repair, hence the single refresh at the end. Its `then` runs before the
  // queue is flushed, which `handleRepaired` puts off by a microtask, so this emission overtakes
  // the older one.
  void socketClient
    .refreshConnection('auth_rejection')
    .then(() => socketClient.emitWhenConnected('note', 'by who waited for it'));
  await expect(socketClient.emitWithAck('note', 'ack', AN_HOUR)).rejects.toThrow('auth_not_ready');

  await reconnected;
  await until(() => received.length === 2);
  expect(received).toEqual(['by who waited for it', 'during the repair']);
  expect(refreshes).toBe(1);
});

test('a session that the server keeps refusing ends, and every sender is told', async () => {
  stopClock();
  await connect();
  backend.deps.realtime.setFaults({ rejectTokens: true });
  await until(() => refreshes === 1 && !socketClient.isConnected());
  const rejected: string[] = [];
  const onRejected = ({ message }: Error) => {
    rejected.push(message);
    expect(socketClient.emitWhenConnected('note', 2)).toBe(false);
  };
  socketClient.emitWhenConnected('note', 1, undefined, onRejected);
  socketClient.emitAuthRetryWhenConnected('note', 'again', onRejected);

  const repair = socketClient.refreshConnection('auth_rejection');
  // Attached before the clock moves, so that the rejection is already handled when it happens.
  const outcome = expect(repair).rejects.toThrow('Socket authentication recovery exhausted');
  // The first renewal came at once. The second is due 1000 ms after the first failed try and the
  // third 2000 ms after the next: at 999 ms the count is still 1, at 1000 it is 2, and after 2000
  // more it is 3.
  for (const [index, delayMs] of [1000, 2000].entries()) {
    // The next delay starts only when a try has failed, so the clock must wait for that result.
    await until(() => results().filter(({ result }) => result === 'error').length > index);
    jest.advanceTimersByTime(delayMs - 1);
    expect(refreshes).toBe(index + 1);
    jest.advanceTimersByTime(1);
    expect(refreshes).toBe(index + 2);
  }
  await outcome;
  expect(refreshes).toBe(3);
  expect(rejected).toEqual(Array(2).fill('Socket authentication recovery exhausted'));
  expect(results().at(-1)).toMatchObject({ result: 'error', error_category: 'authentication' });
  expect(useAuthStore.getState().error?.code).toBe(AUTH_ERROR_CODES.AUTH_FAILED);
  // The refused session is over: even a recovery does not connect again.
  await recoverSocketConnectionIfNeeded();
  expect(socketClient.isConnected()).toBe(false);
});

test('a session that the identity provider refuses to renew ends at once', async () => {
  await connect();
  installTokenRefresher(async () => {
    // The refresher leaves this error in the store before it throws. That marks the refusal as
    // final, so no further tries with their delays follow.
    useAuthStore.setState({ error: authError(AUTH_ERROR_CODES.AUTH_FAILED, 'Disabled') });
    throw new Error('The account is disabled');
  });
  const exhausted = 'Socket authentication recovery exhausted';
  await expect(socketClient.refreshConnection('auth_rejection')).rejects.toThrow(exhausted);
  await expect(socketClient.refreshConnection()).rejects.toThrow(exhausted);
});

test('a sign-out ends a repair that waits for its next try', async () => {
  stopClock();
  await connect();
  backend.deps.realtime.setFaults({ rejectTokens: true });
  await until(() => results().some(({ result }) => result === 'error'));
  socketClient.handleLogout();
  // Far more than the delays of 1000 and 2000 ms together, so any try still planned would have run
  // by now.
  jest.advanceTimersByTime(10_000);
  expect(refreshes).toBe(1);
});

test('a repair without a new token gives up what waits and leaves the next start free', async () => {
  await connect();
  const { token, tokenExpiresAt } = useAuthStore.getState();
  // Hands back the token that was just refused. A repair after a refusal needs a newly issued one,
  // so it gives up, drops the connection and rejects what is queued, but does not end the session.
  installTokenRefresher(async () => ({ status: 'stale-fallback', token, tokenExpiresAt }));
  const repair = socketClient.refreshConnection('auth_rejection');
  const rejected = jest.fn();
  socketClient.emitWhenConnected('note', 1, undefined, rejected);
  await expect(repair).rejects.toThrow('did not refresh the token');
  expect(rejected).toHaveBeenCalledTimes(1);
  expect(socketClient.isConnected()).toBe(false);

  await recoverSocketConnectionIfNeeded();
  expect(socketClient.isConnected()).toBe(true);
});

test('a repair that is due in the background starts with the return to the app', async () => {
  await connect();
  const state = jest.spyOn(appState, 'current', 'get').mockReturnValue('background');
  const repair = socketClient.refreshConnection('auth_rejection');
  expect(recoverSocketConnectionIfNeeded()).toBe(repair);
  // Waits because a repair is owed. The resend below does not look at that and leaves at once over
  // the connection that is still open, so it arrives first.
  socketClient.emitWhenConnected('note', 'waits for the repair');
  socketClient.emitAuthRetryWhenConnected('note', 'again');
  await until(() => received.length > 0);
  expect(refreshes).toBe(0);

  state.mockReturnValue('active');
  // Back in the foreground, a sign-out in progress still holds the repair back.
  useAuthStore.setState({ isSigningOut: true });
  expect(recoverSocketConnectionIfNeeded()).toBe(repair);
  expect(refreshes).toBe(0);

  useAuthStore.setState({ isSigningOut: false });
  await recoverSocketConnectionIfNeeded();
  expect(refreshes).toBe(1);
  expect(socketClient.isConnected()).toBe(true);
  await until(() => received.length === 2);
  expect(received).toEqual(['again', 'waits for the repair']);
});

test('a disconnect cancels the attempt and keeps what waits; a sign-out forgets it', async () => {
  socketClient.emitWhenConnected('note', 'kept');
  const attempt = connect();
  const refreshed = refreshSocketConnection();
  await expect(attempt).rejects.toThrow(SocketConnectionCancelledError);
  await refreshed;
  expect(results()).toMatchObject([{ result: 'cancelled' }, { source: 'explicit_refresh' }]);
  await until(() => received.length > 0);
  expect(received).toEqual(['kept']);

  socketClient.disconnect();
  const rejected = jest.fn();
  socketClient.emitWhenConnected('note', 'forgotten', undefined, rejected);
  // Empties the queue without calling `onRejected`, unlike a failed repair or a refused session,
  // which tell every sender.
  socketClient.handleLogout();
  expect(rejected).not.toHaveBeenCalled();
  await expect(connect()).rejects.toThrow(SocketConnectionCancelledError);
  socketClient.beginAuthenticatedSession();
  await connect();
  await socketClient.emitWithAck('note', 'last', AN_HOUR);
  expect(received).toEqual(['kept', 'last']);
});

test('a token near its expiry is renewed before connecting', async () => {
  useAuthStore.setState({ tokenExpiresAt: Date.now() + 200_000 });
  await connect();
  expect(refreshes).toBe(1);

  socketClient.disconnect();
  // Set again because the renewal above moved the expiry an hour ahead. This time the refresher
  // has no token to offer, so the attempt ends before a transport is tried.
  useAuthStore.setState({ tokenExpiresAt: Date.now() + 200_000 });
  installTokenRefresher(async () => ({
    status: 'stale-fallback',
    token: null,
    tokenExpiresAt: null,
  }));
  await expect(connect()).rejects.toThrow('Token refresh returned an expired or missing fallback');
  expect(results().at(-1)).toMatchObject({
    result: 'error',
    error_category: 'authentication',
    attempted_transports: 'none',
  });
});

test('a server that does not answer costs ten seconds', async () => {
  const callers: Socket[] = [];
  // Accepts connections but sends nothing. The sockets are kept because `close` waits until the
  // open ones have ended, so they are destroyed first.
  const silent = createServer((caller) => callers.push(caller)).listen(0);
  mockSocketUrl = `http://localhost:${(silent.address() as AddressInfo).port}`;
  stopClock();
  void connect();
  await jest.advanceTimersByTimeAsync(5000);
  // Gives up an attempt halfway through its ten seconds. If its timer lived on, it would cut the
  // next attempt short after 5000 ms instead of 10,000.
  socketClient.disconnect();
  jest.mocked(trackEvent).mockClear();
  const attempt = connect();
  const outcome = expect(attempt).rejects.toThrow('Socket connection timed out');
  await jest.advanceTimersByTimeAsync(9_999);
  expect(results()).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  await outcome;
  jest.useRealTimers();
  expect(results()).toEqual([expect.objectContaining({ result: 'timeout', duration_ms: 10_000 })]);
  socketClient.disconnect();
  for (const caller of callers) caller.destroy();
  silent.close();
});
