/*
 * Checks the developers' log of socket events: its limit, what of it is stored on the device, and
 * how payloads become text.
 */
import { storage } from '@/platform/storage/storage';
import {
  captureSocketEvent,
  MAX_SOCKET_EVENTS,
  safeStringifyPayload,
  useSocketLoggerStore,
} from './eventLog';

test('the log keeps the newest events, and only its visibility on the device', () => {
  // Runs 501 times, one more than fits, so "secret 0" drops out.
  for (let index = 0; index <= MAX_SOCKET_EVENTS; index += 1) {
    captureSocketEvent('out', 'note', `secret ${index}`);
  }
  const { events, toggle } = useSocketLoggerStore.getState();
  expect(events).toHaveLength(MAX_SOCKET_EVENTS);
  expect(events[0]).toMatchObject({ payload: 'secret 500', id: '501' });
  expect(events.at(-1)).toMatchObject({ payload: 'secret 1' });

  toggle();
  const stored = storage.getString('socket-logger-storage') ?? '';
  // Parsed twice because the stored text is a JSON string that itself holds JSON.
  expect(JSON.parse(JSON.parse(stored))).toEqual({ state: { visible: false }, version: 0 });
});

test('every payload has a text', () => {
  const cycle: Record<string, unknown> = {};
  cycle.self = cycle;
  expect(safeStringifyPayload({ a: 1 })).toBe('{\n  "a": 1\n}');
  expect(safeStringifyPayload(undefined)).toBe('undefined');
  // JSON.stringify throws on a cycle, which leads to the plain String form.
  expect(safeStringifyPayload(cycle)).toBe('[object Object]');
});
