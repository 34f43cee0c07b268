/*
 * Draws one video as a pressable tile that plays nothing itself and hands each press to its
 * caller. With a thumbnail, only that image is drawn and no `Video` is mounted. Without one, a
 * still `Video` stands in, held to the buffering and bit rate of the `mid` tier whatever the
 * device. A dark veil and a play circle lie over either.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { tierBuffering } from '@/components/video/tierBuffering';
import { Video } from '@/components/video/Video';
import { S } from '@/platform/display/scaling';
import { TIER_CONFIGS } from '@/services/deviceTier';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';

/** In whole points: a browser leaves a black line beside a video of a broken width. */
export const VIDEO_TILE_WIDTH = Math.round(S(240));
/**
 * Worked out once when the module loads, so that all tiles pass on the same value.
 */
const BUFFERING = tierBuffering('mid');

interface VideoMessageProps {
  /** Tells a screen reader which video this is. */
  name: string;
  videoUrl: string;
  thumbnailUrl?: string;
  onPress: () => void;
}

/** A video's thumbnail, or else its first picture. It never plays in its place. */
export function VideoMessage({ name, videoUrl, thumbnailUrl, onPress }: VideoMessageProps) {
  // An empty address draws nothing, even where a thumbnail was given.
  if (!videoUrl) return null;
  return (
    <Pressable
      aria-label={`Play video, ${name}`}
      activeOpacity={0.9}
      style={styles.frame}
      onPress={onPress}
    >
      {thumbnailUrl ? (
        <OptimizedImage uri={thumbnailUrl} style={StyleSheet.absoluteFill} />
      ) : (
        <Video
          url={videoUrl}
          isStill
          buffering={BUFFERING}
          maxBitRate={TIER_CONFIGS.mid.maxBitRate}
        />
      )}
      <View style={styles.overlay}>
        <View style={styles.circle}>
          <Icon name="play" size={S(24)} color={palette.white} />
        </View>
      </View>
    </Pressable>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The frame's height follows from its width: at 240 wide it is 240 / 0.75 = 320 high.
 */
const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    width: '100%',
    maxWidth: VIDEO_TILE_WIDTH,
    aspectRatio: 0.75,
    borderRadius: theme.borderRadius.md,
    backgroundColor: palette.black,
  },
  overlay: { ...StyleSheet.absoluteFill, ...centred, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  circle: {
    ...centred,
    width: S(50),
    height: S(50),
    borderRadius: S(28),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
