/*
 * Checks with plain numbers where a list may rest and where a released row or pager stops.
 */
import { glideTarget, snapPoints, stepTarget } from './snapping';

it.each([
  [{ snapToInterval: 100 }, [0, 100, 200, 250]],
  [{ snapToOffsets: [0, 80, 400] }, [0, 80, 250]],
  [{ snapToInterval: 0 }, []],
  [{ snapToInterval: Number.NaN }, []],
])('rests at %j, and at both ends', (snap, expected) => {
  expect(snapPoints(snap, 250)).toEqual(expected);
});

// At speed 0.2 the free glide ends at 40 + 0.2 * 250 = 90, and the nearest point is 100.
it.each([
  [40, 0, [0, 100, 250], 0],
  [40, 0.2, [0, 100, 250], 100],
  [40, 0.2, [], 90],
  [40, 9, [], 250],
  [40, -9, [], 0],
])('let go at %d with speed %d among %j, glides to %d', (offset, speed, points, expected) => {
  expect(glideTarget(offset, speed, 250, points)).toBe(expected);
});

// Speed 9 takes the next point from 110 on, 200; 0.1 is too slow to turn and falls back to the
// nearest, 100.
it.each([
  [110, 9, 200],
  [110, 0.1, 100],
  [160, 0, 200],
  [190, -9, 100],
])('a pager let go at %d with speed %d stops at %d', (offset, speed, target) => {
  expect(stepTarget(offset, speed, 300, [0, 100, 200, 300])).toBe(target);
});
