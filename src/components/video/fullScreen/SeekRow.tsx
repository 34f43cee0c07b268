/*
 * Shows how far a video has played, as a bar and as two times, and lets the user move along it.
 * Times come in as seconds and go to the slider and the formatter as milliseconds; touches and
 * keys go out through `onSeek` as a share of the duration.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { type SeekListener, seekAreaStyle } from '@/components/video/useSeekArea';
import { useSeekSlider } from '@/components/video/useSeekSlider';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { formatDuration } from '@/values/formatDuration';

interface SeekRowProps {
  isLoaded: boolean;
  elapsed: number;
  /**
   * In seconds; 0 if it is not known, even for a loaded video.
   */
  duration: number;
  onSeek: SeekListener;
}

const UNKNOWN_TIME = '--:--';

/** The seek bar between the elapsed and the remaining time. */
export function SeekRow({ isLoaded, elapsed, duration, onSeek }: SeekRowProps) {
  const slider = useSeekSlider(onSeek, { elapsed: elapsed * 1000, duration: duration * 1000 });
  // Guards against dividing by a duration of 0, and against a position past the end. 150 s of 600
  // give 0.25, a fill of 25%.
  const share = isLoaded && duration > 0 ? Math.min(elapsed / duration, 1) : 0;

  // The props after `slider` override its own, so no drag starts before the video is loaded. A
  // drag that is taken away gets no release; `onResponderTerminate` reports the end of the hold
  // instead, or the player would go on ignoring progress.
  return (
    <View style={styles.row}>
      <Text testID="video_elapsed" style={styles.time}>
        {isLoaded ? formatDuration(elapsed * 1000) : UNKNOWN_TIME}
      </Text>
      <View
        testID="video_seek_bar"
        {...slider}
        aria-disabled={!isLoaded}
        onStartShouldSetResponder={() => isLoaded}
        onResponderTerminate={() => onSeek(share, false)}
        style={[styles.reach, seekAreaStyle]}
      >
        <View style={[styles.track, !isLoaded && styles.idleTrack]}>
          <View style={[styles.fill, { width: `${share * 100}%` }]} />
        </View>
      </View>
      <Text testID="video_remaining" style={styles.time}>
        {isLoaded ? formatDuration(Math.max(0, duration - elapsed) * 1000) : UNKNOWN_TIME}
      </Text>
    </View>
  );
}

/**
 * The track takes no touches, so that a touch's place is measured from the view around it, as
 * `useSeekArea` expects. Digits of equal width keep the bar from shifting as the time runs.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: S(8) },
  time: {
    ...typographyTokens.body3,
    minWidth: S(40),
    color: palette.white,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    userSelect: 'none',
  },
  reach: { flex: 1, paddingVertical: S(16) },
  track: {
    height: S(4),
    borderRadius: S(2),
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  idleTrack: { backgroundColor: 'rgba(255, 255, 255, 0.1)' },
  fill: { height: '100%', backgroundColor: palette.white },
});
