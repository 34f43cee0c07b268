/*
 * Draws one page of the pager: a rounded frame with either a player or a still image. A video gets
 * a player only while it is in reach and has an address; otherwise its thumbnail is drawn. A
 * neighbour's player is mounted already but stays paused and muted until `isActive` turns true.
 */
import { StyleSheet, View } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { tierBuffering } from '@/components/video/tierBuffering';
import { Video } from '@/components/video/Video';
import { S } from '@/platform/display/scaling';
import { useTrackGivesWay } from '@/services/audio/useTrackGivesWay';
import { type MessageAsset, MODALITY_TYPES } from '@/services/chat/chatMessage';
import { type DeviceTier, TIER_CONFIGS } from '@/services/deviceTier';
import { themedStyles } from '@/theme/themedStyles';

/**
 * Width over height: a frame 300 wide is 400 high. The pager divides by it to place its controls,
 * so both must use the same number.
 */
export const FRAME_RATIO = 0.75;

interface MediaPageProps {
  asset: MessageAsset;
  width: number;
  height: number;
  tier: DeviceTier;
  /** It is in view or next to that page. Further away a video holds no player. */
  isInReach: boolean;
  isActive: boolean;
}

export function MediaPage({ asset, width, height, tier, isInReach, isActive }: MediaPageProps) {
  const styles = useStyles();
  const { url, thumbnail_url } = asset;
  const isVideo = asset.type === MODALITY_TYPES.video;
  // Called on every page, as a hook must be; the condition goes in as an argument, and is false
  // for a picture or a page out of view.
  useTrackGivesWay(isVideo && isActive);

  // It claims its touches: on a phone they would go on to the bubble that opened the pager.
  return (
    <View style={[styles.page, { width, height }]} onStartShouldSetResponder={() => true}>
      <View style={styles.frame}>
        {isVideo && isInReach && url ? (
          <Video
            url={url}
            poster={thumbnail_url}
            isPaused={!isActive}
            isMuted={!isActive}
            buffering={{ ...tierBuffering(tier), backBufferDurationMs: 60_000 }}
            maxBitRate={TIER_CONFIGS[tier].maxBitRate}
          />
        ) : (
          <OptimizedImage uri={isVideo ? thumbnail_url : url} style={StyleSheet.absoluteFill} />
        )}
      </View>
    </View>
  );
}

/**
 * The bottom padding lifts the centred frame by half its amount.
 */
const useStyles = themedStyles(({ colors, spacing, borderRadius }) => ({
  page: { justifyContent: 'center', paddingHorizontal: spacing.md, paddingBottom: S(160) },
  frame: {
    overflow: 'hidden',
    width: '100%',
    maxHeight: '94%',
    aspectRatio: FRAME_RATIO,
    borderRadius: borderRadius.lg,
    backgroundColor: colors.mediaBackground,
  },
}));
