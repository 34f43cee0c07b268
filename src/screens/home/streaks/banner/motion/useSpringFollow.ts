import { useEffect, useState } from 'react';
import {
  type DerivedValue,
  type SharedValue,
  useAnimatedReaction,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatest } from '@/components/lifecycle/useLatest';
import { BANNER_ENTRANCE_SPRING } from '@/screens/home/chrome/bannerMotion';
import { type BoundedSpring, isAtRest, springStep } from './springStep';

interface FollowOptions {
  stiffness?: number;
  damping?: number;
  /** Holds back the start of a chase only; one that is under way runs on. */
  enabled?: boolean;
}

/**
 * A position that chases `target` on a spring, between two bounds (which `withSpring` lacks). It
 * asks for frames only while it moves, and tells `onRest` where it came to rest.
 */
export function useSpringFollow(
  target: DerivedValue<number>,
  lower: number,
  upper: number,
  onRest?: (position: number) => void,
  {
    stiffness = BANNER_ENTRANCE_SPRING.stiffness,
    damping = BANNER_ENTRANCE_SPRING.damping,
    enabled = true,
  }: FollowOptions = {},
): SharedValue<number> {
  const [start] = useState(() => target.get());
  const position = useSharedValue(start);
  const isChasing = useSharedValue(false);
  /** Null while the owner is not mounted, which ends a chase. */
  const spring = useSharedValue<BoundedSpring | null>(null);

  useEffect(() => {
    spring.set({ stiffness, damping, lower, upper });
  }, [spring, stiffness, damping, lower, upper]);
  useEffect(() => () => spring.set(null), [spring]);

  const onRestRef = useLatest(onRest);
  const reportRest = (at: number) => onRestRef.current?.(at);

  useAnimatedReaction(
    () => target.get(),
    (goal, previousGoal) => {
      if (!enabled || goal === previousGoal || isChasing.get()) return;
      if (isAtRest({ position: position.get(), velocity: 0 }, goal)) return;
      isChasing.set(true);

      const chase = (velocity: number, lastFrameAt: number | null) =>
        requestAnimationFrame((now) => {
          const settings = spring.get();
          if (!settings) return isChasing.set(false);
          const elapsedMs = lastFrameAt === null ? null : now - lastFrameAt;
          const from = { position: position.get(), velocity };
          const next = springStep(from, target.get(), elapsedMs, settings);
          position.set(next.position);
          if (!next.isResting) return void chase(next.velocity, now);
          isChasing.set(false);
          scheduleOnRN(reportRest, next.position);
        });
      chase(0, null);
    },
  );

  return position;
}
