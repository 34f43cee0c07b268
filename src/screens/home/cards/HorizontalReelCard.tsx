/*
 * Shows an item as a tall pressable card, with a video if it has a `video_url` and a still image
 * if not. The row tells each card whether it is active and whether something covers the row, and
 * playback follows from these two alone. The device tier sets the video's buffering and its
 * highest bit rate. Re-rendering is held to a few props, so that a change in the row touches just
 * the cards whose state has changed.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { tierBuffering } from '@/components/video/tierBuffering';
import { Video } from '@/components/video/Video';
import { linesFor, S } from '@/platform/display/scaling';
import { type DeviceTier, TIER_CONFIGS } from '@/services/deviceTier';
import type { HomeItem } from '@/services/home/homeFormat';
import { palette } from '@/theme/palette';
import { themedStyles } from '@/theme/themedStyles';

interface HorizontalReelCardProps {
  item: HomeItem;
  width: number;
  isActive: boolean;
  /** Another screen lies over its row. */
  isCovered?: boolean;
  onPress?: (item: HomeItem) => void;
  showTitle?: boolean;
  maxTitleLines?: number;
  deviceTier?: DeviceTier;
}

/**
 * A card 200 wide gets media 340 high; a title adds its own height below that.
 */
const HEIGHT_PER_WIDTH = 1.7;

/** A tall video that plays, muted, while it is its row's active card. */
export const HorizontalReelCard = memo(
  ReelCard,
  (before, after) =>
    before.isActive === after.isActive &&
    before.isCovered === after.isCovered &&
    before.item.id === after.item.id &&
    before.width === after.width,
);

/**
 * A function declaration is hoisted, which lets `memo` above take it before this line. That
 * comparison looks at the item's id and not its other fields, and leaves out `onPress`,
 * `showTitle`, `maxTitleLines` and `deviceTier`: a change in one of these alone does not redraw
 * the card, so a handler must stay valid after the parent has rendered again.
 */
function ReelCard({
  item,
  width,
  isActive,
  isCovered = false,
  onPress,
  showTitle = false,
  maxTitleLines = 2,
  deviceTier = 'mid',
}: HorizontalReelCardProps) {
  const styles = useStyles();
  // An empty address counts as no video, and then there is no play mark either. A covered card
  // that is still active pauses without the mark.
  const { video_url: url } = item;

  return (
    <Pressable
      aria-label={item.title || item.name || undefined}
      activeOpacity={0.9}
      onPress={() => onPress?.(item)}
      style={[styles.card, { width }]}
    >
      <View style={[styles.media, { height: HEIGHT_PER_WIDTH * width }]}>
        {url ? (
          <Video
            url={url}
            poster={item.video_thumbnail || item.avatar || item.image}
            isPaused={!isActive || isCovered}
            isMuted
            repeat
            buffering={tierBuffering(deviceTier)}
            maxBitRate={TIER_CONFIGS[deviceTier].maxBitRate}
          />
        ) : (
          <OptimizedImage uri={item.image} style={StyleSheet.absoluteFill} />
        )}
        {url && !isActive ? (
          <View testID="reel_play_mark" style={styles.playMark}>
            <Icon name="play" size={S(20)} color={palette.white} />
          </View>
        ) : null}
      </View>
      {showTitle && (
        <Text numberOfLines={linesFor(maxTitleLines)} style={styles.title}>
          {item.title}
        </Text>
      )}
    </Pressable>
  );
}

/**
 * With `pointerEvents` off, touches on the video or image go to the card's `Pressable`. The play
 * mark sets no offsets and is centred by the alignment of `media`.
 */
const useStyles = themedStyles(({ colors, spacing, borderRadius, typography }) => ({
  card: { outlineOffset: 2 },
  media: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.lg,
    overflow: 'hidden',
    backgroundColor: colors.gray,
    pointerEvents: 'none',
  },
  playMark: {
    position: 'absolute',
    width: S(44),
    height: S(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: S(22),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  title: {
    marginTop: spacing.sm,
    fontSize: S(13),
    lineHeight: S(18),
    fontWeight: typography.fontWeight.medium,
  },
}));
