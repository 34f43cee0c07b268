import { useRef } from 'react';
import { type GestureResponderEvent, Platform, StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { formatDuration } from '@/values/formatDuration';

interface SeekRowProps {
  isLoaded: boolean;
  elapsed: number;
  duration: number;
  onSeek: (share: number, isHeld: boolean) => void;
}

const UNKNOWN_TIME = '--:--';

/** The seek bar between the elapsed and the remaining time. */
export function SeekRow({ isLoaded, elapsed, duration, onSeek }: SeekRowProps) {
  const width = useRef(0);
  // Once a finger has left the bar, only its place on the page is reported truly.
  const left = useRef(0);

  const seek = ({ nativeEvent }: GestureResponderEvent, isHeld: boolean) => {
    if (width.current <= 0) return;
    onSeek(Math.min(Math.max((nativeEvent.pageX - left.current) / width.current, 0), 1), isHeld);
  };
  const share = isLoaded && duration > 0 ? Math.min(elapsed / duration, 1) : 0;

  return (
    <View style={styles.row}>
      <Text testID="video_elapsed" style={styles.time}>
        {isLoaded ? formatDuration(elapsed * 1000) : UNKNOWN_TIME}
      </Text>
      <View
        testID="video_seek_bar"
        role="slider"
        aria-label="Position"
        aria-disabled={!isLoaded}
        aria-valuemin={0}
        aria-valuemax={Math.floor(duration)}
        aria-valuenow={Math.floor(elapsed)}
        onLayout={({ nativeEvent }) => {
          width.current = nativeEvent.layout.width;
        }}
        onStartShouldSetResponder={() => isLoaded}
        onResponderTerminationRequest={() => false}
        onResponderGrant={(event) => {
          left.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
          seek(event, true);
        }}
        onResponderMove={(event) => seek(event, true)}
        onResponderRelease={(event) => seek(event, false)}
        onResponderTerminate={() => onSeek(share, false)}
        style={[styles.reach, styles.ownsTouches]}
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
  reach: { flex: 1, paddingVertical: S(16), cursor: 'pointer' },
  ownsTouches: Platform.select<object>({
    web: { touchAction: 'none', userSelect: 'none' },
    default: {},
  }),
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
