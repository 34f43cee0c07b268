/** @jest-environment node */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { appState } from '@/platform/appState';
import { trackEvent } from '@/services/analytics/analytics';
import { AUTH_ERROR_CODES, useAuthStore } from '@/services/session/authStore';
import { installTokenRefresher, type RefreshResult } from '@/services/session/tokens';
import { type Backend, createBackend } from '../../../backend/createBackend';
import { recoverSocketConnectionIfNeeded, refreshSocketConnection } from './connection';
import { SocketConnectionCancelledError, socketClient } from './socketClient';

let mockSocketUrl = '';
jest.mock('@/config/buildConfig', () => ({
  ...jest.requireActual('@/config/buildConfig'),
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
  jest.spyOn(console, 'info').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(trackEvent).mockClear();

  backend = await createBackend();
  mockSocketUrl = backend.url;
  received = [];
  backend.deps.realtime.onClientEvent('note', (payload) => {
    received.push(payload);
    return { got: payload };
  });

  refreshes = 0;
  signIn();
  installTokenRefresher(async () => {
    refreshes += 1;
    return signIn();
  });
  socketClient.beginAuthenticatedSession();
});

afterEach(async () => {
  socketClient.handleLogout();
  jest.restoreAllMocks();
  await backend.close();
});

function signIn(lifetimeSeconds?: number): RefreshResult {
  const token = backend.deps.tokens.issueIdToken(UID, { lifetimeSeconds });
  const tokenExpiresAt = Date.now() + AN_HOUR;
  useAuthStore.setState({ isAuthenticated: true, token, tokenExpiresAt, error: null });
  return { status: 'refreshed', token, tokenExpiresAt };
}

const connect = () => socketClient.connect(useAuthStore.getState().token ?? '', '33', 'com.app');

const connected = () =>
  new Promise<void>((resolve) => {
    const unsubscribe = socketClient.onConnected(() => {
      unsubscribe();
      resolve();
    });
  });

async function until(condition: () => boolean): Promise<void> {
  while (!condition()) await new Promise((resolve) => setTimeout(resolve, 5));
}

const results = () =>
  jest
    .mocked(trackEvent)
    .mock.calls.filter(([name]) => name === 'socket_connection_result')
    .map(([, params]) => params);

test('everyone who asks shares one connection, and listeners outlive it', async () => {
  const events: unknown[] = [];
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
  await reconnected;
  backend.deps.realtime.emitToUser(UID, 'greeting', 'hello');
  await until(() => events.length > 0);
  expect(events).toEqual(['hello']);
  expect(results()[1]).toMatchObject({ result: 'success', source: 'reconnect' });
});

test('what waits for the connection leaves once: resends first, each in its order', async () => {
  const told: unknown[] = [];
  socketClient.emitWhenConnected('note', 1, () => told.push(received.length));
  socketClient.emitWhenConnected('note', 2);
  socketClient.emitAuthRetryWhenConnected('note', 'again');
  socketClient.emit('note', 'lost');
  await expect(socketClient.emitWithAck('note', 'ack', 100)).rejects.toThrow(
    'Socket ack emission rejected: not_connected',
  );

  await connect();
  expect(told).toHaveLength(1);
  await expect(socketClient.emitWithAck('note', 'ack', 1000)).resolves.toEqual({ got: 'ack' });
  expect(received).toEqual(['again', 1, 2, 'ack']);
});

test('the queue has room for 49 emissions and one resend more', () => {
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
    socketClient.emitWhenConnected('chat:message', { slug, user_messages: ['Hi'] }, (id) =>
      socketClient.claimResponseAdmission(id ?? 0, slug),
    );
  }
  await connect();
  await until(() => answers.length === 2);
  expect(answers).toEqual(['ann', 'bob']);
});

