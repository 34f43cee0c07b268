/*
 * Checks when the reader positions a long opening, when it reveals the list, and how long it keeps
 * the top in place. The shared opener renders the hook over a fake list 600 high and reports a
 * content height. Fake timers then step through the waits, and the recorded jumps show which
 * scrolls were asked for.
 */
import { act, renderHook } from '@testing-library/react';
import { fakeFollowedList } from '@/testing/followedList';
import { useIntroReaderAnchor } from './useIntroReaderAnchor';

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

function open(contentHeight: number) {
  const fake = fakeFollowedList();
  // Anchoring marks the tracker as scrolled away, which is why the first test finds it no longer
  // near the bottom.
  const onAnchored = fake.list.tracker.markScrolledAway;
  const hook = renderHook(
    ({ enabled, seed }) => useIntroReaderAnchor(fake.list, { enabled, armToken: seed, onAnchored }),
    {
      initialProps: { enabled: true, seed: 1 },
    },
  );
  const anchor = () => hook.result.current;
  anchor().reportListHeight(600);
  anchor().reportContentHeight(contentHeight);
  return { ...fake, anchor, rerender: hook.rerender };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a long opening is scrolled to its top before it shows', () => {
  const { anchor, takeScrolls, list } = open(1000);
  pass(160);
  // The jump goes to content minus list height: 1000 - 600 = 400. The list stays hidden for
  // another 16 ms afterwards.
  expect(takeScrolls()).toEqual(['jump to 400']);
  expect([anchor().isRevealed, anchor().isPositioning()]).toEqual([false, true]);
  pass(16);
  expect(anchor()).toMatchObject({ isRevealed: true, isChipArmed: true });
  expect([anchor().isPositioning(), list.tracker.isNearBottom()]).toEqual([false, false]);
});

test('one that keeps growing is anchored after 480 ms', () => {
  const { anchor, takeScrolls } = open(1000);
  // Growth every 80 ms never leaves the 160 ms of quiet, so the 480 ms cap ends the wait: 6 × 80 =
  // 480, and 1060 - 600 = 460.
  for (let step = 1; step <= 6; step++) {
    expect(takeScrolls()).toEqual([]);
    anchor().reportContentHeight(1000 + step * 10);
    pass(80);
  }
  expect(takeScrolls()).toEqual(['jump to 460']);
});

test.each([
  ['hardly overflows', 624, 160],
  ['never tells its height', 0, 480],
])('one that %s shows in place', (_name, height, ms) => {
  const { anchor, takeScrolls } = open(height);
  pass(ms - 1);
  expect(anchor().isRevealed).toBe(false);
  pass(1);
  expect(anchor()).toMatchObject({ isRevealed: true, isChipArmed: false });
  expect(takeScrolls()).toEqual([]);
});

test('a list that refuses the scroll shows in place', () => {
  const { anchor, list } = open(1000);
  list.flatListRef.current.scrollToOffset = () => {
    throw new Error('Not laid out');
  };
  pass(160);
  expect(anchor()).toMatchObject({ isRevealed: true, isChipArmed: false });
});

test.each(['a drag', 'the chip’s end'])('the top is kept through growth until %s', (end) => {
  const { anchor, takeScrolls, dragTo } = open(1000);
  pass(200);
  // One unit of growth, 1000 to 1001, causes no jump; 1200 does, to 1200 - 600 = 600.
  for (const height of [1001, 1200]) anchor().reportContentHeight(height);
  if (end === 'a drag') dragTo(300);
  else act(() => anchor().disarmChip());
  anchor().reportContentHeight(1500);
  expect(takeScrolls()).toEqual(['jump to 400', 'jump to 600']);
});

test('a new seed hides the list again, and disabling shows it at once', () => {
  const { anchor, takeScrolls, rerender } = open(1000);
  pass(200);
  rerender({ enabled: true, seed: 2 });
  expect(anchor()).toMatchObject({ isRevealed: false, isChipArmed: false });
  rerender({ enabled: false, seed: 2 });
  // Long enough for both waits to run out, so a start that was not stopped would show up as a
  // second jump.
  pass(1000);
  expect(anchor().isRevealed).toBe(true);
  expect(takeScrolls()).toEqual(['jump to 400']);
});
