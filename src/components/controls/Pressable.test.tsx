/*
 * Checks Pressable as a browser runs it: dimming, long presses, keys by role, and presses that
 * bubble up from a text field. Mouse and key events are fired by hand, and fake timers decide how
 * long a press lasts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Pressable } from './Pressable';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const button = () => screen.getByRole('button');

/**
 * Leaves the mouse button down, so that a test can look at the pressed state before it calls
 * release. The timers run inside act because they change that state.
 */
function hold(ms: number) {
  fireEvent.mouseDown(button());
  act(() => jest.advanceTimersByTime(ms));
}

/**
 * A browser sends a click after the mouse button comes up, and the press handler depends on that
 * click.
 */
function release() {
  fireEvent.mouseUp(button());
  fireEvent.click(button());
}

// Without activeOpacity the default of 1 means no dimming, so the caller's 0.9 stays; with 0.5 the
// pressed style comes last and wins.
test.each([
  [undefined, '0.9'],
  [0.5, '0.5'],
])('with activeOpacity %p it is drawn at %s while pressed', (activeOpacity, opacity) => {
  render(<Pressable activeOpacity={activeOpacity} style={{ opacity: 0.9 }} onPress={jest.fn()} />);
  hold(100);
  expect(button().style.opacity).toBe(opacity);
  release();
  expect(button().style.opacity).toBe('0.9');
});

test('a long press is no press', () => {
  const [onPress, onLongPress] = [jest.fn(), jest.fn()];
  render(<Pressable onPress={onPress} onLongPress={onLongPress} delayLongPress={300} />);
  // 400 ms outlasts the delay of 300, so the click in release must be swallowed.
  hold(400);
  release();
  expect(onLongPress).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();
});

test.each([
  ['link', 'onPress'],
  ['article', 'onLongPress'],
] as const)('the return key opens a %s by its %s', (role, name) => {
  const open = jest.fn();
  render(<Pressable role={role} {...{ [name]: open }} />);
  fireEvent.keyDown(screen.getByRole(role), { key: 'Enter' });
  fireEvent.keyUp(screen.getByRole(role), { key: 'Enter' });
  expect(open).toHaveBeenCalledTimes(1);
});

test('a press on a text field inside is none on what is around it', () => {
  const onPress = jest.fn();
  render(
    <Pressable role="none" testID="around" onPress={onPress}>
      <input />
    </Pressable>,
  );
  // This click bubbles up to the surrounding pressable. The later click on that pressable itself
  // shows that its handler does work.
  fireEvent.click(screen.getByRole('textbox'));
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.click(screen.getByTestId('around'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  ['tab', 1],
  ['menuitem', 1],
  ['checkbox', 1],
  ['link', 0],
] as const)('the space bar presses a %s %d times, however long it is held', (role, times) => {
  const onPress = jest.fn();
  render(<Pressable role={role} onPress={onPress} />);
  fireEvent.keyDown(screen.getByRole(role), { key: ' ' });
  fireEvent.keyDown(screen.getByRole(role), { key: ' ', repeat: true });
  fireEvent.keyUp(screen.getByRole(role), { key: ' ' });
  expect(onPress).toHaveBeenCalledTimes(times);
});
