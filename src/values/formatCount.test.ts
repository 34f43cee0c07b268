/*
 * Covers missing counts, negative ones, rounding and counts beyond the largest unit.
 */
import { formatCount } from './formatCount';

test.each([
  [undefined, '0'],
  [Number.NaN, '0'],
  [999, '999'],
  [1000, '1K'],
  [12_345, '12.3K'],
  [-1250, '-1.3K'],
  [999_999, '1000.0K'],
  [1e6, '1M'],
  [1e12, '1000B'],
])('%s reads %s', (count, text) => {
  expect(formatCount(count)).toBe(text);
});
