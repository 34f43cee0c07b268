/*
 * Drives the dialog through the real auth store: each test puts an error there and reads which
 * buttons appear. Signing out is mocked, while the token refresh runs through a refresher that the
 * test installs. The store outlives a single test, so its error is cleared before each render.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { pressBack } from '@/platform/input/backPress.web';
import { AUTH_ERROR_CODES, authError, useAuthStore } from '@/services/session/authStore';
import { installTokenRefresher } from '@/services/session/tokens';
import { signOut } from '@/session/signOut';
import { AuthErrorHandler } from './AuthErrorHandler';

jest.mock('@/session/signOut', () => ({ signOut: jest.fn(async () => {}) }));

/**
 * The act wrapper lets the component render and run its effects before the next line looks at the
 * screen.
 */
const fail = (code: string) =>
  act(() => useAuthStore.setState({ error: authError(code, 'kept to ourselves') }));
/**
 * Gives an empty list when no dialog is open, which is how the tests recognise a closed one.
 */
const buttons = () => screen.queryAllByRole('button').map((button) => button.textContent);

beforeEach(() => {
  useAuthStore.setState({ error: null });
  render(<AuthErrorHandler />);
});

// Each row holds a code, its title and the button labels in the order they are drawn.
test.each([
  [AUTH_ERROR_CODES.AUTH_FAILED, 'Authentication Failed', ['Sign Out']],
  [AUTH_ERROR_CODES.REFRESH_CONSECUTIVE_FAILURES, 'Connection Issues', ['Retry', 'Dismiss']],
  [AUTH_ERROR_CODES.UNAUTHORIZED, 'Session Expired', ['Dismiss']],
  [AUTH_ERROR_CODES.REFRESH_FAILED, 'Connection Issue', ['Retry', 'Dismiss']],
])('%s offers its ways on', async (code, title, labels) => {
  fail(code);
  expect(screen.getByText(title)).toBeTruthy();
  expect(buttons()).toEqual(labels);
});

test('an error of another kind shows nothing and makes way for the next', () => {
  fail('auth/invalid-code');
  expect(buttons()).toEqual([]);
  // The component's effect has emptied the store, so a later error starts from null.
  expect(useAuthStore.getState().error).toBeNull();
});

test('a retry that meets the same trouble brings the dialog back', async () => {
  // Stands for a refresh that resolves without a new token and records the trouble again. The
  // dialog must clear the old error before it refreshes, or it would wipe this one.
  installTokenRefresher(async () => {
    useAuthStore.setState({ error: authError(AUTH_ERROR_CODES.REFRESH_FAILED, 'still offline') });
    return { status: 'stale-fallback', token: 'old', tokenExpiresAt: 1 };
  });
  fail(AUTH_ERROR_CODES.REFRESH_FAILED);
  // The asynchronous act waits for the refresh that the click starts.
  await act(async () => fireEvent.click(screen.getByText('Retry')));
  expect(buttons()).toEqual(['Retry', 'Dismiss']);
});

test('going back dismisses the dialog, unless signing out is the only way on', () => {
  fail(AUTH_ERROR_CODES.UNAUTHORIZED);
  act(() => void pressBack());
  expect(buttons()).toEqual([]);
  // The second half of a double press would do nothing.
  const clock = jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
  // False means nobody took the press: the closed dialog no longer listens.
  expect(pressBack()).toBe(false);
  clock.mockRestore();
  fail(AUTH_ERROR_CODES.AUTH_FAILED);
  // The dialog ignores this press, so its single button is still there.
  act(() => void pressBack());
  expect(buttons()).toEqual(['Sign Out']);
});

test('signing out leaves no error behind', async () => {
  fail(AUTH_ERROR_CODES.AUTH_FAILED);
  await act(async () => fireEvent.click(screen.getByText('Sign Out')));
  expect(signOut).toHaveBeenCalled();
  // The mocked signOut touches no store, so the null comes from the component's own clearing.
  expect(useAuthStore.getState().error).toBeNull();
});
