/*
 * Checks that sign-out cleanups are isolated from each other and can be ended, with one that
 * throws registered ahead of a counted one.
 */
import {
  getAuthSessionEpoch,
  invalidateAuthSessionEpoch,
  subscribeAuthSessionEpoch,
} from './authEpoch';

test('every cleanup runs at every sign-out, whatever another one does', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const failure = new Error('broken');
  const cleanup = jest.fn();
  subscribeAuthSessionEpoch(() => {
    throw failure;
  });
  subscribeAuthSessionEpoch(cleanup);
  // The set holds the same function once, so two sign-outs give two calls, and one unsubscribe
  // ends them.
  const unsubscribe = subscribeAuthSessionEpoch(cleanup);
  const epoch = getAuthSessionEpoch();

  invalidateAuthSessionEpoch();
  invalidateAuthSessionEpoch();
  unsubscribe();
  invalidateAuthSessionEpoch();

  expect(getAuthSessionEpoch()).toBe(epoch + 3);
  expect(cleanup).toHaveBeenCalledTimes(2);
  expect(warn).toHaveBeenCalledWith('[AuthSession] Cleanup failed:', failure);
});
