/*
 * Drives the three entry points of the connection module on the real socket client, with
 * ensureConnected and isConnected replaced so that no connection is opened. Each test starts from
 * a signed-in user and a closed socket, then counts the calls of ensureConnected or looks at what
 * reached crash reporting.
 */
import { logError } from '@/services/crashReporting';
import { AUTH_ERROR_CODES, authError, useAuthStore } from '@/services/session/authStore';
import type { SocketConnectionResult } from './attemptDiagnostics';
import {
  initializeSocketConnection,
  recoverSocketConnectionIfNeeded,
  refreshSocketConnection,
} from './connection';
import { socketClient } from './socketClient';
import { SocketConnectionCancelledError } from './socketErrors';

jest.mock('@/services/analytics/analytics', () => ({ trackEvent: jest.fn() }));
jest.mock('@/services/crashReporting', () => ({ logError: jest.fn() }));

const ensureConnected = jest.spyOn(socketClient, 'ensureConnected');
const isConnected = jest.spyOn(socketClient, 'isConnected');

beforeEach(() => {
  jest.mocked(logError).mockClear();
  // The reset also drops a return value or rejection set by the test before, which clearing the
  // calls alone would keep.
  ensureConnected.mockReset().mockResolvedValue();
  isConnected.mockReset().mockReturnValue(false);
  useAuthStore.setState({
    isAuthenticated: true,
    isSigningOut: false,
    token: 'token',
    error: null,
  });
});

test.each([
  ['a signed-out user', { isAuthenticated: false }],
  ['a user who is signing out', { isSigningOut: true }],
  ['a refused session', { error: authError(AUTH_ERROR_CODES.AUTH_FAILED, 'Sign in again') }],
])('%s gets no connection', async (_case, state) => {
  // The store merges this into the signed-in state, so each case has to block the connection by
  // its one field.
  useAuthStore.setState(state);
  await initializeSocketConnection();
  await recoverSocketConnectionIfNeeded();
  await refreshSocketConnection();
  expect(ensureConnected).not.toHaveBeenCalled();
});

test('a recovery is shared until it has ended, and needless on a connected socket', async () => {
  const first = recoverSocketConnectionIfNeeded();
  expect(recoverSocketConnectionIfNeeded()).toBe(first);
  // The shared slot is freed before this await goes on, so the next call starts a second attempt:
  // three calls, two connections.
  await first;
  await recoverSocketConnectionIfNeeded();
  expect(ensureConnected).toHaveBeenCalledTimes(2);

  isConnected.mockReturnValue(true);
  await recoverSocketConnectionIfNeeded();
  await initializeSocketConnection();
  expect(ensureConnected).toHaveBeenCalledTimes(2);
});

test('a failure is reported with what the last attempt went through, a cancellation is not', async () => {
  // Started now with a duration of 0, it ended at this moment and so counts as recent.
  const recent: SocketConnectionResult = {
    attempt_id: 'a',
    source: 'initialization',
    attempted_transports: 'websocket',
    started_at_ms: Date.now(),
    duration_ms: 0,
    result: 'timeout',
    error_category: 'timeout',
  };
  jest.spyOn(socketClient, 'getLastConnectionResult').mockReturnValue(recent);
  ensureConnected.mockRejectedValue(new Error('Socket connection timed out'));
  await initializeSocketConnection();
  expect(logError).toHaveBeenCalledWith(
    new Error('Socket connection timed out (connect_errors=0; category=timeout)'),
    { ...recent, context: 'initializeSocketConnection', socketId: null },
  );

  ensureConnected.mockRejectedValue(new SocketConnectionCancelledError());
  await initializeSocketConnection();
  await refreshSocketConnection();
  // Still the one report of the time-out; neither cancellation added another.
  expect(logError).toHaveBeenCalledTimes(1);
  await expect(recoverSocketConnectionIfNeeded()).rejects.toThrow(SocketConnectionCancelledError);
});
