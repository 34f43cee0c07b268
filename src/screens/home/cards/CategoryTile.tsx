/*
 * Draws a category as a picture above its name and sizes the picture by its real proportions. A
 * ratio sent with the item comes first, then one measured from an earlier load, then a default.
 * Measured ratios live in a map outside the component, so a tile mounted again starts at the right
 * height without a jump.
 */
import type { ImageLoadEventData } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PictureInitial } from '@/components/cards/PictureInitial';
import { Pressable } from '@/components/controls/Pressable';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { linesFor, V } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { positiveRatio } from '@/services/home/normalizeSections';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';

interface CategoryTileProps {
  item: HomeItem;
  width: number;
  onPress?: (item: HomeItem) => void;
}

/**
 * The area has a fixed height and holds the picture at its bottom. On a tile 100 wide the area is
 * 135 high and a default picture 115.8; a picture with a ratio of 1.5 would be 150, so its top 15
 * are cut off.
 */
const AREA_HEIGHT_PER_WIDTH = 1.35;
const DEFAULT_ASPECT = 1.158;
const LEAST_CHANGE = 0.001;

/** Height ÷ width of every tile picture that has loaded, by its address. */
const measuredAspects = new Map<HomeItem['image'], number>();

/** A picture that stands on the tile's name. Its owner keys it by the picture. */
export function CategoryTile({ item, width, onPress }: CategoryTileProps) {
  const { image, name } = item;
  const sentAspect = positiveRatio(item.image_aspect_ratio);
  // The map is read only on mount, hence the need for a key by picture.
  const [measured, setMeasured] = useState(() => measuredAspects.get(image) ?? DEFAULT_ASPECT);

  const measure = ({ source }: ImageLoadEventData) => {
    // A size of zero would give a height of zero or a division by zero, so the default stays.
    if (sentAspect || !source.width || !source.height) return;
    const aspect = source.height / source.width;
    measuredAspects.set(image, aspect);
    // The map is filled in either case, but a difference too small to see causes no redraw.
    if (Math.abs(aspect - measured) > LEAST_CHANGE) setMeasured(aspect);
  };

  return (
    <Pressable activeOpacity={0.85} onPress={() => onPress?.(item)} style={{ width }}>
      <View style={[styles.area, { height: AREA_HEIGHT_PER_WIDTH * width }]}>
        <OptimizedImage
          uri={image}
          resizeMode="contain"
          onLoad={measure}
          fallback={image ? <PictureInitial name={name} /> : null}
          style={{ width, height: width * (sentAspect ?? measured) }}
        />
      </View>
      <Text numberOfLines={linesFor(1)} style={styles.name}>
        {name}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { justifyContent: 'flex-end', overflow: 'hidden' },
  name: {
    ...typographyTokens.body3Demi,
    marginTop: V(6),
    textAlign: 'center',
    color: palette.white,
  },
});
