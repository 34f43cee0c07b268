import { useLayoutEffect, useState } from 'react';
import {
  type CSSAnimationProperties,
  cubicBezier,
  Easing,
  useReducedMotion,
} from 'react-native-reanimated';
import { useIsAppActive } from '@/platform/lifecycle/useIsAppActive';

interface Bob {
  amplitude: number;
  /** One way. */
  swingMs: number;
  delayMs: number;
}

/** Quadratic, in and out. */
const CURVE = [0.455, 0.03, 0.515, 0.955] as const;

/**
 * The style of something that swings between where it stands and its lowest point, and stays where
 * it is when it stops. As keyframes it asks for no frames, of which each would cost a browser a pass
 * over the whole feed.
 */
export function useBob(bob: Bob, isWanted: boolean) {
  const isAppActive = useIsAppActive();
  const isStill = useReducedMotion();
  const isRunning = isWanted && isAppActive && !isStill;
  const [from, setFrom] = useState(-bob.amplitude);

  useLayoutEffect(() => {
    if (!isRunning) return;
    const startedAt = performance.now();
    return () => {
      const elapsedMs = performance.now() - startedAt;
      setFrom((start) => bobOffset(bob, start, elapsedMs));
    };
  }, [bob, isRunning]);

  const standing = { transform: [{ translateY: from }] };
  const swinging: CSSAnimationProperties = {
    animationName: { from: standing, to: { transform: [{ translateY: bob.amplitude }] } },
    animationDuration: bob.swingMs,
    animationDelay: bob.delayMs,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: cubicBezier(...CURVE),
  };
  return isRunning ? { ...standing, ...swinging } : standing;
}

function bobOffset({ amplitude, swingMs, delayMs }: Bob, from: number, elapsedMs: number): number {
  const swings = Math.max(0, elapsedMs - delayMs) / swingMs;
  const share = 1 - Math.abs(1 - (swings % 2));
  return from + (amplitude - from) * Easing.bezierFn(...CURVE)(share);
}
