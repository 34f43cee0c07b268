/*
 * Checks that a scope ends with the sign-out that follows it, by moving the real epoch and the
 * real auth store.
 */
import { AccountLeftError, accountScope } from './accountScope';
import { invalidateAuthSessionEpoch } from './authEpoch';
import { useAuthStore } from './authStore';

test('a sign-out ends the work begun before it, and not the work begun after it', () => {
  const account = accountScope();
  const [show, onLeave, unwanted] = [jest.fn(), jest.fn(), jest.fn()];
  const guarded = account.guard(show);
  account.onLeave(onLeave);
  // Subscribes and ends the subscription at once.
  account.onLeave(unwanted)();
  guarded('before');

  invalidateAuthSessionEpoch();
  // The second sign-out shows that `onLeave` has unsubscribed itself after its first call.
  invalidateAuthSessionEpoch();
  guarded('after');

  expect(show.mock.calls).toEqual([['before']]);
  expect(onLeave).toHaveBeenCalledTimes(1);
  expect(unwanted).not.toHaveBeenCalled();
  expect(account.assertCurrent).toThrow(AccountLeftError);
  expect(accountScope().isCurrent()).toBe(true);
});

test('work begun during a sign-out does not pass to the next account', () => {
  useAuthStore.setState({ isSigningOut: true });
  const account = accountScope();
  // The epoch never moves here; the flag read at creation alone makes the scope stale.
  useAuthStore.setState({ isSigningOut: false });
  const onLeave = jest.fn();
  account.onLeave(onLeave);

  expect(account.isCurrent()).toBe(false);
  expect(onLeave).toHaveBeenCalledTimes(1);
});
