/*
 * Keeps the row of the running flight as state: `onCelebrationEnd` sets it, the effect then
 * launches the coins, and settling clears it. `onClaim` belongs before that, as it measures the
 * anchors early for a fallback.
 */
import { useEffect, useState } from 'react';
import { useCoinFlightSwarm } from '@/components/coinFlight/coinFlight';
import { useLatest } from '@/components/lifecycle/useLatest';
import { FlightViews } from './FlightViews';
import { launchClaimFlight } from './launchClaimFlight';

/** The coins' flight from a claimed row. `onSettle` hears that row's index when it is over. */
export function useStreakClaimChoreography(onSettle: (index: number) => void) {
  const coinSprites = useCoinFlightSwarm();
  // One instance for the component's life keeps the bound refs stable; a new ref function would
  // make React detach and attach the views again.
  const [views] = useState(() => new FlightViews());
  const [flightSourceIndex, setFlightSourceIndex] = useState<number | null>(null);
  const onSettleRef = useLatest(onSettle);

  useEffect(() => {
    if (flightSourceIndex === null) return;
    // Returned as the effect's cleanup, so unmounting calls the flight off without `onSettle`.
    return launchClaimFlight(coinSprites, views, () => {
      onSettleRef.current(flightSourceIndex);
      setFlightSourceIndex(null);
    });
  }, [flightSourceIndex, coinSprites, views, onSettleRef]);

  return {
    coinSprites,
    flightSourceIndex,
    layerRef: views.bindLayer,
    coinAnchorRef: views.bindCoin,
    landingAnchorRef: views.bindLanding,
    onClaim: views.captureFlightAnchors,
    onCelebrationEnd: (index: number) => setFlightSourceIndex(index),
  };
}
