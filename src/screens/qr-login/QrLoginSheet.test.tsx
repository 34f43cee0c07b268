/*
 * Renders the sheet against the real stores and reads the result by role and text, as a user would
 * meet it. Each case puts the stores into a state first, then renders, then looks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useAuthStore } from '@/services/session/authStore';
import { type QrLoginState, useQrLoginStore } from '@/session/qrLogin/qrLoginStore';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { QrLoginSheet } from './QrLoginSheet';

// The player wants a canvas.
jest.mock('@/components/lottie/Animation', () => ({ Animation: () => null }));

/**
 * This agent also names Chrome and Safari, so reading it as Edge rests on the order in which
 * browsers are tried.
 */
const EDGE =
  'Mozilla/5.0 (Windows NT 10.0) AppleWebKit/537.36 Chrome/126.0 Safari/537.36 Edg/126.0';
const approve = jest.fn();
const deny = jest.fn();

/**
 * The given state is spread last, so a case can override any default.
 */
function showSheet(state: Partial<QrLoginState>): void {
  useQrLoginStore.setState({
    visible: true,
    requestedFrom: {
      ip: null,
      user_agent: EDGE,
      location: null,
      requested_at: new Date().toISOString(),
    },
    approve,
    deny,
    ...state,
  });
  render(
    <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <QrLoginSheet />
    </SafeAreaInsetsContext.Provider>,
    { wrapper: ThemeProvider },
  );
}

const button = (name: string) => screen.getByRole('button', { name });

test('while the browser is let in, no button acts', () => {
  showSheet({ status: 'verifying' });
  fireEvent.click(button('Approve'));
  fireEvent.click(button('Deny'));
  expect(approve).not.toHaveBeenCalled();
  expect(deny).not.toHaveBeenCalled();
});

// The user's defaults hold an empty email and no phone number, so the third row falls through to
// the general wording.
test.each([
  [{ phoneNumber: '+919000000017', email: 'a@example.com' }, '+919000000017'],
  [{ email: 'a@example.com' }, 'a@example.com'],
  [{}, 'your Mirelo account'],
])('%p is told which account the browser is in', (user, account) => {
  useAuthStore.setState({
    user: { uid: 'u', name: '', email: '', createdAt: 0, lastActiveAt: 0, ...user },
  });
  showSheet({ status: 'success' });
  // The device and the account sit in nested texts; textContent joins them into the whole
  // sentence.
  const text = screen.getByText(/is now signed in to/).textContent;
  expect(text).toBe(`Edge on Windows is now signed in to ${account}.`);
});

// The question's heading is aria-hidden by now, so the role query finds just one.
test('the outcome stays while the sheet slides out', () => {
  showSheet({ status: 'success' });
  act(() => useQrLoginStore.getState().reset());
  expect(screen.getByRole('heading').textContent).toBe("You're signed in");
});
