/*
 * Turns the requested variant, the focus and the scroll offset into the distance by which the
 * banner pushes the content. Effects, timers and the spring's rest all feed events into `send`,
 * which steps the state machine and copies its result to shared values. Those set the spring's
 * target and decide whether scrolling counts, and the spring's rest in turn sends the next event.
 */
import { useEffect, useRef, useState } from 'react';
import { type SharedValue, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useLatest } from '@/components/lifecycle/useLatest';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { PUSH_OVERSHOOT } from '@/screens/home/chrome/bannerMotion';
import { bannerScrollTuck } from '@/screens/home/chrome/sceneBannerReserve';
import { clamp } from '@/values/clamp';
import type { StreakBannerVariant } from '../offer/variants';
import { HIDDEN, isHolding, isRetracting, type MotionEvent, nextMotion } from './motionMachine';
import { SPRING_REST_DISTANCE } from './springStep';
import { useBannerScrollBase } from './useBannerScrollBase';
import { useSpringFollow } from './useSpringFollow';

interface PushInputs {
  bannerScrollY: SharedValue<number>;
  pushMax: number;
  variant: StreakBannerVariant;
  focused: boolean;
  /** How long a banner that has landed ignores scrolling. */
  holdMs: number;
}

const BANNER_RETRACT_TIMEOUT_MS = 1500;

/** Runs `nextMotion` over the spring, the scroll base and two timers. */
export function useBannerPush({ bannerScrollY, pushMax, variant, focused, holdMs }: PushInputs) {
  const [state, setState] = useState(HIDDEN);
  // Holds the newest state outside rendering, so that two events sent before the next render build
  // on each other.
  const stateRef = useRef(HIDDEN);
  const rendered = state.phase !== 'hidden';

  const isEntered = useSharedValue(false);
  const isReleased = useSharedValue(true);
  const isLanding = useSharedValue(false);
  const { scrollBase, rebase, armLanding } = useBannerScrollBase(bannerScrollY, rendered);

  const send = (event: MotionEvent) => {
    const [next, action] = nextMotion(stateRef.current, event);
    stateRef.current = next;
    if (action === 'armLanding') armLanding();
    if (action === 'rebase') rebase();
    isLanding.set(next.isLanding);
    isReleased.set(next.phase === 'hidden');
    isEntered.set(next.phase === 'shown');
    setState(next);
  };
  useTimeout(isHolding(state) ? holdMs : null, () => send({ type: 'holdEnded' }));
  // Keeps an exit or a swap from hanging if the spring never reports its rest. A report that comes
  // after the phase has moved on to `shown` or `hidden` changes nothing.
  useTimeout(isRetracting(state) ? BANNER_RETRACT_TIMEOUT_MS : null, () =>
    send({ type: 'retracted' }),
  );

  const pushCeiling = pushMax + PUSH_OVERSHOOT;
  const enterTarget = useDerivedValue(() => (isEntered.get() ? pushMax : 0));
  // A chase rests exactly on its target, so a positive position means the full push and zero means
  // fully out.
  const enterPush = useSpringFollow(enterTarget, -PUSH_OVERSHOOT, pushCeiling, (position) =>
    send({ type: position > 0 ? 'arrived' : 'retracted' }),
  );
  const bannerPush = useDerivedValue(() => {
    // Hiding takes effect at once, even if the spring has yet to run back to zero.
    if (isReleased.get()) return 0;
    const tuck = isLanding.get() ? 0 : bannerScrollTuck(bannerScrollY.get(), scrollBase.get());
    // The spring may swing below zero but the push may not. An entrance of 60 with a tuck of 20
    // gives 40, and with a tuck of 75 it gives 0.
    return clamp(enterPush.get() - tuck, 0, pushCeiling);
  });

  const sendRef = useLatest(send);
  // Measures where the banner is at the moment of the request, since the machine picks between an
  // animated change and an instant one by that.
  useEffect(() => {
    const entered = enterPush.get();
    const isPushing = bannerPush.get() > SPRING_REST_DISTANCE;
    const isScrolledAway = !isPushing && entered >= pushMax - SPRING_REST_DISTANCE;
    const isOutOfSight = isScrolledAway || Math.abs(entered) <= SPRING_REST_DISTANCE;
    sendRef.current({ type: 'asked', variant, focused, isPushing, isOutOfSight });
  }, [variant, focused, pushMax, enterPush, bannerPush, sendRef]);

  const { displayedVariant, landed } = state;
  return { displayedVariant, rendered, landed, enterPush, bannerPush, scrollBase };
}
