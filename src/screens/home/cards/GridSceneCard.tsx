/*
 * Shows a scene as a pressable square picture with a caption below it: the title, then a small
 * round avatar beside the character's name. The caller passes the texts and may pass a picture of
 * its own; the item supplies the fallback picture and is what a press hands back. The title has a
 * second use, as the name given to the picture's initial when there is no image to show.
 */
import { StyleSheet, View } from 'react-native';
import { PictureInitial } from '@/components/cards/PictureInitial';
import { Pressable } from '@/components/controls/Pressable';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { themedStyles } from '@/theme/themedStyles';

interface GridSceneCardProps {
  item: HomeItem;
  /**
   * Goes before the item's own avatar; null, undefined and an empty string all give way to it.
   */
  imageUri?: string | null;
  title: string;
  characterName: string;
  characterAvatar?: string | null;
  /**
   * Gets the whole item. Without it the card still reacts to touch, but nothing follows.
   */
  onPress?: (item: HomeItem) => void;
}

/** A square picture of a scene, with its title and who is in it. */
export function GridSceneCard({
  item,
  imageUri,
  title,
  characterName,
  characterAvatar,
  onPress,
}: GridSceneCardProps) {
  const styles = useStyles();
  const picture = imageUri || item.avatar;
  return (
    <Pressable activeOpacity={0.9} onPress={() => onPress?.(item)}>
      <View style={styles.picture}>
        <OptimizedImage
          uri={picture}
          style={StyleSheet.absoluteFill}
          fallback={<PictureInitial name={title} />}
        />
        <View style={styles.shade} />
      </View>
      <View style={styles.caption}>
        <Text numberOfLines={linesFor(2)} style={styles.title}>
          {title}
        </Text>
        <View style={styles.character}>
          <View style={styles.avatar}>
            <OptimizedImage uri={characterAvatar} style={StyleSheet.absoluteFill} />
          </View>
          <Text numberOfLines={linesFor(1)} style={styles.name}>
            {characterName}
          </Text>
        </View>
      </View>
    </Pressable>
  );
}

/**
 * The image and the shade fill the square absolutely, so `overflow` has to clip them to its
 * rounded corners. In the caption, `flex: 1` holds a long name to the room beside the avatar,
 * where it is cut to its line count.
 */
const useStyles = themedStyles(
  ({ colors, spacing, borderRadius, typography: { fontSize, fontWeight } }) => ({
    picture: {
      aspectRatio: 1,
      borderRadius: borderRadius.xl,
      overflow: 'hidden',
      backgroundColor: colors.gray,
    },
    shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.1)' },
    caption: { paddingVertical: spacing.sm, paddingHorizontal: S(4), gap: S(4) },
    title: { fontSize: fontSize.md, fontWeight: fontWeight.bold },
    character: { flexDirection: 'row', alignItems: 'center', gap: S(6) },
    avatar: {
      width: S(20),
      height: S(20),
      borderRadius: S(10),
      overflow: 'hidden',
      backgroundColor: colors.gray,
    },
    name: {
      flex: 1,
      fontSize: fontSize.sm,
      fontWeight: fontWeight.medium,
      color: colors.textSecondary,
    },
  }),
);
