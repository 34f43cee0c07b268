/*
 * Draws the seek bar at the foot of a tip video and joins its gesture to its motion. The gesture
 * writes shared values (`progress`, `grow`, `track`), and the animated styles read them, so a drag
 * moves the bar without a React render. Seeks in the player go through the callbacks of `scrub`.
 * The zone takes no touches until the duration is known.
 */
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useSharedValue } from 'react-native-reanimated';
import { useAnimationCleanup } from '@/components/motion/animated';
import { ownsSidewaysDrag } from '@/components/scrolling/ownsSidewaysDrag';
import { M, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { TRACK_ACTIVE_HEIGHT, usePromptTipSeekStyles, useSeekZoneAppear } from './seekBarMotion';
import type { AutoHideHandles } from './useAutoHideControl';
import type { PromptTipScrub } from './usePromptTipScrub';
import { type TrackBox, usePromptTipSeekGesture } from './usePromptTipSeekGesture';

/**
 * Also the distance by which the mute button and the time badge keep clear of the bottom, so a
 * change here moves them as well.
 */
export const SEEK_ZONE_HEIGHT = M(28);
/**
 * Half of the grown height, so the ends stay round both at rest and while scrubbing.
 */
const SEEK_TRACK_RADIUS = TRACK_ACTIVE_HEIGHT / 2;
const THUMB_SIZE = M(14);
const TRACK_INSET = spacing.sm;

interface PromptTipSeekBarProps {
  scrub: PromptTipScrub;
  autoHide: AutoHideHandles;
}

export function PromptTipSeekBar({ scrub, autoHide }: PromptTipSeekBarProps) {
  const { progress, duration, scrubbing } = scrub;
  const grow = useSharedValue(0);
  // A width of 0 means not yet measured; the styles and the gesture both check for it.
  const track = useSharedValue<TrackBox>({ x: 0, width: 0 });
  useAnimationCleanup(grow);

  const { ready, appearStyle } = useSeekZoneAppear(duration);
  const { trackStyle, fillStyle, thumbStyle } = usePromptTipSeekStyles({ progress, grow, track });
  const gesture = usePromptTipSeekGesture({
    progress,
    duration,
    scrubbing,
    grow,
    track,
    onScrub: scrub.scrubTo,
    onCommit: scrub.commitScrub,
    autoHide,
  });

  // The row is inset within the zone, and `x` keeps that inset. The gesture reports positions from
  // the edge of the zone, so it must subtract `x` to find the place on the track.
  const measureTrack = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    track.set({ x: layout.x, width: layout.width });

  // `pan-y` leaves vertical scrolling to the browser when a finger starts on the bar, while
  // sideways movement goes to the gesture.
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Animated.View
        testID="prompt_tip_seek_zone"
        pointerEvents={ready ? 'auto' : 'none'}
        style={[styles.zone, appearStyle]}
        {...ownsSidewaysDrag}
      >
        <View ref={scrub.barRef} style={styles.row} onLayout={measureTrack}>
          <Animated.View style={[styles.track, trackStyle]}>
            <Animated.View style={[styles.fill, fillStyle]} />
          </Animated.View>
          <Animated.View style={[styles.thumb, thumbStyle]} />
        </View>
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * The zone is far taller than the track, which gives the finger room. The track clips the fill,
 * which slides in from the left. The thumb starts half its size to the left, so its centre, not
 * its edge, marks the playhead.
 */
const styles = StyleSheet.create({
  zone: {
    position: 'absolute',
    left: S(2),
    right: S(2),
    bottom: 0,
    height: SEEK_ZONE_HEIGHT,
    zIndex: 1,
    cursor: 'pointer',
  },
  row: { flex: 1, marginHorizontal: TRACK_INSET, justifyContent: 'center', pointerEvents: 'none' },
  track: {
    borderRadius: SEEK_TRACK_RADIUS,
    backgroundColor: palette.videoProgressTrack,
    overflow: 'hidden',
  },
  fill: { flex: 1, backgroundColor: palette.white },
  thumb: {
    position: 'absolute',
    left: -THUMB_SIZE / 2,
    top: (SEEK_ZONE_HEIGHT - THUMB_SIZE) / 2,
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    backgroundColor: palette.white,
  },
});
