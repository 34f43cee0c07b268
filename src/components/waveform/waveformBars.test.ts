/*
 * Checks the bars' number, size and place, and which of them count as done.
 */
import { waveformBars } from './waveformBars';

const SIZE = { width: 200, height: 40 };

test('the newest levels share the whole width, however few they are', () => {
  // Only the newest level is loud, so a last bar of 20 proves which end was kept.
  const levels = [...Array(49).fill(-60), -20];
  for (const maxBars of [10, 28]) {
    const bars = waveformBars({ ...SIZE, levels, maxBars });
    const last = bars.at(-1);
    expect(bars).toHaveLength(maxBars);
    expect(last?.height).toBeCloseTo(20);
    expect(last && last.x + last.width).toBeCloseTo(200);
  }
  expect(waveformBars({ ...SIZE, levels: [] })).toEqual([]);
});

// At -20 dB the amplitude is 10; times 0.05 that is half of 40.
test.each([
  [-160, 1],
  [-40, 2],
  [-20, 20],
  [-3, 40],
])('%d dB gives a centred bar of %d', (level, height) => {
  const [bar] = waveformBars({ ...SIZE, levels: [level] });
  expect(bar?.height).toBeCloseTo(height);
  expect(bar?.y).toBeCloseTo((40 - height) / 2);
});

// The centres lie near 1/8, 3/8, 5/8 and 7/8 of the width, so 0.5 covers two.
test.each([
  [undefined, 0],
  [0, 0],
  [0.5, 2],
  [1, 4],
])('a progress of %s covers %d of four bars', (progress, count) => {
  const bars = waveformBars({ ...SIZE, levels: [-30, -30, -30, -30], progress });
  expect(bars.filter(({ isDone }) => isDone)).toHaveLength(count);
});
