import { glideTarget, snapPoints } from './snapping';

it.each([
  [{ snapToInterval: 100 }, [0, 100, 200, 250]],
  [{ snapToOffsets: [0, 80, 400] }, [0, 80, 250]],
  [{ snapToInterval: 0 }, []],
  [{ snapToInterval: Number.NaN }, []],
])('rests at %j, and at both ends', (snap, expected) => {
  expect(snapPoints(snap, 250)).toEqual(expected);
});

it.each([
  [40, 0, [0, 100, 250], 0],
  [40, 0.2, [0, 100, 250], 100],
  [40, 0.2, [], 90],
  [40, 9, [], 250],
  [40, -9, [], 0],
])('let go at %d with speed %d among %j, glides to %d', (offset, speed, points, expected) => {
  expect(glideTarget(offset, speed, 250, points)).toBe(expected);
});
