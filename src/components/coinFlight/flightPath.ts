import { Easing } from 'react-native-reanimated';
import { S } from '@/platform/display/scaling';

export interface Point {
  x: number;
  y: number;
}

/** In milliseconds. */
export interface CoinFlightTiming {
  burst: number;
  fly: number;
  fade: number;
}

export interface CoinFlightShape {
  burst: 'ring' | 'fan';
  /** How far the coins burst from the start. */
  burstRadius: number;
  burstScale: number;
  landScale: number;
}

export const COIN_FLIGHT_SHAPE_RING: CoinFlightShape = {
  burst: 'ring',
  burstRadius: S(30),
  burstScale: 0.8,
  landScale: 0.3,
};

export const COIN_FLIGHT_SHAPE_POP: CoinFlightShape = {
  burst: 'fan',
  burstRadius: S(46),
  burstScale: 1,
  landScale: 0.6,
};

/** One coin's flight. */
export interface CoinWay extends Pick<CoinFlightShape, 'burstScale' | 'landScale'> {
  start: Point;
  burst: Point;
  landing: Point;
  timing: CoinFlightTiming;
}

const START_SCALE = 0.2;
const BURST_CURVE = Easing.bezierFn(0, 0, 0.58, 1);
const FLY_CURVE = Easing.bezierFn(0.25, 0.1, 0.25, 1);
const SOFT = Easing.inOut(Easing.quad);

const LANDING_SPREAD = S(6);
const FAN_START = (-5 * Math.PI) / 6;
const FAN_WIDTH = (2 * Math.PI) / 3;

/** The two points that one coin of a swarm passes: where it bursts to, and where it lands. */
export function coinPath(
  index: number,
  count: number,
  start: Point,
  target: Point,
  shape: CoinFlightShape,
): { burst: Point; landing: Point } {
  const heading = Math.atan2(target.y - start.y, target.x - start.x);
  const angle = burstAngle(index, count, heading, shape.burst);
  return {
    burst: stepFrom(start, angle, shape.burstRadius),
    landing: stepFrom(target, angle, LANDING_SPREAD),
  };
}

/** Angles are the screen's: y grows downwards, so the fan points up. */
function burstAngle(
  index: number,
  count: number,
  heading: number,
  burst: CoinFlightShape['burst'],
): number {
  if (burst === 'fan' && count > 1) return FAN_START + (index / (count - 1)) * FAN_WIDTH;
  // Half a step off the heading, which sends a single coin straight away from the target.
  return heading + ((2 * index + 1) * Math.PI) / count;
}

function stepFrom({ x, y }: Point, angle: number, distance: number): Point {
  return { x: x + distance * Math.cos(angle), y: y + distance * Math.sin(angle) };
}

/** Where and how a coin is drawn so many milliseconds after its start. Before it the coin is hidden. */
export function coinAt({ start, burst, landing, timing, ...scales }: CoinWay, elapsed: number) {
  'worklet';
  const share = (from: number, duration: number) =>
    Math.min(Math.max((elapsed - from) / Math.max(duration, 1), 0), 1);
  const bursting = share(0, timing.burst);
  const flying = share(timing.burst, timing.fly);
  const fading = share(timing.burst + timing.fly, timing.fade);
  const between = (first: number, via: number, last: number, curves: [number, number]) =>
    first + (via - first) * curves[0] + (last - via) * curves[1];
  const moved: [number, number] = [BURST_CURVE(bursting), FLY_CURVE(flying)];
  return {
    x: between(start.x, burst.x, landing.x, moved),
    y: between(start.y, burst.y, landing.y, moved),
    scale: between(START_SCALE, scales.burstScale, scales.landScale, [
      SOFT(bursting),
      SOFT(flying),
    ]),
    opacity: elapsed < 0 ? 0 : 1 - SOFT(fading),
  };
}
