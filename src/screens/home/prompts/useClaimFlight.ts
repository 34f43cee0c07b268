/*
 * Runs one coin flight for each claim: it measures the layer that the coins are drawn in, asks the
 * caller for a way counted from that layer's corner, and sends the swarm along it. The caller has
 * to attach `overlayRef` to the layer and draw `coins` there.
 */
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import {
  COIN_FLIGHT_TIMING_FLOATY,
  resetCoinFlight,
  runCoinFlight,
  useCoinFlightSwarm,
} from '@/components/coinFlight/coinFlight';
import { type cornerFlight, measureNodeInWindow } from '@/components/coinFlight/flightAnchors';
import type { Point } from '@/components/coinFlight/flightPath';
import { useLatest } from '@/components/lifecycle/useLatest';

/** Counted from the corner of the coins' layer. */
export type FlightWay = ReturnType<typeof cornerFlight>;

/**
 * Flies a prompt's coins once `isClaimed` turns true. When it turns false before they have faded,
 * they vanish and nobody is told.
 */
export function useClaimFlight(
  isClaimed: boolean,
  findWay: (layer: Point) => FlightWay | Promise<FlightWay>,
  onComplete: () => void,
) {
  const coins = useCoinFlightSwarm();
  const overlayRef = useRef<View>(null);
  // Kept in refs so that callbacks made anew at every render neither restart a running flight nor
  // go stale.
  const findWayRef = useLatest(findWay);
  const onCompleteRef = useLatest(onComplete);

  useEffect(() => {
    if (!isClaimed) return;
    let isCurrent = true;
    const launchClaim = async () => {
      const layer = await measureNodeInWindow(overlayRef.current);
      const way = await findWayRef.current(layer ?? { x: 0, y: 0 });
      // The claim may have been withdrawn during either wait. Starting now would revive a swarm
      // that the cleanup has already reset.
      if (!isCurrent) return;
      runCoinFlight(coins, {
        ...way,
        timing: COIN_FLIGHT_TIMING_FLOATY,
        onComplete: () => onCompleteRef.current(),
      });
    };
    const resetSwarm = () => {
      isCurrent = false;
      resetCoinFlight(coins, 0, 0);
    };
    void launchClaim();
    return resetSwarm;
  }, [isClaimed, coins, findWayRef, onCompleteRef]);

  return { coins, overlayRef };
}
