/*
 * Checks the arithmetic of the pager and the indicator with plain numbers, without rendering
 * anything. The cases cover ordinary values and the limits: no pages, no width, a position past
 * the end and offsets right at the tolerance.
 */
import { getIndicatorGeometry, getStripScrollTarget } from './indicatorGeometry';
import {
  clampIndex,
  isAtPageBoundary,
  labelFocusProgress,
  logicalOffsetFromPager,
  pageIndexFromOffset,
  pagerOffsetForIndex,
  positionFromOffset,
  resolveSettle,
} from './pagerMath';

// 2.5 rounds up to 3, while 7 and -1 stop at the ends of three pages. Without pages the answer is
// 0, not -1.
it.each([
  [2.5, 5, 3],
  [7, 3, 2],
  [-1, 3, 0],
  [4, 0, 0],
])('clamps page %d of %d to %d', (index, count, expected) => {
  expect(clampIndex(index, count)).toBe(expected);
});

it('turns a mirrored offset around, and back', () => {
  expect(pagerOffsetForIndex(1, 100, 4, false)).toBe(100);
  // Four pages of 100 reach offset 300 at most, so mirrored page 1 lies at 300 - 100. The same
  // subtraction leads back: 300 - 200 = 100.
  expect(pagerOffsetForIndex(1, 100, 4, true)).toBe(200);
  expect(logicalOffsetFromPager(200, 100, 4, true)).toBe(100);
});

it('reads the page and the position from an offset', () => {
  // 1.49 rounds to page 1 but stays whole as a position. A width of 0 gives 0 instead of a
  // division by zero.
  expect(pageIndexFromOffset(149, 100, 3)).toBe(1);
  expect(positionFromOffset(149, 100, 3)).toBe(1.49);
  expect(positionFromOffset(420, 100, 3)).toBe(2);
  expect(pageIndexFromOffset(149, 0, 3)).toBe(0);
  expect(positionFromOffset(149, 0, 3)).toBe(0);
});

it('needs less than half a point to be at a page', () => {
  expect(isAtPageBoundary(359.6, 360, 1)).toBe(true);
  // The distance is exactly 0.5 here, and the comparison is strict.
  expect(isAtPageBoundary(359.5, 360, 1)).toBe(false);
});

// 720.2 is 0.2 from page 2 at 720. 1080 is exactly 3 × 360, yet three pages end at index 2.
it.each([
  ['reached', 720.2, 2, 2],
  ['still on its way', 500, 2, null],
  ['not armed', 0, -1, null],
  ['beyond the last page', 1080, 3, null],
])('resolves a target that is %s', (_, x, pendingTarget, expected) => {
  expect(resolveSettle({ x, width: 360, count: 3, pendingTarget })).toBe(expected);
});

it('fades a label with the distance of its page', () => {
  // The distances from tab 1 are 0, 0.25, 1 and 2; the last would give -1 without the floor at 0.
  expect([1, 1.25, 2, 3].map((position) => labelFocusProgress(position, 1))).toEqual([
    1, 0.75, 0, 0,
  ]);
});

describe('the indicator', () => {
  const tabs = [
    { x: 0, width: 100 },
    { x: 100, width: 60 },
  ];

  it('slides and stretches between two tabs', () => {
    // At half width the underline starts at 25 and is 50 wide under the first tab, and starts at
    // 115 and is 30 wide under the second. Halfway lie 70 and 40.
    expect(getIndicatorGeometry(0.5, tabs, 0.5)).toEqual({ translateX: 70, width: 40 });
  });

  it('rests under the last tab, however far the position goes', () => {
    // Position 7 is clamped to 1, and the next tab is limited to the last one too.
    expect(getIndicatorGeometry(7, tabs)).toEqual({ translateX: 100, width: 60 });
  });

  it('waits for both tabs around the position', () => {
    expect(getIndicatorGeometry(0.5, [{ x: 0, width: 100 }, null])).toBeNull();
    expect(getIndicatorGeometry(0, [])).toBeNull();
  });
});

// The sums are 500 + 20 - 150 = 370, then -110, raised to 0, and 830, lowered to 1000 - 300 = 700.
it.each([
  ['centres a tab', 500, 370],
  ['stops at the start', 20, 0],
  ['stops at the end', 960, 700],
])('%s in the strip', (_, x, expected) => {
  expect(getStripScrollTarget({ x, width: 40 }, 300, 1000)).toBe(expected);
});

it('leaves a strip alone that shows all of its tabs', () => {
  // Centring would ask for 70, but the content has no room to scroll.
  expect(getStripScrollTarget({ x: 200, width: 40 }, 300, 300)).toBe(0);
});
