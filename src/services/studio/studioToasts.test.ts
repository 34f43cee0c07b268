/*
 * Checks with a mocked clock and event emitter when a repeated eject toast is held back.
 */
import { emitToastEvent } from '@/services/appEvents';
import { showStudioEjectToastMessage } from './studioToasts';

jest.mock('@/services/appEvents');

test('the same reason to leave is not told again while its toast shows', () => {
  const clock = jest.spyOn(Date, 'now');
  const isShownAt = (time: number, message: string) => {
    // Earlier calls are dropped so that only this one counts.
    jest.mocked(emitToastEvent).mockClear();
    clock.mockReturnValue(time);
    showStudioEjectToastMessage(message);
    return jest.mocked(emitToastEvent).mock.calls.length > 0;
  };
  expect(isShownAt(0, 'Gone')).toBe(true);
  expect(isShownAt(2999, 'Gone')).toBe(false);
  // 3000 - 0 is no longer below the duration, so the toast returns.
  expect(isShownAt(3000, 'Gone')).toBe(true);
  expect(isShownAt(3001, 'Offline')).toBe(true);
  clock.mockRestore();
});
