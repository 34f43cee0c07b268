/*
 * Builds the Lottie documents in code from a few numbers for each mood. The face function turns a
 * mood into one shape layer holding extras, eyes, mouth and disc, and the head's keyframes move
 * that layer as a whole. Small helpers below it wrap paths, ellipses and fills into groups, while
 * others produce keyframes for swinging, nodding and pulsing. In the end every animatable value
 * passes through still or moving, which write the two forms Lottie knows, except for the paths,
 * which are written out as fixed.
 */
import type { LottieDocument } from '@/components/Animation';

// Five faces, one for each rating, as Lottie documents. Each moves for three seconds and ends in
// the pose in which it begins. Positions are measured from the middle of the face.

type Point = readonly [x: number, y: number];
/**
 * The value has one entry for each component: one for an angle or opacity, two for a position or
 * scale.
 */
type Keyframe = readonly [frame: number, value: readonly number[]];
type Shape = Record<string, unknown>;

interface Mood {
  /** Downwards at the middle is a smile. */
  mouthCurve: number;
  /**
   * Half the width, as the mouth runs from minus this value to plus it; the default of 88 makes it
   * 176 wide.
   */
  mouthWidth?: number;
  eyes: Shape[];
  extras?: Shape[];
  /**
   * A channel left out stays still. Turn is in degrees, size in percent, and move in canvas
   * coordinates, not in offsets from the middle.
   */
  head: { turn?: readonly Keyframe[]; move?: readonly Keyframe[]; size?: readonly Keyframe[] };
}

const SIZE = 500;
const FRAME_RATE = 23;
/**
 * The looping movements come to rest at frame 66, four frames before this end. At 23 frames a
 * second, 70 frames last about 3.04 seconds.
 */
const LAST_FRAME = 70;

/**
 * Red, green and blue from 0 to 1, not to 255; the alpha is added where the colour is used.
 */
const INK = [0.2, 0.11, 0.07];
const BLUSH = [0.97, 0.35, 0.36];
const TEAR = [0.35, 0.71, 0.98];
const HEART = [0.92, 0.16, 0.18];

/**
 * Centres of the eyes. The y axis points down, so a negative y lies above the middle.
 */
const LEFT: Point = [-78, -42];
const RIGHT: Point = [78, -42];

/**
 * Built while the module loads, so the constants it uses must stand above it. The helpers may
 * stand below, because function declarations are hoisted.
 */
export const LOTTIE_SOURCES: Readonly<Record<number, LottieDocument>> = {
  1: face({
    mouthCurve: -64,
    eyes: eyes(),
    extras: [tear(), line([-112, -92], [-52, -112], 14), line([112, -92], [52, -112], 14)],
    head: { turn: swing(7, 5) },
  }),
  2: face({
    mouthCurve: -30,
    eyes: eyes(),
    extras: [line([-114, -112], [-50, -96], 14), line([114, -112], [50, -96], 14)],
    head: { turn: swing(-9, 2) },
  }),
  3: face({
    mouthCurve: 4,
    mouthWidth: 68,
    eyes: eyes([
      [0, [0, 0]],
      [14, [-20, 0]],
      [28, [-20, 0]],
      [42, [20, 0]],
      [54, [20, 0]],
      [64, [0, 0]],
    ]),
    head: {},
  }),
  4: face({
    mouthCurve: 74,
    eyes: eyes(),
    extras: cheeks(),
    head: { move: nod(16, 4) },
  }),
  5: face({
    mouthCurve: 104,
    mouthWidth: 108,
    eyes: [heart(LEFT), heart(RIGHT)],
    extras: cheeks(),
    head: { turn: swing(6, 4), size: pulse(100, 108, 3) },
  }),
};

/**
 * The mouth is a single Bézier curve between two corners at y 62. Both handles are displaced by
 * mouthCurve, and the middle moves by three quarters of that: 104 brings it down to 140, and -64
 * lifts it to 14.
 */
