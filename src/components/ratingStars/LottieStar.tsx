/*
 * Crossfades a star into a Lottie animation through one shared value, `progress`: 0 shows the
 * star, 1 the face. Both layers stay mounted on top of each other, so the animation can get ready
 * before it is wanted. An effect drives `progress` and starts the playback, and the two animated
 * styles read it.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Icon } from '@/components/icons/Icon';
import {
  Animation,
  type AnimationHandle,
  type LottieDocument,
} from '@/components/lottie/Animation';
import { useAnimationCleanup } from '@/components/motion/animated';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';

export const GIVEN_STAR = '#FFC93B';

interface LottieStarProps {
  lottieSource: LottieDocument;
  /** Shows the animation in place of the star. */
  isActive: boolean;
  starSize?: number;
  lottieSize?: number;
  onAnimationFinish?: () => void;
}

const APPEAR = { duration: 300, easing: Easing.bezier(0, 0, 0.58, 1) };
const VANISH = { duration: 250, easing: Easing.bezier(0.42, 0, 1, 1) };
const PLAY_DELAY_MS = 100;

/** A star that turns into the face for its rating. */
export const LottieStar = memo(function LottieStar({
  lottieSource,
  isActive,
  starSize = S(36),
  lottieSize = S(44),
  onAnimationFinish,
}: LottieStarProps) {
  const player = useRef<AnimationHandle>(null);
  const progress = useSharedValue(0);
  useAnimationCleanup(progress);
  // The star stays until there is a face to take its place.
  const [isReady, setReady] = useState(false);
  // An active star that still waits for `onReady` already has its colour. `isReady` is not reset,
  // so later activations go without that wait.
  const showsFace = isActive && isReady;

  useEffect(() => {
    progress.set(withTiming(showsFace ? 1 : 0, showsFace ? APPEAR : VANISH));
    if (!showsFace) return;
    // Playback starts a third of the way through the 300 ms of the fade. The cleanup cancels a
    // start that is still pending when the face has to go or the star unmounts.
    const timer = setTimeout(() => player.current?.play(), PLAY_DELAY_MS);
    return () => clearTimeout(timer);
  }, [showsFace, progress]);

  // Halfway, at 0.5, the star has opacity 0.5 and scale 0.85; at 1 it is invisible at 0.7.
  const starStyle = useAnimatedStyle(() => ({
    opacity: 1 - progress.get(),
    transform: [{ scale: 1 - 0.3 * progress.get() }],
  }));
  const faceStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: 0.5 + 0.5 * progress.get() }],
  }));
  const box = { width: lottieSize, height: lottieSize };

  return (
    <View style={box}>
      <Animated.View style={[styles.layer, starStyle]}>
        <Icon name="star" size={starSize} color={isActive ? GIVEN_STAR : palette.neutral[700]} />
      </Animated.View>
      <Animated.View style={[styles.layer, faceStyle]}>
        <Animation
          ref={player}
          source={lottieSource}
          style={box}
          onReady={() => setReady(true)}
          onAnimationFinish={onAnimationFinish}
        />
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
