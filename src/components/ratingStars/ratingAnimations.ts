/*
 * Builds the rating documents in code when the module loads. Each entry describes a mood, and
 * `face` joins its eyes, extras and head movement with a mouth and the disc behind them. The
 * head's keyframes come from `swing`, `nod` and `pulse`, which share `repeat` and fill frames 0 to
 * 66, so the last four are at rest.
 */
import type { LottieDocument } from '@/components/lottie/Animation';
import {
  ellipse,
  fill,
  gradientFill,
  group,
  type Keyframe,
  lottieDrawing,
  movement,
  type Point,
  path,
  type Shape,
  stroke,
} from '@/components/lottie/lottieDrawing';

// Five faces, one for each rating, as Lottie documents. Each moves for three seconds and ends in
// the pose in which it begins. Positions are measured from the middle of the face.

interface Mood {
  /** Downwards at the middle is a smile. */
  mouthCurve: number;
  mouthWidth?: number;
  eyes: Shape[];
  extras?: Shape[];
  head: { turn?: readonly Keyframe[]; move?: readonly Keyframe[]; size?: readonly Keyframe[] };
}

const SIZE = 500;
const FRAME_RATE = 23;
const LAST_FRAME = 70;

const INK = [0.2, 0.11, 0.07, 1] as const;
const BLUSH = [0.97, 0.35, 0.36, 1] as const;
const TEAR = [0.35, 0.71, 0.98, 1] as const;
const HEART = [0.92, 0.16, 0.18, 1] as const;

const LEFT: Point = [-78, -42];
const RIGHT: Point = [78, -42];

const moving = movement([0.4, 0], [0.6, 1]);

/**
 * Evaluated at module load, so the constants above must come before it; the functions below are
 * hoisted. A key outside 1 to 5 yields undefined.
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

function face({ mouthCurve, mouthWidth = 88, eyes, extras = [], head }: Mood): LottieDocument {
  // Both handles pull by `mouthCurve`, so the middle of the mouth lies three quarters of it from
  // the corners: 74 gives 62 + 55.5 = 117.5, and -64 gives 62 - 48 = 14, a frown.
  const mouth = path({
    corners: [
      [-mouthWidth, 62],
      [mouthWidth, 62],
    ],
    leaving: [
      [34, mouthCurve],
      [0, 0],
    ],
    arriving: [
      [0, 0],
      [-34, mouthCurve],
    ],
  });
  // Lottie paints earlier shapes over later ones, so the disc has to come last or it would cover
  // the face.
  return lottieDrawing({
    name: 'rating',
    size: SIZE,
    frameRate: FRAME_RATE,
    lastFrame: LAST_FRAME,
    transform: {
      place: head.move ? moving(head.move) : [SIZE / 2, SIZE / 2],
      scale: head.size && moving(head.size),
      turn: head.turn && moving(head.turn),
    },
    shapes: [...extras, ...eyes, group([mouth, stroke(INK, 18)]), disc()],
  });
}

function disc(): Shape {
  const glow = gradientFill({
    type: 'radial',
    from: [-40, -80],
    to: [150, 220],
    stops: [
      [0, [1, 0.93, 0.55, 1]],
      [0.6, [1, 0.79, 0.23, 1]],
      [1, [0.98, 0.57, 0.12, 1]],
    ],
  });
  return group([ellipse([424, 424]), glow]);
}

/** Two eyes that blink, and look about when told where. */
function eyes(gaze?: readonly Keyframe[]): Shape[] {
  // Closing and opening take three frames each. A height of 10% leaves 5.6 of 56, a thin line. In
  // the face for 3 this happens while the gaze rests to the left, from frame 14 to 28.
  const blink: Keyframe[] = [
    [0, [100, 100]],
    [20, [100, 100]],
    [23, [100, 10]],
    [26, [100, 100]],
    [LAST_FRAME - 4, [100, 100]],
  ];
  return [LEFT, RIGHT].map(([x, y]) =>
    group([ellipse([42, 56]), fill(INK)], {
      place: gaze
        ? moving(gaze.map(([frame, [dx = 0, dy = 0]]) => [frame, [x + dx, y + dy]]))
        : [x, y],
      scale: moving(blink),
    }),
  );
}

function heart(place: Point): Shape {
  const outline = path({
    isClosed: true,
    corners: [
      [0, -18],
      [44, -26],
      [0, 48],
      [-44, -26],
    ],
    leaving: [
      [8, -30],
      [8, 30],
      [-16, -14],
      [-4, -32],
    ],
    arriving: [
      [-8, -30],
      [4, -32],
      [16, -14],
      [-8, 30],
    ],
  });
  return group([outline, fill(HEART)], { place, scale: moving(pulse(100, 124, 5)) });
}

function cheeks(): Shape[] {
  return [-132, 132].map((x) => group([ellipse([58, 36], [x, 22]), fill(BLUSH, 45)]));
}

function tear(): Shape {
  // The drop falls until frame 44 and is back at its start by 46. Its opacity reaches 0 at 44,
  // which hides the way back, so the two tracks have to change together.
  return group([ellipse([28, 38]), fill(TEAR)], {
    place: moving([
      [0, [92, 0]],
      [12, [92, 0]],
      [44, [98, 128]],
      [46, [92, 0]],
    ]),
    opacity: moving([
      [0, [0]],
      [10, [0]],
      [16, [100]],
      [38, [100]],
      [44, [0]],
    ]),
  });
}

function line(from: Point, to: Point, width: number): Shape {
  return group([path({ corners: [from, to] }), stroke(INK, width)]);
}

/** To one side and the other, and back to rest. */
function swing(degrees: number, times: number): Keyframe[] {
  // For `swing(7, 5)` a cycle has 66 / 5 = 13.2 frames: 0° at 0, -7° at 3.3, 7° at 9.9. Negative
  // degrees start to the other side.
  return repeat(times, (frame, length) => [
    [frame, [0]],
    [frame + length / 4, [-degrees]],
    [frame + (length * 3) / 4, [degrees]],
  ]).concat([[LAST_FRAME - 4, [0]]]);
}

function nod(depth: number, times: number): Keyframe[] {
  // These places are absolute, as they replace the fixed middle that `face` uses without a `move`.
  const middle = SIZE / 2;
  return repeat(times, (frame, length) => [
    [frame, [middle, middle]],
    [frame + length / 2, [middle, middle + depth]],
  ]).concat([[LAST_FRAME - 4, [middle, middle]]]);
}

function pulse(from: number, to: number, times: number): Keyframe[] {
  return repeat(times, (frame, length) => [
    [frame, [from, from]],
    [frame + length / 2, [to, to]],
  ]).concat([[LAST_FRAME - 4, [from, from]]]);
}

function repeat(times: number, cycle: (frame: number, length: number) => Keyframe[]): Keyframe[] {
  // A cycle leaves out its own end, because the first keyframe of the next falls on it; callers
  // add the closing one at frame 66.
  const length = (LAST_FRAME - 4) / times;
  return Array.from({ length: times }, (_, index) => cycle(index * length, length)).flat();
}
