/*
 * Checks the conversion of colour strings and the recolouring of a nested animation.
 */
import { applyColorToLottie, colorToLottie } from './lottieColor';

// The digits of `f80` double to `ff8800`, hence 0x88 for green. `#1234` has neither 3, 6 nor 8
// digits, so it becomes white.
test.each([
  ['f80', [1, 0x88 / 255, 0, 1]],
  ['#EA292D', [0xea / 255, 0x29 / 255, 0x2d / 255, 1]],
  ['#00000080', [0, 0, 0, 128 / 255]],
  ['WHITE', [1, 1, 1, 1]],
  ['transparent', [0, 0, 0, 0]],
  ['#1234', [1, 1, 1, 1]],
  ['rgba(0,0,0,0.5)', [1, 1, 1, 1]],
])('%s', (color, expected) => {
  expect(colorToLottie(color)).toEqual(expected);
});

test('only solid fills change, in a copy', () => {
  const fill = { ty: 'fl', c: { a: 0, k: [1, 1, 1, 1] }, o: { k: 50 } };
  const stroke = { ty: 'st', c: { a: 0, k: [1, 1, 1, 1] } };
  const animation = { layers: [{ shapes: [{ it: [fill, stroke] }] }] };

  const [layer] = applyColorToLottie(animation, 'black').layers;
  expect(layer?.shapes[0]?.it).toEqual([{ ...fill, c: { a: 0, k: [0, 0, 0, 1] } }, stroke]);
  // The fill passed in must still be white.
  expect(fill.c.k).toEqual([1, 1, 1, 1]);
});
