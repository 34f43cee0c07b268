/*
 * Turns a message's picture or video into what a tile needs: a still, a list key and a spoken
 * label. A video shows its thumbnail under a play mark, and falls back to its own address when the
 * thumbnail is missing or empty.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { S } from '@/platform/display/scaling';
import { type MessageAsset, MODALITY_TYPES } from '@/services/chat/chatMessage';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';

/** Fills the tile that opens the pager on this asset. */
export function AssetPreview({ asset }: { asset: MessageAsset }) {
  const isVideo = asset.type === MODALITY_TYPES.video;
  return (
    <>
      <OptimizedImage
        uri={(isVideo && asset.thumbnail_url) || asset.url}
        style={StyleSheet.absoluteFill}
      />
      {isVideo && (
        <View style={styles.overlay}>
          <Icon name="play" size={S(20)} color={palette.white} />
        </View>
      )}
    </>
  );
}

/** One address may come twice. */
export function assetKey({ url }: MessageAsset, index: number): string {
  return `${url}-${index}`;
}

/**
 * `index` counts from 0 and the label from 1: index 0 of 3 pictures reads "Open picture 1 of 3".
 */
export function assetLabel({ type }: MessageAsset, index: number, count: number): string {
  return `Open ${type === MODALITY_TYPES.video ? 'video' : 'picture'} ${index + 1} of ${count}`;
}

/**
 * The overlay takes no touches, so a press on the play mark goes to what lies beneath.
 */
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.buttonOverlay,
    pointerEvents: 'none',
  },
});
