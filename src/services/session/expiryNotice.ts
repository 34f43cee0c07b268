import { type AccountScope, accountScope } from './accountScope';
import { AUTH_ERROR_CODES, authError, useAuthStore } from './authStore';

interface Complaints {
  account: AccountScope;
  /** The calls whose last answer refused the session. */
  refused: Set<string>;
  /** Said, and no call has been accepted since. */
  isSaid: boolean;
}

let complaints: Complaints | undefined;

function current(): Complaints {
  if (!complaints?.account.isCurrent()) {
    complaints = { account: accountScope(), refused: new Set(), isSaid: false };
  }
  return complaints;
}

/**
 * Tells the user that the server no longer accepts the session: once, until it accepts a call again,
 * and once for a call that it goes on refusing beside others.
 */
export function reportRefusedSession(call: string): void {
  const now = current();
  const isNews = !now.isSaid && !now.refused.has(call);
  now.refused.add(call);
  now.isSaid = true;
  if (!isNews) return;
  useAuthStore.setState({
    error: authError(AUTH_ERROR_CODES.UNAUTHORIZED, 'Authentication required'),
  });
}

export function noteAcceptedSession(call: string): void {
  const now = current();
  now.refused.delete(call);
  now.isSaid = false;
}
