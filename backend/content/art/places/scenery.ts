/*
 * Holds the building blocks that the scenes share: the full size background, skies, weather,
 * lights and a row of houses, each returned as SVG markup to be joined with +. Helpers that
 * scatter things take a seed and make their own generator, so the same arguments give the same
 * picture. Within one helper the order of random draws is part of the result, and an added or
 * removed draw shifts everything after it. Halos in motes and moon come from glow.
 */
import {
  circle,
  group,
  line,
  linear,
  moved,
  type Paint,
  radial,
  rect,
  type Stop,
  seeded,
  shape,
  times,
} from '../svg';

/** Every scene fills this area. */
export const WIDTH = 800;
/**
 * Scene paths write 800 and 1200 out as plain numbers, so these two constants and those paths have
 * to agree.
 */
export const HEIGHT = 1200;

/**
 * Covers the whole area, so it has to be the first term of a scene.
 */
export const backdrop = (...stops: Stop[]) => rect(0, 0, WIDTH, HEIGHT, linear(stops));

/** The drawing in each of these places. */
export const placed = (
  draw: () => string,
  places: readonly (readonly [x: number, y: number, scale: number, degrees?: number])[],
) => places.map(([x, y, scale, degrees]) => moved(draw(), x, y, scale, degrees)).join('');

/**
 * Falls off quickly and then slowly, so no rim is visible: with opacity 0.6 it is 0.27 at 35
 * percent of the radius and 0 at the edge.
 */
export const glow = (x: number, y: number, r: number, color: string, opacity = 1) =>
  circle(
    x,
    y,
    r,
    radial([
      [color, 0, opacity],
      [color, 0.35, opacity * 0.45],
      [color, 1, 0],
    ]),
  );

export function stars(count: number, seed: number, lowest: number, color = '#FFF3D6') {
  const random = seeded(seed);
  return times(count, () => {
    // Cubing favours small stars: a draw of 0.5 gives a radius of about 1.2, and the largest stay
    // below 3.8.
    const size = 0.8 + random() ** 3 * 3;
    return circle(
      Math.round(random() * WIDTH),
      Math.round(random() * lowest),
      Number(size.toFixed(1)),
      color,
      `opacity="${(0.35 + random() * 0.65).toFixed(2)}"`,
    );
  });
}

export function rain(count: number, seed: number, color: string) {
  const random = seeded(seed);
  return times(count, () => {
    // Streaks slant left by 22 percent of their length, so x may start as far right as 900 to keep
    // the right edge covered. A length of 50 moves 11 to the left.
    const [x, y, length] = [random() * 900, random() * HEIGHT - 40, 26 + random() * 46];
    return line(
      `M${x.toFixed(0)},${y.toFixed(0)} l${(-length * 0.22).toFixed(0)},${length.toFixed(0)}`,
      color,
      1.2 + random() * 1.6,
      `opacity="${(0.12 + random() * 0.3).toFixed(2)}"`,
    );
  });
}

/** Small lights that float: fireflies, embers, dust in the sun. */
export function motes(count: number, seed: number, color: string, [top, bottom] = [0, HEIGHT]) {
  const random = seeded(seed);
  return times(count, () => {
    // Centres stay between top and bottom, but the halo is five times the size and can reach up to
    // 27.5 beyond them.
    const [x, y, size] = [random() * WIDTH, top + random() * (bottom - top), 1.5 + random() * 4];
    return glow(x, y, size * 5, color, 0.35) + circle(x, y, size, color, 'opacity=".9"');
  });
}

/**
 * Colours are dealt out in turn, and an empty list falls back to white.
 */
export function bokeh(count: number, seed: number, colors: readonly string[], lowest: number) {
  const random = seeded(seed);
  return times(count, (index) => {
    const color = colors[index % colors.length] ?? '#FFFFFF';
    return circle(
      random() * WIDTH,
      random() * lowest,
      12 + random() * 34,
      color,
      `opacity="${(0.1 + random() * 0.22).toFixed(2)}"`,
    );
  });
}

/**
 * The flat underside lies 40 * scale below y.
 */
export const cloud = (x: number, y: number, scale: number, fill: Paint, opacity = 1) =>
  group(
    moved(
      shape(
        'M-190,40 C-216,4 -170,-34 -132,-20 C-122,-72 -50,-88 -22,-48 C8,-98 96,-86 100,-30 C150,-50 206,-8 182,40 Z',
        fill,
      ),
      x,
      y,
      scale,
    ),
    `opacity="${opacity}"`,
  );

/**
 * Crater positions and sizes are fractions of r, so they stay inside the disc at any size.
 */
export const moon = (x: number, y: number, r: number, color = '#FFF1CF') =>
  glow(x, y, r * 4.2, color, 0.5) +
  circle(x, y, r, linear([color, '#F2CFA6'])) +
  circle(x - r * 0.32, y - r * 0.2, r * 0.18, '#D9B08E', 'opacity=".35"') +
  circle(x + r * 0.28, y + r * 0.3, r * 0.26, '#D9B08E', 'opacity=".3"') +
  circle(x + r * 0.3, y - r * 0.42, r * 0.12, '#D9B08E', 'opacity=".3"');

/** A row of houses or towers with some windows lit. */
export function skyline(base: number, tallest: number, color: Paint, light: string, seed: number) {
  const random = seeded(seed);
  let x = -20;
  let drawing = '';
  while (x < WIDTH) {
    const width = 60 + random() * 90;
    const height = tallest * (0.45 + random() * 0.55);
    // The extra 1 in width overlaps the next house and hides the seam. The wall goes on to 700
    // below base, so the ground drawn later decides where it seems to stand.
    drawing += rect(x, base - height, width + 1, height + 700, color);
    // Subtracting 1 keeps windows inside the wall: a height of 200 gives five rows, the last
    // ending 33 above base.
    for (let row = 0; row < height / 34 - 1; row += 1) {
      for (let column = 0; column < width / 24 - 1; column += 1) {
        // About a third of the windows are lit. A lit one draws once more for its opacity, so
        // changing this threshold also changes the houses that follow.
        if (random() > 0.34) continue;
        drawing += rect(
          x + 11 + column * 24,
          base - height + 16 + row * 34,
          10,
          15,
          light,
          `rx="2" opacity="${(0.35 + random() * 0.6).toFixed(2)}"`,
        );
      }
    }
    x += width;
  }
  return drawing;
}
