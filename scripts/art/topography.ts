/**
 * Traces level lines over a height field made of sine waves. The area is cut into square cells,
 * each split along its diagonal into two triangles; every triangle yields one short stroke or
 * nothing, and all strokes end up in a single path.
 */
export const TOPOGRAPHY = { width: 720, height: 360 };

const CELL = 4;
const LEVEL_STEP = 0.16;

type Point = [x: number, y: number];

/** The contour lines of made-up hills, faint and white on nothing. */
export function topography(): string {
  const strokes: string[] = [];
  for (let x = 0; x < TOPOGRAPHY.width; x += CELL) {
    for (let y = 0; y < TOPOGRAPHY.height; y += CELL) {
      const corners: [Point, Point] = [
        [x, y],
        [x + CELL, y + CELL],
      ];
      strokes.push(
        contoursIn([...corners, [x + CELL, y]]),
        contoursIn([...corners, [x, y + CELL]]),
      );
    }
  }
  return `<path d="${strokes.join('')}" fill="none" stroke="#FFFFFF" stroke-width="2.2" stroke-linecap="round" opacity="0.26"/>`;
}

/**
 * Bending x and y by sines first keeps the hills from lining up in a regular pattern.
 */
function heightAt([x, y]: Point): number {
  const u = x + 34 * Math.sin(y / 67 + 1);
  const v = y + 30 * Math.sin(x / 83);
  return (
    0.6 * Math.sin(u / 88) * Math.cos(v / 76 + 0.6) +
    0.3 * Math.sin((u + v) / 121 + 2) +
    0.12 * Math.cos((u - 1.4 * v) / 53)
  );
}

/** A triangle is so small that at most one line crosses it. */
function contoursIn([a, b, c]: [Point, Point, Point]): string {
  // The highest level not above the highest corner: a corner at 0.35 gives 0.32. If all corners
  // lie above it, no edge is crossed.
  const level = Math.floor(Math.max(...[a, b, c].map(heightAt)) / LEVEL_STEP) * LEVEL_STEP;
  const ends = [crossing(a, b, level), crossing(b, c, level), crossing(c, a, level)].flat();
  return ends.length === 2 ? `M${ends.join('L')}` : '';
}

function crossing(from: Point, to: Point, level: number): string[] {
  const share = (level - heightAt(from)) / (heightAt(to) - heightAt(from));
  // Leaving out 1 counts a corner on the line for one edge, not two. The negated test also refuses
  // NaN, which a level edge can give.
  if (!(share >= 0 && share < 1)) return [];
  const along = (axis: 0 | 1) => (from[axis] + share * (to[axis] - from[axis])).toFixed(2);
  return [`${along(0)} ${along(1)}`];
}
