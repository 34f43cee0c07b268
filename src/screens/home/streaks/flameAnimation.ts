/*
 * Builds the streak flame as a Lottie drawing when the module loads. `burning` turns an outline
 * into keyframes, for which `bent` works out the shifted points, and `upright` supplies the
 * gradient that paints them. The shapes are listed from front to back, as Lottie paints them:
 * sparks, heart, a smaller body, the full body and the glow. At 30 frames a second, the 60 frames
 * last two seconds.
 */
import { colorToLottie } from '@/components/lottie/lottieColor';
import {
  ellipse,
  fill,
  gradientFill,
  group,
  lottieDrawing,
  movement,
  type Point,
  type Shape,
} from '@/components/lottie/lottieDrawing';

// The flame of the streak pill, burning. Its outlines are bent anew every few frames by a wave that
// runs from the ground to the tip; whole waves fit into the loop, which therefore has no seam.

const SIZE = 220;
const FRAME_RATE = 30;
const LAST_FRAME = 60;
/**
 * Has to divide `LAST_FRAME` without a remainder: 60 / 4 gives 15 steps and thus 16 keyframes, the
 * last of them on frame 60, where the loop closes.
 */
const KEYFRAME_EVERY = 4;

/** In units of the outlines below. */
const GROUND = 10.9;
/**
 * Makes the tip's height come out as 1: the body's top point has y 0.2, and (10.9 - 0.2) / 10.7 =
 * 1.
 */
const TALL = 10.7;
/**
 * Drawing units for each outline unit, so the body stands about 10.7 * 17 = 182 high in the square
 * of 220.
 */
const UNIT = 17;
const CENTRE = 5;

/** A point with the two handles of the curve that runs through it. */
type Bend = readonly [arriving: Point, point: Point, leaving: Point];

/**
 * Starts at the tip, runs down the left side to the ground and back up the right. The handles are
 * absolute positions here, and no y may exceed `GROUND`: the height would turn negative, and its
 * fractional power in `bent` would be NaN.
 */
const BODY: readonly Bend[] = [
  [
    [7.6, 1.7],
    [5.6, 0.2],
    [5.9, 1.9],
  ],
  [
    [5.1, 2.9],
    [4.2, 3.9],
    [3.6, 3.6],
  ],
  [
    [3.3, 3],
    [3.3, 2.3],
    [1.7, 3.5],
  ],
  [
    [0.6, 5.1],
    [0.6, 6.9],
    [0.6, 9.3],
  ],
  [
    [2.5, 10.9],
    [5, 10.9],
    [7.5, 10.9],
  ],
  [
    [9.4, 9.3],
    [9.4, 6.8],
    [9.4, 4],
  ],
];

const HEART: readonly Bend[] = [
  [
    [6.2, 5.9],
    [5.2, 5.2],
    [5.3, 6.2],
  ],
  [
    [4.8, 6.7],
    [4.3, 7.2],
    [4, 7.1],
  ],
  [
    [3.8, 6.9],
    [3.7, 6.6],
    [3.1, 7.1],
  ],
  [
    [2.7, 7.8],
    [2.7, 8.5],
    [2.7, 9.8],
  ],
  [
    [3.7, 10.6],
    [5, 10.6],
    [6.3, 10.6],
  ],
  [
    [7.3, 9.8],
    [7.3, 8.5],
    [7.3, 7.1],
  ],
];

/**
 * Handles on the diagonal give a constant speed.
 */
const evenly = movement([0, 0], [1, 1]);

export const flameAnimation = lottieDrawing({
  name: 'flame',
  size: SIZE,
  frameRate: FRAME_RATE,
  lastFrame: LAST_FRAME,
  transform: { place: [SIZE / 2, SIZE / 2 + 8] },
  shapes: [
    spark(-34, 0, 7),
    spark(30, 20, 9),
    spark(6, 40, 6),
    group([burning(HEART, { sway: 0.35, waves: 2 }), upright(['#FFF7CF', '#FFD36B'], 0)]),
    group([burning(BODY, { sway: 0.6, waves: 1, size: 0.76 }), upright(['#FFC23D', '#FF9A2E'], 0)]),
    group([burning(BODY, { sway: 0.8, waves: 1 }), upright(['#FF4B1F', '#FF8837'], -80)]),
    glow(),
  ],
});

