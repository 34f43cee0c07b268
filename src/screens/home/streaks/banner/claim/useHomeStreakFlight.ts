/*
 * Flies the coins after a claim and decides when they are drawn. `prepare` mounts them ahead of
 * time, `launch` measures the layer and runs the flight, and `release` takes them away. Losing
 * focus ends all of it.
 */
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import {
  type CoinSprite,
  resetCoinFlight,
  runCoinFlight,
  useCoinFlightSwarm,
} from '@/components/coinFlight/coinFlight';
import { cornerFlight, measureNodeInWindow } from '@/components/coinFlight/flightAnchors';
import { useLatest } from '@/components/lifecycle/useLatest';
import { Timer } from '@/platform/lifecycle/Timer';

const FLIGHT_FAILSAFE_MS = 2200;
/**
 * One shared list, so that renders without coins hand on the same reference.
 */
const NO_COINS: readonly CoinSprite[] = [];

/** The coins that fly after a claim from the banner. They are drawn from `prepare` to `release`. */
export function useHomeStreakFlight(focused: boolean) {
  const swarm = useCoinFlightSwarm();
  const layerRef = useRef<View>(null);
  const [isPrepared, setIsPrepared] = useState(false);
  const [failsafe] = useState(() => new Timer());
  const focusedRef = useLatest(focused);
  const generationRef = useRef(0);

  const prepare = () => setIsPrepared(true);
  const release = () => {
    failsafe.stop();
    setIsPrepared(false);
  };

  const launch = async () => {
    generationRef.current += 1;
    // Measuring takes time. A later launch or a loss of focus raises the number meanwhile, and
    // this launch then stops without touching what came after it.
    const generation = generationRef.current;
    const layer = await measureNodeInWindow(layerRef.current);
    if (generation !== generationRef.current) return;
    if (!focusedRef.current || !layer) return release();

    // The screen may have been left and found again under the celebration.
    prepare();
    // Clears the coins after 2200 ms if the flight never reports its end; `release` stops this
    // timer when it does.
    failsafe.start(FLIGHT_FAILSAFE_MS, release);
    runCoinFlight(swarm, { ...cornerFlight(layer), onComplete: release });
  };

  // The cleanup does the work: it runs when focus is lost or the banner unmounts.
  useEffect(() => {
    if (!focused) return;
    return () => {
      generationRef.current += 1;
      resetCoinFlight(swarm, 0, 0);
      failsafe.stop();
      setIsPrepared(false);
    };
  }, [focused, swarm, failsafe]);

  return { coins: isPrepared ? swarm : NO_COINS, layerRef, prepare, launch, release };
}
