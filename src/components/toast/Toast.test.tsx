/*
 * Raises notices through `emitToastEvent` and moves fake timers to check when `Toast` shows and
 * drops them.
 */
import { act, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { emitToastEvent } from '@/services/appEvents';
import { Toast } from './Toast';

beforeEach(() => {
  jest.useFakeTimers();
  render(<Toast />, {
    wrapper: ({ children }) => (
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        {children}
      </SafeAreaInsetsContext>
    ),
  });
});
afterEach(() => jest.useRealTimers());

const raise = (message: string, durationMs?: number) =>
  act(() => emitToastEvent({ message, durationMs }));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const shown = () => screen.queryByTestId('chat_toast')?.textContent;

it.each([
  [undefined, 1500],
  [3000, 3000],
])('shows a message with a duration of %s for its fades and %d ms', (durationMs, hold) => {
  expect(shown()).toBeUndefined();
  raise('Saved', durationMs);
  // A run is 300 ms in, the hold, and 300 ms out. By default that is 2100 ms: at 2000 the message
  // is still fading, at 2300 it is gone.
  wait(hold + 500);
  expect(shown()).toBe('Saved');
  wait(300);
  expect(shown()).toBeUndefined();
});

it('gives a newer message a full run of its own', () => {
  raise('First');
  wait(500);
  raise('Second');
  expect(shown()).toBe('Second');
  // The first run would have ended 1600 ms after the second message came, so its end must not take
  // that message away.
  wait(2000);
  expect(shown()).toBe('Second');
  wait(300);
  expect(shown()).toBeUndefined();
});
