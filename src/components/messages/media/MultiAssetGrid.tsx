/*
 * Shows up to three assets as equal tiles in one row, each of which opens a pager at its own
 * place. The grid and the pager get the same list, so tile and page agree by index.
 */
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { AssetPreview, assetKey, assetLabel } from '@/components/mediaPager/AssetPreview';
import { useMediaPager } from '@/components/mediaPager/useMediaPager';
import { S } from '@/platform/display/scaling';
import type { MessageAsset } from '@/services/chat/chatMessage';
import { themedStyles } from '@/theme/themedStyles';

/**
 * Limits the tiles, not the pager: of five assets three are drawn, and the other two are reached
 * by paging.
 */
const MAX_CELLS = 3;

interface MultiAssetGridProps {
  assets: readonly MessageAsset[];
  /** Tells a screen reader whose tiles these are. */
  name: string;
}

/** The first few assets side by side; the pager that they open holds all. */
export function MultiAssetGrid({ assets, name }: MultiAssetGridProps) {
  const styles = useStyles();
  // `pager` is the element to render and `open` shows it at an index. It is drawn beside the grid,
  // not inside, where the fixed height and hidden overflow apply.
  const { pager, open } = useMediaPager({ assets, tier: 'mid', controls: 'near' });

  return (
    <>
      <View style={styles.grid}>
        {assets.slice(0, MAX_CELLS).map((asset, index) => (
          <Pressable
            key={assetKey(asset, index)}
            aria-label={`${assetLabel(asset, index, assets.length)}, ${name}`}
            activeOpacity={0.8}
            style={styles.cell}
            onPress={() => open(index)}
          >
            <AssetPreview asset={asset} />
          </Pressable>
        ))}
      </View>
      {pager}
    </>
  );
}

/**
 * The cells share the width evenly, so a single asset fills the row and three take a third each,
 * less the gaps.
 */
const useStyles = themedStyles(({ colors, spacing, borderRadius }) => ({
  grid: {
    overflow: 'hidden',
    flexDirection: 'row',
    gap: S(4),
    width: '100%',
    height: S(140),
    marginBottom: spacing.xs,
    padding: spacing.xs,
    borderRadius: borderRadius.md,
    borderWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.05)',
    backgroundColor: colors.gridBackground,
  },
  cell: {
    overflow: 'hidden',
    flex: 1,
    borderRadius: borderRadius.sm,
    backgroundColor: colors.gridItemBackground,
  },
}));
