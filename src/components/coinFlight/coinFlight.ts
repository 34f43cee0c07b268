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
import { COIN_FLIGHT_SHAPE_RING, type CoinFlightShape, coinPath } from './flightPath';

/** `x` and `y` are the coin's centre, counted from the layer's corner. */
export type CoinSprite = Record<'x' | 'y' | 'scale' | 'opacity', SharedValue<number>>;

/** In milliseconds. */
export interface CoinFlightTiming {
  burst: number;
  fly: number;
  fade: number;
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
const COIN_FLIGHT_START_SCALE = 0.2;
const BURST_CURVE = Easing.bezier(0, 0, 0.58, 1);
const FLY_CURVE = Easing.bezier(0.25, 0.1, 0.25, 1);

/** The hidden coins of one owner: made once, and used for every flight. */
export function useCoinFlightSwarm(startX = 0, startY = 0): readonly CoinSprite[] {
  const [coins] = useState(() =>
    Array.from({ length: COIN_FLIGHT_COUNT }, () => ({
      x: makeMutable(startX),
      y: makeMutable(startY),
      scale: makeMutable(COIN_FLIGHT_START_SCALE),
      opacity: makeMutable(0),
    })),
  );
  useEffect(() => () => cancelCoinFlight(coins), [coins]);
  return coins;
}

/**
 * Bursts the coins apart, flies them to the target and fades them there. A flight that is
 * cancelled, reset or replaced calls nobody back.
 */
export function runCoinFlight(coins: readonly CoinSprite[], flight: CoinFlight): void {
  const { burst, fly, fade } = flight.timing ?? COIN_FLIGHT_TIMING_FLOATY;
  const shape = { ...COIN_FLIGHT_SHAPE_RING, ...flight.shape };
  const start = { x: flight.startX, y: flight.startY };
  const target = { x: flight.targetX, y: flight.targetY };

  if (coins.length === 0) {
    flight.onArrive?.();
    flight.onComplete?.();
    return;
  }

  const travel = (via: number, to: number, onEnd?: (finished?: boolean) => void) =>
    withSequence(
      withTiming(via, { duration: burst, easing: BURST_CURVE }),
      withTiming(to, { duration: fly, easing: FLY_CURVE }, onEnd),
    );

  resetCoinFlight(coins, start.x, start.y);
  coins.forEach(({ x, y, scale, opacity }, index) => {
    const path = coinPath(index, coins.length, start, target, shape);
    const isLast = index === coins.length - 1;
    const onArrive = isLast ? flight.onArrive : undefined;
    const onComplete = isLast ? flight.onComplete : undefined;

    const fadeOut = (hasLanded?: boolean) => {
      'worklet';
      if (!hasLanded) return;
      if (onArrive) scheduleOnRN(onArrive);
      opacity.set(
        withTiming(0, { duration: fade }, (hasFaded) => {
          if (hasFaded && onComplete) scheduleOnRN(onComplete);
        }),
      );
    };

    opacity.set(1);
    x.set(travel(path.burst.x, path.landing.x));
    y.set(travel(path.burst.y, path.landing.y, fadeOut));
    scale.set(
      withSequence(
        withTiming(shape.burstScale, { duration: burst }),
        withTiming(shape.landScale, { duration: fly }),
      ),
    );
  });
}

/** Hides the coins at a point. */
export function resetCoinFlight(coins: readonly CoinSprite[], x: number, y: number): void {
  for (const coin of coins) {
    coin.x.set(x);
    coin.y.set(y);
    coin.scale.set(COIN_FLIGHT_START_SCALE);
    coin.opacity.set(0);
  }
}

/** Stops the coins where they are. */
export function cancelCoinFlight(coins: readonly CoinSprite[]): void {
  for (const coin of coins) Object.values(coin).forEach(cancelAnimation);
}
