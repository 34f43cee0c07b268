/*
 * Drives the exits through the callbacks a suggestion group would call and checks what the shared
 * store, the list and the shift are told. Fake timers stand in for real ones, and the layout
 * animation is a stub that never ends by itself, so a test decides when an animation ends, when a
 * layout arrives and how much time passes. The store outlives a test and is therefore reset before
 * each one.
 */
import { LayoutAnimation, type LayoutChangeEvent, Platform } from 'react-native';
import { useStorySuggestionsStore } from '@/screens/chat/replies/storySuggestionsStore';
import { NativeExit } from '../handoff/NativeExit';
import { ExitProgress } from './ExitProgress';
import { PlainExit } from './PlainExit';

const isExiting = () => useStorySuggestionsStore.getState().isExiting;
/**
 * Just the height is filled in, the one part of the event that the plain exit reads.
 */
const layoutOf = (height: number) => ({ nativeEvent: { layout: { height } } }) as LayoutChangeEvent;

beforeEach(() => {
  jest.useFakeTimers();
  useStorySuggestionsStore.getState().reset();
});
// Restoring also puts `Platform.OS` back and drops the recorded animations, so that
// `endAnimation(0)` means the first one of the current test.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

function setUp() {
  const list = {
    scrollToOffset: jest.fn(),
    scrollToIndex: jest.fn(),
    recordInteraction: jest.fn(),
  };
  const isNearBottom = jest.fn(() => true);
  const progress = new ExitProgress({ current: list }, isNearBottom);
  const shiftList = jest.fn();
  const animate = jest.spyOn(LayoutAnimation, 'configureNext').mockImplementation(() => {});
  const plain = new PlainExit(progress, shiftList, 220);
  // The second argument of `configureNext` is the callback for an animation that has ended.
  const endAnimation = (nth: number) => animate.mock.calls[nth]?.[1]?.();
  return { list, isNearBottom, progress, shiftList, plain, endAnimation, ...plain.callbacks };
}

// The second start replaces what the first one waited for. The empty layout counts for the second,
// the cancelled finish leaves a running animation alone, and the end of animation 0 is ignored as
// stale.
test('a plain exit ends when its own animation and the empty layout have both come', () => {
  const { onExitStart, onExitFinish, onLayout, endAnimation } = setUp();
  onLayout(layoutOf(300));
  onExitStart(0, 220);
  onExitStart(0, 220);
  onLayout(layoutOf(0));
  onExitFinish(true);
  endAnimation(0);
  expect(isExiting()).toBe(true);
  endAnimation(1);
  expect(isExiting()).toBe(false);
});

// The start with a duration of 0 waits for nothing, so the empty layout that follows is not
// counted. The next start finds a panel height of 0 and acknowledges the layout itself, which
// leaves the animation alone to wait for.
test('suggestions that have given up their room before they fade away hold up nothing', () => {
  const { onExitStart, onLayout, endAnimation } = setUp();
  onLayout(layoutOf(300));
  onExitStart(300, 0);
  onLayout(layoutOf(0));
  onExitStart(0, 150);
  endAnimation(0);
  expect(isExiting()).toBe(false);
});

test('a fade that is called off ends its exit at once', () => {
  const { onExitStart, onExitFinish, plain } = setUp();
  onExitStart(300, 0);
  expect(isExiting()).toBe(true);
  onExitFinish(true);
  expect([isExiting(), plain.isGeometryActive.getState()]).toEqual([false, false]);
});

// For the plain exit this is the layout duration of 220 given in `setUp` plus 64 of grace. The 220
// passed to `onExitStart` is merely compared with 0.
test.each([
  ['plain', 284],
  ['native', 1500],
])('a %s exit of which nothing is reported ends after %d ms', (kind, limit) => {
  const { progress, plain } = setUp();
  const exit = kind === 'plain' ? plain : new NativeExit(progress, true, null);
  exit.callbacks.onExitStart(0, 220);
  jest.advanceTimersByTime(limit - 1);
  expect(isExiting()).toBe(true);
  jest.advanceTimersByTime(1);
  expect(isExiting()).toBe(false);
});

test('a host that serves picks alone leaves every other exit to the list', () => {
  const { progress, plain } = setUp();
  const { callbacks, store } = new NativeExit(progress, true, plain);
  const running = () => store.getState().transition?.token;
  callbacks.onExitStart(300, 0);
  callbacks.onPartialShrinkStart(180);
  expect([running(), isExiting()]).toEqual([undefined, true]);
  callbacks.onExitStart(0, 220);
  callbacks.onExitStart(300, 0);
  callbacks.onExitFinish(false);
  expect(running()).toBe('1');
  expect(store.getState().transition?.visualDone).toBe(true);
});

// From 300 to 110 the growth is -190. That layout uses up the pending duration, so the later 120
// shifts nothing.
test('a shrink shifts the list by what the panel has lost', () => {
  const { onLayout, onPartialShrinkStart, shiftList, plain } = setUp();
  onLayout(layoutOf(300));
  onPartialShrinkStart(180);
  onLayout(layoutOf(110));
  onLayout(layoutOf(120));
  expect(shiftList.mock.calls).toEqual([[-190, 180, expect.any(Function)]]);
  expect(plain.isGeometryActive.getState()).toBe(true);
  shiftList.mock.calls[0][2]();
  expect(plain.isGeometryActive.getState()).toBe(false);
});

test.each([
  ['ios', true, 1],
  ['ios', false, 0],
  ['android', true, 0],
] as const)(
  'on %s a dismissal near the end (%j) is followed by %d scrolls',
  (os, isNear, scrolls) => {
    jest.replaceProperty(Platform, 'OS', os);
    const { list, isNearBottom, onExitStart } = setUp();
    useStorySuggestionsStore.getState().setDismissed(true);
    isNearBottom.mockReturnValue(isNear);
    onExitStart(0, 150);
    // Long enough for the exit's deadline at 284 ms and the frame after it, in which the scroll is
    // made.
    jest.advanceTimersByTime(400);
    expect(list.scrollToOffset).toHaveBeenCalledTimes(scrolls);
  },
);
