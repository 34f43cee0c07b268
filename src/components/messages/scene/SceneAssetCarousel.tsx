/*
 * Lays out a scene's assets as a horizontal band of tiles and opens a pager at the tile that is
 * pressed. The karaoke context decides whether a narration tile comes first; a press on it
 * launches the narration and leaves the pager alone. The pager gets the same `assets` array as the
 * band, so a tile's index is also its page. It is rendered beside the scroller, not within it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { PlayIcon } from '@/components/icons/PlayIcon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { AssetPreview, assetKey, assetLabel } from '@/components/mediaPager/AssetPreview';
import { useMediaPager } from '@/components/mediaPager/useMediaPager';
import { Scroller } from '@/components/scrolling/Scroller';
import { S } from '@/platform/display/scaling';
import type { MessageAsset } from '@/services/chat/chatMessage';
import { getCachedDeviceTier } from '@/services/deviceTier';
import { themedStyles } from '@/theme/themedStyles';
import { useKaraokeLaunch } from './KaraokeLaunchProvider';

interface SceneAssetCarouselProps {
  assets: readonly MessageAsset[];
  /** Tells a screen reader whose tiles these are. */
  title?: string;
}

/**
 * A scene's pictures and videos as one band of tiles, led by the narration where there is one. A few
 * share the card's width, more are scrolled.
 */
export function SceneAssetCarousel({ assets, title }: SceneAssetCarouselProps) {
  const styles = useStyles();
  // Read once on mount, so the tier stays the same for the pager's whole life; `mid` serves where
  // none is cached yet.
  const [tier] = useState(() => getCachedDeviceTier() ?? 'mid');
  const { pager, open } = useMediaPager({ assets, tier, controls: 'low' });
  const { canLaunch, avatarUrl, launch } = useKaraokeLaunch();
  // The avatar is the tile's picture, so a missing or empty one leaves the tile out even when a
  // launch is possible.
  const hasKaraoke = canLaunch && Boolean(avatarUrl);
  // A single asset grows from 115 to 160 high only without the narration tile; beside it, both
  // must keep the same height.
  const isAlone = assets.length === 1 && !hasKaraoke;
  // With the title "The Pass", the first tile is read as "Play the narration, The Pass"; an empty
  // title adds nothing.
  const named = (name: string) => (title ? `${name}, ${title}` : name);

  return (
    <>
      <Scroller
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {hasKaraoke && (
          <Pressable
            testID="karaoke-entry"
            aria-label={named('Play the narration')}
            activeOpacity={0.85}
            style={[styles.tile, styles.first]}
            onPress={() => launch()}
          >
            <OptimizedImage uri={avatarUrl} style={StyleSheet.absoluteFill} />
            <View style={styles.badge}>
              <PlayIcon width={S(11)} height={S(11)} />
            </View>
          </Pressable>
        )}
        {assets.map((asset, index) => (
          <Pressable
            key={assetKey(asset, index)}
            aria-label={named(assetLabel(asset, index, assets.length))}
            activeOpacity={0.85}
            style={[
              styles.tile,
              styles.growing,
              isAlone && styles.alone,
              index === 0 && !hasKaraoke && styles.first,
              index === assets.length - 1 && styles.last,
            ]}
            onPress={() => open(index)}
          >
            <AssetPreview asset={asset} />
          </Pressable>
        ))}
      </Scroller>
      {pager}
    </>
  );
}

/**
 * `flexGrow` makes the strip at least as wide as the scroller, and the asset tiles then share the
 * room that is left. The narration tile does not grow. Once the tiles need more than that width,
 * they stay at 115 and scroll. Only the band's outer corners are round, so a lone asset gets both
 * `first` and `last`.
 */
const useStyles = themedStyles(({ colors, spacing, borderRadius }) => ({
  strip: { flexGrow: 1, gap: S(4), padding: spacing.sm, paddingTop: S(10) },
  tile: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    width: S(115),
    height: S(115),
    backgroundColor: colors.gridItemBackground,
  },
  growing: { flexGrow: 1 },
  alone: { height: S(160) },
  first: { borderTopLeftRadius: borderRadius.lg, borderBottomLeftRadius: borderRadius.lg },
  last: { borderTopRightRadius: borderRadius.lg, borderBottomRightRadius: borderRadius.lg },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(24),
    height: S(24),
    // A triangle looks centred a little to the right.
    paddingLeft: S(2),
    borderRadius: S(12),
    backgroundColor: colors.karaokePlayBadge,
    pointerEvents: 'none',
  },
}));
