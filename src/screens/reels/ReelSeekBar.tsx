/*
 * Draws a thin progress line at the bottom of a reel and lets the user seek on it. The shared
 * value moves the fill in an animated style, so progress needs no render of the component, while
 * touches go through `useSeekArea` to `onSeek`.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ownsUprightDrag } from '@/components/scrolling/ownsSidewaysDrag';
import { seekAreaStyle, useSeekArea } from '@/components/video/useSeekArea';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';

interface ReelSeekBarProps {
  /** In percent. */
  progress: SharedValue<number>;
  bottom: number;
  onSeek: (share: number) => void;
}

export function ReelSeekBar({ progress, bottom, onSeek }: ReelSeekBarProps) {
  const seekArea = useSeekArea(onSeek);
  // The percentage refers to the fill's own width: at a progress of 25 it is shifted by -75%, and
  // the track clips all but the left quarter.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: `${progress.get() - 100}%` }],
  }));

  return (
    <View
      testID="reel_seek_bar"
      {...seekArea}
      {...ownsUprightDrag}
      style={[styles.reach, seekAreaStyle, { bottom }]}
    >
      <View style={styles.track}>
        <Animated.View style={[styles.fill, slide]} />
      </View>
    </View>
  );
}

/**
 * The touch area is ten times as high as the visible line, which sits at its lower edge and takes
 * no touches itself.
 */
const styles = StyleSheet.create({
  reach: { position: 'absolute', left: 0, right: 0, height: S(20), justifyContent: 'flex-end' },
  track: {
    height: S(2),
    overflow: 'hidden',
    backgroundColor: theme.colors.overlayProgress,
    pointerEvents: 'none',
  },
  fill: {
    flex: 1,
    borderTopRightRadius: 5,
    borderBottomRightRadius: 5,
    backgroundColor: palette.white,
  },
});