function face({ mouthCurve, mouthWidth = 88, eyes, extras = [], head }: Mood): LottieDocument {
  const mouth = stroke(
    {
      v: [
        [-mouthWidth, 62],
        [mouthWidth, 62],
      ],
      o: [
        [34, mouthCurve],
        [0, 0],
      ],
      i: [
        [0, 0],
        [-34, mouthCurve],
      ],
    },
    18,
  );
  // The layer's anchor is the face's own origin, placed at 250, 250 on the canvas. Keyframes in
  // head.move replace that position entirely, so they have to contain the middle themselves.
  return {
    v: '5.7.0',
    nm: 'rating',
    fr: FRAME_RATE,
    ip: 0,
    op: LAST_FRAME,
    w: SIZE,
    h: SIZE,
    assets: [],
    layers: [
      {
        ty: 4,
        ind: 1,
        nm: 'face',
        sr: 1,
        st: 0,
        ip: 0,
        op: LAST_FRAME,
        bm: 0,
        ks: {
          a: still([0, 0]),
          p: head.move ? moving(head.move) : still([SIZE / 2, SIZE / 2]),
          s: head.size ? moving(head.size) : still([100, 100]),
          r: head.turn ? moving(head.turn) : still([0]),
          o: still([100]),
        },
        // The first one lies on top.
        shapes: [...extras, ...eyes, mouth, disc()],
      },
    ],
  };
}

function disc(): Shape {
  const glow = { t: 2, s: still([-40, -80]), e: still([150, 220]), o: still([100]), r: 1 };
  // Three colour stops of four numbers each: the offset, then red, green and blue. The offsets are
  // 0, 0.6 and 1, and p in the gradient must match the number of stops.
  const colours = [0, 1, 0.93, 0.55, 0.6, 1, 0.79, 0.23, 1, 0.98, 0.57, 0.12];
  return group([
    ellipse([0, 0], [424, 424]),
    { ty: 'gf', ...glow, g: { p: 3, k: still(colours) } },
  ]);
}

/** Two eyes that blink, and look about when told where. */
function eyes(gaze?: readonly Keyframe[]): Shape[] {
  // The lids close by squeezing the eye to a tenth of its height at frame 23, one second in, and
  // are open again three frames later.
  const blink: Keyframe[] = [
    [0, [100, 100]],
    [20, [100, 100]],
    [23, [100, 10]],
    [26, [100, 100]],
    [LAST_FRAME - 4, [100, 100]],
  ];
  // Each ellipse is drawn around its group's origin and the group is moved into place. Scaling
  // therefore squeezes the eye about its own centre; drawn in place, it would slide towards the
  // middle of the face.
  return [LEFT, RIGHT].map(([x, y]) =>
    group([ellipse([0, 0], [42, 56]), fill(INK)], {
      p: gaze
        ? moving(gaze.map(([frame, [dx = 0, dy = 0]]) => [frame, [x + dx, y + dy]]))
        : still([x, y]),
      s: moving(blink),
    }),
  );
}

function heart(place: Point): Shape {
  const outline = {
    c: true,
    v: [
      [0, -18],
      [44, -26],
      [0, 48],
      [-44, -26],
    ],
    o: [
      [8, -30],
      [8, 30],
      [-16, -14],
      [-4, -32],
    ],
    i: [
      [-8, -30],
      [4, -32],
      [16, -14],
      [-8, 30],
    ],
  };
  // The outline lies around the origin, so the beating grows it from its own middle, five times to
  // 124 percent.
  return group([{ ty: 'sh', ks: { a: 0, k: outline } }, fill(HEART)], {
    p: still(place),
    s: moving(pulse(100, 124, 5)),
  });
}

function cheeks(): Shape[] {
  return [-132, 132].map((x) => group([ellipse([x, 22], [58, 36]), fill(BLUSH, 45)]));
}

/**
 * The tear falls between frames 12 and 44 and is fully transparent by 44. Its jump back to the top
 * by 46 is therefore unseen, and the next loop starts where this one ended.
 */