interface Fire {
  /** How far the tip swings to each side. */
  sway: number;
  /** For each loop. */
  waves: number;
  /**
   * Scales the shape about the middle of its ground line, so that the smaller body stands on the
   * same floor as the full one.
   */
  size?: number;
}

function burning(outline: readonly Bend[], fire: Fire): Shape {
  const frames = Array.from(
    { length: LAST_FRAME / KEYFRAME_EVERY + 1 },
    (_, index) => index * KEYFRAME_EVERY,
  );
  // Straight easing, since a curve would slow the wave down at each keyframe.
  const linear = { o: { x: 0, y: 0 }, i: { x: 1, y: 1 } };
  const k = frames.map((t) => ({ t, s: [bent(outline, t / LAST_FRAME, fire)], ...linear }));
  return { ty: 'sh', ks: { a: 1, k } };
}

/**
 * `time` runs from 0 to 1 over the loop. The lean grows with the height, from nothing at the
 * ground to the full `sway` at the tip; at half height a sway of 0.8 yields at most 0.8 * 0.5 **
 * 1.6, about 0.26 units. The phase drops as the height rises, which makes the wave travel upwards.
 */
function bent(outline: readonly Bend[], time: number, { sway, waves, size = 1 }: Fire) {
  const at = ([x, y]: Point): Point => {
    const height = (GROUND - y) / TALL;
    const phase = 2 * Math.PI * (waves * time - 0.55 * height);
    const lean = sway * height ** 1.6 * Math.sin(phase);
    const stretch = 1 + 0.07 * height * Math.sin(phase * 2 + 1);
    return [(x - CENTRE + lean) * size * UNIT, (GROUND / 2 - (GROUND - y) * stretch * size) * UNIT];
  };
  // Lottie expects handles relative to their point, so both are bent as positions first and
  // subtracted afterwards.
  const from = ([x, y]: Point, [fromX, fromY]: Point) => [x - fromX, y - fromY];
  return {
    c: true,
    v: outline.map(([, point]) => at(point)),
    i: outline.map(([arriving, point]) => from(at(arriving), at(point))),
    o: outline.map(([, point, leaving]) => from(at(leaving), at(point))),
  };
}

/** A gradient from the top down. */
function upright([top, bottom]: [string, string], startsAt: number): Shape {
  return gradientFill({
    type: 'linear',
    from: [0, startsAt],
    to: [0, 90],
    stops: [
      [0, colorToLottie(top)],
      [1, colorToLottie(bottom)],
    ],
  });
}

/**
 * Rises for 20 frames while drifting outwards, from x 30 to 39 for example, and fades in and out.
 * A start later than frame 40 would be cut off by the end of the loop.
 */
function spark(x: number, startsAt: number, size: number): Shape {
  const frame = (offset: number) => startsAt + offset;
  return group([ellipse([size, size]), fill(colorToLottie('#FFC23D'))], {
    place: evenly([
      [frame(0), [x, 10]],
      [frame(20), [x * 1.3, -100]],
    ]),
    opacity: evenly([
      [frame(0), [0]],
      [frame(5), [90]],
      [frame(20), [0]],
    ]),
  });
}

/**
 * Swells from 92 to 104 percent and returns to 92 on the last frame, so the loop closes without a
 * jump. The gradient keeps its colour and lowers only the alpha, the fourth value of a stop.
 */
function glow(): Shape {
  const [red, green, blue] = colorToLottie('#FF8837');
  return group(
    [
      ellipse([176, 176]),
      gradientFill({
        type: 'radial',
        from: [0, 0],
        to: [88, 0],
        stops: [
          [0, [red, green, blue, 0.34]],
          [1, [red, green, blue, 0]],
        ],
      }),
    ],
    {
      place: [0, 10],
      scale: movement(
        [0.4, 0],
        [0.6, 1],
      )([
        [0, [92, 92]],
        [LAST_FRAME / 2, [104, 104]],
        [LAST_FRAME, [92, 92]],
      ]),
    },
  );
}
