/*
 * Drives the real handler with simulated presses and a fake clock; only the exit itself is mocked.
 */
import { pressBack } from '@/platform/input/backPress.web';
import { exitApp } from '@/platform/lifecycle/exitApp';
import { AppEvents, appEventEmitter } from '@/services/appEvents';
import { takeHomeBackPresses } from './homeBack';

jest.mock('@/platform/lifecycle/exitApp', () => ({ exitApp: jest.fn() }));

test('on a phone, back leads to the first tab, and two presses in a row there end the app', () => {
  jest.useFakeTimers();
  const toast = jest.fn();
  appEventEmitter.addListener(AppEvents.ToastShow, toast);
  // Only the first press finds another tab to leave.
  const stop = takeHomeBackPresses(jest.fn(() => false).mockReturnValueOnce(true));

  pressBack();
  expect(toast).not.toHaveBeenCalled();
  pressBack();
  // Uses up the whole waiting time, so the next press counts as a first one and shows the hint
  // again.
  jest.advanceTimersByTime(2000);
  pressBack();
  expect(toast).toHaveBeenCalledTimes(2);
  expect(exitApp).not.toHaveBeenCalled();
  pressBack();
  expect(exitApp).toHaveBeenCalledTimes(1);

  stop();
  expect(pressBack()).toBe(false);
});
