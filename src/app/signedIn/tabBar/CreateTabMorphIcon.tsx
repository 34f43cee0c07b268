/*
 * Cross-fades two drawings that lie on top of each other, a plus and a cross. One shared value
 * runs from 0 (menu closed) to 1 (menu open), and both animated styles read it, so the two stay in
 * step. The store's flag sets off each run. The cross is mounted only after the first frame, since
 * a closed menu does not need it yet.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { AfterFirstFrame } from '@/components/lifecycle/AfterFirstFrame';
import { useAnimationCleanup } from '@/components/motion/animated';
import { S } from '@/platform/display/scaling';
import { useStudioActionMenuStore } from '@/screens/studio/entry/studioActionMenuStore';
import { palette } from '@/theme/palette';
import { CreateTabIcon } from './tabDrawings';

const MORPH_MS = 220;
/**
 * The scale of a drawing when it is fully faded out; fully shown, it is 1.
 */
const SMALLEST = 0.8;

/** The studio's plus, which turns into a cross while the studio menu is open. */
export function CreateTabMorphIcon() {
  const isOpen = useStudioActionMenuStore((state) => state.isOpen);
  // Begins at the end that fits the current state, so a mount with the menu open does not play the
  // turn.
  const progress = useSharedValue(isOpen ? 1 : 0);
  useAnimationCleanup(progress);

  useEffect(() => {
    // A toggle in the middle of a run starts from the value reached so far, so the icon turns back
    // without a jump.
    progress.set(withTiming(isOpen ? 1 : 0, { duration: MORPH_MS }));
  }, [isOpen, progress]);

  // Halfway, at 0.5, the plus is turned by 45 degrees, at scale 0.9 and opacity 0.5.
  const plusStyle = useAnimatedStyle(() => ({
    opacity: 1 - progress.get(),
    transform: [
      { rotate: `${progress.get() * 90}deg` },
      { scale: 1 - (1 - SMALLEST) * progress.get() },
    ],
  }));
  // Runs the other way round: at 0 the cross is invisible, at -90 degrees and scale 0.8; at 1 it
  // is upright and full size. Both drawings turn clockwise as the menu opens, which makes them
  // look like one.
  const closeStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [
      { rotate: `${(progress.get() - 1) * 90}deg` },
      { scale: SMALLEST + (1 - SMALLEST) * progress.get() },
    ],
  }));

  return (
    <View style={styles.box}>
      <Animated.View style={[styles.layer, plusStyle]}>
        <CreateTabIcon width={S(44)} height={S(28)} />
      </Animated.View>
      <AfterFirstFrame>
        <Animated.View style={[styles.layer, closeStyle]}>
          <View style={styles.circle}>
            <Svg aria-hidden color={palette.white} width={S(12)} height={S(12)} viewBox="0 0 16 16">
              <Path
                d="M2.8 2.8l10.4 10.4M13.2 2.8 2.8 13.2"
                stroke="currentColor"
                strokeWidth={44 / 15}
                strokeLinecap="round"
              />
            </Svg>
          </View>
        </Animated.View>
      </AfterFirstFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  // Taller than the other drawings; its name still stands in line with theirs.
  box: { width: S(44), height: S(28), marginVertical: -S(1.5) },
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  circle: {
    width: S(28),
    height: S(28),
    borderRadius: S(14),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.neutral[700],
  },
});
