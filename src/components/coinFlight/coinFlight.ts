import { useEffect, useState } from 'react';
import {
  cancelAnimation,
  Easing,
  makeMutable,
  type SharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  COIN_FLIGHT_SHAPE_RING,
  type CoinFlightShape,
  type CoinFlightTiming,
  type CoinWay,
  coinAt,
  coinPath,
} from './flightPath';

/**
 * One clock moves the whole swarm: with an animation each for its place, size and opacity, a coin
 * would be styled several times in every frame.
 */
export interface CoinSprite {
  way: SharedValue<CoinWay>;
  /** Milliseconds since the start, the same for all coins of a swarm. Below 0 they are hidden. */
  clock: SharedValue<number>;
}

interface CoinFlight {
  startX: number;
  startY: number;
  targetX: number;
  targetY: number;
  timing?: CoinFlightTiming;
  shape?: Partial<CoinFlightShape>;
  onArrive?: () => void;
  onComplete?: () => void;
}

export const COIN_FLIGHT_TIMING_FLOATY: CoinFlightTiming = { burst: 300, fly: 950, fade: 200 };
export const COIN_FLIGHT_TIMING_ONSCREEN: CoinFlightTiming = { burst: 300, fly: 1000, fade: 220 };

const COIN_FLIGHT_COUNT = 5;
const HIDDEN = -1;

/** The hidden coins of one owner: made once, and used for every flight. */
export function useCoinFlightSwarm(startX = 0, startY = 0): readonly CoinSprite[] {
  const [coins] = useState(() => {
    const clock = makeMutable(HIDDEN);
    return Array.from({ length: COIN_FLIGHT_COUNT }, () => ({
      way: makeMutable(restingAt(startX, startY)),
      clock,
    }));
  });
  useEffect(() => () => cancelCoinFlight(coins), [coins]);
  return coins;
}

/**
 * Bursts the coins apart, flies them to the target and fades them there. A flight that is
 * cancelled, reset or replaced calls nobody back.
 */
export function runCoinFlight(coins: readonly CoinSprite[], flight: CoinFlight): void {
  const { timing = COIN_FLIGHT_TIMING_FLOATY, onArrive, onComplete } = flight;
  const shape = { ...COIN_FLIGHT_SHAPE_RING, ...flight.shape };
  const start = { x: flight.startX, y: flight.startY };
  const target = { x: flight.targetX, y: flight.targetY };

  const [coin] = coins;
  if (!coin) {
    onArrive?.();
    onComplete?.();
    return;
  }

  resetCoinFlight(coins, start.x, start.y);
  coins.forEach(({ way }, index) => {
    const path = coinPath(index, coins.length, start, target, shape);
    way.set({ ...shape, ...path, start, timing });
  });

  const runTo = (end: number, duration: number, onEnd?: () => void) =>
    withTiming(end, { duration, easing: Easing.linear }, (isFinished) => {
      'worklet';
      if (isFinished && onEnd) scheduleOnRN(onEnd);
    });
  const landing = timing.burst + timing.fly;
  coin.clock.set(0);
  coin.clock.set(
    withSequence(
      runTo(landing, landing, onArrive),
      runTo(landing + timing.fade, timing.fade, onComplete),
    ),
  );
}

/** How a coin is drawn at this moment. */
export function looksOf({ way, clock }: CoinSprite) {
  'worklet';
  return coinAt(way.get(), clock.get());
}

/** Hides the coins at a point. */
export function resetCoinFlight(coins: readonly CoinSprite[], x: number, y: number): void {
  for (const { way, clock } of coins) {
    clock.set(HIDDEN);
    way.set(restingAt(x, y));
  }
}

/** Stops the coins where they are. */
export function cancelCoinFlight(coins: readonly CoinSprite[]): void {
  for (const { clock } of coins) cancelAnimation(clock);
}

function restingAt(x: number, y: number): CoinWay {
  const start = { x, y };
  return {
    start,
    burst: start,
    landing: start,
    burstScale: 1,
    landScale: 1,
    timing: COIN_FLIGHT_TIMING_FLOATY,
  };
}
