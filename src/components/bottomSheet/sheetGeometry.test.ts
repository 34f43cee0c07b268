/*
 * Checks the pure sheet geometry with plain numbers: where a released sheet goes, how dark the
 * backdrop is and where the collapsed edge lies.
 */
import {
  getBackdropOpacity,
  getReleaseTarget,
  getSnapMetrics,
  SNAP_DISMISS_DISTANCE,
} from './sheetGeometry';

// Makes `V` return its argument, so the dismiss distance is 72 and the expected values need no
// scaling.
jest.mock('@/platform/display/scaling', () => ({ V: (size: number) => size }));

const COLLAPSED = 200;
const DISMISSED = null;

// A downward fling dismisses from a start of at least 0.75 * 200 = 150. From 0 it does not, and
// 90, being under half of 200, goes back to 0.
it.each([
  ['at the edge of dismissal', 200, 200 + SNAP_DISMISS_DISTANCE, 0, COLLAPSED],
  ['beyond it', 200, 201 + SNAP_DISMISS_DISTANCE, 0, DISMISSED],
  ['flung down from the collapsed place', 200, 210, 901, DISMISSED],
  ['flung down from three quarters of the way', 150, 160, 901, DISMISSED],
  ['flung down from the expanded place', 0, 90, 901, 0],
  ['past half the way', 0, 100, 0, COLLAPSED],
  ['flung up', 200, 190, -901, 0],
])('sends a sheet released %s to its place', (_, start, current, velocity, expected) => {
  expect(getReleaseTarget({ start, current, velocity, collapsedOffset: COLLAPSED })).toBe(expected);
});

it('brings a sheet with one resting place back, or dismisses it', () => {
  const release = (current: number, velocity: number) =>
    getReleaseTarget({ start: 0, current, velocity, collapsedOffset: 0 });
  expect(release(SNAP_DISMISS_DISTANCE, 0)).toBe(0);
  expect(release(SNAP_DISMISS_DISTANCE + 1, 0)).toBeNull();
  expect(release(20, 901)).toBeNull();
});

// At 500 the sheet has sunk (500 - 200) / (800 - 200) = 0.5.
it('dims the screen fully down to the collapsed place', () => {
  expect([0, 200, 500, 800, 900].map((y) => getBackdropOpacity(y, 200, 800))).toEqual([
    1, 1, 0.5, 0, 0,
  ]);
});

it('puts the collapsed edge at 22 % of the height, but well below the expanded one', () => {
  const { collapsedOffset, sheetTop } = getSnapMetrics(2000, 0);
  expect(sheetTop + collapsedOffset).toBeCloseTo(440);
  expect(getSnapMetrics(500, 40).collapsedOffset).toBe(96);
});
