import { renderHook } from '@testing-library/react';
import { beginInteraction } from '@/platform/afterInteractions';
import { initializeSocketConnection } from '@/services/socket/connection';
import { socketClient } from '@/services/socket/socketClient';
import { useRealtimeSession } from './useRealtimeSession';

jest.mock('@/services/socket/connection', () => ({
  initializeSocketConnection: jest.fn(),
  recoverSocketConnectionIfNeeded: jest.fn(),
}));

test('who signs out before the first screen has settled is never connected', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const disconnect = jest.spyOn(socketClient, 'disconnect').mockImplementation();
  const endInteraction = beginInteraction();
  const { unmount } = renderHook(useRealtimeSession);
  unmount();
  endInteraction();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(initializeSocketConnection).not.toHaveBeenCalled();
  expect(disconnect).toHaveBeenCalled();
});
