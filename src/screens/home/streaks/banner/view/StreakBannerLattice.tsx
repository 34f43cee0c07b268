/*
 * Draws the rays, the petals and two gold coins of the lattice decoration. The banner's push runs
 * through a gate in a worklet, and React hears of it only when the gate flips. That state and the
 * screen's focus together decide whether the coins bob.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type DerivedValue,
  useAnimatedReaction,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { OWN_LAYER } from '@/components/motion/ownLayer';
import { S, V } from '@/platform/display/scaling';
import { PUSH_OVERSHOOT } from '@/screens/home/chrome/bannerMotion';
import { StreakBlurredCoin } from '@/screens/home/streaks/StreakBlurredCoin';
import { LatticeLeft, LatticeRight } from './latticeLeaves';
import { StreakBannerRays } from './StreakBannerRays';
import { useBob } from './useBob';

interface StreakBannerLatticeProps {
  topInset: number;
  bannerVisual: DerivedValue<number>;
  isFocused: boolean;
}

/**
 * Different swing times and a later start keep the coins out of step. Both objects live outside
 * the component because `useBob` lists its object as an effect dependency, and a new one for each
 * render would restart that effect.
 */
const LEFT_BOB = { amplitude: V(4), swingMs: 2400, delayMs: 0 };
const RIGHT_BOB = { amplitude: V(3), swingMs: 3100, delayMs: 700 };
/** Two thresholds, so that a push which hovers near one does not switch the coins on and off. */
const VISIBLE_ON = V(20);
/**
 * Must stay below `VISIBLE_ON`, or the gap that steadies the gate is gone.
 */
const VISIBLE_OFF = V(10);

/** Rays, petals in two corners, and two coins that bob while somebody can see them. */
export function StreakBannerLattice({
  topInset,
  bannerVisual,
  isFocused,
}: StreakBannerLatticeProps) {
  const isPushedOut = useIsPushedOut(bannerVisual);
  const leftBob = useBob(LEFT_BOB, isPushedOut && isFocused);
  const rightBob = useBob(RIGHT_BOB, isPushedOut && isFocused);
  const contentTop = PUSH_OVERSHOOT + topInset;

  return (
    <>
      <StreakBannerRays topInset={topInset} />
      <LatticeLeft />
      <LatticeRight />
      <Animated.View style={[styles.leftCoin, { top: contentTop + V(2) }, leftBob]}>
        <StreakBlurredCoin variant="gold" size={S(34)} />
      </Animated.View>
      <Animated.View style={[styles.rightCoin, { top: contentTop + V(16) }, rightBob]}>
        <View style={styles.turned}>
          <StreakBlurredCoin variant="gold" size={S(26)} />
        </View>
      </Animated.View>
    </>
  );
}

function useIsPushedOut(bannerVisual: DerivedValue<number>): boolean {
  const [isPushedOut, setPushedOut] = useState(false);
  // The worklet's own copy of the gate, which it can compare with at once instead of waiting for a
  // render.
  const gateOn = useSharedValue(false);

  useAnimatedReaction(
    () => bannerVisual.get(),
    (push) => {
      // A closed gate opens above V(20), and an open one closes at V(10) or below. A push of V(15)
      // therefore changes nothing in either state.
      const isOn = push > (gateOn.get() ? VISIBLE_OFF : VISIBLE_ON);
      // Without this, every change of the push would schedule a call to the React thread.
      if (isOn === gateOn.get()) return;
      gateOn.set(isOn);
      scheduleOnRN(setPushedOut, isOn);
    },
  );

  return isPushedOut;
}

const styles = StyleSheet.create({
  leftCoin: { ...OWN_LAYER, position: 'absolute', left: S(12) },
  rightCoin: { ...OWN_LAYER, position: 'absolute', right: S(12) },
  turned: { transform: [{ rotate: '-12deg' }] },
});
