/*
 * Checks the crop's arithmetic from the window on the screen to the options for the image editor,
 * without drawing anything. Rectangles are written as [originX, originY, width, height].
 */
import { coveringPart } from '@/platform/images/imageEdit';
import { clampCropRect, cropWindowSize, toImageEditorOptions } from './cropMath';
import { CENTRED, moved, visibleRect, zoomed } from './placement';

const rectOf = ([originX = 0, originY = 0, width = 0, height = 0]: number[]) => ({
  originX,
  originY,
  width,
  height,
});

// With margins of 16, a width of 390 leaves 358, and the banner's 5:4 shape makes that 447.5 high,
// rounded to 448. A height of 0 sets no limit; one of 400 brings the banner down to 320 wide. The
// last row has less width than margins and still gets one pixel.
test.each([
  ['avatar', 390, 0, 358, 358],
  ['banner', 390, 0, 358, 448],
  ['banner', 390, 400, 320, 400],
  ['avatar', 390, 300.6, 300, 300],
  ['banner', 10, 0, 1, 1],
] as const)('the %s window in %d × %d is %d × %d', (kind, across, down, width, height) => {
  expect(cropWindowSize(kind, across, down, 16)).toEqual({ width, height });
});

test('a crop is kept inside the image', () => {
  const clamp = (rect: number[]) => clampCropRect(rectOf(rect), { width: 1000, height: 800 });
  expect(clamp([-3.4, 10.6, 1200.2, 500.5])).toEqual(rectOf([0, 11, 1000, 501]));
  expect(clamp([999.7, 5, 50, 50])).toEqual(rectOf([999, 5, 1, 50]));
});

test.each([
  ['avatar', 1500, 1500, 800, 800],
  ['avatar', 300, 300, 300, 300],
  ['avatar', 1000, 501, 501, 501],
  ['banner', 900, 1400, 800, 1000],
  ['banner', 700, 800, 640, 800],
] as const)('a %s crop of %d × %d is written as %d × %d', (kind, across, down, width, height) => {
  const { displaySize } = toImageEditorOptions(rectOf([0, 0, across, down]), kind);
  expect(displaySize).toEqual({ width, height });
});

// The avatar is square, so 500 of the 1000 pixels across remain. Half of the other 500 goes from
// the left: 10 + 250 = 260.
test('a crop of another shape loses its sides and is not squeezed', () => {
  const options = toImageEditorOptions(rectOf([10, 20, 1000, 500]), 'avatar');
  expect(coveringPart(options)).toEqual(rectOf([260, 20, 500, 500]));
});

describe('the picture behind the window', () => {
  // Covering the window takes a ratio of 0.5, so the picture is 600 × 300 on the screen. It has
  // 150 points of room to either side and none up or down.
  const frame = { window: { width: 300, height: 300 }, resolution: { width: 1200, height: 600 } };

  test('cannot be dragged or shrunk out of it', () => {
    const dragged = moved(CENTRED, { x: 9000, y: 9000 }, frame);
    expect(visibleRect(dragged, frame)).toEqual(rectOf([0, 0, 600, 600]));
    const shrunk = zoomed(CENTRED, 0.1, { x: 50, y: 50 }, frame);
    expect(visibleRect(shrunk, frame)).toEqual(rectOf([300, 0, 600, 600]));
  });

  test('grows around the point of the pinch', () => {
    // Doubling around the top left corner moves the middle to (150, 150). One point is now one
    // pixel, which gives an originX of 450 - 150 = 300.
    const atCorner = zoomed(CENTRED, 2, { x: -150, y: -150 }, frame);
    expect(visibleRect(atCorner, frame)).toEqual(rectOf([300, 0, 300, 300]));
  });
});