test('an emission after a sleep waits for the reconnection instead of getting lost', async () => {
  await connect();
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + AN_HOUR / 2);
  const emitted = jest.fn();
  expect(socketClient.emitWhenConnected('note', 'after the sleep', emitted)).toBe(true);
  expect(emitted).not.toHaveBeenCalled();
  jest.mocked(Date.now).mockRestore();

  await refreshSocketConnection();
  await until(() => received.length > 0);
  expect(received).toEqual(['after the sleep']);
  expect(emitted).toHaveBeenCalledTimes(1);
});

test('a token that expires on the open connection is renewed behind the scenes', async () => {
  signIn(1);
  await connect();
  const reconnected = connected();
  await until(() => refreshes === 1);
  expect(socketClient.emitWhenConnected('note', 'during the repair')).toBe(true);
  await expect(socketClient.emitWithAck('note', 'ack', 100)).rejects.toThrow('auth_not_ready');

  await reconnected;
  await until(() => received.length > 0);
  expect(received).toEqual(['during the repair']);
  expect(refreshes).toBe(1);
});

test('a session that the server keeps refusing ends, and every sender is told', async () => {
  await connect();
  backend.deps.realtime.setFaults({ rejectTokens: true });
  await until(() => refreshes === 1);
  const rejected: string[] = [];
  socketClient.emitWhenConnected('note', 1, undefined, ({ message }) => {
    rejected.push(message);
    expect(socketClient.emitWhenConnected('note', 2)).toBe(false);
  });

  await expect(socketClient.refreshConnection('auth_rejection')).rejects.toThrow(
    'Socket authentication recovery exhausted',
  );
  expect(refreshes).toBe(3);
  expect(rejected).toEqual(['Socket authentication recovery exhausted']);
  expect(useAuthStore.getState().error?.code).toBe(AUTH_ERROR_CODES.AUTH_FAILED);
  await recoverSocketConnectionIfNeeded();
  expect(socketClient.isConnected()).toBe(false);
}, 20_000);

test('a repair without a new token gives up what waits and leaves the next start free', async () => {
  await connect();
  const { token, tokenExpiresAt } = useAuthStore.getState();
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
  expect(refreshes).toBe(0);

  state.mockReturnValue('active');
  await recoverSocketConnectionIfNeeded();
  expect(refreshes).toBe(1);
  expect(socketClient.isConnected()).toBe(true);
});

test('a disconnect cancels the attempt and keeps what waits; a sign-out forgets it', async () => {
  socketClient.emitWhenConnected('note', 'kept');
  const attempt = connect();
  socketClient.disconnect();
  await expect(attempt).rejects.toThrow(SocketConnectionCancelledError);
  await connect();
  await until(() => received.length > 0);
  expect(received).toEqual(['kept']);

  socketClient.disconnect();
  const rejected = jest.fn();
  socketClient.emitWhenConnected('note', 'forgotten', undefined, rejected);
  socketClient.handleLogout();
  expect(rejected).not.toHaveBeenCalled();
  await expect(connect()).rejects.toThrow(SocketConnectionCancelledError);
  socketClient.beginAuthenticatedSession();
  await connect();
  await socketClient.emitWithAck('note', 'last', 1000);
  expect(received).toEqual(['kept', 'last']);
});

test('a token near its expiry is renewed before connecting', async () => {
  useAuthStore.setState({ tokenExpiresAt: Date.now() + 200_000 });
  await connect();
  expect(refreshes).toBe(1);

  socketClient.disconnect();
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
  const silent = createServer(() => {}).listen(0);
  silent.on('upgrade', () => {});
  mockSocketUrl = `http://localhost:${(silent.address() as AddressInfo).port}`;
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const attempt = connect();
  const outcome = expect(attempt).rejects.toThrow('Socket connection timed out');
  await jest.advanceTimersByTimeAsync(9_999);
  expect(results()).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  await outcome;
  jest.useRealTimers();
  expect(results()).toEqual([expect.objectContaining({ result: 'timeout', duration_ms: 10_000 })]);
  socketClient.disconnect();
  silent.closeAllConnections();
  silent.close();
});
