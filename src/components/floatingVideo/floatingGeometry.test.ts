/*
 * Checks the geometry of the small window as plain arithmetic, without rendering anything. The
 * bounds tests work with the real size constants, while the docking and growth tests use a made-up
 * range of round numbers, so that the expected places can be read straight off it.
 */
import { clampToBounds, getBounds, getDockedPosition, getGrowthShift } from './floatingGeometry';
import {
  FLOATING_VIDEO_HEIGHT as HEIGHT,
  FLOATING_VIDEO_MARGIN as MARGIN,
  TAB_BAR_OFFSET,
  FLOATING_VIDEO_WIDTH as WIDTH,
} from './videoConstants';

const screen = { width: 500, height: 1000, topInset: 40, bottomInset: 20, hasTabBar: true };
const bounds = { minX: 10, maxX: 110, minY: 50, maxY: 450 };

test('the window keeps clear of the edges, the safe areas and the tab bar', () => {
  const atHome = getBounds(screen);
  expect(atHome).toEqual({
    minX: MARGIN,
    maxX: 500 - WIDTH - MARGIN,
    minY: 40 + MARGIN,
    maxY: 1000 - 20 - TAB_BAR_OFFSET - HEIGHT - MARGIN,
  });
  // With equal insets, the lowest place may differ only by the tab bar's own height.
  const inChat = getBounds({ ...screen, hasTabBar: false });
  expect(inChat.maxY - atHome.maxY).toBeCloseTo(TAB_BAR_OFFSET);
});

test('on a screen that is too small for it, the window stays in the top left corner', () => {
  // A screen just as large as the window would put maxX at minus one margin. getBounds raises it
  // to minX, so clamping has a single place left.
  const tiny = getBounds({ ...screen, width: WIDTH, height: HEIGHT });
  expect(clampToBounds({ x: 400, y: 400 }, tiny)).toEqual({ x: MARGIN, y: 40 + MARGIN });
});

// The middle of 10 and 110 is 60, and only a larger x docks on the right.
test.each([
  ['the middle', { x: 60, y: 200 }, { x: 10, y: 200 }],
  ['just right of it', { x: 61, y: 200 }, { x: 110, y: 200 }],
  ['below the lowest place', { x: 10, y: 900 }, { x: 10, y: 450 }],
])('a drag that ends at %s docks at the nearer side', (_, at, dock) => {
  expect(getDockedPosition(at, bounds)).toEqual(dock);
});

test('a window that grows keeps the corner in which it is docked', () => {
  const scale = 1.25;
  const outerCorner = (at: { x: number; y: number }, side: 0 | 1) => {
    const shift = getGrowthShift(at, bounds, scale);
    // Scaling works about the centre, so an edge lies half a scaled size away from it: side 0 is
    // left or top, side 1 right or bottom.
    const edge = (start: number, size: number) => start + size / 2 + (side - 0.5) * size * scale;
    return [edge(at.x + shift.x, WIDTH), edge(at.y + shift.y, HEIGHT)];
  };
  expect(outerCorner({ x: 10, y: 50 }, 0)).toEqual([expect.closeTo(10), expect.closeTo(50)]);
  expect(outerCorner({ x: 110, y: 450 }, 1)).toEqual([
    expect.closeTo(110 + WIDTH),
    expect.closeTo(450 + HEIGHT),
  ]);
});
