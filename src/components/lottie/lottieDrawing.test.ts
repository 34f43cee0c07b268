/*
 * Checks that `path` gives each side of the curve handles its own lists.
 */
import { path } from './lottieDrawing';

test('the handles of a straight line are lists of their own: the player writes into them', () => {
  const { ks } = path({
    corners: [
      [0, 0],
      [1, 1],
    ],
  }) as { ks: { k: { i: number[][]; o: number[][] } } };
  ks.k.i[0]?.push(5);
  expect(ks.k.o[0]).toEqual([0, 0]);
});
