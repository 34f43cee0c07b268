/*
 * Draws a single pressable picture across the column, less a margin on both sides. Its height
 * follows from a ratio, taken from the item, then the prop, then the default. An item without a
 * picture draws nothing.
 */
import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import type { HomeItem } from '@/services/home/homeFormat';
import { positiveRatio } from '@/services/home/normalizeSections';
import { spacing, theme } from '@/theme/theme';
import type { ItemPress } from './widgetProps';

interface ImageBannerWidgetProps {
  item?: HomeItem;
  /** Width ÷ height; the item's own wins. */
  aspectRatio?: number;
  onPress?: ItemPress;
}

const DEFAULT_ASPECT_RATIO = 2.9;

export function ImageBannerWidget({
  item,
  aspectRatio = DEFAULT_ASPECT_RATIO,
  onPress,
}: ImageBannerWidgetProps) {
  const width = useColumnWidth() - 2 * spacing.md;
  if (!item?.image) return null;
  // A width of 348 at the default 2.9 gives a height of 120. An own ratio of 0 is passed over,
  // which also avoids dividing by it.
  const height = width / (positiveRatio(item.aspect_ratio) ?? aspectRatio);

  return (
    <Pressable
      aria-label={item.title || item.name || 'Banner'}
      activeOpacity={0.9}
      onPress={() => onPress?.(item)}
      style={[styles.banner, { width, height }]}
    >
      <OptimizedImage
        uri={item.image}
        recyclingKey={item.image}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    marginTop: spacing.lg,
    marginHorizontal: spacing.md,
    borderRadius: theme.borderRadius.lg,
    overflow: 'hidden',
  },
});