function tear(): Shape {
  return group([ellipse([0, 0], [28, 38]), fill(TEAR)], {
    p: moving([
      [0, [92, 0]],
      [12, [92, 0]],
      [44, [98, 128]],
      [46, [92, 0]],
    ]),
    o: moving([
      [0, [0]],
      [10, [0]],
      [16, [100]],
      [38, [100]],
      [44, [0]],
    ]),
  });
}

/**
 * Zero handles keep the curve straight.
 */
function line(from: Point, to: Point, width: number): Shape {
  return stroke(
    {
      v: [from, to],
      o: [
        [0, 0],
        [0, 0],
      ],
      i: [
        [0, 0],
        [0, 0],
      ],
    },
    width,
  );
}

/**
 * The handles in o and i are relative to their vertices, and the three lists must be equally long.
 */
function stroke(path: { v: Point[]; o: Point[]; i: Point[] }, width: number): Shape {
  return group([
    { ty: 'sh', ks: { a: 0, k: { c: false, ...path } } },
    { ty: 'st', c: still([...INK, 1]), o: still([100]), w: still([width]), lc: 2, lj: 2 },
  ]);
}

function ellipse(place: Point, size: Point): Shape {
  return { ty: 'el', d: 1, p: still(place), s: still(size) };
}

function fill(colour: readonly number[], opacity = 100): Shape {
  return { ty: 'fl', c: still([...colour, 1]), o: still([opacity]), r: 1 };
}

/**
 * The caller's transform is spread last, so it replaces single defaults and keeps the others. The
 * transform stands as the last item of the group.
 */
function group(items: Shape[], transform: Shape = {}): Shape {
  const rest = {
    p: still([0, 0]),
    a: still([0, 0]),
    s: still([100, 100]),
    r: still([0]),
    o: still([100]),
  };
  return { ty: 'gr', it: [...items, { ty: 'tr', ...rest, ...transform }] };
}

/** To one side and the other, and back to rest. */
function swing(degrees: number, times: number): Keyframe[] {
  // For 7 degrees and 5 times a cycle lasts 13.2 frames: -7 at 3.3, 7 at 9.9, and 0 again at 13.2,
  // where the next cycle begins.
  return repeat(times, (frame, length) => [
    [frame, [0]],
    [frame + length / 4, [-degrees]],
    [frame + (length * 3) / 4, [degrees]],
  ]).concat([[LAST_FRAME - 4, [0]]]);
}

/**
 * Gives full canvas positions: a depth of 16 goes from 250, 250 to 250, 266 and back.
 */
function nod(depth: number, times: number): Keyframe[] {
  const middle = SIZE / 2;
  return repeat(times, (frame, length) => [
    [frame, [middle, middle]],
    [frame + length / 2, [middle, middle + depth]],
  ]).concat([[LAST_FRAME - 4, [middle, middle]]]);
}

/**
 * From 100 to 108 three times, the peaks fall on frames 11, 33 and 55.
 */
function pulse(from: number, to: number, times: number): Keyframe[] {
  return repeat(times, (frame, length) => [
    [frame, [from, from]],
    [frame + length / 2, [to, to]],
  ]).concat([[LAST_FRAME - 4, [from, from]]]);
}

/**
 * Divides frames 0 to 66 evenly and passes each cycle its first frame and length. A cycle leaves
 * out its own end, which is the next one's start; the callers add the closing keyframe at 66.
 */
function repeat(times: number, cycle: (frame: number, length: number) => Keyframe[]): Keyframe[] {
  const length = (LAST_FRAME - 4) / times;
  return Array.from({ length: times }, (_, index) => cycle(index * length, length)).flat();
}

/**
 * A single number is unwrapped, so [100] becomes 100, while longer values stay arrays.
 */
function still(value: readonly number[]): Shape {
  return { a: 0, k: value.length === 1 ? value[0] : value };
}

/**
 * Each keyframe carries the same easing, so every movement starts and stops softly.
 */
function moving(keyframes: readonly Keyframe[]): Shape {
  const ease = { i: { x: [0.6], y: [1] }, o: { x: [0.4], y: [0] } };
  return { a: 1, k: keyframes.map(([t, s]) => ({ t, s, ...ease })) };
}
