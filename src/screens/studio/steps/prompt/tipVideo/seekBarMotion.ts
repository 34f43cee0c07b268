/*
 * Turns the shared values of the seek bar into animated styles and fades the bar in once there is
 * a duration. The styles follow the playhead and the finger without a React render. Only readiness
 * also becomes React state, because the bar needs it for `pointerEvents`.
 */
import { useState } from 'react';
import {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useAnimationCleanup } from '@/components/motion/animated';
import { M } from '@/platform/display/scaling';
import type { TrackBox } from './usePromptTipSeekGesture';

const TRACK_REST_HEIGHT = M(3);
export const TRACK_ACTIVE_HEIGHT = M(6);
const THUMB_REST_SCALE = 0.55;
const APPEAR_MS = 180;

interface SeekValues {
  progress: SharedValue<number>;
  /** 0 at rest, 1 while scrubbing. */
  grow: SharedValue<number>;
  track: SharedValue<TrackBox>;
}

export function usePromptTipSeekStyles({ progress, grow, track }: SeekValues) {
  const trackStyle = useAnimatedStyle(() => ({
    height: interpolate(grow.get(), [0, 1], [TRACK_REST_HEIGHT, TRACK_ACTIVE_HEIGHT]),
  }));
  // The fill is as wide as the track and is pushed left by the part not yet played: at progress
  // 0.25 on a track of 200 it moves by -150 and shows 50. Before the track is measured that shift
  // would be 0, so the fill stays hidden.
  const fillStyle = useAnimatedStyle(() => ({
    opacity: track.get().width > 0 ? 1 : 0,
    transform: [{ translateX: (progress.get() - 1) * track.get().width }],
  }));
  // The shift comes before the scale; the other way round, the distance would shrink with the
  // thumb.
  const thumbStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: progress.get() * track.get().width },
      { scale: interpolate(grow.get(), [0, 1], [THUMB_REST_SCALE, 1]) },
    ],
  }));
  return { trackStyle, fillStyle, thumbStyle };
}

/** There is nothing to seek in until the video has told its duration. */
export function useSeekZoneAppear(duration: SharedValue<number>) {
  const [ready, setReady] = useState(false);
  const opacity = useSharedValue(0);
  useAnimationCleanup(opacity);

  useAnimatedReaction(
    () => duration.get() > 0,
    (isKnown, wasKnown) => {
      // `wasKnown` is null on the first run, so the starting state is passed on as well.
      if (isKnown === wasKnown) return;
      opacity.set(isKnown ? withTiming(1, { duration: APPEAR_MS }) : 0);
      scheduleOnRN(setReady, isKnown);
    },
  );

  const appearStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return { ready, appearStyle };
}
