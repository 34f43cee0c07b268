import {
  COIN_FLIGHT_TIMING_ONSCREEN,
  type CoinSprite,
  resetCoinFlight,
  runCoinFlight,
} from '@/components/coinFlight/coinFlight';
import { rectCentreInLayer } from '@/components/coinFlight/flightAnchors';
import { COIN_FLIGHT_SHAPE_POP } from '@/components/coinFlight/flightPath';
import type { FlightViews } from './FlightViews';

const { burst, fly, fade } = COIN_FLIGHT_TIMING_ONSCREEN;

/** An animation that is interrupted, or whose page is hidden, calls nobody back. */
export const CLAIM_FLIGHT_FAILSAFE_MS = burst + fly + fade + 400;

/**
 * Calls `onSettle` exactly once: when the coins have faded, when they should have, or at once if
 * they have nowhere to start. Returns the function that calls the flight off, and that call with it.
 */
export function launchClaimFlight(
  coins: readonly CoinSprite[],
  views: Pick<FlightViews, 'resolveAnchors'>,
  onSettle: () => void,
): () => void {
  let isOver = false;
  let failsafe: ReturnType<typeof setTimeout> | undefined;

  const end = () => {
    isOver = true;
    clearTimeout(failsafe);
    resetCoinFlight(coins, 0, 0);
  };
  const settleOnce = () => {
    if (isOver) return;
    end();
    onSettle();
  };

  void views.resolveAnchors().then((anchors) => {
    if (isOver) return;
    if (!anchors) return settleOnce();

    failsafe = setTimeout(settleOnce, CLAIM_FLIGHT_FAILSAFE_MS);
    const start = rectCentreInLayer(anchors.source, anchors.layer);
    const target = rectCentreInLayer(anchors.target, anchors.layer);
    runCoinFlight(coins, {
      startX: start.x,
      startY: start.y,
      targetX: target.x,
      targetY: target.y,
      timing: COIN_FLIGHT_TIMING_ONSCREEN,
      shape: COIN_FLIGHT_SHAPE_POP,
      onComplete: settleOnce,
    });
  });
  return end;
}
