/*
 * Lays out a scene as a row of a given size: a picture on the left, then its title and its first
 * tags. The card's height also sets the picture's width, and the text takes what is left. For a
 * ranked list a large numeral is added last, so that it lies over the lower left corner, in
 * colours that set the first three places apart.
 */
import { StyleSheet, View } from 'react-native';
import { tagsOf } from '@/components/cards/cardContent';
import { PictureInitial } from '@/components/cards/PictureInitial';
import { RankingNumberBadge } from '@/components/cards/RankingNumberBadge';
import type { NumeralColors } from '@/components/cards/RankingSvgs';
import { TagChips } from '@/components/cards/TagChips';
import { Pressable } from '@/components/controls/Pressable';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import type { ThemeColors } from '@/theme/colors';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { smallChips } from './smallChips';

interface NewSceneCardProps {
  item: HomeItem;
  title?: string | null;
  width: number;
  height: number;
  onPress?: (item: HomeItem) => void;
  /**
   * The numeral needs this flag; a `rankingNumber` without it has no effect.
   */
  showRanking?: boolean;
  rankingNumber?: number;
}

/**
 * Width over height: a card 100 high has a picture 80 wide. Widening the card therefore gives room
 * to the text alone.
 */
const PICTURE_ASPECT_RATIO = 0.8;
const MAX_TAGS = 2;
/**
 * Negative offsets push the numeral past the card's bottom and left edges, so the card sets no
 * `overflow` and its list has to leave room there.
 */
const NUMERAL_POSITION = { bottom: -S(10), left: -S(20) };

/** A small picture with a title and two tags beside it. */
export function NewSceneCard({
  item,
  title,
  width,
  height,
  onPress,
  showRanking = false,
  rankingNumber,
}: NewSceneCardProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <Pressable
      activeOpacity={0.7}
      onPress={() => onPress?.(item)}
      style={[styles.card, { width, height }]}
    >
      <View style={[styles.picture, { width: height * PICTURE_ASPECT_RATIO }]}>
        <OptimizedImage
          uri={item.avatar}
          recyclingKey={item.avatar}
          style={StyleSheet.absoluteFill}
          fallback={<PictureInitial name={title} />}
        />
      </View>
      <View style={styles.text}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <TagChips tags={tagsOf(item).slice(0, MAX_TAGS)} look={styles} />
      </View>
      {showRanking && (
        <RankingNumberBadge
          number={rankingNumber}
          size="lg"
          position={NUMERAL_POSITION}
          colors={getRankingColors(rankingNumber, colors)}
        />
      )}
    </Pressable>
  );
}

/**
 * Ranks 1, 2 and 3 have a fill of their own. Everything else, a missing rank included, gets white
 * with a black stroke; rank 2 is the one with a white stroke.
 */
function getRankingColors(rank: number | undefined, colors: ThemeColors): NumeralColors {
  if (rank === 1) return { stroke: colors.black, fill: colors.warning };
  if (rank === 2) return { stroke: colors.white, fill: colors.espresso };
  return { stroke: colors.black, fill: rank === 3 ? colors.error : colors.white };
}

/**
 * `TagChips` takes this whole object as its look, so the chip entries must keep their names beside
 * the card's own styles. The shared `chips` style is left out because `gap` in `text` already sets
 * the chips apart from the title, and the spread `chip` comes first so that the smaller radius
 * wins over the shared one.
 */
const useStyles = themedStyles((theme) => {
  const { colors, spacing, borderRadius, typography } = theme;
  const { chip, chipLabel } = smallChips(theme, {
    backgroundColor: colors.gray,
    color: colors.textSecondary,
  });
  return {
    card: { flexDirection: 'row', borderRadius: borderRadius.xxl },
    picture: { borderRadius: borderRadius.xl, overflow: 'hidden', backgroundColor: colors.gray },
    text: { flex: 1, justifyContent: 'center', gap: spacing.xs, paddingLeft: spacing.sm },
    title: {
      fontSize: typography.fontSize.md,
      fontWeight: typography.fontWeight.semibold,
      lineHeight: S(18),
    },
    chips: { gap: spacing.xs },
    chip: { ...chip, borderRadius: borderRadius.xs },
    chipLabel,
  };
});
