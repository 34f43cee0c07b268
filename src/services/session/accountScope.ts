import { getAuthSessionEpoch, subscribeAuthSessionEpoch } from './authEpoch';
import { useAuthStore } from './authStore';

/** The account that a piece of work belongs to. Its members can be passed on by themselves. */
export interface AccountScope {
  /** False for good once a sign-out has begun, even if the same person signs in again. */
  isCurrent(): boolean;
  /** Throws an `AccountLeftError` once the account has left: for work that owes a result. */
  assertCurrent(): void;
  /** The callback, doing nothing once the account has left: for timers and listeners. */
  guard<Args extends unknown[]>(callback: (...args: Args) => void): (...args: Args) => void;
  /** Calls back when the account leaves, at once if it has. Returns the function that ends it. */
  onLeave(callback: () => void): () => void;
}

export class AccountLeftError extends Error {
  override readonly name = 'AccountLeftError';

  constructor() {
    super('The account was signed out');
  }
}

/**
 * Ties work to whoever is signed in now, or to the sign-in that comes next. Take it before the first
 * wait and ask it after each, so that nothing is sent, stored or shown after a sign-out.
 */
export function accountScope(): AccountScope {
  const epoch = getAuthSessionEpoch();
  // The epoch grows as a sign-out begins; work that begins during it is not the next account's.
  const beganTooLate = useAuthStore.getState().isSigningOut;
  const isCurrent = () => !beganTooLate && getAuthSessionEpoch() === epoch;

  return {
    isCurrent,
    assertCurrent() {
      if (!isCurrent()) throw new AccountLeftError();
    },
    guard:
      (callback) =>
      (...args) => {
        if (isCurrent()) callback(...args);
      },
    onLeave(callback) {
      if (!isCurrent()) {
        callback();
        return () => {};
      }
      const unsubscribe = subscribeAuthSessionEpoch(() => {
        unsubscribe();
        callback();
      });
      return unsubscribe;
    },
  };
}
