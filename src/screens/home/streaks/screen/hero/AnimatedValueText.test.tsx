/*
 * Steps fake timers in frames of 16 ms and collects the distinct texts drawn, to check that a swap
 * goes straight to the latest value and ends fully opaque.
 */
import { act, render } from '@testing-library/react';
import { AnimatedValueText } from './AnimatedValueText';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [[2], ['1', '2']],
  [
    [2, 3],
    ['1', '3'],
  ],
  [[2, 1], ['1']],
])('1 that changes to %j during its exit draws %j', async (values, expected) => {
  const { container, rerender } = render(<AnimatedValueText value={1} />);
  const drawn = new Set<string | null>();
  const watch = async (frames: number) => {
    for (let frame = 0; frame < frames; frame++) {
      await act(() => jest.advanceTimersByTimeAsync(16));
      drawn.add(container.textContent);
    }
  };
  for (const value of values) {
    rerender(<AnimatedValueText value={value} />);
    // 3 × 16 = 48 ms is short of the 110 ms exit, so the next value comes while the old number is
    // still leaving.
    await watch(3);
  }
  await watch(30);
  expect([...drawn]).toEqual(expected);
  expect(container.firstElementChild).toHaveProperty('style.opacity', '1');
});
