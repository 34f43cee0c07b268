/*
 * Draws a row with a section's title at one end and, on request, a link at the other. The title
 * and the link are independent of each other, and the row keeps its margins even when both are
 * absent.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';

interface SectionHeaderProps {
  title?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * This alone decides whether the link shows; a handler without it has no effect.
   */
  showViewAll?: boolean;
  onViewAllPress?: () => void;
  /**
   * An empty text leaves just the arrow, and screen readers then hear VIEW_ALL instead.
   */
  viewAllLabel?: string;
}

export const VIEW_ALL = 'View all';

/** The title above a section's cards, and the link to all of them. */
export function SectionHeader({
  title,
  containerStyle,
  showViewAll = false,
  onViewAllPress,
  viewAllLabel = VIEW_ALL,
}: SectionHeaderProps) {
  const styles = useStyles();
  // containerStyle comes last, so it replaces the row's margins: RecommendedSection sets a top
  // margin of spacing.md in place of spacing.xl.
  return (
    <View style={[styles.row, containerStyle]}>
      {title ? (
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
      ) : null}
      {showViewAll && (
        <Pressable
          aria-label={viewAllLabel || VIEW_ALL}
          hitSlop={12}
          onPress={onViewAllPress}
          style={styles.link}
        >
          <Text style={styles.linkLabel}>{viewAllLabel}</Text>
          <Icon name="chevron-right" size={theme.iconSizes[16]} color={palette.neutral[300]} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The title may shrink, so a long one wraps instead of pushing the link out of the row.
 */
const useStyles = themedStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: spacing.xl,
    marginBottom: spacing.md,
  },
  title: { ...typographyTokens.heading2, flexShrink: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkLabel: { ...typographyTokens.body3, color: palette.neutral[300] },
}));
