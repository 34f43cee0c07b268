/*
 * Plays the toast against the real store with fake timers, so the tests follow its whole life:
 * shown, fading, gone. Time moves and store changes go through act, which lets React finish its
 * effects before the next check.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useChatToastStore } from '../chatToastStore';
import { ChatResponseToast } from './ChatResponseToast';

// The toast is drawn just while its screen has focus, so focus is fixed to true here.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const show = (text: string) => act(() => useChatToastStore.getState().show({ text }));
const shown = () => screen.queryByRole('alert')?.textContent;

// The store outlives a single test, so a toast left by the one before is cleared first.
beforeEach(() => {
  jest.useFakeTimers();
  useChatToastStore.getState().dismiss();
});

test('a toast that replaces another has its own time', () => {
  render(<ChatResponseToast />);
  show('First');
  pass(2000);
  show('Second');
  // The first toast had 500 ms left when it was replaced. At 2500 ms of its own time the second
  // begins to fade but is still in the tree; it goes 180 ms later.
  pass(2499);
  pass(1);
  expect(shown()).toBe('Second');
  pass(180);
  expect(shown()).toBeUndefined();
});

test('a tap sends it away', () => {
  render(<ChatResponseToast />);
  show('Hello');
  fireEvent.click(screen.getByText('Hello'));
  pass(180);
  expect(shown()).toBeUndefined();
});

test('one that was left does not show in the next chat', () => {
  const { unmount } = render(<ChatResponseToast />);
  show('Hello');
  unmount();
  render(<ChatResponseToast />);
  expect(shown()).toBeUndefined();
});
