/*
 * Checks how long the hook holds the room once a regeneration is over, with fake timers and the
 * real suggestions store. The store is emptied after each test, since the hook looks at it when
 * holding begins.
 */
import { act, renderHook } from '@testing-library/react';
import { useStorySuggestionsStore } from '@/screens/chat/replies/storySuggestionsStore';
import { useHeldRoom } from './useHeldRoom';

const { setSuggestions, clear, reset } = useStorySuggestionsStore.getState();
const offer = () =>
  act(() => setSuggestions('1', [{ id: 'a', label: 'A', title: '', body: 'Go' }]));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  act(reset);
  jest.useRealTimers();
});

function regenerate() {
  const { result, rerender } = renderHook(
    (isRegenerating: boolean) => useHeldRoom(isRegenerating),
    { initialProps: true },
  );
  return { isHeld: () => result.current, end: () => rerender(false) };
}

// Clearing the old suggestions does not undo that there were some, so the wait is 2000 ms and 1000
// are not enough. The new ones restart it with 300 ms, which 500 exceed.
test('the room is held until the new answer has its own suggestions', () => {
  offer();
  const { isHeld, end } = regenerate();
  act(clear);
  end();
  pass(1000);
  expect(isHeld()).toBe(true);
  offer();
  pass(500);
  expect(isHeld()).toBe(false);
});

// With no suggestions at the start the wait is 300 ms; with some that never return it is 2000 ms.
test('it goes without them, where none were or none come', () => {
  const bare = regenerate();
  bare.end();
  pass(500);
  expect(bare.isHeld()).toBe(false);

  offer();
  const left = regenerate();
  act(clear);
  left.end();
  pass(2500);
  expect(left.isHeld()).toBe(false);
});
