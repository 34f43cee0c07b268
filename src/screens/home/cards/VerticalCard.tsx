/*
 * Draws one row of a ranking: a round avatar with the rank over its lower left edge, then the
 * name, an optional description and the first tags. The rank comes from the caller and is shown as
 * given, since the item is not asked for its place. The number is drawn as SVG text in two layers
 * to get an outline. Initials from the name stand in for a picture.
 */
import { View } from 'react-native';
import Svg, { Text as SvgText } from 'react-native-svg';
import { initialsOf, tagsOf } from '@/components/cards/cardContent';
import { TagChips } from '@/components/cards/TagChips';
import { Pressable } from '@/components/controls/Pressable';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { theme as darkTheme } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { FontFamily } from '@/theme/typography';
import { smallChips } from './smallChips';

interface VerticalCardProps {
  item: HomeItem;
  itemNumber: number;
  onPress?: (item: HomeItem) => void;
}

const AVATAR_SIZE = S(70);
const MAX_TAGS = 3;

/** A numbered row of a ranking. */
export function VerticalCard({ item, itemNumber, onPress }: VerticalCardProps) {
  const styles = useStyles();
  const { avatar, name, description } = item;
  return (
    <Pressable activeOpacity={0.7} onPress={() => onPress?.(item)} style={styles.row}>
      <View>
        <OptimizedImage
          uri={avatar}
          recyclingKey={avatar}
          style={styles.avatar}
          fallback={
            <View aria-hidden style={styles.noAvatar}>
              <Text style={styles.initials}>{initialsOf(name, 2)}</Text>
            </View>
          }
        />
        <View style={styles.numeral}>
          <OutlinedNumber value={itemNumber} />
        </View>
      </View>
      <View style={styles.text}>
        <Text numberOfLines={linesFor(1)} style={styles.name}>
          {name}
        </Text>
        {description ? (
          <Text numberOfLines={linesFor(2)} style={styles.description}>
            {description}
          </Text>
        ) : null}
        <TagChips tags={tagsOf(item).slice(0, MAX_TAGS)} look={styles} />
      </View>
    </Pressable>
  );
}

/**
 * Both layers of the number spread these same props. A value changed for one layer alone would
 * shift the fill off its outline.
 */
const NUMBER_TEXT = {
  x: '50%',
  y: '80%',
  textAnchor: 'middle',
  fontFamily: FontFamily.basierCircle.semiBold,
  fontSize: S(30),
  fontWeight: '900',
  // Two digits and their outline then fit the drawing.
  letterSpacing: -S(2),
} as const;

/**
 * A stroke straddles the edge of a glyph, so a width of 4 puts 2 outside and 2 inside. The white
 * layer must come second to cover the inner half and leave an outline of 2 around digits of full
 * weight. The drawing is hidden from assistive technology, which reads the label on the view
 * around it instead, for example "Rank 7".
 */
function OutlinedNumber({ value }: { value: number }) {
  // These colours come from the imported theme object and not through `themedStyles`, so the
  // numeral looks the same whichever theme the row is styled with.
  const { rankingBadgeStroke, white } = darkTheme.colors;
  return (
    <View role="img" aria-label={`Rank ${value}`}>
      <Svg aria-hidden width={S(35)} height={S(45)}>
        <SvgText {...NUMBER_TEXT} fill="none" stroke={rankingBadgeStroke} strokeWidth={4}>
          {value}
        </SvgText>
        <SvgText {...NUMBER_TEXT} fill={white}>
          {value}
        </SvgText>
      </Svg>
    </View>
  );
}

/**
 * `TagChips` receives the whole result as its look, which is why the shared chip styles are spread
 * in here unchanged. The row's outline has a negative offset and so is drawn inside its edges.
 */
const useStyles = themedStyles((theme) => {
  const { colors, spacing } = theme;
  const { fontSize, fontWeight } = theme.typography;
  const box = { width: AVATAR_SIZE, height: AVATAR_SIZE };
  return {
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: S(12),
      paddingHorizontal: spacing.md,
      paddingVertical: spacing.sm,
      outlineOffset: -2,
    },
    avatar: { ...box, borderRadius: AVATAR_SIZE / 2 },
    noAvatar: {
      ...box,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.gray,
    },
    initials: { fontSize: fontSize.lg, fontWeight: fontWeight.bold },
    numeral: { position: 'absolute', left: -S(10), bottom: -S(8) },
    text: { flex: 1, gap: S(2) },
    name: { fontSize: fontSize.lg, fontWeight: fontWeight.semibold },
    description: { fontSize: fontSize.sm, lineHeight: S(18), color: colors.textSecondary },
    ...smallChips(theme, { backgroundColor: colors.surface, color: colors.text }),
  };
});
