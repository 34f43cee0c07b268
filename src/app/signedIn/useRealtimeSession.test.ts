/*
 * Checks when the session opens its socket and when it tries to recover one. The connection
 * functions are mocked, so only the timing and the conditions of the hook are tested, under fake
 * timers.
 */
import { renderHook } from '@testing-library/react';
import { beginInteraction } from '@/platform/lifecycle/afterInteractions';
import { useAuthStore } from '@/services/session/authStore';
import {
  initializeSocketConnection,
  recoverSocketConnectionIfNeeded,
} from '@/services/socket/connection';
import { socketClient } from '@/services/socket/socketClient';
import { useRealtimeSession } from './useRealtimeSession';

jest.mock('@/services/socket/connection', () => ({
  initializeSocketConnection: jest.fn(),
  recoverSocketConnectionIfNeeded: jest.fn(),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('who signs out before the first screen has settled is never connected', () => {
  const disconnect = jest.spyOn(socketClient, 'disconnect').mockImplementation();
  // The open interaction holds the start back, so that unmounting meets it still waiting and has
  // to cancel it.
  const endInteraction = beginInteraction();
  const { unmount } = renderHook(useRealtimeSession);
  unmount();
  endInteraction();
  jest.advanceTimersByTime(1000);
  expect(initializeSocketConnection).not.toHaveBeenCalled();
  expect(disconnect).toHaveBeenCalled();
});

test('a connection that was given up is tried again, once the token is valid', () => {
  jest.spyOn(socketClient, 'disconnect').mockImplementation();
  const { unmount } = renderHook(useRealtimeSession);
  // A token that expires right now is due for renewal, so the check after 60 seconds passes
  // without a recovery.
  useAuthStore.setState({ tokenExpiresAt: Date.now() });
  jest.advanceTimersByTime(60_000);
  expect(recoverSocketConnectionIfNeeded).not.toHaveBeenCalled();
  // With an hour left on the token, the second check, at 120 seconds, goes through.
  useAuthStore.setState({ tokenExpiresAt: Date.now() + 3_600_000 });
  jest.advanceTimersByTime(60_000);
  expect(recoverSocketConnectionIfNeeded).toHaveBeenCalledTimes(1);
  unmount();
});
