/*
 * Draws the progress of one audio track and lets the user drag along it. Position and duration
 * come from the shared audio store, and a drag lays a local share over them until it ends.
 * `trackProgress` turns the three into what is drawn, and the player itself moves only on release.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { seekAreaStyle } from '@/components/video/useSeekArea';
import { useSeekSlider } from '@/components/video/useSeekSlider';
import { S } from '@/platform/display/scaling';
import { useAudioActions, useAudioPlaybackStore } from '@/services/audio/audioPlaybackStore';
import { palette } from '@/theme/palette';
import { formatDuration } from '@/values/formatDuration';
import { trackProgress } from './mediaRules';

/**
 * How far the touch area reaches past both ends of the track. The style pairs a negative margin
 * with equal padding, so the track keeps its width, and the slider is given the same margin.
 */
const SIDE_REACH = S(8);

/** The track with its two times. All of it reads 0 once another track has taken the player. */
export function AudioProgress({ uri }: { uri: string }) {
  const { seek } = useAudioActions();
  const position = useAudioPlaybackStore((state) =>
    state.currentlyPlayingId === uri ? state.currentPosition : 0,
  );
  const duration = useAudioPlaybackStore((state) =>
    state.currentlyPlayingId === uri ? state.duration : 0,
  );
  // The share of the track under the finger, or null when nothing is held, since 0 is a valid
  // place.
  const [scrub, setScrub] = useState<number | null>(null);
  const { share, elapsed, remaining } = trackProgress(position, duration, scrub);
  // While the track is held only the drawing follows. On release a share of 0.25 in a duration of
  // 200 seeks to 50; with a duration of 0 there is nothing to seek in.
  const onSeek = (sought: number, isHeld: boolean) => {
    setScrub(isHeld ? sought : null);
    if (!isHeld && duration > 0) void seek(sought * duration);
  };
  // `onResponderTerminate` is set after these props are spread, so it wins over one among them: a
  // touch that another responder takes over drops the scrub without seeking.
  const slider = useSeekSlider(onSeek, { elapsed, duration, margin: SIDE_REACH });

  return (
    <View style={styles.progress}>
      <View
        {...slider}
        onResponderTerminate={() => setScrub(null)}
        style={[styles.reach, seekAreaStyle]}
      >
        <View style={styles.track}>
          <View style={[styles.fill, { width: `${share * 100}%` }]} />
        </View>
      </View>
      <View style={styles.times}>
        <Text testID="audio_elapsed" style={styles.time}>
          {formatDuration(elapsed)}
        </Text>
        <Text testID="audio_remaining" style={styles.time}>
          {formatDuration(remaining)}
        </Text>
      </View>
    </View>
  );
}

/**
 * The times are pulled up over the lower padding of the touch area. They take no touches
 * themselves, so a finger there still reaches the slider.
 */
const styles = StyleSheet.create({
  progress: { alignSelf: 'stretch' },
  reach: { marginHorizontal: -SIDE_REACH, paddingHorizontal: SIDE_REACH, paddingVertical: S(14) },
  track: {
    overflow: 'hidden',
    height: S(4),
    borderRadius: S(2),
    backgroundColor: palette.neutral[700],
    pointerEvents: 'none',
  },
  fill: { height: '100%', backgroundColor: palette.white },
  times: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: -S(6),
    pointerEvents: 'none',
  },
  time: { fontSize: S(12), color: palette.neutral[200], fontVariant: ['tabular-nums'] },
});
