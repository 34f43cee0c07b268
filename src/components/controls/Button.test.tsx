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

test.each([{ disabled: true }, { loading: true }])('%p ignores presses', (props) => {
  const onPress = jest.fn();
  render(<Button title="Go" onPress={onPress} {...props} />);
  tap();
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.queryByText('Go') === null).toBe('loading' in props);
});
