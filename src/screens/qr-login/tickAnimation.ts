import type { LottieDocument } from '@/components/Animation';
import { colorToLottie } from '@/components/loader/lottieColor';
import { palette } from '@/theme/tokens';

// A tick for a disc half as wide as the picture, and the cheer around that disc. Positions are
// measured from the middle.

type Shape = Record<string, unknown>;
type Keyframe = readonly [frame: number, value: readonly number[]];

const SIZE = 100;
const DISC_RADIUS = 25;
const FRAME_RATE = 30;
const LAST_FRAME = 49;
const SPARKS = 10;

const GREEN = palette.success[500];
const PALE_GREEN = palette.success[300];

export const TICK_SPEED = 1.35;
export const TICK_DURATION_MS = (1000 * LAST_FRAME) / FRAME_RATE / TICK_SPEED;

/** Empty in its first frame; the tick stays when it ends. */
export const tickAnimation: LottieDocument = {
  v: '5.7.0',
  nm: 'tick',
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
      nm: 'tick',
      sr: 1,
      st: 0,
      ip: 0,
      op: LAST_FRAME + 1,
      bm: 0,
      ks: { ...atRest(), p: still([SIZE / 2, SIZE / 2]) },
      shapes: [tick(), ring(), ...Array.from({ length: SPARKS }, (_, index) => spark(index))],
    },
  ],
};

function tick(): Shape {
  const corners = {
    c: false,
    v: [
      [-10, 0.5],
      [-3, 7.5],
      [10.5, -7],
    ],
    i: [
      [0, 0],
      [0, 0],
      [0, 0],
    ],
    o: [
      [0, 0],
      [0, 0],
      [0, 0],
    ],
  };
  const drawn = moving([
    [1, [0]],
    [14, [100]],
  ]);
  const pop = moving([
    [8, [100, 100]],
    [15, [118, 118]],
    [24, [100, 100]],
  ]);
  return group(
    [
      { ty: 'sh', ks: still(corners) },
      { ty: 'tm', s: still(0), e: drawn, o: still(0), m: 1 },
      stroke(palette.white, still(4.6)),
    ],
    { s: pop, o: appearing(1) },
  );
}

/** Leaves the disc and thins out. */
function ring(): Shape {
  const width = DISC_RADIUS * 2;
  const size = moving([
    [9, [width, width]],
    [32, [SIZE - 8, SIZE - 8]],
  ]);
  const thickness = moving([
    [9, [6]],
    [32, [0]],
  ]);
  return group([{ ty: 'el', d: 1, p: still([0, 0]), s: size }, stroke(GREEN, thickness)], {
    o: appearing(9),
  });
}

function spark(index: number): Shape {
  const angle = (2 * Math.PI * (index + 0.5)) / SPARKS;
  const at = (distance: number) => [Math.cos(angle) * distance, Math.sin(angle) * distance];
  // Every second one is smaller and slower.
  const [size, start] = index % 2 ? [3.4, 14] : [5, 11];
  const place = moving([
    [start, at(DISC_RADIUS)],
    [start + 26, at(SIZE / 2 - 4)],
  ]);
  const shrink = moving([
    [start, [100, 100]],
    [start + 12, [100, 100]],
    [start + 26, [0, 0]],
  ]);
  return group(
    [
      { ty: 'el', d: 1, p: still([0, 0]), s: still([size, size]) },
      { ty: 'fl', c: still(colorToLottie(index % 2 ? PALE_GREEN : GREEN)), o: still(100), r: 1 },
    ],
    { p: place, s: shrink, o: appearing(start) },
  );
}

function stroke(color: string, width: Shape): Shape {
  return { ty: 'st', c: still(colorToLottie(color)), o: still(100), w: width, lc: 2, lj: 2 };
}

function group(items: Shape[], transform: Shape): Shape {
  return { ty: 'gr', it: [...items, { ty: 'tr', ...atRest(), ...transform }] };
}

function atRest(): Shape {
  return {
    a: still([0, 0]),
    p: still([0, 0]),
    s: still([100, 100]),
    r: still(0),
    o: still(100),
  };
}

function appearing(frame: number): Shape {
  return moving([
    [frame - 1, [0]],
    [frame, [100]],
  ]);
}

function still(value: unknown): Shape {
  return { a: 0, k: value };
}

function moving(keyframes: readonly Keyframe[]): Shape {
  const ease = { i: { x: [0.3], y: [1] }, o: { x: [0.3], y: [0.2] } };
  return { a: 1, k: keyframes.map(([t, s]) => ({ t, s, ...ease })) };
}
