/*
 * Drives the queue of waiting work with fake timers, through interactions that overlap, touches, a
 * lost end and cancelling. The module's sets and timer are shared by all the tests, so each has to
 * leave them empty.
 */
import { beginInteraction, runAfterInteractions, touchInteractionProps } from './afterInteractions';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // Runs out what a test left pending, while the fake clock is still in place.
  jest.runAllTimers();
  jest.useRealTimers();
});

/**
 * `touches` lists the fingers still on the screen, so an end with 0 is the last one.
 */
const touch = (name: 'onTouchStart' | 'onTouchEnd', fingers: number) =>
  touchInteractionProps[name]?.({ nativeEvent: { touches: Array(fingers).fill({}) } } as never);

test('waits for every running interaction, and for one that begins right after', () => {
  const work = jest.fn();
  const endFirst = beginInteraction();
  runAfterInteractions(work);
  const endSecond = beginInteraction();
  jest.advanceTimersByTime(1000);
  endFirst();
  // Ending twice must not release the second interaction, which is still running.
  endFirst();
  jest.advanceTimersByTime(1000);
  expect(work).not.toHaveBeenCalled();

  endSecond();
  // Begins within the 32 ms settling time, and so clears the timer that `endSecond` has just set.
  const endThird = beginInteraction();
  jest.advanceTimersByTime(1000);
  expect(work).not.toHaveBeenCalled();
  endThird();
  jest.advanceTimersByTime(100);
  expect(work).toHaveBeenCalledTimes(1);
});

test('waits until the last finger is lifted', () => {
  const work = jest.fn();
  touch('onTouchStart', 1);
  touch('onTouchStart', 2);
  runAfterInteractions(work);
  touch('onTouchEnd', 1);
  jest.advanceTimersByTime(1000);
  expect(work).not.toHaveBeenCalled();
  touch('onTouchEnd', 0);
  jest.advanceTimersByTime(100);
  expect(work).toHaveBeenCalledTimes(1);
});

test('an interaction whose end got lost holds work back for a while only', () => {
  const work = jest.fn();
  beginInteraction();
  runAfterInteractions(work);
  // The limit ends the interaction at 5000 ms and the work follows 32 ms later, well within 6000.
  jest.advanceTimersByTime(6000);
  expect(work).toHaveBeenCalledTimes(1);
});

test('cancelled work never runs, not even when another task cancels it', () => {
  const work = jest.fn();
  const last = jest.fn();
  // `second` is assigned by the time this runs, since tasks start from a timer and not within the
  // call.
  runAfterInteractions(() => second.cancel());
  const second = runAfterInteractions(work);
  runAfterInteractions(last);
  jest.advanceTimersByTime(100);
  expect(work).not.toHaveBeenCalled();
  expect(last).toHaveBeenCalledTimes(1);
});
