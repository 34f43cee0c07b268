/*
 * Drives Button with plain clicks on fake timers, which also hold still the clock it reads, so the
 * pauses between taps are exact.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Button } from './Button';

const tap = () => fireEvent.click(screen.getByRole('button'));

beforeEach(() => {
  jest.useFakeTimers();
});

afterEach(() => {
  jest.useRealTimers();
});

test('a burst of taps acts once, until it pauses for long enough', () => {
  const onPress = jest.fn();
  render(<Button title="Go" onPress={onPress} />);
  // Pairs a pause before a tap with the calls expected after it. The taps fall at 0, 100, 200,
  // 450, 700 and 1050 ms; the one at 450 is ignored because only 250 ms have passed since the one
  // before.
  const pausesAndTotals = [
    [0, 1],
    [100, 1],
    [100, 1],
    [250, 1],
    [250, 1],
    [350, 2],
  ] as const;

  for (const [pause, total] of pausesAndTotals) {
    jest.advanceTimersByTime(pause);
    tap();
    expect(onPress).toHaveBeenCalledTimes(total);
  }
});

test('a burst goes on when a press gives the button a new handler', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const { rerender } = render(<Button title="Go" onPress={first} />);
  tap();
  rerender(<Button title="Go" onPress={second} />);
  tap();
  expect(second).not.toHaveBeenCalled();

  // Exactly the default pause is already enough, since the comparison includes equality.
  jest.advanceTimersByTime(300);
  tap();
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 1]);
});

test.each([{ disabled: true }, { loading: true }])('%p ignores presses', (props) => {
  const onPress = jest.fn();
  render(<Button title="Go" onPress={onPress} {...props} />);
  tap();
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.queryByText('Go') === null).toBe('loading' in props);
});
