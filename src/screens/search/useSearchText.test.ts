/*
 * Checks the delay between typing and searching with fake timers, so that the 400 ms pause can be
 * hit to the millisecond.
 */
import { act, renderHook } from '@testing-library/react';
import { useSearchText } from './useSearchText';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function mount() {
  const { result } = renderHook(useSearchText);
  const type = (text: string, thenWaitMs: number) => {
    act(() => result.current.type(text));
    act(() => jest.advanceTimersByTime(thenWaitMs));
  };
  return { result, type };
}

test('a text is searched after a pause, and so is a box that was emptied by hand', () => {
  const { result, type } = mount();
  type('a', 399);
  // The second text restarts the pause: 798 ms after the first one nothing is searched yet, as
  // each wait is one short.
  type('ab ', 399);
  expect(result.current).toMatchObject({ typedText: 'ab ', searchText: '' });
  act(() => jest.advanceTimersByTime(1));
  expect(result.current.searchText).toBe('ab ');
  type('', 399);
  expect(result.current.searchText).toBe('ab ');
  act(() => jest.advanceTimersByTime(1));
  expect(result.current.searchText).toBe('');
});

test('a text that is deleted or cleared within the pause is never searched', () => {
  const { result, type } = mount();
  type('a', 100);
  // Without a restart 'a' would be searched here, at 100 + 300 ms.
  type('', 300);
  expect(result.current.searchText).toBe('');

  type('b', 400);
  type('bc', 100);
  act(() => result.current.clear());
  expect(result.current).toMatchObject({ typedText: '', searchText: '' });
  // Long past the pause of 'bc', which shows that clearing stopped its timer.
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current.searchText).toBe('');
});
