import { isRecord } from '@/values/records';
import type { LottieDocument } from './Animation';
import type { LottieColor } from './lottieColor';

// The parts of the Lottie format that the app's own drawings are made of. Every value can stay as
// it is or come from `movement`.

export type Point = readonly [x: number, y: number];
export type Keyframe = readonly [frame: number, value: readonly number[]];
export type Shape = Record<string, unknown>;

interface Moving {
  a: 1;
  k: object[];
}

type Value = number | readonly number[] | Moving;

/** Where a part stands in what holds it; `anchor` is the point that it turns and grows around. */
interface Transform {
  place?: Value;
  anchor?: Value;
  /** In percent, as `opacity` is. */
  scale?: Value;
  /** In degrees. */
  turn?: Value;
  opacity?: Value;
}

interface Drawing {
  name: string;
  size: number;
  frameRate: number;
  lastFrame: number;
  transform?: Transform;
  /** The first one lies on top, also within a group. */
  shapes: Shape[];
}

export function lottieDrawing({
  name,
  size,
  frameRate,
  lastFrame,
  transform = {},
  shapes,
}: Drawing): LottieDocument {
  const layer = {
    ty: 4,
    ind: 1,
    nm: name,
    sr: 1,
    st: 0,
    ip: 0,
    // One frame more keeps the drawing there when it has come to its end.
    op: lastFrame + 1,
    bm: 0,
    ks: transformed(transform),
    shapes,
  };
  const document = { v: '5.7.0', nm: name, fr: frameRate, ip: 0, op: lastFrame, w: size, h: size };
  return { ...document, assets: [], layers: [layer] };
}

export function group(items: Shape[], transform: Transform = {}): Shape {
  return { ty: 'gr', it: [...items, { ty: 'tr', ...transformed(transform) }] };
}

export function ellipse(size: Value, place: Value = [0, 0]): Shape {
  return { ty: 'el', d: 1, p: property(place), s: property(size) };
}

interface Outline {
  corners: Point[];
  /** From each corner, the handles of the curves that leave it and arrive at it. */
  leaving?: Point[];
  arriving?: Point[];
  isClosed?: boolean;
}

/** Straight where no handles are given. */
export function path({ corners, leaving, arriving, isClosed = false }: Outline): Shape {
  // The player works in these lists, so each needs its own.
  const straight = () => corners.map(() => [0, 0]);
  const outline = { c: isClosed, v: corners, o: leaving ?? straight(), i: arriving ?? straight() };
  return { ty: 'sh', ks: { a: 0, k: outline } };
}

export function fill(color: LottieColor | Moving, opacity: Value = 100): Shape {
  return { ty: 'fl', c: property(color), o: property(opacity), r: 1 };
}

interface Gradient {
  type: 'linear' | 'radial';
  from: Point;
  to: Point;
  /** Each at its share of the way. */
  stops: readonly (readonly [at: number, color: LottieColor])[];
}

export function gradientFill({ type, from, to, stops }: Gradient): Shape {
  const colors = stops.flatMap(([at, [red, green, blue]]) => [at, red, green, blue]);
  const opacities = stops.flatMap(([at, [, , , alpha]]) => [at, alpha]);
  const isOpaque = stops.every(([, [, , , alpha]]) => alpha === 1);
  return {
    ty: 'gf',
    t: type === 'linear' ? 1 : 2,
    s: property(from),
    e: property(to),
    o: property(100),
    r: 1,
    // A player draws opacities, even full ones, through a mask.
    g: { p: stops.length, k: property(isOpaque ? colors : [...colors, ...opacities]) },
  };
}

/** A line with round ends and corners. */
export function stroke(color: LottieColor, width: Value): Shape {
  return { ty: 'st', c: property(color), o: property(100), w: property(width), lc: 2, lj: 2 };
}

/**
 * Makes the values that move. The two handles shape the timing between keyframes, as those of a
 * CSS curve do.
 */
export function movement([leaveX, leaveY]: Point, [arriveX, arriveY]: Point) {
  const ease = { o: { x: [leaveX], y: [leaveY] }, i: { x: [arriveX], y: [arriveY] } };
  return (keyframes: readonly Keyframe[]): Moving => ({
    a: 1,
    k: keyframes.map(([t, s]) => ({ t, s, ...ease })),
  });
}

export function property(value: Value): Shape {
  return isRecord(value) ? value : { a: 0, k: value };
}

function transformed({
  place = [0, 0],
  anchor = [0, 0],
  scale = [100, 100],
  turn = 0,
  opacity = 100,
}: Transform): Shape {
  return {
    p: property(place),
    a: property(anchor),
    s: property(scale),
    r: property(turn),
    o: property(opacity),
  };
}
