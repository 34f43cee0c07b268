/*
 * Runs NameStep with fake timers under a small parent that holds the name, and checks when the
 * length error comes and goes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { NameStep } from './NameStep';

function Step() {
  const [name, setName] = useState('');
  return <NameStep name={name} message="Hi {{username}}!" onChange={setName} onEnter={jest.fn()} />;
}

const ERROR = 'Name should have 3-10 letters';
const type = (value: string) =>
  fireEvent.change(screen.getByLabelText('Name'), { target: { value } });
const pause = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const hasError = () => screen.queryByText(ERROR) !== null;

test('the length is checked once typing pauses, and an emptied field at once', () => {
  jest.useFakeTimers();
  render(<Step />);

  // The counter takes all four characters, yet the error follows, because outer spaces do not
  // count towards the minimum of 3. The inner space of 'a b' does.
  type(' ab ');
  expect(screen.getByText('4/10')).toBeTruthy();
  expect(screen.getByText('ab')).toBeTruthy();
  pause(499);
  expect(hasError()).toBe(false);
  pause(1);
  expect(hasError()).toBe(true);

  type('a b');
  pause(499);
  expect(hasError()).toBe(true);
  pause(1);
  expect(hasError()).toBe(false);

  type('a');
  pause(500);
  fireEvent.click(screen.getByLabelText('Clear name'));
  expect(hasError()).toBe(false);
  // A new start after clearing must not inherit the error of the earlier 'a'.
  type('b');
  expect(hasError()).toBe(false);
  jest.useRealTimers();
});
