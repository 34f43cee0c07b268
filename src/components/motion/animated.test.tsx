/*
 * Drives the motion hooks with fake timers, so that each test can stop in the middle of an
 * animation and look at its state. The visibility tests watch `rendered`, which must outlast the
 * exit. The others count calls: of the completion callback, and of the `start` that sets endless
 * animations going.
 */
import { act, renderHook } from '@testing-library/react';
import { useSharedValue } from 'react-native-reanimated';
import { appState } from '@/platform/lifecycle/appState';
import {
  useEntrySlide,
  usePausableRepeat,
  useScaleCollapseTransition,
  useVisibilityTransition,
} from './animated';

/**
 * `act` applies the state updates that the timers cause before the next expectation reads them.
 */
const run = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
});

// Restoring the mocks puts back `appState.subscribe`, which the last test replaces.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('content stays in the tree until its exit has ended', async () => {
  const { result, rerender } = renderHook(
    ({ visible }) => useVisibilityTransition(visible, { exitDelay: 140 }),
    { initialProps: { visible: true } },
  );
  // The exit ends after 140 ms of delay and the default 200 ms of fading, at 340 ms: content is
  // still there at 300 and gone at 400.
  rerender({ visible: false });
  await run(300);
  expect(result.current.rendered).toBe(true);
  await run(100);
  expect(result.current.rendered).toBe(false);
});

test('content that is shown again during its exit never leaves the tree', async () => {
  const { result, rerender } = renderHook(({ visible }) => useVisibilityTransition(visible), {
    initialProps: { visible: true },
  });
  rerender({ visible: false });
  await run(100);
  rerender({ visible: true });
  await run(1000);
  expect(result.current.rendered).toBe(true);

  // A new exit takes its full 200 ms again, so the content is still held after 100.
  rerender({ visible: false });
  await run(100);
  expect(result.current.rendered).toBe(true);
});

test('an instant exit needs no animation', () => {
  const { result, rerender } = renderHook(
    ({ visible }) => useScaleCollapseTransition(visible, { instantExit: true }),
    { initialProps: { visible: true } },
  );
  // No timer is advanced here: the hook drops the content in the effect of this very render.
  rerender({ visible: false });
  expect(result.current.rendered).toBe(false);
});

test('an entry slide reports its end once, and not to a view that is gone', async () => {
  const onComplete = jest.fn();
  renderHook(() => useEntrySlide(260, 12, true, onComplete));
  // The slide lasts 260 ms, so the end falls between the checks at 200 and 400.
  await run(200);
  expect(onComplete).not.toHaveBeenCalled();
  await run(200);
  expect(onComplete).toHaveBeenCalledTimes(1);

  const onCompleteGone = jest.fn();
  const { unmount } = renderHook(() => useEntrySlide(260, 12, true, onCompleteGone));
  await run(100);
  unmount();
  await run(1000);
  expect(onCompleteGone).not.toHaveBeenCalled();

  // Without animation there is nothing to wait for, and the end is reported on mount.
  const onCompleteStill = jest.fn();
  renderHook(() => useEntrySlide(260, 12, false, onCompleteStill));
  expect(onCompleteStill).toHaveBeenCalledTimes(1);
});

test('an endless animation runs only while the app and the screen are seen', () => {
  // Keeps the hook's listener, so that the test can play the app's changes of state itself.
  let tell: Parameters<typeof appState.subscribe>[0] = () => {};
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    tell = listener;
    return () => {};
  });
  const start = jest.fn();
  const { rerender } = renderHook(
    ({ enabled }) => usePausableRepeat(start, [useSharedValue(0)], { enabled }),
    { initialProps: { enabled: false } },
  );
  expect(start).toHaveBeenCalledTimes(0);
  rerender({ enabled: true });
  expect(start).toHaveBeenCalledTimes(1);

  // The background stops the animation and the first `active` starts it a second time. The
  // repeated `active` finds it running and must not start it again, so the count stays at 2.
  tell('background');
  tell('active');
  tell('active');
  expect(start).toHaveBeenCalledTimes(2);
});
